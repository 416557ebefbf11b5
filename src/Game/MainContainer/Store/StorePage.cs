using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The town's shop: what can be had for a moment's attention, what can be changed, and where more is to be earned.</summary>
public sealed class StorePage : Component, IPage
{
    public static string Scene => "Shell/Store";
    public static bool IsWhole => true;

    /// <summary>One for each shelf: coins, keys, help, and what earns more.</summary>
    public Tabs? Tabs;

    /// <summary>Come up when an advert has paid them: gold coins, silver coins, keys.</summary>
    public MultipliedRewardPanel? GoldCoinRewardAdPanel, SilverCoinRewardAdPanel, KeyRewardAdPanel;

    /// <summary>How many adverts still bring the videos.</summary>
    public ProgressBar? VideoWatchAdImage;

    /// <summary>Leads to the shop's wheel; it is there for who has a spin.</summary>
    public SceneObject? spinWheelButton;

    /// <summary>Sells one key for gold.</summary>
    public PushButton? BuyKey;

    /// <summary>Lead to what keys and gold are good for. In a level there are no neighbours.</summary>
    public List<SceneObject> Wishes = [];

    /// <summary>Leads to the cupboard of toys, from where the player doesn't come already.</summary>
    public SceneObject? Toys;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Shows the shelf where a thing lies. Silver is changed on a page of its own.</summary>
    public void OpenStorePage(StorePageID view)
    {
        if (view is StorePageID.SilverCoin or StorePageID.SilverKey)
        {
            OpenConvertPage();
            return;
        }
        Page.Open<StorePage>(Host);         // something may lie over it
        Tabs!.Selected = view switch
        {
            StorePageID.Key => 1,
            StorePageID.Hint or StorePageID.Skip or StorePageID.Video => 2,
            StorePageID.EarnedCoins => 3,
            _ => 0,
        };
    }

    public void OpenConvertPage() => Page.Open<ConverterPage>(Host);

    public void UpdateUI()
    {
        VideoWatchAdImage!.Value = 1 - Data.gameData.VideoCountAdsWatchCount / (float)DataManager.AdvertsForVideos;
        VideoWatchAdImage.Object.SelfShown = VideoWatchAdImage.Value > 0;
        spinWheelButton!.SelfShown = Data.gameData.SpinCount > 0;
    }

    protected override void Created()
    {
        Wishes.ForEach(way => way.SelfShown = Data.gameData.isPlayerInLevel == 0);
        Toys!.SelfShown = Data.gameData.isPlayerInLevel == 0 && !Host.Scenes.IsLoaded(MainMenuUpdated.Scene);
        BuyKey!.Clicked.Add(() =>
        {
            if (!Data.Change(Prices.KeyForGold))
                OpenStorePage(StorePageID.Coin);
        });
        Tabs!.Buttons[^1].Clicked.Add(UtilityClass.AnalyticsEarnedCoinPuzzleBtn);
        OpenStorePage(UtilityData.StorePageID);
    }

    protected override void Enabled()
    {
        UtilityData.storePageOpen = true;
        Data.OnUIUpdate += UpdateUI;
        Data.OpenConvertPage += OpenConvertPage;
        Data.OnFreeGoldCoinWatchedAd += GoldCoinRewardAdPanel!.Open;
        Data.OnFreeSilverCoinWatchedAd += SilverCoinRewardAdPanel!.Open;
        Data.OnFreeKeyDoubleWatchedAd += KeyRewardAdPanel!.Open;
        UpdateUI();
    }

    protected override void Disabled()
    {
        (UtilityData.storePageOpen, UtilityData.StorePageID) = (false, StorePageID.Coin);
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnUIUpdate -= UpdateUI;
        data.OpenConvertPage -= OpenConvertPage;
        data.OnFreeGoldCoinWatchedAd -= GoldCoinRewardAdPanel!.Open;
        data.OnFreeSilverCoinWatchedAd -= SilverCoinRewardAdPanel!.Open;
        data.OnFreeKeyDoubleWatchedAd -= KeyRewardAdPanel!.Open;
    }
}
