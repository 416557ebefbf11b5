using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>What a ship carries that wants to make no noise.</summary>
internal enum Cargo { Feathers, Wool, Slippers, Pillows }

/// <summary>What can be taken in the hold, in centimetres.</summary>
internal static class HoldThings
{
    private static readonly Material Gold = LibraryThings.Gold, Signal = Glaze(new(206, 44, 38));

    /// <summary>As small as a mug, and packed like a large one.</summary>
    public static Sculpture ToyCrate { get; } = Crate(Cargo.Slippers);

    public static Sculpture Crate(Cargo cargo) => new(c =>
    {
        var wood = Oak.Lit(0.16f);
        c.Block(wood, new(0, -0.6f, 0), new(10.6f, 1.2f, 10.6f), 0.3f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 2; i++)
            {
                c.Block(wood.Lit(i * 0.06f), new(side * 5, -2.6f - i * 3, 0), new(1, 2.7f, 11), 0.3f);
                c.Block(wood.Lit(i * 0.06f - 0.03f), new(0, -2.6f - i * 3, side * 5), new(11, 2.7f, 1), 0.3f);
            }
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                c.Block(wood.Lit(-0.1f), new(x * 5.2f, -3.8f, z * 5.2f), new(1.5f, 7.6f, 1.5f), 0.3f);
        c.Block(Cloth(Straw), new(0, -4.4f, 0), new(9, 3, 9), 0.8f);
        using var top = c.At(0, -5.8f, 0);
        Stuff(c, cargo);
    });

    /// <summary>What lies on top of a crate, about 8 wide.</summary>
    public static void Stuff(Clay c, Cargo cargo)
    {
        switch (cargo)
        {
            case Cargo.Feathers:
                foreach (var (i, turn) in new[] { -50f, 0, 46 }.Index())
                    using (c.At(0, -0.6f - i * 0.5f, 0, turn, -90))
                    {
                        c.Cut(Cloth(new(232, 236, 236)).Lit(i * 0.03f - 0.05f), "M0 4.4C-2.2 2 -2 -3 0 -4.8C2 -3 2.2 2 0 4.4Z", 0.8f, 0.3f);
                        c.Rod(Cloth(new(170, 180, 186)), 0.24f, 0.16f, 0, new(0, 5.4f, 0.5f), new(0, -4, 0.5f));
                    }
                break;
            case Cargo.Wool:
                c.Ball(Cloth(new(214, 96, 84)), new(0, -2.6f, 0), 3.7f);
                for (var i = 0; i < 5; i++)
                    using (c.At(0, -2.6f, 0, i * 37, 24 + i * 30))
                        c.Ring(Cloth(new(214, 96, 84)).Lit(0.12f), default, 3.6f, 0.36f);
                break;
            case Cargo.Slippers:
                foreach (var side in new[] { -1, 1 })
                    using (c.At(side * 2, 0, side * 0.4f, 90 + side * 8))
                        LibraryFurniture.Slipper(c, new(88, 150, 160), 0.36f);
                break;
            default:
                foreach (var (i, colour) in new SKColor[] { new(206, 186, 224), new(236, 206, 120) }.Index())
                    using (c.At(0, -1 - i * 1.7f, 0, i * 30 - 8))
                    {
                        c.Block(Cloth(colour), default, new(7.8f, 1.8f, 6.2f), 0.85f);
                        foreach (var x in new[] { -1, 1 })
                            foreach (var z in new[] { -1, 1 })
                                c.Ball(Cloth(colour).Lit(-0.2f), new(x * 3.9f, 0, z * 3.1f), 0.5f);
                    }
                break;
        }
    }

    /// <summary>For people in need, and for who wants to see a reef.</summary>
    public static Sculpture Rocket { get; } = new(c =>
    {
        c.Rod(Oak, 0.9f, 0.9f, 0, new(0, 0, -4), new(0, -30, -4));
        c.Turned(Steel, "M0 -13L3 -13L3.8 -10.4L0 -10.4Z", 0.2f);
        c.Turned(Signal, "M0 -13L4.4 -13L4.4 -34L0 -34Z", 0.4f);
        c.Turned(Signal.Lit(0.08f), "M0 -33.6L4.9 -33.6C4.6 -38 2.4 -42 0 -44Z", 0.4f);
        c.Hoop(Glaze(Cream), -31, 4.5f, 0.9f);
        c.Hoop(Glaze(Cream), -16, 4.5f, 0.9f);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120 + 60))
                c.Cut(Glaze(Cream), "M4 -20L9 -12.6L9 -9.6L4 -13.4Z", 0.9f, 0.3f);
        using var sign = c.At(0, -23.6f, 4.6f);                                                               // it comes down slowly
        c.Cut(Glaze(Cream), "M-3 0C-3 -4 3 -4 3 0L1.5 -0.8L0 0L-1.5 -0.8Z", 0.6f, 0.1f);
        foreach (var x in new[] { -2.6f, 0, 2.6f })
            c.Rod(Glaze(Cream), 0.2f, 0.2f, 0, new(x, 0, 0), new(0, 3.6f, 0));
    });

    /// <summary>As the brass captain on deck wears it.</summary>
    public static Sculpture Cap { get; } = new(c =>
    {
        c.Turned(Glaze(new(40, 62, 104)), "M0 0L7.6 0L7.6 -3.4L0 -3.4Z", 0.4f);
        c.Ball(Glaze(new(232, 226, 210)), new(0, -5, 0), new Vector3(9.4f, 3, 9));
        c.Ball(Dark, new(0, -0.2f, 6.4f), new Vector3(6.4f, 0.9f, 4.2f));
        c.Ball(Gold, new(0, -3, 7.8f), new Vector3(1.9f, 1.9f, 0.9f));
        c.Hoop(Gold, -0.9f, 7.6f, 0.5f);
    });
}
