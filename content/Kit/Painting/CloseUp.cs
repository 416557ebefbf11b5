using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// What opens when a spot is tapped: a place seen from near, without depth. The game frames it. Repeat the materials and colours
/// of its room; things are three to five times as large, so they need more detail than icons have.
/// </summary>
public abstract class CloseUp : Room
{
    public const int Width = 1260, Height = 860;

    protected static readonly SKRect Whole = new(0, 0, Width, Height);

    protected override Stage Stage { get; } = Stage.Flat(Width, Height);

    protected override Finish Finish { get; } = new(new SKColor(56, 36, 80), Contrast: 0.22f, Bloom: 0.3f, Corners: 0.35f);

    /// <summary>The lamp of the room, as it is felt here; it shines from the upper left.</summary>
    protected virtual SKColor LampColor => new(255, 214, 156);

    protected sealed override void Furnish(Scenery s)
    {
        s.Ambient = (new(176, 164, 184), new(150, 138, 160));
        s.Lamp(380, 120, 520, LampColor, 0.95f, reach: 800, size: 60);
        Arrange(s);
    }

    /// <summary>Paints the close-up and lays out its things, the farthest first.</summary>
    protected abstract void Arrange(Scenery s);
}
