/*
 * Holds the materials of the salt marsh and the shapes built from them: reeds, boat, tree, sign,
 * gulls, boards, pump house and cloud. Methods that take a Clay add to whatever the caller is
 * shaping, at the caller's place and turn, while the Sculpture members wrap a recipe of their own.
 * Up is negative y, and what stands has its foot near 0; the wheel has its hub there instead.
 * Nothing is random: variety comes from remainders of the loop counter, so a shape comes out the
 * same at each build.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What stands about at the end of the land: silver mud, reeds, and what the sea has forgotten.</summary>
internal static class MarshClay
{
    /// <summary>
    /// Shared by the shapes below and by BowLocker, so a new Hull or Cream recolours both the whole
    /// boat and the close-up of its bow. For a variant use with, as BowLocker does, which makes a
    /// copy and leaves the shared one as it is.
    /// </summary>
    public static readonly Material
        Mud = new(new(190, 156, 146), Grain.Stone, 1, 0.6f) { IsMatt = true }, WetMud = new(new(112, 84, 104), Grain.None, 1, 0, 0.8f), Sand = new(new(196, 178, 172), Grain.Stone, 1, 0.6f), Green = new(new(128, 148, 104), Grain.None, 1, 0, 0.1f),
        Cattail = new(new(126, 84, 66), Grain.Cloth), Grey = new(new(176, 166, 160), Grain.Wood), Plank = new(new(158, 132, 118), Grain.Wood), Hull = new(new(96, 138, 160), Grain.Wood, 1, 0.6f),
        Cream = new(new(226, 212, 190), Grain.Wood, 1, 0.5f), Scarf = Cloth(new(222, 58, 54)), Rust = new(new(172, 92, 58), Grain.Stone, 1, 0.9f), Enamel = new(new(228, 226, 218), Grain.None, 1, 0, 0.6f),
        Tar = new(new(92, 106, 126), Grain.Wood), Thatch = new(new(176, 156, 112), Grain.Cloth, 1, 1.2f);

    /// <summary>
    /// Only Bird uses these three. The spots on the tree take AnimalParts.White, not this White.
    /// </summary>
    private static readonly Material White = Glaze(new(226, 228, 230)), Wing = Glaze(new(150, 162, 180)), Beak = Glaze(new(244, 176, 62));

    /// <summary>Reeds that all look to the morning.</summary>
    public static void Reeds(this Clay c, Vector3 at, float wide, float deep, int count, float high = 70, Material? colour = null)
    {
        // The colour replaces only the green of the stalks; the cattails keep their brown.
        var green = colour ?? Green;
        for (var i = 0; i < count; i++)
        {
            // The remainder is taken before the last multiplication, so the factor runs from 0.66
            // to just under 1.16. With high at 70, reed 0 is 46.2 tall and reed 1 about 72.6: high
            // is a middling size, not a limit.
            var tall = high * (0.66f + i * 0.7549f % 1 * 0.5f);
            // Steps of 0.618 and 0.5698, wrapped at 1, spread the feet over the plot without rows.
            // Taking off 0.5 centres the plot on at: reed 0 stands in a corner at -0.5, reed 1 at
            // 0.118 of the width.
            var foot = at + new Vector3((i * 0.618f % 1 - 0.5f) * wide, 0, (i * 0.5698f % 1 - 0.5f) * deep);
            // Leans by 0.06 to 0.28 of the reed's own height; reeds 0, 5, 10 and so on lean the
            // other way.
            var lean = tall * (0.06f + i * 0.41f % 1 * 0.22f) * (i % 5 == 0 ? -1 : 1);
            // Thickness follows high and not tall, so short reeds are as stout as long ones. The
            // middle point has 0.6 of the height but only 0.3 of the lean, which makes the tip
            // droop.
            c.Bend(green.Lit(i % 5 * 0.07f - 0.14f), high * 0.017f, high * 0.005f, 0, foot, foot + new Vector3(lean * 0.3f, -tall * 0.6f, 0), foot + new Vector3(lean, -tall, 0));
            if (i % 3 == 0)
                c.Rod(Cattail, high * 0.024f, high * 0.02f, 0, foot + new Vector3(lean * 0.36f, -tall * 0.72f, 1), foot + new Vector3(lean * 0.62f, -tall * 0.86f, 1));
        }
    }

    /// <summary>A rowing boat of six strakes a side, 260 long. Its bow points to the right; its keel is at 0.</summary>
    public static void Boat(Clay c)
    {
        // Half the breadth at the bottom, half the breadth at the rail, and the height at the
        // stern.
        const float keel = 20, half = 56, high = 58;
        float[] along = [0, 0.14f, 0.32f, 0.52f, 0.72f, 0.88f, 1];
        // Share of the full breadth at each station of along, from the stern to a bow almost
        // closed at 0.03. Both arrays need seven entries, since the planks walk through stations 0
        // to 6.
        float[] broad = [0.7f, 0.86f, 0.98f, 1, 0.82f, 0.46f, 0.03f];
        // A point on the skin; up runs from 0 at the bottom to 1 at the rail and must not be
        // negative, because of the root. The cube lifts the rail towards the bow, from -58 at the
        // stern to -80, and the last station also leans 14 forward. Halfway up station 3 gives
        // about (5, -22, 45) on the positive side.
        Vector3 At(int side, float up, int i) => new(along[i] * 260 - 130 + (i == 6 ? up * 14 : 0), -high * up * up * 0.6f - high * up * 0.4f - MathF.Pow(along[i], 3) * 22 * up, side * broad[i] * (keel + (half - keel) * MathF.Sqrt(up)));
        c.Block(Plank.Lit(-0.2f), new(-20, -6, 0), new(190, 5, 62), 2);
        foreach (var side in AnimalParts.Sides)
        {
            // Seven curves: six strakes and, as number 6, the cream rail. The 6f matters, since
            // whole-number division would put strakes 0 to 5 all at the bottom.
            for (var strake = 0; strake <= 6; strake++)
                c.Bend(strake == 6 ? Cream : Hull.Lit(strake % 2 * 0.08f - 0.08f), strake == 6 ? 4.6f : 6.4f, strake == 6 ? 4 : 5.4f, strake == 0 ? 0 : strake == 6 ? 0.3f : 1.6f, [.. Enumerable.Range(0, 7).Select(i => At(side, strake / 6f, i))]);
            // Ribs at stations 1 to 3, from 0.1 to 0.98 of the way up. Drawing z in to 0.88 keeps
            // them inside the planks.
            for (var rib = 1; rib < 4; rib++)
                c.Bend(Plank, 2.4f, 2.4f, 0, [.. Enumerable.Range(0, 5).Select(up => At(side, 0.1f + up * 0.22f, rib) * new Vector3(1, 1, 0.88f))]);
        }
        // The transom reaches from 0 to -58, the height of the rail at the stern, where the cube
        // in At adds nothing.
        c.Block(Hull.Lit(-0.1f), new(-130, -high * 0.5f, 0), new(7, high, 84), 3);
        foreach (var x in new[] { -76f, 14 })
            c.Block(Cream.Lit(-0.1f), new(x, -40, 0), new(26, 4.6f, 98), 1.4f);
        c.Rod(Cream, 6, 5, 0, new(130, -2, 0), new(143, -82, 0), new(145, -90, 0));
    }

    /// <summary>The locker in its bow, seen from the thwarts: bulkhead and deck.</summary>
    public static void BowDeck(Clay c)
    {
        c.Cut(Cream.Lit(-0.06f), "M66 0L104 0L104 4L66 4Z", 2);
        // The outline is drawn flat and then nodded by 90 to lie as a deck, so its x runs along
        // the boat and its y across. The tip at 142 meets the stem that Boat sets at 143, so both
        // need the same placing.
        using (c.At(0, -70, 0, nod: 90))
            c.Cut(Cream.Lit(-0.12f), "M62 -46L100 -30L142 0L100 30L62 46Z", 5, 1);
        c.Block(Plank, new(64, -36, 0), new(5, 62, 84), 1);
    }

    /// <summary>An old tree with a fork, a few leaves, and the rope of a boat that has left. 160 high, the fork at -118.</summary>
    public static Sculpture Post { get; } = new(c =>
    {
        Material bark = new(new(124, 94, 78), Grain.Wood, 1.4f, 0.8f), rope = new(new(232, 204, 150), Grain.Cloth, 1.4f);
        c.Bend(bark, 11, 9, 0, new(0, 6, 0), new(4, -50, 0), new(2, -104, 0));
        // Both arms start at -98, inside a trunk that ends at -104, so no gap opens at the fork.
        // This one stops thick at 5.4: it is the broken arm.
        c.Bend(bark, 8, 5.4f, 5, new(2, -98, 0), new(-14, -120, 2), new(-18, -131, 3));
        c.Bend(bark, 8, 1.6f, 5, new(2, -98, 0), new(17, -120, -2), new(20, -138, -3), new(31, -150, -3), new(32, -160, -3));
        c.Bend(bark, 3, 0.9f, 2, new(20, -136, -3), new(11, -147, -2), new(12, -159, -2));
        c.Bend(bark, 3.2f, 0.9f, 2, new(-16, -125, 2), new(-29, -132, 3), new(-35, -146, 3));
        c.Bend(bark, 2.6f, 0.8f, 2, new(-5, -91, 2), new(-18, -95, 4), new(-26, -104, 4));
        c.Bend(bark, 3.6f, 1.2f, 3, new(20, -124, -2), new(35, -131, 2), new(43, -144, 3));        // what it once wanted to be
        c.Bend(bark, 2.4f, 0.8f, 2, new(35, -131, 2), new(45, -131, 4), new(52, -137, 4));
        for (var i = 0; i < 6; i++)        // a storm has had the rest of it
        {
            // Six steps of 1.05 radians make just about one full turn, so the splinters ring the
            // broken end at (-18, -131, 3). Their extra height, i * 5 % 7, goes 0, 5, 3, 1, 6, 4
            // and looks torn.
            var (sin, cos) = MathF.SinCos(i * 1.05f);
            c.Rod(bark.Lit(0.4f), 2, 0.4f, 1, new(-18 + sin * 3, -131, 3 + cos * 3), new(-19 + sin * 3.6f, -137 - i * 5 % 7, 3 + cos * 3.4f));
        }
        foreach (var (x, y, roll) in new[] { (-35f, -145f, -20f), (-33, -140, -80), (-31, -136, 50), (-26, -103, -10), (-23, -100, -80), (12, -158, -16), (11, -150, -70), (32, -159, 14), (31, -152, 76), (43, -143, 10), (40, -139, -50), (52, -136, 60) })
            using (c.At(x, y, 3, 0, 0, roll))
                c.Ball(new(new(126, 156, 84), Grain.Cloth), new(0, -4, 0), new Vector3(2.2f, 4.4f, 0.7f));
        // Each crack gets a middle point pushed 1.4 aside, so that it bows a little and isn't
        // ruled.
        foreach (var (from, to) in new (Vector3, Vector3)[] { (new(-4, 0, 9.6f), new(-1, -66, 10.4f)), (new(6, 0, 9), new(9, -60, 8.6f)), (new(-8, -106, 7), new(-16, -128, 8)), (new(12, -108, 7), new(18, -126, 4)), (new(0, -92, 9.4f), new(-2, -66, 10)) })
            c.Groove(bark.Lit(-0.4f), 0.9f, from, (from + to) / 2 + new Vector3(1.4f, 0, 0), to);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The absolute cosine plus 0.3 keeps the direction pointing to the front, so no spot
            // is spent on the back of the trunk.
            c.Ball(AnimalParts.White.Lit(-0.1f - i % 3 * 0.06f), c.Skin(new(2, -3 - i * 2.6f, 0), new(sin * 0.7f, 0, MathF.Abs(cos) + 0.3f)), new Vector3(1.9f, 1.6f, 0.9f));
        }
        for (var i = 0; i < 4; i++)
            c.Hoop(rope.Lit(i % 2 * -0.08f), -84 + i * 4.4f, 11.4f, 2.4f, 2.6f);
        // The loose end starts beside the last hoop, which lies at -70.8, and hangs down from
        // there.
        c.Bend(rope, 2.2f, 2, 0, new(12, -72, 6), new(17, -58, 9), new(15, -44, 10), new(19, -34, 10));
    });

    /// <summary>White enamel: somebody who turns round. It doesn't ask. Behind it, in chalk, somebody does.</summary>
    public static Sculpture TurnBack { get; } = new(c =>
    {
        c.Rod(Grey, 4, 3.6f, 0, new(0, 4, 0), new(1, -70, 0));
        // Holds to the end of the recipe, so plate, signs, rivets and chalk all tilt together. The
        // rod comes before it and stays out of the tilt.
        using var leans = c.At(0, -92, 3, 0, 0, -3);
        c.Block(Glaze(new(56, 78, 108)), default, new(92, 54, 3), 3);
        // Smaller by 5 each way and 0.8 further forward than the blue plate, which leaves a blue
        // rim of 2.5. Its face is at 2.3, where the signs are set.
        c.Block(Enamel, new(0, 0, 0.8f), new(87, 49, 3), 2.4f);
        c.Sign(Glaze(new(56, 78, 108)), "walk", new(-24, 0, 2.3f), 36, 1);
        c.Sign(Glaze(new(56, 78, 108)), "return-arrow", new(6, 0, 2.3f), 28, 1);
        foreach (var x in new[] { -39f, 39 })
            c.Ball(Rust, new(x, -19, 2.4f), new Vector3(1.6f, 1.6f, 1));
        c.Raise(Glaze(new(228, 96, 110)), "?", new(31, 10, 2.4f), 30, 0.8f, Writing.YoungHand);
    });

    /// <summary>A gull looks to the left, 30 high.</summary>
    public static Sculpture Gull { get; } = Bird(false);

    /// <summary>
    /// The same body as Gull, with raised wings and legs trailing behind. Its feet end 2 above the
    /// origin.
    /// </summary>
    public static Sculpture GullFlies { get; } = Bird(true);

    /// <summary>A board on a round log. It lies still until somebody means it.</summary>
    /// <param name="dots">How often it tips.</param>
    public static Sculpture Board(int dots, float wide = 96, float thick = 5) => new(c =>
    {
        for (var i = 0; i < 3; i++)
            c.Block(Plank.Lit(i * 0.06f - 0.02f), new(0, thick / 2 - 0.5f, i * 12.4f - 12.4f), new(wide - i % 2 * 5, thick, 12), 1.2f);
        // Centres the row: three dots stand at -15, 0 and 15, two at -7.5 and 7.5, and 0 gives
        // none. A board of 96 has room for six; a seventh would push the outer ones over the ends.
        for (var i = 0; i < dots; i++)
            c.Ball(Scarf, new((i - (dots - 1) / 2f) * 15, -0.4f, 13), new Vector3(5, 1, 4));
        foreach (var x in new[] { -0.4f, 0.4f })
            c.Block(Grey, new(x * wide, thick + 0.4f, 0), new(7, 3, 36), 1);
    });

    /// <summary>It works for a pump, and turns by itself.</summary>
    public static Sculpture WindWheel { get; } = new(c =>
    {
        for (var i = 0; i < 14; i++)
            using (c.At(0, 0, 0, 0, 0, i * 360f / 14))
            {
                // Placed within the turn of its spoke: 64 outwards, then twisted by 24 to catch
                // the wind. The twist ends before the rod is drawn, so the spoke stays straight.
                using (c.At(0, -64, 0, 24))
                    c.Cut(i % 7 == 0 ? Scarf.Lit(-0.06f) : Enamel.Lit(-0.08f), "M-7 28L7 28L14 -30L-14 -30Z", 2, 0.5f);
                c.Rod(Rust, 1.4f, 1.4f, 0, default, new(0, -88, 0));
            }
        c.Ring(Rust, default, 62, 1.6f);
        c.Ball(Rust.Lit(0.1f), new(0, 0, 3), new Vector3(9, 9, 6));
    });

    /// <summary>Cotton wool, pulled long by the wind.</summary>
    public static Sculpture Cloud { get; } = new(c =>
    {
        Material wool = new(new(228, 196, 200), Grain.Cloth, 1.4f, 0.7f) { IsMatt = true };
        // The sine gives 4 at both ends and 12 in the middle, ball 6, and odd balls get 1.6 more.
        // Only the first has no join, as nothing lies before it.
        for (var i = 0; i < 13; i++)
            c.Ball(wool, new(i * 9 - 54, -6 - i * 5 % 7 * 0.8f, i % 3 * 3), new Vector3(14, 4 + MathF.Sin(i * MathF.PI / 12) * 8 + i % 2 * 1.6f, 7), i == 0 ? 0 : 3);
    });

    /// <summary>Tarred boards, a hat of reed, and one window with a light in it. 330 high without its wheel.</summary>
    public static Sculpture PumpHouse { get; } = new(c =>
    {
        const float wide = 128, high = 238;
        for (var i = 0; i < 9; i++)
            c.Block(Tar.Lit(i % 3 * 0.07f - 0.06f), new(-wide / 2 + (i + 0.5f) * wide / 9, -high / 2, 0), new(wide / 9 - 0.6f, high, 100), 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Cream, new(side * (wide / 2 - 3), -high / 2, 50), new(8, high, 6), 1);
        // The invariant culture keeps a decimal comma out of the path, should the sizes ever stop
        // being whole. The gable starts 1 below the top of the walls, so no slit shows.
        c.Cut(Tar.Lit(0.06f), FormattableString.Invariant($"M{-wide / 2} {-high + 1}L{wide / 2} {-high + 1}L0 {-high - 78}Z"), 98, 1);
        // Each row goes 14.6 inwards and 18.4 up, about 52 degrees, close to the slope of the
        // gable, 79 over 64. The last row ends just below the ridge.
        foreach (var side in AnimalParts.Sides)
            for (var row = 0; row < 5; row++)
                using (c.At(side * (66 - row * 14.6f), -high - 2 - row * 18.4f, 0, 0, 0, side * 50))
                    c.Block(Thatch.Lit(row * 0.04f - 0.08f), new(0, -4, 0), new(31, 12, 124), 5);
        c.Block(Thatch.Lit(0.12f), new(0, -high - 84, 0), new(18, 12, 126), 5);
        // the round window, and the lamp behind it
        c.Ball(new(new(255, 206, 118), Grain.None) { Glow = 0.85f }, new(0, -high + 52, 49), new Vector3(21, 21, 3));
        c.Ring(Cream, new(0, -high + 52, 51), 22, 4);
        c.Rod(Cream, 1.6f, 1.6f, 0, new(-21, -high + 52, 53), new(21, -high + 52, 53));
        c.Rod(Cream, 1.6f, 1.6f, 0, new(0, -high + 31, 53), new(0, -high + 73, 53));
        // its door
        c.Cut(Cream, "M-32 0L-32 -88C-32 -122 32 -122 32 -88L32 0Z", 12, 1);
        using (c.At(0, 0, 50))
        {
            // Set against the front wall at z 50. The frame is 5 deep and the red leaf 9, so the
            // leaf stands out of it.
            c.Cut(Cream, "M-33 0L-33 -90C-33 -124 33 -124 33 -90L33 0Z", 5, 1);
            c.Cut(Scarf.Of(new(176, 70, 74)) with { Grain = Grain.Wood }, "M-26 0L-26 -88C-26 -114 26 -114 26 -88L26 0Z", 9, 1);
            for (var i = -1; i < 2; i++)
                c.Rod(Tar.Lit(-0.3f), 0.6f, 0.6f, 0, new(i * 13, -2, 4.6f), new(i * 13, -100, 4.6f));
            c.Ball(Brass, new(17, -48, 6), 3);
        }
        c.Block(Sand.Lit(-0.1f), new(0, 4, 66), new(92, 14, 42), 4);
        c.Rod(Rust, 5, 5, 0, new(70, 0, 30), new(70, -120, 30), new(62, -124, 30));
    });

    /// <param name="flies">With her wings up, or sitting with her feet on the ground.</param>
    private static Sculpture Bird(bool flies) => new(c =>
    {
        // Sitting, the body is raised by 9 and the legs reach 9 down, which puts the feet on 0. In
        // flight it is 12 up and the legs reach 10.
        using var up = c.At(0, flies ? -12 : -9, 0);
        c.Ball(White, default, new Vector3(12, 7, 6.6f));
        c.Rod(White, 4, 1.4f, 3, new(9, -1, 0), new(17, -1.6f, 0));
        c.Ball(White, new(-10, -10, 0), 5.4f, join: 4);
        c.Rod(Beak, 1.5f, 0.7f, 0, new(-14.6f, -9.4f, 0), new(-21, -8.4f, 0));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Dark, new(-12.6f, -11.6f, side * 4.2f), new Vector3(0.9f, 1.1f, 0.8f));
            if (flies)
                c.Bend(Wing, 4, 1, 0, new(-1, -4, side * 4), new(1, -18, side * 12), new(6, -24, side * 25), new(14, -26, side * 34));
            else
                c.Ball(Wing, new(4, -1, side * 5.4f), new Vector3(12, 4.8f, 2.4f));
            c.Rod(Beak, 0.7f, 0.7f, 0, new(side * 1.6f, 5, side * 2), flies ? new(side * 1.6f + 6, 10, side * 2) : new(side * 1.6f, 9, side * 2));
            if (!flies)
                c.Ball(Beak, new(side * 1.6f - 1.4f, 8.8f, side * 2), new Vector3(2.6f, 0.6f, 1.6f));
        }
    });
}
