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
        court.Way("back to the hall", hall, 166, 395, 126, 390);
        court.Area("pots of paint", 830, 552, 140, 60).AlsoTouchedAt(SkiaSharp.SKRectI.Create(400, 552, 140, 60)).Says("Pell_L17_SchoolPaint");
        court.Area("fallen column", 340, 846, 292, 210).Says("Pell_L17_Column");
        court.Area("frieze", 1253, 262, 318, 84).Says(Line(62));
        AtCourtDoor();
        AtWallPainting();
        AtReedBed();
        AtBathPlug();
        AtWhistler();
    }
}
