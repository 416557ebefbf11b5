using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Steel, porcelain, and lamps of green glass.</summary>
internal static class WirePaintings
{
    private static readonly Material Porcelain = new(new(226, 220, 206), Grain.Plaster, 1, 0.2f);
    private static readonly Material Enamel = Makings.Glaze(new(86, 138, 152));
    private static readonly SKColor LampLight = new(150, 236, 120);

    /// <summary>Where the lightning stands on the plate.</summary>
    public static readonly SKPoint SignPlace = new(605, 430);

    public const float SignSize = 210;

    /// <summary>The lightning under power.</summary>
    public static Painting Lightning { get; } = Cutout.Piece("wire-board-lightning", 320, 320, p =>
    {
        p.Engrave("game-icons:power-lightning", 160, 160, SignSize, new(255, 222, 120), depth: 0);
        p.Shining(Paths.Circle(160, 160, 150));
        p.Later(q => q.Glow(160, 160, 158, new(255, 204, 96), 0.4f));
    }, brightness: 1);

    public static Painting Light { get; } = Cutout.Piece("wire-board-light", 130, 130, p =>
    {
        using var glass = Paths.Circle(65, 65, 21);
        p.Ball(65, 65, 21, new Material(LampLight.Lit(0.3f), Grain.None, Gloss: 0.6f));
        p.Shining(glass);
        p.Later(q => q.Glow(65, 65, 62, LampLight, 0.55f));
    });

    /// <summary>A ring of light around the source whose wire is picked.</summary>
    public static Painting Picked { get; } = Cutout.Piece("wire-board-picked", 170, 170, p =>
    {
        using var ring = Paths.Circle(85, 85, 58);
        p.Line(ring, new(255, 226, 150), 7);
        p.Shining(Paths.Circle(85, 85, 64));
        p.Later(q => q.Glow(85, 85, 84, new(255, 204, 112), 0.6f));
    });

    public static Painting Source(string name, SKColor colour) => Cutout.Piece($"wire-board-source-{name}", 120, 120, p =>
    {
        using (var foot = Paths.Circle(60, 58, 46))
            p.Shadow(foot, 6, 0.7f);
        p.Sculpt(60, 58, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Porcelain, "M0 0L4.6 0L4.4 -1L3.6 -1.8L3 -1L0 -1Z", 0.3f);
            c.Ball(Makings.Glaze(colour), new(0, 0, 1), new Vector3(3.1f, 3.1f, 1.6f));
            c.Ball(Makings.Brass, new(0, 0, 2.4f), 0.9f);
        });
    }, brightness: 0.95f);

    public static Painting Plug(string name, SKColor colour) => Cutout.Piece($"wire-board-plug-{name}", 84, 84, p =>
    {
        using (var body = Paths.Circle(42, 40, 26))
            p.Shadow(body, 5, 0.8f);
        p.Sculpt(42, 40, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Makings.Brass, "M0 0L2.7 0L2.5 -1.6L1.6 -2L0 -2Z", 0.2f);
            c.Ball(Makings.Glaze(colour), new(0, 0, 2), new Vector3(1.6f, 1.6f, 0.9f));
        });
    }, brightness: 0.95f);

    public static Painting Dot((string Name, SKColor Colour, int Answer) source) => Cutout.Piece($"wire-board-dot-{source.Name}", 50, 50, p =>
    {
        using var dot = Paths.Circle(25, 24, 14);
        p.Shadow(dot, 2, 0.5f);
        p.Fill(dot, source.Colour.Lit(0.2f));
        p.Line(dot, new(250, 238, 214), 3);
    }, brightness: 1);

    /// <param name="beside">Paints what stands beside a terminal.</param>
    public static Action<Painter> Plate(IReadOnlyList<SKPoint> terminals, Action<Painter, int, SKPoint> beside, Material? paint = null) => p =>
    {
        var enamel = paint ?? Enamel;
        var box = Paths.Rect(90, 40, 1080, 780);
        p.Shadow(box.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, enamel, box, 30);
            plan.Slab(c, enamel.Lit(-0.5f), new(414, 92, 796, 768), 0.5f, 9, 1, cut: true);
            plan.Disc(c, enamel.Lit(-0.3f), SignPlace.X, SignPlace.Y, 128, 0, 1.1f);
            c.Ring(ClayPlates.Gold.Lit(-0.2f), plan.At(SignPlace.X, SignPlace.Y, 1), 12.8f, 0.5f);
            plan.Screws(c, box, 15, 9, 4.2f);
            foreach (var x in new[] { 330f, 880 })
                plan.Slab(c, Makings.Oak with { Carved = 1 }, new SKRect(x - 72, 100, x + 72, 760), 1, 3, 0.9f);
            c.Sign(enamel.Lit(-0.05f), "power-lightning", plan.At(SignPlace.X, SignPlace.Y, 1.1f), SignSize / plan.Unit, 0.8f);
            foreach (var y in new[] { 130f, 734 })
                Coil(c, plan, y);
            plan.Slab(c, ClayPlates.Gold, new(138, terminals[0].Y - 40, 158, terminals[^1].Y + 40), 1.4f, 2.6f, 0.4f);
            foreach (var terminal in terminals)
            {
                plan.Socket(c, Porcelain, terminal.X, terminal.Y, 30, 3);
                Fuse(c, plan, terminal.Y);
            }
        });
        for (var i = 0; i < terminals.Count; i++)
            beside(p, i, terminals[i]);
    };

    /// <summary>Copper wire between two blocks, where no cable hangs.</summary>
    private static void Coil(Clay c, Elevation plan, float y)
    {
        foreach (var x in new[] { 486f, 724 })
            plan.Slab(c, ClayPlates.Gold, Paths.Rect(x - 9, y - 20, 18, 40), 0.4f, 4, 0.5f);
        for (var x = 502f; x < 712; x += 10.4f)
            using (plan.From(c, x, y, 2.2f, roll: 90))
                c.Hoop(Material.Copper, 0, 1.1f, 0.54f);
        plan.Bend(c, Material.Copper, 4, (480, y, 2.4f), (440, y, 1.2f), (400, y, 3));
        plan.Bend(c, Material.Copper, 4, (730, y, 2.4f), (770, y, 1.2f), (810, y, 3));
    }

    /// <summary>Of glass, from the rail at the left to a source.</summary>
    private static void Fuse(Clay c, Elevation plan, float y)
    {
        plan.Bend(c, Makings.Glaze(new(214, 226, 214)), 11, (164, y, 3), (232, y, 3));
        foreach (var x in new[] { 150f, 222 })
            plan.Bend(c, ClayPlates.Gold, 14, (x, y, 3), (x + 22, y, 3));
        plan.Bend(c, ClayPlates.Gold, 5, (244, y, 3), (270, y, 3));
    }
}
