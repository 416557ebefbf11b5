using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>
/// The place of an object on a canvas, in interface units with y up: anchors within the parent (0 to 1),
/// a pivot within itself, an offset between the two and a size. Where the anchors lie apart it stretches with its parent.
/// In languages that read from right to left x counts from the right; <see cref="FixedSides"/> opts out.
/// </summary>
public sealed class Box
{
    private const float Rounding = 0.001f;

    private readonly SceneObject owner;
    private Vector2 anchorMin = new(0.5f);
    private Vector2 anchorMax = new(0.5f);
    private Vector2 pivot = new(0.5f);
    private Vector2 offset;
    private Vector2 sizeDelta;
    private Vector2 localPosition;
    private Vector2 size;
    private bool isMirrored;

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

    /// <summary>x counts from the right here: start and end have changed sides.</summary>
    public bool IsMirrored
    {
        get
        {
            Measure();
            return isMirrored;
        }
    }

    /// <summary>Lower left corner in the object's own space.</summary>
    public Vector2 Min => -Size * ShownPivot;

    public Vector2 Max => Size * (Vector2.One - ShownPivot);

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

    /// <summary>Puts the box at a distance from the start and the top of its parent.</summary>
    public Box PutAt(float fromStart, float fromTop, Vector2 newSize)
    {
        Anchor(0, 1);
        SizeDelta = newSize;
        Offset = new(fromStart + pivot.X * newSize.X, (pivot.Y - 1) * newSize.Y - fromTop);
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
        set
        {
            var way = value - LocalPosition;
            // What follows something else is put there in each frame, and mustn't seem to move by rounding.
            if (way.LengthSquared() > Rounding * Rounding)
                Offset += isMirrored ? way with { X = -way.X } : way;
        }
    }

    private Vector2 ShownPivot => isMirrored ? pivot with { X = 1 - pivot.X } : pivot;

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
        var place = (anchorMin + (anchorMax - anchorMin) * pivot) * room + offset;
        isMirrored = parent is not null && owner.Scene is { Host.Language.IsRightToLeft: true } && owner.Parent!.GetAbove<FixedSides>() is null or { EndsHere: true };
        if (isMirrored)
            place.X = room.X - place.X;
        localPosition = (parent?.Min ?? Vector2.Zero) + place;
    }

    internal bool HasValuesOf(Box other) =>
        anchorMin == other.anchorMin && anchorMax == other.anchorMax && pivot == other.pivot
        && offset == other.offset && sizeDelta == other.sizeDelta;

    internal void TakeValues(Box other)
    {
        (anchorMin, anchorMax, pivot) = (other.anchorMin, other.anchorMax, other.pivot);
        (offset, sizeDelta) = (other.offset, other.sizeDelta);
    }

    /// <summary>The place or size of this box or of one around it has changed.</summary>
    internal void Changed()
    {
        IsMeasured = false;
        owner.Get<Layout>()?.Pend();
    }

    /// <summary>Children came, went, changed their order, their size or whether they are shown.</summary>
    internal void ContentChanged() => owner.Get<Layout>()?.ContentChanged();

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        owner.PlaceChanged();
        owner.Parent?.Box?.ContentChanged();
    }
}
