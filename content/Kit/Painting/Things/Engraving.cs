using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Signs cut into surfaces or set upon them.</summary>
public static class Engraving
{
    /// <summary>Cuts a sign of the icon packages into the surface; x and y are its middle.</summary>
    /// <param name="icon">A one-colour sign such as <c>game-icons:owl</c>.</param>
    /// <param name="color">Colour of its ground: darker than the surface when cut, lighter when gilded.</param>
    /// <param name="depth">How deep it is cut.</param>
    public static void Engrave(this Painter p, string icon, float x, float y, float size, SKColor color, float turn = 0, float depth = 3)
    {
        var way = p.ToLamp(x, y);
        Stamp(p, icon, x - way.X * depth * 0.5f, y - way.Y * depth * 0.5f, size, turn, p.Main.Color.Fade(0.5f));
        Stamp(p, icon, x + way.X * depth * 0.5f, y + way.Y * depth * 0.5f, size, turn, Tone.Shade.Fade(0.8f));
        Stamp(p, icon, x, y, size, turn, color);
    }

    private static void Stamp(Painter p, string icon, float x, float y, float size, float turn, SKColor color)
    {
        var (picture, bounds) = Icons.Get(icon);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(color.Alpha), ColorFilter = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.SrcIn) };
        using var place = p.At(x, y, turn, size / MathF.Max(bounds.Width, bounds.Height));
        p.Canvas.Translate(-bounds.MidX, -bounds.MidY);
        p.Canvas.SaveLayer(bounds, paint);
        p.Canvas.DrawPicture(picture);
        p.Canvas.Restore();
    }
}
