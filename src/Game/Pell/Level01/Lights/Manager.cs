using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_3;

/// <summary>The steel case: it opens when all lamps burn.</summary>
public sealed class Manager : CycleCells
{
    public Manager() => Marker = "BG3PuzzleHasCompleted";

    public void Reset() => ResetBoard();
    public void GameStop() => IsStopped = true;
    public void GameResume() => IsStopped = false;
}
