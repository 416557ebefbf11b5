using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Shows what an advert has brought, and that it is four times as much. It flies to the wallet when the player takes it.</summary>
public sealed class MultipliedRewardPanel : Component
{
    public Panel? Panel;
    public PushButton? CollectButton;

    /// <summary>What it brings, and how much before it is multiplied.</summary>
    public StorePageID Kind;
    public int Amount;

    public Label? OldCollectText, NewCollectText;

    private static DataManager Data => DataManager.Instance;

    /// <summary>It is paid already: a player who is called away keeps it.</summary>
    public void Open() => Panel!.Whole!.Show();

    public void Collect()
    {
        Panel!.Close();
        Data.ShowPaid(Kind, Amount * DataManager.OfferTimes);
    }

    protected override void Created()
    {
        (OldCollectText!.Text, NewCollectText!.Text) = ($"{Amount}", $"{Amount * DataManager.OfferTimes}");
        CollectButton!.Clicked.Add(Collect);
    }
}
