using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Signs cut into surfaces or set upon them.</summary>
public static class Engraving
{
    /// <summary>The sign of Tavrin Harrow, about 100 wide.</summary>
    internal const string SwallowOutline = "M0 -36C5 -34 7 -27 7 -21C24 -24 42 -15 50 8C38 -3 24 -6 9 -4C8 6 5 14 4 19"
        + "L17 48C8 37 3 31 0 25"
        + "C-3 31 -8 37 -17 48L-4 19C-5 14 -8 6 -9 -4C-24 -6 -38 -3 -50 8C-42 -15 -24 -24 -7 -21C-7 -27 -5 -34 0 -36Z";

    /// <summary>Cuts a sign of the icon packages into the surface; x and y are its middle.</summary>
    /// <param name="icon">A one-colour sign such as <c>game-icons:owl</c>.</param>
    /// <param name="color">Colour of its ground: darker than the surface when cut, lighter when gilded.</param>
    /// <param name="depth">How deep it is cut.</param>
    public static void Engrave(this Painter p, string icon, float x, float y, float size, SKColor color,
        float turn = 0, float depth = 3)
    {
        var way = p.ToLamp(x, y);
        p.Print(icon, x - way.X * depth * 0.5f, y - way.Y * depth * 0.5f, size, p.Main.Color.Fade(0.5f), turn);
        p.Print(icon, x + way.X * depth * 0.5f, y + way.Y * depth * 0.5f, size, Tone.Shade.Fade(0.8f), turn);
        p.Print(icon, x, y, size, color, turn);
    }

    /// <summary>Cuts the swallow in flight.</summary>
    public static void Swallow(this Painter p, float x, float y, float size, SKColor color, float depth = 3)
    {
        using var bird = Paths.Parse(SwallowOutline);
        p.Engrave(bird, x, y, size / 100, color, 38, depth);
    }

    /// <summary>Cuts an outline of one's own, drawn around the origin.</summary>
    public static void Engrave(this Painter p, SKPath outline, float x, float y, float scale, SKColor color,
        float turn = 0, float depth = 3)
    {
        var way = p.ToLamp(x, y);
        foreach (var (off, ink) in new[] { (-0.5f, p.Main.Color.Fade(0.5f)), (0.5f, Tone.Shade.Fade(0.8f)), (0, color) })
            using (p.At(x + way.X * depth * off, y + way.Y * depth * off, turn, scale))
                p.Fill(outline, ink);
    }

    /// <summary>Prints a sign flat in one colour, as on a map.</summary>
    public static void Print(this Painter p, string icon, float x, float y, float size, SKColor color, float turn = 0)
    {
        var (picture, bounds) = Icons.Get(icon);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(color.Alpha),
            ColorFilter = SKColorFilter.CreateBlendMode(color.WithAlpha(255), SKBlendMode.SrcIn) };
        using var place = p.At(x, y, turn, size / MathF.Max(bounds.Width, bounds.Height));
        p.Canvas.Translate(-bounds.MidX, -bounds.MidY);
        p.Canvas.SaveLayer(bounds, paint);
        p.Canvas.DrawPicture(picture);
        p.Canvas.Restore();
    }
}
