using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Three boxes, of which the player opens one, after a few of the parcels beside them. A week of gifts brings them.</summary>
public sealed class MysterBoxManager : Component, IPage
{
    /// <summary>What each box may hold: gold coins and keys.</summary>
    public static readonly IReadOnlyList<(int Coins, int Keys)>
        bundlesOne = [(60, 0), (75, 0), (0, 12), (50, 5)],
        bundlesTwo = [(125, 0), (140, 0), (0, 25), (10, 25)],
        bundlesThree = [(175, 0), (150, 10), (0, 40), (200, 0)];

    /// <summary>What the parcels hold, one each.</summary>
    public static readonly IReadOnlyList<(int Coins, int Keys)> Small = [(75, 0), (10, 0), (15, 0), (20, 0), (30, 0), (35, 0), (5, 1)];

    private const float OthersSeconds = 1.6f, FlightSeconds = 2.4f;

    public static string Scene => "Shell/MysteryBox";

    /// <summary>They look alike, and nobody knows which is which.</summary>
    public List<MysteryBox> Boxes = [], Parcels = [];

    /// <summary>Says what to open next.</summary>
    public Label? Prompt;
    public PushButton? CloseButton;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Opens a box. What it holds is paid and the week is over in the same moment, so there is no second one.</summary>
    public void Open(MysteryBox box)
    {
        if (Data.ParcelsLeft > 0 || !Data.TakeMysteryBox(box.Coins, box.Keys))
            return;
        Boxes.ForEach(other => other.Button!.IsInteractable = false);
        Prompt!.Object.Hide();
        box.Present!.Open();
        Run(ShowOthers(box));
    }

    /// <summary>Opens a parcel, as long as one is left to the player.</summary>
    public void OpenParcel(MysteryBox parcel)
    {
        if (parcel.Present!.IsOpen || !Data.TakeParcel(parcel.Coins, parcel.Keys))
            return;
        parcel.Present.Open();
        Run(ShowPaid(parcel));
        ShowNext();
    }

    protected override void Created()
    {
        var bundles = new[] { bundlesOne, bundlesTwo, bundlesThree };
        Fill(Boxes, [.. bundles.Select(bundle => bundle[Host.Random.Next(bundle.Count)])], Open);
        Fill(Parcels, [.. Small], OpenParcel);
        CloseButton!.Clicked.Add(Page.Of(this).Close);
        CloseButton.Object.Hide();
        Page.Of(this).Closed.Add(Data.InvokeUIUpdate);      // not all may have flown
        ShowNext();
    }

    private void Fill(List<MysteryBox> boxes, (int, int)[] bundles, Action<MysteryBox> open)
    {
        Host.Random.Shuffle(bundles);
        foreach (var (box, bundle) in boxes.Zip(bundles))
        {
            box.Fill(bundle);
            box.Button!.Clicked.Add(() => open(box));
        }
    }

    private void ShowNext()
    {
        var areParcelsNext = Data.ParcelsLeft > 0;
        Parcels.ForEach(parcel => parcel.Button!.IsInteractable = areParcelsNext && !parcel.Present!.IsOpen);
        Boxes.ForEach(box => box.Button!.IsInteractable = !areParcelsNext);
        Prompt!.Text = LocalizationManager.Localize(areParcelsNext ? "MysteryBox_Small" : "MysteryBox_Text");
    }

    /// <summary>Everybody wants to know what was in the others.</summary>
    private IEnumerator<Wait> ShowOthers(MysteryBox chosen)
    {
        Run(ShowPaid(chosen));
        yield return Wait.RealSeconds(OthersSeconds);
        foreach (var box in Boxes.Concat(Parcels).Where(box => !box.Present!.IsOpen))
            box.ShowUnchosen();
        CloseButton!.Object.Show();
    }

    /// <summary>Coins fly before keys.</summary>
    private static IEnumerator<Wait> ShowPaid(MysteryBox box)
    {
        if (box.Coins > 0)
        {
            Data.ShowPaid(StorePageID.Coin, box.Coins);
            yield return Wait.RealSeconds(FlightSeconds);
        }
        if (box.Keys > 0)
            Data.ShowPaid(StorePageID.Key, box.Keys);
    }
}
