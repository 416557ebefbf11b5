/*
 * Follows a rewarded advert through its two separate moments: it has been watched to the end, and
 * it leaves the screen. Reel lets the test trigger each by hand. The disk is copied between them,
 * as if the game had been killed there, and games are then started from both disks. Wherever the
 * game ended, the reward and the count of watched adverts must come out the same.
 */
using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Whoever has watched an advert to its end has a right to what it pays, whatever happens to the game then.</summary>
public sealed class RewardTests
{
    /// <summary>
    /// Looked up anew at each use, so the functions in the table, made before there is a game, read
    /// the one that is running when they are called.
    /// </summary>
    private static GameData Game => DataManager.Instance.gameData;

    /// <summary>Each reward, what the player has of it before, and what afterwards.</summary>
    public static TheoryData<AdvertReward, Func<int>, int, int> Rewards => new()
    {
        { AdvertReward.Hints, () => Game.HintCount, 10, 12 },
        { AdvertReward.Skips, () => Game.SkipCount, 1, 3 },
        { AdvertReward.Video, () => Game.VideoCount, 1, 3 },
        { AdvertReward.Key, () => Game.KeyCount + Game.levelEndKeys, 1, 2 },
        { AdvertReward.GoldCoins, () => Game.GoldCoinCount, 0, 20 },
        { AdvertReward.SilverCoins, () => Game.SilverCoinCount, 0, 100 },
        { AdvertReward.DoubleKeys, () => Game.KeyCount + Game.levelEndKeys, 1, 5 },
        { AdvertReward.SkipSolving, () => Game.GoldCoinCount, 0, 5 },
        { AdvertReward.ToyHelp, () => Game.HintCount, 10, 11 },
        { AdvertReward.DailyGift, () => Game.KeyCount + Game.levelEndKeys, 1, 2 },
        { AdvertReward.FreeSpin, () => Game.FreeSpinBought ? 1 : 0, 0, 1 },
        { AdvertReward.DoubleLevelEnd, () => Game.KeyCount + Game.levelEndKeys, 1, 2 },
        { AdvertReward.TripleDailyGold, () => Game.GoldCoinCount, 0, 10 },
        { AdvertReward.Task, () => Game.KeyCount + Game.levelEndKeys, 1, 1 },
    };

    /// <summary>
    /// For Hints the count stays at 10 while the advert runs and after it has been watched, and
    /// becomes 12 once it is gone. Task has 1 before and after: it pays none of the counted keys,
    /// but the advert is counted all the same.
    /// </summary>
    [Theory]
    [MemberData(nameof(Rewards))]
    public void EachIsPaidOnce(AdvertReward reward, Func<int> count, int before, int after)
    {
        var (disk, reel) = (new MemoryDisk(), new Reel());
        MemoryDisk killed;
        using (var game = Start(disk, reel))
        {
            (Game.VideoCountAdsWatchCount, Game.levelEndKeys) = (1, 1);
            (Game.dailyGift.Asked, Game.dailyGift.Collected) = ((int)GiftKind.Key, [1, 1, 0, 0]);
            RewardedAdRequest.Begin(reward);
            game.Step(5);
            Assert.Equal(before, count());
            // From here on the player has earned the reward, though the advert still covers the
            // game and nothing is paid yet.
            reel.Watched!();
            game.Step();
            Assert.Equal(before, count());
            // A copy, because the running game goes on writing to its own disk and pays there.
            killed = disk.Copy();
            reel.End.SetResult();
            game.Step(5);
            Assert.Equal((after, 1), (count(), Game.adsWatchedCount));
            game.Host.Close();
        }

        // The first disk has been paid already and must not pay again. The copy is started twice:
        // the first start pays what was owed and writes that down, the second finds it done.
        foreach (var place in new[] { disk, killed, killed })
        {
            using var game = Start(place, reel);
            Assert.Equal((after, 1), (count(), Game.adsWatchedCount));
            game.Host.Close();
        }
    }

    private static ShellGame Start(MemoryDisk disk, Reel reel)
    {
        // The adverts are put in place by prepare, which runs before the DataManager is created,
        // so what a start still owes meets them ready. The five frames give it time to be paid.
        var game = new ShellGame(disk, prepare: _ => (OutsideServices.Current.Network, OutsideServices.Current.Adverts) = (new Cable(), reel));
        game.Step(5);
        return game;
    }

    /// <summary>An advert that lies on the screen until the test takes it away.</summary>
    private sealed class Reel : IAdverts
    {
        public Action? Watched { get; private set; }
        public TaskCompletionSource End { get; } = new();

        public void Initialize() { }

        /// <summary>
        /// Hands out the task of End without completing it, so the game waits until the test ends
        /// the advert. A task source can be completed once, hence a new Reel for each case.
        /// </summary>
        public Task Watch(Action watched)
        {
            Watched = watched;
            return End.Task;
        }
    }
}
