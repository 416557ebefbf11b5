using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Bed()
    {
        ward.Area("made bed", 846, 506, 210, 240).Says(Line(27));
        var bed = ZoomShot(15, ward.Area("small bed", 846, 506, 210, 240), SmallBed.Ground);
        bed.Greets(Line(27));
        var lift = StepsIn(15, bed);
        var key = bed.Collectable(WindingKey, SmallBed.BedKey).Hidden();
        var pillow = bed.Part(SmallBed.BedPillow);
        lift.Click(pillow).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(key, until: 0.1f)
                .Shift(pillow, 0, 300, 0, 0.6f).Vanish(pillow, 0.3f));
    }
}

/// <summary>The only bed. Somebody ironed the pillow.</summary>
internal sealed class SmallBed() : CloseUp(ClinicLight.Ward)
{
    private static readonly SmallBed View = new();
    public static Painting Ground { get; } = View.Background("small-bed");
    public static Painting BedKey { get; } = View.Part("bed-key");
    public static Painting BedPillow { get; } = View.Part("bed-pillow");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Linen.Of(new(220, 230, 236)));
            using (var crease = Paths.Parse("M120 120C400 160 800 140 1160 200M90 420C420 460 760 430 1180 480"))
                p.SoftLine(crease, new SKColor(120, 140, 170).Fade(0.3f), 20, 9);
            p.Form(new SKRect(-20, -60, 1280, 70), ClinicLight.Enamelled(new(226, 234, 240)), 26);
            p.Drape("M-20 610C300 590 900 590 1280 620L1280 880L-20 880Z", Material.Linen.Of(new(128, 178, 190)), 26,
                "M240 620C250 700 230 800 240 870", "M760 620C740 700 770 800 750 870");
            for (var i = 0; i < 3; i++)
                p.Line(0, 690 + i * 64, 1260, 694 + i * 64, new SKColor(226, 238, 240).Fade(0.7f), 18);
        });
        s.Apart("bed-key", p => p.Put(ClinicItems.WindingKey with { Turn = 64 }, 630, 480, 190, Footing.Lying));
        s.Apart("bed-pillow", p =>
        {
            p.Drape("M230 150C420 120 840 120 1030 150C1060 260 1060 420 1030 540C840 580 420 580 230 540"
                + "C200 420 200 260 230 150Z",
                Material.Linen.Of(new(250, 250, 246)), 34, "M290 190C330 260 330 420 290 500",
                "M970 190C930 260 930 420 970 500");
            p.Swallow(630, 350, 110, new(130, 160, 190), 2);
        });
    }
}
