using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Where the player changes one thing of his wallet into another.</summary>
public sealed class ConverterPage : Component, IPage
{
    public static string Scene => "Shell/Converter";

    public List<ExchangeButton> Deals = [];

    /// <summary>There only while the player has something to change there.</summary>
    public SceneObject? convertSilverObj, convertKeyObj, SilverKeysObj;

    /// <summary>Leads to who needs keys.</summary>
    public SceneObject? Wishes;

    /// <summary>Changes as many silver keys as the player chooses, by tens.</summary>
    public ExchangeButton? SilverKeys;
    public PushButton? SilverKeyConvertMinusButton, SilverKeyConvertPlusButton;

    private static DataManager Data => DataManager.Instance;

    public void ConvertSilverKeyPlus() => Choose(SilverKeys!.Price + Prices.KeyInSilverKeys);

    public void ConvertSilverKeyMinus() => Choose(SilverKeys!.Price - Prices.KeyInSilverKeys);

    /// <summary>The wallet has changed.</summary>
    public void Refresh()
    {
        Deals.ForEach(deal => deal.Refresh());
        Choose(Prices.KeyInSilverKeys);
        convertSilverObj!.SelfShown = Data.Owned(StorePageID.SilverCoin) > 0;
        SilverKeysObj!.SelfShown = Data.Owned(StorePageID.SilverKey) >= Prices.KeyInSilverKeys;
        foreach (var deal in Deals.Where(deal => deal is { From: StorePageID.SilverCoin, To: StorePageID.Key }))
            deal.Object.SelfShown = convertSilverObj.SelfShown;
        convertKeyObj!.SelfShown = Data.Owned(StorePageID.Key) > 0;
    }

    protected override void Created()
    {
        SilverKeyConvertPlusButton!.Clicked.Add(ConvertSilverKeyPlus);
        SilverKeyConvertMinusButton!.Clicked.Add(ConvertSilverKeyMinus);
        Wishes!.SelfShown = Data.gameData.isPlayerInLevel == 0;
        Data.OnUIUpdate += Refresh;
        Refresh();
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= Refresh;

    private void Choose(int silverKeys)
    {
        SilverKeys!.Deal = Prices.SilverKeys(silverKeys);
        SilverKeyConvertMinusButton!.IsInteractable = silverKeys > Prices.KeyInSilverKeys;
        SilverKeyConvertPlusButton!.IsInteractable = Data.Owned(StorePageID.SilverKey) >= silverKeys + Prices.KeyInSilverKeys;
    }
}
