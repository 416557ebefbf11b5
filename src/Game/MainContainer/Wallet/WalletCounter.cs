using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>One thing that the player owns, on its chip. It follows the wallet, and leads to the store where there is one.</summary>
public sealed class WalletCounter : Component
{
    private CollectEffect? effect;

    /// <summary>What it counts, by the tab of the store that sells it.</summary>
    public StorePageID Kind { get; set; }

    /// <summary>With fewer it isn't there.</summary>
    public int LeastShown { get; set; }

    /// <summary>More can be had.</summary>
    public SceneObject? Plus { get; set; }

    private static DataManager Data => DataManager.Instance;

    public void UpdateUi()
    {
        var count = Owned(Data.gameData);
        Object.SelfShown = count >= LeastShown;
        Object.Require<Chip>().Count!.RunTo(count);
        Object.Require<Chip>().Button!.IsOn = Data.HasStore;
        Object.Require<ChipLayout>().Plus = Data.HasStore ? Plus : null;
        Plus?.SelfShown = Data.HasStore;
    }

    /// <summary>Lets what the player has just earned fly here, if no other page covers the counter. The number changes when it lands.</summary>
    public void Collect()
    {
        if (IsOnTop)
            Effect.ScaleAndMove(Data.InvokeUIUpdate);
    }

    /// <summary>The same, after a plate has named the amount.</summary>
    public void Collect(int amount)
    {
        if (IsOnTop)
            Effect.ScaleAndMove(Data.InvokeUIUpdate, amount);
    }

    protected override void Created()
    {
        Object.Require<Chip>().Count!.Value = Owned(Data.gameData);
        Object.Require<Chip>().Button!.Clicked.Add(OpenStore);
        Data.OnUIUpdate += UpdateUi;
        UpdateUi();
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUi;

    private bool IsOnTop => Host.Scenes.Find<Wallet>()?.Object.Scene == Object.Scene;

    private CollectEffect Effect
    {
        get
        {
            Object.Show();          // what counts from nothing must be there to fly to
            return effect ??= Object.GetAbove<Canvas>()!.Object.Reward(Kind, Object);
        }
    }

    private void OpenStore()
    {
        UtilityData.StorePageID = Kind;
        Data.OpenStorePage?.Invoke();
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
        StorePageID.EarnedCoins => data.TotalStarCount,
        _ => 0,
    };
}
