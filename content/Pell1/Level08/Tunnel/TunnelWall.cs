/*
 * Sets up the close-up of the wall with its gate, the inside of the rope and of the teapot, and
 * the pictures for that close-up. AtTunnelWall keeps the far view and the close-up in step: taking
 * the teapot frees the gate, shutting the gate uncovers the rope, and taking the rope lets it open
 * again. The changes to the story go through script, whose GateShuts and GateOpens set the parts
 * in both views. RopePanel and TeapotPanel describe what can be done to the two things once they
 * are carried.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    /// <summary>Chalk drawings, and a gate that a teapot keeps open. On its back hangs a rope.</summary>
    private void AtTunnelWall()
    {
        var (openFar, shutFar, potFar) = (tunnel.Part(TunnelRoom.GateOpen), tunnel.Part(TunnelRoom.GateShut).Hidden(),
            tunnel.Part(TunnelRoom.TeapotAtGate));
        // The area lies to the right of the hole, where the open leaf stands. The second field, x
        // 366 to 520, surrounds the chalk drawings, so both lead to the same close-up.
        var gate = tunnel.Area("gate", 842, 336, 112, 484).AlsoTouchedAt(SKRectI.Create(366, 420, 154, 200))
            .Refuses("Pell_L8_GateKeepsNothing");
        var wall = ZoomShot(6, gate, TunnelWall.Ground).Stays();
        // The picture of the shut gate passes its clicks on to the gate's button, so the close-up
        // can still be reached through it. The button has to exist by now, as the ! skips the
        // compiler's null check.
        shutFar.Clicked.Calls(gate.Button!.Press);
        wall.Area("drawings", TunnelWall.Drawings).Says(Line(7));
        var shut = StepsIn(1, wall);
        var (open, end, endFar) = (wall.Part(TunnelWall.WallGateOpen), wall.Part(TunnelWall.WallRopeEnd),
            tunnel.Part(TunnelRoom.RopeEndAtGate));
        // Covers the same rectangle as leaf below, and just one of the two is on show at first:
        // this one only answers, the other shuts the gate. Taking the teapot exchanges them.
        var blocked = wall.Area("blocked gate", 866, 0, 394, 860).Says(Line(6));
        var leaf = wall.Area("gate leaf", 866, 0, 394, 860).Hidden();
        var shutGate = wall.Part(TunnelWall.WallGateShut).Hidden();
        var rope = wall.Collectable(Rope, TunnelWall.WallRope).Hidden();
        wall.Collectable(Teapot, TunnelWall.WallTeapot).Hides(blocked, potFar).Shows(leaf)
            .Taken.Says("Pell_L8_GateFree");
        // CloseTunnel is called as soon as the step starts, not at its end. Neither GateShuts nor
        // GateOpens shows leaf again, so the gate is shut by hand only once.
        shut.Click(leaf).Sounds(HouseSounds.DoorShut)
            .Plays(0.6f, clip => clip.Appear(shutGate, until: 0.4f).Appear(rope, until: 0.4f))
            .Hides(leaf).Started.Calls(script.CloseTunnel);
        rope.Taken.Calls(script.OpenTunnel).Says("Pell_L8_GateSwings");
        // Both signals hide the rope's end in both views, for it is seen only before the gate is
        // first shut. toCourt goes with the open gate.
        script.GateShuts.Hides(open, openFar, end, endFar, toCourt).Shows(shutGate, shutFar, rope);
        script.GateOpens.Hides(shutGate, shutFar, end, endFar).Shows(open, openFar, toCourt);
    }

    /// <summary>
    /// The hook dropped on the rope exchanges the loose rope for the hooked one. Taking that is
    /// what calls BikeAndStatueMove, not the knotting itself.
    /// </summary>
    private void RopePanel()
    {
        var panel = Container(0, Rope, BarPanels.Ground);
        var knot = StepsIn(10, panel);
        var loose = panel.Part(BarPanels.PanelRope);
        var hooked = Empties(Rope, panel.Collectable(HookedRope, BarPanels.PanelHookedRope).Hidden());
        knot.Drop(IronHook, BarPanels.PanelRope).Says(Line(28)).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Vanish(loose)).Shows(hooked);
        hooked.Taken.Calls(script.BikeAndStatueMove);
    }

    /// <summary>First something rattles in it, later it smokes.</summary>
    private void TeapotPanel()
    {
        var panel = Container(1, Teapot, BarPanels.Ground);
        // The five steps below have to be done in the order in which they are written: pincers,
        // horn ball, rags, lid, matches.
        var fill = StepsIn(5, panel, inOrder: true);
        // Pot, ball and rags are one group, so that the last step can hide them with a single
        // name. Lid and smoke belong to the panel and have to be named there as well.
        var whole = panel.Group("pot");
        whole.Part(BarPanels.PanelPot);
        var (ball, rags) = (whole.Part(BarPanels.PanelBall).Hidden(), whole.Part(BarPanels.PanelRags).Hidden());
        var plug = panel.Collectable(SparkPlug, BarPanels.PanelPlug).Hidden();
        var smoke = panel.Part(BarPanels.PanelSmoke).Hidden();
        var (lid, beside) = (panel.Part(BarPanels.PanelLid), panel.Part(BarPanels.PanelLidBeside).Hidden());
        // Takes its rectangle from the picture of the lid, so the place to click moves with it. It
        // stays hidden until the rags are in.
        var putBack = panel.Area("lid to put back", BarPanels.PanelLidBeside.Area).Hidden();
        var smoker = Empties(Teapot, panel.Collectable(Smoker, BarPanels.PanelSmoker).Hidden());
        fill.Drop(Pincers, BarPanels.Mouth).Says(Line(15)).Refuses("Pell_L8_Dent", Hammer)
            .Refuses("Pell_L8_GreasedLid", GreaseGun, Grease).Sounds(GardenSounds.Squeak)
            .Plays(0.6f, clip => clip.Vanish(lid, 0.2f).Appear(beside, 0.2f)).Shows(plug);
        fill.Drop(HornBall, BarPanels.Stump).Says(Line(16)).Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(ball));
        // SaysFirst has the line of the step before, 16, just as the matches below have 17.
        fill.Drop(Rags, BarPanels.Mouth).Says(Line(17)).SaysFirst(Line(16)).Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(rags))
            .Shows(putBack);
        fill.Click(putBack).Says("Pell_L8_LidGoesBack").Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Vanish(beside, until: 0.3f).Appear(lid, 0.3f))
            .Hides(putBack, rags);
        fill.Drop(Matches, BarPanels.Spout).Says(Line(18)).SaysFirst(Line(17)).Sounds(HouseSounds.Sparks)
            .Plays(1.4f, clip => clip.Appear(smoke, 0.3f, 1))
            .Hides(whole, lid, smoke).Shows(smoker);
        NotTogether(Teapot, HornBall, Line(16));
    }
}

/// <summary>Chalk at a child's height; beside it the gate, and a teapot that holds it open.</summary>
internal sealed class TunnelWall() : CloseUp(GardenLight.Tunnel)
{
    /// <summary>
    /// Create takes width and height, so this reaches from 20 to 770 and from 60 to 820, around
    /// both drawings made in Arrange.
    /// </summary>
    public static readonly SKRectI Drawings = SKRectI.Create(20, 60, 750, 760);

    private static readonly Material Gate = new(new(56, 92, 94), Grain.Stone, 0.7f, 0.5f, 0.12f);

    private static readonly Sculpture Jamb = new Sculpture(c =>
    {
        // Six stones from the ground up, 14.5 high at a distance of 15, which leaves a thin joint.
        // Remainders of i make every second one wider and vary turn and shade.
        for (var i = 0; i < 6; i++)
            using (c.At(0, -7.6f - i * 15, i % 2 * 0.6f, i % 3 * 2 - 2))
                c.Block(Slate.Of(new SKColor(156, 148, 150).Lit(i * 5 % 3 * 0.05f - 0.06f)), default, new(8.4f + i % 2, 14.5f, 8), 1.4f);
    }).Seen(-14, 0);

    private static readonly TunnelWall View = new();
    public static Painting Ground { get; } = View.Background("tunnel-wall-close-up");
    public static Painting WallGateOpen { get; } = View.Part("wall-gate-open");
    public static Painting WallRopeEnd { get; } = View.Part("wall-rope-end");
    public static Painting WallGateShut { get; } = View.Part("wall-gate-shut");
    public static Painting WallRope { get; } = View.Part("wall-rope");
    public static Painting WallTeapot { get; } = View.Part("wall-teapot");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.PutAt(GardenClay.StoneWall(90, 90, new(112, 104, 108), 15, 8), 400, 880, 10, Footing.Free);
            ChalkWall.Rubbed(p, new SKRect(20, 50, 780, 830), 9, () =>
            {
                ChalkWall.ToBed(p, new SKRect(44, 70, 750, 380), 7);
                ChalkWall.Table(p, new SKRect(90, 440, 700, 800), 7);
            });
            // The dark behind the gate begins at 850 with a hard edge. The jamb, about 84 wide
            // around x 828, is placed after it and covers that edge.
            p.Fill(new SKRect(850, -10, 1270, 870), new(16, 18, 34));
            p.PutAt(Jamb, 828, 880, 10, Footing.Free);
            p.Hollow(new SKRect(860, -60, 1330, 920), 60);
        });
        s.Apart("wall-gate-open", p =>
        {
            // The leaf stands open at a slant: its lower edge rises from 880 at the right to 800
            // at the left. The boards are drawn straight and cut to this shape.
            using var leaf = Paths.Parse("M1010 -20L1270 -20L1270 880L1010 800Z");
            p.Shadow(leaf, 26, 0.8f);
            using (p.Inside(leaf))
                p.Boards(new SKRect(1010, -20, 1310, 880), Gate, 3, 10, 150, 440, 720);
            p.Raise(leaf, 7);
        });
        s.Apart("wall-rope-end", p =>
        {
            // What hangs on its back looks out.
            foreach (var (x, y) in new[] { (0f, 0f), (-14, 26) })
                p.Strand($"M1016 {330 + y}C{968 + x} {340 + y} {952 + x} {400 + y} {972 + x} {470 + y}"
                    + $"C{982 + x} {510 + y} {958 + x} {540 + y} {966 + x} {580 + y}",
                    Hemp.Color.Lit(0.14f), 19);
        });
        s.Apart("wall-gate-shut", p =>
        {
            p.Boards(new SKRect(862, -20, 1290, 880), Gate, 4, 10, 118, 448, 778);
            // The hook for the rope: the rope below is 260 high with its foot at 500, so its top
            // at 240 lies on this hook, which reaches from 208 to 268.
            p.Form(Paths.Rect(1050, 208, 20, 60), Material.Steel, 8);
        });
        s.Apart("wall-rope", p => p.Put(TunnelThings.Rope, 1060, 500, 260, Footing.Hanging));
        s.Apart("wall-teapot", p => p.Put(TunnelThings.Teapot(), 1040, 828, 200));
    }
}
