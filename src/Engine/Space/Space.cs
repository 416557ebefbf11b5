using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>Where a ray meets a collider.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Place, float Distance);

/// <summary>
/// Finds colliders as everything stands at the call. Hidden ones and those switched off are not found, trigger areas are.
/// Results come by depth, then from front to back: the tile before the cell under it. Layers count one bit each.
/// </summary>
public sealed class Space
{
    private readonly GameHost host;
    private readonly List<Collider> members = [];
    private readonly List<Body> bodies = [];
    private readonly List<BodyWorld> worlds = [];
    private readonly Contacts contacts;
    private readonly Outline area = new();

    internal Space(GameHost host)
    {
        this.host = host;
        contacts = new(host, members, bodies);
    }

    /// <summary>The first collider that contains a place.</summary>
    public Collider? At(Vector2 place, uint layers = uint.MaxValue) => AllAt(place, layers).FirstOrDefault();

    public List<Collider> AllAt(Vector2 place, uint layers = uint.MaxValue) =>
        Find(layers, (shape, _) => shape.Contains(place));

    public List<Collider> InCircle(Vector2 centre, float radius, uint layers = uint.MaxValue)
    {
        area.SetCircle(centre, radius);
        return InArea(layers);
    }

    /// <summary>What overlaps a rectangle that is turned about its centre; sharing an edge is not enough.</summary>
    public List<Collider> InBox(Vector2 centre, Vector2 size, float angle = 0, uint layers = uint.MaxValue)
    {
        var (sin, cos) = Angles.SinCos(angle);
        area.SetBox(-size / 2, size / 2, new(cos, sin, -sin, cos, centre.X, centre.Y));
        return InArea(layers);
    }

    /// <summary>The first collider on a ray: the one that contains the origin, if there is one.</summary>
    public RayHit? Ray(Vector2 origin, Vector2 direction, float length = float.PositiveInfinity, uint layers = uint.MaxValue) =>
        RayAll(origin, direction, length, layers) is [var first, ..] ? first : null;

    /// <summary>All colliders on a ray by distance. A ray without length tests its origin.</summary>
    public List<RayHit> RayAll(
        Vector2 origin, Vector2 direction, float length = float.PositiveInfinity, uint layers = uint.MaxValue)
    {
        var way = direction == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direction);
        var reach = direction == Vector2.Zero ? 0 : Math.Min(length, float.MaxValue);
        var hits = new List<RayHit>();
        foreach (var collider in Find(layers, (shape, _) => shape.DistanceAlong(origin, way) <= reach))
        {
            var distance = collider.Outline.DistanceAlong(origin, way);
            hits.Add(new(collider, origin + way * distance, distance));
        }
        // Sorting must keep the order of hits at one distance.
        return [.. hits.OrderBy(static hit => hit.Distance)];
    }

    internal void Join(Collider collider) => members.Add(collider);
    internal void Leave(Collider collider) => members.Remove(collider);
    internal void Join(Body body) => bodies.Add(body);
    internal void Leave(Body body) => bodies.Remove(body);

    internal void Step()
    {
        if (host.Clock.Delta > 0)
            StepBodies();
        contacts.Step();
    }

    /// <summary>Only scenes that have bodies are worth a solver.</summary>
    private void StepBodies()
    {
        for (var i = worlds.Count - 1; i >= 0; i--)
        {
            if (!HasBodies(worlds[i].Scene))
                worlds.RemoveAt(i);
        }
        foreach (var body in bodies)
        {
            if (body.Object.Scene is { } scene && !IsSolved(scene))
                worlds.Add(new BodyWorld(scene));
        }
        foreach (var world in worlds)
            world.Step(host.Clock.Delta, bodies, members);
    }

    private bool HasBodies(Scene scene)
    {
        foreach (var body in bodies)
        {
            if (body.Object.Scene == scene)
                return true;
        }
        return false;
    }

    private bool IsSolved(Scene scene)
    {
        foreach (var world in worlds)
        {
            if (world.Scene == scene)
                return true;
        }
        return false;
    }

    private List<Collider> InArea(uint layers) => Find(layers, static (shape, area) => area.Overlaps(shape));

    private List<Collider> Find(uint layers, Func<Outline, Outline, bool> isHit)
    {
        var found = new List<(Collider Collider, SortKey Key)>();
        foreach (var collider in members)
        {
            var item = collider.Object;
            if (collider.IsThere && (layers >> item.Layer & 1) == 1 && !item.Scene!.IsResting && isHit(collider.Outline, area))
                found.Add((collider, host.DrawOrder.KeyOf(collider)));
        }
        return [.. found
            .OrderBy(static hit => hit.Collider.Object.WorldDepth)
            .ThenByDescending(static hit => hit.Key)
            .Select(static hit => hit.Collider)];
    }
}
