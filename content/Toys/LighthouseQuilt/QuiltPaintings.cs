/*
 * Paints the cloths, thread, button, lamp light, blanket and gift box of the quilt toy. The
 * Painting members hand Cutout.Of a name, a size and a drawing, while Blanket draws straight into
 * the rectangle it is given. Within a drawing, order is depth: what comes later covers what came
 * before, so a shadow goes down before its shape. The methods that print cloth count from the
 * middle of the patch, because Cloth moves the origin there. BoardX, BoxX and the beam's measures
 * are also read by QuiltScene, so that live objects and painted ones keep to the same places.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Toys.LighthouseQuilt;
using SkiaSharp;

namespace BrindleCove.Content.Toys.LighthouseQuilt;

/// <summary>A woollen blanket at night, a sewing box, and what was cut from old dresses and flags.</summary>
internal static class QuiltPaintings
{
    /// <summary>Side of a hexagon of cloth as it is painted.</summary>
    public const float Side = 120;

    /// <summary>Middle of the chalked board, and of the sewing box.</summary>
    public const float BoardX = -232, BoxX = 436;

    /// <summary>
    /// Size at which the scene shows the beam; it is painted at half of this, 450 by 660, which its
    /// soft light can bear.
    /// </summary>
    public const int BeamWidth = 900, BeamHeight = 1320;

    /// <summary>
    /// Must stay above Cloths: static members are set in the order they stand, and Cloths passes
    /// cream on as a ground colour while it is being filled. Further down, cream would still be the
    /// empty, transparent colour at that moment.
    /// </summary>
    private static readonly SKColor cream = new(252, 240, 212), navy = new(44, 58, 122), red = new(196, 52, 48);

    private static readonly Material wool = new(new(44, 46, 98), Grain.Cloth, 1.4f, 0.9f), pine = Material.Oak.Of(new(188, 134, 80));

    /// <summary>Each differs from all others in its pattern, not only in its colour.</summary>
    public static IReadOnlyList<Painting> Cloths { get; } =
    [
        Cloth("dots", new(206, 62, 56), p => Scatter(52, (x, y) => p.Fill(Paths.Circle(x, y, 12), cream))),
        Cloth("stripes", cream, p => Lines(p, 30, 0, (navy, 11), (navy.Fade(0.6f), 3))),
        Cloth("waves", new(38, 146, 142), p => Waves(p, cream)),
        Cloth("leaves", new(238, 180, 62), p => Scatter(62, (x, y) => p.Print("game-icons:linden-leaf", x, y, 40, new(150, 78, 30), (x + y) % 3 * 40))),
        Cloth("stars", new(72, 92, 178), p => Scatter(64, (x, y) => p.Print("game-icons:round-star", x, y, 38, new(255, 226, 140)))),
        Cloth("checks", new(250, 226, 224), p => Lines(p, 46, 0, (new SKColor(212, 78, 110).Fade(0.55f), 23)), p => Lines(p, 46, 90, (new SKColor(212, 78, 110).Fade(0.55f), 23))),
        Cloth("anchors", cream, p => Scatter(76, (x, y) => p.Print("game-icons:anchor", x, y, 50, red))),
        Cloth("boats", new(104, 158, 82), p => p.Print("game-icons:paper-boat", 0, 0, 136, cream)),
        Cloth("diamonds", new(122, 66, 138), p => Scatter(48, (x, y) => Diamond(p, x, y, 17, new(236, 190, 226)))),
        Cloth("daisies", new(142, 200, 230), p => Scatter(70, (x, y) => Daisy(p, x, y))),
        Cloth("zigzag", new(232, 122, 52), p => Zigzag(p, cream)),
        Cloth("shells", new(196, 186, 204), p => p.Print("game-icons:spiral-shell", 0, 0, 130, new(92, 62, 120))),
    ];

    public static Painting Stitch { get; } = Cutout.Of("stitch", 36, 76, p =>
    {
        // The holes lie at the heights where the thread begins and ends, 10 and 66, and are
        // painted first, so that the thread seems to come out of them.
        foreach (var y in new[] { 10f, 66 })
            p.Fill(Paths.Circle(18, y, 5), Tone.Shade.Fade(0.6f));
        using var thread = Paths.Box(new(12, 10, 24, 66), 6);
        p.Shadow(thread, 4, 0.7f);
        p.Shape(thread, new Material(new(255, 214, 112), Grain.None, Gloss: 0.3f), upright: true);
        // Six slanting strokes, from 18 to 58, show the twist of the thread. They keep one unit
        // away from its sides, and the lowest ends at 63, before the thread does.
        for (var y = 18f; y < 62; y += 8)
            p.Line(13, y + 5, 23, y, new SKColor(150, 84, 20).Fade(0.5f), 1.6f);
    }, brightness: 1);

    /// <summary>Sewn to the blanket where no cloth may lie.</summary>
    public static Painting Button { get; } = Cutout.Of("blanket-button", 170, 170, p =>
    {
        // A rim of radius 62 leaves 23 units free on each side for the shadow.
        const float middle = 85;
        using var rim = Paths.Circle(middle, middle, 62);
        p.Shadow(rim, 8, 0.7f);
        p.Shape(rim, new Material(new(226, 214, 196), Grain.None, Gloss: 0.25f));
        p.Raise(rim, 7);
        using var dish = Paths.Circle(middle, middle, 44);
        p.Shape(dish, new Material(new(206, 192, 176), Grain.Stone, 0.4f, 0.3f));
        p.Sink(dish, 5);
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            p.Fill(Paths.Circle(middle + x * 14, middle + y * 14, 6.5f), Tone.Shade.Fade(0.85f));
        // Two threads cross from hole to hole. Each brings its own shade along, so the shade of
        // the second falls on the first and the second seems to lie on top.
        foreach (var way in new[] { -1, 1 })
        {
            // One unit wider than the thread and moved by one unit, so that a thin edge of it
            // still shows once the red covers it.
            p.Line(middle - 14, middle - 13 * way, middle + 14, middle + 15 * way, Tone.Shade.Fade(0.5f), 7);
            p.Line(middle - 14, middle - 14 * way, middle + 14, middle + 14 * way, red, 6);
        }
    }, brightness: 0.95f);

    /// <summary>The lamp of the tower; it shines downwards from the middle of its upper edge.</summary>
    public static Painting Beam { get; } = Cutout.Of("beam", BeamWidth / 2, BeamHeight / 2, p => p.Later(q =>
    {
        // Half of the painted width, and its full height: 225 and 660.
        const float middle = BeamWidth / 4f, foot = BeamHeight / 2f;
        // Three cones lie over each other, the narrower the stronger, so the light grows towards
        // its middle. The widest reaches 0.92 * 225 * 0.9 = 186 units to each side and leaves
        // about 39 for the blur; a wider one would be cut off at the edge of the painting.
        foreach (var (half, strength) in new[] { (0.92f, 0.2f), (0.62f, 0.24f), (0.34f, 0.3f) })
        {
            using var cone = Paths.Polygon(new(middle - 8, 0), new(middle + 8, 0), new(middle + half * middle * 0.9f, foot), new(middle - half * middle * 0.9f, foot));
            using var light = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) };
            // The light weakens on its way down: the narrowest cone starts at 0.3 * 1.6 = 0.48 and
            // ends at 0.15.
            light.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, foot), [new SKColor(255, 226, 150).Fade(strength * 1.6f), new SKColor(255, 214, 130).Fade(strength * 0.5f)], SKShaderTileMode.Clamp);
            q.Canvas.DrawPath(cone, light);
        }
    }), brightness: 1);

    /// <summary>The blanket, with the sewing box on its right side.</summary>
    public static void Blanket(Painter p, SKRect r)
    {
        p.Shape(r, wool);
        // A broad and a narrow stripe every 230 units, with 12 units between the two. The same
        // pairs follow crosswise, and being translucent they add up where they meet, as in a
        // tartan.
        for (var x = r.Left + 46; x < r.Right; x += 230)
            foreach (var (off, width) in new[] { (0f, 26f), (38, 6) })
                p.Fill(Paths.Rect(x + off, r.Top, width, r.Height), new SKColor(118, 112, 190).Fade(0.14f));
        for (var y = r.Top + 46; y < r.Bottom; y += 230)
            foreach (var (off, width) in new[] { (0f, 26f), (38, 6) })
                p.Fill(Paths.Rect(r.Left, y + off, r.Width, width), new SKColor(118, 112, 190).Fade(0.14f));
        // Comes after the stripes, to cover their ends.
        Binding(p, r);
        // The scene reckons the board's BoxPlace from the same BoxX, so the painted box and the
        // place for the patches move together.
        Box(p, r.MidX + BoxX, r.MidY);
        p.Later(q => q.Glow(r.MidX + BoardX, r.MidY - 60, 620, new(255, 190, 110), 0.16f));
    }

    /// <summary>The same box from the front, shut or open.</summary>
    public static Painting Gift(bool isOpen) => Cutout.Of(isOpen ? "sewing-box-open" : "sewing-box-shut", 560, 460, p =>
    {
        // Shared by both states, as is the size of the painting, so the box does not jump when one
        // picture takes the place of the other.
        var body = new SKRect(70, 220, 490, 430);
        if (isOpen)
        {
            var lid = new SKRect(76, 40, 484, 214);
            p.Shadow(lid, 8, 0.6f, 18);
            p.Shape(lid, pine.Lit(-0.2f), 18);
            var pad = lid.Shrink(18);
            p.Shape(pad, new Material(new(206, 62, 56), Grain.Cloth, 0.6f, 0.6f), 10);
            p.Hollow(pad, 16, 0.8f, 10);
            // The spools stand before the lid but are painted before the body: their thread
            // reaches down to 240 and the body starts at 220, so its front hides the lowest 20
            // units.
            foreach (var (i, colour) in new[] { new SKColor(38, 146, 142), new(238, 180, 62), new(72, 92, 178), new(212, 78, 110) }.Index())
                Spool(p, 130 + i * 100, 236, colour);
        }
        p.Shadow(body, 12, 0.7f, 14);
        p.Shape(body, pine, 14);
        p.Raise(body, 6, 14);
        var front = body.Shrink(26);
        p.Shape(front, pine.Lit(0.1f), 8);
        p.Sink(front, 4, 8);
        p.Engrave("game-icons:lighthouse", front.MidX, front.MidY, 104, new(96, 52, 26), depth: 4);
        // Lid, cushion and latch from here on belong to the shut box only.
        if (isOpen)
            return;
        var top = new SKRect(56, 150, 504, 236);
        p.Shadow(top, 8, 0.6f, 20);
        p.Shape(top, pine.Lit(0.06f), 20);
        p.Raise(top, 6, 20);
        // The curve rises to three quarters of its control height, 0.75 * 66 = 49.5, so the
        // cushion is highest at about 102.
        using var cushion = Paths.Parse("M0 0C20 -66 380 -66 400 0Z", 80, 152);
        p.Shape(cushion, new Material(new(206, 62, 56), Grain.Cloth, 0.6f, 0.6f));
        // Whole-number division makes the rows alternate: 104, 130 and 156 give 4, 5 and 6, so
        // only the middle row moves by 22, half the distance between dots. The clip trims dots at
        // the seam.
        using (p.Inside(cushion))
            for (var x = 100; x < 480; x += 44)
                for (var y = 104; y < 160; y += 26)
                    p.Fill(Paths.Circle(x + y / 26 % 2 * 22, y, 6), cream);
        p.Raise(cushion, 6);
        // Reaches from 204 to 260, across the lower edge of the lid at 236 and onto the body, and
        // so has to come after both.
        using var latch = Paths.Box(Paths.Rect(260, 204, 40, 56), 8);
        p.Form(latch, Material.Brass, 3, 4);
    }, brightness: 0.98f);

    /// <summary>A ribbon is sewn around the edge of the blanket.</summary>
    private static void Binding(Painter p, SKRect r)
    {
        const float width = 30;
        var inner = r.Shrink(width);
        // With the even-odd rule the inner rectangle cuts a hole into the outer one, and only the
        // frame is filled.
        using var ribbon = Paths.Make(b =>
        {
            b.AddRect(r);
            b.AddRect(inner);
        }, SKPathFillType.EvenOdd);
        p.Shadow(ribbon, 4, 0.6f);
        p.Shape(ribbon, new Material(new(132, 84, 60), Grain.Cloth, 0.6f, 0.5f), depth: 0.2f);
        // One run of t goes along all four sides; stitches of 9 units every 18 leave gaps as long
        // as themselves.
        for (var t = 0f; t < 2 * (r.Width + r.Height); t += 18)
        {
            // The sides follow as top, bottom, left, right, and t loses the lengths already sewn.
            // With a width of 1000, t = 1008 lies on the lower side, 8 units from the left.
            var (x, y, across) = t < r.Width ? (r.Left + t, inner.Top - 7, true) : t < 2 * r.Width ? (r.Left + t - r.Width, inner.Bottom + 7, true)
                : t < 2 * r.Width + r.Height ? (inner.Left - 7, r.Top + t - 2 * r.Width, false) : (inner.Right + 7, r.Top + t - 2 * r.Width - r.Height, false);
            p.Line(x, y, across ? x + 9 : x, across ? y : y + 9, new SKColor(255, 222, 150).Fade(0.8f), 3);
        }
    }

    private static void Box(Painter p, float x, float y)
    {
        var size = TileRegion.BoxSize;
        // 40 units more than TileRegion.BoxSize on every side, so the frame grows along with the
        // region it surrounds.
        var wood = SKRect.Create(x - size.X / 2 - 40, y - size.Y / 2 - 40, size.X + 80, size.Y + 80);
        p.Shadow(wood, 16, 0.7f, 16);
        var inside = wood.Shrink(24);
        p.Shape(wood, pine, 16, upright: true);
        p.Raise(wood, 5, 16);
        p.Shape(inside, new Material(new(214, 196, 164), Grain.Cloth, 0.8f, 0.7f), 10, depth: 0.4f);
        // Dashed seams at 45 degrees, 74 units apart, each with its mirror image about the middle,
        // make the lining look quilted. They run far beyond the box, and the clip cuts them to its
        // rounded inside.
        using (var cut = Paths.Box(inside, 10))
        using (p.Inside(cut))
            for (var i = -12; i < 24; i++)
                foreach (var way in new[] { -1, 1 })
                    for (var t = 0f; t < 1000; t += 16)
                        p.Line(inside.MidX + way * (i * 74 - 500 + t), inside.Top + t, inside.MidX + way * (i * 74 - 500 + t + 8), inside.Top + t + 8, new SKColor(150, 118, 84).Fade(0.32f), 2);
        p.Hollow(inside, 9, 0.9f, 10);
        // The sign points from each corner towards the middle of the box, so that one formula
        // moves all four rivets inwards.
        foreach (var (cornerX, cornerY) in new[] { (wood.Left, wood.Top), (wood.Right, wood.Top), (wood.Left, wood.Bottom), (wood.Right, wood.Bottom) })
            p.Rivet(cornerX + MathF.Sign(x - cornerX) * 14, cornerY + MathF.Sign(y - cornerY) * 14, 6, Material.Brass);
    }

    private static void Spool(Painter p, float x, float foot, SKColor colour)
    {
        // Ends 4 units below foot, and reaches 4 units up under the wooden top, so no gap shows
        // there.
        var thread = Paths.Rect(x - 30, foot - 86, 60, 90);
        p.Shape(thread, new Material(colour, Grain.None, Gloss: 0.15f), 6, upright: true);
        for (var y = thread.Top + 6; y < thread.Bottom; y += 7)
            p.Line(thread.Left + 2, y + 3, thread.Right - 2, y, Tone.Shade.Fade(0.28f), 2);
        var top = Paths.Rect(x - 40, foot - 100, 80, 18);
        p.Shadow(top, 4, 0.6f, 7);
        p.Shape(top, pine.Lit(0.2f), 7);
        p.Raise(top, 3, 7);
    }

    /// <summary>A hexagon's worth of cloth, a little raised as if there were wadding below.</summary>
    private static Painting Cloth(string name, SKColor colour, params Action<Painter>[] print) => Cutout.Of($"cloth-{name}", (int)(2 * Side), (int)(HexCell.Height * Side), p =>
    {
        var r = SKRect.Create(2 * Side, HexCell.Height * Side);
        p.Shape(r, new Material(colour, Grain.Cloth, 0.7f, 0.55f), depth: 0.3f);
        // The moved origin holds for the prints only; what follows counts from the corner of the
        // patch again.
        using (p.At(r.MidX, r.MidY))
            foreach (var draw in print)
                draw(p);
        // Goes over the print as well, so that the motifs look woven into the cloth and not laid
        // upon it.
        p.Texture(Paths.Box(r), new Material(colour, Grain.Cloth, 0.7f, 0.3f));
        // The cloth fills its whole rectangle and only the shading follows the hexagon. Y is
        // turned round because the corners count upwards and the canvas downwards.
        using var edge = Paths.Polygon([.. HexShape.Corners.Select(corner => new SKPoint(r.MidX + corner.X * Side, r.MidY - corner.Y * Side))]);
        p.Hollow(edge, 13, 0.62f);
        using (p.Inside(edge))
        using (var shine = Paths.Oval(SKRect.Create(r.MidX - 74, r.Top + 12, 120, 66)))
            p.SoftFill(shine, SKColors.White.Fade(0.2f), 18);
        p.Raise(edge, 4, 0.7f);
    }, brightness: 1);

    /// <summary>Something in each place of a net of triangles around the middle.</summary>
    private static void Scatter(float step, Action<float, float> draw)
    {
        // Odd rows move by half a step, and 0.866 steps between rows make the triangles
        // even-sided. The & also gives 1 for -1 and -3, where % would give -1. Even a step of 48
        // reaches 144 units to the side, past the edge at 120.
        for (var row = -3; row <= 3; row++)
            for (var i = -3; i <= 3; i++)
                draw((i + (row & 1) / 2f) * step, row * step * 0.866f);
    }

    private static void Lines(Painter p, float step, float turn, params (SKColor Colour, float Width)[] stripes)
    {
        using var place = p.At(0, 0, turn);
        // Stripe number at is moved by at * step / 2: with a step of 30, the broad navy bars stand
        // at 0, 30, 60 and the thin ones at 15, 45, 75. Bars are twice as long as the patch is
        // wide, enough for turned ones too.
        for (var i = -6; i <= 6; i++)
            foreach (var (at, (colour, width)) in stripes.Index())
                p.Fill(Paths.Rect(i * step - width / 2 + at * step / 2, -2 * Side, width, 4 * Side), colour);
    }

    private static void Waves(Painter p, SKColor ink)
    {
        // Starts and ends 80 units outside the patch, so that no end of a line is seen.
        for (var row = -5; row <= 5; row++)
            using (var wave = Paths.Make(b =>
            {
                b.MoveTo(-200, row * 30);
                for (var x = -200f; x < 200; x += 40)
                    b.CubicTo(x + 13, row * 30 - 20, x + 27, row * 30 + 20, x + 40, row * 30);
            }))
                p.Line(wave, ink, 7);
    }

    private static void Zigzag(Painter p, SKColor ink)
    {
        // The 17 is a count, not an end: i runs from -8 to 8. Even points lie 10 above the row's
        // middle, odd ones 10 below.
        for (var row = -5; row <= 5; row++)
            using (var line = Paths.Make(b => b.AddPoly([.. Enumerable.Range(-8, 17).Select(i => new SKPoint(i * 20, row * 36 + (i & 1) * 20 - 10))], false)))
                p.Line(line, ink, 10);
    }

    private static void Diamond(Painter p, float x, float y, float size, SKColor ink)
    {
        using var diamond = Paths.Polygon(new(x, y - size), new(x + size * 0.7f, y), new(x, y + size), new(x - size * 0.7f, y));
        p.Fill(diamond, ink);
    }

    private static void Daisy(Painter p, float x, float y)
    {
        for (var i = 0; i < 8; i++)
            using (p.At(x, y, i * 45))
                p.Fill(Paths.Oval(new(-6, -25, 6, -7)), SKColors.White);
        // Painted last: its radius of 8 covers the inner ends of the petals, which begin 7 units
        // from the middle.
        p.Fill(Paths.Circle(x, y, 8), new(246, 186, 50));
    }
}
