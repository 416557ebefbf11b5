using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The way of help: a button of a wrapper, the level's game manager, the same wrapper; then the shell hears of it.</summary>
public sealed class HelpTests
{
    [Theory]
    [InlineData("skip puzzle 3", "puzzle 3 skipped, worth 10")]
    [InlineData("skip puzzle 4", "puzzle 4 skipped, worth 10")]
    [InlineData("hint for puzzle 3", "puzzle 3 hint, worth 5")]
    [InlineData("skip solving", "solving skipped, worth 5")]
    [InlineData("skip game", "game skipped, worth 10")]
    [InlineData("coins", "store")]
    [InlineData("settings", "settings")]
    public void AButtonIsAnsweredAtOnce(string button, string expected)
    {
        using var level = Open();
        level.Hand.Click(level.Background.Child(button)!);
        Assert.Equal(expected, string.Join(", ", level.Log));
    }

    [Fact]
    public void WhoWantsToBeAskedGetsAHintWithHisYes()
    {
        using var level = Open();
        DataManager.Instance.SetNeedHintConfirmation(true);
        level.Hand.Click(level.Background.Child("hint for puzzle 3")!);
        Assert.Equal(["LEVEL_HINT"], level.Log);
        DataManager.Instance.OnHint!();
        DataManager.Instance.OnHint();
        Assert.Equal(["LEVEL_HINT", "puzzle 3 hint", "worth 5"], level.Log);
    }

    /// <summary>Both puzzles ask for one; the last to ask gets it, once it has paid.</summary>
    [Fact]
    public void AnAdvertAnswersWhenItHasPaid()
    {
        using var level = Open();
        var game = level.Hub.MainContainerLevelManager!.GameManager;
        game.OnClickPuzzleOutOfMovesWatchAds(3);
        game.OnClickPuzzleOutOfMovesWatchAds(4);
        Assert.Equal(["advert 10", "advert 10"], level.Log);

        level.Log.Clear();
        DataManager.Instance.OnPuzzleOutOfMovesWatchAds!();
        Assert.Equal(["puzzle 4 moves"], level.Log);
    }

    [Theory]
    [InlineData("settings", "solving rests, solving goes on")]
    [InlineData("store", "puzzle rests, solving rests, game rests, puzzle goes on, solving goes on, game goes on")]
    [InlineData("question", "puzzle rests, solving rests, game rests, puzzle goes on, solving goes on, game goes on")]
    public void WhatAPageCoversRestsUntilItCloses(string page, string expected)
    {
        using var level = Open();
        var game = level.Hub.MainContainerLevelManager!.GameManager;
        game.OnPuzzleStop += () => level.Log.Add("puzzle rests");
        game.OnSolvingStop += () => level.Log.Add("solving rests");
        game.OnMiniGameStop += () => level.Log.Add("game rests");
        game.OnPuzzleContinue += () => level.Log.Add("puzzle goes on");
        game.OnSolvingContinue += () => level.Log.Add("solving goes on");
        game.OnMiniGameContinue += () => level.Log.Add("game goes on");
        switch (page)
        {
            case "settings":
                game.OpenSettingsPage();
                Assert.True(level.Hub.IsInSettingsPage);
                game.CloseSettingsPage();
                Assert.False(level.Hub.IsInSettingsPage);
                break;
            case "store":
                game.OpenStorePage();
                DataManager.Instance.OnStorePageClosed!();
                break;
            case "question":
                game.OnClickLevelWalkthroughButton();
                DataManager.Instance.OnPopUpPageClosed!();
                break;
        }
        Assert.Equal(expected, string.Join(", ", level.Log.Skip(1)));
    }

    [Fact]
    public void ButtonsShowTheCoinsOfTheShell()
    {
        using var level = Open();
        var counter = level.Hub.MainContainerLevelManager!.HintCountButton.CountText!;
        Assert.Equal(DataManager.Instance.gameData.GoldCoinCount, counter.Value);
        DataManager.Instance.AddGoldCoinCount(7, 0);
        level.Hand.Frame().Frame();
        Assert.Equal(DataManager.Instance.gameData.GoldCoinCount, counter.Value);
    }

    /// <summary>What is set within a level holds everywhere.</summary>
    [Fact]
    public void SettingsOfALevelAreThoseOfTheGame()
    {
        using var level = Open();
        var wallet = level.Hub.MainContainerLevelManager!.GameManager.PellDataManager!;
        wallet.SetMusicAudioVolume(0.25f);
        DataManager.Instance.OnToggleNeedHint!(false);
        Assert.Equal((0.25f, false), (DataManager.Instance.gameData.MusicVolume, DataManager.Instance.gameData.NeedHintConfirmation));
        Assert.Equal((0.25f, false), (wallet.PellGameData.MusicVolume, wallet.PellGameData.NeedHintConfirmation));
    }

    private static LevelStage Open() => new(stage =>
    {
        stage.Managers.Add<ShellPages>().Log = stage.Log;
        var level = stage.Managers.Require<MainContainerLevelManager>();
        level.SettingsButton = LevelStage.Button(stage.Background, "settings", 0, 0);
        level.HintCountButton.CountText = LevelStage.Empty(stage.Background, "coin count").Add<Counter>();
        level.PuzzleManagers.AddRange([Puzzle(stage, 3), Puzzle(stage, 4)]);

        var solving = stage.Managers.Add<SolvingManager>();
        (solving.SolvingUniqueID, solving.SkipButton) = (3, LevelStage.Button(stage.Background, "skip solving", 300, 0));
        solving.OnSolvingSkipped.Add(() => stage.Log.Add("solving skipped"));
        level.SolvingManagers.Add(solving);

        var game = stage.Managers.Add<MiniGameManager>();
        (game.MiniGameUniqueID, game.CoinButton) = (3, LevelStage.Button(stage.Background, "coins", 0, 300));
        game.SkipButtons.Add(LevelStage.Button(stage.Background, "skip game", 300, 300));
        game.OnMiniGameSkipped.Add(() => stage.Log.Add("game skipped"));
        level.MiniGameManagers.Add(game);
    });

    private static PuzzleManager Puzzle(LevelStage stage, int id)
    {
        var puzzle = stage.Managers.Add<PuzzleManager>();
        puzzle.PuzzleUniqueID = id;
        puzzle.SkipButton = LevelStage.Button(stage.Background, $"skip puzzle {id}", -300, id * 100);
        puzzle.PaidHintButton = LevelStage.Button(stage.Background, $"hint for puzzle {id}", -500, id * 100);
        puzzle.OnPuzzleSkipped.Add(() => stage.Log.Add($"puzzle {id} skipped"));
        puzzle.OnPuzzleHint.Add(() => stage.Log.Add($"puzzle {id} hint"));
        puzzle.OnPuzzleOutOfMovesWatchAd.Add(() => stage.Log.Add($"puzzle {id} moves"));
        return puzzle;
    }
}
