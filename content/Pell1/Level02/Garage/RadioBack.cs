using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtRadio()
    {
        var radio = ZoomShot(20, garage.Area("radio", 430, 320, 118, 86), RadioBack.Ground);
        var steps = StepsIn(14, radio);
        var (upper, lower) =
            (radio.Collectable(Battery, RadioBack.Battery1).Hidden(), radio.Collectable(Battery, RadioBack.Battery2).Hidden());
        var lid = radio.Part(RadioBack.Lid);
        var opens = steps.Click(lid).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.6f, clip => clip.Show(upper).Show(lower).Vanish(lid));
        opens.Completed.Says(Line(22));
    }
}

/// <summary>The back of the kitchen radio, with a lid over its batteries.</summary>
internal sealed class RadioBack() : CloseUp(SurgeryLight.Garage)
{
    private static readonly SKRect Case = new(150, 150, 1110, 800), Hatch = new(330, 400, 930, 700);

    private static readonly RadioBack View = new();
    public static Painting Ground { get; } = View.Background("radio-back");
    public static Painting Battery1 { get; } = View.Part("radio-back-battery-1");
    public static Painting Battery2 { get; } = View.Part("radio-back-battery-2");
    public static Painting Lid { get; } = View.Part("radio-back-lid");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.6f);
            p.Form(new SKRect(-20, 790, 1280, 900), SurgeryMaterials.CreamEnamel.Lit(-0.06f), 8);
            using (var handle = Paths.Parse("M330 160C330 10 930 10 930 160"))
            {
                p.Line(handle, Tone.Shade.Fade(0.7f), 44);
                p.Line(handle, SurgeryMaterials.Chrome.Color, 32);
            }
            p.Plate(Case, SurgeryMaterials.MintEnamel, 90, 10);
            for (var i = 0; i < 9; i++)
                p.Fill(Paths.Rect(330 + i * 70, 220, 34, 120), Tone.Shade.Lit(0.1f), 17);
            p.Fill(Hatch, new(56, 62, 84), 20);
            p.Hollow(Hatch, 44, 20);
            p.Sink(Hatch, 7, 20);
            foreach (var y in new[] { 480f, 620 })
                for (var i = 0; i < 4; i++)
                    using (var spring = Paths.Oval(new SKRect(358 + i * 9, y - 30, 380 + i * 9, y + 30)))
                        p.Line(spring, Material.Steel.Color.Lit(0.2f), 5);
            p.Strand("M1110 700C1200 720 1180 800 1280 810", new(70, 66, 84), 18);
        });
        s.Apart("radio-back-battery-1", p => p.Put(Items.Battery with { Turn = 90 }, 650, 620, 280, Footing.Lying));
        s.Apart("radio-back-battery-2", p => p.Put(Items.Battery with { Turn = 90 }, 650, 762, 280, Footing.Lying));
        s.Apart("radio-back-lid", p =>
        {
            var lid = Hatch.Shrink(-12);
            p.Plate(lid, SurgeryMaterials.MintEnamel.Lit(0.08f), 26, 8);
            for (var y = 440; y < 690; y += 34)
                p.Line(lid.Left + 40, y, lid.Right - 160, y, Tone.Shade.Fade(0.22f), 6);
            p.Engrave("game-icons:battery-pack", lid.Right - 90, lid.MidY, 96, SurgeryMaterials.MintEnamel.Color.Lit(-0.5f));
            p.Form(new SKRect(590, 690, 670, 722), SurgeryMaterials.Chrome, 10);
        });
    }
}
