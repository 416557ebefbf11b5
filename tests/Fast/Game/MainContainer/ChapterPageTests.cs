/*
 * Drives the menu, the chapter hub, the level path and the questions between them with mouse and
 * keys, up to the loading page of a level. The constructor starts a game on the menu; Open goes
 * straight to a page, Click presses a button and lets the page settle, and Shown finds whatever is
 * now on the screen. All games of one test share one disk, so a test that starts a second game
 * sees what the first had saved. Many tests write progress into the game's data before they open a
 * page, because the page is to show it.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>From the menu over chapters and levels to the door of a level, with the mouse.</summary>
public sealed class ChapterPageTests : IDisposable
{
    private static readonly HostOptions content = PlannedScenes.Open(UtilityData.newMainMenuSceneName, UtilityData.popSceneName);

    /// <summary>
    /// Handed to each game that a test starts: the way by which progress gets from one to the next.
    /// </summary>
    private readonly MemoryDisk disk = new();
    /// <summary>
    /// Tests that start anew replace it without disposing of the game before, which thus gets no
    /// orderly end, as when it is killed.
    /// </summary>
    private ShellGame game;

    public ChapterPageTests() => game = Start();

    [Fact]
    public void APlayerPicksAChapterAndALevel()
    {
        game.Hand.Click(game.Host.DoorTo<MainMenuUpdated>()).Wait(0.5f);
        Assert.Equal("The Lock Without a Key", Hub.CurrentChapterText!.TextUI!.Text);

        Click(Card(EnumLevelCategory.Pell12));
        Assert.Equal("The Owl at Number Six", Hub.StoryTelling!.TitleText!.TextUI!.Text);
        Click(Hub.StoryTelling.ST_PlayBtn!);
        Assert.Equal("The Owl at Number Six", Shown<LevelSelectionManager>().TitleText!.TextUI!.Text);
        // This chapter has ten levels, and only as many buttons may show.
        Assert.Equal(10, Path.LevelSelctionButtons.Count(button => button.Object.IsShown));

        // Back from the levels the hub must be bare again, without the story that led there.
        game.Hand.Click(Shown<LevelSelectionManager>().Object.Child($"button {Signs.Back}")!).Wait(0.5f);
        Assert.False(Hub.StoryTelling!.Object.IsShown);
        Click(Hub.Continue!);
        Click(Path.LevelSelctionButtons[2].Stop!.Button!);
        // Index 2 is the third level, so 253 means that the chapter begins at 251.
        Assert.Equal((253, 1), (game.Data.gameData.CurrentLevel, game.Data.gameData.isPlayerInLevel));
        Assert.Equal(253, Shown<LoadingPage>().LevelNumber);
    }

    [Fact]
    public void TheKeysLeadThereToo()
    {
        game.Hand.Tap(Key.Down).Tap(Key.Down).Tap(Key.Enter).Wait(0.5f);            // past "Play" to "Chapters"
        Assert.True(Hub.Object.IsShown);
        // Tab goes on until the chapter's card has the focus. The limit keeps a card that can't be
        // reached from hanging the test; the title below would then be wrong.
        for (var press = 0; press < 60 && game.Host.Focus.Control != Card(EnumLevelCategory.Pell19); press++)
            game.Hand.Tap(Key.Tab);
        game.Hand.Tap(Key.Enter).Wait(0.5f);
        Assert.Equal("A Map for Two", Hub.StoryTelling!.TitleText!.TextUI!.Text);
        // The first Enter plays from the story and leads to the levels, the second begins the
        // level that has the focus there.
        game.Hand.Tap(Key.Enter).Wait(0.5f).Tap(Key.Enter).Wait(0.5f);
        // The table counts from 0, so index 18 is the nineteenth chapter.
        Assert.Equal(ChapterTable.All[18].First, Shown<LoadingPage>().LevelNumber);
    }

    [Fact]
    public void ACounterComesWithTheFirstCoinAndSaysWhatItIsFor()
    {
        const string Use = "Gold grants neighbours' wishes, and buys a hint in the toy cupboard.";
        Assert.False(Shown<Wallet>().Coins!.Object.IsShown);
        game.Data.AddGoldCoinCount(5, 0);
        game.Hand.Wait(1);
        Assert.Equal(Use, Shown<Bubble>().Text!.Text);
        // The gold is gone again, but the counter stays and still explains itself when pointed at.
        game.Data.RemoveGoldCoinCount(5, 0);
        game.Hand.PointAt(Shown<Wallet>().Coins!.Object).Wait(0.5f);
        Assert.Equal(Use, Shown<Bubble>().Text!.Text);
        game.Hand.PointAt(Menu.playBtn!.Object).Wait(0.5f);
        Assert.Null(game.Host.Scenes.Find<Bubble>());
    }

    /// <summary>
    /// Why a level may not open: its state is locked, its chapter isn't out yet, or the content
    /// servers don't have it.
    /// </summary>
    public enum Door { Open, Locked, Unreleased, NotOffered }

    /// <summary>
    /// Opening a locked level costs 10 gold. With 10 it loads and none is left; with 9 the player
    /// is told so and keeps them.
    /// </summary>
    [Theory]
    [InlineData(Door.Open, 0, "loading")]
    [InlineData(Door.Unreleased, 0, "Coming soon")]
    [InlineData(Door.NotOffered, 0, "Coming soon")]
    [InlineData(Door.Locked, 10, "loading")]
    [InlineData(Door.Locked, 9, "Not enough")]
    public void ALevelOpensOrSaysWhyNot(Door door, int coins, string expected)
    {
        // The servers now have only the second level, while the test clicks the third.
        if (door is Door.NotOffered)
            game = Start("Pell1/Level02");
        var chapter = ChapterTable.All[door is Door.Unreleased ? (int)EnumLevelCategory.Pell33 : 0];
        game.Data.gameData.CurrentLevelCategory = chapter.Category;
        game.Data.gameData.GoldCoinCount = coins;
        // States count from 0: index 2 is level 3, the one clicked below.
        if (door is Door.Locked)
            game.Data.levelData.Find(chapter.Category)!.LevelState[2] = UtilityData.LOCK_STATE;
        Open<LevelSelectionManager>();

        Click(Path.LevelSelctionButtons[2].Stop!.Button!);
        if (door is Door.Locked)
        {
            Assert.Equal("Level 3 is locked", Shown<Question>().Panel!.Title!.Text);
            // Agreeing either pays and loads the level or brings up the next question, whose title
            // is read below.
            Click(Shown<Question>().Go!);
        }
        var isLoading = game.Host.Scenes.Find<LoadingPage>() is not null;
        Assert.Equal(expected, isLoading ? "loading" : Shown<Question>().Panel!.Title!.Text);
        // A level that didn't open must not become the current one, which stays 1.
        Assert.Equal(isLoading ? chapter.First + 2 : 1, game.Data.gameData.CurrentLevel);
        Assert.Equal(expected == "loading" ? 0 : coins, game.Data.gameData.GoldCoinCount);
    }

    /// <summary>
    /// The next level is the first that isn't done, whatever was played last: with 11 done and
    /// level 2 current it is 12. Once all 25 are done, the level with the fewest stars is offered.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1)]           // a new player
    [InlineData(11, 12, 12)]
    [InlineData(11, 2, 12)]         // has just played the first level once more
    [InlineData(25, 26, 4)]         // done: the next number belongs to another chapter, and the fourth level has won the fewest stars
    public void ThePlayerGoesOnWhereHeLeftOff(int done, int current, int next)
    {
        var progress = game.Data.levelData.Find(EnumLevelCategory.Pell1)!;
        Array.Fill(progress.LevelCompleted, UtilityData.COMPLETED_STATE, 0, done);
        Array.Fill(progress.LevelStars, 2, 0, done);
        // Level 4 gets one star where the others that are done have two. This decides only the
        // last case, where no level is left undone.
        progress.LevelStars[3] = 1;
        progress.CurrentLevel = current;
        Open<MainMenuUpdated>();
        Assert.Equal($"{done}/25", Hub.progressText!.Text);
        Assert.Equal($"Play level {next}", Hub.LevelsText!.Text);

        Click(Hub.LevelsButton!);
        Assert.Equal(next, Shown<LoadingPage>().LevelNumber);
    }

    /// <summary>Also when the path was scrolled far from its beginning.</summary>
    [Fact]
    public void TheGridShowsEveryLevel()
    {
        var progress = game.Data.levelData.Find(EnumLevelCategory.Pell1)!;
        Array.Fill(progress.LevelState, UtilityData.COMPLETED_STATE, 0, 20);
        Array.Fill(progress.LevelCompleted, UtilityData.COMPLETED_STATE, 0, 20);
        // Level 21 is current, so the path opens far from level 1. The question about level 1
        // proves that the click in the grid reached it.
        progress.CurrentLevel = 21;
        Open<LevelSelectionManager>();
        Click(Path.GridButton!);
        Click(Path.LevelSelctionButtons[0].Stop!.Button!);
        Assert.Equal("Play level 1 again?", Shown<Question>().Panel!.Title!.Text);
    }

    /// <summary>It rests once it has brought stars, until midnight.</summary>
    [Fact]
    public void EachDayHasItsToy()
    {
        // Two hours before midnight. After the wait a little less is left, hence 01:59; the
        // seconds are cut off because they depend on the frames.
        game.DeviceTime = new(2030, 3, 1, 22, 0, 0);
        Open<LevelSelectionManager>();
        var daily = game.Host.Scenes.Find<DailyPuzzle>()!;
        var toy = DailyPuzzle.Today;
        // Stars from any other toy don't put today's to rest.
        DailyPuzzle.Note(EarnCoinGame.All.First(other => other.IsThere && other != toy));
        Assert.True(daily.dailyPuzzleBtn!.IsInteractable);
        DailyPuzzle.Note(toy);
        game.Hand.Wait(1);
        Assert.Equal((false, "01:59:"), (daily.dailyPuzzleBtn.IsInteractable, daily.timeLeftText!.Text!.Text[..6]));
        // One second past midnight; the update makes the page look at the date again, and another
        // toy has its turn.
        game.DeviceTime = new(2030, 3, 2, 0, 0, 1);
        game.Data.InvokeUIUpdate();
        Assert.NotEqual(toy, DailyPuzzle.Today);
        Click(daily.dailyPuzzleBtn);
        Assert.Equal(DailyPuzzle.Today!.State, UtilityData.dailyPuzzleState);
    }

    /// <summary>
    /// Chapter 45 stands last while nine levels are done, whatever the order says, and takes its
    /// place in the order from the tenth on.
    /// </summary>
    [Theory]
    [InlineData(ChapterOrder.NewToOld, 9, "22 21 15 12 5 4 1 45")]       // one that is still growing waits for experienced players
    [InlineData(ChapterOrder.NewToOld, 10, "45 22 21 15 12 5 4 1")]
    [InlineData(ChapterOrder.OldToNew, 10, "1 4 5 12 15 21 22 45")]
    [InlineData(ChapterOrder.ExpertFirst, 10, "12 4 1 45 21 15 5 22")]
    [InlineData(ChapterOrder.BeginnerFirst, 10, "22 5 45 21 15 12 4 1")]
    public void ChaptersStandInTheChosenOrderAlsoAfterARestart(ChapterOrder order, int done, string expected)
    {
        Array.Fill(game.Data.levelData.Find(EnumLevelCategory.Pell1)!.LevelCompleted, UtilityData.COMPLETED_STATE, 0, done);
        // Saved now, since the second round reads the progress from the disk.
        game.Data.SaveLevelData();
        Open<MainMenuUpdated>();
        // The first click unfolds the list, the second picks a row. The rows must stand in the
        // order of the enum's values.
        game.Hand.Click(Hub.sortDropdown!.Object).Click(Hub.sortDropdown.Rows!.Children[(int)order]).Frame();
        // The first round checks the order just chosen, the second the same order in a game
        // started afresh from the disk.
        for (var run = 0; run < 2; run++)
        {
            var cards = Hub.Groups[0].Cards[0].Object.Parent!.Children.Select(card => (int)card.Require<ChapterCard>().Chapter + 1);
            Assert.Equal(expected, string.Join(' ', cards));
            var toys = Hub.Toys!.MiniGameButtons[0].Object.Parent!.Children.Select(place => place.Require<ToyPlace>().Game).ToArray();
            // The toys are sorted along with the chapters. The last place is taken by one that
            // isn't there yet, so the last real toy is the one before it.
            Assert.Equal(order is ChapterOrder.ExpertFirst or ChapterOrder.OldToNew ? (12, 1, false) : (1, 12, false), (toys[0].State, toys[^2].State, toys[^1].IsThere));
            game = Start();
            Open<MainMenuUpdated>();
        }
    }

    [Fact]
    public void WhatIsStillToComeStandsLast()
    {
        // One level on the servers is enough for a chapter to count as out. These two therefore
        // stand first, the newer in front, and the rest follows as still to come.
        game = Start("Pell1/Level02", "Pell15/Level01");
        Open<MainMenuUpdated>();
        Click(Hub.ComingButton!);
        var cards = Hub.Groups[0].Cards[0].Object.Parent!.Children.Select(card => card.Require<ChapterCard>()).ToArray();
        Assert.Equal([EnumLevelCategory.Pell15, EnumLevelCategory.Pell1], cards[..2].Select(card => card.Chapter));
        game.Hand.Wait(1);
        // Checked before the click, so that a card out of the pointer's reach fails here and not
        // further down.
        Assert.True(game.Host.Pointer.Reaches(cards[2].Object));
        Click(cards[2].Button!);
        // A chapter still to come shows its story without a button to play, and doesn't become the
        // current chapter.
        Assert.Equal((false, EnumLevelCategory.Pell1), (Hub.StoryTelling!.ST_PlayBtn!.Object.IsShown, game.Data.gameData.CurrentLevelCategory));
        Assert.All(cards[2..], card => Assert.Equal(("Coming soon", false), (card.Difficulty!.Word!.TextUI!.Text, card.Bar!.Object.IsShown)));
    }

    // Killed anywhere, the game comes up again with all that the player had.
    [Theory]
    [InlineData("chapters")]
    [InlineData("story")]
    [InlineData("levels")]
    [InlineData("question")]
    [InlineData("back key")]
    public void AKillOnAnyPageLosesNothing(string page)
    {
        // Given before any page is opened, so each case has something to lose.
        game.Data.AddGoldCoinCount(25, -1);
        if (page is "levels" or "question")
            Open<LevelSelectionManager>();
        else
            Open<MainMenuUpdated>();
        if (page is "story")
            Click(Card(EnumLevelCategory.Pell12));
        if (page is "question")
            PopUpPage.ShowPopup(POPUPID.NEXTLEVELUNLOCKPURCHASEPOPUP);
        if (page is "back key")
            game.Hand.Tap(Key.Escape);
        game.Hand.Wait(0.3f);

        game = Start();
        Assert.Equal(25, game.Data.gameData.GoldCoinCount);
        // This flag is static and would outlive the killed game; a new start has to clear it, or
        // the question from before would still count as open.
        Assert.False(PopUpPage.isPopuP);
        Click(Menu.playBtn!);
        Assert.Equal(1, Shown<LoadingPage>().LevelNumber);
    }

    /// <summary>
    /// This game was started without any levels on offer, so the content servers don't answer and
    /// the download can't begin.
    /// </summary>
    [Fact]
    public void ADownloadWithoutAConnectionSaysSo()
    {
        Open<MainMenuUpdated>();
        Click(Card(EnumLevelCategory.Pell12));
        Click(Hub.StoryTelling!.ST_DownloadProgress!.DownloadButton!);
        Assert.Equal("You are offline", Shown<PopUpPage>().Object.GetBelow<Question>()!.Panel!.Title!.Text);
    }

    [Fact]
    public void AChapterIsRatedOnceAndCanBeRatedAnew()
    {
        Open<LevelSelectionManager>();
        var page = Shown<LevelSelectionManager>();
        // Stars count from 0, so index 3 gives four. The next click changes nothing until the
        // rating is opened for editing.
        Click(page.RateUs[3]);
        Click(page.RateUs[0]);                  // the stars are given
        Assert.Equal((4, 1), (game.Data.gameData.ratingsData[0].StarCount, game.Data.gameData.ratingsData.Count));
        Click(page.EditStar!);
        Click(page.RateUs[1]);
        // The new rating takes the place of the old one; the list still has a single entry.
        Assert.Equal((2, 1), (game.Data.gameData.ratingsData[0].StarCount, game.Data.gameData.ratingsData.Count));
        Assert.StartsWith("20", game.Data.gameData.ratingValues.rating_1_50);
    }

    /// <summary>Who plays a level again opens the next one anew in the records, though it is done.</summary>
    [Theory]
    [InlineData(UtilityData.COMPLETED_STATE, true)]
    [InlineData(UtilityData.UNLOCK_STATE, true)]
    [InlineData(UtilityData.CURRENTLY_PLAYING_STATE, false)]
    public void ALevelThatIsDoneAsksBeforeItBeginsAnew(int state, bool asks)
    {
        // Index 1 is level 2. It is done in all cases, and only its state differs: the one being
        // played starts at once, the others ask first.
        var chapter = game.Data.levelData.Find(EnumLevelCategory.Pell1)!;
        (chapter.LevelCompleted[1], chapter.LevelState[1]) = (UtilityData.COMPLETED_STATE, state);
        Open<LevelSelectionManager>();
        // Called on the level itself, without the pointer, so the place of the button on the path
        // plays no part.
        Path.Object.AllBelow<LevelSelect>().First(level => level.level == 2).LevelSelection();
        // Either the question is open or the player is in the level, and not both.
        Assert.Equal((asks, !asks), (PopUpPage.isPopuP, game.Data.gameData.isPlayerInLevel == 1));
    }

    [Fact]
    public void ALevelThatSendsThePlayerBackShowsItsChapter()
    {
        // A game that hasn't loaded the menu yet: mainMenuId and the chapter must be set before
        // the menu's scene comes up, which then goes straight to that chapter's levels.
        game = Begin();
        game.Step(5);
        UtilityData.mainMenuId = 1;
        game.Data.gameData.CurrentLevelCategory = EnumLevelCategory.Pell12;
        game.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        game.Hand.Wait(0.1f);
        Assert.Equal("The Owl at Number Six", Shown<LevelSelectionManager>().TitleText!.TextUI!.Text);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looked up at each use, as are the two below, so they follow a change of page or of game.
    /// </summary>
    private MainMenuPage Menu => Shown<MainMenuPage>();
    private MainMenuUpdated Hub => Shown<MainMenuUpdated>();
    private NewLevelSelectionManager Path => Shown<NewLevelSelectionManager>();

    private PushButton Card(EnumLevelCategory chapter) => Hub.Groups.SelectMany(group => group.Cards).First(card => card.Chapter == chapter).Button!;

    /// <summary>
    /// Throws with the name of the missing page, which says more than a null further on.
    /// </summary>
    private T Shown<T>() where T : class => game.Host.Scenes.Find<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name} is shown.");

    private void Open<T>() where T : Component, IPage
    {
        Page.Open<T>(game.Host);
        game.Hand.Wait(0.5f);
    }

    /// <summary>
    /// The half second lets the page that follows appear before the next step looks for it.
    /// </summary>
    private void Click(PushButton button) => game.Hand.Click(button.Object).Wait(0.5f);

    /// <param name="levels">All that the content servers have; without any they don't answer, and everything may exist.</param>
    private ShellGame Start(params string[] levels)
    {
        var next = Begin(levels);
        next.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        next.Hand.Wait(1);
        return next;
    }

    /// <summary>
    /// Makes a game on the shared disk but loads no menu. The content servers are put in place
    /// while the game is being prepared, and only if levels are named.
    /// </summary>
    private ShellGame Begin(params string[] levels) => new(disk, content: content, prepare: _ =>
    {
        if (levels.Length > 0)
            OutsideServices.Current.Web = new ContentServers().Offer(levels);
    });
}
