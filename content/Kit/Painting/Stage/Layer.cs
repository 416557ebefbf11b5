using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>An area of one plane with what is painted on it. The picture is a pile of them, the farthest first.</summary>
internal sealed record Layer(Plane Plane, SKRect Area, Action<Painter> Draw)
{
    /// <summary>Radius in units of its blur: near things at the edge are out of focus.</summary>
    public float Blur { get; init; }

    /// <summary>The opening, in units of the picture, through which it is seen; null for the whole picture.</summary>
    public SKPath? Opening { get; init; }

    /// <summary>Painted straight into the picture, without light: it is light itself.</summary>
    public bool IsLight { get; init; }

    /// <summary>Not painted: it only hides what lies behind it.</summary>
    public bool IsCover { get; init; }

    /// <summary>
    /// The area of another plane whose light it takes, or null for its own. What lies on the floor is painted as if it faced
    /// us, but lit from above.
    /// </summary>
    public (Plane Plane, SKRect Area)? LitAs { get; init; }
}
