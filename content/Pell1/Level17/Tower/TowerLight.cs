/*
 * Keeps the light that the tower's pictures share: three colours, the mood in which NutStone is
 * lit, and the shafts that fall from the star. TowerRoom calls Rays while it paints the air, and
 * Rays draws straight onto that painter's canvas.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Green gold from a star far above.</summary>
internal static class TowerLight
{
    public static readonly SKColor Gold = new(255, 240, 170), Green = new(150, 226, 140), Deep = new(10, 44, 52);

    public static readonly Mood Garden = new(new(176, 208, 168), new(96, 136, 134), new(255, 240, 186), new(8, 42, 60), 1);

    /// <summary>What falls through the slits between the petals: wide shafts and thin ones, all from one place.</summary>
    /// <param name="from">The first angle, in degrees; 90 points down.</param>
    public static void Rays(Painter p, SKPoint star, float inner, float length, float from, float to, int count, float strength)
    {
        for (var i = 0; i < count; i++)
        {
            // Each shaft has an equal share of the angle and strays from its middle by at most
            // 0.24 of that share, so the order is kept. From 10 to 170 with 15 shafts, the first
            // is at 15.3 degrees.
            var (sin, cos) = MathF.SinCos((from + (to - from) * (i + 0.5f + MathF.Sin(i * 5.1f) * 0.24f) / count) * MathF.PI / 180);
            var (wide, far) = (0.02f + 0.034f * (i * 0.618f % 1), length * (0.72f + 0.28f * MathF.Abs(MathF.Sin(i * 2.3f))));
            var (begin, end) = (new SKPoint(star.X + cos * inner, star.Y + sin * inner), new SKPoint(star.X + cos * far, star.Y + sin * far));
            // A triangle with its point near the star. With a length of 900 the first shaft
            // reaches 648 and is 13 wide to each side at its end.
            using var ray = Paths.Make(b => b.AddPoly([begin, new(end.X - sin * far * wide, end.Y + cos * far * wide), new(end.X + sin * far * wide, end.Y - cos * far * wide)], true));
            // Plus adds the light to what is already painted, so shafts grow brighter where they
            // cross.
            using var paint = new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8), IsAntialias = true };
            paint.Shader = SKShader.CreateLinearGradient(begin, end, [Gold.Fade(strength), Green.Fade(strength * 0.5f), Green.Fade(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(ray, paint);
        }
    }
}
