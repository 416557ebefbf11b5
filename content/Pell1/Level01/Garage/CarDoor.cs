using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtCar()
    {
        var car = ZoomShot(36, garage.Area("car", 590, 530, 850, 280).Hidden(), CarDoor.Ground);
        dawn =
        [
            garage.Part(GarageRoom.FirstLight).Hidden(), car.Part(CarDoor.Dawn).Hidden(),
            garage.Part(GarageRoom.Grandfather).Talks().Says("Pell_L1_Inter_51").Hidden(),
        ];
        var cloth = garage.Part(GarageRoom.CarCloth);
        StepsOn(26, cloth).Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Shift(cloth, -260, -60)
                .Vanish(cloth, 0.3f)).Shows(car);

        var ignition = StepsIn(29, car).Drop(CarKey, CarDoor.Key).Says("Pell_L1_Inter_26").Sounds(HouseSounds.KeyInLock);
        var key = car.Part(CarDoor.Key).Hidden();
        ignition.Plays(1, clip => clip.Appear(key, until: 0.3f)).ThenCloses(0).Started.Calls(script.ShowTaskFourCompleted);
    }
}

/// <summary>The door of the old car, with the sky in its window and the lock below the handle.</summary>
internal sealed class CarDoor() : CloseUp(HouseLight.Garage)
{
    private static readonly Material Chrome = Material.Steel.Lit(0.2f) with { Gloss = 0.9f };
    private static readonly SKColor Red = new(168, 56, 46);
    private static readonly SKPoint Lock = new(520, 640);

    private static readonly CarDoor View = new();
    public static Painting Ground { get; } = View.Background("car-door");
    /// <summary>Its window when the morning comes.</summary>
    public static Painting Dawn { get; } = View.Part("car-door-dawn");
    /// <summary>The key in the lock.</summary>
    public static Painting Key { get; } = View.Part("car-door-key");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, Red.Lit(0.1f), Red.Lit(0.3f), Red, Red.Lit(-0.4f), Red.Lit(-0.6f));
            Window(p, new(30, 40, 78), new(96, 118, 176), new(40, 52, 92), new(22, 28, 56));
            foreach (var x in new[] { 330f, 1200 })
                using (var seam = Paths.Parse($"M{x} 330C{x - 10} 520 {x - 4} 700 {x + 20} 900"))
                {
                    p.Line(seam, Tone.Shade.Fade(0.85f), 11);
                    using (p.At(8, 0))
                        p.Line(seam, Red.Lit(0.5f).Fade(0.6f), 3);
                }
            p.Form(new SKRect(-20, 470, 1280, 496), Chrome, 12);
            Handle(p);
            p.Keyhole(Lock.X, Lock.Y, 44, Chrome);
            p.Dust(new SKRect(-20, 330, 1280, 470), 0.16f);
            using var shine = Paths.Parse("M360 720C600 690 900 700 1180 740");
            p.SoftLine(shine, new SKColor(190, 206, 255).Fade(0.22f), 30, 16);
        });
        s.Apart("car-door-dawn", p => Window(p, new(92, 104, 168), new(176, 128, 150), new(232, 158, 132), new(255, 196, 130)));
        s.Apart("car-door-key", p =>
        {
            // It is in as far as it goes: only its bow and the tag are seen.
            p.Form(new SKRect(Lock.X - 9, Lock.Y - 4, Lock.X + 9, Lock.Y + 34), Chrome, 4, upright: true);
            using (var bow = Paths.Circle(Lock.X, Lock.Y + 66, 42))
                p.Form(bow, Chrome, 4, 10);
            using (var hole = Paths.Circle(Lock.X, Lock.Y + 84, 10))
                p.Fill(hole, Tone.Shade);
            p.Strand($"M{Lock.X} {Lock.Y + 84}"
                + $"C{Lock.X + 30} {Lock.Y + 110} {Lock.X + 10} {Lock.Y + 130} {Lock.X + 4} {Lock.Y + 120}",
                Material.Steel.Color, 6);
            using var place = p.At(Lock.X + 8, Lock.Y + 122, 78);
            p.Form("M-6 -4L14 -24L74 -24C82 -24 82 24 74 24L14 24Z", Material.Leather, 3, 8);
            p.Engrave("game-icons:city-car", 48, 0, 38, Material.Brass.Color, -78, 1);
        });
    }

    /// <param name="sky">From the upper left to the lower right. The moon stands in the one of the night.</param>
    private static void Window(Painter p, params SKColor[] sky)
    {
        using var glass = Paths.Parse("M-40 -60L1300 -60L1300 300C900 330 400 330 -40 300Z");
        p.Blend(glass, new SKPoint(200, -40), new SKPoint(900, 330), sky);
        var isNight = sky[^1].Red < 128;
        using (p.Inside(glass))
        {
            if (isNight)
                p.Moon(840, 110, 52, new(176, 194, 255));
            p.Firs(-40, 1300, 330, 170, isNight ? new(20, 26, 56) : new(66, 46, 84), p.Dice(Whole));
            using var reflection = Paths.Polygon(new(160, -60), new(420, -60), new(220, 340), new(-40, 340));
            p.SoftFill(reflection, SKColors.White.Fade(0.1f), 12);
        }
        p.Shining(glass, 0.5f);
        using var frame = Paths.Parse("M-40 300C400 330 900 330 1300 300");
        p.Line(frame, Tone.Shade, 34);
        p.Line(frame, Chrome.Color.Lit(0.1f), 20);
        using (p.At(0, -5))
            p.Line(frame, SKColors.White.Fade(0.6f), 4);
    }

    private static void Handle(Painter p)
    {
        using (var bed = Paths.Oval(new SKRect(392, 534, 760, 600)))
        {
            p.Fill(bed, Red.Lit(-0.5f));
            p.Hollow(bed, 14);
        }
        p.Form("M400 560C400 536 430 532 470 534L700 540C740 542 752 556 748 570C742 584 720 586 690 584L470 586"
            + "C430 588 402 584 400 560Z",
            Chrome, 5, 12);
        p.Knob(430, 560, 15, Chrome);
    }
}
