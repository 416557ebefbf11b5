using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// Things of the bar, seen from near: a wheel, three papers, a hose, and a slate for three water levels.
public sealed partial class Level22Scene
{
    private void Panels()
    {
        var wheel = Container(0, Wheel, Blank.View("wheel-panel"));
        var loosen = StepsIn(0, wheel);
        var spoke = Empties(Wheel, wheel.Collectable(Spoke, Blank.Part("spoke", 700)).Hidden());
        spoke.Taken.Says(Line(42));
        var nipple = wheel.Part(Blank.Part("loose-spoke", 300));
        loosen.Click(nipple).Hides(nipple).Shows(spoke);

        InnerPanel(1, DutySheet, Blank.View("duty-sheet-panel")).Opened.Calls(script.BG2CenterdoorNumberSolving);

        var hose = Container(4, CoiledHose, Blank.View("hose-panel"));
        StepsIn(53, hose).Drop(Clamp, Blank.Part("loose-end", 300)).Says(Line(38)).Shows(Empties(CoiledHose, hose.Collectable(FuelHose, Blank.Part("fuel-hose", 700)).Hidden()));

        var slate = InnerPanel(5, Slate, Blank.View("slate-panel"));
        script.heightsOnSlate = [.. new[] { "anchor", "fish", "shell" }.Select((sign, i) => slate.Part(Blank.Part($"height-{sign}", 200 + i * 300)).Hidden().Object)];
    }

    private void PanelsItems()
    {
        Item(Spoke, Blank.Icon("Spoke"));
        Item(FuelHose, Blank.Icon("FuelHose"));
    }
}
