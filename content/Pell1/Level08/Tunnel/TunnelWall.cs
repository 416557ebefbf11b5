using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level08.Rooms;
using BrindleCove.Content.Pell1.Level08.Things;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Chalk at a child's height; beside it the gate, and a teapot that holds it open.</summary>
internal sealed class TunnelWall() : CloseUp(GardenLight.Tunnel)
{
    public static readonly SKRectI Drawings = SKRectI.Create(20, 60, 750, 760);

    private static readonly Material Gate = Material.Iron.Of(new(78, 116, 116));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            using (var wall = Paths.Box(Whole))
                p.Cliff(wall, new(70, 90, 110), 78);
            ChalkWall.ToBed(p, new SKRect(44, 70, 750, 380), 6);
            ChalkWall.Table(p, new SKRect(90, 440, 700, 800), 6);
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
                p.Strand($"M1016 {330 + y}C{968 + x} {340 + y} {952 + x} {400 + y} {972 + x} {470 + y}C{982 + x} {510 + y} {958 + x} {540 + y} {966 + x} {580 + y}", Hemp.Color.Lit(0.14f), 19);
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
