using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Level_11.S1;

/// <summary>A thing that follows the hand until it meets its place. Let go before that, it glides back.</summary>
public sealed class MovingPic : Component, IDragHandler
{
    private const float Reach = 70, BackSeconds = 0.3f;

    private Vector2 home, grip;
    private bool isHeld;

    /// <summary>From where it stands at first to its place.</summary>
    public Vector2 Way;

    /// <summary>It has met its place.</summary>
    public SceneEvent Met = new();

    protected override void Created() => home = Object.LocalPosition;

    public void DragMayBegin(PointerEvent pointer) => grip = Object.LocalPosition - Under(pointer);

    public void DragBegan(PointerEvent pointer)
    {
        Object.KillTweens();
        Object.MoveToFront();
        isHeld = true;
    }

    public void Dragged(PointerEvent pointer)
    {
        if (!isHeld)
            return;
        Object.LocalPosition = Under(pointer) + grip;
        if (Vector2.Distance(Object.LocalPosition, home + Way) > Reach)
            return;
        isHeld = false;
        Object.LocalPosition = home + Way;
        Met.Raise();
    }

    public void DragEnded(PointerEvent pointer)
    {
        if (isHeld)
            Object.MoveLocalTo(home, BackSeconds);
        isHeld = false;
    }

    /// <summary>Whoever turns away finds it where it stood.</summary>
    protected override void Disabled()
    {
        Object.KillTweens();
        Object.LocalPosition = home;
        isHeld = false;
    }

    private Vector2 Under(PointerEvent pointer) => Object.Parent!.WorldToLocal(pointer.World);
}
