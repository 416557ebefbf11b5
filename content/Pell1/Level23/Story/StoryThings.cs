/*
 * Models the small pictures for the task list, where a flag chooses between the open and the
 * finished look of the same thing.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What stands on the telephone: tasks, and how they look when they are done.</summary>
internal static class StoryThings
{
    public static Sculpture Hoist(bool hasBasket) => new(c =>
    {
        for (var i = 0; i < 4; i++)
            c.Block(new Material(new(206, 158, 148), Grain.Stone, 1, 0.8f).Lit(i % 2 * 0.08f), new(44 - i % 2 * 4, -14 - i * 27, 0), new(40, 26, 34), 6);
        c.Block(Oak.Lit(0.1f), new(4, -104, 4), new(80, 14, 14), 2);
        if (hasBasket)
        {
            // The basket is half size. Its rope starts at -176 in full size, so about -88 here,
            // and this piece reaches down to -84 to meet it.
            c.Rod(CliffClay.Hemp, 2.4f, 2.4f, 0, new(-16, -100, 6), new(-16, -84, 6));
            using (c.At(-16, 0, 6, 0, 0, 0, 0.5f))
                c.Put(CliffClay.BasketWithFloor);
        }
        else
            c.Bend(Steel.Lit(0.2f), 4.6f, 3.4f, 0, new(-16, -100, 6), new(-16, -74, 6), new(-2, -58, 6), new(-10, -36, 6), new(-28, -38, 6), new(-32, -52, 6));
    });

    /// <summary>As it hangs beside the owl.</summary>
    public static Sculpture NoNoses { get; } = new(c =>
    {
        using (c.At(0, -30, 0))
            c.Put(ForestGateClay.NoNoses);
    });

    /// <summary>The great wheel below the ceiling; it shines when it turns.</summary>
    public static Sculpture Wheel(bool turns) => new(c =>
    {
        // Lasts until the end of the sculpture, so ring, spokes and bulbs all lean together; a
        // turning wheel is tipped 8 further.
        using var aslant = c.At(0, -40, 0, 0, 34, turns ? 8 : 0);
        c.Ring(Walnut, default, 36, 4);
        c.Ball(Steel, default, 7);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            c.Rod(Walnut, 2, 2, 0, default, new(sin * 35, cos * 35, 0));
            // Bulbs sit 7 below their point on the rim, whatever the angle, so they seem to hang.
            // Two warm colours take turns when the wheel runs; at rest they are all one dull
            // glaze.
            c.Ball(turns ? new(i % 2 == 0 ? new(255, 196, 96) : new(255, 116, 72), Grain.None) { Glow = 0.8f } : Glaze(new(112, 98, 108)), new(sin * 36, cos * 36 + 7, 6), new Vector3(6, 7.4f, 6));
        }
    });
}
