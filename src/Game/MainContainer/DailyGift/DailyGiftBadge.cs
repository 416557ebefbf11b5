using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Tells on a button that gifts wait.</summary>
public sealed class DailyGiftBadge : Component
{
    public Counter? Count;

    private static DataManager Data => DataManager.Instance;

    protected override void Created()
    {
        Data.OnUIUpdate += UpdateUI;
        UpdateUI();
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUI;

    private void UpdateUI() => Count!.Value =
        GiftTrack.All.Count(track => track.IsOfUse && Data.TakenOf(track) == 0) + (Data.gameData.dailyGift.HasMysteryBox ? 1 : 0);
}
