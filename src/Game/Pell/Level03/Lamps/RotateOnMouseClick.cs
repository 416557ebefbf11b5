using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_3;

/// <summary>A lighthouse. Held it turns on; drawn away from it, the pointer shows where its first beam is to go.</summary>
public sealed class RotateOnMouseClick : TurnPiece, IHoldHandler
{
    public float Radius = 44;
    public List<Rays> Beams = [];

    public RotateOnMouseClick() => (StepDegrees, Seconds, StandsAnywhere) = (3, 0.05f, true);

    public void Held(PointerEvent pointer)
    {
        var way = Object.Parent!.WorldToLocal(pointer.World) - Object.LocalPosition;
        if (way.Length() > Radius * 1.5f)
            ((Manager)Board).Aim(this, way);
        else
            RotateObject();
    }

    public void RotateObject() => ((Manager)Board).TurnOn(this);
}
