using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Steel, porcelain, and lamps of green glass.</summary>
internal static class WirePaintings
{
    private static readonly Material Porcelain = new(new(226, 220, 206), Grain.Plaster, 1, 0.2f);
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

    public static Painting Source(string name, SKColor colour) => Cutout.Piece($"wire-board-source-{name}", 120, 120, p =>
    {
        using var foot = Paths.Circle(60, 58, 48);
        p.Shadow(foot, 6, 0.7f);
        p.Ball(60, 58, 48, Porcelain);
        p.Raise(foot, 3);
        using var ring = Paths.Circle(60, 58, 33);
        p.Fill(ring, Tone.Shade);
        p.Ball(60, 58, 31, new Material(colour, Grain.None, Gloss: 0.4f));
        p.Rivet(60, 58, 10, Material.Brass);
    }, brightness: 0.9f);

    public static Painting Plug(string name, SKColor colour) => Cutout.Piece($"wire-board-plug-{name}", 84, 84, p =>
    {
        using var body = Paths.Circle(42, 40, 27);
        p.Shadow(body, 5, 0.8f);
        p.Ball(42, 40, 27, Material.Brass);
        p.Raise(body, 3);
        p.Ball(42, 40, 15, new Material(colour, Grain.None, Gloss: 0.4f));
    }, brightness: 0.9f);

    public static Painting Dot((string Name, SKColor Colour, int Answer) source) => Cutout.Piece($"wire-board-dot-{source.Name}", 50, 50, p =>
    {
        using var dot = Paths.Circle(25, 24, 14);
        p.Shadow(dot, 2, 0.5f);
        p.Fill(dot, source.Colour.Lit(0.2f));
        p.Line(dot, new(250, 238, 214), 3);
    }, brightness: 1);

    /// <param name="beside">Paints what stands beside a terminal.</param>
    public static Action<Painter> Plate(IReadOnlyList<SKPoint> terminals, Action<Painter, int, SKPoint> beside) => p =>
    {
        var r = Paths.Rect(90, 40, 1080, 780);
        p.Plate(r, Material.Steel.Lit(-0.3f), 22, 6);
        p.Sink(r.Shrink(18), 3, 14);
        p.Rivets(r, 34, 9, Material.Steel);
        foreach (var x in new[] { 250f, 800 })
        {
            var strip = new SKRect(x, 100, x + 160, 760);
            p.Plate(strip, Material.Mahogany, 16, 4);
            p.Sink(strip.Shrink(9), 2, 10);
        }
        p.Engrave("game-icons:power-lightning", SignPlace.X, SignPlace.Y, SignSize, Material.Steel.Color.Lit(-0.5f), depth: 4);
        for (var i = 0; i < terminals.Count; i++)
        {
            beside(p, i, terminals[i]);
            var (x, y) = (terminals[i].X, terminals[i].Y);
            using var socket = Paths.Circle(x, y, 44);
            p.Shadow(socket, 5, 0.7f);
            p.Ball(x, y, 44, Porcelain);
            p.Raise(socket, 3);
            using var hole = Paths.Circle(x, y, 24);
            p.Fill(hole, Tone.Shade);
        }
    };
}
