/*
 * Checks the store twice: the exchange deals directly on the game's data, and then whole purchases
 * made by mouse through the pages. In the second test each Play is a run of its own on one shared
 * disk, and it ends without closing the game. The later runs therefore count on what the earlier
 * ones have left, and their order matters.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using BrindleCove.Services;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class StoreTests
{
    /// <summary>What the player gives, what he gets, and that one less of the price changes nothing.</summary>
    [Theory]
    [InlineData("10 SilverCoin 1 Coin, 100 SilverCoin 10 Coin, 200 SilverCoin 23 Coin, 500 SilverCoin 54 Coin, 1000 SilverCoin 107 Coin, 2000 SilverCoin 215 Coin")]
    [InlineData("10 SilverKey 1 Key, 20 SilverKey 2 Key")]
    [InlineData("50 SilverCoin 1 Key, 100 SilverCoin 2 Key, 10 Coin 1 Key, 20 Coin 2 Key")]
    [InlineData("1 Key 5 Coin, 5 Key 25 Coin, 10 Key 50 Coin")]
    public void EachExchangeHasItsPrice(string column)
    {
        var deals = new[] { Prices.SilverIntoGold, [Prices.SilverKeys(10), Prices.SilverKeys(20)], Prices.CoinsIntoKeys, Prices.KeysIntoGold };
        // The column is only looked up among the four lists, written as price, from, amount, to.
        // The loop below goes through all deals in each case.
        Assert.Contains(column, deals.Select(list => string.Join(", ", list.Select(deal => $"{deal.Price} {deal.From} {deal.Amount} {deal.To}"))));
        foreach (var deal in deals.SelectMany(list => list))
        {
            using var game = new ShellGame();
            // For "10 SilverCoin 1 Coin" the player holds 9 and is refused, and the 9 stay. One
            // more makes 10, and the deal leaves 0 silver and 1 gold.
            game.Data.Pay(deal.From, deal.Price - 1);
            Assert.False(game.Data.Change(deal));
            Assert.Equal((deal.Price - 1, 0), (game.Data.Owned(deal.From), game.Data.Owned(deal.To)));

            game.Data.Pay(deal.From, 1);
            Assert.True(game.Data.Change(deal));
            Assert.Equal((0, deal.Amount), (game.Data.Owned(deal.From), game.Data.Owned(deal.To)));
        }
    }

    /// <summary>By mouse, from the menu on. The program dies the moment that something was paid, and has paid it.</summary>
    [Fact]
    public void WhatIsPaidOutlivesTheProgram()
    {
        var disk = new MemoryDisk();
        Play(hand => hand.Click(Find<DailyGiftPage>().Tracks[1].FreeClaimButton!.Object));
        Play(hand =>
        {
            // The panel is up after the advert, but nobody presses its button before the game
            // dies. The coins must be there all the same.
            Visit<StorePage>(hand).Click(Offer(AdvertReward.GoldCoins)).Wait(7);
            Assert.True(Find<StorePage>().GoldCoinRewardAdPanel!.Object.IsShown);
        });
        Play(hand =>
        {
            Visit<StorePage>(hand);
            Visit<ConverterPage>(hand).Click(Find<ConverterPage>().Deals.First(deal => deal.From == StorePageID.Coin).Object);
        });
        Play(hand => Visit<StorePage>(hand).Click(Find<StorePage>().Tabs!.Buttons[1].Object).Wait(1).Click(Find<StorePage>().BuyKey!.Object));
        Play(hand => Visit<FreeSpinWheel>(hand).Click(Find<FreeSpinWheel>().SpinWheelButton!.Object));
        Play(hand =>
        {
            var game = DataManager.Instance.gameData;
            // The first two games leave 3 keys and 20 coins. The next two each pay 10 coins for
            // one key, and the wheel takes one of five spins. Its prize is random, so only its
            // limits can be checked.
            Assert.Equal((3 + 1 + 1, 4), (game.KeyCount, game.FreeSpinCount));
            Assert.InRange(game.GoldCoinCount, 20 - 10 - 10 + FreeSpinWheel.PrizeOf(1), 20 - 10 - 10 + FreeSpinWheel.PrizeOf(5));
        });

        Play(hand =>
        {
            Visit<StorePage>(hand).Click(Offer(AdvertReward.GoldCoins)).Wait(7).Click(Find<StorePage>().GoldCoinRewardAdPanel!.CollectButton!.Object).Tap(Key.Escape).Wait(2);
            Assert.Null(Find<StorePage>());
            Assert.Equal(DataManager.Instance.gameData.GoldCoinCount, Find<WalletCounter>().Object.Require<Chip>().Count!.Value);
        });

        // Disposing without closing is how a killed game ends.
        void Play(Action<Hand> deeds)
        {
            using var game = new GameHost(content with { IsTest = true, Disk = disk });
            LocalServices.Install("", "no content", "Ada");
            game.Scenes.Load(UtilityData.newMainMenuSceneName);
            var hand = new Hand(game).Wait(1);
            DataManager.Instance.gameData.StartingWelcomeBonusClaimed = true;
            hand.Wait(6);
            deeds(hand);
        }

        static Hand Visit<T>(Hand hand) where T : Component, IPage => hand.Click(GameHost.Current.DoorTo<T>()).Wait(1);

        static SceneObject Offer(AdvertReward reward) => Find<StorePage>().Object.AllBelow<AdvertOffer>().First(offer => offer.Reward == reward).Object;
    }

    /// <summary>
    /// Shared by all runs. The "with" in Play makes a copy for each, with the disk of the test.
    /// </summary>
    private static readonly HostOptions content =
        PlannedScenes.Open(UtilityData.newMainMenuSceneName, StorePage.Scene, ConverterPage.Scene, FreeSpinWheel.Scene, TownNotice.Scene);

    /// <summary>
    /// Gives null when no such page is open, in spite of the "!". The test relies on that after
    /// Escape.
    /// </summary>
    private static T Find<T>() where T : class => GameHost.Current.Scenes.Find<T>()!;
}
