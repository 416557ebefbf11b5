using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCarWindow()
    {
        drive.Area("suitcase", 440, 552, 154, 74).Says(Line(95));
        drive.Area("patched car", 165, 626, 570, 350).Says(Line(97)).Refuses("Pell_L2_ColdBonnet", Honey);
        drive.Area("bumper and lamps", 165, 770, 110, 176).Says(Line(96)).Refuses("Pell_L2_ColdBonnet", Honey);
        drive.Area("empty car", 390, 650, 260, 240).Says(Line(70));
        var asleep = drive.Area("Grandfather asleep", 390, 650, 145, 240).Says(Line(67));
        var sleeper = drive.Part(DriveRoom.Asleep);
        var biscuit = drive.Part(DriveRoom.Biscuit).Talks().Says(Line(50), Line(98), Line(99), Line(100));
        script.InTheCar = [asleep, sleeper, biscuit];
        TapDecoration(biscuit, ShakeEffect.Shakeposition, HouseSounds.Cloth);
        LooseSequence(biscuit).Drop(-1).Refuses(Refusal(5), StickyKey);
        var window = ZoomShot(0, drive.Area("car door", 390, 650, 145, 240), CarWindow.Ground);
        window.Area("sleeper", 470, 240, 330, 480).Says(Line(67));
        StrokeBiscuit(window);
        window.Collectable(CarKeys, CarWindow.Keys).Taken.Calls(Sound(HouseSounds.MetalClang).Play);
    }

    /// <summary>He shuts his eyes for as long as it is nice.</summary>
    private void StrokeBiscuit(ZoomShot window)
    {
        var awake = window.Part(CarWindow.Biscuit);
        List<Thing> stroked = [.. CarWindow.BiscuitStroked.Select(look => window.Part(look).Hidden())];
        var likes = window.Object.Add<Animator>();
        likes.Clip("likes it", 2.8f).Hide(awake).Walk(stroked, 0, 2.6f, 0.32f).At(2.4f, Sound(DogSounds.HappyBark).Play).Show(awake, 2.6f);
        window.Over(CarWindow.Biscuit).Talks().Says(Line(98), Line(99), Line(100)).Clicked.Calls(likes.Play, "likes it");
    }
}

/// <summary>The car of the drive from near: Grandfather asleep at the wheel. His keys hang in the ignition.</summary>
internal sealed class CarWindow() : CloseUp(SurgeryLight.Dawn)
{
    /// <summary>How large the car is, and how large a centimetre of it.</summary>
    private const float Larger = 4, Centimetre = 5.1f;

    private static readonly Material Lining = SurgeryMaterials.PinkLeather.Lit(-0.72f), Seats = Material.Leather.Lit(-0.1f);

    private static readonly Sculpture Car = With(Dog.Biscuit.Sitting);

    /// <summary>How far his head leans while he is stroked.</summary>
    private static readonly float[] Leans = [14, 21, 26, 20];

    private static readonly CarWindow View = new();
    public static Painting Ground { get; } = View.Background("car-window");
    public static Painting Keys { get; } = View.Part("car-window-keys");
    public static Painting Biscuit { get; } = View.Part("car-window-biscuit");
    public static IReadOnlyList<Painting> BiscuitStroked { get; } = [.. Leans.Select((_, i) => View.Part($"car-window-biscuit-stroked-{i}"))];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(176, 150, 200), new(246, 186, 184), new(255, 222, 180));
            using (var hedge = Paths.Parse("M-20 900L-20 250C120 210 240 260 380 230C560 200 760 270 900 236"
                + "C1040 210 1160 250 1280 220L1280 900Z"))
                p.Foliage(hedge, new(92, 140, 88), 34, new SKColor(250, 196, 196), 0.9f);
            Put(p, Car.Without(1));
        });
        s.Apart("car-window-biscuit", p => Put(p, Car.Only(1)));
        foreach (var (i, lean) in Leans.Index())
            s.Apart($"car-window-biscuit-stroked-{i}", p => Put(p, With(Dog.Biscuit.Stroked(lean)).Only(1)));
        s.Apart("car-window-keys", p => p.Put(Items.CarKeys, 404, 712, 124, Footing.Hanging));
    }

    private static void Put(Painter p, Sculpture car) => p.PutAt(car, 570, 430 + 48 * Larger * Centimetre, Centimetre, Footing.Free);

    /// <summary>0 is Grandfather, 1 the dog.</summary>
    private static Sculpture With(Sculpture dog) => new Sculpture(c =>
    {
        using var size = c.At(0, 0, 0, scale: Larger);
        MachineParts.Seat(c, ParkedCar.AsleepOnHisArms, 0, -24, 7, 0.36f);
        using (c.At(-26.6f, -29, 9, 22, scale: 0.4f))
            c.Put(dog);
        c.Put(Machines.RedCarWith(c =>
        {
            c.Block(Seats, new(-11.6f, -35, 7), new(4, 30, 17), 2);
            c.Block(Seats, new(-11.8f, -52, 7), new(3.4f, 6, 9), 1.6f);
            c.Block(Material.Walnut, new(14, -35, 2), new(9, 10, 26), 2);
            c.Rod(Material.Brass, 1.4f, 1.4f, 0, new(9.6f, -36.4f, 8), new(8.8f, -36.4f, 8));
            c.Block(Lining, new(-8, -35, -15), new(50, 16, 2), 1);
            c.Block(Lining, new(-8, -26, 0), new(50, 4, 32), 1);
            c.Block(SurgeryMaterials.Chrome, new(-9, -32, 24), new(10, 2.2f, 2.8f), 0.5f);         // so near, the door has a real handle
            foreach (var side in new[] { -1, 1 })
                c.Block(SurgeryMaterials.Chrome, new(-9 + side * 4.4f, -32, 23.2f), new(1.6f, 2.7f, 2.4f), 0.5f);
        }, isOpen: true));
    }).Seen(-14, 5).Mirrored();
}
