using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Half a sewing machine, half somebody who waits for breakfast. 112 wide, 58 high, its plinth at 0.</summary>
internal static class MachineClay
{
    /// <summary>Where a collar goes in, where something hot stands, where the needle comes down, and the axle of its wheel.</summary>
    public static readonly Vector3 Mouth = new(-30, -21, 22), Nest = new(17, -55, 0), Table = new(14, -7, 8), Axle = new(46, -25, 19);

    private static readonly Material Lit = new(new(255, 226, 150), Grain.None, 1, 0, 0.4f) { Glow = 0.7f };

    public static Sculpture Body { get; } = new(c =>
    {
        c.Block(Night, new(0, -3, 0), new(114, 6, 50), 2);
        c.Rod(Gold, 0.8f, 0.8f, 0, new(-55, -5, 25), new(55, -5, 25));
        c.Block(Enamel, new(-30, -30, 0), new(46, 50, 42), 8);
        c.Block(Enamel, new(2, -46, -1), new(96, 17, 34), 7, join: 4);
        c.Block(Enamel, new(44, -27, -2), new(17, 44, 34), 6, join: 4);
        c.Block(Makings.Dark, new(Mouth.X, Mouth.Y, 26), new(31, 11, 30), 4.6f, cut: true);
        c.Ball(Makings.Dark, new(Mouth.X, Mouth.Y + 2, 24), new Vector3(12, 7.4f, 13), cut: true);
        c.Ball(Felt.Lit(0.34f), new(Mouth.X, -14.4f, 17), new Vector3(8, 3.4f, 5));            // it has a tongue, and smiles
        c.Block(Tin, new(14, -6.6f, 2), new(40, 1.6f, 34), 0.6f);                              // where it works
        for (var i = 0; i < 7; i++)
            c.Block(Tin.Lit(-0.3f), new(4 + i * 3, -5.6f, 14), new(0.6f, 0.5f, 5), 0.1f);
        c.Bend(Felt.Lit(0.16f), 1.9f, 1.9f, 0, new(-13, -26, 21.4f), new(-20, -26.4f, 22), new(-30, -25.6f, 22.4f), new(-40, -26.4f, 22), new(-47, -26, 21.4f));
        c.Bend(Felt.Lit(0.1f), 2.1f, 2.1f, 0, new(-13, -26, 21.8f), new(-17, -16, 22.4f), new(-30, -9.6f, 23), new(-43, -16, 22.4f), new(-47, -26, 21.8f));
        foreach (var (x, y) in new[] { (-50.4f, -50f), (-9.6f, -50), (-50.4f, -9), (-9.6f, -9) })
            c.Ball(Gold, new(x + (x < -30 ? 3 : -3), y, 20.6f), new Vector3(1.5f, 1.5f, 0.9f));
        c.Raise(Gold, "M · 1", new(31, -44, 16.4f), 6, 0.6f);
        NestOfCopper(c);
        Foot(c);
    });

    /// <summary>The hand wheel, about its axle.</summary>
    public static Sculpture Wheel { get; } = new(c =>
    {
        c.Ring(Gold, default, 11.4f, 1.5f);
        for (var i = 0; i < 5; i++)
            using (c.At(0, 0, 0, 0, 0, i * 72))
                c.Rod(Gold.Lit(-0.1f), 1.1f, 0.8f, 0, default, new(0, -11, 0));
        c.Ball(Gold.Lit(0.1f), new(0, 0, 0.6f), 2.6f);
        c.Rod(Bench, 1.4f, 1.4f, 0, new(0, -11.4f, 1), new(0, -11.4f, 7));
    });

    /// <summary>How it looks at things: 0 sleeps, 1 is awake, 2 is busy, 3 is proud.</summary>
    public static Sculpture Eyes(int mood) => new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            var at = new Vector3(-30 + side * 10.6f, -41, 21.6f);
            using (c.At(at.X, at.Y, at.Z, nod: 90))
                c.Turned(Gold, "M0 1L7.4 1L7.4 -1.6L0 -1.6Z", 0.4f);
            c.Ball(Lit, at + new Vector3(0, 0, 1.2f), new Vector3(6.1f, 6.1f, 1.8f));
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 3) * 0.62f);
                c.Ball(Black, at + new Vector3(sin * 4.9f, -cos * 4.9f, 2), 0.36f);
            }
            if (mood == 0)                         // fast asleep
            {
                c.Ball(Enamel.Lit(0.08f), at + new Vector3(0, 0, 1.6f), new Vector3(6.6f, 6.6f, 2.4f));
                c.Bend(Black, 0.7f, 0.7f, 0, at + new Vector3(-4.6f, 0.6f, 3.6f), at + new Vector3(0, 3.4f, 4), at + new Vector3(4.6f, 0.6f, 3.6f));
                continue;
            }
            var look = mood switch { 1 => new Vector3(side * -0.6f, 0.8f, 2.8f), 2 => new(3, 1.6f, 2.6f), _ => new(0, -1, 2.8f) };
            c.Ball(Black, at + look, new Vector3(2.1f, 2.5f, 0.9f));
            c.Ball(Ivory, at + look + new Vector3(-0.7f, -0.9f, 0.8f), 0.6f);
            if (mood == 2)                         // lids of enamel
                using (c.At(at.X, at.Y, at.Z + 1.6f))
                    c.Cut(Enamel.Lit(0.08f), "M-7 -1.6L7 -2.6C6 -6 3 -7.4 0 -7.4C-4 -7.4 -6.6 -5 -7 -1.6Z", 3.4f, 0.7f);
            else if (mood == 3)
            {
                using (c.At(at.X, at.Y, at.Z + 1.6f))
                    c.Cut(Enamel.Lit(0.08f), "M-7 2.6C-3 0.4 3 0.4 7 2.6C6 6 3 7.4 0 7.4C-3 7.4 -6 6 -7 2.6Z", 3.4f, 0.7f);
                c.Ball(Felt.Lit(0.3f), at + new Vector3(side * 5, 13, -1), new Vector3(4, 2.6f, 1));
            }
        }
    });

    /// <summary>Of red felt, as broad and flat as a tray: what is ready lies on it.</summary>
    public static Sculpture Tongue { get; } = new(c =>
    {
        using var lip = c.At(Mouth.X, -14, 26);
        c.Ball(Felt.Lit(0.3f), new(0, -1, -4), new Vector3(9.4f, 2.6f, 9));
        c.Cut(Felt.Lit(0.3f), "M-7.4 0L7.4 0L7.4 5C7.4 10 -7.4 10 -7.4 5Z", 1.6f, 2, join: 2.4f);
        c.Groove(Felt, 0.8f, new(0, -2, 3), new(0, 4, 3), new(0, 7, 3));
    });

    /// <summary>With the drawer of straps below it, as it stands in the room: 104 high.</summary>
    public static Sculpture Whole { get; } = new(c =>
    {
        c.Feet(Night.Lit(-0.1f), 106, 46, 4);
        c.Block(Night, new(0, -24, 0), new(108, 38, 46), 3);
        c.Drawer(LilacWood.Lit(0.1f), new(0, -14, 23), 98, 18, 40, 0.06f, 2);
        c.Rod(Gold, 0.7f, 0.7f, 0, new(-50, -26, 23.6f), new(50, -26, 23.6f));
        for (var i = 0; i < 5; i++)
            c.Sign(Gold, i % 2 == 0 ? "paw-print" : "paw-heart", new(i * 20 - 40, -33, 23.2f), 7, 0.6f);
        using var top = c.At(0, -43, 0);
        c.Put(Body);
        c.Put(Eyes(0));
        using (c.At(Axle.X, Axle.Y, Axle.Z))
            c.Put(Wheel);
    });

    /// <summary>Four contacts around nothing: something with a plug has its place there.</summary>
    private static void NestOfCopper(Clay c)
    {
        using var there = c.At(Nest.X, Nest.Y, Nest.Z);
        c.Block(Material.Copper, new(0, 0, 0), new(34, 2.4f, 22), 1);
        c.Block(Makings.Dark, new(0, -1.2f, 0), new(28, 1, 16), 0.4f);
        foreach (var (x, z) in new[] { (-15f, -9f), (15, -9), (-15, 9), (15, 9) })
            c.Rod(Material.Copper.Lit(0.12f), 1.2f, 0.8f, 0, new(x, 0, z), new(x * 1.08f, -6, z * 1.1f));
    }

    /// <summary>The needle that it is proud of.</summary>
    private static void Foot(Clay c)
    {
        c.Rod(Tin, 2.6f, 2.6f, 0, new(14, -40, 8), new(14, -31, 8));
        c.Rod(Tin.Lit(0.1f), 0.9f, 0.9f, 0, new(14, -31, 8), new(14, -20, 8));
    }
}
