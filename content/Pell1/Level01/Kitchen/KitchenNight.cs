using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What the moon does to the kitchen before any lamp burns: the first thing that a player sees. It lies over the common
/// dark of a room.</summary>
internal static class KitchenNight
{
    private static readonly SKColor Deep = new(6, 14, 52), Moon = new(196, 220, 255);

    /// <summary>Edges that face the window: pans, teapot, plates.</summary>
    private static readonly (SKPoint At, float Wide, float High)[] Rims =
    [
        (new(1252, 218), 27, 28), (new(1322, 234), 34, 35), (new(1388, 214), 25, 26),
        (new(1738, 320), 30, 46), (new(1798, 318), 30, 46), (new(1858, 316), 26, 46), (new(1736, 468), 30, 44), (new(1796, 466), 30, 46), (new(1856, 466), 26, 46),
        (new(1738, 590), 24, 36),
    ];

    public static Painting Over(Painting dark) => new(dark.Name, dark.Width, dark.Height, scale =>
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(dark.Width * scale), (int)MathF.Ceiling(dark.Height * scale)));
        var canvas = surface.Canvas;
        using (var night = dark.Render(scale))
            canvas.DrawImage(night, 0, 0, SKSamplingOptions.Default);
        canvas.Scale(scale);
        Deepen(canvas);
        Thin(canvas, new(1800, 520), 330, 0.6f);         // the dresser
        Thin(canvas, new(690, 600), 260, 0.5f);          // the worktop
        Shafts(canvas);
        Edges(canvas);
        return surface.Snapshot();
    }) { IsTransparent = true };

    /// <summary>Night gathers below the ceiling and in the corners of the floor.</summary>
    private static void Deepen(SKCanvas canvas)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1080), [Deep.Fade(0.66f), Deep.Fade(0.1f), Deep.Fade(0), Deep.Fade(0.12f), Deep.Fade(0.5f)],
            [0, 0.2f, 0.45f, 0.76f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateRadialGradient(new(960, 600), 1150, [Deep.Fade(0), Deep.Fade(0), Deep.Fade(0.34f)], [0, 0.66f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    private static void Thin(SKCanvas canvas, SKPoint at, float reach, float strength)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.DstOut };
        paint.Shader = SKShader.CreateRadialGradient(at, reach, [SKColors.Black.Fade(strength), SKColors.Black.Fade(strength * 0.6f), SKColors.Black.Fade(0)],
            [0, 0.5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    /// <summary>Through each row of panes a shaft, and where it ends two bright fields on floor and rug.</summary>
    private static void Shafts(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        for (var pane = 0; pane < 2; pane++)
        {
            var (left, foot) = (1014 + pane * 82f, 640 + pane * 200f);
            using (var shaft = Paths.Polygon(new(left, 190), new(left + 72, 190), new(foot + 176, 1000), new(foot, 1000)))
            {
                paint.Shader = SKShader.CreateLinearGradient(new(left, 190), new(foot, 1000), [Moon.Fade(0.26f), Moon.Fade(0.13f), Moon.Fade(0.05f)],
                    SKShaderTileMode.Clamp);
                canvas.DrawPath(shaft, paint);
            }
            paint.Shader = null;
            for (var row = 0; row < 2; row++)
            {
                var (top, slant) = (900 + row * 66f, row * -38f);
                using var field = Paths.Polygon(new(foot + 24 + slant, top), new(foot + 190 + slant, top), new(foot + 154 + slant, top + 56), new(foot - 14 + slant, top + 56));
                paint.BlendMode = SKBlendMode.DstOut;
                paint.Color = SKColors.Black.Fade(0.8f);
                canvas.DrawPath(field, paint);
                paint.BlendMode = SKBlendMode.SrcOver;
                paint.Color = Moon.Fade(0.34f);
                canvas.DrawPath(field, paint);
            }
        }
    }

    private static void Edges(SKCanvas canvas)
    {
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = 3.4f, Color = Moon.Fade(0.72f),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.2f) };
        foreach (var (at, wide, high) in Rims)
            canvas.DrawArc(new SKRect(at.X - wide, at.Y - high, at.X + wide, at.Y + high), at.X < 1500 ? 150 : 170, 90, false, pen);
        canvas.DrawArc(new SKRect(596, 572, 684, 640), 250, 96, false, pen);         // the teapot
        canvas.DrawLine(566, 651, 824, 651, pen);                                    // the worktop
        canvas.DrawLine(838, 535, 1196, 535, pen);                                   // the shutter below the window
    }
}
