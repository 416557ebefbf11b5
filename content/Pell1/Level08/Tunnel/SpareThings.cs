using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What else lies on the shed's bench and is looked for.</summary>
internal static class SpareThings
{
    /// <summary>A small engine: fins, a pull cord, a pot-bellied tank.</summary>
    public static Figure Engine { get; } = new(new SKRect(-92, -150, 92, 0), p =>
    {
        p.Form(Paths.Rect(-84, -14, 168, 14), Material.Iron, 4);
        p.Form(Paths.Rect(-70, -92, 110, 82), Enamel(new(196, 76, 56)), 12);
        for (var i = 0; i < 5; i++)
            p.Form(Paths.Rect(-54 - i % 2 * 5, -146 + i * 12, 78 + i % 2 * 10, 8), Material.Steel, 4);
        p.MetalRing(-16, -50, 34, 20, Material.Steel);
        p.Ball(-16, -50, 18, Material.Iron.Lit(0.1f));
        p.Form("M40 -104L84 -104L88 -40L40 -40Z", Enamel(new(64, 100, 130)), 6, 3);
        p.Ball(62, -110, 12, Material.Brass);
        p.Strand("M-50 -50C-80 -40 -86 -60 -88 -76", Hemp.Color, 5);
    });

    /// <summary>A rod that pushes valves: a cup at one end, a ball at the other.</summary>
    public static Figure PushRod { get; } = new(new SKRect(-110, -16, 110, 16), p =>
    {
        p.Form(Paths.Rect(-94, -6, 186, 12), Chrome, 6);
        p.Ball(96, 0, 14, Chrome);
        p.Form("M-110 -14L-90 -10L-90 10L-110 14Z", Material.Steel, 3, 2);
    });

    public static Figure BallBearing { get; } = new(new SKRect(-80, -80, 80, 80), p =>
    {
        p.MetalRing(0, 0, 80, 62, Material.Steel.Lit(0.15f));
        p.MetalRing(0, 0, 40, 24, Material.Steel.Lit(0.15f));
        using (var race = Paths.Circle(0, 0, 51))
            p.Line(race, new(44, 46, 62), 21);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            p.Ball(cos * 51, sin * 51, 12, Chrome);
        }
    });

    /// <summary>It drove a chain: steel, with many small teeth and three arms.</summary>
    public static Figure ChainWheel { get; } = new(new SKRect(-96, -96, 96, 96), p =>
    {
        p.Cog(0, 0, 94, 22, Material.Steel.Lit(0.05f));
        for (var i = 0; i < 3; i++)
            using (p.At(0, 0, i * 120))
            using (var gap = Paths.Parse("M-44 -30C-40 -62 40 -62 44 -30C20 -22 -20 -22 -44 -30Z"))
            {
                p.Fill(gap, Tone.Shade);
                p.Sink(gap, 4);
            }
        p.Ball(0, 0, 17, Material.Iron);
    });

    /// <summary>Curved blades between two rings.</summary>
    public static Figure FanWheel { get; } = new(new SKRect(-92, -92, 92, 92), p =>
    {
        var green = Enamel(new(86, 148, 126));
        for (var i = 0; i < 12; i++)
            using (p.At(0, 0, i * 30))
                p.Form("M-6 -30C-22 -50 -18 -74 2 -84C8 -66 10 -46 8 -30Z", green.Lit(i % 2 * 0.12f), 2, 2);
        p.MetalRing(0, 0, 92, 80, green.Lit(-0.1f));
        p.Ball(0, 0, 32, Material.Steel);
        p.Fill(Paths.Circle(0, 0, 10), Tone.Shade);
    });

    public static Figure Battery { get; } = new(new SKRect(-92, -112, 92, 0), p =>
    {
        p.Form(Paths.Rect(-88, -92, 176, 92), Enamel(new(54, 60, 76)), 8);
        p.Form(Paths.Rect(-88, -96, 176, 22), Enamel(new(206, 62, 54)), 5);
        foreach (var (x, sign) in new[] { (-56f, "+"), (56, "−") })
        {
            p.Form(Paths.Rect(x - 13, -112, 26, 20), Material.Steel.Lit(0.1f), 5);
            p.Text(sign, x, -32, 50, new(244, 238, 220));
        }
    });

    /// <summary>A cover with four screws and a swallow cut into it.</summary>
    public static Figure SideCover { get; } = new(new SKRect(-100, -74, 100, 74), p =>
    {
        var teal = Enamel(new(64, 134, 122));
        p.Form("M-100 -30C-96 -66 -40 -74 20 -70C74 -66 100 -40 98 8C96 56 40 74 -20 72C-76 70 -104 16 -100 -30Z", teal, 5, 5);
        foreach (var (x, y) in new[] { (-74f, -30f), (60, -44), (70, 32), (-52, 48) })
            p.Screw(x, y, 9, Material.Steel);
        p.Swallow(0, 0, 70, teal.Color.Lit(-0.55f), 2);
    });

    /// <summary>The point of a large drill, for holes in which trees are planted.</summary>
    public static Figure DrillPoint { get; } = new(new SKRect(-46, -230, 46, 0), p =>
    {
        p.Form(Paths.Rect(-12, -230, 24, 200), Material.Steel, 5, upright: true);
        for (var i = 0; i < 5; i++)
        {
            var (y, half) = (-186f + i * 36, 46f - i * 5);
            p.Form($"M{-half} {y}C{-half * 0.3f} {y - 22} {half * 0.3f} {y - 12} {half} {y + 10}"
                + $"C{half * 0.3f} {y + 16} {-half * 0.3f} {y + 6} {-half} {y}Z",
                Material.Steel.Lit(0.2f), 3, 3);
        }
        p.Form("M-14 -34L14 -34L0 0Z", Material.Steel.Lit(0.3f), 2, 2);
    });
}
