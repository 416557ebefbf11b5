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
            p.Put(Finds.Sponge, 390, 700, 90);
            p.Put(Finds.Soap, 280, 700, 76);
        });
        s.Apart("broom-cupboard-stick", p => p.Put(PensionThings.Broomstick with { Turn = 7 }, 740, 716, 700, Footing.Hanging));
        s.Apart("broom-cupboard-bucket", p => p.Put(Finds.Bucket, 740, 760, 400));
    }
}
