using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A line through two or more places in the object's own space.</summary>
public sealed class Stroke : Drawable
{
    private readonly SKPaint paint = new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
    };

    private SKPath? path;

    /// <summary>Setting the list draws anew; changing a place in it doesn't.</summary>
    public List<Vector2> Places
    {
        get;
        set
        {
            field = value;
            path?.Dispose();
            path = null;
            Changed();
        }
    } = [];

    public float Width
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    } = 0.05f;

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            if (Places.Count == 0)
                return default;
            var half = new Vector2(Width / 2);
            return (Places.Aggregate(Vector2.Min) - half, Places.Aggregate(Vector2.Max) + half);
        }
    }

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        if (Places.Count < 2)
            return;
        paint.ColorF = Colour.WithOpacity(opacity);
        paint.StrokeWidth = Width;
        canvas.DrawPath(path ??= MakePath(), paint);
    }

    private SKPath MakePath()
    {
        SKPoint[] corners = [.. Places.Select(place => new SKPoint(place.X, -place.Y))];
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, false);
        return builder.Detach();
    }
}
