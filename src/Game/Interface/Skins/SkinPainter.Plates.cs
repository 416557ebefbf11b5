using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Game.Interface;

/// <summary>Buttons, tabs and title plates.</summary>
internal static partial class SkinPainter
{
    private static readonly Colour lamplight = Colour.Hex("#E89A50");

    private static float CutOf(SKRect box) => Math.Min(16, box.Height * 0.2f);

    private static void PaintPlate(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        var cut = CutOf(box);
        using var plate = box.Plate(cut);
        using var inner = box.Grown(-7).Plate(cut - 1);
        if (look.State == ControlState.Hover)
            canvas.Shadow(plate, 0, 18, 0.55f, Palette.Ember);
        if (look.State != ControlState.Disabled && look.Skin != Skins.QuietPlate)
        {
            if (look.State == ControlState.Pressed)
                canvas.Shadow(plate, 2, 3, 0.6f);
            else
                canvas.Shadow(plate, 7, 9, 0.6f);
        }

        if (look.Skin == Skins.BrassPlate)
            PaintBrassFace(canvas, plate, inner, look.State);
        else if (look.Skin == Skins.QuietPlate)
            PaintQuietFace(canvas, plate, look.State);
        else
            PaintWoodFace(canvas, plate, inner, look);

        if (look.State == ControlState.Pressed)
            canvas.InnerShadow(plate, 3, 7, 0.5f);
        if (look.State == ControlState.Disabled)
            canvas.Fill(plate, disabledVeil);
    }

    private static void PaintBrassFace(SKCanvas canvas, SKPath plate, SKPath inner, ControlState state)
    {
        canvas.Brass(plate, state switch { ControlState.Hover => 0.22f, ControlState.Pressed => -0.14f, _ => 0 });
        canvas.Outline(inner, Colour.Hex("#7A4A188C"), 2);
        canvas.Save();
        canvas.Translate(0, 1.5f);
        canvas.Outline(inner, Palette.Brass100.WithOpacity(0.6f), 1.5f);
        canvas.Restore();
        canvas.Outline(plate, Brush.BrassLine, 2.5f);
    }

    private static void PaintQuietFace(SKCanvas canvas, SKPath plate, ControlState state)
    {
        var isLit = state == ControlState.Hover;
        canvas.Fill(plate, Palette.Night900.WithOpacity(isLit ? 0.75f : 0.5f));
        canvas.Outline(plate, Palette.Brass500.WithOpacity(isLit ? 1 : 0.7f), 2);
    }

    private static void PaintWoodFace(SKCanvas canvas, SKPath plate, SKPath inner, in SkinLook look)
    {
        var hue = look.Skin == Skins.ClaretPlate ? Colour.Hex("#7E2635") : Palette.Walnut500;
        hue = look.State switch
        {
            ControlState.Hover => Colour.Blend(hue, lamplight, 0.24f),
            ControlState.Pressed => hue.Lit(-0.25f),
            _ => hue.Lit(-0.06f),
        };
        canvas.Wood(plate, hue, shift: 90 * look.Variant);
        canvas.Outline(inner, Colour.Black.WithOpacity(0.35f), 2);
        canvas.Rim(plate, 3.5f);
    }

    private static void PaintTitlePlate(SKCanvas canvas, SKRect box)
    {
        using var plate = box.Plate(16);
        using var inner = box.Grown(-9).Plate(14);
        canvas.Shadow(plate, 8, 10, 0.6f);
        canvas.Wood(plate, Palette.Walnut700.Lit(0.06f), shift: 310);
        canvas.Rim(plate, 4.5f);
        canvas.Outline(inner, Palette.Brass500.WithOpacity(0.45f), 1.5f);
    }

    /// <summary>A blue plate for figures over a scene.</summary>
    private static void PaintNightPlate(SKCanvas canvas, SKRect box)
    {
        using var plate = box.Plate(12);
        canvas.Shadow(plate, 6, 10, 0.55f);
        canvas.Fill(plate, Palette.Night800.WithOpacity(0.92f));
        canvas.Rim(plate, 2.5f);
    }

    private static void PaintRound(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        var radius = Math.Min(box.Width, box.Height) / 2;
        var (x, y) = (box.MidX, box.MidY);
        using var disc = Shapes.Disc(x, y, radius);
        if (look.State == ControlState.Hover)
            canvas.Shadow(disc, 0, 16, 0.6f, Palette.Ember);
        else
            canvas.Shadow(disc, 5, 8, 0.55f);

        var hue = look.Hue.A > 0 ? look.Hue : Palette.Night600;
        canvas.FillRound(disc, x - radius * 0.3f, y - radius * 0.45f, radius * 1.7f, hue.Lit(look.State == ControlState.Hover ? 0.28f : 0.14f), hue, hue.Lit(-0.5f));
        canvas.InnerShadow(disc, 4, 6, 0.45f);
        using var rim = Shapes.Disc(x, y, radius - 2.5f);
        using var edge = Shapes.Disc(x, y, radius * 0.86f);
        canvas.Rim(rim, Math.Max(4, radius * 0.11f));
        canvas.Outline(edge, Colour.Black.WithOpacity(0.45f), 1.5f);
        if (look.State == ControlState.Pressed)
            canvas.InnerShadow(disc, 4, 8, 0.6f);
        if (look.State == ControlState.Disabled)
            canvas.Fill(disc, Palette.Night900.WithOpacity(0.45f));
    }

    private static void PaintTab(SKCanvas canvas, SKRect box, in SkinLook look)
    {
        const float cut = 16;
        if (look.IsOn)
            box.Top -= 6;
        using var path = new SKPathBuilder();
        path.MoveTo(box.Left, box.Bottom);
        path.LineTo(box.Left, box.Top + cut);
        path.ArcTo(new SKRect(box.Left - cut, box.Top - cut, box.Left + cut, box.Top + cut), 90, -90, false);
        path.LineTo(box.Right - cut, box.Top);
        path.ArcTo(new SKRect(box.Right - cut, box.Top - cut, box.Right + cut, box.Top + cut), 180, -90, false);
        path.LineTo(box.Right, box.Bottom);
        path.Close();
        using var tab = path.Detach();
        if (look.IsOn)
            canvas.Brass(tab);
        else
            canvas.Wood(tab, Palette.Walnut700.Lit(look.State is ControlState.Hover ? 0.12f : 0), shift: 90 * look.Variant);
        canvas.Rim(tab, 2, look.IsOn ? 1 : 0.6f);
    }
}
