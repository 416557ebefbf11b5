/*
 * Registers what can be carried out of the laboratory, and models it in clay. Level16Scene.Build
 * calls LabItems after the hut's and the house's items and before the rooms. Things that come in
 * several kinds share one method: the three flasks differ in brew and sign, the two gloves in
 * colour and mood, and the pan may be empty or full. Those methods lay their shapes in the clay
 * they are given, so a caller can add its own before or after. What is inside a glass is laid
 * before the glass.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void LabItems()
    {
        Item(Chain, LabFinds.Chain);
        Item(Gear, LabFinds.Gear);
        Item(Milk, LabFinds.Milk);
        Item(Berries, LabFinds.Berries);
        Item(Dill, LabFinds.Dill);
        Item(Burner, LabFinds.Burner);
        Item(Matches, LabFinds.Matches);
        Item(ColdGlove, LabFinds.ColdGlove);
        Item(WarmGlove, LabFinds.WarmGlove);
        Item(Sauce, LabFinds.Sauce);
        Item(Notebook, LabFinds.Notebook);
    }
}

/// <summary>What can be carried out of the laboratory, in clay: each is the same in its room, from near, and in the bar.</summary>
internal static class LabFinds
{
    /// <summary>
    /// Honey, Iron and Clear are made with Lit and with, or from nothing, so the kit's own
    /// materials stay as they are.
    /// </summary>
    public static readonly Material
        Clear = new(new(206, 228, 226), Grain.None, 1, 0, 1) { Clear = 0.74f }, Honey = new(new(206, 146, 82), Grain.Wood, 1, 0.5f), Iron = Material.Iron.Lit(0.24f) with { Gloss = 0.4f };

    /// <summary>
    /// Sauces is the material and Sauce is the sculpture, a pan that is filled with it.
    /// </summary>
    private static readonly Material Ink = Cloth(new(50, 44, 62)), Sauces = Glaze(new(112, 62, 36)) with { Gloss = 0.9f };

    private static Material Cloudberry { get; } = new(new(244, 142, 44), Grain.None, 1, 0, 0.5f);

    // ---- three flasks, each with a sign of clay on its belly

    public static Sculpture Milk { get; } = new(c =>
    {
        Flask(c, Glaze(new(232, 230, 222)));
        // The glass bulges to about 7.2 at this height, so a sign at 6.9 has its middle just
        // inside and its face outside. The other two flasks put theirs at the same place; a change
        // of the flask's outline must move all three.
        using var cow = c.At(0, -6, 6.9f, 0, -6);
        Cow(c);
    });

    /// <summary>Her face, seen from the front.</summary>
    public static void Cow(Clay c)
    {
        c.Ball(White, default, new Vector3(2.5f, 2.8f, 1));
        c.Ball(Ink, new(-1.2f, -1, 0.5f), new Vector3(1.1f, 1.3f, 0.6f));
        c.Ball(Glaze(Pink), new(0, 1.7f, 0.6f), new Vector3(2, 1.3f, 0.8f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(White, new(side * 3, -1.2f, 0), new Vector3(1.2f, 0.7f, 0.5f));
            c.Ball(Ink, new(side * 1, -0.6f, 1), 0.35f);
            c.Rod(Brass, 0.4f, 0.2f, 0, new(side * 1.3f, -2.4f, 0), new(side * 1.9f, -3.8f, 0));
        }
    }

    public static Sculpture Berries { get; } = new(c =>
    {
        for (var i = 0; i < 12; i++)
        {
            // A step of 2.4 radians is about 137.5 degrees, so no berry lies straight above the
            // one before it. The ring narrows from 4 to 2.02 while the heap climbs from -1.8 to
            // -8.4.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var wide = 4 - i * 0.18f;
            Berry(c, new(sin * wide, -1.8f - i * 0.6f, cos * wide), 1.5f);
        }
        // No brew, for the berries are the filling.
        Flask(c, null);
        using var sign = c.At(0, -6, 6.9f, 0, -6);
        c.Ball(White, default, new Vector3(3, 3.1f, 0.5f));
        Berry(c, new(0, 0.4f, 0.7f), 1.9f);
    });

    public static Sculpture Dill { get; } = new(c =>
    {
        // The brew is made a little clear, where the milk is not.
        Flask(c, Glaze(new(118, 168, 70)) with { Clear = 0.2f });
        using var sign = c.At(0, -6, 6.9f, 0, -6);
        c.Ball(White, default, new Vector3(3, 3.1f, 0.5f));
        // It starts 2.4 below the middle and is 4.8 high, so the twig is centred on its white
        // disc.
        Twig(c, new(0, 2.4f, 0.7f), 4.8f);
    });

    /// <summary>A berry of berries.</summary>
    public static void Berry(Clay c, Vector3 at, float size)
    {
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Runs from 1 at the top to -1 at the bottom, and the root below gives the width of
            // the ball at that height. The 11 is one less than the count of 12 and must stay so:
            // with a thirteenth bead, up would be -1.18, and the root of a negative number is NaN.
            var up = 1 - i * 2f / 11;
            c.Ball(Cloudberry.Lit(i % 3 * 0.1f), at + new Vector3(sin * MathF.Sqrt(1 - up * up), -up, cos * MathF.Sqrt(1 - up * up) * 0.6f) * size * 0.7f, size * 0.46f);
        }
        c.Leaf(Green, at + new Vector3(-0.3f, -size, 0), size * 0.9f, roll: -50);
        c.Leaf(Green, at + new Vector3(0.3f, -size, 0), size * 0.9f, roll: 50);
    }

    public static void Twig(Clay c, Vector3 at, float high)
    {
        // All sizes are shares of high, so one twig serves at any scale. At 4.8 the lowest pair
        // leaves the stem at 0.96 and ends 1.63 to the side; the highest leaves at 4.03 and ends
        // 0.67 to the side, a little above the stem.
        var green = Glaze(new(58, 130, 52));
        c.Rod(green, high * 0.05f, high * 0.04f, 0, at, at - new Vector3(0, high, 0));
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                c.Rod(green.Lit(0.12f), high * 0.04f, high * 0.025f, 0, at - new Vector3(0, high * (0.2f + i * 0.16f), 0), at - new Vector3(-side * high * (0.34f - i * 0.05f), high * (0.42f + i * 0.15f), 0));
    }

    /// <summary>A round bottle with a cork.</summary>
    public static void Flask(Clay c, Material? brew)
    {
        // Null means an empty flask. The brew stops at -9.6, below the shoulder, and its belly of
        // about 6.4 stays within the glass.
        if (brew is not null)
            c.Turned(brew, "M0 -0.6L3.4 -0.6C7 -1.6 7 -7.4 5.6 -9.6L0 -9.6Z", 0.3f);
        c.Turned(Clear, "M0 0L3.6 0C8.4 -1 8.2 -9.4 4.2 -12C2.4 -13.2 2 -13.8 2 -15L2 -18L0 -18Z", 0.4f);
        c.Hoop(Clear with { Clear = 0.3f }, -17.6f, 2.2f, 0.5f);
        // The cork begins at -16, two below the rim, so it sits in the neck and doesn't balance on
        // it.
        c.Turned(Cork, "M0 -16L1.6 -16L2 -20.4L0 -20.4Z", 0.4f);
        c.Bend(White, 0.26f, 0.18f, 0, new(-4.8f, -9.2f, 4.4f), new(-5.9f, -7, 4), new(-6, -5, 4));
    }

    // ---- fire

    /// <summary>Blue spirit behind glass, and a wick that has burned before.</summary>
    public static Sculpture Burner { get; } = new(c =>
    {
        c.Turned(new(new(58, 118, 236), Grain.None, 1, 0, 0.8f) { Glow = 0.2f }, "M0 -0.6L6.4 -0.6L6.8 -3.6L0 -3.6Z", 0.3f);
        c.Turned(Clear, "M0 0L6.6 0C8.6 -2 7 -5.6 3 -6.6L0 -6.6Z", 0.4f);
        c.Turned(Brass.Lit(0.1f), "M0 -6L3.4 -6L3.4 -8L2 -8.6L0 -8.6Z", 0.4f);
        // The wick is white up to -11 and charred from -10.8 on; the overlap of 0.2 hides the
        // seam.
        c.Rod(White, 1.1f, 1, 0, new(0, -8, 0), new(0.2f, -11, 0));
        c.Rod(Dark, 1, 0.5f, 0, new(0.2f, -10.8f, 0), new(0.8f, -12.6f, 0));
    });

    /// <summary>It is blue, for the spirit is good.</summary>
    public static Sculpture Flame { get; } = new(c =>
    {
        // The flame has its foot at zero and knows nothing of the burner. To sit on the wick,
        // whose tip is at -12.6, it has to be raised by whoever places it. The yellow core is laid
        // in the blue, which is clear enough to show it.
        c.Turned(new(new(86, 150, 255), Grain.None) { Glow = 0.7f, Clear = 0.6f }, "M0 0C3.4 -1 3 -5 0.6 -11L0 -12Z", 0.3f);
        c.Turned(new(new(255, 214, 120), Grain.None) { Glow = 1 }, "M0 -0.4C1.7 -1 1.6 -3.4 0.3 -6.4L0 -7Z", 0.2f);
    });

    /// <summary>The bear on the box is asleep. The matches are "Long Night".</summary>
    public static Sculpture Matches { get; } = new(c =>
    {
        Material blue = new(new(40, 84, 150), Grain.Paper), red = Glaze(new(200, 52, 44));
        // As wide as the sleeve but 3 further to the right, so the drawer looks half open.
        c.Block(Paper, new(2.4f, -4.2f, 0), new(13, 7.6f, 3.4f), 0.3f);
        c.Block(blue, new(-0.6f, -4.2f, 0), new(13, 8.4f, 4.2f), 0.4f);
        c.Block(Hide.Lit(-0.2f), new(-0.6f, -8.4f, 0), new(12.6f, 0.4f, 3.4f), 0.1f);
        for (var i = 0; i < 4; i++)
        {
            // The matches start at x = 5, hidden by the sleeve that ends at 5.9. i % 2 makes every
            // second one longer by 1, and the heads below use the same sum, so change both
            // together.
            c.Rod(Honey.Lit(0.3f), 0.36f, 0.36f, 0, new(5, -2 - i * 1.5f, 1), new(9.4f + i % 2, -2 - i * 1.6f, 1.1f));
            c.Ball(red, new(9.8f + i % 2, -2 - i * 1.6f, 1.1f), new Vector3(0.9f, 0.6f, 0.6f));
        }
        using var face = c.At(-0.6f, -4, 2.3f);
        c.Ball(White, default, new Vector3(2.8f, 2.5f, 0.5f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(White, new(side * 2.2f, -2, 0), new Vector3(1, 1, 0.4f));
            c.Rod(Dark, 0.2f, 0.2f, 0, new(side * 1.7f, -0.4f, 0.5f), new(side * 0.7f, -0.2f, 0.6f));
        }
        c.Ball(Dark, new(0, 0.7f, 0.6f), new Vector3(0.7f, 0.5f, 0.3f));
    });

    // ---- the winch

    public static Sculpture Chain { get; } = new(c =>
    {
        // Three coils, each 1.2 narrower and 2.6 higher than the last: the radii are 9.4, 8.2 and
        // 7. Circle's points are stretched by 1.15 in x to an oval, and one more point at the
        // front is added to the end of each coil.
        for (var turn = 0; turn < 3; turn++)
            c.Chain(Iron.Lit(turn * 0.08f), 1.9f, [.. Circle(17, 9.4f - turn * 1.2f, -1.6f - turn * 2.6f).Select(at => at with { X = at.X * 1.15f }), new Vector3(0.4f, -1.6f - turn * 2.6f, 9.4f - turn * 1.2f)]);
        // The loose end comes down from the heap to the ground at x = 17, where the brass hook
        // takes over at 18.
        c.Chain(Iron.Lit(0.16f), 1.9f, new(6, -7, 6), new(12, -2, 9), new(17, -1.6f, 6));
        c.Bend(Brass, 1, 0.7f, 0, new(18, -1.6f, 6), new(22, -1.6f, 5), new(23, -1.6f, 9), new(20, -1.6f, 10));
    });

    /// <summary>It faces the viewer.</summary>
    public static Sculpture Gear { get; } = new(c =>
    {
        // Lifted by the 11 that is also given to Cog, so that the teeth touch the ground.
        using var up = c.At(0, -11, 0);
        c.Cut(Iron.Lit(0.1f), Cog(14, 8.6f, 11, 0.2f), 3, 0.5f);
        c.Ring(Iron.Lit(0.26f), new(0, 0, 1.6f), 7, 0.8f);
        // The holes are dark, flat balls on the face, 72 degrees apart. Nothing is cut away.
        for (var i = 0; i < 5; i++)
            using (c.At(0, -0, 1, roll: i * 72))
                c.Ball(Dark, new(0, -4.6f, 0.8f), new Vector3(1.3f, 1.5f, 0.4f));
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(Brass, "M0 -3L2.6 -3L2.6 3L0 3Z", 0.4f);
        c.Block(Dark, new(0, 0, 2.9f), new(2.2f, 2.2f, 0.6f), 0.1f);
    });

    /// <summary>
    /// This is not what the item Bolt shows; HouseItems takes that from HouseFinds.
    /// </summary>
    public static Sculpture Bolt { get; } = new(c =>
    {
        using (c.At(0, -15.4f, 0, 0, 90, scale: 1.7f))
            c.Cut(Iron.Lit(0.2f), Hexagon, 2.4f, 0.4f);
        c.Rod(Iron.Lit(0.1f), 1.7f, 1.6f, 0, new(0, -14, 0), new(0, -1, 0));
        // Six separate hoops, 1.1 apart and each tipped by 8 degrees, pass for a thread.
        for (var i = 0; i < 6; i++)
            using (c.At(0, -7 + i * 1.1f, 0, 0, 8))
                c.Hoop(Iron.Lit(0.3f), 0, 1.7f, 0.35f);
    });

    // ---- a warmer hand

    public static Sculpture ColdGlove { get; } = Rubber(new(74, 132, 196), isWarm: false);
    /// <summary>
    /// Both gloves come from Rubber, so all fingers are in the same place and only colour, face and
    /// steam change when one takes the place of the other.
    /// </summary>
    public static Sculpture WarmGlove { get; } = Rubber(new(238, 128, 132), isWarm: true);

    /// <summary>Full of sand, with a knot at its wrist. Somebody has drawn a face on it, for long evenings.</summary>
    private static Sculpture Rubber(SKColor colour, bool isWarm) => new(c =>
    {
        var skin = Glaze(colour) with { Gloss = 0.35f };
        c.Ball(skin, new(0, -13, 0), new Vector3(7, 7.6f, 4));
        // Index gives each fingertip its number, and the number gives its root: -4.6, -1.6, 1.4
        // and 4.4. The roots are 3 apart and the tips about 6.5, so the fingers spread.
        foreach (var (i, (x, y)) in new[] { (-10, -24), (-3.6f, -28.6f), (3.4f, -28.2f), (9.6f, -23.4f) }.Index())
            c.Rod(skin, 2.7f, 2.6f, 0.6f, new(-4.6f + i * 3, -16, 0), new(x, y, 0.4f));
        c.Rod(skin, 3.2f, 2.8f, 1.6f, new(-4, -10, 0), new(-11.4f, -12, 1), new(-14.4f, -15.6f, 1));
        c.Turned(skin.Lit(0.1f), "M0 -7L4 -7L5.6 -1L0 0Z", 0.6f, join: 1.4f);
        c.Hoop(White, -6.6f, 4.3f, 0.8f);
        c.Bow(White, new(0, -6.4f, 4.8f), 3.4f);
        // Open eyes when warm, and slits that slope a little when cold.
        foreach (var side in new[] { -1, 1 })
            if (isWarm)
                c.Ball(Dark, new(side * 2.3f, -15, 3.7f), new Vector3(0.7f, 0.9f, 0.4f));
            else
                c.Rod(Dark, 0.3f, 0.3f, 0, new(side * 3, -14.6f, 3.7f), new(side * 1.5f, -14.4f, 4));
        // As y grows downwards, a middle of -11 between corners of -12.4 is a smile. At -12.2 the
        // mouth is all but straight.
        c.Bend(Dark, 0.3f, 0.3f, 0, new(-1.6f, -12.4f, 4.2f), new(0, isWarm ? -11 : -12.2f, 4.3f), new(1.6f, -12.4f, 4.2f));
        if (!isWarm)
            return;
        // The fingertips end near -31, and there the steam begins.
        foreach (var x in new[] { -5f, 3 })
            c.Steam(new(new(246, 240, 236), Grain.None) { Clear = 0.5f }, new(x, -31, 0), 1.7f, 6, 0.6f);
    });

    // ---- breakfast

    /// <summary>A copper pan, and what is in it.</summary>
    public static Sculpture Pan(Material? sauce) => new(c => Pan(c, sauce));

    /// <summary>
    /// Apart from the public Pan, so that Sauce can go on working in the same clay. Null leaves the
    /// pan empty.
    /// </summary>
    private static void Pan(Clay c, Material? sauce)
    {
        c.Turned(Material.Copper, "M0 0L9 0L10.6 -6.4L0 -6.4Z", 0.6f);
        // With cut it takes clay away. The shape goes up to -8, past the rim at -6.4, so the pan
        // is open, and it starts at -1, which leaves a bottom. The sauce must come after it, or it
        // would be hollowed out too.
        c.Turned(Material.Copper.Lit(-0.24f), "M0 -1L8 -1L9.8 -8L0 -8Z", cut: true);
        if (sauce is not null)
            c.Turned(sauce, "M0 -3L9 -3L9.4 -5L0 -5.3Z", 0.3f);
        c.Rod(Iron, 1.1f, 1.4f, 0, new(9.6f, -5, 0), new(24, -8, 0));
        c.Ring(Iron, new(26, -8.4f, 0), 1.7f, 0.6f);
    }

    public static Sculpture Sauce { get; } = new(c =>
    {
        Pan(c, Sauces);
        // A swirl at about -5.5, just above the sauce, which ends at -5.3 in the middle.
        c.Bend(Sauces.Lit(0.2f), 0.6f, 0.3f, 0, new(-4, -5.4f, 2), new(0, -5.6f, 5), new(4, -5.4f, 1), new(0, -5.5f, -2), new(-1, -5.5f, 1));
        c.Steam(new(new(246, 240, 236), Grain.None) { Clear = 0.5f }, new(-5, -7, 6), 1.9f, 9, -0.5f);         // beside the tap
    });

    // ---- Father's notebook

    /// <summary>Oilcloth, and a bookmark of wool.</summary>
    public static Sculpture Notebook { get; } = new(c =>
    {
        Material cloth = new(new(40, 92, 92), Grain.Leather, 1, 0.6f, 0.5f);
        // Smaller than the covers by 1.2 in height, so that they stand out above and below the
        // pages.
        c.Block(Paper, new(0.3f, -9.6f, 0), new(13.6f, 18, 2.6f), 0.3f);
        foreach (var z in new[] { -1.6f, 1.6f })
            c.Block(cloth, new(0, -9.6f, z), new(14.6f, 19.2f, 0.8f), 0.5f);
        c.Block(cloth, new(-7, -9.6f, 0), new(1, 19.2f, 3.6f), 0.5f);
        // The strap is 4.3 deep, and the covers together measure 4, so it lies over both.
        c.Block(Glaze(new(196, 60, 50)), new(5, -9.6f, 0), new(1, 19.4f, 4.3f), 0.3f);
        // It begins between the pages and hangs to 3.4 below zero, so the book's lowest point is
        // not its cover.
        c.Bend(Cloth(new(240, 190, 52)), 0.5f, 0.5f, 0, new(-1, -1, 0.6f), new(-1, 1.6f, 1.4f), new(-2, 3.4f, 1));
        // The outline is drawn large: a scale of 0.1 brings its thickness of 7 down to 0.7, half
        // of it sunk in the cover.
        using (c.At(-0.8f, -11, 2, roll: 38, scale: 0.1f))
            c.Cut(Brass, Engraving.SwallowOutline, 7, 1);
    });
}
