/*
 * Builds the shop page: four tabs, a shelf of cards for each, and three pop-up panels for rewards.
 * Shelf makes the page of one tab and returns the row for its cards; Free, Wishes and Door fill
 * that row, each starting from the plain card that Ware returns and putting its own button in the
 * foot. Build hands the parts that are needed later to the StorePage script, and the entries of
 * States open its pages and a panel.
 */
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
    /// <summary>
    /// Four cards and three gaps of 40 take 4 * 392 + 120 = 1688 of the shelf's 1800; a fifth would
    /// need 2120.
    /// </summary>
    private const float CardWidth = 392, CardHeight = 600, LineHeight = 52;

    /// <summary>
    /// Static, so all scenes of this type share one painting of the room.
    /// </summary>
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
        page.Head("Store", opensInLevels: true, hasHelp: true);
        store.Tabs = page.Tabs("Wallet_Coin", "Wallet_Key", "Store_Help", "Store_More").At(Side.Middle, 0, 348, 1180, 76);
        // Tabs has to be set already, as Shelf adds to its Pages. A tuple is evaluated from left
        // to right, so the pages come in the order of the four tab names above; change both
        // together.
        var (coins, keys, help, more) = (Shelf("Use_Coin"), Shelf("Use_Key"), Shelf("Store_ForToys"), Shelf("Use_SilverCoin"));
        Free(coins, Wares.Coins, "Wallet_Coin", 20, AdvertReward.GoldCoins);
        Wishes(coins, store);
        Door<ConverterPage>(coins, Wares.Exchange, "Store_Exchange");
        Free(keys, Wares.Keys, "Wallet_Key", 1, AdvertReward.Key);
        store.BuyKey = Ware(keys, Wares.KeyForGold, "Store_IntoKeys", "").Foot.PriceButton(StorePageID.Coin, Prices.KeyInGold).Filling();
        Wishes(keys, store);
        Door<ConverterPage>(keys, Wares.Exchange, "Store_Exchange");
        Free(help, Wares.Hints, "Wallet_Hint", 2, AdvertReward.Hints, "Use_Hint");
        Free(help, Wares.Skips, "Wallet_Skip", 2, AdvertReward.Skips, "Use_Skip");
        // The bar is laid on the card that Free returns, and the script keeps the bar, not the
        // card.
        store.VideoWatchAdImage = Free(help, Wares.Videos, "Wallet_Video", 2, AdvertReward.Video, "Use_Video").ProgressBar().At(Side.Top, 0, 38, 312, 16);
        Door<PiggyBank>(help, Wares.Pig, "PiggyBank", "Use_EarnedCoins");
        Free(more, Wares.SilverCoins, "Wallet_SilverCoin", 100, AdvertReward.SilverCoins);
        Door<FreeSpinWheel>(more, Wares.Wheel, "Wheel");
        (store.Toys, var toys) = Ware(more, Wares.Toys, "Mini_Hub", "");
        toys.Button("Store_Open").Filling().Object.Add<CupboardDoor>();
        // The whole card is kept here, not just the button in its foot.
        store.spinWheelButton = Door<SpinWheel>(more, Wares.Wheel, "Store_Help");

        store.GoldCoinRewardAdPanel = Reward(page, StorePageID.Coin, UtilityData.GoldCoinAdValue);
        store.SilverCoinRewardAdPanel = Reward(page, StorePageID.SilverCoin, UtilityData.SilverCoinRewardAdValue);
        store.KeyRewardAdPanel = Reward(page, StorePageID.Key, UtilityData.KeyRewardAdValue);

        SceneObject Shelf(string use)
        {
            // The height holds the line of 52 at the top, the cards' 600 at the bottom and 12
            // between them.
            var shelf = page.AddChild("shelf").At(Side.Middle, 0, -32, 1800, CardHeight + LineHeight + 12);
            store.Tabs.Pages.Add(shelf);
            var line = shelf.Surface(Skins.NightPlate).At(Side.Top, 0, 0, 1180, LineHeight).Object;
            line.Write(use, TextStyles.Body.Centred().Shrinking(0.7f) with { MaxLines = 1 }).Filling(10).Of(Prices.GoldForKey);
            // Callers get the inner row, while the tab holds the shelf around it, so the line of
            // text comes and goes with the cards.
            return shelf.Row(40, align: Align.Center).At(Side.Bottom, 0, 0, 1800, CardHeight);
        }
    }

    /// <summary>What costs nothing but a moment.</summary>
    private SceneObject Free(SceneObject shelf, Painting picture, string name, int amount, AdvertReward reward, string use = "")
    {
        // The amount goes only onto the picture; the offer below gets just the reward, so the two
        // have to be kept in step by hand.
        var (card, foot) = Ware(shelf, picture, name, use, amount);
        foot.Button("Store_Free", Signs.Newsreel).Filling().Object.Add<AdvertOffer>().Reward = reward;
        return card;
    }

    /// <summary>What keys and gold are good for.</summary>
    private void Wishes(SceneObject shelf, StorePage store)
    {
        var (card, foot) = Ware(shelf, Wares.Wishes, "Gift_Wishes", "Store_Wishes");
        foot.Button("Store_Open").Filling().Object.Add<WishesDoor>();
        // More than one shelf has such a card, so the script keeps a list of them.
        store.Wishes.Add(card);
    }

    /// <summary>What is on another page.</summary>
    private SceneObject Door<T>(SceneObject shelf, Painting picture, string name, string use = "") where T : Component, IPage
    {
        var (card, foot) = Ware(shelf, picture, name, use);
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
        // Fixed text: amount is passed on below as it is, not multiplied, so this must agree with
        // the factor the panel uses.
        ribbon.Object.Write("×4", TextStyles.Heading.At(40).Centred(), Palette.Brass100).At(Side.Middle, 0, 4, 120, 60);
        reward.NewCollectText = sum.Write("", TextStyles.PageTitle.At(84)).Sized(60, 120).Fitting();
        reward.CollectButton = rows.Button("Mini_Collect", plate: Plate.Main, size: 34).Sized(600, 96).GoingBack();
        (reward.Panel, reward.Kind, reward.Amount) = (panel, kind, amount);
        return reward;
    }

    private (SceneObject Card, SceneObject Foot) Ware(SceneObject shelf, Painting picture, string name, string use, int amount = 0)
    {
        var card = shelf.AddChild($"ware {name}").Sized(CardWidth, CardHeight);
        card.Surface(Skins.Card);
        var rows = card.Column(16, new(20, 20, 20, 24));
        var window = rows.Put<Image>("picture").Sized(352, 290);
        (window.Picture, window.IsCropped, window.TakesHits) = (Use(picture), true, false);
        window.Object.Surface(Skins.Frame);
        // Stays off for 0, the default, which the wares without an advert use.
        if (amount > 0)
            window.Object.Write(RewardParts.Gain(amount), TextStyles.PageTitle.At(64).AtEnd()).At(Side.BottomEnd, 20, 4, 200, 84);
        // Without a use the name gets twice the height. With one, 290 + 50 + 70 + 84 and three
        // gaps of 16 make 542 of the 556 inside the padding, and the name takes what is left.
        rows.Write(name, TextStyles.Heading.At(32).Centred().Shrinking(0.6f) with { WrapsFirst = true }).Sized(352, use == "" ? 100 : 50).Sharing();
        if (use != "")
            rows.Write(use, TextStyles.Note.Centred().Shrinking(0.85f), Palette.Paper300).Sized(352, 70).Vertical = Align.Start;
        return (card, rows.AddChild("foot").Sized(352, 84));
    }
}
