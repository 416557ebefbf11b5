using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_1;

/// <summary>A wheel that turns freely, and takes along those that it touches.</summary>
public sealed class InteractCircle : HandWheel
{
    public List<InteractCircle> Touches = [];

    protected override void Turn(float degrees) => TurnWith(degrees, from: null);

    private void TurnWith(float degrees, InteractCircle? from)
    {
        base.Turn(degrees);
        foreach (var other in Touches.Where(other => other != from))
            other.TurnWith(-degrees * Teeth / other.Teeth, this);
    }
}
