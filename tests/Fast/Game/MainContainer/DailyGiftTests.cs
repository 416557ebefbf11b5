using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class DailyGiftTests
{
    /// <summary>What a present holds, by the keys that the player has and the gifts that he had before.</summary>
    [Theory]
    [InlineData(GiftKind.Gold, 0, 0, 5)]
    [InlineData(GiftKind.Gold, 0, 2, 55)]
    [InlineData(GiftKind.Gold, 0, 4, 105)]
    [InlineData(GiftKind.Gold, 0, 9, 55)]        // the second week
    [InlineData(GiftKind.Key, 0, 0, 3)]
    [InlineData(GiftKind.Key, 1, 0, 2)]
    [InlineData(GiftKind.Key, 2, 0, 1)]
    [InlineData(GiftKind.Timer, 0, 0, 45)]
    [InlineData(GiftKind.Life, 0, 0, 5)]
    public void APresentIsOpenedOnce(GiftKind kind, int keys, int gifts, int amount)
    {
        using var game = new ShellGame();
        (game.Data.gameData.KeyCount, game.Data.gameData.dailyrewardCount) = (keys, gifts);
        var track = GiftTrack.All[(int)kind];

        Assert.Equal((amount, 0), (game.Data.OpenGift(track), game.Data.OpenGift(track)));
        Assert.Equal(kind is GiftKind.Gold or GiftKind.Key, game.Data.gameData.DailyGiftOffer.completed);
    }

    /// <summary>The player opens the present first, and is offered the rest of the gold after it. It is paid once a day.</summary>
    [Fact]
    public void OpenedGoldCanStillBeTripled()
    {
        using var game = new ShellGame();
        Assert.Equal(0, game.Data.TripleGold());
        game.Data.OpenGift(GiftTrack.All[0]);
        Assert.True(game.Data.CanTripleGold);
        Assert.Equal((10, 0, 15), (game.Data.TripleGold(), game.Data.TripleGold(), game.Data.GetGoldCoinCount()));
    }

    [Fact]
    public void EachStepTakesItsAdvertsAndTheTrackEnds()
    {
        using var game = new ShellGame();
        var gold = GiftTrack.All[0];
        game.Data.WatchForGift(gold);               // the present is still shut
        game.Data.OpenGift(gold);
        var coins = new List<int>();
        for (var advert = 0; advert < 9; advert++)
        {
            var before = game.Data.GetGoldCoinCount();
            game.Data.WatchForGift(gold);
            coins.Add(game.Data.GetGoldCoinCount() - before);
        }

        Assert.Equal([5, 0, 10, 0, 0, 15], coins.Take(6));
        Assert.InRange(coins[6], 5, 9);
        Assert.Equal([0, 0], coins.Skip(7));
    }

    /// <summary>The week's last gift brings the box. It waits, also for a killed game, and pays once.</summary>
    [Fact]
    public void TheMysteryBoxWaitsAndPaysOnce()
    {
        var disk = new MemoryDisk();
        for (var day = 1; day <= GiftTrack.Week; day++)
        {
            using var game = new ShellGame(disk);
            Assert.False(game.Data.TakeMysteryBox(200, 0));
            game.Data.gameData.dailyGift.Collected[0] = 0;
            game.Data.OpenGift(GiftTrack.All[0]);
            game.Step();
        }

        using var last = new ShellGame(disk);
        Assert.Equal((true, false), (last.Data.TakeMysteryBox(200, 10), last.Data.TakeMysteryBox(200, 10)));
        Assert.Equal((GiftTrack.Week * 5 + 150 + 200, 10), (last.Data.GetGoldCoinCount(), last.Data.gameData.KeyCount));
    }

    /// <summary>Two go with each box, also when the player comes back to it another day.</summary>
    [Fact]
    public void SmallParcelsHaveALimit()
    {
        var disk = new MemoryDisk();
        using (var game = new ShellGame(disk))
        {
            Assert.False(game.Data.TakeParcel(75, 0));
            game.Data.gameData.dailyGift.HasMysteryBox = true;
            Assert.True(game.Data.TakeParcel(5, 1));
            game.Step();
        }
        using var next = new ShellGame(disk, ShellGame.WithServices) { DeviceTime = new(2030, 3, 4, 10, 0, 0) };
        next.Step(5);
        Assert.Equal((0, true), (next.Data.TakenOf(GiftTrack.All[0]), next.Data.gameData.dailyGift.HasMysteryBox));
        Assert.Equal((true, false), (next.Data.TakeParcel(10, 0), next.Data.TakeParcel(75, 0)));
        Assert.Equal((15, 1), (next.Data.GetGoldCoinCount(), next.Data.gameData.KeyCount));
        next.Data.TakeMysteryBox(0, 0);
        next.Data.gameData.dailyGift.HasMysteryBox = true;
        Assert.Equal(DataManager.ParcelsOfBox, next.Data.ParcelsLeft);
    }
}
