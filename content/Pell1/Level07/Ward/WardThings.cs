/*
 * Models the furniture and props of a ward out of simple solids. The floor is at y = 0 and up is
 * negative, so heights carry a minus; z grows from the wall towards the viewer. Both beds begin
 * with BedFrame, which calls Rails for the foot and, if there is a head, once more for that, and
 * then lay their own bedding on it. The fixed things are static properties, each holding one
 * shared Sculpture, while Lighthouse makes a new one at each call because its lamp depends on the
 * argument.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>What stands in the ward, the same in the room and from near.</summary>
internal static class WardThings
{
    private static readonly Material Tube = ClinicLight.Enamelled(new(206, 214, 216)), Brass = Material.Brass,
        Ticking = Material.Linen.Of(new(196, 200, 194)), Stripe = Material.Linen.Of(new(92, 122, 158)),
        Red = Makings.Glaze(new(196, 48, 42)), White = Makings.Glaze(new(226, 222, 212));

    /// <summary>
    /// The quilt picks from these by an index modulo 4, so a colour more or less here means
    /// changing that 4 in both of its loops as well.
    /// </summary>
    private static readonly SKColor[] Patches = [new(92, 146, 162), new(150, 188, 184), new(204, 206, 188), new(74, 118, 146)];

    /// <summary>The only one that is made. The middle of its head is at the wall, and it lies towards the viewer.</summary>
    public static Sculpture SmallBed { get; } = new(c =>
    {
        // The bedding is measured from this: the blanket is 6 shorter and centred at half of it,
        // so it runs from 3 to 115, and the last quilt row ends at 115.2.
        const float length = 118;
        BedFrame(c, length, head: 84);
        c.Block(Material.Linen.Of(new(112, 122, 134)), new(0, -42, length / 2), new(70, 13, length - 6), 4);
        // Six by six patches, 13 apart and 13.4 wide, so neighbours overlap by 0.4 and no gap
        // opens. The product row * column shifts the colours from row to row: row 0 takes 0, 1, 2,
        // 3, 0, 1 and row 1 takes 3, 1, 3, 1, 3, 1. Only the very first patch has a join of 0.
        for (var row = 0; row < 6; row++)          // quilted by somebody who had time
            for (var column = 0; column < 6; column++)
                c.Block(new(Patches[(row * 3 + column * 5 + row * column) % 4], Grain.Cloth, 1.2f),
                    new(column * 13 - 32.5f, -48.6f, 49 + row * 12), new(13.4f, 7, 12.4f), 3.2f,
                    join: row + column > 0 ? 0.5f : 0);
        // The hanging edge of the quilt. The 2 keeps the index from going below zero when side is
        // -1: row 0 takes colour 1 on the left and 3 on the right.
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 6; row++)
                c.Block(new(Patches[(row + side + 2) % 4], Grain.Cloth, 1.2f),
                    new(side * 37, -41, 49 + row * 12), new(6, 18, 12.4f), 2.6f);
        // The turned-down sheet reaches from z 34.5 to 47.5 and stands 1 higher than the quilt, so
        // it hides the edge where the first row begins at 42.8.
        c.Block(Material.Linen.Of(new(122, 130, 140)), new(0, -50.6f, 41), new(77, 5, 13), 2.4f);
    });

    /// <summary>With a dent: somebody has slept there once.</summary>
    public static Sculpture Pillow { get; } = new(c =>
    {
        var linen = Material.Linen.Of(new(226, 228, 224));
        c.Block(linen, new(0, -5, 0), new(50, 9, 27), 4.4f);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Ball(linen, new(x * 23, -5, z * 12), new Vector3(4, 3, 3.4f), join: 2.4f);
        // The dent is a ball taken away, not added. Its lowest point is at -7 and the top of the
        // pillow at -9.5, so it goes 2.5 deep.
        c.Ball(linen.Lit(-0.05f), new(-2, -15, -1), new Vector3(14, 8, 9), join: 2, cut: true);
        // Cut draws upright, so the nod of -90 lays the little figure flat. At x = 14 it keeps
        // clear of the dent, which ends near x = 8 at the surface.
        using (c.At(14, -9.4f, 6, nod: -90, roll: -14, scale: 0.9f))
            c.Cut(Stripe, "M0 -3.4L0.8 -2C3 -2.2 4.4 -1 5 1C3.4 0 2 -0.4 1 -0.1L0.6 2L1.8 4.6L0 2.8L-1.8 4.6L-0.6 2L-1 -0.1"
                + "C-2 -0.4 -3.4 0 -5 1C-4.4 -1 -3 -2.2 -0.8 -2Z", 1, 0.2f);
    });

    /// <summary>Nobody sleeps here: the blankets are folded, and the chart at its foot is blank. Only the end looks out of its
    /// curtain.</summary>
    public static Sculpture EmptyBed { get; } = new(c =>
    {
        // Shorter than the other bed, and a head of 0 tells BedFrame to leave out the posts and
        // rails at the wall.
        const float length = 84;
        BedFrame(c, length, head: 0);
        c.Block(Ticking.Lit(-0.1f), new(0, -39, length / 2), new(68, 5, length - 4), 2);
        // Three blankets of two layers each, 8 and 3.9 apart, so the layers lie at -44.4, -48.3,
        // -52.4 and so on up to -64.3. The term i % 2 * 2 - 1 pushes them to -1, 1, -1, and each
        // is a little smaller than the one below, so the pile looks laid by hand.
        foreach (var (i, cloth) in new[] { Stripe, Ticking, Stripe.Of(new(176, 92, 84)) }.Index())
            for (var fold = 0; fold < 2; fold++)
                c.Block(cloth.Lit(fold * 0.08f), new(i % 2 * 2 - 1, -44.4f - i * 8 - fold * 3.9f, 50 + i % 2),
                    new(48 - i * 2, 3.8f, 34 - i), 1.8f);
        c.Block(Ticking.Lit(0.1f), new(0, -46, 17), new(54, 9, 22), 4);
        // The chart hangs 3.4 before the foot rails. It is 26 high around -47, which puts it
        // between the two bars at 34 and 58.
        using (c.At(0, -47, length + 3.4f, nod: 6))
        {
            c.Block(Material.Oak, default, new(20, 26, 1.4f), 0.6f);
            c.Block(Makings.Glaze(new(220, 220, 206)), new(0, 1, 0.9f), new(16.6f, 20, 0.6f), 0.2f);
            c.Block(Brass, new(0, -11.4f, 1.2f), new(8, 3, 1.6f), 0.6f);
            c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(-6, 3, 1.4f), new(6, 3, 1.4f));
        }
    });

    /// <summary>
    /// The head is a height above the floor, given as a positive number, and 0 means none. The foot
    /// is the same for both beds: posts of 60 with the upper rail at 58. At the head the rail is 4
    /// below the top of the posts, so 84 gives 80.
    /// </summary>
    private static void BedFrame(Clay c, float length, float head)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Tube, 2, 2, 0, new(side * 38, -2, length), new(side * 38, -60, length));
            c.Ball(Brass, new(side * 38, -62.6f, length), 3);
            c.Ball(Makings.Dark, new(side * 38, -2, length), 2.8f);
            c.Block(Tube.Lit(-0.1f), new(side * 37, -34, length / 2), new(3, 5, length), 1);
            if (head == 0)
                continue;
            c.Rod(Tube, 2.2f, 2.2f, 0, new(side * 38, -2, 0), new(side * 38, -head, 0));
            c.Ball(Brass, new(side * 38, -head - 2.6f, 0), 3.2f);
        }
        Rails(c, length, 58);
        if (head > 0)
            Rails(c, 0, head - 4);
    }

    /// <summary>
    /// Needs a top greater than 34, the height of the lower bar, because the five uprights are
    /// drawn from there up to it. They stand 12.6 apart from -25.2 to 25.2, which leaves nearly the
    /// same gap, 12.8, to the posts at 38.
    /// </summary>
    private static void Rails(Clay c, float z, float top)
    {
        foreach (var y in new[] { top, 34 })
            c.Rod(Tube, 1.7f, 1.7f, 0, new(-38, -y, z), new(38, -y, z));
        for (var i = -2; i <= 2; i++)
            c.Rod(Tube.Lit(-0.05f), 1.1f, 1.1f, 0, new(i * 12.6f, -34, z), new(i * 12.6f, -top, z));
    }

    /// <summary>A striped lighthouse, as high as a hand and a half. A key winds it up.</summary>
    public static Sculpture Lighthouse(bool isLit) => new(c =>
    {
        c.Block(Brass, new(0, -3.3f, 0), new(17, 6.6f, 17), 0.8f);
        using (c.At(0, -3.3f, 8.2f))
        {
            c.Cut(Brass.Lit(0.15f), "M-2.3 0C-2.3 -3 2.3 -3 2.3 0C2.3 3 -2.3 3 -2.3 0Z", 1.2f, 0.3f);
            c.Ball(Makings.Dark, new(0, -0.6f, 0.6f), new Vector3(0.9f, 0.9f, 0.5f));
            c.Block(Makings.Dark, new(0, 0.7f, 0.6f), new(0.7f, 2.2f, 0.7f), 0.2f);
        }
        (float Y, float Radius)[] rings = [(-6.6f, 6.2f), (-11, 5.5f), (-15.4f, 4.9f), (-19.8f, 4.3f), (-24.2f, 3.8f)];
        // Five rings make four bands, white and red by turns, and neighbours share a ring, so the
        // tower has no gaps. The first band is "M0 -6.6L6.2 -6.6L5.5 -11L0 -11Z". Invariant
        // formatting matters: a decimal comma would spoil the path.
        for (var i = 0; i + 1 < rings.Length; i++)
            c.Turned(i % 2 == 0 ? White : Red, FormattableString.Invariant(
                $"M0 {rings[i].Y}L{rings[i].Radius} {rings[i].Y}L{rings[i + 1].Radius} {rings[i + 1].Y}L0 {rings[i + 1].Y}Z"),
                0.2f);
        c.Block(Makings.Dark, new(0, -9.2f, 5.6f), new(3.6f, 5.2f, 1.4f), 0.6f);          // a door, and two windows above it
        // The depth follows the taper of the tower: at -17.4 its radius is about 4.6 and at -22.2
        // about 4, so the windows sit in the wall. If rings change, these and the door must
        // follow.
        foreach (var (y, z) in new[] { (-17.4f, 4.6f), (-22.2f, 4f) })
        {
            c.Block(White, new(0, y, z), new(3, 3.6f, 0.8f), 0.3f);
            c.Block(Makings.Glaze(new(244, 190, 96)) with { Glow = 0.5f }, new(0, y, z + 0.3f), new(1.8f, 2.4f, 0.8f), 0.2f);
        }
        c.Turned(Makings.Dark, "M0 -24L5.4 -24L5.4 -25.4L0 -25.4Z", 0.3f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            c.Rod(Makings.Dark, 0.28f, 0.28f, 0, new(sin * 5, -25, cos * 5), new(sin * 5, -28, cos * 5));
        }
        c.Hoop(Makings.Dark, -28, 5, 0.35f);
        // The lamp glows at 0.55 even when it is not lit, so the two states differ in strength and
        // colour, not in glow alone.
        c.Turned(Makings.Glaze(isLit ? new(255, 96, 70) : new(214, 62, 48)) with { Glow = isLit ? 1 : 0.55f },
            "M0 -25.4L3 -25.4L3 -31.4L0 -31.4Z", 0.5f);
        // Half a step of turn puts the first bar at 30 degrees, so none stands right before the
        // lamp. Their radius of 3.1 is just outside the glass at 3.
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 6);
            c.Rod(Makings.Dark, 0.35f, 0.35f, 0, new(sin * 3.1f, -25, cos * 3.1f), new(sin * 3.1f, -31.4f, cos * 3.1f));
        }
        c.Turned(Makings.Glaze(new(52, 74, 122)), "M0 -31L5.4 -31L0.5 -38L0 -38Z", 0.2f);
        c.Rod(Brass, 0.3f, 0.2f, 0, new(0, -37, 0), new(0, -40.4f, 0));
    });

    /// <summary>Porridge for everybody, and nobody came.</summary>
    public static Sculpture Trolley { get; } = new(c =>
    {
        var steel = ClinicLight.Steel.Lit(-0.06f);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
            {
                c.Rod(steel, 1.6f, 1.6f, 0, new(x * 37, -8, z * 21), new(x * 37, -86, z * 21));
                using (c.At(x * 37, -5, z * 21))
                    c.Ring(Makings.Dark, default, 3.4f, 1.9f);
            }
        foreach (var y in new[] { 24f, 74 })
        {
            c.Block(steel.Lit(0.06f), new(0, -y, 0), new(76, 3, 44), 1);
            foreach (var z in new[] { -21f, 21 })
                c.Rod(steel, 1, 1, 0, new(-37, -y - 7, z), new(37, -y - 7, z));
        }
        c.Bend(steel, 1.6f, 1.6f, 0, new(37, -84, -21), new(46, -90, -20), new(46, -90, 20), new(37, -84, 21));
        // Takes the height as a positive number and turns it over itself. The shelves end at 75.5
        // and 25.5, so 75.6 and 25.6 set things just on top.
        void Put(Sculpture thing, float x, float y, float z, float turn = 0, float scale = 1)
        {
            using (c.At(x, -y, z, turn, scale: scale))
                c.Put(thing);
        }
        Put(Finds.Pot, -12, 75.6f, -2, 20, 1.5f);
        // Each bowl is 5 high but only 3 above the last, so they sit in one another.
        for (var i = 0; i < 5; i++)
            using (c.At(23, -75.6f - i * 3, 0))
                c.Turned(White.Lit(i % 2 * -0.05f), "M0 0L4 0L9 -5L7.6 -5L3.4 -1.4L0 -1.4Z", 0.4f);
        Put(Finds.Milk, -20, 25.6f, 2, 10, 1.2f);
        Put(Finds.Loaf, 12, 25.6f, 2, -24, 1.1f);
    });

    /// <summary>From the market, and half unpacked.</summary>
    public static Sculpture Crate { get; } = new(c =>
    {
        // Slats are 4.6 high and 5.4 apart, which leaves gaps of 0.8. The short sides use the same
        // heights so that the slats meet at the corners.
        foreach (var z in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                c.Block(Material.Oak.Lit(0.16f + i * 0.04f), new(0, -3 - i * 5.4f, z * 10), new(34, 4.6f, 1.4f), 0.4f);
        foreach (var x in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                c.Block(Material.Oak.Lit(0.1f), new(x * 17, -3 - i * 5.4f, 0), new(1.4f, 4.6f, 20), 0.4f);
        c.Block(Material.Oak, new(0, -1, 0), new(34, 1.6f, 20), 0.4f);
    });
}
