/*
 * Shows the cupboard on the stairs from near, where a bucket has to be moved before the broomstick
 * can be taken. The scene's method lays out the places to touch and plays the move, and the small
 * set below builds the cupboard and supplies its pictures. The stick and the two positions of the
 * bucket are painted apart from the ground, so that the scene can show, hide and shift them one by
 * one.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtBroomCupboard()
    {
        var closet = ZoomShot(25, stairs.Area("broom cupboard", 1338, 296, 126, 420), BroomCupboard.Ground);
        closet.Area("soap and sponge", 150, 560, 300, 200).Says("Pell_L10_Soap");
        closet.Area("shelf of the cupboard", 140, 130, 500, 170).Says("Pell_L10_Closet");
        closet.Area("carpet beater", 930, 350, 200, 400).Says("Pell_L10_Closet");
        var move = StepsIn(24, closet);
        // The stick is there twice, with the same picture: this one can only be looked at, while
        // the collectable stays hidden. The click on the bucket exchanges them on the spot, so
        // nobody sees it happen.
        var behind = closet.Part(BroomCupboard.Stick);
        var stick = closet.Collectable(Broomstick, BroomCupboard.Stick).Hidden();
        var aside = closet.Part(BroomCupboard.BucketAside).Says("Pell_L10_Closet").Hidden();
        // The added strip lies above the bucket, where the stick rises behind it, so that reaching
        // for the stick moves the bucket too.
        var bucket = closet.Part(BroomCupboard.Bucket).AlsoTouchedAt(SKRectI.Create(690, 12, 150, 310));
        move.Click(bucket).Sounds(HouseSounds.MetalClang)
            .Plays(1, clip => clip.Show(stick).Hide(behind).Shift(bucket, 228, -4, 0, 0.9f, Ease.InOutSine).Show(aside, 0.9f))
            .Hides(bucket).Shows(aside);
    }
}

/// <summary>A bucket stands before a broomstick.</summary>
internal sealed class BroomCupboard() : SmallSet(PensionLight.Stairs, centimetre: 11, above: 9, far: 150)
{
    /// <summary>
    /// Has to stand before the paintings, which call it while they are being initialised; static
    /// members are set from top to bottom.
    /// </summary>
    private static readonly BroomCupboard View = new();
    public static Painting Ground { get; } = View.Background("broom-cupboard");
    /// <summary>
    /// The names of the parts must be the same as those given to Apart in Build.
    /// </summary>
    public static Painting Stick { get; } = View.Part("broom-cupboard-stick");
    public static Painting Bucket { get; } = View.Part("broom-cupboard-bucket");

    public static Painting BucketAside { get; } = View.Part("broom-cupboard-bucket-aside");

    /// <summary>
    /// Height of the floor. Things that stand on it are put at this y, and as y grows downwards, a
    /// smaller number lifts them.
    /// </summary>
    private const float Foot = 31;

    /// <summary>A knot of cane on a short handle.</summary>
    private static Sculpture CarpetBeater { get; } = new(c =>
    {
        var cane = Oak.Of(new(246, 210, 146));
        c.Rod(cane, 1.1f, 1.1f, 0, new(0, 0, 0), new(0, -17, 0));
        c.Rod(Cloth(Teal), 1.5f, 1.5f, 0, new(0, -1, 0), new(0, -8, 0));
        foreach (var (x, y) in new[] { (-4.8f, -22f), (4.8f, -22), (0, -29.6f) })
            c.Ring(cane.Lit(x * 0.014f), new(x, y, x * 0.1f), 6.2f, 0.9f);
    });

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(74, 28, 46)));

    protected override void Build(Set set)
    {
        var wood = Material.Painted.Of(new(196, 134, 62));
        set.Wall(wood.Lit(-0.3f), 0, Foot, -26, 104, 84, boards: 8);
        set.Shape(c =>
        {
            // Both halves come from one recipe, mirrored by the sign. The door is moved out by 14,
            // half its width of 28, so that it turns on its hinge and not about its middle.
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(wood.Lit(-0.1f), new(side * 48, -6, -6), new(4, 84, 42), 1);
                // Its doors stand open.
                using (c.At(side * 50, -6, 16, side * 62))
                    c.Block(wood, new(side * 14, 0, 0), new(28, 86, 3), 1.2f);
            }
            // Its top is at -13 - 1.3 = -14.3. The iron and the thread are put at -14.4 and must
            // move with it.
            c.Block(wood.Lit(0.06f), new(-24, -13, -16), new(46, 2.6f, 18), 0.8f);
        });
        set.Boards(wood.Lit(-0.14f), 0, Foot, -4, 98, 46, boards: 3);
        set.Put(Finds.Iron, -34, -14.4f, -14, turn: 16, scale: 0.8f);
        set.Put(Finds.Thread, -14, -14.4f, -14, scale: 0.9f);
        set.Put(Finds.Sponge, -30, Foot, 4, turn: 18, scale: 0.9f);
        set.Put(Finds.Soap, -20, Foot, 12, turn: -14, scale: 0.7f);
        set.Put(CarpetBeater, 38, Foot, -14, roll: 5, scale: 0.86f);
        set.Apart("broom-cupboard-stick", PensionThings.Broomstick.Sculpture!, 8, Foot - 1, -14, roll: 6, scale: 1.1f);
        set.Apart("broom-cupboard-bucket", Finds.Bucket, 8, Foot, 4, turn: -10, scale: 1.6f);
        // The same bucket 20 further to the right. The shift of 228 pixels in the scene has to
        // match this distance, or the bucket jumps when this picture takes over.
        set.Apart("broom-cupboard-bucket-aside", Finds.Bucket, 28, Foot, 4, turn: -10, scale: 1.6f);
    }
}
