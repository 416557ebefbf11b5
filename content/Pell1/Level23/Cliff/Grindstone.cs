/*
 * Offers the grindstone from near, where its crank can be taken, and models that view.
 * AtGrindstone makes the zoom, has it refuse the knife with a line of its own, and ties the crank
 * to its small picture on the cliff.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    private void AtGrindstone()
    {
        var stone = ZoomShot(2, cliff.Area("grindstone", 570, 670, 200, 216), GrindstoneNear.Ground).Refuses("Pell_L23_Sharp", Knife);
        var crank = stone.Collectable(Crank, GrindstoneNear.Crank);
        cliff.FromAfar(545, 709, width: 230, crank);
    }
}

/// <summary>A wet stone, square at its heart. Its crank would fit other things that turn.</summary>
internal sealed class GrindstoneNear() : CliffView(560, 440, centimetre: 7.4f, above: 9, far: 320)
{
    private const float Floor = 54;

    private static readonly GrindstoneNear View = new();
    public static Painting Ground { get; } = View.Background("grindstone-near");
    public static Painting Crank { get; } = View.Part("crank-of-the-grindstone");

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Moss(set, Floor, 330, 200, 12);
        set.Put(CliffClay.Grindstone, 0, Floor, 0, -34, scale: 1.34f);
        set.Put(Finds.Bucket, 62, Floor, 16, 20, scale: 1.5f);
        set.Put(Finds.Scissors, 58, Floor - 20, 20, 20, 0, 170, 1.1f);
        set.Put(Finds.Snail, -66, Floor, 30, 40, scale: 1.2f);
        // The crank is a piece of its own so that it can leave the stone. It repeats the stone's
        // place, turn of -34 and scale of 1.34, so the inner position counts in the stone's own
        // measure; change both together or the crank comes off its axle.
        set.Apart("crank-of-the-grindstone", new(c =>
        {
            using (c.At(0, -62, 27, 0, 0, 128, 1.1f))
                c.Put(CliffFinds.Crank);
        }), 0, Floor, 0, -34, scale: 1.34f);
    }
}
