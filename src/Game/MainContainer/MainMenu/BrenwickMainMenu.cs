using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Welcomes each new player with a few coins.</summary>
public sealed class BrenwickMainMenu : Component
{
    private const int WelcomeCoins = 30;

    public Panel? WelcomeBonus;
    public PushButton? CollectButton;

    /// <summary>Where the coins fly to.</summary>
    public Wallet? Wallet;

    private static DataManager Data => DataManager.Instance;

    public void CheckWelcomeBonus()
    {
        if (!Data.gameData.StartingWelcomeBonusClaimed)
            WelcomeBonus!.Whole!.Show();
    }

    // Coins and mark reach the disk together, and a second click finds the mark.
    public void CollectCoin()
    {
        if (Data.gameData.StartingWelcomeBonusClaimed)
            return;
        Data.gameData.StartingWelcomeBonusClaimed = true;
        Data.AddGoldCoinCount(WelcomeCoins, -1);
        WelcomeBonus!.Close();
    }

    protected override void Created()
    {
        CollectButton!.Clicked.Add(CollectCoin);
        WelcomeBonus!.Closed.Add(Wallet!.Coins!.Collect);
    }
}
