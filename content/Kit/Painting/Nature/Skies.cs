using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What is seen through windows and over roofs.</summary>
public static class Skies
{
    /// <summary>A clear night over a wood: moon, stars, thin clouds, two rows of firs.</summary>
    /// <param name="moon">Place of the moon, as parts of the rectangle.</param>
    public static void Night(this Painter p, SKRect r, SKPoint moon)
    {
        var dice = p.Dice(r);
        using var sky = p.Inside(r);
        p.Blend(r, new(14, 22, 64), new(38, 62, 132), new(96, 112, 168), new(150, 142, 176));
        p.Stars(r, (int)(r.Width * r.Height / 1700), dice);
        p.Moon(r.Left + r.Width * moon.X, r.Top + r.Height * moon.Y, MathF.Min(34, r.Width * 0.085f), new(176, 194, 255));
        p.Clouds(new SKRect(r.Left, r.Top + r.Height * 0.34f, r.Right, r.Top + r.Height * 0.58f), 5, new(168, 176, 218, 80), r.Width * 0.5f, dice);
        p.Firs(r.Left, r.Right, r.Bottom - r.Height * 0.07f, r.Height * 0.34f, new(62, 74, 126), dice);
        p.Firs(r.Left, r.Right, r.Bottom, r.Height * 0.26f, new(20, 27, 62), dice);
    }

    /// <param name="density">1 is a downpour.</param>
    public static void Rain(this Painter p, SKRect r, float density = 1)
    {
        var dice = p.Dice(r, 7);
        using var place = p.Inside(r);
        for (var i = 0; i < density * r.Width * r.Height / 420; i++)
        {
            var (x, y, length) = (dice.Between(r.Left, r.Right + 12), dice.Between(r.Top - 30, r.Bottom), dice.Between(16, 42));
            p.Line(x, y, x - length * 0.2f, y + length, new SKColor(206, 220, 255).Fade(dice.Between(0.2f, 0.55f)), dice.Between(0.9f, 1.7f));
        }
    }

    /// <summary>Rain before a window, and what of it runs down the glass.</summary>
    public static void RainOnGlass(this Painter p, SKRect r)
    {
        p.Rain(r);
        var dice = p.Dice(r, 8);
        using var glass = p.Inside(r);
        for (var i = 0; i < r.Width * r.Height / 1500; i++)
        {
            var (x, y, size) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom), dice.Between(1.2f, 2.8f));
            using var drop = Paths.Oval(new SKRect(x - size, y - size * 1.3f, x + size, y + size * 1.3f));
            p.Fill(drop, new SKColor(226, 236, 255).Fade(0.6f));
            if (i % 4 == 0)
                p.Line(x, y - dice.Between(14, 40), x, y, new SKColor(210, 224, 255).Fade(0.3f), size);
        }
    }

    public static void Stars(this Painter p, SKRect r, int count, Dice dice)
    {
        for (var i = 0; i < count; i++)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.Fade(dice.Between(0.25f, 0.9f)) };
            p.Canvas.DrawCircle(dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Top + r.Height * 0.7f), dice.Between(0.4f, 1.5f), paint);
        }
    }

    public static void Moon(this Painter p, float x, float y, float radius, SKColor halo)
    {
        p.Glow(x, y, radius * 5.5f, halo, 0.85f);
        using (var disc = Paths.Circle(x, y, radius))
            p.Blend(disc, new SKPoint(x - radius, y - radius), new SKPoint(x + radius, y + radius), new(255, 252, 236), new(216, 220, 238));
        foreach (var (right, down, size) in new[] { (-0.3f, -0.2f, 0.24f), (0.3f, 0.2f, 0.3f), (-0.1f, 0.45f, 0.16f), (0.25f, -0.45f, 0.14f) })
            using (var sea = Paths.Circle(x + right * radius, y + down * radius, size * radius))
                p.Fill(sea, new(176, 182, 214, 90));
    }

    /// <summary>Clouds of wadding, each one lump.</summary>
    /// <param name="size">Length of one cloud, about.</param>
    public static void Clouds(this Painter p, SKRect r, int count, SKColor color, float size, Dice dice)
    {
        var wadding = new Material(color.WithAlpha(255), Grain.Plaster, 1, 0.3f) { IsMatt = true };
        using var air = new SKPaint { Color = SKColors.White.Fade(0.3f + 0.7f * color.Alpha / 255) };
        p.Canvas.SaveLayer(air);
        for (var i = 0; i < count; i++)
        {
            var (x, y, length) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom), size * dice.Between(0.6f, 1.2f));
            var cloud = Cloud(wadding, dice);
            p.PutAt(cloud.Seen(0, 0), x, y, length / cloud.Bounds.Width, Footing.Free);
        }
        p.Canvas.Restore();
    }

    private static Sculpture Cloud(Material wadding, Dice dice)
    {
        const int balls = 9;
        return new(c =>
        {
            for (var i = 0; i < balls; i++)
            {
                // The middle is high, the ends are low.
                var side = i / (balls - 1f) * 2 - 1;
                var radius = dice.Between(9, 14) * (1.2f - 0.7f * side * side);
                c.Ball(wadding, new(side * 50, -radius * dice.Between(0.5f, 0.9f), dice.Between(-5, 5)), new Vector3(radius * 1.3f, radius, radius), join: i == 0 ? 0 : 3);
            }
            c.Block(wadding, new(0, 24, 0), new(200, 40, 100), 4, join: 4, cut: true);
        });
    }

    /// <summary>A far row of firs; <paramref name="foot"/> is the ground they stand on.</summary>
    public static void Firs(this Painter p, float left, float right, float foot, float height, SKColor color, Dice dice)
    {
        using var path = Paths.Make(b =>
        {
            b.AddRect(new SKRect(left, foot - height * 0.22f, right, foot + height * 0.3f));
            for (var x = left; x < right; x += height * dice.Between(0.12f, 0.24f))
                AddFir(b, x, foot, height * dice.Between(0.5f, 1));
        });
        p.Fill(path, color);
    }

    private static void AddFir(SKPathBuilder b, float x, float foot, float height)
    {
        const int boughs = 6;
        for (var i = 0; i < boughs; i++)
        {
            var (top, low) = (foot - height * (1 - i * 0.15f), foot - height * (0.76f - i * 0.15f));
            var reach = height * (0.05f + i * 0.03f);
            b.AddPoly([new SKPoint(x, top), new SKPoint(x + reach, low), new SKPoint(x, low - height * 0.03f), new SKPoint(x - reach, low)], true);
        }
    }

    /// <summary>A far row of round tree tops.</summary>
    public static void Crowns(this Painter p, float left, float right, float foot, float height, SKColor color, Dice dice)
    {
        using var path = Paths.Make(b =>
        {
            b.AddRect(new SKRect(left, foot - height * 0.35f, right, foot));
            for (var x = left; x < right; x += height * 0.24f)
            {
                var (high, wide) = (height * dice.Between(0.5f, 1), height * dice.Between(0.2f, 0.36f));
                b.AddOval(new SKRect(x - wide, foot - high, x + wide, foot - high * 0.2f));
            }
        });
        p.Fill(path, color);
    }
}
