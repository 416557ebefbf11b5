using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCurtain(Place room)
    {
        var curtain = ZoomShot(14, room.Area("curtain with feet", 1430, 130, 186, 640), CurtainView.Ground);
        curtain.Area("broom", 130, 330, 330, 480).Says("Pell_L10_WholeBroom");
        var aside = StepsIn(41, curtain);
        var stool = curtain.Collectable(StepStool, CurtainView.Stool).Hides(feet);
        var frame = curtain.Framed("curtain rail");
        var gathered = frame.Part(CurtainView.Gathered).Says("Pell_L10_Curtain").Hidden();
        var cloth = frame.Part(CurtainView.Cloth);
        aside.Click(cloth).Sounds(HouseSounds.Cloth)
            .Plays(1.1f, clip => clip.Show(stool).Shift(cloth, 820, 0, 0, 1, Ease.InOutSine).Show(gathered, 1)).Hides(cloth)
            .Shows(stool, gathered);
    }
}

/// <summary>A curtain with yellow feet.</summary>
internal sealed class CurtainView() : CloseUp(PensionLight.Breakfast)
{
    private static readonly CurtainView View = new();
    public static Painting Ground { get; } = View.Background("curtain-view");
    public static Painting Stool { get; } = View.Part("curtain-stool");
    public static Painting Cloth { get; } = View.Part("curtain-cloth");
    public static Painting Gathered { get; } = View.Part("curtain-gathered");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, Width, 720), Material.Plaster.Of(new(214, 176, 96)), depth: 0.4f);
            p.Blocks(new SKRect(0, 710, Width, 900), Material.Tile.Of(new(250, 212, 120)), 210, 150, shift: 0);
            p.Hollow(Whole, 120, strength: 0.6f);
            p.Put(Finds.Broom, 290, 800, 560);
        });
        s.Apart("curtain-stool", p => p.Put(PensionThings.StepStool, 680, 800, 480));
        s.Apart("curtain-gathered", p => p.Drape("M1070 -40L1300 -40L1300 736C1230 750 1150 718 1076 734C1100 500 1056 250 1070 -40Z",
            Material.Velvet.Of(new(226, 164, 66)), 26, "M1120 -40C1134 250 1110 500 1126 730", "M1176 -40C1190 250 1166 500 1182 730",
            "M1232 -40C1246 250 1222 500 1238 730"));
        s.Apart("curtain-cloth",
            p => p.Drape("M250 -40L1090 -40C1110 250 1060 500 1100 730C960 756 880 716 720 744"
                + "C560 716 420 756 246 730C290 500 230 250 250 -40Z",
                Material.Velvet.Of(new(226, 164, 66)), 40,
            "M380 -40C410 250 360 500 390 730", "M540 -40C560 250 520 500 550 730", "M710 -40C730 250 680 500 716 730",
            "M870 -40C890 250 850 500 880 730", "M1000 -40C1020 250 980 500 1010 730"));
    }
}
