using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The small metal things on furniture: knobs, handles, keyholes, rivets, hinges.</summary>
public static class Fittings
{
    public static void Knob(this Painter p, float x, float y, float radius, Material? metal = null)
    {
        var m = metal ?? Material.Brass;
        using (var plate = Paths.Circle(x, y, radius * 1.3f))
        {
            p.Shadow(plate, radius * 0.5f, 0.7f);
            p.Blend(plate, new SKPoint(x, y - radius), new SKPoint(x, y + radius * 1.3f), m.Color.Lit(0.1f), m.Color.Lit(-0.6f));
        }
        using (var ball = Paths.Circle(x, y, radius))
            p.Shadow(ball, radius * 0.35f, 0.6f);
        p.Ball(x, y, radius, m);
    }

    /// <summary>A bail handle: two posts with a bow that hangs between them.</summary>
    public static void Handle(this Painter p, float x, float y, float width, Material? metal = null)
    {
        var m = metal ?? Material.Brass;
        using var bow = Paths.Parse("M-50 0C-50 34 50 34 50 0L38 0C36 20 -36 20 -38 0Z", x, y, width / 100);
        p.Shadow(bow, width * 0.07f, 0.7f);
        p.Shape(bow, m);
        p.Raise(bow, width * 0.018f);
        p.Knob(x - width * 0.44f, y, width * 0.075f, m);
        p.Knob(x + width * 0.44f, y, width * 0.075f, m);
    }

    public static void Keyhole(this Painter p, float x, float y, float radius, Material? metal = null)
    {
        using var plate = Paths.Parse("M0 -13C10 -13 9 -6 9 0C9 6 10 13 0 13C-10 13 -9 6 -9 0C-9 -6 -10 -13 0 -13Z", x, y, radius / 10);
        p.Shadow(plate, radius * 0.2f);
        p.Shape(plate, metal ?? Material.Brass);
        p.Raise(plate, radius * 0.13f);
        using var hole = Paths.Parse("M-1.6 0.4A3.6 3.6 0 1 1 1.6 0.4L3 7L-3 7Z", x, y, radius / 10);
        p.Fill(hole, Tone.Shade);
    }

    public static void Rivet(this Painter p, float x, float y, float radius, Material m)
    {
        using (var shadow = Paths.Circle(x + radius * 0.25f, y + radius * 0.45f, radius * 1.15f))
            p.Fill(shadow, Tone.Shade.Fade(0.55f));
        if (p.IsClay)
        {
            p.Ball(x, y, radius, m);
            return;
        }
        using var head = Paths.Circle(x, y, radius);
        p.Blend(head, new SKPoint(x - radius, y - radius), new SKPoint(x + radius, y + radius), m.Color.Lit(0.55f), m.Color.Lit(-0.4f));
    }

    /// <summary>One rivet near each corner.</summary>
    public static void Rivets(this Painter p, SKRect r, float inset, float radius, Material m)
    {
        var c = r.Shrink(inset);
        foreach (var (x, y) in new[] { (c.Left, c.Top), (c.Right, c.Top), (c.Left, c.Bottom), (c.Right, c.Bottom) })
            p.Rivet(x, y, radius, m);
    }

    /// <summary>A barrel hinge; <paramref name="r"/> is about twice as high as wide.</summary>
    public static void Hinge(this Painter p, SKRect r, Material? metal = null)
    {
        p.Shadow(r, r.Width * 0.14f, radius: r.Width * 0.2f);
        p.Shape(r, (metal ?? Material.Brass) with { Gloss = 1 }, r.Width * 0.2f, upright: true);
        for (var i = 1; i < 3; i++)
            p.Line(r.Left + 1, r.Top + r.Height * i / 3, r.Right - 1, r.Top + r.Height * i / 3, Tone.Shade.Fade(0.8f), r.Height * 0.03f);
    }

    /// <summary>A toothed wheel with five openings.</summary>
    public static void Cog(this Painter p, float x, float y, float radius, int teeth, Material metal)
    {
        using var wheel = Paths.Make(b =>
        {
            b.AddPoly([.. Enumerable.Range(0, teeth * 4).Select(i =>
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) / (teeth * 4) * MathF.Tau);
                var reach = radius * (i % 4 < 2 ? 1 : 0.84f);
                return new SKPoint(x + cos * reach, y + sin * reach);
            })], true);
            for (var i = 0; i < 5; i++)
            {
                var (sin, cos) = MathF.SinCos(i / 5f * MathF.Tau);
                b.AddCircle(x + cos * radius * 0.48f, y + sin * radius * 0.48f, radius * 0.17f);
            }
            b.AddCircle(x, y, radius * 0.1f);
        }, SKPathFillType.EvenOdd);
        p.Form(wheel, metal, radius * 0.05f, radius * 0.1f);
    }

    /// <summary>A plate with a sunk field, on which something else is built: the ground of a lock or a puzzle.</summary>
    public static void SunkField(this Painter p, SKRect r, Material plate, Material field)
    {
        var unit = MathF.Min(r.Width, r.Height) / 100;
        p.Plate(r, plate, unit * 3, unit);
        p.Rivets(r, unit * 4, unit * 1.5f, plate);
        var inner = r.Shrink(unit * 8);
        p.Shape(inner, field, unit * 2);
        p.Hollow(inner, unit * 4, unit * 2);
        p.Sink(inner, unit, unit * 2);
    }

    /// <summary>A thing screwed or hung on a surface throws a shadow and has edges: a plate, a board, a sign.</summary>
    public static void Plate(this Painter p, SKRect r, Material m, float radius = 6, float edge = 3)
    {
        p.Shadow(r, edge * 2, radius: radius);
        if (p.IsClay)
        {
            p.Sculpt(r, m);
            return;
        }
        p.Shape(r, m, radius);
        p.Raise(r, edge, radius);
    }
}
