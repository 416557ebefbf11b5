/*
 * Checks what the flag UtilityData.bIsAdmin opens on two challenge pages. Ada and Ben are
 * befriended in the constructor, and each test sets the flag before it opens the page under test.
 * What was sent or settled is then read back from Ben's letters or from the list of challenges
 * posted for Ada.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What those can do with races whom the service names administrators.</summary>
public sealed class AdministratorTests : TwoPlayers
{
    private static readonly HostOptions content = PlannedScenes.Open(ChallengeFriendsPage.Scene, VersusPage.Scene);

    public AdministratorTests() : base(content) => Befriend();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AllFriendsAreChallengedAtOnce(bool isAdministrator)
    {
        // Cora makes a second friend, so that "all" covers more than Ben.
        Befriend(Join("Cora"));
        Ada.Host.Enter();
        UtilityData.bIsAdmin = isAdministrator ? 1 : 0;
        var page = Open<ChallengeFriendsPage>(Ada);
        page.ShowFriendsListForLevelChallenge(3, 95);
        Assert.Equal(isAdministrator, page.ChallengeFriendsSendAllButton!.Object.IsShown);
        if (!isAdministrator)
            return;
        Press(Ada, page.ChallengeFriendsSendAllButton);
        // The second press must add nothing: Ben still has a single letter below.
        Press(Ada, page.ChallengeFriendsSendAllButton);
        Assert.Equal(2, page.Friends!.Players.Count);
        Assert.Single(Letters());
    }

    [Theory]
    [InlineData(ChallengeFriends.Victory)]
    [InlineData(ChallengeFriends.Defeat)]
    public void ARaceIsSettledWithoutRunningIt(string result)
    {
        Assert.True(Do(Ada, () => Ada.Data.SendChallenge(Id(Ben), 3, 95)));
        var letter = Letters()[0];
        // The page is given only the content, so the letter's id has to be copied into it first.
        letter.Content.ChallengeID = letter.Id;
        Assert.False(Open<VersusPage>(Ben).WinButton!.Object.IsShown);
        // The page opened without the flag is closed, and a new one is opened once the flag is
        // set.
        Ben.Hand.Tap(Key.Escape).Wait(1);
        UtilityData.bIsAdmin = 1;
        var page = Open<VersusPage>(Ben);
        page.ShowVersusPage(letter.Content);
        Press(Ben, result is ChallengeFriends.Victory ? page.WinButton! : page.LoseButton!);
        Assert.Empty(Letters());
        Assert.Contains(result, Post(Ada, DatabaseLink.URLGetChallengesFromDB, ("PlayerID", Id(Ada))));
    }

    private IReadOnlyList<Document<ChallengeFriends>> Letters() => Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!;
}
