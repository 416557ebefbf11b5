using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Bar, clock and buttons fade while the room shows something long: nobody wants them in front of a sunrise.</summary>
public sealed class StepsAside : LevelComponent
{
    private const float Seconds = 0.5f;

    protected override void Frame()
    {
        var group = Object.Require<Group>();
        var step = Clock.Delta / Seconds;
        group.Opacity = Math.Clamp(group.Opacity + (Hub.IsFilmed ? -step : step), 0, 1);
    }
}
