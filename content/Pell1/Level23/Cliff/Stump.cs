/*
 * Shows the stump from near, with a breakfast to remark on and the knife to be taken, and models
 * that view. The knife found here is what the lime, the bark, the parcel and the willow ask for.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private void AtStump()
    {
        var stump = ZoomShot(0, cliff.Area("stump", CliffRoom.StumpAt), StumpNear.Ground);
        stump.Area("second breakfast", 250, 120, 760, 620).Says("Pell_L23_Breakfast");
        // Four uses match the four steps that accept the knife: loose bark, whole bark, parcel and
        // willow. Another such step needs a higher count.
        cliff.FromAfar(309, 707, width: 190, stump.Collectable(Knife, StumpNear.Knife, uses: 4));
    }
}

/// <summary>Rings like the lines of a map, and somebody's second breakfast.</summary>
internal sealed class StumpNear() : CliffView(400, 800, centimetre: 13.4f, above: 48)
{
    /// <summary>
    /// The upper face, on which the small things lie. The stump itself is put 60 lower, at 66, and
    /// so stands 4 deep in the moss at 62.
    /// </summary>
    private const float Top = 6;

    private static readonly StumpNear View = new();
    public static Painting Ground { get; } = View.Background("stump-near");
    public static Painting Knife { get; } = View.Part("knife-on-the-stump");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        Moss(set, 62, 320, 420);
        set.Put(CliffClay.Stump, 0, Top + 60, 0, 10, scale: 1.02f);
        set.Put(Finds.Snail, 17, Top, -12, -40, scale: 0.8f);
        set.Put(new(c =>
        {
            CliffFinds.Mushroom(c, new(0, 0, 0), 0.7f, 1);
            using (c.At(7, 1.6f, 4, 30, 0, 84))
                CliffFinds.Mushroom(c, default, 0.6f, 2);
        }), -17, Top, -10);
        set.Put(Finds.Cheese, 16, Top, 12, 30, scale: 0.8f);
        set.Put(Finds.Acorn, -16, Top, 14, 20, scale: 0.6f);
        set.Apart("knife-on-the-stump", Set.Lying(CliffFinds.Knife, 62), -1, Top, 1, scale: 1.16f);
    }
}
