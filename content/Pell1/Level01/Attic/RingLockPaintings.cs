using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Red lacquer, three rings of stone and much brass.</summary>
internal static class RingLockPaintings
{
    private const int Side = 860, FlapSide = 130;
    /// <summary>Around each ring, for its shadow.</summary>
    public const int RingMargin = 22;

    private const float Middle = Side / 2f, Band = 58;

    /// <summary>Of the key's bow.</summary>
    private static readonly (float X, float Y)[] Lobes = [(40, 424), (110, 424), (75, 476)];

    public static readonly Material[] Stones =
    [
        Material.Granite.Of(new(96, 122, 168)), Material.Sandstone.Of(new(206, 162, 88)), Material.Granite.Of(new(166, 74, 72)),
    ];

    private static readonly Material Lacquer = Material.Mahogany.Of(new(126, 34, 34));

    public static Painting Door { get; } = Cutout.Of("ring-lock-door", Side, Side, p =>
    {
        var inner = p.Frame(Paths.Rect(16, 12, Side - 32, Side - 32), Lacquer, 34);
        p.Shape(inner, Material.Walnut.Lit(-0.25f));
        p.Hollow(inner, 24);
        foreach (var (x, y) in new[] { (112f, 112f), (748, 112), (112, 748), (748, 748) })
            p.Engrave("game-icons:fleur-de-lys", x, y, 74, Material.Brass.Color, depth: 4);
        using var well = Paths.Circle(Middle, Middle, RingLock.Outer + 40);
        p.Fill(well, Tone.Shade);
        p.Shape(well, Material.Iron.Lit(-0.5f));
        p.Sink(well, 5);
        p.Hollow(well, 20);
    });

    /// <summary>A ring with the lug that clasps the key, upright.</summary>
    public static Painting Ring(int number)
    {
        var radius = RingLock.Outer - RingLock.Gap * number;
        var side = (int)(2 * (radius + Band / 2 + RingMargin));
        return Cutout.Of($"ring-lock-ring-{number}", side, side, p =>
        {
            var middle = side / 2f;
            p.StoneRing(middle, middle, radius + Band / 2, radius - Band / 2, Stones[number]);
            for (var i = 1; i < 12; i++)
                using (p.At(middle, middle, i * 30))
                    p.Rivet(0, -radius, i % 3 == 0 ? 7 : 4, Material.Brass);
            using var lug = Paths.Make(b =>
            {
                b.AddRoundRect(Paths.Rect(middle - 44, middle - radius - 26, 88, 52), 13, 13);
                b.AddRoundRect(Paths.Rect(middle - 13, middle - radius - 40, 26, 44), 8, 8);
            }, SKPathFillType.EvenOdd);
            p.Shadow(lug, 5, 0.8f);
            p.Shape(lug, Material.Brass.Lit(0.1f));
            p.Raise(lug, 3);
            foreach (var way in new[] { -1, 1 })
                p.Rivet(middle + way * 30, middle - radius, 6, Material.Steel);
        });
    }

    /// <summary>The key hangs with its bow in the middle; its shaft runs up through the lugs.</summary>
    public static Painting Key { get; } = Cutout.Of("ring-lock-key", 150, 860, DrawKey);

    public static Painting KeyGlow { get; } = Cutout.Of("ring-lock-key-glow", 190, 860, p =>
    {
        using var shape = KeyOutline();
        p.Canvas.Translate(20, 0);
        using var soft = new SKPaint { IsAntialias = true, Color = new(255, 214, 130), Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 26, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 11) };
        p.Canvas.DrawPath(shape, soft);
        p.Shining(Paths.Box(new SKRect(-20, 0, 190, 860)));
    }, brightness: 1);

    private static void DrawKey(Painter p)
    {
        using var outline = KeyOutline();
        p.Shadow(outline, 8, 0.8f);
        p.Shape(outline, Material.Brass, upright: true);
        p.Raise(outline, 3.5f);
        foreach (var y in new[] { 165f, 242, 319 })
        {
            var collar = Paths.Rect(75 - 21, y - 52, 42, 15);
            p.Shadow(collar, 3);
            p.Shape(collar, Material.Brass.Lit(0.15f), 5);
            p.Raise(collar, 2, 5);
        }
        p.Ball(75, 436, 13, new Material(Knobs.Claret.Lit(0.2f), Grain.None, Gloss: 0.7f));
    }

    /// <summary>A bow like a clover leaf, a shaft, and a bit at its upper end.</summary>
    private static SKPath KeyOutline()
    {
        using var solid = Paths.Make(b =>
        {
            foreach (var (x, y) in Lobes)
                b.AddCircle(x, y, 29);
            b.AddCircle(75, 436, 30);
            b.AddRoundRect(new SKRect(66, 62, 84, 420), 6, 6);
            b.AddRect(new SKRect(80, 66, 112, 78));
            b.AddRect(new SKRect(80, 84, 104, 94));
        });
        using var holes = Paths.Make(b =>
        {
            foreach (var (x, y) in Lobes)
                b.AddCircle(x, y, 12);
        });
        using var whole = solid.Simplify();
        return whole.Op(holes, SKPathOp.Difference);
    }

    /// <summary>A pawl: its blade lies on a track, below at first.</summary>
    public static Painting Flap { get; } = Cutout.Of("ring-lock-flap", FlapSide, FlapSide, p =>
    {
        const float middle = FlapSide / 2f;
        using var blade = Paths.Parse("M-11 -22C-11 -30 11 -30 11 -22L15 10L27 24L20 54L-20 54L-27 24L-15 10Z", middle, middle);
        p.Shadow(blade, 6, 0.8f);
        p.Shape(blade, Material.Steel, upright: true);
        p.Raise(blade, 3);
        using var edge = Paths.Parse("M-21 40L21 40L20 54L-20 54Z", middle, middle);
        p.Fill(edge, Knobs.Claret.Lit(0.15f));
        p.Knob(middle, middle, 10);
    });

    /// <summary>Carries the buttons across the rings.</summary>
    public static Painting Bridge { get; } = Cutout.Of("ring-lock-bridge", Side, 130, p =>
    {
        foreach (var x in new[] { 92f, Side - 92 - 256 })
            p.Plate(Paths.Rect(x, 40, 256, 50), Material.Iron.Lit(0.1f), 25, 3);
    });
}
