using System.Numerics;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Playthrough;

/// <summary>Pictures of what a player sees.</summary>
public static class Pictures
{
    private const int Columns = 3, Rows = 3;

    public static SKImage TakePicture(this GameHost game)
    {
        using var surface = SKSurface.Create(new SKImageInfo(game.Screen.PixelWidth, game.Screen.PixelHeight));
        game.Draw(surface.Canvas);
        if (game.Pointer.IsInWindow)
            DrawArrow(surface.Canvas, game.Pointer.Position * game.Screen.PixelsPerUnit, game.Screen.PixelHeight);
        return surface.Snapshot();
    }

    /// <summary>Lets the game run, and shows moments of it in rows, all in the size of one picture.</summary>
    internal static SKImage TakeStrip(this GameHost game, Hand hand, float seconds)
    {
        var (width, height) = (game.Screen.PixelWidth / Columns, game.Screen.PixelHeight / Rows);
        using var surface = SKSurface.Create(new SKImageInfo(width * Columns, height * Rows));
        for (var i = 0; i < Columns * Rows; i++)
        {
            using var moment = game.TakePicture();
            surface.Canvas.DrawImage(moment, SKRect.Create(i % Columns * width, i / Columns * height, width - 2, height - 2),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            hand.Wait(seconds / (Columns * Rows));
        }
        return surface.Snapshot();
    }

    public static void Save(this SKImage picture, string file)
    {
        using (picture)
        using (var png = picture.Encode(SKEncodedImageFormat.Png, 100))
        using (var stream = File.Create(file))
            png.SaveTo(stream);
    }

    private static void DrawArrow(SKCanvas canvas, Vector2 place, int height)
    {
        using var arrow = SKPath.ParseSvgPathData("M0 0 V17 L4 13.2 L6.8 19.6 L9.4 18.4 L6.6 12.2 H12 Z");
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.Save();
        canvas.Translate(place.X, height - place.Y);
        canvas.DrawPath(arrow, paint);
        (paint.Color, paint.Style) = (SKColors.Black, SKPaintStyle.Stroke);
        canvas.DrawPath(arrow, paint);
        canvas.Restore();
    }
}
