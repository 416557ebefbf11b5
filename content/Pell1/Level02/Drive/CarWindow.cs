using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        window.Area("sleeper", 570, 120, 460, 600).Says(Line(67));
        window.Collectable(CarKeys, CarWindow.Keys).Taken.Calls(Sound(HouseSounds.MetalClang).Play);
    }
}

/// <summary>The car of the drive from near: Grandfather asleep at the wheel. His keys hang in the ignition.</summary>
internal sealed class CarWindow() : CloseUp(SurgeryLight.Dawn)
{
    /// <summary>How large the car is, and how large a centimetre of it.</summary>
    private const float Larger = 4, Centimetre = 6.2f;

    private static readonly Sculpture Car = new Sculpture(c =>
    {
        using (c.At(0, 0, 0, scale: Larger))
            c.Put(ParkedCar.Car);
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
            p.PutAt(Car, 690, 430 + 46 * Larger * Centimetre, Centimetre, Footing.Free);
        });
        s.Apart("car-window-keys", p => p.Put(Items.CarKeys, 476, 716, 130, Footing.Hanging));
    }
}
