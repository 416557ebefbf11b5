/*
 * Models the furniture of the corridor as sculptures that the room, the close-ups and the item
 * pictures can share. Each is a recipe run on a Clay in its own coordinates: y grows downwards, so
 * heights are negative, and what stands on the floor has its foot at 0. Small recipes are put into
 * larger ones through c.At, whose offset lasts until its using ends. Several recipes read static
 * members declared further down, so they may run only after the class has been initialised. Soups,
 * Packed and EatenBy are tied together by index and key.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What stands along the corridor. Rooms and close-ups show the same.</summary>
internal static class CorridorClay
{
    public static readonly Material
        Cream = new(new(222, 204, 166), Grain.Plaster, 1, 0.4f), Ink = new(new(62, 82, 146), Grain.Wood, 1, 0.4f), Raspberry = Glaze(new(206, 52, 98)), Linen = new(new(228, 218, 198), Grain.Cloth, 1, 0.6f),
        Gold = Glaze(new(244, 186, 70)), Sky = Glaze(new(96, 170, 206)), Mint = Glaze(new(126, 194, 150)), Red = Glaze(new(204, 52, 56)), Tin = Material.Steel.Of(new(176, 186, 194)), Green = new(new(112, 142, 118), Grain.Wood, 1, 0.4f),
        Steel = new(new(122, 142, 158), Grain.Metal, 1, 0.5f, 0.3f);

    /// <summary>How high the birthday table is.</summary>
    public const float TableHigh = 78;

    /// <summary>Laid seven years ago, and ironed since: 7 balloons, 2 spoons, 3 hats, 4 cups, and no cake. 156 wide.</summary>
    public static Sculpture BirthdayTable { get; } = new(c =>
    {
        foreach (var (x, z) in new[] { (-64f, -30f), (64, -30), (-64, 30), (64, 30) })
            c.Rod(Ink, 3, 2.4f, 0, new(x, -TableHigh + 4, z), new(x, 0, z));
        // Its middle is at 2 - 78 = -76 and it is 4 thick, so the upper face lies at exactly
        // -TableHigh, where the party is set out.
        c.Block(Linen, new(0, 2 - TableHigh, 0), new(156, 4, 88), 1.6f);
        for (var i = 0; i < 27; i++)            // it hangs in folds, each pressed with an iron
            c.Rod(Linen.Lit(i % 2 * 0.05f - 0.04f), 2.6f, 3.5f, i == 0 ? 0 : 2, new(i * 5.9f - 76.7f, 3 - TableHigh, 42), new(i * 5.94f - 77.2f, 32 - TableHigh, 43.6f));
        c.Rod(Raspberry, 0.9f, 0.9f, 0, new(-78, 30 - TableHigh, 47), new(78, 30 - TableHigh, 47));
        using var top = c.At(0, -TableHigh, 0);
        Party(c);
    });

    private static void Party(Clay c)
    {
        // PartySigns names the same kinds of things for the counting frame, so a cup, spoon, hat
        // or balloon more or less also changes what there is to count.
        foreach (var x in new[] { -57f, -21, 21, 57 })
        {
            c.Block(Linen.Lit(-0.12f), new(x, -0.5f, 25), new(26, 1, 22), 0.3f);
            c.Rod(Raspberry, 0.4f, 0.4f, 0, new(x - 11, -1, 34), new(x + 11, -1, 34));
            Cup(c, new(x + 5, -1, 23));
        }
        // Each spoon lies 13 to the left of a place: -70 belongs to the one at -57, and 8 to the
        // one at 21. The other two places have none.
        foreach (var x in new[] { -70f, 8 })
            Spoon(c, new(x, -1.4f, 26));
        foreach (var (i, (x, z)) in new[] { (-50f, -8f), (47, -8), (66, -18) }.Index())
            Hat(c, new(x, 0, z), i);
        using (c.At(0, 0, -12))                 // the cake comes tonight, as every year
        {
            c.Turned(Sky, "M0 0L8 0C4.4 -2 1.8 -4 1.8 -8L0 -8Z", 0.4f);
            c.Turned(Sky.Lit(0.1f), "M0 -8L17 -8.6L17.4 -10.4L0 -9.6Z", 0.4f);
            c.Hoop(Linen, -10.2f, 16.8f, 0.7f);
        }
        for (var i = 0; i < 7; i++)
            Balloon(c, new(i * 22 - 66, 0, -40), 34 + i % 2 * 11, i);
    }

    private static void Cup(Clay c, Vector3 at)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        c.Turned(Sky, "M0 0L3.6 0L5 -9.4L0 -9.4Z", 0.3f);
        // The hollow goes on to -10, past the rim at -9.4, so no skin is left across the opening.
        // At the rim about 0.7 of wall remains.
        c.Turned(Ink.Lit(-0.4f), "M0 -6L3.8 -6L4.4 -10L0 -10Z", 0.1f, cut: true);
        c.Hoop(Linen.Lit(0.1f), -9.4f, 4.8f, 0.45f);
        c.Bend(Sky, 0.8f, 0.8f, 0, new(4.2f, -7.6f, 0), new(7.8f, -6.4f, 0), new(7.2f, -3.4f, 0), new(3.8f, -2.4f, 0));
    }

    private static void Spoon(Clay c, Vector3 at)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        c.Ball(Tin.Lit(-0.1f), new(0, -0.4f, -7.6f), new Vector3(2.9f, 0.9f, 4.2f));
        c.Rod(Tin.Lit(-0.1f), 0.8f, 1.1f, 0, new(0, -0.4f, -4), new(0, -0.4f, 9.4f));
    }

    private static void Hat(Clay c, Vector3 at, int which)
    {
        using var there = c.At(at.X, at.Y, at.Z, roll: which * 4 - 4);
        var paper = which == 1 ? Gold : Raspberry;
        c.Turned(paper, "M0 0L8 0L0.6 -20L0 -20Z", 0.3f);
        // Kept before the dots are added: Last would then be a dot, and Skin has to look for the
        // surface of the cone.
        var cone = c.Last;
        // Skin starts on the axis, at -4, -8 and -12 by turns, and goes outwards until it meets
        // the paper, so the dots sit on the slope whatever its radius there.
        for (var i = 0; i < 9; i++)
            c.Ball(which == 1 ? Raspberry : Gold, c.Skin(new(0, -4 - i % 3 * 4, 0), new(MathF.Sin(i * 2.1f), 0, MathF.Cos(i * 2.1f)), on: cone), 1.1f);
        c.Ball(Linen.Lit(0.1f), new(0, -21, 0), 2.7f);
    }

    /// <summary>After seven years they are small, wrinkled and still up.</summary>
    private static void Balloon(Clay c, Vector3 at, float high, int which)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        var rubber = new[] { Raspberry, Gold, Sky, Mint }[which % 4];
        c.Rod(Tin, 0.5f, 0.5f, 0, default, new(0, -high, 0));
        c.Ball(Brass, new(0, -0.6f, 0), new Vector3(2, 1.2f, 2));
        // The path is written invariantly, because a decimal comma would break it. With high at 34
        // it reads M0 -34L2.2 -33L0.6 -35.6L0 -35.6Z: a knot, whose tip goes into the rubber that
        // begins at -34.2.
        c.Turned(rubber.Lit(-0.1f), FormattableString.Invariant($"M0 {-high}L2.2 {1 - high}L0.6 {-1.6f - high}L0 {-1.6f - high}Z"), 0.2f);
        c.Ball(rubber, new(0, -high - 10, 0), new Vector3(8.2f, 9.8f, 8.2f));
    }

    /// <summary>The guards' soup carrier. Each storey turns. 20 wide, 50 high.</summary>
    /// <param name="shown">What each storey shows, from the top.</param>
    public static Sculpture SoupCarrier(params int[] shown) => new(c =>
    {
        CarrierFrame(c);
        // Shown needs four entries, the top storey's first: with fewer the recipe throws when it
        // runs, and more are ignored.
        for (var storey = 0; storey < 4; storey++)
            using (c.At(0, StoreyAt(storey), 0))
                c.Put(Storey(shown[storey]));
        // StoreyAt(0) is -8 - 3 * 10.4 = -39.2, and half a storey more gives -44.2, the upper edge
        // on which the lid rests.
        using (c.At(0, StoreyAt(0) - StoreyHigh / 2, 0))
            c.Put(CarrierLid);
    });

    /// <summary>
    /// CarrierWide is used as a radius, so a storey is 22 across. The frame's rods at 12.6 have to
    /// stay outside it.
    /// </summary>
    public const float StoreyHigh = 10, CarrierWide = 11;

    /// <summary>The middle of a storey, counted from the top.</summary>
    public static float StoreyAt(int storey) => -8 - (3 - storey) * (StoreyHigh + 0.4f);

    public static void CarrierFrame(Clay c)
    {
        c.Turned(Brass, "M0 0L10 0L11.6 -2.4L0 -2.4Z", 0.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Brass, 0.9f, 0.9f, 0, new(side * 12.6f, -1.6f, 0), new(side * 12.6f, -50, 0));
            c.Ball(Brass, new(side * 12.6f, -1.4f, 0), 1.5f);
        }
        c.Bend(Brass, 0.9f, 0.9f, 0, new(-12.6f, -50, 0), new(-9, -56, 0), new(0, -59, 0), new(9, -56, 0), new(12.6f, -50, 0));
        c.Rod(Ink, 1.9f, 1.9f, 0, new(-5, -58.6f, 0), new(5, -58.6f, 0));
        // Each storey's tag comes by way of its soup. The top one has Packed[0] = 1, and
        // EatenBy[1] is the bow-tie. A soup in Packed without an entry in EatenBy throws here. The
        // tags belong to the frame, so they stay where they are when a storey turns.
        foreach (var (storey, soup) in Packed.Index())
            using (c.At(-15.4f, StoreyAt(storey), 1.4f))
            {
                c.Block(Linen.Lit(0.1f), default, new(7.6f, 7.6f, 0.9f), 1.6f);
                c.Sign(Ink, EatenBy[soup], new(0, 0, 0.5f), 6.2f, 0.6f);
            }
    }

    /// <summary>The soups of the carrier from the top, as its guards wait for them.</summary>
    public static readonly int[] Packed = [1, 2, 4, 0];

    /// <summary>A guard has his sign, on the menu and on his storey: one for each of the <see cref="Soups"/> that is cooked.</summary>
    public static readonly Dictionary<int, string> EatenBy = new() { [2] = "smoking-pipe", [0] = "top-hat", [1] = "bow-tie", [4] = "billed-cap" };

    /// <summary>Six soups round a tin, in its middle.</summary>
    public static Sculpture Storey(int shown) => new(c =>
    {
        const float r = CarrierWide;
        c.Turned(Linen, FormattableString.Invariant($"M0 {StoreyHigh / 2}L{r} {StoreyHigh / 2}L{r} {-StoreyHigh / 2}L0 {-StoreyHigh / 2}Z"), 0.2f);
        foreach (var y in new[] { -4.5f, 4.5f })
            c.Hoop(Ink, y, r + 0.1f, 0.6f);
        // Six soups at 60 degrees fill the circle, and the one shown gets 0, the front. For shown
        // = 4 the carrot stands at 0, the mushroom at 60 and the pumpkin at -240. Another number
        // of soups needs another angle.
        for (var i = 0; i < Soups.Length; i++)
            using (c.At(0, 0, 0, (i - shown) * 60))
                c.Sign(Soups[i].Colour, Soups[i].Sign, new(0, 0, r - 0.2f), 7.6f, 1.4f);
    });

    public static Sculpture CarrierLid { get; } = new(c =>
    {
        c.Turned(Tin, "M0 0L11.6 0C11 -3.4 4 -5 0 -5Z", 0.4f);
        c.Ball(Raspberry, new(0, -6, 0), new Vector3(2.2f, 2, 2.2f));
    });

    /// <summary>In the order of its storeys. The week's menu paints them alike.</summary>
    public static readonly (string Sign, Material Colour)[] Soups =
    [
        ("pumpkin", Glaze(new(222, 118, 38))), ("peas", Glaze(new(70, 140, 66))), ("circling-fish", Glaze(new(58, 106, 178))), ("tomato", Glaze(new(208, 52, 44))),
        ("carrot", Glaze(new(232, 98, 30))), ("mushroom", Glaze(new(140, 92, 70))),
    ];

    /// <summary>A small red cabinet for one thing. 74 wide, 56 high, about its middle; its back is at 0.</summary>
    public static Sculpture RedCabinet { get; } = new(c =>
    {
        c.Case(Red, new(0, 0, 6), new(74, 56, 13), 3, 2);
        c.Block(Red.Lit(-0.35f), new(0, 0, 1), new(70, 52, 2), 0.4f);
        // Seven columns and three rows. Numbers 9 to 11 are the middle of the second row, at x -10
        // to 10 and y 8, and stay out to leave room for the cake.
        for (var i = 0; i < 21; i++)                                        // quilted as for a crown, and embroidered for a birthday
            if (i is not (9 or 10 or 11))
                c.Ball(Gold, new(i % 7 * 10 - 30, i / 7 * 9 - 1, 3.4f), 0.9f);
        c.Sign(Gold, "stairs-cake", new(0, 8, 3.6f), 15, 0.8f);
        c.Block(Red.Lit(0.05f), new(0, -29, 7), new(80, 4, 18), 1.6f);
        c.Block(Red.Lit(0.05f), new(0, ShelfOf + 0.8f, 6), new(69, 1.6f, 11), 0.4f);
    });

    /// <summary>Its front: a pane above, a counting frame below.</summary>
    public static Sculpture CountingFrame { get; } = new(c =>
    {
        // This panel ends at -8.1, and with the posts and the rail above it leaves a window up to
        // -23.9, through which the shelf and the matches are seen.
        c.Block(Red.Lit(0.07f), new(0, 9.4f, FrontOf - 1), new(70, 35, 3), 0.8f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Red.Lit(0.07f), new(side * 33.4f, -17, FrontOf - 1), new(3.4f, 20, 3), 0.6f);
        c.Block(Red.Lit(0.07f), new(0, -25.6f, FrontOf - 1), new(70, 3.4f, 3), 0.6f);
        foreach (var (x, size) in new[] { (-23f, 7f), (-19, 4), (22, 5) })           // so one sees that there's glass
            c.Rod(new(new(240, 246, 255), Grain.None), 0.3f, 0.3f, 0, new(x - size * 0.5f, -16 + size * 0.6f, FrontOf), new(x + size * 0.5f, -16 - size * 0.6f, FrontOf));
        for (var i = 0; i < 4; i++)
        {
            // PartySigns is declared below and still null while this property is being set, so
            // this works only because the recipe runs later.
            c.Sign(Linen.Lit(0.1f), PartySigns![i], new(RodLeft - 8, RodAt(i), FrontOf + 0.4f), 6.4f, 0.9f);
            c.Rod(Tin, 0.4f, 0.4f, 0, new(RodLeft - 3, RodAt(i), FrontOf + 1.6f), new(RodLeft + 35, RodAt(i), FrontOf + 1.6f));
        }
        c.Block(Ink, new(26.4f, 9.4f, FrontOf + 1.4f), new(17, 33, 3.4f), 1);        // the rest waits behind it
    });

    /// <summary>As it hangs in the corridor: nothing is counted yet.</summary>
    public static Sculpture RedCabinetShut { get; } = new(c =>
    {
        c.Put(RedCabinet!);
        using (c.At(0, ShelfOf, 7, -8, scale: MatchesSize))
            c.Put(Matches!);
        c.Put(CountingFrame!);
    });

    public const float MatchesSize = 1.3f;

    /// <summary>Of the cabinet: its shelf, its front, where its rods begin, and what each counts.</summary>
    public const float ShelfOf = -9, FrontOf = 13, RodLeft = -18;

    /// <summary>
    /// The index is the rod, from the top: RodAt(0) is -2 and RodAt(3) is 20.8. A fifth would come
    /// to 28.4, below the end of the panel at 26.9.
    /// </summary>
    public static readonly string[] PartySigns = ["balloons", "spoon", "party-hat", "coffee-cup"];

    public static float RodAt(int rod) => -2 + rod * 7.6f;

    public static void Beads(Clay c, int count, Vector3 at)
    {
        // A bead is 3 thick and they follow at 3.3, so 0.3 of the rod shows between them. The roll
        // lays their axis along the rod. Of seven beads only the fifth is gold, and a count of 0
        // makes none.
        for (var i = 0; i < count; i++)
            using (c.At(at.X + 1.6f + i * 3.3f, at.Y, at.Z, roll: 90))
                c.Turned(i % 5 == 4 ? Gold : Linen, "M0 1.5L1.6 1.5L2.9 0L1.6 -1.5L0 -1.5Z", 0.4f);
    }

    /// <summary>A box of matches, kept like a jewel. 9 wide.</summary>
    public static Sculpture Matches { get; } = new(c =>
    {
        c.Block(Raspberry, new(0, -3.4f, 0), new(10, 6.8f, 3), 0.4f);
        c.Block(new(new(96, 70, 66), Grain.Stone), new(0, -0.9f, 0), new(10.1f, 1.6f, 3.1f), 0.2f);
        c.Ball(Gold, new(0, -4, 1.5f), new Vector3(2.4f, 2.4f, 0.5f));
        c.Sign(Linen.Lit(0.1f), "flame", new(0, -4, 1.8f), 3.6f, 0.5f);
        for (var i = 0; i < 3; i++)
        {
            c.Rod(Material.Oak.Lit(0.4f), 0.32f, 0.32f, 0, new(-2 + i * 2, -6.4f, 0), new(-3 + i * 2.6f, -10 + i % 2, 0));
            c.Ball(Raspberry.Lit(-0.2f), new(-3 + i * 2.6f, -10.4f + i % 2, 0), 0.66f);
        }
    });

    /// <summary>As thin as a broom, 58 wide and 196 high. Whoever is in it lights his own lamp.</summary>
    public static Sculpture BroomCupboard(float open, bool isLit, Action<Clay>? inside = null) => new(c =>
    {
        c.Case(Green, new(0, -98, 0), new(64, 192, 46), 3.4f);
        c.Block(Green.Lit(0.06f), new(0, -196, 2), new(74, 7, 54), 2.6f);
        // A shut cupboard hides its inside, so neither the brooms nor the caller's own addition is
        // built then. That addition is placed in the cupboard's coordinates, not the door's.
        if (open > 0)
        {
            Broom(c, new(16, -7, 4), -7, Raspberry);
            Broom(c, new(4, -7, -8), 3, Gold);
            inside?.Invoke(c);
        }
        // The origin moves to the hinge at the right edge, and the leaf reaches from there to
        // about -56. So 0 shuts it, 0.9 turns it by 90 degrees, and all that follows, the light
        // included, swings with it.
        using var door = c.At(28, -8, 23, 100 * open);
        c.Block(Green.Lit(0.1f), new(-28, -91, 0), new(57, 182, 4), 1.4f);
        foreach (var (y, high) in new[] { (-136f, 74f), (-48, 62) })
            c.Block(Green.Lit(-0.05f), new(-28, y, 2), new(42, high, 2), 1.4f);
        c.Sign(Linen, "broom", new(-28, -142, 3), 26, 1);
        c.Ball(Brass, new(-50, -92, 5), 3);
        c.Block(Brass, new(-50, -84, 2.4f), new(6, 10, 1.4f), 0.7f);
        c.Ball(isLit ? new(new(150, 255, 210), Grain.None) { Glow = 0.9f } : Makings.Dark, new(-50, -84, 3), new Vector3(1.3f, 1.8f, 0.7f));
        if (isLit)
            using (c.At(-17, -52, 4, roll: -5))                                                  // somebody says sorry
            {
                c.Block(Makings.Paper, default, new(19, 13, 0.8f), 0.3f);
                c.Rod(Raspberry, 0.7f, 0.7f, 0, new(-6, 1, 0.6f), new(-2, -1.4f, 0.6f), new(2, 1, 0.6f), new(6, -1, 0.6f));
            }
        // The leaf ends at 0, so this strip at 1 lies just under it, as light in the gap.
        if (isLit)
            c.Rod(new(new(110, 246, 200), Grain.None) { Glow = 0.7f }, 0.9f, 0.9f, 0, new(-54, 1, 1), new(-2, 1, 1));
    });

    public static void Broom(Clay c, Vector3 at, float roll, Material ribbon)
    {
        using var there = c.At(at.X, at.Y, at.Z, roll: roll);
        c.Rod(Material.Oak.Lit(0.1f), 1.5f, 1.5f, 0, new(0, -26, 0), new(0, -158, 0));
        c.Garment(new(new(222, 178, 96), Grain.Cloth), 1.6f, 0, (new(0, -30, 0), 3, 3), (new(0, -22, 0), 8, 5), (new(0, 0, 0), 13, 6));
        c.Rod(ribbon, 1.1f, 1.1f, 0, new(-7, -20, 5), new(7, -20, 5));
    }

    /// <summary>Grey steel, and beside it a slot with a lamp. 106 wide, 206 high.</summary>
    public static Sculpture LaboratoryDoor { get; } = new(c =>
    {
        Material glow = new(new(96, 226, 220), Grain.None) { Glow = 0.4f };
        c.Case(Ink.Lit(-0.1f), new(0, -103, 0), new(112, 206, 22), 8, 2);
        c.Block(Steel, new(0, -100, 5), new(94, 196, 6), 1.4f);
        c.Bolts(Steel.Lit(0.2f), new(0, -100, 8), 82, 184, 1.8f);
        // Turned shapes stand about the vertical axis. Nodding by 90 degrees lays them against the
        // door as a porthole, its glow 0.6 thicker than the brass rim so that it comes through.
        using (c.At(0, -150, 8, nod: 90))
        {
            c.Turned(Brass, "M0 0L19 0L19 -3L0 -3Z", 0.8f);
            c.Turned(glow, "M0 0L14.6 0L14.6 -3.6L0 -3.6Z", 0.5f);
        }
        c.Put(CardReader!);
        c.Block(Gold.Lit(-0.2f), new(-18, -88, 8.4f), new(34, 17, 0.8f), 0.5f);
        c.Raise(Ink, "SOUP?", new(-18, -84, 9), 9, 0.5f);
    });

    /// <summary>On that door.</summary>
    public static Sculpture CardReader { get; } = new(c =>
    {
        // The place on the door is part of the recipe, so LaboratoryDoor puts it without an
        // offset, and alone it isn't centred on 0.
        using var there = c.At(27, -98, 9);
        c.Block(Makings.Glaze(new(94, 108, 138)), default, new(24, 32, 4), 1.6f);
        c.Block(Makings.Dark, new(0, 3, 2), new(17, 2.2f, 1.4f), 0.4f);
        c.Ball(new(new(255, 92, 84), Grain.None) { Glow = 0.25f }, new(0, -9, 2), new Vector3(3, 3, 1.6f));
    });

    /// <summary>Two pairs of boots below, a lunch box on top. 130 wide; its seat is 46 high.</summary>
    public static Sculpture GuardsBench { get; } = new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.Block(Ink.Lit(i % 2 * 0.08f), new(0, -46, i * 13 - 13), new(136, 4.4f, 12), 1.4f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Ink.Lit(-0.1f), new(side * 56, -22, 0), new(6, 44, 34), 1.6f);
            using (c.At(side * 30 - 4, 0, 4, side * 14, scale: 0.86f))
                c.Put(Finds.Boot);
            using (c.At(side * 30 + 2, 0, -10, side * 14 + 8, scale: 0.86f))
                c.Put(Finds.Boot);
        }
    });

    /// <summary>It comes at seven. 92 wide, 80 high; a pot stands on it.</summary>
    public static Sculpture SoupTrolley(bool hasLid) => new(c =>
    {
        c.ServingTrolley(Tin, Ink, 80);
        using (c.At(-14, -82, 0))
            c.Put(SoupPot(hasLid));
        using (c.At(26, -81, 4, 20, scale: 1.2f))
            c.Put(Finds.Soup);
        using (c.At(4, -21, 2, 0, scale: 1.4f))
            c.Put(Finds.Loaf);
    });

    /// <summary>34 wide, 27 high with its lid.</summary>
    public static Sculpture SoupPot(bool hasLid) => new(c =>
    {
        var enamel = Glaze(new(226, 96, 62));
        c.Turned(enamel, "M0 0L15 0C17 -2 17 -4 17 -20L0 -20Z", 0.6f);
        c.Turned(Glaze(new(126, 154, 56)), "M0 -16L15.6 -16L15.6 -22L0 -22Z", 0.2f, cut: true);
        c.Hoop(Linen, -20, 16.8f, 0.8f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(enamel.Lit(-0.2f), 1.4f, 1.4f, 0, new(side * 16, -16, -4), new(side * 22, -17, 0), new(side * 16, -16, 4));
        // The recipe ends here for an open pot: the two shapes below are the lid, whose edge of
        // 17.4 overlaps the pot's 17, and its knob.
        if (!hasLid)
            return;
        c.Turned(enamel.Lit(0.08f), "M0 -20L17.4 -20C16 -23.6 6 -25.4 0 -25.4Z", 0.4f);
        c.Ball(Linen, new(0, -27, 0), new Vector3(3, 2.4f, 3));
    });
}
