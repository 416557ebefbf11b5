using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_11_Puzzle_11;

/// <summary>A wheel whose pawl holds it every 17 degrees.</summary>
public sealed class Rotater_P1 : HandWheel
{
    private const float Notch = 17, SnapSeconds = 0.1f;

    protected override void LetGo()
    {
        var held = Angles.Wrap(MathF.Round(Angles.Wrap(Object.LocalAngle) / Notch) * Notch);
        Object.TurnBy(Angles.Between(Object.LocalAngle, held), SnapSeconds);
    }
}
