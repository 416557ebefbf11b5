using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>One kind of gift: a present, and the steps that follow when it is open.</summary>
public sealed class GiftTrackView : Component
{
    public GiftKind Kind;
    public Present? Present;

    /// <summary>Written on what comes out of the present.</summary>
    public Label? RewardText;

    public PushButton? FreeClaimButton;

    /// <summary>For an advert there is more of what came out of the present. Only gold has this.</summary>
    public PushButton? Claim3XButton;

    public List<GiftSlotView> Slots = [];

    /// <summary>What the player has of it, where the wallet doesn't say so.</summary>
    public Label? BalanceText;

    private static DataManager Data => DataManager.Instance;

    private GiftTrack Track => GiftTrack.All[(int)Kind];

    public void UpdateUI()
    {
        Object.SelfShown = Track.IsOfUse;
        var taken = Data.TakenOf(Track);
        FreeClaimButton!.Object.SelfShown = taken == 0;
        Claim3XButton?.Object.SelfShown = Data.CanTripleGold;
        if (taken > 0 != Present!.IsOpen)
            Present.IsOpen = taken > 0;
        for (var i = 0; i < Slots.Count; i++)
            Slots[i].Show(Track.Slots[i], i, taken, Data.gameData.dailyGift.Watched[(int)Kind]);
        BalanceText?.Text = Kind == GiftKind.Life
            ? $"{Data.gameData.lifeLeftBallShooterGame.lifeleft}"
            : UtilityClass.SecondsToHoursFormat((int)Data.gameData.easyMemoryGameTimeData.timeDuration);
    }

    /// <summary>Opens the present.</summary>
    public void Claim()
    {
        if (Data.OpenGift(Track) == 0)
            return;
        ShowGain();
        Present!.Open();
    }

    protected override void Created() => ShowGain();

    public void ShowGain() => RewardText!.Text = RewardParts.Gain(Data.OpenedOf(Track));
}
