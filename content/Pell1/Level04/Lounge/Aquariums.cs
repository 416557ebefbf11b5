/*
 * Paints the inside of an aquarium into a rectangle of any size. Water fills it from back to front
 * with colour, light shafts, weed, gravel and bubbles, and Glass adds the shade and shine of the
 * pane. They are two calls so that the caller can put a fish between them, as AquariumLounge does.
 * The sculptures of weed and gravel are made once and scaled to the rectangle for each use.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Water, gravel and weed, at any size.</summary>
internal static class Aquariums
{
    /// <summary>
    /// The width of the gravel model, by which Water divides to stretch it across the tank. The bed
    /// below the stones is 8 wider, so its ends fall outside the clip.
    /// </summary>
    private const float Wide = 116;

    private static readonly Sculpture[] Weeds = [.. Enumerable.Range(0, 3).Select(Weed)];

    private static Sculpture Gravel { get; } = new(c =>
    {
        SKColor[] stones = [new(214, 186, 142), new(190, 150, 116), new(150, 160, 168), new(226, 204, 168), new(176, 118, 92)];
        var dice = new Dice(new SKRect(0, 0, Wide, 20));
        c.Block(ClayPlates.Matt(new(150, 122, 96)), new(0, 2.6f, -1), new(Wide + 8, 5, 20), 1);
        for (var i = 0; i < 400; i++)
        {
            var (x, z, size) = (dice.Between(-0.5f, 0.5f) * Wide, dice.Between(-10, 10), dice.Between(0.9f, 2.3f));
            var hill = 2 + MathF.Sin(x * 0.11f + 1);
            // The bed rises towards the back: with a hill of 2, a stone at z 10 lies about 0.4 up
            // and one at z -10 about 2.4, before the small lift for its size.
            using (c.At(x, -hill * (0.7f - z * 0.05f) - size * 0.2f, z, dice.Between(-80, 80)))
                c.Ball(ClayPlates.Matt(dice.Pick(stones).Lit(dice.Between(-0.14f, 0.08f))), default, new Vector3(size * 1.3f, size * 0.8f, size));
        }
    });

    public static void Water(Painter p, SKRect r, bool isLit)
    {
        var light = isLit ? 0f : -0.42f;
        p.Blend(r, new SKColor(120, 222, 240).Lit(light), new SKColor(50, 150, 204).Lit(light),
            new SKColor(20, 74, 138).Lit(light));
        using (var whole = Paths.Box(r))
            p.Shining(whole, 0.9f);
        // Holds until the method ends. Shafts, weed and bubbles may cross the edge; the first
        // shaft even ends left of the tank.
        using var clip = p.Inside(r);
        // A hundredth of the height, used for blur, offsets and bubbles, so that a small tank
        // looks like a large one.
        var unit = r.Height / 100;
        var dice = p.Dice(r);
        for (var i = 0; i < 5; i++)
            using (var shaft = Paths.Polygon(new(r.Left + r.Width * (0.1f + i * 0.19f), r.Top),
                new(r.Left + r.Width * (0.17f + i * 0.19f), r.Top), new(r.Left + r.Width * (0.1f + i * 0.22f), r.Bottom),
                new(r.Left + r.Width * (-0.02f + i * 0.22f), r.Bottom)))
                p.SoftFill(shaft, new SKColor(226, 255, 250).Fade(isLit ? 0.16f : 0.06f), unit * 2);
        // The far weeds come first, tinted towards the water, softened and 3 units higher than the
        // near ones, which gives the tank its depth.
        using (p.Tinted(isLit ? new(70, 150, 190) : new(30, 74, 108), unit * 0.5f))
            foreach (var (number, x, height) in new[] { (2, 0.24f, 40f), (0, 0.6f, 34), (1, 0.68f, 52), (0, 0.78f, 60) })
                p.Put(Weeds[number], r.Left + r.Width * x, r.Bottom - unit * 8, height * unit, Footing.Free);
        using (p.Tinted(isLit ? SKColors.White : new(90, 126, 150)))
        {
            foreach (var (number, x, height) in new[] { (0, 0.05f, 68f), (1, 0.13f, 44), (1, 0.93f, 74), (2, 0.85f, 46) })
                p.Put(Weeds[number], r.Left + r.Width * x, r.Bottom - unit * 5, height * unit, Footing.Free);
            // Painted after the weeds, so that the stones hide the feet of the stems.
            p.PutAt(Gravel.Seen(0, 14), r.MidX, r.Bottom - unit * 3, r.Width / Wide, Footing.Free);
        }
        for (var i = 0; i < 16; i++)
        {
            // The bubbles rise in one column at 0.7 of the width, from the top edge at i 0 down to
            // about 0.88 of the height at i 15.
            var (x, y, size) = (r.Left + r.Width * 0.7f + dice.Between(-4, 4) * unit, r.Top + r.Height * i / 17, unit * dice.Between(0.5f, 1.4f));
            using var bubble = Paths.Circle(x, y, size);
            p.Fill(bubble, new SKColor(236, 255, 255).Fade(isLit ? 0.2f : 0.1f));
            p.Line(bubble, new SKColor(236, 255, 255).Fade(isLit ? 0.6f : 0.3f), unit * 0.2f);
            using var shine = Paths.Circle(x - size * 0.34f, y - size * 0.34f, size * 0.26f);
            p.Fill(shine, SKColors.White.Fade(isLit ? 0.9f : 0.4f));
        }
    }

    /// <summary>What shines on the pane before all of it.</summary>
    public static void Glass(Painter p, SKRect r)
    {
        p.Hollow(r, r.Height * 0.06f, strength: 0.7f);
        using var clip = p.Inside(r);
        using var shine =
            Paths.Polygon(new(r.Left, r.Top), new(r.Left + r.Width * 0.2f, r.Top), new(r.Left, r.Top + r.Height * 0.5f));
        p.Fill(shine, SKColors.White.Fade(0.1f));
    }

    /// <summary>Stems that sway, with long leaves.</summary>
    private static Sculpture Weed(int number) => new(c =>
    {
        for (var stem = 0; stem < 3; stem++)
        {
            // The variant number rotates the heights among the stems: 64, 49, 34 for number 0, and
            // 49, 34, 64 for number 1. It also shifts the phase of the sway.
            var (x, tall, turn) = (stem * 7 - 7f, 64 - (stem + number) % 3 * 15f, stem * 1.9f + number * 1.3f);
            var green = new Material(new SKColor(40, 128, 78).Lit(stem * 0.07f - 0.08f), Grain.Leather, 0.7f, 0.4f);
            // The sway is multiplied by i, so the root stays at x and the tip moves up to 4.5 to
            // either side.
            Vector3[] way = [.. Enumerable.Range(0, 10).Select(i => new Vector3(x + MathF.Sin(i * 0.7f + turn) * i * 0.5f, -tall * i / 9, stem % 2 * 4))];
            c.Bend(green.Lit(-0.2f), 0.9f, 0.4f, 0, way);
            for (var i = 1; i < 10; i++)
                foreach (var side in new[] { -1, 1 })
                    using (c.At(way[i].X, way[i].Y, way[i].Z, turn: side * (20 + i * 37 % 30), roll: side * (58 - i * 3)))
                        c.Ball(green.Lit(i * 0.02f + side * 0.05f), new(0, -5.4f + i * 0.2f, 0), new Vector3(2.1f - i * 0.08f, 5.8f - i * 0.26f, 0.8f));
        }
    });
}
