/*
 * Checks the rewards that a player's stars earn: first six single ones, each had once, then purses
 * of silver for every thirty stars more, at most one a day. Both tests set the star count directly
 * and collect through the game's data object.
 */
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class PiggyBankTests
{
    /// <summary>How full the six bars are, in per cent, and what the player has taken who tries everything twice.</summary>
    [Theory]
    [InlineData(-3, "0 0 0 0 0 0", "000000", 0, 0, 0)]
    [InlineData(11, "92 0 0 0 0 0", "000000", 0, 0, 0)]
    [InlineData(12, "100 0 0 0 0 0", "100000", 1, 0, 0)]
    [InlineData(29, "100 94 0 0 0 0", "100000", 1, 0, 0)]
    [InlineData(45, "100 100 100 0 0 0", "111000", 3, 2, 0)]
    [InlineData(90, "100 100 100 100 50 50", "111100", 3, 2, 1)]
    [InlineData(105, "100 100 100 100 100 100", "111111", 6, 3, 1)]
    [InlineData(200, "100 100 100 100 100 100", "111111", 6, 3, 1)]
    public void EachRewardWaitsForItsStarsAndIsHadOnce(int stars, string bars, string marks, int hints, int skips, int videos)
    {
        using var game = new ShellGame();
        var player = game.Data.gameData;
        (player.TotalStarCount, player.HintCount, player.SkipCount, player.VideoCount) = (stars, 0, 0, 0);
        // A bar starts where the one before it ends: the first is full at 12 stars and the second
        // at 30, so 29 stars fill 17 of 18, or 94%. The last two fill side by side. Fewer than no
        // stars still show 0.
        Assert.Equal(bars, string.Join(' ', PiggyReward.All.Select(reward => $"{reward.Fullness(stars) * 100:0}")));

        // Eight ids for six rewards, all of them twice: neither an unknown id nor a second try may
        // give anything.
        foreach (var id in Enumerable.Range(0, 8).Concat(Enumerable.Range(0, 8)))
            game.Data.PiggyBankFreeRewardCollect(id);
        Assert.Equal((marks, hints, skips, videos), (player.PiggyBankFreeReward1, player.HintCount, player.SkipCount, player.VideoCount));
    }

    [Fact]
    public void ThenThirtyStarsBringAPurseOnceADayAndNoneIsLost()
    {
        using var game = new ShellGame();
        var player = game.Data.gameData;
        player.TotalStarCount = PiggyReward.Most + 18;
        foreach (var reward in PiggyReward.All)
            game.Data.PiggyBankFreeRewardCollect(reward.Id);
        Assert.Equal((0, 18), (TakeAfter(0), game.Data.SavedForPurse));
        // 18 and 48 make 66 stars. One purse takes 30 of them, and the other 36 wait for the next
        // day.
        Assert.Equal(31, TakeAfter(48));
        Assert.Equal((0, 36), (TakeAfter(0), game.Data.SavedForPurse));
        game.DeviceTime = game.DeviceTime.AddDays(1);
        Assert.Equal(25, TakeAfter(0));
        game.DeviceTime = game.DeviceTime.AddDays(1);
        // After the second purse 6 stars are left, and 23 more make 29, one too few. The failed
        // try doesn't use up the day, so the next one still succeeds.
        Assert.Equal((0, 29), (TakeAfter(23), game.Data.SavedForPurse));
        Assert.Equal(49, TakeAfter(5000));

        int TakeAfter(int stars)
        {
            var before = player.SilverCoinCount;
            player.TotalStarCount += stars;
            game.Data.TakePurse();
            return player.SilverCoinCount - before;
        }
    }
}
