using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing cap = null!;

    /// <summary>He nods as often as he is asked.</summary>
    private void AtBrassCaptain()
    {
        var captain = ZoomShot(8, deck.Area("brass captain", 430, 400, 130, 170), Blank.View("captain-view")).Greets(Line(9));
        cap = captain.Part(Blank.Part("cap")).Says(Line(10));
        cap.Clicked.Calls(script.BG_3_Solving_27_Clue_Completed);
    }
}
