/*
 * Builds the furniture and goods of the store from simple solids, some through methods that set a
 * thing on a given Clay, others as sculptures whose delegates describe one whole piece. Up is
 * negative y and the front is positive z, so what stands on the floor grows from y 0 towards
 * minus. The methods take the place of the foot and build upwards from there; the sculptures are
 * modelled round an origin of their own. A hollow piece is laid down solid, then cut, then filled,
 * and that order has to stay. The materials at the top are shared, also with StoreFinds.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>What stands in the store: a library of all that patients need, sorted by size.</summary>
internal static class StoreClay
{
    /// <summary>
    /// Many pieces take a lighter or darker shade of these through Lit, so a change here shows in
    /// the ladder, the cupboard and the signs, and through Sheet and Wood in StoreFinds as well.
    /// </summary>
    public static readonly Material
        Wood = new(new(158, 104, 66), Grain.Wood, 1, 0.8f), Bottle = Cloth(new(40, 98, 80)), Mustard = Glaze(new(238, 180, 58)), Metal = new(new(136, 152, 180), Grain.Metal, 1, 0.4f, 0.5f),
        Sheet = new(new(234, 220, 186), Grain.Paper, 1, 0.6f), Lettering = new(new(56, 44, 52), Grain.None);

    /// <summary>
    /// Back wraps round these six by remainder, so 7 gives the second colour again. Its number must
    /// not be negative: C# keeps the sign in a remainder, and the index would fall outside the
    /// array.
    /// </summary>
    private static readonly SKColor[] Backs = [new(176, 92, 62), new(62, 122, 100), new(212, 166, 92), new(116, 86, 124), new(92, 126, 156), new(198, 126, 74)];

    /// <summary>The back of a file.</summary>
    public static Material Back(int number) => new(Backs[number % Backs.Length], Grain.Cloth, 0.7f, 0.7f);

    /// <summary>How high its boards are above the floor.</summary>
    public static readonly float[] Boards = [9, 56, 104, 152, 200, 248, 296];

    /// <summary>A row of files, each with its label. The place is the left end of its foot.</summary>
    public static void Files(this Clay c, float x, float y, float z, float wide, int seed)
    {
        // The width used up so far, counted from the left end. Nothing here is random, so the same
        // seed and width give the same row each time.
        var at = 0f;
        // The loop ends only by the return below, which is sure to come because a file is at least
        // 5.2 thick. With seed 0 and a width of 20 the first three take 5.2, 6 and 6.8, which
        // makes 18; the fourth needs 7.6, so 2 stay empty at the right.
        for (var i = 0; ; i++)
        {
            // Four thicknesses from 5.2 to 7.6 and five heights from 31 to 37.4. As 4 and 5 share
            // no divisor, the pair repeats only after twenty files. A taller file must still fit
            // between two of the Boards.
            var (thick, high) = (5.2f + (i * 5 + seed) % 4 * 0.8f, 31 + (i * 7 + seed * 3) % 5 * 1.6f);
            if (at + thick > wide)
                return;
            // Whole division gives three neighbours the same back, like volumes of one set.
            var back = Back(i / 3 + seed);
            // The block is built round its middle, hence half the thickness. One file in nine
            // leans, and the seed decides which.
            using (c.At(x + at + thick / 2, y, z, roll: (i + seed) % 9 == 8 ? -7 : 0))
            {
                // Half a unit narrower than its share of the row, which leaves a gap between
                // neighbours.
                c.Block(back, new(0, -high / 2, 0), new(thick - 0.5f, high, 24), 0.7f);
                c.Block(Mustard, new(0, -high * 0.66f, 12), new(thick - 2, 8, 0.7f), 0.3f);
            }
            at += thick;
        }
    }

    /// <summary>A funnel for whoever mustn't lick. It stands on its wide end.</summary>
    public static void Funnel(this Clay c, Vector3 at, float size, Material m)
    {
        // The scaled place holds until the method ends, so the numbers below are those of a funnel
        // of size 1 with its foot at y 0.
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Turned(m, "M13 0L14.4 0L6.6 -17L5.4 -17Z", 0.3f);
        c.Hoop(Lettering, -17, 6, 0.7f);
    }

    /// <summary>A tin with a sign on it. 12 wide and 13 high.</summary>
    public static void Tin(this Clay c, Vector3 at, string sign, SKColor colour, float size = 1)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Turned(Metal, "M0 0L6.2 0L6.2 -13L0 -13Z", 0.4f);
        // The coloured sleeve is 0.3 wider than the metal and stops 1.4 short of both ends, so
        // bare metal shows as a rim above and below.
        c.Turned(Glaze(colour), "M0 -1.4L6.5 -1.4L6.5 -11.6L0 -11.6Z", 0.3f);
        c.Ball(Sheet, new(0, -6.5f, 5.6f), new Vector3(4, 4, 1.5f));
        c.Sign(Lettering, sign, new(0, -6.5f, 7), 5, 0.5f);
    }

    /// <summary>A cardboard box with a mustard label, for whatever has no other name.</summary>
    public static void Parcel(this Clay c, Vector3 at, Vector3 size, string sign, int seed = 0)
    {
        // The seed picks one of three shades, -0.1, -0.03 or 0.04, so that stacked boxes don't all
        // look alike. A block is placed by its middle, so half the height is taken off to keep the
        // foot at the given place.
        c.Block(new Material(new SKColor(196, 148, 96).Lit(seed % 3 * 0.07f - 0.1f), Grain.Paper, 1, 0.8f), at - new Vector3(0, size.Y / 2, 0), size, 1);
        // Label and sign are measured from the height alone. A box narrower than 0.62 of its
        // height would have a label wider than itself.
        c.Block(Mustard, at + new Vector3(0, -size.Y * 0.52f, size.Z / 2), new(size.Y * 0.62f, size.Y * 0.56f, 0.8f), 0.4f);
        c.Sign(Lettering, sign, at + new Vector3(0, -size.Y * 0.52f, size.Z / 2 + 0.5f), size.Y * 0.44f, 0.5f);
    }

    /// <summary>A towel that somebody has rolled up with care.</summary>
    public static void Towel(this Clay c, Vector3 at, Material cloth, float size = 1)
    {
        // The roll is 7 thick from its axis, so the axis is lifted by 7 times the size. Without
        // the factor a small towel would float and a large one would sink into the board.
        using var there = c.At(at.X, at.Y - 7 * size, at.Z, scale: size);
        c.Rod(cloth, 7, 7, 0, new(0, 0, -9), new(0, 0, 8));
        for (var i = 0; i < 2; i++)
            c.Ring(cloth.Lit(-0.2f), new(0, 0, 14.4f - i * 0.3f), 4.4f - i * 2.4f, 0.5f);
    }

    /// <summary>On a brass rail. Somebody has left his tea on it.</summary>
    public static Sculpture Ladder { get; } = new(c =>
    {
        Material rail = Wood.Lit(0.3f);
        foreach (var side in AnimalParts.Sides)
        {
            // The sides lean back from z 54 to z 4 and draw together from 19 to 16 on the way up.
            // The steps below repeat these numbers, so both must change together.
            c.Rod(rail, 2.6f, 2.3f, 0, new(side * 19, -4, 54), new(side * 16, -278, 4));
            c.Ball(Lettering, new(side * 19, -4, 54), new Vector3(2.4f, 4.4f, 4.4f));
            c.Bend(Brass, 1.5f, 1.5f, 0, new(side * 16, -272, 5), new(side * 16, -285, 5), new(side * 16, -284, -6));
            c.Ring(Brass, new(side * 16, -283, -4), 3.4f, 1);
        }
        for (var i = 0; i < 9; i++)
        {
            // The share of the way up the sides, from 0.09 to 0.922. The first step thus lies at y
            // -28.7 and z 50.5, the last at y -256.6 and z 8.9, and each is half a unit narrower
            // than the one below it.
            var up = 0.09f + i * 0.104f;
            c.Block(rail.Lit(0.1f), new(0, -4 - 274 * up, 54 - 50 * up + 1), new(36 - i * 0.5f, 2.6f, 8), 0.9f);
        }
    });

    /// <summary>The brass rail itself, 560 long.</summary>
    public static Sculpture Rail { get; } = new(c =>
    {
        c.Rod(Brass, 2, 2, 0, new(-280, 0, 0), new(280, 0, 0));
        // Seven brackets, 90 apart and 10 short of each end, run down and back to whatever the
        // rail is fixed to.
        for (var x = -270; x <= 270; x += 90)
            c.Bend(Brass.Lit(-0.1f), 1.5f, 1.5f, 0, new(x, 0, 0), new(x, 4, -4), new(x, 4, -10));
    });

    /// <summary>A fridge with a glass door, 68 wide and 124 high. All that it holds is for whoever works late.</summary>
    public static Sculpture Fridge { get; } = new(c =>
    {
        Material body = Glaze(new(206, 172, 116)), light = new(new(255, 204, 104), Grain.None) { Glow = 0.4f };
        c.Block(body, new(0, -66, 0), new(68, 116, 50), 7);
        // The hollow reaches from z -8 to 32 while the body ends at 25, so it breaks through the
        // front and leaves a thick back. Shelves and food come after the cut, as they stand in the
        // space it takes away.
        c.Block(light, new(0, -66, 12), new(52, 98, 40), 3, cut: true);
        c.Block(light, new(0, -66, -6.4f), new(54, 98, 1), 0.4f);
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Rod(Metal, 2.6f, 2, 0, new(x * 26, -10, z * 18), new(x * 28, 0, z * 20));
        for (var shelf = 0; shelf < 4; shelf++)
        {
            // The shelves lie at -19, -43, -67 and -91, inside a hollow that runs from -17 to
            // -115. The board is set a little lower, so that its top comes just under the food.
            var y = -19 - shelf * 24;
            c.Block(Metal.Lit(0.2f), new(0, y + 1, 6), new(52, 1.6f, 26), 0.4f);
            // The turn grows with shelf and place, from -20 to 40, so the same sandwich shows
            // sixteen different sides.
            for (var i = 0; i < 4; i++)
                using (c.At(-19 + i * 12.6f, y, 8 + i % 2 * 3, shelf * 13 + i * 7 - 20, scale: 0.72f))
                    c.Put(Finds.Sandwich);
        }
        // Half a unit smaller than the hollow on each side, so the pane sits in the opening
        // without touching the enamel.
        c.Block(Material.Glass with { Clear = 0.93f }, new(0, -66, 25), new(51, 97, 0.8f), 0.3f);
        c.Block(body.Lit(0.1f), new(0, -129, 4), new(50, 12, 8), 3);
        c.Raise(Lettering, "TAKE ONE", new(0, -126, 8.4f), 8.4f);
        c.Rod(Brass, 1.5f, 1.5f, 0, new(29.6f, -84, 27.6f), new(29.6f, -52, 27.6f));
    });

    /// <summary>Brown, for what is made of glass. 92 wide, 144 high.</summary>
    /// <summary>From left to right on the upper board of the brown cupboard.</summary>
    public static readonly (Sculpture Thing, float X)[] BreakableThings = [(Finds.Goblet, -34), (Finds.Vase, -19), (Finds.Flask, -3), (Finds.Hourglass, 14), (Finds.CrystalBall, 32)];

    /// <summary>One of the fourteen has found a glass of his size.</summary>
    public static Sculpture CatInABowl { get; } = new(c =>
    {
        Material glass = new(new(206, 232, 234), Grain.None, 1, 0, 0.9f) { Clear = 0.9f }, coat = Cloth(new(146, 146, 166));
        c.Ball(coat, new(0, -8, 0), new Vector3(8.6f, 7.6f, 8.2f));
        c.Bend(coat.Lit(-0.16f), 1.7f, 1.2f, 0, new(7, -12, -3), new(10, -20, -2), new(15, -19, 1), new(15.6f, -11, 2), new(18, -7, 3));       // over the rim
        foreach (var x in new[] { -6f, 4.6f })
            c.Rod(coat.Lit(0.2f), 1.9f, 2.1f, 0, new(x, -15, 6), new(x, -17.8f, 10.4f), new(x, -14, 12.4f));
        KittenBaskets.Winks(c, new(-0.6f, -19.6f, 8), 1.16f);
        // The outline goes up the outside, over the rim and down the inside, which makes a thin
        // open bowl and not a solid lump. The rim is 17 high, and the tail has to clear it at -20
        // before it comes down outside.
        c.Turned(glass, "M0 0L8 0C12 -3 13 -9 11 -15L11.8 -17L10.8 -17L10 -15C12 -9 11 -3 7.6 -0.8L0 -0.8Z", 0.2f);
    });

    /// <summary>
    /// The first delegate builds the body and what stands in it, the second the front with its
    /// panels and baskets. Kept apart, the front can be handled without the inside; both use the
    /// same origin and must keep matching sizes.
    /// </summary>
    public static Fitted BrownCupboard { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.24f), new(0, -72, 0), new(94, 146, 40), 2);
        c.Block(Wood.Lit(-0.55f), new(0, -72, 8), new(84, 134, 34), 1, cut: true);
        // Each y is the top of a board, the lower one level with the floor of the hollow. The
        // things are turned by their own x, those at the left one way and those at the right the
        // other, and the fuller board gets the smaller scale.
        foreach (var (y, things) in new[] { (-5f, new[] { (Finds.CakeStand, -24f), (CatInABowl, 22) }), (-70, BreakableThings) })
        {
            c.Block(Wood.Lit(-0.1f), new(0, y + 1.5f, 6), new(86, 3, 26), 0.6f);
            foreach (var (thing, x) in things)
                using (c.At(x, y, 8, x, scale: things.Length > 2 ? 1.1f : 1.5f))
                    c.Put(thing);
        }
    }, (c, _) =>
    {
        // Two units larger than the hollow on every side, so no gap shows round the edge.
        c.Block(Wood.Lit(0.1f), new(0, -72, 20), new(88, 138, 4), 1.6f);
        // The last number tells the baskets apart, counted from left to right and from the upper
        // row to the lower.
        foreach (var (x, y, basket) in new[] { (-21f, -105f, 0), (21, -105, 1), (-21, -40, 2), (21, -40, 3) })
        {
            c.Block(Wood.Lit(-0.12f), new(x, y, 21.8f), new(37, 58, 1.6f), 1);
            KittenBaskets.Basket(c, new(x, y + 12, 24), 0.62f, basket);
        }
        c.Block(Metal, new(0, -72, 22.6f), new(30, 9, 2), 1.4f);
        for (var i = 0; i < 4; i++)
            c.Block(Sheet, new(-10 + i * 6.7f, -72, 23.8f), new(5, 6, 1), 0.5f);
    });

    /// <summary>White enamel with a heart for paws, and a round window of frosted glass. 106 wide, 170 high.</summary>
    public static Sculpture MedicineCabinet { get; } = new(c =>
    {
        Material enamel = Glaze(new(138, 156, 174));
        c.Block(enamel.Lit(-0.1f), new(0, -84, 0), new(106, 168, 36), 5);
        c.Ball(enamel.Lit(-0.24f), new(0, -98, 18), new Vector3(37, 37, 26), cut: true);
        c.Block(enamel, new(0, -84, 18), new(98, 158, 5), 4);
        // The same ball is cut a second time because the door was laid over the first hole and
        // would close it. Both cuts need the same place and size, or a step shows in the round
        // window.
        c.Ball(enamel.Lit(-0.24f), new(0, -98, 18), new Vector3(37, 37, 26), cut: true);
        c.Ring(Metal, new(0, -98, 21), 38, 3.4f);
        c.Block(Metal.Lit(0.1f), new(0, -78, 8), new(62, 2.4f, 16), 0.5f);
        c.Ring(Brass, new(0, -30, 21), 8, 2);
        c.Ball(new(new(38, 44, 62), Grain.None), new(0, -30, 20.4f), new Vector3(7, 7, 1));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Glaze(new(214, 74, 72)), new(side * 34, -150, 21), new Vector3(5.6f, 5.6f, 1.4f));
        c.Sign(Glaze(new(214, 74, 72)), "paw-heart", new(0, -150, 21), 17, 1.4f);
    });

    /// <summary>What is screwed over its ring.</summary>
    public static Sculpture PlateOfTheCabinet { get; } = new(c =>
    {
        // Uses the cabinet's own origin, so it must be put at the same place as the cabinet. It is
        // 22 high and covers the ring at y -30, which is 20 across with its thickness.
        c.Block(Metal, new(0, -30, 23), new(34, 22, 3), 1.4f);
        foreach (var (x, y) in new[] { (-13, -38), (13, -38), (-13, -22), (13, -22) })
            c.Ball(Brass, new(x, y, 24.6f), 1.6f);
    });

    /// <summary>Red and yellow, and far too full. 70 wide.</summary>
    public static Sculpture ToyBox { get; } = new(c =>
    {
        Material red = Glaze(new(206, 84, 62));
        c.Case(red, new(0, -15, 0), new(70, 30, 34), 2.4f, 1.6f);
        c.Block(red, new(0, -14, 16), new(70, 28, 2.6f), 1);
        // The toys start at 19 above the floor, below the edge at 30, so the box hides their lower
        // parts and needs no filling.
        foreach (var (thing, x, turn, roll, size) in new[] { (Finds.Teddy, -22f, 16f, -8f, 1.3f), (Finds.RubberDuck, -2, -24, 0, 1.3f), (Finds.Football, 14, 0, 0, 0.9f), (Finds.Trumpet, 27, 30, 26, 0.9f) })
            using (c.At(x, -19, -2, turn, 0, roll, size))
                c.Put(thing);
        for (var i = 0; i < 4; i++)
            c.Sign(Mustard, "paw-print", new(-24 + i * 16, -14 + i % 2 * 3, 17.6f), 11, 0.8f);
    });

    /// <summary>The watchman hangs here when he doesn't watch: cap, coat, and a torch on a string.</summary>
    public static Sculpture WatchmansHook { get; } = new(c =>
    {
        Material coat = Cloth(new(66, 88, 140));
        c.Block(Wood.Lit(0.2f), new(0, 0, 0), new(52, 8, 3), 1.4f);
        foreach (var x in new[] { -16f, 16 })
            c.Bend(Brass, 1.2f, 1.2f, 0, new(x, 0, 1), new(x, 4, 5), new(x, 0, 8));
        // The origin is at the hooks, so the coat hangs down into positive y, from 2 to 74. It
        // hangs on the hook at x -16, which is why that number returns in sleeves, buttons and
        // collar.
        c.Garment(coat, 2.4f, 0, (new(-16, 2, 6), 4, 3), (new(-16, 8, 6), 14, 6), (new(-16, 40, 6), 14, 7), (new(-16, 74, 6), 16, 8));
        foreach (var side in AnimalParts.Sides)
            c.Bend(coat.Lit(0.06f), 4.6f, 3.8f, 0, new(-16 + side * 12, 10, 7), new(-16 + side * 16, 30, 9), new(-16 + side * 14.4f, 48, 10));
        for (var i = 0; i < 4; i++)
            c.Ball(Brass, new(-16, 18 + i * 13, 13.4f), 1.4f);
        c.Ring(coat.Lit(-0.3f), new(-16, 1.4f, 7), 2.6f, 0.7f);          // it hangs by its loop
        foreach (var side in AnimalParts.Sides)
            using (c.At(-16 + side * 4.6f, 9, 12.4f, side * 10, -10, side * -20))
                c.Cut(coat.Lit(0.14f), "M-3.4 -5L3.4 -5L4.4 4L0 8L-4.4 4Z", 1.8f, 0.6f);
    });

    /// <summary>Housekeeping, in lilac, with a crocheted cloth. 76 wide, 46 high.</summary>
    public static Sculpture HousekeepersChest { get; } = new(c =>
    {
        Material lilac = Carpentry.Paint(166, 138, 196);
        c.Feet(Wood, 74, 40, 5);
        c.Block(lilac.Lit(-0.08f), new(0, -22, 0), new(76, 34, 42), 2);
        // The hollow goes 8 above the chest's top, which opens it upwards, and stops at 17 above
        // the floor, which leaves a bottom for the linen.
        c.Block(Cloth(new(232, 214, 180)), new(0, -32, 0), new(70, 30, 36), 1, cut: true);
        c.Block(Brass, new(0, -27, 21.6f), new(9, 11, 1.6f), 1.2f);
        foreach (var (i, colour) in new SKColor[] { new(168, 142, 204), new(236, 196, 96), new(120, 180, 170), new(168, 142, 204) }.Index())
            c.Block(Cloth(colour), new(i * 17 - 25.5f, -33, -8), new(15, 14, 14), 3);
        for (var i = 0; i < 9; i++)
            c.Ball(Cloth(i % 2 == 0 ? new(236, 170, 196) : new(244, 226, 200)), new(i * 7.4f - 30, -32 - i % 2, 9), new Vector3(5, 4, 5));
        // The place is the upper back edge of the chest, so the lid swings round its hinge. Both
        // parts of it are measured from there.
        using (c.At(0, -39, -21, nod: -14))                 // its lid leans back, with its lace
        {
            c.Block(lilac, new(0, -22, 0), new(80, 44, 6), 3);
            c.Cut(Sheet, "M-26 -40L26 -40L26 -28L20 -22L13 -28L6 -21L0 -28L-7 -22L-13 -28L-20 -22L-26 -28Z", 7, 0.4f);
        }
    });

    /// <summary>One for each size of patient, from mouse to elephant. The smallest is on the left.</summary>
    public static Sculpture Bowls { get; } = new(c =>
    {
        SKColor[] colours = [new(226, 96, 84), new(240, 184, 66), new(94, 170, 150), new(92, 134, 196), new(164, 132, 200), new(226, 140, 92)];
        var x = -78f;
        foreach (var (i, radius) in new[] { 3f, 5.4f, 8.4f, 12.6f, 18.6f, 28 }.Index())
        {
            // Half a bowl and a gap of 3 before, the other half after, so bowls of different sizes
            // never overlap. The first middle is at -72, the second at -60.6. Another radius needs
            // another colour above.
            x += radius + 3;
            using (c.At(x, 0, i % 2 * 5 + radius * 0.3f, scale: radius / 10))
            {
                c.Turned(Glaze(colours[i]), "M0 0L10 0L8.4 -7L7.4 -7L6.6 -4L0 -4Z", 0.6f);
                c.Turned(new(new(150, 96, 58), Grain.Stone, 0.4f, 1), "M0 -3.6L7 -4.6L4 -6.4L0 -7Z", 0.6f);
                for (var crumb = 0; crumb < 7; crumb++)
                {
                    // A turn of 2.4 radians, about 137 degrees, with a growing distance lays the
                    // crumbs in a spiral, so they don't line up in rows. They sink a little
                    // towards the edge, like a heap.
                    var (sin, cos) = MathF.SinCos(crumb * 2.4f);
                    c.Ball(Crust, new(sin * crumb * 0.8f, -6.4f + crumb * 0.14f, cos * crumb * 0.8f), new Vector3(1.4f, 0.9f, 1.2f));
                }
            }
            x += radius;
        }
    });

    /// <summary>Files that nobody will look for as long as she lies on them. 84 wide, 34 high.</summary>
    public static Sculpture PileOfFiles { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
        {
            // Only odd numbers are asked for, so the pile uses three of the six backs in turn.
            var back = Back(i * 2 + 1);
            foreach (var side in AnimalParts.Sides)
                using (c.At(side * 21, -2.5f - i * 4.9f, 0, (i * 37 + side * 9) % 13 - 6))
                {
                    // Each layer is 4.9 high and its covers 4.7, which keeps the files apart.
                    // Seven layers end at about 34.
                    c.Block(back.Lit(side * 0.05f), default, new(39 - i % 2 * 3, 4.7f, 34), 0.8f);
                    // The paper reaches 0.6 further to the front than its cover, so the pages can
                    // be seen from there.
                    c.Block(Sheet, new(side * 1.2f, 0, 0.4f), new(38, 3.2f, 34.4f), 0.3f);
                    c.Block(Mustard, new(side * -6, 0, 17.2f), new(11, 3, 0.8f), 0.3f);
                }
        }
    });
}
