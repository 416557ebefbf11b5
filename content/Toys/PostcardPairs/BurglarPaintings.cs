/*
 * Paints the room, the darkness and the candle for the burglar's game of pairs. The candle comes
 * in three separate pictures, stick, flame and dusk, so that the scene can move the flame and the
 * darkness while the stick stands still. Dusk is drawn straight onto a surface for the scale asked
 * for; the others go through Cutout and its painter.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.PostcardPairs;

/// <summary>What only the burglar's table has.</summary>
internal static class BurglarPaintings
{
    /// <summary>
    /// The scene places the candlestick with these same numbers, so picture and object keep one
    /// shape.
    /// </summary>
    public const int CandleWidth = 180, CandleHeight = 420;

    /// <summary>Panelled walls with bottles; it is only seen out of focus.</summary>
    public static Painting BackRoom { get; } = Cutout.Of("back-room", 1920, 1080, p =>
    {
        p.Blend(new SKRect(0, 0, 1920, 1080), new(44, 28, 46), new(74, 40, 44), new(40, 24, 34));
        for (var i = 0; i < 9; i++)
            p.Fill(Paths.Rect(i * 220 + 20, 120, 170, 760), new SKColor(112, 62, 48).Fade(0.5f), 12);
        // The upper edge drops by 0, 14 or 28 and the height shrinks by as much, so all bottles
        // end at 370, as if on one shelf.
        for (var i = 0; i < 26; i++)
            p.Fill(Paths.Rect(60 + i * 72, 220 + i % 3 * 14, 34, 150 - i % 3 * 14), i % 4 == 0 ? new SKColor(196, 132, 60) : i % 2 == 0 ? new SKColor(70, 104, 76) : new SKColor(128, 50, 54), 10);
        p.Later(q => q.Glow(90, 560, 700, new(255, 160, 70), 0.8f));
    }, brightness: 1);

    /// <summary>The dark that one candle at the left leaves on the table.</summary>
    public static Painting Dusk { get; } = new("dusk", 345, 220, scale =>
    {
        // Rounded up, so that a broken scale loses no edge: at 1.5 the width is 517.5 and becomes
        // 518. The canvas is scaled too, so the drawing below keeps to 345 by 220.
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(345 * scale), (int)MathF.Ceiling(220 * scale)));
        surface.Canvas.Scale(scale);
        using var paint = new SKPaint();
        // The clear centre lies just beyond the left edge. The farthest corner, at the upper
        // right, is about 378 away, so the radius of 380 brings almost the full darkness there.
        paint.Shader = SKShader.CreateRadialGradient(new(-10, 130), 380,
            [new(16, 6, 34, 0), new(16, 6, 34, 26), new(14, 6, 34, 104), new(12, 6, 32, 168)], [0, 0.3f, 0.72f, 1], SKShaderTileMode.Clamp);
        surface.Canvas.DrawPaint(paint);
        // The snapshot stays valid after the surface is disposed on return.
        return surface.Snapshot();
    });

    public static Painting Candlestick { get; } = Cutout.Of("candlestick", CandleWidth, CandleHeight, p =>
    {
        const float x = CandleWidth / 2f, foot = CandleHeight - 44;
        var shelf = Paths.Rect(4, foot - 3, CandleWidth - 8, 26);
        // The feet start 4 above the lower edge of the shelf, which is painted after them and
        // covers the joint.
        foreach (var side in new[] { x - 58, x + 58 })
            p.Form(Paths.Rect(side - 7, shelf.Bottom - 4, 14, 18), Material.Walnut.Lit(-0.35f), 3);
        p.Plate(shelf, Material.Walnut, 4);
        // Only the right half is written down; the left one is its mirror image about x.
        using (var stand = Paths.Mirrored("M0 -150H26C26 -140 12 -138 12 -128C12 -112 22 -108 22 -96C22 -84 10 -80 10 -66C10 -40 34 -26 62 -16C66 -8 64 0 58 0H0Z", x, foot))
        {
            p.Shadow(stand, 10, 0.8f);
            p.Shape(stand, Material.Brass, upright: true);
            p.Raise(stand, 3);
        }
        // Ends 4 below the top of the stand, at 230 against 226, so no gap shows between wax and
        // brass.
        var wax = new SKRect(x - 17, 76, x + 17, foot - 146);
        using (var body = Paths.Box(wax, 5))
        {
            p.Blend(body, new(wax.Left, 0), new(wax.Right, 0), new(186, 160, 132), new(255, 244, 214), new(214, 186, 150));
            p.Shining(body, 0.4f);
        }
        foreach (var (at, length) in new[] { (-12f, 54f), (5, 30), (12, 78) })
            using (var drop = Paths.Box(Paths.Rect(x + at - 4, wax.Top - 2, 8, length), 4))
                p.Fill(drop, new SKColor(255, 240, 208));
        p.Line(x, wax.Top, x + 1, wax.Top - 12, Tone.Shade, 3);
    }, brightness: 1);

    public static Painting Flame { get; } = Cutout.Of("flame", 260, 260, p => p.Later(q => q.Flame(130, 172, 66, 1.9f)), brightness: 1);
}
