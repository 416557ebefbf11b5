/*
 * Leads a new player from the title through language, terms, consent, bonus and gift to the first
 * level, and checks that each step is kept when the game ends without warning. Start drops the
 * running game, opens another on the same disk and waits; it also sets the game and the hand that
 * everything else uses, so it has to run first. Open puts the visible pages into words, and Find
 * gets a page from the active scene. Pages belong to one game and have to be looked up again after
 * each start.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using BrindleCove.Services;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The way of a new player from the title to the first level, on the real pages.</summary>
public sealed class FirstStartTests : IDisposable
{
    /// <summary>
    /// Seconds to wait: for the title to pass, for a page to change, and for the menu to open what
    /// comes up by itself.
    /// </summary>
    private const float Title = 3, Page = 1, FirstLook = 6;

    private static readonly HostOptions content = PlannedScenes.Open(BakedContent.FirstScene);

    /// <summary>
    /// Outlives the games of a test, so each start finds what the one before has saved.
    /// </summary>
    private readonly MemoryDisk disk = new();
    private GameHost? game;
    private Hand hand = null!;

    public void Dispose() => game?.Dispose();

    /// <summary>Whatever page the program dies on, the player finds himself there again, and nothing that he did is lost.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryPageSurvivesASuddenEnd(bool byKeys)
    {
        // Each page is met on two starts in a row before the player does anything on it, so merely
        // having been shown must not tick it off.
        OnEachStart("languages", Title);
        Press(Find<LanguagePage>().ContinueButton!);
        Assert.Equal("terms", Open);

        OnEachStart("terms", Title);
        Press(Find<AnimationManager>().AcceptBtn!);
        Assert.Equal("menu consent", Open);

        OnEachStart("menu consent", Title);
        Press(Find<ConsentForm>().NoButton!);
        Assert.Equal("menu", Open);

        OnEachStart("menu bonus", Title + FirstLook);
        Press(Find<BrenwickMainMenu>().CollectButton!);
        hand.Wait(3);       // the coins fly
        // The counter has to show the same sum as the saved data once the coins have landed.
        Assert.Equal((30, "30"), (Data.gameData.GoldCoinCount, Find<WalletCounter>().Object.Require<Chip>().Count!.Text!.Text));

        OnEachStart("menu gift", Title + FirstLook);
        Press(Find<DailyGiftPage>().Tracks[0].FreeClaimButton!);

        Start(Title + FirstLook);
        // The 30 coins of the bonus and 5 from the gift. Neither page comes up again, as both were
        // dealt with before the last game ended.
        Assert.Equal(("menu", 35), (Open, Data.gameData.GoldCoinCount));
        Press(Find<MainMenuPage>().playBtn!);
        Assert.Equal(1, Find<LoadingPage>().LevelNumber);

        // With keys, Enter goes to whatever the page has selected by itself, so that run also
        // proves that the right button is selected. The argument still matters, as Find throws if
        // the page isn't there.
        void Press(PushButton button)
        {
            if (byKeys)
                hand.Tap(Key.Enter);
            else
                hand.Click(button.Object);
            hand.Wait(Page);
        }
    }

    /// <summary>The gift comes up by itself after a start; whoever comes home from somewhere has other plans.</summary>
    [Fact]
    public void NothingOpensForWhoComesHome()
    {
        Start(Title, hasAdverts: false);
        // Two pages, languages and terms, lie before the menu here, since without adverts no
        // consent is asked for. The longer second wait lets the bonus open.
        hand.Tap(Key.Enter).Wait(Page).Tap(Key.Enter).Wait(Page + FirstLook);
        Assert.Equal("menu bonus", Open);
        hand.Click(Find<BrenwickMainMenu>().CollectButton!.Object).Wait(Page);
        // Loads the menu within the running game instead of starting anew. After a start the gift
        // would be next, as the test above shows.
        game!.Scenes.Load(UtilityData.newMainMenuSceneName);
        hand.Wait(FirstLook);
        Assert.Equal("menu", Open);
    }

    [Fact]
    public void TheChosenLanguageGreetsThePlayerFromThenOn()
    {
        Start(Title, hasAdverts: false);
        var page = Find<LanguagePage>();
        // Arabic comes first so that its direction from right to left has to be undone by the
        // choice of German. The value of the enum is the index of the slot.
        foreach (var language in new[] { Languages.ARABIC, Languages.GERMAN })
            hand.Click(page.languageSlotObjects[(int)language].Object);
        Assert.Equal(("Sprache", "Weitermachen", false), (page.LanguageText!.Text, page.ContinueText!.Text, game!.Language.IsRightToLeft));
        hand.Tap(Key.Enter).Wait(Page);
        Assert.Equal(("terms", "de"), (Open, game.Language.Tag));
        hand.Tap(Key.Enter).Wait(Page);
        Assert.Equal("menu", Open);

        Start(Title, hasAdverts: false);
        Assert.Equal(("de", "menu"), (game.Language.Tag, Open));

        // Among the settings it can be changed at any time, and is kept though the game dies at once.
        hand.Click(game.DoorTo<SettingsManager>()).Wait(Page).Click(game.DoorTo<LanguagePage>()).Wait(Page);
        hand.Click(Find<LanguagePage>().languageSlotObjects[(int)Languages.HEBREW].Object).Tap(Key.Enter).Wait(Page);
        Assert.Equal(("he", true), (game.Language.Tag, game.Language.IsRightToLeft));
        Start(Title, hasAdverts: false);
        Assert.Equal("he", game.Language.Tag);

        // A newer version may know more of them.
        var data = game.Scenes.Find<DataManager>()!;
        (data.gameData.currentLanguage, data.gameData.currentLang) = (99, "SWAHILI");
        // Neither the number nor the name is known to this game, so the next start has to fall
        // back to English, and the language page has to open all the same.
        data.SaveGameData();
        hand.Wait(0.1f);
        Start(Title, hasAdverts: false);
        Assert.Equal("en", game.Language.Tag);
        hand.Click(game.DoorTo<SettingsManager>()).Wait(Page).Click(game.DoorTo<LanguagePage>()).Wait(Page);
        Assert.Equal("Continue", Find<LanguagePage>().ContinueText!.Text);
    }

    /// <summary>The second half of a double click chooses nothing on the page that the first half has opened.</summary>
    [Fact]
    public void WhoClicksTwiceOpensOnePage()
    {
        Start(Title, hasAdverts: false);
        ClickTwice(Find<LanguagePage>().ContinueButton!.Object);
        hand.Tap(Key.Enter).Wait(Page);
        Start(Title + FirstLook, hasAdverts: false);
        ClickTwice(Find<BrenwickMainMenu>().CollectButton!.Object);
        // With the bonus taken, this start brings up the gift, which Escape closes to leave the
        // bare menu.
        Start(Title + FirstLook, hasAdverts: false);
        hand.Tap(Key.Escape).Wait(Page);
        Assert.Equal("menu", Open);
        var doors = game!.Scenes.Active!.Roots.SelectMany(root => root.AllBelow<PageDoor>()).ToArray();
        // Without doors the loop below would pass without testing anything.
        Assert.NotEmpty(doors);
        foreach (var door in doors)
        {
            ClickTwice(door.Object);
            // The page opened last has to be the door's own, and one Escape has to lead back to
            // the menu, or the next door would be out of reach.
            Assert.Equal(door.Scene, game.Scenes.All[^1].Name);
            hand.Tap(Key.Escape).Wait(Page);
            Assert.Equal("menu", Open);
        }

        void ClickTwice(SceneObject item)
        {
            hand.Click(item).Wait(0.4f);
            var used = new List<string>();
            // Listens only after the first click, and to the controls of all open scenes, so that
            // what the list holds was used by the second press. That press names no target and
            // lands where the pointer still is.
            foreach (var control in game!.Scenes.All.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<Control>()))
                control.Used += () => used.Add(control.Object.Path);
            hand.Press().Release().Wait(Page);
            Assert.Empty(used);
        }
    }

    /// <summary>
    /// Read anew at each use, because every start brings another instance.
    /// </summary>
    private static DataManager Data => DataManager.Instance;

    /// <summary>The pages that the player sees, from back to front.</summary>
    private string Open => string.Join(' ', new (string Name, object? Page)[]
    {
        ("menu", game!.Scenes.Find<MainMenuPage>()), ("terms", game.Scenes.FindNamed("terms")), ("languages", game.Scenes.Find<LanguagePage>()),
        ("bonus", game.Scenes.Find<BrenwickMainMenu>()), ("gift", game.Scenes.Find<DailyGiftPage>()), ("consent", game.Scenes.Find<ConsentForm>()),
    }.Where(place => place.Page is not null).Select(place => place.Name));

    /// <summary>
    /// Searches the active scene only, so a page that merely lies behind another doesn't count, and
    /// says by its type which one is missing.
    /// </summary>
    private T Find<T>() where T : class => game!.Scenes.Find<T>(game.Scenes.Active) ?? throw new InvalidOperationException($"No {typeof(T).Name} is shown.");

    private void OnEachStart(string pages, float seconds)
    {
        for (var start = 0; start < 2; start++)
        {
            Start(seconds);
            Assert.Equal(pages, Open);
        }
    }

    // Disposing without closing is how a killed game ends.
    private void Start(float seconds, bool hasAdverts = true)
    {
        game?.Dispose();
        game = new GameHost(content with { IsTest = true, Disk = disk });
        // Set for each start before the first scene loads, so the value from an earlier start
        // doesn't linger.
        Deployment.Current.HasAdverts = hasAdverts;
        LocalServices.Install("", "no content", "Ada");
        game.Scenes.Load(BakedContent.FirstScene);
        // A hand belongs to one game; the old one would go on acting on the game just disposed.
        hand = new Hand(game);
        hand.Wait(seconds);
    }
}
