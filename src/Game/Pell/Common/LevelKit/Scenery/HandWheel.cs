using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>A wheel that the hand turns about its axle, or a touch by a tooth. Nothing depends on it.</summary>
public abstract class HandWheel : Component, IDragHandler
{
    private const float ToothSeconds = 0.3f;

    private float last, untold;

    public int Teeth = 12;

    /// <summary>Another tooth has passed.</summary>
    public SceneEvent Ticked = new();

    private float Tooth => 360f / Teeth;

    /// <summary>Turns by a tooth.</summary>
    public void Push()
    {
        var done = 0f;
        this.Change(0, -Tooth, ToothSeconds, angle =>
        {
            Turn(angle - done);
            done = angle;
        }).With(Ease.InOutSine).Then(LetGo);
    }

    public void DragMayBegin(PointerEvent pointer) => last = AngleOf(pointer);

    public void Dragged(PointerEvent pointer)
    {
        var angle = AngleOf(pointer);
        Turn(Angles.Between(last, angle));
        last = angle;
    }

    public void DragEnded(PointerEvent pointer) => LetGo();

    protected virtual void LetGo() { }

    protected virtual void Turn(float degrees)
    {
        Object.LocalAngle += degrees;
        untold += MathF.Abs(degrees);
        if (untold < Tooth)
            return;
        untold %= Tooth;
        Ticked.Raise();
    }

    private float AngleOf(PointerEvent pointer) => Angles.Of(pointer.World - Object.Position);
}
