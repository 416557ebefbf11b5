/*
 * Builds the exchange window: three columns side by side, a foot with a note and a way to the
 * wishes, and the wallet. Build takes the offers from Prices and passes them to Deals, which makes
 * a button for each through Deal and collects them in converter.Deals. Deal in turn uses Figure
 * for both sides of the exchange. The chooser for silver keys comes from the same Deal but is kept
 * apart, in SilverKeys.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.Store;

/// <summary>Three columns of exchanges below the wallet: silver into gold, anything into keys, keys into gold. Each has its heading.</summary>
public sealed class ConverterScene : PageScene<ConverterPage>
{
    private const float Width = 424, RowHeight = 74, Gap = 12, HeadingHeight = 44;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["rich"] = _ =>
        {
            // Changes the shared game data; the update is called after all four counts are set, so
            // whoever listens sees them together.
            var game = DataManager.Instance.gameData;
            (game.GoldCoinCount, game.SilverCoinCount, game.SilverKeyCount, game.KeyCount) = (1250, 640, 34, 6);
            DataManager.Instance.InvokeUIUpdate();
        },
    };

    protected override void Build(SceneObject page, ConverterPage converter)
    {
        var field = Window(page, 1480, 784, "Store_Exchange").Field!;
        var foot = field.Row(32, align: Align.Center).At(Side.Bottom, 0, 22, 1360, 60);
        foot.Write("Use_Key", TextStyles.Body.At(26).Shrinking(0.7f), Palette.Moon).Sized(600, 60).Fitting(960);
        converter.Wishes = foot.Button("Gift_Wishes", Signs.Gift, size: 25).Sized(300, 60).Object;
        converter.Wishes.Add<WishesDoor>();
        // The 92 kept free below clears the foot, which reaches 22 + 60 = 82. Three columns of 424
        // and two gaps of 32 take 1336 of the 1384 left between the sides.
        var columns = field.Row(32, new(48, 76, 48, 92), Align.Center, Align.Fill);
        converter.convertSilverObj = Column(columns, "Store_SilverIntoGold");
        Deals(converter.convertSilverObj, converter, Prices.SilverIntoGold);
        var keys = Column(columns, "Store_IntoKeys");
        // Goes in before the deals, so that it stands above them in the column.
        Choice(keys, converter);
        Deals(keys, converter, Prices.CoinsIntoKeys);
        converter.convertKeyObj = Column(columns, "Store_KeysIntoGold");
        Deals(converter.convertKeyObj, converter, Prices.KeysIntoGold);
        converter.convertKeyObj.Write("Store_Loss", TextStyles.Note.Centred().Shrinking(0.8f), Palette.Moon).Sized(Width, 84).Of(Prices.KeyInGold, Prices.GoldForKey);
        page.Wallet(fromEnd: 48);
    }

    private static SceneObject Column(SceneObject columns, string heading)
    {
        var column = columns.Column(Gap).Sized(Width, 500);
        column.Write(heading, TextStyles.Heading.At(30).Centred().Shrinking(0.6f)).Sized(Width, HeadingHeight);
        return column;
    }

    /// <summary>The player chooses how many silver keys he gives.</summary>
    private static void Choice(SceneObject column, ConverterPage converter)
    {
        var row = converter.SilverKeysObj = column.Row(10).Sized(Width, RowHeight);
        converter.SilverKeyConvertMinusButton = row.RoundButton(Signs.Minus).Sized(60, 60);
        // The narrower figures make it fit: two buttons of 60 and two gaps of 10 leave 284 of 424,
        // and the exchange needs 2 * 108 + 26 + 2 * 12 = 266. With 82 it would need 326.
        converter.SilverKeys = Deal(row, Prices.SilverKeys(Prices.KeyInSilverKeys), figure: 52);
        converter.SilverKeys.Object.Sharing();
        converter.SilverKeyConvertPlusButton = row.RoundButton(Signs.Plus).Sized(60, 60);
    }

    /// <summary>
    /// AddRange is what runs the lazy Select, so the buttons are made here, in the order of the
    /// list.
    /// </summary>
    private static void Deals(SceneObject column, ConverterPage converter, IReadOnlyList<Exchange> deals) =>
        converter.Deals.AddRange(deals.Select(deal => Deal(column, deal)));

    private static ExchangeButton Deal(SceneObject column, Exchange deal, float figure = 82)
    {
        var button = column.Cell("").Sized(Width, RowHeight);
        var row = button.Object.Require<Feel>().Face!.Row(12, align: Align.Center);
        var exchange = button.Object.Add<ExchangeButton>();
        (exchange.Button, exchange.Face) = (button, row.Add<Group>());
        (exchange.From, exchange.Price, exchange.To, exchange.Amount) = (deal.From, deal.Price, deal.To, deal.Amount);
        exchange.PriceText = Figure(row, deal.From, figure);
        row.Symbol(Signs.Next, Palette.Brass300, shade: 0).Sized(26, 26);
        exchange.AmountText = Figure(row, deal.To, figure);
        return exchange;
    }

    private static Counter Figure(SceneObject row, StorePageID kind, float width)
    {
        // The 56 is the icon's 48 and the gap of 8.
        var side = row.Row(8, align: Align.Center).Sized(width + 56, RowHeight);
        var text = side.Write("", TextStyles.Figure.At(28).AtEnd()).Sized(width, 48);
        side.Icon(kind).Sized(48, 48);
        var figure = text.Object.Add<Counter>();
        figure.Text = text;
        return figure;
    }
}
