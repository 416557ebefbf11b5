using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InFlasks()
    {
        Flask(1, GreenFlask, 18, NoseGlass, (WarmSalts, 18), (Rod, 19));
        Flask(2, BlueFlask, 19, HandGlass, (Soda, 20), (Vinegar, 21));
        Flask(3, YellowFlask, 20, DarkGlass, (GlowPowder, 22), (Rod, 23));
        Flask(4, HotFlask, 21, TongueGlass, (Rod, 24));
        Flask(5, PinkFlask, 22, EarGlass, (CrowTube, 25), (Rod, 26));
    }

    private void Flask(int id, int flask, int sequence, int glass, params (int Item, int Line)[] steps)
    {
        var panel = Container(id, flask, Blank.View($"flask-{flask}-panel"));
        var fill = StepsIn(sequence, panel, inOrder: true);
        foreach (var (item, line) in steps)
            fill.Drop(item, Blank.Part($"neck-for-{item}", 450, 100, 360, 600)).Says(Line(line));
        Step(sequence, steps.Length - 1)
            .Shows(Empties(flask, panel.Collectable(glass, Blank.Part($"glass-{glass}", 1000, 500), uses: glass == TongueGlass ? 2 : 1).Hidden()));
    }
}
