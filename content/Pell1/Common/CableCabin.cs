using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Common.MachineParts;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>
/// The cabin of the cable car, a lantern on a thread, and the cake that rides in it each Midsummer. All in true centimetres; the cabin
/// hangs with its floor a step above its ground, and its doorway faces the viewer.
/// </summary>
internal static class CableCabin
{
    /// <summary>How high above its ground the cable runs, and how high a seat and the floor are.</summary>
    public const float Cable = 322, Seat = 60, Floor = 16;

    private const float Wide = 204, Deep = 150;

    private static readonly Material Inside = new(new(196, 138, 78), Grain.Wood, 1, 0.6f), Icing = Glaze(232, 226, 216, 0.4f), Wax = Glaze(232, 230, 222, 0.3f);

    /// <summary>It slides to the left.</summary>
    public static Sculpture Door { get; } = new(c =>
    {
        c.Block(Scarlet with { Grain = Grain.None, Gloss = 0.4f }, new(0, -108, Deep / 2 + 4), new(80, 178, 6), 4);
        c.Block(Gold with { Glow = 0.2f }, new(0, -142, Deep / 2 + 4), new(54, 78, 12), 6, cut: true);
        c.Block(Cream, new(0, -84, Deep / 2 + 7), new(76, 6, 3), 1);
        c.Rod(Brass, 2, 2, 0, new(30, -96, Deep / 2 + 11), new(30, -74, Deep / 2 + 11));
    });

    /// <summary>Empty, with its door pushed aside.</summary>
    public static Sculpture Open { get; } = new(c =>
    {
        Body(c);
        using (c.At(-78, 0, 6))
            c.Put(Door);
    });

    public static Sculpture Shut { get; } = new(c =>
    {
        Body(c);
        c.Put(Door);
    });

    private static void Body(Clay c)
    {
        c.Block(Red, new(0, -110, 0), new(Wide, 194, Deep), 18);
        c.Block(Inside, new(0, -110, 0), new(Wide - 14, 182, Deep - 14), 8, cut: true);
        c.Block(Red, new(0, -107, Deep / 2), new(76, 176, 60), 8, cut: true);
        foreach (var side in Sides)
        {
            c.Block(Red, new(side * 70, -146, 0), new(42, 70, Deep + 60), 7, cut: true);
            c.Block(Red, new(side * 80, -146, 0), new(80, 70, 84), 7, cut: true);
        }
        c.Block(Red, new(0, -146, -Deep / 2), new(72, 70, 60), 7, cut: true);
        foreach (var side in Sides)
        {
            c.Block(Cream, new(side * 70, -100, Deep / 2 + 1), new(52, 6, 4), 1.4f);
            c.Block(Cream, new(side * (Wide / 2 + 1), -100, 0), new(4, 6, Deep - 30), 1.4f);
        }
        c.Block(Walnut, new(0, -Floor + 1, 0), new(Wide - 16, 4, Deep - 12), 1);
        for (var i = 0; i < 4; i++)
            c.Block(Oak.Lit(i % 2 * 0.06f), new(0, -Seat + 2, -62 + i * 11), new(Wide - 20, 4, 10.4f), 1.4f);
        foreach (var x in new[] { -70f, 0, 70 })
            c.Block(Walnut, new(x, -38, -40), new(6, 42, 30), 1);
        c.Cut(Brass, "M60 -62L84 -62L84 -42L60 -42Z", Deep + 5, 1);
        c.Raise(Slate.Lit(-0.5f), "48", new(72, -45.6f, Deep / 2 + 2.4f), 15, 1);
        c.Turned(Slate, "M0 -204L134 -202L134 -207C100 -226 40 -236 0 -240Z", 1.6f);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 18);
            c.Ball(i % 2 == 0 ? Gold with { Glow = 0.6f } : Glaze(236, 84, 60) with { Glow = 0.4f }, new(sin * 129, -196, cos * 129), new Vector3(5, 6.4f, 5));
        }
        c.Bend(Steel, 4.4f, 4.4f, 0, new(0, -236, 0), new(0, -262, 0), new(0, -282, 10), new(0, -304, 0));
        c.Rod(Steel, 4, 4, 0, new(-26, -306, 0), new(26, -306, 0));
        foreach (var x in new[] { -25f, 25 })
            c.Ring(Brass, new(x, -309, 0), 9.4f, 3.4f);
    }

    /// <summary>White and round, with eleven thin candles. Always eleven.</summary>
    public static Sculpture Cake { get; } = new(c => Bake(c, isLit: false));

    public static Sculpture CakeAlight { get; } = new(c => Bake(c, isLit: true));

    private static void Bake(Clay c, bool isLit)
    {
        c.Turned(Steel.Lit(0.2f), "M0 0L15 0L17.6 -1.2L17 -1.8L14 -1L0 -1Z", 0.3f);
        c.Turned(Icing, "M0 -1L13.4 -1L13.8 -8C13.8 -10 12.6 -10.8 11 -10.8L0 -10.8Z", 0.7f);
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 22);
            c.Ball(Icing.Lit(0.06f), new(sin * 13.4f, -2.2f, cos * 13.4f), new Vector3(1.7f, 1.5f, 1.7f));
            c.Ball(Icing.Lit(0.06f), new(sin * 12.4f, -10.8f, cos * 12.4f), new Vector3(1.3f, 1.1f, 1.3f));
        }
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11);
            var (x, z) = (sin * 9.2f, cos * 9.2f);
            c.Rod(Wax, 0.62f, 0.55f, 0, new(x, -10, z), new(x, -21, z));
            c.Rod(Slate.Lit(-0.5f), 0.16f, 0.12f, 0, new(x, -21, z), new(x + 0.2f, -22.4f, z));
            if (isLit)
                c.Ball(Gold with { Glow = 0.9f }, new(x, -23.8f, z), new Vector3(0.9f, 1.9f, 0.9f));
        }
    }
}
