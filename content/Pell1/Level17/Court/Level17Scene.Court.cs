using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

// The court: a bird that has lost its colours, a whistler who has lost his head, and a pool with something on its floor.
public sealed partial class Level17Scene
{
    private void CourtBar()
    {
        Item(StoneHead, CourtClay.Head);
        Item(Reed, ReedBed.Hollow, turn: 40);
    }

    private void Court()
    {
        Air(court, CourtSounds.Noon);
        court.Way("back to the hall", hall, 100, 400, 190, 400);
        court.Area("frieze", 1230, 240, 330, 90).Says(Line(62));
        AtCourtDoor();
        AtWallPainting();
        AtReedBed();
        AtBathPlug();
        AtWhistler();
    }
}
