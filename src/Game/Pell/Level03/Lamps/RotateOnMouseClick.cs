using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_3;

/// <summary>
/// A lighthouse. A click or a long press turns it on. Drawn away from it, the pointer shows where its first beam is to go; drawn by a beam, where that one is.
/// </summary>
public sealed class RotateOnMouseClick : TurnPiece, IPressHandler, IHoldHandler, IClickHandler
{
    private const int ShortPress = 5;

    public float Radius = 44;
    public List<Rays> Beams = [];

    private Rays? drawn;
    private int turns;

    public RotateOnMouseClick() => (StepDegrees, Seconds, StandsAnywhere) = (3, 0.05f, true);

    public void Pressed(PointerEvent pointer)
    {
        var way = WayTo(pointer);
        turns = 0;
        drawn = IsAtLamp(way) ? Beams[0] : Beams.MinBy(beam => MathF.Abs(Angles.Between(Object.LocalAngle + beam.Degrees, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI)));
    }

    public void Held(PointerEvent pointer)
    {
        var way = WayTo(pointer);
        if (!IsAtLamp(way))
            ((Manager)Board).Aim(this, drawn ?? Beams[0], way);
        else
            RotateObject();
    }

    public void Clicked(PointerEvent pointer)
    {
        if (turns < ShortPress && IsAtLamp(WayTo(pointer)))
            ((Manager)Board).Nudge(this);
    }

    public void RotateObject()
    {
        turns++;
        ((Manager)Board).TurnOn(this);
    }

    private Vector2 WayTo(PointerEvent pointer) => Object.Parent!.WorldToLocal(pointer.World) - Object.LocalPosition;

    private bool IsAtLamp(Vector2 way) => way.Length() <= Radius * 1.5f;
}
