using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>
/// One thing that the player owns, on its chip. It comes with the first that there is to count, and says once what that is good for. It
/// follows the wallet, and leads to the store, or to the piggy bank.
/// </summary>
public sealed class WalletCounter : Component
{
    private const float Speaks = 6;

    /// <summary>One counter speaks at a time.</summary>
    private sealed class Speech
    {
        public double Ends;
    }

    private CollectEffect? effect;
    private int shown;

    /// <summary>What it counts, by the tab of the store that sells it.</summary>
    public StorePageID Kind { get; set; }

    /// <summary>With fewer it isn't there, unless the player has met it before.</summary>
    public int LeastShown { get; set; }

    private static DataManager Data => DataManager.Instance;

    public void UpdateUi()
    {
        shown = Data.Owned(Kind);
        Object.SelfShown = shown >= LeastShown || LeastShown == 1 && IsMet;
        Object.Require<Chip>().Count!.RunTo(shown);
        if (shown > 0 && !IsMet && Object.IsShown)
            Introduce();
    }

    /// <summary>To what it is good for, or to where there is more.</summary>
    private void Follow()
    {
        if (Kind is StorePageID.EarnedCoins)
            Page.Open<PiggyBank>(Host);
        else
            Data.GoToStore(Kind);
    }

    private bool IsMet => (Data.gameData.countersMet & 1 << (int)Kind) != 0;

    private void Introduce()
    {
        var speech = Host.State<Speech>();
        if (speech.Ends > Clock.RealSeconds || !IsOnTop || Host.Scenes.IsLoaded(StorePage.Scene))
            return;         // the store says it on its shelves
        speech.Ends = Clock.RealSeconds + Speaks;
        Data.gameData.countersMet |= 1 << (int)Kind;
        Data.SaveGameData();
        Object.Require<Tip>().Say(Speaks);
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
        Object.Require<Chip>().Button!.Clicked.Add(Follow);
        Data.OnUIUpdate += UpdateUi;
        UpdateUi();
    }

    protected override void Destroyed()
    {
        Object.Get<Tip>()?.Hide();
        if (!BaseDataManager.Instance.Exists())
            return;
        Data.OnUIUpdate -= UpdateUi;
        if (shown != Data.Owned(Kind))
            Data.Work(TellOthers());
    }

    /// <summary>The player left while something was still on its way here. The counters of the page below learn of it all the same.</summary>
    private static IEnumerator<Wait> TellOthers()
    {
        yield return Wait.Frame;
        Data.InvokeUIUpdate();
    }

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
