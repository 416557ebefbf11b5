/*
 * Paints the evening drive through the dunes, with the car as one movable part. Furnish lays down
 * sky and sun, then sand and road, then a blurred cactus in front, and last the car with its long
 * shadow. Country models the far dunes, rocks and poles, and OnTheRoad the car.
 * Level06Scene.ThroughDunes slides the part from right to left.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A small car in large dunes. Its shadow grows.</summary>
internal sealed class Dunes : OpenAir
{
    private const float Horizon = 540, Road = 832;

    private static readonly SKPoint Sun = new(430, 330);

    private static readonly Dunes View = new();
    public static Painting Ground { get; } = View.Background("dunes");
    public static Painting Car { get; } = View.Part("dunes-car");

    private static Sculpture OnTheRoad { get; } =
        DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, front: DesertCars.Pink, riders: DesertCars.DriverAndVelmira);

    protected override Finish Finish { get; } = new(new SKColor(84, 40, 86), Contrast: 0.18f, Bloom: 0.4f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(196, 168, 184), new(166, 136, 162));
        // The light comes from beyond the left edge, the side on which Sun is painted. The shadow
        // of the car has to fall to the right to agree with both.
        s.Lamp(-300, 100, 420, new(255, 200, 136), 0.9f, reach: 2400, size: 90);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 620), new(96, 104, 164), new(176, 136, 168), new(232, 166, 148), new(246, 206, 154));
            p.Clouds(new SKRect(500, 60, 1920, 360), 5, new(255, 192, 166, 80), 700, p.Dice(Whole));
            Lit(p, new SKRect(0, 0, 1920, 620), 0.9f);
            p.Later(q =>
            {
                q.Glow(Sun.X, Sun.Y, 360, new(255, 196, 124), 0.5f);
                using var sun = Paths.Circle(Sun.X, Sun.Y, 54);
                q.Fill(sun, new(255, 244, 206));
            });
        });
        s.OnBack(p =>
        {
            // Sand starts at Horizon, 540, and hides the strip of sky that was blended on down to
            // 620, so this layer has to follow the sky.
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(232, 184, 128), new(224, 166, 112), new(186, 118, 104));
            p.PutAt(Country, 960, Horizon + 240, 4, Footing.Free);
            DesertLand.Ripples(p, new SKRect(0, Road - 60, 1920, 1080), new(130, 66, 92), 60);
            // The upper edge runs left to right and the lower one back again, each bent a little
            // around Road. The soft fill goes first, so that it shows as a dim rim around the road
            // painted over it.
            using (var road = Paths.Parse($"M-20 {Road - 16}C500 {Road - 22} 1300 {Road - 10} 1940 {Road - 18}L1940 {Road + 22}C1300 {Road + 32} 600 {Road + 18} -20 {Road + 26}Z"))
            {
                p.SoftFill(road, new SKColor(130, 66, 92).Fade(0.5f), 8);
                p.Blend(road, new SKPoint(0, Road - 20), new SKPoint(0, Road + 30), new(168, 116, 128), new(122, 84, 112));
            }
            // Dashes of 36 with gaps of 48, carried on past the right edge of the picture.
            for (var i = 0; i < 24; i++)
                p.Line(20 + i * 84, Road + 5, 56 + i * 84, Road + 5, new(246, 214, 170), 4);
            Pebbles(p, new SKRect(0, Road + 40, 1920, 1070), new(200, 128, 108), 50);
        });
        // The plant's foot is at 1130, below the picture's 1080, so it is cut off by the lower
        // edge like something close to the viewer.
        s.OutOfFocus(1.4f, () => s.OnBack(p => p.PutAt(DesertThings.PricklyPear.Seen(-20, 6), 250, 1130, 5)));
        // Shadow and car share one part, so a single shift moves both and they can't drift apart.
        s.Apart("dunes-car", p =>
        {
            Shade(p, "M1290 820L1440 814L1860 852L1500 858Z", new SKColor(96, 60, 122).Fade(0.6f), 5);
            p.PutAt(OnTheRoad, 1370, 824, 1.35f, Footing.Free);
        });
    }

    /// <summary>Sand as high as houses, and tables of rock behind it.</summary>
    private static Sculpture Country { get; } = new Sculpture(c =>
    {
        c.Reach = 40;
        var (sand, rock) = (new SKColor(232, 164, 122), new SKColor(190, 112, 108));
        foreach (var (i, (x, wide, high)) in new[] { (-1050f, 260f, 190f), (-300, 300, 150), (120, 150, 230), (900, 340, 200), (1240, 220, 280) }.Index())
            c.Tower(rock.Mix(new(226, 156, 150), 0.5f), new(x, 6, -1500), new(wide, high, 120), i + 60, 0.7f, 0.9f);
        c.Dune(sand.Lit(0.04f), -420, -620, 420, 110);
        c.Dune(sand, 440, -520, 460, 150);
        c.Dune(sand.Lit(0.06f), -60, -330, 300, 60);
        c.Dune(sand, -330, -190, 230, 62);
        c.Dune(sand.Lit(0.04f), 300, -150, 190, 40);
        // The step of 110 is also the offset given as next, so each pole's wire ends at the
        // following pole; the seven stand from -330 to 330.
        for (var i = 0; i < 7; i++)
            using (c.At(-330 + i * 110, 0, 20))
                c.Pole(new(126, 78, 84), next: new(110, 0, 0));
    }).SeenFrom(new(0, -60, 300), 0);
}
