/*
 * Models the spare parts and clutter that stand, hang or lie about the shed, each as a Sculpture
 * built once from blocks, rods, balls, rings and cut outlines. Height runs towards negative y, and
 * most shapes are built up from about y 0, while the net hangs down from it. Pairs that differ
 * only in colour, shade or number share a builder, SackOf or PotsOf. ShedBench picks them up by
 * property.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What else lies on the shed's bench and is looked for.</summary>
internal static class SpareThings
{
    /// <summary>A small engine: fins, a pull cord, a pot-bellied tank.</summary>
    public static Sculpture Engine { get; } = new(c =>
    {
        // Centred at -0.9 with a height of 1.8, the foot fills 0 to -1.8 and so stands on the
        // ground line. The body above starts at -1.6, sunk in a little so that no gap shows.
        c.Block(Material.Iron, new(0, -0.9f, 0), new(22, 1.8f, 13), 0.5f);
        c.Block(Glaze(new(184, 70, 52)), new(-2.4f, -6.4f, 0), new(14, 9.6f, 11), 1.6f);
        // Five fins, 0.9 thick and 1.5 apart, leave gaps of 0.6. Even ones are wider, which gives
        // the ribbed outline.
        for (var i = 0; i < 5; i++)
            c.Block(Steel, new(-2.4f, -12.4f - i * 1.5f, 0), new(i % 2 == 0 ? 12 : 10.6f, 0.9f, 10), 0.3f);
        c.Turned(Steel, "M0 -19L1 -19L1 -21.4L0 -21.4Z", 0.2f);
        c.Ball(Glaze(new(60, 94, 122)), new(8.4f, -10, 0), new Vector3(4, 5, 5));
        c.Ball(Brass, new(8.4f, -15.2f, 0), new Vector3(1.6f, 0.9f, 1.6f));
        // The body is 11 deep, so its face is at z 5.5; the starter sits at 5.6, just in front of
        // it.
        using (c.At(-3, -6, 5.6f))
        {
            c.Ring(Steel, default, 3.2f, 0.8f);
            c.Ball(Dark, default, new Vector3(2.4f, 2.4f, 0.8f));
        }
        // Runs from the middle of the starter to x -11.6, the middle of the wooden grip drawn
        // next, so cord and grip must move together.
        c.Bend(Hemp, 0.45f, 0.45f, 0, new(-3, -6, 6.6f), new(-8, -5, 8), new(-11, -7.6f, 7), new(-11.6f, -10, 6));
        c.Rod(Oak, 0.8f, 0.8f, 0, new(-13, -10.4f, 6), new(-10.2f, -10.4f, 6));
    });

    /// <summary>A rod that pushes valves: a cup at one end, a ball at the other.</summary>
    public static Sculpture PushRod { get; } = new(c =>
    {
        // Stays in force to the end of the lambda, so rod, ball and cup lean as one. The cup's
        // lower edge at 1.6 cancels the lift of 1.6 and rests on the ground line.
        using var leaning = c.At(0, -1.6f, 0, 0, 0, 12);
        c.Rod(Chrome, 0.8f, 0.8f, 0, new(0, 0, 0), new(0, -24, 0));
        c.Ball(Chrome, new(0, -25, 0), 1.7f);
        c.Turned(Steel, "M0 1.6L1.9 1.6L1.4 -1.4L0 -1.4Z", 0.3f);
    });

    public static Sculpture BallBearing { get; } = new(c =>
    {
        using var middle = c.At(0, -7.6f, 0);
        c.Ring(Steel.Lit(0.1f), default, 6.6f, 1.1f);
        c.Ring(Steel.Lit(0.1f), default, 2.8f, 1);
        // The radius 4.7 is halfway between the rings at 6.6 and 2.8; the balls below run on the
        // same circle.
        c.Ring(Dark, new(0, 0, -0.5f), 4.7f, 1);
        // Nine balls stand 40 degrees apart, starting at the bottom, since positive y points down.
        // Neighbouring centres are about 3.2 apart, which limits how large the balls may grow
        // before they touch.
        for (var i = 0; i < 9; i++)
            c.Ball(Chrome, new(MathF.Sin(i * MathF.Tau / 9) * 4.7f, MathF.Cos(i * MathF.Tau / 9) * 4.7f, 0.6f), 1.25f);
    });

    /// <summary>It drove a chain: steel, with many small teeth and three arms.</summary>
    public static Sculpture ChainWheel { get; } = new(c =>
    {
        using var middle = c.At(0, -9, 0);
        c.Cut(Steel, Cog(22, 8.1f, 9), 1.1f, 0.2f);
        c.Ball(Steel, default, new Vector3(6.2f, 6.2f, 2), 0.1f, cut: true);
        // Each arm reaches from 0.2 to 7.8 from the centre, so it bridges the hollow of 6.2 and
        // ends inside the rim, short of the teeth at 8.1.
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, roll: i * 120))
                c.Block(Steel, new(0, -4, 0), new(2.2f, 7.6f, 1.1f), 0.4f);
        c.Ball(Material.Iron, default, new Vector3(2.4f, 2.4f, 1.3f));
        c.Ball(Dark, new(0, 0, 1.1f), new Vector3(0.9f, 0.9f, 0.4f));
    });

    /// <summary>Curved blades between two rings.</summary>
    public static Sculpture FanWheel { get; } = new(c =>
    {
        using var middle = c.At(0, -9.4f, 0);
        var green = Glaze(new(82, 140, 118));
        c.Ring(green.Lit(-0.1f), default, 8.6f, 0.7f);
        // Ten steps of 36 close the circle. The outer frame turns round the hub and the inner one
        // then moves out by 5.4 and tilts the blade; exchanged, the blades would no longer sit
        // evenly round the hub.
        for (var i = 0; i < 10; i++)
            using (c.At(0, 0, 0, roll: i * 36))
            using (c.At(0, -5.4f, 0, 42))
                c.Cut(green.Lit(i % 2 * 0.1f), "M-1 2.8C-2.6 0 -2 -2.4 0.4 -3.2C1.4 -1 1.4 1 1 2.8Z", 0.7f, 0.25f);
        c.Ball(Steel, default, new Vector3(3, 3, 1.8f));
        c.Ball(Dark, new(0, 0, 1.6f), new Vector3(0.9f, 0.9f, 0.4f));
    });

    public static Sculpture Battery { get; } = new(c =>
    {
        c.Block(Glaze(new(54, 60, 76)), new(0, -5.6f, 0), new(17, 11, 9), 0.8f);
        c.Block(Glaze(new(190, 58, 50)), new(0, -11, 0), new(17.6f, 2.4f, 9.6f), 0.6f);
        // Each side gets a post and a white stroke, and the upright stroke after the loop crosses
        // the left one: plus at the left, minus at the right. The case's face is at z 4.5, so
        // strokes at 4.6 stay visible.
        foreach (var side in new[] { -1, 1 })
        {
            c.Rod(Steel.Lit(0.1f), 1.2f, 1.1f, 0, new(side * 5.4f, -11, 0), new(side * 5.4f, -13.6f, 0));
            c.Rod(White, 0.4f, 0.4f, 0, new(side * 5.4f - 1.4f, -5.4f, 4.6f), new(side * 5.4f + 1.4f, -5.4f, 4.6f));
        }
        c.Rod(White, 0.4f, 0.4f, 0, new(-5.4f, -6.8f, 4.6f), new(-5.4f, -4, 4.6f));
    });

    /// <summary>A cover with four screws and a swallow cut into it.</summary>
    public static Sculpture SideCover { get; } = new(c =>
    {
        var teal = Glaze(new(62, 126, 114));
        using var middle = c.At(0, -7.4f, 0);
        c.Cut(teal, "M-10 -3C-9.6 -6.6 -4 -7.4 2 -7C7.4 -6.6 10 -4 9.8 0.8C9.6 5.6 4 7.4 -2 7.2C-7.6 7 -10.4 1.6 -10 -3Z",
            2, 0.8f);
        // The plate is 2 thick, so its face lies at z 1, where the heads sit; the dark slots go at
        // 1.5 to show on top of them.
        foreach (var (x, y) in new[] { (-7.2f, -3f), (6, -4.4f), (7, 3), (-5.4f, 4.6f) })
        {
            c.Ball(Steel, new(x, y, 1), new Vector3(0.95f, 0.95f, 0.5f));
            c.Block(Dark, new(x, y, 1.5f), new(1.3f, 0.3f, 0.3f), 0.05f);
        }
        using (c.At(0, 0, 1, roll: 38, scale: 0.07f))
            c.Cut(teal.Lit(-0.5f), Engraving.SwallowOutline, 8, 2);
    });

    /// <summary>The point of a large drill, for holes in which trees are planted.</summary>
    public static Sculpture DrillPoint { get; } = new(c =>
    {
        c.Rod(Steel, 1.1f, 1.1f, 0, new(0, -3, 0), new(0, -25, 0));
        // For i from 0 to 24 the thread makes about three and a half turns, while its radius grows
        // from 1.2 to 4.56 and it climbs from -3 to -20.28: narrow at the tip, wide above.
        c.Bend(Steel.Lit(0.1f), 0.9f, 1.3f, 0,
            [.. Enumerable.Range(0, 25).Select(i => new Vector3(MathF.Sin(i * 0.9f) * (1.2f + i * 0.14f), -3 - i * 0.72f,
            MathF.Cos(i * 0.9f) * (1.2f + i * 0.14f)))]);
        c.Rod(Steel.Lit(0.15f), 0.2f, 1.2f, 0, new(0, 0, 0), new(0, -3.4f, 0));
        c.Block(Material.Iron, new(0, -25.6f, 0), new(2.6f, 2.6f, 2.6f), 0.3f);
    });

    /// <summary>Green enamel, a rose at its spout.</summary>
    public static Sculpture WateringCan { get; } = new(c =>
    {
        var (green, worn) = (Glaze(new(74, 128, 98)), Steel.Lit(-0.1f));
        c.Turned(green, "M0 0L7.6 0L7 -13L5.6 -14.4L0 -14.4Z", 0.5f);
        c.Ball(green.Lit(-0.6f), new(1.6f, -15, 0), new Vector3(3.6f, 1.4f, 3.4f), 0.2f, cut: true);
        foreach (var y in new[] { -0.8f, -12.6f })
            c.Hoop(worn, y, 7.2f, 0.5f);
        c.Rod(green, 1.5f, 1, 0, new(6.4f, -4, 0), new(16.6f, -14, 0));
        // Starts just inside the spout's end and widens from 1 to 2.6, which makes the rose
        // without a seam.
        c.Rod(worn, 1, 2.6f, 0, new(16.4f, -13.8f, 0), new(19, -16.4f, 0));
        c.Bend(green.Lit(-0.1f), 0.7f, 0.7f, 0, new(-6.8f, -3, 0), new(-13, -8, 0), new(-10, -16, 0),
            new(-2, -19.6f, 0), new(4.4f, -14, 0));
        c.Chips(worn, 0.9f, new(0, -7, 0), new(-3, 1, 6), new(2, 3, 6), new(4, -2, 6));
    });

    /// <summary>Jute, full of something that nobody has opened since spring.</summary>
    public static Sculpture Sack { get; } = SackOf(new(168, 74, 62), 0);

    public static Sculpture OtherSack { get; } = SackOf(new(74, 104, 128), -0.14f);

    private static Sculpture SackOf(SKColor ribbon, float light) => new(c =>
    {
        var jute = Hemp.Lit(light - 0.2f);
        c.Ball(jute, new(0, -9, 0), new Vector3(13, 10, 9));
        c.Block(jute, new(0, -4, 0), new(24, 8, 16), 3.4f, 4);
        c.Ball(jute, new(1, -19, 0), new Vector3(6, 5, 5), 4);
        c.Hoop(Cloth(ribbon), -22.4f, 3.4f, 0.8f, 1);
        // Nine tufts leave the ribbon at 0.7 of the circle's radius, 2.38, inside the hoop of 3.4,
        // and spread to 5.78. Their tips end at -27, -28 or -29 by i % 3, so the top looks ragged.
        // The 1 added to x follows the neck's offset.
        foreach (var (i, at) in Circle(9, 3.4f, -24).Index())
            c.Rod(jute.Lit(i % 2 * 0.12f), 1.4f, 0.8f, i == 0 ? 0 : 0.6f, new(1 + at.X * 0.7f, -22.6f, at.Z * 0.7f),
                new(1 + at.X * 1.7f, -27 - i % 3, at.Z * 1.7f));
        c.Patch(Cloth(ribbon.Lit(0.2f)), Hemp, new(-4, -9, 9), 7, -12, 0, 9);
    });

    public static Sculpture PlantPots { get; } = PotsOf(4);

    public static Sculpture MorePots { get; } = PotsOf(3);

    private static Sculpture PotsOf(int count) => new(c =>
    {
        // Pots are 9.6 high but only 3 apart, so they sit in one another. The tilts come to -2, 0,
        // 2 and -1, the same on each run, and adding count to i starts the two stacks on different
        // shades.
        for (var i = 0; i < count; i++)
            using (c.At(i % 2 * 0.5f, i * -3, 0, 0, 0, i * 7 % 5 - 2))
                c.Turned(Material.Brick.Lit((i + count) % 3 * 0.09f - 0.14f),
                    "M0 0L4.4 0L5.8 -7L6.8 -7L6.8 -9.6L5.6 -9.6L4 -1.4L0 -1.4Z", 0.3f);
    });

    /// <summary>A net for trees, with its corks.</summary>
    public static Sculpture HangingNet { get; } = new(c =>
    {
        var cord = new Material(new(190, 176, 140), Grain.Cloth);
        // Both layers fan out from one point, but bend to opposite sides at 24 and back past each
        // other at 40, so their cords cross and read as meshes.
        for (var side = 0; side < 2; side++)
            for (var i = 0; i < 9; i++)
            {
                var x = (i - 4) * 4f;
                c.Bend(cord.Lit(side * -0.14f), 0.34f, 0.34f, 0, new(0, 0, 0), new(x * 0.4f, 9, side),
                    new(x + (side == 0 ? 5 : -5), 24, 1 + side), new(x + (side == 0 ? -3 : 3), 40, 1 + side));
            }
        for (var i = 0; i < 7; i++)
            c.Ball(Cork, new((i - 3) * 5.6f, 40 + i % 2 * 1.6f, 1.6f), new Vector3(1.8f, 1.3f, 1.3f));
        c.Ring(Brass, new(0, -0.6f, 0), 1.6f, 0.4f);
    });
}
