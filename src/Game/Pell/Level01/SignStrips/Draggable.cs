using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_5;

/// <summary>A drum with signs. It is drawn up and down by hand, a sign at a time, or turned by two buttons.</summary>
public sealed class Draggable : StepPiece, IDragHandler
{
    private const float Threshold = 2;

    private Vector2 lastPointerPos;

    /// <summary>Shines once the right sign stands in the window.</summary>
    public Drawable? Glow;

    public void upButton() => TryStep(1);
    public void downButton() => TryStep(-1);

    public void DragBegan(PointerEvent pointer) => lastPointerPos = pointer.PressPosition;

    public void Dragged(PointerEvent pointer)
    {
        var way = pointer.Position - lastPointerPos;
        // A step that is refused for now is made up for as soon as the drum rests.
        if (way.Length() <= Threshold || MathF.Abs(way.X) > MathF.Abs(way.Y) || TryStep(MathF.Sign(way.Y)))
            lastPointerPos = pointer.Position;
    }

    protected override void Stand()
    {
        base.Stand();
        Glow?.Opacity = At == Answer ? 1 : 0;
    }

    protected override Tween Travel(float seconds)
    {
        Glow?.Opacity = 0;
        return base.Travel(seconds);
    }
}
