using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBroomCupboard()
    {
        var closet = ZoomShot(25, stairs.Area("broom cupboard", 1338, 296, 126, 420), BroomCupboard.Ground);
        closet.Area("soap and sponge", 230, 480, 230, 230).Says("Pell_L10_Soap");
        var move = StepsIn(24, closet);
        var behind = closet.Part(BroomCupboard.Stick);
        var stick = closet.Collectable(Broomstick, BroomCupboard.Stick).Hidden();
        var bucket = closet.Framed("cupboard").Part(BroomCupboard.Bucket).AlsoTouchedAt(SKRectI.Create(690, 12, 150, 310));
        move.Click(bucket).Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Show(stick).Hide(behind)
                .Shift(bucket, 820, -60, until: 0.6f, ease: Ease.InQuad))
            .Hides(bucket);
    }
}

/// <summary>A bucket stands before a broomstick.</summary>
internal sealed class BroomCupboard() : CloseUp(PensionLight.Stairs)
{
    private static readonly BroomCupboard View = new();
    public static Painting Ground { get; } = View.Background("broom-cupboard");
    public static Painting Stick { get; } = View.Part("broom-cupboard-stick");
    public static Painting Bucket { get; } = View.Part("broom-cupboard-bucket");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, Material.Painted.Of(new(222, 158, 70)), 170);
            p.Put("sponge", 380, 690, 80);
            p.Put(Crockery.Bottle(new(96, 150, 172), "game-icons:bubbles"), 300, 690, 190);
        });
        s.Apart("broom-cupboard-stick", p => p.Put(PensionThings.Broomstick with { Turn = 7 }, 740, 716, 700, Footing.Hanging));
        s.Apart("broom-cupboard-bucket", p =>
        {
            using (var handle = Paths.Parse("M520 420C560 300 900 300 940 420"))
                p.Line(handle, Material.Steel.Color.Lit(0.1f), 12);
            p.Vessel(new SKRect(500, 400, 960, 750), 46, Material.Steel.Of(new(120, 152, 184)), new(70, 86, 110), 0.74f);
        });
    }
}
