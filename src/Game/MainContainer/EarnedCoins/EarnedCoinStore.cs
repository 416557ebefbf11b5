using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Offers help in an earn-coin game: whoever watches an advert gets what the game gives.</summary>
public sealed class EarnedCoinStore : Component
{
    public EarnCoinManager? earnCoinManager;

    public PushButton? WatchAdsBtn;

    public void AddWatchAds() => RewardedAdRequest.Begin(AdvertReward.ToyHelp, WatchAdsBtn);

    protected override void Created() => WatchAdsBtn!.Clicked.Add(AddWatchAds);

    protected override void Enabled() => DataManager.Instance.GiveEarnedCoinsRewardWatchAds += GiveWatchAdsReward;

    protected override void Disabled() => (BaseDataManager.Instance as DataManager)?.GiveEarnedCoinsRewardWatchAds -= GiveWatchAdsReward;

    private void GiveWatchAdsReward()
    {
        earnCoinManager!.EarnedCoins10Objs!.Close();
        earnCoinManager.OutOfMovesObj!.Close();
        earnCoinManager.GiveHintsWatchAds?.Invoke();
    }
}
