using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Solving gulls = null!;

    private void AtSafetyBox()
    {
        var safety = ZoomShot(6, deck.Area("safety box", 1460, 540, 160, 200), Blank.View("safety-box-view"));
        var wheels = new GullLock();
        gulls = Lock(2, safety, wheels, script.BG_1_SG_3_ZS_10_solving_Completed, tips: 2).Lacks(Line(58));
        script.BG_1_ZS_10_Solving = wheels.Board;
    }
}

/// <summary>Below a cone, a ball and a cross: how many gulls sit on each buoy?</summary>
public sealed class GullLock() : Keypad("326", "BG1NumberSolving1", hint: 16)
{
    protected override Painting Plate { get; } = PlateOf("gulls-plate", Mood.Lamplight, Material.Brass, "traffic-cone", "plain-circle", "cross-mark");
}
