using System.Numerics;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>
/// A picture that the player can look at from near: the wheel or a double click brings the place under the pointer closer, and the hand
/// moves the picture about.
/// </summary>
public sealed class PellScrollRect : ScrollView, IClickHandler
{
    private const float DoubleClickSeconds = 0.5f, DoubleClickReach = 100, NearAnEnd = 0.25f, Settled = 0.001f;

    private float m_currentZoom = 1;
    private double firstClick = double.NegativeInfinity;
    private Vector2 m_firstTouchPosition;

    public float m_minZoom = 1, m_maxZoom = 2;

    /// <summary>Share of the way to the new size that is done in a second, for short times.</summary>
    public float m_zoomLerpSpeed = 10;

    public bool m_canDoubleTapZoom;

    /// <summary>Where the picture lies when all of it is shown.</summary>
    public Vector2 m_InitialBGPosition;

    /// <summary>The last click was the second of a double click.</summary>
    [Runtime] public bool IsDoubleClick { get; private set; }

    /// <summary>Raised in each frame in which the picture grows or shrinks: marks on it are out of place.</summary>
    public Action? OnPinchZoom;

    /// <summary>Who sees all of it touches what is there, however much his hand trembles.</summary>
    public override bool MayBeDragged => m_currentZoom > m_minZoom;

    public PellScrollRect() => (IsHorizontal, Ends) = (true, ScrollEnds.Clamped);

    /// <summary>Shows the whole picture again.</summary>
    public void RevertPinchZoom()
    {
        m_currentZoom = m_minZoom;
        if (Content?.Box is not { } box)
            return;
        Stop();
        box.Pivot = new(0.5f);
        (Content.LocalScale, Content.LocalPosition) = (Vector2.One, m_InitialBGPosition);
    }

    public override void WheelTurned(PointerEvent pointer) => ZoomTo((1 + pointer.Wheel) * m_currentZoom, pointer.World);

    /// <summary>The second of two quick clicks on one place goes all the way to the picture, or back.</summary>
    public void Clicked(PointerEvent pointer)
    {
        if (!m_canDoubleTapZoom)
            return;
        var isSecond = Clock.RealSeconds - firstClick <= DoubleClickSeconds;
        (firstClick, var first, m_firstTouchPosition) = (isSecond ? double.NegativeInfinity : Clock.RealSeconds, m_firstTouchPosition, pointer.Position);
        IsDoubleClick = isSecond && Vector2.Distance(first, pointer.Position) < DoubleClickReach;
        if (IsDoubleClick)
            ZoomTo(m_currentZoom < m_minZoom + NearAnEnd ? m_maxZoom : m_currentZoom > m_maxZoom - NearAnEnd ? m_minZoom : m_currentZoom, pointer.World);
    }

    protected override void Frame()
    {
        if (Content is null || Content.LocalScale.X == m_currentZoom)
            return;
        OnPinchZoom?.Invoke();
        var way = m_currentZoom - Content.LocalScale.X;
        Content.LocalScale = new(Math.Abs(way) <= Settled ? m_currentZoom : Content.LocalScale.X + way * Math.Clamp(m_zoomLerpSpeed * Clock.RealDelta, 0, 1));
    }

    /// <summary>The place under the pointer stays there: the picture grows about it.</summary>
    private void ZoomTo(float zoom, Vector2 world)
    {
        if (Content?.Box is not { } box)
            return;
        Stop();
        m_currentZoom = Math.Clamp(zoom, m_minZoom, m_maxZoom);
        box.MovePivot((Content.WorldToLocal(world) - box.Min) / box.Size);
    }
}
