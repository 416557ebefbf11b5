/*
 * Models the clay things of the store: the jars, what can be carried off, and a bowl, a ribbon and
 * a cage. Models with one fixed shape are Sculpture properties, each built by a lambda; Jar and
 * Ribbon are methods, because they take a number or a size from the caller. Up is negative y, and
 * the models rise from about y = 0, so a scene can set them down by their foot. Where a cut
 * hollows a shape, what fills the hollow has to come after it.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Clay red, cocoa and dark honey: jars as tall as a man, and what three travellers and a child have left among them.</summary>
internal static class StoreClay
{
    /// <summary>
    /// Hole is a dark colour and cuts nothing: it paints an opening, such as the mouth of an open
    /// jar.
    /// </summary>
    public static readonly Material
        Wall = new(new(138, 112, 114), Grain.Stone, 1.4f, 0.7f), Floor = new(new(136, 110, 104), Grain.Stone, 1.4f, 0.7f), Hole = new(new(40, 28, 40), Grain.None),
        Wood = new(new(150, 96, 58), Grain.Wood, 1, 0.8f, 0.1f), Canvas = new(new(176, 168, 128), Grain.Cloth), Gold = new(new(244, 190, 52), Grain.Cloth, 1, 0.4f, 0.2f);

    /// <summary>
    /// Five colours against four patterns, so a pair comes round again only after twenty numbers. A
    /// negative number would index outside the array.
    /// </summary>
    private static readonly SKColor[] Earths = [new(196, 100, 66), new(132, 78, 58), new(214, 148, 78), new(168, 82, 62), new(48, 112, 112)];

    /// <summary>A hundred high without its hat. The number says which pattern runs round it.</summary>
    public static void Jar(Clay c, int number, float hat = 1, bool isOpen = false)
    {
        var earth = new Material(Earths[number % Earths.Length], Grain.Plaster, 1, 0.5f, 0.1f);
        Material paint = new(new(238, 210, 160), Grain.Plaster, 1, 0.4f), dark = new(earth.Color.Lit(-0.4f), Grain.Plaster, 1, 0.4f);
        c.Turned(earth, "M0 0L17 0C22 -8 34 -34 33 -58C32 -78 22 -86 19 -91L21 -99L0 -99Z", 1.4f);
        // The hoops lie 13 above and 13 below -53, the height of the pattern, and so frame it.
        foreach (var (y, radius) in new[] { (-40f, 31.6f), (-66, 32) })
            c.Hoop(dark, y, radius, 1.6f);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            // sin and cos set the place on the belly, and i * 360 / 14 turns it by the same angle,
            // so a flat pattern looks outwards. The shift ends with each pass, or the turns would
            // add up.
            using var there = c.At(sin * 32.6f, -53, cos * 32.6f, i * 360f / 14);
            switch (number % 4)
            {
                case 0:
                    c.Cut(paint, "M-6 6L0 -6L6 6Z", 3, 0.6f);
                    break;
                case 1:
                    c.Ball(paint, default, new Vector3(4.4f, 4.4f, 2));
                    break;
                case 2:
                    c.Bend(paint, 1.4f, 1.4f, 0, new(-6, 5, 0), new(-3, -5, 0.4f), new(2, 4, 0.4f), new(6, -5, 0));
                    break;
                default:
                    c.Ring(paint, default, 4.4f, 1.3f);
                    break;
            }
        }
        if (isOpen)
            c.Ball(Hole, new(0, -99, 0), new Vector3(17, 2, 17));
        else
            using (c.At(0, -99, 0, roll: number * 7 % 9 - 4))
            {
                // The tilt above stays between -4 and 4 for numbers from zero up: jar 3 gives 21 %
                // 9 - 4 = -1. hat stretches the height far more than the width: at 2 the tip goes
                // from -24 to -48, the shoulder only from 10 to 11. Invariant keeps the decimal
                // comma of some cultures out of the path.
                c.Turned(dark.Lit(0.2f), FormattableString.Invariant($"M0 1L27 2C28 -1 24 -4 18 -6L{9 + hat} {-14 * hat}L5 {-22 * hat}L0 {-24 * hat}Z"), 1.2f);
                c.Ball(paint, new(0, -25 * hat, 0), 4);
            }
    }

    /// <summary>For whoever prunes bananas: a hooked blade, and a handle that many hands have polished.</summary>
    public static Sculpture GardenKnife { get; } = new(c =>
    {
        c.Cut(Material.Steel.Lit(0.14f), "M-2 -12L2 -12C3 -20 2 -26 -3 -31C-7 -34 -12 -33 -14 -29C-9 -29 -6 -27 -5 -23C-4 -19 -3 -16 -2 -12Z", 0.8f, 0.2f);
        c.Rod(Wood.Lit(0.1f), 2, 2.5f, 0, new(0, -12, 0), new(0.6f, -6, 0), new(0, 0, 0));
        c.Hoop(Material.Brass, -12, 2.2f, 0.7f);
        foreach (var y in new[] { -9f, -4 })
            c.Ball(Material.Brass, new(0.3f, y, 2.1f), new Vector3(0.8f, 0.8f, 0.5f));
    });

    /// <summary>A stone as flat as a mushroom, white and yellow from what it has ground, on a turned grip of wood.</summary>
    public static Sculpture Pestle { get; } = new(c =>
    {
        // The grinding face is at y = 0 and the grip points up, which lets MortarCorner stand the
        // pestle in the flour by its foot.
        c.Turned(CourtClay.Grey.Lit(0.1f), "M0 0L7.6 0C9.4 -0.4 9.8 -3 8.6 -4.6C7 -6.6 4 -6.6 3.4 -9L0 -9Z", 0.5f);
        c.Turned(new(new(238, 200, 112), Grain.Stone, 1, 1.2f), "M0 0.5L7.4 0.5C8.8 0.3 9.6 -0.6 9.6 -1.8L0 -1.8Z", 0.3f);
        c.Turned(Material.Brass, "M0 -8.4L3.7 -8.4L3.4 -10.8L0 -10.8Z", 0.3f);
        c.Turned(Wood.Lit(0.2f), "M0 -10.4L2.8 -10.4L2 -27L3 -28L0 -28.4Z", 0.3f);
        foreach (var (y, radius) in new[] { (-13f, 2.9f), (-24.6f, 2.4f) })
            c.Hoop(Gold.Of(new(190, 62, 50)), y, radius, 0.5f);
    });

    /// <summary>Two pegs, and a string round them.</summary>
    public static Sculpture Bamboo { get; } = new(c =>
    {
        Material green = new(new(178, 186, 96), Grain.Wood, 1, 0.4f, 0.2f);
        foreach (var (i, roll) in new[] { -7f, 8 }.Index())
            using (c.At(i * 3.4f - 1.7f, 0, i, roll: roll))
            {
                c.Rod(green.Lit(i * 0.1f), 1.6f, 1.6f, 0, new(0, 0, 0), new(0, -22, 0));
                foreach (var y in new[] { -5f, -13 })
                    c.Hoop(green.Lit(-0.2f), y, 1.5f, 0.5f);
                c.Ball(Makings.Cork, new(0, -22.2f, 0), new Vector3(1.3f, 0.5f, 1.3f));
            }
        for (var i = 0; i < 3; i++)
            c.Bend(Gold.Of(new(206, 84, 66)), 0.5f, 0.5f, 0, new(-4, -9.6f - i, 0), new(0, -9 - i, 2.6f), new(4, -9.6f - i, 0.6f));
    });

    /// <summary>Fine and green. Its label says whose it was.</summary>
    public static Sculpture BirdNet { get; } = new(c =>
    {
        const int meshes = 9;
        Material twine = new(new(96, 172, 112), Grain.Cloth), rope = Makings.Cloth(Makings.Cream);
        Vector3 On(float along, float deep)         // a heap in its middle, and corners that lie open
        {
            // along and deep run from 0 to 1 and become x and z from -1 to 1. The height is a bell
            // with its top at x = -0.2, z = 0: there the twine lies at -8.4, while at the corner
            // where both are 1 it lies at about -0.4. Max lets the ripples lift the net but not
            // press it down.
            var (x, z) = (along * 2 - 1, deep * 2 - 1);
            return new(x * 15 + z * 2, -0.4f - 8 * MathF.Exp(-4 * (x + 0.2f) * (x + 0.2f) - 3 * z * z) - MathF.Max(0, MathF.Sin(x * 7 + z * 4)) * 1.2f, z * 9 + MathF.Sin(x * 3) * 1.6f);
        }
        for (var i = -meshes; i < meshes * 2; i++)
            foreach (var side in AnimalParts.Sides)
            {
                // Diagonals in two directions. Knots outside the square are dropped: i = -8 keeps
                // two, while -9 and 9 keep a single one, which makes no rod and is skipped below.
                var knots = Enumerable.Range(0, meshes + 1).Select(at => (Along: (i + (side > 0 ? at : meshes - at)) / (float)meshes, Deep: at / (float)meshes)).Where(at => at.Along is >= 0 and <= 1).Select(at => On(at.Along, at.Deep)).ToArray();
                if (knots.Length > 1)
                    c.Rod(twine, 0.34f, 0.34f, 0, knots);
            }
        foreach (var deep in new[] { 0, 1 })
            c.Rod(rope, 0.6f, 0.6f, 0, [.. Enumerable.Range(0, 13).Select(at => On(at / 12f, deep))]);
        for (var i = 0; i < 5; i++)
            c.Ball(Makings.Cork, On(i * 0.22f + 0.06f, 1), new Vector3(1.6f, 1.2f, 1.2f));
        using var tag = c.At(9, -2.4f, 8, -14, -30);
        c.Block(Makings.White, default, new(6, 4.8f, 0.6f), 0.3f);
        c.Raise(Makings.Dark, "M.", new(0, 1.6f, 0.4f), 4, 0.4f);
    });

    /// <summary>A basket with green stripes, and walnuts that have never been cracked.</summary>
    public static Sculpture Nuts { get; } = new(c =>
    {
        Material straw = Makings.Cloth(new(222, 190, 132)), stripe = Makings.Cloth(new(74, 138, 96)), nut = new(new(196, 142, 84), Grain.Wood, 1, 1);
        c.Turned(straw, "M0 0L7.6 0L9.4 -3L8 -11L0 -11Z", 1);
        foreach (var (y, radius) in new[] { (-3.6f, 9.8f), (-5.8f, 9.4f), (-8f, 9f) })
            c.Hoop(stripe, y, radius, 0.9f);
        c.Hoop(straw.Lit(0.1f), -11.4f, 7.8f, 1.2f);
        for (var i = 0; i < 12; i++)
        {
            // 2.4 radians is close to the golden angle, and with the root of i it spreads the nuts
            // evenly without lining them up. The last sits 1.8 * 3.32 = 5.97 out, within the hoop
            // of 7.8, and lower than the first, so they make a heap.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            using (c.At(sin * MathF.Sqrt(i) * 1.8f, -14.4f + i * 0.24f, cos * MathF.Sqrt(i) * 1.8f, i * 50, i * 70 % 50 - 25, i * 37 % 80 - 40))
            {
                c.Ball(nut.Lit(i % 3 * 0.08f), default, new Vector3(2, 2.5f, 2));
                c.Ring(nut.Lit(-0.4f), default, 2.1f, 0.3f);
            }
        }
    });

    /// <summary>Dark blue, to make it night for somebody.</summary>
    public static Sculpture CageCloth { get; } = new(c =>
    {
        Material cloth = new(new(54, 74, 140), Grain.Cloth);
        // Four folds, 2.9 thick and 3 apart, shifted and shaded by turns so that their edges can
        // be told apart. The top one ends at -12.15, just under the ring and the flowers.
        for (var i = 0; i < 4; i++)
            c.Block(cloth.Lit(i % 2 * 0.1f - 0.06f), new(i % 2 * 0.8f, -1.7f - i * 3, 0), new(25, 2.9f, 17), 1.3f);
        c.Ring(Material.Brass, new(0, -12.6f, 3), 1.6f, 0.5f);
        foreach (var (x, z) in new[] { (-8f, 4f), (6, -3), (9, 5), (-3, -4) })
            c.Blossom(Gold, Gold, new(x, -12.9f, z), 1.5f, 5, nod: -90);
    });

    /// <summary>A pad whose last page is empty.</summary>
    public static Sculpture Notepad { get; } = new(c =>
    {
        // It stands upright with the rings on top; FieldDesk lays it down with Set.Lying. The
        // paper's front is at z = 1.4, before the cover's 0.8, or it would not be seen.
        c.Block(new(new(64, 92, 104), Grain.Leather), new(0, -9, 0), new(15, 19, 1.6f), 0.5f);
        c.Block(Material.Parchment, new(0, -8.4f, 1), new(13.6f, 17, 0.8f), 0.2f);
        for (var i = 0; i < 7; i++)
            using (c.At(i * 2 - 6, -18, 0.6f, turn: 90))
                c.Ring(Material.Steel, default, 1.1f, 0.3f);
    });

    /// <summary>A stick that was in a fire, as far as it could.</summary>
    public static Sculpture Charcoal { get; } = new(c =>
    {
        Material coal = new(new(66, 64, 76), Grain.Stone, 1, 0.8f), ash = new(new(150, 148, 156), Grain.Stone, 1, 1);
        c.Rod(new(new(176, 122, 78), Grain.Wood, 1, 1), 2.1f, 2.3f, 0, new(-10, -2.4f, 0), new(-4.6f, -2.5f, 0));
        c.Rod(new(new(160, 108, 68), Grain.Wood, 1, 1), 1.1f, 0.8f, 0.4f, new(-7.4f, -4, 0), new(-9, -7, 0.6f));
        c.Ball(new(new(226, 184, 128), Grain.Wood), new(-11.8f, -2.4f, 0), new Vector3(0.7f, 1.7f, 1.7f));
        c.Rod(coal, 2.4f, 2.7f, 0, new(-4.6f, -2.6f, 0), new(2, -2.8f, 0), new(7, -2.7f, 0));
        c.Block(coal, new(11.4f, -3, 0), new(5, 8, 8), 0.2f, cut: true);
        // Seven points from -0.6 to 2.4 radians bend each crack part of the way round the stick,
        // on a radius of 2.6 about its middle.
        foreach (var x in new[] { -3.4f, -0.2f, 3, 6.2f })                              // it has cracked into squares
            c.Groove(ash, 0.5f, [.. Enumerable.Range(0, 7).Select(i => MathF.SinCos(i * 0.5f - 0.6f)).Select(at => new Vector3(x + at.Cos * 0.4f, -2.7f - at.Sin * 2.6f, at.Cos * 2.6f))]);
        foreach (var turn in new[] { 0.1f, 1, 1.9f })
            c.Groove(ash, 0.5f, [.. Enumerable.Range(0, 5).Select(i => new Vector3(i * 2.6f - 3.6f, -2.7f - MathF.Sin(turn) * 2.6f, MathF.Cos(turn) * 2.6f))]);
        foreach (var (x, z) in new[] { (4.2f, 4.4f), (6.4f, 5), (7.6f, 3.6f) })
            c.Block(coal, new(x, -0.5f, z), new(1.3f, 1, 1.1f), 0.1f);
    });

    /// <summary>Gold-yellow silk, as it fell, with a bow that is still tied.</summary>
    public static void Ribbon(Clay c, float size)
    {
        using var there = c.At(0, 0, 0, scale: size);
        // Two tails meet at 0, -1.6, 0, and the loops start and end close by, so the ball at the
        // end can hide the joints as a knot.
        Band(c, new(-15, -0.5f, 5), new(-11, -0.5f, -1), new(-5, -2.4f, 1), new(0, -1.6f, 0));
        Band(c, new(0, -1.6f, 0), new(5, -0.6f, 4), new(10, -2.2f, 0), new(16, -0.5f, 3));
        foreach (var side in AnimalParts.Sides)
            Band(c, new(0, -1.8f, 0), new(side * 4, -4, -3), new(side * 8, -3, -1), new(side * 4, -1.4f, 1), new(0, -1.8f, 0.6f));
        c.Ball(Gold.Lit(0.1f), new(0, -2.4f, 0.4f), new Vector3(1.5f, 1.3f, 1.4f));
    }

    private static void Band(Clay c, params Vector3[] way)
    {
        var places = AnimalParts.Flow(way);
        // A feather spans three steps and the next starts one step on, so they overlap and the
        // band has no gaps where it bends. A way that flows into fewer than four places draws
        // nothing.
        for (var i = 0; i + 3 < places.Length; i++)
            c.Feather(Gold, places[i], places[i + 3], new(0, -1, 0.3f), 1.35f, i == 0 ? 0 : 0.8f);
    }

    /// <summary>Wires, a swing, and an open door: nobody ever lived there.</summary>
    public static Sculpture BirdCage { get; } = new(c =>
    {
        c.Turned(Wood, "M0 0L13 0L13 -3L0 -3Z", 0.8f);
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            // Wires 0 and 1 are left out for the door, which opens from wire 13 round to wire 2:
            // three steps of 25.7 degrees, about 77.
            if (i is not 0 and not 1)
                c.Bend(Material.Brass, 0.34f, 0.34f, 0, new(sin * 12, -3, cos * 12), new(sin * 12, -22, cos * 12), new(sin * 8, -31, cos * 8), new(0, -35, 0));
        }
        foreach (var y in new[] { -12f, -22 })
            c.Hoop(Material.Brass, y, 12, 0.4f);
        c.Ring(Material.Brass, new(0, -37, 0), 2, 0.5f);
        c.Rod(Wood.Lit(0.2f), 0.7f, 0.7f, 0, new(-5, -15, 0), new(5, -15, 0));
        foreach (var side in AnimalParts.Sides)
            c.Rod(Material.Brass, 0.2f, 0.2f, 0, new(side * 5, -15, 0), new(side * 2, -33, 0));
    });

    /// <summary>A clay bowl, and honey. Somebody has drawn a small finger through it.</summary>
    public static Sculpture HoneyBowl { get; } = new(c =>
    {
        Material clay = new(new(190, 112, 76), Grain.Plaster, 1, 0.6f), honey = new(new(214, 126, 22), Grain.None, 1, 0, 1);
        c.Turned(clay, "M0 0L8 0C15 -3 19 -8 20 -13L0 -13Z", 0.8f);
        // Must come before the honey, which lies in the space that this takes away.
        c.Turned(clay.Lit(-0.2f), "M0 -3L8 -4C14 -6 17 -10 18 -14.4L0 -14.4Z", 0.4f, cut: true);
        c.Turned(honey, "M0 -4L14 -7L16.4 -10L0 -10.6Z", 0.4f);
        // The finger's track is cut out of the honey and reaches down to -9.5, where the middle of
        // the honey stands at -10.6.
        using (c.At(-1, -11, 5.4f, 8))
            c.Ball(honey.Lit(0.2f), default, new Vector3(8.6f, 1.5f, 1.7f), cut: true);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 18);
            c.Ball(Makings.White, new(sin * 18.6f, -8.6f, cos * 18.6f), new Vector3(1.3f, 1.3f, 1.3f));
        }
        // Starts just above the rim at -13 and runs down the outside to -5, growing thicker on its
        // way.
        c.Bend(honey.Lit(0.3f), 1, 1.6f, 0, new(15, -13.6f, 10), new(16, -9, 11.6f), new(15.4f, -5, 11.4f));
    });
}
