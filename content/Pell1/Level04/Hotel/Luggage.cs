/*
 * Shapes five pieces of luggage in clay and turns each into a flat Figure of a fixed size. Piled
 * does the turning: it wraps the shape in a Sculpture and paints that to fill the figure's height.
 * Piece picks a figure by number, while Waiting reuses the trunk and hat box shapes in other
 * colours as one sculpture. Grip, Lock and Label are the fittings they share.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The next guest's luggage, from the trunk to the hat box. A bowler is painted on the smallest.</summary>
internal static class Luggage
{
    /// <summary>
    /// Stands above the figures because static fields are set from top to bottom, and their shapes
    /// use it.
    /// </summary>
    private static readonly Material Strap = new(new(112, 62, 40), Grain.Leather, 1, 0.6f);

    public static Figure Trunk { get; } = Piled(340, 120, c => ShapeTrunk(c, new(64, 108, 118)));

    public static Figure Suitcase { get; } = Piled(270, 96, c =>
    {
        var leather = new Material(new(184, 104, 58), Grain.Leather, 1, 0.6f);
        // The block's top is at -7.95, which is why the grip below is fixed at -7.9.
        c.Block(leather, new(0, -4, 0), new(25.4f, 7.9f, 9), 1.2f);
        c.Rod(leather.Lit(-0.4f), 0.2f, 0.2f, 0, new(-12.4f, -6, 4.5f), new(12.4f, -6, 4.5f));
        foreach (var x in new[] { -7f, 7 })
        {
            // Slightly larger than the case in height and depth, 8.3 to 7.9 and 9.5 to 9, so that
            // the strap shows on its faces.
            c.Block(Strap, new(x, -4, 0), new(1.7f, 8.3f, 9.5f), 0.4f);
            c.Block(Brass, new(x, -5, 4.8f), new(2.5f, 1.9f, 0.7f), 0.3f);
        }
        Grip(c, -7.9f, 3);
        Label(c, new(222, 206, 168), 0, -3, 4.6f, 3);
    });

    public static Figure Bag { get; } = Piled(210, 92, c =>
    {
        var cloth = Cloth(new(168, 54, 72));
        c.Block(cloth, new(0, -3, 0), new(20.4f, 6, 8.6f), 2);
        c.Block(cloth, new(0, -6, 0), new(16.6f, 3.4f, 4.6f), 1.5f, join: 2.4f);
        // Five blossoms from x -7.6 to 7.6, the odd ones 2 higher. They come after the cloth,
        // since Skin is asked for a place on what is already there.
        for (var i = 0; i < 5; i++)
            c.Blossom(Glaze(new(236, 184, 116)), Strap, c.Skin(new(i * 3.8f - 7.6f, -2.4f - i % 2 * 2, 0), Vector3.UnitZ), 1.3f);
        c.Rod(Brass, 0.6f, 0.6f, 0, new(-8, -7.6f, 0.6f), new(8, -7.6f, 0.6f));
        Grip(c, -7.7f, 2.6f);
    });

    public static Figure VanityCase { get; } = Piled(160, 86, c =>
    {
        var leather = new Material(new(226, 204, 166), Grain.Leather, 1, 0.5f, 0.1f);
        c.Block(leather, new(0, -3.6f, 0), new(14.4f, 7.1f, 8), 1.1f);
        c.Block(Strap, new(0, -4.4f, 0), new(14.7f, 0.7f, 8.3f), 0.3f);
        Lock(c, -4.4f, 4.2f, 1);
        Grip(c, -7, 2.2f);
    });

    public static Figure HatBox { get; } = Piled(112, 80, c => ShapeHatBox(c, new(96, 146, 134)), p => Bowlers.Sign(p, 56, 66, 0.56f));

    /// <summary>From the trunk, 1, to the hat box, 5.</summary>
    public static Figure Piece(int number) => number switch { 1 => Trunk, 2 => Suitcase, 3 => Bag, 4 => VanityCase, _ => HatBox };

    /// <summary>It waits for the lift. Nobody has told it about the seven gates.</summary>
    public static Sculpture Waiting { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 3))
            ShapeTrunk(c, new(206, 116, 62));
        // The trunk's body ends at -11.5, which is -34.5 at scale 3, so -35 sets the hat box on
        // its lid.
        using (c.At(-22, -35, -2, -16, scale: 4))
            ShapeHatBox(c, new(236, 214, 176));
    });

    private static void ShapeTrunk(Clay c, SKColor leather)
    {
        c.Block(new(leather, Grain.Leather, 1, 0.6f), new(0, -5.8f, 0), new(33, 11.4f, 12), 0.9f);
        // The slats are centred on the front face at z 6, so half of their depth stands out from
        // the leather.
        foreach (var y in new[] { -8.2f, -3.2f })
            c.Block(Oak, new(0, y, 6), new(33.2f, 1, 0.8f), 0.3f);
        foreach (var x in new[] { -15.8f, 15.8f })
            foreach (var y in new[] { -10.4f, -1.2f })
                c.Ball(Brass, new(x, y, 5.2f), 1.5f);
        // At z 6.4 the lock sits on the front of the slats and not on the leather behind them.
        Lock(c, -7.4f, 6.4f, 1.3f);
        Label(c, new(214, 176, 92), -9, -5.6f, 6.1f, -6);
        Label(c, new(196, 84, 70), 9.8f, -5.8f, 6.1f, 5);
    }

    private static void ShapeHatBox(Clay c, SKColor paint)
    {
        var card = Cloth(paint);
        c.Turned(card, "M0 0L4.9 0L5 -5.4L0 -5.4Z", 0.3f);
        // The lid starts at -4.8, below the box's rim at -5.4, and is 0.4 wider, so it overlaps
        // and leaves no gap.
        c.Turned(card.Lit(0.14f), "M0 -4.8L5.4 -4.8L5.4 -6.7L0 -6.9Z", 0.4f);
        c.Bow(Cloth(new(214, 92, 78)), new(0, -7, 2), 1.9f);
    }

    /// <summary>Something that fills its place exactly, since others stand on it.</summary>
    private static Figure Piled(int width, int height, Action<Clay> shape, Action<Painter>? sign = null)
    {
        // Made once and captured by the painting below, so repeated paintings share one sculpture.
        var look = new Sculpture(shape);
        return new(new SKRect(0, 0, width, height), p =>
        {
            // One unit stays free above and below: the trunk, 120 high, reaches from 1 to 119. The
            // width is not fitted, so a shape's proportions must suit the width given.
            p.Put(look.Seen(above: 5), width / 2f, height - 1, height - 2, Footing.Free);
            // Painted last, or the sculpture would cover it.
            sign?.Invoke(p);
        });
    }

    /// <summary>Folded down, so that the next piece lies flat.</summary>
    private static void Grip(Clay c, float y, float wide) => c.Bend(Strap, 0.4f, 0.4f, 0, new(-wide, y, 0),
        new(-wide * 0.8f, y - 0.3f, 2.6f), new(wide * 0.8f, y - 0.3f, 2.6f), new(wide, y, 0));

    private static void Lock(Clay c, float y, float z, float size)
    {
        c.Block(Brass, new(0, y, z), new Vector3(2.8f, 2.6f, 0.6f) * size, 0.3f);
        // Size scales the plate's thickness too, so its front lies 0.3 * size ahead of z, and the
        // keyhole is centred just there.
        c.Ball(Dark, new(0, y - 0.2f, z + 0.3f * size), 0.42f * size);
    }

    private static void Label(Clay c, SKColor color, float x, float y, float z, float turn)
    {
        // The frame holds until the method ends, so the writing below tilts with the label.
        using var place = c.At(x, y, z, roll: turn);
        c.Block(Glaze(color), default, new(4.8f, 2.6f, 0.3f), 0.1f);
        // At z 0.2 the lines stand out from the label, whose front is at 0.15.
        foreach (var line in new[] { -0.4f, 0.5f })
            c.Rod(Strap, 0.12f, 0.12f, 0, new(-1.6f, line, 0.2f), new(1.2f, line, 0.2f));
    }
}
