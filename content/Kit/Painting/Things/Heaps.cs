using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Loose stuff that fills an outline: straw, foam.</summary>
public static class Heaps
{
    /// <param name="length">Of one stalk.</param>
    public static void Straw(this Painter p, SKPath mass, SKColor color, float length)
    {
        var (b, dice) = (mass.Bounds, p.Dice(mass.Bounds));
        using var clip = p.Inside(mass);
        p.Fill(mass, color.Lit(-0.72f));
        var count = (int)(b.Width * b.Height / length * 0.3f);
        for (var i = 0; i < count; i++)
        {
            var (x, y, turn, late) = (dice.Between(b.Left, b.Right), dice.Between(b.Top, b.Bottom), dice.Between(0, MathF.PI), i / (float)count);
            var (sin, cos) = MathF.SinCos(turn);
            var half = length * dice.Between(0.3f, 0.6f);
            using var stalk = Paths.Make(s =>
            {
                s.MoveTo(x - cos * half, y - sin * half);
                s.QuadTo(x + sin * half * 0.2f, y - cos * half * 0.2f, x + cos * half, y + sin * half);
            });
            if (i % 3 == 0)
                using (p.At(2, 4))
                    p.Line(stalk, Tone.Shade.Fade(0.4f), length * 0.05f);
            p.Line(stalk, color.Lit(-0.5f + 0.7f * late + dice.Between(-0.14f, 0.14f)), length * 0.045f);
        }
    }

    /// <summary>Soap foam.</summary>
    /// <param name="size">Radius of the largest bubbles.</param>
    public static void Foam(this Painter p, SKPath mass, float size)
    {
        var (b, dice) = (mass.Bounds, p.Dice(mass.Bounds));
        p.SoftFill(mass, new SKColor(128, 148, 170), size * 0.3f);
        var count = (int)(b.Width * b.Height / (size * size) * 1.9f);
        for (var i = 0; i < count; i++)
        {
            var (x, y, radius) = (dice.Between(b.Left, b.Right), b.Top + b.Height * i / count, size * MathF.Pow(dice.Between(0.42f, 1), 2));
            if (!mass.Contains(x, y))
                continue;
            using var bubble = Paths.Circle(x, y, radius);
            p.Blend(bubble, new SKPoint(x - radius, y - radius), new SKPoint(x + radius, y + radius), new(236, 240, 244, 220), new(176, 192, 210, 170), new(104, 126, 160, 200));
            p.Line(bubble, SKColors.White.Fade(0.34f), radius * 0.05f);
            using var shine = Paths.Oval(SKRect.Create(x - radius * 0.56f, y - radius * 0.62f, radius * 0.5f, radius * 0.3f));
            p.Fill(shine, SKColors.White.Fade(0.9f));
        }
    }
}
