using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Loose stuff that fills an outline: coal, straw, foam.</summary>
public static class Heaps
{
    /// <param name="size">Width of a lump, about.</param>
    public static void Coal(this Painter p, SKPath mass, float size)
    {
        var (b, dice) = (mass.Bounds, p.Dice(mass.Bounds));
        p.Fill(mass, Tone.Shade);
        var count = (int)(b.Width * b.Height / (size * size) * 3.4f);
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (dice.Between(b.Left, b.Right), b.Top + b.Height * (i + dice.Between(0, 1)) / count);
            if (mass.Contains(x, y))
                p.Lump(x, y, size * dice.Between(0.5f, 1.1f), dice);
        }
    }

    /// <summary>One lump: three faces that catch the light differently.</summary>
    private static void Lump(this Painter p, float x, float y, float size, Dice dice)
    {
        using var place = p.At(x, y, dice.Between(-40, 40), size / 100);
        var (ridge, left, right) = (new SKPoint(dice.Between(-16, 16), dice.Between(-14, 10)), dice.Between(-56, -40), dice.Between(40, 56));
        var coal = new SKColor(66, 66, 80);
        using (var whole = Paths.Polygon(new(left, 4), new(-18, -44), new(26, -38), new(right, -4), new(24, 42), new(-26, 40)))
            p.Shadow(whole, 12, 0.9f);
        foreach (var (shade, points) in new[]
        {
            (0.34f, new SKPoint[] { new(left, 4), new(-18, -44), new(26, -38), ridge }), (-0.2f, [new(26, -38), new(right, -4), new(24, 42), ridge]), (-0.56f, [new(24, 42), new(-26, 40), new(left, 4), ridge]),
        })
            using (var face = Paths.Polygon(points))
            {
                p.Shape(face, new Material(coal.Lit(shade * dice.Between(0.6f, 1)), Grain.Stone, 0.4f, 0.8f));
                p.Line(face, coal.Lit(0.4f).Fade(0.35f), 1.6f);
            }
    }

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
        p.SoftFill(mass, new SKColor(204, 216, 226), size * 0.3f);
        var count = (int)(b.Width * b.Height / (size * size) * 1.9f);
        for (var i = 0; i < count; i++)
        {
            var (x, y, radius) = (dice.Between(b.Left, b.Right), b.Top + b.Height * i / count, size * MathF.Pow(dice.Between(0.42f, 1), 2));
            if (!mass.Contains(x, y))
                continue;
            using var bubble = Paths.Circle(x, y, radius);
            p.Blend(bubble, new SKPoint(x - radius, y - radius), new SKPoint(x + radius, y + radius), new(255, 255, 255, 235), new(222, 232, 242, 190), new(160, 178, 204, 210));
            p.Line(bubble, SKColors.White.Fade(0.6f), radius * 0.06f);
            using var shine = Paths.Oval(SKRect.Create(x - radius * 0.56f, y - radius * 0.62f, radius * 0.5f, radius * 0.3f));
            p.Fill(shine, SKColors.White.Fade(0.9f));
        }
    }
}
