/*
 * Draws the pointer from vector shapes in a square of 64 units and tells which point of it a click
 * counts for. Paint picks a routine by look, and Tip gives the matching point in the same units,
 * so a shape and its point have to move together. The outlines in static fields serve every call
 * and must stay unchanged. Later strokes cover parts of earlier ones, so the order of drawing
 * makes the picture.
 */
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>Paints the pointer: a glove, a lens, a bubble and arrows.</summary>
public static class PointerPainter
{
    /// <summary>Side of the square that a pointer is painted into.</summary>
    public const float Size = 64;

    /// <summary>Pixels of that side on an ordinary display.</summary>
    public const float UsualSize = 40;

    /// <summary>
    /// Dark edge that shows on one side of a stroke, so widths add it twice: a finger 8 wide lies
    /// on a dark stroke of 8 + 5.2 = 13.2.
    /// </summary>
    private const float Line = 2.6f;

    private static readonly Colour outline = Palette.Walnut900;
    private static readonly SKPath arrow = SKPath.ParseSvgPathData("M8 5V49L19 39.5L26.5 56L35 52.2L27.6 36.2L42 35Z");
    private static readonly SKPath way = SKPath.ParseSvgPathData("M32 6L55 30L47 37.5L37.5 28V56H26.5V28L17 37.5L9 30Z");
    private static readonly SKPath bubble = SKPath.ParseSvgPathData("M32 9C48 9 58 17 58 28C58 39 48 47 33 47C30 47 27 46.7 24.5 46C20 51 14 54 7 55C11 51 13 47 13 42C8.500 38.500 6 33.500 6 28C6 17 16 9 32 9Z");
    private static readonly SKPath palm = SKPath.ParseSvgPathData("M19 35C19 31 24 29 33 29C43 29 48 31 48 36C48 44 46 50 42 54H25C21 49 19 42 19 35Z");

    // Ends and width of each finger, the thumb first.
    private static readonly (SKPoint Root, SKPoint Tip, float Width)[] open =
    [
        (new(23, 46), new(11, 33), 8), (new(23, 36), new(20.5f, 17), 7.4f), (new(31, 35), new(30.5f, 11), 7.6f),
        (new(38.5f, 35), new(40.5f, 14), 7.4f), (new(45, 38), new(50, 22), 6.6f),
    ];

    /// <summary>
    /// The thumb comes last here: Glove paints in this order, and the thumb lies across the lower
    /// ends of fingers.
    /// </summary>
    private static readonly (SKPoint Root, SKPoint Tip, float Width)[] closed =
    [
        (new(23, 37), new(22.5f, 28), 8.4f), (new(31, 36), new(31, 25.5f), 8.6f), (new(39, 36), new(39.5f, 26.5f), 8.4f),
        (new(45.5f, 38), new(46.5f, 30), 7.4f), (new(21, 45), new(31, 41), 8),
    ];

    /// <summary>The point that a click counts for, from the upper left corner.</summary>
    public static SKPoint Tip(PointerLook look) => look switch
    {
        PointerLook.Hand or PointerLook.Grip => new(30, 9),     // what it holds stays in sight above it
        PointerLook.Lens => new(25, 25),
        PointerLook.Speech => new(10, 54),
        PointerLook.WayUp or PointerLook.WayRight or PointerLook.WayDown or PointerLook.WayLeft => new(32, 32),
        _ => new(8, 5),
    };

    public static void Paint(SKCanvas canvas, PointerLook look)
    {
        switch (look)
        {
            case PointerLook.Hand: Glove(canvas, open); break;
            case PointerLook.Grip: Glove(canvas, closed); break;
            case PointerLook.Lens: Lens(canvas); break;
            case PointerLook.Speech: Speech(canvas); break;
            case PointerLook.Arrow: Arrow(canvas, arrow); break;
            default:
                // Transform changes a path in place, so a copy is turned; in the shared path the
                // turns would add up.
                using (var turned = new SKPath(way))
                {
                    // Counts quarter turns from WayUp, so the enum must list up, right, down and
                    // left in a row. WayRight gives 90 degrees, clockwise as y grows downwards:
                    // the point (32, 6) goes to (58, 32), while the centre that Tip returns stays
                    // put.
                    turned.Transform(SKMatrix.CreateRotationDegrees(90 * (look - PointerLook.WayUp), Size / 2, Size / 2));
                    Arrow(canvas, turned);
                }
                break;
        }
    }

    // Pale within a dark line, so that it is seen on brass as well.
    private static void Arrow(SKCanvas canvas, SKPath shape)
    {
        canvas.Shadow(shape, 2, 2.4f, 0.6f);
        canvas.Outline(shape, outline, 2 * Line + 1);
        // Covers the middle of the dark stroke, 6.2 wide, and leaves 1.9 of it outside; the fill
        // then hides the inner halves of both.
        canvas.Outline(shape, Palette.Brass500, 2.4f);
        canvas.Fill(shape, Colour.White, Palette.Paper100, Palette.Paper300);
    }

    private static void Speech(SKCanvas canvas)
    {
        canvas.Shadow(bubble, 2, 2.4f, 0.6f);
        canvas.Outline(bubble, outline, 2 * Line);
        canvas.Fill(bubble, Palette.Brass100, Palette.Paper100, Palette.Paper300);
        for (var i = 0; i < 3; i++)
        {
            using var dot = Shapes.Disc(20 + i * 12, 28, 3.6f);
            canvas.Fill(dot, Palette.Ink);
        }
    }

    private static void Lens(SKCanvas canvas)
    {
        using var glass = Shapes.Disc(25, 25, 16);
        // Drawn before the glass, whose dark ring reaches 16 + 5.1 = 21.1 from its centre and so
        // hides the handle's start, 18.4 away.
        using var handle = SKPath.ParseSvgPathData("M38 38L54 54");
        using (var wood = Brush.Pencil(outline, 9 + 2 * Line))
            canvas.DrawPath(handle, wood);
        using (var wood = Brush.Pencil(Palette.Walnut300, 9))
            canvas.DrawPath(handle, wood);
        canvas.Shadow(glass, 2, 2.4f, 0.35f);
        canvas.Fill(glass, Palette.Moon.WithOpacity(0.28f), Palette.Moon.WithOpacity(0.08f));
        canvas.Outline(glass, outline, 5 + 2 * Line);
        canvas.Rim(glass, 5);
        using var shine = SKPath.ParseSvgPathData("M15.500 23A10 10 0 0 1 23 15.500");
        canvas.Outline(shine, Colour.White.WithOpacity(0.85f), 2.6f);
    }

    /// <summary>Fingers and palm are laid over one outline, so that the glove is of one piece.</summary>
    private static void Glove(SKCanvas canvas, (SKPoint Root, SKPoint Tip, float Width)[] fingers)
    {
        // Casts one shadow from all that is drawn until Restore; a shadow for each stroke would
        // fall on its neighbours.
        using var shadow = SKImageFilter.CreateDropShadow(0, 2, 2, 2, Colour.Black.WithOpacity(0.55f));
        using (var layer = new SKPaint { ImageFilter = shadow })
            canvas.SaveLayer(layer);
        canvas.Outline(palm, outline, 2 * Line);
        // The dark strokes all come before the pale ones, which then cover them wherever fingers
        // and palm meet.
        foreach (var finger in fingers)
            Draw(finger, outline, 2 * Line);
        canvas.Fill(palm, Palette.Paper100, Palette.Paper300);
        foreach (var finger in fingers)
        {
            // Leaves 0.7 of a darker tone on either side, which parts this finger from those
            // painted before it.
            Draw(finger, Palette.Paper500, 1.4f);
            Draw(finger, Palette.Paper100, 0);
        }
        using var cuff = new SKRect(22, 52, 45, 60).Rounded(3);
        canvas.Outline(cuff, outline, 2 * Line);
        canvas.Brass(cuff);
        canvas.Restore();

        void Draw((SKPoint Root, SKPoint Tip, float Width) finger, Colour colour, float more)
        {
            using var paint = Brush.Pencil(colour, finger.Width + more);
            canvas.DrawLine(finger.Root, finger.Tip, paint);
        }
    }
}
