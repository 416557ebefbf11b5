using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Pell.ExtraPuzzle_2;

/// <summary>The hand on the tin: a swipe across turns it, any other touch turns it over. It gives a little as soon as it is pushed.</summary>
public sealed class DragTouch : Component, IPressHandler, IHoldHandler
{
    private const float Give = 0.05f, MostGive = 9, IdleAngle = 8, SwingSeconds = 2.4f, Slack = 12, StirSeconds = 1.5f;

    private Vector2 pointerDownPosition;
    private bool isHeld;
    private float idleSeconds;
    private double stirsAgain;

    /// <summary>The arrows that would have done the same: turns over, left, right. The one that the hand has replaced shows itself.</summary>
    public PushButton? Over, Left, Right;

    public Manager? manager;
    public SceneObject? board;

    public void Pressed(PointerEvent pointer)
    {
        (isHeld, pointerDownPosition) = (true, pointer.Position);
        if (!manager!.IsMoving)
            board!.LocalAngle = 0;
    }

    public void Held(PointerEvent pointer)
    {
        if (isHeld && !manager!.IsMoving)
            board!.LocalAngle = Math.Clamp((pointer.Position.X - pointerDownPosition.X) * Give, -MostGive, MostGive);
    }

    public void Released(PointerEvent pointer)
    {
        isHeld = false;
        var way = pointer.Position - pointerDownPosition;
        var turn = MathF.Abs(way.X) <= MathF.Max(MathF.Abs(way.Y), Slack) ? 'F' : way.X > 0 ? 'L' : 'R';
        Stir(turn);
        manager!.Play(turn);
        if (!manager.IsMoving)
            board!.TurnTo(0, 0.12f);
    }

    /// <summary>Shows the arrow that does so.</summary>
    private void Stir(char turn) => (turn switch { 'F' => Over, 'L' => Left, _ => Right })!.Object.PunchScale(0.35f, 0.45f, 2);

    // Until somebody touches it, the first tin shows what it can do. The arrow that a solution names stirs until it is pressed.
    protected override void Frame()
    {
        if (manager!.Toy!.Solution!.Next is { } next && !manager.IsMoving && Clock.Seconds > stirsAgain)
        {
            stirsAgain = Clock.Seconds + StirSeconds;
            Stir(next[0]);
        }
        if (!Clock.Breathes || isHeld || !manager.IsUntouched)
            return;
        idleSeconds += Clock.BreathDelta;
        board!.LocalAngle = IdleAngle * Sway.At(idleSeconds, SwingSeconds);
    }
}
