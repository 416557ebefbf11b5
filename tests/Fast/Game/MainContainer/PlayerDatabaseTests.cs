using BrindleCove.Services;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Two players on one machine, whose games share the stand-ins' file.</summary>
public sealed class PlayerDatabaseTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brindle-cove-").FullName;
    private readonly ShellGame ada, ben;

    public PlayerDatabaseTests()
    {
        ben = Join("Ben");
        ada = Join("Ada");
    }

    public void Dispose()
    {
        ada.Dispose();
        ben.Dispose();
        Microsoft.Data.Sqlite.SqliteConnection.ClearAllPools();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void PlayersMakeFriendsThroughALink()
    {
        var link = $"https://anywhere/?addfriends={ShareToken.Write(new AddFriendsShareData { playerId = Id(ben) })}&x=1";
        Enter(ada);
        ada.Data.FollowLink(link);
        ada.Step(3);
        Assert.Equal("Already Friends", Post(ada, DatabaseLink.URLAddFriendsInDBLink, ("PlayerID", Id(ada)), ("FriendPlayerID", Id(ben))));

        Enter(ben);
        ben.Data.GetFriendsListFromDB();
        ben.Step(2);
        Assert.Equal((Id(ada), "Ada", 0), ben.Data.GetFriendsData().Single());
    }

    [Fact]
    public void NobodyPostsInAnothersName()
    {
        Assert.Equal("", Post(ada, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", Id(ben))));
        Assert.Equal("", Post(ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(ben)), ("PlayerUserName", "fool")));
        ada.Host.Settings.EraseAll();
        Assert.Equal("", Post(ada, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(ben))));

        Assert.StartsWith($"{Id(ben)}|--|--|Ben|--|--|", Post(ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(ben))));
        Assert.Equal("Successful", Post(ben, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", Id(ben))));
    }

    [Theory]
    [InlineData("'; drop table players; --")]
    [InlineData("|--|--|1|---|---|")]
    [InlineData("../../players")]
    public void ANameIsOnlyAName(string name)
    {
        Post(ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(ada)), ("PlayerUserName", name));

        var record = Post(ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(ada)));
        Assert.Equal(name.Replace("|", ""), Backend.Fields(Assert.Single(Backend.Records(record)))[1]);
    }

    [Fact]
    public void PlayersFindAndOutrankEachOther()
    {
        Post(ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(ada)), ("PlayerUserName", "Ada"), ("PlayerStarCount", "9"));
        Post(ada, DatabaseLink.URLUpdatePlayerLocationInDBLink,
            ("PlayerID", Id(ada)), ("PlayerCountry", "Here"), ("PlayerCountryVisibility", "1"));

        Assert.StartsWith(Id(ada), Find("aD", country: ""));
        Assert.StartsWith(Id(ada), Find("ada", country: "Here"));
        Assert.Equal("Player does not exist", Find("ada", country: "There"));
        Assert.Equal("2", RankOfBen("00", country: ""));
        Assert.Equal("1", RankOfBen("01", country: ""));          // among friends, of which he has none
        Assert.Equal("ERROR", RankOfBen("10", country: "Here"));

        string Find(string name, string country) =>
            Post(ben, DatabaseLink.URLSearchPlayerInDBLink, ("PlayerUserName", name), ("PlayerCountry", country));

        string RankOfBen(string list, string country) => Post(ben, DatabaseLink.URLGetPlayerRankFromDBLink,
            ("PlayerID", Id(ben)), ("SearchBy", list), ("PlayerCountry", country));
    }

    [Fact]
    public async Task AChallengeThatIsGivenUpCountsForItsSender()
    {
        var challenge = new ChallengeFriends
        {
            ChallengeID = "c1", ChallengerID = Id(ada), TargetName = "Level 3", TargetTimer = 95.9f, ChallengeStatus = "Pending",
        };
        Enter(ada);
        ada.Data.AddChallengeToDB(Id(ben), challenge);
        ada.Step(2);

        Enter(ben);
        CurrentActiveChallenge.IsInChallenge = true;
        CurrentActiveChallenge.CurrentChallenge = challenge;
        await ben.Data.OnChallengeLeftAsync();
        ben.Step(2);
        Assert.True(CurrentActiveChallenge.IsInChallenge);      // the level is still open, and still saves
        ben.Host.Scenes.Unload("first scene");
        ben.Step(2);
        Assert.False(CurrentActiveChallenge.IsInChallenge);
        Assert.Equal($"{Id(ben)}|--|--|Level 3|--|--|95|--|--|Quit", Post(ada, DatabaseLink.URLGetChallengesFromDB, ("PlayerID", Id(ada))));
        Assert.Equal("1", Post(ada, DatabaseLink.URLGetPlayerChallengeClaimCountFromDB, ("PlayerID", Id(ada))));
    }

    [Fact]
    public async Task TheFastestLeadsTheBoard()
    {
        Score(ada, 90_000);
        Score(ada, 95_000);
        Score(ben, 80_000);
        Score(ben, 60_000);         // nobody is that fast: not sent

        var scores = await ada.Data.GetScoresPlayers("board");
        Assert.Equal([("Ben", 0, 80_000), ("Ada", 1, 90_000)], scores!.Select(entry => (entry.PlayerName, entry.Rank, entry.Score)));
    }

    private static void Score(ShellGame game, int milliseconds)
    {
        Enter(game);
        game.Data.StartSignIn();
        game.Data.AddScore(milliseconds, "board", () => { });
    }

    private ShellGame Join(string name)
    {
        var game = new ShellGame(prepare: _ => LocalServices.Install(Path.Combine(folder, "services.db"), folder, name));
        game.Step(5);
        game.Data.userData.PlayerID = Post(game, DatabaseLink.URLAddNewPlayerToDBLink, ("PlayerUserID", "u"), ("PlayerUserName", name));
        var device = ("DeviceID", DeviceId.Current);
        Assert.Equal("Successful", Post(game, DatabaseLink.URLAddPlayerDeviceIDInDBLink, ("PlayerID", Id(game)), device));
        Assert.Equal(Id(game), Post(game, DatabaseLink.URLCheckPlayerDeviceIDIsInDBLink, device));
        return game;
    }

    private static void Enter(ShellGame game) => game.Host.Enter();

    private static string Id(ShellGame game) => game.Data.userData.PlayerID;

    private static string Post(ShellGame game, string script, params (string, string)[] fields)
    {
        Enter(game);
        var answer = "no answer";
        var steps = Backend.Post(script, reply => answer = reply, fields);
        while (steps.MoveNext()) { }
        return answer;
    }
}
