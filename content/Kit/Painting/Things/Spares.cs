using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What is put into machines: batteries, fuses, wires, bolts.</summary>
public static class Spares
{
    /// <summary>A thick round battery, as lanterns need it.</summary>
    public static Figure Battery(SKColor label) => new(new SKRect(-44, -168, 44, 0), p =>
    {
        p.Drum(new SKRect(-44, -146, 44, 0), 11, Material.Steel with { Gloss = 0.8f }, Material.Iron.Lit(0.1f));
        p.Drum(new SKRect(-44, -130, 44, -14), 11, new Material(label, Grain.Paper, 0.8f, 0.5f, 0.3f), new Material(label, Grain.None));
        p.Drum(new SKRect(-44, -146, 44, -130), 11, Material.Copper.Lit(0.1f), Material.Iron.Lit(0.2f));
        p.Drum(new SKRect(-13, -160, 13, -143), 5, Material.Brass);
        p.Shape(new SKRect(-44, -54, 44, -46), new Material(new(236, 214, 160), Grain.None, Gloss: 0.3f), upright: true);
        p.Engrave("game-icons:power-lightning", 0, -84, 50, new(246, 216, 110), depth: 0);
    });

    /// <summary>A fuse: a glass tube between brass caps, lying.</summary>
    public static Figure Fuse() => new(new SKRect(-96, -27, 96, 27), p =>
    {
        var glass = new SKRect(-64, -20, 64, 20);
        p.Shape(glass, new Material(new(226, 150, 62), Grain.None, Gloss: 0.5f));
        p.Fill(new SKRect(-64, -6, 64, 8), new SKColor(255, 206, 120, 110));
        using (var wire = Paths.Parse("M-66 0C-44 -12 -30 12 -10 0C8 -12 22 12 42 0L66 0"))
            p.Line(wire, new SKColor(92, 48, 20), 3);
        p.Fill(new SKRect(-60, -14, 60, -9), SKColors.White.Fade(0.5f), 2);
        foreach (var x in new[] { -96f, 58 })
        {
            p.Form(new SKRect(x, -27, x + 38, 27), Material.Brass, 5);
            foreach (var at in new[] { 8f, 30 })
                p.Line(x + at, -26, x + at, 26, Tone.Shade.Fade(0.4f), 2);
        }
    });

    /// <summary>A short coil of wire with bare ends.</summary>
    public static Figure Wire(SKColor color) => new(new SKRect(-84, -66, 84, 66), p =>
    {
        foreach (var (end, bare) in new[] { ("M-46 24C-70 34 -70 48 -62 56", "M-66 50L-58 64"), ("M46 -22C66 -34 62 -46 72 -56", "M68 -50L80 -64") })
        {
            p.Strand(end, color, 11);
            p.Strand(bare, Material.Copper.Color.Lit(0.2f), 6);
        }
        for (var i = 0; i < 5; i++)
            p.Strand($"M{-62 + i * 3} {i * 5 - 12}C{-60 + i * 2} {-64 + i * 6} {58 + i * 2} {-64 + i * 4} {60 + i} {i * 4 - 8}C{62 + i} {40 + i * 4} {-58 + i * 3} {42 + i * 3} {-62 + i * 3} {i * 5 - 12}", color.Lit(i % 2 * 0.08f - 0.06f), 11);
        foreach (var x in new[] { -20f, 26 })
            p.Form(new SKRect(x - 6, 12, x + 6, 52), Material.Linen, 3);
    });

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

    /// <summary>The round head of a bolt, seen from above.</summary>
    /// <param name="sign">What is engraved on it, if anything.</param>
    public static void BoltHead(this Painter p, float x, float y, float radius, Material metal, string? sign)
    {
        using (var rim = Paths.Circle(x, y, radius))
            p.Form(rim, metal, radius * 0.09f, radius * 0.12f);
        using (var field = Paths.Circle(x, y, radius * 0.78f))
        {
            p.Shape(field, metal.Lit(-0.1f) with { Gloss = 0.3f });
            p.Sink(field, radius * 0.05f);
        }
        if (sign != null)
            p.Engrave(sign, x, y, radius * 1.1f, metal.Color.Lit(-0.72f), depth: radius * 0.05f);
    }

    /// <summary>A thick bolt that shows its head and its thread.</summary>
    public static Figure Bolt(Material metal, string? sign) => new(new SKRect(-46, -160, 46, 0), p =>
    {
        var shank = new SKRect(-22, -90, 22, 0);
        p.Shape(shank, metal, 5, upright: true);
        for (var y = -56f; y < -4; y += 9)
            using (var thread = Paths.Parse($"M-24 {y}L24 {y - 4}L24 {y}L-24 {y + 5}Z"))
                p.Form(thread, metal.Lit(0.05f), 0.8f, 1, upright: true);
        p.BoltHead(0, -114, 46, metal, sign);
    });

    /// <summary>The slotted head of a screw.</summary>
    public static void Screw(this Painter p, float x, float y, float radius, Material metal, float turn = 30)
    {
        p.Rivet(x, y, radius, metal);
        using var place = p.At(x, y, turn);
        p.Line(-radius * 0.66f, 0, radius * 0.66f, 0, Tone.Shade.Fade(0.85f), radius * 0.3f);
        p.Line(-radius * 0.6f, radius * 0.22f, radius * 0.6f, radius * 0.22f, SKColors.White.Fade(0.35f), radius * 0.12f);
    }
}
