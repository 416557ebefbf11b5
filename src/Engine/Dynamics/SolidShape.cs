/*
 * Flattens the outlines into one list of numbers and keeps the list of the frame before to compare
 * with. In each frame Clear comes first, then Add for each collider, then HasChanged, and GiveTo
 * if the shape is new. A collider is stored as layer, radius, corner count and then x and y of
 * each corner; Add and GiveTo must keep to the same order.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;

namespace BrindleCove.Engine;

/// <summary>The outlines of an object's colliders as seen from the object, noted each frame to see whether they have changed.</summary>
internal sealed class SolidShape(SceneObject item)
{
    private const float SameNumber = 0.0005f;
    private List<float> numbers = [];
    private List<float> before = [];

    public void Clear()
    {
        (numbers, before) = (before, numbers);
        numbers.Clear();
    }

    public void Add(Collider collider)
    {
        var outline = collider.Outline;
        numbers.Add(collider.Object.Layer);
        numbers.Add(outline.Radius);
        numbers.Add(outline.Corners.Count);
        // Turning back by the object's angle keeps the numbers the same while the object moves or
        // turns as a whole, so its fixtures stay. With the object at 90 degrees, a corner at (0,
        // 1) from it is noted as (1, 0).
        var (sin, cos) = Angles.SinCos(-item.Angle);
        foreach (var corner in outline.Corners)
        {
            var way = corner - item.Position;
            numbers.Add(way.X * cos - way.Y * sin);
            numbers.Add(way.X * sin + way.Y * cos);
        }
    }

    public bool HasChanged
    {
        get
        {
            if (numbers.Count != before.Count)
                return true;
            for (var i = 0; i < numbers.Count; i++)
            {
                if (MathF.Abs(numbers[i] - before[i]) > SameNumber)
                    return true;
            }
            return false;
        }
    }

    public void GiveTo(nkast.Aether.Physics2D.Dynamics.Body solver)
    {
        while (solver.FixtureList.Count > 0)
            solver.Remove(solver.FixtureList[^1]);
        for (var at = 0; at < numbers.Count;)
        {
            // Layer 3 gives category 8, the same bit that Solid masks out through IgnoredLayers.
            var category = (Category)(1 << (int)numbers[at++]);
            var radius = numbers[at++];
            var corners = new Vertices();
            for (var left = (int)numbers[at++]; left > 0; left--)
                corners.Add(new(numbers[at++], numbers[at++]));
            foreach (var part in Parts(corners, radius))
                solver.CreateFixture(part).CollisionCategories = category;
        }
    }

    /// <summary>The solver knows circles and convex corners only.</summary>
    private static IEnumerable<Shape> Parts(Vertices corners, float radius)
    {
        if (corners.Count == 1)
            return [new CircleShape(radius, 1) { Position = corners[0] }];
        // The partition needs its corners against the clock. A concave outline comes back as
        // several polygons, each a fixture of its own.
        corners.ForceCounterClockWise();
        return Triangulate.ConvexPartition(corners, TriangulationAlgorithm.Bayazit).Select(part => new PolygonShape(part, 1));
    }
}
