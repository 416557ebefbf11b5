/*
 * Models the plants, furniture and figures of the clearing in clay: a Sculpture holds a function
 * that adds rods, bends, balls and cuts to a Clay. Heights run negative from the ground at 0, so
 * -74 is above -20. At opens a frame of place, turn and scale that lasts until it is disposed, and
 * Put sets one sculpture inside another, as the post does with its lantern. Leaves, Grass, OakLeaf
 * and Snowflake draw into a Clay that their caller is filling. What looks scattered is worked out
 * from loop indexes and number parameters, so the same arguments give the same arrangement.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What grows in the wood on Midsummer Eve, and what Ilo keeps there: a kitchen without walls, and a rope-walk.</summary>
internal static class ClearingClay
{
    /// <summary>
    /// Declared first, since static initialisers run in the order of the text and the sculptures
    /// below use these. A change of colour here reaches every model that uses it, also where Lit
    /// makes it lighter or darker.
    /// </summary>
    public static readonly Material
        Moss = new(new(104, 136, 78), Grain.Cloth, 1, 0.9f) { IsMatt = true }, Birch = new(new(226, 222, 208), Grain.Stone, 1, 0.4f), Mark = new(new(74, 66, 74), Grain.Stone, 1, 0.4f),
        Leafy = new(new(108, 152, 82), Grain.None, 1, 0, 0.12f), Fern = new(new(126, 166, 84), Grain.None, 1, 0, 0.12f), Wood = new(new(170, 122, 80), Grain.Wood), Pale = new(new(214, 176, 124), Grain.Wood, 1, 0.16f),
        Pot = new(new(74, 78, 94), Grain.Stone, 1, 0.5f, 0.3f), Bottle = Glaze(new(52, 128, 92)), Twine = new(new(206, 178, 128), Grain.Cloth), Sack = new(new(214, 194, 156), Grain.Cloth, 1, 0.9f),
        Stone = new(new(150, 150, 154), Grain.Stone), Water = new(new(104, 158, 158), Grain.None, 1, 0, 0.9f), Candle = new(new(232, 218, 182), Grain.None, 1, 0, 0.3f), Soup = new(new(210, 160, 84), Grain.None, 1, 0, 0.5f),
        Bast = new(new(220, 190, 126), Grain.Cloth, 1, 0.9f), Gold = new(new(255, 206, 110), Grain.None) { Glow = 0.9f };

    /// <summary>White, with its dark eyes.</summary>
    /// <param name="lean">How far its top is beside its foot.</param>
    public static Sculpture Trunk(float high, float thick, float lean, int number) => new(c =>
    {
        // From foot to top, up goes from 0 to 1. The lean grows with its square, so the trunk
        // leaves the ground upright: a lean of 20 is only 5 at half height. The foot is 8 below
        // the ground, so a trunk of 140 ends at -132.
        Vector3 At(float up) => new(lean * up * up, 8 - up * high, 0);
        c.Bend(Birch.Lit(number % 3 * 0.03f - 0.05f), thick, thick * 0.6f, 0, At(0), At(0.3f), At(0.65f), At(1));
        foreach (var side in AnimalParts.Sides)
            c.Bend(Birch.Lit(-0.08f), thick * 0.7f, thick * 0.2f, 4, At(0.02f), new(side * thick * 1.5f, 6, thick * 0.5f));
        // Taken before the eyes are added, so that each eye is sought on the bark and not on the
        // eye before it.
        var trunk = c.Last;
        // One eye for each 2.6 thicknesses: 140 high and 5 thick gives 10. A trunk shorter than
        // that gets none, and the loop that divides by eyes doesn't run.
        var eyes = (int)(high / (thick * 2.6f));
        for (var i = 0; i < eyes; i++)
        {
            // An eye stays between 0.3 and 0.7 of its own slice of the trunk, so they are uneven
            // but never out of order. With 10 eyes the second is at 0.155.
            var up = (i + 0.3f + i * 0.618f % 1 * 0.4f) / eyes;
            // The direction has 1 towards the viewer and -0.9 to 0.9 sideways, so the eyes are put
            // on the front only.
            var at = c.Skin(At(up), new((i * 0.7549f + number * 0.3f) % 1 * 1.8f - 0.9f, 0, 1), on: trunk);
            c.Ball(Mark, at, new Vector3(thick * (0.3f + i * 0.41f % 1 * 0.36f), thick * 0.11f, thick * 0.2f));
        }
        for (var i = 0; i < 3; i++)
        {
            // Boughs at 0.5, 0.66 and 0.82 of the height, on alternate sides; an odd number swaps
            // the sides.
            var (up, side) = (0.5f + i * 0.16f, (i + number) % 2 * 2 - 1);
            c.Bend(Birch.Lit(-0.14f), thick * 0.34f, thick * 0.1f, 0, At(up), At(up) + new Vector3(side * high * 0.07f, -high * 0.07f, 6), At(up) + new Vector3(side * high * 0.16f, -high * 0.1f, 10));
        }
    });

    /// <summary>A crown, or a bush: leaves all over a round body.</summary>
    public static void Leaves(this Clay c, Material green, Vector3 at, Vector3 radii, int leaves, float size)
    {
        c.Ball(green.Lit(-0.34f), at, radii * 0.92f);
        for (var i = 0; i < leaves; i++)
        {
            // Equal steps in height spread the points evenly over a ball, from the underside to
            // the top: 10 leaves give 0.9, 0.7 and so on to -0.9.
            var y = 1 - 2 * (i + 0.5f) / leaves;
            // The golden angle, about 137.5 degrees, keeps neighbours in height far apart around
            // the ball and avoids rows.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            var way = new Vector3(sin * MathF.Sqrt(1 - y * y), y, cos * MathF.Sqrt(1 - y * y));
            // Leaves at the back are left out, about 35 in a hundred, so fewer are modelled than
            // the parameter asks for.
            if (way.Z < -0.3f)
                continue;
            var place = at + way * radii * 0.98f;
            using (c.At(place.X, place.Y, place.Z, way.X * 50, way.Y * 40 - 20, i * 47 % 120 - 60))
                c.Ball(green.Lit(i * 5 % 7 * 0.05f - 0.16f - way.Y * 0.1f), default, new Vector3(size * 0.62f, size, size * 0.26f));
        }
    }

    /// <summary>Fronds that rise and bow.</summary>
    public static Sculpture FernBush(float size, int number, int fronds = 8) => new(c =>
    {
        for (var i = 0; i < fronds; i++)
        {
            var green = Fern.Lit((i * 3 + number) % 5 * 0.07f - 0.2f);
            // The remainder is taken first and scaled afterwards, so reach is 0.74 to 1.04 of size
            // and rise 0.66 to 0.92.
            var (reach, rise) = (size * (0.74f + (i * 0.618f + number * 0.3f) % 1 * 0.3f), size * (0.66f + i * 0.41f % 1 * 0.26f));
            // Disposed at the end of each round, so the turns don't add up.
            using var way = c.At(0, 0, 0, i * 360f / fronds + number * 17);
            // The frond is highest at a t of about 0.75 and has sunk to 86 hundredths of its rise
            // at the tip, which makes it bow.
            Vector3 At(float t) => new(0, -rise * MathF.Sin(t * 2.1f), reach * t);
            c.Bend(green.Lit(-0.2f), size * 0.018f, size * 0.008f, 0, At(0), At(0.35f), At(0.7f), At(1));
            for (var k = 2; k < 11; k++)
            {
                // Leaflets are widest near k 4, about 0.22 of size, and shrink to about 0.05 at k
                // 10. Starting at 2 leaves a bare stalk.
                var (t, wide) = (k / 11f, size * 0.22f * MathF.Sin(MathF.PI * (0.16f + k / 13f)));
                foreach (var side in AnimalParts.Sides)
                    c.Rod(green.Lit(k % 2 * 0.06f), size * 0.03f, size * 0.008f, 0, At(t), At(t + 0.05f) + new Vector3(side * wide, wide * 0.16f, 0));
            }
        }
    });

    /// <summary>Blades in tufts, and a small white flower here and there.</summary>
    public static void Grass(this Clay c, Vector3 at, float wide, float deep, int count, float high, Material? colour = null)
    {
        for (var i = 0; i < count; i++)
        {
            // Two different fractions for across and along keep the blades from falling into
            // lines. The 1 puts each root just below the ground, so none floats.
            var foot = at + new Vector3((i * 0.618f % 1 - 0.5f) * wide, 1, (i * 0.5698f % 1 - 0.5f) * deep);
            var (tall, lean) = (high * (0.6f + i * 0.7549f % 1 * 0.6f), high * (i * 0.41f % 1 - 0.5f));
            c.Bend((colour ?? Leafy).Lit(i % 5 * 0.07f - 0.12f), high * 0.07f, high * 0.015f, 0, foot, foot + new Vector3(lean * 0.3f, -tall * 0.6f, 0), foot + new Vector3(lean, -tall, 2));
            // Blades 4, 13, 22 and so on carry a flower; a tuft of fewer than five has none.
            if (i % 9 == 4)
                c.Blossom(White, Glaze(Mustard), foot + new Vector3(-lean * 0.4f, -tall * 0.9f, 4), high * 0.16f, 5, nod: -30);
        }
    }

    /// <summary>Flames between four logs and a ring of stones, 70 wide.</summary>
    public static Sculpture Fire { get; } = new(c =>
    {
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            c.Ball(Stone.Lit(i * 5 % 7 * 0.04f - 0.14f), new(sin * 43, -4, cos * 34), new Vector3(10 + i % 3, 8, 9));
        }
        c.Fire(new(0, 0, 4), 1.9f);
        c.Fire(new(-12, 0, -8), 1.5f);
        c.Fire(new(13, 0, -6), 1.6f);
    });

    /// <summary>What is left when a soup only has to stay warm.</summary>
    public static Sculpture Embers { get; } = new(c =>
    {
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13);
            c.Ball(Stone.Lit(i * 5 % 7 * 0.04f - 0.14f), new(sin * 46, -3, cos * 36), new Vector3(9 + i % 3, 7, 8));
        }
        for (var log = 0; log < 5; log++)
            using (c.At(0, -4, 0, log * 72 + 20))
                c.Rod(Walnut.Lit(-0.3f), 4.4f, 4, 0, new(0, 0, 6), new(0, 0, 32));
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Green takes 120, 142, 164 or 186, so the coals vary between red and orange and the
            // byte can't overflow.
            c.Ball(new(new(255, (byte)(120 + i % 4 * 22), 50), Grain.None) { Glow = 0.5f }, new(sin * (3 + i * 1.3f), -5 - i % 3, cos * (3 + i * 1.3f)), 2.4f);
        }
    });

    /// <summary>A pot on three feet for whoever comes by, 66 wide. Its rim is at -74, what is in it at <see cref="Broth"/>.</summary>
    public static Sculpture Cauldron { get; } = new(c =>
    {
        foreach (var turn in new[] { 20f, 140, 260 })
            using (c.At(0, 0, 0, turn))
                c.Bend(Pot, 3.4f, 2.6f, 0, new(0, -36, 20), new(0, -22, 29), new(0, 0, 33));
        // The profile goes up the outside to the rim at -74 and down the inside to -24, which is 4
        // above the outer bottom at -20. That leaves a wall to look into instead of a solid lump.
        c.Turned(Pot, "M0 -20C20 -21 33 -32 33 -48C33 -60 28 -66 27 -70L31 -74L26.4 -74L24 -70C25 -64 30 -58 30 -48C30 -36 18 -25 0 -24Z", 0.8f);
        foreach (var side in AnimalParts.Sides)
            c.Bend(Pot.Lit(0.1f), 1.8f, 1.8f, 0, new(side * 29, -68, 0), new(side * 39, -66, 0), new(side * 39, -54, 0), new(side * 32, -52, 0));
        // At this height the wall runs from about 25 to 28, so a disc of 27 ends inside it and
        // shows no gap.
        c.Ball(Water.Of(new(122, 158, 148)), new(0, Broth, 0), new Vector3(27, 1.4f, 27));
    });

    public const float Broth = -66;

    /// <summary>Three of them, one inside the other, turned out of one root.</summary>
    public static Sculpture Bowl(float size = 1) => new(c =>
    {
        using var scaled = c.At(0, 0, 0, scale: size);
        c.Turned(Pale, "M0 0L8.4 0L7.6 -2.2C10.6 -3.8 13.4 -7 14 -12L12.6 -12C11.6 -7 8 -3.6 0 -3Z", 0.4f);
        for (var i = 0; i < 2; i++)
            c.Hoop(Wood, -6.6f - i * 2.4f, 11.3f + i * 1.2f, 0.35f);
    });

    /// <summary>The largest one says whose it is.</summary>
    public static Sculpture BearsBowl { get; } = new(c =>
    {
        // The bowl's radius of 14 becomes 23.8, and the paw print below is given in the small
        // bowl's measures and grows with it.
        using var large = c.At(0, 0, 0, scale: 1.7f);
        c.Put(Bowl());
        // One pad and four toes; turn is in radians around the bowl, so a toe at 0.26 is 3.3
        // beside the middle before scaling.
        foreach (var (turn, up, away, size) in new[] { (0f, 5.6f, 11.6f, 2.1f), (-0.26f, 8.4f, 13, 0.9f), (-0.09f, 9.3f, 13.4f, 1), (0.09f, 9.3f, 13.4f, 1), (0.26f, 8.4f, 13, 0.9f) })
        {
            var (sin, cos) = MathF.SinCos(turn);
            c.Ball(Hide.Lit(-0.1f), new(sin * away, -up, cos * away), new Vector3(size, size * 0.86f, 0.9f));
        }
    });

    /// <summary>A table with years in it, 30 high.</summary>
    public static Sculpture Stump { get; } = new(c =>
    {
        c.Turned(Wood.Lit(-0.16f), "M0 2L40 2L34 -6L33 -30L0 -30Z", 1);
        c.Turned(Pale, "M0 -30L31.4 -30L31.4 -31L0 -31Z", 0.3f);
        for (var year = 1; year < 6; year++)
            c.Hoop(Pale.Lit(-0.2f), -30.9f, year * 5.4f, 0.34f);
    });

    /// <summary>A seat for two, 28 high.</summary>
    public static Sculpture Log { get; } = new(c =>
    {
        c.Rod(Wood.Lit(-0.1f), 15, 14.4f, 0, new(-58, -14, 0), new(44, -14, 0));
        foreach (var (x, side) in new[] { (-66f, -1), (51, 1) })
            using (c.At(x - side * 4, -14, 0, side * 90))
            {
                c.Ball(Pale, new(0, 0, 6), new Vector3(13, 13, 5));
                c.Ring(Pale.Lit(-0.16f), new(0, 0, 10.4f), 7, 0.5f);
            }
    });

    /// <summary>Cloth with a paw print, rolled open. 44 high.</summary>
    public static Sculpture FlourSack { get; } = new(c =>
    {
        c.Ball(Sack, new(0, -15, 0), new Vector3(20, 16, 16.4f));
        c.Ball(Sack, new(0, -28, 0), new Vector3(15, 12, 12.6f), join: 7);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Sack, new(side * 16, -3, 5), new Vector3(6, 4, 6), join: 4);        // its corners
        // The folds go from -2.5 to 2.54 radians, with 0 towards the viewer, so the gap between
        // last and first is at the back.
        for (var fold = 0; fold < 13; fold++)
        {
            var (sin, cos) = MathF.SinCos(fold * 0.42f - 2.5f);
            c.Rod(Sack, 1.5f, 0.5f, 2.2f, new(sin * 14.4f, -37, cos * 12), new(sin * 15.6f, -29, cos * 13.2f), new(sin * 18.6f, -20 + fold % 3 * 3, cos * 15.2f));
        }
        // Taken after all that is joined to the cloth and before the flour, because the paw print
        // is to sit on the cloth.
        var body = c.Last;
        c.Ball(White, new(0, -38, 0), new Vector3(12.4f, 4.6f, 10.4f));
        // Nineteen points on 18 steps: the last repeats the first and closes the hem.
        c.Bend(Sack.Lit(0.07f), 3.1f, 3.1f, 0, [.. Enumerable.Range(0, 19).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            var wave = i % 3 == 0 ? 1.2f : i % 3 == 1 ? -0.8f : 0.2f;
            return new Vector3(sin * (14.8f + wave), -37.4f + wave * 0.9f, cos * (12.4f + wave));
        })]);
        var ink = Cloth(new(146, 92, 66));
        c.Ball(ink, c.Skin(new(0, -14, 0), Vector3.UnitZ, on: body), new Vector3(5, 4.2f, 1.2f));
        // Toes at -6, -2, 2 and 6; the middle two are 2.4 higher. Skin then brings each one
        // forward to the surface, however it curves there.
        for (var toe = 0; toe < 4; toe++)
            c.Ball(ink, c.Skin(new(toe * 4 - 6, -21 - (toe is 1 or 2 ? 2.4f : 0), 0), Vector3.UnitZ, on: body), new Vector3(1.7f, 2.2f, 1.2f));
    });

    /// <summary>Low, of oak, with an oak leaf burnt into its lid. 78 wide, 34 high; its lid is another thing.</summary>
    public static Sculpture Chest { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.3f), new(0, -3, 0), new(76, 4, 42), 1);
        foreach (var side in AnimalParts.Sides)
        {
            for (var board = 0; board < 3; board++)
            {
                // Boards of 9 on a pitch of 9.4 show a seam of 0.4; the third one ends at -30.3,
                // just under the lid, whose lower side is at -30.7.
                c.Block(Wood.Lit(board * 0.06f - 0.06f), new(0, -7 - board * 9.4f, side * 21), new(78, 9, 4), 1);
                c.Block(Wood.Lit(board * 0.06f - 0.12f), new(side * 38, -7 - board * 9.4f, 0), new(4, 9, 40), 1);
            }
            c.Block(Brass.Lit(-0.1f), new(side * 30, -16, 23.4f), new(5, 29, 1.6f), 0.6f);
        }
        c.Ring(Brass, new(0, -15, 24), 4, 0.9f);
    });

    /// <summary>Lies at -31.</summary>
    public static Sculpture ChestLid { get; } = new(c =>
    {
        for (var board = 0; board < 3; board++)
            c.Block(Wood.Lit(board * 0.05f + 0.04f), new(0, -33, board * 15.4f - 15.4f), new(82, 4.6f, 15), 1.2f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass.Lit(-0.1f), new(side * 30, -35.6f, 0), new(5, 1.4f, 46), 0.6f);
        using (c.At(0, -35.8f, 0, nod: -90))
            OakLeaf(c, Walnut.Lit(-0.3f), 1.25f);
    });

    /// <summary>The same, open: it leans back and shows its inside.</summary>
    public static Sculpture ChestLidUp { get; } = new(c =>
    {
        // Turns the lid about its hinge at (0, -33, -24): the inner frame brings that point to 0,
        // the outer one tips by 100 degrees, ten past upright, and takes it back. In the other
        // order the lid would swing about the ground.
        using (c.At(0, -33, -24, 0, -100))
        using (c.At(0, 33, 24))
            c.Put(ChestLid);
    });

    /// <summary>Faces the viewer, about its middle.</summary>
    public static void OakLeaf(Clay c, Material m, float size)
    {
        using var leaf = c.At(0, 0, 0, scale: size);
        c.Cut(m, "M0 13C-2 9 -3 8 -6 8C-9 7 -8 4 -5 3C-11 3 -12 -2 -7 -3C-11 -5 -10 -10 -5 -9C-5 -13 -2 -15 0 -15C2 -15 5 -13 5 -9C10 -10 11 -5 7 -3C12 -2 11 3 5 3C8 4 9 7 6 8C3 8 2 9 0 13Z", 1, 0.3f);
        c.Rod(m, 0.8f, 0.6f, 0, new(0, 12, 0), new(1, 18, 0));
    }

    /// <summary>Foot, candle and roof; its glass and its flame are other things. 48 high.</summary>
    public static Sculpture LanternHouse { get; } = new(c =>
    {
        var tin = Bottle.Of(new(70, 120, 104));
        c.Block(tin, new(0, -2, 0), new(32, 4, 32), 1.2f);
        c.Turned(Candle, "M0 -4L8.4 -4L8 -21L7 -20L6 -21.6L0 -21Z", 0.8f);
        // The third number is how far above the candle's foot a drip stops, so the largest gives
        // the shortest drip: 13 ends at -17, three below its start, and 7 ends at -11. The factor
        // 1.06 follows the candle, which widens downwards too.
        foreach (var (x, z, low) in new[] { (6.4f, 5f, 9f), (-7.4f, 3, 13), (-2, 8, 7) })
            c.Rod(Candle.Lit(0.06f), 1.5f, 2, 0, new(x, -20, z), new(x * 1.06f, -4 - low, z * 1.06f));
        c.Rod(Dark, 0.6f, 0.5f, 0, new(0, -21, 0), new(0.6f, -24.6f, 0));
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Rod(tin, 1.3f, 1.3f, 0, new(x * 14, -3, z * 14), new(x * 14, -38, z * 14));
        using (c.At(0, -38, 0, 45))
            c.Turned(tin.Lit(0.06f), "M0 0L23 0L22 -2L7 -10L0 -10Z", 0.8f);
        c.Ring(tin, new(0, -51, 0), 3.6f, 0.9f);
    });

    /// <summary>A glass house on a post, and in it a candle as thick as an arm. The post is 110 high, the house 46.</summary>
    public static Sculpture LanternPost { get; } = new(c =>
    {
        c.Rod(Wood, 5, 4.4f, 0, new(0, 6, 0), new(0, -108, 0));
        using (c.At(0, -108, 0))
            c.Put(LanternHouse);
    });

    public static Sculpture Flame { get; } = new(c => c.Cut(Gold, "M0 0C-4 -2 -3.6 -6 -1 -8.6C0 -10 0.6 -11.4 0.6 -13C4 -8.6 4 -2 0 0Z", 2.6f, 1.2f));

    public static Sculpture MachineFrame { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Wood, 4.6f, 4, 0, new(side * 38, 2, 4), new(side * 12, -126, -2));
            c.Rod(Wood.Lit(-0.14f), 4.4f, 4, 0, new(side * 30, 2, -34), new(side * 12, -122, -8));
        }
        c.Block(Wood.Lit(0.06f), new(0, -120, -2), new(44, 9, 12), 2);
        c.Block(Wood.Lit(-0.06f), new(0, -34, 2), new(62, 7, 6), 1.4f);
        c.Block(Wood.Lit(-0.02f), new(0, -84, -2), new(50, 8, 6), 1.4f);
    });

    public static Sculpture MachineWheel { get; } = new(c =>
    {
        using var up = c.At(0, -84, 12);
        c.Ring(Pale, default, 31, 4.6f);
        for (var spoke = 0; spoke < 6; spoke++)
        {
            var (sin, cos) = MathF.SinCos(spoke * MathF.Tau / 6);
            c.Rod(Pale.Lit(-0.08f), 2.4f, 2.4f, 0, default, new(sin * 31, cos * 31, 0));
        }
        for (var hook = 0; hook < 3; hook++)
        {
            // The offset of 0.5 radians, near half the 60 degrees between spokes, sets the hooks
            // between spokes instead of on them.
            var (sin, cos) = MathF.SinCos(hook * MathF.Tau / 3 + 0.5f);
            c.Ball(Brass, new(sin * 19, cos * 19, 3), 3.6f);
            c.Bend(Steel, 1.5f, 1.3f, 0, new(sin * 19, cos * 19, 4), new(sin * 19, cos * 19, 11), new(sin * 19 - 5, cos * 19 + 2, 13), new(sin * 19 - 6, cos * 19 - 4, 11));
        }
        c.Ball(Wood, default, new Vector3(9, 9, 6));
        c.Block(Steel, new(0, 0, 9), new(5, 5, 12), 0.6f);
    });

    /// <summary>Twists whatever is tied to its three hooks. 130 high; its square peg is at (0, -84, 22).</summary>
    public static Sculpture RopeMachine { get; } = new(c =>
    {
        c.Put(MachineFrame);
        c.Put(MachineWheel);
    });

    /// <summary>The catchers' green box: a drum below a lid, and a rope that goes in. 44 wide, 52 high, its back at z = 0.</summary>
    public static Sculpture WinchBox { get; } = new(c =>
    {
        c.Block(Bottle, new(0, -26, 12), new(44, 52, 24), 3);
        // The cut reaches from z 5 to 27, past the front at 24, so it opens the box towards the
        // viewer and leaves a back of 5 and sides of 4.
        c.Block(Bottle.Lit(-0.4f), new(0, -26, 16), new(36, 42, 22), 2, cut: true);
        foreach (var y in new[] { -49f, -3 })
            foreach (var x in new[] { -19f, 19 })
                c.Ball(Brass, new(x, y, 24), new Vector3(1.4f, 1.4f, 0.9f));
        c.Turned(Steel, "M0 -52L4.6 -52L4 -57L0 -57Z", 0.6f);
    });

    public static Sculpture WinchLid { get; } = new(c =>
    {
        c.Block(Bottle.Lit(0.1f), new(0, -26, 25.6f), new(42, 49, 3), 2);
        Snowflake(c, White, new(0, -29, 27.2f), 14);
        c.Block(Brass, new(0, -8, 28), new(10, 3.4f, 3), 1);
    });

    /// <summary>What the catchers paint on everything that has to do with a bear.</summary>
    /// <param name="size">From its middle to the end of an arm.</param>
    public static void Snowflake(Clay c, Material m, Vector3 at, float size)
    {
        // An arm is modelled 10 long, so a size of 14 is a scale of 1.4, and the twigs and the
        // thickness grow along.
        using var there = c.At(at.X, at.Y, at.Z, scale: size / 10);
        for (var arm = 0; arm < 6; arm++)
            using (c.At(0, 0, 0, roll: arm * 60))
            {
                c.Rod(m, 0.8f, 0.8f, 0, default, new(0, -10, 0));
                foreach (var side in AnimalParts.Sides)
                {
                    c.Rod(m, 0.7f, 0.7f, 0, new(0, -6, 0), new(side * 2.8f, -8.6f, 0));
                    c.Rod(m, 0.7f, 0.7f, 0, new(0, -3.4f, 0), new(side * 2, -5.2f, 0));
                }
            }
    }

    /// <summary>She has seen the bear, the net and the man, and goes on with her supper. She looks to the left.</summary>
    public static Sculpture Hen { get; } = new(c =>
    {
        var (feather, red, beak) = (Glaze(new(222, 176, 122)), Glaze(new(222, 62, 54)), Glaze(Mustard));
        c.Ball(feather, new(0, -17, 0), new Vector3(14, 10.6f, 9.6f));
        c.Rod(feather, 7, 4.6f, 5, new(-8, -20, 0), new(-13, -31, 0));
        for (var i = 0; i < 4; i++)
            c.Bend(feather.Lit(-0.1f - i * 0.05f), 3.4f, 1.4f, 2, new(9, -20, (i - 1.5f) * 2), new(17, -27 - i * 2, (i - 1.5f) * 3), new(19, -33 - i * 1.4f, (i - 1.5f) * 4));
        for (var i = 0; i < 3; i++)
            c.Ball(red, new(-15 + i * 3, -36.4f - i % 2 * 1.4f, 0), new Vector3(2, 2.6f, 1.2f));
        c.Rod(beak, 1.8f, 0.5f, 0, new(-17, -31, 0), new(-22.4f, -29.6f, 0));
        c.Ball(red, new(-17.4f, -27, 0), new Vector3(1.5f, 2.4f, 1));
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(Dark, new(-15.6f, -32.6f, side * 4), 0.9f);
            c.Ball(feather.Lit(-0.14f), new(2, -17, side * 8.6f), new Vector3(9, 5.6f, 2.6f));
            c.Rod(beak, 0.9f, 0.9f, 0, new(1, -8, side * 4), new(0, 0, side * 4), new(-4, 0, side * 4));
        }
    });

    // ---- Ilo

    private static readonly Material Breeches = PuppetClothes.Straw.Of(new(206, 160, 104)) with { Grain = Grain.Cloth };

    /// <summary>Where he sits, his breeches are dark and have cuffs: pale ones would look like bare legs.</summary>
    private static readonly Puppet Ilo = Puppets.Ilo with
    {
        Over = (c, pose) =>
        {
            // This function takes the place of the puppet's own, which must therefore be called
            // here, or what it adds would be lost.
            Puppets.Ilo.Over!(c, pose);
            // A radius of 400 is far more than he measures, so the dark reaches the whole of his
            // breeches and not just a patch at the hips.
            c.Blush(Breeches, new(44, 74, 62), pose.Hips, 400);
            foreach (var side in AnimalParts.Sides)
            {
                // 16 hundredths of the way from knee to foot: a knee at -50 over a foot at 0 gives
                // a cuff at -42. It follows whatever pose he is given.
                var cuff = Vector3.Lerp(pose.Knee(side), pose.Foot(side).Place, 0.16f);
                c.Hoop(Twine, cuff.Y, 6.6f, 1.5f, cuff.X, cuff.Z);
            }
        },
    };

    /// <summary>He waits politely, knees at his ears. His staff has found a way out.</summary>
    public static Sculpture IloInNet { get; } = Ilo.In(new()
    {
        Hips = new(0, -15, -6), Lean = 8, LeftFoot = (new(-15, -9, 27), 0), RightFoot = (new(14, -9, 29), 0), LeftHand = new(-22, -50, 31), RightHand = new(29, -62, 20),
        Grip = 0.75f, Look = -8, Tilt = 7, Face = Feeling.Glad,
    });

    /// <summary>On a log, with his staff.</summary>
    public static Sculpture IloSits { get; } = Ilo.In(Pose.Sitting with { Hips = new(0, -46, -6), LeftHand = new(-16, -70, 32), RightHand = new(32, -86, 22), IsLeaning = false, Grip = 0.75f, Look = 14, Face = Feeling.Glad });

    /// <summary>Where the ring of the net is, above the ground that he will sit on.</summary>
    public const float NetHigh = 146;

    /// <summary>A bag of twine around somebody who sits.</summary>
    public static Sculpture Net { get; } = new(c =>
    {
        const int cords = 12;
        Vector3 At(float turn, float down)
        {
            var (sin, cos) = MathF.SinCos(turn);
            // Half the width at a given depth: 1.6 at top and bottom, and 51.6 where down is about
            // 0.57, which hangs the belly below the middle. In floats the sine of pi comes out a
            // hair below 0, and Pow with a fraction as exponent would return NaN for that, hence
            // the Max.
            var wide = 50 * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(down, 1.25f))), 0.66f) + 1.6f;
            return new(sin * wide, -136 + 142 * down, cos * wide * 0.9f);
        }
        // Twelve cords wind one way and twelve the other, each through 1.92 radians from top to
        // bottom; where they cross they make the mesh.
        foreach (var way in AnimalParts.Sides)
            for (var i = 0; i < cords; i++)
                c.Bend(Twine, 1.15f, 1.15f, 0, [.. Enumerable.Range(0, 13).Select(step => At(i * MathF.Tau / cords + way * step * 0.16f, step / 12f))]);
        c.Turned(Twine.Lit(-0.14f), "M0 -143L4.6 -143L5.4 -137L4 -130L0 -130Z", 0.8f);
        c.Ball(Twine.Lit(-0.14f), new(0, 7, 0), 4);
        c.Ring(Steel, new(0, -NetHigh, 0), 5, 1.3f);
    });

    /// <summary>The same net, asleep around whoever has just got up.</summary>
    public static Sculpture FallenNet { get; } = new(c =>
    {
        const int cords = 15;
        foreach (var way in AnimalParts.Sides)
            for (var i = 0; i < cords; i++)
                c.Bend(Twine.Lit(i % 3 * 0.05f - 0.08f), 0.9f, 0.9f, 0, [.. Enumerable.Range(0, 7).Select(step =>
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / cords + way * step * 0.19f);
                    var away = 16 + step * 7.8f;
                    // The sine stays between -1 and 1, so the cords lie between -1.2 and -3 and
                    // never sink into the ground.
                    return new Vector3(sin * away * 1.25f, -1.2f - (1 + MathF.Sin(i * 1.1f + step)) * 0.9f, cos * away * 0.8f);
                })]);
        c.Ring(Steel, new(34, -6, 30), 5, 1.3f);
    });

    // ---- the lock of the net

    /// <summary>A lead weight that faces the viewer, with one to seven dots. 17 wide.</summary>
    public static Sculpture Weight(int dots) => new(c =>
    {
        var lead = Glaze(new(82, 92, 128)) with { Gloss = 0.35f };
        c.Ball(lead, default, new Vector3(8.4f, 8.4f, 5));
        c.Ring(ClayPlates.Gold, new(0, 0, 1), 8, 1);
        (float X, float Y)[] places = dots switch
        {
            1 => [(0, 0)], 2 => [(-1, -1), (1, 1)], 3 => [(-1, -1), (0, 0), (1, 1)], 4 => [(-1, -1), (1, -1), (-1, 1), (1, 1)], 5 => [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)],
            6 => [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)], _ => [(-1, -1), (1, -1), (-1, 0), (0, 0), (1, 0), (-1, 1), (1, 1)],
        };
        // Only 1 to 6 have patterns of their own; any other number, 0 and 8 included, gets the
        // seven dots. Dots are 3 apart, and those further out are set back by up to 1, because the
        // weight curves away from the viewer there.
        foreach (var (x, y) in places)
            c.Ball(Gold with { Glow = 0.3f }, new(x * 3, y * 3, 5 - MathF.Sqrt(x * x + y * y) * 0.7f), new Vector3(1.25f, 1.25f, 0.9f));
    });
}
