using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCarBoot()
    {
        var boot = ZoomShot(1, drive.Area("boot", 650, 680, 100, 180), CarBoot.Ground);
        var steps = StepsIn(0, boot);
        var stick = boot.Collectable(Stick, CarBoot.Stick).Hidden();
        stick.Taken.Says(Line(54));
        var lid = boot.Shutter(CarBoot.Lid);
        var keyhole = boot.Part(CarBoot.Lock);
        steps.Drop(CarKeys, CarBoot.Lock).Says(Line(1)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.4f, clip => clip.Show(stick).Vanish(keyhole, 0.5f, 0.7f).Raise(lid, 0.6f)
                .At(0.6f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(lid);
    }
}

/// <summary>The boot of the old car. Under its lid lie a rug and a stick.</summary>
internal sealed class CarBoot() : CloseUp(SurgeryLight.Dawn)
{
    private static readonly Material Paint = new(new(158, 48, 42), Grain.None, Gloss: 0.18f);
    private static readonly SKRect Opening = new(150, 120, 1110, 560);

    private static readonly CarBoot View = new();
    public static Painting Ground { get; } = View.Background("car-boot");
    public static Painting Stick { get; } = View.Part("car-boot-stick");
    public static Painting Lid { get; } = View.Part("car-boot-lid");
    public static Painting Lock { get; } = View.Part("car-boot-lock");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Paint);
            p.Blend(new SKRect(0, 0, Width, 90), new(250, 196, 190), new(222, 160, 176));
            p.Shape(new SKRect(0, 66, Width, Height), Paint, 60);
            p.Fill(Opening.Shrink(-14), Tone.Shade, 44);
            p.Shape(Opening, new Material(new(92, 66, 78), Grain.Cloth), 34);
            p.Hollow(Opening, 60, 34);
            using (var inside = Paths.Box(Opening, 34))
            using (p.Inside(inside))
                p.Drape("M150 420C300 330 460 380 640 350C820 320 980 390 1110 350L1110 600L150 600Z",
                    Material.Linen.Of(new(84, 120, 132)), 30, "M320 380C360 440 330 500 380 560",
                    "M620 360C600 440 660 500 630 570", "M900 370C930 430 890 500 940 560");
            Bumper(p);
        });
        s.Apart("car-boot-stick", p => p.Put(Items.Stick with { Turn = 76 }, 620, 760, 800, Footing.Hanging));
        s.Apart("car-boot-lid", p =>
        {
            using var lid = Paths.Parse("M140 140C140 110 160 100 190 100L1070 100C1100 100 1120 110 1120 140L1126 520"
                + "C1126 560 1100 580 1070 580L190 580C160 580 134 560 134 520Z");
            p.Form(lid, Paint.Lit(0.08f), 9, 10);
            using (var ridge = Paths.Parse("M630 112L630 430"))
            {
                p.SoftLine(ridge, SKColors.White.Fade(0.35f), 16, 6);
                p.Line(ridge, SurgeryMaterials.Chrome.Color, 8);
            }
            p.Plate(new SKRect(500, 452, 760, 552), SurgeryMaterials.Chrome, 40, 6);
        });
        s.Apart("car-boot-lock", p => p.Keyhole(630, 502, 34, SurgeryMaterials.Chrome));
    }

    private static void Bumper(Painter p)
    {
        p.Plate(new SKRect(470, 606, 790, 690), new Material(new(244, 238, 222), Grain.None), 12, 5);
        p.Text("A. H.", 630, 668, 54, new(60, 50, 70));
        foreach (var x in new[] { 96f, 1164 })
            using (var lamp = Paths.Oval(new SKRect(x - 54, 560, x + 54, 700)))
            {
                p.Form(lamp, SurgeryMaterials.Chrome, 6, 8);
                using var glass = Paths.Oval(new SKRect(x - 38, 578, x + 38, 682));
                p.Form(glass, new Material(new(206, 44, 40), Grain.None, Gloss: 0.5f), 4);
            }
        p.Form(new SKRect(20, 744, 1240, 824), SurgeryMaterials.Chrome, 36);
    }
}
