using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>Early afternoon in a town of stacked cars. The sun hangs between a crane and a tower, like a lamp.</summary>
internal sealed class ScrapyardRoom : OpenAir
{
    private static readonly SKColor Sky = new(150, 186, 200), Dust = new(220, 178, 130),
        Shadow = new SKColor(92, 50, 74).Fade(0.5f);

    private static readonly SKColor[] Paints =
        [new(186, 104, 84), new(216, 158, 150), new(132, 164, 176), new(204, 160, 100), new(160, 90, 76), new(150, 130, 140)];

    private static readonly SKPoint Sun = new(700, 196);

    private static readonly ScrapyardRoom View = new();
    public static Painting Ground { get; } = View.Background("scrapyard");
    public static Painting PliersInTheCab { get; } = View.Part("pliers-in-the-cab");
    public static Painting OilOnTheShelf { get; } = View.Part("oil-on-the-shelf");
    public static Painting RollOnTheSeat { get; } = View.Part("roll-on-the-seat");
    public static Painting KeyOnTheScarecrow { get; } = View.Part("key-on-the-scarecrow");
    public static Painting CanisterInTheShade { get; } = View.Part("canister-in-the-shade");
    public static Painting ClothInTheShade { get; } = View.Part("cloth-in-the-shade");
    /// <summary>The pink limousine, high on its wheels.</summary>
    public static Painting LimousineOnWheels { get; } = View.Part("limousine");
    /// <summary>The same on the jack, and once its wheel is gone.</summary>
    public static Painting LimousineJacked { get; } = View.Part("limousine-jacked");
    public static Painting LimousineBareHub { get; } = View.Part("limousine-bare-hub");
    /// <summary>The same, sunk on bricks.</summary>
    public static Painting LimousineOnBricks { get; } = View.Part("limousine-on-bricks");
    public static Painting OpenHold { get; } = View.Part("open-hold");
    public static Painting ShedOpen { get; } = View.Part("shed-open");
    public static Painting MarbleBox { get; } = View.Part("marble-box");
    public static Painting StringOfHubcaps { get; } = View.Part("hubcap-string");

    protected override Finish Finish { get; } = new(new SKColor(96, 44, 70), Contrast: 0.16f, Bloom: 0.46f, Corners: 0.36f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 186, 180), new(196, 168, 156));
        s.Lamp(Sun.X, Sun.Y, 500, new(255, 222, 158), 0.55f, reach: 1100, size: 60);
        s.OnBack(Heaven);
        s.OnBack(Soil);
        s.OnBack(Towers);
        s.OnBack(Gate);
        s.OnBack(Crane);
        s.OnBack(Coach);
        s.OnBack(Shed);
        s.OnBack(Scarecrow);
        s.OnBack(Bathtub);
        s.OnBack(DoorShelf);
        s.OnBack(Seat);
        s.Apart("open-hold", p =>
        {
            var hold = new SKRect(1104, 470, 1320, 524);
            p.Fill(hold, new(52, 38, 52));
            foreach (var (icon, x, size) in new[] { ("luggage", 1140f, 44f),
                ("umbrella-on-ground", 1200, 40), ("trumpet", 1266, 34) })
                p.Put(icon, x, 520, size);
            p.Hollow(hold, 8);
            p.Form("M1098 462L1326 462L1340 434L1086 434Z", new(new(222, 200, 160), Grain.Metal), 3, 8);
        });
        s.Apart("limousine", p => Limousine(p, isOnBricks: false));
        s.Apart("limousine-bare-hub", p =>
        {
            using (var arch = Paths.Circle(1086, 784, 41))
                p.Fill(arch, new(32, 28, 46));
            p.Ball(1086, 784, 13, Material.Iron.Lit(0.2f));
        });
        s.Apart("limousine-jacked", p => p.Put(new Prop(DesertThings.JackOf(120)), 1016, 828, 42, Footing.Free));
        s.Apart("limousine-on-bricks", p => Limousine(p, isOnBricks: true));
        s.OnBack(Shade);
        s.Apart("shed-open", p =>
        {
            var gap = new SKRect(1484, 404, 1676, 796);
            p.Blend(gap, new(34, 62, 70), new(52, 82, 84), new(92, 100, 80));
            for (var i = 0; i < 24; i++)
            {
                var dice = p.Dice(gap, i);
                using var dot = Paths.Oval(Paths.Rect(dice.Between(1494, 1660), dice.Between(560, 780), 9, 6));
                p.Fill(dot, new(255, 214, 120));
            }
            p.Hollow(gap, 18);
            using var leaf = Paths.Parse("M1676 404L1740 372L1740 842L1676 796Z");
            p.Shape(leaf, new(new(140, 160, 160), Grain.Metal));
            p.Raise(leaf, 3);
        });
        s.Apart("pliers-in-the-cab", p => p.Put(new Prop(DesertThings.Pliers), 476, 426, 66, Footing.Hanging));
        s.Apart("oil-on-the-shelf", p => p.Put(new Prop(DesertThings.OilTin(false)), 676, 400, 54, Footing.Free));
        s.Apart("roll-on-the-seat", p => p.Put(new Prop(DesertThings.ToolRoll) { Turn = -6 }, 650, 724, 32, Footing.Lying));
        s.Apart("key-on-the-scarecrow", p => p.Put(new Prop(DesertThings.ShedKey), 925, 474, 62, Footing.Hanging));
        s.Apart("canister-in-the-shade", p => p.Put(new Prop(DesertThings.Canister(false)), 1270, 926, 56, Footing.Free));
        s.Apart("cloth-in-the-shade", p =>
        {
            p.Form("M1226 866L1314 866L1318 926L1222 926Z", new(new(108, 152, 176), Grain.Cloth), 3, 6);
            p.Line(Paths.Parse("M1246 868L1240 922M1270 868L1272 922M1296 868L1302 922"), new SKColor(60, 96, 130).Fade(0.6f), 4);
        });
        s.Apart("marble-box", p => p.Put(new Prop(DesertThings.MarbleBox), 685, 944, 88));
        s.Apart("hubcap-string", p => HubcapString(p, 1335, 150, 4));
    }

    private static void Heaven(Painter p)
    {
        p.Blend(new SKRect(0, 0, 1920, 620), new(112, 152, 176), Sky, new(208, 192, 174), new(230, 198, 154));
        Lit(p, new SKRect(0, 0, 1920, 620), 0.85f);
        p.Later(q =>
        {
            q.Glow(Sun.X, Sun.Y, 380, new(255, 210, 140), 0.6f);
            using var sun = Paths.Circle(Sun.X, Sun.Y, 50);
            q.Fill(sun, new(255, 250, 226));
        });
    }

    private static void Soil(Painter p)
    {
        p.Blend(new SKRect(0, 560, 1920, 1080), new(232, 196, 150), Dust, new(190, 142, 106));
        for (var i = 0; i < 9; i++)       // wheels have made a street
            p.Line(Paths.Parse($"M{930 + i * 6} 566L{-260 + i * 290} 1090"), new SKColor(170, 112, 70).Fade(0.24f), 10);
        Pebbles(p, new SKRect(0, 640, 1920, 1070), new(196, 140, 100), 110);
    }

    /// <summary>Houses of cars on both sides of the street, down to its end.</summary>
    private static void Towers(Painter p)
    {
        var dice = p.Dice(Whole, 3);
        for (var i = 0; i < 7; i++)
        {
            var near = i / 6f;
            var (foot, height) = (574 + near * near * 150, 30 + near * 74);
            foreach (var side in new[] { -1, 1 })
            {
                var x = 950 + side * (74 + near * (side < 0 ? 560 : 700));
                var floors = side < 0 ? 5 + (i * 3 + 1) % 3 : 6 + i * 2 % 3;
                if (side < 0 && i == 4)
                    floors = 3;      // here the sun looks through
                using (var street =
                    Paths.Oval(Paths.Rect(x - height * 1.3f, foot - height * 0.12f, height * 2.9f, height * 0.34f)))
                    p.SoftFill(street, Shadow, 6);
                for (var floor = 0; floor < floors; floor++)
                    p.Put(new Prop(DesertCars.Car(dice.Pick(Paints), dice.Pick(Paints).Lit(0.2f), hasWheels: false)) { Flip =
                        dice.Below(2) == 0,
                        Turn = dice.Between(-2.5f, 2.5f) },
                        x + dice.Between(-0.1f, 0.1f) * height, foot - floor * height * 0.76f, height, Footing.Free);
            }
        }
    }

    /// <summary>The way back: a hole in the iron, with the red roof of the station behind it.</summary>
    private static void Gate(Painter p)
    {
        Corrugated(p, new SKRect(-10, 410, 372, 812), new(176, 146, 138));
        var gap = new SKRect(222, 440, 350, 800);
        p.Blend(gap, new(196, 214, 206), new(240, 220, 176), new(228, 186, 128), new(206, 160, 110));
        using (p.Inside(gap))
        {
            StationRoom.Pump(p, 296, 722, 0.42f);
            p.Form(Paths.Rect(236, 532, 200, 22), DesertThings.Enamel(new(206, 62, 50)), 3);
            p.Fill(Paths.Rect(246, 554, 7, 160), DesertCars.Cream);
        }
        p.Sink(gap, 5);
        p.Form(Paths.Rect(214, 430, 144, 14), Material.Oak, 3);
        Shade(p, "M-10 808L376 808L440 846L-10 846Z", Shadow, 6);
    }

    private static void Crane(Painter p)
    {
        var iron = new SKColor(92, 58, 62);
        p.Line(430, 340, 590, 20, iron, 17);
        p.Line(470, 350, 614, 30, iron, 9);
        for (var i = 0; i < 9; i++)
            p.Line(440 + i * 16, 322 - i * 33, 478 + i * 15, 318 - i * 33, iron, 5);
        p.Line(604, 22, 604, 132, iron, 4);
        p.Line(Paths.Parse("M604 30Q1335 200 1940 40"), iron.Fade(0.8f), 3);      // for hubcaps that like the wind
        p.Line(Paths.Parse("M604 128L604 146C604 172 640 172 636 148"), iron.Lit(-0.2f), 10);
        p.Form(Paths.Rect(408, 500, 64, 300), Material.Iron.Of(new(124, 84, 74)), 6, upright: true);
        for (var y = 520f; y < 790; y += 60)
            p.Line(Paths.Parse($"M410 {y}L470 {y + 56}M470 {y}L410 {y + 56}"), iron, 6);
        var cab = new SKRect(352, 326, 526, 516);
        p.Shadow(cab, 12, 0.5f, 12);
        p.Form(cab, DesertThings.Enamel(new(238, 176, 66)), 14);
        var window = new SKRect(372, 346, 506, 430);
        p.Blend(window, new(190, 214, 216), new(120, 146, 160));
        p.Line(Paths.Parse("M400 430L410 376M432 430L426 384"), new(60, 50, 66), 6);
        p.Sink(window, 4);
        p.Form(Paths.Rect(372, 444, 134, 54), DesertThings.Enamel(new(222, 156, 54)), 6);
    }

    private static void Bathtub(Painter p)
    {
        Shade(p, "M360 916L560 916L640 950L420 950Z", Shadow, 6);
        foreach (var x in new[] { 388f, 520 })
            p.Ball(x, 918, 13, Material.Brass);
        using (var heap = Paths.Parse("M366 826C380 770 540 766 556 826Z"))
            p.Fill(heap, new(90, 80, 96));
        foreach (var (x, y, size, turn) in new[] { (404f, 812f, 34f, 0), (448, 794, 38, 1), (500, 802, 36, 2), (536, 824, 28, 3),
            (382, 830, 24, 1), (462, 826, 30, 3) })
            DesertThings.Hubcap(p, x, y, size, Paints[turn]);
        p.Form("M352 824L568 824C570 876 550 914 500 914L420 914C370 914 350 876 352 824Z",
            DesertThings.Enamel(new(240, 236, 224)), 5, 8);
        p.Form(Paths.Rect(344, 816, 232, 15), DesertThings.Enamel(new(248, 244, 234)), 7);
    }

    private static void DoorShelf(Painter p)
    {
        foreach (var x in new[] { 592f, 720 })
            p.Line(x, 250, x, 326, new(90, 66, 70), 4);
        p.Form(Paths.Rect(562, 246, 190, 10), Material.Oak, 4);
        p.Line(576, 250, 576, 640, new(110, 76, 66), 13);
        p.Line(738, 250, 738, 640, new(110, 76, 66), 13);
        p.Form("M568 440L566 372L606 314L700 314C724 314 736 340 742 372L742 440C700 450 610 450 568 440Z",
            DesertThings.Enamel(new(84, 134, 180)), 4, 8);
        using (var pane = Paths.Parse("M590 370L616 330L696 330C710 330 718 350 722 370Z"))
        {
            p.Fill(pane, new(216, 214, 196));
            p.Sink(pane, 3);
        }
        p.Form(Paths.Rect(580, 398, 148, 12), Material.Leather, 4);
        p.Put("canned-food", 630, 400, 32);
        p.Put("canned-food", 606, 400, 26);
    }

    /// <summary>A car seat with a view.</summary>
    private static void Seat(Painter p)
    {
        Shade(p, "M580 764L726 764L800 794L650 794Z", Shadow, 6);
        var leather = Material.Leather.Of(new(186, 74, 62));
        p.Form("M594 636C610 626 700 626 712 636L716 724L590 724Z", leather, 4, 6);
        for (var x = 616; x < 708; x += 22)
            p.Line(x, 638, x, 716, leather.Color.Lit(-0.4f), 3);
        p.Form("M578 712L728 712C738 730 738 756 728 766L578 766C568 754 568 728 578 712Z", leather.Lit(0.12f), 4, 4);
    }

    private static void Coach(Painter p)
    {
        var paint = new SKColor(222, 200, 160);
        Shade(p, "M1020 566L1410 566L1470 606L1040 606Z", Shadow, 5);
        p.Form("M1016 330C1020 304 1040 292 1070 290L1350 290C1384 290 1402 304 1402 330L1402 556L1016 556Z",
            DesertThings.Enamel(paint), 5, 10);
        p.Form(Paths.Rect(1016, 412, 386, 46), DesertThings.Enamel(new(104, 152, 160)), 2);
        for (var i = 0; i < 5; i++)
        {
            var window = Paths.Rect(1036 + i * 74, 318, 60, 78);
            p.Blend(window, new(150, 176, 184), new(84, 100, 120));
            p.Sink(window, 4, 8);
        }
        p.Form(Paths.Rect(1100, 464, 224, 62), DesertThings.Enamel(paint.Lit(0.1f)), 5);
        p.Handle(1212, 508, 40);
        foreach (var x in new[] { 1062f, 1362 })
        {
            p.Ball(x, 560, 28, new(new(70, 56, 64), Grain.Leather));
            p.Ball(x, 560, 13, Material.Steel);
        }
        p.Put(new Prop(LostThings.Suitcase(new(160, 92, 66))), 1130, 292, 44);
        p.Put(new Prop(LostThings.Suitcase(new(96, 120, 118))), 1222, 292, 34);
    }

    private static void Limousine(Painter p, bool isOnBricks)
    {
        Shade(p, "M790 816L1170 816L1240 850L840 850Z", Shadow, 6);
        // The wheel at the back is the one that fits.
        var car = DesertCars.Car(DesertCars.Pink, new(250, 220, 214), hasRear: !isOnBricks);
        p.Put(new Prop(car) { Turn = isOnBricks ? 1.6f : 0 }, 975, 822, 184, Footing.Free);
        if (isOnBricks)
            p.Blocks(Paths.Rect(1052, 792, 68, 36), Material.Brick, 34, 12, 2);
    }

    private static void Shed(Painter p)
    {
        using (var gable = Paths.Parse("M1412 404L1412 360C1500 250 1760 236 1940 250L1940 404Z"))
        {
            p.Shape(gable, new(new(150, 132, 128), Grain.Metal));
            p.Raise(gable, 4);
        }
        Corrugated(p, new SKRect(1420, 372, 1940, 838), new(172, 152, 146), 19);
        Shade(p, "M1420 834L1940 834L1940 900L1500 900Z", Shadow, 6);
        var door = new SKRect(1480, 400, 1680, 800);
        p.Form(door.Shrink(-8, -8), Material.Oak.Lit(-0.1f), 3);
        Corrugated(p, door, new(118, 150, 152), 12);
        p.Form(Paths.Rect(1482, 560, 196, 16), Material.Iron, 3);
        p.Put(new Prop(Padlocks.Heavy(Material.Brass)), 1660, 640, 62, Footing.Hanging);
        p.Ball(1800, 270, 6, Material.Iron);
        HubcapString(p, 1800, 300, 5);
        p.Put("oil-drum", 1770, 880, 124);
        p.Put("wheel", 1868, 900, 110);
    }

    private static void Scarecrow(Painter p)
    {
        var pipe = Material.Steel.Of(new(150, 132, 130));
        p.Line(925, 690, 925, 404, pipe.Color.Lit(-0.3f), 17);
        p.Line(925, 690, 925, 404, pipe.Color, 11);
        p.Line(866, 430, 984, 442, pipe.Color.Lit(-0.3f), 15);
        p.Line(866, 430, 984, 442, pipe.Color.Lit(0.1f), 9);
        p.Form(Paths.Rect(900, 408, 50, 62), new(new(190, 80, 66), Grain.Cloth), 10);
        p.Ball(925, 386, 25, pipe.Lit(0.2f));
        foreach (var x in new[] { 916f, 934 })
            p.Ball(x, 384, 4.4f, new(Tone.Shade, Grain.None));
        p.Form("M872 372C890 356 960 356 980 372C968 382 886 382 872 372ZM898 364C896 330 954 330 952 364Z",
            Material.Leather.Of(new(172, 126, 76)), 3, 4);
    }

    /// <summary>A bonnet on sticks. Something square stays cool below it.</summary>
    private static void Shade(Painter p)
    {
        Shade(p, "M1190 926L1350 926L1400 956L1230 956Z", Shadow, 5);
        foreach (var (x, foot) in new[] { (1196f, 928f), (1346, 928) })
            p.Line(x, 770, x, foot, Material.Oak.Color, 10);
        p.Form("M1170 786C1210 740 1330 740 1374 786C1330 776 1210 776 1170 786Z", DesertThings.Enamel(new(206, 96, 66)), 3, 8);
    }

    private static void HubcapString(Painter p, float x, float y, int count)
    {
        p.Line(x, y - 30, x, y + count * 34, new(90, 70, 76), 3);
        for (var i = 0; i < count; i++)
            DesertThings.Hubcap(p, x, y + 14 + i * 36, 17, Paints[i]);
    }
}
