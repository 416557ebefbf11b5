using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_8;

/// <summary>Turns by a quarter and back again.</summary>
public sealed class CaseGear : TurnPiece, IClickHandler
{
    /// <summary>From its middle to the end of its arm, as it stands at first.</summary>
    public Vector2 Arm;

    public CaseGear() => (StepDegrees, StandsAnywhere) = (90, true);

    internal Vector2 Tip => Object.LocalPosition + Vector2.Transform(Arm, Matrix3x2.CreateRotation(Object.LocalAngle * MathF.PI / 180));

    public void Clicked(PointerEvent pointer) => Object.GetAbove<GearCase>()!.TurnGear();
}
