using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A bang. A hubcap overtakes the car, and is first at the filling station.</summary>
internal sealed class Breakdown : OpenAir
{
    private const float Soil = 866;

    private static readonly Breakdown View = new();
    public static Painting Ground { get; } = View.Background("breakdown");
    public static Painting Smoke { get; } = View.Part("breakdown-smoke");
    public static Painting Car { get; } = View.Part("breakdown-car");
    public static Painting Hubcap { get; } = View.Part("breakdown-hubcap");

    protected override Finish Finish { get; } = new(new SKColor(40, 58, 116), Contrast: 0.14f, Bloom: 0.44f, Corners: 0.3f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(244, 240, 230), new(232, 222, 206));
        s.Lamp(1400, 120, 700, new(255, 244, 214), 0.35f, reach: 1400, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 640), new(128, 176, 202), new(190, 210, 206), new(236, 222, 184));
            Lit(p, new SKRect(0, 0, 1920, 640));
        });
        s.OnBack(p =>
        {
            Ridge(p, new(240, 210, 160), new(222, 182, 126), 700, (0, 520), (500, 600), (900, 480), (1400, 590), (1920, 450));
            p.Blend(new SKRect(0, 680, 1920, 1080), new(238, 202, 144), new(202, 154, 102));
            p.Blend(new SKRect(0, 840, 1920, 930), new(170, 152, 150), new(126, 112, 124));
            for (var i = 0; i < 9; i++)
                p.Line(40 + i * 230, 886, 150 + i * 230, 886, new(250, 236, 200), 9);
            // The station waits at the end of the road.
            p.Form(Paths.Rect(-10, 420, 380, 52), DesertThings.Enamel(DesertCars.Cream), 12);
            p.Form(Paths.Rect(-10, 436, 376, 18), DesertThings.Enamel(new(206, 62, 50)), 3);
            p.Form(Paths.Rect(328, 470, 13, 376), DesertThings.Enamel(DesertCars.Cream), 4, upright: true);
            StationRoom.Pump(p, 200, 846, 0.84f);
            Pebbles(p, new SKRect(0, 940, 1920, 1070), new(206, 160, 108), 50);
        });
        s.Apart("breakdown-car",
            p => p.PutAt(DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, riders: DesertCars.DriverAndVelmira), 960, Soil, 5));
        s.Apart("breakdown-smoke", p =>
        {
            for (var i = 0; i < 13; i++)
                using (var puff = Paths.Circle(680 + i * 44, 640 - MathF.Sqrt(i) * 66, 30 + i * 5))
                    p.SoftFill(puff, new SKColor(250, 246, 240).Fade(0.8f - i * 0.05f), 12);
        });
        s.Apart("breakdown-hubcap", p => DesertThings.Hubcap(p, 800, Soil - 34, 36, DesertCars.Turquoise));
    }
}
