using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>The place of an object: y points up, angles are degrees against the clock.</summary>
public sealed partial class SceneObject
{
    private Vector2 localPosition;
    private float depth;
    private float angle;
    private Vector2 tilt;
    private Vector2 localScale = Vector2.One;
    private Box? box;
    private bool isPlaced;
    private Matrix3x2 toWorld;

    /// <summary>Anchors and size of an object on a canvas; none for objects of the open world.</summary>
    public Box? Box => box;

    /// <summary>Gives the object a place by anchors and a size of its own.</summary>
    public Box AddBox() => box ??= new Box(this);

    /// <summary>Relative to the parent. On a canvas it follows from the anchors and their offset.</summary>
    public Vector2 LocalPosition
    {
        get => box is null ? localPosition : box.LocalPosition;
        set
        {
            if (box is not null)
                box.LocalPosition = value;
            else if (localPosition != value)
            {
                localPosition = value;
                PlaceChanged();
            }
        }
    }

    /// <summary>Lower is nearer to the player. Relative to the parent.</summary>
    public float Depth
    {
        get => depth;
        set
        {
            if (depth == value)
                return;
            depth = value;
            Scene?.StructureChanged();
        }
    }

    public float WorldDepth => depth + (Parent?.WorldDepth ?? 0);

    /// <summary>Degrees, kept as set and read back from 0 to under 360.</summary>
    public float LocalAngle
    {
        get => Angles.Wrap(angle);
        set
        {
            if (angle == value)
                return;
            angle = value;
            PlaceChanged();
        }
    }

    /// <summary>Turns about the x and y axis, in degrees: the picture is drawn foreshortened, from behind mirrored.</summary>
    public Vector2 Tilt
    {
        get => tilt;
        set
        {
            if (tilt == value)
                return;
            tilt = value;
            PlaceChanged();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value)
                return;
            localScale = value;
            PlaceChanged();
        }
    }

    public Vector2 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.WorldToLocal(value);
    }

    /// <summary>The middle of its box in the world; without one its place.</summary>
    public Vector2 Middle => box?.Centre ?? Position;

    public float Angle
    {
        get => Angles.Wrap(angle + (Parent?.Angle ?? 0));
        set => LocalAngle = Parent is null ? value : value - Parent.Angle;
    }

    /// <summary>Scale in the world, as the product of all scales above.</summary>
    public Vector2 Scale => Parent is null ? localScale : localScale * Parent.Scale;

    /// <summary>From this object's space to the world's.</summary>
    public Matrix3x2 ToWorld
    {
        get
        {
            if (Scene is { } scene)
                scene.ApplyLayout();
            if (!isPlaced)
            {
                toWorld = Parent is null ? LocalMatrix() : LocalMatrix() * Parent.ToWorld;
                isPlaced = true;
            }
            return toWorld;
        }
    }

    public Vector2 LocalToWorld(Vector2 point) => Vector2.Transform(point, ToWorld);

    public Vector2 WorldToLocal(Vector2 point) =>
        Matrix3x2.Invert(ToWorld, out var inverse) ? Vector2.Transform(point, inverse) : Vector2.Zero;

    /// <summary>Two objects stand on the same place when their squared distance is below this.</summary>
    private const float SamePlace = 1e-10f;

    public bool IsAt(Vector2 world) => Vector2.DistanceSquared(Position, world) < SamePlace;

    /// <summary>Something that this object's and its children's places depend on has changed.</summary>
    internal void PlaceChanged()
    {
        Scene?.Host.PictureChanged();
        box?.Changed();
        if (!isPlaced && !HasPlacedChild())
            return;
        isPlaced = false;
        foreach (var child in children)
            child.PlaceChanged();
    }

    // A child is only placed after its parents, so one level tells enough.
    private bool HasPlacedChild()
    {
        foreach (var child in children)
        {
            if (child.isPlaced || child.box is { IsMeasured: true })
                return true;
        }
        return false;
    }

    /// <summary>Children came, went, changed their order or were shown: layouts arrange them anew.</summary>
    internal void ChildrenChanged() => box?.ContentChanged();

    private Matrix3x2 LocalMatrix()
    {
        var position = LocalPosition;
        var (sin, cos) = Angles.SinCos(angle);
        var x = new Vector2(cos, sin);
        var y = new Vector2(-sin, cos);
        if (tilt != Vector2.Zero)
        {
            var (sinX, cosX) = Angles.SinCos(tilt.X);
            var (sinY, cosY) = Angles.SinCos(tilt.Y);
            x = new(x.X * cosY + x.Y * sinX * sinY, x.Y * cosX);
            y = new(y.X * cosY + y.Y * sinX * sinY, y.Y * cosX);
        }
        x *= localScale.X;
        y *= localScale.Y;
        return new(x.X, x.Y, y.X, y.Y, position.X, position.Y);
    }

    private readonly record struct Place(Vector2 Position, float Angle, Vector2 Scale, float Depth);

    private Place CapturePlace() => new(Position, Angle, Scale, WorldDepth);

    private void RestorePlace(Place place)
    {
        var above = Parent?.Scale ?? Vector2.One;
        LocalScale = new(above.X == 0 ? 0 : place.Scale.X / above.X, above.Y == 0 ? 0 : place.Scale.Y / above.Y);
        Angle = place.Angle;
        Depth = place.Depth - (Parent?.WorldDepth ?? 0);
        Position = place.Position;
    }
}
