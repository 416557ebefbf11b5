using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Playthrough;

/// <summary>Pictures of what a player sees.</summary>
public static class Pictures
{
    private const int Columns = 3, Rows = 3;

    /// <summary>The screen, and the pointer over it.</summary>
    public static SKImage TakeWithPointer(this GameHost game)
    {
        using var surface = SKSurface.Create(new SKImageInfo(game.Screen.PixelWidth, game.Screen.PixelHeight));
        game.Draw(surface.Canvas);
        if (game.Pointer.IsInWindow)
            DrawPointer(surface.Canvas, game);
        return surface.Snapshot();
    }

    /// <summary>Lets the game run, and shows moments of it in rows, all in the size of one picture.</summary>
    internal static SKImage TakeStrip(this GameHost game, Hand hand, float seconds)
    {
        var (width, height) = (game.Screen.PixelWidth / Columns, game.Screen.PixelHeight / Rows);
        using var surface = SKSurface.Create(new SKImageInfo(width * Columns, height * Rows));
        for (var i = 0; i < Columns * Rows; i++)
        {
            using var moment = game.TakeWithPointer();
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

    private static void DrawPointer(SKCanvas canvas, GameHost game)
    {
        var place = game.Pointer.Position * game.Screen.PixelsPerUnit;
        var tip = PointerPainter.Tip(game.Pointer.Look);
        canvas.Save();
        canvas.Translate(place.X, game.Screen.PixelHeight - place.Y);
        canvas.Scale(PointerPainter.UsualSize / PointerPainter.Size);
        canvas.Translate(-tip.X, -tip.Y);
        PointerPainter.Paint(canvas, game.Pointer.Look);
        canvas.Restore();
    }
}
