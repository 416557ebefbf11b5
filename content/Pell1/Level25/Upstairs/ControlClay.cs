/*
 * Models the furniture of a control room as Sculptures: a desk in three parts with a toy town on
 * its board, and the chair, lever, hatch, door and small things around it. Up is negative y, and
 * larger z comes nearer to the viewer. Windows is the one source for the town: Houses, Lights,
 * Kitchen and TownAwake read it, so they agree on place and number. At moves the clay to one part
 * of the desk and has to be disposed before the next. Kitchen and TownAwake hold only what lies
 * over Desk, and so need the same placing.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A bridge like that of a ship, for a house that never sails. Its desk has waited seven years for one thumb.</summary>
internal static class ControlClay
{
    public static readonly Material
        Ink = new(new(52, 58, 100), Grain.Metal, 1, 0.4f, 0.25f), Slat = new(new(122, 132, 160), Grain.Metal, 1, 0.5f, 0.3f), Wood = new(new(150, 96, 66), Grain.Wood, 1, 0.8f), Velvet = new(new(66, 118, 104), Grain.Leather, 1, 0.5f, 0.2f),
        Amber = new(new(255, 150, 52), Grain.None) { Glow = 0.8f }, Gold = new(new(255, 196, 92), Grain.None) { Glow = 1 }, Asleep = new(new(104, 178, 190), Grain.None) { Glow = 0.26f }, Red = Glaze(new(206, 54, 46));

    public const float DeskHigh = 88, DeskDeep = 56, Half = 142, Wing = 146, Bend = 27, BoardHigh = 66;

    /// <summary>Works at a part of the desk: -1 is its left wing, 0 its middle. x runs along it, and 0 is its top.</summary>
    private static Clay.Restore At(Clay c, int part) => part == 0 ? c.At(0, -DeskHigh, 0) : c.At(part * Half, -DeskHigh, 0, -part * Bend);

    public static Sculpture Desk { get; } = new(c =>
    {
        for (var part = -1; part <= 1; part++)
            using (At(c, part))
            {
                // A wing is 154 wide around 69, so it runs from -8 to 146: the 8 before the hinge
                // reach into the middle part and overlap it at the joint.
                var (x, wide) = part == 0 ? (0f, Half * 2) : (part * (Wing / 2 - 4), Wing + 8);
                c.Block(Wood.Lit(0.1f), new(x, 3, 0), new(wide, 7, DeskDeep), 2.4f);
                c.Block(Ink.Lit(0.04f), new(x, DeskHigh / 2 + 3, -4), new(wide - 8, DeskHigh - 6, DeskDeep - 16), 1.4f);
                for (var panel = 0; panel < 3; panel++)
                {
                    var at = new Vector3(x + (panel - 1) * wide / 3.1f, DeskHigh / 2 + 2, DeskDeep / 2 - 11);
                    c.Block(Ink.Lit(0.16f), at, new(wide / 3.6f, DeskHigh - 26, 2.6f), 1.4f);
                    c.Block(Wood.Lit(0.04f), at + new Vector3(0, 0, 1), new(wide / 3.6f - 10, DeskHigh - 37, 2.6f), 1.6f);
                    c.Ball(Brass, at + new Vector3(wide / 9 - 4, -12, 3), 2.4f);
                }
                c.Rod(Brass, 1.7f, 1.7f, 0, new(x - wide / 2 + 4, 4, DeskDeep / 2 + 2), new(x + wide / 2 - 4, 4, DeskDeep / 2 + 2));
                c.Block(Ink.Lit(-0.12f), new(x, -BoardHigh / 2, -DeskDeep / 2 + 3), new(wide - 2, BoardHigh, 6), 2);
                foreach (var y in new[] { -29f, -1 })        // a street for each row of houses
                    c.Block(Wood.Lit(0.04f), new(x, y, -DeskDeep / 2 + 9), new(wide - 5, 9, 9), 1.4f);
                c.Rod(Brass.Lit(-0.1f), 1.6f, 1.6f, 0, new(x - wide / 2 + 3, -BoardHigh, -DeskDeep / 2 + 4), new(x + wide / 2 - 3, -BoardHigh, -DeskDeep / 2 + 4));
            }
        Houses(c);
        Lighthouse(c, isAwake: false);
        using (At(c, 0))
            FingerPlate(c, isAwake: false);
    });

    /// <summary>The board by night: forty-eight windows, and each is a lamp of the house.</summary>
    private static IEnumerable<(int Part, float X, float Y, int Number)> Windows()
    {
        // Numbers run on through the parts: 0 to 9 on the left wing, 10 to 37 in the middle, 38 to
        // 47 on the right. Kitchen picks its window by this number, so another count of columns on
        // the left moves it.
        var number = 0;
        // The heights come from remainders of the number, not from chance, so each call gives the
        // same town. Number 14 is in the middle part, upper row, column 4: x = (4 - 6.5) * 19.4 +
        // 3 = -45.5, and y = -41 - 3 * 1.6 = -45.8.
        foreach (var (part, columns, between) in new[] { (-1, 5, 27f), (0, 14, 19.4f), (1, 5, 27) })
            for (var row = 0; row < 2; row++)
                for (var i = 0; i < columns; i++, number++)
                    yield return (part, part * (Wing / 2 - 2) + (i - (columns - 1) / 2f) * between + (row == 0 ? 3 : -4), row == 0 ? -41 - number * 7 % 5 * 1.6f : -13 - number * 5 % 4 * 1.7f, number);
    }

    /// <summary>Where they shine, from the foot of the desk.</summary>
    public static IEnumerable<Vector3> Lights => Windows().Select(window =>
    {
        // Does by hand the turn that At gives the clay, since these points are used outside the
        // clay; change both together. For a window at x 71 on the right wing the angle is -27
        // degrees, which brings x to about 213 and z from -18 to about 16: the wings come forward.
        var (sin, cos) = MathF.SinCos(-window.Part * Bend * MathF.PI / 180);
        var z = -DeskDeep / 2 + 10;
        return new Vector3(window.Part * Half + window.X * cos + z * sin, window.Y + 5 - DeskHigh, z * cos - window.X * sin);
    });

    /// <summary>So much larger than a matchbox.</summary>
    private const float House = 1.3f;

    private static void Houses(Clay c)
    {
        foreach (var (part, x, y, number) in Windows())
            using (At(c, part))
            using (c.At(x, y + 2, -DeskDeep / 2 + 7, scale: House))
            {
                var house = Ink.Lit(number * 3 % 5 * 0.05f + 0.02f) with { IsMatt = true };
                c.Block(house, new(0, 4, 0), new(13, 18, 3), 0.6f);
                c.Cut(Glaze(new(92, 66, 108)).Lit(number * 7 % 4 * 0.1f - 0.2f), "M-8.4 -4L0 -12L8.4 -4Z", 4, 0.5f);
                // Drawn at the scale of House, this pane is 7.8 by 9.6 and ends about 10 before
                // -DeskDeep / 2. TownAwake and Kitchen cover it with fixed sizes, so a new House
                // needs new numbers there.
                c.Block(Amber, new(0, 2.6f, 1.6f), new(6, 7.4f, 1.4f), 1);
            }
    }

    /// <summary>In the middle of the town stands the one lamp that nobody ever switched on.</summary>
    private static void Lighthouse(Clay c, bool isAwake)
    {
        using var place = c.At(0, -DeskHigh, -DeskDeep / 2 + 10);
        // Awake, only the lamp is made, a little larger than the sleeping one so that it hides it;
        // the tower is already in Desk.
        if (!isAwake)
        {
            c.Turned(Glaze(new(226, 222, 216)), "M0 -3L8 -3L5 -62L0 -62Z", 0.6f);
            // Each band is slightly wider than the tower at its height: at -14 the tower measures
            // 7.44 and the band 7.6. Invariant keeps the decimal point, which the path needs under
            // every culture.
            foreach (var (low, high, wide, top) in new[] { (-14f, -26f, 7.6f, 7f), (-38, -50, 6.5f, 5.9f) })
                c.Turned(Red, FormattableString.Invariant($"M0 {low}L{wide} {low}L{top} {high}L0 {high}Z"), 0.4f);
            c.Turned(Brass, "M0 -62L8 -62L8 -64.6L0 -64.6Z", 0.4f);
            c.Turned(Red, "M0 -76L7.4 -76L1 -84L0 -84Z", 0.5f);
        }
        c.Ball(isAwake ? Gold : Glaze(new(96, 98, 128)), new(0, -70, 0), isAwake ? new Vector3(5.4f, 6.6f, 5.4f) : new(5, 6, 5));
    }

    /// <summary>Glass that reads fingers. Its outline of a thumb lies very low, where a child of ten reaches it.</summary>
    public static void FingerPlate(Clay c, bool isAwake)
    {
        // Counts from the middle of the desk's top, where Desk and TownAwake put the clay first.
        using var plate = c.At(0, -11.6f, 6, nod: -34);
        if (!isAwake)
        {
            c.Block(Brass, new(0, 0, -3), new(52, 34, 6), 2.4f);
            c.Block(Ink.Lit(-0.3f), new(0, 0, 0), new(46, 28, 2), 1.4f);
        }
        c.Block(isAwake ? Gold with { Glow = 0.7f } : Asleep, new(0, 0, 0.8f), new(42, 24, 1.4f), 1.2f);
        using var thumb = c.At(0, 3, 1.6f);
        // Four open arches, one in the other. The nine angles run from -2.4 to 2.4 radians with 0
        // at the top, so about 85 degrees stay open at the foot; the half-axes grow from 1.2 by
        // 1.8 to 5.7 by 7.5.
        for (var ring = 0; ring < 4; ring++)
            c.Rod(isAwake ? Red : Ink.Lit(-0.2f), 0.5f, 0.5f, 0, [.. Enumerable.Range(0, 9).Select(i => MathF.SinCos((i - 4) * 0.6f)).Select(at => new Vector3(at.Sin * (1.2f + ring * 1.5f), 1 - at.Cos * (1.8f + ring * 1.9f), 0))]);
    }

    /// <summary>Mum's window.</summary>
    public static Sculpture Kitchen { get; } = new(c =>
    {
        // Number 14, in the upper row of the middle part. The pane is larger and ends further
        // forward than the gold one of TownAwake, so it still shows when both lie over the desk.
        var (part, x, y, _) = Windows().ElementAt(14);
        using (At(c, part))
            c.Block(new(new(255, 240, 190), Grain.None) { Glow = 1 }, new(x, y + 5.4f, -DeskDeep / 2 + 9.8f), new(10.4f, 12.2f, 2), 1.2f);
    });

    /// <summary>"Good morning, Sela": all lamps of the town turn gold, and its lighthouse shines.</summary>
    public static Sculpture TownAwake { get; } = new(c =>
    {
        foreach (var (part, x, y, _) in Windows())
            using (At(c, part))
                c.Block(Gold, new(x, y + 5.4f, -DeskDeep / 2 + 9.6f), new(9.1f, 10.9f, 1.6f), 1.2f);
        Lighthouse(c, isAwake: true);
        using (At(c, 0))
            FingerPlate(c, isAwake: true);
    });

    /// <summary>Who sits in it sees the board, the window, and no door.</summary>
    public static Sculpture Chair { get; } = new(c =>
    {
        c.Turned(Brass, "M0 0L28 0L27 -3L5 -7L4 -50L0 -50Z", 1);
        c.Block(Velvet, new(0, -55, 0), new(54, 12, 50), 5);
        c.Block(Velvet.Lit(-0.06f), new(0, -106, 25), new(54, 92, 11), 7);
        c.Block(Wood, new(0, -106, 31), new(46, 80, 4), 5);
        // Three by three nails: i % 3 is the column and i / 3, a whole number, the row. They sit
        // on the chair's back, which is turned to the viewer.
        for (var i = 0; i < 9; i++)
            c.Ball(Brass, new(i % 3 * 14 - 14, -84 - i / 3 * 20, 33), 1.5f);
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Wood, 3.2f, 3.2f, 0, new(side * 29, -56, 24), new(side * 31, -78, 14), new(side * 31, -79, -16));
            c.Rod(Wood, 2.4f, 2.4f, 0, new(side * 30, -78, -14), new(side * 28, -58, -14));
        }
    });

    /// <summary>As tall as a child, with a sun to hold on to.</summary>
    public static Sculpture Lever(bool isDown) => new(c =>
    {
        c.Block(Ink.Lit(0.14f), new(0, -16, 0), new(44, 32, 56), 4);
        c.Block(Brass, new(0, -32.6f, 0), new(30, 3, 46), 1.4f);
        c.Block(Dark, new(0, -34, 0), new(7, 2, 38), 0.8f);
        // The sun hangs in the arm's own space and leans with it. Its own nod takes most of that
        // back: 58 - 50 leaves 8 degrees when pulled, -10 + 8 leaves -2 when up, so its face stays
        // to the front.
        using var arm = c.At(0, -28, isDown ? 8 : -6, nod: isDown ? 58 : -10);
        c.Rod(Steel.Lit(0.2f), 3.3f, 2.8f, 0, new(0, 0, 0), new(0, -76, 0));
        using var sun = c.At(0, -92, 0, nod: isDown ? -50 : 8);
        for (var ray = 0; ray < 12; ray++)
            using (c.At(0, 0, 0, roll: ray * 30))
                c.Cut(Glaze(new(246, 158, 52)), ray % 2 == 0 ? "M-4 -14L0 -25L4 -14Z" : "M-3.4 -14L0 -21L3.4 -14Z", 3, 0.6f);
        c.Ball(Glaze(new(255, 204, 72)), default, new Vector3(15.6f, 15.6f, 5));
        foreach (var side in AnimalParts.Sides)
        {
            c.Bend(Dark, 0.7f, 0.7f, 0, new(side * 8 - 2.4f, -2, 4.6f), new(side * 8, isDown ? -4 : 0, 4.8f), new(side * 8 + 2.4f, -2, 4.6f));      // asleep, until it is pulled
            c.Ball(Glaze(new(242, 128, 84)), new(side * 9, 4, 3.8f), new Vector3(2.4f, 1.8f, 0.8f));
        }
        c.Bend(Dark, 0.7f, 0.7f, 0, new(-4, 5, 4.8f), new(0, 7.6f, 4.8f), new(4, 5, 4.8f));
    });

    /// <summary>Where the cable car ends. Through it comes what nobody has ordered.</summary>
    public static Sculpture Hatch { get; } = new(c =>
    {
        c.Block(Red, new(0, -35, 18), new(106, 86, 40), 5);
        // Takes the hollow out of the red block: it begins at z 8 and leaves 10 behind it and 9 at
        // either side. The wooden back ends at 8.5 and so just covers the red at the bottom of the
        // hollow.
        c.Block(Red, new(0, -35, 30), new(88, 66, 44), 3, cut: true);
        c.Block(new Material(new(176, 112, 70), Grain.Wood) { Glow = 0.1f }, new(0, -35, 7), new(88, 66, 3), 1);
        for (var i = 0; i < 3; i++)
            c.Rod(Wood.Lit(0.2f), 0.5f, 0.5f, 0, new(i * 22 - 22, -67, 8.6f), new(i * 22 - 22, -3, 8.6f));
        c.Block(Wood.Lit(0.2f), new(0, 1, 26), new(108, 6, 50), 1.6f);
        c.Block(Brass, new(0, -85, 30), new(36, 17, 12), 2);
        c.Raise(Dark, "48", new(0, -80, 36), 14, 1.2f);
        for (var i = 0; i < 6; i++)
            c.Ball(i % 2 == 0 ? Amber : new Material(new(240, 96, 64), Grain.None) { Glow = 0.5f }, new(i * 17 - 42.5f, -72, 38.4f), 2.9f);
    });

    /// <summary>To the cliff.</summary>
    public static Sculpture Door(bool isOpen) => new(c =>
    {
        c.Block(Brass.Lit(-0.2f), new(0, -104, -1), new(116, 212, 10), 5);
        c.Block(isOpen ? new Material(new(255, 232, 200), Grain.None) { Glow = 0.8f } : Ink.Lit(0.2f), new(0, -101, 3), new(98, 200, 8), 3);
        if (isOpen)
        {
            // The leaf hangs from its edge: the clay goes to the hinge at x 49 first and turns
            // there, and Leaf then sets its middle 46 further along.
            using var leaf = c.At(49, 0, 6, -72);
            Leaf(c, 46);
            return;
        }
        using (c.At(0, 0, 4))
            Leaf(c, 0);
    });

    private static void Leaf(Clay c, float x)
    {
        c.Block(Slat, new(x, -101, 2), new(90, 194, 6), 4);
        c.Ring(Brass, new(x, -146, 6), 22, 3);
        c.Ball(new(new(130, 150, 196), Grain.None) { Glow = 0.12f }, new(x, -146, 5), new Vector3(20, 20, 2));
        c.Ring(Brass, new(x, -84, 11), 13, 2);
        // Each rod crosses the whole wheel, so three of them 60 degrees apart make six spokes.
        for (var i = 0; i < 3; i++)
            using (c.At(x, -84, 11, roll: i * 60))
                c.Rod(Brass, 1.4f, 1.4f, 0, new(0, -13, 0), new(0, 13, 0));
    }

    /// <summary>He likes to be asked by hand.</summary>
    public static Sculpture OctopusCard { get; } = new(c =>
    {
        c.Block(UpstairsFinds.Sheet, new(0, 0, 0), new(60, 72, 1), 0.5f);
        c.Sign(Glaze(new(190, 84, 62)), "octopus", new(0, -12, 0.6f), 42, 1.4f);
        c.Sign(Glaze(new(238, 172, 128)), "hand", new(-14, 23, 0.6f), 20, 1.2f);
        c.Raise(Dark, "x 8", new(14, 29, 0.6f), 17, 1, Writing.OldHand);
        c.Ball(Red, new(0, -33, 1.6f), 2.4f);
    });

    public static Sculpture FolderChest { get; } = new(c =>
    {
        c.Chest(Velvet.Lit(0.06f) with { Grain = Grain.Metal }, 62, 88, 50, 3, Wood);
        foreach (var (i, colour) in new SKColor[] { new(236, 196, 128), new(232, 122, 96), new(126, 176, 190) }.Index())
            c.Block(new(colour, Grain.Paper, 1, 0.5f), new(i * 9 - 8, -90 - i % 2 * 3, -6 + i * 5), new(36, 22, 1.4f), 0.5f);
    });

    /// <param name="isFull">Whoever has taken the drawing has lifted off the glass.</param>
    public static Sculpture Dome(bool isFull) => new(c =>
    {
        c.Turned(Wood.Lit(-0.1f), "M0 0L19 0L18 -4L0 -4Z", 1);
        c.Block(Glaze(new(62, 98, 170)) with { Grain = Grain.Cloth }, new(0, -6, 0), new(23, 5, 19), 2.2f);
        if (!isFull)
            return;
        using (c.At(0, -8, 0, nod: -8, scale: 1.3f))
            c.Put(UpstairsFinds.Thumbprint);
        c.Turned(Material.Glass with { Clear = 0.86f }, "M0 -4L17 -4L17 -30C17 -44 9 -50 0 -50Z", 0.6f);
        c.Ball(Brass, new(0, -51.4f, 0), 2.6f);
    });

    /// <summary>Thirty of them, and all begin with the same sentence.</summary>
    public static Sculpture ThirtyLetters { get; } = new(c =>
    {
        // Turn and shift come from i by fixed sums, so the pile is untidy but the same each time:
        // the first sheets turn by -8, -5, -2 and 1. Each is 1.1 thick on a step of 1.3.
        for (var i = 0; i < 10; i++)
            using (c.At(MathF.Sin(i * 2.1f) * 1.2f, -i * 1.3f, 0, i * 37 % 17 - 8))
                c.Block(UpstairsFinds.Sheet.Lit(i % 3 * 0.03f - 0.05f), new(0, -0.6f, 0), new(30, 1.1f, 21), 0.3f);
        using (c.At(26, 0, 0, scale: 1.5f))
            c.Put(Finds.Inkwell);
    });

    /// <summary>
    /// Asks CableCabin at each reading instead of keeping the cake in a field, so setting up this
    /// property does not touch that class.
    /// </summary>
    public static Sculpture Cake => CableCabin.Cake;
}
