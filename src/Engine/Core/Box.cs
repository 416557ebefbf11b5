using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// The place of an object on a canvas, in interface units with y up: anchors within the parent (0 to 1),
/// a pivot within itself, an offset between the two and a size. Where the anchors lie apart it stretches with its parent.
/// </summary>
public sealed class Box
{
    private readonly SceneObject owner;
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 offset;
    private Vector2 sizeDelta;
    private Vector2 localPosition;
    private Vector2 size;

    internal Box(SceneObject owner) => this.owner = owner;

    internal bool IsMeasured { get; private set; }

    /// <summary>Lower left anchor: 0, 0 is the parent's lower left corner.</summary>
    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point of the box that its position names; 0, 0 is its lower left corner.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 Offset { get => offset; set => Set(ref offset, value); }

    /// <summary>The size, or where the anchors lie apart what it exceeds their distance by.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    /// <summary>The size as it stands.</summary>
    public Vector2 Size
    {
        get
        {
            Measure();
            return size;
        }
        set => SizeDelta = value - ParentSize * (anchorMax - anchorMin);
    }

    public float Width { get => Size.X; set => Size = Size with { X = value }; }
    public float Height { get => Size.Y; set => Size = Size with { Y = value }; }

    /// <summary>Lower left corner in the object's own space.</summary>
    public Vector2 Min => -pivot * Size;

    public Vector2 Max => (Vector2.One - pivot) * Size;

    /// <summary>The middle of the box in the world.</summary>
    public Vector2 Centre => owner.LocalToWorld((Min + Max) / 2);

    public bool Contains(Vector2 world)
    {
        var point = owner.WorldToLocal(world);
        var (min, max) = (Min, Max);
        return point.X >= min.X && point.Y >= min.Y && point.X <= max.X && point.Y <= max.Y;
    }

    /// <summary>Puts both anchors on one point of the parent.</summary>
    public Box Anchor(float x, float y)
    {
        AnchorMin = AnchorMax = new(x, y);
        return this;
    }

    /// <summary>Covers the parent, up to a margin at each side.</summary>
    public Box Stretch(float margin = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        Offset = Vector2.Zero;
        SizeDelta = new(-2 * margin);
        return this;
    }

    /// <summary>Changes the pivot without moving the picture.</summary>
    public void MovePivot(Vector2 value)
    {
        var shift = (value - pivot) * Size * owner.LocalScale;
        Pivot = value;
        Offset += shift;
    }

    internal Vector2 LocalPosition
    {
        get
        {
            Measure();
            return localPosition;
        }
        set => Offset += value - LocalPosition;
    }

    private Vector2 ParentSize => owner.Parent?.Box?.Size ?? Vector2.Zero;

    private void Measure()
    {
        owner.Scene?.ApplyLayout();
        if (IsMeasured)
            return;
        IsMeasured = true;
        var parent = owner.Parent?.Box;
        var room = parent?.Size ?? Vector2.Zero;
        size = sizeDelta + room * (anchorMax - anchorMin);
        var anchor = anchorMin + (anchorMax - anchorMin) * pivot;
        localPosition = (parent?.Min ?? Vector2.Zero) + anchor * room + offset;
    }

    internal void Changed() => IsMeasured = false;

    internal void ContentChanged() { }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        owner.PlaceChanged();
    }
}
