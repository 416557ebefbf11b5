/*
 * Paints the larger surfaces of the interface on a canvas, from panels and cards to the discs of
 * levels and the boards beside a scene. A method takes the box and, where the surface varies, a
 * look, a hue or a side, and keeps nothing between calls. What is drawn later covers what came
 * before, so the order of calls inside a method is part of the picture. Both kinds of panel share
 * PaintPanelFrame and PaintCorners. Skin may paint one surface in several states over each other
 * to fade between them, so a method here shows a single state.
 */
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>What holds other things: panels, frames, cards and slots.</summary>
internal static partial class SkinPainter
{
    /// <summary>Breadth of the wood around a panel's field.</summary>
    public const float PanelFrame = 22;

    /// <summary>
    /// The field is the box less 22 units on each side: a box of 400 by 300 leaves 356 by 256. It
    /// is filled after the frame, and the brass corners come last because they lie on the wood and
    /// its lines.
    /// </summary>
    private static void PaintPanel(SKCanvas canvas, SKRect box, bool isPaper)
    {
        using var outer = box.Rounded(26);
        using var field = box.Grown(-PanelFrame).Rounded(12);
        canvas.Shadow(outer, 22, 40, 0.75f);
        PaintPanelFrame(canvas, box, outer, field);
        if (isPaper)
            canvas.Paper(field);
        else
            PaintNight(canvas, field);
        PaintCorners(canvas, box);
    }

    /// <summary>Only the frame of a panel, to be laid over a picture.</summary>
    private static void PaintOpenPanel(SKCanvas canvas, SKRect box)
    {
        // Nothing is filled inside the field and no shadow is cast around the panel, so the
        // picture beneath stays visible but for the inner shadow at its edge.
        using var outer = box.Rounded(26);
        using var field = box.Grown(-PanelFrame).Rounded(12);
        canvas.InnerShadow(field, 6, 14, 0.6f);
        PaintPanelFrame(canvas, box, outer, field);
        PaintCorners(canvas, box);
    }

    private static void PaintPanelFrame(SKCanvas canvas, SKRect box, SKPath outer, SKPath field)
    {
        using var rim = box.Grown(4 - PanelFrame).Rounded(15);
        using var light = box.Grown(-2).Rounded(25);
        // Only the frame is wood: the field would cover the rest.
        using (var frame = new SKPathBuilder { FillType = SKPathFillType.EvenOdd })
        {
            // With the even-odd rule a point inside both outlines counts as outside, so the second
            // path cuts a hole into the first. PaintOpenPanel relies on that hole.
            frame.AddPath(outer);
            frame.AddPath(field);
            using var ring = frame.Detach();
            // The grain follows the longer side: upright only where the box is higher than wide,
            // so a square panel has it lying.
            canvas.Wood(ring, Palette.Walnut500.Lit(-0.04f), isUpright: box.Height > box.Width);
        }
        canvas.Outline(light, Colour.Hex("#FFE2B059"), 2);
        canvas.Outline(outer, Colour.Black.WithOpacity(0.5f), 2);
        canvas.Rim(rim, 3.5f);
    }

    /// <summary>Deep blue with a faint pattern.</summary>
    private static void PaintNight(SKCanvas canvas, SKPath field)
    {
        const float across = 92, down = 84;
        var box = field.Bounds;
        canvas.FillRound(field, box.MidX, box.Top, Math.Max(box.Width, box.Height) * 0.9f, Colour.Hex("#2D3364"), Palette.Night700.Lit(-0.08f), Palette.Night800);
        // The clip keeps the pattern within the rounded field. It must be undone by the Restore
        // after the loops, or it would also cut off the brass corners that PaintPanel draws next.
        canvas.Save();
        canvas.ClipPath(field, antialias: true);
        using var paint = new SKPaint { IsAntialias = true, ColorF = Palette.Moon.WithOpacity(0.035f) };
        // Goes one step past the field so that its lower and right edges are covered too. At a
        // height of 200 the limit is 284, which gives four rows, at 0, 84, 168 and 252.
        for (var row = 0; row * down < box.Height + down; row++)
        {
            for (var column = 0; column * across < box.Width + across; column++)
            {
                canvas.Save();
                // Odd rows are shifted by half a step, 46 units, so that the figures stand in gaps
                // of the row above. The step is a float, so the halving loses nothing.
                canvas.Translate(box.Left + column * across + row % 2 * across / 2, box.Top + row * down);
                canvas.DrawPath(Shapes.Damask, paint);
                canvas.Restore();
            }
        }
        canvas.Restore();
        canvas.InnerShadow(field, 6, 14, 0.55f);
    }

    private static void PaintCorners(SKCanvas canvas, SKRect box)
    {
        using var corner = BrassCorner();
        // The two signs mirror the one corner shape into the other three: at the right edge x is
        // scaled by -0.88, so the shape grows leftwards from there. Its arms of 62 units come out
        // 54.56 long.
        foreach (var (x, y, right, down) in new[] { (box.Left, box.Top, 1, 1), (box.Right, box.Top, -1, 1), (box.Left, box.Bottom, 1, -1), (box.Right, box.Bottom, -1, -1) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(right * 0.88f, down * 0.88f);
            canvas.Shadow(corner, 1, 3, 0.6f);
            canvas.Brass(corner, -0.06f);
            canvas.Outline(corner, Palette.Brass700.Lit(-0.25f), 1.5f);
            // Drawn within the same mirrored space, so the nail sits 16.72 units from both edges
            // at each corner.
            using var nail = Shapes.Disc(19, 19, 5.5f);
            canvas.FillRound(nail, 18, 17, 7, Palette.Brass100, Palette.Brass700);
            canvas.Restore();
        }
    }

    /// <summary>
    /// An outline for the top left corner, with its tip at 0, 0 and symmetric about the diagonal.
    /// The arc joins 0, 26 to 26, 0; the three curves lead back along the inner side through 38, 24
    /// and 24, 38, which move with PanelFrame. The caller owns the path and must dispose of it.
    /// </summary>
    private static SKPath BrassCorner()
    {
        const float frame = PanelFrame;
        using var path = new SKPathBuilder();
        path.MoveTo(0, 62);
        path.LineTo(0, 26);
        path.ArcTo(new SKRect(0, 0, 52, 52), 180, 90, false);
        path.LineTo(62, 0);
        path.QuadTo(58, 18, frame + 16, frame + 2);
        path.QuadTo(frame + 4, frame + 4, frame + 2, frame + 16);
        path.QuadTo(18, 58, 0, 62);
        path.Close();
        return path.Detach();
    }

    /// <summary>A brass rim around a picture.</summary>
    private static void PaintFrame(SKCanvas canvas, SKRect box)
    {
        using var shape = box.Rounded(10);
        canvas.InnerShadow(shape, 2, 6, 0.35f);
        canvas.Rim(shape, 2.5f);
    }

    /// <summary>
    /// Hover and press look alike here, and IsOn has no effect.
    /// </summary>
    private static void PaintCard(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        using var shape = box.Rounded(16);
        var isLit = look.State is ControlState.Hover or ControlState.Pressed;
        if (isLit)
            canvas.Shadow(shape, 0, 18, 0.6f, Palette.Ember);
        else
            canvas.Shadow(shape, 8, 12, 0.6f);
        // The variant moves the grain by 90 units for each step, so cards with different variants
        // don't show the same piece of wood.
        canvas.Wood(shape, Palette.Walnut700.Lit(0.02f), shift: 90 * look.Variant);
        canvas.Rim(shape, isLit ? 4 : 2.5f, isLit ? 1 : 0.75f);
    }

    private static void PaintSlot(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        using var shape = box.Rounded(14);
        // A slot that is on and one under the pointer share the warm look. The radii of the
        // gradients, 80 and 100, are fixed and don't grow with the box.
        if (look.IsOn || look.State == ControlState.Hover)
        {
            canvas.Shadow(shape, 0, 10, 0.5f, Palette.Ember);
            canvas.FillRound(shape, box.MidX, box.MidY, 80, Colour.Hex("#6A5040"), Palette.Night800);
            canvas.Rim(shape, 4);
            return;
        }
        canvas.FillRound(shape, box.MidX, box.Top + 30, 100, Colour.Hex("#2B2F5C"), Palette.Night900);
        canvas.InnerShadow(shape, 5, 9, 0.7f);
        canvas.Outline(shape, Palette.Brass700, 2);
    }

    /// <summary>A quiet blue field for one of many choices or facts; lit, it is the chosen one.</summary>
    private static void PaintCell(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        using var shape = box.Rounded(14);
        var isLit = look.IsOn;
        // The glow alone doesn't tell the chosen cell, for hover and press have it too. The chosen
        // one is known by its brown ground and its rim.
        if (isLit || look.State is ControlState.Hover or ControlState.Pressed)
            canvas.Shadow(shape, 0, 14, 0.5f, Palette.Ember);
        else
            canvas.Shadow(shape, 4, 6, 0.4f);
        // Applied on top of the ground's own shift, so a chosen cell and a quiet one brighten or
        // darken by the same step.
        var lift = look.State == ControlState.Hover ? 0.08f : look.State == ControlState.Pressed ? -0.15f : 0;
        canvas.Fill(shape,
            (isLit ? Colour.Hex("#6A4A2C") : Palette.Night600.Lit(-0.12f)).Lit(lift), (isLit ? Colour.Hex("#4A2F22") : Palette.Night700.Lit(-0.1f)).Lit(lift));
        if (isLit)
            canvas.Rim(shape, 4);
        else
            canvas.Outline(shape, look.State is ControlState.Hover or ControlState.Pressed ? Palette.Brass500 : Palette.Brass700, 2);
    }

    /// <summary>An oval in a broad brass ring, for a portrait.</summary>
    private static void PaintCameo(SKCanvas canvas, SKRect box)
    {
        // The ground lies 7 units inside the oval, half of the 14 given to its rim. The light sits
        // up and to the right: in a box of 200 by 240 it is 50 right of the middle and 36 above.
        using var oval = Oval(box);
        using var ground = Oval(box.Grown(-7));
        canvas.Shadow(oval, 10, 14, 0.7f);
        canvas.FillRound(ground, box.MidX + box.Width * 0.25f, box.MidY - box.Height * 0.15f, box.Height * 0.7f,
            Colour.Hex("#E8A86A"), Colour.Hex("#7A5A86"), Palette.Night600, Palette.Night800);
        canvas.InnerShadow(ground, 6, 14, 0.6f);
        canvas.Rim(ground, 14);
        canvas.Outline(oval, Colour.Black.WithOpacity(0.4f), 1.5f);

        static SKPath Oval(SKRect area)
        {
            using var path = new SKPathBuilder();
            path.AddOval(area);
            return path.Detach();
        }
    }

    /// <summary>Writing paper that lies on something.</summary>
    private static void PaintSheet(SKCanvas canvas, SKRect box)
    {
        using var sheet = box.Rounded(10);
        canvas.Shadow(sheet, 6, 10, 0.6f);
        canvas.Paper(sheet);
        canvas.Outline(sheet, Palette.Brass700.WithOpacity(0.8f), 1.5f);
    }

    /// <summary>A slip with a few lines, pinned to a sheet.</summary>
    private static void PaintNote(SKCanvas canvas, SKRect box, Colour hue)
    {
        using var slip = box.Rounded(16);
        canvas.Shadow(slip, 3, 4, 0.28f, Palette.Walnut900);
        canvas.Fill(slip, hue.Lit(0.25f), hue);
        canvas.Outline(slip, hue.Lit(-0.35f), 1.5f);
    }

    /// <summary>The corner of a slip that points to whoever wrote it. The other half of it lies under the slip.</summary>
    private static void PaintNoteTail(SKCanvas canvas, SKRect box, Colour hue)
    {
        // A diamond through the middles of the box's four sides. Its flat hue is the one in which
        // the slip's gradient ends at the foot, so the two match there.
        using var path = new SKPathBuilder();
        path.AddPoly([new(box.Left, box.MidY), new(box.MidX, box.Top), new(box.Right, box.MidY), new(box.MidX, box.Bottom)], true);
        using var tail = path.Detach();
        canvas.Fill(tail, hue);
        canvas.Outline(tail, hue.Lit(-0.35f), 1.5f);
    }

    /// <summary>The disc of a level: brass when done, claret where the player goes on, stone while it is locked.</summary>
    private static void PaintStop(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        // The shorter side sets the radius, so the disc stays round in any box.
        var (x, y, radius) = (box.MidX, box.MidY, Math.Min(box.Width, box.Height) / 2);
        var state = (StopState)look.Variant;
        var lift = look.State == ControlState.Hover ? 0.14f : look.State == ControlState.Pressed ? -0.12f : 0;
        using var disc = Shapes.Disc(x, y, radius);
        // The beacon replaces the glow on hover and must come before the disc, which covers its
        // middle. The brackets after "not" matter: without them a Soon level would glow as well.
        if (state == StopState.Current)
            PaintBeacon(canvas, x, y, radius);
        else if (look.State == ControlState.Hover && state is not (StopState.Locked or StopState.Soon))
            canvas.Shadow(disc, 0, 18, 0.7f, Palette.Ember);
        canvas.Shadow(disc, 9, 10, 0.7f);
        switch (state)
        {
            case StopState.Done:
                using (var inner = Shapes.Disc(x, y, radius - 10))
                {
                    canvas.Brass(disc, lift - 0.04f);
                    canvas.Outline(disc, Brush.BrassLine, 3);
                    canvas.Outline(inner, Colour.Hex("#7A4A1899"), 2.5f);
                }
                break;
            // Lift is left out, so these levels don't answer to hover or press.
            case StopState.Locked or StopState.Soon:
                canvas.FillRound(disc, x - 16, y - 22, radius * 1.5f, Colour.Hex("#8A7A70"), Colour.Hex("#5C4E4C"), Colour.Hex("#382E34"));
                canvas.Outline(disc, Colour.Hex("#2A2024"), 4);
                break;
            // Current and whatever has no case of its own. They differ only in enamel and rim, and
            // each colour takes the lift: 0.14 on hover, -0.12 when pressed.
            default:
                var isCurrent = state == StopState.Current;
                Colour[] enamel = isCurrent
                    ? [Colour.Hex("#C24A58"), Palette.Claret.Lit(-0.1f), Colour.Hex("#54162A")]
                    : [Colour.Hex("#55619E"), Palette.Night600, Palette.Night800];
                canvas.FillRound(disc, x - radius * 0.3f, y - radius * 0.4f, radius * 1.6f, [.. enamel.Select(colour => colour.Lit(lift))]);
                canvas.InnerShadow(disc, 4, 7, 0.5f);
                using (var rim = Shapes.Disc(x, y, radius - 3))
                    canvas.Rim(rim, isCurrent ? 9 : 7);
                break;
        }
    }

    /// <summary>Light and a dotted ring around the level where the player goes on.</summary>
    private static void PaintBeacon(SKCanvas canvas, float x, float y, float radius)
    {
        // Reaches 108 units beyond the disc and so far outside the box; the skin's overhang has to
        // leave room for it.
        using var light = Shapes.Disc(x, y, radius + 108);
        canvas.FillRound(light, x, y, radius + 108, Colour.Hex("#FFB04AF2"), Colour.Hex("#FF9A3C59"), Colour.Hex("#FF9A3C00"));
        // A dash and its gap take 18 units. At a disc radius of 50 the ring has a radius of 67 and
        // a length of about 421, which makes some 23 dots.
        using var dots = SKPathEffect.CreateDash([3, 15], 0);
        using var pencil = Brush.Pencil(Palette.Claret, 5);
        pencil.PathEffect = dots;
        canvas.DrawCircle(x, y, radius + 17, pencil);
    }

    private static void PaintPhone(SKCanvas canvas, SKRect box)
    {
        using var body = box.Rounded(44);
        // The body shows 20 units at the sides, 56 above and 76 below, so the box must be wider
        // than 40 and higher than 132 for a screen to remain.
        var screenBox = new SKRect(box.Left + 20, box.Top + 56, box.Right - 20, box.Bottom - 76);
        using var screen = screenBox.Rounded(16);
        canvas.Shadow(body, 20, 34, 0.85f);
        canvas.Wood(body, Palette.Walnut700, isUpright: true);
        canvas.Rim(body, 5);
        canvas.Fill(screen, Colour.Hex("#343C78"), Palette.Night800);
        canvas.InnerShadow(screen, 3, 8, 0.6f);
        canvas.Rim(screen, 2);
        using var pencil = Brush.Pencil(Palette.Brass500, 5);
        canvas.DrawLine(box.MidX - 34, box.Top + 30, box.MidX + 34, box.Top + 30, pencil);
    }

    /// <summary>Soft dark ground between two lines that fade to both sides.</summary>
    private static void PaintCaption(SKCanvas canvas, SKRect box)
    {
        Band(Palette.Night900.WithOpacity(0.86f), box);
        Band(Palette.Brass500, box with { Bottom = box.Top + 2 });
        Band(Palette.Brass500, box with { Top = box.Bottom - 2 });

        void Band(Colour colour, SKRect band)
        {
            // The clear ends keep the hue of the full colour, so the band only thins out and
            // doesn't darken on its way.
            SKColor full = colour, none = colour.WithOpacity(0);
            // Runs over the whole box for all three bands, so ground and lines fade together. In a
            // box 500 wide they are full from 90 to 410.
            using var shader = SKShader.CreateLinearGradient(
                new(box.Left, 0), new(box.Right, 0), [none, full, full, none], [0, 0.18f, 0.82f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawRect(band, paint);
        }
    }

    /// <summary>A plain ground for pages without a picture.</summary>
    private static void PaintNightGround(SKCanvas canvas, SKRect box)
    {
        using var shape = box.Rounded(0);
        // The light is centred 28% down from the top, and its radius follows the width alone.
        canvas.FillRound(shape, box.MidX, box.Top + box.Height * 0.28f, box.Width * 0.68f, Colour.Hex("#262B54"), Palette.Night800, Palette.Night900);
    }

    /// <summary>Dark wood with a brass edge towards the scene.</summary>
    private static void PaintBoard(SKCanvas canvas, SKRect box, Side side)
    {
        using var shape = box.Rounded(0);
        canvas.Wood(shape, Palette.Walnut900);
        // The side names where the board stands, so the brass goes on the opposite edge, 3 units
        // broad: a board at the top has it along its bottom. Surround keeps this side as the
        // skin's Variant.
        var edge = side switch
        {
            Side.Start => box with { Left = box.Right - 3 },
            Side.End => box with { Right = box.Left + 3 },
            Side.Top => box with { Top = box.Bottom - 3 },
            _ => box with { Bottom = box.Top + 3 },
        };
        using var brass = new SKPaint { ColorF = Palette.Brass700 };
        canvas.DrawRect(edge, brass);
    }

    private static void PaintRule(SKCanvas canvas, SKRect box, Colour hue)
    {
        // A hue without any opacity counts as none given, and the rule turns brass.
        using var paint = new SKPaint { ColorF = hue.A > 0 ? hue : Palette.Brass700.WithOpacity(0.8f) };
        canvas.DrawRect(box, paint);
    }
}
