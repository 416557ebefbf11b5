using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>A picture in the open world, centred on its object: 96 pixels are one world unit.</summary>
public sealed class Sprite : Drawable
{
    private readonly PicturePaint paint = new();

    public Picture? Picture
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    public override (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var half = Picture is null ? Vector2.Zero : new Vector2(Picture.Width, Picture.Height) / (2 * Screen.UnitsPerWorld);
            return (-half, half);
        }
    }

    protected internal override void Draw(SKCanvas canvas, float opacity) => Draw(canvas, opacity, paint);

    internal void Draw(SKCanvas canvas, float opacity, PicturePaint paint)
    {
        if (Picture is null)
            return;
        var (min, max) = Bounds;
        paint.Draw(canvas, Host.Pictures, Picture, new SKRect(min.X, min.Y, max.X, max.Y), Colour, opacity);
    }
}
