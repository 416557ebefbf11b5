using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1.Puzzle_2;

/// <summary>The harbour painting in tiles: a tile beside the gap slides into it.</summary>
public sealed class GridP2 : NodeMover
{
    public GridP2() => (Marker, Delay, SkipDelay) = ("Bg1PuzzleHasCompleted", 1, 1);

    public void ResetChildPositions() => ResetBoard();
    public void Skip1() => Skip();
    public void ButtonFalse() => IsStopped = true;
    public void ButtonTrue() => IsStopped = false;
}
