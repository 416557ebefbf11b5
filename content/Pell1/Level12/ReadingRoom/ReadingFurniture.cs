/*
 * Models the umbrella stand, counter, table, lamp and fern as sculptures, each a recipe that puts
 * shapes on a Clay. Up is negative y, and a larger z is nearer the viewer. Pieces that belong
 * together are modelled from one common origin, so UmbrellaStand, Fern and Counter can stack them
 * without placing them again. Pieces with two states are methods that take a bool and build a new
 * sculpture at each call; the fixed ones are static properties.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>What stands in the reading room, in clay: there and in its close-ups.</summary>
internal static class ReadingFurniture
{
    /// <summary>An owl, up to its neck in umbrellas.</summary>
    public static Sculpture UmbrellaStand(bool isFull) => new(c =>
    {
        c.Put(ShutUmbrellas);
        if (isFull)
            c.Put(FullUmbrella);
        c.Put(Stand);
    });

    public static Sculpture Stand { get; } = new(c =>
    {
        c.Turned(Brass.Lit(-0.1f), "M0 0L15 0L16 -2L15 -5L20 -40L22 -42L22 -45L0 -45Z", 0.8f);
        // The hollow starts 6 above the foot, so a floor remains, and it runs to -47, past the rim
        // at -45, so that nothing closes the mouth. At height 40 its radius is 18.6 against the
        // brass's 20, which leaves a wall of 1.4.
        c.Turned(Dark, "M0 -6L13 -6L18.6 -40L19.6 -47L0 -47Z", 0.4f, cut: true);
        c.Hoop(Brass, -43.4f, 21.6f, 1.3f);
        c.Hoop(Brass, -6, 15.4f, 0.9f);
        using var front = c.At(0, -23, 18.6f, 0, 10);
        Owl(c, Brass.Lit(-0.34f), Brass.Lit(0.12f));
    });

    /// <summary>The owl of the library, as a relief: round eyes, a small beak, wings that it keeps to itself.</summary>
    internal static void Owl(Clay c, Material dark, Material light)
    {
        c.Ball(dark, new(0, 2.6f, 0), new Vector3(6.2f, 8.2f, 1.6f));
        c.Ball(dark, new(0, -5.6f, 0), new Vector3(6.6f, 5, 1.7f), join: 1.4f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(dark, 1.5f, 0.4f, 0.8f, new(side * 4, -8.6f, 0.4f), new(side * 6.4f, -12.4f, 0.6f));
            c.Ring(light, new(side * 2.8f, -5.6f, 1.5f), 2.2f, 0.5f);
            // Pupils take the shared Dark, not the dark that the caller hands in for the body.
            c.Ball(Dark, new(side * 2.8f, -5.6f, 1.5f), new Vector3(1.1f, 1.1f, 0.5f));
            c.Bend(light, 0.6f, 0.4f, 0, new(side * 5.4f, -1.4f, 1), new(side * 5.8f, 4, 1), new(side * 3, 9, 1));
            c.Rod(light, 0.6f, 0.4f, 0, new(side * 2, 10, 1), new(side * 2, 12.2f, 1.2f));
        }
        c.Rod(light, 0.9f, 0.3f, 0, new(0, -4, 1.9f), new(0, -1.6f, 2.2f));
        // i % 3 is the column and i / 3, in whole numbers, the row. For i = 4 that is column 1,
        // row 1: a stroke from (-1, 4.6) by way of (0, 5.8) to (1, 4.6).
        for (var i = 0; i < 5; i++)
            c.Bend(light, 0.35f, 0.35f, 0, new(i % 3 * 2.6f - 3.6f, 1.6f + i / 3 * 3, 1.5f), new(i % 3 * 2.6f - 2.6f, 2.8f + i / 3 * 3, 1.7f), new(i % 3 * 2.6f - 1.6f, 1.6f + i / 3 * 3, 1.5f));
    }

    public static Sculpture ShutUmbrellas { get; } = new(c =>
    {
        foreach (var (x, z, roll, color) in new[] { (-9f, -5f, -11f, new SKColor(46, 72, 130)), (1, -9, 3, new(38, 92, 82)), (10, -5, 12, new(170, 122, 58)) })
        {
            // The tips start at -4, which is 2 below the floor of the stand's hollow, and less
            // than 8 from the middle, well within its radius of 13. The placing ends with each
            // pass, so the umbrellas don't add up their offsets.
            using var leaning = c.At(x * 0.7f, -4, z * 0.7f, 0, -7, roll * 0.8f, 0.8f);
            var silk = new Material(color, Grain.Cloth, 1, 0.6f, 0.15f);
            c.Turned(silk, "M0 0L1 0L5 -30L3.4 -46L1.2 -50L0 -50Z", 0.5f);
            for (var i = 0; i < 7; i++)
                using (c.At(0, 0, 0, i * 51))
                    c.Bend(silk.Lit(i % 2 * 0.1f), 0.7f, 0.8f, 0.5f, new(0, -4, 1), new(1, -18, 3.4f), new(2, -31, 5), new(1, -46, 3.4f));
            c.Turned(Brass, "M0 -49L1.5 -49L1.5 -53L0 -53Z", 0.3f);
            c.Bend(Oak.Lit(0.08f), 1.4f, 1.3f, 0, new(0, -52, 0), new(0, -64, 0), new(1.4f, -69, 0), new(6, -71, 0), new(10, -68, 0), new(10.4f, -63, 0));
        }
    });

    /// <summary>It has caught the morning.</summary>
    public static Sculpture FullUmbrella { get; } = new(c =>
    {
        using var open = c.At(0, -46, 3, 10, 0, -4, 0.98f);
        c.Put(LibraryFinds.Umbrella);
    });

    /// <summary>Its top is seen from so high that what lies there can be told apart.</summary>
    public const float CounterFromAbove = 18;

    /// <summary>Like the bow of a ship, with a rim of brass. One of its centimetres is a pixel, and its front stands in the middle.</summary>
    public static Sculpture Counter { get; } = new(c =>
    {
        const float high = 292;
        var wood = Walnut.Lit(0.1f);
        c.Reach = 60;
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 180, 0, -76, side * 51))
            {
                c.Board(wood.Lit(-0.2f), new(-100, -high + 10, 100, 0), -20, -4, 4, lean: 0);
                for (var i = 0; i < 2; i++)
                {
                    var panel = new SKRect(-90, -high + 34, 90, -34).Cell(i, 2, 1, 14);
                    c.Framed(wood.Lit(0.04f), panel.Shrink(8), 9, -8, 5, 4);
                    c.Board(wood.Lit(-0.04f), panel.Shrink(14), -8, 2, 7, lean: 0.2f);
                }
                c.Board(wood.Lit(-0.1f), new(-108, -26, 108, 0), -14, 12, 7, lean: 0);
            }
        c.Board(wood, new(-122, -high + 10, 122, 0), -20, 0, 5, lean: 0);
        foreach (var x in new[] { -116, 98 })
            c.Board(wood.Lit(0.1f), new(x, -high + 16, x + 18, -10), -8, 8, 6, lean: 0);
        c.Framed(wood.Lit(0.12f), new(-82, -116, 82, -34), 10, -4, 8, 5);
        c.Board(LibraryLight.Green, new(-82, -116, 82, -34), -4, 3, 2, lean: 0);
        c.Sign(Brass, "quill", new(0, -74, 4), 62, 5);
        c.Board(wood.Lit(-0.1f), new(-132, -26, 132, 0), -14, 13, 7, lean: 0);
        c.Put(CounterDrawer(isOpen: false));
        using (c.Lying(0, -high, 0))
        {
            // Lying lays the paths flat, so their y now runs in depth: 18 is the front edge, -266
            // the back. The leather keeps inside the wood, from -8 to -240.
            c.Cut(wood.Lit(0.14f), "M-134 18L134 18L284 -150L210 -266L-210 -266L-284 -150Z", 18, 6);
            c.Cut(new(new(46, 104, 80), Grain.Leather, 1, 0.5f), "M-112 -8L112 -8L236 -146L182 -240L-182 -240L-236 -146Z", 24, 3);
        }
        // The rail follows the front corners of the wooden top, 134 out at the front and 284 out
        // at -150, and leaves the back bare. Outline and rail must be changed together.
        c.Rod(Brass, 8, 8, 0, new(-284, -high + 2, -150), new(-134, -high + 2, 20), new(134, -high + 2, 20), new(284, -high + 2, -150));
    });

    /// <summary>What people forget in a library.</summary>
    public static Sculpture CounterDrawer(bool isOpen) => new(c =>
    {
        c.Board(Dark, new(-100, -236, 100, -138), -8, 2, 2, lean: 0);
        c.Drawer(Walnut.Lit(0.24f), new(0, -187, 4), 192, 88, 130, isOpen ? 0.8f : 0, knobs: 0);
        // Plate and keyhole are not part of the drawer and have to travel with its front: 8 when
        // shut, 72 when open. Whoever changes how far the drawer is pulled must change the 72 too.
        var front = isOpen ? 72 : 8;
        c.Board(Brass, new(-13, -206, 13, -168), front - 2, front + 5, 4, lean: 0);
        c.Ball(Dark, new(0, -191, front + 5), new Vector3(4.4f, 4.4f, 1.4f));
        c.Rod(Dark, 2, 2, 0, new(0, -190, front + 5), new(0, -178, front + 5));
        if (!isOpen)
            return;
        foreach (var (thing, x, size) in new[] { (Finds.Scarf, -58f, 2.6f), (Finds.Teddy, 0, 2.8f), (Finds.Cap, 58, 2.8f) })
            c.Put(thing, x, -190, 30, scale: size);
    });

    /// <summary>A corner of the long table before the viewer; the middle of its front edge is at (0, 0, 0).</summary>
    public static Sculpture Table { get; } = new(c =>
    {
        c.Reach = 40;
        // Planks 40.6 deep are laid every 41.4, which leaves joints of 0.8. The first starts at
        // -124 and the last ends at -0.6, so the front edge stays at the origin.
        for (var i = 0; i < 3; i++)
            c.Board(Walnut.Lit(0.16f - i % 2 * 0.06f), new(-170, 0, 190, 13), -124 + i * 41.4f, -83.4f + i * 41.4f, 4, lean: 0);
        c.Board(Walnut.Lit(-0.02f), new(-158, 12, 190, 40), -14, -5, 4, lean: 0);
        c.Board(Walnut.Lit(0.04f), new(-162, 12, -140, 134), -26, -4, 6, lean: 0);
        c.Board(Brass, new(-100, 21, -80, 29), -6, -2, 2, lean: 0);
    });

    /// <summary>Green glass over a warm bulb; 180 wide and 200 high.</summary>
    public static Sculpture GreenLamp { get; } = new Sculpture(c =>
    {
        c.Turned(Brass, "M0 0L48 0L46 -7L20 -13L9 -22L0 -22Z", 2);
        c.Rod(Brass, 6, 5, 0, new(0, -14, 0), new(0, -150, 0));
        c.Turned(Glaze(new(48, 150, 102)) with { Glow = 0.26f }, "M0 -134L90 -134C86 -172 58 -194 14 -198L0 -198Z", 2);
        c.Hoop(Brass, -134, 89, 3.4f);
        c.Ball(Brass, new(0, -200, 0), 7);
        c.Ball(new(new(255, 238, 194), Grain.None) { Glow = 1 }, new(0, -132, 0), new Vector3(74, 9, 74));
        c.Rod(Brass, 1.4f, 1.4f, 0, new(30, -128, 50), new(30, -84, 50));
        c.Ball(Brass, new(30, -80, 50), 5);
    }).Seen(0, 6);

    public static Sculpture Fern(bool isUpright) => new(c =>
    {
        c.Put(Pot);
        c.Put(isUpright ? LeavesUp : LeavesDown);
    });

    /// <summary>On its column. There is moss in it, and something else.</summary>
    public static Sculpture Pot { get; } = new(c =>
    {
        c.Turned(Walnut.Lit(0.08f), "M0 0L17 0L17 -5L11 -8L9 -30L10 -56L15 -60L17 -64L0 -64Z", 0.9f);
        c.Turned(Brass, "M0 -64L11 -64L16 -84L18 -85L18 -88L0 -88Z", 0.7f);
        c.Turned(Dark, "M0 -70L12 -70L15.6 -84L16 -92L0 -92Z", 0.4f, cut: true);
        c.Turned(new(new(92, 66, 50), Grain.Stone), "M0 -80L15 -80L15.4 -84L0 -86Z", 0.6f);
        var dice = new Dice(new SKRect(3, 8, 1, 1));
        for (var i = 0; i < 90; i++)        // crumbs of soil, and cushions of moss
        {
            // 2.4 radians is close to the golden angle, and the square root spreads the crumbs
            // evenly over the area instead of crowding them in the middle. The last, i = 89, lies
            // 14.5 out, still on the soil with its radius of 15.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var (far, isMoss) = (MathF.Sqrt(i / 90f) * 14.6f, i % 7 < 3);
            c.Ball(isMoss ? new(new SKColor(104, 122, 62).Lit(dice.Between(-0.2f, 0.1f)), Grain.Cloth, 0.5f) : new(new SKColor(112, 80, 58).Lit(dice.Between(-0.3f, 0.1f)), Grain.Stone),
                new(sin * far, -85 + dice.Between(-0.6f, 0.4f), cos * far), isMoss ? new Vector3(2, 1, 2) : new Vector3(dice.Between(0.7f, 1.4f)));
        }
    });

    public static Sculpture LeavesUp { get; } = new(c => Fronds(c, Green.Of(new(74, 150, 78)), isUpright: true));

    /// <summary>Thirsty. On a day like this.</summary>
    public static Sculpture LeavesDown { get; } = new(c => Fronds(c, Green.Of(new(150, 142, 74)), isUpright: false));

    /// <summary>
    /// Each frond is a list of five points from the soil outwards, used twice: bent into a stem,
    /// and then to seat twelve pairs of leaflets. The leaflets count the points themselves, so a
    /// list may grow, but two neighbouring points must differ because their distance is a divisor.
    /// </summary>
    private static void Fronds(Clay c, Material leaf, bool isUpright)
    {
        var count = isUpright ? 13 : 9;
        for (var i = 0; i < count; i++)
        {
            // i * 7 % 5 runs through 0, 2, 4, 1, 3, so neighbours get unlike lengths: 30, 36, 42,
            // 33, 39, and round again. The limp fronds don't use it; their heights stand in their
            // points.
            var length = 30 + i * 7 % 5 * 3f;
            using var around = c.At(0, -85, 0, i * 360f / count + i % 2 * 9);
            Vector3[] way = isUpright
                ? [new(0, 0, 5), new(0, -length * 0.5f, 8), new(0, -length * 0.95f, 15 + i % 3 * 3), new(0, -length * 1.06f, 26 + i % 3 * 4), new(0, -length * 0.86f, 36 + i % 3 * 4)]
                : [new(0, 0, 4), new(0, -15 - i % 3 * 4, 9), new(0, -19 - i % 3 * 5, 18), new(0, -8 - i % 2 * 3, 28), new(0, 10 + i % 4 * 4, 32 + i % 3 * 2)];
            c.Bend(leaf.Lit(-0.24f), 0.7f, 0.3f, 0, way);
            for (var part = 1; part < 13; part++)
            {
                // The whole part of this picks the segment, the fraction the spot within it. With
                // five points, part 7 gives 7 / 13 * 4 = 2.15, so 0.15 of the way from point 2 to
                // point 3. Part 12 gives 3.69, still inside the list.
                var along = part / 13f * (way.Length - 1);
                var (from, to) = (way[(int)along], way[Math.Min(way.Length - 1, (int)along + 1)]);
                // The sine lets the leaflets swell and shrink along the frond: upright ones
                // measure 4.7 at part 1, 7.4 at part 6 and 3.1 at part 12.
                var (at, size) = (Vector3.Lerp(from, to, along - (int)along), (isUpright ? 7.4f : 8.6f) * MathF.Sin(0.5f + part / 13f * 2.4f));
                foreach (var side in new[] { -1, 1 })
                    using (c.Along(at, -new Vector3(side, isUpright ? 0 : -1.3f, 0) - (to - from) / (to - from).Length() * 0.5f, Vector3.Normalize(new(0, -1, 0.4f))))
                        c.Ball(leaf.Lit(part % 3 * 0.05f - 0.05f), new(0, -size * 0.5f, 0), new Vector3(1.15f, size * 0.55f, 0.4f));
            }
        }
    }
}
