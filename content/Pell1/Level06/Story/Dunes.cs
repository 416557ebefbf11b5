using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A small car in large dunes. Its shadow grows.</summary>
internal sealed class Dunes : OpenAir
{
    private static readonly Dunes View = new();
    public static Painting Ground { get; } = View.Background("dunes");
    public static Painting Car { get; } = View.Part("dunes-car");

    private static Sculpture OnTheRoad { get; } =
        DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, front: DesertCars.Pink, riders: DesertCars.DriverAndVelmira);

    protected override Finish Finish { get; } = new(new SKColor(84, 40, 86), Contrast: 0.16f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 206, 206), new(206, 180, 188));
        s.Lamp(420, 260, 600, new(255, 206, 150), 0.5f, reach: 1300, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 700), new(134, 130, 172), new(206, 168, 168), new(240, 204, 160));
            Lit(p, new SKRect(0, 0, 1920, 700));
            p.Later(q =>
            {
                q.Glow(420, 300, 380, new(255, 200, 130), 0.6f);
                using var sun = Paths.Circle(420, 300, 56);
                q.Fill(sun, new(255, 248, 220));
            });
        });
        s.OnBack(p =>
        {
            Ridge(p, new(222, 172, 150), new(186, 138, 146), 800, (0, 560), (420, 470), (900, 610), (1400, 430), (1920, 560));
            Ridge(p, new(244, 192, 140), new(190, 128, 130), 960, (0, 700), (500, 560), (1000, 760), (1500, 620), (1920, 740));
            Ridge(p, new(250, 204, 146), new(166, 108, 126), 1090, (0, 800), (600, 846), (1200, 780), (1920, 860));
            for (var i = 0; i < 24; i++)
                p.Line(Paths.Parse($"M{i * 90 - 100} {900 + i % 5 * 36}q70 -22 150 0"), new SKColor(140, 84, 110).Fade(0.3f), 4);
        });
        s.Apart("dunes-car", p =>
        {
            Shade(p, "M1290 820L1440 814L1860 852L1500 858Z", new SKColor(96, 60, 122).Fade(0.6f), 5);
            p.PutAt(OnTheRoad, 1370, 824, 1.35f, Footing.Free);
        });
    }
}
