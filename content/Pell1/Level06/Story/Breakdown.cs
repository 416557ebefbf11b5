/*
 * Paints the car breaking down on a desert road that ends, on the left, at a filling station.
 * Furnish gives the scenery two back layers, sky and then ground, and three parts named apart:
 * car, smoke and hubcap. Country and Trail are the models that those layers place.
 * Level06Scene.BreaksDown takes the paintings and moves the parts, so a position painted here is
 * where a part stands when its shift is zero.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A bang. A hubcap overtakes the car, and is first at the filling station.</summary>
internal sealed class Breakdown : OpenAir
{
    private const float Soil = 866, Horizon = 560;

    /// <summary>
    /// Must stay above the paintings: static initialisers run in textual order, and each painting
    /// is made through View. Country and Trail are set later still, so they may be read only once a
    /// layer is being painted, as the lambdas in Furnish do.
    /// </summary>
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
            p.Blend(new SKRect(0, 0, 1920, 640), new(92, 148, 186), new(140, 180, 192), new(204, 200, 172));
            p.Clouds(new SKRect(300, 60, 1920, 330), 5, new(250, 244, 226, 54), 640, p.Dice(Whole));
            Lit(p, new SKRect(0, 0, 1920, 640));
        });
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(232, 202, 132), new(228, 184, 112), new(190, 138, 84));
            // The model's eye is 60 above its ground, and 60 times the scale of 4 is 240, so its
            // eye level falls on Horizon. Change one of these numbers alone and the far country
            // floats or sinks.
            p.PutAt(Country, 960, Horizon + 240, 4, Footing.Free);
            DesertLand.Ripples(p, new SKRect(0, 740, 1920, 1080), new(150, 92, 62), 70);
            using (var road = Paths.Box(new SKRect(-20, 836, 1940, 936)))
                p.SoftFill(road, new SKColor(150, 104, 74).Fade(0.6f), 7);
            p.Blend(new SKRect(0, 842, 1920, 930), new(162, 146, 146), new(118, 104, 118));
            for (var i = 0; i < 9; i++)
                p.Line(40 + i * 230, 886, 150 + i * 230, 886, new(244, 226, 186), 9);
            // The station waits at the end of the road.
            p.Form(Paths.Rect(-10, 420, 380, 52), DesertThings.Enamel(DesertCars.Cream), 12);
            p.Form(Paths.Rect(-10, 436, 376, 18), DesertThings.Enamel(new(206, 62, 50)), 3);
            // The post begins at 470, two pixels inside the roof that ends at 472, and stands on
            // 846 like the pump.
            p.Form(Paths.Rect(328, 470, 13, 376), DesertThings.Enamel(DesertCars.Cream), 4, upright: true);
            StationRoom.Pump(p, 200, 846, 0.84f);
            Pebbles(p, new SKRect(0, 940, 1920, 1070), new(206, 160, 108), 50);
        });
        s.Apart("breakdown-car",
            p => p.PutAt(DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, riders: DesertCars.DriverAndVelmira), 960, Soil, 5));
        s.Apart("breakdown-smoke", p => p.PutAt(Trail, 700, 660, 5, Footing.Free));
        s.Apart("breakdown-hubcap", p => DesertThings.Hubcap(p, 800, Soil - 34, 36, DesertCars.Turquoise));
    }

    /// <summary>Twenty miles of nothing, in the order in which they were driven.</summary>
    private static Sculpture Country { get; } = new Sculpture(c =>
    {
        c.Reach = 40;
        var (sand, rock) = (new SKColor(232, 186, 124), new SKColor(214, 152, 116));
        foreach (var (i, (x, wide, high)) in new[] { (-500f, 240f, 190f), (-60, 360, 270), (260, 200, 380), (1000, 380, 240), (1350, 240, 330) }.Index())
            c.Tower(rock.Mix(new(220, 196, 172), 0.4f), new(x, 6, -1500), new(wide, high, 120), i + 20, 0.7f, 0.9f);
        c.Dune(sand.Lit(0.03f), -380, -560, -400, 90);
        c.Dune(sand, 480, -480, -430, 120);
        c.Dune(sand.Lit(0.05f), 60, -260, 240, 40);
        for (var i = 0; i < 7; i++)
            using (c.At(-270 + i * 110, 0, 10))
                c.Pole(new(132, 98, 82), next: new(110, 0, 0));
    }).SeenFrom(new(0, -60, 300), 0);

    /// <summary>What the engine has to say, puff by puff.</summary>
    private static Sculpture Trail { get; } = new(c =>
    {
        // Puffs grow, rise and pale as they trail off to the right, behind a car that drives left.
        // Puff 0 is at (-4, 0) with scale 1 and tint -0.3; puff 6 is near (74, -52) with scale 3.1
        // and tint 0.
        for (var i = 0; i < 7; i++)
        {
            Material smoke = MachineParts.Wool.Lit(-0.3f + i * 0.05f);
            // Six balls make a puff in two rows of three: ball / 3 is an integer division, so
            // balls 0 to 2 lie at -1 and balls 3 to 5 at 2.4.
            using (c.At(i * 13 - 4, -i * 9 - MathF.Sin(i * 2) * 4, 0, i * 70, 0, i * 50, 1 + i * 0.35f))
                for (var ball = 0; ball < 6; ball++)
                    c.Ball(smoke, new(ball % 3 * 3.6f - 3.6f, ball / 3 * 3.4f - 1, ball % 2 * 2.6f), 3 + ball % 2 * 0.9f, join: ball == 0 ? 0 : 1.4f);
        }
    });
}
