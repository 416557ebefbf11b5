using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>Leads all strokes of its object from one place to another: a thread of light, or a cable made of several strokes.</summary>
public sealed class Cord : Component
{
    private const int Parts = 16;

    /// <summary>How far its middle lies off the straight line.</summary>
    public Vector2 Sag;

    /// <summary>Places are local to its parent, in whose middle it lies.</summary>
    public void Span(Vector2 from, Vector2 to)
    {
        List<Vector2> places = Sag == default ? [from, to] : [.. Enumerable.Range(0, Parts + 1).Select(i => Bent(from, to, (float)i / Parts))];
        foreach (var stroke in Object.GetAll<Stroke>())
            stroke.Places = places;
    }

    private Vector2 Bent(Vector2 from, Vector2 to, float share) =>
        Vector2.Lerp(from, to, share) + Sag * (4 * share * (1 - share));
}
