using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>What stands and hangs in the inn, in true centimetres.</summary>
internal static class InnClay
{
    public static readonly Material
        Honey = new(new(196, 136, 78), Grain.Wood, 1.6f, 0.8f), Beam = new(new(112, 66, 50), Grain.Wood, 1.6f, 0.8f), Floor = new(new(168, 112, 74), Grain.Wood, 1.6f, 0.7f) { IsMatt = true },
        Cherry = new(new(164, 54, 52), Grain.Wood, 1.2f, 0.6f), Bottle = Glaze(new(44, 106, 82)), Iron = Material.Steel.Of(new(96, 104, 116)), Soot = new(new(78, 68, 74), Grain.Stone, 0.8f, 0.8f),
        Slate = new(new(52, 72, 70), Grain.Stone, 0.7f, 0.6f);

    /// <summary>Raspberry, blueberry, elderflower: red, blue, yellow.</summary>
    public static readonly SKColor[] Syrups = [new(222, 52, 66), new(58, 92, 214), new(250, 210, 74)];

    /// <summary>What comes of them, by the sum of 1, 2 and 4.</summary>
    public static readonly SKColor[] Mixes = [new(214, 226, 234), Syrups[0], Syrups[1], new(150, 74, 190), Syrups[2], new(242, 134, 44), new(74, 176, 84), new(126, 74, 44)];

    public const float WheelRadius = 236;

    private const int Lanterns = 16;

    private static readonly SKColor[] Papers = [new(255, 120, 70), new(255, 196, 96), new(240, 226, 196), new(255, 150, 60)];

    /// <summary>Six metres across, and a lantern below each spoke.</summary>
    /// <param name="turn">Of a spoke, in degrees: after 22.5 it looks as before.</param>
    public static Sculpture Wheel(float turn) => new(c =>
    {
        using var turned = c.At(0, 0, 0, turn + 11.25f);
        c.Hoop(Iron, 0, WheelRadius, 7);
        c.Hoop(Iron.Lit(0.14f), -8, WheelRadius + 4, 4);
        c.Hoop(Cherry, 0, WheelRadius - 16, 5);
        for (var i = 0; i < Lanterns; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Lanterns);
            c.Rod(Cherry, 4.6f, 3.6f, 0, new(sin * 24, 0, cos * 24), new(sin * (WheelRadius - 12), 0, cos * (WheelRadius - 12)));
            using (c.At(sin * WheelRadius, 6, cos * WheelRadius, i * 40))
            {
                c.Rod(Iron, 0.8f, 0.8f, 0, new(0, -4, 0), new(0, 10, 0));
                c.Put(Lantern(Papers[i * 3 % 4]));
            }
        }
    });

    /// <summary>Of folded paper, hung up by its top. 32 high.</summary>
    public static Sculpture Lantern(SKColor colour) => new(c =>
    {
        Material paper = new(colour, Grain.Paper, 1, 0.5f) { Glow = 0.62f };
        c.Turned(Dark, "M0 8L5 8L5 10L0 10Z", 0.3f);
        c.Turned(paper, "M0 10L5 10C14 13 16 19 16 24C16 30 12 36 5 38L0 38Z", 0.4f);
        foreach (var (y, radius) in new[] { (15f, 12.6f), (20, 15.4f), (25, 16.1f), (30, 14.7f) })
            c.Hoop(paper.Lit(-0.2f) with { Glow = 0.2f }, y, radius, 0.5f);
        c.Turned(Dark, "M0 38L5 38L5 40L0 40Z", 0.3f);
        c.Rod(Glaze(Red), 0.6f, 0.6f, 0, new(0, 40, 0), new(0, 48, 0));
    });

    /// <summary>The shaft that the wheel turns on, from the ceiling down to its hub.</summary>
    public static Sculpture Hub(bool isClean) => new(c =>
    {
        var metal = isClean ? Iron.Lit(0.2f) : Soot;
        c.Rod(metal, 10, 10, 0, new(0, -150, 0), new(0, -4, 0));
        c.Turned(metal, "M0 -18L24 -18L30 -12L30 22L34 26L34 34L24 42L0 42Z", 1.6f);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 10);
            c.Ball(isClean ? Brass : Soot.Lit(0.12f), new(sin * 31, 6, cos * 31), 3);
        }
        for (var i = 0; i < 14; i++)          // what it turns with
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            using (c.At(sin * 35, 30, cos * 35, i * 360 / 14f))
                c.Block(metal.Lit(0.06f), default, new(7, 9, 6), 1);
        }
        c.Turned(isClean ? Brass : Soot.Lit(0.1f), "M0 41L17 41L17 46L0 46Z", 0.8f);
    });

    public const float BarHigh = 104;

    /// <summary>220 wide. Three places for bottles; the yellow one is empty.</summary>
    public static Sculpture Bar { get; } = new(c =>
    {
        for (var i = 0; i < 12; i++)
            c.Block(Bottle.Lit(i % 2 * 0.07f) with { Grain = Grain.Wood }, new(i * 18 - 99, -BarHigh / 2, 0), new(17.6f, BarHigh - 6, 40), 2);
        c.Block(Honey.Lit(0.1f), new(0, -BarHigh, 4), new(232, 8, 60), 3.4f);
        c.Rod(Brass, 2.6f, 2.6f, 0, new(-108, -18, 34), new(108, -18, 34));
        foreach (var x in new[] { -100f, 0, 100 })
            c.Rod(Brass, 1.8f, 1.8f, 0, new(x, -18, 20), new(x, -18, 34));
    });

    /// <summary>Red and blue make violet, blue and yellow green, all three brown. 96 wide, hung up by its middle.</summary>
    public static Sculpture Blackboard { get; } = new(c =>
    {
        c.Block(Honey.Lit(-0.16f), new(0, 0, -1), new(100, 66, 4), 1.6f);
        c.Block(Slate, new(0, 0, 1.4f), new(92, 58, 2), 1);
        var chalk = new Material(new(236, 236, 224), Grain.Plaster, 1, 0.6f);
        foreach (var (row, mix) in new[] { 3, 6, 7 }.Index())
        {
            var y = row * 18 - 18f;
            int[] parts = [.. Enumerable.Range(0, 3).Where(syrup => (mix & 1 << syrup) != 0)];
            foreach (var (i, syrup) in parts.Index())
            {
                c.Ball(new(Syrups[syrup], Grain.Plaster, 1, 0.4f), new(i * 18 - 34, y, 2.6f), new Vector3(6.4f, 6.4f, 1.6f));
                if (i > 0)
                {
                    c.Rod(chalk, 0.6f, 0.6f, 0, new(i * 18 - 45, y, 2.6f), new(i * 18 - 41, y, 2.6f));
                    c.Rod(chalk, 0.6f, 0.6f, 0, new(i * 18 - 43, y - 2, 2.6f), new(i * 18 - 43, y + 2, 2.6f));
                }
            }
            c.Rod(chalk, 0.6f, 0.6f, 0, new(16, y - 1.4f, 2.6f), new(22, y - 1.4f, 2.6f));
            c.Rod(chalk, 0.6f, 0.6f, 0, new(16, y + 1.4f, 2.6f), new(22, y + 1.4f, 2.6f));
            c.Ball(new(Mixes[mix], Grain.Plaster, 1, 0.4f), new(34, y, 2.6f), new Vector3(8, 7.4f, 1.8f));
        }
    });

    /// <summary>An iron lever in its slot. Where a hand belongs it ends in a thread. 118 high.</summary>
    public static Sculpture Lever { get; } = new(c =>
    {
        c.Block(Iron.Lit(-0.1f), new(0, -6, 0), new(44, 12, 40), 2);
        c.Block(Iron, new(0, -24, 0), new(30, 36, 26), 3);
        c.Block(Dark, new(0, -42, 2), new(7, 4, 20), 1);
        using var lean = c.At(0, -34, 0, roll: -16);
        c.Rod(Iron.Lit(0.2f), 3.6f, 3, 0, new(0, 0, 0), new(0, -70, 0));
        for (var i = 0; i < 7; i++)
            c.Hoop(Iron.Lit(0.34f), -71 - i * 1.9f, 2.6f, 0.8f);
    });

    /// <summary>A pear of cherry wood with a ring of brass. 17 high.</summary>
    public static Sculpture Handle { get; } = new(c =>
    {
        c.Rod(Steel, 1, 1.1f, 0, default, new(0, -12, 0));
        c.Ball(Glaze(new(176, 46, 48)), new(0, -15, 0), 4.8f);
        c.Sign(White, "plain-arrow", new(0, -15, 4.7f), 4, 0.5f);
    });

    /// <summary>The same on its lever, seen in the coordinates of that.</summary>
    public static Sculpture HandleOnLever { get; } = new(c =>
    {
        using var lean = c.At(0, -34, 0, roll: -16);
        using (c.At(0, -70, 0, scale: 1.5f))
            c.Put(Handle);
    });

    /// <summary>Six little cabins on a map of the cable, behind glass. 74 wide, hung up by its middle.</summary>
    public static Sculpture Cabinet(bool isOpen) => new(c =>
    {
        c.Block(Cherry, new(0, 0, -4), new(78, 84, 14), 2.4f);
        c.Block(Slate, new(0, 0, 1), new(66, 72, 10), 1.4f, cut: true);
        using (c.At(0, 0, 1.6f, scale: 0.94f))
            CabinCabinet.HangCabins(c, cabin => cabin.Answer);
        if (!isOpen)
            c.Block(new(new(196, 220, 226), Grain.None, 1, 0, 1) { Clear = 0.8f }, new(0, 0, 5), new(66, 72, 1), 0.3f);
        c.Block(Brass, new(48, 4, -2), new(14, 30, 8), 1.6f);
        c.Block(Dark, new(48, 4, 2.2f), new(9, 2, 1), 0.2f);
        c.Ball(new(isOpen ? new SKColor(130, 255, 150) : new(255, 90, 70), Grain.None) { Glow = 0.8f }, new(48, -6, 3), 2.6f);
    });

    /// <summary>For two, with a candle in a bottle. 76 high.</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        using (c.At(0, -76, 0))
            c.Turned(Honey, "M0 0L56 0L57 3L55 5L0 5Z", 0.8f);
        c.Turned(Beam, "M0 -71L6 -71L5 -20L9 -8L26 -3L26 0L0 0Z", 1);
        using (c.At(-6, -76, -14, scale: 1.1f))
        {
            c.Put(PlatformFinds.Bottle(new(64, 120, 84), "flower-twirl"));
            c.Rod(White, 1.6f, 1.4f, 0, new(0, -26, 0), new(0, -36, 0));
            c.Ball(new(new(255, 214, 120), Grain.None) { Glow = 1 }, new(0, -39, 0), new Vector3(1.7f, 3, 1.7f));
        }
    });

    public static Sculpture Stool { get; } = new(c =>
    {
        c.Turned(Cherry, "M0 -47L23 -47L24 -44L0 -42Z", 1);
        foreach (var at in Circle(4, 17, 0))
            c.Rod(Beam, 2.6f, 2.2f, 0, at * 0.7f + new Vector3(0, -43, 0), at);
    });
}
