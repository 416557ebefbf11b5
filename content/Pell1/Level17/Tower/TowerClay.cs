/*
 * Holds the materials of the tower and shapes the plants that several of its sculptures share.
 * FernBush and Leaves return whole sculptures that stand on the origin, while Hang and Cushion add
 * to a clay that the caller is already working on. Where a number is passed in, it varies shade
 * and posture by fixed sums and not by chance, so the same number gives the same plant again.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What the tower is built of, and what has grown over it since.</summary>
internal static class TowerClay
{
    public static readonly Material
        Stone = new(new(122, 140, 130), Grain.Stone, 1.4f, 0.7f), Moss = new(new(110, 142, 78), Grain.Stone, 0.5f, 1) { IsMatt = true }, Fern = new(new(70, 150, 84), Grain.Leather, 0.7f, 0.5f),
        Liana = new(new(118, 146, 70), Grain.Leather, 0.8f, 0.7f), Bronze = new(new(84, 132, 116), Grain.Metal, 1, 0.8f, 0.4f), Bark = new(new(150, 108, 72), Grain.Wood),
        Pink = new(new(240, 132, 150), Grain.Cloth, 1, 0.4f), Yellow = new(new(250, 206, 96), Grain.Cloth, 1, 0.4f), White = new(new(236, 232, 212), Grain.Cloth, 1, 0.4f);

    /// <summary>Long leaves that bow on all sides, each with its small ones.</summary>
    public static Sculpture FernBush(int leaves, float size, int number = 0) => new(c =>
    {
        for (var i = 0; i < leaves; i++)
        {
            var (sin, cos) = MathF.SinCos((i + number * 0.37f) * MathF.Tau / leaves);
            var green = Fern.Lit(MathF.Sin(i * 1.9f + number) * 0.16f);
            // Nine points from the root to the tip. At t = 1 a leaf is one size out and 0.8 up; it
            // is highest, at 0.82, shortly before, and so bows over at the end.
            Vector3[] way = [.. Enumerable.Range(0, 9).Select(at => at / 8f).Select(t => new Vector3(sin * t * (0.3f + t * 0.7f), t * t * 1.1f - 1.9f * t, cos * t * (0.3f + t * 0.7f)) * size)];
            c.Bend(green, size * 0.03f, size * 0.012f, 0, way);
            // The two lowest points stay bare as a stem. The small leaves shrink from 0.28 of the
            // size at point 2 to 0.1 at the tip.
            for (var at = 2; at < 9; at++)
                foreach (var side in AnimalParts.Sides)
                {
                    var aside = new Vector3(cos * side, 0.3f, -sin * side * 0.6f) * size * (0.34f - at * 0.03f);
                    c.Feather(green.Lit(side * 0.06f), way[at], way[at] + aside, new(sin * 0.4f, -0.5f, 0.7f), size * 0.055f);
                }
        }
    });

    /// <summary>Large leaves like hands, on long stalks.</summary>
    public static Sculpture Leaves(int count, float size, int number = 0) => new(c =>
    {
        for (var i = 0; i < count; i++)
        {
            // Subtracting half of count - 1 centres the row: five leaves stand at -1, -0.5, 0, 0.5
            // and 1 times the size. The stalks are 1.3 to 1.9 sizes tall.
            var (x, tall) = ((i - (count - 1) / 2f) * size * 0.5f, size * (1.3f + 0.6f * MathF.Abs(MathF.Sin(i * 2.1f + number))));
            var green = Fern.Lit(MathF.Sin(i * 2.7f + number) * 0.2f);
            Vector3 top = new(x * 1.5f, -tall, i % 3 * size * 0.2f);
            c.Bend(green.Lit(-0.1f), size * 0.04f, size * 0.03f, 0, new(x * 0.4f, 0, 0), new(x, -tall * 0.6f, top.Z * 0.5f), top);
            // Each hangs from its stalk by its own weight, cupped and bent.
            var (aside, large) = (x < 0 ? -1 : 1, size * (0.76f + (i * 5 + number) % 4 * 0.1f));
            // The outline below is about one unit long and points up. The scale brings it to size,
            // and a roll of 104 to 137 degrees lets its tip hang below the end of the stalk.
            using var leaf = c.At(top.X, top.Y, top.Z, aside * 14, -16, aside * -(104 + i * 31 % 34), large);
            c.CutBent(green, "M0 0C-0.08 0.2 -0.4 0.2 -0.46 -0.14C-0.5 -0.52 -0.2 -0.8 0 -1.14C0.2 -0.8 0.5 -0.52 0.46 -0.14C0.4 0.2 0.08 0.2 0 0Z", 0.05f, 0.02f, new(0.5f, 0.3f));
            // The veins sink by 0.5 across and 0.3 along, the same two numbers that bend the leaf
            // above, and lie 0.03 in front of it. Change both places together, or the veins leave
            // the leaf.
            foreach (var (across, along) in new[] { (0f, -1.04f), (-0.3f, -0.56f), (0.3f, -0.56f), (-0.36f, -0.16f), (0.36f, -0.16f) })
                c.Bend(green.Lit(0.2f), 0.018f, 0.008f, 0, [.. Enumerable.Range(0, 5).Select(step => step / 4f).Select(far => new Vector3(across * far, along * far, 0.03f - 0.5f * across * across * far * far - 0.3f * along * along * far * far))]);
        }
    });

    /// <summary>A rope that grows, with leaves on both sides. It hangs from the origin.</summary>
    public static void Hang(this Clay c, Material green, float length, float thick, int number)
    {
        // The rope falls by an eighth of its length from point to point, while sine and cosine
        // push it aside. Number shifts these waves, so that neighbours do not hang alike.
        Vector3[] way = [.. Enumerable.Range(0, 9).Select(at => new Vector3(MathF.Sin(at * 0.8f + number * 1.7f) * thick * 2.2f, length * at / 8, MathF.Cos(at + number) * thick))];
        c.Bend(green, thick, thick * 0.6f, 0, way);
        for (var at = 1; at < 9; at++)
        {
            var side = at % 2 * 2 - 1;
            c.Feather(green.Lit(0.12f + side * 0.06f), way[at], way[at] + new Vector3(side * thick * 5, thick * 3.4f, thick * 2), new(side * 0.3f, -0.2f, 1), thick * 2);
        }
    }

    /// <summary>A cushion.</summary>
    public static void Cushion(this Clay c, Vector3 at, Vector3 size, int number = 0)
    {
        // One large ball and three of two thirds its size make a lumpy cushion. Number picks one
        // of three greens and the depth of the lumps: number 2 puts them 2, 0 and 1 steps forward.
        c.Ball(Moss.Lit(number % 3 * 0.07f), at, size);
        for (var i = 0; i < 3; i++)
            c.Ball(Moss.Lit(number % 3 * 0.07f), at + new Vector3((i - 1) * size.X * 0.7f, size.Y * 0.2f, (i * 7 + number) % 3 * size.Z * 0.2f), size * 0.66f, join: size.Y * 0.4f);
    }
}
