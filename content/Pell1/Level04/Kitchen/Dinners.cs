/*
 * Builds the food and drink of the hotel's kitchen as Sculptures, one static property per dish. A
 * dish hands Sculpture a recipe, and the recipe sets shapes on the Clay it is given. Heights are
 * negative: a dish stands at about 0 and grows towards smaller y. Bowl, Leaves, Nest and Slice are
 * shared helpers that fit together by number, since Bowl is solid up to -9 and what goes into it
 * is placed around or above that height.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>What the hotel's kitchen cooks, and what it takes for that, as far as it isn't found in every larder.</summary>
internal static class Dinners
{
    /// <summary>
    /// Static initialisers run in the order of the text, so these materials are set before the
    /// dishes below are built.
    /// </summary>
    private static readonly Material Dough = new(new(232, 208, 164), Grain.Stone, 1, 0.3f), Baked = Glaze(new(222, 154, 80)),
        Frozen = Glass(new(190, 224, 232)), Noodle = Glaze(new(240, 204, 110)), Chocolate = Glass(Cocoa);

    public static Sculpture Bun { get; } = new(c =>
    {
        c.Turned(Baked, "M0 0L6 0C7.4 -1 7.4 -2.6 6.8 -3.4L0 -3.4Z", 0.5f);
        // Begins at -3.2, inside the base that ends at -3.4, and ends at -4.4, above the lid's
        // foot at -4.2. The overlaps keep gaps out, so moving one layer means moving its
        // neighbours.
        c.Turned(Crumb, "M0 -3.2L6.6 -3.2L6.6 -4.4L0 -4.4Z", 0.3f);
        using (c.At(0.4f, -4.2f, 0, roll: 6))
        {
            c.Turned(Baked, "M0 -5.8C4.4 -5.6 7.4 -3 7.4 0L0 0Z", 0.5f);
            for (var i = 0; i < 16; i++)
            {
                // 2.4 radians are about 137.5 degrees, the golden angle, so the seeds don't line
                // up in rows. off grows from 0.25 to 1 at the sixteenth seed and spreads them from
                // the crown outwards; Skin gets a point inside the lid and that direction.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var off = 0.25f + i * 0.05f;
                c.Ball(White, c.Skin(new(0, -0.6f, 0), new(sin * off, -0.7f, cos * off)), new Vector3(0.6f, 0.4f, 0.5f));
            }
        }
    });

    public static Sculpture Ice { get; } = new(c =>
    {
        // The first tuple is written in floats, and the whole numbers in the others are converted
        // to match. The lower cubes are 5.2 high around -2.6 and so rest on 0; the third, around
        // -7.4, sinks 0.4 into their tops at -5.2.
        foreach (var (x, y, z, turn, roll) in new[] { (-3.4f, -2.6f, 0f, 20f, 0f),
            (3.4f, -2.6f, 0.6f, -28, 0), (0, -7.4f, 0, 44, 8) })
            using (c.At(x, y, z, turn, 0, roll))
            {
                c.Block(Frozen, default, new(5.2f, 5.2f, 5.2f), 1.1f);
                c.Ball(White, new(-1.2f, -1, 2.5f), new Vector3(0.5f, 1, 0.3f));
            }
    });

    public static Sculpture Sausage { get; } = new(c =>
    {
        var skin = Glass(new(190, 84, 56));
        c.Bend(skin, 2.5f, 2.5f, 0, new(-9, -7, 0), new(-4, -3.4f, 0), new(3, -3, 0), new(9, -6.4f, 0));
        foreach (var (x, y, tip) in new[] { (-10.6f, -9f, -1), (10.8f, -8.2f, 1) })
            c.Rod(skin.Lit(-0.2f), 0.9f, 0.5f, 0, new(x, y, 0), new(x + tip * 0.8f, y - 1.4f, 0));
        // Slanting cuts. Both ends come from Skin: one looks up and forward, the other almost
        // straight forward, so a cut runs down over the rounded front.
        foreach (var x in new[] { -4.4f, -0.4f, 3.6f })
            c.Rod(skin.Lit(-0.45f), 0.4f, 0.4f, 0, c.Skin(new(x - 0.6f, -3.2f, 0), new(0, -1, 1)),
                c.Skin(new(x + 0.8f, -3.2f, 0), new(0, -0.1f, 1)));
    });

    /// <summary>Not yet rolled out.</summary>
    public static Sculpture Lump { get; } = new(c =>
    {
        c.Ball(Dough, new(0, -3.4f, 0), new Vector3(8.4f, 3.6f, 6.4f));
        c.Ball(Dough, new(-1, -5.6f, -1), new Vector3(5.6f, 3.2f, 4.6f), join: 2);
        using (c.At(1, -6.4f, 4, 16, 0, -8))
        {
            // The handles below start at -6.4 and 6.4, where this barrel ends, so a longer barrel
            // needs both moved.
            c.Rod(Oak.Lit(0.1f), 2, 2, 0, new(-6.4f, 0, 0), new(6.4f, 0, 0));
            c.Rod(Material.Walnut, 0.9f, 1.2f, 0, new(-6.4f, 0, 0), new(-10.4f, 0, 0));
            c.Rod(Material.Walnut, 0.9f, 1.2f, 0, new(6.4f, 0, 0), new(10.4f, 0, 0));
        }
    });

    /// <summary>A nest, as it dries on a ladder.</summary>
    public static Sculpture Noodles { get; } = new(c => Nest(c, 0, 15));

    public static Sculpture Water { get; } = new(c =>
    {
        c.Turned(Glass(new(108, 172, 214)), "M0 0L4.6 0C6.6 -3 6.4 -8 4.6 -11L0 -11Z", 0.4f);
        // The profile keeps away from the axis, so the neck is open. It starts at -10.8, 0.2
        // inside the body.
        c.Turned(Glass(new(204, 228, 234)), "M4 -10.8L4.8 -10.8C3.8 -13 3.6 -14.6 4.8 -17L4 -17C3 -14.6 3 -13 4 -10.8Z", 0.2f);
        c.Bend(Glass(new(204, 228, 234)), 0.9f, 0.9f, 0, new(4.4f, -15.6f, 0), new(9.4f, -15, 0),
            new(9.2f, -7, 0), new(5.6f, -5, 0));
        c.Ball(White, c.Skin(new(0, -7, 0), new(-0.5f, 0, 1)), new Vector3(0.5f, 1.8f, 0.3f));
    });

    /// <summary>Slices of cucumber on ice.</summary>
    public static Sculpture ColdCucumber { get; } = new(c =>
    {
        Bowl(c, Sky);
        // Cubes 4.2 high around -10 reach 1.1 into the bowl's solid part. The roll follows the
        // turn, 6 for a turn of 20, so no two lie alike.
        foreach (var (x, z, turn) in new[] { (-5f, 0f, 20f), (0.4f, -3.4f, 50), (5, 0.4f, -14), (-0.6f, 3.4f, 6) })
            using (c.At(x, -10, z, turn, 12, turn * 0.3f))
                c.Block(Frozen, default, new(4.2f, 4.2f, 4.2f), 0.9f);
        foreach (var (x, z, roll) in new[] { (-5f, 3f, -20f), (0, 1, 4), (5, 3, 22) })
            Slice(c, new(x, -13.4f, z), new(88, 138, 72), new(212, 226, 158), roll);
    });

    /// <summary>Leaves and tomatoes.</summary>
    public static Sculpture Salad { get; } = new(c =>
    {
        Bowl(c, Cream);
        Leaves(c);
        // The tomato at z -1 is raised by 2.4 to show above the three in front of it.
        foreach (var (x, z) in new[] { (-4.6f, 3.4f), (1, 5), (5.4f, 1.6f), (0, -1) })
            c.Ball(Glass(new(214, 74, 54)), new(x, z < 0 ? -14 : -11.6f, z), 2.6f);
    });

    /// <summary>Leaves, cucumber and half a lemon.</summary>
    public static Sculpture CupOfSalad { get; } = new(c =>
    {
        Bowl(c, Plum);
        Leaves(c);
        Slice(c, new(-4.4f, -12.6f, 4), new(88, 138, 72), new(212, 226, 158), -12);
        Slice(c, new(0.4f, -13.4f, 2), new(88, 138, 72), new(212, 226, 158), 8);
        Slice(c, new(5.2f, -12.8f, 3.4f), new(244, 202, 66), new(252, 232, 150), 20);
    });

    public static Sculpture NoodleSoup { get; } = new(c =>
    {
        Bowl(c, Red);
        // Nine rounds from -9.6 run from -10.8 to -13.68, clear of the bowl's solid part; the
        // chopsticks' lower ends, at -11, hide among them.
        Nest(c, -9.6f, 9);
        foreach (var x in new[] { 2f, 4.4f })
            c.Rod(Material.Walnut.Lit(0.1f), 0.5f, 0.7f, 0, new(x, -11, 0), new(x + 8, -22, -3));
        foreach (var (x, high) in new[] { (-5f, 0f), (-1.4f, 2) })                 // hot
            c.Bend(Glaze(new(226, 230, 232)), 0.9f, 0.25f, 0, new(x, -14.4f - high, 0), new(x - 1.6f, -17 - high, 0),
                new(x + 1.2f, -19.4f - high, 0), new(x - 0.6f, -22 - high, 0));
    });

    /// <summary>On one board.</summary>
    public static Sculpture CheeseAndGrapes { get; } = new(c =>
    {
        c.Block(Oak, new(0, -0.8f, 0), new(34, 1.6f, 16), 0.7f);
        using (c.At(-6, -1.4f, 0))
            c.Put(Finds.Cheese);
        using (c.At(9.6f, -2.4f, 4, scale: 0.7f))
            c.Put(Finds.Grapes);
    });

    /// <summary>Dipped in chocolate as far as the fingers allow.</summary>
    public static Sculpture ChocolateSticks { get; } = new(c =>
    {
        c.Turned(Glaze(Teal), "M0 0L4 0L5 -8L0 -8Z", 0.4f);
        c.Hoop(White, -6.4f, 4.9f, 0.4f);
        foreach (var (x, z, lean) in new[] { (-2f, 0f, -5f), (0.4f, -1.4f, 0.6f), (2, 0.8f, 5.4f) })
        {
            c.Rod(Baked, 1.4f, 1.4f, 0, new(x, -6, z), new(x + lean * 0.5f, -13, z));
            // Takes up the slant of the stick, which at -12.6 has covered about 0.47 of its lean.
            // A lean of -5 brings the left tip from x -2 to -7.
            c.Rod(Chocolate, 1.7f, 1.8f, 0, new(x + lean * 0.46f, -12.6f, z), new(x + lean, -20, z));
        }
    });

    private static void Bowl(Clay c, SKColor glaze)
    {
        c.Turned(Glaze(glaze), "M0 0L4 0L3.8 -1.2C8 -2.6 9.6 -6 10 -9L0 -9Z", 0.3f);
        // White would hardly show as a rim on cream.
        c.Hoop(glaze == Cream ? Glaze(Red) : White, -9.2f, 10, 0.5f);
    }

    private static void Leaves(Clay c)
    {
        // Eight leaves of size 10, then five of size 8 with 24 instead of 56. They start at -8.4,
        // inside the solid bowl, which hides their lower ends.
        for (var i = 0; i < 13; i++)
            c.Leaf(Glaze(i % 3 == 0 ? new(150, 190, 96) : new(104, 160, 80)), new(0, -8.4f, 0), i < 8 ? 10 : 8, i * 137.5f,
                i < 8 ? 56 : 24, 0);
    }

    /// <summary>
    /// y is the height the nest rests on. A ring lies 0.36 higher and is 0.24 narrower than the one
    /// before, so 15 rounds end at a radius of 3.04, and more than 27 would bring it below zero.
    /// </summary>
    private static void Nest(Clay c, float y, int rounds)
    {
        for (var i = 0; i < rounds; i++)
            using (c.At(MathF.Sin(i * 2.4f) * 1.8f, y - 1.2f - i * 0.36f, MathF.Cos(i * 2.4f) * 1.4f, i * 50, 84 + i % 3 * 9))
                c.Ring(Noodle.Lit(i % 2 * 0.08f), default, 6.4f - i * 0.24f, 0.75f);
    }

    private static void Slice(Clay c, Vector3 at, SKColor peel, SKColor flesh, float roll)
    {
        using var leaning = c.At(at.X, at.Y, at.Z, 0, 66, roll);
        c.Turned(Glaze(peel), "M0 -0.5L3.6 -0.5L3.6 0.5L0 0.5Z", 0.2f);
        // Narrower than the peel by 0.6 and thicker by 0.3 on either face, so the peel remains
        // visible as a ring around the flesh.
        c.Turned(Glaze(flesh), "M0 -0.8L3 -0.8L3 0.8L0 0.8Z", 0.1f);
    }
}
