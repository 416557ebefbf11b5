using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCarWindow()
    {
        drive.Area("empty car", 390, 650, 260, 240).Says(Line(70));
        var asleep = drive.Area("Grandfather asleep", 390, 650, 145, 240).Says(Line(67));
        var sleeper = drive.Part(DriveRoom.Asleep);
        var biscuit = drive.Part(DriveRoom.Biscuit).Talks().Says(Line(50));
        script.InTheCar = [asleep, sleeper, biscuit];
        TapDecoration(biscuit, ShakeEffect.Shakeposition, HouseSounds.Cloth);
        LooseSequence(biscuit).Drop(-1).Refuses(Refusal(5), StickyKey);
        var window = ZoomShot(0, drive.Area("car door", 390, 650, 145, 240), CarWindow.Ground);
        window.Area("sleeper", 470, 240, 330, 480).Says(Line(67));
        window.Collectable(CarKeys, CarWindow.Keys).Taken.Calls(Sound(HouseSounds.MetalClang).Play);
    }
}

/// <summary>The car of the drive from near: Grandfather asleep at the wheel. His keys hang in the ignition.</summary>
internal sealed class CarWindow() : CloseUp(SurgeryLight.Dawn)
{
    /// <summary>How large the car is, and how large a centimetre of it.</summary>
    private const float Larger = 4, Centimetre = 5.1f;

    private static readonly Material Lining = SurgeryMaterials.PinkLeather.Lit(-0.72f), Seats = Material.Leather.Lit(-0.1f);

    private static readonly Sculpture Car = new Sculpture(c =>
    {
        using (c.At(0, 0, 0, scale: Larger))
            c.Put(Machines.RedCarWith(c =>
            {
                MachineParts.Seat(c, ParkedCar.AsleepOnHisArms, 0, -24, 7, 0.36f);
                using (c.At(-26.6f, -29, 9, 22, scale: 0.4f))
                    c.Put(Dog.Biscuit.Sitting);
                c.Block(Seats, new(-11.6f, -35, 7), new(4, 30, 17), 2);
                c.Block(Seats, new(-11.8f, -52, 7), new(3.4f, 6, 9), 1.6f);
                c.Block(Material.Walnut, new(14, -35, 2), new(9, 10, 26), 2);
                c.Rod(Material.Brass, 1.4f, 1.4f, 0, new(9.6f, -36.4f, 8), new(8.8f, -36.4f, 8));
                c.Block(Lining, new(-8, -35, -15), new(50, 16, 2), 1);
                c.Block(Lining, new(-8, -26, 0), new(50, 4, 32), 1);
            }, isOpen: true));
    }).Seen(-14, 5).Mirrored();

    private static readonly CarWindow View = new();
    public static Painting Ground { get; } = View.Background("car-window");
    public static Painting Keys { get; } = View.Part("car-window-keys");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blend(Whole, new(176, 150, 200), new(246, 186, 184), new(255, 222, 180));
            using (var hedge = Paths.Parse("M-20 900L-20 250C120 210 240 260 380 230C560 200 760 270 900 236"
                + "C1040 210 1160 250 1280 220L1280 900Z"))
                p.Foliage(hedge, new(92, 140, 88), 34, new SKColor(250, 196, 196), 0.9f);
            p.PutAt(Car, 570, 430 + 48 * Larger * Centimetre, Centimetre, Footing.Free);
        });
        s.Apart("car-window-keys", p => p.Put(Items.CarKeys, 404, 712, 124, Footing.Hanging));
    }
}
