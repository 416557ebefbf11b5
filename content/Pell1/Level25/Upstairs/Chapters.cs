/*
 * Draws a round enamel medallion for one of seven pictures, each known by a number from 0 to 6.
 * That number is the index into Signs and Colours, while InTheBook holds the same numbers in story
 * order. Medallion looks up both tables and lays ground, sea, sign and rim on the clay it is
 * given.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>The seven pictures of Sela's book. On the winch somebody has set them in enamel.</summary>
internal static class Chapters
{
    public const int Boat = 0, Whale = 1, Island = 2, Lamp = 3, Storm = 4, Cave = 5, Gull = 6, Count = 7;

    /// <summary>As they follow each other. After the fourth lies her ribbon.</summary>
    public static readonly int[] InTheBook = [Boat, Storm, Whale, Island, Cave, Lamp, Gull];

    /// <summary>
    /// Stands in the order of the constants, not of the book: Storm is 4, so Signs[4] is the
    /// lightning. Colours must keep the same order.
    /// </summary>
    private static readonly string[] Signs = ["sailboat", "whale-tail", "island", "old-lantern", "lightning-storm", "cave-entrance", "seagull"];

    private static readonly (SKColor Sky, SKColor Sea, SKColor Sign)[] Colours =
    [
        (new(150, 206, 226), new(46, 104, 156), new(206, 60, 48)), (new(126, 190, 200), new(40, 88, 140), new(46, 62, 110)), (new(246, 206, 140), new(52, 138, 150), new(58, 112, 64)),
        (new(70, 62, 118), new(38, 42, 88), new(252, 206, 92)), (new(136, 134, 158), new(62, 74, 112), new(250, 216, 92)), (new(214, 158, 110), new(112, 74, 62), new(66, 42, 52)), (new(248, 214, 196), new(96, 158, 178), new(88, 60, 96)),
    ];

    /// <summary>Round, one centimetre to its rim, before its ground.</summary>
    public static void Medallion(Clay c, int chapter, float radius, Material rim)
    {
        var (sky, sea, sign) = Colours[chapter];
        // Everything below is in parts of the radius, so the rim at 0.97 grows with it.
        using var place = c.At(0, 0, 0, scale: radius);
        using (c.At(0, 0, 0, nod: 90))
            c.Turned(Glaze(sky), "M0 0L0.94 0L0.94 -0.1L0 -0.1Z", 0.02f);
        c.Cut(Glaze(sea), "M-0.85 0.3C-0.6 0.2 -0.5 0.38 -0.25 0.3C0 0.22 0.1 0.38 0.35 0.3C0.6 0.22 0.7 0.36 0.85 0.3C0.7 0.7 0.4 0.9 0 0.9C-0.4 0.9 -0.7 0.7 -0.85 0.3Z", 0.25f, 0.02f);
        c.Sign(Glaze(sign), Signs[chapter], new Vector3(0, -0.04f, 0.12f), 1.22f, 0.18f);
        c.Ring(rim, new(0, 0, 0.06f), 0.97f, 0.09f);
    }
}
