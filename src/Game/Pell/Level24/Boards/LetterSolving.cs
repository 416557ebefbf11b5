using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_24;

/// <summary>A code of letters, on keys of its own or on those of the keyboard. They are dead until the player has looked at the stars.</summary>
public sealed class LetterSolving : CodeBoard
{
    protected override Key FirstKey => Key.A;

    protected override void Frame()
    {
        if (Object.GetAbove<SolvingManager>() is { CanShowSolvingCanvas: true })
            base.Frame();
    }
}
