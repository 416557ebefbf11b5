using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Makes a button show an advert for what it offers.</summary>
public sealed class AdvertOffer : Component
{
    public AdvertReward Reward;

    protected override void Created()
    {
        var button = Object.Require<PushButton>();
        button.Clicked.Add(() => RewardedAdRequest.Begin(Reward, button));
    }
}
