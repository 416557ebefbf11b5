using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Oriska's spare telephone, of clay. It stands upright, its glass towards the viewer.</summary>
internal static class Phones
{
    private static readonly Material Shell = Makings.Glaze(new(104, 88, 132)),
        White = Makings.Glaze(new(232, 236, 226)) with { Glow = 0.2f };

    public static Sculpture Asleep { get; } = new(c => Case(c, null));

    /// <summary>A bandaged knee on its glass, the same as on the one in the bag.</summary>
    public static Sculpture Awake { get; } = new(c =>
    {
        Case(c, new(92, 176, 160));
        c.Sign(White, "knee-bandage", new(0, -8, 1), 7.6f);
    });

    /// <param name="glass">Its light, if it is awake.</param>
    public static void Case(Clay c, SKColor? glass)
    {
        c.Block(Shell, new(0, -7.7f, 0), new(8, 15.4f, 1.5f), 0.7f);
        c.Block(glass is { } light ? Makings.Glaze(light) with { Glow = 0.3f } : Makings.Glaze(new(96, 108, 150)),
            new(0, -7.9f, 0.6f), new(6.8f, 12.4f, 0.7f), 0.3f);
        c.Ball(Makings.Glaze(new(126, 240, 150)) with { Glow = 0.6f }, new(2.4f, -14.8f, 0.8f), 0.3f);
        c.Bend(Makings.Cloth(OriskasTelephone.Ribbon), 0.5f, 0.5f, 0, new(3.4f, -1.4f, 0), new(6.6f, -1, 0.6f),
            new(7.4f, -5.4f, 0.4f), new(5.2f, -8, 0),
            new(5.4f, -3.4f, -0.6f), new(3.6f, -0.8f, 0));
    }

    /// <summary>What it asks: an eye, and four lines. The last one is lit.</summary>
    public static void EyeTest(Clay c)
    {
        c.Block(Makings.Glaze(new(28, 62, 76)) with { Glow = 0.1f }, new(0, -7.9f, 0.8f), new(6.6f, 12.2f, 0.6f), 0.3f);
        foreach (var side in new[] { -1, 1 })
            c.Bend(White, 0.2f, 0.2f, 0, new(-2.3f, -11.4f, 1.2f), new(0, -11.4f + side * 1.7f, 1.2f), new(2.3f, -11.4f, 1.2f));
        c.Ball(White, new(0, -11.4f, 1.2f), new Vector3(0.8f, 0.8f, 0.3f));
        for (var line = 0; line < 4; line++)
            c.Rod(line == 3 ? Makings.Glaze(new(255, 206, 96)) with { Glow = 0.7f } : Makings.Glaze(new(110, 180, 180)),
                0.3f, 0.3f, 0,
                new(-1 - line * 0.5f, -8.4f + line * 1.7f, 1.2f), new(1 + line * 0.5f, -8.4f + line * 1.7f, 1.2f));
    }
}
