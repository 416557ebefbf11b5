using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>Machines that could watch a whole coast. They watch one mountain.</summary>
internal static class ComputersClay
{
    public static readonly Material
        Petrol = new(new(62, 110, 122), Grain.Metal, 0.8f, 0.5f, 0.3f), Pale = Glaze(new(172, 202, 192)), Tin = new(new(138, 158, 168), Grain.Metal, 1, 0.5f, 0.4f), Mint = new(new(132, 240, 206), Grain.None) { Glow = 0.7f },
        Off = new(new(40, 70, 82), Grain.None, Gloss: 0.8f), Lamp = new(new(255, 206, 120), Grain.None) { Glow = 1 };

    public const float Wide = 93, High = 62;

    /// <summary>Twelve screens, four wide and three high, and over all of them one mountain.</summary>
    /// <param name="inColour">Somebody has typed what the cookbook says.</param>
    public static Sculpture Screens(bool inColour) => new(c =>
    {
        var (wide, high) = (Wide * 4, High * 3);
        Material Shines(SKColor colour, float glow) => new(colour, Grain.None) { Glow = glow };
        var (sky, sea) = inColour ? (new SKColor(120, 190, 226), new SKColor(74, 140, 184)) : (new SKColor(16, 58, 74), new SKColor(24, 92, 100));
        c.Block(Shines(sky, inColour ? 0.4f : 0.3f), new(0, -high / 2, -14), new(wide, high, 2), 0.2f);
        if (inColour)
            for (var i = 0; i < 4; i++)        // haze over the water
                c.Block(Shines(sky.Mix(new(252, 214, 160), (i + 1) / 4f), 0.36f), new(0, -high * (0.46f - i * 0.08f), -13.6f + i * 0.4f), new(wide, high * 0.12f, 2), 0.6f);
        SKColor[] rocks = inColour ? [new(104, 78, 164), new(136, 112, 188), new(172, 160, 214)] : [new(44, 132, 130), new(76, 176, 160), new(124, 218, 190)];
        for (var i = 0; i < 3; i++)
            Rocks(c, Shines(rocks[i], 0.3f), new SKRect(-wide * 0.36f, -high * (0.86f - i * 0.27f), wide * 0.4f, -high * 0.08f), -10 + i * 3.6f, rows: 3 - i, mirrored: i == 1);
        var pea = PeaMountain.Pea(new SKRect(-wide * 0.36f, -high * 0.86f, wide * 0.4f, -high * 0.1f));
        c.Ball(Shines(inColour ? new(170, 220, 130) : new(214, 255, 232), 0.7f), new(pea.X, pea.Y - 4, -8), new Vector3(5.4f, 5.4f, 4));
        for (var i = 0; i < 4; i++)        // one wave before the other
            c.Rod(Shines(sea.Lit(i * 0.07f), 0.3f), 5, 5, 0, [.. Enumerable.Range(0, 25).Select(at => new Vector3((at / 24f - 0.5f) * wide, -high * 0.1f + i * 5 + MathF.Sin(at * 1.3f + i * 2) * 1.4f, -3 + i * 0.8f))]);
        for (var column = 0; column < 4; column++)
            for (var row = 0; row < 3; row++)
                Frame(c, new((column - 1.5f) * Wide, -(row + 0.5f) * High, 0), column * 5 + row * 3);
    });

    /// <summary>A sheet of the mountain with its crags: what looks to the left has the light.</summary>
    /// <param name="rows">Of crags, one below the other.</param>
    private static void Rocks(Clay c, Material rock, SKRect place, float z, int rows, bool mirrored)
    {
        const int columns = 11;
        using var sheet = c.At(0, 0, z);
        c.Cut(rock, Watercolours.Cut(place, mirrored), 3, 0.4f);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                Crag(row * 3 + column * 5, 0.1f, Corner(column, row), Corner(column + 1, row), Corner(column, row + 1));
                Crag(row * 5 + column * 3, -0.2f, Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
            }

        SKPoint Corner(int column, int row)
        {
            var sky = PeaMountain.At(place, column / (float)columns, mirrored);
            var isInside = row > 0 && row < rows && column is > 0 and < columns;
            return new(sky.X + (isInside ? (column * 7 + row * 4) % 5 * 4 - 8 : 0), sky.Y + (place.Bottom - sky.Y) * (row + (isInside ? (column * 3 + row) % 4 * 0.16f - 0.24f : 0)) / rows);
        }

        void Crag(int number, float light, params SKPoint[] corners)
        {
            if (corners.Max(corner => corner.Y) - corners.Min(corner => corner.Y) > 4)
                c.Cut(rock.Lit(light + number % 4 * 0.05f - 0.07f), "M" + string.Join('L', corners.Select(corner => FormattableString.Invariant($"{corner.X:0.0} {corner.Y:0.0}"))) + "Z", 5 + number % 3, 0.5f);
        }
    }

    private static void Frame(Clay c, Vector3 at, int number)
    {
        using var place = c.At(at.X, at.Y, at.Z);
        var shell = Pale.Lit(number % 4 * 0.04f - 0.08f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(shell, new(side * (Wide / 2 - 4), 0, 4), new(8, High - 1, 12), 2.6f);
            c.Block(shell, new(0, side * (High / 2 - 3.6f), 4), new(Wide - 1, 7.2f, 12), 2.6f);
        }
        c.Ball(number % 3 == 0 ? Lamp : Mint, new(Wide / 2 - 5, High / 2 - 4, 10), new Vector3(1.4f, 1.4f, 0.8f));
        for (var i = 0; i < 3; i++)
            c.Ball(Tin, new(-Wide / 2 + 10 + i * 5, High / 2 - 4, 10), new Vector3(1.5f, 1.5f, 1));
        foreach (var (x, size) in new[] { (-27f, 8f), (-21, 4) })        // so one sees that there's glass
            c.Rod(new(new(226, 244, 250), Grain.None) { Glow = 0.3f }, 0.5f, 0.5f, 0, new(x - size * 0.6f, -10 + size * 0.6f, 1), new(x + size * 0.6f, -10 - size * 0.6f, 1));
    }

    /// <summary>A long desk with more buttons than anybody needs. In its middle a plate with four wheels.</summary>
    public static Sculpture Console { get; } = new(c =>
    {
        c.Block(Petrol, new(0, -34, -4), new(372, 68, 40), 3);
        c.Block(Petrol.Lit(0.1f), new(0, -70, 8), new(386, 6, 62), 2);
        c.Block(Petrol.Lit(-0.45f), new(0, -4, -1), new(366, 9, 40), 1);
        for (var i = -1; i <= 1; i++)                // three flaps, and behind the middle one it is hot
        {
            c.Block(Petrol.Lit(0.14f), new(i * 121, -37, 16), new(113, 51, 5), 3);
            foreach (var (x, y) in new[] { (-50f, -57f), (50, -57), (-50, -17), (50, -17) })
                c.Ball(Brass, new(i * 121 + x, y, 19), new Vector3(2.2f, 2.2f, 1.4f));
            if (i != 0)
                c.Block(Brass.Lit(-0.1f), new(i * 121, -52, 20), new(26, 4, 4), 1.4f);
        }
        for (var i = 0; i < 5; i++)
            c.Block(Lamp.Of(new(255, 168, 92)) with { Glow = 0.5f }, new(0, -51 + i * 7, 18.4f), new(74, 3, 1.6f), 0.7f);
        c.Patch(Makings.Cloth(new(206, 112, 92)), Makings.White, new(-92, -30, 18.6f), 9, nod: 90);
        using (c.At(0, -80, -6, 0, -38))
        {
            c.Block(Petrol.Lit(0.04f), default, new(378, 38, 8), 2);
            for (var i = 0; i < 46; i++)
                if (MathF.Abs(i % 23 - 11) > 3)
                    c.Ball(i * 7 % 5 == 0 ? Lamp : i % 4 == 0 ? Glaze(new(222, 92, 72)) : i % 3 == 0 ? Mint : Pale, new(-176 + i % 23 * 16f, i / 23 * 13 - 6, 5), new Vector3(3.4f, 3.4f, 2));
            c.Block(Tin.Lit(0.2f), new(0, 0, 4.6f), new(78, 29, 3), 1.6f);
            for (var i = 0; i < 4; i++)
            {
                c.Block(Makings.Dark, new(-24 + i * 16, 3, 6), new(11, 15, 1.6f), 1);
                c.Raise(GuardroomClay.Milk, "0", new(-24 + i * 16, 6.6f, 7), 9, 0.4f);
            }
        }
    });

    /// <summary>Two reels for eyes. It hums when nobody listens.</summary>
    public static Sculpture Tape { get; } = new(c =>
    {
        c.Block(Pale, new(0, -98, 0), new(84, 190, 44), 4);
        c.Block(Petrol.Lit(-0.1f), new(0, -140, 21), new(74, 84, 4), 3);
        foreach (var side in AnimalParts.Sides)
            using (c.At(side * 18, -152, 24, roll: side * 20))
            {
                using (c.At(0, 0, 0, nod: 90))
                    c.Turned(GuardroomClay.Milk, "M0 -2L16 -2L16 2L0 2Z", 0.6f);
                for (var i = 0; i < 3; i++)
                    using (c.At(0, 0, 2, roll: i * 120))
                        c.Ball(Makings.Dark, new(0, -8.4f, 0), new Vector3(4, 4.6f, 0.8f));
                c.Ball(GuardroomClay.Tomato, new(0, 0, 2.4f), new Vector3(3.4f, 3.4f, 2));
            }
        c.Bend(new(new(150, 84, 62), Grain.None), 0.9f, 0.9f, 0, new(-34, -150, 24), new(-24, -122, 24), new(0, -114, 25), new(24, -122, 24), new(34, -150, 24));
        for (var i = 0; i < 5; i++)
            c.Block(i % 2 == 0 ? Lamp : Mint, new(-24 + i * 12, -84, 22), new(8, 6, 2), 1);
        for (var i = 0; i < 6; i++)
            c.Block(Pale.Lit(-0.2f), new(0, -60 + i * 7, 22), new(60, 2.4f, 1.6f), 0.6f);
    });

    /// <summary>Magazines about soup, and something with a red back among them.</summary>
    public static Sculpture MagazineShelf { get; } = new(c =>
    {
        var wood = Petrol.Lit(0.16f) with { Grain = Grain.Wood, Gloss = 0.1f };
        foreach (var side in AnimalParts.Sides)
            c.Block(wood, new(side * 38, -78, 0), new(5, 156, 30), 1.4f);
        c.Block(wood.Lit(-0.3f), new(0, -78, -13), new(76, 152, 3), 0.6f);
        for (var i = 0; i < 5; i++)
            c.Block(wood, new(0, -4 - i * 37, 0), new(76, 4, 30), 1);
        SKColor[] covers = [new(236, 176, 72), new(206, 82, 62), new(236, 226, 200), new(104, 164, 132), new(222, 128, 142), new(96, 132, 186)];
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 15; i++)
                if ((i + row * 3) % 11 != 10)
                    using (c.At(-33 + i * 4.6f, -6 - row * 37, 3, roll: i * 7 % 5 == 0 ? 7 : 0))
                        c.Block(new(covers[(i * 5 + row * 2) % covers.Length], Grain.Paper), new(0, -12 - i * 3 % 4 * 0.8f, 0), new(3.8f, 24 + i * 3 % 4 * 1.6f, 18), 0.4f);
    });

    /// <summary>Drawers for paper, and a printer on them with its tongue out.</summary>
    public static Sculpture DrawerCabinet { get; } = new(c =>
    {
        c.Block(Pale.Lit(-0.1f), new(0, -40, 0), new(104, 80, 50), 2.4f);
        for (var i = 0; i < 3; i++)
        {
            c.Block(i == 0 ? GuardroomClay.Tomato : Pale, new(0, -66 + i * 24, 25), new(94, 21, 4), 1.6f);
            c.Bend(Brass, 1.4f, 1.4f, 0, new(-12, -68 + i * 24, 26), new(-11, -66 + i * 24, 31), new(11, -66 + i * 24, 31), new(12, -68 + i * 24, 26));
        }
    });

    public static Sculpture Printer { get; } = new(c =>
    {
        c.Block(Tin.Lit(0.14f), new(0, -17, 0), new(70, 34, 42), 5);
        c.Block(Petrol, new(0, -35, -4), new(60, 6, 30), 2);
        c.Block(Makings.Dark, new(-4, -17, 21), new(38, 3.4f, 2), 0.6f);
        c.Block(GuardroomClay.Milk, new(-4, -9, 24), new(36, 3, 12), 1);
        c.Ball(Off.Of(new(120, 70, 66)), new(26, -24, 21), new Vector3(2.6f, 2.6f, 1.6f));
        foreach (var side in AnimalParts.Sides)        // it looks asleep
            c.Bend(Makings.Dark, 0.7f, 0.7f, 0, new(-4 + side * 11 - 4, -26, 21.4f), new(-4 + side * 11, -24, 21.6f), new(-4 + side * 11 + 4, -26, 21.4f));
    });

    /// <summary>As soon as somebody gives it a card.</summary>
    public static Sculpture PrintersEyes { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(GuardroomClay.Milk, new(-4 + side * 11, -25, 21), new Vector3(6.4f, 6, 1.8f));
            c.Ball(Makings.Dark, new(-3 + side * 11, -24, 22.6f), new Vector3(2.6f, 3, 0.9f));
        }
    });

    /// <summary>Three legs, and a small lamp that bends over the sheet.</summary>
    public static Sculpture Easel { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Rod(Oak.Lit(0.1f), 2, 2, 0, new(side * 26, 0, 8), new(side * 5, -160, -4));
        c.Rod(Oak, 2, 2, 0, new(0, 0, -34), new(0, -154, -4));
        c.Block(Oak.Lit(0.14f), new(0, -84, 5), new(62, 4, 8), 1);
        c.Bend(Brass, 1, 1, 0, new(0, -156, -2), new(4, -172, 2), new(12, -176, 12), new(14, -170, 20));
        using (c.At(14, -168, 21, 0, 24))
        {
            c.Turned(GuardroomClay.Tomato, "M0 -8L3 -8L10 4L0 4Z", 0.5f);
            c.Ball(Lamp, new(0, 4, 0), new Vector3(6, 3.4f, 6));
        }
    });
}
