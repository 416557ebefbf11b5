using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>One thing that the player owns, on its chip. It follows the wallet, and leads to the store.</summary>
public sealed class WalletCounter : Component
{
    private CollectEffect? effect;

    /// <summary>What it counts, by the tab of the store that sells it.</summary>
    public StorePageID Kind { get; set; }

    /// <summary>With fewer it isn't there.</summary>
    public int LeastShown { get; set; }

    private static DataManager Data => DataManager.Instance;

    public void UpdateUi()
    {
        var count = Data.Owned(Kind);
        Object.SelfShown = count >= LeastShown;
        Object.Require<Chip>().Count!.RunTo(count);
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
        Object.Require<Chip>().Count!.Value = Data.Owned(Kind);
        Object.Require<Chip>().Button!.Clicked.Add(() => Data.GoToStore(Kind));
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
}
