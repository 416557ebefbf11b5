using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// The kitchen before any lamp burns: the first thing that a player sees. Blue night, the moon on floor and rug, and a warm light
/// that comes in below the front door and shows where to begin.
/// </summary>
internal static class KitchenNight
{
    private static readonly SKColor Deep = new(8, 16, 74), Blue = new(34, 74, 168), Moon = new(172, 206, 255), Lamplight = new(255, 168, 84);

    /// <summary>What is to be found in the dark keeps more of its colour, in the picture: cupboards, worktop, lift, cellar door, dresser.</summary>
    private static readonly (SKPoint At, float Reach, float Less)[] Seen =
    [
        (new(474, 330), 180, 0.6f), (new(474, 560), 180, 0.6f), (new(632, 360), 150, 0.64f), (new(800, 350), 170, 0.6f), (new(690, 610), 190, 0.5f), (new(945, 165), 70, 0.5f),
        (new(1315, 420), 260, 0.34f), (new(1545, 250), 130, 0.44f), (new(1545, 600), 240, 0.3f), (new(1800, 480), 280, 0.44f),
    ];

    /// <summary>Edges that face the window: pans and plates.</summary>
    private static readonly (SKPoint At, float Wide, float High)[] Rims =
    [
        (new(1252, 218), 27, 28), (new(1322, 234), 34, 35), (new(1388, 214), 25, 26),
        (new(1738, 320), 30, 46), (new(1798, 318), 30, 46), (new(1858, 316), 26, 46), (new(1736, 468), 30, 44), (new(1796, 466), 30, 46), (new(1856, 466), 26, 46),
        (new(1738, 590), 24, 36),
    ];

    public static Painting In(Stage room, SKRect window) => new("kitchen-dark", room.Picture.Width, room.Picture.Height, scale =>
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(room.Picture.Width * scale), (int)MathF.Ceiling(room.Picture.Height * scale)));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        canvas.Clear(Deep.Fade(0.6f));
        foreach (var (at, reach, less) in Seen)
            Pool(canvas, at, reach, SKColors.Black.Fade(less), SKBlendMode.DstOut);
        Deepen(canvas);
        Pool(canvas, new(window.MidX, window.MidY), 330, Blue.Fade(0.3f));
        BelowTheDoor(canvas, room);
        Shine(canvas, room, window);
        Edges(canvas);
        return surface.Snapshot();
    }) { IsTransparent = true };

    /// <summary>Night gathers below the ceiling and in the corners.</summary>
    private static void Deepen(SKCanvas canvas)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 1080), [Deep.Fade(0.7f), Deep.Fade(0.2f), Deep.Fade(0), Deep.Fade(0), Deep.Fade(0.4f)],
            [0, 0.16f, 0.36f, 0.8f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
        paint.Shader = SKShader.CreateRadialGradient(new(960, 560), 1150, [Deep.Fade(0), Deep.Fade(0), Deep.Fade(0.6f)], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    private static void Pool(SKCanvas canvas, SKPoint at, float reach, SKColor color, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { BlendMode = mode };
        var strength = color.Alpha / 255f;
        paint.Shader = SKShader.CreateRadialGradient(at, reach, [color, color.Fade(strength * 0.7f), color.Fade(0)], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }

    /// <summary>The lamp outside the house shines in below its door, over the flags, to the umbrella stand.</summary>
    private static void BelowTheDoor(SKCanvas canvas, Stage room)
    {
        SKPoint On(float x, float z) => room.InPicture(x, room.Floor, z);
        Pool(canvas, new(300, 800), 270, SKColors.Black.Fade(0.85f), SKBlendMode.DstOut);
        Pool(canvas, new(250, 870), 270, Lamplight.Fade(0.15f));
        using var fan = Paths.Polygon(On(room.Left, 64), On(room.Left + 300, 20), On(room.Left + 360, 330), On(room.Left, 262));
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        paint.Shader = SKShader.CreateLinearGradient(On(room.Left, 160), On(room.Left + 340, 170), [Lamplight.Fade(0.6f), Lamplight.Fade(0.16f), Lamplight.Fade(0)],
            SKShaderTileMode.Clamp);
        canvas.DrawPath(fan, paint);
        using var gap = new SKPaint { IsAntialias = true, StrokeWidth = 7, Color = new(255, 222, 160), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f) };
        canvas.DrawLine(On(room.Left, 66), On(room.Left, 264), gap);
    }

    /// <summary>The panes stay as bright as they are, and each lies on the floor once more.</summary>
    private static void Shine(SKCanvas canvas, Stage room, SKRect window)
    {
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f) };
        foreach (var pane in Windows.Panes(window))
        {
            using var field = Paths.Polygon(OnFloor(pane.Left, pane.Top), OnFloor(pane.Right, pane.Top), OnFloor(pane.Right, pane.Bottom), OnFloor(pane.Left, pane.Bottom));
            (paint.BlendMode, paint.Color) = (SKBlendMode.DstOut, SKColors.Black.Fade(0.94f));
            canvas.DrawRect(pane, paint);
            canvas.DrawPath(field, paint);
            (paint.BlendMode, paint.Color) = (SKBlendMode.SrcOver, Moon.Fade(0.46f));
            canvas.DrawPath(field, paint);
        }

        SKPoint OnFloor(float x, float y)
        {
            var high = room.Floor - y;
            return room.InPicture(window.MidX + (x - window.MidX) * 1.7f - high * 0.36f, room.Floor, high * 0.66f - 70);
        }
    }

    private static void Edges(SKCanvas canvas)
    {
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = 2.4f, Color = Moon.Fade(0.42f),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.2f) };
        foreach (var (at, wide, high) in Rims)
            canvas.DrawArc(new SKRect(at.X - wide, at.Y - high, at.X + wide, at.Y + high), at.X < 1500 ? 150 : 170, 90, false, pen);
        canvas.DrawArc(new SKRect(596, 572, 684, 640), 250, 96, false, pen);         // the teapot
        canvas.DrawLine(566, 651, 824, 651, pen);                                    // the worktop
        canvas.DrawLine(838, 535, 1196, 535, pen);                                   // the shutter below the window
    }
}
