using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Chapters;

/// <summary>The small picture of a chapter: a place, and in its light the few things that the story turns on.</summary>
/// <param name="place">Paints everything behind the things.</param>
/// <param name="things">The farthest first.</param>
internal sealed class Cover(CoverPlace place, params CoverThing[] things) : Room
{
    public const int Width = 560, Height = 344;

    /// <summary>Where things stand that are not lifted.</summary>
    public const float Foot = 294;

    protected override Stage Stage { get; } = Stage.Flat(Width, Height);

    protected override Finish Finish => new(place.Shadows, Contrast: 0.24f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (place.Above, place.Below);
        s.Lamp(150, 30, 260, place.Lamp, place.Strength, reach: 420, size: 40);
        s.OnBack(p =>
        {
            place.Paint(p, SKRect.Create(Width, Height));
            foreach (var thing in things)
                p.Put(thing.Prop, Width / 2f + thing.X, Foot - thing.Up, thing.Height, thing.Up > 0 ? Footing.Free : Footing.Standing);
        });
    }
}

/// <param name="X">Distance from the middle of the picture.</param>
/// <param name="Up">How high it floats or hangs.</param>
internal readonly record struct CoverThing(Prop Prop, float X, float Height, float Up = 0);
