/*
 * Models a rat's faces and the things he tastes, and ties each thing to a face by number. The
 * number beside a thing in Register is an index into Faces, while the named properties below
 * Register pick by position in Register itself, which is a second numbering. Five of the six faces
 * go through Face, which makes the head and then lays the extras on the same clay. Here a smaller
 * y is higher and a larger z is nearer to the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level13;

/// <summary>What Inspector has tasted, and what his face said. The computer knows the faces by these numbers.</summary>
internal static class Verdicts
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these materials are ready before Faces and
    /// Register are filled. Keep them above both.
    /// </summary>
    private static readonly Material Sweat = new(new(126, 198, 240), Grain.None, 1, 0, 1), Glue = new(new(238, 226, 190), Grain.None, 1, 0, 1), Soot = Glaze(new(48, 36, 46)),
        Fur = new(new(142, 138, 152), Grain.Cloth, 1, 1.4f), Rosy = Glaze(new(236, 120, 128));

    /// <summary>He has fled; asleep; beaming; sweating; his teeth stick; he sneezes.</summary>
    public static Sculpture[] Faces { get; } =
    [
        new(c =>
        {
            // The fled one has no head, so this entry doesn't go through Face: only a thin curl,
            // and round puffs behind it.
            c.Bend(Glaze(new(226, 148, 150)), 2.2f, 0.8f, 0, new(-14, 8, 0), new(-4, 6, 0), new(4, 8, 0), new(9, 3, 0), new(7, -3, 0), new(2, -7, 0), new(2, -12, 0), new(7, -15, 0));
            // The first tuple is written with floats so that the whole array gets float elements;
            // the plain integers after it are converted.
            foreach (var (x, y, size) in new[] { (-13f, 3f, 4.6f), (-9, 8, 5), (-16, 9, 3.6f), (-3, 9.6f, 2.6f) })
                c.Ball(new(new(206, 198, 180), Grain.Cloth), new(x, y, 3), size);
        }),
        Face(RatFace.Asleep with { Nose = -8, Ears = (40, 40) }, c =>
        {
            // Each sign is one stroke through four points, upper left, upper right, lower left,
            // lower right, which makes a Z. With size 1 at (11, -11) it spans x 8.6 to 13.4 and y
            // -13.6 to -8.4.
            foreach (var (x, y, size) in new[] { (11f, -11f, 1f), (15, -16, 0.7f) })
                c.Rod(Soot, 0.8f * size, 0.8f * size, 0, new(x - 2.4f * size, y - 2.6f * size, 9), new(x + 2.4f * size, y - 2.6f * size, 9), new(x - 2.4f * size, y + 2.6f * size, 9), new(x + 2.4f * size, y + 2.6f * size, 9));
        }),
        Face(new() { Nose = 10, Eyes = 2.9f }, c =>
        {
            // The middle point is lowest (8.6 against 4 at the ends), so the mouth smiles, and z
            // grows from 9 to 12 to follow the snout.
            c.Bend(Soot, 0.8f, 0.8f, 0, new(-5.4f, 4, 9), new(-3, 7.4f, 11.4f), new(0, 8.6f, 12), new(3, 7.4f, 11.4f), new(5.4f, 4, 9));
            foreach (var side in new[] { -1, 1 })
            {
                c.Ball(Rosy, new(side * 6.6f, 3, 6), new Vector3(2.2f, 1.6f, 1));
                c.Heart(Glaze(new(222, 40, 70)), new(side * 14, -14 + side, 4), 3.6f);
            }
        }),
        Face(new() { Nose = 6, Eyes = 2.7f, Mouth = 1, IsHot = true }, c =>
        {
            foreach (var (x, y, size) in new[] { (-9.6f, -4f, 1.7f), (9.8f, -2, 1.9f), (-8.6f, 4, 1.4f), (7, 7, 1.3f) })
            {
                c.Ball(Sweat, new(x, y, 7), size);
                // The ball becomes a drop through a tail that thins upwards: for size 1.7 from
                // 1.36 to 0.2, ending 4.08 above the centre.
                c.Rod(Sweat, size * 0.8f, 0.2f, size * 0.4f, new(x, y - 0.4f, 7), new(x, y - size * 2.4f, 7));
            }
            foreach (var side in new[] { -1, 1 })
                c.Steam(new(new(228, 220, 212), Grain.Cloth), new(side * 14.4f, -9, 0), 3, 4, side * 0.6f);
        }),
        Face(new() { Nose = 2, Eyes = 1.2f }, c =>
        {
            c.Ball(Glue, new(0, 6, 11), new Vector3(5, 2.2f, 4));
            // Five strands between upper and lower glue. Their middles stand closer than their
            // ends, so they look stretched: for i = 2, x goes 3.8, 2.8, 4.4.
            for (var i = -2; i <= 2; i++)
                c.Bend(Glue, 1, 0.7f, 0, new(i * 1.9f, 6, 13.6f - MathF.Abs(i)), new(i * 1.4f, 9.6f, 14.6f), new(i * 2.2f, 13.4f, 12));
            c.Ball(Glue, new(0, 14, 10), new Vector3(6, 1.9f, 4));
            c.Ball(Fur, new(0, 15.6f, 8), new Vector3(5.4f, 2, 5));
        }),
        Face(new() { Nose = 4, IsAsleep = true, Ears = (-18, -18) }, c =>
        {
            for (var i = 0; i < 13; i++)
            {
                // The angle runs from -2.2 to 2.2 radians and is 0 at i = 6, where the drop flies
                // straight down. The gap in the fan is therefore at the top.
                var (sin, cos) = MathF.SinCos((i / 12f - 0.5f) * 4.4f);
                // Three distances in turn, 7, 10.4 and 13.8; the next line makes the farther drops
                // smaller, 1.5, 1.2 and 0.9.
                var far = 7 + i % 3 * 3.4f;
                c.Ball(Sweat, new(sin * far * 1.2f, 3 + cos * far, 18), 1.5f - i % 3 * 0.3f);
            }
            c.Ball(Rosy, new(0, 1.6f, 16.4f), 2.6f);
        }),
    ];

    private static Sculpture Face(RatFace face, Action<Clay> more) => new(c =>
    {
        Animals.RatHead(c, face);
        more(c);
    });

    /// <summary>Soup, jam, mustard, glue, pepper, old cheese: as they stand in the register.</summary>
    public static (Sculpture Thing, int Face)[] Register { get; } =
        [(Finds.Soup, 1), (Jar(new(196, 36, 66), true), 2), (Jar(new(232, 176, 40), false), 3), (GlueBottle(), 4), (PepperMill(), 5), (OldCheese(), 0)];

    /// <summary>
    /// Positions in Register, not face numbers: mustard stands at 2 but earns face 3. Whoever
    /// reorders Register must change these four too.
    /// </summary>
    public static Sculpture Mustard => Register[2].Thing;
    public static Sculpture Jam => Register[1].Thing;
    public static Sculpture GlueOnly => Register[3].Thing;
    public static Sculpture Pepper => Register[4].Thing;

    /// <summary>Jam under a chequered cloth, mustard with a wooden spoon.</summary>
    private static Sculpture Jar(SKColor colour, bool isJam) => new(c =>
    {
        c.Turned(Glass(colour), "M0 0L5.4 0C6.2 -1 6.2 -8 5.4 -9.4L0 -9.4Z", 0.5f);
        if (isJam)
        {
            c.Garment(Cloth(new(226, 90, 100)), 1, 0, (new(0, -12.4f, 0), 4.4f, 4.4f), (new(0, -11, 0), 6, 6), (new(0, -8.4f, 0), 7.4f, 7.4f));
            c.Hoop(Glaze(Cream), -10, 6.1f, 0.5f);
            // One radian per dot, so six dots go nearly once round the cloth.
            for (var i = 0; i < 6; i++)
                c.Ball(Glaze(Cream), c.Skin(new(0, -11, 0), new(MathF.Sin(i), -0.8f, MathF.Cos(i))), 0.7f);
            c.Ball(Glaze(new(240, 214, 200)), new(0, -4.4f, 5.4f), new Vector3(3, 2.6f, 0.6f));
            c.Heart(Glaze(new(206, 30, 60)), new(0, -4.4f, 6), 1.7f);
        }
        else
        {
            c.Turned(Glaze(new(240, 192, 60)), "M0 -9L4.8 -9L3.6 -10.4L0 -11Z", 0.4f);
            c.Rod(Oak, 0.8f, 0.7f, 0, new(1, -9, 0), new(6, -18, 0));
            c.Ball(Glaze(new(248, 232, 190)), new(0, -4.6f, 5.4f), new Vector3(3.4f, 2.8f, 0.6f));
            foreach (var (x, y) in new[] { (-1.2f, -5f), (1.2f, -5.2f), (0, -3.4f) })
                c.Ball(Glaze(new(206, 140, 24)), new(x, y, 6), 0.8f);
        }
    });

    private static Sculpture GlueBottle() => new(c =>
    {
        c.Turned(Glaze(new(236, 232, 222)), "M0 0L5 0L5 -9L2 -12L0 -12Z", 0.7f);
        c.Turned(Glaze(new(232, 108, 44)), "M0 -11.6L2.6 -11.6L0.9 -17L0 -17.4Z", 0.4f);
        c.Block(Glaze(new(232, 108, 44)), new(0, -5, 4.8f), new(6, 4.6f, 0.8f), 0.4f);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Glaze(Cream), new(side * 1.5f, -5, 5.4f), new Vector3(1, 1.5f, 0.4f));
        c.Bend(Glue, 0.9f, 0.7f, 0, new(0, -17.4f, 0), new(2, -15, 2), new(2.6f, -11, 4), new(3.4f, -8, 5));
    });

    private static Sculpture PepperMill() => new(c =>
    {
        c.Turned(Walnut.Lit(0.14f), "M0 0L4.6 0L4.4 -2L2.6 -5L3 -9L4.2 -11.4L0 -11.4Z", 0.5f);
        // Starts 0.2 above the body's top at -11.4, which leaves a fine groove between mill and
        // head.
        c.Turned(Walnut.Lit(0.2f), "M0 -11.6L3.9 -11.6C4.6 -14 3 -16.4 0 -16.6Z", 0.4f);
        c.Ball(Brass, new(0, -17.4f, 0), 1.2f);
        foreach (var (x, z) in new[] { (-6f, 2f), (-5, 4.4f), (6, 3), (4.6f, 5), (7.4f, 1) })
            c.Ball(Soot, new(x, -0.7f, z), 0.8f);
    });

    /// <summary>It has been old for a long time.</summary>
    private static Sculpture OldCheese() => new(c =>
    {
        c.Put(Finds.Cheese);
        // Index gives each x its position; i % 2 lets the middle stalk end at -26 and the outer
        // two at -24.
        foreach (var (i, x) in new[] { -6f, 0, 6 }.Index())
            c.Bend(Glaze(new(120, 176, 80)), 0.7f, 0.3f, 0, new(x, -15, 0), new(x + 1.8f, -18, 0), new(x - 1.4f, -21, 0), new(x + 1, -24 - i % 2 * 2, 0));
    });
}
