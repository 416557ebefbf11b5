using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_23;

/// <summary>
/// A code of flowers on a wheel. The one on top blooms in the next window: when the wheel was turned by hand and is let go, or at a touch of
/// the beak above it. A flower that is touched comes there by itself.
/// </summary>
public sealed class BG4Solving_23 : CodeBoard
{
    private const float TurnSeconds = 0.3f, SnapSeconds = 0.15f, StepDegrees = 30;
    private const int Flowers = 12;

    private int top, bloomed;
    private Tween? turning;

    public SceneObject Wheel = null!;

    protected override Key FirstKey => Key.None;

    internal void TakeTop() => Type(top);

    internal void HoldWheel() => turning?.Kill();

    /// <summary>It snaps to the nearest flower.</summary>
    internal void LetGoWheel() => Turn((int)MathF.Round(-Wheel.LocalAngle / StepDegrees), SnapSeconds);

    internal void TurnBy(int steps)
    {
        if (IsReady)
            Turn(top + steps, SnapSeconds);
    }

    protected override void Frame()
    {
        base.Frame();
        if (Host.Keyboard.WentDown(Key.Right) || Host.Keyboard.WentDown(Key.Up))
            TurnBy(1);
        if (Host.Keyboard.WentDown(Key.Left) || Host.Keyboard.WentDown(Key.Down))
            TurnBy(-1);
        if (Host.Keyboard.WentDown(Key.Enter))
            TakeTop();
        var windows = Pieces.Count(window => window.At != 0);
        if (windows > bloomed && Pieces[windows - 1].At - 1 is var flower && flower != top)
            Turn(flower, TurnSeconds);
        bloomed = windows;
    }

    private void Turn(int steps, float seconds)
    {
        top = (steps % Flowers + Flowers) % Flowers;
        HoldWheel();
        turning = Wheel.TurnBy(Angles.Between(Wheel.LocalAngle, -steps * StepDegrees), seconds).With(Ease.InOutSine);
    }
}

/// <summary>The hand on the wheel: it follows the pointer round its middle.</summary>
public sealed class FlowerWheel : Component, IDragHandler, IWheelHandler
{
    /// <summary>Whoever holds it that long means the flower on top; less only turns it.</summary>
    private const float HoldSeconds = 0.2f;

    private double began;
    private float notches;
    private Vector2 last;

    private BG4Solving_23 Board => Object.GetAbove<BG4Solving_23>()!;

    public void DragMayBegin(PointerEvent pointer) => (began, last) = (Clock.Seconds, pointer.World);

    public void DragBegan(PointerEvent pointer) => Board.HoldWheel();

    public void Dragged(PointerEvent pointer)
    {
        if (Board.IsReady)
            Object.LocalAngle += Angles.Between(Angles.Of(last - Object.Position), Angles.Of(pointer.World - Object.Position));
        last = pointer.World;
    }

    public void DragEnded(PointerEvent pointer)
    {
        Board.LetGoWheel();
        if (Clock.Seconds - began >= HoldSeconds)
            Board.TakeTop();
    }

    public void WheelTurned(PointerEvent pointer)
    {
        notches += pointer.Wheel / Pointer.Notch;
        var whole = (int)notches;
        notches -= whole;
        Board.TurnBy(whole);
    }
}

/// <summary>Points at the flower on top, and takes it when it is touched.</summary>
public sealed class FlowerBeak : Component, IClickHandler
{
    public void Clicked(PointerEvent pointer) => Object.GetAbove<BG4Solving_23>()!.TakeTop();
}

/// <summary>A window above the wheel. At a touch on a flower there, the last one falls out.</summary>
public sealed class FlowerWindow : Component, IClickHandler
{
    public void Clicked(PointerEvent pointer)
    {
        if (Object.Require<CycleCell>().At != 0)
            Object.GetAbove<CodeBoard>()!.Delete();
    }
}

/// <summary>A flower of the wheel. A touch takes it, a pull turns the wheel.</summary>
public sealed class FlowerKey : Component, IClickHandler
{
    public int Sign;

    public void Clicked(PointerEvent pointer) => Object.GetAbove<CodeBoard>()!.Type(Sign);
}
