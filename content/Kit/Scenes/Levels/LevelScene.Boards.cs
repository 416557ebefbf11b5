using Pell_Common;

namespace BrindleCove.Content.Kit;

// Boards, each with its surroundings.
public abstract partial class LevelScene
{
    /// <summary>A board in a close-up, with its help around it.</summary>
    /// <param name="tips">The page of the first tip; the page of the stronger one follows.</param>
    protected Solving Riddle(int id, Place view, SolvingDesign board, int tips = -1)
    {
        var solving = Solving(id, view);
        if (tips != -1)
            solving.Tips(tips, tips + 1);
        Instance(board, solving.Object);
        board.Join(solving.Manager);
        if (board.Field.Get<BaseNumberSolving>() is { } wheels)
            SayWhatIsMissing(wheels);
        return solving;
    }

    /// <summary>A board over the level.</summary>
    protected Puzzle Puzzle(int id, Thing opensFrom, Painting ground, PuzzleDesign board)
    {
        var puzzle = Puzzle(id, opensFrom, ground);
        Instance(board, puzzle.Object);
        board.Join(puzzle.Manager);
        return puzzle;
    }

    private void SayWhatIsMissing(BaseNumberSolving wheels) =>
        (wheels.KeyClueNotViewed, wheels.KeyLockButtonPress) = ($"{TextPrefix}_NoCode", $"{TextPrefix}_WrongCode");
}
