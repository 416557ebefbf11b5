using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Steel, pearl and gold: the last door, and what wants something before it.</summary>
internal static class VaultClay
{
    public static readonly Material
        Steel = Makings.Steel.Of(new(148, 146, 178)), Pearl = new(new(224, 214, 216), Grain.None, 1, 0, 0.7f), Violet = Glaze(new(112, 92, 156)), Gold = Brass.Lit(0.16f),
        Iron = new(new(104, 98, 138), Grain.Metal, 1, 0.6f, 0.35f), Dusk = new(new(58, 46, 92), Grain.None), Sunrise = new(new(255, 204, 108), Grain.None) { Glow = 1 };

    /// <summary>What is gold on a ring has to be found from afar.</summary>
    private static readonly Material Mark = Gold.Lit(0.2f) with { Glow = 0.3f };

    /// <summary>The rings of the door, from the outermost, each between two radii.</summary>
    private static readonly (float Inner, float Outer)[] Rings = [(97, 127), (70, 96), (45, 69)];

    /// <summary>How many rings it has.</summary>
    public const int Count = 3;

    /// <summary>From the middle of the door.</summary>
    public static float Outside(int ring) => Rings[ring].Outer;

    /// <summary>How far from the middle its gold mark is.</summary>
    public static float MarkAt(int ring) => (Rings[ring].Inner + Rings[ring].Outer) / 2;

    /// <summary>A target, or a sun, as one likes. Its middle is at 0. 276 wide.</summary>
    public static Sculpture Frame { get; } = new(c =>
    {
        c.Flat(Dusk, 0, 130, -8, 6);
        c.Flat(Steel.Lit(-0.2f), 128, 140, -2, 16);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            c.Ball(Steel.Lit(0.16f), new(sin * 134, cos * 134, 7), new Vector3(2.6f, 2.6f, 1.6f));
        }
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 2; i++)
                c.Block(Steel, new(side * 138, i * 90 - 45, 2), new(14, 26, 16), 3);
        using (c.At(0, 0, 8))
            c.Cut(Gold, "M-9 -142L9 -142L0 -127Z", 5, 1);        // noon
    });

    /// <summary>Each turns by itself, and stops where it wants.</summary>
    public static Sculpture Ring(int number) => new(c =>
    {
        var (inner, outer) = Rings[number];
        var (middle, count) = ((inner + outer) / 2, 16 - number * 4);
        var metal = number == 1 ? Glaze(new(156, 118, 216)) with { Gloss = 0.2f } : number == 0 ? Glaze(new(104, 148, 208)) with { Gloss = 0.2f } : Pearl.Lit(-0.06f);
        c.Flat(metal, inner + 0.6f, outer - 0.4f, number * 3, 10);
        c.Flat(Gold, outer - 2.4f, outer - 0.4f, number * 3 + 1, 10.6f);
        for (var i = 0; i < count; i++)
            using (c.At(0, 0, number * 3 + 5, roll: i * 360f / count))
            {
                var isSign = i == 0;
                if (number == 0)        // rays
                    c.Cut(isSign ? Mark : Pearl, Point(6, -outer + 6, -inner - 5), 3, 0.8f);
                else if (number == 1)
                    c.Ball(isSign ? Mark : Pearl, new(0, -middle, 0), new Vector3(5.4f, 7.4f, 3));
                else
                    c.Block(isSign ? Mark : Violet, new(0, -middle, 0), new(5.4f, 13, 4), 1.6f);
            }
    });

    /// <summary>Two lids, with lashes. It has never looked at anybody.</summary>
    public static Sculpture EyeShut { get; } = new(c =>
    {
        Socket(c);
        c.Ball(Pearl.Lit(-0.08f), new(0, 0, 8), new Vector3(34, 27, 11));
        c.Bend(Dusk, 1.3f, 1.3f, 0, new(-33, 2, 12), new(-18, 11, 18.4f), new(0, 14, 19), new(18, 11, 18.4f), new(33, 2, 12));
        for (var i = -3; i < 4; i++)
            c.Rod(Gold, 1.2f, 0.6f, 0, new(i * 8.6f, 13.4f - i * i * 0.9f, 18.4f - i * i * 0.2f), new(i * 11.4f, 24 - i * i * 1.1f, 18));
    });

    /// <summary>Gold, and in its middle a hollow as large as an apple.</summary>
    public static Sculpture EyeOpen { get; } = new(c => Open(c, isLit: false));

    public static Sculpture EyeLit { get; } = new(c => Open(c, isLit: true));

    private static void Open(Clay c, bool isLit)
    {
        Socket(c);
        c.Ball(Pearl.Lit(0.1f), new(0, 0, 6), new Vector3(35, 25, 9));
        c.Flat(Gold, 9, 20, 14, 5);
        for (var i = 0; i < 14; i++)
            using (c.At(0, 0, 17, roll: i * 360f / 14))
                c.Rod(Glaze(new(226, 118, 58)), 0.9f, 0.5f, 0, new(0, -11, 0), new(0, -18, 0));
        if (isLit)
            c.Ball(Sunrise, new(0, 0, 14), new Vector3(10, 10, 6));
        else
            c.Ball(Dusk, new(0, 0, 13), new Vector3(9.4f, 9.4f, 4));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Pearl.Lit(-0.12f), 3, 3, 0, new(-35, 0, 10), new(-19, side * 20, 15), new(0, side * 26, 16), new(19, side * 20, 15), new(35, 0, 10));
            for (var i = -3; i < 4; i++)
                c.Rod(Gold, 1.2f, 0.6f, 0, new(i * 9, side * (26 - i * i * 1.8f), 16), new(i * 11.6f, side * (35 - i * i * 1.8f), 15));
        }
    }

    private static void Socket(Clay c)
    {
        c.Flat(Steel.Lit(-0.1f), 0, 44, 3, 9);
        c.Flat(Gold, 41, 44, 5, 10);
    }

    /// <summary>A disc with a hole that faces the viewer.</summary>
    public static void Flat(this Clay c, Material m, float inner, float outer, float z, float thick)
    {
        using (c.At(0, 0, z, nod: 90))
            c.Turned(m, string.Create(CultureInfo.InvariantCulture, $"M{inner} {-thick / 2}L{outer} {-thick / 2}L{outer} {thick / 2}L{inner} {thick / 2}Z"), 0.8f);
    }

    private static string Point(float half, float top, float foot) => string.Create(CultureInfo.InvariantCulture, $"M0 {top}L{half} {foot}L{-half} {foot}Z");

    /// <summary>Paint of the curtain: somebody wanted a sunrise that can be rolled up.</summary>
    /// <param name="height">0 is its foot, 1 its top.</param>
    public static Material Slat(float height) => new(height < 0.5f ? Rose.Mix(Apricot, 1 - height * 2) : Rose.Mix(new(104, 92, 172), height * 2 - 1), Grain.Metal, 1, 0.3f, 0.15f);

    /// <summary>It rises from the foot of the curtain.</summary>
    public static readonly Material Sun = Glaze(new(232, 176, 72)) with { Gloss = 0.1f };

    /// <summary>Half of it, with a ray for each hour of the day.</summary>
    public static void RisingSun(this Clay c)
    {
        for (var i = 0; i < 13; i++)
            using (c.At(0, -2, 3, roll: i * 15 - 90))
                c.Cut(Sun.Lit(-0.1f), Point(i % 2 == 0 ? 8 : 6, i % 2 == 0 ? -124 : -104, -74), 7, 2.4f);
        c.Cut(Sun.Lit(-0.06f), "M-74 -1C-74 -38 -46 -74 0 -74C46 -74 74 -38 74 -1Z", 14, 5);
        c.Cut(Sun.Lit(0.08f), "M-54 -1C-54 -27 -34 -53 0 -53C34 -53 54 -27 54 -1Z", 24, 9);
    }

    private static readonly SkiaSharp.SKColor Rose = new(218, 112, 136);

    /// <summary>Iron slats from a drum. Its foot is at 0. 288 wide, 276 high.</summary>
    public static Sculpture Curtain { get; } = new(c =>
    {
        for (var i = 0; i < 20; i++)
        {
            c.Block(Slat(i / 19f).Lit(i * 5 % 4 * 0.05f - 0.08f), new(i * 7 % 3 - 1, -8 - i * 13, i * 3 % 4 * 0.6f - 1), new(272, 12, 5), 2);
            c.Rod(Slat(i / 19f).Lit(-0.3f), 0.9f, 0.9f, 0, new(-137, -1.6f - i * 13, 1), new(137, -1.6f - i * 13, 1));
        }
        using (c.At(0, 0, 0, scale: 0.76f))
            c.RisingSun();
        c.Block(Sunrise, new(0, -1.4f, 11), new(270, 3, 4), 1);        // there is light behind it
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Sunrise with { Glow = 0 }, new(side * 135.4f, -132, 3), new(1.6f, 262, 2), 0.6f);
            c.Block(Steel.Lit(-0.1f), new(side * 142, -136, 1), new(10, 272, 14), 2);
        }
        c.Rod(Steel, 13, 13, 0, new(-136, -270, 2), new(136, -270, 2));
        c.Block(Glaze(new(156, 136, 206)), new(0, -116, 4), new(60, 34, 4), 3);
        for (var i = 0; i < 4; i++)
            c.Block(Pearl, new(i * 11 - 20, -116, 6), new(8.4f, 15, 3), 1);
        using (c.At(0, -196, 3.4f))
            c.Put(Orders.Of("closed-doors"));
        c.Ball(Glaze(new(186, 60, 70)), new(23, -116, 6.4f), new Vector3(4.4f, 4.4f, 2));
        c.Sign(Dusk, "swallow", new(-20, -127.4f, 6), 5, 0.6f);
    });

    /// <summary>Grey, with a square hole. 60 wide, 84 high; its foot is at 0.</summary>
    public static Sculpture FuseBox { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.2f), new(0, -42, -3), new(62, 86, 12), 3);
        c.Block(Steel.Lit(0.1f), new(0, -42, 3), new(54, 78, 5), 2.4f);
        c.Sign(Glaze(new(232, 176, 72)), "power-lightning", new(0, -56, 5.6f), 28, 1);
        SquareHole(c, new(18, -28, 5.6f), 1);
        for (var i = 0; i < 3; i++)
            c.Rod(Iron, 3, 3, 0, new(i * 14 - 14, -84, -2), new(i * 14 - 14, -130, -2));
    });

    /// <summary>Four fuses, and velvet with two places for valves.</summary>
    public static Sculpture FuseBoxOpen { get; } = new(c =>
    {
        c.Block(Steel.Lit(-0.2f), new(0, -42, -3), new(62, 86, 14), 3);
        c.Block(Steel.Lit(-0.34f), new(0, -42, 3), new(54, 78, 16), 2, cut: true);
        for (var i = 0; i < 4; i++)
        {
            c.Rod(i == 2 ? Glaze(Pink) : Pearl, 3, 3, 0, new(i * 11 - 16.5f, -71, -1), new(i * 11 - 16.5f, -58, -1));
            foreach (var y in new[] { -73f, -56 })
                c.Block(Gold, new(i * 11 - 16.5f, y, -1), new(5.4f, 2.6f, 5), 0.7f);
        }
        c.Block(Cloth(new(168, 46, 78)), new(0, -17, 0), new(48, 22, 11), 4);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Cloth(new(112, 26, 62)), new(side * 11, -27.6f, 1), new Vector3(6, 2, 4));
        using (c.At(-27, -42, 5, -112))
        {
            c.Block(Steel.Lit(0.1f), new(27, 0, 0), new(54, 78, 4), 2);
            c.Sign(Glaze(new(232, 176, 72)), "power-lightning", new(27, -14, 2.4f), 28, 1);
        }
    });

    public static void SquareHole(Clay c, Vector3 at, float size)
    {
        using var there = c.At(at.X, at.Y, at.Z, scale: size);
        c.Flat(Gold, 0, 6.4f, 0, 1.6f);
        c.Block(Dusk, new(0, 0, 1.5f), new(5.6f, 5.6f, 1), 0.2f);
    }

    /// <summary>Who hangs where? 104 wide, its middle at 0.</summary>
    public static Sculpture Hooks { get; } = new(c =>
    {
        c.Block(Violet, new(0, -6, -2), new(106, 46, 5), 3);
        foreach (var (i, sign) in new[] { "octopus", "hummingbird", "gorilla" }.Index())
        {
            using var hook = c.At(i * 33 - 33, 0, 1);
            c.Ball(Pearl, new(0, -14, 0), new Vector3(12, 12, 1.6f));
            c.Sign(Dusk, sign, new(0, -14, 1.4f), 17, 0.8f);
            c.Block(Material.Iron, new(0, 4, 0.6f), new(6, 7, 1.4f), 0.6f);
            c.Bend(Material.Iron, 1, 0.6f, 0, new(0, 4, 0), new(0, 10, 4), new(0, 12, 9), new(0, 7, 11));
        }
    });

    /// <summary>What asks for a ticket. 104 high; its bar and the brass hand before it are <see cref="GateShut"/> and <see cref="GateOpen"/>.</summary>
    public static Sculpture Gate { get; } = new(c =>
    {
        c.Block(Steel, new(18, -48, 0), new(30, 96, 30), 4);
        c.Block(Violet, new(18, -98, 0), new(34, 8, 34), 3);
        c.Block(Pearl, new(18, -72, 15.4f), new(22, 26, 2), 2);
        c.Block(Dusk, new(18, -76, 16.6f), new(15, 2.6f, 2), 0.6f);
        c.Sign(Glaze(new(206, 78, 84)), "ticket", new(18, -66, 16.4f), 11, 0.8f);
    });

    public static Sculpture GateShut { get; } = new(c =>
    {
        c.Rod(Steel.Lit(0.2f), 2.6f, 2.6f, 0, new(2, -84, 6), new(-48, -84, 6));
        c.Ball(Gold, new(-48, -84, 6), 4);
        using (c.At(-6, -82, 10))
            WavingHand(c, post: 10);
    });

    public static Sculpture GateOpen { get; } = new(c =>
    {
        c.Rod(Steel.Lit(0.2f), 2.6f, 2.6f, 0, new(0, -84, 6), new(-10, -132, 6));
        c.Ball(Gold, new(-10, -132, 6), 4);
        using (c.At(-11, -82, 9, 0, 0, -12, 0.9f))
            WavingHand(c, post: 17);
    });

    /// <param name="post">How far to the right of it its arm begins.</param>
    public static void WavingHand(Clay c, float post)
    {
        c.Bend(Gold, 3.6f, 3, 0, new(post, 20, -8), new(post * 0.6f, 21, -3), new(post * 0.1f, 16, 0), new(0, 5, 0));
        c.Ball(Gold, new(0, 1, 0), new Vector3(6, 6.4f, 2.8f), join: 2);
        for (var finger = 0; finger < 4; finger++)
            c.Rod(Gold.Lit(0.08f), 1.5f, 1.3f, 0.6f, new(finger * 2.7f - 4, -4, 0), new(finger * 3.6f - 5.4f, -13 + MathF.Abs(finger - 1.4f) * 1.4f, 0.4f));
        c.Rod(Gold.Lit(0.12f), 1.7f, 1.4f, 0.8f, new(4, 2, 0.5f), new(9.6f, -3, 1));
    }

    /// <summary>A glass bulb with a star of wire. It stands on two pins. 14 high.</summary>
    public static Sculpture Valve { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Rod(Gold, 0.5f, 0.5f, 0, new(side * 1.5f, 0, 0), new(side * 1.5f, -2, 0));
        c.Turned(Glaze(new(70, 56, 96)), "M0 -1.6L3.3 -1.6L3.6 -4.6L0 -4.6Z", 0.4f);
        foreach (var side in AnimalParts.Sides)            // plates of metal, and between them a wire that glows
        {
            c.Block(Steel.Lit(-0.1f), new(side * 1.7f, -8.4f, 0), new(0.5f, 5.4f, 3), 0.1f);
            c.Rod(Gold, 0.25f, 0.25f, 0, new(side * 1.7f, -4, 0), new(side * 1.7f, -6, 0));
        }
        c.Bend(Sunrise with { Glow = 0.8f }, 0.4f, 0.4f, 0, new(-0.7f, -5, 0.6f), new(-0.7f, -11, 0.6f), new(0.7f, -11, 0.6f), new(0.7f, -5, 0.6f));
        c.Turned(Material.Glass, "M0 -4.4L3 -4.4C4.4 -7 4.4 -11 2.4 -13L0.6 -14.4L0 -14.4Z", 0.3f);
    });
}
