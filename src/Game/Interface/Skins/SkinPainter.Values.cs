using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>Controls that hold a value, and the marks that show one.</summary>
internal static partial class SkinPainter
{
    private static readonly Colour warmLight = Colour.Hex("#F2A947");

    private static void PaintGroove(SKCanvas canvas, SKRect box)
    {
        using var shape = box.Pill();
        canvas.Fill(shape, Colour.Hex("#0A0B1A"), Palette.Night700);
        canvas.InnerShadow(shape, 2, 4, 0.7f);
        canvas.Rim(shape, Math.Clamp(box.Height * 0.12f, 2, 3.5f));
    }

    private static void PaintFill(SKCanvas canvas, SKRect box, Colour hue)
    {
        using var shape = box.Pill();
        if (hue.A == 0)
            hue = warmLight;
        canvas.Shadow(shape, 0, 7, 0.55f, hue);
        canvas.Fill(shape, hue.Lit(0.45f), hue, hue.Lit(-0.2f));
    }

    private static void PaintKnob(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        var isLit = look.State is ControlState.Hover or ControlState.Pressed;
        var radius = box.Width / 2 + (isLit ? 3 : 0);
        using var knob = Shapes.Disc(box.MidX, box.MidY, radius);
        if (isLit)
            canvas.Shadow(knob, 0, 14, 0.6f, Palette.Ember);
        canvas.Shadow(knob, 4, 6, 0.6f);
        canvas.Brass(knob, look.State == ControlState.Disabled ? -0.4f : 0);
        canvas.Outline(knob, Brush.BrassLine, 2);
        if (!look.IsOn)
            return;
        // Grooves for the fingers.
        using var pencil = Brush.Pencil(Colour.Hex("#7A4A1899"), 2.5f);
        for (var i = -1; i <= 1; i++)
            canvas.DrawLine(box.MidX + i * 7, box.MidY - 8, box.MidX + i * 7, box.MidY + 8, pencil);
    }

    private static void PaintSwitch(SKCanvas canvas, SKRect box, bool isOn)
    {
        using var shape = box.Pill();
        if (isOn)
            canvas.Fill(shape, Colour.Hex("#4F6E3C"), Colour.Hex("#86AC62"));
        else
            canvas.Fill(shape, Colour.Hex("#0A0B1A"), Palette.Night700);
        canvas.InnerShadow(shape, 3, 5, 0.55f);
        canvas.Rim(shape, 2.5f);
    }

    private static void PaintOffMark(SKCanvas canvas, SKRect box)
    {
        using var ring = box.Grown(-2).Pill();
        canvas.Outline(ring, Palette.Moon.WithOpacity(0.7f), 4);
    }

    private static void PaintTick(SKCanvas canvas, SKRect box)
    {
        using var shape = box.Rounded(10);
        canvas.Groove(shape, 2.5f);
    }

    private static void PaintScrollTrack(SKCanvas canvas, SKRect box)
    {
        using var shape = box.Pill();
        canvas.Fill(shape, Palette.Night900.WithOpacity(0.7f));
        canvas.Outline(shape, Palette.Brass700.WithOpacity(0.8f), 1.5f);
    }

    private static void PaintScrollKnob(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        using var shape = box.Grown(-2).Pill();
        canvas.Brass(shape, look.State is ControlState.Hover or ControlState.Pressed ? 0.2f : -0.05f);
    }

    /// <summary>What opens a list, or takes text.</summary>
    private static void PaintChoice(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        using var shape = box.Rounded(12);
        var isLit = look.State is ControlState.Hover or ControlState.Pressed;
        if (isLit)
            canvas.Shadow(shape, 0, 12, 0.45f, Palette.Ember);
        canvas.Fill(shape, (look.Skin == Skins.Field ? Palette.Night900 : Palette.Night800).Lit(isLit ? 0.06f : 0).WithOpacity(0.95f));
        if (look.Skin == Skins.Field)
            canvas.InnerShadow(shape, 3, 6, 0.6f);
        canvas.Rim(shape, 2.5f, look.State == ControlState.Disabled ? 0.4f : isLit ? 1 : 0.9f);
    }

    private static void PaintOptionList(SKCanvas canvas, SKRect box)
    {
        using var shape = box.Rounded(12);
        canvas.Shadow(shape, 10, 14, 0.7f);
        canvas.Fill(shape, Palette.Night700, Palette.Night800);
        canvas.Rim(shape, 2.5f);
    }

    private static void PaintOption(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        if (look.State is not (ControlState.Hover or ControlState.Pressed))
            return;
        using var shape = box.Rounded(8);
        canvas.Fill(shape, Palette.Moon.WithOpacity(look.State == ControlState.Hover ? 0.14f : 0.22f));
    }

    private static void PaintHook(SKCanvas canvas, SKRect box)
    {
        using var pencil = Brush.Pencil(Palette.Brass300, 4 / box.Width);
        canvas.Translate(box.MidX, box.MidY);
        canvas.Scale(box.Width);
        canvas.DrawPath(Shapes.Hook, pencil);
    }

    private static void PaintPlus(SKCanvas canvas, SKRect box)
    {
        using var disc = box.Pill();
        canvas.Brass(disc);
        using var pencil = Brush.Pencil(Palette.Ink, 4);
        canvas.DrawLine(box.MidX - 7, box.MidY, box.MidX + 7, box.MidY, pencil);
        canvas.DrawLine(box.MidX, box.MidY - 7, box.MidX, box.MidY + 7, pencil);
    }

    private static void PaintChip(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        using var shape = box.Pill();
        var isLit = look.State is ControlState.Hover or ControlState.Pressed;
        if (isLit)
            canvas.Shadow(shape, 0, 12, 0.5f, Palette.Ember);
        else
            canvas.Shadow(shape, 4, 7, 0.5f);
        canvas.Fill(shape, Palette.Night900, Palette.Night700);
        canvas.InnerShadow(shape, 3, 5, 0.5f);
        canvas.Rim(shape, 2.5f, isLit ? 1 : 0.85f);
    }

    private static void PaintBadge(SKCanvas canvas, SKRect box, Colour hue)
    {
        using var shape = box.Pill();
        if (hue.A == 0)
            hue = Palette.Claret;
        canvas.Shadow(shape, 2, 4, 0.6f);
        canvas.Fill(shape, hue.Lit(0.15f), hue.Lit(-0.15f));
        canvas.Outline(shape, Palette.Brass300, 2);
    }

    private static void PaintTag(SKCanvas canvas, SKRect box, Colour hue)
    {
        using var shape = box.Rounded(8);
        canvas.Shadow(shape, 2, 3, 0.4f);
        canvas.Fill(shape, hue);
    }

    /// <summary>A brass disc, from which the two ends of a ribbon hang down; a dark place for it until it is won.</summary>
    private static void PaintMedal(SKCanvas canvas, SKRect box, bool isWon)
    {
        var (radius, foot) = (box.Width / 2, box.Bottom + box.Width * 0.2f);
        using var disc = Shapes.Disc(box.MidX, box.MidY, radius);
        if (!isWon)
        {
            canvas.Groove(disc, 2);
            canvas.Fill(disc, Palette.Night900.WithOpacity(0.35f));
            return;
        }
        foreach (var side in new[] { -1, 1 })
        {
            using var ribbon = new SKPathBuilder();
            ribbon.AddPoly(
            [
                new(box.MidX + side * radius * 0.05f, box.MidY), new(box.MidX + side * radius * 0.72f, box.MidY),
                new(box.MidX + side * radius * 0.86f, foot - radius * 0.1f), new(box.MidX + side * radius * 0.52f, foot - radius * 0.2f),
                new(box.MidX + side * radius * 0.3f, foot),
            ], true);
            using var end = ribbon.Detach();
            canvas.Shadow(end, 3, 4, 0.5f);
            canvas.Fill(end, Palette.Claret.Lit(-0.35f), Palette.Claret.Lit(side * 0.06f));
        }
        canvas.Shadow(disc, 4, 6, 0.6f);
        canvas.Brass(disc, 0.1f);
        canvas.Outline(disc, Brush.BrassLine, 2);
        using var field = Shapes.Disc(box.MidX, box.MidY, radius * 0.8f);
        canvas.InnerShadow(field, 2, 3, 0.3f, Brush.BrassLine);
        canvas.Outline(field, Brush.BrassLine.WithOpacity(0.7f), 1.5f);
    }

    /// <summary>Gilded when won, a dark recess when not.</summary>
    private static void PaintStar(SKCanvas canvas, SKRect box, bool isWon)
    {
        var radius = Math.Min(box.Width, box.Height) / 2;
        using var star = Shapes.Star(box.MidX, box.MidY, radius);
        using var soft = SKPathEffect.CreateCorner(radius * 0.16f);
        using var paint = new SKPaint { IsAntialias = true, PathEffect = soft, ColorF = isWon ? Colour.White : Colour.Hex("#15132BCC") };
        if (isWon)
        {
            if (radius > 14)
                canvas.Shadow(star, radius * 0.08f, radius * 0.1f, 0.65f);
            paint.Shader = SKShader.CreateLinearGradient(
                new(box.MidX - radius * 0.4f, box.MidY - radius), new(box.MidX + radius * 0.4f, box.MidY + radius),
                [SKColor.Parse("#FFF3C4"), SKColor.Parse("#FFCB5C"), SKColor.Parse("#D9842C")], SKShaderTileMode.Clamp);
        }
        canvas.DrawPath(star, paint);

        using var edge = Brush.Pencil(isWon ? Colour.Hex("#7A4313") : Palette.Brass700.WithOpacity(0.9f), Math.Max(1.5f, radius * 0.05f));
        edge.PathEffect = soft;
        canvas.DrawPath(star, edge);
        if (!isWon || radius <= 30)
            return;
        canvas.Save();
        canvas.ClipPath(star, antialias: true);
        using var shine = new SKPaint { IsAntialias = true, ColorF = Colour.White.WithOpacity(0.22f) };
        canvas.DrawOval(box.MidX - radius * 0.2f, box.MidY - radius * 0.55f, radius * 0.75f, radius * 0.5f, shine);
        canvas.Restore();
    }
}
