/*
 * Opens the shell's pop-up panels in one game and answers them by click, key or exit call. The
 * constructor writes a word into a list for each event it listens to, so a test can compare which
 * events came and in what order. Ask opens a panel by its id and waits until it can be used, while
 * Shown finds a question that the game has opened by itself. xUnit builds the class anew for each
 * case, so the game and the list start fresh and only the static content is shared.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common;
using UTF;
using Xunit;
using static Orvel_Kestrin.POPUPID;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The shell's questions, answered with the mouse and the keys.</summary>
public sealed class PopUpTests : IDisposable
{
    private static readonly HostOptions content = PlannedScenes.Open(UtilityData.popSceneName);

    private readonly ShellGame game = new(content: content);
    private readonly List<string> events = [];

    public PopUpTests()
    {
        // The listeners are added after the first steps, so nothing raised during the start gets
        // into the list.
        game.Step(2);
        game.Data.OnPopUpPageClosed += () => events.Add("closed");
        game.Data.OnHint += () => events.Add("hint");
        game.Data.OnPuzzleSkipYes += () => events.Add("skip");
        game.Data.ShowLevelWalkthrough += () => events.Add("video");
        game.Data.showConfirmationLoadingCloud += () => events.Add("restore");
        game.Data.OnLevelUnlocked += () => events.Add("unlocked");
    }

    // A level that asks rests its puzzles until the question has closed, and hears the answer after that.
    [Theory]
    [InlineData(PopUpPageID.LEVEL_HINT, "closed hint")]
    [InlineData(PopPageID.CONFIRMATION_PANEL_PUZZLE_SKIP, "closed skip")]
    [InlineData(CONFIRMATION_PANEL_WALKTHROUGH, "closed video")]
    [InlineData(CONFIRMATION_CLOUD_LOADING_PANEL, "closed restore")]
    public void EveryAnswerLetsTheLevelGoOn(object id, string agreed)
    {
        // The ids belong to several enum types, so the parameter is an object and is cast to their
        // common base.
        var question = Ask((Enum)id);
        Assert.True(PopUpPage.isPopuP);
        game.Hand.Click(question.Go!.Object).Wait(0.5f);
        Assert.Equal(agreed, string.Join(' ', events));

        // Four ways to refuse: the stay button, the close button, Enter and the exit call. Enter
        // counts as a refusal, so a hasty key press never agrees. Each of them may raise "closed"
        // and nothing else.
        foreach (var refuse in new Action<Question>[]
        {
            panel => game.Hand.Click(panel.Stay!.Object), panel => game.Hand.Click(panel.Panel!.CloseButton!.Object),
            _ => game.Hand.Tap(Key.Enter), _ => game.Data.popUpExit!.Invoke(),
        })
        {
            events.Clear();
            refuse(Ask((Enum)id));
            Assert.Equal(["closed"], events);
            Assert.False(PopUpPage.isPopuP);
            // The pause lets the refused panel go before the next is asked for; at the end no
            // PopUpPage may be left among the roots.
            game.Hand.Wait(0.5f);
        }
        Assert.DoesNotContain(game.Host.Scenes.Active!.Roots, root => root.Get<PopUpPage>() is not null);
    }

    /// <summary>
    /// One panel takes 10 coins and the other 2 keys. Exactly enough opens the level and leaves 0;
    /// one short, with 9 coins or 1 key, takes nothing. The other currency isn't touched: 50 coins
    /// stay 50 when keys pay.
    /// </summary>
    [Theory]
    [InlineData(NEXTLEVELUNLOCKPURCHASEPOPUP, 10, 0, "closed unlocked", 0, 0)]
    [InlineData(NEXTLEVELUNLOCKPURCHASEPOPUP, 9, 5, "closed", 9, 5)]
    [InlineData(PURCHASENEXTLEVEL, 50, 2, "closed unlocked", 50, 0)]
    [InlineData(PURCHASENEXTLEVEL, 50, 1, "closed", 50, 1)]
    public void ALockedLevelOpensForCoinsOrKeys(POPUPID id, int coins, int keys, string expected, int coinsLeft, int keysLeft)
    {
        (game.Data.gameData.GoldCoinCount, game.Data.gameData.KeyCount, game.Data.gameData.currentLevelForPurchase) = (coins, keys, 6);
        // Level 6 is up for purchase and the states count from 0, so its state is at index 5.
        var states = game.Data.levelData.Find(EnumLevelCategory.Pell1)!.LevelState;
        states[5] = UtilityData.LOCK_STATE;
        game.Hand.Click(Ask(id).Go!.Object).Wait(0.5f);

        var isOpen = expected.EndsWith("unlocked", StringComparison.Ordinal);
        Assert.Equal(expected, string.Join(' ', events));
        Assert.Equal((coinsLeft, keysLeft), (game.Data.gameData.GoldCoinCount, game.Data.gameData.KeyCount));
        Assert.Equal(isOpen ? UtilityData.UNLOCK_STATE : UtilityData.LOCK_STATE, states[5]);
        // Whoever is short of something is shown the way to the store.
        Assert.Equal(!isOpen, PopUpPage.isPopuP);
        if (!isOpen)
            Assert.True(Shown.Go!.Object.IsShown);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void HowHardItShallBeIsAskedOnceAndOnlyAfterALevel(bool isExpert)
    {
        // Asked three times: before any level is completed the answer is no, after the first one
        // it is yes, and once the player has chosen it is no for good.
        Assert.False(Difficulty.CheckIfDifficultPanelShown());
        game.Data.levelData.Find(EnumLevelCategory.Pell1)!.LevelCompleted[0] = UtilityData.COMPLETED_STATE;
        Assert.True(Difficulty.CheckIfDifficultPanelShown());
        game.Hand.Wait(0.5f).Click((isExpert ? Shown.Go : Shown.Stay)!.Object).Wait(0.5f);
        // The choice is held in two flags, and both answers must leave exactly one of them set.
        Assert.Equal((isExpert, !isExpert), (game.Data.gameData.DifficultyExpert, game.Data.gameData.DifficultBeginner));
        Assert.False(Difficulty.CheckIfDifficultPanelShown());
    }

    /// <summary>
    /// In a level the text depends on the progress: at 30 it speaks of the place, at 50 it names
    /// the percentage. Outside a level the same key asks about leaving the game.
    /// </summary>
    [Theory]
    [InlineData(1, 30, "Leave the level?", "Your place")]
    [InlineData(1, 50, "Leave the level?", "Only 50%")]
    [InlineData(0, 0, "Leave the game?", "Everything")]
    public void TheBackKeyAsksOnceAndAgainAfterARefusal(int isInLevel, int progress, string title, string text)
    {
        game.Data.gameData.isPlayerInLevel = isInLevel;
        SaveManager.LevelData.currentLevelProgress = progress;
        // The first round refuses with Enter and the second with Escape. The second also shows
        // that a refusal doesn't keep the question from coming again.
        for (var time = 0; time < 2; time++)
        {
            game.Hand.Tap(Key.Escape).Wait(0.5f);
            Assert.Equal(title, Shown.Panel!.Title!.Text);
            Assert.StartsWith(text, Shown.Text!.Text);
            game.Hand.Tap(time == 0 ? Key.Enter : Key.Escape).Wait(0.5f);
            Assert.False(game.Host.Scenes.IsLoaded(UtilityData.popSceneName));
        }
        Assert.False(game.Host.QuitRequested);
        // Only agreeing outside a level ends the program; inside one it must leave the program
        // running.
        game.Hand.Tap(Key.Escape).Wait(0.5f).Click(Shown.Go!.Object);
        Assert.Equal(isInLevel == 0, game.Host.QuitRequested);
    }

    [Fact]
    public void EveryPanelHasItsWords()
    {
        // Casting to Enum lets the ids of three types stand in one sequence, so a value added to
        // one of them is checked here without further work.
        var ids = Enum.GetValues<POPUPID>().Cast<Enum>().Concat(Enum.GetValues<PopPageID>().Cast<Enum>()).Concat(Enum.GetValues<PopUpPageID>().Cast<Enum>());
        foreach (var id in ids.Except([INAPPREVIEW_POPUP]))
        {
            var words = Ask(id).Object.AllBelow<Label>().Select(label => label.Text);
            // An underscore would betray a key that found no text, and a brace a placeholder that
            // was never filled in.
            Assert.DoesNotContain(words, word => word.Contains('_') || word.Contains('{'));
            game.Data.popUpExit!.Invoke();
        }
        // For this number ShowPopup answers null instead of throwing.
        Assert.Null(PopUpPage.ShowPopup((POPUPID)47));
    }

    public void Dispose() => game.Dispose();

    private Question Shown => game.Host.Scenes.Find<Question>()!;

    /// <summary>
    /// Fails with a null reference if ShowPopup gives no page for the id, so it suits only ids that
    /// have a panel.
    /// </summary>
    private Question Ask(Enum id)
    {
        var page = PopUpPage.ShowPopup(id);
        game.Hand.Wait(0.3f);
        return page!.Object.GetBelow<Question>()!;
    }
}
