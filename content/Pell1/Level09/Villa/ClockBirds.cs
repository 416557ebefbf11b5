using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>The nine birds of the clock: small ones of glazed clay, each about ten centimetres high. They look to the right.</summary>
internal static class ClockBirds
{
    private static readonly Material White = Glaze(232, 226, 212), Black = Glaze(52, 46, 60), Orange = Glaze(226, 128, 48),
        Yellow = Glaze(222, 172, 60), Red = Glaze(196, 52, 48);

    private static readonly Dictionary<string, Sculpture> All = new()
    {
        ["owl"] = new(c =>
        {
            var brown = Glaze(146, 96, 60);
            c.Ball(brown, new(0, -4.6f, 0), new Vector3(3.9f, 4.6f, 3));
            c.Ball(brown.Lit(0.34f), new(0, -3.6f, 1.5f), new Vector3(2.7f, 3, 2));
            foreach (var side in new[] { -1, 1 })
            {
                c.Rod(brown, 1.1f, 0.2f, 0, new(side * 2, -8.4f, 0.6f), new(side * 3.1f, -11, 0.6f));
                c.Ball(White, new(side * 1.6f, -6.9f, 2.2f), new Vector3(1.75f, 1.75f, 0.9f));
                c.Ball(Black, new(side * 1.5f, -6.9f, 3), new Vector3(0.9f, 0.9f, 0.5f));
                c.Ball(brown.Lit(-0.25f), new(side * 3.6f, -4, 0.6f), new Vector3(1.1f, 3.1f, 2));
                c.Ball(Orange, new(side * 1.3f, -0.4f, 2), new Vector3(1, 0.5f, 1));
            }
            c.Rod(Yellow, 0.8f, 0.15f, 0, new(0, -6.2f, 2.8f), new(0, -4.9f, 3.7f));
        }),
        ["swan"] = new(c =>
        {
            Body(c, White, White.Lit(-0.1f), 3);
            c.Bend(White, 1.2f, 0.9f, 0.8f, new(3, -4, 0), new(5.2f, -5.6f, 0), new(3.4f, -8, 0), new(3.6f, -10, 0), new(5, -10.4f, 0));
            Head(c, White, new(5, -10.2f, 0), 1.25f);
            Bill(c, Orange, new(6, -9.9f, 0), 2.2f, -0.7f, 0.6f);
            c.Ball(Black, new(6.2f, -10.5f, 0), 0.5f);
        }),
        ["rooster"] = new(c =>
        {
            var rust = Glaze(186, 98, 48);
            foreach (var (i, green) in new[] { Glaze(38, 84, 84), Glaze(50, 112, 96), Glaze(38, 84, 84), Black }.Index())
                c.Bend(green, 1.1f, 0.5f, 0, new(-2.6f, -4.6f, i * 0.5f - 0.8f), new(-5.2f, -8.4f + i * 1.5f, i * 0.5f - 0.8f),
                    new(-7.4f, -7.2f + i * 1.7f, i * 0.5f - 0.8f), new(-7.8f, -4 + i * 1.4f, i * 0.5f - 0.8f));
            Body(c, rust, Glaze(126, 58, 44), 3.2f);
            Legs(c, Yellow);
            c.Bend(Yellow, 2.2f, 1.3f, 1, new(2.2f, -5, 0), new(3, -7.4f, 0), new(3.4f, -9, 0));
            Head(c, Yellow, new(3.6f, -9.2f, 0), 1.5f);
            Bill(c, Orange, new(4.8f, -9, 0), 1.5f, 0.1f, 0.7f);
            for (var i = 0; i < 4; i++)
                c.Ball(Red, new(2 + i * 0.95f, -11 - (i is 1 or 2 ? 0.6f : 0), 0), new Vector3(0.75f, 1.1f, 0.6f));
            c.Ball(Red, new(4.7f, -7.5f, 0.2f), new Vector3(0.6f, 1.1f, 0.6f));
        }),
        ["dove"] = new(c =>
        {
            var blue = Glaze(166, 190, 214);
            c.Cut(blue.Lit(-0.1f), "M-2 -4L-7.6 -2.6L-7.8 -4.4L-7 -6Z", 1.2f, 0.4f);
            Body(c, blue, White, 2.8f);
            Legs(c, Red);
            c.Bend(blue, 1.6f, 1.3f, 0.8f, new(2.4f, -5, 0), new(3.4f, -7.4f, 0));
            Head(c, blue, new(3.6f, -8, 0), 1.6f);
            Bill(c, Black, new(5, -7.8f, 0), 1.1f, 0.2f, 0.4f);
            c.Bend(Glaze(84, 120, 70), 0.25f, 0.2f, 0, new(6, -7.6f, 0.3f), new(7.2f, -6.6f, 0.4f), new(7.4f, -4.6f, 0.4f));
            foreach (var (x, y, turn) in new[] { (7f, -7.2f, 50f), (7.5f, -6, 100), (7.3f, -4.8f, 160) })
                c.Leaf(Glaze(98, 142, 76), new(x, y, 0.5f), 2, roll: turn);
        }),
        ["parrot"] = new(c =>
        {
            var green = Glaze(66, 148, 76);
            foreach (var (i, m) in new[] { Glaze(50, 96, 172), Red, Yellow }.Index())
                c.Rod(m, 0.9f, 0.5f, 0, new(-1.4f, -3.4f, i * 0.5f - 0.5f), new(-4.4f - i * 0.6f, 0.6f - i * 0.6f, i * 0.5f - 0.5f));
            c.Ball(green, new(0, -4.8f, 0), new Vector3(2.7f, 4, 2.4f));
            c.Ball(Glaze(50, 96, 172), new(-1.2f, -4.2f, 1.7f), new Vector3(1.5f, 3, 1));
            Head(c, Red, new(1.2f, -8.8f, 0), 2.1f);
            c.Ball(White, new(2, -8.8f, 1.5f), new Vector3(0.9f, 0.9f, 0.5f));
            c.Ball(Black, new(2.1f, -8.9f, 1.9f), 0.45f);
            c.Bend(Yellow, 1.1f, 0.35f, 0, new(2.7f, -8.9f, 0), new(4.3f, -8.4f, 0), new(4, -6.9f, 0));
            c.Rod(Glaze(128, 88, 56), 0.7f, 0.7f, 0, new(-4, -0.9f, 1), new(4, -0.9f, 1));
        }),
        ["goose"] = new(c =>
        {
            Body(c, White, Glaze(176, 178, 190), 3.2f);
            Legs(c, Orange);
            c.Bend(White, 1.6f, 1, 0.8f, new(2.6f, -5, 0), new(3.6f, -7, 0), new(3.4f, -9.8f, 0));
            c.Hoop(Red, -7.4f, 1.45f, 0.45f, 3.6f);
            Head(c, White, new(3.7f, -10.2f, 0), 1.4f);
            Bill(c, Orange, new(4.8f, -10, 0), 1.9f, 0.1f, 0.8f);
        }),
        ["duck"] = new(c =>
        {
            c.Rod(Black, 1.2f, 0.4f, 0, new(-3, -4.4f, 0), new(-5.4f, -6, 0));
            Body(c, Glaze(158, 112, 74), Glaze(104, 76, 62), 3);
            c.Ball(Glaze(126, 66, 44), new(2.6f, -4.6f, 0), new Vector3(2.2f, 2.5f, 2.4f));
            c.Hoop(White, -6.6f, 1.5f, 0.45f, 3.2f);
            Head(c, Glaze(32, 104, 74), new(3.4f, -8.2f, 0), 2);
            c.Ball(Yellow, new(6, -7.7f, 0), new Vector3(1.8f, 0.55f, 1.1f));
        }),
        ["peacock"] = new(c =>
        {
            var (blue, green) = (Glaze(34, 92, 164), Glaze(60, 136, 96));
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
                var tip = new Vector3(sin * 7.6f - 0.6f, -4 - cos * 7.4f, -1.6f);
                c.Rod(i % 2 == 0 ? green : green.Lit(0.14f), 0.7f, 1.5f, 0, new(-0.6f, -3.6f, -1.6f), tip);
                c.Ball(Yellow, tip + new Vector3(0, 0, 1), new Vector3(0.95f, 0.95f, 0.6f));
                c.Ball(blue, tip + new Vector3(0, 0, 1.5f), new Vector3(0.55f, 0.55f, 0.4f));
            }
            c.Ball(blue, new(0, -3.6f, 0.4f), new Vector3(2.4f, 3, 2));
            c.Bend(blue, 1.4f, 0.9f, 0.6f, new(0.6f, -5, 0.6f), new(1.2f, -7, 1), new(1, -8.6f, 1));
            Head(c, blue, new(1.3f, -9, 1), 1.2f);
            Bill(c, White, new(2.3f, -8.9f, 1), 1.1f, 0.2f, 0.4f);
            for (var i = -1; i <= 1; i++)
                c.Ball(Yellow, new(1 + i * 0.8f, -11.2f + MathF.Abs(i) * 0.3f, 1), 0.4f);
            Legs(c, Yellow);
        }),
        ["eagle"] = new(c =>
        {
            var brown = Glaze(96, 62, 48);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 4; i++)
                    c.Rod(brown.Lit(i % 2 * 0.16f), 1.3f, 0.6f, 0, new(side * 1.6f, -6.4f + i * 0.5f, -0.6f),
                        new(side * (7.8f - i * 0.9f), -10.6f + i * 2.6f, -0.6f));
            c.Ball(brown, new(0, -4.6f, 0), new Vector3(2.6f, 3.6f, 2.2f));
            Head(c, White, new(0.6f, -8.9f, 0.6f), 1.9f);
            c.Bend(Yellow, 0.9f, 0.25f, 0, new(2, -9, 0.6f), new(3.7f, -8.7f, 0.6f), new(3.7f, -7.3f, 0.6f));
            c.Cut(White, "M-1.6 -1.6L1.6 -1.6L2.4 1L-2.4 1Z", 1.2f, 0.4f);
            foreach (var side in new[] { -1, 1 })
                c.Ball(Yellow, new(side * 1.2f, -1.4f, 1.4f), new Vector3(0.8f, 0.7f, 0.8f));
        }),
    };

    public static Sculpture Of(string bird) => All[bird];

    private static Material Glaze(byte red, byte green, byte blue) => new(new(red, green, blue), Grain.None, 1, 0, 0.35f);

    private static void Body(Clay c, Material m, Material wing, float high)
    {
        c.Ball(m, new(0, -high - 1, 0), new Vector3(4.2f, high, 2.7f));
        c.Rod(m, 1.6f, 0.5f, 1, new(-2.6f, -high - 1.4f, 0), new(-5.4f, -high - 2.8f, 0));
        using (c.At(-0.8f, -high - 1.4f, 2.1f, roll: -12))
            c.Ball(wing, default, new Vector3(2.9f, 1.7f, 1.1f));
    }

    private static void Legs(Clay c, Material m)
    {
        foreach (var x in new[] { -0.7f, 1.1f })
        {
            c.Rod(m, 0.4f, 0.4f, 0, new(x, -2.4f, 0.4f), new(x, -0.4f, 0.4f));
            c.Rod(m, 0.4f, 0.3f, 0, new(x - 0.4f, -0.3f, 0.6f), new(x + 1.2f, -0.3f, 1));
        }
    }

    private static void Head(Clay c, Material m, Vector3 at, float radius)
    {
        c.Ball(m, at, radius, join: 0.4f);
        c.Ball(Black, at + new Vector3(0.36f, -0.2f, 0.84f) * radius, radius * 0.26f);
    }

    private static void Bill(Clay c, Material m, Vector3 at, float length, float down, float thick) =>
        c.Rod(m, thick, thick * 0.25f, 0, at, at + new Vector3(length, down, 0));
}
