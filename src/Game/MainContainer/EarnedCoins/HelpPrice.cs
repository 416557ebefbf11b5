using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What help costs, and how much of that the player has. Whoever has too little is led to where there is more.</summary>
public sealed class HelpPrice : Component
{
    private const float Faded = 0.5f;

    private StorePageID kind;
    private int price;

    public PushButton? Button;

    /// <summary>Holds the picture of what is paid with.</summary>
    public SceneObject? Icon;

    public Label? PriceText, OwnedText;

    /// <summary>Icon and price, which pale for whoever can't pay.</summary>
    public Group? Face;

    public SceneObject? Plus;

    private static DataManager Data => DataManager.Instance;

    public void Ask(StorePageID kind, int price)
    {
        (this.kind, this.price) = (kind, price);
        Icon!.DestroyChildren();
        Icon.Icon(kind);
        PriceText!.Text = $"{price}";
        Refresh();
    }

    public void Refresh()
    {
        var owned = Data.Owned(kind);
        OwnedText!.Text = LocalizationManager.Localize("Mini_Owned", owned);
        Face!.Opacity = owned >= price ? 1 : Faded;
        Plus!.SelfShown = owned < price;
    }

    /// <summary>False when that took the player to the store instead.</summary>
    public bool Pay()
    {
        if (Data.Spend(kind, price))
            return true;
        Data.GoToStore(kind);
        return false;
    }
}
