/*
 * Gives the finds of the office their looks, and models those looks in clay. OfficeItems ties an
 * item of the scene to its sculpture, some with a turn. The sculptures are static, built from
 * lambdas that work on the Clay they are handed; Handle and Jaws are shared, so that Picker is
 * made of the same two halves as Stick and Claw. Up is minus y, and the things stand on or just
 * above y 0. Panels, ticket machine and office put the same sculptures into their own sets, so a
 * change of size here is seen there too.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void OfficeItems()
    {
        Item(Claw, OfficeFinds.Claw);
        Item(Stick, OfficeFinds.Stick, turn: 42);
        Item(HandBrush, OfficeFinds.HandBrush, turn: 36);
        Item(Picker, OfficeFinds.Picker, turn: 42);
        Item(Card, OfficeFinds.Card, turn: -8);
        Item(Purse, OfficeFinds.Purse);
        Item(Fuse, OfficeFinds.Fuse, turn: 38);
        // Seen gives the tower of coins a view of its own; the sculpture itself stays as it is for
        // other uses.
        Item(Money, OfficeFinds.Money.Seen(0, 24));
        Item(Ticket, OfficeFinds.Ticket, turn: -12);
    }
}

/// <summary>What is found before the zoo, in clay: the same in its room, from near, and in the bar.</summary>
internal static class OfficeFinds
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these stand above the sculptures that use
    /// them.
    /// </summary>
    public static readonly Material
        Pole = new(new(214, 162, 104), Grain.Wood, 1, 0.7f), Jaw = Glaze(new(98, 176, 92)), Scarlet = Glaze(new(206, 58, 58)), Pink = Glaze(new(232, 134, 152)),
        Sheet = new(new(232, 216, 180), Grain.Paper, 1, 0.6f), China = Glaze(new(226, 222, 212)), Sunny = Glaze(new(240, 178, 62)), Blue = Glaze(new(74, 138, 202));

    /// <summary>Two jaws like a green duck's, and a thread.</summary>
    public static Sculpture Claw { get; } = new(c => Jaws(c));

    /// <summary>Somebody's arm, but longer. There is a thread at its end.</summary>
    public static Sculpture Stick { get; } = new(c => Handle(c, 92));

    /// <summary>
    /// The jaws start at -82 although the pole ends at -84: its last 2 centimetres vanish in their
    /// socket, which reaches to -87.4, and no gap shows. Change both numbers together.
    /// </summary>
    public static Sculpture Picker { get; } = new(c =>
    {
        Handle(c, 84);
        using (c.At(0, -82, 0))
            Jaws(c);
    });

    /// <summary>
    /// Shared by Stick and Picker. The pole is measured from its tip, so only the wood between grip
    /// and thread grows with high; the grip keeps its size at the lower end.
    /// </summary>
    private static void Handle(Clay c, float high)
    {
        c.Rod(Pole, 1.5f, 1.3f, 0, new(0, -10, 0), new(0, -high + 5, 0));
        c.Block(Jaw.Lit(-0.1f), new(0, -7.4f, 0), new(5, 15, 4), 0.7f);
        c.Bend(Steel, 0.6f, 0.6f, 0, new(1, -17, 0), new(5.4f, -15, 0), new(5.8f, -9, 0), new(5, -4, 0));
        foreach (var y in new[] { -3.4f, -11.4f })
            c.Ball(Brass, new(0, y, 2), new Vector3(0.8f, 0.8f, 0.4f));
        c.Rod(Steel.Lit(0.2f), 1.05f, 1.05f, 0, new(0, -high + 6, 0), new(0, -high, 0));
        // Four turns of thread, counted down from the tip: at high 92 they lie at -91, -89.7,
        // -88.4 and -87.1, all on the steel end, which runs from -92 to -86.
        for (var i = 0; i < 4; i++)
            c.Hoop(Steel, -high + 1 + i * 1.3f, 1.05f, 0.32f);
    }

    /// <summary>
    /// Built upwards from the socket at y 0, so a caller can set it on a pole by moving the origin.
    /// </summary>
    private static void Jaws(Clay c)
    {
        c.Turned(Jaw.Lit(-0.16f), "M0 0L2.5 0L2.9 -4.4L1.8 -5.4L0 -5.4Z", 0.5f);
        c.Hoop(Brass, -1, 2.5f, 0.6f);
        // Only x is multiplied by side, so one description serves for both jaws. At side 1 a tip
        // covers x 1.1 to 3.1, which leaves the mouth open in the middle.
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Jaw, 1.5f, 1.1f, 0, new(side * 0.8f, -5, 0), new(side * 4.8f, -8.4f, 0), new(side * 5.2f, -13, 0), new(side * 1.6f, -17.2f, 0));
            c.Block(Jaw.Lit(0.12f), new(side * 2.1f, -16.4f, 0), new(2, 2.4f, 5), 0.8f, 0.8f);
            c.Ball(Steel, new(side * 2.4f, -6.6f, 1.4f), new Vector3(0.9f, 0.9f, 0.5f));
        }
    }

    /// <summary>Blue bristles, hardly any of them straight.</summary>
    public static Sculpture HandBrush { get; } = new(c =>
    {
        var wood = Pole.Lit(0.06f);
        c.Block(wood, new(0, -24, 0), new(7, 20, 2.6f), 1.1f);
        c.Rod(wood, 1.5f, 1.7f, 1.4f, new(0, -15, 0), new(0, -2, 0));
        c.Ring(Scarlet, new(0, -1.4f, 0), 1.2f, 0.35f);
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 4; i++)
            {
                // Remainders take the place of chance, so the brush looks the same whenever it is
                // built. Row 2, i 1 starts at x -0.85, y -27.4; its colour step is 0, its tip ends
                // at x -1.02 and 6.8 to the front.
                var (x, y) = (i * 1.7f - 2.55f, -32 + row * 2.3f);
                c.Rod(Blue.Lit((row + i) % 3 * 0.12f - 0.1f), 0.75f, 0.95f, 0, new(x, y, 1), new(x * 1.2f + (row * 3 + i) % 3 * 0.3f - 0.3f, y - 0.3f, 6.4f + (row + i * 2) % 3 * 0.4f));
            }
    });

    /// <summary>For children who save. The elephant looks at whoever spends.</summary>
    public static Sculpture Card { get; } = new(c =>
    {
        c.Block(Pink, new(0, -5.6f, 0), new(17, 11, 0.7f), 0.35f);
        c.Block(Pink.Lit(0.28f), new(0, -1.7f, 0.2f), new(15, 1.6f, 0.7f), 0.3f);
        // At 0.42 the elephant is about 5 high, which leaves room below the stripe and above the
        // lower edge.
        using (c.At(-3.4f, -3.2f, 0.5f, scale: 0.42f))
            SmallElephant(c, Glaze(new(142, 150, 176)));
        c.Block(Brass, new(4.8f, -6.2f, 0.3f), new(3.4f, 2.8f, 0.7f), 0.4f);
        for (var i = 0; i < 3; i++)
            c.Ball(Sunny, new(2.9f + i * 1.9f, -9.4f, 0.4f), new Vector3(0.6f, 0.6f, 0.25f));
    });

    /// <summary>Flat enough for a card, and 12 high.</summary>
    public static void SmallElephant(Clay c, Material skin)
    {
        // Body, head and ear get thinner in z than in x and y, and each later piece lies a little
        // further forward, so that ear and eye are not swallowed by the head.
        c.Ball(skin, new(-1, -7, 0), new Vector3(6, 4.6f, 1.2f));
        foreach (var x in new[] { -5f, -1.6f, 2 })
            c.Rod(skin, 1.4f, 1.5f, 0.8f, new(x, -5, 0), new(x, -1.2f, 0));
        c.Ball(skin, new(6, -9.4f, 0.3f), new Vector3(3.6f, 3.4f, 1.3f), 0.6f);
        c.Bend(skin, 1.3f, 0.8f, 0.6f, new(8.4f, -8.4f, 0.3f), new(10, -5.4f, 0.3f), new(9.8f, -2.2f, 0.3f));
        c.Ball(skin.Lit(0.2f), new(4.2f, -9.2f, 1.2f), new Vector3(2.2f, 2.8f, 0.6f));
        c.Ball(Dark, new(7.6f, -10.4f, 1.5f), 0.55f);
    }

    /// <summary>It went through the slats while somebody was looking at the sunset.</summary>
    public static Sculpture Purse { get; } = new(c =>
    {
        c.Ball(Scarlet, new(0, -5, 0), new Vector3(7.4f, 5, 3.6f));
        c.Ball(Scarlet, new(0, -8, 0), new Vector3(5.6f, 2.8f, 2.6f), 2);
        c.Bend(Brass, 0.75f, 0.75f, 0, new(-6.4f, -7, 0), new(-5, -10.4f, 0), new(0, -11.6f, 0), new(5, -10.4f, 0), new(6.4f, -7, 0));
        // Side moves the two knobs in z as well as in x: at 0.8 from the middle and 1.2 thick they
        // overlap, and one passes before the other like a clasp.
        foreach (var side in AnimalParts.Sides)
            c.Ball(Brass.Lit(0.1f), new(side * 0.8f, -13, side * 0.4f), 1.2f);
        c.Heart(Glaze(Cream), new(0, -5, 3.5f), 2.4f);
    });

    public static Sculpture Fuse { get; } = new(c =>
    {
        // The outlines start and end on the axis, x 0, and are turned around it. China and caps
        // overlap by 0.4 at both ends, so that no slit opens between them.
        c.Turned(Brass, "M0 0L2.5 0L2.5 -3.4L0 -3.4Z", 0.5f);
        c.Turned(China, "M0 -3L3 -3L3.3 -7L3 -11L0 -11Z", 0.6f);
        c.Turned(Brass, "M0 -10.6L2.5 -10.6L2.5 -14L0 -14Z", 0.5f);
        c.Hoop(Scarlet, -7, 3.2f, 0.4f);
    });

    /// <summary>In a tower, as one leaves it at six.</summary>
    public static Sculpture Money { get; } = new(c =>
    {
        // A coin is 1.05 thick and the step is 1.15, so neighbours never sink into each other. The
        // sixth starts at -5.75 and ends at -6.8; the heart is laid flat just above it, at -6.9.
        // Another coin would need a higher heart.
        foreach (var (i, (x, z)) in new[] { (0f, 0f), (0.4f, 0.2f), (-0.3f, 0), (0.2f, -0.3f), (-0.1f, 0.3f), (0.5f, 0) }.Index())
            using (c.At(x, -i * 1.15f, z))
                c.Turned(i % 2 == 0 ? Brass : Steel.Lit(0.16f), "M0 0L3.6 0L3.6 -1.05L0 -1.05Z", 0.28f);
        using (c.At(0.4f, -6.9f, 0.2f, nod: 90))
            c.Heart(Brass.Lit(0.24f), default, 1.5f);
        foreach (var (x, z, tilt) in new[] { (6.6f, 2.6f, 0f), (-6.2f, 1, 0), (3.4f, 5.4f, 0) })
            using (c.At(x, 0, z, tilt))
                c.Turned(Steel.Lit(0.12f), "M0 0L3 0L3 -0.95L0 -0.95Z", 0.28f);
    });

    /// <summary>Admits one, tomorrow.</summary>
    public static Sculpture Ticket { get; } = new(c =>
    {
        c.Block(Sunny, new(0, -4.8f, 0), new(18, 9.6f, 0.6f), 0.3f);
        // Centred on the short edges, these bites reach 1.5 inwards, to x 7.5. The row of marks
        // ends at 6.7 and stays whole.
        foreach (var side in AnimalParts.Sides)
            c.Ball(Sunny, new(side * 9, -4.8f, 0), new Vector3(1.5f, 1.5f, 3), cut: true);
        c.Block(Sheet, new(-1.6f, -4.8f, 0.2f), new(10.6f, 7.8f, 0.6f), 0.25f);
        RisingSun(c, Scarlet, new(-1.6f, -2.2f, 0.6f), 2.5f);
        for (var i = 0; i < 4; i++)
            c.Block(Scarlet, new(6, -7.9f + i * 2, 0.3f), new(1.4f, 0.8f, 0.6f), 0.2f);
    });

    /// <summary>Half above a line. It stands on everything that is for tomorrow.</summary>
    public static void RisingSun(this Clay c, Material m, Vector3 at, float size)
    {
        // Drawn for a half sun of radius 2.5 and scaled from there, so size 2.6 gives 1.04. The
        // placement holds until the method ends, for line and rays as well.
        using var place = c.At(at.X, at.Y, at.Z, scale: size / 2.5f);
        c.Cut(m, "M-2.5 0C-2.5 -3.3 2.5 -3.3 2.5 0Z", 0.5f, 0.15f);
        c.Block(m, new(0, 0.8f, 0), new(9, 0.7f, 0.5f), 0.2f);
        // Five rays at -72, -36, 0, 36 and 72 degrees: a fan that stays above the line.
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0, roll: i * 36 - 72))
                c.Block(m, new(0, -4.1f, 0), new(0.7f, 1.7f, 0.5f), 0.2f);
    }
}
