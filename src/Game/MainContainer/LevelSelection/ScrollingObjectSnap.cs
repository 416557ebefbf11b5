using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A scroll view that comes to rest at whole items: once it is let go and slow enough, it glides to the nearest.</summary>
public sealed class ScrollingObjectSnap : ScrollView
{
    /// <summary>Units a second below which it begins to glide.</summary>
    private const float Slow = 200;

    private float speed;

    /// <summary>Length of an item with the room behind it.</summary>
    public float ItemStep { get; set; } = 100;

    /// <summary>How fast it takes up speed, in units a second each second.</summary>
    public float SnapForce { get; set; } = 2400;

    /// <summary>False from the end of a drag until an item stands in its place.</summary>
    [Runtime] public bool IsSnapped { get; private set; } = true;

    /// <summary>Shows an item at the start of the view, at once.</summary>
    public void MoveToIndex(int index)
    {
        IsSnapped = true;
        Offset = index * ItemStep;
    }

    public override void DragEnded(PointerEvent pointer)
    {
        base.DragEnded(pointer);
        (IsSnapped, speed) = (false, 0);
    }

    protected override void LateFrame()
    {
        base.LateFrame();
        if (IsSnapped || Velocity.Length() >= Slow || Clock.RealDelta == 0)
            return;
        // The end counts as an item, or what stands there could never stay in view.
        var (at, whole) = (Offset, MathF.Round(Offset / ItemStep) * ItemStep);
        var target = Longest - at < MathF.Abs(whole - at) ? Longest : MathF.Min(whole, Longest);
        speed += SnapForce * Clock.RealDelta;
        Offset = Motion.Towards(at, target, speed * Clock.RealDelta);
        IsSnapped = MathF.Abs(Offset - target) < 0.5f;
    }

    /// <summary>How far the content is scrolled.</summary>
    private float Offset
    {
        get => (IsHorizontal ? Position.X : 1 - Position.Y) * Longest;
        set
        {
            var share = Longest > 0 ? Math.Clamp(value / Longest, 0, 1) : 0;
            Position = IsHorizontal ? new(share, 1) : new(0, 1 - share);
        }
    }

    private float Longest
    {
        get
        {
            var (content, window) = (Content!.AddBox().Size, Object.AddBox().Size);
            return MathF.Max(0, IsHorizontal ? content.X - window.X : content.Y - window.Y);
        }
    }
}
