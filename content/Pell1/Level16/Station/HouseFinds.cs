/*
 * Registers the finds of the corridor, the card room and the fish store as items, and models each
 * of them in clay. Level16Scene.Build calls HouseItems before it makes any background. Most
 * sculptures are complete in themselves, but the cod is shared: Fish lays it bare, InCocoa adds
 * sauce and berries, and Breakfast puts that on a platter. Plate is apart from the rest, as it
 * returns the text of an outline and no clay.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>
    /// HutItems, HouseItems and LabItems share the numbers 0 to 30 between them, and each number is
    /// registered once. A new item needs its constant and a line in one of the three.
    /// </summary>
    private void HouseItems()
    {
        Item(FreeCard, HouseFinds.FreeCard, turn: -8);
        Item(Sock, HouseFinds.Sock);
        Item(Ribbon, Set.Lying(HouseFinds.Ribbon).Seen(160, 40));
        Item(Stamp, HouseFinds.Stamp.Seen(24, -34));
        Item(Fish, HouseFinds.Fish, turn: -14);
        Item(Crank, HouseFinds.Crank, turn: 8);
        Item(Bolt, HouseFinds.Bolt);
        Item(Cocoa, HouseFinds.Cocoa);
        Item(Breakfast, HouseFinds.Breakfast);
    }
}

/// <summary>What is found in the corridor, the card room and the fish store.</summary>
internal static class HouseFinds
{
    /// <summary>
    /// Red is a glazed material here and hides the colour Red that Makings offers, so it goes
    /// straight to a shape and not through Glaze.
    /// </summary>
    private static readonly Material Porcelain = Glaze(new(226, 224, 214)), Blue = Glaze(new(66, 108, 160)), Gold = Glaze(new(240, 178, 52)), Red = Glaze(new(196, 58, 50)),
        Wool = new(new(134, 140, 152), Grain.Cloth, 1.2f), Mustard = new(new(222, 164, 62), Grain.Cloth, 1.2f), Crimson = new(new(190, 62, 60), Grain.Cloth, 1.2f);

    /// <summary>A plate with round corners that faces the viewer, about its middle.</summary>
    public static string Plate(float wide, float high, float corner)
    {
        // Each corner is a curve whose control points lie 0.45 of the corner from the edge, which
        // comes very near a quarter circle. For 8.6 by 5.4 with a corner of 0.8, x is 4.3, y is
        // 2.7 and k is 0.36: the path starts at (-3.5, -2.7), and its first corner bends from
        // (3.5, -2.7) to (4.3, -1.9). A corner must not exceed half the shorter side, or the edges
        // run backwards.
        var (x, y, k) = (wide / 2, high / 2, corner * 0.45f);
        // Invariant keeps the point in decimals. In a culture that writes 3,5 the path would fall
        // apart into other numbers.
        return FormattableString.Invariant($"M{corner - x} {-y}L{x - corner} {-y}C{x - k} {-y} {x} {k - y} {x} {corner - y}L{x} {y - corner}C{x} {y - k} {x - k} {y} {x - corner} {y}L{corner - x} {y}C{k - x} {y} {-x} {y - k} {-x} {y - corner}L{-x} {corner - y}C{-x} {k - y} {k - x} {-y} {corner - x} {-y}Z");
    }

    /// <summary>As large as a guest's card. The plate has become a sun.</summary>
    public static Sculpture FreeCard { get; } = new(c =>
    {
        // Half of the height of 5.4, so that the card stands with its lower edge on zero.
        using var middle = c.At(0, -2.7f, 0);
        c.Cut(Porcelain, Plate(8.6f, 5.4f, 0.8f), 0.5f, 0.2f);
        c.Ball(Gold, new(0, 0, 0.2f), new Vector3(1.2f, 1.2f, 0.4f));
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            c.Rod(Gold, 0.2f, 0.12f, 0, new(sin * 1.5f, cos * 1.5f, 0.3f), new(sin * 2.1f, cos * 2.1f, 0.3f));
        }
        c.Block(Blue, new(-3.2f, 1.9f, 0.2f), new(1.3f, 0.4f, 0.3f), 0.1f);
        c.Block(Blue, new(3.2f, 1.9f, 0.2f), new(1.3f, 0.4f, 0.3f), 0.1f);
    });

    /// <summary>Grey, with a red cuff, heel and toe. It is made for a large foot.</summary>
    public static Sculpture Sock { get; } = new(c =>
    {
        using var large = c.At(0, 0, 0, scale: 2);
        c.Sock(Wool, Crimson);
    });

    /// <summary>Two spools, red and black between them.</summary>
    public static Sculpture Ribbon { get; } = new(c =>
    {
        Material ink = Cloth(new(44, 38, 56)), red = Cloth(new(206, 52, 54));
        foreach (var (half, z) in new[] { (ink, 0.9f), (red, 3.1f) })         // two colours, from one spool to the other
            c.Block(half, new(0, -9.4f, z), new(13.4f, 0.6f, 2.2f), 0.2f);
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 6.6f, -5, 0, nod: 90))
            {
                // Nod 90 turns the spool's axis towards the viewer, and -y becomes +z. Ink then
                // fills z from 0 to 2 and red from 2 to 4.2, just where the two halves of the
                // ribbon meet; its height of -9.4 is the top of a spool, 5 + 4.4.
                c.Turned(ink, "M0 -2L4.4 -2L4.4 0L0 0Z", 0.1f);
                c.Turned(red, "M0 -4.2L4.4 -4.2L4.4 -2L0 -2Z", 0.1f);
                c.Turned(Steel.Lit(0.1f), "M0 0L5 0L5 0.5L0 0.5Z", 0.1f);
                c.Turned(Steel.Lit(0.16f), "M0 -4.2L2.6 -4.2L2.6 -4.7L0 -4.7Z", 0.1f);
                c.Turned(Brass, "M0 -4.4L1.1 -4.4L1.1 -5.4L0 -5.4Z", 0.2f);
            }
    });

    /// <summary>Father's own: a swallow on its foot, and ink on the swallow.</summary>
    public static Sculpture Stamp { get; } = new(c =>
    {
        c.Block(Glaze(new(172, 60, 66)), new(0, -0.8f, 0), new(13, 1.6f, 9), 0.4f);
        c.Block(Oak.Lit(0.14f), new(0, -4.2f, 0), new(14, 5.6f, 10), 0.9f);
        c.Turned(Glaze(new(46, 104, 112)), "M0 -6.6L3.6 -6.6C2.6 -8 2.2 -9.4 2.6 -10.6C5 -11 6.6 -12 6.6 -13.4C6.6 -15.2 3.4 -15.8 0 -15.8Z", 0.4f);
        c.Hoop(Brass, -7.6f, 3, 0.5f);
        // The scale shrinks the thickness too: 16 * 0.056 leaves a swallow of about 0.9, and 8 *
        // 0.084 below leaves about 0.7 under the foot.
        using (c.At(0, -4.2f, 5.1f, scale: 0.056f))
            c.Cut(Dark, Engraving.SwallowOutline, 16, 2);
        using (c.At(0, 0, 0, nod: 90, scale: 0.084f))
            c.Cut(Dark, Engraving.SwallowOutline, 8, 2);
    });

    /// <summary>A cod. It hadn't expected this.</summary>
    public static Sculpture Fish { get; } = new(c =>
    {
        // The lowest point of the cod is the tip of its tail, 8 below its middle, so this lays it
        // on the ground.
        using var lying = c.At(0, -8, 0);
        c.Cod(isSurprised: true);
    });

    /// <summary>
    /// Set after Fish, as static fields follow the order of the text. Fish reads them through Cod,
    /// so its lambda must not run before the class is ready.
    /// </summary>
    private static readonly Material Scales = new(new(126, 150, 158), Grain.None, 1, 0, 0.5f), Belly = new(new(218, 218, 204), Grain.None, 1, 0, 0.4f), Fin = new(new(98, 124, 138), Grain.None, 1, 0, 0.3f);

    /// <summary>About its middle, 44 long, its mouth to the left.</summary>
    public static void Cod(this Clay c, bool isSurprised = false)
    {
        // The body tapers from 6.4 to 1.8 towards the tail. Head and belly follow with a join,
        // which melts them into it, and the fins come without one and keep their edges.
        c.Bend(Scales, 6.4f, 1.8f, 0, new(-11, 0, 0), new(-2, -0.6f, 0), new(8, 0, 0), new(17, 0.4f, 0));
        c.Ball(Scales, new(-12.6f, 0.2f, 0), new Vector3(6.6f, 6, 4.8f), join: 3);
        c.Ball(Belly, new(-6, 2.6f, 0), new Vector3(12, 4.2f, 4.8f), join: 1);
        c.Cut(Fin, "M15.6 0C19 -3 21 -7 24.6 -7.6C23 -3 23 3 24.6 8C21 7 19 3.6 15.6 1Z", 1.3f, 0.5f);
        c.Cut(Fin, "M-8 -5C-5 -11 1 -11.4 4 -4.6Z", 1.2f, 0.5f);
        c.Cut(Fin, "M5 -3.6C8 -8 12 -7 13.4 -2.4Z", 1.2f, 0.5f);
        c.Cut(Fin, "M2 4.6C5 9 9 8 10.4 2.6Z", 1.2f, 0.5f);
        c.Feather(Fin.Lit(0.12f), new(-6, 1.6f, 5), new(2.4f, 5, 6.6f), new(0, 0, 1), 2.6f);
        // Eight spots, pressed on the near flank by Skin. The i % 3 tips the direction by 0.5, 0.8
        // or 1.1 upwards, so they don't stand in one line.
        for (var i = 0; i < 8; i++)
            c.Ball(Fin, c.Skin(new(-4 + i * 2, -0.4f, 0), new(0, -0.5f - i % 3 * 0.3f, 1)), new Vector3(0.8f, 0.6f, 0.5f));
        if (isSurprised)
        {
            c.Ball(Glaze(new(206, 96, 92)), new(-18.8f, 1, 1), new Vector3(1.2f, 2.2f, 1.8f));
            using (c.At(-18.8f, 1, 1, turn: -66))
                c.Ring(Belly, default, 2.5f, 0.8f);
        }
        c.Ball(AnimalParts.White, new(-13.6f, -2.4f, 4), new Vector3(2.7f, 2.7f, 1.6f));
        c.Ball(AnimalParts.Black, new(-14, -2.4f, 5.2f), new Vector3(1.2f, 1.3f, 0.7f));
    }

    /// <summary>Iron, oiled.</summary>
    public static Sculpture Crank { get; } = new(c =>
    {
        var iron = Steel.Of(new(112, 124, 142));
        c.Block(iron, new(-10, -4, 0), new(8, 8, 6), 1.2f);
        // It reaches from 2.3 to 3.7 in z, and the iron ends at 3, so the dark square shows as a
        // socket.
        c.Block(Dark, new(-10, -4, 3), new(3.8f, 3.8f, 1.4f), 0.2f);
        c.Bend(iron.Lit(0.06f), 1.9f, 1.7f, 0, new(-9, -6, 0), new(-3, -16, 0), new(8, -20, 0));
        c.Rod(iron, 1.3f, 1.3f, 0, new(8, -20, 0), new(8, -20, 3), new(8, -32, 3));
        using (c.At(8, -21.6f, 3))
            c.Turned(Glaze(new(198, 60, 48)), "M0 0L4.2 0L4.2 -1.6L2.6 -2.2L2.6 -10L4.2 -10.6L4.2 -12.2L0 -12.2Z", 0.3f);        // like a reel
    });

    /// <summary>
    /// The item Bolt shows this one. LabFinds has another Bolt, with a head of its own.
    /// </summary>
    public static Sculpture Bolt => Finds.NutAndBolt;

    /// <summary>A drum of it, and a spoon that never leaves.</summary>
    public static Sculpture Cocoa { get; } = new(c =>
    {
        Material tin = Glaze(new(134, 76, 50)), powder = new(new(104, 62, 42), Grain.Stone, 1, 0.8f);
        c.Turned(tin, "M0 0L9.4 0L9.4 -22L0 -22Z", 0.6f);
        c.Turned(powder, "M0 -19L8.6 -19L8.4 -22L3 -24.6L0 -25Z", 0.4f);
        c.Hoop(Brass, -0.9f, 9.4f, 0.8f);
        c.Hoop(Brass, -22, 9.2f, 0.8f);
        // The label's radius is 0.4 more than the tin's; at an equal radius the two surfaces would
        // fight.
        c.Turned(Porcelain, "M0 -4.4L9.8 -4.4L9.8 -17.6L0 -17.6Z", 0.2f);
        using (c.At(0, -11, 9.4f))
        {
            c.Ball(Red, default, new Vector3(5, 5, 0.9f));
            c.Cut(Porcelain, "M-2.6 -1.4L2.2 -1.4C2.2 2 1 2.8 -0.2 2.8C-1.6 2.8 -2.6 2 -2.6 -1.4Z", 1.9f, 0.3f);
            c.Ring(Porcelain, new(2.6f, 0, 0.5f), 0.9f, 0.3f);
        }
        c.Rod(Steel.Lit(0.1f), 0.6f, 0.8f, 0, new(2, -21, 1), new(8, -36, 3));
        c.Ball(Steel.Lit(0.16f), new(8.4f, -37, 3.2f), new Vector3(1.5f, 2, 0.8f));
    });

    /// <summary>Fish in cocoa sauce, and one cloudberry.</summary>
    public static Sculpture InCocoa { get; } = new(c =>
    {
        using (c.At(0, -6, 0))
            c.Cod(isSurprised: true);
        var sauce = new Material(new(112, 62, 40), Grain.None, 1, 0, 0.9f);
        // i % 12 / 6f - 1 runs from -1 up to nearly 1, and its absolute value makes a zigzag: 1 at
        // i = 0, 0 at 6, and 1 again at 12. Over 49 points that gives four strokes to and fro,
        // from x = -6 to 11.28, each pressed on the fish that must already lie there.
        c.Rod(sauce, 0.5f, 0.5f, 0, [.. Enumerable.Range(0, 49).Select(i => c.Skin(new(i * 0.36f - 6, -6.4f, 0), new(0, -0.5f - 0.9f * MathF.Abs(i % 12 / 6f - 1), 0.7f)))]);        // thin lines, to and fro
        foreach (var (x, z) in new[] { (-14f, 9.6f), (-8, 10.6f), (-2, 11), (4, 11), (10, 10.4f), (16, 9) })
        {
            c.Ball(Glaze(new(246, 150, 52)), new(x, -2.8f, z), 1.5f);
            c.Feather(Glaze(new(92, 160, 88)), new(x + 1, -2.8f, z), new(x + 3.6f, -3.4f, z + 0.6f), new(0, -1, 0.4f), 0.8f);
        }
    });

    /// <summary>On a plate. She eats with closed eyes.</summary>
    public static Sculpture Breakfast { get; } = new(c =>
    {
        c.Platter();
        c.Put(InCocoa);
    });

    /// <summary>Oval, with a blue rim.</summary>
    public static void Platter(this Clay c)
    {
        // Three flat ovals, each smaller and 0.3 higher than the one below: their tops are at
        // -2.4, -2.7 and -3. The blue is seen only where it reaches out from under the last, as a
        // rim.
        c.Ball(Porcelain, new(0, -0.6f, 0), new Vector3(29, 1.8f, 14));
        c.Ball(Blue, new(0, -1.3f, 0), new Vector3(26.4f, 1.4f, 12));
        c.Ball(Porcelain.Lit(0.02f), new(0, -1.6f, 0), new Vector3(24.6f, 1.4f, 10.8f));
    }
}
