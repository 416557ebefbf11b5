using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>Draws lines with their colours, shadow and rim. The paints are kept from frame to frame.</summary>
internal sealed class TextPaint : IDisposable
{
    private readonly SKPaint letters = new() { IsAntialias = true };
    private readonly SKPaint rim = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
    private readonly SKPaint shadow = new() { IsAntialias = true };
    private TextLines? prepared;

    public void Draw(SKCanvas canvas, SKTextBlob?[] drawings, float x, float y, TextStyle style, TextLines lines, Colour colour)
    {
        if (lines != prepared)
            Prepare(style, lines);

        y += lines.FirstBaseline;
        if (style.Shadow > 0)
        {
            shadow.ColorF = style.ShadowColour.WithOpacity(style.Shadow * colour.A);
            Draw(canvas, drawings, x, y + lines.FontSize * 0.055f, lines.LineHeight, shadow);
        }
        if (style.Outline.A > 0)
        {
            rim.ColorF = style.Outline.WithOpacity(style.Outline.A * colour.A);
            Draw(canvas, drawings, x, y, lines.LineHeight, rim);
        }
        letters.ColorF = colour;
        Draw(canvas, drawings, x, y, lines.LineHeight, letters);
    }

    private static void Draw(SKCanvas canvas, SKTextBlob?[] drawings, float x, float y, float lineHeight, SKPaint paint)
    {
        canvas.Save();
        canvas.Translate(x, y);
        foreach (var drawing in drawings)
        {
            if (drawing is not null)
                canvas.DrawText(drawing, 0, 0, paint);
            canvas.Translate(0, lineHeight);
        }
        canvas.Restore();
    }

    private void Prepare(TextStyle style, TextLines lines)
    {
        prepared = lines;
        rim.StrokeWidth = lines.FontSize * 0.085f;
        shadow.MaskFilter?.Dispose();
        shadow.MaskFilter = style.Shadow > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, lines.FontSize * 0.035f) : null;
        letters.Shader?.Dispose();
        letters.Shader = style.Gradient.Length > 0 ? Gradient(style, lines.FontSize) : null;
    }

    // From the top of the capitals to the feet of each line.
    private static SKShader Gradient(TextStyle style, float size) =>
        SKShader.CreateLinearGradient(new(0, -0.78f * size), new(0, 0.18f * size), [.. style.Gradient.Select(colour => (SKColor)colour)], SKShaderTileMode.Clamp);

    public void Dispose()
    {
        letters.Dispose();
        rim.Dispose();
        shadow.Dispose();
    }
}
