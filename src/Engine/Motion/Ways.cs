using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Leads an object through the air: straight from above, an arc from the side.</summary>
internal sealed class Hop(SceneObject item, Vector2 end, float height, float seconds) : ValueTween(item, null, seconds)
{
    private Vector2 start;

    private protected override float Distance => Vector2.Distance(start, end);

    private protected override void Begin() => start = Object.Position;

    private protected override void Apply(float share) => Object.Position = share == 1
        ? end
        : Vector2.Lerp(start, end, share) + new Vector2(0, height * 4 * share * (1 - share));
}

/// <summary>Leads an object along a smooth curve through points, everywhere equally fast.</summary>
internal sealed class Curve(SceneObject item, IReadOnlyList<Vector2> points, float seconds) : ValueTween(item, null, seconds)
{
    private const int SamplesPerSegment = 10;
    private readonly List<(Vector2 Place, float Distance)> samples = [];

    private protected override float Distance => samples[^1].Distance;

    private protected override void Begin()
    {
        Vector2[] corners = [Object.Position, .. points];
        samples.Add((corners[0], 0));
        for (var i = 0; i < corners.Length - 1; i++)
        {
            for (var step = 1; step <= SamplesPerSegment; step++)
                AddSample(step == SamplesPerSegment ? corners[i + 1] : Between(corners, i, (float)step / SamplesPerSegment));
        }
    }

    private protected override void Apply(float share)
    {
        if (share == 1)
        {
            Object.Position = samples[^1].Place;
            return;
        }
        var distance = share * Distance;
        var next = 1;
        while (next < samples.Count - 1 && samples[next].Distance < distance)
            next++;
        var (from, to) = (samples[next - 1], samples[next]);
        var length = to.Distance - from.Distance;
        Object.Position = length == 0 ? to.Place : Vector2.Lerp(from.Place, to.Place, (distance - from.Distance) / length);
    }

    private void AddSample(Vector2 place)
    {
        var last = samples[^1];
        samples.Add((place, last.Distance + Vector2.Distance(last.Place, place)));
    }

    /// <summary>Catmull-Rom between two corners; the ends lend their own place for the missing neighbour.</summary>
    private static Vector2 Between(Vector2[] corners, int index, float t)
    {
        var (a, b) = (corners[Math.Max(0, index - 1)], corners[index]);
        var (c, d) = (corners[index + 1], corners[Math.Min(corners.Length - 1, index + 2)]);
        return 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
    }
}
