using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>One of the boxes, and what is in it.</summary>
public sealed class MysteryBox : Component
{
    private const float Faded = 0.45f;

    public PushButton? Button;
    public Present? Present;

    /// <summary>Each with its figure; what isn't in the box isn't shown.</summary>
    public Label? CoinText, KeyText;

    [Runtime] public int Coins { get; private set; }
    [Runtime] public int Keys { get; private set; }

    public void Fill((int Coins, int Keys) bundle)
    {
        (Coins, Keys) = bundle;
        (CoinText!.Text, KeyText!.Text) = ($"{Coins}", $"{Keys}");
        (CoinText.Object.Parent!.SelfShown, KeyText.Object.Parent!.SelfShown) = (Coins > 0, Keys > 0);
    }

    public void ShowUnchosen()
    {
        Present!.IsOpen = true;
        Object.GetOrAdd<Group>().Opacity = Faded;
    }
}
