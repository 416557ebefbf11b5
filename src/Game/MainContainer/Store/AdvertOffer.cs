using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Makes a button show an advert for what it offers. While there is none it says how long that will be so.</summary>
public sealed class AdvertOffer : Component
{
    public AdvertReward Reward;

    protected override void Created()
    {
        var button = Object.Require<PushButton>();
        button.Clicked.Add(() => RewardedAdRequest.Begin(Reward, button));
    }

    protected override void Enabled() => Run(ShowWait());

    private IEnumerator<Wait> ShowWait()
    {
        var text = Object.GetBelow<ButtonFace>(includeHidden: true)!.Text!;
        while (true)
        {
            var left = OutsideServices.Current.Adverts.UntilNext;
            text.Text = left > TimeSpan.Zero ? TownNotice.Written(left) : LocalizationManager.Localize("Store_Free");
            yield return Wait.RealSeconds(1);
        }
    }
}
