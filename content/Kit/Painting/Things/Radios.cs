using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Old wireless sets.</summary>
public static class Radios
{
    /// <summary>A wireless set in a wooden case with a round shoulder.</summary>
    public static Figure Valve(Material wood) => new(new SKRect(-118, -156, 118, 0), p =>
    {
        p.Case(wood);
        var front = new SKRect(-100, -140, 100, -20);
        p.Sink(front, 3, 20);
        using (var cloth = Paths.Box(new SKRect(-92, -132, 6, -30), 16))
        {
            p.Shape(cloth, Material.Linen.Of(new(186, 148, 92)));
            p.Hollow(cloth, 7);
            for (var x = -78f; x < 0; x += 20)
                p.Form(Paths.Rect(x - 4, -132, 8, 102), wood.Lit(0.1f), 4);
        }
        var dial = new SKRect(18, -128, 92, -78);
        p.Plate(dial.Shrink(-4), Material.Brass, 8, 2);
        p.Blend(dial, new(252, 232, 176), new(230, 190, 112));
        for (var i = 0; i < 13; i++)
            p.Line(24 + i * 5.2f, -110, 24 + i * 5.2f, i % 3 == 0 ? -98 : -103, new(80, 48, 34), 1.4f);
        p.Line(62, -122, 62, -84, new(190, 44, 36), 2.4f);
        p.Hollow(dial, 5, 4);
        foreach (var x in new[] { 32f, 78 })
            p.Knob(x, -48, 13, new Material(new(232, 214, 176), Grain.None, Gloss: 0.3f));
    });

    private static void Case(this Painter p, Material wood)
    {
        using var body = Paths.Mirrored("M0 -156L74 -156C104 -156 118 -140 118 -112L118 -8L0 -8Z");
        p.Form(body, wood with { Gloss = 0.2f }, 3.4f);
        foreach (var x in new[] { -104f, 76 })
            p.Form(new SKRect(x, -9, x + 28, 0), wood.Lit(-0.4f), 2);
        p.Line(-117, -14, 117, -14, Tone.Shade.Fade(0.4f), 2);
    }

    /// <summary>A six-sided nut.</summary>
    public static void Nut(this Painter p, float x, float y, float radius, Material metal)
    {
        using var sides = Paths.Parse("M-10 0L-5 -8.7L5 -8.7L10 0L5 8.7L-5 8.7Z", x, y, radius / 10);
        p.Form(sides, metal with { Gloss = 0.7f }, radius * 0.14f, radius * 0.2f);
        using var hole = Paths.Circle(x, y, radius * 0.45f);
        p.Fill(hole, Tone.Shade.Lit(0.1f));
        p.Sink(hole, radius * 0.1f);
    }
}
