/*
 * Plays the service that keeps players, friends, ranks, scores and saved games, with two games,
 * Ada's and Ben's, that share it. Most tests post form fields straight to a DatabaseLink address
 * and compare the raw text that comes back, a record being fields parted by "|--|--|". The later
 * tests harm the service's database, through Kill or while both play, and then ask the same
 * questions again to see what has come back. Static members such as PellUserProfileData.Current
 * are read for the game entered last, so a test enters a game before it reads them.
 */
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What players may learn and change of each other.</summary>
public sealed class PlayerDatabaseTests : TwoPlayers
{
    [Fact]
    public void PlayersMakeFriendsThroughALink()
    {
        var invitation = Post(Ben, DatabaseLink.URLGetInvitationLink, ("PlayerID", Id(Ben)));
        Enter(Ada);
        // The link without a proof comes first: Ben's id alone must not make a friend, so Ada's
        // list still has to be empty before she follows the link with the invitation.
        Ada.Data.FollowLink(Link(""));
        Ada.Step(3);
        Assert.Equal("You Have No Friends", Post(Ada, DatabaseLink.URLGetFriendsListFromDBLink, ("PlayerID", Id(Ada))));
        Ada.Data.FollowLink(Link(invitation));
        Ada.Step(3);

        // Ada did the befriending, so Ben's own list has to be fetched before it can show her.
        // Single also fails if the two links had made two entries.
        Enter(Ben);
        Assert.True(Do(Ben, PellUserProfileData.Current.FetchFriends));
        Assert.Equal((Id(Ada), "Ada"), PellUserProfileData.Current.PlayerFriends!.Select(friend => (friend.Id, friend.Name)).Single());

        // Another parameter follows the token, so reading the link must stop at the "&" and not
        // take "x=1" into the token.
        string Link(string proof) =>
            $"https://anywhere/?addfriends={ShareToken.Write(new AddFriendsShareData { playerId = Id(Ben), invitation = proof })}&x=1";
    }

    [Fact]
    public void NobodyPostsInAnothersName()
    {
        // Ada posts with her own session but Ben's id. A refusal is an empty text, and Ben's
        // record further down still bears his name, which shows that neither request changed
        // anything.
        Assert.Equal("", Post(Ada, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", Id(Ben))));
        Assert.Equal("", Post(Ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(Ben)), ("PlayerUserName", "fool")));
        // With no session at all, even reading a record is refused.
        Ada.Data.userData.PlayerSession = "";
        Assert.Equal("", Post(Ada, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(Ben))));

        Assert.StartsWith($"{Id(Ben)}|--|--|Ben|--|--|", Post(Ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(Ben))));
        // Ben deletes himself last, because the record that proves the refusals has to exist until
        // it has been read.
        Assert.Equal("Successful", Post(Ben, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", Id(Ben))));
    }

    /// <summary>
    /// Quotes and paths come back as they went in. Bars are dropped, as they could forge the
    /// separators: "|--|--|1|---|---|" keeps four dashes, the 1 and six dashes. The direction mark
    /// and the line break vanish too.
    /// </summary>
    [Theory]
    [InlineData("'; drop table players; --", "'; drop table players; --")]
    [InlineData("|--|--|1|---|---|", "----1------")]
    [InlineData("../../players", "../../players")]
    [InlineData("A\u202Eda\n", "Ada")]
    public void ANameIsOnlyAName(string name, string shown)
    {
        Post(Ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(Ada)), ("PlayerUserName", name));

        var record = Post(Ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", Id(Ada)));
        // Single shows that the name hasn't split the answer into two records; field 0 is the id
        // and field 1 the name.
        Assert.Equal(shown, Backend.Fields(Assert.Single(Backend.Records(record)))[1]);
    }

    [Fact]
    public void PlayersFindAndOutrankEachOther()
    {
        Post(Ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(Ada)), ("PlayerUserName", "Ada"), ("PlayerStarCount", "9"));
        Post(Ada, DatabaseLink.URLUpdatePlayerLocationInDBLink,
            ("PlayerID", Id(Ada)), ("PlayerCountry", "Here"), ("PlayerCountryVisibility", "1"));

        // "aD" finds "Ada", so a part of the name is enough and case doesn't matter. An empty
        // country doesn't narrow the search, while "There" shuts her out.
        Assert.StartsWith(Id(Ada), Find("aD", country: ""));
        Assert.StartsWith(Id(Ada), Find("ada", country: "Here"));
        Assert.Equal("Player does not exist", Find("ada", country: "There"));
        // The same search with Cyrillic letters shows that case is ignored beyond ASCII as well.
        Post(Ada, DatabaseLink.URLUpdatePlayerInDBLink, ("PlayerID", Id(Ada)), ("PlayerUserName", "Анна"), ("PlayerStarCount", "9"));
        Assert.StartsWith(Id(Ada), Find("аННА", country: ""));
        // The upper bound is Ben's rank less one, so Ada must stand truly ahead of him: if he is
        // 2, she has to be 1. The absolute ranks are left open.
        Assert.InRange(int.Parse(Rank(Ada, "00", country: "")), 1, int.Parse(Rank(Ben, "00", country: "")) - 1);
        Assert.Equal("1", Rank(Ben, "01", country: ""));          // among friends, of which he has none
        // By country, Ada is first in the one she has given; Ben has given none, and gets ERROR
        // instead of a rank.
        Assert.Equal(("1", "ERROR"), (Rank(Ada, "10", country: "Here"), Rank(Ben, "10", country: "Here")));

        string Find(string name, string country) =>
            Post(Ben, DatabaseLink.URLSearchPlayerInDBLink, ("PlayerUserName", name), ("PlayerCountry", country));

        static string Rank(ShellGame game, string list, string country) => Post(game, DatabaseLink.URLGetPlayerRankFromDBLink,
            ("PlayerID", Id(game)), ("SearchBy", list), ("PlayerCountry", country));
    }

    [Fact]
    public async Task TheFastestLeadsTheBoard()
    {
        // Fewer milliseconds are better and ranks count from 0. Ada's slower 95,000 must not
        // replace her 90,000, and Ben must appear with 80,000, without a trace of his 60,000.
        Score(Ada, 90_000);
        Score(Ada, 95_000);
        Score(Ben, 80_000);
        Score(Ben, 60_000);         // nobody is that fast: not sent

        var scores = await Ada.Data.GetScoresPlayers("board");
        Assert.Equal([("Ben", 0, 80_000), ("Ada", 1, 90_000)], scores!.Select(entry => (entry.PlayerName, entry.Rank, entry.Score)));

        // His score outlives his account and stays in front, but under a name that begins with
        // "Player " instead of his own.
        Post(Ben, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", Id(Ben)));
        Assert.StartsWith("Player ", (await Ada.Data.GetScoresPlayers("board"))![0].PlayerName, StringComparison.Ordinal);
    }

    /// <summary>Players come back with what their devices know of them, and whoever has left stays away.</summary>
    [Theory]
    [InlineData("nonsense")]
    [InlineData("wrong in the middle")]
    [InlineData("gone")]
    public void ALostMemoryCostsNobodyHisName(string file)
    {
        var (ada, ben) = (Id(Ada), Id(Ben));
        var invitation = Post(Ben, DatabaseLink.URLGetInvitationLink, ("PlayerID", ben));
        // Ben's game asks for the invitation too before the loss, since the service must hand out
        // the very same one afterwards.
        Do(Ben, ReferralManager.Instance!.GetInvitation);
        Kill(path =>
        {
            // The backup goes along with the file, so the service has nothing left of its own to
            // restore from, and the players can return only by what their devices know.
            Damage(path, file);
            File.Delete(path + ".bak");
        });
        Assert.Equal((ada, ben, "Ada"), (Id(Ada), Id(Ben), Ada.Data.userData.PlayerUserName));
        Assert.StartsWith($"{ada}|--|--|Ada|--|--|", Post(Ben, DatabaseLink.URLGetPlayerFromDBLink, ("PlayerID", ada)));
        Assert.Equal(invitation, Post(Ben, DatabaseLink.URLGetInvitationLink, ("PlayerID", ben)));

        // A player who has deleted herself must not be brought back by the next restart: Ada's id
        // stays empty while Ben keeps his.
        Post(Ada, DatabaseLink.URLDeletePlayerInDBLink, ("PlayerID", ada));
        Kill();
        Assert.Equal(("", ben), (Id(Ada), Id(Ben)));
    }

    [Theory]
    [InlineData("nonsense")]
    [InlineData("wrong in the middle")]
    [InlineData("half")]
    [InlineData("empty")]
    [InlineData("gone")]
    public void FriendsAndSavedGamesOutlastADamagedFile(string file)
    {
        Befriend();
        Ada.Do(() => Ada.Data.StartSignIn());
        Wait(1);
        // Unlike the test above, this one leaves the .bak copy where it is. Friendships and saved
        // games have to be there again even if the database itself is gone.
        Kill(path => Damage(path, file));
        Assert.True(Do(Ada, GooglePlaySaveManager.Load).IsReached);
        Assert.Contains(Id(Ben), Post(Ada, DatabaseLink.URLGetFriendsListFromDBLink, ("PlayerID", Id(Ada))));
    }

    /// <summary>While both play. Nothing that was under way stays half done, and blocks what follows.</summary>
    [Theory]
    [InlineData("nonsense")]
    [InlineData("wrong in the middle")]
    [InlineData("half")]
    public void AFileThatIsDamagedInPlayComesBack(string file)
    {
        Befriend();
        Kill();
        Damage(Path.Combine(Folder, "services.db"), file);
        // The first question after the damage must already be answered rightly, and two more
        // rounds from both players show that nothing stays blocked behind it.
        for (var question = 0; question < 3; question++)
            foreach (var game in new[] { Ada, Ben })
                Assert.Contains(Id(game == Ada ? Ben : Ada), Post(game, DatabaseLink.URLGetFriendsListFromDBLink, ("PlayerID", Id(game))));
    }

    [Fact]
    public void AHalfCopyOfAKilledGameGoes()
    {
        // The callback stores the path here, so that it can be checked once Kill has returned. The
        // file is dated a day back, so it can't pass for a copy that is just being written.
        var left = "";
        Kill(path =>
        {
            File.WriteAllText(left = path + ".bak.half", "SQLite");
            File.SetLastWriteTimeUtc(left, DateTime.UtcNow.AddDays(-1));
        });
        Assert.False(File.Exists(left));
    }

    /// <summary>
    /// Harms the database at the path in the named way; an unknown word counts as "wrong in the
    /// middle". Files beside it, such as SQLite's write-ahead log, go first, because they could
    /// still hold good pages and undo the damage.
    /// </summary>
    private static void Damage(string path, string how)
    {
        foreach (var rest in Directory.GetFiles(Path.GetDirectoryName(path)!, "services.db-*"))
            File.Delete(rest);
        if (how is "gone")
        {
            File.Delete(path);
            return;
        }
        var content = File.ReadAllBytes(path);
        // "half" keeps the first half and "empty" nothing. "nonsense" turns every byte into 7,
        // while "wrong in the middle" leaves the first 4096 bytes, with the SQLite header, and
        // overwrites the rest. That needs a file of at least 4096 bytes, or the count turns
        // negative and Array.Fill throws.
        if (how is "half" or "empty")
            content = how is "half" ? content[..(content.Length / 2)] : [];
        else
            Array.Fill(content, (byte)7, how is "nonsense" ? 0 : 4096, how is "nonsense" ? content.Length : content.Length - 4096);
        File.WriteAllBytes(path, content);
    }

    /// <summary>
    /// Enters the game and signs it in before the score goes out. The task isn't awaited, so a
    /// result shows only when the board is read.
    /// </summary>
    private static void Score(ShellGame game, int milliseconds)
    {
        Enter(game);
        game.Data.StartSignIn();
        _ = game.Data.AddScore(milliseconds, "board");
    }

    private static void Enter(ShellGame game) => game.Host.Enter();
}
