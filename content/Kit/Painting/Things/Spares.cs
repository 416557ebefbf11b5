using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What is put into machines: batteries, fuses, wires, bolts.</summary>
public static class Spares
{
    /// <summary>A roll of cloth tape, lying; its end hangs out at the right.</summary>
    public static Figure Tape(SKColor color) => new(new SKRect(-74, -66, 98, 66), p =>
    {
        var cloth = new Material(color, Grain.Cloth, 0.5f, 0.6f, 0.15f);
        p.Form("M40 -50C66 -44 84 -30 96 -18L92 6C78 -8 62 -14 44 -16Z", cloth.Lit(0.14f), 2, 3);
        using (var roll = Paths.Make(b =>
        {
            b.AddOval(new SKRect(-74, -66, 62, 66));
            b.AddOval(new SKRect(-38, -32, 26, 32));
        }, SKPathFillType.EvenOdd))
            p.Form(roll, cloth, 4, 4);
        for (var i = 1; i < 6; i++)
            using (var layer = Paths.Oval(new SKRect(-74 + i * 6, -66 + i * 5.7f, 62 - i * 6, 66 - i * 5.7f)))
                p.Line(layer, Tone.Shade.Fade(0.3f), 1.6f);
        using var core = Paths.Make(b =>
        {
            b.AddOval(new SKRect(-40, -34, 28, 34));
            b.AddOval(new SKRect(-31, -25, 19, 25));
        }, SKPathFillType.EvenOdd);
        p.Form(core, new Material(new(176, 138, 96), Grain.Paper), 2);
    });

    /// <summary>A ball of string.</summary>
    public static Figure Twine(SKColor color) => new(new SKRect(-66, -124, 92, 0), p =>
    {
        p.Strand("M20 -6C50 -2 70 -10 90 -4", color, 7);
        using var ball = Paths.Circle(0, -62, 62);
        p.Ball(0, -62, 62, new Material(color.Lit(-0.3f), Grain.None));
        using (p.Inside(ball))
            foreach (var (turn, bend) in new[] { (20f, 46f), (-48, 40), (86, 30) })
                using (p.At(0, -62, turn))
                    for (var i = -5; i <= 5; i++)
                        if (turn < 50 || Math.Abs(i) < 3)
                            p.Strand($"M-70 {i * 8}C-30 {i * 8 - bend} 30 {i * 8 - bend} 70 {i * 8}", color.Lit(i * 0.02f), 7);
        p.Raise(ball, 5);
    });

    /// <summary>A stroke of wire or cord: round, with a shine.</summary>
    public static void Strand(this Painter p, string line, SKColor color, float width)
    {
        using var path = Paths.Parse(line);
        p.Line(path, color.Lit(-0.75f), width * 1.16f);
        p.Line(path, color.Lit(-0.15f), width * 0.86f);
        using (p.At(-width * 0.12f, -width * 0.16f))
            p.Line(path, color.Lit(0.5f).Fade(0.75f), width * 0.24f);
    }

    /// <summary>The slotted head of a screw.</summary>
    public static void Screw(this Painter p, float x, float y, float radius, Material metal, float turn = 30)
    {
        p.Rivet(x, y, radius, metal);
        using var place = p.At(x, y, turn);
        p.Line(-radius * 0.66f, 0, radius * 0.66f, 0, Tone.Shade.Fade(0.85f), radius * 0.3f);
        p.Line(-radius * 0.6f, radius * 0.22f, radius * 0.6f, radius * 0.22f, SKColors.White.Fade(0.35f), radius * 0.12f);
    }
}
