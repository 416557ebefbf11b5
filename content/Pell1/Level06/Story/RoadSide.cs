/*
 * Paints a desert road scene as one background and two separate figures. A single View serves all
 * three paintings, and Furnish describes the whole scene for it, from the sky forward to the road
 * and a blurred plant. Layers given to OnBack make up the ground, while the driver and Velmira are
 * set apart under names of their own, so that they can be shown as separate objects.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>White heat. Far behind, the airship has put its nose into a dune; here a turquoise car waits for two coins.</summary>
internal sealed class RoadSide : OpenAir
{
    /// <summary>
    /// Must stay above the three paintings: static initialisers run in the order of the text, and
    /// View would still be null for them. The names given to Part are the same as those given to
    /// Apart in Furnish.
    /// </summary>
    private static readonly RoadSide View = new();
    public static Painting Ground { get; } = View.Background("road-side");
    public static Painting Driver { get; } = View.Part("road-driver");
    public static Painting Velmira { get; } = View.Part("road-velmira");

    protected override Finish Finish { get; } = new(new SKColor(40, 58, 116), Contrast: 0.16f, Bloom: 0.34f, Corners: 0.3f, Grain: 2.4f);

    /// <summary>
    /// Where the sand begins. The sky runs on to 640 and is overlapped by it. Country and BeforeHer
    /// both stand 160 below this line at scale 4 and are seen from the same eye, so they share one
    /// perspective; move them together.
    /// </summary>
    private const float Horizon = 600;

    private static readonly SKColor Sand = new(234, 190, 126);

    /// <summary>Tables of rock, pale with the heat, and the dunes before them.</summary>
    private static Sculpture Country { get; } = new Sculpture(c =>
    {
        c.Reach = 40;
        var rock = new SKColor(218, 160, 120);
        foreach (var (i, (x, wide, high)) in new[] { (420f, 220f, 180f), (720, 330, 290), (980, 240, 430), (1240, 330, 230), (-1180, 260, 200) }.Index())
            c.Tower(rock.Mix(new(220, 196, 172), 0.3f), new(x, 6, -1500), new(wide, high, 120), i + 70, 0.72f, 0.9f);
        c.Dune(Sand.Lit(0.03f), -420, -560, 420, 74);
        c.Dune(Sand, 90, -520, -330, 54);
        c.Dune(Sand.Lit(0.04f), 520, -430, -330, 46);
    }).SeenFrom(new(0, -40, 300), 0);

    /// <summary>What she has pushed up with her nose, and what was there before.</summary>
    private static Sculpture BeforeHer { get; } = new Sculpture(c =>
    {
        c.Reach = 40;
        c.Dune(Sand.Lit(0.04f), -62, -60, 96, 74);
        c.Dune(Sand, -210, -40, 116, 22);
        c.Dune(Sand.Lit(0.02f), -112, -46, -78, 32);
        c.Dune(Sand.Lit(0.02f), 6, -46, 110, 30);
        c.Dune(Sand.Lit(0.02f), 120, -60, 150, 20);
        c.Rubble(new(206, 160, 112), new(-30, 0, 2), 26, 9);
    }).SeenFrom(new(0, -40, 300), 0);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 208, 218), new(196, 188, 190));
        s.Lamp(300, 60, 640, new(255, 238, 200), 0.8f, reach: 1900, size: 60);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 640), new(92, 148, 186), new(144, 182, 192), new(212, 200, 166));
            p.Clouds(new SKRect(700, 60, 1920, 330), 4, new(250, 244, 226, 60), 640, p.Dice(Whole));
            Lit(p, new SKRect(0, 0, 1920, 640));
        });
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, Horizon, 1920, 1080), new(232, 200, 134), new(226, 180, 112), new(190, 138, 84));
            p.PutAt(Country, 960, Horizon + 160, 4, Footing.Free);
            // The airship goes between the far country and the near dunes. BeforeHer is painted in
            // the next layer and so can hide her nose; in the other order she would lie on top of
            // the sand.
            using (p.At(312, 704, 13))
                p.PutAt(Machines.PatienceLanded, 0, 0, 4.3f, Footing.Free);
        });
        s.OnBack(p =>
        {
            p.PutAt(BeforeHer, 960, Horizon + 160, 4, Footing.Free);
            DesertLand.Ripples(p, new SKRect(0, 740, 1920, 900), new(150, 92, 62), 40);
            // The same slope as the road but 8 higher, so a soft dark rim still shows once the
            // road is painted over it.
            using (var edge = Paths.Parse("M-20 872L1940 792L1940 1090L-20 1090Z"))
                p.SoftFill(edge, new SKColor(150, 104, 74).Fade(0.6f), 7);
            using var road = Paths.Parse("M-20 880L1940 800L1940 1090L-20 1090Z");
            p.Blend(road, new SKPoint(0, 800), new SKPoint(0, 1080), new(168, 152, 150), new(120, 106, 120));
            // Dashes 210 long with gaps of 210. Each starts 17 higher than the one before, which
            // follows the road's edge, rising 80 over 1960.
            for (var i = 0; i < 5; i++)
                p.Line(60 + i * 420, 990 - i * 17, 270 + i * 420, 981 - i * 17, new(250, 236, 200), 15);
            Pebbles(p, new SKRect(0, 720, 1920, 850), new(206, 160, 108), 40);
            p.PutAt(DesertCars.Parked, 1370, 872, 6.2f);
            // The same point and scale as the car, so the steam stays in place on it; move both
            // together.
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
        // She stands lower in the picture and slightly larger than the driver, 3.3 against 3.1,
        // which brings her nearer. Their opposite turns, 40 and -38, set them towards each other.
        var hopes = Pose.Standing with { LeftHand = new(-9, -98, 19), RightHand = new(10, -96, 19), Grip = 0.6f, Look = 16 };
        s.Apart("road-velmira", p => p.PutAt(Puppets.Velmira.In(hopes).Seen(40), 690, 1010, 3.3f));
    }
}
