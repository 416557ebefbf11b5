using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace Pell_Common;

/// <summary>The store of a level without the shell's pages. It gives away what others sell.</summary>
public sealed class PellStorePage : Component
{
    public PellGameManager? GameManager;
    public Panel? Panel;

    public void OpenStorePage() => Panel!.Whole!.Show();

    public void OnBuyCoins(int coin) => DataManager.Instance.AddGoldCoinCount(coin, 1);

    protected override void Created() => Panel!.Closed.Add(GameManager!.CloseStorePage);
}
