using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A camera that has come nearer than its room was painted for. Everything is larger and as sharp as before; what was near the
/// edges is left out. The background, its parts and the areas to tap all go through it.
/// </summary>
/// <param name="Stays">The place of the picture that doesn't move.</param>
/// <param name="Times">How many times as large things are.</param>
public sealed record Closer(SKPoint Stays, float Times)
{
    /// <summary>A background or a part of it, seen from nearer.</summary>
    public Painting On(Painting far) => far.HasParts
        ? new(far.Name, () => far.Area, (box, scale) =>
        {
            var (image, area) = far.Render(scale * Times, Back(box));
            return Cut(image, area, box, scale);
        }) { HasParts = true }
        : new(far.Name, () => SKRectI.Intersect(On(far.Area), SKRectI.Create(1920, 1080)),
            (box, scale) => Cut(far.Render(scale * Times), far.Area, box, scale));

    /// <summary>Where an area is then.</summary>
    public SKRectI On(SKRectI far) => SKRectI.Ceiling(new(X(far.Left), Y(far.Top), X(far.Right), Y(far.Bottom)), outwards: true);

    /// <inheritdoc cref="On(SKRectI)"/>
    public SKRectI On(int x, int y, int width, int height) => On(SKRectI.Create(x, y, width, height));

    private float X(float far) => Stays.X + (far - Stays.X) * Times;

    private float Y(float far) => Stays.Y + (far - Stays.Y) * Times;

    private SKRectI Back(SKRectI near) => new Closer(Stays, 1 / Times).On(near);

    private SKImage Cut(SKImage image, SKRectI area, SKRectI box, float scale)
    {
        using (image)
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(box.Width * scale), (int)MathF.Ceiling(box.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
            surface.Canvas.DrawImage(image, (X(area.Left) - box.Left) * scale, (Y(area.Top) - box.Top) * scale, new SKSamplingOptions(SKFilterMode.Linear));
            return surface.Snapshot();
        }
    }
}
