using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys;
using BrindleCove.Playthrough;
using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

/// <summary>With the mouse from the menu to the cupboard, through the first level of a toy, to its stars and to what they are good for.</summary>
public sealed class CupboardWalkTests
{
    private const string Toy = "EarnedCoins/P1", ToyWithSolutions = "EarnedCoins/P2";
    private const int StarsOfFirstLevel = 20, SecondLevel = 2;

    /// <summary>From the click until a toy that is there already can be touched.</summary>
    private const float OpenSeconds = 1;

    private static readonly HostOptions pages = PlannedScenes.Open(UtilityData.newMainMenuSceneName, Toy, ToyWithSolutions,
        PiggyBank.Scene, DailyGiftPage.Scene, StorePage.Scene, ConverterPage.Scene, MinigameLevelSelectionPage.Scene);

    private readonly MemoryDisk disk = new();

    /// <param name="clicks">After so many the game dies, and a new one begins at the menu.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    [InlineData(8)]
    public void TheStarsAreWonOnceWhereverTheGameDies(int clicks)
    {
        using (var game = Start())
            Assert.Equal(clicks, Play(game, clicks));

        using var next = Start();
        var music = Music;
        Play(next, most: 100);
        Assert.NotEqual(music, Music);
        Assert.Equal(StarsOfFirstLevel, next.Data.gameData.TotalStarCount);

        next.Hand.Tap(Key.Escape).Wait(2);
        Assert.Equal((MainMenuUpdated.Scene, false, music), (next.Host.Scenes.Active!.Name, next.Host.Scenes.Active.IsResting, Music));
    }

    /// <summary>The game dies with each click that pays. Whatever is had once is tried twice.</summary>
    [Fact]
    public void WhatWasEarnedBuysHelpInAToy()
    {
        Do(game => Play(game, most: 100));
        Twice(game => Visit<PiggyBank>(game).Click(Find<PiggyBank>(game).Steps[0].CollectButton!.Object));
        Twice(game => Visit<DailyGiftPage>(game).Click(Find<DailyGiftPage>(game).Tracks[(int)GiftKind.Key].FreeClaimButton!.Object));
        Do(game =>
        {
            Visit<StorePage>(game);
            Visit<ConverterPage>(game);
            var keyIntoGold = Find<ConverterPage>(game).Deals.First(deal => deal.Deal == Prices.KeysIntoGold[0]).Object;
            game.Hand.Click(keyIntoGold).Wait(0.5f).Click(keyIntoGold);
        });
        Twice(game =>
        {
            Visit<MainMenuUpdated>(game);
            var cupboard = Find<EarnedCoinsMainMenu>(game);
            game.Hand.Click(cupboard.MiniGameButtons.First(place => place.Game.State == 2).Button!.Object).Wait(1);
            game.Hand.Click(cupboard.MiniGameContinueButton!.Object).Wait(OpenSeconds).Click(Find<ToyFrame>(game).SolutionButton!.Object).Wait(0.5f);
            if (Find<EarnedCoinStore>(game) is { Object.IsShown: true } help)
                game.Hand.Click(help.Ways!.Coins!.Object);
            Assert.True(Find<ToyFrame>(game).Solution!.Object.IsShown);
        });
        Do(game => Assert.Equal("20 stars, 11 hints, 1 keys, 0 coins",
            $"{game.Data.gameData.TotalStarCount} stars, {game.Data.gameData.HintCount} hints, {game.Data.gameData.KeyCount} keys, {game.Data.gameData.GoldCoinCount} coins"));

        void Twice(Action<ShellGame> deed)
        {
            Do(deed);
            Do(deed);
        }

        void Do(Action<ShellGame> deed)
        {
            using var game = Start();
            deed(game);
        }
    }

    [Fact]
    public void TheCupboardOpensAtTheToyThatWasChosenLast()
    {
        string[] toys = [.. EarnCoinGame.All.Where(toy => toy.Stars != "").Select(toy => UtilityClass.GetTheAddressableKeyForMiniGame(toy.State))];
        using (var game = Start(toys))
        {
            Visit<MainMenuUpdated>(game);
            var cupboard = Find<EarnedCoinsMainMenu>(game);
            cupboard.MiniGameClicked(cupboard.MiniGameButtons.First(place => place.Game.State == 8));
            game.Hand.Wait(1);
        }
        using var next = Start(toys);
        Visit<MainMenuUpdated>(next);
        Assert.Equal("Mini_8_Name", Find<EarnedCoinsMainMenu>(next).TitleText!.LocalizationKey);
    }

    [Fact]
    public void AToyIsFetchedAheadAndRemoved()
    {
        using var game = Start();
        Visit<MainMenuUpdated>(game);
        var cupboard = Find<EarnedCoinsMainMenu>(game);
        game.Hand.Click(cupboard.MiniGameButtons[0].Button!.Object).Wait(0.5f);
        foreach (var (button, isHere) in new[] { (cupboard.Download!.DownloadBtn!, true), (cupboard.Download.DeleteBtn!, false), (cupboard.Download.DownloadBtn!, true) })
        {
            game.Hand.Click(button.Object).Wait(0.5f).Click(Find<Question>(game).Go!.Object).Wait(0.5f);
            Assert.Equal((isHere, isHere), (game.Data.HasMiniGame(1), cupboard.Download.DeleteBtn!.Object.IsShown));
        }
    }

    [Fact]
    public void TheTimesOfAToyLieInTheCupboard()
    {
        const string quilt = "EarnedCoins/P10";
        using var game = Start(quilt);
        foreach (var (level, seconds, stars) in new[] { (20, 340, 2), (19, 500, 2), (19, 83, 3), (19, 610, 1) })
            game.Data.gameData.miniGames.Add(new() { LevelNumber = level, Timing = seconds, star = stars, score = 5000, minigameName = MiniGameType.MiniGameName.FixHex });
        Visit<MainMenuUpdated>(game);
        var cupboard = Find<EarnedCoinsMainMenu>(game);
        game.Hand.Click(cupboard.MiniGameButtons[0].Button!.Object).Wait(0.5f);
        Assert.False(cupboard.RecordsButton!.Object.IsShown);
        game.Hand.Click(cupboard.MiniGameButtons.First(place => place.Game.State == 10).Button!.Object).Wait(0.5f).Click(cupboard.RecordsButton.Object).Wait(0.5f);

        var page = Find<MinigameLevelSelectionPage>(game);
        Assert.Equal(("19 1:23 3", "20 5:40 2", "21  0", "10000"), (Line(0), Line(1), Line(2), page.ScoreText!.Text));
        game.Hand.Click(page.BackButton!.Object);
        Assert.Equal(("1  0", false), (Line(0), page.BackButton.IsInteractable));

        string Line(int place) => $"{page.miniGameLevels[place].Number!.Text} {page.Times[place].Text} {page.miniGameLevels[place].Stars!.Won}";
    }

    private static Hand Visit<T>(ShellGame game) where T : Component, IPage => game.Hand.Click(game.Host.DoorTo<T>()).Wait(1);

    private static T Find<T>(ShellGame game) where T : class => game.Host.Scenes.Find<T>()!;

    private static string? Music => BaseAudioManager.Instance!.Music!.Clip?.Name;

    /// <summary>Clicks on whatever leads on, until the second level lies on the table.</summary>
    internal static int Play(ShellGame game, int most)
    {
        var clicks = 0;
        for (; clicks < most && Next(game.Host) is { } item; clicks++)
        {
            game.Hand.Click(item);
            if (clicks < most - 1)
                game.Hand.Wait(2);
        }
        return clicks;
    }

    private static SceneObject? Next(GameHost host)
    {
        if (host.Scenes.Find<EarnCoinManager>() is { } shell)
        {
            if (shell.winPanel!.Object.IsShown)
                return shell.collect!.Object;
            if (host.Scenes.Find<EarnedCoinsPuzzleManager>()!.GetCurrentEarnedCoinsPuzzleState() == SecondLevel)
                return null;
            var cards = host.Scenes.Active!.Roots.SelectMany(root => root.AllBelow<PairCard>()).ToList();
            return cards.Where(card => !card.isOpened).OrderBy(card => card.id).First().Object;
        }
        if (host.Scenes.Find<EarnedCoinsMainMenu>() is not { } cupboard)
            return host.DoorTo<MainMenuUpdated>();
        return (cupboard.Banner!.IsShown ? cupboard.MiniGameContinueButton : cupboard.MiniGameButtons[0].Button)!.Object;
    }

    private ShellGame Start(params string[] toys)
    {
        var game = new ShellGame(disk, content: pages,
            prepare: _ => (OutsideServices.Current.Web, OutsideServices.Current.Network) = (new ContentServers().Offer([Toy, ToyWithSolutions, .. toys.Except([Toy, ToyWithSolutions])]), new Cable()));
        var sound = game.Data.Object.Add<BaseAudioManager>();
        (sound.Music, sound.Air, sound.AudioSource) = (Source(), Source(), Source());
        game.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        game.Hand.Wait(2);
        return game;

        AudioSource Source() => game.Data.Object.AddChild("source").Add<AudioSource>();
    }
}
