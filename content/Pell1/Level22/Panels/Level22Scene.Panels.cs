namespace BrindleCove.Content.Pell1.Level22;

// Papers of the bar, seen from near.
public sealed partial class Level22Scene
{
    private void Panels()
    {
        InnerPanel(2, Napkin, Blank.View("napkin-panel")).Opened.Calls(script.figerprintsolvingcluviewed);
        InnerPanel(3, Plan, Blank.View("plan-panel")).Opened.Calls(script.junctionboxclueview);
    }
}
