/*
 * Draws the pictures for a ball game played with glass floats over a moonlit sea. The static
 * properties hold finished cutouts such as the floats, beam, corks and net, while Night paints the
 * whole background onto a painter that it is given, working from the sky forward to the water.
 * Horizon and MoonX are public because the scene places its clip area and glitter by the same
 * numbers that Night uses. Static members are set from top to bottom, so Signs and Driftwood have
 * to stay above the properties that read them.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.HexBalls;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys;
using SkiaSharp;

namespace BrindleCove.Content.Toys.GlassFloats;

/// <summary>Glass floats over black water, and the moon behind them.</summary>
internal static class FloatPaintings
{
    /// <summary>Of the water, from the upper edge of the board.</summary>
    public const float Horizon = 668;

    /// <summary>Of the moon, from the middle of the board.</summary>
    public const float MoonX = 220;

    /// <summary>
    /// These follow the shared ball size, so a float keeps its fit with the other ball pictures if
    /// that size changes.
    /// </summary>
    private const float Middle = BallPaintings.Size / 2f, Radius = BallPaintings.Radius;

    private static readonly Material Driftwood = Material.Oak.Of(new(122, 108, 104));

    public static IReadOnlyList<ToySign> Signs { get; } = [ToySign.Star, ToySign.Wave, ToySign.Leaf, ToySign.Shell, ToySign.Sun, ToySign.Moon];

    /// <summary>
    /// Made from Signs in the same order, which lets the scene pair the two lists by position. If
    /// Signs stood below this line it would still be null here, and the type would fail to load.
    /// </summary>
    public static IReadOnlyList<Painting> Floats { get; } = [.. Signs.Select(Float)];

    /// <summary>The net hangs from it.</summary>
    public static Painting Beam { get; } = Cutout.Of("net-beam", 1384, 84, p =>
    {
        var beam = SKRect.Create(0, 0, 1384, 62);
        p.Shadow(beam, 8, 0.7f);
        p.Shape(beam, Driftwood.Lit(-0.2f));
        p.Raise(beam, 4);
        // Eleven ropes, with left edges from 46 to 1336; the next would start at 1465, past the
        // end of the beam. The upper edge lies at -4, so the ropes run out of the picture instead
        // of ending on the beam.
        for (var x = 46f; x < 1384; x += 129)
        {
            var rope = Paths.Rect(x, -4, 17, 72);
            p.Shadow(rope, 4, 0.7f, 6);
            // The turns start at x - 10, x + 2 and x + 14 and are 11 wide, which leaves a gap of 1
            // between them for the shadow below to show through.
            for (var turn = 0; turn < 3; turn++)
                p.Form(Paths.Rect(x + turn * 12 - 10, -4, 11, 70), Material.Linen.Of(new(176, 158, 124)), 5, upright: true);
        }
    }, brightness: 0.8f);

    public static Painting Barrel { get; } = BallPaintings.Barrel("cork-gun", Material.Brass, Material.Mahogany);

    public static Painting Bowl { get; } = BallPaintings.Bowl("float-bowl", Driftwood);

    public static Painting Chute { get; } = BallPaintings.Chute("float-chute", Driftwood);

    /// <summary>A cork on the edge of the board, for each shot that may still miss, and the hollow that it leaves.</summary>
    public static Painting SpareMiss { get; } = Cutout.Of("spare-cork", ToyPaintings.LampSize, ToyPaintings.LampSize, p =>
    {
        // The same rectangle as the hole in UsedMiss, so that the cork fits its hollow when one
        // lies over the other. Change both together.
        var cork = Paths.Rect(19, 12, 26, 40);
        p.Shadow(cork, 3, 0.7f);
        p.Form(cork, Material.Oak.Of(new(222, 170, 112)), 7, upright: true);
        foreach (var (x, y) in new[] { (26, 22), (37, 30), (28, 41), (36, 46) })
            p.Rivet(x, y, 2, Material.Oak.Of(new(140, 92, 56)));
    }, brightness: 1);

    public static Painting UsedMiss { get; } = Cutout.Of("used-cork", ToyPaintings.LampSize, ToyPaintings.LampSize, p =>
    {
        var hole = Paths.Rect(19, 12, 26, 40);
        p.Shape(hole, new Material(new(48, 26, 20), Grain.None));
        p.Sink(hole, 3);
    }, brightness: 1);

    /// <summary>On the water, seen from the shore.</summary>
    public static Painting Ring { get; } = Cutout.Of("water-ring", 200, 64, p =>
    {
        // Both ovals share the middle (100, 32) and are far wider than high, as a round ripple
        // looks from a low angle. The inner one is fainter and thinner.
        using var wide = Paths.Oval(new SKRect(8, 8, 192, 56));
        using var narrow = Paths.Oval(new SKRect(46, 18, 154, 46));
        p.SoftLine(wide, new(196, 214, 255, 230), 4, 1.5f);
        p.SoftLine(narrow, new(196, 214, 255, 150), 3, 1.2f);
    }, brightness: 1);

    /// <summary>A net whose knots lie where floats hang. It looks the same two rows further down.</summary>
    public static Painting Ropes { get; } = Cutout.Of("ropes", 1384, 900, p =>
    {
        // 692 is half the width of the picture, and 18.5 halves of a cell are half the width of
        // the field that the scene sets. Column 0 of an even row thus lies on the left edge of
        // that field.
        const float half = HexBallCore.Cell / 2, middle = 692 - 18.5f * half;
        for (var row = 0; row * HexBallCore.Row < 900; row++)
            for (var column = -2; column < 22; column++)
            {
                // Odd rows shift by half a cell, because % and * are worked out from left to
                // right. The pattern therefore repeats after two rows, and a net that sinks has to
                // jump back by an even number of rows to hide the jump.
                var (x, y) = (middle + column * HexBallCore.Cell + row % 2 * half, row * HexBallCore.Row);
                // The two lines end on the knots of the next row, half a cell to either side, and
                // so close the diamonds without drawing a line twice.
                foreach (var side in new[] { -half, half })
                    p.Line(x, y, x + side, y + HexBallCore.Row, new SKColor(168, 178, 214).Fade(0.2f), 1.6f);
                using var knot = Paths.Circle(x, y, 3);
                p.Fill(knot, new SKColor(190, 198, 226).Fade(0.26f));
            }
    }, brightness: 1);

    public static void Night(Painter p, SKRect r)
    {
        // One dice serves the stars, the clouds and the water in turn. Another draw, or another
        // order of these calls, changes what is painted after it.
        var dice = p.Dice(r);
        var sea = r.Top + Horizon;
        var moon = new SKPoint(r.MidX + MoonX, r.Top + 372);
        p.Blend(new SKRect(r.Left, r.Top, r.Right, sea), new(12, 18, 52), new(24, 38, 88), new(58, 80, 142));
        p.Stars(new SKRect(r.Left, r.Top, r.Right, sea), 420, dice);
        FullMoon(p, moon.X, moon.Y, 116);
        // Painted after the moon, so that clouds can drift across it. The water comes last and
        // covers whatever reaches below the horizon.
        p.Clouds(new SKRect(r.Left, r.Top + 330, r.Right, sea - 70), 8, new(126, 142, 200, 60), r.Width * 0.34f, dice);
        Headland(p, r.Left, sea);
        Water(p, new SKRect(r.Left, sea, r.Right, r.Bottom), moon.X, dice);
    }

    /// <summary>Black, with a path of moonlight that widens towards the shore.</summary>
    private static void Water(Painter p, SKRect r, float moon, Dice dice)
    {
        p.Blend(r, new(52, 72, 126), new(18, 26, 62), new(6, 9, 28));
        for (var i = 0; i < 260; i++)
        {
            // The power crowds the glints towards the horizon: a draw of 0.5 gives a depth of
            // about 0.38. Depth then drives the rest, so from far to near the path spreads from 50
            // to 300 on either side, while the strokes grow longer and thicker and fade from 0.62
            // to 0.28.
            var depth = MathF.Pow(dice.Between(0, 1), 1.4f);
            var (y, spread) = (r.Top + 3 + (r.Height - 6) * depth, 50 + 250 * depth);
            var (x, length) = (moon + dice.Between(-spread, spread), dice.Between(6, 22) * (0.6f + 1.6f * depth));
            p.Line(x - length, y, x + length, y, new SKColor(206, 220, 255).Fade(0.62f - 0.34f * depth), 1 + 2.2f * depth);
        }
        // Dim strokes over the whole width, so that the water beside the path of light is not
        // flat. Depth is drawn evenly here.
        for (var i = 0; i < 120; i++)
        {
            var depth = dice.Between(0.05f, 1);
            var (x, y, length) = (dice.Between(r.Left, r.Right), r.Top + r.Height * depth, dice.Between(12, 46) * (0.5f + depth));
            p.Line(x - length, y, x + length, y, new SKColor(96, 122, 190).Fade(0.22f), 1 + 1.6f * depth);
        }
    }

    /// <summary>Near enough to see its seas.</summary>
    private static void FullMoon(Painter p, float x, float y, float radius)
    {
        p.Glow(x, y, radius * 3.6f, new(150, 176, 255), 0.8f);
        using var disc = Paths.Circle(x, y, radius);
        p.Blend(disc, new SKPoint(x - radius, y - radius), new SKPoint(x + radius, y + radius), new(255, 253, 240), new(226, 228, 240));
        // This clip holds until the method ends, so the seas, the craters and the last Hollow all
        // stay within the disc. It is declared after disc and is therefore released before it.
        using var inside = p.Inside(disc);
        // Middles and half sizes are given as parts of the radius. With a radius of 116 the first
        // sea reaches from about 79 left of the middle to the middle itself.
        foreach (var (right, down, wide, high) in new[]
        {
            (-0.34f, -0.32f, 0.34f, 0.26f), (0.02f, -0.4f, 0.2f, 0.17f), (0.3f, -0.22f, 0.22f, 0.2f), (0.44f, 0.06f, 0.17f, 0.22f),
            (-0.46f, 0.08f, 0.26f, 0.36f), (-0.12f, 0.36f, 0.24f, 0.14f), (0.68f, -0.3f, 0.1f, 0.12f),
        })
            using (var plain = Paths.Oval(new SKRect(x + (right - wide) * radius, y + (down - high) * radius, x + (right + wide) * radius, y + (down + high) * radius)))
                p.SoftFill(plain, new SKColor(160, 172, 214).Fade(0.36f), radius * 0.06f);
        foreach (var (right, down, size) in new[] { (0.1f, 0.7f, 0.05f), (-0.5f, -0.62f, 0.03f), (0.36f, 0.42f, 0.035f), (-0.24f, 0.06f, 0.03f) })
            using (var crater = Paths.Circle(x + right * radius, y + down * radius, size * radius))
                p.SoftFill(crater, SKColors.White.Fade(0.9f), 1.5f);
        p.Hollow(disc, radius * 0.16f, 0.16f);
    }

    /// <summary>Rocks with the lighthouse, far out.</summary>
    private static void Headland(Painter p, float x, float sea)
    {
        using (var rocks = Paths.Parse("M0 0L0 -74C40 -86 70 -70 110 -66C150 -62 170 -40 214 -36C250 -32 262 -14 300 -10L330 0Z", x, sea))
            p.Fill(rocks, new(16, 22, 54));
        // The rock is about 66 high here and the tower stands at 62, so its foot is sunk a little
        // into the rock. The lamp below sits between the tower's wall, which ends at 140 above the
        // sea, and its roof, which starts at 156.
        using (var tower = Paths.Parse("M-11 0L-8 -78L8 -78L11 0ZM-10 -78L10 -78L8 -94L0 -104L-8 -94Z", x + 112, sea - 62))
            p.Fill(tower, new(22, 30, 68));
        var lamp = Paths.Rect(x + 106, sea - 154, 12, 12);
        p.Fill(lamp, new SKColor(255, 226, 150));
        p.Later(q => q.Glow(lamp.MidX, lamp.MidY, 90, new(255, 204, 120), 0.7f));
    }

    /// <summary>Glass that the moon shines through: light gathers on the far side, and the sign swims in it.</summary>
    private static Painting Float(ToySign sign) => Cutout.Of($"float-{sign.Name}", BallPaintings.Size, BallPaintings.Size, p =>
    {
        using var glass = Paths.Circle(Middle, Middle, Radius);
        using (var paint = new SKPaint { IsAntialias = true })
        {
            // The middle of the gradient is moved 7 right and 10 down, so the light gathers at the
            // lower right, across from the shine at the upper left. The radius is 1.35 times that
            // of the glass, so the darkest colour is not fully reached at the rim.
            paint.Shader = SKShader.CreateRadialGradient(new SKPoint(Middle + 7, Middle + 10), Radius * 1.35f,
                [sign.Colour.Lit(0.34f).Fade(0.9f), sign.Colour.Fade(0.94f), sign.Colour.Lit(-0.62f)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(glass, paint);
        }
        p.Print($"game-icons:{sign.Icon}", Middle, Middle + 1, 37, sign.Ink.Fade(0.92f));
        using (p.Inside(glass))
        {
            using (var shine = Paths.Oval(SKRect.Create(Middle - 21, Middle - 25, 24, 14)))
                p.SoftFill(shine, SKColors.White.Fade(0.8f), 2.5f);
            // Skia counts angles clockwise from the right, so 10 to 90 degrees is the lower right,
            // the side where the light gathers.
            using var edge = Paths.Make(b => b.AddArc(SKRect.Create(Middle - Radius + 3, Middle - Radius + 3, 2 * Radius - 6, 2 * Radius - 6), 10, 80));
            p.SoftLine(edge, new SKColor(226, 238, 255).Fade(0.75f), 3, 1.4f);
        }
        // Drawn once the clip is closed, since the clip would cut off the outer half of the line.
        p.Line(glass, new SKColor(8, 12, 34).Fade(0.7f), 1.6f);
    }, brightness: 1);
}
