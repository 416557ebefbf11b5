using System.Numerics;
using static BrindleCove.Content.Kit.AnimalParts;

namespace BrindleCove.Content.Kit;

// The largest of all guests, and the most polite.
public static partial class Animals
{
    private static readonly Material Fleece = new(new(228, 224, 212), Grain.Cloth, 0.7f, 0.9f), Muzzle = new(new(212, 202, 188), Grain.Cloth, 0.7f), Blushing = new(new(226, 168, 160), Grain.Cloth);

    /// <summary>She sits on the doorstep and has brought her bowl.</summary>
    public static Sculpture PolarBear { get; } = new(c =>
    {
        PolarBearWith(c, isEating: false);
        using var bowl = c.At(0, -12, 66);
        c.Turned(Enamel, "M0 0L12 0L18 -13L0 -13Z", 0.6f);
        c.Turned(Enamel, "M0 -3L10 -3L16 -16L0 -16Z", cut: true);
        c.Turned(Navy, "M17.4 -12.4L18.8 -12.4L18.8 -13.8L17.4 -13.8Z", 0.3f);
    });

    /// <summary>The same without it, her paws on a step that is 28 centimetres high.</summary>
    public static Sculpture PolarBearWaits { get; } = new(c => PolarBearWith(c, isEating: false));

    /// <summary>With closed eyes, her nose in a bowl.</summary>
    public static Sculpture PolarBearEats { get; } = new(c => PolarBearWith(c, isEating: true));

    private static void PolarBearWith(Clay c, bool isEating)
    {
        c.Ball(Fleece, new(0, -44, -10), new Vector3(58, 48, 46));
        c.Ball(Fleece, new(0, -86, -2), new Vector3(43, 35, 34), join: 24);
        var body = c.Last;
        for (var i = 0; i < 120; i++)                                            // fur all around, in rows like tiles
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var up = -0.5f + i * 1.4f / 120;
            var way = new Vector3(sin * MathF.Sqrt(1 - up * up), -up, cos * MathF.Sqrt(1 - up * up) * 1.2f);
            var at = c.Skin(new(0, -66, -4), way, body);
            c.Bend(Fleece.Lit(i % 3 * 0.035f - 0.03f), 5.6f, 1.4f, 2.4f, at - way * 3.4f, at + new Vector3(way.X * 2, 7, way.Z * 2), at + new Vector3(way.X * 5, 15, way.Z * 5));
        }
        foreach (var side in Sides)
        {
            c.Bend(Fleece, 18, 16, 8, new(side * 36, -18, 6), new(side * 50, -17, 34), new(side * 52, -14, 46));
            c.Bend(Fleece.Lit(0.02f), 18, 13.4f, 0, new(side * 34, -88, 10), new(side * 46, -62, 30), new(side * 35, -40, 52));
            c.Ball(Fleece.Lit(0.03f), new(side * 34, -37, 62), new Vector3(14.6f, 9.6f, 14), join: 6);
            for (var toe = -1; toe <= 1; toe++)
            {
                c.Ball(Fleece.Lit(0.05f), new(side * 34 + toe * 8, -35.6f, 73 - toe * toe * 2), new Vector3(5.4f, 6, 5), join: 2);
                c.Rod(Black, 1.7f, 0.5f, 0, new(side * 34 + toe * 8, -33, 77 - toe * toe * 2), new(side * 34 + toe * 8, -29.4f, 81 - toe * toe * 2));
            }
        }
        for (var i = 0; i < 54; i++)                                             // a fringe on her chest
        {
            var (x, y) = ((i * 0.618f % 1 - 0.5f) * 62, -104 + i / 9 * 11);
            c.Tuft(Fleece.Lit(i % 3 * 0.03f - 0.02f), new(x, y, -4), new(x * 0.008f, 0, 1), new(x * 0.06f, 11, 1), 3.4f, 1.6f);
        }
        using var head = isEating ? c.At(0, -100, 46, 0, 30, -4) : c.At(0, -124, 20, 0, 4, 6);
        c.Ball(Fleece, default, new Vector3(31, 26, 27));
        foreach (var side in Sides)
        {
            c.Ball(Fleece, new(side * 18, 9, 7), new Vector3(15, 13, 14), join: 7);
            for (var i = 0; i < 3; i++)
                c.Bend(Fleece.Lit(i % 2 * 0.04f), 4.4f, 1.2f, 3, new(side * 26, 4 + i * 5, 4), new(side * 33, 8 + i * 6, 4), new(side * (38 - i * 3), 12 + i * 6, 2));
            c.Ball(Fleece, new(side * 23, -20, -4), new Vector3(9, 9, 5.4f), join: 2);
            c.Ball(Blushing, new(side * 23, -19, 0.4f), new Vector3(5.4f, 5.6f, 2.4f));
        }
        c.Ball(Muzzle, new(0, 9, 27), new Vector3(15.4f, 12.4f, 17), join: 6);
        for (var i = -1; i <= 1; i++)
            c.Bend(Fleece.Lit(0.05f), 3.6f, 0.8f, 2, new(i * 4, -22, 6), new(i * 7, -30, 8), new(i * 9 + 3, -34, 12));
        c.Ball(Black, new(0, 1.6f, 43), new Vector3(7.4f, 5.4f, 4));
        c.Ball(White, new(-2.4f, -0.8f, 46), new Vector3(1.7f, 0.9f, 0.6f));
        c.Rod(Black, 0.7f, 0.7f, 0, new(0, 6, 44.4f), new(0, 11, 43.6f));
        c.Bend(Black, 0.8f, 0.7f, 0, [.. new[] { -8f, -4, 0, 4, 8 }.Select(x => c.Skin(new(x, 13.4f - x * x * 0.05f, 26), Vector3.UnitZ))]);
        if (isEating)                                                         // and smiling
            foreach (var side in Sides)
                c.Bend(Black, 1, 1, 0, [.. new[] { -1f, -0.5f, 0, 0.5f, 1 }.Select(at => c.Skin(new(0, -5 - (1 - at * at) * 3.4f, 0), new(side * 0.5f + at * 0.19f, 0, 1)))]);
        else
            c.Eyes(0.5f, -6, 3.4f);
    }
}
