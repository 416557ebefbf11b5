using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    /// <summary>Light, propellers, doors: each switch lifts the guard of the next one.</summary>
    private void AtSwitchboard()
    {
        var open = engineRoom.Part(EngineRoom.SwitchboardOpen).Hidden();
        var allOn = engineRoom.Part(EngineRoom.SwitchboardOn).Says(Line(81)).Hidden();
        var board = ZoomShot(15, engineRoom.Area("switchboard", 1352, 236, 118, 178).Hidden(), Switches.Ground);
        var flip = StepsIn(15, board, inOrder: true);
        Painting[] on = [Switches.On1, Switches.On2, Switches.On3];
        Painting[] off = [Switches.Off1, Switches.Off2, Switches.Off3];
        Thing?[] guards = [null, board.Part(Switches.Guard2).Says(Line(91)), board.Part(Switches.Guard3).Says(Line(91))];
        var steps = new List<Step>();
        for (var i = 0; i < on.Length; i++)
        {
            var (up, down) = (board.Part(on[i]).Hidden(), board.Part(off[i]));
            guards[i]?.Object.MoveToFront();
            var step = flip.Click(down).Sounds(HouseSounds.LampOn).Hides(down).Shows(up);
            if (i + 1 < on.Length && guards[i + 1] is { } next)
                step.Plays(0.6f, clip => clip.Vanish(next, 0.2f));
            steps.Add(step);
        }
        steps[0].Says(Line(57));
        Confirms(steps[1], 3);
        doors = steps[2].Hides(board).Shows(allOn).ThenCloses();
        doors.Started.Calls(script.ShowTaskOneHasComplted);

        var flap = engineRoom.Area("flap of the switchboard", 1352, 236, 118, 178).Says(Line(22));
        StepsOn(17, engineRoom.Group("course is set")).Automatic().Sounds(HouseSounds.LockOpens).Hides(flap).Shows(board, open);
    }
}

/// <summary>Light, propellers, doors. Each guard is lifted by the switch before it.</summary>
internal sealed class Switches() : CloseUp(ShipLight.EngineRoom)
{
    private static readonly string[] Signs = ["light-bulb", "boat-propeller", "closed-doors"];

    private static readonly Switches View = new();
    public static Painting Ground { get; } = View.Background("switches");
    public static Painting On1 { get; } = View.Part("switch-on-1");
    public static Painting Off1 { get; } = View.Part("switch-off-1");
    public static Painting On2 { get; } = View.Part("switch-on-2");
    public static Painting Off2 { get; } = View.Part("switch-off-2");
    public static Painting Guard2 { get; } = View.Part("switch-guard-2");
    public static Painting On3 { get; } = View.Part("switch-on-3");
    public static Painting Off3 { get; } = View.Part("switch-off-3");
    public static Painting Guard3 { get; } = View.Part("switch-guard-3");

    private static SKRect Switch(int number) => Paths.Rect(170 + number * 340, 330, 230, 420);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, ShipLight.Petrol);
            p.Plate(new SKRect(60, 60, 1200, 820), ShipLight.Petrol.Lit(0.2f), 34, 12);
            for (var i = 0; i < Signs.Length; i++)
                p.Engrave($"game-icons:{Signs[i]}", Switch(i).MidX, 210, 150, Material.Brass.Color, 0, 3);
        });
        for (var i = 0; i < Signs.Length; i++)
        {
            var r = Switch(i);
            s.Apart($"switch-on-{i + 1}", p => p.Lever(r, isUp: true));
            s.Apart($"switch-off-{i + 1}", p => p.Lever(r, isUp: false));
            if (i > 0)
                s.Apart($"switch-guard-{i + 1}", p =>
                {
                    p.Plate(r.Shrink(-12), new(new(206, 150, 62), Grain.Metal, 1, 0.4f, 0.3f), 16, 9);
                    for (var y = r.Top + 50; y < r.Bottom - 20; y += 70)
                        p.Line(r.Left + 20, y + 50, r.Right - 20, y, new(54, 46, 52), 22);
                });
        }
    }
}
