using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What stands in Father's room. Whatever he needed he has made himself, out of what they left him.</summary>
internal static class TowerClay
{
    /// <summary>From the middle of the window to its frame.</summary>
    public const float Window = 104;

    public static readonly Material
        Wood = new(new(150, 98, 64), Grain.Wood, 1, 1), Leather = new(new(126, 74, 52), Grain.Wood, 1, 0.8f), Oil = new(new(206, 150, 92), Grain.Wood, 1, 0.7f),
        Night = new(new(52, 52, 92), Grain.Wood, 1, 0.6f), Straw = new(new(238, 206, 140), Grain.Wood, 1, 0.8f), Wax = Glaze(new(232, 214, 178)), Flame = new(new(255, 214, 130), Grain.None) { Glow = 1 }, Charcoal = new(new(52, 42, 48), Grain.Stone, 1, 0.6f);

    /// <summary>A clock without hands. What hangs from its twelve is a lamp, so it is always noon.</summary>
    public static Sculpture WindowFrame { get; } = new(c =>
    {
        c.Ring(Wood.Lit(-0.1f), new(0, 0, 0), Window + 7, 8);
        c.Ring(Brass, new(0, 0, 5), Window + 1, 2.4f);
        for (var hour = 0; hour < 12; hour++)
            using (c.At(0, 0, 2, roll: hour * 30))
                c.Block(Brass.Lit(0.06f), new(0, -Window + (hour % 3 == 0 ? 9 : 6), 0), new(hour % 3 == 0 ? 4.4f : 2.8f, hour % 3 == 0 ? 17 : 11, 2.6f), 0.8f);
    });

    /// <summary>A signal lamp. It looks out, so that one sees only its back. Its hook is at 0.</summary>
    public static Sculpture SignalLamp { get; } = new(c =>
    {
        c.Rod(Brass.Lit(-0.1f), 1.5f, 1.5f, 0, new(0, 0, 0), new(0, 66, 0));
        c.Ball(Brass, new(0, 66, 0), 3.4f);
        using var drum = c.At(0, 84, 0, 34, -8);
        using (c.At(0, 0, 0, 0, -90))
        {
            c.Turned(Glaze(new(52, 92, 108)), "M0 -12L15 -12L17.4 -9L17.4 8L14 14L0 14Z", 1);
            c.Turned(Brass, "M0 -10L18.4 -10L18.4 -13.6L0 -13.6Z", 0.6f);
        }
        c.Bend(Brass, 1.3f, 1.3f, 0, new(-18, 0, -2), new(-20, -12, -1), new(0, -20, 0), new(20, -12, -1), new(18, 0, -2));
    });

    /// <summary>Its cord, with a swallow to hold on to. Its upper end is at 0.</summary>
    public static Sculpture Cord { get; } = new(c =>
    {
        c.Rod(Cloth(new(206, 176, 130)), 0.7f, 0.7f, 0, new(0, 0, 0), new(0, 60, 0));
        c.Ball(Brass, new(0, 60.6f, 0), 1.5f);
        using var bird = c.At(0, 67, 0, 0, 0, 38, 0.2f);
        c.Cut(Brass.Lit(0.16f) with { Glow = 0.14f }, Engraving.SwallowOutline, 10, 2);
    });

    /// <summary>Half as high as the window: the guards needn't see what he sees.</summary>
    public static Sculpture Curtain { get; } = new(c =>
    {
        Rod(c, 120);
        c.Rod(Brass, 1.3f, 1.3f, 0, new(116, 0, 0), new(116, 2, -14));
        Hangs(c, -108, 108, 30, 0.6f);
    });

    /// <summary>Pushed to the left, and its rod with it: nothing crosses the view, nor a head before it.</summary>
    public static Sculpture CurtainAside { get; } = new(c =>
    {
        Rod(c, -86);
        Hangs(c, -114, -92, 7, 0.3f);
    });

    /// <summary>It slides into itself, as a telescope does.</summary>
    private static void Rod(Clay c, float until)
    {
        c.Rod(Brass.Lit(-0.2f), 0.9f, 0.9f, 0, new(-120, 0, 0), new(until, 0, 0));
        c.Ball(Brass, new(-121, 0, 0), 3);
        c.Ball(Brass, new(until + 1, 0, 0), 3);
        c.Rod(Brass, 1.3f, 1.3f, 0, new(-116, 0, 0), new(-116, 2, -14));
    }

    private static void Hangs(Clay c, float from, float until, int folds, float sway)
    {
        Material wool = new(new(78, 86, 146), Grain.Cloth, 1.2f);
        for (var i = 0; i <= folds; i++)
        {
            var x = from + (until - from) * i / folds;
            c.Rod(wool, 4, 4.8f, i == 0 ? 0 : 3, new(x, 5, i % 2 * 3.4f), new(x + MathF.Sin(i * 1.7f) * sway, 52, i % 2 * 4), new(x - MathF.Sin(i * 2.3f) * sway * 2, 102 + MathF.Sin(i * 1.1f), i % 2 * 4.6f));
            if (i % 3 == 0)
                c.Ring(Brass, new(x, 0, 0), 3, 0.7f);
        }
    }

    /// <summary>Home from memory, in charcoal: range, window, table, and four cups on their hooks. For those he had chalk.</summary>
    public static Sculpture Drawing { get; } = new(c =>
    {
        c.Block(new(new(226, 202, 158), Grain.Paper, 1, 0.6f), new(0, 0, 0), new(92, 66, 1), 0.3f);
        foreach (var (x, y) in new[] { (-43f, -30f), (43, -30), (-43, 30), (43, 30) })
            c.Ball(Brass, new(x, y, 1), 1.3f);
        void Line(float thick, params (float X, float Y)[] way) => c.Rod(Charcoal, thick, thick * 0.8f, 0, [.. way.Select(at => new Vector3(at.X, at.Y, 0.6f))]);
        Line(0.8f, (-40, 14), (40, 13));                                                                    // the table
        Line(0.7f, (-30, 14), (-32, 29));
        Line(0.7f, (30, 13), (32, 29));
        Line(0.6f, (-37, -4), (-37, 11), (-19, 11), (-19, -4), (-37, -4));                                   // the range, and its pipe
        Line(0.5f, (-33, 2), (-23, 2), (-23, 8), (-33, 8), (-33, 2));
        Line(0.6f, (-24, -5), (-24, -29));
        Line(0.6f, (21, -4), (21, 9), (37, 9), (37, -4), (21, -4));                                          // a window, from inside
        Line(0.5f, (29, -4), (29, 9));
        Line(0.5f, (21, 2), (37, 2));
        foreach (var (x, y, size) in new[] { (-8f, 0f, 3.4f), (7, 4.4f, 2.7f) })                            // two who wait at it: curls, and a bun
        {
            c.Ring(Charcoal, new(x, y, 0.6f), size, 0.5f);
            Line(0.55f, (x - size * 1.4f, 13.4f), (x - size, y + size + 1.4f), (x + size, y + size + 1.4f), (x + size * 1.4f, 13.4f));
        }
        for (var curl = 0; curl < 6; curl++)
            c.Ring(Charcoal, new(-8 - MathF.Cos(curl * 0.63f) * 4.2f, -MathF.Sin(curl * 0.63f) * 4.2f, 0.6f), 1, 0.36f);
        c.Ring(Charcoal, new(7, 0.4f, 0.6f), 1.2f, 0.45f);
        Line(0.9f, (-23, -24), (43, -25));                                                                  // the board with the hooks
        foreach (var (hook, cup) in new[] { Cup.Blue, Cup.Amber, Cup.Red, Cup.HisOwn }.Index())
            using (c.At(-14 + hook * 16.4f, -22, 1, scale: 0.66f))
            {
                c.Rod(Charcoal, 0.6f, 0.6f, 0, new(0, -3, 0), new(0, 1.4f, 0));
                Cups.Drawn(c, cup);
            }
    });

    /// <summary>One small window for each evening, in yellow chalk. Two are empty.</summary>
    public static Sculpture Evenings { get; } = new(c =>
    {
        Material chalk = new(new(255, 204, 92), Grain.Stone) { Glow = 0.22f }, white = new(new(206, 190, 168), Grain.Stone);
        for (var evening = 0; evening < 55; evening++)
        {
            var (x, y) = (evening % 11 * 7.4f - 37, evening / 11 * 8.4f - 17);
            if (evening is 33 or 34)
                foreach (var (from, to) in new[] { ((-2.3f, -2.6f), (2.3f, -2.6f)), ((2.3f, -2.6f), (2.3f, 2.6f)), ((2.3f, 2.6f), (-2.3f, 2.6f)), ((-2.3f, 2.6f), (-2.3f, -2.6f)) })
                    c.Rod(white, 0.45f, 0.45f, 0, new(x + from.Item1, y + from.Item2, 0), new(x + to.Item1, y + to.Item2, 0));
            else
                c.Block(chalk.Lit(evening * 7 % 5 * 0.03f - 0.06f), new(x, y, 0), new(4.8f, 5.4f, 1), 0.4f);
        }
    });

    /// <summary>A low cupboard with one broad drawer, and four hooks on it.</summary>
    public static Sculpture Drawer { get; } = new(c =>
    {
        c.Block(Wood, new(0, -34, 0), new(112, 60, 40), 1.6f);
        c.Block(Oil.Lit(-0.1f), new(0, -66, 1), new(120, 5, 46), 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Wood.Lit(-0.2f), new(side * 50, -2.4f, 12), new(10, 5, 12), 1);
        c.Block(Oil, new(0, -42, 20.4f), new(102, 38, 3), 1.4f);
        c.Block(Wood.Lit(0.06f), new(0, -12, 20.4f), new(102, 15, 3), 1.2f);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Brass, new(side * 24, -12, 23), 2.2f);
    });

    /// <summary>What hangs on it as long as nobody has solved it.</summary>
    public static Sculpture CupsOnIt { get; } = new(c =>
    {
        foreach (var (hook, cup) in new[] { Cup.Green, Cup.Red, Cup.White, Cup.Blue }.Index())
            using (c.At(hook * 23 - 34.5f, -54, 28, scale: 1.2f))
            {
                c.Rod(Brass, 0.9f, 0.9f, 0, new(0, -1, -5), new(0, 1.6f, -1.4f), new(0, 1.6f, 2), new(0, -1, 2.6f));
                Cups.Hung(c, cup);
            }
    });

    /// <summary>Half open, and empty but for shavings.</summary>
    public static Sculpture DrawerOpen { get; } = new(c =>
    {
        c.Block(Night.Lit(-0.4f), new(0, -42, 20.6f), new(102, 38, 4), 0.6f);
        c.Block(Oil, new(0, -40, 40), new(102, 38, 3), 1.4f);
        foreach (var side in AnimalParts.Sides)
            c.Block(Oil.Lit(-0.2f), new(side * 48, -38, 30), new(3, 30, 20), 0.6f);
        for (var hook = 0; hook < 4; hook++)
            c.Rod(Brass, 0.9f, 0.9f, 0, new(hook * 23 - 34.5f, -49, 41), new(hook * 23 - 34.5f, -49, 45), new(hook * 23 - 34.5f, -46, 46));
    });

    /// <summary>Five wires over its front, and a bird on each of four bars.</summary>
    public static Sculpture Chest { get; } = new(c =>
    {
        Material green = new(new(74, 112, 104), Grain.Wood, 1, 0.8f);
        for (var i = 0; i < 3; i++)
            c.Block(green.Lit(i % 2 * 0.05f), new(0, -8 - i * 14, 0), new(118, 13.4f, 44), 1.2f);
        c.Block(green.Lit(0.1f), new(0, -47, 0), new(122, 8, 48), 3);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Brass.Lit(-0.1f), new(side * 51, -24, 22.4f), new(6, 44, 2), 0.6f);
            c.Bend(Cloth(new(206, 176, 130)), 1.3f, 1.3f, 0, new(side * 60, -32, -8), new(side * 66, -24, 0), new(side * 60, -32, 8));
        }
        BirdsOnWires.Stave(c, new(0, -24, 23), 0.66f, [BirdsOnWires.Found, BirdsOnWires.Found, BirdsOnWires.Found, BirdsOnWires.Found]);
    });

    /// <summary>With its lid up.</summary>
    public static Sculpture ChestOpen { get; } = new(c =>
    {
        Material green = new(new(74, 112, 104), Grain.Wood, 1, 0.8f);
        c.Block(Night.Lit(-0.4f), new(0, -51, 0), new(112, 2, 40), 0.6f);
        c.Block(green.Lit(0.1f), new(0, -74, -25), new(122, 46, 8), 3);
        c.Block(Night.Lit(-0.3f), new(0, -24, 29), new(94, 36, 3), 0.6f);            // its front has slid down, birds and all
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass.Lit(-0.1f), new(side * 51, -74, -20.6f), new(6, 40, 1), 0.4f);
    });

    /// <summary>A house telephone that he took apart. Its cords have had a hard night.</summary>
    public static Sculpture Switchboard { get; } = new(c =>
    {
        c.Block(Wood.Lit(-0.14f), new(0, 0, 0), new(66, 74, 12), 1.6f);
        c.Block(new(new(64, 78, 96), Grain.Metal, 1, 0.4f), new(0, 0, 5.4f), new(57, 64, 3), 1);
        foreach (var (i, colour) in Cords.Colours.Index())
        {
            var y = i * 14 - 21f;
            c.Ball(Glaze(colour) with { Glow = 0.3f }, new(-22, y, 8), 3);
            c.Ring(Brass, new(22, y, 7.4f), 3, 0.9f);
            var to = Cords.SocketOf(i) * 14 - 21f;
            c.Bend(Cloth(new(176, 170, 172)), 0.9f, 0.9f, 0, new(-19, y, 8), new(-8, y + (i % 2 * 22 - 11), 11 + i), new(6, to - (i % 2 * 18 - 9), 10 + i), new(20, to, 8));
        }
        c.Ball(Brass, new(0, -39, 3), 4);
        foreach (var side in AnimalParts.Sides)
            c.Ball(Brass, new(side * 8, -44, 3), new Vector3(6, 5, 4));
    });

    /// <summary>He has taken out what it had to hide.</summary>
    public static Sculpture SwitchboardOpen { get; } = new(c =>
    {
        c.Block(Night.Lit(-0.3f), new(0, 0, 10), new(57, 64, 12), 1);
        using (c.At(28.5f, 0, 14, -70))
            c.Block(new(new(64, 78, 96), Grain.Metal, 1, 0.4f), new(28, 0, 0), new(57, 64, 2), 1);
    });

    /// <summary>A bench, a candle, and seven that have burnt down. He kept them in a row.</summary>
    public static Sculpture Bench { get; } = new(c =>
    {
        c.Block(Oil, new(0, -78, 0), new(122, 5, 48), 1.2f);
        foreach (var x in new[] { -54f, 54 })
            foreach (var z in new[] { -18f, 18 })
                c.Rod(Wood, 3.6f, 3, 0, new(x, -76, z), new(x, 0, z));
        c.Block(Wood, new(0, -16, 0), new(108, 3, 36), 0.8f);
        for (var i = 0; i < 7; i++)
        {
            using var stub = c.At(-26 + i * 11.4f, -80.5f, -12 + i % 2 * 2);
            c.Turned(Wax.Lit(i % 3 * 0.04f - 0.08f), FormattableString.Invariant($"M0 0L4.6 0L3.4 -1.2L2.6 {-3 - i * 5 % 4}L0 {-3.4f - i * 5 % 4}Z"), 0.5f);
            c.Rod(Charcoal, 0.4f, 0.3f, 0, new(0, -3 - i * 5 % 4, 0), new(0.5f, -5.6f - i * 5 % 4, 0));
        }
        using (c.At(28, -80.5f, 11, -30))
            c.Put(Finds.Spectacles);
        using (c.At(0, -17.5f, 2, 20))
            c.Put(Finds.Books);
        using (c.At(34, -17.5f, 0, -16))
            c.Put(Finds.Toolbox);
    });

    /// <summary>The only light he has.</summary>
    public static Sculpture Candle { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L9 0L10 -2L9 -2.4L3 -2L3 -6L0 -6Z", 0.4f);
        c.Ring(Brass, new(11, -3, 0), 3, 0.8f);
        c.Rod(Wax, 2.8f, 2.7f, 0, new(0, -4, 0), new(0, -22, 0));
        c.Bend(Wax, 0.9f, 1.2f, 0.6f, new(2.6f, -21, 0.6f), new(3, -16, 1), new(2.8f, -13, 1));
        c.Rod(Charcoal, 0.4f, 0.3f, 0, new(0, -22, 0), new(0, -25, 0));
        c.Turned(Flame, "M0 -23.6C3.4 -25 2.8 -30 0 -35.4L0 -35.4Z", 0.2f);
    });

    /// <summary>The heavy door. He built its lock himself, and they never asked what for.</summary>
    public static Sculpture HeavyDoor { get; } = new(c =>
    {
        c.Block(Night, new(0, -104, -4), new(108, 214, 10), 2);
        for (var i = 0; i < 4; i++)
            c.Block(Leather.Lit(i % 2 * 0.07f - 0.02f), new(i * 22 - 33, -101, 2), new(21.4f, 200, 8), 1);
        foreach (var y in new[] { -182f, -26 })
            c.Block(Steel.Lit(-0.3f), new(-4, y, 6.6f), new(84, 9, 2), 1);
        c.Ring(Steel.Lit(-0.1f), new(32, -74, 8.4f), 6, 1.4f);
    });

    /// <summary>Twelve boxes, and in the upper right one the night.</summary>
    public static Sculpture SwallowsFrame { get; } = new(c =>
    {
        c.Block(ClayPlates.Gold, new(0, 0, 0), new(72, 56, 4), 1.4f);
        c.Block(Glaze(new(104, 126, 200)) with { Gloss = 0.2f }, new(0, 0, 1), new(66, 50, 4), 0.6f);
        for (var i = 0; i < SwallowsBoard.Start.Length; i++)
        {
            var (x, y) = (i % 4 * 16 - 24f, i / 4 * 16 - 16f);
            if (SwallowsBoard.Start[i] != '.')
            {
                c.Block(Oil.Lit(i % 2 * 0.06f), new(x, y, 3.4f), new(14.6f, 14.6f, 4), 1.2f);
                c.Ball(Straw, new(x, y, 5.4f), new Vector3(5.2f, 5.2f, 0.4f));
                c.Ring(Oil.Lit(-0.2f), new(x, y, 5.5f), 5.1f, 0.6f);
            }
            if (SwallowsBoard.Start[i] == 'S')
                using (c.At(x, y, 6, 0, 0, 38, 0.09f))
                    c.Cut(Glaze(new(46, 60, 132)), Engraving.SwallowOutline, 12, 2);
        }
        c.Block(new(new(110, 140, 220), Grain.None) { Glow = 0.3f }, new(24, -16, 3), new(13, 13, 1), 0.5f);
    });

    /// <summary>It hangs on a thread, folded from a sheet of music.</summary>
    public static Sculpture PaperSwallow { get; } = new(c =>
    {
        Material sheet = new(new(240, 228, 200), Grain.Paper, 1, 0.5f);
        c.Cut(sheet, "M0 -14L3.4 -6L22 -12L9 3L4 6L7 20L0 10L-7 20L-4 6L-9 3L-22 -12L-3.4 -6Z", 1.4f, 0.3f);
        c.Rod(sheet.Lit(-0.2f), 0.4f, 0.4f, 0, new(0, -12, 1), new(0, 9, 1));
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Rod(Charcoal, 0.22f, 0.22f, 0, new(side * 5, -4.6f + i * 1.9f, 0.8f), new(side * (18 - i * 2.6f), -9 + i * 2.6f, 0.8f));
    });
}
