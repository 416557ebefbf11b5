using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Offers help in an earn-coin game: whoever watches an advert gets what the game gives.</summary>
public sealed class EarnedCoinStore : Component
{
    private const int GameOfTurns = 2;

    public EarnCoinManager? earnCoinManager;

    public PushButton? WatchAdsBtn;

    /// <summary>What is given: a hint, or turns in the game that counts them.</summary>
    public SceneObject? Bulb, Turns;

    public LocalizeText? GiftText;

    public void AddWatchAds() => RewardedAdRequest.Begin(AdvertReward.ToyHelp, WatchAdsBtn);

    protected override void Created() => WatchAdsBtn!.Clicked.Add(AddWatchAds);

    protected override void Enabled()
    {
        DataManager.Instance.GiveEarnedCoinsRewardWatchAds += GiveWatchAdsReward;
        Turns!.SelfShown = UtilityData.dailyPuzzleState == GameOfTurns;
        Bulb!.SelfShown = !Turns.SelfShown;
        GiftText!.LocalizationKey = Turns.SelfShown ? "Mini_MoreMoves" : "Mini_Hint";
    }

    protected override void Disabled() => (BaseDataManager.Instance as DataManager)?.GiveEarnedCoinsRewardWatchAds -= GiveWatchAdsReward;

    private void GiveWatchAdsReward()
    {
        earnCoinManager!.EarnedCoins10Objs!.Close();
        earnCoinManager.OutOfMovesObj!.Close();
        earnCoinManager.GiveHintsWatchAds?.Invoke();
    }
}
