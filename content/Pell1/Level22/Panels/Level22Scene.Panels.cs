using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

// Things of the bar, seen from near: a wheel, three papers, a hose, and a slate for three water levels.
public sealed partial class Level22Scene
{
    private void Panels()
    {
        InTheWheel();
        InnerPanel(1, DutySheet, Blank.View("duty-sheet-panel")).Opened.Calls(script.BG2CenterdoorNumberSolving);
        InnerPanel(2, Napkin, Blank.View("napkin-panel")).Opened.Calls(script.figerprintsolvingcluviewed);
        InnerPanel(3, Plan, Blank.View("plan-panel")).Opened.Calls(script.junctionboxclueview);

        InTheHose();
        OnTheSlate();
    }

    private void PanelsItems()
    {
        Item(Spoke, FenceFinds.Spoke, turn: 40);
        Item(FuelHose, YardFinds.FuelHose);
    }
}
