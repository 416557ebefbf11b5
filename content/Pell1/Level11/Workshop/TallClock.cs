/*
 * Models the inside of a tall clock, with a fuse hanging on a thread between the weights. Nearly
 * all of it goes into the ground; the fuse is a picture of its own, which Level11Scene's Workshop
 * method offers as a collectable.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>It ticks all the same.</summary>
internal sealed class TallClock() : SmallSet(MuseumLight.Workshop, centimetre: 13, above: 3, far: 170)
{
    private static readonly TallClock View = new();
    public static Painting Ground { get; } = View.Background("tall-clock");
    public static Painting Fuse { get; } = View.Part("clock-fuse");

    protected override void Build(Set set)
    {
        var wood = Material.Mahogany.Lit(0.08f);
        set.Wall(wood.Lit(-0.36f), 0, 40, -24, 76, 90, 5);
        set.Shape(c =>
        {
            // Both halves come from one description: side is -1 for the left and 1 for the right,
            // and x is multiplied by it.
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(wood.Lit(-0.1f), new(side * 34, 0, -11), new(4, 90, 30), 0.6f);
                c.Block(wood, new(side * 41, 0, 2), new(16, 90, 5), 1);
                c.Block(wood.Lit(0.12f), new(side * 33.6f, 0, 4), new(2, 90, 3), 0.8f);
                // Each rod stands 3.4 further in and reaches 7 lower than the last: they end at 8,
                // 15 and 22.
                for (var i = 0; i < 3; i++)
                    c.Rod(Material.Brass.Lit(-0.1f), 0.8f, 0.8f, 0, new(side * (26 - i * 3.4f), -36, -19), new(side * (26 - i * 3.4f), 8 + i * 7, -19));
                // The weights hang unevenly, the left at -4 and the right at 4. The chain ends 3
                // above each, at -7 and 1, so both lines have to change together.
                c.Chain(Material.Brass, 0.9f, new(side * 17, -40, -6), new(side * 17, side * 4 - 3, -6));
                using (c.At(side * 17, side * 4, -6))
                    c.Turned(Material.Brass, "M0 0L1 0L1 1L4 2L4 19L1 20.4L0 20.4Z", 0.7f);
            }
            c.Block(wood.Lit(0.05f), new(0, 35, -8), new(70, 4, 34), 0.7f);
            c.Block(Material.Brass, new(0, -33, -8), new(13, 9, 7), 1.2f);
            c.Web(new(-31.6f, -32, -10), 15, 1, 1);
        });
        // The board below has its middle at 35 and is 4 thick, so its top is at 33, where the key
        // lies.
        set.Put(Finds.WindingKey, 23, 33, -2, nod: -80, turn: 30, scale: 0.7f);
        set.Put(MuseumClay.Spider, -21, -22, -10, scale: 0.9f);
        set.Apart("clock-fuse", MuseumThings.FuseOnThread, 0, 17, -3, roll: -5, scale: 1.8f);
    }
}
