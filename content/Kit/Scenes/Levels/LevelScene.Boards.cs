using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

// Boards, each with its surroundings.
public abstract partial class LevelScene
{
    /// <summary>A board in a close-up, with its help around it.</summary>
    /// <param name="tips">The page of the first tip; the page of the stronger one follows.</param>
    protected Solving Riddle(int id, Place view, SolvingDesign board, int tips = -1)
    {
        var solving = Solving(id, view);
        Instance(board, solving.Object);
        if (tips != -1)
            solving.Tips(tips, tips + 1);
        board.Join(solving.Manager);
        if (board.Field.Get<BaseNumberSolving>() is { } wheels)
            wheels.KeyLockButtonPress = $"{TextPrefix}_WrongCode";
        board.Field.Get<CodeBoard>()?.Refused.Calls(Hub.ShowAlphaText, $"{TextPrefix}_WrongCode");
        return solving;
    }

    /// <summary>A board that locks something. Wheels wait until their clues were seen, any other board can be tried at once.</summary>
    /// <param name="opened">What the level's script does when it is solved.</param>
    /// <inheritdoc cref="Riddle"/>
    protected Solving Lock(int id, Place view, SolvingDesign board, Action opened, int tips = -1)
    {
        var solving = Riddle(id, view, board, tips);
        solving.Manager.CanShowSolvingCanvas = board is not Keypad;
        solving.Solved.Calls(opened);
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

    /// <summary>A small game over the level.</summary>
    /// <param name="opensFrom">Nothing, if the level's script opens it: then nobody can leave it for another time.</param>
    protected MiniGame MiniGame(int id, Thing? opensFrom, Painting ground, MiniGameDesign game)
    {
        var frame = new MiniGameFrame();
        var root = Instance(frame, Frame.Level);
        root.Name = $"mini-game {id}";
        var manager = frame.Manager;
        manager.MiniGameUniqueID = Only("game", id);
        Hub.MainContainerLevelManager!.MiniGameManagers.Add(manager);
        if (opensFrom is null)
            manager.CloseMiniGameButton!.Object.Hide();
        else
            opensFrom.Clicked.Calls(manager.MiniGameOpen);
        var board = manager.MiniGameGameObject = root.AddHidden("board");
        var picture = Picture(board.Canvas("picture", LevelLayer.Board), ground);
        picture.Add<ClipArea>();        // what runs out of the picture is gone
        Instance(game, picture);
        game.Join(frame, Use(game.Heart));
        return new(this, picture, opensFrom, frame);
    }
}
