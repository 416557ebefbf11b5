using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Steel, porcelain, and lamps of green glass.</summary>
internal static class WirePaintings
{
    private static readonly Material Porcelain = Makings.Glaze(new(226, 220, 206));
    private static readonly SKColor LampLight = new(150, 236, 120);

    /// <summary>Where the lightning stands on the plate.</summary>
    public static readonly SKPoint SignPlace = new(605, 430);

    private const float SignSize = 210;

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

    public static Painting Source(string name, SKColor colour) => Cutout.Piece($"wire-board-source-{name}", 120, 120, p => p.Sculpt(60, 58, (c, _) =>
    {
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(Porcelain, "M0 0L4.7 0L4.7 -1.2L4 -2L3.4 -1.2L0 -1.2Z", 0.4f);
            c.Turned(Makings.Glaze(colour), "M0 -1L3 -1L2.6 -3.4L0 -3.6Z", 0.5f);
            c.Turned(Makings.Brass, "M0 -3L1.2 -3L0.9 -4.6L0 -4.8Z", 0.2f);
        }
    }), brightness: 0.95f);

    public static Painting Plug(string name, SKColor colour) => Cutout.Piece($"wire-board-plug-{name}", 84, 84, p => p.Sculpt(42, 40, (c, _) =>
    {
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(Makings.Brass, "M0 0L2.7 0L2.6 -1.4L0 -1.4Z", 0.4f);
            c.Turned(Makings.Glaze(colour), "M0 -1L2 -1L1.5 -3L0 -3.2Z", 0.5f);
        }
    }), brightness: 0.95f);

    public static Painting Dot((string Name, SKColor Colour, int Answer) source) => Cutout.Piece($"wire-board-dot-{source.Name}", 50, 50, p =>
    {
        using var dot = Paths.Circle(25, 24, 14);
        p.Shadow(dot, 2, 0.5f);
        p.Fill(dot, source.Colour.Lit(0.2f));
        p.Line(dot, new(250, 238, 214), 3);
    }, brightness: 1);

    /// <param name="beside">Paints what stands beside a terminal.</param>
    /// <param name="metal">Of the box.</param>
    public static Action<Painter> Plate(IReadOnlyList<SKPoint> terminals, Action<Painter, int, SKPoint> beside, Material? metal = null) => p =>
    {
        var (paint, r) = (metal ?? Makings.Glaze(new(112, 148, 152)), Paths.Rect(90, 40, 1080, 780));
        p.Shadow(r.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, paint, r, 34);
            plan.Screws(c, r, 17, 11, 4.2f);
            foreach (var x in new[] { 330f, terminals[0].X })
                plan.Slab(c, Makings.Oak.Lit(0.08f), new SKRect(x - 78, 104, x + 78, 756), 1, 2.8f, 0.7f);
            foreach (var terminal in terminals)
                plan.Socket(c, Porcelain, terminal.X, terminal.Y, 28, 2.8f);
            c.Sign(paint.Lit(-0.4f), "power-lightning", plan.At(SignPlace.X, SignPlace.Y, 1.6f), SignSize / 10);
        });
        for (var i = 0; i < terminals.Count; i++)
            beside(p, i, terminals[i]);
    };
}
