using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// An area of an object that the pointer, queries and contacts find. It follows the object's place, scale and tilt.
/// </summary>
[RunOrder(RunOrder.Engine - 20)]
public abstract class Collider : Component
{
    private readonly Outline outline = new();

    /// <summary>Others may lie inside it; its contacts are trigger contacts.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Marks what moves in play. Two things that both stand still have no contacts.</summary>
    public bool IsMoving { get; set; }

    /// <summary>Looks for contacts on its whole way, not only where a frame ends: for what the mouse throws about.</summary>
    public bool IsSwept { get; set; }

    /// <summary>Where its middle lies in the object's own space.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The lower left and upper right corner in the world.</summary>
    public (Vector2 Min, Vector2 Max) Bounds
    {
        get
        {
            var shape = Outline;
            return (shape.Min, shape.Max);
        }
    }

    public Vector2 Size => Bounds.Max - Bounds.Min;

    public bool Contains(Vector2 world) => Outline.Contains(world);

    /// <summary>Counts how often it was shown or switched on: each time its contacts begin anew.</summary>
    internal int Appearances { get; private set; }

    /// <summary>Where a swept collider was when contacts were last compared; nowhere if it has just appeared.</summary>
    internal Vector2? PlaceBefore { get; set; }

    internal bool IsThere => IsOnAndShown && !IsDestroyed;

    protected sealed override void Enabled()
    {
        Appearances++;
        PlaceBefore = null;
        Host.Space.Join(this);
    }

    protected sealed override void Disabled() => Host.Space.Leave(this);

    /// <summary>The shape in the world as it stands now.</summary>
    internal Outline Outline
    {
        get
        {
            Measure(outline, Object.ToWorld);
            return outline;
        }
    }

    private protected abstract void Measure(Outline shape, in Matrix3x2 toWorld);
}

/// <summary>A rectangle in the object's own space.</summary>
public sealed class BoxCollider : Collider
{
    /// <summary>Width and height; zero covers the object's picture or its box on a canvas.</summary>
    public Vector2 Extent { get; set; }

    private protected override void Measure(Outline shape, in Matrix3x2 toWorld)
    {
        var (min, max) = Extent != Vector2.Zero ? (-Extent / 2, Extent / 2)
            : Object.Box is { } box ? (box.Min, box.Max)
            : Object.Get<Drawable>()?.Bounds ?? default;
        shape.SetBox(min + Offset, max + Offset, toWorld);
    }
}

/// <summary>A circle. It stays round: the larger scale of the object counts.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set; } = 0.5f;

    private protected override void Measure(Outline shape, in Matrix3x2 toWorld)
    {
        var scale = Math.Max(
            new Vector2(toWorld.M11, toWorld.M12).Length(),
            new Vector2(toWorld.M21, toWorld.M22).Length());
        shape.SetCircle(Vector2.Transform(Offset, toWorld), Radius * scale);
    }
}

/// <summary>Any outline that doesn't cross itself, by its corners in the object's own space.</summary>
public sealed class PolygonCollider : Collider
{
    public List<Vector2> Corners { get; set; } = [];

    private protected override void Measure(Outline shape, in Matrix3x2 toWorld) =>
        shape.SetPolygon(Corners, Offset, toWorld);
}
