using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>White heat. Far behind, the airship has put its nose into a dune; here a turquoise car waits for two coins.</summary>
internal sealed class RoadSide : OpenAir
{
    private static readonly RoadSide View = new();
    public static Painting Ground { get; } = View.Background("road-side");
    public static Painting Driver { get; } = View.Part("road-driver");
    public static Painting Velmira { get; } = View.Part("road-velmira");

    protected override Finish Finish { get; } = new(new SKColor(40, 58, 116), Contrast: 0.14f, Bloom: 0.46f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(244, 240, 230), new(232, 222, 206));
        s.Lamp(500, 120, 700, new(255, 244, 214), 0.35f, reach: 1400, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 640), new(150, 184, 198), new(208, 214, 202), new(236, 224, 190));
            Lit(p, new SKRect(0, 0, 1920, 640));
        });
        s.OnBack(p =>
        {
            Ridge(p, new(240, 214, 166), new(224, 186, 132), 660, (0, 540), (330, 470), (700, 560), (1100, 500),
                (1500, 560), (1920, 500));
            Airship(p, 330, 500, 1);
            Ridge(p, new(248, 214, 150), new(228, 178, 112), 760, (0, 560), (300, 596), (620, 520), (1000, 640),
                (1400, 600), (1920, 650));
            p.Blend(new SKRect(0, 690, 1920, 1080), new(236, 200, 142), new(206, 158, 106));
            using var road = Paths.Parse("M-20 880L1940 800L1940 1090L-20 1090Z");
            p.Blend(road, new SKPoint(0, 800), new SKPoint(0, 1080), new(168, 152, 150), new(120, 106, 120));
            for (var i = 0; i < 5; i++)
                p.Line(60 + i * 420, 990 - i * 17, 270 + i * 420, 981 - i * 17, new(250, 236, 200), 15);
            Pebbles(p, new SKRect(0, 720, 1920, 850), new(206, 160, 108), 40);
            Shade(p, "M960 846L1760 830L1840 880L1040 910Z", new SKColor(66, 84, 140).Fade(0.5f), 6);
            p.Put(new Prop(DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream)), 1370, 872, 370, Footing.Free);
            for (var i = 0; i < 5; i++)
                using (var puff = Paths.Circle(1010 + i * 9, 640 - i * 44, 20 + i * 7))
                    p.SoftFill(puff, SKColors.White.Fade(0.6f - i * 0.09f), 10);
        });
        s.Apart("road-driver", p =>
        {
            using var place = p.At(1030, 960);
            p.Canvas.Scale(-1, 1);      // towards her passenger, with an open hand
            p.Waiting(Cast.Driver with { Shapes = Cast.Driver.Shapes[..2] }, 0, 0, 560, _ => { });
        });
        s.Apart("road-velmira", p => p.WalkingAway(Cast.Velmira, 690, 1010, 600));
    }

    /// <summary>The Patience: unhurt, and a little offended.</summary>
    internal static void Airship(Painter p, float x, float y, float scale)
    {
        using var place = p.At(x, y, 24, scale);
        using (var hull =
            Paths.Parse("M-250 0C-220 -66 -80 -86 46 -78C164 -70 234 -40 254 0C234 42 164 70 46 76C-80 82 -220 62 -250 0Z"))
        {
            p.Blend(hull, new SKPoint(0, -78), new SKPoint(0, 78), new(240, 196, 162), new(214, 142, 114), new(138, 92, 108));
            using (p.Inside(hull))
                for (var i = -6; i < 7; i++)
                    p.Line(Paths.Parse($"M{i * 38} -84C{i * 38 + 16} -36 {i * 38 + 16} 36 {i * 38} 84"),
                        new SKColor(118, 70, 84).Fade(0.45f), 3);
            p.Raise(hull, 3);
        }
        foreach (var fin in new[] { "M-242 -4L-306 -56L-290 0L-306 52Z", "M-220 -24L-270 -86L-188 -48Z" })
            p.Form(fin, DesertThings.Enamel(new(186, 96, 92)), 3);
        p.Form("M-78 76L86 72L70 104L-62 106Z", DesertThings.Enamel(new(128, 78, 84)), 3);
        for (var i = 0; i < 7; i++)
            p.Fill(Paths.Rect(-54 + i * 18, 83, 10, 10), new(255, 226, 164), 2);
    }
}
