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
        window.Area("sleeper", 480, 120, 360, 480).Says(Line(67));
        window.Collectable(CarKeys, CarWindow.Keys).Taken.Calls(Sound(HouseSounds.MetalClang).Play);
    }
}

/// <summary>Grandfather asleep at the wheel. His keys hang in the ignition.</summary>
internal sealed class CarWindow() : CloseUp(SurgeryLight.Dawn)
{
    private const string Glass = "M250 600L330 250C350 190 400 150 480 146L1110 132L1110 600Z";

    private static readonly Material Paint = new(new(158, 48, 42), Grain.None, Gloss: 0.16f);

    private static readonly CarWindow View = new();
    public static Painting Ground { get; } = View.Background("car-window");
    public static Painting Keys { get; } = View.Part("car-window-keys");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Paint, depth: 0.6f);
            using var glass = Paths.Parse(Glass);
            p.Line(glass, Tone.Shade.Fade(0.8f), 46);
            p.Line(glass, SurgeryMaterials.Chrome.Color, 26);
            p.Line(glass, SKColors.White.Fade(0.5f), 6);
            p.Blend(glass, new SKPoint(260, 160), new SKPoint(1110, 600), new(255, 232, 186),
                new(250, 186, 146), new(196, 132, 150));
            p.Shining(glass, 0.35f);
            using (p.Inside(glass))
                Inside(p);
            p.Hollow(glass, 26, 0.7f);
            using (var shine = Paths.Polygon(new(860, 120), new(960, 120), new(800, 620), new(700, 620)))
            using (p.Inside(glass))
                p.Fill(shine, SKColors.White.Fade(0.14f));
            Door(p);
        });
        s.Apart("car-window-keys", p => p.Put(Items.CarKeys, 500, 640, 180, Footing.Hanging));
    }

    private static void Inside(Painter p)
    {
        p.Form("M880 640L900 250C910 200 1000 190 1040 230L1090 640Z", Material.Leather.Lit(-0.2f), 6, 10, upright: true);
        p.PutAt(ParkedCar.Sleeper.Seen(-52, 3), 740, 1480, 9, Footing.Free);
        using var wheel = Paths.Oval(new SKRect(330, 380, 450, 680));
        p.Line(wheel, Tone.Shade, 30);
        p.Line(wheel, Material.Walnut.Color.Lit(0.2f), 20);
        p.Form("M250 560C420 520 560 500 600 530L620 640L240 640Z", Material.Walnut.Lit(-0.1f), 5, 8);
    }

    private static void Door(Painter p)
    {
        p.Form(new SKRect(-20, 620, 1280, 640), SurgeryMaterials.Chrome, 5);
        p.Form(new SKRect(-20, 780, 1280, 800), SurgeryMaterials.Chrome, 5);
        using (var seam = Paths.Parse("M1150 -10L1150 870"))
            p.Line(seam, Tone.Shade.Fade(0.75f), 7);
        p.Plate(new SKRect(850, 690, 1070, 734), SurgeryMaterials.Chrome, 22, 5);
        p.Keyhole(1104, 712, 22, SurgeryMaterials.Chrome);
    }
}
