using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Welcomes each new player with a few coins.</summary>
public sealed class BrenwickMainMenu : Component, IPage
{
    public const int WelcomeCoins = 30;

    public static string Scene => "Shell/Bonus";

    public PushButton? CollectButton;

    private static DataManager Data => DataManager.Instance;

    /// <summary>False for a player who has had them.</summary>
    public static bool CheckWelcomeBonus(GameHost host)
    {
        if (Data.gameData.StartingWelcomeBonusClaimed)
            return false;
        Page.Open<BrenwickMainMenu>(host);
        return true;
    }

    // Coins and mark reach the disk together, and a second click finds the mark.
    public void CollectCoin()
    {
        if (Data.gameData.StartingWelcomeBonusClaimed)
            return;
        Data.gameData.StartingWelcomeBonusClaimed = true;
        Data.AddGoldCoinCount(WelcomeCoins, -1);
        Page.Of(this).Close();
    }

    protected override void Created()
    {
        CollectButton!.Clicked.Add(CollectCoin);
        Page.Of(this).Closed.Add(() => Host.Scenes.Find<Wallet>()?.Coins!.Collect());
    }
}
