/*
 * Holds a collider's or query area's shape in the world and tells whether it contains a place,
 * meets another shape or lies on a ray. The Set methods refill corners and radius and then measure
 * the bounds, so one instance can serve again and again. Comparisons go from cheap to dear: first
 * the bounds, then pairs of sides through Segments, last whether one shape lies inside the other.
 * There a circle counts as one side of no length whose radius widens the distance allowed.
 */
using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>The shape of a collider in the world: a closed line of corners, or one corner with a radius.</summary>
internal sealed class Outline
{
    /// <summary>Shapes that share an edge don't overlap, whatever the rounding of their places: a fifth of a pixel.</summary>
    private const float Inset = 0.002f;

    /// <summary>
    /// Lets shapes exactly at the allowed distance still count after rounding.
    /// </summary>
    private const float Rounding = 1e-5f;
    private readonly List<Vector2> corners = [];
    private float radius;

    public IReadOnlyList<Vector2> Corners => corners;
    public float Radius => radius;
    public Vector2 Min { get; private set; }
    public Vector2 Max { get; private set; }
    public Vector2 Centre => (Min + Max) / 2;

    /// <summary>
    /// A polygon with a single corner counts too, as a circle of radius 0.
    /// </summary>
    private bool IsCircle => corners.Count == 1;

    public void SetCircle(Vector2 centre, float newRadius)
    {
        corners.Clear();
        corners.Add(centre);
        radius = newRadius;
        Measure();
    }

    /// <summary>
    /// The corners must go round the rectangle, because Next joins each one to its follower as a
    /// side.
    /// </summary>
    public void SetBox(Vector2 min, Vector2 max, in Matrix3x2 toWorld)
    {
        corners.Clear();
        corners.Add(Vector2.Transform(min, toWorld));
        corners.Add(Vector2.Transform(min with { X = max.X }, toWorld));
        corners.Add(Vector2.Transform(max, toWorld));
        corners.Add(Vector2.Transform(max with { X = min.X }, toWorld));
        radius = 0;
        Measure();
    }

    public void SetPolygon(List<Vector2> points, Vector2 offset, in Matrix3x2 toWorld)
    {
        corners.Clear();
        foreach (var point in points)
            corners.Add(Vector2.Transform(point + offset, toWorld));
        radius = 0;
        Measure();
    }

    /// <summary>
    /// Lasts only until the shape is set again: reading Collider.Outline once more undoes the shift
    /// that Contacts made.
    /// </summary>
    public void Shift(Vector2 way)
    {
        for (var i = 0; i < corners.Count; i++)
            corners[i] += way;
        Min += way;
        Max += way;
    }

    public bool Contains(Vector2 point)
    {
        if (point.X < Min.X || point.Y < Min.Y || point.X > Max.X || point.Y > Max.Y)
            return false;
        return IsCircle ? Vector2.DistanceSquared(point, corners[0]) <= radius * radius : IsWithinCorners(point);
    }

    /// <summary>Whether the two share more than an edge.</summary>
    public bool Overlaps(Outline other) => IsNear(other, 0) && (Meets(other, -Inset, null) || HoldsOrIsHeldBy(other));

    /// <summary>Whether the two overlap or are no farther apart than a reach; fills in where they meet.</summary>
    public bool Touches(Outline other, float reach, List<Vector2> places)
    {
        places.Clear();
        if (!IsNear(other, reach))
            return false;
        if (Meets(other, reach, places))
            return true;
        // No sides are near each other here, so the shapes are either apart or one lies inside the
        // other, and one corner of each is enough to tell.
        if (!HoldsOrIsHeldBy(other))
            return false;
        places.Add((Centre + other.Centre) / 2);
        return true;
    }

    /// <summary>How far a ray runs until it meets the shape: 0 from inside, endless if it never does.</summary>
    public float DistanceAlong(Vector2 origin, Vector2 direction)
    {
        if (Contains(origin))
            return 0;
        if (IsCircle)
            return Segments.RayToCircle(origin, direction, corners[0], radius);
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < corners.Count; i++)
            nearest = Math.Min(nearest, Segments.RayToSegment(origin, direction, corners[i], Next(i)));
        return nearest;
    }

    /// <summary>
    /// The corner counts keep an empty polygon out, so that HoldsOrIsHeldBy can read corners[0].
    /// </summary>
    private bool IsNear(Outline other, float reach) =>
        Min.X <= other.Max.X + reach && other.Min.X <= Max.X + reach &&
        Min.Y <= other.Max.Y + reach && other.Min.Y <= Max.Y + reach &&
        corners.Count > 0 && other.corners.Count > 0;

    private bool HoldsOrIsHeldBy(Outline other) => Contains(other.corners[0]) || other.Contains(corners[0]);

    /// <summary>Compares all sides; a negative reach draws this shape in by so much.</summary>
    private bool Meets(Outline other, float reach, List<Vector2>? places)
    {
        var inset = IsCircle ? 0 : Math.Max(0, -reach);
        // A shape with sides was drawn in already, so a negative reach counts here only for a
        // circle: two of radius 0.5 must come nearer than about 0.998. Without Max, a negative sum
        // would turn positive when squared.
        var apart = Math.Max(radius + other.radius + (inset > 0 ? 0 : reach), 0) + Rounding;
        for (var i = 0; i < corners.Count; i++)
        {
            for (var j = 0; j < other.corners.Count; j++)
            {
                var (a, b) = Segments.Closest(Drawn(corners[i], inset), Drawn(Next(i), inset), other.corners[j], other.Next(j));
                if (Vector2.DistanceSquared(a, b) > apart * apart)
                    continue;
                if (places is null)
                    return true;
                AddPlace(places, MiddleOfGap(a, b, other.radius));
            }
        }
        return places is { Count: > 0 };
    }

    /// <summary>
    /// Halfway between the two rims, not the two centres. Radii 1 and 0.5 with centres 2 apart give
    /// (2 + 1 - 0.5) / 2 = 1.25 from a, midway between 1 and 1.5.
    /// </summary>
    private Vector2 MiddleOfGap(Vector2 a, Vector2 b, float otherRadius)
    {
        var way = b - a;
        var length = way.Length();
        return length == 0 ? a : a + way * ((length + radius - otherRadius) / 2 / length);
    }

    /// <summary>
    /// Neighbouring sides both report the corner they share; this keeps it once.
    /// </summary>
    private static void AddPlace(List<Vector2> places, Vector2 place)
    {
        foreach (var known in places)
        {
            if (Vector2.DistanceSquared(known, place) < Inset * Inset)
                return;
        }
        places.Add(place);
    }

    private Vector2 Drawn(Vector2 corner, float inset) => inset == 0 ? corner : Motion.Towards(corner, Centre, inset);

    private Vector2 Next(int corner) => corners[(corner + 1) % corners.Count];

    /// <summary>Counts the sides to the right of the point: an odd number means inside.</summary>
    private bool IsWithinCorners(Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < corners.Count; i++)
        {
            var (a, b) = (corners[i], Next(i));
            // Only a side with one end above the point and the other not above it counts. That
            // skips level sides, which would divide by zero, and counts a corner passed at the
            // point's height once.
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (point.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X))
                isInside = !isInside;
        }
        return isInside;
    }

    /// <summary>
    /// Radius must be set before this. Without corners the bounds shrink to the world's origin.
    /// </summary>
    private void Measure()
    {
        (Min, Max) = corners.Count == 0 ? default : (corners[0], corners[0]);
        foreach (var corner in corners)
        {
            Min = Vector2.Min(Min, corner);
            Max = Vector2.Max(Max, corner);
        }
        Min -= new Vector2(radius);
        Max += new Vector2(radius);
    }
}
