using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Levels;

/// <summary>
/// The old map on which the levels lie. Its sheets can be put side by side in any order: coast, folds and torn edges run on from one to
/// the next.
/// </summary>
internal static class MapPaintings
{
    public const int Width = 1620, Height = 714;

    /// <summary>Distance between two folds.</summary>
    private const float Fold = 270;

    private static readonly SKColor Ink = new(96, 66, 40), Burnt = new(92, 48, 20), Sea = new(122, 134, 132);

    private sealed record Sign(string Name, float X, float Y, float Size);

    public static IReadOnlyList<Painting> Sheets { get; } =
    [
        Sheet("map-town",
            new("lighthouse", 1500, 150, 120), new("castle", 250, 130, 110), new("pine-tree", 70, 220, 60), new("pine-tree", 112, 236, 46), new("clock-tower", 720, 110, 96),
            new("huts-village", 1130, 150, 110), new("seagull", 520, 230, 46), new("shooner-sailboat", 330, 610, 66), new("anchor", 890, 616, 56), new("sailboat", 1370, 606, 54)),
        Sheet("map-hills",
            new("mountains", 210, 130, 150), new("windmill", 560, 140, 90), new("birch-trees", 860, 150, 96), new("compass", 1260, 150, 130), new("pine-tree", 1520, 170, 70),
            new("pine-tree", 1564, 190, 50), new("church", 1000, 120, 74), new("sperm-whale", 480, 612, 74), new("cargo-ship", 1120, 606, 70), new("ship-wheel", 1480, 616, 50)),
        Sheet("map-wilds",
            new("castle-ruins", 330, 130, 110), new("willow-tree", 90, 170, 90), new("stone-bridge", 700, 170, 110), new("hills", 1040, 130, 130), new("well", 1330, 160, 70),
            new("mushroom-house", 1500, 130, 84), new("seagull", 900, 90, 44), new("sea-serpent", 240, 610, 84), new("island", 800, 602, 78), new("school-of-fish", 1300, 612, 60)),
    ];

    private static Painting Sheet(string name, params Sign[] signs) => Cutout.Of(name, Width, Height, p =>
    {
        using var paper = Paths.Make(b =>
        {
            b.MoveTo(-20, Torn(-20, 10));
            for (var x = -10f; x <= Width + 20; x += 10)
                b.LineTo(x, Torn(x, 10));
            for (var x = Width + 20f; x >= -20; x -= 10)
                b.LineTo(x, Height - Torn(x + 500, 14));
            b.Close();
        });
        p.Shadow(paper, 9, 0.7f);
        p.Shape(paper, Material.Parchment.Of(new(238, 210, 156)), depth: 0);
        using var inside = p.Inside(paper);
        Water(p);
        for (var x = 0f; x <= Width; x += Fold)
            Crease(p, x, -10, x, Height + 10);
        foreach (var y in new[] { 96f, 276, 456 })
            Crease(p, -10, y, Width + 10, y);
        foreach (var sign in signs)
            p.Print($"game-icons:{sign.Name}", sign.X, sign.Y, sign.Size, Ink.Fade(0.42f));
        foreach (var (y, width) in new[] { (0f, 90f), (Height, 110f) })
            using (var edge = Paths.Make(b => { b.MoveTo(-200, y); b.LineTo(Width + 200, y); }))
                p.SoftLine(edge, Burnt.Fade(0.6f), width, width * 0.42f);
    }, brightness: 1);

    /// <summary>The edge of the paper; it begins and ends at the same height.</summary>
    private static float Torn(float x, float margin)
    {
        float Wave(float times, float high) => MathF.Sin(x / Width * times * MathF.Tau) * high;
        return margin + Wave(9, 1.6f) + Wave(23, 1.8f) + Wave(61, 1.4f) + Wave(97, 0.9f);
    }

    private static void Water(Painter p)
    {
        using (var sea = Paths.Polygon([.. Shore(0), new(Width + 20, Height + 20), new(-20, Height + 20)]))
            p.Fill(sea, Sea.Fade(0.4f));
        for (var line = 0; line < 5; line++)
            using (var shore = Paths.Make(b => b.AddPoly(Shore(line * 12), false)))
                p.Line(shore, Ink.Fade(line == 0 ? 0.5f : 0.2f), line == 0 ? 2.6f : 1.6f);
    }

    private static SKPoint[] Shore(float off) =>
    [
        .. Enumerable.Range(-2, Width / 12 + 5).Select(i => i * 12f)
            .Select(x => new SKPoint(x, 556 + off + 20 * MathF.Sin(x / Width * 2 * MathF.Tau) + 7 * MathF.Sin(x / Width * 5 * MathF.Tau))),
    ];

    private static void Crease(Painter p, float x0, float y0, float x1, float y1)
    {
        p.Line(x0, y0, x1, y1, Ink.Fade(0.2f), 2);
        p.Line(x0 + 2, y0 + 2, x1 + 2, y1 + 2, SKColors.White.Fade(0.22f), 1.6f);
    }
}
