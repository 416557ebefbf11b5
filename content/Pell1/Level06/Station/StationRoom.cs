/*
 * Composes the filling station's picture and the separate paintings laid over it as the story
 * moves on. Furnish registers both: OnBack takes the steps of the background in painting order,
 * Apart takes one named overlay, and the static paintings at the top fetch these by the same
 * names. Buildings come from StationBuildings, smaller things from StationThings, and both are
 * placed in pixels of a 1920 by 1080 picture. The car, its wheels, the steam and the bonnet share
 * one origin, so that the overlays fit one another.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Noon. One long roof on two thin posts, one pump with a round head, and a car that has had enough.</summary>
internal sealed class StationRoom : OpenAir
{
    /// <summary>Where the car stands, and how large one of its centimetres is.</summary>
    private const float Soil = 850, Kerb = 689, Centimetre = 4.25f;

    /// <summary>
    /// BlueShade is half transparent and serves for the shadows on the ground; Kiosk fades it
    /// further for the shade on its wall.
    /// </summary>
    private static readonly SKColor Ochre = new(224, 184, 124),
        BlueShade = new SKColor(66, 84, 140).Fade(0.52f), Red = new(206, 62, 50);

    /// <summary>
    /// Must stay above the paintings: static initialisers run in textual order, and each line below
    /// calls View. The name given to Part has to match an Apart in Furnish letter for letter.
    /// </summary>
    private static readonly StationRoom View = new();
    public static Painting Ground { get; } = View.Background("station");
    public static Painting KioskHubcap { get; } = View.Part("kiosk-hubcap");
    public static Painting Lizard { get; } = View.Part("lizard");
    public static Painting Tumbleweed { get; } = View.Part("tumbleweed");
    public static Painting GateOpen { get; } = View.Part("gate-open");
    public static Painting SleepingDriver { get; } = View.Part("sleeping-driver");
    public static Painting EmptyDeckchair { get; } = View.Part("empty-deckchair");
    public static Painting ParkedCar { get; } = View.Part("car");
    public static Painting FlatWheel { get; } = View.Part("flat-wheel");
    public static Painting SoftWheel { get; } = View.Part("soft-wheel");
    public static Painting PinkWheel { get; } = View.Part("pink-wheel");
    public static Painting JackUnderTheCar { get; } = View.Part("jack-under-the-car");
    public static Painting AirHoseOnItsHook { get; } = View.Part("air-hose-on-its-hook");
    public static Painting AirHose { get; } = View.Part("air-hose");
    public static Painting PurringCar { get; } = View.Part("purring-car");
    public static Painting RunningCar { get; } = View.Part("running-car");
    public static Painting Steam { get; } = View.Part("steam");
    public static Painting OpenBonnet { get; } = View.Part("open-bonnet");
    public static Painting CarAtThePump { get; } = View.Part("car-at-the-pump");
    public static Painting HoseInTheTank { get; } = View.Part("hose-in-the-tank");

    protected override Finish Finish { get; } = new(new SKColor(40, 58, 116), Contrast: 0.14f, Bloom: 0.32f, Corners: 0.34f);

    /// <summary>
    /// The order of the OnBack calls is the order from far to near: sky, sand, fence, kiosk, roof,
    /// then what stands in front. A step moved up would be covered by those after it.
    /// </summary>
    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 208, 218), new(196, 188, 190));
        // The light stands above the sun that Sky paints at x 330, and the painted shadows are
        // laid out for it; moving one means moving the others.
        s.Lamp(330, 100, 640, new(255, 238, 200), 0.8f, reach: 1900, size: 60);
        s.OnBack(Sky);
        s.OnBack(Sand);
        s.OnBack(Fence);
        s.OnBack(Kiosk);
        s.OnBack(p => p.Build(StationBuildings.Roof));
        s.OnBack(p => p.PutAt(StationThings.AirCabinet, 1020, 806, 2.3f));
        s.OnBack(p => Pump(p, 1235, 800, 1));
        // The hose has two places: here at the cabinet, and in "air-hose" below, stretched to the
        // car's front wheel.
        s.Apart("air-hose-on-its-hook",
            p => p.Line(Paths.Parse("M1060 620C1104 640 1096 740 1060 744C1034 744 1040 690 1054 660"), new(52, 48, 62), 9));
        s.Apart("kiosk-hubcap", p => p.Put(new Prop(DesertThings.GateKey), 1530, 556, 92, Footing.Hanging));
        s.Apart("lizard", p => p.Put(new Prop(DesertThings.Lizard) { Turn = -14 }, 312, 512, 30, Footing.Hanging));
        s.Apart("gate-open", OpenGate);
        s.Apart("tumbleweed", p => p.PutAt(StationThings.Tumbleweed, 1010, 960, 2.3f));
        // Sleeper and empty chair share place, scale and angle of view, so one can replace the
        // other without the chair jumping.
        s.Apart("sleeping-driver", p => p.PutAt(StationThings.Sleeper, 1570, 900, 2.3f));
        s.Apart("empty-deckchair", p => p.PutAt(StationThings.DeckChair, 1570, 900, 2.3f));
        // The front wheel is left out here because it is an overlay of its own. Flat, soft and
        // pink wheel are three states for the same empty arch.
        s.Apart("car", p => Car(p, DesertCars.Parked.Without(DesertCars.FrontWheel), Kerb));
        s.Apart("flat-wheel", p => Wheel(p, DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, isFlat: true)));
        s.Apart("soft-wheel",
            p => Wheel(p, DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, DesertCars.Pink, isFlat: true)));
        s.Apart("pink-wheel", p => Wheel(p, DesertCars.Car(DesertCars.Turquoise, DesertCars.Cream, DesertCars.Pink)));
        s.Apart("jack-under-the-car",
            p => p.Put(DesertThings.JackOf(12), 640, Soil + 14, 56, Footing.Free));
        s.Apart("air-hose", p =>
        {
            using var hose = Paths.Parse("M1052 620C1110 700 1090 850 1010 876C900 908 640 916 590 880C566 862 560 842 552 822");
            p.SoftLine(Paths.Parse("M1060 640C1120 720 1100 866 1020 892C910 924 650 932 600 896"), BlueShade, 10, 4);
            p.Line(hose, new(38, 34, 50), 11);
            p.Line(hose, new(86, 80, 104), 4);
            p.Ball(552, 822, 8, Material.Brass);
        });
        s.Apart("purring-car", p => Car(p, DesertCars.Mended, Kerb));
        s.Apart("running-car", p => Car(p, DesertCars.Driven, Kerb));
        // Steam and bonnet are fixed to Kerb, so they fit the cars drawn there and not the one at
        // the pump, which stands 215 further right.
        s.Apart("steam", p => p.PutAt(DesertCars.Steam, Kerb, Soil, Centimetre, Footing.Free));
        s.Apart("open-bonnet", p => p.PutAt(DesertCars.OpenBonnet, Kerb, Soil, Centimetre, Footing.Free));
        s.Apart("car-at-the-pump", p => Car(p, DesertCars.Driven, Kerb + 215));
        // The nozzle is set near the path's end at 1140, 722; change both together.
        s.Apart("hose-in-the-tank", p =>
        {
            using var hose = Paths.Parse("M1190 652C1186 760 1150 800 1140 722");
            p.Line(hose, new(38, 34, 50), 13);
            p.Line(hose, new(86, 80, 104), 4);
            p.Put(new Prop(DesertThings.Nozzle) { Flip = true, Turn = 10 }, 1138, 738, 46, Footing.Free);
        });
        // The nearest things, added to the background last so that they overlap the ground and
        // whatever stands on it.
        s.OnBack(p =>
        {
            p.PutAt(YardThings.Tyres, 270, 1052, 6);
            p.PutAt(DesertThings.PricklyPear.Seen(14, 8), 1200, 1104, 4.2f);
        });
    }

    private static void Sky(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 600), new(84, 142, 182), new(122, 168, 190), new(180, 190, 180), new(212, 196, 162));
        Lit(p, new SKRect(0, 0, 1920, 600));
        // Glow and disc have the same centre, and the smaller disc is filled after the glow so
        // that it stays crisp.
        p.Later(q =>
        {
            q.Glow(330, 170, 420, new(255, 232, 170), 0.6f);
            using var sun = Paths.Circle(330, 170, 56);
            q.SoftFill(sun, new(255, 250, 222), 9);
        });
    }

    private static void Sand(Painter p)
    {
        // Takes over at y 600, where the sky's rectangle ends.
        p.Blend(new SKRect(0, 600, 1920, 1080), new(232, 196, 134), Ochre, new(204, 152, 98));
        p.PutAt(Country, 960, 816, 4, Footing.Free);
        DesertLand.Ripples(p, new SKRect(0, 670, 1920, 1080), new(150, 92, 62), 80);
        // Both edges of a track are one closed outline that widens towards the viewer: 12 pixels
        // at y 650, 42 at y 1090. The first runs from 1180 down to 260. The numbers are whole, so
        // the path text holds no decimal sign that depends on the culture.
        foreach (var (from, to) in new[] { (1180f, 620f), (1290, 800) })       // tracks of tyres, up to the road
            using (var track = Paths.Parse($"M{from} 650C{from - 60} 800 {to - 60} 940 {to - 360} 1090L{to - 318} 1090"
                + $"C{to - 20} 940 {from - 40} 800 {from + 12} 650Z"))
                p.Fill(track, new SKColor(176, 118, 70).Fade(0.34f));
        Pebbles(p, new SKRect(0, 680, 1920, 1070), new(206, 156, 104), 90);
        p.PutAt(DesertCars.Car(DesertCars.Pink, DesertCars.Cream, isFlat: true).Seen(24), 520, 626, 0.86f, Footing.Free);           // one that never got this far
        // Painted after the wreck, so the sand lies over its wheels and it looks sunk in.
        using (var drift = Paths.Parse("M420 640C460 606 520 622 560 604C600 612 620 628 650 640Z"))
            p.Fill(drift, new(238, 204, 146));
        p.PutAt(StationThings.Signpost, 752, 668, 2.1f);
        // The long roof's shadow on the ground. It belongs to the sand, so that kiosk, posts and
        // pump are painted over it.
        Shade(p, "M1050 800L1930 800L1930 962L1230 962Z", BlueShade, 5);
    }

    /// <summary>As far as one sees, and poles that go there.</summary>
    private static Sculpture Country { get; } = new Sculpture(c =>
    {
        c.Reach = 40;
        var (sand, rock) = (new SKColor(232, 190, 130), new SKColor(216, 156, 120));
        // The rocks are mixed almost half with a pale haze colour, which sets them far behind the
        // dunes.
        foreach (var (i, (x, wide, high)) in new[] { (-420f, 300f, 200f), (-90, 180, 330), (330, 240, 150) }.Index())
            c.Tower(rock.Mix(new(216, 200, 180), 0.45f), new(x, 6, -1500), new(wide, high, 120), i + 90, 0.7f, 0.9f);
        c.Dune(sand.Lit(0.03f), -330, -620, 420, 90);
        c.Dune(sand, 150, -480, -300, 70);
        c.Dune(sand.Lit(0.05f), -90, -300, 210, 34);
        c.Dune(sand, 420, -420, -300, 90);
        // Each pole stands 26 further left and 90 further back than the one before. The next
        // argument repeats that step, so the two must change together or a pole points past its
        // neighbour.
        for (var i = 0; i < 8; i++)
            using (c.At(32 - i * 26, 0, -60 - i * 90))
                c.Pole(new(132, 98, 82), next: new(-26, 0, -90));
    }).SeenFrom(new(0, -50, 300), 0);

    /// <summary>Corrugated iron, and behind it a town of cars.</summary>
    private static void Fence(Painter p)
    {
        // Cars first and tin after: the fence hides the lower part of the stacks, which get lower
        // from left to right, from four rows to two.
        var dice = p.Dice(new SKRect(0, 0, 9, 9));
        foreach (var (x, rows) in new[] { (-60f, 4), (110, 3), (262, 2) })
            DesertCars.Stack(p, dice, x + 80, 352, 1.42f, rows);
        Shade(p, "M-10 668L440 668L500 712L-10 712Z", BlueShade);
        p.Build(StationBuildings.Fence);
        // Hangs at x 311, in the middle of the gate, where the two leaves nearly meet.
        p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 311, 564, 58, Footing.Hanging);
        DesertThings.Hubcap(p, 365, 494, 27, Red);
    }

    private static void OpenGate(Painter p)
    {
        // The opening between the hinges at 310 - 97 and 310 + 97. The fill covers the shut gate
        // of the background, since this overlay lies on top of it.
        var gap = new SKRect(213, 326, 407, 674);
        p.Blend(gap, new(246, 218, 170), new(232, 178, 128), new(214, 156, 100));
        // The clip keeps the stacks within the opening. Leaves and posts follow outside it,
        // because they reach beyond its edges.
        using (p.Inside(gap))
            foreach (var (x, foot, size) in new[] { (262f, 596f, 1.1f), (370, 626, 1.3f) })
                DesertCars.Stack(p, p.Dice(gap, (int)x), x, foot, size, 3);
        p.Hollow(gap, 10);
        p.Build(StationBuildings.OpenGate);
    }

    private static void Kiosk(Painter p)
    {
        Shade(p, "M1330 784L1720 784L1860 806L1340 806Z", BlueShade, 5);
        p.Build(StationBuildings.Kiosk);
        // Has to follow Build, or the kiosk would cover the shade on its own front.
        Shade(p, "M1320 346L1712 346L1712 600L1430 462L1320 432Z", BlueShade.Fade(0.4f), 3);        // of the roof
        p.Put(Finds.Telephone, 1446, 568, 40);
        p.Put(Finds.Cactus, 1328, 800, 84);
    }

    /// <summary>A petrol pump with a round head; its hose has lost its end.</summary>
    internal static void Pump(Painter p, float x, float foot, float scale) =>
        p.PutAt(StationThings.Pump, x, foot, 2.36f * scale);

    /// <param name="x">Its left end.</param>
    private static void Car(Painter p, Sculpture car, float x)
    {
        // The ornament is placed from x, so it travels with the car: its string ends at 655 for a
        // car at Kerb and at 870 at the pump. Its height is fixed and fits a car standing on Soil.
        p.PutAt(car, x, Soil, Centimetre);
        // What hangs on the mirror.
        p.Line(x - 36, 634, x - 34, 652, new(250, 236, 190), 2);
        p.Form(Paths.Rect(x - 40, 650, 12, 11), Material.Brass.Lit(0.3f), 2);
        p.Later(q => q.Glow(x - 34, 656, 20, new(255, 230, 150), 0.7f));
    }

    /// <summary>The near front wheel of a car that stands there.</summary>
    private static void Wheel(Painter p, Sculpture car) =>
        p.PutAt(car.Only(DesertCars.FrontWheel), Kerb, Soil, Centimetre, Footing.Free);
}
