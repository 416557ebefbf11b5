/*
 * Checks what the shell around an earn-coin toy does once a level is won, lost or helped along:
 * coins, achievements, hints, limits, and what is left after a sudden end. Open starts a game on
 * the test's disk, sets the number of the toy and loads a scene made up by Cupboard, which holds
 * little more than an EarnedCoinsPuzzleManager. The tests report wins through that manager and
 * read the results from the EarnCoinManager and the saved data. Opening a second game in the same
 * test continues from what the first left on the disk.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The shell over an earn-coin game that is won by a call.</summary>
public sealed class EarnCoinManagerTests
{
    private const string Toy = "EarnedCoins/P1";

    private static readonly HostOptions pages = PlannedScenes.Open(EarnedCoinsPuzzleManager.Template);

    /// <summary>
    /// Lives as long as one test case, so games opened one after the other share their saves, while
    /// cases don't.
    /// </summary>
    private readonly MemoryDisk disk = new();

    /// <summary>
    /// Each row holds the toy's number, the coins, and then the levels that pay them, counted from
    /// 0. In toy 1, levels 0, 1, 2 and 11 pay 5 coins, while 3 and 13 pay 10.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 0, 1, 2, 11)]
    [InlineData(1, 10, 3, 13)]
    [InlineData(1, 20, 10)]
    [InlineData(2, 3, 0, 23)]
    [InlineData(2, 25, 24, 29, 30)]
    [InlineData(3, 25, 19, 99)]
    [InlineData(4, 15, 6)]
    [InlineData(5, 25, 10, 20)]
    public void ALevelPaysByTheTableOfItsGame(int state, int coins, params int[] levels)
    {
        using var game = Open(state);
        foreach (var level in levels)
        {
            // The payment goes by the level saved last, so it has to be saved before the effect is
            // shown.
            Toys(game).SaveCurrentEarnedCoinsPuzzleState(level);
            Toys(game).ShowCoinCollectEffect(0f);
            Assert.Equal(coins, Shell(game).collectValue);
        }
    }

    [Fact]
    public void OnceTheLastLevelWasWonTheFirstOnesPayLess()
    {
        using var game = Open(2);
        // By the table above, level 0 of this toy pays 3 coins. After level 29 it pays only 2.
        Toys(game).SaveCurrentEarnedCoinsPuzzleState(29);
        Toys(game).ShowCoinCollectEffect(0f);
        Toys(game).SaveCurrentEarnedCoinsPuzzleState(0);
        Toys(game).ShowCoinCollectEffect(0f);
        Assert.Equal(2, Shell(game).collectValue);
    }

    /// <summary>Also in toys that keep no list of their levels.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(11)]
    public void EachWonLevelCountsOnce(int state)
    {
        using var game = Open(state);
        // Level 4 is won twice but counts once, which together with level 5 makes two.
        foreach (var level in new[] { 4, 4, 5 })
        {
            Toys(game).SaveCurrentEarnedCoinsPuzzleState(level);
            Toys(game).ShowCoinCollectEffect(2, 0f);
        }
        Assert.Equal(2, AchievementManager.Reached(AchievementTable.All.First(award => award.Kind is AchievementKind.ToyLevels)));
    }

    /// <summary>Counted in frames from the win; after 70 of them the tray is up, and the player takes what lies on it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(50)]
    [InlineData(71)]
    [InlineData(73)]
    [InlineData(100)]
    public void WhoeverIsKilledIsPaidOnceAndGoesOn(int frames)
    {
        // The block ends the first game before the next one opens on the same disk.
        using (var game = Open(1))
        {
            Toys(game).ShowCoinCollectEffect(15, 0);
            // Splits the frames around the press: 73 becomes 70 steps, the press and 3 more steps,
            // while 50 becomes 50 steps without a press.
            game.Step(Math.Min(frames, 70));
            if (frames > 70)
                Shell(game).collect!.Press();
            game.Step(Math.Max(frames - 70, 0));
        }
        using var next = Open(1);
        next.Hand.Wait(1.5f);
        // Depending on when the first game ended, the win may still be waiting to be collected.
        // Either way the result has to be the same: 60 stars, level 1 and a closed panel. A second
        // payment would raise the stars, and a second step onwards would give level 2.
        if (Shell(next).winPanel!.Object.IsShown)
            next.Hand.Click(Shell(next).collect!.Object).Wait(1);
        Assert.Equal((60, 1, false), (next.Data.gameData.TotalStarCount, Toys(next).GetCurrentEarnedCoinsPuzzleState(), Shell(next).winPanel!.Object.IsShown));
    }

    [Fact]
    public void HelpIsPaidWithWhatWasSavedForItOrWithCoins()
    {
        using var game = Open(11);
        var (ways, purse, hints) = (Shell(game).EarnedCoins10Objs!.Ways!, game.Data.gameData, 0);
        Toys(game).GiveHintsWatchAds.Add(() => hints++);
        (purse.HintCount, purse.GoldCoinCount) = (2, 5);

        Pay(ways.Saved!);
        Assert.Equal((1, 1, 5), (hints, purse.HintCount, purse.GoldCoinCount));
        Pay(ways.Coins!);
        Assert.Equal((2, 1, 0), (hints, purse.HintCount, purse.GoldCoinCount));
        // Checked before the third payment, so that it is this one that brings up the store.
        Assert.False(game.Host.Scenes.IsLoaded(StorePage.Scene));
        Pay(ways.Coins!);       // there is no more: the store shows where to get some
        Assert.Equal((2, 1, 0), (hints, purse.HintCount, purse.GoldCoinCount));
        Assert.True(game.Host.Scenes.IsLoaded(StorePage.Scene));

        // Opens the panel anew and clicks the price twice, yet the checks above expect a single
        // hint and a single price for each call.
        void Pay(HelpPrice price)
        {
            Toys(game).OpenStorePanel(11);
            game.Hand.Wait(0.4f).Click(price.Object).Click(price.Object).Wait(0.6f);
        }
    }

    /// <summary>A lost try takes a life, and time passes; who has nothing left goes home. As the game is installed, none of it happens.</summary>
    [Theory]
    [InlineData("", "", "2 lives, 3 s", false)]
    [InlineData("3", "", "1 lives, 3 s", false)]
    [InlineData("3 3", "", "0 lives, 3 s", true)]
    [InlineData("", "3", "2 lives, 0 s", true)]
    [InlineData("", "4", "2 lives, 3 s", false)]
    public void SomeInstallationsHaveToysWithLimits(string lost, string timed, string left, bool isOver)
    {
        using var game = Open(3);
        (game.Data.gameData.lifeLeftBallShooterGame.lifeleft, game.Data.gameData.easyMemoryGameTimeData.timeDuration) = (2, 3);
        (Deployment.Current.LifeToys, Deployment.Current.TimedToys) = (lost == "" ? [] : [3], timed == "" ? [] : [int.Parse(timed)]);
        // Without lost tries the loop still runs once, which shows that a reset costs no life
        // where toy 3 has no such limit. "3 3" resets twice and takes the lives from 2 to 0.
        foreach (var _ in lost == "" ? [""] : lost.Split(' '))
            Shell(game).PuzzleReset();
        // Longer than the 3 seconds on the clock, so a running one reaches 0. In the last case
        // only toy 4 is timed, and the clock of toy 3 stands still.
        game.Hand.Wait(4);

        var (lives, time) = (game.Data.gameData.lifeLeftBallShooterGame.lifeleft, game.Data.gameData.easyMemoryGameTimeData.timeDuration);
        Assert.Equal((left, isOver, isOver), ($"{lives} lives, {time:0} s", PopUpPage.isPopuP, game.Data.LimitOf(3) is not null));
    }

    private static EarnedCoinsPuzzleManager Toys(ShellGame game) => game.Host.Scenes.Find<EarnedCoinsPuzzleManager>()!;
    private static EarnCoinManager Shell(ShellGame game) => game.Host.Scenes.Find<EarnCoinManager>()!;

    private ShellGame Open(int state)
    {
        // The with expression makes a copy, so the options shared by all tests keep their own
        // scenes.
        var game = new ShellGame(disk, content: pages with { Scenes = new Cupboard() });
        UtilityData.dailyPuzzleState = state;
        game.Host.Scenes.Load(Toy);
        game.Step(3);
        return game;
    }

    /// <summary>A game whose levels follow each other.</summary>
    private sealed class Cupboard : ISceneSource
    {
        private readonly CodeScenes toys = new CodeScenes().Add(Toy, Build);

        /// <summary>
        /// The toy comes from here and everything else from the planned pages, so the shell around
        /// it is the real one.
        /// </summary>
        public ISceneData? Read(string name) => toys.Read(name) ?? pages.Scenes.Read(name);

        public TextTable? ReadTexts(string name) => pages.Scenes.ReadTexts(name);

        private static SceneObject[] Build()
        {
            var toy = new SceneObject("toy");
            toy.Add<Camera>();
            var bridge = toy.Add<EarnedCoinsPuzzleManager>();
            bridge.CurrentPuzzleName = "EasyMemoryGame";
            // Does what a toy does when the player goes on: it moves to the next level. Without it
            // the state would stay at 0 after a win was collected.
            bridge.OnPuzzleContinue.Add(() => bridge.SaveCurrentEarnedCoinsPuzzleState(bridge.GetCurrentEarnedCoinsPuzzleState() + 1));
            return [toy];
        }
    }
}
