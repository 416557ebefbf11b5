using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What the painted court is made of: chalk, and colours that the sun has drunk.</summary>
internal static class CourtClay
{
    public static readonly Material
        Chalk = new(new(216, 206, 184), Grain.Stone, 1.6f, 0.5f), Flag = new(new(196, 188, 164), Grain.Stone, 1.4f, 0.6f), Grey = new(new(168, 176, 172), Grain.Stone, 1.2f, 0.7f),
        Hole = new(new(52, 56, 66), Grain.Stone, 1, 0.4f), Moss = new(new(112, 156, 84), Grain.Cloth, 1, 1.2f), Leaf = new(new(70, 140, 84), Grain.Leather, 1, 0.4f, 0.2f),
        Reed = new(new(142, 172, 86), Grain.Wood, 1, 0.5f, 0.1f), Red = Faded(new(204, 92, 76)), Blue = Faded(new(96, 156, 190)), Pink = Faded(new(224, 150, 156)), Yellow = Faded(new(228, 186, 96));

    private static Material Faded(SKColor colour) => new(colour, Grain.Plaster, 1, 0.5f);

    /// <summary>As high as a man and a half. Who carved him liked somebody in a long coat.</summary>
    public static Sculpture Whistler { get; } = new(c =>
    {
        c.Block(Chalk.Lit(-0.06f), new(0, -9, 0), new(74, 18, 62), 2.4f);
        c.Block(Chalk, new(0, -23, 0), new(58, 12, 48), 2);
        c.Sign(Blue, "wind-hole", new(0, -9, 31), 15, 2);
        using (c.At(0, -28, 0))
            Shoulders(c);
    });

    /// <summary>A coat with his hands at its lapels, and a hole where the neck ends.</summary>
    public static void Shoulders(Clay c)
    {
        c.Garment(Grey, 3, 0, (new(0, -152, 0), 15, 11), (new(0, -138, 0), 20, 13), (new(0, -96, 0), 14, 11), (new(0, -50, 0), 18, 14), (new(0, 0, 0), 27, 21));
        c.Ball(Grey, new(0, -148, 0), new Vector3(25, 9, 13), join: 5);
        using (c.At(0, -150, 1))        // like the neck of a jug
        {
            c.Turned(Grey, "M0 0L10 0L9 -11L12 -14L12 -16L0 -16Z", 0.6f);
            c.Turned(Hole, "M0 -8L5.4 -8L5.4 -18L0 -18Z", 0.2f, cut: true);
            c.Hoop(Blue, -9.6f, 9.4f, 1.1f);
        }
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Grey.Lit(0.04f), 7, 5, 0, new(side * 22, -147, 0), new(side * 35, -124, 4), new(side * 33, -104, 12), new(side * 18, -110, 19));
            c.Ball(Grey.Lit(0.1f), new(side * 15, -111, 20), new Vector3(5, 4.6f, 4), join: 2);
            for (var i = 0; i < 4; i++)
                c.Bend(Grey.Lit(0.1f), 1.6f, 1.4f, 0.6f, new(side * 14, -114 + i * 2.6f, 22), new(side * 10, -114.6f + i * 2.6f, 23), new(side * 7, -113 + i * 2.6f, 21));
            c.Cut(Grey.Lit(0.06f), side < 0 ? "M0 -150L-15 -148L-6 -118Z" : "M0 -150L15 -148L6 -118Z", 27, 1);
        }
        for (var i = 0; i < 4; i++)
            c.Ball(Yellow, new(0, -108 + i * 22, 12 + i * 1.8f), new Vector3(2.6f, 2.6f, 1.8f));
    }

    /// <summary>Round cheeks, pursed lips, and a feather on his hat. Its ground is his neck.</summary>
    public static Sculpture Head { get; } = HeadIn(Grey);

    /// <param name="stone">What his face is made of.</param>
    private static Sculpture HeadIn(Material stone) => new(c =>
    {
        c.Rod(stone, 7.4f, 8, 0, new(0, 2, 0), new(0, -8, 0));
        c.Ball(stone, new(0, -21, 0), new Vector3(15.6f, 15, 14.6f), join: 3);
        c.Ball(stone, new(0, -12, 2), new Vector3(13, 9, 12), join: 4);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(stone.Lit(0.06f), new(side * 8.4f, -13, 8), new Vector3(7, 6.4f, 6.4f), join: 2.4f);
            c.Ball(stone, new(side * 14.6f, -20, 0), new Vector3(2.6f, 4.4f, 3), join: 1);
            c.Bend(Hole, 0.7f, 0.7f, 0, new(side * 9.6f, -21.4f, 12.6f), new(side * 6.6f, -24, 14.2f), new(side * 3.6f, -21.8f, 15));
            c.Blush(stone, new(228, 150, 132, 170), new(side * 9, -14, 13), 6);
        }
        c.Ball(stone.Lit(0.06f), new(0, -19, 15), new Vector3(2.8f, 4.2f, 3.6f), join: 2);
        c.Ring(stone.Lit(0.1f), new(0, -9.6f, 15.4f), 2.6f, 1.5f);
        c.Ball(Hole, new(0, -9.6f, 14.6f), 2.2f);
        using (c.At(0, -30, 0, nod: 6, roll: -5))
        {
            c.Turned(Grey.Lit(-0.12f), "M0 1L22 2C24 0 24 -2 21 -2L14 -3L12 -14L0 -15Z", 0.8f);
            c.Hoop(Blue, -4, 14, 1.5f);
            c.Feather(Red, new(12, -3, 5), new(21, -27, 0), new(0, 0, 1), 4.4f);
            c.Rod(Grey.Lit(0.1f), 0.7f, 0.5f, 0, new(12, -3, 6.2f), new(20.4f, -25, 1.4f));
        }
    });

    public static Sculpture HeadOnHisReed { get; } = OnHisReed(Head);

    /// <summary>The same from afar. At noon his hat would leave nothing of his face.</summary>
    public static Sculpture HeadFromAfar { get; } = OnHisReed(HeadIn(Grey with { Glow = 0.34f }));

    private static Sculpture OnHisReed(Sculpture head) => new(c =>
    {
        c.Rod(Reed, 2, 2, 0, new(0, 4, 0), new(0, -4, 0));
        c.Put(head);
    });

    public const float Neck = -28 - 164;

    /// <summary>Stalks with brown cobs, and leaves that bend over. One of them is hollow.</summary>
    public static void Reeds(Clay c, int count, float wide, float deep, float high)
    {
        for (var i = 0; i < count; i++)
        {
            var (x, z, tall) = ((i * 0.618f % 1 - 0.5f) * wide, (i * 0.367f % 1 - 0.5f) * deep, high * (0.66f + i * 0.29f % 0.34f));
            var lean = (i * 37 % 20 - 10) * 0.9f;
            c.Bend(Reed.Lit(i % 4 * 0.06f - 0.1f), 1.5f, 1, 0, new(x, 0, z), new(x + lean * 0.2f, -tall * 0.5f, z), new(x + lean, -tall, z));
            if (i % 3 == 0)
            {
                var (foot, way) = (new Vector3(x + lean * 0.96f, -tall + 2, z), new Vector3(lean * 0.14f, -15, 0));
                c.Rod(new(new(132, 84, 54), Grain.Cloth), 2.3f, 1.7f, 0, foot, foot + way * 0.8f);
                c.Rod(Reed, 0.7f, 0.3f, 0, foot + way * 0.8f, foot + way * 1.8f);          // it ends in a straw
            }
            else
                c.Feather(Leaf.Lit(i % 3 * 0.08f), new(x, -2, z + 1), new(x + lean * 3.4f, -tall * 0.8f, z + 4), new(0.1f, 0, 1), 3);
        }
    }

    /// <summary>Moss in a crack, and what grows in moss.</summary>
    public static void Tuft(Clay c, Vector3 at, float size, int number)
    {
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f + number);
            var far = size * (0.2f + i * 0.22f);
            c.Ball(Moss.Lit((i + number) % 4 * 0.06f - 0.12f), at + new Vector3(sin * far * 1.3f, 0, cos * far * 0.6f), new Vector3(0.8f, 0.34f, 0.6f) * size * (0.9f - i * 0.1f), i == 0 ? 0 : size * 0.2f);
        }
        for (var i = 0; i < 5; i++)
            c.Feather(Leaf.Lit(i % 3 * 0.1f), at + new Vector3((i - 2) * size * 0.2f, 0, size * 0.1f), at + new Vector3((i - 2) * size * 0.5f, -size * (1.1f + (i + number) % 3 * 0.3f), size * 0.2f), Vector3.UnitZ, size * 0.12f);
    }

    /// <summary>A wall of large blocks with toothed battlements. The place is the middle of its foot, its front at z = 0.</summary>
    public static void Battlements(Clay c, float wide, float high, float thick, int number)
    {
        const float row = 36;
        var rows = (int)(high / row);
        for (var i = 0; i < rows; i++)
        {
            var blocks = (int)(wide / 74);
            for (var k = 0; k < blocks; k++)
                c.Block(Chalk.Lit((i * 5 + k * 3 + number) % 7 * 0.018f - 0.06f), new((k + 0.5f) * wide / blocks - wide / 2 + (i % 2 == 0 ? 6 : -6), -row * (i + 0.5f), -thick / 2 + (i * 3 + k * 5) % 4 * 0.6f), new(wide / blocks - 0.6f, row - 0.5f, thick), 2.4f);
        }
        c.Block(Red, new(0, -rows * row - 4, -thick / 2), new(wide + 8, 9, thick + 5), 2);
        var teeth = (int)(wide / 58);
        for (var i = 0; i < teeth; i++)
        {
            var x = (i + 0.5f) * wide / teeth - wide / 2;
            c.Block(Chalk.Lit(i % 3 * 0.03f - 0.02f), new(x, -rows * row - 20, -thick / 2), new(34, 24, thick - 2), 2.4f);
            c.Block(Chalk.Lit(i % 2 * 0.04f), new(x, -rows * row - 38, -thick / 2), new(18, 16, thick - 4), 2.4f);
        }
    }

    /// <summary>Leaves as large as blankets look over the wall.</summary>
    public static void Jungle(Clay c, float wide, int count, float size, int number)
    {
        for (var i = 0; i < count; i++)
        {
            var x = ((i + number * 0.31f) * 0.618f % 1 - 0.5f) * wide;
            var green = Leaf.Lit((i * 7 + number) % 5 * 0.07f - 0.18f);
            c.Leaf(green, new(x, i * 13 % 40 - 10, i % 3 * 14 - 14), size * (0.7f + i * 0.37f % 0.5f), i * 40 % 50 - 25, -8, i * 53 % 110 - 55);
        }
    }

    /// <summary>Long leaves from one root; each bows.</summary>
    public static void Banana(Clay c, Vector3 at, float size)
    {
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var rise = 1 + i % 3 * 0.16f;
            var way = AnimalParts.Flow(at, at + new Vector3(sin * 0.16f, -0.6f * rise, cos * 0.14f) * size, at + new Vector3(sin * 0.52f, -rise, cos * 0.4f) * size, at + new Vector3(sin, -0.66f * rise, cos * 0.76f) * size);
            for (var part = 0; part + 2 < way.Length; part++)
                c.Feather(Leaf.Lit(i % 4 * 0.08f - 0.1f), way[part], way[part + 2], new(0.2f, -0.5f, 0.9f), size * (0.02f + 0.07f * MathF.Sin(MathF.PI * MathF.Pow((part + 1f) / way.Length, 1.4f))), part == 0 ? 0 : 1);
            for (var part = 2; part + 1 < way.Length; part++)           // the wind has split it into blades
                foreach (var side in AnimalParts.Sides)
                {
                    var along = Vector3.Normalize(way[part + 1] - way[part]);
                    var across = Vector3.Normalize(Vector3.Cross(along, new(0.2f, -0.5f, 0.9f))) * side;
                    c.Feather(Leaf.Lit(i % 4 * 0.08f - 0.06f + part % 2 * 0.06f), way[part], way[part] + (across * 0.8f + along * 0.7f) * size * 0.2f, new(0.2f, -0.5f, 0.9f), size * 0.034f);
                }
        }
    }

    /// <summary>Blossoms that hang over the wall.</summary>
    public static void Bloom(Clay c, Vector3 at, float size)
    {
        for (var i = 0; i < 26; i++)
        {
            var (along, down) = (i * 0.618f % 1 - 0.5f, MathF.Pow(i * 0.367f % 1, 1.6f));
            var place = at + new Vector3(along * size * (1 - down * 0.6f), down * size * 1.2f, 6 + i % 3 * 3);
            if (i % 3 == 0)
                c.Blossom(Pink.Of(new(236, 96, 140)), Yellow, place + new Vector3(0, 0, 5), 8, 5, i * 40 % 50 - 25);
            else
                c.Leaf(Leaf.Lit(i % 4 * 0.08f - 0.08f), place, 19, i * 30 % 60 - 30, 0, i * 67 % 360);
        }
    }

    /// <summary>Round, twenty metres high, and shut by petals of bronze. Three notes come out of it.</summary>
    public static Sculpture Tower { get; } = new(c =>
    {
        var bronze = Material.Copper.Of(new(126, 158, 130)) with { Gloss = 0.4f };
        c.Turned(Chalk.Lit(-0.1f), "M0 0L92 0L84 -330L0 -330Z", 2);
        for (var i = 0; i < 3; i++)
            c.Hoop(Red, -230 - i * 40, 88 - i, 4);
        for (var i = 0; i < 9; i++)
            using (c.At(0, -326, 0, i * 40))
                c.Feather(bronze.Lit(i % 2 * 0.14f), new(0, 4, 82), new(0, -74, 14), new(0, -0.4f, 1), 33);
        c.Ball(bronze.Lit(0.2f), new(0, -404, 0), 10);
    });
}
