/*
 * Models the objects at the quay in clay, as Sculptures whose functions add shapes to a Clay. Up
 * is negative y, and many pieces stand on or hang from y = 0, while the wheel and the lens are
 * centred on their origin. Turned spins a profile of radius and height round the upright axis, Cut
 * gives a flat outline thickness, and a shape marked as cut takes clay away from what is already
 * there, so fillings come after hollows. At shifts and turns what follows until it is disposed.
 * Tube and GlassOf hold what several capsules and syringes share.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>What lies about at Quay 9, of clay: the same in its room, from near, and in the bag.</summary>
internal static class QuayThings
{
    /// <summary>
    /// Static fields are initialised in the order they are written, so the materials stand above
    /// the sculptures that use them. This Mahogany is the class's own and not Material.Mahogany.
    /// </summary>
    private static readonly Material Mahogany = new(new(146, 70, 48), Grain.Wood, 1, 0.5f, 0.3f),
        Felt = new(new(158, 46, 48), Grain.Cloth),
        White = Paper.Of(new(232, 226, 208)), Blue = Glaze(new(52, 70, 124)), Print = new(new(74, 62, 86), Grain.None);

    /// <summary>
    /// OilDrum below is filled with this same material, so a change here shows there too.
    /// </summary>
    public static readonly Material Oil = new(new(44, 42, 60), Grain.None, 1, 0, 1);

    /// <summary>Bright enough to be found among paper, and in the bar.</summary>
    public static readonly Material CableRubber = Glaze(new(242, 116, 44));

    /// <summary>Packed, taped, and with its label: in this office nothing stays where it is.</summary>
    public static Sculpture Carton(float wide, float high, float deep) => new(c =>
    {
        // The middle lies half the height up, so the box stands on y = 0 whatever its size.
        c.Block(new(new(186, 140, 94), Grain.Paper, 1, 0.6f), new(0, -high / 2, 0), new(wide, high, deep), 1.2f);
        // The tape is 0.6 higher and deeper than the box and so stands out by 0.3 at top, front
        // and back.
        c.Block(new(new(222, 194, 146), Grain.Paper), new(0, -high / 2, 0), new(wide * 0.17f, high + 0.6f, deep + 0.6f), 0.6f);
        // The tag is 13 long, so at this scale it takes about 0.4 of the height. Hung at 0.86, it
        // ends near 0.46 and stays clear of the floor on a box of any height.
        c.Put(Tag, wide * 0.34f, -high * 0.86f, deep / 2 + 0.6f, roll: 6, scale: high * 0.031f);
    });

    /// <summary>A small white label on a string: the removal men take this along, too. It hangs from its place.</summary>
    public static Sculpture Tag { get; } = new(c =>
    {
        // The string runs down to 6, past the upper edge of the paper at 5.4, so the two are
        // joined.
        c.Rod(Cloth(new(206, 176, 130)), 0.25f, 0.25f, 0, new(0, 0, 0), new(0.3f, 3, 0.6f), new(0, 6, 0.8f));
        c.Cut(White, "M-2.6 7L-1.4 5.4L1.4 5.4L2.6 7L2.6 13L-2.6 13Z", 0.5f, 0.15f);
        // The second line of print is shorter by 0.8, like the end of a text.
        for (var i = 0; i < 2; i++)
            c.Rod(Print, 0.18f, 0.18f, 0, new(-1.6f, 9 + i * 1.8f, 0.3f), new(1.5f - i * 0.8f, 9 + i * 1.8f, 0.3f));
    });

    /// <summary>As thick as a book, with its connector to the left.</summary>
    public static Sculpture HardDisk { get; } = new(c =>
    {
        // The layers overlap a little so that no gap opens: the board reaches up to -1.4, the case
        // starts at -1.2 and ends at -4.2, and the disc starts at -4.
        c.Block(Glaze(new(52, 122, 86)), new(-0.4f, -0.8f, 0), new(18.6f, 1.2f, 11.4f), 0.2f);
        c.Block(Steel.Lit(-0.25f), new(0, -2.7f, 0), new(18, 3, 12), 0.5f);
        c.Turned(Steel.Lit(0.4f), "M0 -4L5.6 -4L5.6 -4.8L0 -4.8Z", 0.1f);                      // what it remembers lies on this
        foreach (var radius in new[] { 2.6f, 4 })
            c.Hoop(Steel.Lit(0.14f), -4.9f, radius, 0.08f);
        c.Turned(Steel.Lit(-0.1f), "M0 -4.8L1.7 -4.8L1.5 -5.6L0 -5.6Z", 0.1f);
        foreach (var at in Circle(6, 1, -5.8f))
            c.Ball(Dark, at, 0.24f);
        // Cut makes an upright shape; the nod of -90 lays the arm flat above the disc.
        using (c.At(0, -5.6f, 0, nod: -90))
            c.Cut(Brass, "M8.4 -5.2L8.4 -1.6L6.4 -1.4L2.2 2.2L4.4 -3.4L5.2 -5.4Z", 0.7f, 0.2f);
        // The pivot sits on the wide end of the arm.
        c.Ball(Dark, new(7, -6, 3.6f), new Vector3(0.8f, 0.4f, 0.8f));
        // Nine pins 1.1 apart run from z = -4.4 to 4.4, centred on the board, and stick out to the
        // left.
        for (var i = 0; i < 9; i++)
            c.Rod(Brass, 0.24f, 0.24f, 0, new(-9, -1.6f, i * 1.1f - 4.4f), new(-10.4f, -1.6f, i * 1.1f - 4.4f));
        c.Block(White, new(-1, -2.6f, 6), new(9, 1.8f, 0.4f), 0.2f);
        c.Rod(Print, 0.25f, 0.25f, 0, new(-4, -2.6f, 6.2f), new(1.4f, -2.6f, 6.2f));
        // Three corners get a screw; the fourth, at the front right, is where the arm has its
        // pivot.
        foreach (var (x, z) in new[] { (-7.8f, -4.8f), (7.8f, -4.8f), (-7.8f, 4.8f) })
            c.Ball(Dark, new(x, -4.2f, z), new Vector3(0.7f, 0.35f, 0.7f));
    });

    /// <summary>It has left its ring on many things.</summary>
    public static Sculpture Mug { get; } = new(c =>
    {
        var glaze = Glaze(new(224, 212, 184));
        c.Turned(glaze, "M0 0L4 0C4.7 -0.8 4.8 -7.6 4.6 -9.4L0 -9.4Z", 0.4f);
        // The cut goes on to -10, past the rim at -9.4, so that no skin is left over the opening.
        // Only the top 2 are hollow, with a wall of 0.6.
        c.Turned(Glaze(Cocoa), "M0 -7.4L4 -7.4L4 -10L0 -10Z", 0.1f, cut: true);
        c.Bend(glaze, 0.9f, 0.9f, 0.6f, new(4.4f, -7.8f, 0), new(8, -8, 0), new(8.2f, -3, 0), new(4.6f, -2.4f, 0));
        c.Hoop(Blue, -9.4f, 4.6f, 0.4f);
        c.Rod(Blue, 0.4f, 0.4f, 0, new(0, -6.8f, 4.8f), new(0, -2.4f, 4.8f));
        // Shank, arms and bar form an anchor on the front. The tips of the arms draw back to z =
        // 4.4 because the wall is round: at x = 2 that is still about 4.8 from the axis.
        c.Bend(Blue, 0.4f, 0.4f, 0, new(-2, -3.8f, 4.4f), new(-1.2f, -2.4f, 4.7f), new(1.2f, -2.4f, 4.7f), new(2, -3.8f, 4.4f));
        c.Rod(Blue, 0.35f, 0.35f, 0, new(-1.2f, -6, 4.7f), new(1.2f, -6, 4.7f));
    });

    /// <summary>Of mahogany and brass, with eight handles. Its middle is where it is put.</summary>
    public static Sculpture ShipsWheel { get; } = new(c =>
    {
        c.Ring(Mahogany, default, 23, 2.7f);
        c.Ring(Brass, new(0, 0, 1.9f), 23, 1);
        for (var i = 0; i < 8; i++)
            using (c.At(0, 0, 0, roll: i * 45))
            {
                // Spoke and handle leave a gap between 21 and 25 from the middle, which the rim at
                // 23 covers. Changing the rim's radius means moving both.
                c.Rod(Mahogany.Lit(0.1f), 1.2f, 1.5f, 0, new(0, -5, 0), new(0, -21, 0));
                c.Ball(Mahogany.Lit(0.1f), new(0, -13, 0), new Vector3(1.9f, 2.6f, 1.9f), join: 0.8f);
                using (c.At(0, -25, 0))
                    c.Turned(Mahogany.Lit(0.16f), "M0 0L1.3 0L1 -2L2 -6L1.5 -9.6L0 -10.4Z", 0.4f);
            }
        // Turned shapes have an upright axis. The nod of 90 points it at the viewer, so what had
        // the most negative y is now in front: the dark cap at -3.8 before the brass at -3.6.
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Mahogany, "M0 -3L6.6 -3L6.6 2L0 2.6Z", 0.6f);
            c.Turned(Brass, "M0 -3.6L4.4 -3.6L4.6 -2.4L0 -2.4Z", 0.3f);
            c.Turned(Dark, "M0 -3.8L1.5 -3.8L1.5 -3L0 -3Z", 0.1f);
        }
    });

    /// <summary>A crate with its lid off: wood wool, and pieces of a steamer in it.</summary>
    public static Sculpture WoolCrate { get; } = new(c =>
    {
        var (oak, wool) = (Material.Oak.Of(new(186, 130, 82)), new Material(new(232, 192, 120), Grain.None));
        // A dark core fills the crate, and the planks are laid round it.
        c.Block(oak.Lit(-0.3f), new(0, -24, 0), new(98, 48, 48), 1);
        for (var i = 0; i < 3; i++)
        {
            // The planks are 15 high but 16 apart, so a dark line of the core shows between them.
            // The middle one, i = 1, is a shade darker.
            c.Block(oak.Lit(i % 2 * -0.08f), new(0, -8.5f - i * 16, 24), new(100, 15, 3), 0.8f);
            foreach (var side in new[] { -1, 1 })
                c.Block(oak.Lit(i % 2 * -0.08f), new(side * 49, -8.5f - i * 16, 0), new(3, 15, 50), 0.8f);
        }
        foreach (var side in new[] { -1, 1 })
            c.Block(oak.Lit(0.12f), new(side * 44, -25, 26.4f), new(9, 50, 3), 0.8f);
        // The planks' front is at 24 + 1.5 = 25.5, so the letters sit just on it.
        c.Raise(new(new(92, 52, 50), Grain.None), "QUAY 9", new(0, -18, 25.6f), 15, 0.4f);
        // The mound's top is at -46 - 13 = -59, the height the curls below reach in the middle.
        c.Ball(wool.Lit(-0.16f), new(0, -46, 0), new Vector3(45, 13, 22));
        var dice = new Dice(new SKRect(0, 0, 98, 48));
        for (var i = 0; i < 130; i++)
        {
            var (x, z) = (dice.Between(-42, 42), dice.Between(-20, 24));
            // Each curl lies on a dome over the crate: at the middle it is at -59, at x = 42 and z
            // = 0 at about -52. Near the corners the term under the root turns negative; Max holds
            // it at 0, which gives -48 and not NaN.
            using (c.At(x, -48 - 11 * MathF.Sqrt(MathF.Max(0, 1 - x * x / 2025 - z * z / 640)), z, dice.Between(0, 360),
                dice.Between(-20, 20)))
                c.Bend(wool.Lit(dice.Between(-0.2f, 0.1f)), 0.8f, 0.6f, 0, new(-8, 2, 0), new(-3, -1.4f, 2.4f),
                    new(2, -0.4f, -2), new(8, 2, 1));
        }
        // The dome is at about -58 here, so the funnel's origin lies some 4 deep in the wool and
        // the piece looks half buried.
        using (c.At(-18, -54, 4, 10, 0, 34, 1.3f))
            c.Put(SteamerPieces.Funnel);
        using (c.At(20, -56, 4, 14, -30, 0, 1.2f))
            c.Put(SteamerPieces.Propeller);
    });

    /// <summary>A watchman's.</summary>
    public static Sculpture Cap { get; } = new(c =>
    {
        var cloth = Cloth(new(52, 72, 120));
        // The top starts at -2.6 and the band below ends at -3.4, so they overlap.
        c.Turned(cloth, "M0 -2.6L9 -2.6L12 -6.6L10.8 -8.4L0 -9.8Z", 0.5f);
        c.Turned(cloth.Lit(-0.3f), "M0 0L9 0L9.2 -3.4L0 -3.4Z", 0.3f);
        c.Hoop(Glaze(Red), -3.2f, 9.2f, 0.35f);
        // At 90 the peak would lie level and point forward; the further 16 degrees tip its front
        // edge down.
        using (c.At(0, -0.8f, 5.2f, 0, 106))
            c.Cut(Glaze(new(36, 34, 48)), "M-8.6 2.4C-9.4 -10 9.4 -10 8.6 2.4C4.4 -0.6 -4.4 -0.6 -8.6 2.4Z", 0.9f, 0.4f);
        // The strap's ends are about 9.5 from the axis, just outside the band's 9.2.
        c.Bend(Brass, 0.45f, 0.45f, 0, new(-8.8f, -1.6f, 3.6f), new(0, -1, 9.8f), new(8.8f, -1.6f, 3.6f));
        c.Ball(Brass, new(0, -5.4f, 10.4f), new Vector3(1.7f, 1.9f, 0.8f));
    });

    /// <summary>A lamp for a harbour in small: a white tower with a door, and a lantern below its own roof.</summary>
    public static Sculpture Lighthouse(bool hasLens) => new(c =>
    {
        c.Turned(Mahogany, "M0 0L11 0L10 -2.4L0 -2.4Z", 0.4f);
        // The tower narrows from 8.4 to 4 over a height of 22, which is 0.2 for each unit; the
        // stripes use this slope.
        c.Turned(Glaze(new(226, 216, 194)), "M0 -2L8.4 -2L4 -24L0 -24Z", 0.4f);
        foreach (var y in new[] { -8.6f, -16.4f })
        {
            // The stripe is 0.2 wider than the tower at its lower edge: at y = -8.6 it gets 7.28
            // where the tower has 7.08. If the tower's taper changes, this must follow.
            var wide = 8.6f + (y + 2) * 0.2f;
            // Invariant formatting keeps the decimal point under any culture; a decimal comma
            // would break the numbers of the path apart.
            c.Turned(Glaze(Red), FormattableString.Invariant($"M0 {y}L{wide} {y}L{wide - 0.8f} {y - 4}L0 {y - 4}Z"), 0.25f);
        }
        c.Block(Glaze(new(64, 96, 124)), new(0, -4.8f, 7.4f), new(3, 5.4f, 2), 0.8f);
        c.Block(Dark, new(0, -14.5f, 5.8f), new(2.2f, 2.6f, 1.8f), 0.5f);
        c.Turned(Brass.Lit(0.1f), "M0 -24L8.8 -24L8.2 -25.4L0 -25.4Z", 0.3f);
        // The posts run from -25 to -39.6 and so end inside the gallery below and the roof above.
        foreach (var side in new[] { -1, 1 })
            c.Rod(Brass, 0.6f, 0.6f, 0, new(side * 7.7f, -25, 0), new(side * 7.7f, -39.6f, 0));
        c.Turned(Glaze(Red), "M0 -39L9.2 -39L8.4 -40L0 -46.2Z", 0.3f);
        // The lamp shines more strongly with the lens in place, which lets the two states be told
        // apart from afar. It sits at z = -2, behind the ring at z = 1.
        c.Ball(new(new(255, 214, 130), Grain.None) { Glow = hasLens ? 0.75f : 0.3f }, new(0, -32, -2), 2);
        c.Rod(Brass, 0.8f, 0.8f, 0, new(0, -25, -2), new(0, -30.4f, -2));
        // From here on the origin is the middle of the ring, so ring and lens can both be placed
        // at default. The ring is there without the lens, too, and then stands empty.
        using var ring = c.At(0, -32, 1);
        c.Ring(Brass, default, 6, 0.9f);
        if (hasLens)
            c.Ball(new(new(214, 236, 240), Grain.None, 1, 0, 1) { Clear = 0.6f }, default, new Vector3(5.4f, 5.4f, 1.4f));
    });

    /// <summary>The lens itself, as it sits in its ring.</summary>
    public static Sculpture Lens { get; } = new(c =>
    {
        c.Ring(Brass.Lit(0.1f), new(0, 0, 0.8f), 5.4f, 0.5f);
        // The radius of 5.4 is the one Lighthouse gives the fitted lens; keep the two equal so
        // that the loose one matches.
        c.Ball(new(new(226, 242, 244), Grain.None, 1, 0, 1) { Clear = 0.5f }, default, new Vector3(5.4f, 5.4f, 1.5f));
    });

    /// <summary>What the engine telegraph lacks.</summary>
    public static Sculpture TelegraphHandle { get; } = new(c =>
    {
        c.Ring(Brass, new(0, -2.6f, 0), 2.2f, 0.9f);
        // The rod ends at -16, inside the grip that starts at -15, and the hoop at -15 covers the
        // joint.
        c.Rod(Brass, 0.9f, 0.7f, 0.3f, new(0, -5, 0), new(0, -16, 0));
        using (c.At(0, -15, 0))
            c.Turned(Mahogany, "M0 0L1.4 0L2.2 -4L1.6 -8.4L0 -9.4Z", 0.4f);
        c.Hoop(Brass.Lit(0.1f), -15, 1.5f, 0.45f);
    });

    /// <summary>For the time clock, on end.</summary>
    public static Sculpture TimeCard { get; } = new(c =>
    {
        c.Block(Paper.Of(new(232, 214, 170)), new(0, -8, 0), new(9, 16, 0.5f), 0.2f);
        c.Block(Glaze(new(178, 62, 54)), new(0, -14.2f, 0.2f), new(7.4f, 2, 0.4f), 0.15f);
        // Six ruled lines lie 1.8 apart, from -11.6 to -2.6. The first four have a time printed
        // beneath them, 8.00 and 8.05 by turns, and the rest stay blank.
        for (var i = 0; i < 6; i++)
        {
            c.Rod(Print, 0.12f, 0.12f, 0, new(-3.6f, -11.6f + i * 1.8f, 0.3f), new(3.6f, -11.6f + i * 1.8f, 0.3f));
            if (i < 4)
                c.Raise(Blue, i % 2 == 0 ? "8.00" : "8.05", new(-1.6f, -10.2f + i * 1.8f, 0.3f), 1.7f, 0.15f, Writing.Typewriter);
        }
    });

    /// <summary>A button of the card machine. The cut in it tells how far it turns the arm.</summary>
    public static Sculpture TurnButton(float turn) => new(c =>
    {
        // The disc has a radius of 4.4, so this lift sets its lower edge on y = 0.
        using var up = c.At(0, -4.4f, 0);
        using (c.At(0, 0, 0, 0, 90))
        {
            c.Turned(Brass, "M0 1.2L4.4 1.2L4.4 -0.8L3.8 -1.4L0 -1.4Z", 0.3f);
            // The recess reaches to -2, beyond the face at -1.4, so it is open in front. It leaves
            // a brass rim from 3.5 to 4.4.
            c.Turned(Brass, "M0 -0.9L3.5 -0.9L3.5 -2L0 -2Z", 0.05f, cut: true);
            // The coloured floor is a little wider than the recess, 3.6 against 3.5, so no brass
            // shows at its edge.
            c.Turned(new(new(86, 44, 66), Grain.None, 1, 0, 0.3f), "M0 0L3.6 0L3.6 -1L0 -1Z", 0.1f);
        }
        // The wedge is made outside the nod because Cut already faces the viewer. Thirteen points
        // give twelve equal steps, starting at the top and going clockwise: for a turn of 0.25
        // they lead from (0, -3.1) to (3.1, 0). Two decimals and invariant formatting keep the
        // path readable.
        c.Cut(new(new(255, 222, 140), Grain.None, 1, 0, 0.4f), "M0 0L" + string.Join('L', Enumerable.Range(0, 13).Select(i =>
            MathF.SinCos(i / 12f * turn * MathF.Tau))
                .Select(at => FormattableString.Invariant($"{at.Sin * 3.1f:0.00} {-at.Cos * 3.1f:0.00}")))
                + "Z",
            2.8f, 0.2f);
    });

    public static Sculpture Coin { get; } = new(c =>
    {
        using var up = c.At(0, -2.2f, 0);
        var silver = new Material(new(206, 196, 176), Grain.Metal, 1, 0.4f, 0.8f);
        // The nod turns the flat face of the disc to the viewer; the rim and the anchor are added
        // outside it, as they face forward by themselves.
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(silver, "M0 0.2L2 0.2L2 -0.3L0 -0.3Z", 0.1f);
        c.Ring(silver.Lit(0.1f), new(0, 0, 0.3f), 1.9f, 0.22f);
        c.Sign(silver.Lit(-0.45f), "anchor", new(0, 0, 0.36f), 2.7f, 0.2f);
    });

    /// <summary>Doors know it by its strip of copper.</summary>
    public static Sculpture AccessCard { get; } = new(c =>
    {
        c.Block(White, new(0, -6, 0), new(18, 12, 0.7f), 0.3f);
        // The strip is moved forward by 0.2, so it stands out from the front by 0.15 but stays
        // hidden at the back.
        c.Block(new(new(176, 92, 56), Grain.Metal, 1, 0.3f, 0.6f), new(0, -9.8f, 0.2f), new(18.1f, 2, 0.6f), 0.1f);
        c.Raise(Blue, "QUAY 9", new(0, -4.4f, 0.4f), 3.6f, 0.25f);
        c.Rod(Print, 0.2f, 0.2f, 0, new(-6, -2.2f, 0.4f), new(6, -2.2f, 0.4f));
    });

    /// <summary>A tube of brass with felt at both ends, for letters in a hurry.</summary>
    public static Sculpture Capsule { get; } = new(c => Tube(c, false));

    /// <summary>There is a letter behind the glass.</summary>
    public static Sculpture FullCapsule { get; } = new(c =>
    {
        // The lift of 4.6 is the one Tube uses, so the letter lies on the tube's axis. At 12.6 by
        // 6.4 it fits in the glass, which is 16 long with a radius of 4.
        using (c.At(0, -4.6f, 1))
        {
            c.Block(White.Lit(0.1f), default, new(12.6f, 6.4f, 0.8f), 0.2f);
            // Two slanting lines meet in the middle as the flap of the envelope, and the seal sits
            // on that point.
            foreach (var side in new[] { -1, 1 })
                c.Rod(White.Lit(-0.4f), 0.26f, 0.26f, 0, new(side * 6, -2.9f, 0.5f), new(0, 0.6f, 0.5f));
            c.Ball(Felt, new(0, 0.4f, 0.6f), new Vector3(1.3f, 1.3f, 0.5f));
        }
        Tube(c, false);
    });

    /// <summary>
    /// Only one end is capped; Tube lays the other one beside it as a lid.
    /// </summary>
    public static Sculpture OpenCapsule { get; } = new(c => Tube(c, true));

    /// <summary>As doctors had them: glass, and rings of brass. Its needle points up.</summary>
    public static Sculpture Syringe { get; } = new(c => GlassOf(c, new(new(196, 222, 232), Grain.None, 1, 0, 1)));

    /// <summary>With oil from the drum: so little of it is brown.</summary>
    public static Sculpture FullSyringe { get; } = new(c => GlassOf(c, new(new(200, 118, 40), Grain.None, 1, 0, 1)));

    /// <summary>
    /// Builds a syringe on end, with the finger rings below and the needle above. The filling is
    /// the one thing that differs between the empty and the full one.
    /// </summary>
    private static void GlassOf(Clay c, Material filling)
    {
        // There is no separate glass: this cylinder of the filling's material is the barrel, so
        // its colour is what shows as the content.
        c.Turned(filling, "M0 -9L2.4 -9L2.4 -22L0 -22Z", 0.3f);
        c.Turned(Steel.Lit(-0.1f), "M0 -8.6L2.6 -8.6L2.6 -12L0 -12Z", 0.2f);
        // Five marks climb from -13.6 to -20, long and short by turns, and lie on the barrel's
        // front at z = 2.4.
        for (var i = 0; i < 5; i++)
            c.Block(Blue, new(0.4f, -13.6f - i * 1.6f, 2.4f), new(i % 2 == 0 ? 2 : 1.2f, 0.3f, 0.4f), 0.1f);
        c.Turned(Brass, "M0 -8L3.2 -8L3.2 -9.4L0 -9.4Z", 0.3f);
        // The cone starts at -21.4, below the barrel's end at -22, and closes it up to the needle.
        c.Turned(Brass, "M0 -21.4L2.7 -21.4L2 -24L0.9 -25.4L0 -25.4Z", 0.25f);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(0, -8, 0), new(0, -3.6f, 0));
        c.Ring(Brass, new(0, -2, 0), 1.6f, 0.6f);
        foreach (var side in new[] { -1, 1 })
            c.Ring(Brass, new(side * 4.4f, -8.6f, 0), 1.5f, 0.55f);
        c.Rod(Steel.Lit(0.3f), 0.35f, 0.2f, 0, new(0, -25, 0), new(0, -35, 0));
    }

    /// <summary>Surgical spirit, in brown glass.</summary>
    public static Sculpture Spirit { get; } = new(c =>
    {
        var glass = new Material(new(142, 78, 38), Grain.None, 1, 0, 1);
        c.Turned(glass, "M0 0L4.6 0C5.2 -0.6 5.2 -11 5 -12C4 -14 2 -14.4 1.8 -15.4L1.8 -18L0 -18Z", 0.4f);
        // The stopper starts at -17 and so encloses the top of the neck, which ends at -18.
        c.Turned(Dark, "M0 -17L2.3 -17L2.3 -20.4L0 -20.4Z", 0.3f);
        c.Turned(White, "M0 -2.4L5.35 -2.4L5.35 -10L0 -10Z", 0.1f);
        c.Block(White, new(0, -6, -3), new(12, 9, 6), 0.1f, cut: true);
        // The sign is at z = 5.3, by the label's front, whose radius is 5.35.
        c.FirstAidSign(new(0, -6.4f, 5.3f), 5.2f);
    });

    /// <summary>Of the yard: open, and three quarters full of oil.</summary>
    public static Sculpture OilDrum { get; } = new(c =>
    {
        var paint = Glaze(new(70, 112, 142));
        c.Turned(paint, "M0 0L24 0L24 -64L0 -64Z", 0.6f);
        // The hollow starts at -40 and goes beyond the top at -64, so the drum is open and has a
        // wall of 1.8.
        c.Turned(paint.Lit(-0.3f), "M0 -40L22.2 -40L22.2 -70L0 -70Z", 0.2f, cut: true);
        foreach (var y in new[] { -1f, -21, -43, -64 })
            c.Hoop(paint.Lit(0.14f), y, 24.2f, 1.1f);
        c.Turned(Glaze(Mustard), "M0 -25L24.5 -25L24.5 -39L0 -39Z", 0.2f);
        // This second hollow, from -20 to -44, leaves 1.1 of the band's thickness. It lies below
        // the oil, which starts at -50.
        c.Turned(paint, "M0 -20L23.4 -20L23.4 -44L0 -44Z", 0.1f, cut: true);
        using (c.At(0, -32, 24.6f, scale: 2.4f))
            c.Cut(Dark, "M0 -2.6C1.2 -0.8 1.9 0 1.9 0.9C1.9 3 -1.9 3 -1.9 0.9C-1.9 0 -1.2 -0.8 0 -2.6Z", 0.6f, 0.15f);
        // The oil must come after both cuts, or they would take it away. Its surface is 9 below
        // the rim.
        c.Turned(Oil, "M0 -50L22 -50L22 -55L0 -55Z", 0.3f);
        // A run of oil down the outside: at x = -9 and z = 22.6 it is about 24.3 from the axis,
        // just on the wall of 24.
        c.Bend(Dark, 1.1f, 0.8f, 0, new(-9, -64, 22.6f), new(-9.4f, -54, 23), new(-9, -46, 23.4f));
        c.Chips(Material.Copper, 1.6f, new(0, -10, 0), new(1, 0.1f, 1.6f), new(-0.7f, -0.1f, 1.6f));
    });

    /// <summary>An old key of brass, on end: its bow is above.</summary>
    public static Sculpture DeskKey { get; } = new(c =>
    {
        // Two rings side by side and a third above them form the bow like a clover leaf; the shaft
        // starts among them at -10.4.
        foreach (var side in new[] { -1, 1 })
            c.Ring(Brass, new(side * 1.6f, -11.6f, 0), 1.7f, 0.55f);
        c.Ring(Brass, new(0, -13.8f, 0), 1.7f, 0.55f);
        c.Rod(Brass, 0.75f, 0.65f, 0, new(0, -10.4f, 0), new(0, 0, 0));
        c.Hoop(Brass.Lit(0.1f), -9, 1, 0.35f);
        // The bit is one outline with a notch between -1.6 and -2.4, set at the lower end of the
        // shaft.
        c.Cut(Brass, "M0 -0.4L4 -0.4L4 -1.6L2.6 -1.6L2.6 -2.4L4 -2.4L4 -3.8L0 -3.8Z", 0.9f, 0.2f);
    });

    /// <summary>It holds bills, and a crown is stamped on it.</summary>
    public static Sculpture BillFolder { get; } = new(c =>
    {
        var card = new Material(new(210, 160, 92), Grain.Paper, 1, 0.6f);
        c.Cut(card.Lit(-0.16f), "M-13 0L-13 -17L-2 -17L0 -19L8 -19L10 -17L13 -17L13 0Z", 0.7f, 0.25f);
        // The sheet is tilted by 3 degrees and reaches to about -17, above the front cover's 14,
        // so its upper edge can be seen.
        using (c.At(0, -1, 0.9f, 0, 0, 3))
            c.Block(White, new(0, -8.4f, 0), new(23, 16, 0.5f), 0.2f);
        using (c.At(0, 0, 1.8f, 0, -3))
        {
            c.Cut(card, "M-13.2 0L-13.2 -14L13.2 -14L13.2 0Z", 0.8f, 0.3f);
            // At 1.3 the crown is thicker than the cover's 0.8, so it stands out from it.
            c.Cut(Glaze(new(150, 52, 54)), Crown, 1.3f, 0.15f);
        }
    });

    /// <summary>The sign of the Grand Hotel.</summary>
    public const string Crown = "M-4 -4L-5 -10L-2.4 -7.4L0 -11L2.4 -7.4L5 -10L4 -4Z";

    /// <summary>The watchmen's only subject. It leaves last.</summary>
    public static Sculpture SoupPot { get; } = new(c =>
    {
        c.Turned(Material.Copper, "M0 0L15 0L16 -2L16 -20L0 -20Z", 0.6f);
        // The hollow runs past the rim at -20, which opens the pot, and leaves the lower 12 solid.
        c.Turned(Material.Copper.Lit(-0.4f), "M0 -12L14.6 -12L14.6 -24L0 -24Z", 0.1f, cut: true);
        c.Hoop(Material.Copper.Lit(0.2f), -20, 16, 0.9f);
        // Poured in after the cut, which would otherwise remove it. The surface is 3.6 below the
        // rim.
        c.Turned(Glaze(new(222, 150, 66)), "M0 -14L14.6 -14L14.6 -16.4L0 -16.4Z", 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(Brass, 1, 1, 0, new(side * 16, -17, -3), new(side * 20, -17, -2),
                new(side * 20, -17, 2), new(side * 16, -17, 3));
        // The handle starts at -15, within the soup, so it seems to stand in it.
        c.Rod(Material.Oak, 1, 1.2f, 0, new(4, -15, 0), new(12, -32, -3));
        // The place is about 17.5 from the axis, outside the pot's 16, so the tag hangs free of
        // the wall.
        using (c.At(9, -19, 15, 20, 0, 8))
            c.Put(Tag);
    });

    /// <summary>What the caretaker knows of the card machine: eight lamps, one arm.</summary>
    public static Sculpture MachineCard { get; } = new(c =>
    {
        c.Block(White, new(0, -9, 0), new(15, 18, 0.5f), 0.2f);
        c.Ball(Glaze(Red), new(0, -17, 0.6f), 0.8f);
        c.Raise(Blue, "8 LAMPS", new(0, -13.2f, 0.3f), 3, 0.15f, Writing.YoungHand);
        // The sine goes to the right and the cosine up, so the first lamp is at the top and the
        // others follow clockwise, 45 degrees apart: the third is at (4.2, -6).
        foreach (var (i, at) in Enumerable.Range(0, 8).Select(i => MathF.SinCos(i * MathF.Tau / 8)).Index())
            c.Ball(new(new(236, 168, 66), Grain.None, 1, 0, 0.6f), new(at.Sin * 4.2f, -6 - at.Cos * 4.2f, 0.4f),
                new Vector3(0.9f, 0.9f, 0.4f));
        // The arm starts in the middle of the circle of lamps and points at the first one.
        c.Rod(Print, 0.25f, 0.25f, 0, new(0, -6, 0.5f), new(0, -9.4f, 0.5f));
    });

    /// <summary>It leans against whatever is behind it.</summary>
    public static Sculpture DrumLid { get; } = new(c =>
    {
        // Tipped by 66 degrees, the lid's radius of 24 reaches about 21.9 downward, so the lift of
        // 22 puts its lower edge on the ground.
        using var leaning = c.At(0, -22, 0, 0, 66);
        c.Turned(Glaze(new(70, 112, 142)), "M0 0L24 0L24 -2.4L22 -2.4L21 -1.4L0 -1.4Z", 0.5f);
        c.Bend(Steel, 1, 1, 0, new(-6, -1.4f, 0), new(-5, -4.6f, 0), new(5, -4.6f, 0), new(6, -1.4f, 0));
    });

    /// <summary>A loose cable with a thick plug.</summary>
    public static Sculpture Cable { get; } = new(c =>
    {
        var rubber = CableRubber;
        // The cable goes round almost twice. The second round is raised to -2.2 where the first
        // lies at -0.9, so it rests on it and does not run through it.
        c.Bend(rubber, 1, 1, 0, new(-6, -1, 0), new(0, -0.9f, -3), new(7, -0.9f, -5), new(10, -0.9f, 1),
            new(4, -0.9f, 6), new(-4, -0.9f, 5),
            new(-5, -1.2f, -1), new(2, -2.2f, -4), new(8, -2.2f, -2), new(7, -1.4f, 4), new(1, -1, 8));
        // The roll of 90 lays the plug on its side, so its pins point along the ground.
        using (c.At(-8, -2, 0.6f, 0, 0, 90))
        {
            c.Turned(rubber.Lit(0.1f), "M0 0L1.2 -1L2.4 -0.4L2.6 5L0 5Z", 0.3f);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Brass, 0.5f, 0.5f, 0, new(side * 1.1f, 5, 0), new(side * 1.1f, 8.4f, 0));
        }
    });

    /// <summary>A figure of eight in a signal rope: three strands laid round each other, one of them red, and its ends bound with twine.</summary>
    public static Sculpture Knot { get; } = new(c =>
    {
        Material[] strands = [new(new(236, 222, 190), Grain.Cloth), new(new(204, 66, 54), Grain.Cloth), new(new(222, 190, 132), Grain.Cloth)];
        // 73 points at steps of 4 degrees cover 288 of the curve's 360 degrees, from -2.5 to about
        // 2.53. The part left out is where the ends of the rope leave the knot.
        Vector3[] loop = [.. Enumerable.Range(0, 73).Select(i => At(i * MathF.Tau / 90 - 2.5f))];
        // The way goes from the left end through the loop to the right end, 93 points in all. The
        // last stretch is built from its outer end and reversed, so that the points follow one
        // another in one direction.
        Vector3[] way = [.. Straight(new(-17, -5, 0), loop[0]), .. loop, .. Straight(new(17, -5, 0), loop[^1]).Reverse()];
        for (var strand = 0; strand < 3; strand++)
        {
            // The strands start a third of a circle apart and keep that distance, because all
            // three advance by the same amounts.
            var (points, turn) = (new List<Vector3>(), strand * MathF.Tau / 3);
            for (var i = 0; i < way.Length; i++)
            {
                // The direction is taken from the neighbours on both sides; at the ends the
                // indices are clamped, so the point itself stands in for the missing one.
                var along = Vector3.Normalize(way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]);
                // Together with the z axis this spans the cross-section of the rope. The way must
                // not run straight along z: the cross product would be zero and Normalize would
                // give NaN.
                var aside = Vector3.Normalize(Vector3.Cross(along, Vector3.UnitZ));
                var (sin, cos) = MathF.SinCos(turn);
                points.Add(way[i] + aside * sin * 1.05f + Vector3.UnitZ * cos * 1.05f);
                // The twist grows with the length covered and not with the index, so the lay stays
                // even though the points are unevenly spaced. A full turn takes about 9 units.
                turn += 0.7f * (way[Math.Min(i + 1, way.Length - 1)] - way[i]).Length();
            }
            c.Rod(strands[strand], 1.3f, 1.3f, 0, [.. points]);
        }
        foreach (var side in new[] { 0, way.Length - 1 })
        {
            // The neighbour's index works for both ends: 0 gives 1, and 92 gives 91.
            var (end, inward) = (way[side], Vector3.Normalize(way[Math.Abs(side - 1)] - way[side]));
            // The twine starts 1 outside the end and has a radius of 2.7, more than the strands'
            // 1.05 + 1.3, so it hides their cut ends.
            c.Rod(Makings.Cloth(new(52, 120, 128)), 2.7f, 2.7f, 0, end - inward, end + inward * 2.4f);
        }

        // The steps stop at 0.9, so the target itself is left out; the loop already supplies that
        // point.
        static IEnumerable<Vector3> Straight(Vector3 from, Vector3 to) => Enumerable.Range(0, 10).Select(i => Vector3.Lerp(from, to, i / 10f));

        // The standard curve of a trefoil knot, stretched and lifted by 11. The term in z passes
        // the rope over and under itself where it crosses; flattened, the strands would run
        // through each other.
        static Vector3 At(float t) => new((MathF.Sin(t) + 2 * MathF.Sin(2 * t)) * 3.4f, -11 - (MathF.Cos(t) - 2 * MathF.Cos(2 * t)) * 3, -MathF.Sin(3 * t) * 2.8f);
    });

    /// <summary>Paper that went through the shredder: flat strips, in a loose heap.</summary>
    public static Sculpture Shreds(int count, float wide, float deep, float high) => new(c =>
    {
        var dice = new Dice(new SKRect(0, 0, wide, deep));
        Material[] papers = [White, White.Lit(-0.08f), Paper.Of(new(240, 234, 216)), Paper.Of(new(206, 124, 98))];
        for (var i = 0; i < count; i++)
        {
            // Note the order x, z, y in the tuple. The height is negated because up is negative,
            // and a count of 0 gives an empty heap.
            var (x, z, y) = (dice.Between(-0.5f, 0.5f) * wide, dice.Between(-0.5f, 0.5f) * deep, -dice.Between(0, high));
            using (c.At(x, y - 0.4f, z, dice.Between(0, 360), dice.Between(-16, 16)))
                c.Bend(dice.Pick(papers), 0.36f, 0.36f, 0, new(-5, dice.Between(0, 1), 0), new(-2, 0, dice.Between(-1.4f, 1.4f)),
                    new(2, -dice.Between(0, 1.4f), dice.Between(-1.4f, 1.4f)), new(5, dice.Between(0, 1), dice.Between(-2, 2)));
        }
    });

    /// <summary>
    /// Builds the capsule lying on its side, shared by the closed, the full and the open one. When
    /// open, it lacks the cap at the negative end, and that cap lies nearby.
    /// </summary>
    private static void Tube(Clay c, bool isOpen)
    {
        // The roll of 90 turns the upright axis of the turned shapes along x. It holds to the end
        // of the method, so the lid below is placed in this turned frame, too.
        using var lying = c.At(0, -4.6f, 0, 0, 0, 90);
        foreach (var end in new[] { -1, 1 })
            if (!isOpen || end > 0)
            {
                // Ring, felt and cap overlap along the axis: 7.4 to 9.4, 9.2 to 11.6 and 11 to 13.
                // Multiplying only the middle by end mirrors the place and keeps the thickness.
                c.Turned(Brass, FormattableString.Invariant($"M0 {end * 8.4f - 1}L4.4 {end * 8.4f - 1}L4.4 {end * 8.4f + 1}L0 {end * 8.4f + 1}Z"), 0.3f);
                c.Turned(Felt, FormattableString.Invariant($"M0 {end * 10.4f - 1.2f}L4.9 {end * 10.4f - 1.2f}L4.9 {end * 10.4f + 1.2f}L0 {end * 10.4f + 1.2f}Z"), 0.6f);
                c.Turned(Brass.Lit(0.12f), FormattableString.Invariant($"M0 {end * 12 - 1}L3.4 {end * 12 - 1}L3.4 {end * 12 + 1}L0 {end * 12 + 1}Z"), 0.4f);
            }
        c.Turned(Material.Glass, "M0 -8L4 -8L4 8L0 8Z", 0.2f);
        if (!isOpen)
            return;
        c.Hoop(Brass, -8, 4.1f, 0.7f);
        // -18 is measured along the tube, so the lid lies 10 beyond the open rim at -8, tilted by
        // 30 degrees.
        using var lid = c.At(1, -18, 3, 0, 30);
        c.Turned(Brass, "M0 1.4L3.6 1.4L3.6 0L0 0Z", 0.2f);
        c.Turned(Felt, "M0 0.6L4.7 0.6L4.7 -2.6L0 -2.6Z", 0.5f);
    }
}
