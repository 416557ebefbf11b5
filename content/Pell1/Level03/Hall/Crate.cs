using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCrate()
    {
        var crate = ZoomShot(8, hall.Area("crate", 1410, 640, 320, 220), Crate.Ground);
        woodWool = crate.Area("wood wool", 70, 60, 1120, 740);
        var search = Search(1, "Hidden", woodWool, InTheCrate.Ground);
        EightThings(search, InTheCrate.Things, Level03Paintings.CrateIcons);
        search.Completed.Calls(script.HiddenObjectsCollected);
        script.HiddenManager = search.Manager;
    }
}

/// <summary>The open crate. Brass shines through the wood wool.</summary>
internal sealed class Crate() : CloseUp(QuayLight.Hall)
{
    private static readonly Crate View = new();
    public static Painting Ground { get; } = View.Background("crate");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Planks(Whole, Material.Oak.Lit(-0.35f), 150, length: 2000);
        var inside = new SKRect(70, 60, 1190, 800);
        p.Shape(inside, Material.Oak.Lit(-0.7f));
        foreach (var (x, y, radius) in new[] { (330f, 300f, 74f), (820, 250, 56), (620, 520, 84),
            (980, 600, 60), (300, 640, 50) })
            p.Ball(x, y, radius, Material.Brass);
        using (var wool = Paths.Parse("M70 90C200 40 300 120 420 80C560 40 700 110 860 70C1000 40 1110 100 1190 80"
            + "L1190 790C1000 830 900 760 700 800C480 830 300 770 70 800Z"))
            p.Straw(wool, new(226, 190, 118), 90);
        foreach (var (thing, x, y, height, turn) in new[] { (SteamerPieces.Funnel, 430f, 360f, 190f, 40f),
            (SteamerPieces.Propeller, 850, 300, 170, 0), (SteamerPieces.Wheelhouse, 700, 640, 150, -12) })
            p.Put(new Prop(thing) { Turn = turn }, x, y + height / 2, height, Footing.Lying);
        InTheCrate.Tuft(p, 420, 420, 360);
        InTheCrate.Tuft(p, 860, 370, 320);
        InTheCrate.Tuft(p, 690, 700, 380);
        p.Hollow(inside, 70);
        foreach (var edge in new[] { new SKRect(-20, -20, 1280, 64), new SKRect(-20, 796, 1280, 880),
            new SKRect(-20, 40, 74, 820), new SKRect(1186, 40, 1280, 820) })
        {
            p.Shadow(edge, 16);
            p.Shape(edge, Material.Oak, upright: edge.Height > edge.Width);
            p.Raise(edge, 5);
        }
        for (var i = 0; i < 4; i++)
            p.Screw(i % 2 == 0 ? 30 : 1230, i < 2 ? 24 : 836, 14, Material.Steel, i * 40);
    });
}
