/*
 * Sends coins and keys between two befriended players and counts purses, waiting gifts and the
 * service's post after each disturbance. A gift leaves the giver's purse at once and stays in
 * unsentGifts until the service has answered; the taker notes its id in takenPost, so it pays only
 * once. The tests cut, garble or hang Ada's line, silence Ben's or kill Ada's game between these
 * steps. Gifts looks at the post through Ben's game, which trouble on Ada's line doesn't touch.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Coins and keys go from one player to another, and neither gets lost nor more on their way.</summary>
public sealed class GiftTests : TwoPlayers
{
    private static readonly HostOptions content = PlannedScenes.Open(ValuePanel.Scene, StorePage.Scene);

    public GiftTests() : base(content)
    {
        // CreateShare refuses a receiver who is no friend, so friendship comes first. Both begin
        // with 50 coins and 5 keys.
        Befriend();
        foreach (var game in new[] { Ada, Ben })
            (game.Data.gameData.GoldCoinCount, game.Data.gameData.KeyCount) = (50, 5);
    }

    [Theory]
    [InlineData(StorePageID.Coin, 30)]
    [InlineData(StorePageID.Key, 5)]
    public void AGiftIsTakenOnce(StorePageID kind, int amount)
    {
        // Both own the same, so Ben's number serves for Ada too: with 30 coins she must fall to 20
        // and he rise to 80.
        var before = Ben.Data.Owned(kind);
        Assert.True(Do(Ada, () => SharingManager.CreateShare(Id(Ben), SharingData.Of(amount, kind))));
        Assert.Equal(before - amount, Ada.Data.Owned(kind));

        // The service doesn't hear that it was taken, and the game is ended.
        var gift = Assert.Single(Gifts());
        Silence(Ben);
        Claim(gift);
        // The second claim finds the id already in takenPost and must add nothing.
        Claim(gift);
        Silence(Ben, false);
        Assert.Equal(before + amount, Ben.Data.Owned(kind));
        // A game started from Ben's disk must know both the new amount and the id. If only one of
        // them were saved, the gift would be lost or paid again.
        using (var later = new ShellGame(Ben.Disk))
            Assert.Equal((before + amount, gift.Id), (later.Data.Owned(kind), Assert.Single(later.Data.gameData.takenPost)));

        Assert.Empty(Gifts());          // which also clears it away
        // Without the note of what was taken, an empty list proves that the service itself no
        // longer holds the gift.
        Ben.Data.gameData.takenPost.Clear();
        Assert.Empty(Gifts());
    }

    [Fact]
    public void WhatDoesntArriveStaysWithTheGiver()
    {
        // A refusal differs from silence: the coins stay with Ada and nothing is kept to be sent
        // again.
        Assert.False(Do(Ada, () => SharingManager.CreateShare("NOBODY00", SharingData.Of(30, StorePageID.Coin))));
        Assert.Equal(50, Ada.Data.gameData.GoldCoinCount);
        Assert.False(Do(Ada, () => SharingManager.CreateRequest("../../x", SharingData.Of(30, StorePageID.Coin))));

        Do(Ben, () => PellUserProfileManager.Instance!.RemoveFriend(Id(Ada)));
        Assert.False(Do(Ada, () => SharingManager.CreateShare(Id(Ben), SharingData.Of(30, StorePageID.Coin))));
        Assert.Equal((50, 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.unsentGifts.Count));
        Assert.Empty(Gifts());
    }

    /// <summary>The line is cut before the service's answer comes through it, or a page to sign in answers instead.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AGiftWithoutAnAnswerIsPaidAndArrivesOnce(bool hasArrived)
    {
        // The wish is signed with another name.
        Do(Ben, () => SharingData.Requests.Add(Id(Ada), new() { value = 30, type = "Gold Coin", senderId = Id(Ben), senderName = "Zoe" }));
        var wish = Assert.Single(Do(Ada, () => SharingData.Requests.Load(Id(Ada)))!);
        // The panel takes the name from the fetched friends by the sender's id, so it must say Ben
        // although the wish is signed Zoe.
        Do(Ada, PellUserProfileData.Current.FetchFriends);
        ValuePanel panel = null!;
        Ada.Do(() => Page.Open<ValuePanel>(Ada.Host, page => (panel = page).OpenForAcceptRequest(wish, () => { })));
        Ada.Hand.Wait(1);
        Assert.Equal(LocalizationManager.Localize("Gift_For", "Ben"), panel.sendTousernameText!.Text);

        var line = LineOf(Ada);
        // Here send carries out the real request. In one case it runs and its answer is thrown
        // away, so the service has the gift; in the other it never runs and a web page comes back.
        line.Trouble = async send =>
        {
            if (!hasArrived)
                return new() { Content = new StringContent("<html>Sign in</html>") };
            await send();
            throw new HttpRequestException("The line is cut.");
        };
        Ada.Hand.Click(panel.ShareButton!.Object).Wait(1);
        Assert.Equal(LocalizationManager.Localize("Gift_Waiting", "Ben"), panel.DoneText!.Text);
        // Ada has paid, 50 - 30 = 20, and one gift still waits, since she can't tell whether it
        // arrived.
        Assert.Equal((20, 1, hasArrived ? 1 : 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.unsentGifts.Count, Gifts().Count));

        line.Trouble = static send => send();
        // Time enough for the gift to be sent again. If the first attempt had arrived, the second
        // must not put another gift beside it, and the wish must be gone too.
        Wait(61);
        Assert.Equal((20, 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.unsentGifts.Count));
        Assert.Equal(30, Assert.Single(Gifts()).Content.value);
        Assert.Empty(Do(Ada, () => SharingData.Requests.Load(Id(Ada)))!);
    }

    /// <summary>Whoever is asked for a key and has none finds himself before the keys, and then goes on giving.</summary>
    [Fact]
    public void AWishLeadsToWhatItTakes()
    {
        Ada.Data.gameData.KeyCount = 0;
        Do(Ben, () => SharingData.Requests.Add(Id(Ada), SharingData.Of(1, StorePageID.Key)));
        var wish = Assert.Single(Do(Ada, () => SharingData.Requests.Load(Id(Ada)))!);
        ValuePanel panel = null!;
        Ada.Do(() => Page.Open<ValuePanel>(Ada.Host, page => (panel = page).OpenForAcceptRequest(wish, () => { })));
        Ada.Hand.Wait(1).Click(panel.ShareButton!.Object).Wait(1);
        var store = Ada.Host.Scenes.Find<StorePage>()!;
        // The second tab is the one with the keys.
        Assert.Equal(1, store.Tabs!.Selected);

        // One key is bought, leaving 40 of 50 coins. Escape leads back to the same panel, where
        // the same button now gives the key away.
        Ada.Hand.Click(store.BuyKey!.Object).Wait(1).Tap(Key.Escape).Wait(1).Click(panel.ShareButton.Object).Wait(1);
        Assert.Equal((40, 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.KeyCount));
        Assert.Equal("Key", Assert.Single(Gifts()).Content.type);
    }

    /// <summary>The giver's game is killed before the service has heard of the gift, or before it hears the answer.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AGiftOnItsWayArrivesOnceAfterAKill(bool hasArrived)
    {
        Assert.True(Do(Ben, () => SharingManager.CreateRequest(Id(Ada), SharingData.Of(30, StorePageID.Coin))));
        var wish = Assert.Single(Do(Ada, () => SharingData.Requests.Load(Id(Ada)))!);
        LineOf(Ada).Trouble = async send =>
        {
            if (hasArrived)
                await send();
            // This task never ends, so the giver is still waiting when her game is killed.
            return await new TaskCompletionSource<HttpResponseMessage>().Task;
        };
        // The result is dropped on purpose: it never comes, and waiting for it would hang the
        // test.
        Ada.Do(() => _ = SharingManager.CreateShare(Id(Ben), SharingData.Of(30, StorePageID.Coin), wish.Id));
        Ada.Step(3);
        Assert.Equal((1, hasArrived ? 1 : 0), (Ada.Data.gameData.unsentGifts.Count, Gifts().Count));
        Kill();
        // The game started after the kill finds the gift in its save and sends it again.
        Wait(1);
        Assert.Equal((20, 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.unsentGifts.Count));
        Assert.Equal(30, Assert.Single(Gifts()).Content.value);
        Assert.Empty(Do(Ada, () => SharingData.Requests.Load(Id(Ada)))!);
    }

    [Fact]
    public void AGiftThatNobodyTakesComesBackAfterAKill()
    {
        // The gift is laid into the save without taking coins for it. No such friend exists, so
        // the 30 come back on top of the 50.
        Ada.Data.gameData.unsentGifts.Add(new() { mark = "m", friend = "NOBODY00", gift = new() { value = 30, type = "Gold Coin", senderId = Id(Ada) } });
        Ada.Data.SaveGameData();
        // The save has to reach the disk before the kill, or there would be nothing to give back.
        Ada.Step();
        Kill();
        Wait(1);
        Assert.Equal((80, 0), (Ada.Data.gameData.GoldCoinCount, Ada.Data.gameData.unsentGifts.Count));
    }

    [Fact]
    public void APurseNeverOverflows()
    {
        // Ben already has 50 coins. A plain sum would wrap round to a negative number; the purse
        // must stop at the largest int.
        Claim(new("1", default, new() { value = int.MaxValue, type = "Gold Coin", senderId = Id(Ada) }));
        Assert.Equal(int.MaxValue, Ben.Data.gameData.GoldCoinCount);
    }

    /// <summary>
    /// Ada's game names Ben as the sender, and the answer must be null.
    /// </summary>
    [Fact]
    public void NobodySignsForAnother() =>
        Assert.Null(Do(Ada, () => SharingData.Shares.Add(Id(Ben), new() { value = 9, type = "Key", senderId = Id(Ben) })));

    /// <summary>
    /// A negative amount, zero and an unknown kind each leave the gift without a sender.
    /// </summary>
    [Theory]
    [InlineData(-5, "Gold Coin")]
    [InlineData(0, "Key")]
    [InlineData(5, "Ruby")]
    public void WhatMakesNoSenseIsNoGift(int value, string type) => Assert.Null(new SharingData { value = value, type = type, senderId = Id(Ada) }.Sender);

    private IReadOnlyList<Document<SharingData>> Gifts() => Do(Ben, () => SharingData.Shares.Load(Id(Ben)))!;

    private void Claim(Document<SharingData> gift)
    {
        // The claim runs inside Ben's game; the frames after it give the save time to reach his
        // disk.
        Ben.Do(() => SharingManager.Claim(gift));
        Ben.Step(5);
    }
}
