/*
 * Holds the measures of a cell and the frame in which nearly everything in it is drawn, and paints
 * the cabinet with its boards, tiles and ledge, and the jars. Thing makes a canvas with a margin
 * around the cell and moves the origin to the middle of its lower edge; the draw methods count on
 * that. A jar is put together by Jar from its row in the jars table: shadow, stopper, glass, then
 * the sign. Tile, Glass, Cork and Standing are shared by several paintings, so a change to one of
 * them shows in many places.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>What lies in the cells. Each thing stands on the lower edge of its cell, in the middle: that is its origin.</summary>
internal static partial class ShelfPaintings
{
    /// <summary>Width and height of a cell, and of the room around it for shadow and light.</summary>
    public const int Cell = 162, Margin = 24;

    /// <summary>
    /// A whole-number division, exact because Cell is even: 81. Many drawings also hold plain
    /// numbers that fit 162, so a new Cell alone does not resize them.
    /// </summary>
    private const int Half = Cell / 2;

    private static readonly Material Glaze = new(new(226, 232, 228), Grain.Plaster, 1, 0.12f);
    private static readonly Material Teal = new(new(62, 92, 98), Grain.Wood, 1, 0.7f);

    /// <summary>The boards behind the tiles.</summary>
    public static void Back(Painter p, SKRect r)
    {
        const int boards = 10;
        for (var i = 0; i < boards; i++)
        {
            var board = r.Cell(i, boards, 1);
            // The dice are asked for per board, so the boards differ in shade, by at most 0.05
            // either way.
            p.Shape(board, Teal.Lit(p.Dice(board).Between(-0.05f, 0.05f)), upright: true, depth: 0.4f);
            p.Line(board.Right, board.Top, board.Right, board.Bottom, Tone.Shade.Fade(0.6f), 3);
            p.Line(board.Right + 2, board.Top, board.Right + 2, board.Bottom, SKColors.White.Fade(0.08f), 1.5f);
        }
    }

    // ---- the cabinet

    /// <summary>White tiles, each a little different.</summary>
    public static IReadOnlyList<Painting> Tiles { get; } = [.. Enumerable.Range(0, 3).Select(i => Thing($"tile-{i}", p => Tile(p, i)))];

    /// <summary>What Dorric's aunt has painted on the others.</summary>
    public static IReadOnlyList<Painting> PaintedTiles { get; } =
    [
        .. new[] { "herbs-bundle", "shooner-sailboat", "pestle-mortar", "seagull", "daisy", "snail" }.Select((icon, i) => Thing($"tile-{icon}", p =>
        {
            // Goes through the three shades in turn, so the fourth picture is on the same white as
            // the first. The blue is partly clear and lets the glaze show through.
            Tile(p, i % 3);
            var blue = new SKColor(86, 124, 176, 105);
            p.Print($"game-icons:{icon}", 0, -Half, 76, blue);
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                using (var corner = Paths.Parse("M0 -22C0 -8 8 0 22 0C10 4 4 10 0 22C-4 10 -10 4 -22 0C-8 0 0 -8 0 -22Z", 58 * x, -Half + 58 * y, 0.5f))
                    p.Fill(corner, blue);
        })),
    ];

    /// <summary>Shines behind a jar that wants to be pushed.</summary>
    public static Painting Halo { get; } = Cutout.Of("halo", 300, 300, p => p.Later(q =>
    {
        // Three lights around one middle: out to 112 all three overlap, beyond 130 only the widest
        // is left. The largest, 148, still fits into the 150 from middle to edge.
        foreach (var radius in new[] { 148, 130, 112 })
            q.Glow(150, 150, radius, new(255, 218, 130), 1);
    }), brightness: 1);

    /// <summary>Lies on a tile that things can stand on.</summary>
    public static Painting Ledge { get; } = Thing("ledge", p =>
    {
        // Lies at the top of its cell, from -164 to -148, because that is where the things in the
        // cell above stand. It is 1 wider than the cell on both sides, so two ledges side by side
        // join without a gap.
        var board = new SKRect(-Half - 1, -Cell - 2, Half + 1, -Cell + 14);
        p.Shadow(board, 5, 0.7f);
        p.Shape(board, Material.Walnut.Of(new(146, 88, 50)));
        p.Line(board.Left, board.Top + 1.5f, board.Right, board.Top + 1.5f, new SKColor(255, 224, 176, 150), 2);
        p.Line(board.Left, board.Bottom - 1, board.Right, board.Bottom - 1, Tone.Shade.Fade(0.6f), 2);
    });

    /// <summary>
    /// variant goes from 0 to 2 and sets the shade, -0.05, -0.005 or 0.04, as well as the shape of
    /// the shine. The glaze is 2.5 smaller all round than the grey under it, which leaves a joint
    /// of 5 between two tiles.
    /// </summary>
    private static void Tile(Painter p, int variant)
    {
        var r = new SKRect(-Half, -Cell, Half, 0);
        p.Shadow(r, 12, 0.55f);
        p.Fill(r, new(150, 158, 158));
        var glazed = r.Shrink(2.5f);
        p.Shape(glazed, Glaze.Lit(-0.05f + 0.045f * variant), 7, depth: 0.5f);
        using (p.Inside(glazed))
        {
            // A triangle in the upper left corner. From variant 0 to 2 its upper side grows from
            // 61 to 109 while its left side shrinks from 92 to 56.
            using var shine = Paths.Polygon(new(-Half, -Cell), new(-20 + 24 * variant, -Cell), new(-Half, -70 - 18 * variant));
            p.SoftFill(shine, SKColors.White.Fade(0.45f), 9);
        }
        p.Raise(glazed, 4, 7, 0.75f);
    }

    // ---- jars

    private static readonly (ToySign Sign, string RightHalf, float SignY, Action<Painter, SKColor> Stopper)[] jars =
    [
        (ToySign.Sun, "M0 -116L24 -116L24 -109C52 -102 63 -80 63 -55C63 -26 48 -3 28 0L0 0Z", 60, (p, glass) =>
        {
            // Like the other stoppers it reaches a little below the top of the neck, here to -114
            // against -116, so that the glass drawn afterwards closes over it.
            using var ball = Paths.Circle(0, -130, 16);
            Glass(p, ball, glass);
        }),
        (ToySign.Wave, "M0 -118L34 -118L34 -112C50 -110 59 -103 59 -90L59 -10C59 -4 55 0 48 0L0 0Z", 54, (p, _) => Cork(p, 30, 24)),
        (ToySign.Leaf, "M0 -116L20 -116L20 -100C26 -82 56 -48 64 -17C67 -5 60 0 50 0L0 0Z", 46, (p, glass) =>
        {
            using var point = Paths.Mirrored("M0 -150L6 -146C14 -134 16 -126 15 -114L0 -114Z");
            Glass(p, point, glass);
        }),
        (ToySign.Anchor, "M0 -114L46 -114L46 -107C60 -96 65 -78 61 -57C57 -37 49 -22 49 -7C49 -2 46 0 41 0L0 0Z", 62, (p, _) =>
        {
            p.Form(new SKRect(-49, -132, 49, -112), Material.Brass, 5);
            p.Ball(0, -138, 9, Material.Brass);
        }),
    ];

    /// <summary>
    /// Must stay below the jars table: static initialisers run in textual order, and this one goes
    /// through the table at once. The place in this list is also the number that Jar takes.
    /// </summary>
    public static IReadOnlyList<Painting> Jars { get; } = [.. jars.Select((jar, i) => Thing($"jar-{jar.Sign.Name}", p => Jar(p, i)))];

    /// <summary>Sun, wave, leaf or anchor, 150 high.</summary>
    public static void Jar(Painter p, int number)
    {
        // number has to be 0 to 3; any other is out of the table's range and throws. SignY counts
        // upwards from the foot, hence the minus sign below.
        var (sign, rightHalf, signY, stopper) = jars[number];
        using var body = Paths.Mirrored(rightHalf);
        Standing(p, body.Bounds.Width * 0.86f);
        stopper(p, sign.Colour);
        Glass(p, body, sign.Colour);
        p.Cut(sign, 0, -signY, 66, 3);
    }

    /// <summary>Raspberry syrup. The skull is to keep people from drinking it.</summary>
    public static Painting Syrup { get; } = Thing("syrup", p =>
    {
        using var bottle = Paths.Mirrored("M0 -138L13 -138L13 -112C16 -98 50 -96 50 -74L50 -10C50 -4 46 0 40 0L0 0Z");
        Standing(p, 90);
        // This neck is higher than those of the jars, so the cork gets its own foot: -132, 6 below
        // the top of the neck at -138.
        Cork(p, 14, 22, -132);
        Glass(p, bottle, new(232, 92, 148));
        var label = new SKRect(-38, -74, 38, -14);
        p.Form(label, Material.Parchment.Of(new(246, 236, 214)), 5);
        using var head = Paths.Parse("M-20 -46C-21 -62 -10 -68 0 -68C11 -68 21 -61 20 -46C19 -40 15 -38 13 -36L13 -28L-12 -28L-13 -36C-16 -38 -20 -40 -20 -46Z");
        p.Line(head, new(66, 44, 70), 3.2f);
        foreach (var x in new[] { -8f, 8 })
            using (var eye = Paths.Circle(x, -48, 4.6f))
                p.Fill(eye, new(66, 44, 70));
        foreach (var x in new[] { -5f, 0.5f, 6 })
            p.Line(x, -35, x, -28, new(66, 44, 70), 2.2f);
        p.Line(-24, -24, 24, -18, new(66, 44, 70), 3.2f);
        p.Line(-24, -18, 24, -24, new(66, 44, 70), 3.2f);
    });

    /// <summary>A thick, coloured glass: dark where one looks along its wall, with the light of the window on it.</summary>
    private static void Glass(Painter p, SKPath body, SKColor colour)
    {
        var b = body.Bounds;
        using (var dark = new SKPaint { IsAntialias = true })
        {
            // The bright spot sits a little right of and below the middle, and the colour darkens
            // towards the wall. A body of 118 by 118 gets a radius of about 78.
            dark.Shader = SKShader.CreateRadialGradient(new(b.MidX + b.Width * 0.08f, b.MidY + b.Height * 0.12f), MathF.Max(b.Width, b.Height) * 0.66f,
                [colour.Lit(0.28f), colour.Lit(0.04f), colour.Lit(-0.5f)], [0, 0.52f, 1], SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(body, dark);
        }
        using (p.Inside(body))
        {
            // Half of this stroke falls outside the clip, so a wall of 5.9 on a body 118 wide
            // shows about 3. Below a width of 60 the least value of 3 takes over.
            var wall = MathF.Max(3, b.Width * 0.05f);
            p.Line(body, colour.Lit(-0.55f).Fade(0.75f), wall);
            // Works on a copy, because the caller's outline is still needed in its own size for
            // the Raise at the end.
            using var inner = new SKPath(body);
            inner.Transform(SKMatrix.CreateScale(0.9f, 0.92f, b.MidX, b.MidY));
            p.SoftLine(inner, SKColors.White.Fade(0.22f), 2, 1);
            // Leaves the whole method, not just the clip: narrow pieces such as the 32 wide ball
            // stopper get neither the reflections nor the Raise.
            if (b.Width < 50)
                return;
            // The reflections are drawn for a body 118 high and scaled from there; the syrup
            // bottle, 138 high, gets them 1.17 times as large.
            using var window = Paths.Parse("M0 0C-6 16 -8 34 -5 52L6 55C4 36 5 18 12 2Z", b.Left + b.Width * 0.19f, b.Top + b.Height * 0.3f, b.Height / 118);
            p.SoftFill(window, SKColors.White.Fade(0.72f), 1.6f);
            using var back = Paths.Parse("M0 0C7 14 8 34 4 50", b.Right - b.Width * 0.13f, b.Top + b.Height * 0.42f, b.Height / 118);
            p.SoftLine(back, colour.Lit(0.75f).Fade(0.6f), 4, 1.4f);
            p.SoftLine(Foot(b), SKColors.White.Fade(0.3f), 3, 1.5f);
        }
        p.Raise(body, 2, 0.7f);
    }

    /// <summary>
    /// The curve starts and ends 9 above the bottom and only bends towards its middle point, so it
    /// comes down to 6 above and stays inside the glass.
    /// </summary>
    private static SKPath Foot(SKRect b) => Paths.Make(line =>
    {
        line.MoveTo(b.Left + b.Width * 0.2f, b.Bottom - 9);
        line.QuadTo(b.MidX, b.Bottom - 3, b.Right - b.Width * 0.2f, b.Bottom - 9);
    });

    /// <summary>
    /// foot is where the cork ends below, and it narrows there by 4 on each side. With 30 and 24 it
    /// goes from -136, 60 wide, down to -112, 52 wide.
    /// </summary>
    private static void Cork(Painter p, float halfWidth, float height, float foot = -112)
    {
        using var cork = Paths.Mirrored($"M0 {foot - height}L{halfWidth} {foot - height}L{halfWidth - 4} {foot}L0 {foot}Z");
        p.Form(cork, new Material(new(196, 150, 98), Grain.Stone, 0.4f, 0.8f), 3);
    }

    /// <summary>The shadow on what it stands on.</summary>
    private static void Standing(Painter p, float width)
    {
        // The shadow reaches 8 further to the right than to the left, and from 7 above the ground
        // to 5 below it, which the margin has room for.
        using var foot = Paths.Oval(new SKRect(-width / 2, -7, width / 2 + 8, 5));
        p.SoftFill(foot, Tone.Shade.Fade(0.75f), 5);
    }

    /// <summary>
    /// The canvas is 210 by 210, and the origin lies at (105, 186) on it. A drawing can thus go 24
    /// beyond the cell on all sides before it is cut off.
    /// </summary>
    private static Painting Thing(string name, Action<Painter> draw) => Cutout.Of(name, Cell + 2 * Margin, Cell + 2 * Margin, p =>
    {
        using (p.At(Half + Margin, Cell + Margin))
            draw(p);
    }, brightness: 0.95f);
}
