/*
 * Follows the loading page from the choice of a level or small game until its scene is open, the
 * player has gone home, or the page says why it can't go on. The constructor starts a game in an
 * empty menu, with content servers and a network that each test can hold, spoil or cut off. A test
 * then opens something through game.Data, lets time pass with the hand, and reads the page, the
 * active scene and the recorded downloads. The waits are part of the checks: many look at a moment
 * in the middle of loading, so a change of the page's timing can break them.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Orvel_Kestrin;
using UTF;
using Xunit;
using static BrindleCove.Tests.Game.MainContainer.Mood;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The road into a level as the player sees it.</summary>
public sealed class LoadingPageTests : IDisposable
{
    private static readonly HostOptions pages = PlannedScenes.Open(LoadingPage.Template, LocalizationManager.ShellWords);

    /// <summary>
    /// Level01 is not offered, so it can't come from a download. Level04 is offered although Town
    /// has no scene for it, which gives a bundle that arrives but doesn't open.
    /// </summary>
    private readonly ContentServers servers = new ContentServers().Offer("Pell1/Level02", "Pell1/Level03", "Pell1/Level04", "EarnedCoins/P3");
    private readonly Cable cable = new();
    private readonly ShellGame game;

    public LoadingPageTests()
    {
        // Servers and cable go in through prepare, so that they are in place before the game is
        // used. The planned options are kept except for the scenes, which come from Town.
        game = new(prepare: _ => (OutsideServices.Current.Web, OutsideServices.Current.Network) = (servers, cable), content: pages with { Scenes = new Town() });
        game.Host.Scenes.Load(UtilityData.newMainMenuSceneName);
        game.Step(5);
    }

    private Hand hand => game.Hand;
    /// <summary>
    /// Null as soon as the page has gone, which is how the tests see that loading is over.
    /// </summary>
    private LoadingPage? Page => game.Host.Scenes.Find<LoadingPage>();
    private string Place => game.Host.Scenes.Active!.Name;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheFirstLevelNeedsNoNetwork()
    {
        cable.IsReachable = false;
        Assert.Equal(LevelAnswer.Opens, game.Data.OpenLevel(1));
        // The second call comes while the first is still loading and must not bring a second page,
        // which the count among the lasting roots checks.
        game.Data.OpenLevel(1);
        hand.Wait(0.9f);
        Assert.Equal((UtilityData.newMainMenuSceneName, true), (Place, UtilityData.isLoading));
        Assert.Single(game.Host.Scenes.Lasting.Roots, root => root.Get<LoadingPage>() is not null);

        // At 0.9 seconds the menu is still active, at 1.2 the level is, and by 1.7 the page has
        // gone too. The level is thus opened beneath the page, and isLoading stays set until then.
        hand.Wait(0.3f);
        Assert.Equal("Pell1/Level01", Place);
        hand.Wait(0.5f);
        Assert.Equal((null, false), (Page, UtilityData.isLoading));
        Assert.Equal((1, 1), (game.Data.gameData.isPlayerInLevel, game.Data.gameData.CurrentLevel));
    }

    [Theory]
    [InlineData(Works, "40%")]
    [InlineData(Refuses, "55%")]        // from 30 on with the second server
    public void TheBarFollowsTheDownload(Mood alternate, string half)
    {
        servers.Moods["alternate"] = alternate;
        // Held servers keep the download unfinished, so the percentage stands still and can be
        // compared exactly.
        servers.IsHolding = true;
        game.Data.OpenLevel(2);
        hand.Wait(2);
        Assert.Equal(half, Page!.Percent!.Text);

        servers.LetGo();
        hand.Wait(2);
        Assert.Equal("Pell1/Level02", Place);
        Assert.Equal([2, 3], game.Data.gameData.DownloadedPellLevels);       // the next one came behind it
    }

    [Fact]
    public void WhoeverWaitsForPaintersSeesHowLong()
    {
        var painters = new Painters { Wait = new(0.5f, 3) };
        OutsideServices.Current.BundleMaker = painters;
        servers.IsHolding = true;
        game.Data.OpenLevel(2);
        hand.Wait(2);
        // The bar shows the same 40% as an ordinary download that is held; only the line with the
        // minutes tells the player of the painters.
        Assert.Equal(("40%", "About 3 min to go"), (Page!.Percent!.Text, Page.Megabytes!.Text));

        // Null means that there is nothing more to wait for from the painters, and the download
        // alone decides.
        painters.Wait = null;
        servers.LetGo();
        hand.Wait(2);
        Assert.Equal("Pell1/Level02", Place);
    }

    [Fact]
    public void WhoeverIsStuckCanTryAgain()
    {
        (servers.Moods["alternate"], servers.Moods["orvel"]) = (Refuses, Refuses);
        game.Data.OpenLevel(2);
        hand.Wait(2);
        Assert.Equal(LocalizationManager.Localize("Loading_Failed"), Page!.Word!.Text);
        // A failed level must not stay listed as downloading when the player tries again.
        Assert.Empty(game.Data.gameData.DownloadingPellLevels);

        // Only the second server recovers. The new try therefore has to get past the first one's
        // refusal again.
        servers.Moods["orvel"] = Works;
        hand.Tap(Key.Enter).Wait(2);
        Assert.Equal("Pell1/Level02", Place);
    }

    [Fact]
    public void ADeadLineIsToldAtOnce()
    {
        servers.IsHolding = true;
        game.Data.OpenLevel(2);
        hand.Wait(0.5f);
        cable.IsReachable = false;
        hand.Wait(1.2f);
        Assert.Equal((LocalizationManager.Localize("Loading_Offline"), true), (Page!.Word!.Text, Page.wifi!.IsShown));
        // Trying again while the line is still dead must leave the message standing.
        hand.Tap(Key.Enter).Wait(0.1f);
        Assert.True(Page.Word.Object.IsShown);

        cable.IsReachable = true;
        servers.LetGo();
        hand.Tap(Key.Enter).Wait(2);
        Assert.Equal("Pell1/Level02", Place);
        // Level 2 is asked for once in spite of the break and both tries, so the held download is
        // taken up again and not begun anew.
        Assert.Equal(["alternate Pell1/Level02.bundle", "alternate Pell1/Level03.bundle"], servers.Requests);
    }

    [Fact]
    public void AGameOpensOverThePageThatItWasChosenOn()
    {
        game.Data.OpenMiniGame(3, "GearGame");
        hand.Wait(2);
        // The menu is not unloaded but rests under the game, and releasing the game wakes it.
        Assert.Equal(("EarnedCoins/P3", null, true), (Place, Page, game.Host.Scenes.All[0].IsResting));
        LoadingPage.ReleaseloadedScene(game.Host);
        hand.Wait(0.5f);
        Assert.Equal((UtilityData.newMainMenuSceneName, false), (Place, game.Host.Scenes.All[0].IsResting));
    }

    [Fact]
    public void ALevelCanBeFetchedAnew()
    {
        game.Data.OpenLevel(2);
        hand.Wait(2);
        game.Data.ReloadLevel();
        hand.Wait(2);
        Assert.Equal("Pell1/Level02", Place);
        // The server's name stands first in each request, so only the end is compared. Two
        // requests show that ReloadLevel does not make do with the copy it already has.
        Assert.Equal(2, servers.Requests.Count(request => request.EndsWith("Level02.bundle")));
    }

    [Fact]
    public void TheWayHomeIsOpenWhileALevelComes()
    {
        servers.IsHolding = true;
        game.Data.OpenLevel(2);
        hand.Wait(0.5f).Click(Page!.HomeButton!.Object).Wait(1);
        Assert.Equal((UtilityData.newMainMenuSceneName, null, 0), (Place, Page, game.Data.gameData.isPlayerInLevel));

        servers.LetGo();
        hand.Wait(1);
        Assert.Equal((UtilityData.newMainMenuSceneName, false), (Place, UtilityData.isLoading));
        // The download runs to its end and is kept, but opens nothing. Level 3 isn't fetched
        // behind it, as it would be for a player who had stayed.
        Assert.Equal([2], game.Data.gameData.DownloadedPellLevels);
    }

    [Fact]
    public void ARaceThatNeverBeganIsNotRunInTheNextLevel()
    {
        servers.IsHolding = true;
        game.Data.PlayChallenge(new() { LevelNo = 2, TargetTimer = 95 });
        hand.Wait(0.5f);
        // The race counts as begun while its level is still loading, so going home has to end it,
        // or it would carry over.
        Assert.True(CurrentActiveChallenge.IsInChallenge);
        hand.Click(Page!.HomeButton!.Object).Wait(1);
        Assert.Equal((UtilityData.newMainMenuSceneName, false), (Place, CurrentActiveChallenge.IsInChallenge));
    }

    /// <summary>The level came whole, but holds nothing that this program can open.</summary>
    [Fact]
    public void ALevelThatDoesNotOpenLeavesThePlayerWhereHeIs()
    {
        game.Data.OpenLevel(4);
        hand.Wait(3);
        Assert.Equal(UtilityData.newMainMenuSceneName, Place);
        Assert.True(Page!.RefreshButton!.Object.IsShown);
        // One request: a bundle that doesn't open sends the page neither to the other server nor
        // on to the next level.
        Assert.Single(servers.Requests);
    }

    private sealed class Painters : IBundleMaker
    {
        public BundleWait? Wait { get; set; }

        public void Make(string scene) { }

        public BundleWait? WaitFor(string scene) => Wait;
    }

    /// <summary>Real pages, levels 1 to 3 without anything in them, and none else.</summary>
    private sealed class Town : ISceneSource
    {
        private readonly CodeScenes levels = new();

        public Town()
        {
            // The menu is an empty room here too, since the scenes in code are asked before the
            // planned ones.
            foreach (var name in new[] { UtilityData.newMainMenuSceneName, "Pell1/Level01", "Pell1/Level02", "Pell1/Level03", "EarnedCoins/P3" })
                levels.Add(name, Room);
        }

        /// <summary>
        /// Levels that are not in the list end in null and are not looked up among the planned
        /// scenes, so Level04 stays impossible to open.
        /// </summary>
        public ISceneData? Read(string name) => levels.Read(name) ?? (name.StartsWith("Pell1/", StringComparison.Ordinal) ? null : pages.Scenes.Read(name));

        public TextTable? ReadTexts(string name) => pages.Scenes.ReadTexts(name);

        private static SceneObject[] Room()
        {
            // Each call makes a new camera, so the menu and a game that lie over each other share
            // no object.
            var camera = new SceneObject("camera");
            camera.Add<Camera>();
            return [camera];
        }
    }
}
