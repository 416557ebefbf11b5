/*
 * Keeps one map of the harbour and shows it in two ways: Model builds it as a relief in clay, and
 * Pencil draws the start of a route over it. Both take their positions from Ways, so they match
 * where they share its coordinates. The houses on the land don't: Model spaces them with figures
 * of its own, which have to follow any change to the spacing of the map.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The ways through the harbour, from the open sea to Quay 9. Currents lead one way only.</summary>
internal static class HarbourChart
{
    /// <summary>Where the steamer starts, and where she wants to go.</summary>
    public const char OpenSea = 's', Quay = 'q';

    /// <summary>
    /// Seven columns by six rows, counted in rows from the top left, so a place has the number row
    /// * 7 + column: 28 begins the fifth row, at 180, 620. A plain stroke joins both ways, an arrow
    /// only the way it points.
    /// </summary>
    public static WayMap Ways { get; } = new(new(180, 100), across: 150, down: 130, """
        s   o - o   o   o   o - o
        |   |   |   |   |   |   |
        o   o < o - o - o - o - o
        |   |       |           |
        o   o < o - o - o - o - o
        |   |   |   ^           |
        o   o   o   o - o - o > o
        |   |   |   |       |   |
        o - o < o - o < o - o   o
        |       |   |   |
        o < o - o   o   o - o - q
        """);

    /// <summary>How the way begins.</summary>
    private static readonly int[] PencilWay = [0, 7, 14, 21, 28, 29, 22, 15, 8, 1];

    /// <summary>The harbour as a model on a wall: channels between warm stone, small houses, and foam where a current runs.</summary>
    public static void Model(Clay c, Elevation plan, SKRect place)
    {
        c.Reach = 7;
        var (water, stone, foam) = (Glaze(new(52, 126, 208)), new Material(new(244, 198, 126), Grain.Stone, 1, 0.3f), Glaze(new(246, 250, 250)) with { IsMatt = true });
        plan.Slab(c, water, place, -2, 1, 0.2f);
        plan.Slab(c, stone, place, 0, 3.4f, 0.8f);
        plan.Channels(c, stone.Lit(-0.34f), Ways, 52, 0.8f);
        var ways = Ways.Ways.ToHashSet();
        foreach (var at in Ways.Places)
            plan.Disc(c, Glaze(new(150, 208, 240)), at.X, at.Y, 17, 0, 1.9f, 0.4f);
        // A channel open both ways is in the set twice. From < To keeps one of the two, so it gets
        // its ripples once.
        foreach (var (i, (from, to)) in ways.Where(way => way.From < way.To && ways.Contains((way.To, way.From))).Index())          // ripples
        {
            // The middle of the channel, moved by up to 6 across and 5 down so that the ripples
            // don't look stamped: i = 3 moves them by 2 and -1.
            var (x, y) = ((Ways.Places[from].X + Ways.Places[to].X) / 2 + i * 7 % 13 - 6, (Ways.Places[from].Y + Ways.Places[to].Y) / 2 + i * 5 % 11 - 5);
            foreach (var (aside, down) in new[] { (-7f, -7f), (6, 6) })
                plan.Bend(c, water.Lit(0.26f), 1.8f, (x + aside - 12, y + down, 1), (x + aside - 4, y + down - 4, 1.1f), (x + aside + 4, y + down + 1, 1.1f), (x + aside + 12, y + down - 3, 1));
        }
        foreach (var (from, to) in ways.Where(way => !ways.Contains((way.To, way.From))))
        {
            var (here, there) = (Ways.Places[from], Ways.Places[to]);
            // The chevrons have their tips at positive x, so this roll turns them the way the
            // water runs: a current straight to the left gives 180 degrees.
            using var current = plan.From(c, (here.X + there.X) / 2, (here.Y + there.Y) / 2, 1.2f, roll: MathF.Atan2(there.Y - here.Y, there.X - here.X) * 180 / MathF.PI);
            foreach (var x in new[] { -3f, 0, 3 })
                c.Bend(foam, 0.44f, 0.44f, 0, new(x - 1, -1.7f, 0), new(x + 0.8f, 0, 0.3f), new(x - 1, 1.7f, 0));
        }
        for (var row = 0; row < 5; row++)
            for (var column = 0; column < 6; column++)
                using (plan.From(c, 255 + column * 150, 167 + row * 130, 3.2f))
                    Ashore(c, row * 7 + column * 5);
        foreach (var (x, y, number) in new[] { (96f, 180f, 3), (96, 330, 1), (96, 790, 6), (1166, 140, 9), (1166, 290, 5), (1166, 440, 3), (1166, 580, 10) })
            using (plan.From(c, x, y, 3.2f))
                Ashore(c, number);
        c.Put(QuayThings.Lighthouse(hasLens: true), -53.2f, 25, 5, scale: 0.42f);
    }

    /// <summary>What stands between the channels.</summary>
    private static void Ashore(Clay c, int number)
    {
        // The look follows from number by remainders, so it must not be negative. 5 is no multiple
        // of 3 and becomes a house, 7 wide and 3.4 high, turned by 25 % 9 - 4 = 3 degrees.
        SKColor[] walls = [Cream, new(250, 204, 120), new(236, 150, 120), new(170, 214, 200)], roofs = [Red, new(66, 110, 160), new(196, 96, 60)];
        if (number % 3 == 0)
        {
            foreach (var (x, y, size) in new[] { (-2f, 0.8f, 1.9f), (1.6f, -0.6f, 2.2f), (3.4f, 1.8f, 1.4f) })
                c.Ball(Glaze(Moss.Lit(size * 0.06f - 0.04f)) with { Gloss = 0.1f }, new(x, y, 0.6f), new Vector3(size, size, 1.6f));
            return;
        }
        var (wall, roof) = (Glaze(walls[number % 4]), Glaze(roofs[number % 3]));
        var (wide, high) = (number % 5) switch { 0 => (7f, 3.4f), 1 => (4.4f, 5), 2 => (5.6f, 3.6f), 3 => (3.8f, 4), _ => (5, 3.2f) };
        using var turned = c.At(0, 0.4f, 0, roll: number * 5 % 9 - 4);
        c.Block(wall, new(0, 2.6f - high / 2, 0.6f), new(wide, high, 2.4f), 0.3f);
        using (c.At(0, 2.8f - high, 0.8f, scale: wide / 5))
            c.Cut(roof, number % 5 == 1 ? "M-3.4 0L0 -3.6L3.4 0Z" : "M-3.4 0L-1.8 -2.2L1.8 -2.2L3.4 0Z", 3.2f, 0.3f);
        if (number % 5 is 0 or 2)
            c.Block(roof.Lit(-0.3f), new(wide * 0.24f, 1.2f - high, 1.2f), new(0.9f, 2.4f, 1.4f), 0.2f);
        for (var x = -wide / 2 + 1.3f; x < wide / 2 - 0.6f; x += 1.9f)
            c.Block(new(new(255, 214, 120), Grain.None) { Glow = 0.5f }, new(x, 1.2f, 1.8f), new(0.9f, 1.3f, 0.3f), 0.1f);
    }

    /// <summary>The beginning of the way, as somebody once drew it.</summary>
    public static void Pencil(Painter p)
    {
        using var line = Paths.Make(b =>
        {
            b.MoveTo(Ways.Places[PencilWay[0]]);
            // Each point leans off its place by at most 3 across and 2 down, like a line drawn by
            // hand: 29 moves by 3 and 2.
            foreach (var node in PencilWay[1..])
                b.LineTo(Ways.Places[node].X + node % 3 * 3 - 3, Ways.Places[node].Y + node % 2 * 4 - 2);
        });
        p.Line(line, new SKColor(250, 240, 214).Fade(0.9f), 7);
    }
}
