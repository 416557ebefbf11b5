/*
 * Paints the tray and the ribbon used to present winnings, each from simple shapes laid one over
 * another. The order of the strokes matters, since later shapes hide the raw ends of earlier ones.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>What a toy's winnings are served on.</summary>
internal static class TrayPaintings
{
    public const int Width = 1000, Height = 560;

    private const int Margin = 40;

    /// <summary>
    /// Stands above Tray because static initialisers run in the order of the text, and the tray's
    /// drawing reads it.
    /// </summary>
    private static readonly Material felt = new(new(46, 78, 74), Grain.Cloth, 1, 0.8f);

    /// <summary>A walnut tray with brass handles, laid out with felt.</summary>
    public static Painting Tray { get; } = Cutout.Of("tray", Width, Height, p =>
    {
        var box = new SKRect(Margin, Margin, Width - Margin, Height - Margin);
        // Handles come before the walnut, which covers their ends. The left one is turned half
        // round: its ends lie at 50, inside the box, and its bow reaches out to 20, within the
        // margin.
        foreach (var (x, turn) in new[] { (box.Left + 4, 180f), (box.Right - 4, 0) })
            using (p.At(x, box.MidY, turn))
                Handle(p);
        p.Shadow(box, 16, 0.7f, 54);
        p.Shape(box, Material.Walnut, 54);
        p.Raise(box, 7, 54);
        var field = new SKRect(box.Left + 34, box.Top + 34, box.Right - 34, box.Bottom - 34);
        using (var edge = Paths.Box(SKRect.Inflate(field, 7, 7), 32))
            p.Form(edge, Material.Brass, 2);
        p.Shape(field, felt, 26, depth: 0);
        p.Hollow(field, 18, 26);
    }, brightness: 1);

    /// <summary>Claret silk, for a stamp.</summary>
    public static Painting Ribbon { get; } = Cutout.Of("ribbon", 190, 120, p =>
    {
        var silk = new Material(new(158, 40, 58), Grain.Cloth, 1, 0.5f, 0.25f);
        // The sign of turn points each tail outwards, so the left one runs from 34 to 6 with its
        // notch at 20. The band painted next overlaps both by 10.
        foreach (var (x, turn) in new[] { (34f, 1), (156, -1) })
            using (var end = Paths.Polygon([new(x, 40), new(x - turn * 28, 40), new(x - turn * 14, 66), new(x - turn * 28, 92), new(x, 92)]))
                p.Form(end, silk.Lit(-0.3f));
        p.Form(new SKRect(24, 28, 166, 84), silk, 5);
        foreach (var y in new[] { 35f, 77 })
            p.Line(30, y, 160, y, new SKColor(244, 204, 132).Fade(0.75f), 2);
    }, brightness: 1);

    private static void Handle(Painter p)
    {
        using var ring = Paths.Make(b =>
        {
            b.MoveTo(-6, -62);
            b.CubicTo(34, -62, 34, 62, -6, 62);
        });
        // One path in three narrowing strokes: 19 under 15 leaves a dark rim of 2 on each side,
        // and 4 makes the shine.
        p.Line(ring, new SKColor(70, 44, 18), 19);
        p.Line(ring, new SKColor(206, 158, 74), 15);
        p.Line(ring, new SKColor(255, 226, 158), 4);
    }

}
