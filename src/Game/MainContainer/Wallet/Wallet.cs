using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The counters of a page. While they are shown, whatever the player earns flies to them.</summary>
public sealed class Wallet : Component
{
    public WalletCounter? Coins, Hints, Skips, Videos, Keys, SilverCoins, SilverKeys;

    protected override void Enabled()
    {
        var data = DataManager.Instance;
        data.OnGoldCoinCollectEffect += Coins!.Collect;
        data.OnKeyCollectEffect += Keys!.Collect;
        data.OnSilverCoinCollectEffect += SilverCoins!.Collect;
        data.OnHintCollectEffect += Hints!.Collect;
        data.OnSkipCollectEffect += Skips!.Collect;
        data.OnVideoCollectEffect += Videos!.Collect;
    }

    protected override void Disabled()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnGoldCoinCollectEffect -= Coins!.Collect;
        data.OnKeyCollectEffect -= Keys!.Collect;
        data.OnSilverCoinCollectEffect -= SilverCoins!.Collect;
        data.OnHintCollectEffect -= Hints!.Collect;
        data.OnSkipCollectEffect -= Skips!.Collect;
        data.OnVideoCollectEffect -= Videos!.Collect;
    }
}
