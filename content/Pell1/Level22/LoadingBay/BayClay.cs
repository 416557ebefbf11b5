using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>What stands in the loading bay, in true centimetres.</summary>
internal static class BayClay
{
    public static readonly Material
        Wall = new(new(120, 130, 146), Grain.Plaster, 1.2f, 0.8f) { IsMatt = true }, Dado = new(new(70, 96, 122), Grain.Plaster, 1.2f, 0.8f) { IsMatt = true }, Floor = new(new(112, 116, 130), Grain.Stone, 1.4f, 0.7f) { IsMatt = true },
        Chalk = new(new(214, 220, 230), Grain.Plaster, 1, 0.5f), Slate = new(new(74, 96, 136), Grain.Metal, 1, 0.6f, 0.3f), Tongue = new(new(206, 104, 112), Grain.Leather, 1, 0.6f, 0.25f),
        Pine = new(new(206, 168, 116), Grain.Wood, 1.4f, 0.8f), Straw = new(new(236, 204, 128), Grain.Wood, 1, 0.9f), Soup = Glaze(new(232, 134, 48)), Porcelain = Glaze(new(230, 228, 222)),
        Rubber = new(new(66, 70, 96), Grain.Leather, 1, 0.5f, 0.3f), Red = Glaze(new(206, 56, 50)), RedGlow = new(new(255, 96, 74), Grain.None) { Glow = 0.8f };

    public const float Table = 74, Belt = 52;

    /// <summary>What the seats of the four stools look like, from the door on, and how many thirds the bowl before each is still full.</summary>
    public static readonly (string Shape, int Thirds)[] Stools =
        [(Round, 3), ("M-15 -15L15 -15L15 15L-15 15Z", 0), (Cog(5, 9, 19, 0.06f), 2), ("M8 -17C-20 -18 -20 18 8 17C-6 10 -6 -10 8 -17Z", 1)];

    private const string Round = "M-16 0C-16 -21.4 16 -21.4 16 0C16 21.4 -16 21.4 -16 0Z";

    public static Sculpture Stool(int which) => new(c =>
    {
        foreach (var at in Circle(3, 13, 0))
            c.Rod(Slate, 2, 2, 0, at * 0.7f + new Vector3(0, -43, 0), at);
        using (c.At(0, -45, 0, 0, -90))
            c.Cut(StoolPaint[which], Stools[which].Shape, 6, 1.6f);
    });

    public static readonly Material[] StoolPaint = [Glaze(new(226, 176, 74)), Glaze(new(96, 160, 176)), Glaze(new(214, 108, 84)), Glaze(new(150, 134, 200))];

    /// <summary>A guard's bowl. Two blue rings inside show how hungry he was.</summary>
    public static void Bowl(Clay c, Vector3 at, int thirds, float scale = 1)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: scale);
        c.Turned(Porcelain, "M0 0L5 0L6 -1L12 -7L13 -10L0 -10Z", 0.4f);
        c.Turned(Porcelain.Lit(-0.1f), "M0 -1.6L4.4 -1.6L11 -7L12 -12L0 -12Z", 0.3f, cut: true);
        c.Hoop(Glaze(new(64, 102, 176)), -4, 7.5f, 0.42f);
        c.Hoop(Glaze(new(64, 102, 176)), -6.6f, 10.6f, 0.42f);
        c.Hoop(Glaze(new(64, 102, 176)), -10, 12.5f, 0.5f);
        if (thirds > 0)
            c.Turned(Soup, thirds switch { 1 => "M0 -1L6 -3.4L6.9 -4.2L0 -4.2Z", 2 => "M0 -1L8 -4L10 -6.8L0 -6.8Z", _ => "M0 -1L10 -6L12 -9.3L0 -9.3Z" }, 0.2f);
    }

    public static Sculpture GuardsTable { get; } = new(c =>
    {
        c.Block(Chalk.Lit(-0.1f), new(0, -Table + 2, 0), new(104, 4, 74), 2);
        foreach (var (x, z) in new[] { (-44f, -29f), (44, -29), (-44, 29), (44, 29) })
            c.Rod(Slate, 3, 3, 0, new(x, -Table + 3, z), new(x, 0, z));
        for (var i = 0; i < 4; i++)
            Bowl(c, new(i % 2 * 48 - 24, -Table, i / 2 * 30 - 15), Stools[i].Thirds, 0.9f);
        using (c.At(0, -Table, 0))
            c.Turned(Glaze(new(70, 108, 168)), "M0 0L7 0L8 -15L0 -15Z", 0.6f);
        c.Rod(Steel, 0.8f, 0.8f, 0, new(2, -Table - 8, 0), new(8, -Table - 28, 4));
    });

    private static readonly Material Lip = new(new(150, 74, 92), Grain.Leather, 1, 0.5f, 0.25f);

    /// <summary>The mouth of the house: two lamps for eyes, strips for teeth, and a belt that hangs out like a tongue. Its foot is on the floor, before the wall.</summary>
    public static Sculpture Mouth { get; } = new(c =>
    {
        c.Cut(Lip, "M-96 0L-96 -110C-90 -142 90 -142 96 -110L96 0Z", 16, 4);
        using (c.At(0, 0, 7))
            c.Cut(new(new(24, 30, 60), Grain.None), "M-82 -6L-82 -104C-78 -128 78 -128 82 -104L82 -6Z", 8, 1);
        for (var i = 0; i < 11; i++)
        {
            var (x, bottom) = (-72 + i * 14.4f, -80);
            var high = 43 - x * x * 0.002f;                                                // up to the lip, which is an arch
            c.Block(Chalk.Of(new(190, 214, 232)) with { Gloss = 0.4f }, new(x, bottom - high / 2, 16), new(13.4f, high, 2), 1);
        }
        foreach (var side in AnimalParts.Sides)        // two round lamps, switched off, that look at the crate
        {
            c.Ball(Lip, new(side * 46, -139, 4), new Vector3(15, 15, 10));
            c.Ball(Chalk, new(side * 46, -138, 10), new Vector3(11.6f, 11.6f, 7));
            c.Ball(Dark, new(side * 46 + 3, -135.4f, 15.6f), new Vector3(5, 5.4f, 2.4f));
        }
        for (var i = 0; i < 25; i++)        // it hangs out, and licks the floor
        {
            var (z, y) = (10 + i * 7.4f, -Belt * MathF.Cos(i / 24f * MathF.PI / 2));
            c.Ball(Tongue, new(0, y + 2, z), new Vector3(62 - (i > 17 ? (i - 17) * (i - 17) * 0.9f : 0), 7.6f, 15), i == 0 ? 0 : 5);
        }
        c.Bend(Tongue.Lit(-0.3f), 1.8f, 1.4f, 0, [.. Enumerable.Range(0, 8).Select(i => new Vector3(0, -Belt * MathF.Cos(i / 8f * MathF.PI / 2) - 5.6f, 12 + i * 22))]);
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Slate, 4, 4, 0, new(side * 72, -Belt - 8, 8), new(side * 72, -Belt - 2, 70), new(side * 72, -22, 140));
            c.Rod(Slate, 3, 3, 0, new(side * 72, -Belt - 2, 70), new(side * 72, 0, 70));
        }
    });

    /// <summary>For Station 48. Nailed down, eleven times.</summary>
    public static Sculpture Crate { get; } = new(c =>
    {
        c.Block(Pine.Lit(-0.34f), new(0, -28, 0), new(86, 52, 56), 1);
        for (var i = 0; i < 4; i++)
        {
            c.Block(Pine.Lit(i * 3 % 4 * 0.05f - 0.06f), new(0, -8.5f - i * 16, 29), new(90, 15.2f, 4), 1);
            foreach (var side in AnimalParts.Sides)
                c.Block(Pine.Lit(i * 3 % 4 * 0.05f - 0.1f), new(side * 45, -8.5f - i * 16, 0), new(4, 15.2f, 60), 1);
        }
        foreach (var side in AnimalParts.Sides)
            c.Block(Pine.Lit(-0.12f), new(side * 38, -32, 32), new(11, 64, 4), 1);
        for (var i = 0; i < 40; i++)        // and what is in it
        {
            var (x, z) = ((i * 0.618f % 1 - 0.5f) * 74, (i * 0.367f % 1 - 0.5f) * 46);
            c.Bend(Straw.Lit(i % 4 * 0.05f - 0.1f), 1, 0.7f, 0, new(x - 6, -54, z), new(x, -59 - i % 3, z), new(x + 6, -54, z + 3));
        }
        using (c.At(0, -53, 4, scale: 1.3f))
            c.Put(SmallBowl.Full);
        c.Raise(Dark, "48", new(6, -26, 31.6f), 26, 1);
        c.Block(Paper, new(-16, -48, 31.6f), new(20, 13, 1), 0.3f);
        for (var i = 0; i < 3; i++)
            c.Block(Dark, new(-17 + i * 0.6f, -51 + i * 3, 32.2f), new(13 - i * 2, 0.9f, 0.4f), 0.1f);
    });

    public static Sculpture CrateLid { get; } = new(c =>
    {
        for (var i = 0; i < 5; i++)
            c.Block(Pine.Lit(i * 3 % 4 * 0.05f + 0.04f), new(0, -66, i * 12.8f - 25.6f), new(96, 4, 12.2f), 1);
        for (var i = 0; i < 6; i++)
            c.Ball(Steel, new(i * 17 - 42.5f, -68, 26), new Vector3(1.4f, 0.7f, 1.4f));
    });

    /// <summary>A column with a slit. It blinks politely.</summary>
    public static Sculpture Reader { get; } = new(c =>
    {
        c.Block(Slate, new(0, -3, 0), new(30, 6, 26), 2);
        c.Rod(Slate, 5, 5, 0, new(0, -4, 0), new(0, -96, 0));
        c.Block(Red, new(0, -114, 2), new(34, 46, 18), 6);
        c.Block(Dark, new(0, -104, 11), new(24, 3.4f, 2), 0.8f);
        c.Ball(RedGlow, new(0, -123, 10), new Vector3(6, 6, 4));
    });

    private const float ShutterWide = 152, ShutterHigh = 226;

    public static Sculpture ShutterFrame { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Slate.Lit(0.08f), new(side * (ShutterWide / 2 + 6), -ShutterHigh / 2, 4), new(13, ShutterHigh + 4, 18), 2);
        c.Block(Slate.Lit(0.14f), new(0, -ShutterHigh - 12, 10), new(ShutterWide + 30, 30, 34), 8);
    });

    public static Sculpture ShutterSlats { get; } = new(c =>
    {
        for (var i = 0; i < 15; i++)
            c.Block(Chalk.Lit(i % 2 * 0.05f - 0.3f), new(0, -8 - i * 15, 2), new(ShutterWide, 14.4f, 6), 3);
        for (var i = 0; i < 9; i++)
            c.Block(i % 2 == 0 ? Glaze(new(236, 180, 70)) : Dark, new(i * 17 - 68, -3, 6), new(17, 9, 5), 0.6f);
    });

    /// <summary>What is behind it: the yard, stars, and a lit window.</summary>
    public static Sculpture YardOutside { get; } = new(c =>
    {
        c.Block(new(new(26, 40, 86), Grain.None) { Glow = 0.3f }, new(0, -113, -12), new(152, 226, 4), 0.4f);
        for (var i = 0; i < 11; i++)
            c.Ball(new(new(226, 236, 255), Grain.None) { Glow = 0.6f }, new(i * 41 % 140 - 70, -222 + i * 23 % 60, -9), 0.9f);
        c.Block(new(new(84, 74, 96), Grain.Stone), new(0, -74, -10), new(152, 148, 4), 0.4f);
        c.Block(new(new(255, 200, 108), Grain.None) { Glow = 0.7f }, new(-26, -104, -7), new(46, 34, 2), 1);
        c.Rod(Slate, 1.4f, 1.4f, 0, new(-26, -121, -5), new(-26, -87, -5));            // a window: somebody washes up
        c.Rod(Slate, 1.4f, 1.4f, 0, new(-49, -109, -5), new(-3, -109, -5));
        c.Block(Slate, new(-26, -86, -4), new(52, 4, 6), 1);
        foreach (var radius in new[] { 8f, 13, 18 })
            c.Ring(Red, new(42, -94, -5), radius, 2.6f);
        c.Block(new(new(150, 116, 92), Grain.Stone, 1, 0.5f, 0.4f), new(0, -4, -8), new(152, 12, 10), 1);
    });

    /// <summary>Where thirty helmets hang while thirty guards eat.</summary>
    public static Sculpture Hooks { get; } = new(c =>
    {
        c.Block(Pine.Lit(-0.2f), new(0, 0, 0), new(120, 9, 4), 1);
        for (var i = 0; i < 4; i++)
        {
            c.Rod(Steel, 1, 1, 0, new(i * 30 - 45, 0, 2), new(i * 30 - 45, 2, 9));
            if (i == 2)
                continue;
            c.Ball(Slate.Lit(0.16f), new(i * 30 - 45, 8, 9), new Vector3(12, 11, 8));
            c.Block(Slate, new(i * 30 - 45, 17, 10), new(27, 3, 18), 1.4f);
        }
    });
}
