using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Paintings in frames.</summary>
public static class Pictures
{
    private static readonly (float X, float Y, float Size)[] Clouds = [(0.16f, 0.12f, 1), (0.5f, 0.09f, 0.85f), (0.85f, 0.13f, 0.95f), (0.33f, 0.27f, 0.75f), (0.64f, 0.25f, 0.8f)];

    private static readonly (float X, float Y, float Size, SKColor Sail)[] Boats =
        [(0.5f, 0.77f, 1.05f, new(198, 76, 58)), (0.17f, 0.69f, 0.75f, new(250, 238, 214)), (0.25f, 0.91f, 1.25f, new(238, 190, 108)), (0.7f, 0.9f, 1.15f, new(126, 160, 150))];

    private static readonly (float X, float Y, float Turn)[] Gulls = [(0.1f, 0.36f, -8), (0.2f, 0.44f, 6), (0.45f, 0.41f, -4), (0.55f, 0.49f, 10), (0.36f, 0.5f, 0), (0.66f, 0.4f, -10), (0.935f, 0.38f, 8)];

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

    /// <summary>
    /// The cove in evening light: sailing boats, gulls, a lighthouse, clouds. Players may count them, so each stands free.
    /// </summary>
    public static void Harbour(this Painter p, SKRect r, int boats = 3, int gulls = 7, int clouds = 5)
    {
        using var clip = p.Inside(r);
        var (sea, unit) = (r.Top + r.Height * 0.6f, r.Width / 100);
        SKPoint At(float x, float y) => new(r.Left + r.Width * x, r.Top + r.Height * y);
        p.Blend(new SKRect(r.Left, r.Top, r.Right, sea), new(66, 96, 142), new(122, 142, 168), new(226, 176, 146), new(252, 216, 158));
        p.Strokes(new SKRect(r.Left, r.Top, r.Right, sea), unit * 12, new(255, 226, 190), 120);
        foreach (var (x, y, size) in Clouds[..clouds])
            p.Cumulus(At(x, y), unit * size);
        p.Hills(new SKRect(r.Left, sea - unit * 10, r.Right, sea), unit);
        p.Blend(new SKRect(r.Left, sea, r.Right, r.Bottom), new(206, 172, 148), new(96, 122, 138), new(44, 78, 104), new(26, 50, 76));
        p.Strokes(new SKRect(r.Left, sea, r.Right, r.Bottom), unit * 7, new(250, 214, 170), 170);
        p.Lighthouse(At(0.82f, 0.63f), unit);
        foreach (var (x, y, size, sail) in Boats[..boats])
            p.Boat(At(x, y), unit * size, sail);
        foreach (var (x, y, turn) in Gulls[..gulls])
            p.Gull(At(x, y), unit, turn);
        p.Text("M.", r.Right - unit * 5, r.Bottom - unit * 3.5f, unit * 5, new(238, 206, 150));
        using var canvas = Paths.Box(r);
        p.Texture(canvas, new Material(SKColors.White, Grain.Cloth, 1, 0.7f));
        p.Hollow(r, unit * 3, strength: 0.6f);
    }

    /// <summary>Short level strokes of a brush, lighter and darker than what they lie on.</summary>
    private static void Strokes(this Painter p, SKRect r, float length, SKColor light, int count)
    {
        var dice = p.Dice(r, count);
        for (var i = 0; i < count; i++)
        {
            var (x, y, half) = (dice.Between(r.Left, r.Right), dice.Between(r.Top, r.Bottom), length * dice.Between(0.2f, 0.6f));
            var color = (i % 3 == 0 ? Tone.Shade : light).Fade(dice.Between(0.04f, i % 3 == 0 ? 0.1f : 0.22f));
            using var stroke = Paths.Make(b =>
            {
                b.MoveTo(x - half, y);
                b.QuadTo(x, y + half * dice.Between(-0.1f, 0.1f), x + half, y);
            });
            p.Line(stroke, color, length * dice.Between(0.04f, 0.13f));
        }
    }

    private static void Cumulus(this Painter p, SKPoint at, float unit)
    {
        var puffs = new[] { (-8f, 0f, 3.4f), (-3.5f, -2f, 4.6f), (2.5f, -2.6f, 5f), (7.5f, -0.4f, 3.6f), (0, 0.6f, 4.4f) };
        foreach (var (down, size, color) in new[] { (0.9f, 1f, new SKColor(150, 128, 150)), (0, 0.96f, new(238, 206, 188)), (-0.9f, 0.74f, new(255, 242, 222)) })
            using (var cloud = Paths.Make(b =>
            {
                foreach (var (x, y, radius) in puffs)
                    b.AddCircle(at.X + x * unit, at.Y + (y + down) * unit, radius * size * unit);
            }))
                p.SoftFill(cloud, color.Fade(0.92f), unit * 0.5f);
    }

    private static void Hills(this Painter p, SKRect r, float unit)
    {
        foreach (var (outline, color) in new[]
        {
            ("M0 100L0 40C12 10 20 30 30 34C42 0 54 30 62 56C76 40 90 60 100 48L100 100Z", new SKColor(150, 132, 156)),
            ("M0 100L0 66C10 50 20 60 28 70C36 78 44 88 52 100ZM70 100C78 80 90 74 100 70L100 100Z", new(92, 92, 118)),
        })
            using (var hill = Paths.Parse(outline, r.Left, r.Top, r.Width / 100, r.Height / 100))
                p.SoftFill(hill, color, unit * 0.3f);
    }

    /// <summary>White, with two red bands, on its rock; at is the waterline. It is 42 units high.</summary>
    public static void Lighthouse(this Painter p, SKPoint at, float unit)
    {
        using (var beam = Paths.Parse("M0 -36L-60 -46L-60 -30Z", at.X, at.Y, unit))
            p.SoftFill(beam, new SKColor(255, 240, 180).Fade(0.16f), unit * 2);
        using (var rock = Paths.Parse("M-17 3C-15 -3 -10 -2 -8 -6C-3 -9 5 -9 8 -5C13 -4 17 -1 20 3Z", at.X, at.Y, unit))
        {
            p.Fill(rock, new(78, 72, 88));
            p.Raise(rock, unit * 0.5f);
        }
        using (var tower = Paths.Parse("M-4.4 -6L-2.8 -32L2.8 -32L4.4 -6Z", at.X, at.Y, unit))
        {
            p.Blend(tower, new SKPoint(at.X - unit * 4, 0), new SKPoint(at.X + unit * 4, 0), new(255, 244, 222), new(196, 170, 168));
            using (p.Inside(tower))
                foreach (var y in new[] { -14f, -25 })
                    p.Fill(Paths.Rect(at.X - unit * 5, at.Y + y * unit, unit * 10, unit * 5), new SKColor(178, 56, 48));
        }
        p.Fill(Paths.Rect(at.X - unit * 4, at.Y - unit * 33.2f, unit * 8, unit * 1.6f), new SKColor(74, 50, 56));
        p.Fill(Paths.Rect(at.X - unit * 2.3f, at.Y - unit * 38, unit * 4.6f, unit * 5), new SKColor(255, 232, 140));
        using var roof = Paths.Parse("M-3.4 -37.6L0 -42L3.4 -37.6Z", at.X, at.Y, unit);
        p.Fill(roof, new(126, 44, 44));
    }

    private static void Boat(this Painter p, SKPoint at, float unit, SKColor sail)
    {
        using (var mirrored = Paths.Parse("M-7 3L8 3L5 8L2 16L-3 12Z", at.X, at.Y, unit))
            p.SoftFill(mirrored, sail.Lit(-0.3f).Fade(0.32f), unit);
        p.Line(at.X, at.Y - unit * 1.5f, at.X, at.Y - unit * 19, new(62, 44, 44), unit * 0.6f);
        foreach (var (outline, shade) in new[] { ("M0.8 -18C7 -12 9 -7 10 -3.4L0.8 -3.4Z", 0f), ("M-0.6 -15C-4 -10 -6 -6 -6.4 -3.4L-0.6 -3.4Z", -0.18f) })
            using (var cloth = Paths.Parse(outline, at.X, at.Y, unit))
            {
                p.Fill(cloth, sail.Lit(shade));
                p.Raise(cloth, unit * 0.4f, 0.6f);
            }
        using var hull = Paths.Parse("M-9.4 -2.4C-4 -1.4 4 -1.4 11 -2.8C9 1.6 7 2.8 4 2.8L-5 2.8C-7.6 2.4 -8.8 0.4 -9.4 -2.4Z", at.X, at.Y, unit);
        p.Fill(hull, new(84, 46, 42));
        p.Raise(hull, unit * 0.5f);
    }

    private static void Gull(this Painter p, SKPoint at, float unit, float turn)
    {
        using var place = p.At(at.X, at.Y, turn, unit * 0.5f);
        using var wings = Paths.Parse("M-11 -5C-7 -9 -2 -7 0 -1C2 -7 7 -9 11 -5C7 -6 3 -4 1.4 2L-1.4 2C-3 -4 -7 -6 -11 -5Z");
        p.Fill(wings, new(255, 250, 240));
        p.Line(wings, new(60, 56, 80), 0.9f);
    }
}
