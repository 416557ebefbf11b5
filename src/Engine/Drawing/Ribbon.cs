using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Engine;

/// <summary>
/// A picture that bends: an arm, a tail, a rope. Its left end lies where the way begins, its right end where that ends.
/// </summary>
public sealed class Ribbon : Drawable
{
    private readonly SKPaint paint = new();
    private Colour tint = Colour.White;
    private SKImage? shown;
    private SKPoint[] corners = [], texture = [];
    private Vector2 min, max;

    public Picture? Picture
    {
        get;
        set
        {
            field = value;
            Changed();
        }
    }

    /// <summary>As high as the picture is drawn, in the object's own units. Below 0 its lower edge is above.</summary>
    public float Width { get; set; } = 60;

    public override (Vector2 Min, Vector2 Max) Bounds => (min, max);

    /// <summary>Leads it through these places, in the object's own units with y up. They should be about equally far apart.</summary>
    /// <param name="swell">How much wider its end is: it points at the viewer.</param>
    public void Follow(IReadOnlyList<Vector2> way, float swell = 0)
    {
        if (corners.Length != 2 * way.Count)
            (corners, texture, shown) = (new SKPoint[2 * way.Count], new SKPoint[2 * way.Count], null);
        (min, max) = (way[0], way[0]);
        for (var i = 0; i < way.Count; i++)
        {
            var along = Vector2.Normalize(way[Math.Min(i + 1, way.Count - 1)] - way[Math.Max(i - 1, 0)] + new Vector2(1e-5f, 0));
            var side = new Vector2(-along.Y, along.X) * (Width / 2 * (1 + swell * i / way.Count));
            (min, max) = (Vector2.Min(min, way[i] - Vector2.Abs(side)), Vector2.Max(max, way[i] + Vector2.Abs(side)));
            corners[2 * i] = new(way[i].X + side.X, -way[i].Y - side.Y);
            corners[2 * i + 1] = new(way[i].X - side.X, -way[i].Y + side.Y);
        }
        Changed();
    }

    protected internal override void Draw(SKCanvas canvas, float opacity)
    {
        if (corners.Length < 4 || Picture is null || Host.Pictures.Get(Picture) is not { } image)
            return;
        if (shown != image)
        {
            shown = image;
            paint.Shader?.Dispose();
            paint.Shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
            for (var i = 0; i < texture.Length; i++)
                texture[i] = new(image.Width * (i / 2) / (texture.Length / 2f - 1), i % 2 * image.Height);
        }
        var tone = Colour.WithOpacity(1);
        if (tone != tint)
        {
            tint = tone;
            paint.ColorFilter?.Dispose();
            paint.ColorFilter = PictureFit.FilterFor(tone);
        }
        paint.ColorF = new SKColorF(0, 0, 0, opacity);
        canvas.DrawVertices(SKVertexMode.TriangleStrip, corners, texture, null, paint);
    }
}
