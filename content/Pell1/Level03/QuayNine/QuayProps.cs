/*
 * Draws flat pictures of the objects at the quay with a Painter, from rectangles, circles and path
 * strings in small local coordinates where y grows downward. A Figure takes its bounds and a
 * function that draws within them, while Cap, Lighthouse and Writing take the painter directly, so
 * their caller settles the place beforehand. What is drawn later covers what came earlier, so the
 * order of calls is the order of the layers. Screwdriver, Spanner, DeskKey and Steamer only hand
 * on pieces that other classes build.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Things that stand about at Quay 9.</summary>
internal static class QuayProps
{
    /// <summary>A ship's wheel of mahogany and brass, with eight handles.</summary>
    public static Figure ShipsWheel { get; } = new(new SKRect(-100, -100, 100, 100), p =>
    {
        // Eight turns of 45 degrees close the circle; the third pass, i = 2, stands at 90. Spokes
        // come before rim and hub, which then cover their ends.
        for (var i = 0; i < 8; i++)
            using (p.At(0, 0, i * 45))
            {
                p.Form(Paths.Rect(-5, -72, 10, 60), Material.Mahogany.Lit(0.1f), 3, upright: true);
                // The handle starts at 74, still under the rim's outer edge at 76, and its tip at
                // 100 just touches the bounds.
                p.Form("M-5 -74L5 -74C9 -84 7 -98 0 -100C-7 -98 -9 -84 -5 -74Z", Material.Mahogany.Lit(0.2f), 1);
            }
        // By the even-odd rule the smaller circle cuts a hole in the larger and leaves a ring 20
        // wide. Filled by winding, the two would make a full disc and hide the spokes.
        using (var rim = Paths.Make(b => { b.AddCircle(0, 0, 76); b.AddCircle(0, 0, 56); }, SKPathFillType.EvenOdd))
            p.Form(rim, Material.Mahogany.Lit(0.06f), 3, 3);
        // A narrower ring made the same way, 5 wide, which stays within the rim's 56 to 76.
        using (var band = Paths.Make(b => { b.AddCircle(0, 0, 69); b.AddCircle(0, 0, 64); }, SKPathFillType.EvenOdd))
            p.Form(band, Material.Brass, 1);
        // The radius of 21 hides the inner ends of the spokes, which stop 12 from the middle.
        p.Ball(0, 0, 21, Material.Brass);
        p.Ball(0, 0, 8, Material.Brass.Lit(-0.3f));
    });

    /// <summary>A watchman's cap, hanging by its strap; 160 wide around the middle.</summary>
    public static void Cap(Painter p)
    {
        var cloth = new Material(new(42, 58, 92), Grain.Cloth);
        p.Form("M-74 6C-86 -34 -50 -58 0 -58C50 -58 86 -34 74 6C40 18 -40 18 -74 6Z", cloth, 3, 4);
        // The band's upper edge has the same bend as the cloth's lower one, from 6 at the sides to
        // 15 in the middle, so the two meet without a gap.
        p.Form("M-66 6C-40 18 40 18 66 6L68 24C40 38 -40 38 -68 24Z", cloth.Lit(-0.3f), 2);
        p.Form("M-60 28C-30 40 30 40 60 28C56 52 30 60 0 60C-30 60 -56 52 -60 28Z",
            new Material(new(28, 26, 38), Grain.None, Gloss: 0.7f), 2);
        p.Ball(0, -14, 11, Material.Brass);
    }

    /// <summary>A lighthouse of brass, as high as a lamp; its foot is at (0, 0).</summary>
    public static void Lighthouse(Painter p)
    {
        p.Form("M-34 0L34 0L20 -150L-20 -150Z", Material.Brass, 3, 4, upright: true);
        // The half widths follow the tower's taper and stand out a little: at y = -46 the tower is
        // 34 - 14 * 46 / 150 = 29.7 to each side, so the stripe takes 30. Over its height of 24 it
        // narrows by 2.4, nearly as the tower does.
        foreach (var (y, half) in new[] { (-46f, 30f), (-104, 25) })
            p.Form($"M{-half} {y}L{half} {y}L{half - 2.4f} {y - 24}L{-half + 2.4f} {y - 24}Z",
                new Material(new(170, 52, 44), Grain.None, Gloss: 0.3f), 1);
        // Gallery, lamp and roof are stacked edge to edge at -150, -160 and -196. Whoever moves
        // one must move those above it.
        p.Form(Paths.Rect(-28, -160, 56, 10), Material.Brass.Lit(0.1f), 3);
        p.Form(Paths.Rect(-16, -196, 32, 36), new Material(new(255, 226, 150), Grain.None, Gloss: 0.4f), 3);
        p.Form("M-22 -196L22 -196L0 -224Z", Material.Brass, 2);
    }

    /// <summary>A hard disk as thick as a book, with its connector to the left.</summary>
    public static Prop HardDisk { get; } = new Figure(new SKRect(0, 0, 180, 56), p =>
    {
        p.Form(Paths.Rect(4, 6, 172, 46), Material.Steel.Lit(-0.12f), 5);
        p.Plate(Paths.Rect(36, 12, 104, 26), Material.Parchment.Of(new(214, 210, 196)), 3, 1);
        // Two strokes of unequal length, ending at x = 120 and 98, pass for print on the label,
        // which reaches to 140.
        foreach (var (y, width) in new[] { (20f, 74f), (29, 52) })
            p.Line(46, y, 46 + width, y, Tone.Shade.Fade(0.55f), 3);
        p.Fill(Paths.Rect(8, 16, 14, 22), new SKColor(30, 30, 44), 2);
        p.Ball(158, 24, 5, new Material(new(96, 232, 226), Grain.None));
    });

    /// <summary>A mug that has left its ring on many things.</summary>
    public static Figure Mug { get; } = new(new SKRect(0, 0, 110, 100), p =>
    {
        var glaze = new Material(new(226, 214, 186), Grain.Plaster, 1, 0.2f, 0.3f);
        // The same path is drawn twice, 14 wide and dark, then 9 wide and lighter, which leaves an
        // outline of 2.5 on both sides. The vessel comes afterwards and hides the ends, since its
        // edge is at 82 and they lie at 78 and 76.
        using (var grip = Paths.Parse("M78 34C104 26 110 66 76 70"))
        {
            p.Line(grip, glaze.Color.Lit(-0.5f), 14);
            p.Line(grip, glaze.Color.Lit(-0.06f), 9);
        }
        p.Vessel(new SKRect(8, 8, 82, 96), 0.13f, glaze, new(92, 54, 38), foot: 0.84f);
        // x = 45 is the middle of the vessel, halfway between 8 and 82.
        p.Engrave("game-icons:anchor", 45, 60, 36, new(62, 92, 132), depth: 0.6f);
    });

    /// <summary>A loose cable with a thick plug.</summary>
    public static Prop Cable { get; } = new Figure(new SKRect(0, 0, 260, 200), p =>
    {
        p.Strand("M70 60C150 10 240 50 216 110C196 160 90 150 74 112C62 78 160 66 196 130C206 150 200 180 176 190",
            new(58, 58, 80), 15);
        // The plug is drawn over the strand and so covers the start of the cable at (70, 60).
        p.Form("M4 30L60 24L76 48L72 78L14 84Z", new(new(72, 72, 98), Grain.None, Gloss: 0.4f), 3, 5);
        foreach (var y in new[] { 42f, 66 })
            p.Form(Paths.Rect(-18, y - 5, 28, 10), Material.Brass, 2);
    });

    /// <summary>
    /// Read from Finds once, when this class is initialised, and kept.
    /// </summary>
    public static Prop Screwdriver { get; } = Finds.Screwdriver;

    /// <summary>
    /// The call runs once, at initialisation; later reads get the prop that was kept.
    /// </summary>
    public static Prop Spanner { get; } = Tools.Spanner();

    /// <summary>A glass syringe as doctors had them, with rings of brass.</summary>
    public static Prop Syringe { get; } = new Figure(new SKRect(0, 0, 420, 100), p =>
    {
        p.Line(300, 50, 418, 50, Material.Steel.Color.Lit(0.2f), 5);
        // The collar reaches to x = 306 and so covers the blunt end of the needle at 300.
        p.Form("M276 38L306 44L306 56L276 62Z", Material.Brass, 2);
        // The order builds depth: shadow, see-through fill, plunger, marks, shine, and the outline
        // last so that nothing covers it.
        using (var glass = Paths.Box(new SKRect(110, 22, 280, 78), 8))
        {
            p.Shadow(glass, 6, 0.5f);
            p.Fill(glass, new SKColor(196, 222, 232).Fade(0.75f));
            p.Fill(new SKRect(112, 30, 168, 70), Material.Steel.Color.Lit(-0.1f), 3);
            // Seven marks, from 184 to 268 in steps of 14, clear of the plunger head that ends at
            // 168.
            for (var x = 184; x < 272; x += 14)
                p.Line(x, 26, x, 40, new(52, 66, 92), 2.4f);
            p.SoftLine(Paths.Parse("M118 32L272 32"), SKColors.White.Fade(0.9f), 7, 2);
            p.Line(glass, new SKColor(232, 244, 248).Fade(0.7f), 2);
        }
        p.Form(Paths.Rect(100, 12, 16, 76), Material.Brass, 4);
        p.Form(Paths.Rect(38, 44, 66, 12), Material.Steel, 3);
        p.MetalRing(24, 50, 24, 14, Material.Brass);
        foreach (var y in new[] { 4f, 96 })
            p.MetalRing(108, y, 15, 8, Material.Brass);
    });

    /// <summary>Surgical spirit in a brown bottle.</summary>
    public static Figure Spirit { get; } = new(new SKRect(0, 0, 130, 270), p =>
    {
        var glass = new Material(new(128, 70, 36), Grain.None, Gloss: 0.6f);
        // The two strings form one path; the second opens with its own L command, so the seam
        // needs no space.
        p.Form("M46 40L84 40L84 78C110 86 126 104 126 130L126 252C126 262 118 268 108 268L22 268C12 268 4 262 4 252"
            + "L4 130C4 104 20 86 46 78Z",
            glass, 4, 6, upright: true);
        p.Form(Paths.Rect(40, 2, 50, 42), new(new(44, 40, 52), Grain.None, Gloss: 0.3f), 7, upright: true);
        var label = Paths.Rect(12, 142, 106, 84);
        p.Shape(label, Material.Parchment.Of(new(236, 228, 206)), 3, depth: 0.5f);
        // Two bars of 16 by 44, one upright and one lying, share the middle (65, 176) and make a
        // cross. To shift it, move both.
        p.Fill(Paths.Rect(57, 154, 16, 44), new(176, 50, 44));
        p.Fill(Paths.Rect(43, 168, 44, 16), new(176, 50, 44));
        p.Line(28, 212, 102, 212, Tone.Shade.Fade(0.5f), 3);
    });

    /// <summary>A card for the time clock.</summary>
    public static Prop TimeCard { get; } = new(new Figure(new SKRect(0, 0, 130, 210), p =>
    {
        p.Form(Paths.Rect(2, 2, 126, 206), Material.Parchment.Of(new(238, 222, 180)), 6);
        p.Fill(Paths.Rect(14, 14, 102, 26), new(178, 58, 50), 2);
        for (var i = 0; i < 14; i++)
        {
            // The fourteen passes fill a grid of 2 by 7 cells.
            var cell = Paths.Rect(14, 52, 102, 144).Cell(i, 2, 7, 4);
            using var line = Paths.Box(cell);
            p.Line(line, Tone.Shade.Fade(0.45f), 1.6f);
            // Nine of the fourteen cells are stamped and five stay empty. The stamp is smaller
            // than its cell, so the outline stays visible.
            if (i < 9)
                p.Fill(cell.Shrink(7, 5), new SKColor(52, 70, 120).Fade(0.6f));
        }
    })) { Relief = 0.2f };

    /// <summary>The handle that the engine telegraph lacks.</summary>
    public static Prop TelegraphHandle { get; } = new Figure(new SKRect(0, 0, 90, 260), p =>
    {
        p.Form("M36 60L54 60L52 214L38 214Z", Material.Brass, 4, 4, upright: true);
        p.MetalRing(45, 230, 28, 13, Material.Brass);
        // The grip is drawn last and reaches down to 70, over the top of the shaft at 60.
        p.Form("M26 10C30 -2 60 -2 64 10C70 34 66 52 58 70L32 70C24 52 20 34 26 10Z", Material.Mahogany, 4, 4, upright: true);
    });

    /// <summary>A small steamer of brass.</summary>
    public static Sculpture Steamer => SteamerPieces.Steamer;

    /// <summary>Lines of type that can't be read.</summary>
    public static void Writing(Painter p, SKRect r, int lines, float thickness)
    {
        var dice = p.Dice(r);
        for (var i = 0; i < lines; i++)
        {
            // Strokes run through the middle of equal rows: three lines from 66 to 122 lie at
            // about 75, 94 and 113.
            var y = r.Top + (i + 0.5f) * r.Height / lines;
            // Ending while three thicknesses are still free keeps a stub from being drawn at the
            // edge. The thickness must be above zero, or x would not advance.
            for (var x = r.Left; x < r.Right - thickness * 3;)
            {
                // The last word is cut short at the right edge.
                var word = MathF.Min(dice.Between(3, 9) * thickness, r.Right - x);
                p.Line(x, y, x + word, y, new SKColor(58, 46, 66).Fade(0.62f), thickness);
                x += word + thickness * 1.6f;
            }
        }
    }

    /// <summary>A button of the card machine. The cut in it tells how far it turns the arm: a half, a quarter, three
    /// eighths.</summary>
    public static Prop TurnButton(float turn) => new Figure(new SKRect(-60, -60, 60, 60), p =>
    {
        p.Ball(0, 0, 56, Material.Brass);
        using (var field = Paths.Circle(0, 0, 42))
        {
            p.Shape(field, Material.Brass.Lit(-0.24f));
            p.Sink(field, 3);
        }
        using var piece = Paths.Make(b =>
        {
            b.MoveTo(0, 0);
            // The arc starts at -90, the top, and runs clockwise for the given share of a circle:
            // 0.375 gives 135 degrees. The false joins it to the middle by a line, so closing the
            // path makes a wedge.
            b.ArcTo(new SKRect(-38, -38, 38, 38), -90, turn * 360, false);
            b.Close();
        });
        p.Fill(piece, new(255, 222, 140));
        p.Raise(piece, 2);
    });

    /// <summary>
    /// The figure is wrapped in a Prop explicitly, because Relief is set on the Prop.
    /// </summary>
    public static Prop Coin { get; } = new(new Figure(new SKRect(-50, -50, 50, 50), p =>
    {
        p.Ball(0, 0, 47, new(new(206, 196, 176), Grain.Metal, 1, 0.4f, 0.8f));
        // Sinking a field of radius 37 in a disc of 47 leaves a raised rim 10 wide.
        using (var field = Paths.Circle(0, 0, 37))
            p.Sink(field, 2.4f);
        p.Engrave("game-icons:anchor", 0, 0, 52, new(120, 112, 110), 0, 1.4f);
    })) { Relief = 0.3f };

    /// <summary>A card with a strip of copper: doors know it.</summary>
    public static Prop AccessCard { get; } = new(new Figure(new SKRect(0, 0, 220, 140), p =>
    {
        p.Form(Paths.Rect(2, 2, 216, 136), new(new(226, 216, 196), Grain.Paper, 1, 0.3f, 0.1f), 12);
        p.Fill(Paths.Rect(2, 22, 216, 24), new(168, 84, 52));
        p.Swallow(50, 94, 56, new(60, 82, 122), 1);
        // The text starts at x = 94, to the right of the bird.
        Writing(p, new SKRect(94, 66, 200, 122), 3, 8);
    })) { Relief = 0.2f };

    public static Prop DeskKey { get; } = Keys.Old(Material.Brass);

    /// <summary>A folder that holds bills.</summary>
    public static Prop BillFolder { get; } = new(new Figure(new SKRect(0, 0, 260, 190), p =>
    {
        var card = new Material(new(204, 156, 88), Grain.Paper);
        // Back, paper, front: the front begins at about y = 46, so the paper shows only above it.
        p.Form("M4 20L96 20L112 4L200 4L212 20L256 20L256 186L4 186Z", card.Lit(-0.14f), 2, 4);
        p.Form("M20 12L238 22L234 120L16 112Z", Material.Parchment.Of(new(240, 234, 218)), 1, 3);
        p.Form("M2 46L258 46L252 188L8 188Z", card, 3, 5);
        p.Engrave("game-icons:crown", 130, 118, 56, new(146, 54, 52), 0, 1);
    })) { Relief = 0.3f };
}
