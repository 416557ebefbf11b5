using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>
/// How the viewer's rays run, in his own axes: side by side, or from an eye. A ray is named by where it meets the plane in which
/// things have their true size.
/// </summary>
/// <param name="Eye">Where the rays meet.</param>
/// <param name="Front">How near to the viewer the plane is.</param>
/// <param name="Narrows">The share of their distance that rays lose for each centimetre towards the eye; 0 if they run side by
/// side.</param>
internal readonly record struct Sight(Vector2 Eye, float Front, float Narrows)
{
    /// <param name="eye">None for rays that run side by side.</param>
    public static Sight From(Vector3? eye, float front) => eye is { } place
        ? new(new(place.X, place.Y), front, 1 / (place.Z - front)) : default;

    /// <summary>How far a ray moves aside for each centimetre towards the viewer.</summary>
    public (Vector<float> Across, Vector<float> Down) Way(Vector<float> across, Vector<float> down) =>
        ((new Vector<float>(Eye.X) - across) * Narrows, (new Vector<float>(Eye.Y) - down) * Narrows);

    /// <summary>How much larger things are seen there than in the plane of true sizes.</summary>
    public float Enlarges(float near) => 1 / MathF.Max(0.05f, 1 - (near - Front) * Narrows);

    /// <summary>The ray on which a ball is seen, and the radius that it seems to have.</summary>
    public (Vector2 Place, float Radius) Seen(Vector3 ball, float radius)
    {
        var (off, here, nearest) = (new Vector2(ball.X, ball.Y) - Eye, Enlarges(ball.Z), Enlarges(ball.Z + radius));
        return (Eye + off * here, radius * nearest + off.Length() * (nearest - here));
    }
}
