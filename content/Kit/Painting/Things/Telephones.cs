using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Telephones with a dial, as old houses have them.</summary>
public static class Telephones
{
    public static Figure Dialled(SKColor color) => new(new SKRect(-52, -78, 52, 0), p =>
    {
        var enamel = new Material(color, Grain.None, Gloss: 0.45f);
        using (var body = Paths.Parse("M-30 -50C-20 -56 20 -56 30 -50C34 -34 42 -20 46 -6C46 0 40 0 34 0L-34 0C-40 0 -46 0 -46 -6C-42 -20 -34 -34 -30 -50Z"))
        {
            p.Shape(body, enamel);
            p.Raise(body, 2.2f);
        }
        foreach (var x in new[] { -17f, 17 })
            p.Shape(Paths.Rect(x - 4, -64, 8, 14), enamel.Lit(-0.2f), 2);
        using (var handset = Paths.Parse("M-50 -58C-52 -70 -40 -78 0 -78C40 -78 52 -70 50 -58C48 -50 30 -50 28 -58C26 -65 -26 -65 -28 -58C-30 -50 -48 -50 -50 -58Z"))
        {
            p.Shadow(handset, 3);
            p.Shape(handset, enamel.Lit(0.05f));
            p.Raise(handset, 2);
        }
        using (var dial = Paths.Circle(0, -26, 21))
        {
            p.Shadow(dial, 2);
            p.Shape(dial, Material.Brass);
            p.Raise(dial, 1.5f);
        }
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 0.085f + 0.02f) * MathF.Tau);
            using var hole = Paths.Circle(sin * 14.5f, -26 - cos * 14.5f, 3.4f);
            p.Fill(hole, Tone.Shade.Lit(0.1f));
        }
        p.Ball(0, -26, 7, new Material(new(236, 224, 200), Grain.None));
    });
}
