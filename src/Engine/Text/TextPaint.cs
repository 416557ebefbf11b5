using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>The colours, shadow and rim of a text. Paints are kept from frame to frame.</summary>
internal sealed class TextPaint : IDisposable
{
    private readonly SKPaint letters = new() { IsAntialias = true };
    private readonly SKPaint rim = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
    private readonly SKPaint shadow = new() { IsAntialias = true };
    private TextStyle? style;
    private TextLines? lines;

    public void Draw(SKCanvas canvas, SKTextBlob blob, float x, float y, TextStyle style, TextLines lines, float opacity)
    {
        if (style != this.style || lines != this.lines)
            Prepare(style, lines);

        canvas.Save();
        canvas.Translate(x, y);
        if (style.Shadow > 0)
            canvas.DrawText(blob, 0, lines.FontSize * 0.055f, Faded(shadow, SKColors.Black, style.Shadow * opacity));
        if (style.Outline.Alpha > 0)
            canvas.DrawText(blob, 0, 0, Faded(rim, style.Outline, opacity));
        canvas.DrawText(blob, 0, 0, Faded(letters, style.Gradient.Count > 0 ? SKColors.White : style.Color, opacity));
        canvas.Restore();
    }

    private static SKPaint Faded(SKPaint paint, SKColor color, float opacity)
    {
        paint.Color = color.WithAlpha((byte)MathF.Round(color.Alpha * Math.Clamp(opacity, 0, 1)));
        return paint;
    }

    private void Prepare(TextStyle style, TextLines lines)
    {
        (this.style, this.lines) = (style, lines);
        rim.StrokeWidth = lines.FontSize * 0.085f;
        shadow.MaskFilter?.Dispose();
        shadow.MaskFilter = style.Shadow > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, lines.FontSize * 0.035f) : null;
        letters.Shader?.Dispose();
        letters.Shader = style.Gradient.Count > 0 ? Gradient(style, lines) : null;
    }

    // From the top of the letters to their feet, again in each line.
    private static SKShader Gradient(TextStyle style, TextLines lines)
    {
        var top = lines.FirstBaseline - 0.78f * lines.FontSize;
        var share = 0.96f * lines.FontSize / lines.LineHeight;
        SKColor[] colors = [.. style.Gradient, style.Gradient[^1]];
        var stops = colors.Select((_, i) => i == colors.Length - 1 ? 1 : share * i / Math.Max(1, style.Gradient.Count - 1)).ToArray();
        return SKShader.CreateLinearGradient(new(0, top), new(0, top + lines.LineHeight), colors, stops, SKShaderTileMode.Repeat);
    }

    public void Dispose()
    {
        letters.Dispose();
        rim.Dispose();
        shadow.Dispose();
    }
}
