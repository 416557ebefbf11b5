using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Paintings in frames.</summary>
public static class Pictures
{
    /// <summary>A carved frame; returns the opening for the canvas.</summary>
    public static SKRect Frame(this Painter p, SKRect r, Material m, float width)
    {
        var inner = r.Shrink(width);
        SKPoint[] outside = [new(r.Left, r.Top), new(r.Right, r.Top), new(r.Right, r.Bottom), new(r.Left, r.Bottom)];
        SKPoint[] inside = [new(inner.Left, inner.Top), new(inner.Right, inner.Top), new(inner.Right, inner.Bottom), new(inner.Left, inner.Bottom)];
        float[] light = [0.16f, -0.08f, -0.16f, 0.03f];
        p.Shadow(r, width * 0.5f, 0.75f);
        for (var i = 0; i < 4; i++)
        {
            var next = (i + 1) % 4;
            using var side = Paths.Polygon(outside[i], outside[next], inside[next], inside[i]);
            p.Shape(side, m.Lit(light[i]), upright: i % 2 == 1, depth: 0.3f);
            p.Line(outside[i].X, outside[i].Y, inside[i].X, inside[i].Y, Tone.Shade.Fade(0.35f), width * 0.04f);
        }
        p.Raise(r, width * 0.1f);
        p.Sink(r.Shrink(width * 0.3f), width * 0.08f, strength: 0.8f);
        p.Raise(r.Shrink(width * 0.62f), width * 0.08f, strength: 0.8f);
        p.Fill(inner.Shrink(-width * 0.05f), Tone.Shade);
        return inner;
    }

    /// <summary>The cove in evening light: lighthouse, boats, gulls. The counts belong to the painting.</summary>
    public static void Harbour(this Painter p, SKRect r, int boats = 3, int gulls = 7, int clouds = 5)
    {
        using var clip = p.Inside(r);
        var (dice, sea, unit) = (p.Dice(r), r.Top + r.Height * 0.62f, r.Width / 100);
        p.Blend(new SKRect(r.Left, r.Top, r.Right, sea), new(84, 112, 148), new(206, 168, 150), new(246, 212, 156));
        for (var i = 0; i < clouds; i++)
            p.Clouds(Paths.Rect(r.Left + r.Width * (0.12f + i * 0.2f), r.Top + r.Height * (0.1f + i % 2 * 0.13f), 1, 1), 1, new(255, 236, 214, 190), unit * 15, dice);
        p.Blend(new SKRect(r.Left, sea, r.Right, r.Bottom), new(150, 158, 162), new(62, 96, 116), new(30, 56, 80));
        for (var i = 0; i < 40; i++)
        {
            var (x, y) = (dice.Between(r.Left, r.Right), dice.Between(sea + unit, r.Bottom));
            p.Line(x, y, x + unit * dice.Between(2, 8), y, new(252, 226, 184, 90), unit * 0.4f);
        }
        Lighthouse(p, r.Left + r.Width * 0.82f, sea + unit * 3, unit);
        for (var i = 0; i < boats; i++)
            Boat(p, r.Left + r.Width * (0.16f + i * 0.2f), sea + unit * (4 + i * 6), unit * (0.8f + i * 0.3f), i);
        for (var i = 0; i < gulls; i++)
        {
            using var gull = Paths.Parse("M-10 -4C-6 -8 -2 -6 0 0C2 -6 6 -8 10 -4", r.Left + r.Width * (0.1f + i * 0.105f), r.Top + r.Height * (0.3f + i * 5 % 4 * 0.06f), unit * 0.2f);
            p.Line(gull, new(62, 58, 76), unit * 0.55f);
        }
        using var canvas = Paths.Box(r);
        p.Texture(canvas, new Material(SKColors.White, Grain.Cloth, 1, 0.7f));
        p.Hollow(r, unit * 3, strength: 0.7f);
    }

    private static void Lighthouse(Painter p, float x, float foot, float unit)
    {
        using (var rock = Paths.Parse("M-18 4C-14 -4 -6 -6 0 -6C8 -6 16 -2 24 4Z", x, foot, unit))
            p.Fill(rock, new(74, 68, 80));
        using (var tower = Paths.Parse("M-4 -5L-2.6 -34L2.6 -34L4 -5Z", x, foot, unit))
        {
            p.Blend(tower, new SKPoint(x - unit * 4, 0), new SKPoint(x + unit * 4, 0), new(250, 238, 216), new(188, 168, 164));
            using (p.Inside(tower))
                foreach (var y in new[] { -14f, -26 })
                    p.Fill(Paths.Rect(x - unit * 5, foot + y * unit, unit * 10, unit * 5), new SKColor(176, 58, 50));
        }
        p.Fill(Paths.Rect(x - unit * 2.4f, foot - unit * 38, unit * 4.8f, unit * 4.2f), new SKColor(255, 226, 130));
        using var roof = Paths.Parse("M-3.4 -38L0 -42L3.4 -38Z", x, foot, unit);
        p.Fill(roof, new(92, 42, 44));
    }

    private static void Boat(Painter p, float x, float y, float unit, int number)
    {
        SKColor[] sails = [new(250, 240, 220), new(204, 84, 62), new(236, 196, 124)];
        using (var sail = Paths.Parse("M1 -17L1 -3L9 -3ZM0 -14L0 -3L-5 -3Z", x, y, unit))
            p.Fill(sail, sails[number % sails.Length]);
        using var hull = Paths.Parse("M-8 -2L9 -2L6 2L-6 2Z", x, y, unit);
        p.Fill(hull, new(66, 44, 46));
    }
}
