/*
 * Models five sea animals, takes a crab from the finds, and hangs them on wooden shields. Other
 * code knows an animal only by its number, its index in Animals, which leads to both its look and
 * its weight. Shield draws the wood and then fits the animal into it. The animals are mostly loops
 * over segments, arms or the two sides, where side is -1 or 1 and mirrors x.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Stuffed, and proud of it. Those who are on the wall stand in this order; the others are only in the catch
/// book.</summary>
internal static class Trophies
{
    private static readonly Material Shell = Glaze(new(206, 84, 62)), Rosy = Glaze(new(222, 132, 108));

    private static readonly Sculpture Lobster = new(c =>
    {
        c.Ball(Shell, new(0, -13, 0), new Vector3(3.8f, 6, 3));
        // Four rings of the tail, from y -7 down to -1.9, narrow from 3.2 to 2 and end where the
        // fan begins.
        for (var i = 0; i < 4; i++)
            c.Ball(Shell.Lit(i % 2 * 0.1f), new(0, -7 + i * 1.7f, 0), new Vector3(3.2f - i * 0.4f, 1.3f, 2.4f - i * 0.3f));
        foreach (var turn in new[] { -44, 0, 44 })
            using (c.At(0, -1.4f, 0, roll: turn))
                c.Ball(Shell.Lit(0.06f), new(0, 1.6f, 0), new Vector3(1.2f, 2.4f, 0.6f));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(Shell, 0.9f, 1.1f, 0, new(side * 2.6f, -16, 0.6f), new(side * 6.6f, -16.4f, 1.4f), new(side * 7, -20, 1.6f));
            using (c.At(side * 7, -21, 1.8f, roll: side * 10))
            {
                c.Ball(Shell, new(0, -2, 0), new Vector3(2.5f, 3.8f, 1.5f));
                // Cuts the gap between the pincers out of the claw, so it has to follow the ball
                // and stay in its frame to turn with it.
                c.Cut(Shell, "M0 -1.8L-0.9 -6.4L0.9 -6.4Z", 5, 0.1f, cut: true);
            }
            for (var i = 0; i < 3; i++)
                c.Bend(Shell.Lit(-0.12f), 0.5f, 0.3f, 0, new(side * 3, -11 + i * 2, 0), new(side * 6.4f, -11.6f + i * 2.2f, 0.8f),
                    new(side * 7.4f, -8.4f + i * 2.2f, 0.6f));
            c.Bend(Shell.Lit(-0.2f), 0.3f, 0.15f, 0, new(side * 1, -18.4f, 1),
                new(side * 2, -23, 1.6f), new(side * 4.6f, -27, 1));
        }
        Eyes(c, new(0, -17.4f, 2.4f), 1.5f, 1);
    });

    private static readonly Sculpture Blowfish = new(c =>
    {
        var skin = Glaze(new(214, 182, 104));
        c.Ball(skin, new(0, -9, 0), new Vector3(9, 8.4f, 8));
        // Spreads 46 spikes over the skin. Each turns 2.4 radians further, about 137.5 degrees, so
        // neighbours don't line up, while high climbs evenly from -0.9 to 0.9.
        for (var i = 0; i < 46; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var high = i / 45f * 1.8f - 0.9f;
            // The root shrinks the circle towards the poles and keeps the direction at length 1.
            // Multiplied by the half axes of the body, it gives a point on the skin.
            var way = new Vector3(sin * MathF.Sqrt(1 - high * high), high, cos * MathF.Sqrt(1 - high * high));
            var skinAt = new Vector3(0, -9, 0) + way * new Vector3(9, 8.4f, 8);
            // Leaves out the spikes that point forward in the middle band, where the eyes and
            // mouth are.
            if (way.Z < 0.55f || MathF.Abs(way.Y) > 0.5f)
                c.Rod(skin.Lit(0.2f), 0.55f, 0.12f, 0, skinAt, skinAt + way * 2);
        }
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 9, -8.4f, 1, roll: side * 70))
                c.Ball(Glaze(Apricot), new(0, -2.4f, 0), new Vector3(2.4f, 3, 0.7f));
        Eyes(c, new(0, -11.6f, 7), 3.6f, 1.9f);
        c.Ring(Rosy, new(0, -6.8f, 8), 1.3f, 0.8f);
    });

    private static readonly Sculpture Squid = new(c =>
    {
        var skin = Glaze(new(112, 112, 200));
        c.Cut(skin, "M0 -27L-10.4 -17L-4.6 -17L-5 -9L5 -9L4.6 -17L10.4 -17Z", 5, 1.6f);           // an arrow with arms
        for (var i = 0; i < 6; i++)
        {
            // The arms start at x -4.25 to 4.25 in steps of 1.7. The first three curl to the left
            // and the others to the right, so both halves mirror each other.
            var (x, side) = (i * 1.7f - 4.25f, i < 3 ? -1 : 1);
            c.Bend(skin.Lit(i % 2 * 0.14f), 1.1f, 0.5f, 0, new(x * 0.8f, -9, 0.6f), new(x * 1.5f, -5, 1.4f),
                new(x * 2.3f, -2, 1), new(x * 2.4f + side * 2, -0.6f, 1.4f), new(x * 2.2f + side * 3.4f, -3, 1.8f));
        }
        Eyes(c, new(0, -11.4f, 3.4f), 2, 1.4f);
    });

    private static readonly Sculpture Shrimp = new(c =>
    {
        // A point on a circle of radius 6.4 around (0, -8): 0 is on the left at the head, a
        // quarter turn is the top of the back. The tail at 3.7 is past the half turn and so comes
        // down to about (5.4, -4.6).
        Vector3 Back(float at) => new(-MathF.Cos(at) * 6.4f, -8 - MathF.Sin(at) * 6.4f, 0);
        for (var i = 0; i < 9; i++)
            c.Ball(Rosy.Lit(i % 2 * 0.12f), Back(0.1f + i * 0.42f), 3.1f - i * 0.2f);
        var tail = Back(3.7f);
        foreach (var turn in new[] { 150, 190 })
            using (c.At(tail.X, tail.Y, 0, roll: turn))
                c.Ball(Shell, new(0, -2, 0), new Vector3(1, 2.4f, 0.5f));
        for (var i = 0; i < 5; i++)
            c.Rod(Rosy.Lit(-0.2f), 0.4f, 0.2f, 0, Back(0.4f + i * 0.45f) * 0.8f - new Vector3(0, 1.4f, -1),
                new(-2.4f + i * 1.2f, -5, 1));
        foreach (var lift in new[] { 0f, 2.4f })
            c.Bend(Shell, 0.3f, 0.12f, 0, new(-6.4f, -6, 1), new(-9.4f, -3 - lift, 1), new(-11.4f, -7 - lift * 2, 1));
        c.Ball(Dark, new(-7, -8.4f, 2.8f), 0.8f);
    });

    private static readonly Sculpture Eight = new(c =>
    {
        var skin = Glaze(new(150, 112, 176));
        c.Ball(skin, new(0, -14, 0), new Vector3(6, 6.8f, 5.6f));
        for (var i = 0; i < 8; i++)
        {
            // Gives -7, -5 and so on to 7 and never 0, so the sign below always bends a tip
            // outwards, four to each side.
            var x = i * 2 - 7f;
            c.Bend(skin.Lit(i % 2 * 0.1f), 1.7f, 0.6f, 0, new(x * 0.5f, -9, 1),
                new(x * 1.1f, -4.4f, 2.2f), new(x * 1.5f, -1.2f, 2),
                new(x * 1.7f + MathF.Sign(x), -3, 2.4f));
        }
        Eyes(c, new(0, -13, 5), 2.2f, 1.5f);
    });

    /// <summary>
    /// The order is a contract: these indices are the animal numbers used by the board and by
    /// InTheBook, which lists each once. It must also stand below the sculptures, since static
    /// fields are set from top to bottom and would still be null here.
    /// </summary>
    private static readonly (Sculpture Look, int Weight)[] Animals =
        [(Lobster, 3), (Blowfish, 5), (Squid, 8), (Finds.Crab, 1), (Shrimp, 2), (Eight, 7)];

    /// <summary>How they are listed in the catch book.</summary>
    public static readonly int[] InTheBook = [4, 3, 5, 0, 2, 1];

    /// <summary>
    /// Takes 0 to 5; any other number throws.
    /// </summary>
    public static Prop Animal(int number) => Animals[number].Look;

    public static int Weight(int number) => Animals[number].Weight;

    /// <summary>A wooden shield with an animal on it, 200 wide and 240 high.</summary>
    public static void Shield(Painter p, int animal, float x, float y, float scale, bool isEmpty = false)
    {
        using var place = p.At(x, y, 0, scale);
        p.Form("M-86 -112C-40 -96 40 -96 86 -112C104 -40 96 60 0 124C-96 60 -104 -40 -86 -112Z", HotelMaterials.Cherry, 8, 12);
        using (var inner = Paths.Parse("M-66 -86C-30 -76 30 -76 66 -86C78 -34 72 44 0 94C-72 44 -78 -34 -66 -86Z"))
            p.Sink(inner, 4);
        // Holds the longer side to 128. An animal twice as wide as high gets a height of 64 and so
        // a width of 128, while one that is taller than wide gets the full height.
        if (!isEmpty)
            p.Put(Animal(animal), 0, 64, 128 * MathF.Min(1, Animal(animal).Bounds.Height / Animal(animal).Bounds.Width),
                Footing.Hanging);
    }

    /// <summary>
    /// The distance counts from the middle to each eye, so 3.6 sets them 7.2 apart. The pupils
    /// stand a little inwards and stick out of the white by a fifth of its radius, or they would be
    /// swallowed by it.
    /// </summary>
    private static void Eyes(Clay c, Vector3 at, float apart, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(White, at + new Vector3(side * apart, 0, 0), size);
            c.Ball(Dark, at + new Vector3(side * apart * 0.94f, 0.2f, size * 0.75f), size * 0.45f);
        }
    }
}
