using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Clocks, dials and gauges.</summary>
public static class Clocks
{
    /// <summary>A clock face with brass rim.</summary>
    /// <param name="hour">0 to 12, with its fraction: 4.5 is half past four.</param>
    public static void ClockFace(this Painter p, float x, float y, float radius, float hour, Material? rim = null, SKColor? face = null)
    {
        p.Dial(x, y, radius, rim ?? Material.Brass, face ?? new SKColor(240, 230, 204));
        for (var i = 0; i < 60; i++)
        {
            var isHour = i % 5 == 0;
            p.Ray(x, y, i / 60f, radius * (isHour ? 0.6f : 0.7f), radius * 0.75f, new(52, 40, 44), radius * (isHour ? 0.05f : 0.018f));
        }
        p.Ray(x, y, hour / 12, -radius * 0.08f, radius * 0.42f, new(36, 26, 34), radius * 0.075f);
        p.Ray(x, y, hour % 1, -radius * 0.12f, radius * 0.64f, new(36, 26, 34), radius * 0.045f);
        p.Knob(x, y, radius * 0.06f);
        p.Shine(x, y, radius);
    }

    /// <summary>A pressure gauge; <paramref name="value"/> from 0 to 1, the last quarter is red.</summary>
    public static void Gauge(this Painter p, float x, float y, float radius, float value, Material? rim = null, SKColor? face = null)
    {
        p.Dial(x, y, radius, rim ?? Material.Brass, face ?? new SKColor(238, 226, 196));
        for (var i = 0; i <= 20; i++)
            p.Ray(x, y, ScaleTurn(i / 20f), radius * (i % 5 == 0 ? 0.54f : 0.63f), radius * 0.71f, i > 15 ? new(176, 40, 30) : new(40, 34, 40), radius * (i % 5 == 0 ? 0.045f : 0.025f));
        p.Ray(x, y, ScaleTurn(value), -radius * 0.16f, radius * 0.6f, new(150, 26, 24), radius * 0.05f);
        p.Knob(x, y, radius * 0.08f);
        p.Shine(x, y, radius);
    }

    private static float ScaleTurn(float value) => -0.375f + value * 0.75f;

    private static void Dial(this Painter p, float x, float y, float radius, Material rim, SKColor face)
    {
        using var ring = Paths.Circle(x, y, radius);
        using var dial = Paths.Circle(x, y, radius * 0.82f);
        p.Shadow(ring, radius * 0.14f, 0.75f);
        p.Shape(ring, rim);
        p.Raise(ring, radius * 0.06f);
        p.Blend(dial, new SKPoint(x, y - radius), new SKPoint(x, y + radius), face.Lit(-0.14f), face);
        p.Sink(dial, radius * 0.05f);
    }

    /// <summary>A stroke from the middle outwards; <paramref name="turn"/> is 0 at the top and 1 after a full turn.</summary>
    private static void Ray(this Painter p, float x, float y, float turn, float from, float to, SKColor color, float width)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        p.Line(x + sin * from, y - cos * from, x + sin * to, y - cos * to, color, width);
    }

    private static void Shine(this Painter p, float x, float y, float radius)
    {
        using var glass = Paths.Circle(x, y, radius * 0.82f);
        using var shine = Paths.Oval(Paths.Rect(x - radius, y - radius * 1.25f, radius * 1.7f, radius * 1.35f));
        using (p.Inside(glass))
            p.Fill(shine, new SKColor(255, 255, 255, 30));
    }

    /// <summary>A clock as tall as a man, with its pendulum behind glass.</summary>
    /// <param name="r">Its trunk; head and foot are a little wider.</param>
    public static void LongCaseClock(this Scenery s, SKRect r, float z, float depth, Material m, float hour)
    {
        var head = new SKRect(r.Left - 12, r.Top, r.Right + 12, r.Top + r.Width + 30);
        s.Add(new Box(new SKRect(r.Left, head.Bottom - 4, r.Right, r.Bottom), z, depth, m) { OnFront = p => Trunk(p, new SKRect(r.Left, head.Bottom, r.Right, r.Bottom - r.Width * 1.1f), m) });
        var foot = new SKRect(r.Left - 10, r.Bottom - r.Width * 1.05f, r.Right + 10, r.Bottom);
        s.Add(new Box(foot, z + 8, depth + 8, m)
        {
            OnFront = p =>
            {
                p.Panel(new SKRect(foot.Left + 12, foot.Top + 14, foot.Right - 12, foot.Bottom - 22), m, 7, upright: true);
                p.Moulding(new SKRect(foot.Left - 3, foot.Bottom - 14, foot.Right + 3, foot.Bottom), m);
            },
        });
        s.Add(new Box(head, z + 8, depth + 8, m) { OnFront = p => Head(p, head, m, hour) });
    }

    private static void Trunk(Painter p, SKRect r, Material m)
    {
        var glass = r.Shrink(r.Width * 0.2f, 16);
        p.Panel(glass.Shrink(-9), m, 5, upright: true);
        p.Blend(glass, Tone.Shade, m.Color.Lit(-0.7f));
        p.Hollow(glass, 10);
        var (x, bob) = (glass.MidX + glass.Width * 0.12f, glass.Bottom - glass.Width * 0.46f);
        p.Line(glass.MidX, glass.Top, x, bob, Material.Brass.Color.Lit(-0.1f), 2.5f);
        p.Ball(x, bob, glass.Width * 0.28f, Material.Brass);
        using var sheen = Paths.Polygon(new(glass.Left, glass.Top), new(glass.Left + glass.Width * 0.55f, glass.Top), new(glass.Left, glass.Top + glass.Height * 0.5f));
        p.Fill(sheen, new SKColor(255, 255, 255, 22));
    }

    private static void Head(Painter p, SKRect r, Material m, float hour)
    {
        p.Panel(r.Shrink(7), m, 5, upright: true);
        p.ClockFace(r.MidX, r.MidY + 4, r.Width * 0.37f, hour);
        using var crest = Paths.Parse("M-50 0C-44 -20 -26 -24 -16 -14C-10 -30 10 -30 16 -14C26 -24 44 -20 50 0Z", r.MidX, r.Top + 2, r.Width / 100);
        p.Shape(crest, m.Lit(0.08f));
        p.Raise(crest, 3);
        p.Moulding(new SKRect(r.Left - 6, r.Top - 3, r.Right + 6, r.Top + 9), m.Lit(0.1f));
        p.Moulding(new SKRect(r.Left - 6, r.Bottom - 9, r.Right + 6, r.Bottom + 3), m.Lit(0.06f));
    }
}
