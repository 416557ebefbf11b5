using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_5;

/// <summary>A drum with signs.</summary>
public sealed class Draggable : StepPiece
{
    public void upButton() => Up();
    public void downButton() => Down();
}
