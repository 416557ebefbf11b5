/*
 * Models the sunken ferry, its sign and the line-thrower from simple solids. Each is a recipe that
 * receives a Clay and adds pieces to it in local coordinates, with y growing downwards and z
 * towards the viewer; the room decides where they stand and how they lean. Ferry and Sign are made
 * once and shared, while Thrower gives a new sculpture per call, as its cord and arrow vary.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>A ferry with a tea-room, which lies on the sand and still has light in it.</summary>
internal static class ReefWreck
{
    /// <summary>
    /// Glow makes the portholes and cabin windows shine by themselves, so they look lit in the dark
    /// water.
    /// </summary>
    private static readonly Material Lamplit = new(new(255, 206, 112), Grain.None) { Glow = 0.55f };

    public static Sculpture Ferry { get; } = new(c =>
    {
        var hull = ReefClay.Hull;
        c.Cut(hull.Lit(-0.2f), "M-230 -92L60 -108L196 -158C188 -84 150 -20 96 14L-230 20Z", 90, 6);
        for (var i = 0; i < 8; i++)
        {
            var share = i / 8f;
            // Planks lie 13 apart at the stern but 19.4 at the bow, where they also end further
            // back, from x = 188 down to 120. That follows the slanting bow of the outline above;
            // change the two together.
            c.Bend(hull.Lit(i % 3 * 0.08f + 0.04f), 6.6f, 5.4f, 0, new(-226, -86 + i * 13, 46), new(40, -98 + i * 13.4f, 48), new(132 - share * 26, -118 + i * 15, 40), new(188 - share * 78, -146 + i * 19.4f, 14));
        }
        c.Bend(Makings.Glaze(new(214, 84, 66)), 5, 4.4f, 0, new(-228, -96, 48), new(50, -110, 50), new(136, -132, 42), new(196, -162, 10));
        for (var i = 0; i < 6; i++)
        {
            var x = -176 + i * 43f;
            // The portholes climb by 0.8 each, as the planks do towards the bow. Ball, ring and
            // bar share one centre and lie one before the other.
            c.Ball(Lamplit, new(x, -56 - i * 0.8f, 54), new Vector3(11.8f, 11.8f, 7));
            c.Ring(Material.Brass, new(x, -56 - i * 0.8f, 58), 13, 2.8f);
            c.Rod(Material.Brass, 1, 1, 0, new(x - 12, -56 - i * 0.8f, 62), new(x + 12, -56 - i * 0.8f, 62));
        }
        for (var i = 0; i < 11; i++)           // what is left of the rail
        {
            // The feet follow the deck: gently up to post 6, at -111, then by 12 a post to -160 at
            // the bow.
            var (x, y) = (-200 + i * 36f, i < 7 ? -98 - i * 2.2f : -112 - (i - 6) * 12f);
            // Without these two posts there is a gap, and the handrail below leaves out the same
            // stretch, from x = -116 to -22.
            if (i is 3 or 4)
                continue;
            c.Rod(Material.Brass.Lit(-0.1f), 1.8f, 1.8f, 0, new(x, y, 30), new(x + (i % 3 - 1) * 4, y - 34, 30));
        }
        c.Rod(Material.Brass.Lit(-0.1f), 1.9f, 1.9f, 0, new(-204, -131, 30), new(-128, -136, 30), new(-116, -120, 34));
        c.Bend(Material.Brass.Lit(-0.1f), 1.9f, 1.9f, 0, new(-22, -142, 30), new(52, -156, 30), new(124, -178, 28), new(168, -194, 20));
        // A cabin with curtains, and a funnel that has given up.
        c.Block(Makings.Glaze(new(232, 222, 196)), new(-130, -150, -10), new(150, 92, 60), 5);
        c.Block(hull.Lit(0.1f), new(-130, -198, -10), new(170, 8, 76), 3);
        for (var i = 0; i < 3; i++)
        {
            // The cabin's front is at z = 20, and the panes reach to 21, just enough to stand out
            // from it.
            c.Block(Lamplit, new(-176 + i * 46, -154, 19), new(30, 38, 4), 3);
            foreach (var side in new[] { -1, 1 })
                c.Bend(Makings.Cloth(new(226, 116, 112)), 3, 4, 0, new(-176 + i * 46 + side * 12, -172, 23), new(-176 + i * 46 + side * 14, -152, 23), new(-176 + i * 46 + side * 10, -136, 23));
        }
        // Within this block the origin is the funnel's foot and the axes lean by 24, so its parts
        // can be given as if it stood upright.
        using (c.At(-70, -196, -16, 0, 0, 24))
        {
            c.Rod(Makings.Glaze(new(214, 84, 66)), 19, 17, 0, new(0, 10, 0), new(0, -64, 0));
            c.Rod(Makings.Glaze(new(244, 236, 214)), 18.6f, 18.2f, 0, new(0, -30, 0), new(0, -44, 0));
            c.Rod(Makings.Dark, 13, 13, 0, new(0, -78, 0), new(0, -82, 0));
        }
        // The remainders scatter five lumps around each spot without a random source. Beyond x =
        // 90 they move back, to z = 22 at x = 150, because the hull narrows there.
        foreach (var (x, y, size) in new[] { (150f, -60f, 9f), (124, -24, 12), (-206, -30, 11), (60, -20, 8), (-60, 0, 12) })
            for (var i = 0; i < 5; i++)
                c.Ball(i % 2 == 0 ? ReefClay.Pink : ReefClay.Orange, new(x + i * 7 % 17 - 8, y + i * 11 % 15, 46 - MathF.Max(0, x - 90) * 0.4f), size * (0.5f + i % 3 * 0.2f));
    });

    /// <summary>It hangs by one chain.</summary>
    public static Sculpture Sign { get; } = new(c =>
    {
        c.Block(ReefClay.Hull.Lit(0.3f), default, new(104, 32, 5), 3);
        // The inner board reaches to z = 3.6, before the frame's 2.5, and the letters start at
        // 4.4, so no layer hides the next.
        c.Block(ReefClay.Hull.Lit(-0.1f), new(0, 0, 1.6f), new(94, 23, 4), 2);
        c.Raise(Makings.White, "TEA ROOM", new(0, 0.6f, 4.4f), 17, 1);
    });

    /// <summary>It threw lines to people in need. A life-buoy is painted on its stock. It points to the right.</summary>
    public static Sculpture Thrower(bool hasCord, bool hasArrow) => new(c =>
    {
        var green = ReefClay.Patina;
        c.Turned(green.Lit(-0.16f), "M0 0L15 0L13 -4L5 -7L4.4 -30L0 -30Z", 0.8f);
        c.Ball(ReefClay.Brass, new(0, -32, 0), 6);
        // This lasts to the end of the recipe: everything below is tilted with the stock, and only
        // the foot and its ball stay upright.
        using var aimed = c.At(0, -40, 0, 0, 0, -12);
        c.Block(ReefClay.Hull.Lit(0.18f), new(-4, 0, 0), new(84, 9, 11), 3);
        c.Block(ReefClay.Hull.Lit(0.1f), new(-46, 6, 0), new(20, 17, 10), 4, join: 4);
        c.Rod(green.Lit(-0.4f), 1.8f, 1.8f, 0, new(-30, -4.4f, 0), new(38, -4.4f, 0));
        c.Ring(Makings.Glaze(new(226, 74, 60)), new(-8, 0, 6), 3.4f, 1.1f);
        // Four white bands at 45, 135, 225 and 315 degrees turn the red ring into a life-buoy.
        for (var i = 0; i < 4; i++)
            using (c.At(-8, 0, 6.4f, 0, 0, i * 90 + 45))
                c.Block(Makings.White, new(3.4f, 0, 0), new(2.4f, 1.6f, 2), 0.4f);
        foreach (var side in new[] { -1, 1 })
        {
            // Side mirrors the arm of the bow in z. The cord starts at its tip, (18, -4, 40), and
            // runs to x = -22 when an arrow is laid in, or to 16, nearly straight across, when
            // none is.
            c.Bend(green, 3.4f, 1.7f, 0, new(34, -2, side * 3), new(36, -3, side * 18), new(26, -4, side * 34), new(18, -4, side * 40));
            c.Ball(ReefClay.Brass, new(18, -4, side * 40), 2.4f);
            if (hasCord)
                c.Rod(Makings.Cloth(new(220, 62, 56)), 0.9f, 0.9f, 0, new(18, -4, side * 40), new(hasArrow ? -22 : 16, -5.4f, 0));
        }
        c.Rod(ReefClay.Brass, 1.6f, 1.4f, 0, new(-26, 5, 0), new(-30, 14, 0));
        // The arrow starts at the same -22 to which the cord is drawn. It does not depend on
        // hasCord: alone, it lies on the stock without a cord.
        if (hasArrow)
            using (c.At(-22, -7, 0, 0, 0, 90))
                c.Put(ReefClay.Arrow);
        for (var i = 0; i < 7; i++)
            c.Ball(i % 2 == 0 ? ReefClay.Sand.Lit(0.1f) : ReefClay.Pink, new(i * 17 % 46 - 30, -5, i % 2 == 0 ? 5.4f : -5), 1.3f + i % 3 * 0.4f);
    });
}
