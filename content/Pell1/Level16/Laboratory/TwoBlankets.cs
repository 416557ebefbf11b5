/*
 * Builds the close view of a made-up bunk where the cold glove lies between two blankets, ready to
 * be taken. AtTwoBlankets hangs the view on its spot in the laboratory and adds a remark for when
 * the glove is picked up. TwoBlankets models the bed in layers from the mattress upwards and
 * supplies the glove as a part of its own, so the bed is still whole once it is gone.
 */
using BrindleCove.Content.Kit;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void AtTwoBlankets(InteractionState way) =>
        ZoomShot(45, laboratory.Area("two blankets", 1790, 520, 130, 130).Says(Line(43)).Until(way), TwoBlankets.Ground).Collectable(ColdGlove, TwoBlankets.BedWarmer).Taken.Says(Line(73));
}

/// <summary>Two good blankets, and somebody between them who has been waiting to be warmed up since spring.</summary>
internal sealed class TwoBlankets() : SmallSet(LabLight.Cabin, centimetre: 11, above: 40, far: 170)
{
    /// <summary>
    /// The height that the layers are measured from. Smaller y is higher up, so Bed - 3 lies above
    /// the linen at Bed + 5, and changing this one number raises or lowers the whole bed.
    /// </summary>
    private const float Bed = 16;

    private static readonly TwoBlankets View = new();
    public static Painting Ground { get; } = View.Background("two-blankets");
    public static Painting BedWarmer { get; } = View.Part("bed-warmer");

    protected override void Behind(Painter p) => LaboratoryRoom.Behind(p, 1630, 560);

    protected override void Build(Set set)
    {
        Material red = new(new(190, 62, 54), Grain.Cloth, 1), blue = new(new(62, 96, 160), Grain.Cloth, 1), linen = LabFurniture.Linen;
        set.Shape(c =>
        {
            c.Block(LabFurniture.Wood, new(0, Bed + 8, 40), new(136, 18, 5), 1.4f);
            c.Block(linen, new(0, Bed + 5, 4), new(134, 12, 76), 4);
            c.Block(LabFurniture.Wood.Lit(-0.2f), new(0, Bed - 12, -40), new(136, 40, 4), 1);
        });
        // his pillow, with a dent
        set.Shape(c =>
        {
            using var pillow = c.At(-40, Bed - 7, -8, 6);
            c.Block(linen.Lit(0.05f), default, new(46, 13, 38), 6);
            // Cut takes the ball out of the pillow. The pillow's top is at -6.5 and the ball
            // reaches down to -3, so the dent is 3.5 deep.
            c.Ball(linen.Lit(0.05f), new(2, -11, 0), new System.Numerics.Vector3(17, 8, 13), cut: true);
            foreach (var side in new[] { -1, 1 })
                c.Rod(new(new(62, 96, 160), Grain.Cloth), 0.7f, 0.7f, 0, new(side * 20, -5.4f, -14), new(side * 20, -5.4f, 14));
        });
        set.Shape(c =>
        {
            // Spans Bed - 6.5 to Bed + 0.5 and so sinks 1.5 into the linen, whose top is at Bed -
            // 1. The stripes below lie at Bed - 6.6, half sunk into the blanket.
            c.Block(blue, new(24, Bed - 3, 4), new(84, 7, 72), 3);
            for (var i = 0; i < 4; i++)
                c.Rod(blue.Lit(0.14f), 1.1f, 1.1f, 0, new(-10 + i * 5, Bed - 6.6f, -28), new(-10 + i * 5, Bed - 6.6f, 36));
        });
        set.Apart("bed-warmer", Set.Lying(LabFinds.ColdGlove, 64), 0, Bed - 9.4f, 5, scale: 1);
        // the second one is folded back over its feet
        set.Shape(c =>
        {
            // Begins at x 23, where the thick roll on the next line forms the fold. Its underside
            // at Bed - 5.5 dips into the blue blanket, so no light shows between the two.
            c.Block(red, new(46, Bed - 10, 4), new(46, 9, 74), 4);
            c.Rod(red.Lit(0.1f), 5.4f, 5.4f, 0, new(24, Bed - 11, -30), new(23, Bed - 12, 4), new(25, Bed - 11, 38));
            foreach (var x in new[] { 36f, 46, 56 })
                c.Rod(LabFurniture.Cream, 1.6f, 1.6f, 0, new(x, Bed - 14.4f, -31), new(x, Bed - 14.4f, 40));
        });
        set.Put(Finds.OpenBook, -36, Bed - 1, 27, 16, scale: 0.7f);
                set.Put(Finds.Teddy, -56, Bed - 2, -18, 24, scale: 0.8f);
    }
}
