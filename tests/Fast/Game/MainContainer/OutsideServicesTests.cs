/*
 * Checks that the game starts and keeps its data in order when clock, place lookup, adverts,
 * sign-in, stored folders or settings fail it. Most tests prepare answers in the shared FakeWeb,
 * start a game with Play and compare what the game has noted. With Hold the answers are kept back
 * until LetGo, which lets a test look at the game before and after they arrive. An address without
 * a prepared answer stands for a service that isn't there.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Services that are slow, wrong, or not there.</summary>
public sealed class OutsideServicesTests
{
    private readonly FakeWeb web = new();

    [Fact]
    public void AStartWaitsForNobody()
    {
        web.Hold();
        web.Say("Timer.php", ServerClock.Write(new DateTime(2031, 1, 1))).Say("json", """{"country": "Elsewhere"}""").Say("adverts", "");
        using var game = Play();
        // Null and -1 mean that nothing is known yet. Once the adverts' address has answered the
        // value is 0, and without an answer it is 1, as the regional test expects.
        Assert.Equal((null, -1), (game.Data.appOpenDateTime, UtilityData.bADBlockDetected));

        web.LetGo();
        game.Step(5);
        Assert.Equal((2031, 0, "Elsewhere"), (game.Data.appOpenDateTime?.Year, UtilityData.bADBlockDetected, game.Data.userData.PlayerCountry));
    }

    /// <summary>
    /// The first two answers differ only in the space after the colon, and only the one without it
    /// counts. Where no answer comes, the time zone decides, under its Windows or its IANA name.
    /// </summary>
    [Theory]
    [InlineData("""{"country":"Russia"}""", "Etc/UTC", true)]
    [InlineData("""{"country": "Russia"}""", "Etc/UTC", false)]
    [InlineData("""{"country":"Elsewhere"}""", "Etc/UTC", false)]
    [InlineData("<html>", "Etc/UTC", false)]
    [InlineData(null, "Etc/UTC", false)]
    [InlineData(null, "Russian Standard Time", true)]
    [InlineData(null, "Europe/Moscow", true)]
    public void ContentComesFromRegionalServers(string? place, string timeZone, bool isRegional)
    {
        if (place is not null)
            web.Say("json", place);
        using var game = Play(timeZone);

        Assert.Equal((isRegional, isRegional), (UtilityData.isInRussia, game.Data.gameData.isInRussia));
        // All addresses have to change together; a mixed list would send some downloads to the
        // wrong servers.
        Assert.All(AddressableLink.AddressesOf("a"), address => Assert.Equal(isRegional, address.Contains("regional")));
        Assert.Equal(1, UtilityData.bADBlockDetected);
    }

    [Theory]
    [InlineData("""{"country":"Elsewhere","regionName":"North","city":"Port"}""", "PlayerCountry=Elsewhere&PlayerState=North&PlayerCity=Port")]
    [InlineData("""{"country":"Elsewhere"}""", "PlayerCountry=Elsewhere&PlayerState=&PlayerCity=")]
    [InlineData("""{"status":"fail"}""", null)]
    public void OthersLearnOfAPlaceAsFarAsItIsKnown(string place, string? told)
    {
        // The answer is held until the player has an ID, because the report carries it.
        web.Hold();
        web.Say("json", place);
        using var game = Play();
        game.Data.userData.PlayerID = "ABCD1234";
        web.LetGo();
        game.Step(5);
        // SingleOrDefault gives null when nothing was sent and throws if the place was reported
        // twice. Without a country there is no report, while an unknown region or city is sent
        // empty.
        Assert.Equal(told, web.Requests.Where(request => request.Script == "updateplayerlocation.php")
            .Select(request => request.Form.Replace("PlayerID=ABCD1234&", "").Replace("&PlayerCountryVisibility=1", "")).SingleOrDefault());
    }

    [Theory]
    [InlineData("code", true, true)]
    [InlineData("code", false, false)]
    [InlineData("", true, false)]
    public void ARefusedSignInIsNoSuccess(string code, bool isAccepted, bool isSignedIn)
    {
        using var game = Play();
        // The answer starts as null, so a callback that never came differs from one that said
        // false.
        var (completed, answer) = (0, (bool?)null);
        game.Data.SignInCompleted += () => completed++;
        OutsideServices.Current.GameService = new Accounts(code);
        OutsideServices.Current.Leaderboards = new Boards(isAccepted);

        // Both fakes answer with finished tasks, so the result can be checked without a step of
        // the game.
        game.Data.ServerCodeCallBack(success => answer = success);

        Assert.Equal((isSignedIn ? 1 : 0, isSignedIn), (completed, answer));
    }

    /// <summary>
    /// Taken from Content, ".." is the whole disk, and the last path climbs two folders up and down
    /// into CustomGames. Such names delete nothing, and their entry in levelAndFolders stays.
    /// </summary>
    [Theory]
    [InlineData("level-7", false)]
    [InlineData("..", true)]
    [InlineData("", true)]
    [InlineData("level-7/../../CustomGames", true)]
    public void OnlyAPlainFolderOfTheCacheIsDeleted(string folder, bool isKept)
    {
        using var game = Play();
        game.Disk.Write("Content/level-7/scene", [1]);
        game.Disk.Write("CustomGames/bus", [1]);
        game.Data.AddLevelFolderName(7, folder);
        game.Data.DeleteFiles(7);

        Assert.Equal(isKept, game.Disk.FileExists("Content/level-7/scene"));
        Assert.Equal(isKept, game.Data.gameData.levelAndFolders.Count == 1);
        Assert.True(game.Disk.FileExists("CustomGames/bus"));
    }

    [Fact]
    public void AnInstallationNamesItsOwnServer()
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, """{"ServerClock":"https://clock.example/now?"}""");
        web.Say("now", ServerClock.Write(new DateTime(2031, 1, 1)));

        using var game = new ShellGame(prepare: _ =>
        {
            // The settings are loaded in prepare, since the clock is asked at the start. The web
            // answers only to "now", so a year of 2031 shows that the address came from the file.
            Deployment.Load(file);
            OutsideServices.Current.Web = web;
        });
        game.Step(5);

        Assert.Equal(2031, game.Data.appOpenDateTime?.Year);
        // A setting that the file doesn't name keeps its default.
        Assert.Equal(new Deployment().SaveKey, Deployment.Current.SaveKey);
        File.Delete(file);
    }

    /// <summary>Going on would make the player's saves unreadable, if they have a key of their own.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("""{"SaveKey":"0123""")]
    public void HalfTheSettingsOfAnInstallationAreNone(string text)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, text);
        using var game = new ShellGame();
        var problem = Assert.Throws<IncompleteGameException>(() => Deployment.Load(file));
        // The player reads a plain sentence. The file's path is left to the full text of the
        // exception, for whoever looks for the cause.
        Assert.Equal("The game's files are incomplete. Install it anew.", problem.Message);
        Assert.Contains(file, problem.ToString());
        File.Delete(file);
    }

    /// <summary>
    /// The time zone is fixed, so that the one of the machine running the tests can't make a player
    /// regional. After the five steps, answers that aren't held have arrived.
    /// </summary>
    private ShellGame Play(string timeZone = "Etc/UTC")
    {
        var game = new ShellGame(prepare: _ => (OutsideServices.Current.Web, OutsideServices.Current.TimeZone) = (web, timeZone));
        game.Step(5);
        return game;
    }

    private sealed class Accounts(string code) : IGameService
    {
        public bool IsSignedIn => true;
        public string UserName => "Ada";
        public Task<bool> SignIn() => Task.FromResult(true);
        public Task<string> RequestServerCode() => Task.FromResult(code);
    }

    private sealed class Boards(bool accepts) : IOnlineLeaderboards
    {
        public bool IsSignedIn => accepts;
        /// <summary>
        /// The refusal comes as a failed task and not as a direct throw, so it is met only where
        /// the task is awaited.
        /// </summary>
        public Task SignIn(string gameServiceCode) =>
            accepts ? Task.CompletedTask : Task.FromException(new InvalidOperationException("Refused."));
        public Task SignInAnonymously() => throw new NotSupportedException();
        public Task SetPlayerName(string name) => throw new NotSupportedException();
        public Task<bool> AddScore(string board, double score, string metadata = "") => throw new NotSupportedException();
        public Task<IReadOnlyList<LeaderboardEntry>> GetScores(string board, int count = 10, bool onlyFriends = false) => throw new NotSupportedException();
        public Task<LeaderboardEntry?> GetPlayerScore(string board) => throw new NotSupportedException();
    }
}
