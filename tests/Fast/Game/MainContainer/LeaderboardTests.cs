/*
 * Checks which times and toy scores reach the boards, under which name, and what the pages show
 * when the service is silent, forgetful or has no friends to offer. Each test has a game whose
 * services run through one WebLine; IsSilent cuts that line and mends it again. Finish ends level
 * 1 and opens the card with its results, from which tests go on to signing in or to the full
 * board. Scores that find no answer are kept and sent later, by the button to try again or at the
 * next start.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What boards get to know of a player, and what he sees there among the people of the town.</summary>
public sealed class LeaderboardTests : IDisposable
{
    private static readonly HostOptions pages = PlannedScenes.Open(
        UtilityData.congratulationPage, LeaderBoardEffect.Scene, MinigameLeaderboard.Scene, ChallengeFriendsPage.Scene, MainMenuUpdated.Scene);

    private readonly WebLine line = new();
    private readonly ShellGame game;

    public LeaderboardTests()
    {
        // The line is put in before the game starts, so that it is there for the first request.
        game = new(content: pages, prepare: line.WithServices);
        game.Step(5);
    }

    public void Dispose()
    {
        // The game goes first, as it still uses the line.
        game.Dispose();
        line.Dispose();
    }

    /// <summary>
    /// Some levels carry their full number, others their place in the chapter: 181 is the first
    /// after 180 and becomes _Level_1, while 201 stays _201. Chapter 9 has both kinds, as 219 keeps
    /// its number and 220 becomes _Level_20. These names pick the board, so a change would part
    /// players from their scores.
    /// </summary>
    [Theory]
    [InlineData(1, 0, "_1")]
    [InlineData(180, 7, "_180")]
    [InlineData(181, 8, "_Level_1")]
    [InlineData(200, 8, "_Level_20")]
    [InlineData(201, 9, "_201")]
    [InlineData(219, 9, "_219")]
    [InlineData(220, 9, "_Level_20")]
    [InlineData(226, 10, "_Level_1")]
    [InlineData(1015, 50, "_Level_15")]
    public void EachLevelHasItsBoard(int level, int chapter, string end) =>
        Assert.Equal(ChapterTable.All[chapter].Key + end, LevelBoards.NameOf(level));

    /// <summary>
    /// Times are kept in seconds and reported in milliseconds. 60 is still too short and 61 gives
    /// 61,000. A skipped level gets a time from 15 minutes up to 19:59 whatever its best was, and a
    /// challenge reports nothing.
    /// </summary>
    [Theory]
    [InlineData(0, false, false, null, null)]           // never finished
    [InlineData(60, false, false, null, null)]
    [InlineData(61, false, false, 61_000, 61_000)]
    [InlineData(5000, false, false, 5_000_000, 5_000_000)]
    [InlineData(5000, true, false, 900_000, 1_199_000)]
    [InlineData(0, true, false, 900_000, 1_199_000)]
    [InlineData(5000, false, true, null, null)]
    [InlineData(5000, true, true, null, null)]
    public void OnlyBelievableTimesAreReported(int best, bool isSkipped, bool isChallenge, int? least, int? most)
    {
        game.Data.gameData.bestTimeCompletions = [new() { bestTimeCompletion = best, initialCheck = true }];
        CurrentActiveChallenge.IsInChallenge = isChallenge;
        var score = LevelBoards.ScoreOf(1, isSkipped);
        Assert.Equal(least is null, score is null);
        // Without a score all three values fall back to 0, so the check holds for those rows as
        // well.
        Assert.InRange(score ?? 0, least ?? 0, most ?? 0);
    }

    /// <summary>The page of the cupboard may lie open behind a toy, and comes back with what was won there.</summary>
    [Theory]
    [InlineData(11, "Levels won: you 0,", "Levels won: you 1,")]
    [InlineData(9, "Most stars: you 0,", "Most stars: you 5,")]
    public void TheCupboardKnowsWhatWasWonMeanwhile(int state, string before, string after)
    {
        Deployment.Current.SingleToys = [state];
        Page.Open<MainMenuUpdated>(game.Host);
        game.Hand.Wait(1);
        var cupboard = Find<EarnedCoinsMainMenu>();
        var toy = cupboard.MiniGameButtons.First(place => place.Game.State == state);
        game.Do(() => cupboard.MiniGameClicked(toy));
        game.Hand.Wait(1);
        Assert.StartsWith(before, cupboard.RivalText!.Text);
        // Both a level and five stars are won in each case, but the text of a toy tells only what
        // its own board counts. The update at the end makes the open page read again.
        game.Do(() =>
        {
            game.Data.SetLevelCompletedCarMiniGame(0);
            _ = MinigameLeaderboard.Report(toy.Game, stars: 5);
            game.Data.InvokeUIUpdate();
        });
        game.Hand.Wait(1);
        Assert.StartsWith(after, cupboard.RivalText.Text);
    }

    [Fact]
    public void ATimeThatNobodyTookGoesOutLater()
    {
        game.Data.StartSignIn();
        // The line must be silent before the level ends, or the time would go out at once.
        line.IsSilent = true;
        var card = Finish(seconds: 16 * 60);
        Assert.Equal((true, "People_No_Answer"), (Find<CongratulationPage>().NextInternet!.Object.IsShown, Said(card.Note!)));

        game.Hand.Click(card.OnlineLeaderboardBtn!.Object).Wait(1);
        var page = Find<LeaderBoardEffect>();
        Assert.Equal(("People_No_Answer", "Board_Underway"), (Said(page.Players!.Note!), Said(page.Own!.Detail!)));

        line.IsSilent = false;
        // One press has to send the waiting time and load the board again; the card behind must
        // also drop its note.
        game.Hand.Click(page.Players.Again!.Object).Wait(1);
        Assert.Equal((12, "00:16:00", false), (page.Players.Players.Count, page.Own.Mark!.Text, card.Note!.Object.SelfShown));
        // Single also makes sure that the time doesn't stand there twice, once as waiting and once
        // as reported.
        Assert.Single(card.Lines, shown => shown.Object.SelfShown && shown.Time!.Text == "00:16:00");
    }

    [Fact]
    public async Task OrAtTheNextStart()
    {
        game.Data.StartSignIn();
        line.IsSilent = true;
        Finish(seconds: 16 * 60);
        line.IsSilent = false;
        // This component does what happens at a start, including the sending of scores that were
        // kept.
        game.Host.Scenes.Active!.AddRoot("intro").Add<KestrinAnimation>();
        game.Step(2);
        // 16 minutes are 16 * 60 * 1000 = 960,000 milliseconds.
        Assert.Equal(960_000, (await game.Data.GetPlayerScore(LevelBoards.NameOf(1)))?.Score);
    }

    [Fact]
    public async Task AScoreThatIsRefusedHoldsNoOtherBack()
    {
        game.Data.StartSignIn();
        // Kept scores are pairs of board and score with a space between. The refused one stands
        // first, so giving up at the first failure would leave the second unsent.
        game.Host.Settings.Set("unsent scores", "refused=0 taken=960000");
        game.Host.Scenes.Active!.AddRoot("intro").Add<KestrinAnimation>();
        game.Step(2);
        Assert.Equal(960_000, (await game.Data.GetPlayerScore("taken"))?.Score);
    }

    /// <summary>The service has lost its memory, and the player has already looked at the best when he finishes.</summary>
    [Fact]
    public void WhoIsForgottenSignsInAgain()
    {
        game.Data.StartSignIn();
        // The game takes itself for signed in, but the service doesn't know this ticket.
        var account = new WebGameService("nobody knows this ticket");
        (OutsideServices.Current.GameService, OutsideServices.Current.Leaderboards) = (account, new WebLeaderboards(account));
        // The failed look at the board comes before the level ends. It must not keep the card from
        // offering to sign in.
        _ = game.Data.AnonymousSignInGetScore(LevelBoards.NameOf(1));
        var card = Finish(seconds: 16 * 60);
        Assert.True(card.LoginBtn!.Object.IsShown);
        game.Hand.Click(card.LoginBtn.Object).Wait(1);
        game.Hand.Click(Find<PopUpPage>().Object.GetBelow<Question>()!.Go!.Object).Wait(1);
        Assert.Single(card.Lines, shown => shown.Object.IsShown && shown.Time!.Text == "00:16:00");
    }

    [Fact]
    public void ABoardThatFallsSilentSaysSoAndKeepsTheOwnTime()
    {
        game.Data.StartSignIn();
        game.Hand.Click(Finish(seconds: 16 * 60).OnlineLeaderboardBtn!.Object).Wait(1);
        var page = Find<LeaderBoardEffect>();
        // The second choice shows only friends.
        page.Circle!.Selected = 1;
        game.Hand.Wait(1);
        Assert.Equal("Ranks_None", Said(page.Players!.Note!));      // he has no friends
        line.IsSilent = true;
        game.Hand.Click(page.RefreshBtn!.Object).Wait(1);
        // Silence replaces the list by its note, but the player's own time was known before and
        // stays. The button must not be left busy.
        Assert.Equal(("People_No_Answer", "00:16:00", false), (Said(page.Players.Note!), page.Own!.Mark!.Text, page.RefreshBtn.IsBusy));
    }

    /// <summary>He has read under which name.</summary>
    [Fact]
    public async Task WhoSignsInAtTheEndOfALevelStandsOnItsBoard()
    {
        var card = Finish(seconds: 16 * 60);
        // Nobody is signed in yet, so the card shows four lines and the button; signing in puts
        // the player's own line in as the fifth.
        Assert.Equal((true, 4), (card.LoginBtn!.Object.IsShown, card.Lines.Count(shown => shown.Object.IsShown)));
        game.Hand.Click(card.LoginBtn.Object).Wait(1);
        var question = Find<PopUpPage>().Object.GetBelow<Question>()!;
        game.Hand.Click(question.Go!.Object).Wait(1);
        Assert.Contains(PellUserProfileManager.ProposedName(), question.Text!.Text);
        // The board must bear the very name that the question showed before he agreed.
        Assert.Equal(PellUserProfileManager.ProposedName(), (await game.Data.GetPlayerScore(LevelBoards.NameOf(1)))?.PlayerName);
        Assert.Equal((false, 5), (card.LoginBtn.Object.IsShown, card.Lines.Count(shown => shown.Object.IsShown)));
        Assert.Single(card.Lines, shown => shown.Time!.Text == "00:16:00");
    }

    [Fact]
    public void WhoHasANameInTheTownIsNotAskedToSignIn()
    {
        // A profile in the town is enough to report the time, so all five lines are there without
        // a question.
        Settle();
        var card = Finish(seconds: 16 * 60);
        Assert.Equal((false, 5), (card.LoginBtn!.Object.IsShown, card.Lines.Count(shown => shown.Object.IsShown)));
        Assert.Single(card.Lines, shown => shown.Time!.Text == "00:16:00");
    }

    [Fact]
    public void WhoHasNoFriendsSeesWhomHeCouldRace()
    {
        Settle();
        Finish(seconds: 16 * 60);
        Page.Open<ChallengeFriendsPage>(game.Host, page => page.ShowFriendsListForLevelChallenge(1, 16 * 60));
        game.Hand.Wait(1);
        var friends = Find<ChallengeFriendsPage>().Friends!;
        Assert.NotEmpty(friends.Players);
        // With no friends to race, the page fills up with townsfolk, and their button offers
        // friendship.
        Assert.All(friends.Players, player => Assert.True(player.IsTownsfolk));

        var ask = friends.Rows!.Object.AllBelow<PlayerRow>().First(row => row.Object.IsShown).Buttons[0].Object;
        Assert.Equal("Player_Befriend", ask.GetBelow<LocalizeText>()!.LocalizationKey);
        Assert.Empty(PellUserProfileData.Current.OurRequestIDs);
        game.Hand.Click(ask).Wait(1);
        // The click must leave exactly one request, where there was none before.
        Assert.Single(PellUserProfileData.Current.OurRequestIDs);
    }

    [Fact]
    public void WhoHasNoTimeSeesTheOthersInTheirOrder()
    {
        game.Data.StartSignIn();
        Page.Open<LeaderBoardEffect>(game.Host, page => page.ShowLeaderBoard(12));
        game.Hand.Wait(1);
        var page = Find<LeaderBoardEffect>();
        // The rows are sorted by the rank they show, read as a number: the order in which AllBelow
        // finds them needn't be that of the ranks, and as text 10 would come before 2.
        var rows = page.Players!.Rows!.Object.AllBelow<PlayerRow>().Where(row => row.Object.IsShown).OrderBy(row => int.Parse(row.Rank!.Text)).ToList();
        Assert.InRange(page.Players.Players.Count, 5, 12);
        Assert.All(page.Players.Players, player => Assert.True(player.IsTownsfolk));
        // Times are written with leading zeros, such as 00:16:00, so sorting them as text also
        // sorts them by length.
        Assert.Equal(rows.Select(row => row.Mark!.Text).Order(), rows.Select(row => row.Mark!.Text));
        Assert.Equal(("Board_None", false, false), (Said(page.Own!.Detail!), page.Own.Mark!.Object.SelfShown, page.Own.Cup!.Object.IsShown));
    }

    [Fact]
    public void InAToyTheMostLevelsLead()
    {
        game.Data.StartSignIn();
        for (var level = 0; level < 236; level++)
            game.Data.SetLevelCompletedHexaMiniGame(level);
        Page.Open<MinigameLeaderboard>(game.Host, page => page.ShowToy(EarnCoinGame.All.First(toy => toy.State == 10)));
        game.Hand.Wait(1);
        var page = Find<MinigameLeaderboard>();
        // The player leads with his 236 levels, and 20 others stand behind him.
        Assert.Equal(("1", 21, false), (page.Own!.Rank!.Text, page.Players!.Players.Count, page.Players.Players[0].IsTownsfolk));
    }

    [Fact]
    public void TheBestRunCounts()
    {
        var floats = EarnCoinGame.All.First(toy => toy.State == 9);
        game.Data.StartSignIn();
        line.IsSilent = true;
        // 130 is earned in silence and followed by worse runs, before and after the line is back.
        // Neither the later 50 nor the 60 that meets an open line may push it out.
        _ = MinigameLeaderboard.Report(floats, 130);
        _ = MinigameLeaderboard.Report(floats, 50);
        line.IsSilent = false;
        _ = MinigameLeaderboard.Report(floats, 60);
        _ = MinigameLeaderboard.Report(floats, 40);
        Page.Open<MinigameLeaderboard>(game.Host, page => page.ShowToy(floats));
        game.Hand.Wait(1);
        Assert.Equal(("1", "130"), (Find<MinigameLeaderboard>().Own!.Rank!.Text, Find<MinigameLeaderboard>().Own!.Mark!.Text));
    }

    [Fact]
    public void ARunFromBeforeTheSignInCountsToo()
    {
        var roofs = EarnCoinGame.All.First(toy => toy.State == 6);
        // Nobody is signed in at this point, so the score has to be kept until the board is opened
        // after the sign-in.
        _ = MinigameLeaderboard.Report(roofs, 14);
        game.Data.StartSignIn();
        Page.Open<MinigameLeaderboard>(game.Host, page => page.ShowToy(roofs));
        game.Hand.Wait(1);
        Assert.Equal("14", Find<MinigameLeaderboard>().Own!.Mark!.Text);
    }

    /// <summary>The player chooses a name.</summary>
    private void Settle()
    {
        // The call isn't awaited; the second of play after it lets the profile come into being.
        _ = PellUserProfileManager.Instance!.CreateNewUser("Ada", avatar: 1);
        game.Hand.Wait(1);
    }

    private LeaderboardCongratualtionPage Finish(int seconds)
    {
        game.Data.gameData.CurrentLevel = 1;
        // The level is ended before the page is loaded, because the page shows what was recorded
        // here. The details button then opens the card.
        game.Data.EndLevel(LevelEnd.Completed, seconds);
        game.Host.Scenes.Load(UtilityData.congratulationPage);
        game.Hand.Wait(3).Click(Find<CongratulationPage>().DetailsButton!.Object).Wait(1);
        return Find<LeaderboardCongratualtionPage>();
    }

    /// <summary>The key of a sentence.</summary>
    private static string Said(Label label) => new[] { "People_No_Answer", "Board_Underway", "Board_None", "Ranks_None" }
        .FirstOrDefault(key => label.Object.SelfShown && label.Text == LocalizationManager.Localize(key), label.Text);

    private T Find<T>() where T : Component => game.Host.Scenes.Find<T>()!;
}
