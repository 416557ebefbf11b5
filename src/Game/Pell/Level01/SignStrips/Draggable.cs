using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_5;

/// <summary>A drum with signs.</summary>
public sealed class Draggable : StepPiece
{
    /// <summary>Shines once the right sign stands in the window.</summary>
    public Drawable? Glow;

    public void upButton() => Up();
    public void downButton() => Down();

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
