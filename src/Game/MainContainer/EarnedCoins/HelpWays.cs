using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>All ways to pay for help in a toy, side by side.</summary>
public sealed class HelpWays : Component
{
    private Action? given;

    public PushButton? WatchAdsBtn;

    /// <summary>What was saved up for this help, hints where they do it, too, and gold coins.</summary>
    public HelpPrice? Saved, Hints, Coins;

    private static DataManager Data => DataManager.Instance;

    /// <param name="given">Runs once it is paid.</param>
    public void Offer(ToyHelp help, Action given)
    {
        this.given = given;
        WatchAdsBtn!.Object.SelfShown = help.HasFilm;
        Saved!.Ask(help.Kind, help.Price);
        Hints!.Ask(StorePageID.Hint, help.Hints);
        Hints.Object.SelfShown = help.Hints > 0;
        Coins!.Ask(StorePageID.Coin, help.Coins);
    }

    protected override void Created()
    {
        WatchAdsBtn!.Clicked.Add(() => RewardedAdRequest.Begin(AdvertReward.ToyHelp, WatchAdsBtn));
        foreach (var way in new[] { Saved!, Hints!, Coins! })
            way.Button!.Clicked.Add(() =>
            {
                if (way.Pay())
                    Give();
            });
    }

    protected override void Enabled()
    {
        Data.GiveEarnedCoinsRewardWatchAds += Give;
        Data.OnUIUpdate += Refresh;
    }

    protected override void Disabled()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.GiveEarnedCoinsRewardWatchAds -= Give;
        data.OnUIUpdate -= Refresh;
    }

    private void Refresh()
    {
        Saved!.Refresh();
        Hints!.Refresh();
        Coins!.Refresh();
    }

    // Once: a hand that is quicker than the panel must not be paid twice.
    private void Give()
    {
        var help = given;
        given = null;
        help?.Invoke();
    }
}
