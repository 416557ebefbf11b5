using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Iron and brass, with lines of glass that glow like the lamp.</summary>
internal static class LineLockPaintings
{
    private static readonly SKColor Glow = new(255, 204, 112), Enamel = new(34, 46, 84);

    public static Painting Light { get; } = Cutout.Of("line-lock-light", 260, 120, p =>
    {
        using var tube = Paths.Box(Paths.Rect(43, 54, 174, 12), 6);
        p.Blend(tube, new(0, 54), new(0, 66), new(255, 226, 160), new(255, 190, 92));
        p.Shining(tube);
        p.Later(q =>
        {
            for (var x = 55; x <= 205; x += 15)
                q.Glow(x, 60, 56, Glow, 0.16f);
        });
    });

    public static Painting Slot { get; } = Cutout.Of("line-lock-slot", 176, 176, p =>
    {
        var r = Paths.Rect(6, 6, 164, 164);
        p.Plate(r, Material.Brass, 14, 4);
        p.Fill(r.Shrink(9), Tone.Shade, 9);
        p.Shape(r.Shrink(10), Material.Iron.Lit(-0.35f), 8);
        p.Hollow(r.Shrink(9), 18, 9);
    });

    public static Painting Card(int number, IReadOnlyList<int> lines) =>
        Cutout.Of($"line-lock-card-{number}", 150, 150, p => DrawCard(p, lines), brightness: 0.9f);

    /// <summary>Around a card that is picked.</summary>
    public static Painting Picked { get; } = Cutout.Of("line-lock-picked", 190, 190, p =>
    {
        using var edge = Paths.Box(Paths.Rect(26, 24, 138, 138), 16);
        p.Line(edge, new(255, 226, 150), 8);
        p.Shining(Paths.Box(Paths.Rect(16, 14, 158, 158), 20));
        p.Later(q => q.Glow(95, 95, 94, Glow, 0.3f));
    }, brightness: 1);

    public static void DrawCard(Painter p, IReadOnlyList<int> lines)
    {
        var r = Paths.Rect(8, 6, 134, 134);
        p.Plate(r, Material.Brass, 14, 3);
        p.Shape(r.Shrink(8), new Material(Enamel, Grain.Plaster, 1, 0.3f), 9, depth: 0.6f);
        p.Sink(r.Shrink(8), 3, 9);
        using var place = p.At(33, 31, scale: 42);
        for (var line = 0; line < 12; line++)
            if (!lines.Contains(line))
                Draw(p, line, Enamel.Lit(0.22f), 0.055f);
        foreach (var line in lines)
            Draw(p, line, Tone.Shade.Fade(0.6f), 0.26f);
        foreach (var line in lines)
            Draw(p, line, Glow, 0.16f);
    }

    /// <summary>A slip of paper that shows in three colours which lines belong together.</summary>
    public static Painting Note(IReadOnlyList<int[]> cards) => Cutout.Of("line-lock-note", 170, 180, p =>
    {
        SKColor[] inks = [new(176, 48, 44), new(46, 96, 164), new(60, 132, 74)];
        using var slip = p.At(85, 86, 4);
        var r = Paths.Rect(-66, -70, 132, 140);
        p.Shadow(r, 6, 0.7f);
        p.Shape(r, Material.Parchment, 2, depth: 0.4f);
        using var grid = p.At(-40, -40, scale: 40);
        for (var i = 0; i < cards.Count; i++)
            foreach (var line in cards[i])
                Draw(p, line, inks[i], 0.13f);
    }, brightness: 0.95f);

    public static Action<Painter> Plate(SKRect tray, SKPoint corner, float edge) => p =>
    {
        var r = Paths.Rect(74, 24, 1112, 806);
        p.Plate(r, Material.Iron.Lit(0.12f), 26, 6);
        p.Sink(r.Shrink(18), 3, 16);
        p.Raise(r.Shrink(21), 2, 14);
        p.Rivets(r, 34, 9, Material.Brass);
        var list = tray.Shrink(-10);
        p.Plate(list.Shrink(-8), Material.Brass, 18, 4);
        p.Fill(list, Tone.Shade, 12);
        p.Shape(tray.Shrink(-8), Material.Walnut.Lit(-0.5f), 10, upright: true);
        p.Hollow(list, 26, 12);
        Lock(p, corner, edge);
    };

    /// <summary>Nine brass posts with twelve dark glass tubes between them.</summary>
    private static void Lock(Painter p, SKPoint corner, float edge)
    {
        var field = Paths.Rect(corner.X, corner.Y, edge * 2, edge * 2).Shrink(-44);
        p.Plate(field, Material.Walnut.Lit(-0.3f), 20, 4);
        p.Sink(field.Shrink(12), 3, 12);
        for (var line = 0; line < 12; line++)
        {
            var (from, to) = LineLock.Line(line);
            using var tube = Paths.Box(new SKRect(corner.X + from.X * edge, corner.Y + from.Y * edge,
                corner.X + to.X * edge, corner.Y + to.Y * edge)
                .Shrink(-8),
                8);
            p.Fill(tube, Tone.Shade);
            using var glass = Paths.Box(tube.Bounds.Shrink(2.5f), 6);
            p.Fill(glass, new(58, 66, 84));
            p.Raise(glass, 2, 0.7f);
        }
        for (var i = 0; i < 9; i++)
            p.Knob(corner.X + i % 3 * edge, corner.Y + i / 3 * edge, 15);
    }

    public static void Draw(Painter p, int line, SKColor color, float width)
    {
        var (from, to) = LineLock.Line(line);
        p.Line(from.X, from.Y, to.X, to.Y, color, width);
    }
}
