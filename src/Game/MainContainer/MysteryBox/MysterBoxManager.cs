using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Three boxes, of which the player opens one. A week of gifts brings them.</summary>
public sealed class MysterBoxManager : Component, IPage
{
    /// <summary>What each box may hold: gold coins and keys.</summary>
    public static readonly IReadOnlyList<(int Coins, int Keys)>
        bundlesOne = [(60, 0), (75, 0), (0, 12), (50, 5)],
        bundlesTwo = [(125, 0), (140, 0), (0, 25), (10, 25)],
        bundlesThree = [(175, 0), (150, 10), (0, 40), (200, 0)];

    private const float OthersSeconds = 1.6f, FlightSeconds = 2.4f;

    public static string Scene => "Shell/MysteryBox";

    /// <summary>They look alike, and nobody knows which is which.</summary>
    public List<MysteryBox> Boxes = [];

    public SceneObject? Prompt;
    public PushButton? CloseButton;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Opens a box. What it holds is paid and the week is over in the same moment, so there is no second one.</summary>
    public void Open(MysteryBox box)
    {
        if (!Data.TakeMysteryBox(box.Coins, box.Keys))
            return;
        Boxes.ForEach(other => other.Button!.IsInteractable = false);
        Prompt!.Hide();
        box.Present!.Open();
        Run(ShowOthers(box));
    }

    protected override void Created()
    {
        var bundles = new[] { bundlesOne, bundlesTwo, bundlesThree }.OrderBy(_ => Host.Random.Next()).ToArray();
        for (var i = 0; i < Boxes.Count; i++)
        {
            var box = Boxes[i];
            box.Fill(bundles[i][Host.Random.Next(bundles[i].Count)]);
            box.Button!.Clicked.Add(() => Open(box));
        }
        CloseButton!.Clicked.Add(Page.Of(this).Close);
        CloseButton.Object.Hide();
        Page.Of(this).Closed.Add(Data.InvokeUIUpdate);      // not all may have flown
    }

    /// <summary>Everybody wants to know what was in the others. Coins fly before keys.</summary>
    private IEnumerator<Wait> ShowOthers(MysteryBox chosen)
    {
        if (chosen.Coins > 0)
            Data.ShowPaid(StorePageID.Coin, chosen.Coins);
        yield return Wait.RealSeconds(OthersSeconds);
        foreach (var box in Boxes.Where(box => box != chosen))
            box.ShowUnchosen();
        CloseButton!.Object.Show();
        if (chosen.Coins > 0)
            yield return Wait.RealSeconds(FlightSeconds);
        if (chosen.Keys > 0)
            Data.ShowPaid(StorePageID.Key, chosen.Keys);
    }
}
