using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>The shape of a collider in the world: a circle or a closed line of corners.</summary>
internal sealed class Outline
{
    private readonly List<Vector2> corners = [];
    private float radius;

    public Vector2 Min { get; private set; }
    public Vector2 Max { get; private set; }
    public Vector2 Centre => (Min + Max) / 2;

    private bool IsCircle => corners.Count == 1;

    public void SetCircle(Vector2 centre, float newRadius)
    {
        corners.Clear();
        corners.Add(centre);
        radius = newRadius;
        Min = centre - new Vector2(radius);
        Max = centre + new Vector2(radius);
    }

    public void SetBox(Vector2 min, Vector2 max, in Matrix3x2 toWorld)
    {
        corners.Clear();
        corners.Add(Vector2.Transform(min, toWorld));
        corners.Add(Vector2.Transform(min with { X = max.X }, toWorld));
        corners.Add(Vector2.Transform(max, toWorld));
        corners.Add(Vector2.Transform(max with { X = min.X }, toWorld));
        MeasureCorners();
    }

    public void SetPolygon(List<Vector2> points, Vector2 offset, in Matrix3x2 toWorld)
    {
        corners.Clear();
        foreach (var point in points)
            corners.Add(Vector2.Transform(point + offset, toWorld));
        MeasureCorners();
    }

    public bool Contains(Vector2 point)
    {
        if (point.X < Min.X || point.Y < Min.Y || point.X > Max.X || point.Y > Max.Y)
            return false;
        return IsCircle ? Vector2.DistanceSquared(point, corners[0]) <= radius * radius : IsWithinCorners(point);
    }

    /// <summary>Counts the sides to the right of the point: an odd number means inside.</summary>
    private bool IsWithinCorners(Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < corners.Count; i++)
        {
            var (a, b) = Side(i);
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (point.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X))
                isInside = !isInside;
        }
        return isInside;
    }

    private (Vector2 From, Vector2 To) Side(int index) => (corners[index], corners[(index + 1) % corners.Count]);

    private void MeasureCorners()
    {
        radius = 0;
        (Min, Max) = corners.Count == 0 ? default : (corners[0], corners[0]);
        foreach (var corner in corners)
        {
            Min = Vector2.Min(Min, corner);
            Max = Vector2.Max(Max, corner);
        }
    }
}
