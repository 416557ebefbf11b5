using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Noon. One long roof on two thin posts, one pump with a round head, and a car that has had enough.</summary>
internal sealed class StationRoom : OpenAir
{
    /// <summary>Where the car stands, and how large one of its centimetres is.</summary>
    private const float Soil = 850, Kerb = 689, Centimetre = 4.25f;

    private static readonly SKColor Ochre = new(224, 184, 124),
        BlueShade = new SKColor(66, 84, 140).Fade(0.52f), Red = new(206, 62, 50);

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

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(246, 242, 234), new(236, 226, 212));
        s.Lamp(330, 170, 700, new(255, 244, 214), 0.28f, reach: 1400, size: 60);
        s.OnBack(Sky);
        s.OnBack(Sand);
        s.OnBack(Fence);
        s.OnBack(Roof);
        s.OnBack(Kiosk);
        s.OnBack(p => p.PutAt(StationThings.AirCabinet, 1020, 806, 2.3f));
        s.OnBack(p => Pump(p, 1235, 800, 1));
        s.Apart("air-hose-on-its-hook",
            p => p.Line(Paths.Parse("M1060 620C1104 640 1096 740 1060 744C1034 744 1040 690 1054 660"), new(52, 48, 62), 9));
        s.Apart("kiosk-hubcap", p => p.Put(new Prop(DesertThings.GateKey), 1530, 556, 92, Footing.Hanging));
        s.Apart("lizard", p => p.Put(new Prop(DesertThings.Lizard) { Turn = -14 }, 312, 512, 30, Footing.Hanging));
        s.Apart("gate-open", OpenGate);
        s.Apart("tumbleweed", p => p.PutAt(StationThings.Tumbleweed, 1010, 960, 2.3f));
        s.Apart("sleeping-driver", p => p.PutAt(StationThings.Sleeper, 1570, 900, 2.3f));
        s.Apart("empty-deckchair", p => p.PutAt(StationThings.DeckChair, 1570, 900, 2.3f));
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
        s.Apart("steam", p => p.PutAt(DesertCars.Steam, Kerb, Soil, Centimetre, Footing.Free));
        s.Apart("open-bonnet", p => p.PutAt(DesertCars.OpenBonnet, Kerb, Soil, Centimetre, Footing.Free));
        s.Apart("car-at-the-pump", p => Car(p, DesertCars.Driven, Kerb + 215));
        s.Apart("hose-in-the-tank", p =>
        {
            using var hose = Paths.Parse("M1190 652C1186 760 1150 800 1140 722");
            p.Line(hose, new(38, 34, 50), 13);
            p.Line(hose, new(86, 80, 104), 4);
            p.Put(new Prop(DesertThings.Nozzle) { Flip = true, Turn = 10 }, 1138, 738, 46, Footing.Free);
        });
        s.OnBack(p =>
        {
            p.PutAt(YardThings.Tyres, 270, 1052, 6);
            p.PutAt(DesertThings.PricklyPear.Seen(14, 8), 1200, 1104, 4.2f);
        });
    }

    private static Material Enamel(SKColor colour) => DesertThings.Enamel(colour);

    private static void Sky(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 600), new(84, 142, 182), new(122, 168, 190), new(180, 190, 180), new(212, 196, 162));
        Lit(p, new SKRect(0, 0, 1920, 600));
        p.Later(q =>
        {
            q.Glow(330, 170, 420, new(255, 232, 170), 0.6f);
            using var sun = Paths.Circle(330, 170, 56);
            q.SoftFill(sun, new(255, 250, 222), 9);
        });
    }

    private static void Sand(Painter p)
    {
        Ridge(p, new(236, 204, 156), new(222, 178, 122), 640, (0, 520), (300, 470), (620, 548), (900, 500),
            (1260, 560), (1600, 480), (1920, 530));
        for (var i = 0; i < 8; i++)
        {
            var t = MathF.Pow(0.72f, i);
            var (x, foot, height) = (830 + 250 * t, 566 + 60 * t, 250 * t + 12);
            p.Line(x, foot, x, foot - height, new(112, 84, 78), 9 * t + 1.4f);
            p.Line(x - 40 * t, foot - height * 0.9f, x + 40 * t, foot - height * 0.9f, new(112, 84, 78), 6 * t + 1);
            var u = MathF.Pow(0.72f, i + 1);
            foreach (var side in new[] { -36, 36 })
                using (var wire = Paths.Parse($"M{x + side * t} {foot - height * 0.9f}Q{830 + 250 * (t + u) / 2 + side * u} {566 + 60 * u - 200 * u} {830 + 250 * u + side * u} {566 + 60 * u - (250 * u + 12) * 0.9f}"))
                    p.Line(wire, new SKColor(90, 70, 80).Fade(0.7f), 1.4f);
        }
        Ridge(p, new(246, 208, 140), new(226, 172, 102), 720, (0, 600), (380, 566), (760, 616), (1150, 574),
            (1500, 612), (1920, 580));
        p.Blend(new SKRect(0, 640, 1920, 1080), new(238, 204, 146), Ochre, new(206, 160, 106));
        var dice = p.Dice(Whole);
        for (var i = 0; i < 60; i++)
        {
            var near = dice.Between(0, 1);
            var (x, y, half) = (dice.Between(0, 1920), 650 + near * near * 420, 30 + near * 130);
            using var ripple = Paths.Parse($"M{x - half} {y}Q{x} {y - half * 0.14f} {x + half} {y}");
            p.Line(ripple, new SKColor(180, 122, 68).Fade(0.3f), 1 + near * 3);
        }
        foreach (var (from, to) in new[] { (1180f, 620f), (1290, 800) })       // tracks of tyres, up to the road
            using (var track = Paths.Parse($"M{from} 650C{from - 60} 800 {to - 60} 940 {to - 360} 1090L{to - 318} 1090"
                + $"C{to - 20} 940 {from - 40} 800 {from + 12} 650Z"))
                p.Fill(track, new SKColor(176, 118, 70).Fade(0.34f));
        Pebbles(p, new SKRect(0, 680, 1920, 1070), new(206, 156, 104), 90);
        p.PutAt(DesertCars.Car(DesertCars.Pink, DesertCars.Cream, isFlat: true).Seen(24), 520, 626, 0.86f, Footing.Free);           // one that never got this far
        using (var drift = Paths.Parse("M420 640C460 606 520 622 560 604C600 612 620 628 650 640Z"))
            p.Fill(drift, new(238, 204, 146));
        p.PutAt(StationThings.Signpost, 752, 668, 2.1f);
        Shade(p, "M1050 862L1920 862L1920 1010L1240 1010Z", BlueShade, 5);
    }

    /// <summary>Corrugated iron, and behind it a town of cars.</summary>
    private static void Fence(Painter p)
    {
        var dice = p.Dice(new SKRect(0, 0, 9, 9));
        foreach (var (x, rows) in new[] { (-60f, 4), (110, 3), (262, 2) })
            DesertCars.Stack(p, dice, x + 80, 352, 1.42f, rows);
        Corrugated(p, new SKRect(-10, 318, 424, 672), new(176, 150, 138));
        Shade(p, "M-10 668L440 668L500 712L-10 712Z", BlueShade);
        var gate = new SKRect(215, 330, 405, 660);
        Corrugated(p, gate, new(92, 152, 164), 13);
        p.Fill(new SKRect(305, 330, 315, 660), new(40, 34, 50));
        foreach (var (side, edge) in new[] { (-1, 219f), (1, 318) })
        {
            foreach (var y in new[] { 400f, 606 })
                p.Form(Paths.Rect(edge, y, 83, 13), Material.Iron.Lit(0.15f), 3);
            p.Form(Paths.Rect(310 + side * 13 - 7, 330, 14, 330), Material.Iron.Lit(0.15f), 3, upright: true);
        }
        p.Line(Paths.Parse("M294 494Q310 524 326 494"), Material.Steel.Color.Lit(-0.3f), 11);
        p.Line(Paths.Parse("M294 494Q310 524 326 494"), Material.Steel.Color, 5);
        p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 311, 564, 58, Footing.Hanging);
        DesertThings.Hubcap(p, 365, 494, 27, Red);
    }

    private static void OpenGate(Painter p)
    {
        var gap = new SKRect(215, 330, 405, 660);
        p.Blend(gap, new(246, 218, 170), new(232, 178, 128), new(214, 156, 100));
        using (p.Inside(gap))
            foreach (var (x, foot, size) in new[] { (262f, 596f, 1.1f), (370, 626, 1.3f) })
                DesertCars.Stack(p, p.Dice(gap, (int)x), x, foot, size, 3);
        p.Hollow(gap, 10);
        foreach (var outline in new[] { "M405 330L440 306L440 692L405 660Z", "M215 330L180 306L180 692L215 660Z" })
            using (var leaf = Paths.Parse(outline))
            {
                p.Shape(leaf, new(new(84, 140, 152), Grain.Metal));
                p.Raise(leaf, 3);
            }
    }

    /// <summary>One long line against the sky.</summary>
    private static void Roof(Painter p)
    {
        foreach (var (x, foot) in new[] { (1098f, 862f), (1842, 862) })
        {
            p.Form(Paths.Rect(x, 236, 18, foot - 236), Enamel(DesertCars.Cream), 5, upright: true);
            p.Form(Paths.Rect(x - 14, foot - 12, 46, 14), Material.Granite, 3);
        }
        using (var below = Paths.Parse("M1020 250L1930 250L1930 306L1150 306Z"))
            p.Blend(below, new SKPoint(0, 250), new SKPoint(0, 306), new(126, 116, 136), new(168, 150, 150));
        p.Form("M1000 176L1930 176L1930 250L1000 250C984 250 984 176 1000 176Z", Enamel(DesertCars.Cream), 4, 8);
        p.Form(Paths.Rect(992, 198, 938, 26), Enamel(Red), 2);
        for (var i = 0; i < 3; i++)
        {
            var x = 1300 + i * 190f;
            using var lamp = Paths.Oval(Paths.Rect(x - 26, 254, 52, 14));
            p.Fill(lamp, new(250, 240, 214));
        }
        // A sign that creaks.
        p.Line(1582, 176, 1582, 84, Material.Iron.Color, 9);
        using (var sign = Paths.Oval(Paths.Rect(1512, 36, 140, 116)))
        {
            p.Form(sign, Enamel(Red), 6, 8);
            using var inner = Paths.Oval(Paths.Rect(1526, 48, 112, 92));
            p.Fill(inner, DesertCars.Cream);
        }
        p.Cut("drop", 1582, 94, 66, new(52, 48, 62), 1);
    }

    private static void Kiosk(Painter p)
    {
        var house = new SKRect(1352, 318, 1712, 790);
        p.Shadow(house, 14, 0.5f);
        p.Blocks(house, Material.Plaster.Of(new(238, 222, 190)), 60, 26, 2, vary: 0.05f);
        p.Form(Paths.Rect(1352, 640, 360, 150), Enamel(Red), 3);
        p.Form(Paths.Rect(1340, 306, 384, 20), Enamel(new(230, 216, 186)), 4);
        var counter = new SKRect(1400, 380, 1630, 570);
        p.Fill(counter, new(86, 74, 88));
        for (var i = 0; i < 20; i++)       // twenty hooks, and one hubcap
            p.Ball(1424 + i % 10 * 21, 404 + i / 10 * 34, 3.6f, Material.Brass);
        p.Put(Finds.Telephone, 1446, 568, 40);
        p.Hollow(counter, 16);
        p.Form(Paths.Rect(1386, 566, 258, 20), Material.Oak.Lit(0.2f), 4);
        using (var awning = Paths.Parse("M1388 356L1642 356L1662 408L1368 408Z"))
        {
            p.Fill(awning, DesertCars.Cream);
            for (var i = 0; i < 7; i++)
                p.Fill(Paths.Parse($"M{1388 + i * 36.3f} 356L{1406 + i * 36.3f} 356L{1389 + i * 42f} 408"
                    + $"L{1368 + i * 42f} 408Z"),
                    Red);
            p.Raise(awning, 2);
        }
        p.Form(Paths.Rect(1656, 420, 40, 216), Enamel(new(92, 152, 164)), 4, upright: true);
        p.Put(Finds.Cactus, 1328, 800, 84);
    }

    /// <summary>A petrol pump with a round head; its hose has lost its end.</summary>
    internal static void Pump(Painter p, float x, float foot, float scale) =>
        p.PutAt(StationThings.Pump, x, foot, 2.36f * scale);

    /// <param name="x">Its left end.</param>
    private static void Car(Painter p, Sculpture car, float x)
    {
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
