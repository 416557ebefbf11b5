using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.EarnedCoins;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell.Store;

/// <summary>The shop: wares on a counter, a shelf for each kind.</summary>
public sealed class StoreScene : PageScene<StorePage>
{
    private const float CardWidth = 392, CardHeight = 600;

    private static readonly Painting Shop = new ShopRoom().Background("shop");

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["keys"] = When(store => store.OpenStorePage(StorePageID.Key)),
        ["help"] = When(store => store.OpenStorePage(StorePageID.Hint)),
        ["reward"] = When(store => store.GoldCoinRewardAdPanel!.Open()),
        ["more"] = When(store => store.OpenStorePage(StorePageID.EarnedCoins)),
    };

    protected override void Build(SceneObject page, StorePage store)
    {
        var room = page.Put<Image>("shop").Filling();
        (room.Picture, room.IsCropped, room.TakesHits) = (Use(Shop), true, false);
        page.Head("Store", opensInLevels: true);
        store.Tabs = page.Tabs("Wallet_Coin", "Wallet_Key", "Store_Help", "Store_More").At(Side.Middle, 0, 348, 1180, 76);
        for (var i = 0; i < store.Tabs.Buttons.Count; i++)
            store.Tabs.Pages.Add(page.Row(40, align: Align.Center).At(Side.Middle, 0, -64, 1800, CardHeight));

        var (coins, keys, help, more) = (store.Tabs.Pages[0], store.Tabs.Pages[1], store.Tabs.Pages[2], store.Tabs.Pages[3]);
        Free(coins, Wares.Coins, "Wallet_Coin", 20, AdvertReward.GoldCoins);
        Door<ConverterPage>(coins, Wares.Exchange, "Store_Exchange");
        Free(keys, Wares.Keys, "Wallet_Key", 1, AdvertReward.Key);
        Door<ConverterPage>(keys, Wares.Exchange, "Store_Exchange");
        Free(help, Wares.Hints, "Wallet_Hint", 2, AdvertReward.Hints);
        Free(help, Wares.Skips, "Wallet_Skip", 2, AdvertReward.Skips);
        store.VideoWatchAdImage = Free(help, Wares.Videos, "Wallet_Video", 2, AdvertReward.Video).ProgressBar().At(Side.BottomStart, 40, 126, 312, 20);
        Door<PiggyBank>(help, Wares.Pig, "PiggyBank");
        Free(more, Wares.SilverCoins, "Wallet_SilverCoin", 100, AdvertReward.SilverCoins);
        Door<FreeSpinWheel>(more, Wares.Wheel, "Wheel");
        store.Toys = Door<MainMenuUpdated>(more, Wares.Toys, "Mini_Hub");
        store.spinWheelButton = Door<SpinWheel>(more, Wares.Wheel, "Store_Help");

        store.GoldCoinRewardAdPanel = Reward(page, StorePageID.Coin, UtilityData.GoldCoinAdValue);
        store.SilverCoinRewardAdPanel = Reward(page, StorePageID.SilverCoin, UtilityData.SilverCoinRewardAdValue);
        store.KeyRewardAdPanel = Reward(page, StorePageID.Key, UtilityData.KeyRewardAdValue);
    }

    /// <summary>What costs nothing but a moment.</summary>
    private SceneObject Free(SceneObject shelf, Painting picture, string name, int amount, AdvertReward reward)
    {
        var (card, foot) = Ware(shelf, picture, name, amount);
        foot.Button("Store_Free", Signs.Film).Filling().Object.Add<AdvertOffer>().Reward = reward;
        return card;
    }

    /// <summary>What is on another page.</summary>
    private SceneObject Door<T>(SceneObject shelf, Painting picture, string name) where T : Component, IPage
    {
        var (card, foot) = Ware(shelf, picture, name);
        foot.Button("Store_Open").Filling().Opens<T>();
        return card;
    }

    /// <summary>Names the reward of an advert, and what four times as much is.</summary>
    private MultipliedRewardPanel Reward(SceneObject page, StorePageID kind, int amount)
    {
        var panel = page.PopUp(820, 460, $"Wallet_{kind}");
        var reward = panel.Whole!.Add<MultipliedRewardPanel>();
        var rows = panel.Field!.Column(24, new(56, 64, 56, 48));
        var sum = rows.Row(20, align: Align.Center).Sized(600, 130).Sharing();
        sum.Icon(kind).Sized(110, 110);
        reward.OldCollectText = sum.Write("", TextStyles.PageTitle.At(64)).Sized(60, 120).Fitting();
        var ribbon = sum.Put<Image>("ribbon").Sized(TrayPaintings.Ribbon.Width, TrayPaintings.Ribbon.Height);
        ribbon.Picture = Use(TrayPaintings.Ribbon);
        ribbon.Object.Write("×4", TextStyles.Heading.At(40).Centred(), Palette.Brass100).At(Side.Middle, 0, 4, 120, 60);
        reward.NewCollectText = sum.Write("", TextStyles.PageTitle.At(84)).Sized(60, 120).Fitting();
        reward.CollectButton = rows.Button("Mini_Collect", plate: Plate.Main, size: 34).Sized(600, 96).GoingBack();
        (reward.Panel, reward.Kind, reward.Amount) = (panel, kind, amount);
        return reward;
    }

    private (SceneObject Card, SceneObject Foot) Ware(SceneObject shelf, Painting picture, string name, int amount = 0)
    {
        var card = shelf.AddChild($"ware {name}").Sized(CardWidth, CardHeight);
        card.Surface(Skins.Card);
        var rows = card.Column(16, new(20, 20, 20, 24));
        var window = rows.Put<Image>("picture").Sized(352, 290);
        (window.Picture, window.IsCropped, window.TakesHits) = (Use(picture), true, false);
        window.Object.Surface(Skins.Frame);
        if (amount > 0)
            window.Object.Write(RewardParts.Gain(amount), TextStyles.PageTitle.At(64).AtEnd()).At(Side.BottomEnd, 20, 4, 200, 84);
        rows.Write(name, TextStyles.Heading.At(32).Centred().Shrinking(0.6f) with { WrapsFirst = true }).Sized(352, 100).Sharing();
        return (card, rows.AddChild("foot").Sized(352, 84));
    }
}
