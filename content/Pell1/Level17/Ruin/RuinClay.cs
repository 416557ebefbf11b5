using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level17.RuinLight;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What grows and lies everywhere in the ruin.</summary>
internal static class RuinClay
{
    /// <summary>A rope of wood with leaves on it. It hangs, climbs or lies through all the places.</summary>
    /// <param name="leaves">How many it has for each stretch.</param>
    public static void Creeps(this Clay c, float thick, int leaves, float size, int number, params Vector3[] way)
    {
        c.Bend(Creeper.Lit(number % 3 * 0.08f - 0.1f), thick, thick * 0.7f, 0, way);
        for (var i = 0; i < leaves * (way.Length - 1); i++)
        {
            var (at, dice) = ((i + 0.5f) / leaves, (number * 31 + i * 17) * 0.618f % 1);
            var place = Vector3.Lerp(way[(int)at], way[(int)at + 1], at % 1);
            c.Blade(place + new Vector3((i % 2 * 2 - 1) * thick, 0, thick), size * (0.75f + dice * 0.5f), dice * 80 - 40, 24, (i % 2 * 2 - 1) * (100 + dice * 50), Leaf.Lit(dice * 0.36f - 0.24f));
        }
    }

    /// <summary>One smooth leaf, the quickest one to make. It grows up from its stalk.</summary>
    public static void Blade(this Clay c, Vector3 at, float size, float turn, float nod, float roll, Material leaf)
    {
        using (c.At(at.X, at.Y, at.Z, turn, nod, roll))
            c.Ball(leaf, new(0, -size * 0.5f, 0), new Vector3(size * 0.29f, size * 0.52f, size * 0.07f));
    }

    /// <summary>Large leaves that spread from one root and hang over.</summary>
    public static Sculpture Bush(int number, int leaves = 11, SKColor? colour = null) => new(c =>
    {
        var green = Leaf.Of(colour ?? new SKColor(62, 132, 78));
        for (var i = 0; i < leaves; i++)
        {
            var (turn, high) = (i * 137.5f + number * 40, 24 + (i * 7 + number) % 5 * 6f);
            using (c.At(0, 0, 0, turn))
            {
                c.Bend(Creeper.Lit(-0.1f), 1, 0.7f, 0, new(0, 0, 0), new(0, -high * 0.7f, 4), new(0, -high, 13));
                using (c.At(0, -high, 13, nod: 62 + i % 3 * 13))
                    c.Cut(green.Lit(i % 4 * 0.08f - 0.14f), "M0 4C-14 -2 -15 -20 0 -38C15 -20 14 -2 0 4Z", 1.4f, 0.6f);
            }
        }
    });

    /// <summary>A ground of old flags with moss between them. The place is the middle of its upper side.</summary>
    public static void Flags(this Set set, float x, float y, float z, float wide, float deep, float size, Material? stone = null, Material? between = null) => set.Shape(c =>
    {
        var flag = (stone ?? Stone.Lit(-0.14f)) with { IsMatt = true };
        c.Block(between ?? Moss.Lit(-0.3f), new(x, y + 9, z), new(wide, 16, deep), 1);
        for (var row = 0; row * size < deep; row++)
            for (var column = -1; column * size * 1.3f < wide; column++)
            {
                var number = row * 7 + column * 3;
                if (number % 11 == 4)
                    continue;
                using (c.At(x - wide / 2 + (column + 0.5f + row % 2 * 0.5f) * size * 1.3f, y + 2, z - deep / 2 + (row + 0.5f) * size, number * 5 % 7 - 3, number * 3 % 5 * 0.5f - 1))
                    c.Block(flag.Lit(number % 5 * 0.05f - 0.1f), default, new(size * 1.22f, 5 + number % 3, size * 0.92f), 1.6f);
            }
    });

    /// <summary>A wall of hewn stones, each a little out of line. The place is the middle of its foot.</summary>
    public static void StoneWall(this Set set, float x, float y, float z, float wide, float high, float size, Material? stone = null) => set.Shape(c =>
    {
        var hewn = stone ?? Stone;
        c.Block(hewn.Lit(-0.4f), new(x, y - high / 2, z - size), new(wide, high, size), 0.5f);
        for (var row = 0; row * size < high; row++)
            for (var column = 0; column * size * 1.7f < wide + size; column++)
            {
                var number = row * 5 + column * 11;
                c.Block(hewn.Lit(number % 7 * 0.035f - 0.1f), new(x - wide / 2 + (column + row % 2 * 0.5f) * size * 1.7f, y - (row + 0.5f) * size, z - size / 2 + number % 4 * 0.03f * size),
                    new(size * 1.66f, size * 0.96f, size), size * 0.1f);
            }
    });

    /// <summary>Dots are one, bars are five: on turtles, and on whatever else Father has counted.</summary>
    public static Sculpture Turtle(int number, SKColor? shell = null) => new(c =>
    {
        var (green, skin) = (new Material(shell ?? new(172, 106, 66), Grain.Stone, 0.7f, 0.5f, 0.35f), new Material(new(150, 190, 96), Grain.Leather, 0.7f, 0.3f, 0.3f));
        c.Ball(green, new(0, -5, 0), new Vector3(15, 9, 17));
        c.Block(green, new(0, 8, 0), new(60, 16, 60), 1, 0.5f, cut: true);
        c.Ball(green.Lit(-0.24f), new(0, -2, 0), new Vector3(17, 2.6f, 19));
        foreach (var (x, z, turn) in new[] { (-13f, 12f, -50f), (13, 12, 50), (-12, -13, -130), (12, -13, 130) })
            using (c.At(x, -2, z, turn))
                c.Ball(skin, new(0, 0, 5), new Vector3(3.8f, 1.8f, 7));
        c.Ball(skin, new(0, -4.4f, 23), new Vector3(5.4f, 4.4f, 6.4f));
        c.Ball(skin, new(0, -2, -20), new Vector3(1.4f, 1, 4));
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(Makings.White, new(side * 3.4f, -7, 25), 1.9f);
            c.Ball(Makings.Dark, new(side * 3.9f, -8, 26), 1.1f);
        }
        c.Number(Makings.Glaze(new(232, 222, 176)), number, (x, z) => -5 - 9 * MathF.Sqrt(MathF.Max(0, 1 - x * x / 225 - z * z / 289)));
    });

    /// <summary>The same number on a flat stone.</summary>
    public static Sculpture NumberStone(int number) => new(c =>
    {
        c.Turned(Stone.Lit(0.06f), "M0 0L15 0L15 -5L0 -5Z", 1.6f);
        c.Number(Makings.Dark, number, (_, _) => -6.8f);
    });

    /// <summary>Dots above bars, on a ground that is so high at each place.</summary>
    private static void Number(this Clay c, Material ink, int number, Func<float, float, float> ground)
    {
        var (dots, bars) = (number % 5, number / 5);
        var rows = bars + (dots > 0 ? 1 : 0);
        for (var i = 0; i < dots; i++)
            Mark((i - (dots - 1) / 2f) * 5.2f, 0, 2);
        for (var i = 0; i < bars; i++)
            for (var x = -8; x <= 8; x += 2)
                Mark(x, i + (dots > 0 ? 1 : 0), 1.7f);

        void Mark(float x, int row, float size)
        {
            var z = (row - (rows - 1) / 2f) * 6.4f;
            c.Ball(ink, new(x, ground(x, z), z), new Vector3(size, 0.9f, size));
        }
    }
}
