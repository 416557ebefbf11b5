using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        var cloth = curtain.Part(CurtainView.Cloth);
        aside.Click(cloth).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(cloth)).Shows(stool);
    }
}

/// <summary>A curtain with yellow feet.</summary>
internal sealed class CurtainView() : CloseUp(PensionLight.Breakfast)
{
    private static readonly CurtainView View = new();
    public static Painting Ground { get; } = View.Background("curtain-view");
    public static Painting Stool { get; } = View.Part("curtain-stool");
    public static Painting Cloth { get; } = View.Part("curtain-cloth");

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
        s.Apart("curtain-cloth",
            p => p.Drape("M250 -40L1090 -40C1110 250 1060 500 1100 730C960 756 880 716 720 744"
                + "C560 716 420 756 246 730C290 500 230 250 250 -40Z",
                Material.Velvet.Of(new(226, 164, 66)), 40,
            "M380 -40C410 250 360 500 390 730", "M540 -40C560 250 520 500 550 730", "M710 -40C730 250 680 500 716 730",
            "M870 -40C890 250 850 500 880 730", "M1000 -40C1020 250 980 500 1010 730"));
    }
}
