using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What a puzzle, a small game and a riddle hear of their wrappers, and when.</summary>
public sealed class ChallengeTests : IDisposable
{
    private const int Clue = 7;

    private readonly LevelStage stage;
    private PuzzleManager puzzle = null!;
    private PuzzleChallengeScript moves = null!;
    private MiniGameManager game = null!;
    private SolvingManager solving = null!;

    public ChallengeTests() => stage = new(Build);

    private PellGameManager Shell => stage.Hub.MainContainerLevelManager!.GameManager;

    private void Build(LevelStage level)
    {
        var container = level.Managers.Get<MainContainerLevelManager>()!;
        container.PuzzleManagers.Add(puzzle = Furnish<PuzzleManager>(level, level.Managers));
        container.MiniGameManagers.Add(game = Furnish<MiniGameManager>(level, level.Managers));
        foreach (var buttons in new[] { game.SkipButtons, game.ResetButtons })
            buttons.Add(LevelStage.Button(level.Background, buttons == game.SkipButtons ? "skip game" : "reset game", 100 * buttons.Count, -450));
        container.SolvingManagers.Add(solving = Furnish<SolvingManager>(level, LevelStage.Hidden(LevelStage.Empty(level.Background, "riddle"))));
        (puzzle.PuzzleUniqueID, game.MiniGameUniqueID, solving.SolvingUniqueID) = (1, 1, 1);
        (puzzle.HintUniqueID, game.HintUniqueID) = (Clue, Clue);
        level.Managers.Add<BaseHintManager>().HintClueObjects.Add(new() { UniqueID = Clue, IsLast = true, OrderIDs = [Clue] });
        level.Hub.SolvingHintPanelManager = level.Managers.Add<SolvingHintPanelManager>();
        moves = level.Managers.Add<PuzzleChallengeScript>();
        (moves.PuzzleManager, moves.TotalMoves, moves.CurrentMove, moves.TotalTime) = (puzzle, 2, 2, 60);
    }

    /// <summary>Gives a wrapper all buttons and objects that it has fields for, by their names, and notes its events.</summary>
    private static T Furnish<T>(LevelStage level, SceneObject item) where T : Component, new()
    {
        var wrapper = item.Add<T>();
        var row = 400 - 250 * level.Background.Children.Count(child => child.Name == nameof(PuzzleManager.FreeHintButton));
        var column = 0;
        foreach (var field in typeof(T).GetFields())
        {
            if (field.FieldType == typeof(PushButton))
                field.SetValue(wrapper, LevelStage.Button(level.Background, field.Name, -700 + 110 * (column % 14), row - 110 * (column++ / 14)));
            else if (field.FieldType == typeof(SceneObject))
                field.SetValue(wrapper, LevelStage.Hidden(LevelStage.Empty(level.Background, field.Name)));
            else if (field.GetValue(wrapper) is SceneEvent raised)
                raised.Add(() => level.Log.Add(field.Name));
        }
        return wrapper;
    }

    /// <summary>What happens, and which events come.</summary>
    public static TheoryData<string, Action<ChallengeTests>, string> Ways => new()
    {
        {
            "a puzzle that is left", test => test.puzzle.ClosePuzzleButton!.Press(),
            "OnPuzzleReset, OnPuzzleClosed"
        },
        {
            "a puzzle that is solved", test =>
            {
                test.puzzle.OnPlayPuzzleCompletionAnimation.Raise();
                test.stage.Hand.Wait(3.9f);
                test.stage.Log.Add("4 s");
                test.stage.Hand.Wait(0.2f);
            },
            "OnPlayPuzzleCompletionAnimation, 4 s, OnPuzzleCompleted, OnPuzzleReset, OnPuzzleClosed"
        },
        {
            "one that is skipped completes at once", test =>
            {
                test.puzzle.SkipButton!.Press();
                test.puzzle.SkipButton.Press();
                test.puzzle.OnPlayPuzzleCompletionAnimation.Raise();
            },
            "OnPuzzleSkipped, OnPlayPuzzleCompletionAnimation, OnPuzzleCompleted, OnPuzzleReset, OnPuzzleClosed"
        },
        {
            "a puzzle rests under a page of help, and under one of the game", test =>
            {
                test.puzzle.PaidHintButton!.Press();
                test.puzzle.CloseHintButton!.Press();
                test.Shell.OnPuzzleStop!();
                test.Shell.OnPuzzleContinue!();
            },
            "OnPuzzleStop, OnPuzzleHint, OnPuzzleContinue, OnPuzzleStop, OnPuzzleContinue"
        },
        {
            "who has no moves left may begin anew", test =>
            {
                test.moves.OnMoveUsed();
                test.moves.OnMoveUsed();
                test.puzzle.OutOfMovesResetButton!.Press();
                test.stage.Hand.Wait(0.6f);
            },
            "OnPuzzleOutOfMoves, OnPuzzleStop, OnPuzzleReset, OnPuzzleContinue"
        },
        {
            "pages don't stop a small game that is lost", test =>
            {
                test.game.OnMiniGameLost.Raise();
                test.Shell.OnMiniGameStop?.Invoke();
                test.game.ResetButtons[0].Press();
                test.Shell.OnMiniGameStop!();
            },
            "OnMiniGameLost, OnMiniGameLosePanelOpened, OnMiniGameReset, OnMiniGameStop"
        },
        {
            "what was bought for a lost game comes after a second", test =>
            {
                test.game.OnMiniGameLost.Raise();
                test.game.BuyObjectButton!.Press();
                test.Shell.ShowMiniGameBuy();
                test.stage.Hand.Wait(0.9f);
                test.stage.Log.Add("1 s");
                test.stage.Hand.Wait(0.2f);
            },
            "OnMiniGameLost, OnMiniGameLosePanelOpened, 1 s, OnMiniGameBuyObjects"
        },
        {
            "a small game that is won", test => test.game.OnMiniGameCompleted.Raise(),
            "OnMiniGameCompleted, OnMiniGameReset, OnMiniGameClosed"
        },
        {
            "help for a riddle", test =>
            {
                test.solving.ShowSolvingPaidHint();
                test.stage.Hub.SolvingHintPanelManager!.OnClickCloseSolvingButton();
                test.stage.Hub.SolvingHintPanelManager!.OnClickCloseSolvingButton();
            },
            "OnSolvingStop, OnSolvingPaidHint, OnSolvingSideHint, OnSolvingContinue"
        },
        {
            "a riddle is solved", test =>
            {
                test.solving.OnSolvingCompletionAnimation.Raise();
                test.stage.Settle();
            },
            "OnSolvingCompletionAnimation, OnSolvingCompleted"
        },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void EventsComeInTheirOrder(string way, Action<ChallengeTests> act, string expected)
    {
        Open();
        stage.Log.Clear();
        act(this);
        Assert.True(expected == string.Join(", ", stage.Log), $"{way}: {string.Join(", ", stage.Log)}");
        stage.Hand.Wait(2);
        Assert.True(stage.IsFree, $"{way}: the level stays covered");
        Assert.False(puzzle.FullBlockCanvas!.IsShown || game.FullBlockCanvas!.IsShown || solving.FullBlockCanvas!.IsShown);
    }

    /// <summary>The first touch after "Start over" counts as soon as the pieces are home.</summary>
    [Fact]
    public void StartingOverHoldsNobodyUp()
    {
        Open();
        puzzle.PuzzleReset();
        solving.SolvingReset();
        Assert.True(puzzle.FullBlockCanvas!.IsShown && solving.FullBlockCanvas!.IsShown);
        stage.Hand.Wait(0.6f);
        Assert.False(puzzle.FullBlockCanvas!.IsShown || solving.FullBlockCanvas!.IsShown);
    }

    private void Open()
    {
        puzzle.PuzzleOpen();
        game.MiniGameOpen();
        solving.CanShowSolvingCanvas = true;
        solving.Object.Show();
        stage.Hand.Frame();
        Assert.True(puzzle.PuzzleCanvas!.IsShown && game.MiniGameCanvas!.IsShown && solving.SolvingButtonPanel!.IsShown);
    }

    [Fact]
    public void SolvingAnswersTheHintAndALaterVisitCanBeLeft()
    {
        puzzle.PuzzleOpen();
        puzzle.OnPuzzleCompleted.Raise();
        Assert.True(stage.Hub.BaseHintManager!.GetHintClueObject(Clue)!.IsCompleted);
        Assert.False(puzzle.PuzzleCanvas!.IsShown || puzzle.ClosePuzzleButton!.IsInteractable);
        puzzle.PuzzleOpen();
        puzzle.ClosePuzzleButton!.Press();
        Assert.False(puzzle.PuzzleCanvas.IsShown);
    }

    [Theory]
    [InlineData(false, 5)]
    [InlineData(true, 0)]
    public void WhoSolvesAPuzzleInTimeIsPaidOnce(bool isLate, int expected)
    {
        var before = BaseDataManager.Instance!.GetGoldCoinCount();
        puzzle.PuzzleOpen();
        puzzle.ChallengeAcceptButton!.Press();
        stage.Hand.Wait(isLate ? 61 : 59);
        puzzle.OnPlayPuzzleCompletionAnimation.Raise();
        stage.Hand.Wait(5);     // the cheers don't count
        puzzle.OnPuzzleCompleted.Raise();
        stage.Hand.Wait(3);
        Assert.Equal(expected, Shell.PellDataManager!.PellGameData.GoldCoinCount - before);
    }

    public void Dispose() => stage.Dispose();
}
