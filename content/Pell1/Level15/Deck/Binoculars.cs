using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Three flashes, three buoys with gulls.</summary>
    private void AtBinoculars()
    {
        var glasses = ZoomShot(3, deck.Area("binoculars", 760, 470, 130, 260), Blank.View("binoculars-view"));
        var buoys = glasses.Part(Blank.Part("three-buoys", 130, 600, 1000, 150)).Hidden();
        var lever = glasses.Part(Blank.Part("lever", 1000));
        glasses.Greets(Line(6), of: lever);
        var flash = StepsIn(22, glasses).Click(lever).Hides(lever).Shows(buoys);
        flash.Started.Calls(script.BG_1_SG_3_ZS_10_clue_Completed);
        flash.Completed.Says(Line(7));
    }
}
