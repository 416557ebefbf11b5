using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCarFlap()
    {
        garage.Area("searched car", 634, 516, 516, 324).Says(Line(81));
        var car = ZoomShot(13, garage.Area("car", 634, 516, 516, 324), CarFlap.Ground);
        var steps = StepsIn(7, car);
        var socket = car.Part(CarFlap.Socket);
        var cable = car.Part(CarFlap.Cable).Hidden();
        car.Part(CarFlap.Switch);
        var empty = car.Over(CarFlap.Switch).Says(Line(15));
        var switchOn = car.Over(CarFlap.Switch).Hidden();
        var (up, lit) = (car.Part(CarFlap.SwitchOn).Hidden(), car.Part(CarFlap.Panel).Hidden());
        var panel = car.Area("lamps", 90, 60, 580, 396).Hidden();
        car.Area("locked car", 770, 0, 490, 800).Says(Line(58));
        var open = car.Part(CarFlap.OpenDoor).Hidden();
        carSeat = car.Area("car seat", 770, 0, 490, 800).Hidden();
        steps.Drop(Cable, CarFlap.Socket).Says(Line(15)).Refuses(Refusal(4), Battery).Sounds(HouseSounds.LockNotch)
            .Plays(0.7f, clip => clip.Vanish(socket, 0.2f).Appear(cable)).Hides(empty).Shows(switchOn);
        steps.Click(switchOn).Sounds(HouseSounds.LampOn).Plays(0.9f, clip => clip.Appear(up, 0.05f).Appear(lit, 0.2f))
            .Hides(switchOn).Shows(panel);
        steps.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.8f, clip => clip.Appear(open).At(0.2f, Sound(HouseSounds.DoorOpen).Play)).Shows(carSeat);

        lamps = Puzzle(1, panel, DrawerLock.Ground, new BatteryLamps())
            .Tips("Pell_L2_Hint_Lamps", "Pell_L2_Hint_Lamps_2", TipPages.LampsFree, TipPages.LampsPaid);
        lamps.Manager.HintUniqueID = 62;
        lamps.Solved.Calls(script.Puzzle1Completed);
        script.puzzle1objectsToDeactivate = [panel];
        (script.hiddenButton, script.carZoomButton) = (carSeat.Object, car.Trigger.Object);
        SearchTheCar();
        Gift(Roll);
        Gift(Bandages);
    }
}

/// <summary>The side of Oriska's round car: the flap of its battery, seven lamps above it, and the door.</summary>
internal sealed class CarFlap() : CloseUp(SurgeryLight.Garage)
{
    private const string Door = "M760 -20L760 720C760 770 800 800 850 800L1280 800L1280 -20Z";

    private static readonly Material Paint = new(new(136, 204, 178), Grain.None, Gloss: 0.14f);
    private static readonly SKRect Lamps = new(90, 60, 670, 456);

    private static readonly CarFlap View = new();
    public static Painting Ground { get; } = View.Background("car-flap");
    public static Painting Socket { get; } = View.Part("car-flap-socket");
    public static Painting Cable { get; } = View.Part("car-flap-cable");
    public static Painting Switch { get; } = View.Part("car-flap-switch");
    public static Painting SwitchOn { get; } = View.Part("car-flap-switch-on");
    public static Painting Panel { get; } = View.Part("car-flap-panel");
    public static Painting OpenDoor { get; } = View.Part("car-flap-open-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Paint, depth: 0.8f);
            p.Form(new SKRect(-20, 806, 1280, 836), SurgeryMaterials.Chrome, 6);
            using (var door = Paths.Parse(Door))
            {
                p.Line(door, Tone.Shade.Fade(0.75f), 10);
                p.Raise(door, 5, 0.6f);
            }
            using (var glass = Paths.Parse("M830 -20L830 200C830 230 850 250 880 250L1280 250L1280 -20Z"))
            {
                p.Blend(glass, new SKPoint(830, 0), new SKPoint(1280, 250), new(64, 86, 112),
                    new(190, 176, 184), new(60, 76, 106));
                p.Line(glass, SurgeryMaterials.Chrome.Color, 16);
            }
            p.Plate(new SKRect(830, 380, 1030, 424), SurgeryMaterials.Chrome, 22, 5);
            p.Plate(Lamps.Shrink(-14), SurgeryMaterials.Chrome, 40, 6);
            p.Fill(Lamps, new(44, 50, 78), 28);
            p.Hollow(Lamps, 30, 28);
            for (var i = 0; i < 7; i++)
                using (var lamp = Paths.Circle(Lamp(i).X, Lamp(i).Y, 30))
                    p.Form(lamp, new Material(new(96, 104, 128), Grain.None, Gloss: 0.4f), 4, 4);
            p.Plate(new SKRect(200, 510, 560, 790), Paint.Lit(0.05f), 30, 6);
        });
        s.Apart("car-flap-socket", p =>
        {
            using (var ring = Paths.Circle(310, 650, 84))
                p.Form(ring, SurgeryMaterials.Chrome, 6, 6);
            using (var hole = Paths.Circle(310, 650, 62))
            {
                p.Fill(hole, Tone.Shade.Lit(0.12f));
                p.Sink(hole, 6);
            }
            foreach (var (x, y) in new[] { (-22f, -14f), (22, -14), (0, 24) })
                p.Rivet(310 + x, 650 + y, 10, Material.Brass);
        });
        s.Apart("car-flap-cable", p =>
        {
            p.Strand("M300 880C330 800 240 760 310 660", new(72, 76, 90), 40);
            p.Form(new SKRect(250, 590, 370, 720), SurgeryMaterials.MintEnamel.Lit(-0.1f), 34);
            p.Engrave("game-icons:power-lightning", 310, 652, 74, new(255, 244, 210), depth: 0);
        });
        s.Apart("car-flap-switch", p => Lever(p, 646));
        s.Apart("car-flap-switch-on", p => Lever(p, 602));
        s.Apart("car-flap-panel", p =>
        {
            for (var i = 0; i < 7; i++)
            {
                var (x, y) = (Lamp(i).X, Lamp(i).Y);
                using var lamp = Paths.Circle(x, y, 30);
                p.Form(lamp, new Material(BatteryLampsPaintings.Colours[i % 3], Grain.None, Gloss: 0.5f), 4);
                p.Shining(lamp, 0.9f);
                p.Later(q => q.Glow(x, y, 66, BatteryLampsPaintings.Colours[i % 3], 0.6f));
            }
        });
        s.Apart("car-flap-open-door", p =>
        {
            using var opening = Paths.Parse(Door);
            p.Blend(opening, new SKPoint(760, 0), new SKPoint(1280, 800), new(90, 74, 96), new(150, 116, 120), new(70, 60, 84));
            using (p.Inside(opening))
            {
                p.Form("M900 860L870 330C864 250 1120 240 1130 330L1180 860Z", SurgeryMaterials.PinkLeather, 8,
                    14, upright: true);
                for (var i = 1; i < 4; i++)
                    p.Line(874 + i * 64, 300, 890 + i * 70, 640, Tone.Shade.Fade(0.3f), 5);
                p.Form("M860 690C980 650 1120 650 1260 690L1280 880L840 880Z", SurgeryMaterials.PinkLeather.Lit(0.08f), 8, 10);
                p.Put(Finds.Handbag, 1000, 712, 170);
                p.Put(Finds.Scarf, 1160, 730, 150, Footing.Lying);
            }
            p.Hollow(opening, 40);
            p.Line(opening, SurgeryMaterials.Chrome.Color, 8);
            p.Later(q => q.Glow(1010, 500, 360, new(255, 206, 160), 0.3f));
        });
    }

    private static void Lever(Painter p, float top)
    {
        p.Plate(new SKRect(430, 570, 520, 730), SurgeryMaterials.Cream, 16, 5);
        p.Fill(new SKRect(462, 596, 488, 704), Tone.Shade, 10);
        p.Form(new SKRect(452, top, 498, top + 50), SurgeryMaterials.PinkEnamel, 12);
    }

    private static SKPoint Lamp(int number) =>
        new(Lamps.MidX - 216 * MathF.Cos(number * MathF.PI / 6), Lamps.Bottom - 70 - 236 * MathF.Sin(number * MathF.PI / 6));
}
