using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class StoreTests
{
    /// <summary>What the player gives, what he gets, and that one less of the price changes nothing.</summary>
    [Theory]
    [InlineData("10 SilverCoin 1 Coin, 100 SilverCoin 10 Coin, 200 SilverCoin 23 Coin, 500 SilverCoin 54 Coin, 1000 SilverCoin 107 Coin, 2000 SilverCoin 215 Coin")]
    [InlineData("10 SilverKey 1 Key, 20 SilverKey 2 Key, 50 SilverCoin 1 Key, 100 SilverCoin 2 Key, 10 Coin 1 Key, 20 Coin 2 Key")]
    [InlineData("1 Key 5 Coin, 5 Key 25 Coin, 10 Key 50 Coin")]
    public void EachExchangeHasItsPrice(string column)
    {
        var deals = new[] { Exchange.Silver, Exchange.ForKeys, Exchange.Keys };
        Assert.Contains(column, deals.Select(list => string.Join(", ", list.Select(deal => $"{deal.Price} {deal.From} {deal.Amount} {deal.To}"))));
        foreach (var deal in deals.SelectMany(list => list))
        {
            using var game = new ShellGame();
            game.Data.Pay(deal.From, deal.Price - 1);
            Assert.False(game.Data.Change(deal));
            Assert.Equal((deal.Price - 1, 0), (game.Data.Owned(deal.From), game.Data.Owned(deal.To)));

            game.Data.Pay(deal.From, 1);
            Assert.True(game.Data.Change(deal));
            Assert.Equal((0, deal.Amount), (game.Data.Owned(deal.From), game.Data.Owned(deal.To)));
        }
    }
}
