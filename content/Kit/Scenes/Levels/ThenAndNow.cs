using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Two pictures of one room that differ: an old photograph, brown with a white border, and the same view on the telephone today.</summary>
public sealed class ThenAndNow
{
    private const int Width = DifferencesFrame.PictureWidth, Height = DifferencesFrame.PictureHeight, Border = 22;

    private static readonly SKColor Paper = new(244, 236, 218), Frame = new(104, 112, 142);

    /// <summary>A little faded, as old photographs are.</summary>
    private static readonly float[] Sepia =
    [
        0.29f, 0.56f, 0.11f, 0, 0.1f,
        0.24f, 0.46f, 0.09f, 0, 0.06f,
        0.17f, 0.33f, 0.07f, 0, 0.05f,
        0, 0, 0, 1, 0,
    ];

    private readonly SKPoint corner;
    private readonly float scale;

    /// <param name="corner">Upper left corner of what they show of the room.</param>
    /// <param name="width">How much of it.</param>
    /// <param name="then">The room as it was, and its parts that are seen, in their order.</param>
    /// <param name="now">The same today.</param>
    public ThenAndNow(string name, SKPoint corner, float width, Painting[] then, Painting[] now)
    {
        (this.corner, scale) = (corner, (Width - 2 * Border) / width);
        Then = Taken($"{name}-then", then, Paper, Sepia);
        Now = Taken($"{name}-now", now, Frame, null);
    }

    public Painting Then { get; }

    public Painting Now { get; }

    /// <summary>Where a place of the room lies in both pictures.</summary>
    public SKRectI Place(SKRectI inRoom) => SKRectI.Round(SKRect.Create(
        Border + (inRoom.Left - corner.X) * scale, Border + (inRoom.Top - corner.Y) * scale, inRoom.Width * scale, inRoom.Height * scale));

    private Painting Taken(string name, Painting[] seen, SKColor border, float[]? tint)
    {
        var (from, size) = (corner, scale);
        return new(name, Width, Height, density => Paint(seen, from, size, density, border, tint));
    }

    private static SKImage Paint(Painting[] seen, SKPoint corner, float scale, float density, SKColor border, float[]? tint)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(Width * density), (int)MathF.Ceiling(Height * density)));
        var canvas = surface.Canvas;
        canvas.Clear(border);
        canvas.Scale(density);
        canvas.ClipRect(SKRect.Create(Border, Border, Width - 2 * Border, Height - 2 * Border));
        using var filter = tint == null ? null : SKColorFilter.CreateColorMatrix(tint);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        canvas.Translate(Border, Border);
        canvas.Scale(scale);
        canvas.Translate(-corner.X, -corner.Y);
        var view = SKRectI.Ceiling(canvas.LocalClipBounds, true);
        foreach (var painting in seen)
        {
            var (image, area) = painting.Render(scale * density, view);
            using (image)
                canvas.DrawImage(image, painting.HasParts ? area : painting.Area, new SKSamplingOptions(SKFilterMode.Linear));
        }
        canvas.Restore();
        return surface.Snapshot();
    }
}
