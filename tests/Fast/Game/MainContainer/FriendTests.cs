/*
 * Follows friendships between two players from both sides: asking, accepting, declining, removing,
 * and attempts to gain a friend who hasn't agreed. Do runs a call in the game of one player, and
 * People and PellUserProfileData.Current then stand for that player. Ask sends a request, Requests
 * reads a mailbox, and BondOf fetches from the service before it answers. Several tests take only
 * a part of a step, to see what the service makes of it.
 */
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>How two players become friends, and what a hostile one can't do.</summary>
public sealed class FriendTests : TwoPlayers
{
    [Fact]
    public void AskedAndAccepted()
    {
        Assert.Equal(RequestResult.Sent, Ask(Ada, Ben));
        // Asking twice is answered alike both times but leaves a single request in the mailbox, as
        // checked below.
        Assert.Equal(RequestResult.Sent, Ask(Ada, Ben));
        Assert.Equal(Bond.Asked, BondOf(Ada, Ben));
        var request = Assert.Single(Requests(Ben));
        Assert.Equal((Id(Ada), "Pending"), (request.Content.SenderPlayerID, request.Content.RequestStatus));

        Assert.True(Do(Ben, () => People.AcceptFriendRequest(Id(Ada), request.Id)));
        Wait(1);
        Assert.Equal((Bond.Friend, Bond.Friend), (BondOf(Ada, Ben), BondOf(Ben, Ada)));
        Assert.Empty(Requests(Ben));

        // One side is enough to end a friendship for both, and afterwards either may ask again.
        Assert.True(Do(Ada, () => People.RemoveFriend(Id(Ben))));
        Assert.Equal((Bond.Stranger, Bond.Stranger), (BondOf(Ada, Ben), BondOf(Ben, Ada)));
        Assert.Equal(RequestResult.Sent, Ask(Ben, Ada));
    }

    [Fact]
    public void ANoIsNoForever()
    {
        Ask(Ada, Ben);
        Assert.True(Do(Ben, () => People.DeclineFriendRequest(Id(Ada), Requests(Ben)[0].Id)));
        Assert.Equal((Bond.Stranger, Bond.Stranger), (BondOf(Ada, Ben), BondOf(Ben, Ada)));
        // A declined request doesn't bar the next one: it is sent as usual and arrives.
        Assert.Equal(RequestResult.Sent, Ask(Ada, Ben));
        Assert.Single(Requests(Ben));
    }

    [Fact]
    public void WhoWantsTheSameIsAFriendAtOnce()
    {
        Ask(Ada, Ben);
        // Ada's request is still waiting, so Ben's own counts as his yes and nobody has to accept
        // anything.
        Assert.Equal(RequestResult.Friends, Ask(Ben, Ada));
        Wait(1);
        Assert.Equal((Bond.Friend, Bond.Friend), (BondOf(Ada, Ben), BondOf(Ben, Ada)));
    }

    /// <summary>Ada last heard that Ben is her friend, or thinks about it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatWasKnownIsAskedForAgain(bool wereFriends)
    {
        Ask(Ada, Ben);
        if (wereFriends)
            Assert.Equal(RequestResult.Friends, Ask(Ben, Ada));
        // This also brings Ada's game up to date. Ben then changes the bond without her fetching
        // it again, so her next request starts from outdated knowledge and still has to be sent.
        Assert.Equal(wereFriends ? Bond.Friend : Bond.Asked, BondOf(Ada, Ben));
        Assert.True(Do(Ben, () => wereFriends ? People.RemoveFriend(Id(Ada)) : People.DeclineFriendRequest(Id(Ada), Requests(Ben)[0].Id)));
        Assert.Equal(RequestResult.Sent, Ask(Ada, Ben));
        Assert.Single(Requests(Ben));
    }

    /// <summary>Each began something, and his game ended after the first step.</summary>
    [Fact]
    public void AnInterruptedStepIsTakenAgain()
    {
        // Only the letter is laid into the mailbox, which makes no bond yet. Asking properly
        // completes the step, and the Assert.Single below shows that no second letter was added.
        Do(Ada, () => FriendRequest.Mail.Add(Id(Ben), new() { SenderPlayerID = Id(Ada) }));
        Assert.Equal(Bond.Stranger, BondOf(Ada, Ben));
        Assert.Equal(RequestResult.Sent, Ask(Ada, Ben));
        Assert.Equal(Bond.Asked, BondOf(Ada, Ben));

        var request = Assert.Single(Requests(Ben)).Id;
        // Ben's half: the friend is entered but the letter still lies there. Accepting has to
        // succeed nevertheless and clear it away.
        Assert.True(Do(Ben, () => Ben.Data.AddFriendInDB(Id(Ada))));
        Assert.True(Do(Ben, () => People.AcceptFriendRequest(Id(Ada), request)));
        Assert.Empty(Requests(Ben));
        Assert.Equal((Bond.Friend, Bond.Friend), (BondOf(Ada, Ben), BondOf(Ben, Ada)));
    }

    [Fact]
    public void NobodyMakesFriendsAlone()
    {
        // Posts straight to the service, past the checks of the game, so the refusal comes from
        // the service itself.
        Assert.Equal("ERROR", Post(Ada, DatabaseLink.URLAddFriendRequestInDBLink,
            ("FriendRequestID", "forged"), ("PlayerID", Id(Ada)), ("FriendPlayerID", Id(Ben)), ("RequestStatus", "Pending")));
        Assert.False(Do(Ada, () => Ada.Data.AddFriendInDB(Id(Ben))));
        Ask(Ada, Ben);
        // Her own request gives Ada no right to enter the friendship; only the one who was asked
        // can do that.
        Assert.False(Do(Ada, () => Ada.Data.AddFriendInDB(Id(Ben))));

        // He keeps the letter after saying yes, to use it again.
        Assert.True(Do(Ben, () => Ben.Data.AddFriendInDB(Id(Ada))));
        Assert.True(Do(Ada, () => People.RemoveFriend(Id(Ben))));
        // The same call worked two lines earlier. Once Ada has ended the friendship, the old
        // letter is worth nothing.
        Assert.False(Do(Ben, () => Ben.Data.AddFriendInDB(Id(Ada))));
        Assert.Equal(Bond.Stranger, BondOf(Ada, Ben));
    }

    /// <summary>
    /// Empty, unknown or malformed ids all end in the same plain answer and not in an exception.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("NOBODY22")]
    [InlineData("../../../players")]
    [InlineData("<b>ABCDE</b>|--|--|")]
    public void NobodyIsAskedWhoIsntThere(string id) => Assert.Equal(RequestResult.Nobody, Do(Ada, () => People.SendFriendRequest(id)));

    /// <summary>
    /// Has to be read inside the call given to Do, so that it is the manager of the player whose
    /// turn it is.
    /// </summary>
    private static PellUserProfileManager People => PellUserProfileManager.Instance!;

    private static RequestResult Ask(ShellGame from, ShellGame to)
    {
        var result = Do(from, () => People.SendFriendRequest(Id(to)));
        from.Step();
        return result;
    }

    private static IReadOnlyList<Document<FriendRequest>> Requests(ShellGame game) => Do(game, () => FriendRequest.Mail.Load(Id(game)))!;

    /// <summary>As the service knows it.</summary>
    private static Bond BondOf(ShellGame game, ShellGame other)
    {
        // The second fetch runs only if the first succeeds, and a failure of either fails the
        // test, so an outdated bond is never compared.
        Assert.True(Do(game, async () => await PellUserProfileData.Current.FetchFriends() && await PellUserProfileData.Current.FetchRequests()));
        return PellUserProfileData.Current.BondWith(Id(other));
    }
}
