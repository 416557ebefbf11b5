using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>White heat. Far behind, the airship has put its nose into a dune; here a turquoise car waits for two coins.</summary>
internal sealed class RoadSide : OpenAir
{
    private static readonly RoadSide View = new();
    public static Painting Ground { get; } = View.Background("road-side");
    public static Painting Driver { get; } = View.Part("road-driver");
    public static Painting Velmira { get; } = View.Part("road-velmira");

    protected override Finish Finish { get; } = new(new SKColor(40, 58, 116), Contrast: 0.16f, Bloom: 0.34f, Corners: 0.3f, Grain: 2.4f);

    /// <summary>Tables of rock, pale with the heat.</summary>
    private static Sculpture Tables { get; } = new Sculpture(c =>
    {
        var rock = new SKColor(226, 172, 130);
        foreach (var (i, (x, wide, high)) in new[] { (-70f, 40f, 34f), (-20, 66, 62), (50, 44, 88), (92, 60, 50) }.Index())
            c.Tower(rock.Lit(i % 2 * 0.06f), new(x, 6, i % 2 * 8), new(wide, high, 30), i + 70, 0.72f, 0.9f);
    }).Seen(0, 3);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(244, 240, 230), new(232, 222, 206));
        s.Lamp(500, 120, 700, new(255, 244, 214), 0.35f, reach: 1400, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 640), new(112, 158, 186), new(176, 192, 188), new(218, 202, 164));
            Lit(p, new SKRect(0, 0, 1920, 640));
        });
        s.OnBack(p =>
        {
            Ridge(p, new(240, 214, 166), new(224, 186, 132), 660, (0, 540), (330, 470), (700, 560), (1100, 500),
                (1500, 560), (1920, 500));
            p.PutAt(Tables, 1400, 640, 4, Footing.Free);
            using (p.At(312, 704, 13))
                p.PutAt(Machines.PatienceLanded, 0, 0, 4.3f, Footing.Free);
        });
        s.OnBack(p =>
        {
            Ridge(p, new(248, 214, 150), new(228, 178, 112), 760, (0, 590), (300, 604), (710, 494), (1060, 640),
                (1400, 588), (1920, 606));
            // What she has pushed up with her nose, and the shade in which she lies.
            Ridge(p, new(255, 226, 168), new(238, 192, 128), 640, (560, 622), (720, 520), (800, 560), (900, 622));
            Shade(p, "M150 626C300 604 480 600 640 618C800 630 920 650 1010 676C760 690 360 676 150 626Z", new SKColor(150, 96, 92).Fade(0.4f), 10);
            Ridge(p, new(244, 206, 146), new(206, 158, 106), 1080, (0, 716), (520, 686), (1180, 724), (1920, 676));
            using var road = Paths.Parse("M-20 880L1940 800L1940 1090L-20 1090Z");
            p.Blend(road, new SKPoint(0, 800), new SKPoint(0, 1080), new(168, 152, 150), new(120, 106, 120));
            for (var i = 0; i < 5; i++)
                p.Line(60 + i * 420, 990 - i * 17, 270 + i * 420, 981 - i * 17, new(250, 236, 200), 15);
            Pebbles(p, new SKRect(0, 720, 1920, 850), new(206, 160, 108), 40);
            p.PutAt(DesertCars.Parked, 1370, 872, 6.2f);
            p.PutAt(DesertCars.Steam, 1370, 872, 6.2f, Footing.Free);
        });
        s.OutOfFocus(1.6f, () => s.OnBack(p => p.PutAt(DesertThings.PricklyPear.Seen(-20, 6), 160, 1130, 7.6f)));
        // Towards her passenger, with an open hand.
        var asks = Pose.Standing with
        {
            LeftHand = new(-29, -104, 26), LeftGrip = 0.1f, RightHand = new(25, -90, 9), RightGrip = 0.8f, Look = -14,
                Face = Feeling.Stern,
        };
        s.Apart("road-driver", p => p.PutAt(Puppets.Driver.In(asks).Seen(-38), 1040, 968, 3.1f));
        var hopes = Pose.Standing with { LeftHand = new(-9, -98, 19), RightHand = new(10, -96, 19), Grip = 0.6f, Look = 16 };
        s.Apart("road-velmira", p => p.PutAt(Puppets.Velmira.In(hopes).Seen(40), 690, 1010, 3.3f));
    }
}
