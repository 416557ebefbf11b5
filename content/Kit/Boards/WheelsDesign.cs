using BrindleCove.Content.Kit.Sound;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>A lock by the rules of all number locks, whatever its wheels look like.</summary>
public abstract class WheelsDesign : SolvingDesign
{
    public BaseNumberSolving Board { get; private set; } = null!;

    /// <summary>Puts the lock on the field; its wheels and what is pressed to try them follow.</summary>
    /// <param name="marker">Remembers that it is solved.</param>
    /// <param name="knows">Whether the player knows it from the start, for each of its clues.</param>
    protected void Lay(string marker, int hint, SoundRecipe turns, SoundRecipe opens, params bool[] knows)
    {
        Board = Field.Add<BaseNumberSolving>();
        (Board.SaveCompleteString, Board.HintUniqueID, Board.NumberOfClues) = (marker, hint, [.. knows]);
        Board.AudioManager = Audio(turns, opens);
    }

    /// <summary>Its wrapper only brings the help.</summary>
    public override void Join(SolvingManager wrapper)
    {
        Board.SideSolvingManager = wrapper;
        wrapper.OnSolvingReset.Calls(Board.StartOver);
        wrapper.OnSolvingSideHint.Calls(Board.ShowSideHintClue);
        wrapper.OnSolvingSkipped.Calls(Board.AutoSolveSolving);
    }
}
