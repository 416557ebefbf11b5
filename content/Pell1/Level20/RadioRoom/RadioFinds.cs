/*
 * Models the small things of the radio room, each as a Sculpture whose recipe shapes a Clay by
 * code. The four gloves share Hand, which builds the whole glove and then runs a callback in the
 * palm, so torn, roughened, glued and mended differ only there. The two tags share Tag in the same
 * way, with the picture, the ink, the knots and the pecks passed in. Up is negative y: standing
 * things begin at 0 and reach into minus, while the tags hang from 0 into plus.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What is found in the radio room, and what Velmira has had in her pockets all the time.</summary>
internal static class RadioFinds
{
    private static readonly Material Rubber = new(new(226, 172, 52), Grain.None, 1, 0, 0.35f), Silk = Cloth(new(70, 62, 104)), Rib = Makings.Steel.Lit(0.2f);

    /// <summary>Yellow, for somebody with large hands. Its cuff stands on the ground. 33 high.</summary>
    public static Sculpture TornGlove { get; } = new(c => Hand(c, Hole));

    public static Sculpture Glove { get; } = new(c => Hand(c, palm =>
    {
        // Hole isn't called for the mended glove; this disc covers the place instead. Its radius
        // of 4.2 just reaches past the corners of Hole's triangle, the farthest being (2.4, 3.4)
        // at 4.16 from the middle. Whoever enlarges the tear must enlarge the disc too, or the two
        // no longer look like one glove.
        palm.Ball(Rubber.Lit(0.26f), default, new Vector3(4.2f, 4.2f, 0.9f));
        palm.Ring(Rubber.Lit(-0.2f), new(0, 0, 0.5f), 3.4f, 0.24f);
    }));

    /// <summary>Its edge holds glue now.</summary>
    public static Sculpture RoughGlove { get; } = new(c => Hand(c, palm =>
    {
        Scratches(palm);
        Hole(palm);
    }));

    public static Sculpture StickyGlove { get; } = new(c => Hand(c, palm =>
    {
        Scratches(palm);
        Hole(palm);
        // Nine drops, 40 degrees apart, on an oval of 3.5 by 3.9. That oval runs inside the band
        // that Scratches covers, from 2.8 by 3.2 out to 4.8 by 5.2, so the glue lies on roughened
        // rubber.
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            palm.Ball(new(new(232, 230, 224), Grain.None, 1, 0, 1), new(sin * 3.5f, cos * 3.9f, 0.3f), new Vector3(1.2f, 1, 0.6f));
        }
    }));

    private static void Scratches(Clay c)
    {
        // Each scratch follows one ray outwards and ends 0.5 further back, since the palm curves
        // away there. For i = 0 it goes from (0, 3.2) to (0, 5.2), straight towards the cuff.
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            c.Rod(Rubber.Lit(0.4f), 0.22f, 0.14f, 0, new(sin * 2.8f, cos * 3.2f, 0.2f), new(sin * 4.8f, cos * 5.2f, -0.3f));
        }
    }

    /// <summary>Torn on a corner of something.</summary>
    private static void Hole(Clay c)
    {
        c.Cut(Makings.Dark, "M-3.2 -2.6L3.4 -2.2L2.4 3.4Z", 1.4f, 0.1f);
        // The flap is drawn in a frame of its own, shifted and tilted; the braces end that frame,
        // so whatever a callback adds after Hole is again measured from the middle of the palm.
        using (c.At(-1.6f, 1.6f, 0.7f, 0, 10))                // the corner that hangs out
            c.Cut(Rubber.Lit(0.2f), "M-1.8 -4L3.8 1.6L-2.4 2.6Z", 0.5f, 0.2f);
    }

    /// <param name="inPalm">Works from the middle of the palm.</param>
    private static void Hand(Clay c, Action<Clay> inPalm)
    {
        c.Garment(Rubber, 0.3f, 0, (new(0, -13, 0), 5.2f, 2.5f), (new(0, -6, 0), 5.6f, 2.8f), (new(0, -0.4f, 0), 7, 3.4f));
        c.Ball(Rubber, new(0, -17, 0), new Vector3(6.6f, 7, 2.7f), join: 2);
        // The heights are positive here and negated below, because up is minus. Factors 0.94 at
        // the root and 1.28 at the tip spread the fingers: the one at -5 goes from x -4.7 to x
        // -6.4. The roots at y -21 are sunk in the ball of the palm, which reaches up to -24, so
        // no gap opens.
        foreach (var (x, high) in new[] { (-5f, 29.4f), (-1.7f, 32.4f), (1.8f, 31.8f), (5, 28) })
            c.Rod(Rubber, 1.9f, 1.6f, 0.8f, new(x * 0.94f, -21, 0), new(x * 1.28f, -high, 0.5f));
        c.Rod(Rubber, 2.2f, 1.8f, 1.6f, new(4.4f, -14, 0.5f), new(9, -18, 1.2f), new(11.4f, -22.4f, 1.6f));
        foreach (var y in new[] { -1.6f, -3.6f })
            c.Garment(Rubber.Lit(0.16f), 0, 0, (new(0, y, 0), 6.8f, 3.3f), (new(0, y + 0.9f, 0), 7, 3.4f));
        // Moves the origin to the front of the palm for inPalm, which gets the same Clay. The
        // frame lasts until Hand returns, so parts of the glove itself have to be added above this
        // line.
        using var palm = c.At(0, -16.6f, 2.6f);
        inPalm(c);
    }

    /// <summary>For whatever has a hole, above all for bicycles. Its foil begins to come off. It lies, 16 wide.</summary>
    public static Sculpture Patch { get; } = new(c =>
    {
        Material foil = new(new(222, 226, 228), Grain.Metal, 0.6f, 0.5f, 0.5f), rubber = new(new(66, 62, 74), Grain.Leather, 1, 0.5f, 0.1f);
        // Laid flat by the nod, so the patch is drawn as if upright and its z becomes height:
        // foil, orange rim, rubber and picture are stacked by growing z.
        using var lying = c.At(0, -0.2f, 0, nod: -90);
        // The slanted edge from (8, 2) to (3, 7) is where the foil's corner is missing. The next
        // cut starts with the same two points, so the loose corner stays joined to the sheet only
        // if both paths change together.
        c.Cut(foil, "M-8 -7L8 -7L8 2L3 7L-8 7Z", 0.3f, 0.1f);
        c.Cut(foil.Lit(-0.2f), "M8 2L3 7L2.6 1.6Z", 2.4f, 0.2f);
        c.Ball(Makings.Glaze(new(240, 128, 46)), new(-0.6f, -0.4f, 0.2f), new Vector3(6.4f, 6, 0.5f));
        c.Ball(rubber, new(-0.6f, -0.4f, 0.4f), new Vector3(5.4f, 5, 0.8f));
        c.Sign(Makings.Glaze(new(240, 128, 46)), "dutch-bike", new(-0.6f, -0.4f, 1.1f), 7.4f, 0.4f);
    });

    /// <summary>Nobody has opened it for years, and it takes that personally. 78 high.</summary>
    public static Sculpture Umbrella { get; } = new(c =>
    {
        c.Rod(Rib, 0.6f, 0.3f, 0, new(0, -12, 0), new(0, 0, 0));
        c.Garment(Silk, 1.4f, 0, (new(0, -58, 0), 2.4f, 2.4f), (new(0, -50, 0), 4.6f, 4.6f), (new(0, -30, 0), 3.5f, 3.5f), (new(0, -8, 0), 1.1f, 1.1f));
        c.Garment(Silk.Lit(0.3f), 0, 0, (new(0, -45, 0), 4.7f, 4.7f), (new(0, -42.4f, 0), 4.5f, 4.5f));
        Crook(c, new(0, -56, 0), -1);
    });

    /// <summary>It stands on its crook and listens. 92 wide.</summary>
    public static Sculpture Aerial { get; } = new(c =>
    {
        c.Rod(Rib, 0.9f, 0.9f, 0, new(0, 0, 0), new(0, -58, 0));
        c.Turned(Silk, "M0 -60L4 -60C22 -58 38 -48 46 -36L44 -36C36 -46 22 -55 0 -57Z", 0.4f);
        // The half step puts the ribs at 22.5, 67.5 degrees and so on, so that none lies exactly
        // on the x or z axis. They end at 45, just within the silk's rim of 46, where the brass
        // balls sit.
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            c.Bend(Rib, 0.5f, 0.4f, 0, new(0, -60.6f, 0), new(sin * 22, -56, cos * 22), new(sin * 45, -36, cos * 45));
            c.Ball(Brass, new(sin * 46, -35.4f, cos * 46), 1.2f);
        }
        c.Rod(Rib, 0.7f, 0.4f, 0, new(0, -58, 0), new(0, -70, 0));
        c.Ball(Brass, new(0, -71, 0), 1.6f);
    });

    /// <summary>
    /// The sign of up chooses the way the handle goes: -1 lifts it. From -56 the Umbrella's crook
    /// climbs to -76 and comes back down to -70, 10 to the side.
    /// </summary>
    private static void Crook(Clay c, Vector3 from, int up) =>
        c.Bend(new(new(176, 84, 52), Grain.Wood, 0.5f, 0.5f, 0.3f), 1.1f, 1.2f, 0, from, from + new Vector3(0, up * 14, 0), from + new Vector3(3, up * 20, 0), from + new Vector3(8, up * 20, 0), from + new Vector3(10, up * 14, 0));

    /// <summary>A violet ribbon, and a lamp that blinks green. It stands upright, 15 high.</summary>
    public static Sculpture Telephone { get; } = new(c =>
    {
        c.Block(Glaze(new(104, 88, 132)), new(0, -7.7f, 0), new(8, 15.4f, 1.6f), 0.7f);
        c.Block(Glaze(new(112, 196, 176)) with { Glow = 0.25f }, new(0, -7.9f, 0.6f), new(6.8f, 12.4f, 0.8f), 0.3f);
        c.Ball(Glaze(new(126, 255, 150)) with { Glow = 0.9f }, new(2.4f, -14.7f, 0.9f), 0.5f);
        c.Bend(Cloth(OriskasTelephone.Ribbon), 0.6f, 0.6f, 0, new(3.4f, -1.4f, 0), new(6.6f, -1, 0.6f), new(7.4f, -5.4f, 0.4f), new(5.2f, -8, 0), new(5.4f, -3.4f, -0.6f), new(3.6f, -0.8f, 0));
    });

    /// <summary>Somebody knotted its string eight times: one for each arm. It hangs from 0. 36 long.</summary>
    public static Sculpture OctopusTag { get; } = new(c =>
    {
        Tag(c, "octopus", new(190, 78, 48), knots: 8);
    });

    /// <summary>Somebody has pecked at it, politely.</summary>
    public static Sculpture BirdTag { get; } = new(c =>
    {
        Tag(c, "hummingbird", new(206, 66, 58), knots: 1, pecks: 4);
        c.Feather(Glaze(new(236, 98, 84)), new(1.4f, 14, 1), new(9, 7, 1.6f), new(0, 0, 1), 1.7f);
    });

    /// <summary>Cardboard on a string.</summary>
    private static void Tag(Clay c, string sign, SkiaSharp.SKColor ink, int knots, int pecks = 0)
    {
        const float eye = 17;
        var thread = Cloth(new(196, 90, 84));
        c.Bend(thread, 0.45f, 0.45f, 0, new(0, 0, 0), new(-1.2f, 5, 0.3f), new(0.8f, 10, 0.2f), new(0, eye, 0.4f));
        // The knots are 1.75 apart from 2 downwards and sway a little with the sine. The eighth
        // comes to 14.25, still above the end of the thread at 17.
        for (var i = 0; i < knots; i++)
            c.Ball(thread.Lit(0.1f), new(MathF.Sin(i * 2.4f) * 0.7f, 2 + i * 1.75f, 0.3f), new Vector3(1.2f, 0.8f, 1.1f));
        // The 15.4 here and the -15.4 of the ring below cancel out, which puts the ring exactly at
        // the thread's end.
        using (c.At(0, eye + 15.4f, 0))
        {
            Material card = new(new(232, 196, 138), Grain.Paper, 1, 0.9f);
            c.Cut(card, "M-7 0L7 0L7 -14L3.6 -18L-3.6 -18L-7 -14Z", 0.9f, 0.5f);
            // Bites along the card's lower edge, from its right corner inwards. The minus binds
            // before the %, so -i % 2 gives 0, -1, 0, -1, and each second bite sits 1.4 higher.
            for (var i = 0; i < pecks; i++)
                c.Ball(card, new(7.4f - i * 2, -i % 2 * 1.4f, 0), new Vector3(1.6f, 1.6f, 3), cut: true);
            c.Ring(thread.Lit(0.1f), new(0, -15.4f, 0.5f), 1.3f, 0.4f);
            c.Sign(new(ink, Grain.None), sign, new(0, -6.8f, 0.4f), 10, 0.5f);
        }
    }
}
