using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>The store of a level without the shell's pages. It gives what is asked for.</summary>
public sealed class PellStorePage : Component
{
    private const int Gift = 100;

    public PellGameManager? GameManager;
    public PushButton? CloseButton;

    public void OpenStorePage() => Object.Show();

    public void CloseStorePage()
    {
        Object.Hide();
        GameManager!.CloseStorePage();
    }

    public void OnBuyCoins(int coin) => GameManager!.PellDataManager!.AddGoldCoinCount(coin, 1);

    public void Debug_BuyCoins()
    {
        var wallet = GameManager!.PellDataManager!;
        wallet.AddGoldCoinCount(Gift, 1);
        wallet.AddHintCount(Gift, 1);
        wallet.AddVideoCount(Gift, 1);
        wallet.AddSkipCount(Gift, 1);
    }

    protected override void Created() => CloseButton?.Clicked.Add(CloseStorePage);
}
