using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Oak, brass and blue tiles, with lines of glass that glow like the lamp.</summary>
internal static class LineLockPaintings
{
    private static readonly SKColor Glow = new(255, 204, 112), Enamel = new(40, 62, 128);
    private static readonly Material Wood = HouseMaterials.KitchenWood, Felt = new(new(120, 40, 48), Grain.Cloth), Glass = Makings.Glass(new(112, 136, 186));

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
        var place = Paths.Rect(6, 6, 164, 164);
        p.Shadow(place.Shrink(4), 8, 0.7f, 14);
        p.Sculpt(88, 88, (c, plan) =>
        {
            plan.Slab(c, Material.Brass.Lit(0.1f), Paths.Rect(-82, -82, 164, 164), 0, 2.4f, 1);
            plan.Slab(c, Felt, Paths.Rect(-70, -70, 140, 140), 0.8f, 6, 0.5f, cut: true);
        });
    }, brightness: 0.95f);

    public static Painting Card(int number, IReadOnlyList<int> lines) =>
        Cutout.Of($"line-lock-card-{number}", 150, 150, p => DrawCard(p, lines), brightness: 0.95f);

    /// <summary>Around a card that is picked.</summary>
    public static Painting Picked { get; } = Cutout.Of("line-lock-picked", 190, 190, p =>
    {
        using var edge = Paths.Box(Paths.Rect(26, 24, 138, 138), 16);
        p.Line(edge, new(255, 226, 150), 8);
        p.Shining(Paths.Box(Paths.Rect(16, 14, 158, 158), 20));
        p.Later(q => q.Glow(95, 95, 94, Glow, 0.3f));
    }, brightness: 1);

    /// <summary>An enamelled tile with gold lines.</summary>
    public static void DrawCard(Painter p, IReadOnlyList<int> lines)
    {
        p.Shadow(Paths.Rect(12, 10, 126, 126), 6, 0.7f, 12);
        p.Sculpt(75, 73, (c, _) =>
        {
            c.Block(Material.Brass.Lit(0.1f), default, new(13.4f, 13.4f, 1.6f), 0.7f);
            c.Block(Makings.Glaze(Enamel), new(0, 0, 0.5f), new(11.9f, 11.9f, 1.6f), 0.6f);
            for (var line = 0; line < 12; line++)
            {
                var (from, to) = LineLock.Line(line);
                var (isLit, thick) = (lines.Contains(line), lines.Contains(line) ? 0.42f : 0.14f);
                c.Rod(isLit ? Makings.Glaze(Glow) : Makings.Glaze(Enamel.Lit(0.3f)), thick, thick, 0,
                    new(from.X * 4.2f - 4.2f, from.Y * 4.2f - 4.2f, isLit ? 1.5f : 1.3f), new(to.X * 4.2f - 4.2f, to.Y * 4.2f - 4.2f, isLit ? 1.5f : 1.3f));
            }
        });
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
        var place = Paths.Rect(74, 24, 1112, 806);
        p.Shadow(place.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Wood.Lit(0.1f), place, 30, Wood.Lit(0.3f));
            plan.Screws(c, place, 15, 9, 4.2f);
            foreach (var (window, lining) in new[] { (tray.Shrink(-8), Felt), (Paths.Rect(corner.X, corner.Y, edge * 2, edge * 2).Shrink(-36), Makings.Glaze(Enamel)) })
            {
                plan.Slab(c, Material.Brass.Lit(0.1f), window.Shrink(-12), 0.8f, 3.4f, 1);
                plan.Slab(c, lining, window, 1.9f, 8, 0.6f, cut: true);
            }
            // Nine brass posts with twelve tubes of dark glass between them.
            for (var line = 0; line < 12; line++)
            {
                var (from, to) = LineLock.Line(line);
                plan.Bend(c, Glass, 6.5f, (corner.X + from.X * edge, corner.Y + from.Y * edge, 2.5f), (corner.X + to.X * edge, corner.Y + to.Y * edge, 2.5f));
            }
            for (var i = 0; i < 9; i++)
                c.Ball(Material.Brass.Lit(0.1f), plan.At(corner.X + i % 3 * edge, corner.Y + i / 3 * edge, 2.7f), 1.7f);
        });
    };

    public static void Draw(Painter p, int line, SKColor color, float width)
    {
        var (from, to) = LineLock.Line(line);
        p.Line(from.X, from.Y, to.X, to.Y, color, width);
    }
}
