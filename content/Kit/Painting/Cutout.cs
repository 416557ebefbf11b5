using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A thing by itself, transparent around: a ring of a puzzle, a card, a lever, an icon. It can be moved and turned anywhere, so
/// its light is even, with the lamp at the upper left.
/// </summary>
public sealed class Cutout : Room
{
    private readonly string name;
    private readonly Action<Painter> draw;
    private readonly float brightness;

    private Cutout(string name, int width, int height, Action<Painter> draw, float brightness, bool isClay = false)
    {
        (this.name, this.draw, this.brightness) = (name, draw, brightness);
        Stage = Stage.Flat(width, height) with { IsClay = isClay };
    }

    protected override Stage Stage { get; }

    protected override Finish Finish { get; } = new(new SKColor(50, 36, 96), Contrast: 0.16f, Corners: 0);

    /// <param name="draw">Paints in a field from (0, 0) to (width, height). Leave a margin for the shadow.</param>
    /// <param name="brightness">0.8 suits a close-up; 1 shows the colours as they are.</param>
    public static Painting Of(string name, int width, int height, Action<Painter> draw, float brightness = 0.8f) =>
        new Cutout(name, width, height, draw, brightness).Part(name, SKRectI.Create(width, height));

    /// <summary>The same for a piece of a board: it is of clay, see <see cref="Stage.IsClay"/>.</summary>
    public static Painting Piece(string name, int width, int height, Action<Painter> draw, float brightness = 0.8f) =>
        new Cutout(name, width, height, draw, brightness, isClay: true).Part(name, SKRectI.Create(width, height));

    protected override void Furnish(Scenery s)
    {
        var light = (byte)(255 * brightness);
        s.Ambient = (new(light, light, light), new(light, light, light));
        s.Lamp(-Stage.Picture.Width, -Stage.Picture.Height * 2, 400, new SKColor(255, 232, 196), 0);
        s.Apart(name, () => s.OnBack(draw));
    }
}
