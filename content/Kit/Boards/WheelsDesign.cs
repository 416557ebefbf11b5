using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>A lock by the rules of all number locks, whatever its wheels look like.</summary>
public abstract class WheelsDesign : SolvingDesign
{
    public BaseNumberSolving Board { get; protected set; } = null!;

    /// <summary>Its wrapper only brings the help.</summary>
    public override void Join(SolvingManager wrapper)
    {
        Board.SideSolvingManager = wrapper;
        wrapper.OnSolvingReset.Calls(Board.StartOver);
        wrapper.OnSolvingSideHint.Calls(Board.ShowSideHintClue);
        wrapper.OnSolvingSkipped.Calls(Board.AutoSolveSolving);
    }
}
