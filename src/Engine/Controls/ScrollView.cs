using System.Numerics;

namespace BrindleCove.Engine;

/// <summary>What happens at the ends of a scroll view.</summary>
public enum ScrollEnds { Elastic, Clamped, Free }

/// <summary>
/// Shows a part of a larger content, which is dragged, thrown or turned by the wheel. Its own box is the window; a
/// <see cref="ClipArea"/> beside it cuts off the rest.
/// </summary>
[RunOrder(RunOrder.Engine)]
public class ScrollView : Component, IDragHandler, IWheelHandler
{
    /// <summary>Share of the speed that is left after a second.</summary>
    private const float Slowing = 0.135f;

    /// <summary>Units a second below which the content stands still.</summary>
    private const float Rest = 10;

    /// <summary>Seconds in which the content comes back most of the way from beyond its end.</summary>
    private const float Spring = 0.1f;

    /// <summary>Units that one notch of the wheel moves.</summary>
    private const float WheelStep = 120;

    /// <summary>Seconds in which it does so for the most part.</summary>
    private const float WheelTime = 0.07f;

    /// <summary>Room that is left around what is revealed.</summary>
    private const float RevealMargin = 24;

    private Vector2 dragStart;
    private Vector2 contentStart;
    private Vector2 lastPlace;
    private Vector2 wheelWay;
    private bool isDragged;

    /// <summary>What moves: a child with a box of its own size.</summary>
    public SceneObject? Content { get; set; }

    public bool IsHorizontal { get; set; }
    public bool IsVertical { get; set; } = true;
    public ScrollEnds Ends { get; set; }

    /// <summary>Goes on after it is let go.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Units a second.</summary>
    [Runtime] public Vector2 Velocity { get; set; }

    /// <summary>Every movement of the content.</summary>
    public SceneEvent<Vector2> Moved { get; } = new();

    /// <summary>Where the content stands, 0 to 1: x is 0 at the start, y is 1 at the top.</summary>
    [Runtime]
    public Vector2 Position
    {
        get
        {
            var (low, high) = Limits;
            var place = Place;
            return new(
                Math.Abs(high.X - low.X) < 0.01f ? 0 : FromStart((high.X - place.X) / (high.X - low.X)),
                Math.Abs(high.Y - low.Y) < 0.01f ? 1 : 1 - (place.Y - low.Y) / (high.Y - low.Y));
        }
        set
        {
            var (low, high) = Limits;
            var place = new Vector2(high.X - FromStart(value.X) * (high.X - low.X), low.Y + (1 - value.Y) * (high.Y - low.Y));
            Stop();
            MoveContent(Place + Allowed(place - Place));
        }
    }

    /// <summary>How much of the content the window shows, 0 to 1.</summary>
    [Runtime]
    public Vector2 ShownShare => Content?.Box is { } content
        ? Vector2.Min(Vector2.One, Window.Size / Vector2.Max(content.Size * Content.LocalScale, Vector2.One))
        : Vector2.One;

    public bool CanMove => ShownShare is var share && (IsVertical && share.Y < 0.999f || IsHorizontal && share.X < 0.999f);

    /// <summary>Scrolls until an object of the content is in the window.</summary>
    public void Reveal(SceneObject item)
    {
        if (Content is null || item.Box is not { } box || !item.IsInside(Content))
            return;
        var min = Object.WorldToLocal(item.LocalToWorld(box.Min)) - new Vector2(RevealMargin);
        var max = Object.WorldToLocal(item.LocalToWorld(box.Max)) + new Vector2(RevealMargin);
        var way = new Vector2(
            IsHorizontal ? WayIn(min.X, max.X, Window.Min.X, Window.Max.X) : 0,
            IsVertical ? WayIn(min.Y, max.Y, Window.Min.Y, Window.Max.Y) : 0);
        if (way == Vector2.Zero)
            return;
        Stop();
        MoveContent(Place + way + WayBack(Place + way));
    }

    // ---- pointer; code may hand these events in as well

    /// <summary>Where all is seen, a press that wanders is still a click.</summary>
    public virtual bool MayBeDragged => CanMove;

    /// <summary>A touch stops content that is on its way.</summary>
    public void DragMayBegin(PointerEvent pointer) => Stop();

    public virtual void DragBegan(PointerEvent pointer)
    {
        Stop();
        isDragged = true;
        dragStart = Object.WorldToLocal(pointer.World);
        contentStart = lastPlace = Place;
    }

    public virtual void Dragged(PointerEvent pointer)
    {
        if (!isDragged)
            return;
        var place = contentStart + Allowed(Object.WorldToLocal(pointer.World) - dragStart);
        var back = WayBack(place);
        if (Ends == ScrollEnds.Clamped)
            place += back;
        else if (Ends == ScrollEnds.Elastic)
            place += back - Stretched(back);
        MoveContent(place);
    }

    public virtual void DragEnded(PointerEvent pointer) => isDragged = false;

    public virtual void WheelTurned(PointerEvent pointer) => ScrollBy(-pointer.Wheel / Pointer.Notch * WheelStep);

    /// <summary>Moves on by so many units, quickly but not at once.</summary>
    public void ScrollBy(float units)
    {
        Velocity = default;
        var place = Place + wheelWay + (IsVertical ? new Vector2(0, units) : new Vector2(Window.IsMirrored ? units : -units, 0));
        wheelWay = place + WayBack(place) - Place;
    }

    /// <summary>Ends all movement of its own.</summary>
    public void Stop() => Velocity = wheelWay = default;

    /// <summary>All movement of the content goes through here; a view that zooms may hold it back.</summary>
    protected virtual void MoveContent(Vector2 place)
    {
        if (Content is null || Content.LocalPosition == place)
            return;
        Content.LocalPosition = place;
        Moved.Raise(Position);
    }

    protected override void Disabled()
    {
        isDragged = false;
        Stop();
    }

    protected override void LateFrame()
    {
        if (Content is null || Clock.RealDelta == 0)
            return;
        if (isDragged)
        {
            // The speed of the hand, smoothed over some frames, is what the content is thrown with.
            if (HasInertia)
                Velocity = Vector2.Lerp(Velocity, (Place - lastPlace) / Clock.RealDelta, Math.Min(1, Clock.RealDelta * 15));
            lastPlace = Place;
            return;
        }
        FollowWheel(Clock.RealDelta);
        Glide(Clock.RealDelta);
    }

    private void FollowWheel(float seconds)
    {
        if (wheelWay == Vector2.Zero)
            return;
        var step = wheelWay.Length() < 0.5f ? wheelWay : wheelWay * (1 - MathF.Exp(-seconds / WheelTime));
        wheelWay -= step;
        MoveContent(Place + step);
    }

    private void Glide(float seconds)
    {
        var back = Ends == ScrollEnds.Free ? Vector2.Zero : WayBack(Place);
        if (back == Vector2.Zero && Velocity == Vector2.Zero)
            return;
        Velocity *= MathF.Pow(Slowing, seconds);
        if (Velocity.Length() < Rest)
            Velocity = default;
        var place = Place + Allowed(Velocity) * seconds;
        if (Ends == ScrollEnds.Clamped)
        {
            place += WayBack(place);
        }
        else if (back != Vector2.Zero)
        {
            Velocity *= new Vector2(back.X == 0 ? 1 : 0.8f, back.Y == 0 ? 1 : 0.8f);
            back = WayBack(place);
            place += back.Length() < 0.5f ? back : back * (1 - MathF.Exp(-seconds / Spring));
        }
        MoveContent(place);
    }

    private Box Window => Object.AddBox();

    private Vector2 Place => Content?.LocalPosition ?? default;

    private Vector2 Allowed(Vector2 way) => new(IsHorizontal ? way.X : 0, IsVertical ? way.Y : 0);

    private float FromStart(float share) => Window.IsMirrored ? 1 - share : share;

    /// <summary>The lowest and highest place of the content at which it still fills the window.</summary>
    private (Vector2 Low, Vector2 High) Limits
    {
        get
        {
            if (Content?.Box is not { } content)
                return default;
            var high = Window.Min - content.Min * Content.LocalScale;
            var low = Window.Max - content.Max * Content.LocalScale;
            // Content that is smaller than the window stands at the start and the top.
            if (low.X > high.X)
                (low.X, high.X) = Window.IsMirrored ? (low.X, low.X) : (high.X, high.X);
            if (low.Y > high.Y)
                high.Y = low.Y;
            return (low, high);
        }
    }

    /// <summary>From a place beyond the ends to the nearest one within.</summary>
    protected Vector2 WayBack(Vector2 place)
    {
        var (low, high) = Limits;
        return Allowed(Vector2.Clamp(place, low, high) - place);
    }

    /// <summary>The further content is pulled out, the less it follows; half a window is the most.</summary>
    private Vector2 Stretched(Vector2 way)
    {
        var size = Window.Size;
        return new(Stretched(way.X, size.X), Stretched(way.Y, size.Y));
    }

    private static float Stretched(float way, float size) =>
        size <= 0 ? 0 : way * size * 0.55f / (size + Math.Abs(way) * 0.55f);

    private static float WayIn(float min, float max, float windowMin, float windowMax) =>
        min < windowMin ? windowMin - min : max > windowMax ? windowMax - max : 0;
}
