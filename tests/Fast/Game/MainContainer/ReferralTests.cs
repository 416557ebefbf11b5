/*
 * Plays the whole way of an invitation between two games: Ada makes a link, Ben follows it and
 * gets a profile, and Ada collects coins when she comes to the menu. The helpers follow that
 * order: Invite, Follow, BecomeBen, Come. A link followed before BecomeBen answers NeedsProfile
 * and takes effect once the profile exists. The tests then count Ada's gold, the friends and the
 * letters, so that a reward paid twice, lost or forged shows as a wrong number.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Ada invites, and Ben comes to the game by her link.</summary>
public sealed class ReferralTests : TwoPlayers
{
    /// <summary>
    /// A type of its own, so that the catch in the test swallows this planned death and lets other
    /// errors fail the test.
    /// </summary>
    private sealed class Killed : Exception;

    /// <summary>
    /// Earned holds exactly one reward on top of the starting gold, so a second payment fails the
    /// comparison as surely as a missing one.
    /// </summary>
    private const int Gold = 7, Earned = Gold + ReferralManager.GetCoinValue;

    public ReferralTests()
    {
        // The gold is saved before a test begins, because the restarts read it back from the disk
        // and the sums start from it.
        Ada.Data.gameData.GoldCoinCount = Gold;
        Ada.Data.SaveGameData();
        Ada.Step();
        Assert.True(Do(Ben, () => PellUserProfileManager.Instance!.DeletePlayerAccount()));     // he has never met anybody
    }

    /// <summary>Ada's program dies at some disk operation while she collects the coins.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    [InlineData(11)]
    [InlineData(13)]
    [InlineData(17)]
    [InlineData(1000)]
    public void ANewPlayerBringsCoinsOnceWhateverEndsTheGame(int operations)
    {
        var link = Invite();
        // The link stands in the middle of a message here, as a friend would paste it, and has to
        // be found there.
        Assert.Equal(LinkResult.NeedsProfile, Follow($"Let's join with us: {link}\n\nAnd so on."));
        BecomeBen();
        Assert.Equal(2, Ben.Data.gameData.InstallThroughLink);

        var disk = (MemoryDisk)Ada.Disk;
        // The count is compared before it falls: with 1, the first operation passes and the second
        // throws. Afterwards the number is negative, so the hook throws no second time.
        disk.Before = (_, _) =>
        {
            if (operations-- == 0)
                throw new Killed();
        };
        try
        {
            Come();
        }
        catch (Killed)
        {
        }
        // Taken away before the restarts, or a count that has not run out, as with 1000, would go
        // on through them.
        disk.Before = null;
        // The first start may have to finish what the death interrupted; the later ones show that
        // nothing is paid again.
        for (var start = 0; start < 3; start++)
        {
            Kill();
            Come();
            Assert.Equal(Earned, Ada.Data.gameData.GoldCoinCount);
        }
        Assert.Equal(Id(Ben), Assert.Single(PellUserProfileData.Current.PlayerFriends!).Id);

        // He is new only once, even to a service whose friends have parted and whose game tells tales.
        Assert.True(Do(Ben, () => PellUserProfileManager.Instance!.RemoveFriend(Id(Ada))));
        // Ben's own game now denies that he came by a link. He becomes a friend again, yet Ada's
        // gold stays the same, so the payment can't hang on what his game says.
        Ben.Data.gameData.InstallThroughLink = 0;
        Assert.Equal(LinkResult.Friends, Follow(link));
        Come();
        Assert.Equal(Earned, Ada.Data.gameData.GoldCoinCount);
    }

    [Fact]
    public void ForgedInvitationsPayNothing()
    {
        // The link itself is not needed, but the invitation in Ada's data is read right after it
        // is made.
        Invite();
        var invitation = Ada.Data.userData.PlayerInvitation;
        BecomeBen();
        // Four links that must fail, each for its own reason: an invented invitation, one that
        // looks like a path, Ben's own ID, and an address without a referral.
        Assert.Equal(LinkResult.Refused, Follow(Link(Id(Ada), "AAAABBBBCCCCDDDD")));
        Assert.Equal(LinkResult.Refused, Follow(Link(Id(Ada), "../../PellPlayers")));
        Assert.Equal(LinkResult.Own, Follow(Link(Id(Ben), invitation)));
        Assert.Equal(LinkResult.None, Follow("https://anywhere/?referrer=utm_source"));

        // Nobody writes his own reward, or takes another's.
        var coins = new Mailbox<ReferralCoins>("referrals", "Coins");
        // Even the owner of the invitation can't put coins into its mailbox; null says that no
        // letter was added.
        Assert.Null(Do(Ada, () => coins.Add(invitation, new() { Coins = 99 })));
        Assert.Equal(LinkResult.Friends, Follow(Link(Id(Ada), invitation)));
        // Ben knows the invitation from the link, but he sees an empty mailbox and can't remove
        // the credit by its ID. It is still there when Ada comes to collect it.
        Assert.Empty(Do(Ben, () => coins.Load(invitation))!);
        var credit = Assert.Single(Do(Ada, () => coins.Load(invitation))!);
        Assert.False(Do(Ben, () => coins.Remove(invitation, credit.Id)));
        Come();
        Assert.Equal(Earned, Ada.Data.gameData.GoldCoinCount);
    }

    /// <summary>Who has played before becomes a friend by such a link, and nothing else.</summary>
    [Fact]
    public void OldPlayersBringNoCoins()
    {
        // One finished level before the link is followed is enough to make Ben an old player.
        Ben.Do(() => Ben.Data.EndLevel(LevelEnd.Completed, 900));
        var link = Invite();
        BecomeBen();
        Assert.Equal(LinkResult.Friends, Follow(link));
        Come();
        Assert.Equal(Gold, Ada.Data.gameData.GoldCoinCount);
    }

    /// <summary>Nobody hears of a link before there is a profile. Meanwhile another friend sends one, and a web page offers its own.</summary>
    [Fact]
    public void EachLinkThatWaitsMakesAFriend()
    {
        using var cleo = Join("Cleo");
        var link = Invite();
        Assert.Equal(LinkResult.NeedsProfile, Follow(link));
        Assert.Equal(LinkResult.NeedsProfile, Follow(Do(cleo, ReferralShare.GetFriendLink)));
        // Cleo's ID with an invented invitation, while her true link already waits. It must
        // neither push that one out nor spoil it.
        Assert.Equal(LinkResult.NeedsProfile, Follow(Link(Id(cleo), "AAAABBBBCCCCDDDD")));
        BecomeBen();
        Come();
        // The friends are fetched anew before they are read, and both sides are sorted, as the
        // order in which friends arrive doesn't matter.
        Assert.Equal(new[] { Id(Ada), Id(cleo) }.Order(), Do(Ben, async () =>
        {
            await PellUserProfileData.Current.FetchFriends();
            return PellUserProfileData.Current.PlayerFriends!;
        }).Select(friend => friend.Id).Order());
        Assert.Equal((Earned, 2), (Ada.Data.gameData.GoldCoinCount, Ben.Data.gameData.InstallThroughLink));
        Assert.Empty(Ben.Data.gameData.followedLinks);
    }

    /// <summary>Whoever follows a link to a race twice is challenged once, and his victory counts.</summary>
    [Fact]
    public void ALinkBringsAChallenge()
    {
        var link = Do(Ada, () => ReferralShare.GetReferralLink(new() { LevelNumber = 3, Timer = 95 }));
        Assert.Equal(LinkResult.NeedsProfile, Follow(link));
        BecomeBen();
        // The first call left the link waiting, and BecomeBen has followed it. This is the second
        // time, and still there must be a single letter.
        Assert.Equal(LinkResult.Friends, Follow(link));
        var letter = Assert.Single(Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!);
        Assert.Equal((3, 95, Id(Ada), "Ada"), (letter.Content.LevelNo, letter.Content.TargetTimer, letter.Content.ChallengerID, letter.Content.ChallengerName));
        // The content doesn't know its letter by itself; the ID has to be filled in before a
        // result can be reported for it.
        letter.Content.ChallengeID = letter.Id;
        Assert.Equal("Successful", Do(Ben, () => Ben.Data.UpdateChallengeStatus(letter.Content, ChallengeFriends.Victory)));

        // Nobody makes up another's race, to win or lose against him.
        Assert.Equal(LinkResult.Friends, Follow(Link(Id(Ada), Ada.Data.userData.PlayerInvitation, new() { LevelNumber = 3, Timer = 9999 })));
        // Empty for two reasons: the victory has taken the true letter away, and the race with
        // 9999 was never delivered, although its link still counted for friendship.
        Assert.Empty(Do(Ben, () => ChallengeFriends.Mail.Load(Id(Ben)))!);
    }

    /// <summary>
    /// Puts a link together by hand, so that a test can join a player, an invitation and a race
    /// that don't belong together.
    /// </summary>
    private static string Link(string player, string invitation, ChallengeData? race = null) =>
        UtilityData.ReferralLink + ShareToken.Write(new ReferralData { name = invitation, playerId = player, Challanged = race ?? new() });

    private string Invite()
    {
        var link = Do(Ada, () => ReferralShare.GetReferralLink());
        // The link goes to other people, so the ID of Ada's device must not be readable in its
        // token.
        Assert.DoesNotContain(DeviceId.Current, ShareToken.Read<ReferralData>(ShareToken.Find(link, ShareToken.ReferralKey))!.name);
        ReferralShare.Note(() => { }, () => { });
        Ada.Step();
        return link;
    }

    private LinkResult Follow(string link) => Do(Ben, () => Ben.Data.FollowLink(link));

    private void BecomeBen()
    {
        Assert.True(Do(Ben, () => PellUserProfileManager.Instance!.CreateNewUser("Ben", 1)));
        // These frames let the new profile take up the links that have waited for it; tests look
        // at the outcome right after this call.
        Ben.Step(5);
    }

    /// <summary>Ada comes to the menu.</summary>
    private void Come()
    {
        // Nothing waits for Refresh here. Its work goes on in the frames that follow, and a
        // planned death may come out of either call.
        Ada.Do(static () => PellUserProfileManager.Instance!.Refresh());
        Ada.Step(30);
    }
}
