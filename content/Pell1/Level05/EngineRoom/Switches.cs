using System.Numerics;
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
internal sealed class Switches() : SmallSet(ShipLight.EngineRoom, centimetre: 14, above: 3, far: 160)
{
    private static readonly Sign[] Signs = [Sign.Bulb, Sign.Propeller, Sign.Door];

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

    protected override void Build(Set set)
    {
        var (porcelain, cable) = (Makings.Glaze(new(222, 214, 196)), Makings.Glaze(new(52, 52, 62)));
        set.Shape(c => c.WallCase(ShipLight.NearPetrol.Lit(0.16f), ShipLight.NearPetrol.Lit(-0.1f), 0, 0, 80, 52, 12));
        set.Shape(c =>
        {
            for (var i = 0; i < 3; i++)
            {
                var x = (i - 1) * 25f;
                using (c.At(x, -16, -9))
                    c.Badge(Signs[i], Makings.Glaze(new(54, 92, 112)));
                c.Block(porcelain, new(x, 8, -9), new(15, 29, 3.4f), 1.4f);
                c.Screws(x, 8, -7.2f, 11, 25, 0.8f);
                foreach (var y in new[] { 0f, 16 })          // jaws for the knife
                    foreach (var side in new[] { -1, 1 })
                        c.Block(Material.Copper, new(x + side * 1.7f, y, -5.4f), new(1, 4, 5), 0.3f);
                c.Rod(cable, 0.8f, 0.8f, 0, new(x - 4, 21, -8.6f), new(x - 4, 30, -8.6f));
                if (i < 2)
                    c.Bend(cable, 0.8f, 0.8f, 0, new(x + 6, 19, -9),
                        new(x + 12, 24, -6), new(x + 19, 19, -9));
            }
        });
        for (var i = 0; i < 3; i++)
        {
            var x = (i - 1) * 25f;
            set.Apart($"switch-on-{i + 1}", Knife(new(96, 168, 104), isUp: true), x, 8, -5);
            set.Apart($"switch-off-{i + 1}", Knife(new(186, 62, 50), isUp: false), x, 8, -5);
            if (i > 0)
                set.Apart($"switch-guard-{i + 1}", new(c =>
                {
                    c.Ring(Material.Brass, default, 0.1f, 0.1f);
                    foreach (var side in new[] { -1, 1 })
                    {
                        c.Rod(Material.Brass, 1, 1, 0, new(side * 9, -16, 0), new(side * 9, 17, 0));
                        c.Rod(Material.Brass, 1, 1, 0, new(-9, side * 16.4f, 0), new(9, side * 16.4f, 0));
                    }
                    for (var bar = -2; bar <= 2; bar++)
                        c.Rod(Material.Brass.Lit(-0.1f), 0.7f, 0.7f, 0, new(bar * 3.6f, -16, 0), new(bar * 3.6f, 17, 0));
                    c.Block(Makings.Glaze(new(186, 62, 50)), new(0, 0, 1), new(17, 4, 1.4f), 0.5f);
                }), x, 8, 3);
        }
    }

    /// <summary>It lies in the upper jaw or in the lower one.</summary>
    private static Sculpture Knife(SKColor grip, bool isUp) => new(c =>
    {
        var way = isUp ? -1 : 1;
        c.Block(Material.Copper.Lit(0.15f), new(0, way * 4, 0.4f), new(1.4f, 14, 4), 0.3f);
        c.Rod(Material.Steel, 1, 1, 0, new(-2.8f, 0, 0), new(2.8f, 0, 0));
        c.Rod(Material.Copper, 0.8f, 0.8f, 0, new(0, way * 10, 1), new(0, way * 11, 6));
        c.Ball(Makings.Glaze(grip), new(0, way * 11.4f, 8), new Vector3(3, 3, 3.4f));
    });
}
