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
        var gate = tunnel.Area("gate", 842, 336, 112, 484).AlsoTouchedAt(SKRectI.Create(366, 420, 154, 200));
        var wall = ZoomShot(6, gate, TunnelWall.Ground).Stays();
        shutFar.Clicked.Calls(gate.Button!.Press);
        wall.Opened.Calls(script.Bg1SolvingClueviewed);
        wall.Area("drawings", TunnelWall.Drawings).Says(Line(7));
        var shut = StepsIn(1, wall);
        var (open, end, endFar) = (wall.Part(TunnelWall.WallGateOpen), wall.Part(TunnelWall.WallRopeEnd),
            tunnel.Part(TunnelRoom.RopeEndAtGate));
        var blocked = wall.Area("blocked gate", 866, 0, 394, 860).Says(Line(6));
        var leaf = wall.Area("gate leaf", 866, 0, 394, 860).Hidden();
        var shutGate = wall.Part(TunnelWall.WallGateShut).Hidden();
        var rope = wall.Collectable(Rope, TunnelWall.WallRope).Hidden();
        wall.Collectable(Teapot, TunnelWall.WallTeapot).Hides(blocked, potFar).Shows(leaf)
            .Taken.Says("Pell_L8_GateFree");
        shut.Click(leaf).Sounds(HouseSounds.DoorShut)
            .Plays(0.6f, clip => clip.Appear(shutGate, until: 0.4f).Appear(rope, until: 0.4f))
            .Hides(leaf).Started.Calls(script.CloseTunnel);
        rope.Taken.Calls(script.OpenTunnel).Says("Pell_L8_GateSwings");
        script.GateShuts.Hides(open, openFar, end, endFar, toCourt).Shows(shutGate, shutFar, rope);
        script.GateOpens.Hides(shutGate, shutFar, end, endFar).Shows(open, openFar, toCourt);
    }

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
        var fill = StepsIn(5, panel, inOrder: true);
        var whole = panel.Group("pot");
        whole.Part(BarPanels.PanelPot);
        var (ball, rags) = (whole.Part(BarPanels.PanelBall).Hidden(), whole.Part(BarPanels.PanelRags).Hidden());
        var plug = panel.Collectable(SparkPlug, BarPanels.PanelPlug).Hidden();
        var smoke = panel.Part(BarPanels.PanelSmoke).Hidden();
        var (lid, beside) = (panel.Part(BarPanels.PanelLid), panel.Part(BarPanels.PanelLidBeside).Hidden());
        var putBack = panel.Area("lid to put back", BarPanels.PanelLidBeside.Area).Hidden();
        var smoker = Empties(Teapot, panel.Collectable(Smoker, BarPanels.PanelSmoker).Hidden());
        fill.Drop(Pincers, BarPanels.Mouth).Says(Line(15)).Refuses("Pell_L8_Dent", Hammer)
            .Refuses("Pell_L8_GreasedLid", GreaseGun, Grease).Sounds(GardenSounds.Squeak)
            .Plays(0.6f, clip => clip.Vanish(lid, 0.2f).Appear(beside, 0.2f)).Shows(plug);
        fill.Drop(HornBall, BarPanels.Stump).Says(Line(16)).Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(ball));
        fill.Drop(Rags, BarPanels.Mouth).Says(Line(17)).SaysFirst(Line(16)).Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(rags))
            .Shows(putBack);
        fill.Click(putBack).Sounds(HouseSounds.MetalClang)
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
    public static readonly SKRectI Drawings = SKRectI.Create(20, 60, 750, 760);

    private static readonly Material Gate = Material.Iron.Of(new(78, 116, 116));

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
            p.PutAt(GardenClay.StoneWall(90, 90, new(82, 100, 118), 15, 8), 400, 880, 10, Footing.Free);
            ChalkWall.Rubbed(p, new SKRect(20, 50, 780, 830), 9, () =>
            {
                ChalkWall.ToBed(p, new SKRect(44, 70, 750, 380), 7);
                ChalkWall.Table(p, new SKRect(90, 440, 700, 800), 7);
            });
            p.Fill(new SKRect(850, -10, 1270, 870), new(16, 18, 34));
            for (var y = -20; y < 870; y += 148)
                p.Form(Paths.Rect(790, y, 76, 142), Slate.Of(new SKColor(140, 156, 166).Lit(y % 3 * 0.04f)), 8);
            p.Hollow(new SKRect(860, -60, 1330, 920), 60);
        });
        s.Apart("wall-gate-open", p =>
        {
            using var leaf = Paths.Parse("M1010 -20L1270 -20L1270 880L1010 800Z");
            p.Shadow(leaf, 26, 0.8f);
            p.Form(leaf, Gate, 9);
            foreach (var y in new[] { 130f, 420, 690 })
                p.Form($"M1006 {y}L1270 {y - 16}L1270 {y + 54}L1006 {y + 54}Z", Material.Iron.Lit(0.15f), 5);
            for (var y = 40; y < 780; y += 104)
                p.Rivet(1036, y, 11, Material.Steel);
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
            var leaf = new SKRect(862, -20, 1280, 880);
            p.Form(leaf, Gate, 4);
            foreach (var y in new[] { 90f, 420, 750 })
                p.Form(Paths.Rect(862, y, 420, 56), Material.Iron.Lit(0.15f), 6);
            for (var y = 30; y < 860; y += 104)
                p.Rivet(890, y, 11, Material.Steel);
            p.Form(Paths.Rect(1050, 208, 20, 60), Material.Steel, 8);
        });
        s.Apart("wall-rope", p => p.Put(TunnelThings.Rope, 1060, 500, 260, Footing.Hanging));
        s.Apart("wall-teapot", p => p.Put(TunnelThings.Teapot(), 1040, 828, 200));
    }
}
