using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Solving_5;

/// <summary>The brass box: each drum must show its sign in the window.</summary>
public sealed class Manager : UnitStepMover
{
    public Manager() => Marker = "BG3InnerSolvingHasCompleted";

    /// <summary>Solved, now or before the level was left.</summary>
    [BrindleCove.Engine.Runtime] public bool isWin { get => IsWon; set => IsWon = value; }

    public void canClick(bool value) => IsStopped = !value;
    public void SkipFunction() => Skip();
    public void ResetFunction() => ResetBoard();
}
