using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Changes one thing of the wallet into another. It answers only to who can pay.</summary>
public sealed class ExchangeButton : Component
{
    private const float Faded = 0.45f;

    public PushButton? Button;

    /// <summary>What the player gives, and what he gets.</summary>
    public StorePageID From, To;
    public int Price, Amount;

    /// <summary>Both sides, where the player can change them.</summary>
    public Counter? PriceText, AmountText;

    /// <summary>Symbols and figures, which pale with the button.</summary>
    public Group? Face;

    private static DataManager Data => DataManager.Instance;

    [Runtime]
    public Exchange Deal
    {
        get => new(From, Price, To, Amount);
        set
        {
            (From, Price, To, Amount) = (value.From, value.Price, value.To, value.Amount);
            Refresh();
        }
    }

    public void Refresh()
    {
        (PriceText!.Value, AmountText!.Value) = (Price, Amount);
        Button!.IsInteractable = Data.Owned(From) >= Price;
        Face!.Opacity = Button.IsInteractable ? 1 : Faded;
    }

    protected override void Created()
    {
        Button!.Clicked.Add(Change);
        Refresh();
    }

    private void Change()
    {
        if (Data.Change(Deal))
            Host.Scenes.Find<ConverterPage>()!.Refresh();
    }
}
