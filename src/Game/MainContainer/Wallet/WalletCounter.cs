using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The page where things are bought. Where a scene has one, its counters lead there.</summary>
public interface IStorePage
{
    void Open(StorePageID tab);
}

/// <summary>One thing that the player owns, on its chip. It follows the wallet.</summary>
public sealed class WalletCounter : Component
{
    /// <summary>What it counts, by the tab of the store that sells it.</summary>
    public StorePageID Kind { get; set; }

    /// <summary>With fewer it isn't there.</summary>
    public int LeastShown { get; set; }

    public void UpdateUi()
    {
        var count = Owned(DataManager.Instance.gameData);
        Object.SelfShown = count >= LeastShown;
        Object.Require<Chip>().Count!.RunTo(count);
    }

    protected override void Created()
    {
        Object.Require<Chip>().Count!.Value = Owned(DataManager.Instance.gameData);
        DataManager.Instance.OnUIUpdate += UpdateUi;
        LeadTo(Host.Scenes.Find<IStorePage>(Object.Scene, includeHidden: true));
        UpdateUi();
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUi;

    private void LeadTo(IStorePage? store)
    {
        var button = Object.Require<Chip>().Button!;
        button.IsOn = store is not null;
        button.Clicked.Add(() =>
        {
            UtilityData.StorePageID = Kind;
            store?.Open(Kind);
        });
        var layout = Object.Require<ChipLayout>();
        if (store is null && layout.Plus is { } plus)
        {
            plus.Hide();
            layout.Plus = null;
        }
    }

    private int Owned(GameData data) => Kind switch
    {
        StorePageID.Coin => data.GoldCoinCount,
        StorePageID.Key => data.KeyCount,
        StorePageID.Hint => data.HintCount,
        StorePageID.Skip => data.SkipCount,
        StorePageID.Video => data.VideoCount,
        StorePageID.SilverCoin => data.SilverCoinCount,
        StorePageID.SilverKey => data.SilverKeyCount,
        _ => 0,
    };
}
