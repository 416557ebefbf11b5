/*
 * Paints the town on the quay and the boats on the water. Town sets the order: the back row of
 * houses, the clock tower, the front row, the quay over their feet, and the moored boats last.
 * Build puts one house together from its record with Timber, Roof and Window, and a lit window by
 * the water also lays its reflection through OnWater. Boat is a larger vessel with a place of its
 * own, and takes its lantern from the shore's half of the class.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

// The houses on the quay, and what floats before them.
internal sealed partial class HarbourView
{
    /// <summary>
    /// Shared by the town's windows and the lighthouse's slits, so a change to it tints both.
    /// </summary>
    private static readonly SKColor Candle = new(255, 204, 118);

    /// <param name="Lit">One bit a window, from the upper left.</param>
    private sealed record House(float X, float Foot, float Width, float Height, SKColor Wall, int Lit, int Columns = 2, int Rows = 2, bool HasTimber = false);

    private static readonly House[] Behind =
    [
        new(1176, 700, 58, 74, new(88, 76, 128), 0b0010), new(1252, 692, 66, 106, new(96, 78, 124), 0b0101, HasTimber: true),
        new(1336, 690, 54, 136, new(84, 74, 124), 0b1000), new(1452, 690, 62, 128, new(100, 80, 122), 0b0110),
        new(1536, 694, 60, 118, new(86, 74, 122), 0b0001, HasTimber: true), new(1606, 700, 66, 92, new(92, 78, 120), 0b1010),
    ];

    private static readonly House[] Front =
    [
        new(1208, 722, 72, 62, new(142, 112, 136), 0b0101), new(1290, 724, 62, 92, new(158, 118, 126), 0b110110, Rows: 3, HasTimber: true),
        new(1414, 726, 88, 72, new(128, 108, 142), 0b100110, Columns: 3), new(1508, 726, 66, 104, new(162, 122, 130), 0b011101, Rows: 3),
        new(1580, 728, 76, 76, new(134, 108, 138), 0b1010, HasTimber: true),
    ];

    private static void Town(Painter p)
    {
        foreach (var house in Behind)
            Build(p, house);
        ClockTower(p, 1383, 726);
        foreach (var house in Front)
            Build(p, house);
        Quay(p);
        foreach (var (x, mast) in new[] { (1246f, 58f), (1318, 74), (1470, 66), (1556, 52) })
            Moored(p, x, 752, mast);
    }

    /// <summary>
    /// X is the left side of the wall and Foot its lower edge, so the height is taken off to find
    /// the top. The roof and chimney rise above that and are not counted in Height.
    /// </summary>
    private static void Build(Painter p, House h, bool isByWater = true)
    {
        var wall = SKRect.Create(h.X, h.Foot - h.Height, h.Width, h.Height);
        using (var front = Paths.Box(wall))
            p.Blend(front, new SKPoint(wall.Left, 0), new SKPoint(wall.Right, wall.Bottom), h.Wall.Lit(0.2f), h.Wall, h.Wall.Lit(-0.42f));
        p.Fill(Paths.Rect(wall.Left, wall.Top, wall.Width, 9), Tone.Shade.Fade(0.4f));
        if (h.HasTimber)
            Timber(p, wall, h.Rows);
        // The chimney goes in before the roof, which hides its foot. On a house 62 wide it starts
        // 31 above the wall, while the roof there is about 21 high, so some 10 shows.
        p.Fill(Paths.Rect(wall.Left + h.Width * 0.68f, wall.Top - h.Width * 0.5f, h.Width * 0.13f, h.Width * 0.4f), h.Wall.Lit(-0.5f));
        Roof(p, wall);
        // Window i is lit when bit i of Lit is set, counting from the right-hand digit. 0b110110
        // lights windows 1, 2, 4 and 5 of six. Bits beyond Columns * Rows are ignored.
        for (var i = 0; i < h.Columns * h.Rows; i++)
            Window(p, wall.Shrink(h.Width * 0.14f, h.Height * 0.13f).Cell(i, h.Columns, h.Rows, h.Width * 0.16f), (h.Lit >> i & 1) == 1, isByWater);
    }

    private static void Timber(Painter p, SKRect wall, int rows)
    {
        var beam = new SKColor(52, 38, 66);
        // Counts to rows inclusive, since three rows of windows need four beams, the top and
        // bottom ones among them.
        for (var i = 0; i <= rows; i++)
            p.Line(wall.Left + 1, wall.Top + wall.Height * i / rows, wall.Right - 1, wall.Top + wall.Height * i / rows, beam, 2.2f);
        foreach (var x in new[] { wall.Left + 1, wall.MidX, wall.Right - 1 })
            p.Line(x, wall.Top, x, wall.Bottom, beam, 2.2f);
    }

    private static void Roof(Painter p, SKRect wall)
    {
        var (rise, out_) = (wall.Width * 0.58f, wall.Width * 0.1f);
        // The eaves reach a tenth of the width past the wall and 2 below its top, which leaves no
        // seam between them.
        using var roof = Paths.Parse($"M{-out_} 2L{wall.Width / 2} {-rise}L{wall.Width + out_} 2Z", wall.Left, wall.Top);
        p.Blend(roof, new SKPoint(wall.Left, 0), new SKPoint(wall.Right, 0), new(112, 92, 142), new(66, 52, 98), new(32, 27, 64));
        using var inside = p.Inside(roof);
        // Eight courses divide the rise into nine. They run the full width and are cut to the
        // slopes by the clip, which also trims the moonlit line on the left slope to its inner
        // half.
        for (var i = 1; i < 9; i++)
            p.Line(wall.Left - out_, wall.Top + 2 - rise * i / 9, wall.Right + out_, wall.Top + 2 - rise * i / 9, Tone.Shade.Fade(0.3f), 1.4f);
        p.Line(wall.Left - out_, wall.Top + 2, wall.MidX, wall.Top - rise, new SKColor(196, 190, 240).Fade(0.5f), 2.4f);
    }

    private static void Window(Painter p, SKRect r, bool isLit, bool isByWater = true)
    {
        // A dark window gets a faint upper edge and ends here, without a glow or a light on the
        // water.
        if (!isLit)
        {
            p.Fill(r, new SKColor(30, 28, 70), 1.5f);
            p.Line(r.Left + 1, r.Top + 1, r.Right - 1, r.Top + 1, new SKColor(142, 142, 206).Fade(0.5f), 1.2f);
            return;
        }
        using (var pane = Paths.Box(r, 1.5f))
            p.Blend(pane, new SKPoint(0, r.Top), new SKPoint(0, r.Bottom), new(255, 232, 168), Candle, new(240, 150, 74));
        p.Line(r.MidX, r.Top, r.MidX, r.Bottom, new SKColor(96, 52, 40).Fade(0.75f), 1.3f);
        p.Line(r.Left, r.MidY, r.Right, r.MidY, new SKColor(96, 52, 40).Fade(0.75f), 1.3f);
        p.Glow(r.MidX, r.MidY, r.Height * 2.6f, new(255, 164, 82), 0.34f);
        if (isByWater)
            OnWater(p, r.MidX, r.Width);
    }

    /// <summary>A light that trembles on the water below it.</summary>
    private static void OnWater(Painter p, float x, float width)
    {
        var dice = p.Dice(SKRect.Create(x, width, 1, 1));
        // Twelve ripples run from 766 down to about 904. The last has depth 11 / 12, so its
        // strength has fallen from 0.36 to 0.03 and the light fades out without a hard end.
        for (var i = 0; i < 12; i++)
        {
            var depth = i / 12f;
            Ripple(p, x + dice.Between(-3, 3), 766 + depth * 150, width * dice.Between(0.5f, 1.1f), 2.2f, new SKColor(255, 180, 98).Fade(0.36f * (1 - depth)));
        }
    }

    // Everybody in the cove goes by its dial.
    private static void ClockTower(Painter p, float x, float foot)
    {
        const float width = 46, height = 172;
        var wall = SKRect.Create(x - width / 2, foot - height, width, height);
        using (var tower = Paths.Box(wall))
            p.Blend(tower, new SKPoint(wall.Left, 0), new SKPoint(wall.Right, 0), new(178, 148, 160), new(122, 102, 138), new(62, 52, 96));
        p.Fill(Paths.Rect(wall.Left - 4, wall.Top + 50, width + 8, 5), new SKColor(58, 46, 84));
        using (var roof = Paths.Parse("M-29 2L-24 -12L0 -64L24 -12L29 2Z", x, wall.Top))
            p.Blend(roof, new SKPoint(x - 24, 0), new SKPoint(x + 24, 0), new(118, 100, 150), new(58, 46, 92), new(28, 24, 58));
        p.Line(x, wall.Top - 62, x, wall.Top - 80, new(210, 178, 120), 2);
        using (var dial = Paths.Circle(x, wall.Top + 26, 15))
            p.Fill(dial, new(255, 232, 180));
        using (var ring = Paths.Circle(x, wall.Top + 26, 15))
            p.Line(ring, new(74, 52, 66), 2.6f);
        // The longer hand points straight up and the shorter one a little past two, so the dial
        // shows about two o'clock.
        p.Line(x, wall.Top + 26, x, wall.Top + 15, new(54, 34, 48), 1.8f);
        p.Line(x, wall.Top + 26, x + 8, wall.Top + 22, new(54, 34, 48), 1.8f);
        p.Glow(x, wall.Top + 26, 64, new(255, 196, 120), 0.42f);
        // Leaves isByWater at its default, so this lit window is mirrored on the water as those of
        // the houses are; the dark one below is not.
        Window(p, SKRect.Create(x - 6, wall.Top + 76, 12, 20), isLit: true);
        Window(p, SKRect.Create(x - 6, wall.Top + 118, 12, 20), isLit: false);
    }

    private static void Quay(Painter p)
    {
        using var quay = Paths.Parse("M1120 736C1160 722 1220 720 1300 722L1740 726L1740 830C1600 790 1440 772 1280 762C1200 758 1140 750 1120 736Z");
        p.Blend(quay, new SKPoint(1120, 720), new SKPoint(1240, 800), new(132, 112, 146), new(72, 60, 104), new(30, 26, 66));
        p.Texture(quay, Material.Granite with { Scale = 0.4f });
        // The joints lean 4 to the left on their way down and are longer than the stone is deep in
        // places, so the clip ends them at the quay's outline.
        using (p.Inside(quay))
            for (var i = 0; i < 40; i++)
                p.Line(1130 + i * 16, 734, 1126 + i * 16, 800, Tone.Shade.Fade(0.24f), 1.4f);
        // Repeats the upper edge of the quay's outline for the light along it. The two must be
        // changed together.
        using var edge = Paths.Parse("M1120 736C1160 722 1220 720 1300 722L1740 726");
        p.Line(edge, new SKColor(206, 180, 196).Fade(0.6f), 3);
        foreach (var x in new[] { 1196f, 1402, 1664 })
        {
            p.Line(x, 728, x, 690, new(40, 32, 64), 3);
            using var lamp = Paths.Circle(x, 686, 4.6f);
            p.Fill(lamp, new(255, 236, 180));
            p.Glow(x, 686, 58, new(255, 178, 92), 0.6f);
            // Street lamps throw the same trembling light as windows, as if they were 9 wide.
            OnWater(p, x, 9);
        }
    }

    /// <summary>
    /// Here water is the height of the waterline and mast the length above it. The shade lies under
    /// everything, and the hull comes after the mast and ropes to hide the mast's foot.
    /// </summary>
    private static void Moored(Painter p, float x, float water, float mast)
    {
        using (var shade = Paths.Parse("M-30 2L30 2L20 12L-18 12Z", x, water))
            p.SoftFill(shade, Tone.Shade.Fade(0.5f), 3);
        p.Line(x - 2, water, x - 2, water - mast, new(64, 46, 66), 2.2f);
        p.Line(x - 2, water - mast, x + 24, water - 8, new SKColor(120, 104, 140).Fade(0.7f), 1);
        p.Line(x - 2, water - mast, x - 26, water - 8, new SKColor(120, 104, 140).Fade(0.7f), 1);
        using var hull = Paths.Parse("M-32 -10C-16 -6 14 -6 34 -13C30 0 24 5 14 5L-18 5C-26 3 -30 -3 -32 -10Z", x, water);
        p.Blend(hull, new SKPoint(0, water - 12), new SKPoint(0, water + 5), new(150, 96, 104), new(74, 48, 78), new(30, 22, 54));
        p.Line(x - 31, water - 9, x + 33, water - 12, new SKColor(232, 206, 196).Fade(0.7f), 1.6f);
    }

    /// <summary>The boat that rides at anchor in the cove.</summary>
    private static void Boat(Painter p)
    {
        const float x = 800, water = 852;
        using (var shade = Paths.Parse("M-66 4L70 4L46 34L-40 34Z", x, water))
            p.SoftFill(shade, Tone.Shade.Fade(0.55f), 8);
        p.Line(x - 6, water - 10, x - 6, water - 148, new(86, 60, 66), 5);
        foreach (var end in new[] { x + 62, x - 62 })
            p.Line(x - 6, water - 146, end, water - 24, new SKColor(150, 134, 170).Fade(0.6f), 1.2f);
        using (var rolled = Paths.Parse("M-4 -40C20 -46 44 -44 58 -36C44 -28 16 -28 -4 -32Z", x, water))
        {
            p.Fill(rolled, new(196, 172, 178));
            p.Raise(rolled, 2);
        }
        // Drawn over the foot of the mast. The pale stripe is clipped to the hull, while the rim
        // is stroked afterwards, outside the clip, so that it keeps its full width.
        using (var hull = Paths.Parse("M-74 -26C-38 -14 34 -14 80 -32C74 -4 60 14 36 14L-42 14C-60 10 -70 -6 -74 -26Z", x, water))
        {
            p.Blend(hull, new SKPoint(x - 40, water - 30), new SKPoint(x + 30, water + 16), new(176, 84, 86), new(108, 48, 72), new(40, 24, 58));
            using var inside = p.Inside(hull);
            using var line = Paths.Parse("M-76 -12C-38 0 34 0 82 -18", x, water);
            p.Line(line, new SKColor(240, 214, 190).Fade(0.8f), 4);
        }
        using (var edge = Paths.Parse("M-74 -26C-38 -14 34 -14 80 -32", x, water))
            p.Line(edge, new(224, 190, 168), 3);
        Lantern(p, x + 40, water - 44, 30);
    }
}
