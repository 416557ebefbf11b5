using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtFlags()
    {
        var flags = ZoomShot(0, deck.Area("flags", 760, 130, 420, 120), Blank.View("flags-view")).Greets(Line(8));
        flags.Opened.Calls(script.Main_Solvving_Box_SG_19_Clue_Completed);
    }
}
