/*
 * Models and paints the props of an orchard: solid things are lambdas that build on a Clay, flat
 * pictures are methods that draw on a Painter, and some of these set the solids into a picture.
 * Height runs along negative y, and z comes toward the viewer. Flowers ties several members
 * together: its names choose the shape in Flower, its order sets the clocks on the sheet, and its
 * indices are those of FlowerOf and PutFlower. Static members initialise from top to bottom, so
 * Flowers must stay above AllFlowers, and LittleBee above Bees.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>What is found among trees and bee houses.</summary>
internal static class OrchardThings
{
    /// <summary>
    /// Rung i lies at y = -5 - 7i, so the sixth is at -40, under the tops of the sides at -44. A
    /// seventh would be at -47, beyond the wood.
    /// </summary>
    private const int Rungs = 6;

    /// <summary>The flowers of the wet sheet, in the order in which they wake.</summary>
    public static readonly (string Name, SKColor Colour)[] Flowers =
        [("lotus", new(226, 150, 190)), ("sunflower", new(244, 190, 60)), ("hibiscus", new(214, 60, 76)),
            ("rose", new(196, 48, 90)), ("tulip", new(238, 120, 60)), ("blossom", new(246, 208, 214))];

    /// <summary>The old ladder has lost two rungs.</summary>
    /// <param name="hasRungs">Two new ones are in, but loose.</param>
    public static Sculpture Ladder(bool isWhole, bool hasRungs = false) => new(c =>
    {
        var old = isWhole ? Ash : Ash.Of(new(150, 134, 112));
        foreach (var side in new[] { -1, 1 })
        {
            c.Bend(old, 1.25f, 1.15f, 0, new(side * 6.4f, 0, 0), new(side * 6.1f, -20, 0.3f), new(side * 5.6f, -44, 0));
            // The sides lean inward by 0.018 for each unit of height: 6.4 - 44 * 0.018 is about
            // 5.6, their x at the top. The grooves use the same slope, with 0.009 times the sum of
            // both ends for the middle, so that they stay on the wood.
            foreach (var (x, from, to) in new[] { (-0.5f, -1f, -17f), (0.3f, -6, -30), (-0.3f, -22, -42), (0.6f, -33, -44) })       // its grain has opened
                c.Groove(old.Lit(-0.45f), 0.13f, new(side * (6.4f + from * 0.018f) + x, from, 1.2f), new(side * (6.4f + (from + to) * 0.009f) + x * 0.8f, (from + to) / 2, 1.4f), new(side * (6.4f + to * 0.018f) + x, to, 1.1f));
            foreach (var (x, y) in new[] { (6.4f, 1.2f), (5.6f, -45.2f) })          // sawn off
                c.Block(old.Lit(0.1f), new(side * x, y, 0), new(4, 1.6f, 4), 0.1f, cut: true);
            // Marks where rungs 2 and 3 are fixed, at y = -19 and -26: steel once the ladder is
            // whole, dark until then, even with hasRungs. The same two numbers come back in the
            // loop below and must change with it.
            foreach (var i in new[] { 2, 3 })
                c.Ball(isWhole ? Steel : Dark, new(side * 6, -5 - i * 7, 1.2f), new Vector3(0.5f, 0.5f, 0.3f));
        }
        for (var i = 0; i < Rungs; i++)
            if (isWhole || hasRungs || i is not (2 or 3))
                c.Rod(i is 2 or 3 ? Ash.Lit(0.2f) : old.Lit(0.05f), 0.95f, 0.95f, 0, new(-6.2f, -5 - i * 7, 0),
                    new(6.2f, -5 - i * 7 + i % 2 * 0.4f, 0));
    });

    public static Sculpture TwoRungs { get; } = new(c =>
    {
        foreach (var (y, z, turn) in new[] { (-7f, -1.6f, -10f), (-2.6f, 1.6f, -10) })
            using (c.At(0, y, z, 0, 0, turn))
            {
                c.Rod(Ash.Lit(0.2f), 1.5f, 1.5f, 0, new(-10, 0, 0), new(10, 0, 0));
                foreach (var side in new[] { -1, 1 })
                    c.Rod(Ash.Lit(0.3f), 0.9f, 0.9f, 0, new(side * 10, 0, 0), new(side * 12.4f, 0, 0));
            }
    });

    /// <summary>Brass, with a swallow.</summary>
    public static Sculpture Knob { get; } = new(c =>
    {
        using (c.At(0, -7, 0, nod: 90))
            c.Turned(Brass.Lit(-0.16f), "M0 -0.6L6.4 -0.6L7 0.2L6.6 0.9L0 0.9Z", 0.3f);
        c.Ball(Brass, new(0, -7, 3.4f), new Vector3(5.2f, 5.2f, 4));
        using (c.At(0, -7, 5.8f, roll: 38, scale: 0.062f))
            c.Cut(Dark, Engraving.SwallowOutline, 66, 2);
    });

    /// <summary>A red cheek and two leaves.</summary>
    public static Sculpture Peach { get; } = new(c =>
    {
        var skin = new Material(new(238, 162, 104), Grain.Cloth, 0.5f, 0.25f, 0.06f);
        c.Ball(skin, new(0, -5.6f, 0), new Vector3(6.5f, 5.7f, 6.3f));
        // Presses the hollow for the stalk: the flesh ends at -11.3 and the cut reaches down to
        // -10.6. The stalk starts at -10.4, a little deeper, so it does not hover.
        c.Ball(skin, new(0, -12, 0.4f), new Vector3(1.5f, 1.4f, 1.5f), 1.2f, cut: true);
        c.Blush(skin, new(206, 52, 74, 210), new(4.2f, -6, 3.8f), 6);
        c.Blush(skin, new(222, 84, 84, 170), new(-4.8f, -8, 3), 4);
        c.Bend(Oak.Lit(-0.3f), 0.45f, 0.5f, 0, new(0.1f, -10.4f, 0), new(0.2f, -12.4f, 0), new(1, -13.8f, 0));
        c.Leaf(Green, new(0.8f, -12.8f, 0.6f), 5, 0, 20, 66);
        c.Leaf(Green.Lit(-0.14f), new(0, -12.4f, 0), 4.2f, 0, 10, -58);
    });

    /// <summary>
    /// The flat peach, with its foot at (0, 0). The stalk is painted first because it begins at
    /// -122, inside the body, which then covers its lower end; the leaves come last and lie over
    /// both.
    /// </summary>
    public static void PaintPeach(Painter p)
    {
        p.Strand("M2 -122C0 -140 8 -152 6 -164", new(122, 88, 58), 7);
        using (var body =
            Paths.Parse("M0 -128C40 -134 78 -110 76 -64C74 -22 40 0 0 0C-40 0 -76 -22 -76 -64C-78 -110 -40 -134 0 -128Z"))
        {
            p.Shadow(body, 4, 0.45f);
            using var paint = new SKPaint { IsAntialias = true };
            // The light sits at the upper left. The right edge at (76, -64) is about 107 away,
            // 0.81 of the radius of 132, so its colour falls between the last two.
            paint.Shader = SKShader.CreateRadialGradient(new SKPoint(-28, -88), 132,
                [new(255, 226, 150), new(250, 176, 96), new(222, 84, 66), new(168, 46, 62)],
                [0, 0.34f, 0.74f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(body, paint);
            using (p.Inside(body))
            {
                p.SoftLine(Paths.Parse("M-54 -82C-52 -104 -36 -116 -20 -114"), SKColors.White.Fade(0.45f), 12, 6);
            }
        }
        p.Leaf(6, -136, 74, -16, Apple.Lit(-0.05f));
        p.Leaf(2, -140, 62, 206, Apple.Lit(-0.2f));
    }

    /// <summary>Bent, and straightened again.</summary>
    public static Sculpture Nails { get; } = new(c =>
    {
        // Depth is x * 0.3, about -0.8 and 0.8, so one nail lies before the other. Each runs from
        // its head at -6.8 to its tip at 7.6 about a centre at -7.6, which brings the tips down
        // almost to the ground.
        foreach (var (x, turn) in new[] { (-2.6f, -24f), (2.8f, -20) })
            using (c.At(x, -7.6f, x * 0.3f, 0, 0, turn))
            {
                var iron = Steel.Of(new(168, 156, 150));          // the rust is on their heads
                c.Bend(iron, 0.7f, 0.65f, 0, new(0, -6.4f, 0), new(0.2f, -2.4f, 0), new(-0.1f, 2, 0), new(0.1f, 5, 0));
                c.Rod(iron, 0.65f, 0.1f, 0.2f, new(0.1f, 5, 0), new(0, 7.6f, 0));
                c.Block(Rust.Lit(0.15f), new(0, -6.8f, 0), new(3.6f, 1, 3.6f), 0.35f);
            }
    });

    /// <summary>A garden, and beside each flower a little clock.</summary>
    public static Figure Sheet { get; } = new(new SKRect(-104, -136, 104, 136), p => PaintSheet(p, 104, 136));

    /// <summary>The sheet about (0, 0), half so wide and high.</summary>
    public static void PaintSheet(Painter p, float width, float height)
    {
        var sheet = new SKRect(-width, -height, width, height);
        p.Shadow(sheet, width * 0.05f);
        p.Shape(sheet, Material.Parchment.Lit(0.25f), 4, depth: 0.4f);
        using (p.Inside(sheet))
            for (var i = 0; i < 3; i++)
                using (var stain =
                    Paths.Oval(Paths.Rect(-width + i * width * 0.6f, -height + i * height * 0.7f, width * 0.9f, height * 0.5f)))
                    p.SoftFill(stain, new SKColor(126, 168, 186).Fade(0.2f), width * 0.08f);
        // They don't stand in the order in which they wake.
        for (var i = 0; i < Flowers.Length; i++)
        {
            // Turns a cell number into an index of Flowers: the cells hold tulip, lotus, rose,
            // blossom, sunflower, hibiscus. The list must name each index once and be as long as
            // Flowers.
            var flower = new[] { 4, 0, 3, 5, 1, 2 }[i];
            var cell = sheet.Shrink(width * 0.07f).Cell(i, 2, 3);
            PutFlower(p, flower, cell.Left + cell.Width * 0.28f, cell.MidY, cell.Width * 0.46f);
            // Index plus five is the hour, so lotus has 5 o'clock and blossom 10; a new order in
            // Flowers changes the clocks too.
            DrawnClock(p, cell.Left + cell.Width * 0.76f, cell.MidY, cell.Width * 0.2f, 5 + flower);
        }
    }

    /// <summary>A clock in ink, by a hand that was in no hurry.</summary>
    private static void DrawnClock(Painter p, float x, float y, float radius, int hour)
    {
        var ink = new SKColor(66, 54, 74);
        // The tilt comes from the hour, not from chance: 7 * 7 % 5 - 2 is 2 degrees, 8 * 7 % 5 - 2
        // is -1. What follows is drawn for a radius of 50 and scaled to the one asked for.
        using var place = p.At(x, y, hour * 7 % 5 - 2, radius / 50);
        using (var face = Paths.Parse("M2 -50C30 -51 51 -28 50 1C49 30 27 51 -1 50C-30 49 -51 27 -49 -2C-47 -30 -26 -49 6 -48"))
            p.Line(face, ink, 5);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            p.Line(sin * 45, -cos * 45, sin * (i % 3 == 0 ? 33 : 39), -cos * (i % 3 == 0 ? 33 : 39), ink, i % 3 == 0 ? 5 : 3);
        }
        // Sine for x and minus cosine for y go clockwise from the top. At 9 the sine is -1 and the
        // cosine 0, so the short red hand ends at (-22, 0). The long hand points up whatever the
        // hour, for these are full hours.
        var (toX, toY) = MathF.SinCos(hour * MathF.Tau / 12);
        p.Line(0, 2, 1, -32, ink, 4.5f);
        p.Line(0, 0, toX * 22, -toY * 22, new(176, 52, 48), 8);
        p.Fill(Paths.Circle(0, 0, 5), ink);
    }

    /// <summary>One flower in enamel, as the garden door has it. It looks at the viewer.</summary>
    public static Sculpture FlowerOf(int flower) => AllFlowers[flower];

    /// <param name="size">Of its longer side.</param>
    public static void PutFlower(Painter p, int flower, float x, float middle, float size)
    {
        // Fits the longer side to size. A box 10 wide and 6 high at size 50 gives a height of 30;
        // one taller than wide gets 50, since the ratio is held at 1. The foot then goes half that
        // height below the middle.
        var box = FlowerOf(flower).Bounds;
        var high = size * MathF.Min(1, box.Height / box.Width);
        p.Put(FlowerOf(flower), x, middle + high / 2, high, Footing.Hanging);
    }

    private static readonly Sculpture[] AllFlowers =
        [.. Flowers.Select(flower => new Sculpture(c => Flower(c, flower.Name, flower.Colour)).Seen(0, 0))];

    private static void Flower(Clay c, string name, SKColor colour)
    {
        var yellow = Glaze(new(238, 196, 84));
        Material Petal(float light) => Glaze(colour.Lit(light));
        switch (name)
        {
            case "lotus":
                foreach (var (turn, size, light, z) in new[] { (-80f, 0.9f, -0.24f, 0f), (80, 0.9f, -0.24f, 0),
                    (-52, 1, -0.14f, 0.5f), (52, 1, -0.14f, 0.5f),
                    (0, 1.06f, -0.1f, 0.2f), (-26, 0.94f, 0, 1.1f), (26, 0.94f, 0, 1.1f), (0, 0.74f, 0.1f, 1.8f) })
                    using (c.At(0, 3.4f, z, 0, 0, turn, size))
                        c.Cut(Petal(light), "M0 0.6C-2.4 -1.4 -2.2 -4.8 0 -7.6C2.2 -4.8 2.4 -1.4 0 0.6Z", 0.9f, 0.4f);
                break;
            case "sunflower":
                for (var i = 0; i < 26; i++)
                    using (c.At(0, 0, i % 2 * 0.5f, 0, 0, i * 360f / 26))
                        c.Cut(Petal(i % 2 * 0.1f - 0.08f), "M0 -2C-1 -3 -0.9 -4.6 0 -5.8C0.9 -4.6 1 -3 0 -2Z", 0.6f, 0.25f);
                c.Ball(Glaze(new(92, 56, 38)), new(0, 0, 0.5f), new Vector3(2.7f, 2.7f, 1.1f));
                for (var i = 0; i < 22; i++)
                {
                    // Each seed turns 2.4 radians, about 137.5 degrees, beyond the last, and its
                    // distance grows with the square root of i, which spreads the seeds evenly.
                    // They sink from 1.5 to about 1.1 toward the rim because the disc is domed.
                    var (sin, cos) = MathF.SinCos(i * 2.4f);
                    var far = MathF.Sqrt(i / 22f) * 2.2f;
                    c.Ball(Glaze(new(132, 84, 46)), new(sin * far, cos * far, 1.5f - far * 0.2f), 0.3f);
                }
                break;
            case "hibiscus":
                for (var i = 0; i < 5; i++)
                    using (c.At(0, 0, i % 2 * 0.4f, 0, 0, i * 72))
                        c.Cut(Petal(i % 2 * 0.1f - 0.06f),
                            "M0 0.4C-1.6 -1 -3.8 -3 -3 -5.2C-2 -6.2 -0.8 -5.4 0 -5.8"
                                + "C0.9 -5.4 2 -6.2 3 -5.2C3.8 -3 1.6 -1 0 0.4Z",
                            0.9f, 0.4f);
                c.Ball(Glaze(colour.Lit(-0.4f)), new(0, 0, 0.6f), new Vector3(1.5f, 1.5f, 0.5f));
                c.Bend(yellow, 0.5f, 0.4f, 0, new(0, 0, 0.8f), new(1.4f, -1.8f, 2), new(2.8f, -3.4f, 2.4f));
                foreach (var (x, y) in new[] { (2.8f, -4.1f), (3.5f, -3.5f), (2.2f, -3.4f), (3, -2.8f) })
                    c.Ball(yellow, new(x, y, 2.5f), 0.42f);
                break;
            case "rose":
                // From the outer ring to the heart, each is nearer and lighter: z = 2.6 - 0.6 *
                // ring gives 0.5, 1.22 and 1.94. Adding ring to the angle turns each by another
                // amount, so the petals do not line up.
                foreach (var (ring, count, size) in new[] { (3.5f, 7, 2.5f), (2.3f, 5, 2), (1.1f, 3, 1.5f) })
                    for (var i = 0; i < count; i++)
                    {
                        var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + ring);
                        c.Ball(Petal(0.18f - ring * 0.07f + i % 2 * 0.05f), new(sin * ring, cos * ring, 2.6f - ring * 0.6f),
                            new Vector3(size, size, 0.9f));
                    }
                c.Bend(Petal(-0.34f), 0.24f, 0.2f, 0, new(0.2f, 0, 3.1f), new(0.9f, 0.6f, 3), new(0.2f, 1.4f, 2.9f),
                    new(-1.1f, 0.7f, 2.9f), new(-0.8f, -1.1f, 2.9f), new(0.9f, -1.5f, 2.8f));
                break;
            case "tulip":
                c.Bend(Green, 0.5f, 0.5f, 0, new(0, 1, 0), new(0.2f, 3.4f, 0), new(-0.2f, 5.8f, 0));
                c.Leaf(Green, new(-0.2f, 5.8f, 0.3f), 4.6f, 0, 0, 46);
                c.Leaf(Green.Lit(-0.12f), new(-0.2f, 5.8f, 0.2f), 4.2f, 0, 0, -42);
                foreach (var (x, turn, light, z) in new[] { (-1.5f, -14f, -0.12f, 0f),
                    (1.5f, 14, -0.06f, 0.2f), (0, 0, 0.08f, 1) })
                    using (c.At(x * 0.6f, 1.8f, z, 0, 0, turn))
                        c.Cut(Petal(light), "M0 0.6C-2.6 0.2 -2.8 -4 0 -7.6C2.8 -4 2.6 0.2 0 0.6Z", 1.2f, 0.5f);
                break;
            // Takes blossom and also a name that has no case, which would be drawn as a blossom in
            // its own colour, with no error.
            default:
                for (var i = 0; i < 5; i++)
                    using (c.At(0, 0, i % 2 * 0.3f, 0, 0, i * 72 + 36))
                        c.Ball(Petal(i % 2 * 0.04f - 0.06f), new(0, -3.1f, 0), new Vector3(2.3f, 2.5f, 0.8f));
                c.Ball(Glaze(new(206, 92, 116)), new(0, 0, 0.5f), new Vector3(1.3f, 1.3f, 0.7f));
                foreach (var at in Enumerable.Range(0, 8).Select(i => MathF.SinCos(i * MathF.Tau / 8)))
                    c.Ball(yellow, new(at.Sin * 1.9f, at.Cos * 1.9f, 1.1f), 0.34f);
                break;
        }
    }

    /// <summary>A bee, carved and painted long ago, on old boards. Its nails are things of their own.</summary>
    public static Sculpture BeeSign { get; } = new Sculpture(c =>
    {
        var boards = Ash.Of(new(176, 158, 130)) with { Carved = 1.6f };
        foreach (var (i, (y, left, right)) in new[] { (-54f, -40f, 39f), (-38.6f, -39, 40.6f), (-23.2f, -41, 39.4f),
            (-7.8f, -39.4f, 40) }.Index())
            c.Block(boards.Lit(i % 3 * 0.07f - 0.12f), new((left + right) / 2, y, i % 2 * 0.4f), new(right - left, 15, 3), 0.9f);
        foreach (var x in new[] { -30f, 30 })
            c.Block(boards.Lit(-0.3f), new(x, -31, -2.6f), new(7, 60, 2.4f), 0.6f);
        var (gold, black, wing) = (new Material(new(222, 158, 52), Grain.Wood, 0.6f, 0.6f, 0.2f),
            new Material(new(66, 48, 42), Grain.Wood, 0.6f, 0.5f, 0.2f),
            new Material(new(206, 214, 204), Grain.Wood, 0.8f, 0.6f, 0.15f));
        // Stays in force to the end of the lambda, so what follows is measured from the bee's
        // middle and tilted with it. Anything more for the boards belongs above this line.
        using var bee = c.At(2, -27, 2, 0, 0, -10);
        foreach (var (x, turn, size) in new[] { (-5f, -30f, 1f), (6, 16, 1.1f) })
            using (c.At(x, -8, 0.4f, 0, 0, turn, size))
            {
                c.Cut(wing, "M0 1C-7 -3 -7.6 -13 -1 -18C6 -15 7.4 -4 0 1Z", 1.5f, 0.6f);
                foreach (var to in new[] { -3.6f, 0, 3.4f })
                    c.Rod(wing.Lit(-0.28f), 0.34f, 0.2f, 0, new(0, -1, 0.8f), new(to, -12.4f, 0.8f));
            }
        for (var i = 0; i < 7; i++)
        {
            // Heights follow an ellipse: 8.1 at i = 0, 9.4 near i = 3 and 7 at i = 6. The root
            // holds while i - 2.6 is at most 5.1; a ninth ring, i = 8, would give NaN.
            var (x, high) = (-8 + i * 4.2f, 9.4f * MathF.Sqrt(1 - MathF.Pow((i - 2.6f) / 5.1f, 2)));
            c.Ball(i % 2 == 0 ? gold : black, new(x, 0, 0.6f), new Vector3(3.1f, high, 3.6f));
        }
        c.Ball(black, new(-15, -0.6f, 0.8f), new Vector3(5.2f, 5.6f, 3.6f));
        c.Ball(White, new(-16.6f, -2, 3.8f), new Vector3(1.1f, 1.4f, 0.7f));
        c.Rod(black, 0.8f, 0.3f, 0, new(20, 0, 0.8f), new(24, 0.6f, 0.8f));
        foreach (var (x, y) in new[] { (-21f, -11f), (-16, -12.4f) })
        {
            c.Bend(black, 0.5f, 0.4f, 0, new(-16, -4.6f, 1), new((x - 16) / 2 - 1, y + 2, 1), new(x, y, 1));
            c.Ball(black, new(x, y, 1), 0.9f);
        }
        for (var i = 0; i < 3; i++)
            c.Bend(black, 0.6f, 0.35f, 0, new(-8 + i * 5, 8, 0.6f), new(-10 + i * 5, 11.4f, 0.8f), new(-8 + i * 5, 14, 0.6f));
    }).Seen(0, 0);

    public static Sculpture SignNail { get; } = new Sculpture(c =>
    {
        c.Ball(Rust, default, new Vector3(2.5f, 2.5f, 1.6f));
        c.Block(Rust.Lit(0.16f), new(0, 0, 1.3f), new(2.8f, 0.5f, 0.6f), 0.2f);
    }).Seen(0, 0);

    /// <summary>A bee house like a small villa: a roof, a balcony, a door with a bell.</summary>
    /// <param name="hasKnob">The bell is a brass knob.</param>
    public static Sculpture BeeVilla(SKColor paint, bool hasKnob = false) => new Sculpture(c =>
    {
        var (wall, trim, roof) =
            (new Material(paint.Lit(-0.08f), Grain.Wood, 1, 0.35f), Glaze(new(232, 226, 210)), Slate.Lit(0.05f));
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            c.Rod(Ash.Lit(-0.3f), 1.5f, 1.7f, 0, new(x * 11, -10, z * 7), new(x * 13, -0.6f, z * 9));
        c.Block(wall, new(0, -22, 0), new(30, 26, 20), 0.8f);
        for (var i = 0; i < 5; i++)
            c.Block(wall.Lit(-0.2f), new(0, -13 - i * 4.6f, 0), new(30.3f, 0.5f, 20.3f), 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            // Frame, lit pane and bar have their front faces at 10.6, 11 and 11.3. Without these
            // steps the frame would swallow the other two.
            c.Block(trim, new(side * 8.4f, -27, 10), new(6.6f, 8, 1.2f), 0.4f);
            c.Block(new(new(246, 190, 92), Grain.None) { Glow = 0.4f }, new(side * 8.4f, -27, 10.5f), new(4.2f, 5.6f, 1), 0.2f);
            c.Block(trim, new(side * 8.4f, -27, 10.9f), new(0.7f, 6, 0.8f), 0.2f);
        }
        // The gable rises 13 over a half width of 15, a slope of about 41 degrees, which is the
        // roll of the two roof slabs below. Change one and the other must follow.
        c.Cut(wall, "M-15 -34L0 -47L15 -34Z", 19, 0.5f);
        c.Ball(Dark, new(0, -38.4f, 9.4f), new Vector3(2.2f, 2.2f, 1));
        foreach (var side in new[] { -1, 1 })
            using (c.At(side * 9.4f, -41.4f, 0, roll: side * 41))
            {
                c.Block(roof, default, new(26, 1.8f, 25), 0.6f);
                // In C# a remainder keeps its sign: i = -1 gives a tint of -0.2, i = 1 gives 0 and
                // the even rows give -0.1, so the slates have three shades.
                for (var i = -2; i <= 2; i++)
                    c.Block(roof.Lit(i % 2 * 0.1f - 0.1f), new(i * 4.8f, -0.9f, 0), new(4.5f, 0.8f, 25.4f), 0.3f);
            }
        using (c.At(0, -9.4f, 10))
        {
            c.Cut(trim, "M-4.6 0L-4.6 -8C-4.6 -13 4.6 -13 4.6 -8L4.6 0Z", 1.4f, 0.3f);
            c.Cut(Cloth(paint.Lit(-0.5f)), "M-3.2 0L-3.2 -7.6C-3.2 -11 3.2 -11 3.2 -7.6L3.2 0Z", 2, 0.3f);
        }
        c.Block(trim, new(0, -9, 4), new(34, 1.8f, 22), 0.6f);
        c.Block(Material.Brick, new(8.4f, -48, -2), new(4, 9, 4), 0.4f);
        if (hasKnob)
            c.Ball(Brass, new(7, -15, 10.8f), 1.7f);
    }).Seen(-14, 10);

    /// <summary>In its true size.</summary>
    public static Sculpture LittleBee { get; } = new(c => Bee(c, isAtRest: false));

    /// <summary>
    /// Shapes a bee about 2.3 units long with its head toward +x. Five balls overlap, with half
    /// heights 0.38, 0.47, 0.56, 0.47 and 0.38; the wings are either laid flat along the back or
    /// raised.
    /// </summary>
    private static void Bee(Clay c, bool isAtRest)
    {
        var (gold, black) = (new Material(new(222, 160, 56), Grain.Cloth), new Material(new(58, 44, 40), Grain.Cloth));
        for (var i = 0; i < 5; i++)
            c.Ball(i % 2 == 0 ? gold : black, new(-0.6f + i * 0.3f, 0, 0),
                new Vector3(0.3f, 0.56f - MathF.Abs(i - 2) * 0.09f, 0.56f - MathF.Abs(i - 2) * 0.09f), i == 0 ? 0 : 0.05f);
        c.Ball(black, new(1, 0, 0), 0.38f);
        foreach (var side in new[] { -1, 1 })
            if (isAtRest)
                c.Ball(Glaze(new(176, 146, 104)), new(-0.4f, -0.5f, side * 0.28f), new Vector3(0.9f, 0.1f, 0.3f));
            else
                using (c.At(0, -0.4f, side * 0.2f, 0, side * 40, -20))
                    c.Ball(Glass(new(222, 232, 232)), new(0, -0.7f, 0), new Vector3(0.4f, 0.8f, 0.1f));
    }

    /// <summary>From the side, from behind, and from above; then the same with folded wings, as they hang on each other.</summary>
    private static readonly Sculpture[] Bees = [.. new[] { LittleBee, new(c => Bee(c, isAtRest: true)) }
        .SelectMany(bee => new[] { bee.Seen(0, 24), bee.Seen(48, 40), bee.Seen(-26, 78) })];

    /// <param name="size">From its head to its sting.</param>
    public static void Bee(Painter p, float x, float y, float size, float turn = 0, int pose = 0)
    {
        using var place = p.At(x, y, turn);
        // Bees holds six views: 0 to 2 in flight, 3 to 5 at rest. A pose of 7 comes round to 1,
        // but a negative one can fall outside the array. Dividing by 2.4, roughly the model's
        // length, turns a size in the picture into a scale.
        p.PutAt(Bees[pose % Bees.Length], 0, 0, size / 2.4f, Footing.Free);
    }

    /// <summary>Bees that hang on each other like a brown pear, 500 wide and 650 high: those within are small and in the dark.</summary>
    public static void Swarm(Painter p)
    {
        using var pear = Paths.Parse("M650 130C760 130 770 270 850 400C930 590 820 770 650 780C480 770 370 590 450 400C530 270 540 130 650 130Z");
        p.Shadow(pear, 30, 0.5f);
        using (p.In(SKMatrix.CreateScale(0.93f, 0.95f, 650, 470)))
            p.Fill(pear, new(84, 48, 22));
        var dice = p.Dice(pear.Bounds);
        // Layers go from back to front: small and dim first, then larger, brighter and farther in
        // from the edge. Each tint is released at the end of its pass, so they do not add up.
        foreach (var (size, air, inset) in new[] { (54f, new SKColor(168, 124, 70), 0f), (66, new(236, 190, 112), 0.05f), (84, new(255, 236, 176), 0.16f) })
        {
            using var tint = p.Tinted(air);
            for (var y = 150f; y < 780; y += size * 0.66f)
                for (var x = 390f; x < 910; x += size * 0.86f)
                {
                    // The grid steps are smaller than a bee, so bees overlap, and each is shifted
                    // by up to 0.4 of its size. The dice are drawn in sequence: a draw added or
                    // left out changes those that follow.
                    SKPoint at = new(x + dice.Between(-0.4f, 0.4f) * size, y + dice.Between(-0.4f, 0.4f) * size);
                    var (turn, pose) = (dice.Between(0, 360), 3 + dice.Below(3));
                    // Pushing the point away from (650, 470) before the test shrinks the pear for
                    // this layer: with 0.16, x = 800 is tested as 824. The front layer also drops
                    // about 42 in 100, so that the bees behind it can be seen.
                    if (!pear.Contains(650 + (at.X - 650) * (1 + inset), 470 + (at.Y - 470) * (1 + inset)) || (size > 70 && dice.Between(0, 1) < 0.42f))
                        continue;
                    using (var shade = Paths.Oval(Paths.Rect(at.X - size * 0.44f, at.Y - size * 0.16f, size * 0.96f, size * 0.56f)))
                        p.SoftFill(shade, new SKColor(24, 14, 18).Fade(0.6f), size * 0.09f);
                    Bee(p, at.X, at.Y, size, turn, pose);
                }
        }
        // These fly outside the pear. Their pose comes from the size, 62 % 3 = 2 or 54 % 3 = 0, so
        // a new size may change the view too.
        foreach (var (x, y, size, turn) in new[] { (320f, 250f, 62f, 20f), (980, 180, 54, 160), (1010, 420, 74, 200), (300, 560, 70, -30), (960, 690, 58, 150), (420, 120, 46, 10) })
            Bee(p, x, y, size, turn, (int)size % 3);
    }

    /// <summary>Against birds: a bag of brown cord, knotted by hand and drawn together with a red one. Its middle is at (0, 0).</summary>
    public static Sculpture Net { get; } = new(c =>
    {
        const int cords = 9;
        // An angle in radians, not a count: each cord winds about 120 degrees on its way down.
        const float turns = 2.1f;
        var cord = Hemp.Of(new(166, 122, 76));
        for (var i = 0; i < cords; i++)
        {
            foreach (var way in new[] { -1, 1 })
                c.Bend(cord.Lit(way * 0.08f), 0.55f, 0.55f, 0, [.. Enumerable.Range(0, 14).Select(k => At(i, k / 13f, way))]);
            // Cords wound in opposite ways cross where 2 * share * turns is a multiple of a ninth
            // of the circle, so at share = knot * π / 9 / 2.1, or 0.166 a knot. That makes five
            // knots for each i; the sixth, at 0.997, would sit in the gathered end and is left
            // out.
            for (var knot = 1; knot * MathF.PI / cords / turns < 0.97f; knot++)
                c.Ball(cord.Lit(0.16f), At(i, knot * MathF.PI / cords / turns, 1), new Vector3(1.2f, 1.05f, 1.2f));
        }
        c.Bend(new(new(186, 54, 48), Grain.Cloth), 0.9f, 0.8f, 0, new(-22, -34, 4), new(-12, -30, 5), new(-3, -30.6f, 4),
            new(3.4f, -30, 2), new(0, -30, -3.4f), new(-3, -30.4f, 2), new(4, -27, 5), new(6, -22, 6));

        static Vector3 At(int cord, float share, int way)
        {
            var (sin, cos) = MathF.SinCos(cord * MathF.Tau / cords + way * share * turns);
            // Half the bag's width at this height, 21.6 in the middle. At the two ends the curve
            // would give about 7.6, so they are set to 2.6 to draw the bag together. The offset of
            // 0.04 keeps the sine above zero.
            var wide = share is 0 or 1 ? 2.6f : 21.6f * MathF.Pow(MathF.Sin(MathF.PI * (0.04f + share * 0.92f)), 0.5f);
            return new(sin * wide, -31 + share * 53, cos * wide);
        }
    });
}
