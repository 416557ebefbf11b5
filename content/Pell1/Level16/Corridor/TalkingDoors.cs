/*
 * Models the card-reading doors out of simple solids: a porch, a leaf shown shut or open, and a
 * reader whose face changes with its mood. Shut and Open lay out the leaf with Panel and then add
 * Reader, which sets Face and Socket at fixed heights on it. Lengths count from the foot of the
 * doorway, with y growing downwards, so heights above the floor are negative. The mood comes in as
 * a Mind and goes straight into the shapes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Doors that read cards. They chat about the weather, and yawn.</summary>
internal static class TalkingDoors
{
    public enum Mind { Asleep, Bored, Listening, Pleased }

    /// <summary>The middle of the reader's face above the floor, and that of its socket.</summary>
    public const float FaceY = -118, SocketY = -82;

    private static readonly Material Frame = Glaze(new(220, 206, 176)) with { Gloss = 0.15f }, Leaf = new(new(112, 168, 156), Grain.Plaster, 1, 0.3f, 0.2f), Enamel = Glaze(new(224, 214, 190)),
        Throat = new(new(58, 34, 44), Grain.None), Amber = new(new(240, 150, 60), Grain.None) { Glow = 0.35f }, Green = new(new(110, 236, 130), Grain.None) { Glow = 0.8f };

    /// <summary>A porch out of the round wall, in the colours of that wall.</summary>
    public static Sculpture Housing { get; } = new(c =>
    {
        // The same hole cuts the wall and then the frame, because the frame is laid on as a solid
        // slab across the opening. Its 92 by 204 leaves 1 at each side of the 90 wide leaf and 3
        // above it.
        var hole = new Vector3(92, 204, 260);
        c.Block(Leaf.Lit(-0.12f), new(0, -106, -36), new(112, 214, 60), 5);
        c.Block(Leaf.Lit(-0.3f), new(0, -102, 0), hole, 5, cut: true);
        c.Block(Frame, new(0, -109, -2), new(120, 222, 11), 5);
        c.Block(Frame.Lit(-0.3f), new(0, -102, 0), hole, 5, cut: true);
        c.Block(StationLight.Copper, new(0, -221, -20), new(128, 8, 52), 3.6f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 6; i++)
                c.Ball(Brass, new(side * 53, -20 - i * 36, 4), new Vector3(1.9f, 1.9f, 1.3f));
        c.Block(Brass, new(0, -1.4f, 4), new(94, 2.8f, 10), 0.6f);
    });

    /// <param name="isFish">The store has a fish on its door, the card room a card.</param>
    public static Sculpture Shut(bool isFish) => new(c =>
    {
        c.Panel(isFish);
        c.Reader(Mind.Bored);
    });

    public static Sculpture Open(bool isFish) => new(c =>
    {
        var side = isFish ? 1 : -1;
        using var hinge = c.At(side * 45, 0, 0, turn: side * 100);
        // The panel is drawn about its own middle, so it moves back by half its width of 90 to
        // bring its edge onto the hinge. For the fish the hinge is at 45 and the panel's middle
        // lies -45 from it; the card door mirrors this.
        using (c.At(side * -45, 0, 0))
        {
            c.Panel(isFish);
            c.Reader(Mind.Pleased);
        }
    });

    public static void Panel(this Clay c, bool isFish)
    {
        c.Block(Leaf, new(0, -101, -4), new(90, 200, 8), 4);
        c.Block(Leaf.Lit(0.07f), new(0, -30, 0), new(74, 44, 2.4f), 1.2f);
        using (c.At(0, -172, 0))
        {
            c.Ball(Enamel, default, new Vector3(17, 17, 1.8f));
            c.Ring(Brass, new(0, 0, 0.4f), 16.6f, 1.6f);
            using (c.At(isFish ? 1.4f : 0, 0, 1.8f, scale: isFish ? 0.56f : 1))
                if (isFish)
                    c.Cut(Glaze(new(64, 106, 150)), "M-19 0C-12 -10 4 -10 13 -1L21 -8L21 8L13 1C4 10 -12 10 -19 0Z", 2.4f, 0.8f);
                else
                    using (c.At(0, 0, 0, roll: -10))
                    {
                        c.Cut(Glaze(new(186, 62, 56)), HouseFinds.Plate(17, 11, 2), 1.4f, 0.4f);
                        c.Ring(Enamel, new(0, 0, 0.7f), 3, 0.7f);
                    }
        }
        foreach (var side in new[] { -1, 1 })
            c.Rod(Brass, 1.6f, 1.6f, 0, new(side * 33, -66, 1), new(side * 33, -66, 5), new(side * 33, -52, 5), new(side * 33, -52, 1));
    }

    /// <summary>A face, and below it a socket for whoever wants to talk to it.</summary>
    private static void Reader(this Clay c, Mind mind)
    {
        using (c.At(0, FaceY, 1))
            c.Face(mind);
        using (c.At(0, SocketY, 1))
            c.Socket();
    }

    /// <summary>Two lamps with heavy lids, and a letter slot for a mouth.</summary>
    public static void Face(this Clay c, Mind mind)
    {
        c.Cut(Brass.Lit(-0.1f), HouseFinds.Plate(42, 48, 13), 3, 1);
        c.Cut(Enamel, HouseFinds.Plate(38, 44, 11), 6, 2.2f);
        foreach (var side in new[] { -1, 1 })
        {
            var isShut = mind is Mind.Asleep or Mind.Bored;
            c.Ball(Throat, new(side * 8.4f, -9, 2.4f), new Vector3(6.4f, 6.4f, 1.8f));
            c.Ball(isShut ? Amber : Green, new(side * 8.4f, -9, 3.4f), new Vector3(5, 5, 2));
            // With heavy lids the pupil sinks from -9 to -7, because the bored lid reaches down to
            // -12.2 + 4.2 = -8. The shift of 1.8 isn't multiplied by side, so both eyes look the
            // same way.
            c.Ball(AnimalParts.Black, new(side * 8.4f + (isShut ? 1.8f : 0), isShut ? -7 : -9, 5), new Vector3(1.7f, 1.9f, 0.9f));
            // A sleeper's lid spans -15.4 to -3.4 and so hides the lamp, which spans -14 to -4.
            if (mind == Mind.Asleep)
                c.Ball(Leaf.Lit(-0.06f), new(side * 8.4f, -9.4f, 3.6f), new Vector3(6.3f, 6, 3.4f));
            else if (mind == Mind.Bored)
                c.Ball(Leaf.Lit(-0.06f), new(side * 8.4f, -12.2f, 3.6f), new Vector3(6.3f, 4.2f, 3));
            else
                using (c.At(side * 8.4f, -17.4f, 3.4f, roll: side * (mind == Mind.Pleased ? 8 : -6)))
                    c.Block(Leaf.Lit(-0.06f), default, new(10, 2.4f, 2.4f), 1);
        }
        // Corners higher than the middle, so with a smaller y, make a smile: Pleased has 5.4
        // against 11, while Bored droops with 11.4 against 7.6. Pleased is the default arm, so a
        // Mind added later would smile too.
        var (corner, middle) = mind switch { Mind.Asleep => (9f, 9f), Mind.Bored => (11.4f, 7.6f), Mind.Listening => (8, 8), _ => (5.4f, 11) };
        // Invariant formatting keeps the decimal point; a culture that writes a comma would spoil
        // the path's numbers.
        c.Cut(Throat, FormattableString.Invariant($"M-11 {corner}C-6 {middle - 1.6f} 6 {middle - 1.6f} 11 {corner}C6 {middle + 4.6f} -6 {middle + 4.6f} -11 {corner}Z"), 7.4f, 0.4f);
        // Each lip repeats one edge of the path above, as a cubic curve worked out at nine points,
        // so the two must change together. Its controls are -11, -6, 6, 11 in x and corner, lip,
        // lip, corner in y. Halfway along the pleased upper lip, y is 5.4 / 4 + 9.4 * 3 / 4 = 8.4.
        foreach (var lip in new[] { middle - 1.6f, middle + 4.6f })
            c.Bend(Brass, 0.7f, 0.7f, 0, [.. Enumerable.Range(0, 9).Select(i => (There: i / 8f, Back: 1 - i / 8f)).Select(way => new Vector3(
                11 * (MathF.Pow(way.There, 3) - MathF.Pow(way.Back, 3)) + 18 * way.There * way.Back * (way.There - way.Back),
                corner * (MathF.Pow(way.There, 3) + MathF.Pow(way.Back, 3)) + 3 * lip * way.There * way.Back, 3.8f))]);
    }

    public static void Socket(this Clay c)
    {
        c.Cut(Brass, HouseFinds.Plate(26, 15, 4), 3.4f, 1);
        c.Cut(Throat, HouseFinds.Plate(18, 8, 2), 3.8f, 0.3f);
        foreach (var x in new[] { -5f, 0, 5 })
            c.Ball(Brass.Lit(0.2f), new(x, 0, 1.6f), 1.1f);
    }

    /// <summary>A card in such a mouth, like a tongue.</summary>
    public static Sculpture Tongue(Sculpture card) => new(c =>
    {
        using (c.At(0, 21, 11, nod: -48, scale: 1.9f))
            c.Put(card);
    });
}
