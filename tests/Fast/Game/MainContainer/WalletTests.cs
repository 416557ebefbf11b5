using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class WalletTests
{
    [Theory]
    [InlineData(-1, 0, 0)]      // the effect refreshes the counters when its coins land
    [InlineData(0, 1, 1)]
    [InlineData(1, 0, 1)]
    public void CountersRefreshAfterTheDelay(int delay, int refreshesSoon, int refreshesInAll)
    {
        using var game = new ShellGame();
        var refreshes = 0;
        game.Data.OnUIUpdate += () => refreshes++;

        game.Data.AddGoldCoinCount(5, delay);
        game.Step(2);
        Assert.Equal((5, refreshesSoon), (game.Data.GetGoldCoinCount(), refreshes));
        game.Step(70);
        Assert.Equal(refreshesInAll, refreshes);
    }

    /// <summary>Others send numbers, too.</summary>
    [Fact]
    public void NoNumberMakesThePurseNegative()
    {
        using var game = new ShellGame();
        game.Data.AddGoldCoinCount(5000, -1);
        foreach (var (given, owned) in new[] { (int.MaxValue, int.MaxValue), (int.MinValue, 0), (5000, 5000), (RaceClaim.Of(1_500_000_000, 5, 1).coins, 10_000) })
        {
            game.Data.AddGoldCoinCount(given, -1);
            Assert.Equal(owned, game.Data.GetGoldCoinCount());
        }
    }

    [Theory]
    [InlineData(DeductGoldCoinCountID.LEVEL_HINT, 5, true, 0)]
    [InlineData(DeductGoldCoinCountID.LEVEL_HINT, 4, false, 4)]
    [InlineData(DeductGoldCoinCountID.PUZZLE_SKIP, 12, true, 2)]
    [InlineData(DeductGoldCoinCountID.SOLVING_HINT, 0, true, 0)]        // has no price
    public void HelpIsPaidOrRefused(DeductGoldCoinCountID help, int coins, bool isPaid, int left)
    {
        using var game = new ShellGame();
        game.Data.gameData.GoldCoinCount = coins;
        game.Data.gameData.CurrentLevel = 3;

        Assert.Equal(isPaid, game.Data.DeductGoldCoinCount(help));
        Assert.Equal((left, coins - left), (game.Data.GetGoldCoinCount(), game.Data.levelData.GoldCoinsSpent[2]));
    }

    [Fact]
    public void EveryFourthAdvertPaysVideosAndEveryHundredthIsReported()
    {
        using var game = new ShellGame();
        var reports = new Reports();
        OutsideServices.Current.Analytics = reports;
        UTF.UtilityData.analyticsInstantiated = 1;
        for (var i = 0; i < 200; i++)
        {
            game.Data.OnVideoAdWatched();
            game.Data.AddWatchCount();
        }

        Assert.Equal(1 + 2 * 50, game.Data.GetVideoCount());
        Assert.Equal(["ADS_WATCHED_COUNT_100", "ADS_WATCHED_COUNT_200"], reports.Values);
    }

    private sealed class Reports : IAnalytics
    {
        public List<object> Values { get; } = [];

        public void Send(string name, IReadOnlyList<(string Name, object Value)> parameters) => Values.Add(parameters[0].Value);
    }
}
