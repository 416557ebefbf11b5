using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>What things stick out of: a basket, a crate, a drawer. It is open above, and its front is at z = 0.</summary>
/// <param name="Wide">In centimetres, as are the others.</param>
public sealed record Holder(Sculpture Look, float Wide, float High, float Deep)
{
    /// <summary>Woven, with a thick rim.</summary>
    public static Holder Basket(Material straw, float wide = 36, float high = 12, float deep = 22) => new(new(c =>
    {
        const float strand = 1.5f, stake = 4;
        c.Block(straw.Lit(-0.5f), new(0, -high * 0.3f, -deep / 2), new(wide - 2, high * 0.6f, deep - 2), 1);
        var rows = (int)(high / strand);
        for (var row = 0; row < rows; row++)
        {
            // It widens a little towards its rim.
            var (half, near, y) = ((wide - 3 + 3f * row / rows) / 2, 1.2f * row / rows - 1.2f, -(row + 0.6f) * high / rows);
            var count = (int)(wide / stake);
            for (var i = 0; i <= count; i++)
                Strand(i + row, -half + i * 2 * half / count, near, 0);
            for (var i = 1; i * stake < deep; i++)
                foreach (var side in new[] { -1, 1 })
                    Strand(i + row, side * half, near - i * stake, 90);

            void Strand(int number, float x, float z, float turn)
            {
                using (c.At(x, y, z, turn))
                    c.Ball(straw.Lit(number % 2 == 0 ? 0 : -0.16f), default, new Vector3(2.5f, 0.9f, number % 2 == 0 ? 1.1f : 0.7f));
            }
        }
        var rim = straw.Lit(0.1f);
        c.Rod(rim, 1, 1, 0, new(-wide / 2, -high, -deep), new(-wide / 2, -high, 0), new(wide / 2, -high, 0), new(wide / 2, -high, -deep), new(-wide / 2, -high, -deep));
    }), wide, high, deep);

    /// <summary>Of rough boards with gaps between them.</summary>
    public static Holder Crate(Material wood, float wide = 40, float high = 14, float deep = 24) => new(new(c =>
    {
        var boards = Math.Max(2, (int)(high / 5));
        var step = high / boards;
        for (var i = 0; i < boards; i++)
        {
            var (board, y) = (wood.Lit(i % 2 * 0.07f), -(i + 0.5f) * step);
            foreach (var z in new[] { -0.6f, 0.6f - deep })
                c.Block(board, new(0, y, z), new(wide, step - 0.7f, 1.2f), 0.4f);
            foreach (var side in new[] { -1, 1 })
                c.Block(board, new(side * (wide / 2 - 0.6f), y, -deep / 2), new(1.2f, step - 0.7f, deep - 1), 0.4f);
        }
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(wood.Lit(-0.14f), new(side * (wide / 2 - 2), -high / 2, 0.4f), new(3, high + 0.6f, 1), 0.4f);
            for (var i = 0; i < boards; i++)
                c.Ball(Material.Steel, new(side * (wide / 2 - 2), -(i + 0.5f) * step, 0.9f), 0.45f);
        }
        c.Block(wood.Lit(-0.3f), new(0, -high * 0.2f, -deep / 2), new(wide - 2, high * 0.4f, deep - 2), 0.3f);
    }), wide, high, deep);

    /// <summary>Pulled out of whatever is behind it.</summary>
    public static Holder Drawer(Material wood, Material knobs, float wide = 44, float high = 12, float deep = 30) => new(new(c =>
    {
        c.Block(wood, new(0, -high / 2, -0.8f), new(wide, high, 1.8f), 0.6f);
        c.Block(wood.Lit(0.1f), new(0, -high / 2, 0.2f), new(wide - 5, high - 4.4f, 0.8f), 0.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(wood.Lit(-0.1f), new(side * (wide / 2 - 1.6f), -high / 2 + 0.6f, -deep / 2), new(1.3f, high - 1.4f, deep), 0.4f);
            c.Ball(knobs, new(side * wide * 0.24f, -high / 2, 1.8f), 1.4f);
        }
        c.Block(wood.Lit(-0.3f), new(0, -high * 0.2f, -deep / 2), new(wide - 3, high * 0.4f, deep - 1), 0.3f);
    }), wide, high, deep);
}
