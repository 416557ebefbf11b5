/*
 * Builds the props of the waterfall scene, from leaves and cheese to tools, cane, basket, hammock
 * and spring, as callbacks that shape a Clay or paint with a Painter. The static properties each
 * hold one sculpture or figure, while methods such as BasketWith and Stump make a new one per
 * call. Leaves, Outlines and EnamelLeaves share one index from 0 to 7, and Notches decides which
 * lines the pattern shows. Up is negative y throughout, so a thing that stands on the ground runs
 * from 0 to minus its height.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found by the water.</summary>
internal static class WaterfallThings
{
    /// <summary>
    /// Crust and Dough must stay above Rind and Paste, which are computed from them. Static
    /// initialisers run from top to bottom, so a later colour would still be empty when it is read.
    /// </summary>
    public static readonly SKColor Bamboo = new(142, 176, 88), Crust = new(250, 214, 120), Dough = new(255, 236, 168);

    /// <summary>Hours at which a rib of the basket stands.</summary>
    public static readonly int[] Notches = [12, 2, 3, 6, 9, 10];

    /// <summary>The leaves of the cabinet. The first four lie pressed in clay.</summary>
    public static readonly (string Name, SKColor Colour)[] Leaves =
    [
        ("ivy", new(58, 110, 196)), ("oak", new(206, 58, 52)), ("lily", new(246, 244, 236)), ("ginkgo", new(246, 200, 66)),
        ("maple", new(238, 132, 52)), ("fern", new(82, 158, 88)), ("clover", new(146, 92, 184)), ("holly", new(54, 52, 66)),
    ];

    /// <summary>
    /// One path per entry of Leaves, in the same order. Each is drawn around (0, 0) in a box about
    /// 100 wide, with the foot near y 48 and the tip near -48.
    /// </summary>
    private static readonly string[] Outlines =
    [
        "M-3 48L-4 30C-14 36 -28 34 -40 40C-34 24 -46 10 -48 -8C-34 -4 -24 -10 -20 -16C-16 -30 -8 -38 0 -48"
        + "C8 -38 16 -30 20 -16C24 -10 34 -4 48 -8C46 10 34 24 40 40C28 34 14 36 4 30L3 48Z",
        "M-4 48L-4 34C-20 38 -24 24 -16 18C-38 20 -36 0 -20 -2C-40 -10 -28 -28 -14 -22C-22 -40 -8 -50 0 -46"
        + "C8 -50 22 -40 14 -22C28 -28 40 -10 20 -2C36 0 38 20 16 18C24 24 20 38 4 34L4 48Z",
        "M0 46C-40 20 -30 -20 0 -48C30 -20 40 20 0 46Z",
        "M-3 48L-3 14C-24 18 -46 4 -48 -16C-38 -36 -14 -38 -3 -26L0 -6L3 -26C14 -38 38 -36 48 -16C46 4 24 18 3 14L3 48Z",
        "M-3 48L-4 26L-30 36L-24 20L-48 6L-34 2L-40 -22L-20 -12L-14 -34L-8 -28L0 -48L8 -28L14 -34L20 -12L40 -22L34 2"
        + "L48 6L24 20L30 36L4 26L3 48Z",
        "M-3 48L-3 38L-30 32L-4 26L-38 14L-4 12L-40 -4L-4 -2L-34 -20L-4 -14L-24 -34L-2 -26L0 -48L2 -26L24 -34L4 -14"
        + "L34 -20L4 -2L40 -4L4 12L38 14L4 26L30 32L3 38L3 48Z",
        "M-3 48L-2 10C-12 30 -44 26 -40 4C-38 -8 -20 -8 -8 0C-28 -14 -20 -44 0 -34C20 -44 28 -14 8 0C20 -8 38 -8 40 4"
        + "C44 26 12 30 2 10L3 48Z",
        "M0 48C-6 36 -14 38 -26 36C-20 26 -22 18 -36 10C-24 6 -22 -4 -30 -16C-18 -16 -12 -24 -14 -36C-6 -34 -2 -40 0 -48"
        + "C2 -40 6 -34 14 -36C12 -24 18 -16 30 -16C22 -4 24 6 36 10C22 18 20 26 26 36C14 38 6 36 0 48Z",
    ];

    /// <summary>
    /// The outlines are 100 units wide, so size / 100 is the scale: at size 50 the foot at 48 lands
    /// 24 below y.
    /// </summary>
    public static SKPath Outline(int leaf, float x, float y, float size) => Paths.Parse(Outlines[leaf], x, y, size / 100);

    /// <summary>
    /// The 8 is the length of Leaves and Outlines. A ninth leaf needs an entry in both tables and a
    /// larger count here, or it gets no enamel.
    /// </summary>
    private static readonly Sculpture[] EnamelLeaves = [.. Enumerable.Range(0, 8).Select(leaf => new Sculpture(c =>
    {
        // The lily is nearly white and is darkened more than the rest. The test goes by name, so
        // renaming the entry in Leaves would lose it.
        var colour = Leaves[leaf].Colour.Lit(Leaves[leaf].Name == "lily" ? -0.14f : -0.04f);
        // The brass is the same outline at a larger scale and slightly further back. A point at 48
        // comes to 5.4 here and to 4.6 in the enamel, which leaves a rim of about 0.8.
        using (c.At(0, 0, -0.3f, scale: 0.112f))
            c.Cut(Brass.Lit(-0.1f), Outlines[leaf], 8, 2);
        using (c.At(0, 0, 0.3f, scale: 0.096f))
        {
            c.Cut(Glaze(colour), Outlines[leaf], 10, 3.4f);
            // The veins lie at z 5, half the enamel's depth of 10, and so at its front face. Side
            // veins start at y 18, 0 and -18, one to the left and one to the right.
            c.Rod(Glaze(colour.Lit(-0.3f)), 1.6f, 0.8f, 0, new(0, 44, 5), new(0, -34, 5));
            foreach (var side in new[] { -1, 1 })
                for (var y = 18; y > -24; y -= 18)
                    c.Rod(Glaze(colour.Lit(-0.3f)), 1.1f, 0.5f, 0, new(0, y, 5), new(side * 13, y - 11, 5));
        }
    }).Seen(0, 0))];

    /// <summary>One leaf in enamel, raised in its rim of brass.</summary>
    public static void EnamelLeaf(Painter p, int leaf, float x, float y, float size) =>
        p.PutAt(EnamelLeaves[leaf], x, y, size / 10, Footing.Hanging);

    /// <summary>
    /// Hands out the shared sculpture that EnamelLeaf also draws, not a copy. An index outside 0 to
    /// 7 throws.
    /// </summary>
    public static Sculpture LeafOf(int leaf) => EnamelLeaves[leaf];

    /// <summary>The outline for something of clay.</summary>
    public static string OutlineOf(int leaf) => Outlines[leaf];

    /// <summary>
    /// Shared by the whole cheese, the cut one and the slice, so that the piece matches what it
    /// came from.
    /// </summary>
    private static readonly Material Rind = Glaze(Crust.Lit(-0.14f)), Paste = new(Dough.Lit(-0.1f), Grain.None, 1, 0, 0.2f);

    /// <summary>Round, on a white cloth. Somebody has had a piece of it already.</summary>
    public static Sculpture Cheese { get; } = new Sculpture(c =>
    {
        var linen = Cloth(new(226, 224, 216));
        c.Garment(linen, 2, 0, (new(0, -2.6f, 0), 10.8f, 10.8f), (new(0, -1.2f, 0), 12.8f, 12.6f), (new(0, 0, 0), 15.4f, 14.6f));
        c.Turned(Rind, "M0 -1L9.4 -1C10.4 -3 10.4 -8 9.4 -10L0 -10Z", 0.8f);
        // Tipped by 90 degrees, the triangle lies flat with its point near the axis. Its broad end
        // at 16 is well past the rind at about 10, and its depth of 12 around y -6 covers the full
        // height, so the wedge is open at the top and the side.
        using (c.At(0, -6, 0, 0, 90, 0))
            c.Cut(Paste, "M1 -1L-1.6 16L9 16Z", 12, 0.1f, 0.2f, cut: true);
        // The centres lie on or near a surface, so that each ball leaves an open hollow. Three are
        // in the top at y -10, and (-5.2, 8.6) is about 10 from the axis, which is the rim.
        Holes(c, (0.4f, -7.4f, 4, 0.9f), (1, -4, 6.4f, 1.1f), (2.4f, -8, 2, 0.7f), (4.6f, -5.6f, 6.6f, 0.9f),
            (-5.2f, -6.4f, 8.6f, 1), (-7.8f, -4, 6, 0.8f), (7.8f, -6.6f, 6, 0.9f), (-2.6f, -10, 4, 0.9f),
            (4, -10, -3, 1.1f), (-5, -10, -2, 0.8f));
    }).Seen(0, 24);

    /// <summary>The cheese by itself, a piece of it cut out.</summary>
    public static Sculpture CutCheese { get; } = new Sculpture(c =>
    {
        // The same profile as in Cheese, one unit lower because there is no cloth beneath it.
        c.Turned(Rind, "M0 0L9.4 0C10.4 -2 10.4 -7 9.4 -9L0 -9Z", 0.8f);
        using (c.At(0, 0, 0, 18))
        {
            // A cube of 20 centred on (10, 10) spans 0 to 20 in x and z, so it takes exactly one
            // quarter with its corner on the axis.
            c.Block(Paste, new(10, -5, 10), new(20, 20, 20), 0.1f, 0.2f, cut: true);
            // Each hole has x 0 or z 0, which puts it on one of the two cut faces. They must stay
            // inside this turned frame to follow those faces.
            Holes(c, (0, -5.6f, 4, 1.1f), (0, -2.8f, 7, 0.9f), (4, -4.4f, 0, 1.2f), (7, -6.6f, 0, 0.7f), (6.6f, -2.4f, 0, 0.8f));
        }
    }).Seen(0, 24);

    /// <summary>
    /// Positions are read in whatever frame the caller has open.
    /// </summary>
    private static void Holes(Clay c, params (float X, float Y, float Z, float Size)[] holes)
    {
        foreach (var (x, y, z, size) in holes)
            c.Ball(Rind.Lit(-0.2f), new(x, y, z), size, 0.1f, cut: true);
    }

    public static Sculpture Slice { get; } = new Sculpture(c =>
    {
        c.Cut(Paste, "M-10 0L-10 -4.8L8 -7.6L8 0Z", 8.6f, 0.5f);
        // The slice is 8.6 deep, so z 4.3 is its front face.
        Holes(c, (-5, -2.2f, 4.3f, 1), (-0.6f, -3.6f, 4.3f, 0.8f), (2.4f, -1.6f, 4.3f, 1.2f), (5.4f, -5, 4.3f, 1.1f));
        // Both strips of rind are a little deeper than the paste, 9 and 8.9 against 8.6, so they
        // stand out from its faces.
        c.Cut(Rind, "M7.2 0.1L7.2 -7.8L9.6 -8.2L9.6 0.1Z", 9, 0.6f);
        c.Cut(Rind, "M-10.2 -4.7L-10.2 -5.7L9 -8.7L9 -7.6Z", 8.9f, 0.4f);
    }).Seen(-14, 18);

    /// <summary>It has two points.</summary>
    public static Sculpture CheeseKnife { get; } = new(c =>
    {
        c.Cut(Steel.Lit(0.1f),
            "M-2 -10.4L-2.3 -20C-2.2 -23 -0.8 -24.6 1.8 -25.2L1.5 -23.6L0.6 -22.6L3.2 -23.4"
                + "C2.4 -21 1.9 -19.4 1.9 -17L1.5 -10.4Z",
            0.7f, 0.2f);
        foreach (var y in new[] { -17f, -14.2f })
            c.Ball(Dark, new(-0.2f, y, 0.3f), new Vector3(0.7f, 0.9f, 0.3f));
        c.Block(Brass, new(-0.2f, -10.4f, 0), new(3.6f, 1.4f, 1.9f), 0.4f);
        c.Bend(Material.Mahogany, 1.5f, 1.7f, 0, new(-0.2f, -9.6f, 0), new(0.2f, -6, 0), new(-0.2f, -1.8f, 0));
        foreach (var y in new[] { -7.6f, -3.4f })
            c.Ball(Brass, new(0, y, 1.5f), new Vector3(0.5f, 0.5f, 0.3f));
    });

    /// <summary>A ring with six lines. Folded in the middle, both halves are alike; one corner is bitten off.</summary>
    public static Figure Pattern { get; } = new(new SKRect(-122, -122, 122, 122), p => PaintPattern(p, 120));

    /// <summary>
    /// Draws around the painter's current origin. The shapes are laid out for a half width of 120,
    /// so a half of 60 paints everything at half size.
    /// </summary>
    public static void PaintPattern(Painter p, float half)
    {
        using var place = p.At(0, 0, 0, half / 120);
        // The missing corner is the upper left, where hours 10 and 11 would be.
        using (var paper = Paths.Parse("M-40 -120L120 -120L120 120L-120 120L-120 -36C-110 -50 -100 -40 -96 -56"
            + "C-82 -54 -78 -70 -70 -78C-60 -78 -62 -92 -50 -96Z"))
            p.Form(paper, Material.Parchment.Lit(0.1f), 2, 5);
        p.SoftLine(Paths.Parse("M0 -118L0 118"), Tone.Shade.Fade(0.4f), 4, 1.5f);
        // Hour 10 is a notch but gets no line, as it falls in the missing corner. It can be found
        // by folding along x 0, which lays 2 on 10 and 3 on 9, so Notches has to stay symmetrical.
        foreach (var hour in Notches)
            if (hour != 10)
                Spoke(p, hour);
        // The arc takes the long way round, clockwise, and leaves its gap across hours 10 and 11.
        using (var ring = Paths.Parse("M-34 -77A84 84 0 1 1 -78 -31"))
            p.Line(ring, new(96, 66, 58), 7);
        for (var hour = 1; hour <= 12; hour++)
        {
            // Clock angles: sine gives x and minus cosine gives y, so 12 points up and 3 points
            // right.
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            if (hour is not (10 or 11))
                p.Line(sin * 79, -cos * 79, sin * 92, -cos * 92, new(96, 66, 58), 5);
        }
    }

    private static void Spoke(Painter p, int hour)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        p.Line(sin * 12, -cos * 12, sin * 88, -cos * 88, new(74, 140, 72), 11);
        p.Ball(sin * 90, -cos * 90, 9, Enamel(new(74, 140, 72)));
    }

    /// <summary>Green grips.</summary>
    public static Sculpture Shears { get; } = new(c =>
    {
        // The grips mirror each other in x, and the opposite z offsets let one pass in front of
        // the other at the pivot.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Glaze(new(66, 138, 80)), 1.1f, 1.4f, 0, new(side * -0.4f, -12.4f, side * 0.4f),
                new(side * 3.6f, -9, side * 0.3f), new(side * 5, -4.6f, 0),
                new(side * 4.4f, -1.2f, 0));
        c.Cut(Steel.Lit(0.1f), "M-0.8 -11.6C-3.6 -14 -4.2 -19.4 -1.4 -24C-0.2 -21 0.8 -17 1.4 -12Z", 0.9f, 0.25f);
        using (c.At(0, 0, 0.8f))
            c.Cut(Steel, "M1 -11.8C3.6 -12.8 4.4 -16 3.2 -19.6C2 -17 0.2 -15 -1 -12.6Z", 0.8f, 0.2f);
        c.Ball(Chrome, new(0, -12, 1.4f), new Vector3(1.3f, 1.3f, 0.7f));
        c.Bend(Steel, 0.35f, 0.35f, 0, new(-2.6f, -8.6f, 0), new(-0.8f, -7.4f, 0.6f), new(0.8f, -9, 0.6f), new(2.6f, -8, 0));
    });

    /// <summary>A gardener's saw with a bent blade.</summary>
    public static Sculpture Saw { get; } = new(c =>
    {
        // Runs from the tip back to the handle, two points per tooth and 1.1 to the left each
        // time. The first tooth goes from (14.60, -2.44) to (14.00, -3.24), and the sine bows the
        // row. The invariant culture matters, since a decimal comma would spoil the path.
        var teeth =
            string.Join("", Enumerable.Range(0, 17).Select(i => string.Create(System.Globalization.CultureInfo.InvariantCulture,
            $"L{14.6f - i * 1.1f:0.00} {-1.6f - MathF.Sin((16 - i) / 16f * 2.2f) * 2.4f + 1.1f:0.00}"
            + $"L{14 - i * 1.1f:0.00} {-2.4f - MathF.Sin((16 - i) / 16f * 2.2f) * 2.4f + 1.1f:0.00}")));
        c.Cut(Steel.Lit(0.1f), $"M-4 -8.6C4 -10 11 -8 15.4 -1.6{teeth}L-4 -4.4Z", 0.6f, 0.1f);
        c.Bend(Oak.Of(new(186, 112, 62)), 2, 1.7f, 0, new(-2.6f, -6.6f, 0), new(-8, -7.4f, 0),
            new(-12.4f, -5, 0), new(-13.4f, -1.6f, 0));
        foreach (var x in new[] { -4.6f, -7.4f })
            c.Ball(Brass, new(x, -7, 1.8f), new Vector3(0.7f, 0.7f, 0.4f));
    });

    /// <summary>Six sticks in a bundle.</summary>
    public static Sculpture Sticks { get; } = new(c =>
    {
        // The offset i - 2.5 runs from -2.5 to 2.5, which fans the sticks from -9 to 9 degrees.
        // Odd and even ones stand in two rows, at z 0.9 and -0.9.
        for (var i = 0; i < 6; i++)
            using (c.At((i - 2.5f) * 1.3f, 0, i % 2 * 1.8f - 0.9f, 0, 0, (i - 2.5f) * 3.6f))
            {
                var cane = Glaze(Bamboo.Lit(i % 3 * 0.06f - 0.12f));
                c.Rod(cane, 0.95f, 0.9f, 0, new(0, -1, 0), new(0, -23 + i % 3, 0));
                // Joints at 4, 10 and 16, and two higher on odd sticks, so that neighbours don't
                // line up.
                for (var y = 4; y < 22; y += 6)
                    c.Hoop(cane.Lit(0.2f), -y - i % 2 * 2, 0.95f, 0.3f);
            }
        // Three turns of cord. The thirteenth point repeats the first and closes the loop.
        foreach (var y in new[] { -12.6f, -11.6f, -10.6f })
            using (c.At(0, y, 0, scale: 1))
                c.Bend(Hemp, 0.5f, 0.5f, 0,
                    [.. Enumerable.Range(0, 13)
                        .Select(i => new Vector3(MathF.Sin(i * MathF.Tau / 12) * 5, 0, MathF.Cos(i * MathF.Tau / 12) * 2.6f))]);
    });

    /// <summary>A piece of cane that stands on (0, 0).</summary>
    public static void Stick(Painter p, float width, float length, SKColor? colour = null)
    {
        var cane = new Material(colour ?? Bamboo, Grain.None, Gloss: 0.35f);
        p.Form(Paths.Rect(-width / 2, -length, width, length), cane, width * 0.3f, upright: true);
        // Joints at 0.28, 0.61 and 0.94 of the length. A length of zero gives none.
        for (var y = length * 0.28f; y < length; y += length * 0.33f)
        {
            // A dark line with a light one just below it makes the joint look raised.
            p.Line(-width / 2, -y, width / 2, -y, cane.Color.Lit(-0.5f), width * 0.16f);
            p.Line(-width / 2, -y + width * 0.2f, width / 2, -y + width * 0.2f, cane.Color.Lit(0.4f), width * 0.1f);
        }
    }

    /// <summary>The bottom of a basket, as far as somebody got. It lies on the ground.</summary>
    public static Sculpture Woven { get; } = new(c =>
    {
        var cane = Glaze(new(176, 172, 96));
        for (var i = 0; i < 12; i++)
            using (c.At(0, -0.6f, 0, i * 30))
                c.Rod(cane.Lit(-0.26f), 0.62f, 0.5f, 0, new(0, 0, 0), new(0, 0, 14.4f + i % 3));
        for (var ring = 0; ring < 8; ring++)
        {
            // Four more strands per ring keep pace with the growing radius. The count stays even,
            // so the pattern of over and under also meets where the ring closes.
            var count = 8 + ring * 4;
            foreach (var (i, at) in Circle(count, 1.6f + ring * 1.5f, (ring % 2) * 0.2f - 1).Index())
                using (c.At(at.X, at.Y, at.Z, i * 360f / count))
                    c.Ball(cane.Lit((i + ring) % 2 * -0.2f + 0.04f), default,
                        new Vector3(1.32f, (i + ring) % 2 == 0 ? 1.1f : 0.6f, 0.86f), i == 0 ? 0 : 0.05f);
        }
    });

    /// <summary>Woven of cane, with a rim of vine and two handles.</summary>
    public static Sculpture Basket { get; } = new Sculpture(c => Weave(c)).Seen(0, 14);

    /// <summary>A peach doesn't roll in it.</summary>
    public static Sculpture BasketWithPeach { get; } = new Sculpture(c => Weave(c, () =>
    {
        using (c.At(0, -8, 0, 0, 0, 10, 1.15f))
            c.Put(OrchardThings.Peach);
    })).Seen(0, 14);

    /// <summary>Somebody sits in the basket, beside what he was paid with.</summary>
    public static Sculpture BasketWith(Sculpture monkey) => new Sculpture(c => Weave(c, () =>
    {
        // The monkey gets a sculpture of its own, so the cut is made in its own measure. The cut
        // edge comes to -10.4 * 0.92 - 6, about -15.6, just below the rim at -12.6 * 1.3, about
        // -16.4, which hides it.
        using (c.At(-2, -6, -1.4f, scale: 0.92f))
            c.Put(new Sculpture(seen =>
            {
                seen.Put(monkey);
                seen.CutBelow(-10.4f);          // his feet are in the basket
            }));
        using (c.At(6.2f, -13, 3.8f, 0, 0, 14, 0.8f))
            c.Put(OrchardThings.Peach);
    }, 1.3f)).Seen(0, 14);

    /// <summary>
    /// Shapes the basket and then whatever inside adds; null leaves it empty. The size applies to
    /// the basket alone.
    /// </summary>
    private static void Weave(Clay c, Action? inside = null, float size = 1)
    {
        using (c.At(0, 0, 0, scale: size))
        {
            var (cane, bark) = (Glaze(new(176, 172, 96)), new Material(new(128, 100, 62), Grain.Wood));
            c.Turned(cane.Lit(-0.5f), "M0 -0.4L8.4 -0.4L11 -12L9.8 -12L7.6 -2L0 -2Z", 0.2f);
            // Seven rows of 20 strands, widening from 8.7 to about 10.9 as they rise. Twenty is
            // even, so over and under alternate without a break.
            for (var row = 0; row < 7; row++)
                foreach (var (i, at) in Circle(20, 8.7f + row * 0.36f, -1.2f - row * 1.66f).Index())
                    using (c.At(at.X, at.Y, at.Z, i * 18))
                        c.Ball(cane.Lit((i + row) % 2 * -0.16f), default,
                            new Vector3(1.7f, 0.95f, (i + row) % 2 == 0 ? 0.95f : 0.5f));
            c.Hoop(bark, -12.6f, 11.2f, 1);
            foreach (var (i, at) in Circle(12, 11.4f, -12.8f).Index())
                c.Leaf(Green.Lit(i % 3 * 0.1f - 0.1f), at, 2.8f, i * 30, -50, i % 2 * 100 - 50);
            foreach (var side in new[] { -1, 1 })
                c.Bend(bark, 0.8f, 0.8f, 0, new(side * 11, -12, -3), new(side * 14.6f, -16.4f, -2),
                    new(side * 14.6f, -16.4f, 2), new(side * 11, -12, 3));
        }
        // Called after the scaled frame is closed, so the contents keep their own size and place.
        inside?.Invoke();
    }

    /// <summary>Woven of red cord, with a fringe. Its ends are beyond (-62, -11) and (62, -11).</summary>
    public static Sculpture Hammock { get; } = new(c =>
    {
        var (cord, gold) = (new Material(new(190, 52, 50), Grain.Cloth), Cloth(new(226, 150, 74)));
        // Takes along and across from -1 to 1. The middle hangs lowest, at y 14, and the ends rise
        // to 14 - 25 = -11, where the hammock is hung. The width narrows from 24 to 17 on each
        // side.
        static Vector3 At(float along, float across, float off) =>
            new(along * 62, 14 - along * along * 25 - across * across * 7 - off, across * (24 - along * along * 7));
        for (var i = 0; i <= 19; i++)
        {
            var across = i / 9.5f - 1;
            // Neighbouring cords rise and dip by turns, which looks woven. The & 1 also works for
            // a negative k + i, where % 2 could give -1.
            c.Bend(i % 5 == 0 ? cord.Of(new(226, 150, 74)) : cord.Lit(i % 2 * 0.1f - 0.05f), 1.5f, 1.5f, 0,
                [.. Enumerable.Range(-6, 13).Select(k => At(k / 6f, across, ((k + i) & 1) * 0.7f))]);
        }
        for (var k = 0; k < 25; k++)
        {
            // Dividing by 12.6 keeps the outermost tassels at about 0.95, just short of the ends.
            var along = (k - 12) / 12.6f;
            var hem = At(along, 1, 0);
            c.Ball(gold.Lit(-0.1f), hem + new Vector3(0, 1, 0.8f), new Vector3(1.3f, 1.1f, 1.2f));         // a tassel
            for (var strand = -2; strand <= 2; strand++)
                c.Rod(gold.Lit(strand % 2 * 0.1f), 0.6f, 0.45f, 0.2f, hem + new Vector3(strand * 0.3f, 1.6f, 0.9f),
                    hem + new Vector3(strand * 0.85f + k % 3 * 0.3f, 6.6f - strand * strand * 0.2f, 1.3f));
        }
    });

    /// <summary>Cold water in a ring of stones, and one in its middle.</summary>
    public static Sculpture Spring { get; } = new(c =>
    {
        var (stone, water) = (new SKColor(98, 132, 138), new Material(new(84, 178, 180), Grain.None, 1, 0, 0.8f));
        c.Ball(water, new(0, -1, 0), new Vector3(29, 0.7f, 22));
        foreach (var (i, radius) in new[] { 14f, 18.6f, 23.4f }.Index())
            c.Hoop(water.Lit(0.28f - i * 0.07f), -1.7f, radius, 0.3f);
        for (var i = 0; i < 21; i++)
        {
            // The kind runs 0, 2, 4, 1, 3 and repeats, so height, tilt, shade and size vary from
            // stone to stone yet come out the same each time.
            var ((sin, cos), kind) = (MathF.SinCos(i * MathF.Tau / 21), i * 7 % 5);
            using (c.At(sin * 32, -1.6f - kind * 0.4f, cos * 24.6f, i * 360f / 21 + kind * 8, kind * 3 - 6, kind * 4 - 8))
                c.Block(Slate.Of(stone.Lit(kind * 0.07f - 0.12f)), default, new(9.4f + kind * 0.5f, 6 + kind, 8), 2.6f);
        }
        foreach (var (x, z, size) in new[] { (-33f, 8f, 4f), (-28, 17, 3), (31, 12, 4.4f), (34, -4, 3),
            (-12, 25, 3), (19, 22, 3.4f) })
            c.Ball(new(new(86, 124, 84), Grain.Cloth), new(x, -5.2f, z), new Vector3(size * 1.3f, 1.8f, size));
        // Its top is at -4, above the water at about -1.7.
        c.Block(Slate.Of(stone.Lit(0.12f)), new(0, -2, 1), new(25, 4, 19), 1.6f);
    });

    /// <summary>What a saw leaves of a cane.</summary>
    public static Sculpture Stump(float high = 9, int kind = 0) => new(c =>
    {
        var green = Glaze(Bamboo.Lit(kind % 2 * 0.06f - 0.1f));
        // The outer tube is made taller than wanted, to leave something for the slanting cut to
        // take off.
        c.Turned(green, FormattableString.Invariant($"M0 0L3 0L3 {-high - 5}L0 {-high - 5}Z"), 0.2f);
        // Hollows the cane from 0.6 of high upwards and leaves a wall of 0.8. It goes past the
        // top, so the tube is open.
        c.Turned(Glaze(new(196, 190, 126)), FormattableString.Invariant($"M0 {-high * 0.6f}L2.2 {-high * 0.6f}L2.2 {-high - 7}L0 {-high - 7}Z"), 0.2f, cut: true);
        // The tilted block saws the top off at 38 degrees, and kind turns the slant. With high 9
        // it is centred at -14 and reaches down to about -9.6 on the axis, so the stump ends near
        // high.
        using (c.At(0, -high - 5, 0, kind * 50 - 20, 38))
            c.Block(Glaze(new(226, 222, 168)), default, new(14, 7, 14), 0.2f, cut: true);
        c.Hoop(green.Lit(0.14f), -high * 0.45f, 3, 0.5f);
    });
}
