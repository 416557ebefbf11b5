using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell.DailyGift;

/// <summary>The week at the top, and below it a present for each kind of gift.</summary>
public sealed class DailyGiftScene : PageScene<DailyGiftPage>
{
    private const float Width = 1480, Height = 750, DayHeight = 108, TrackHeight = 448;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["opened"] = When(gift => gift.Claim(gift.Tracks[0])),
        ["other game"] = When(gift => ShellParts.ShowOtherGame(gift.Host)),
        ["news"] = When(gift => ShellParts.ShowNews(gift.Host)),
        ["tripled"] = When(_ => DataManager.Instance.DailyRewardAdAction!()),
        ["box"] = When(gift =>
        {
            DataManager.Instance.gameData.dailyrewardCount = GiftTrack.Week - 1;
            gift.Tracks.Take(2).ToList().ForEach(gift.Claim);
        }),
        ["for toys"] = When(gift =>
        {
            Deployment.Current.LifeToys = Deployment.Current.TimedToys = [1];
            gift.UpdateUI();
            gift.GoToRightPage();
            gift.Claim(gift.Tracks[(int)GiftKind.Timer]);
        }),
    };

    protected override void Build(SceneObject page, DailyGiftPage gift)
    {
        var rows = Window(page, Width, Height, "Gift").Field!.Column(12, new(48, 64, 48, 36));
        page.Promotion(isFlat: true, hasNews: true).At(Side.Bottom, 0, 6, 420, 150);
        var week = rows.Row(14, align: Align.Fill).Sized(600, DayHeight);
        for (var day = 0; day < GiftTrack.Week; day++)
            Day(week, gift, day);
        rows.Write("Gift_More", TextStyles.Note.Centred(), Palette.Moon).Sized(600, 30);
        var leaves = rows.AddChild("leaves").Sized(600, TrackHeight);
        foreach (var pair in GiftTrack.All.Chunk(2))
        {
            var leaf = leaves.AddChild("leaf").Filling();
            gift.DailyGiftPages.Add(leaf);
            var table = leaf.Table(TrackHeight, columns: 2);
            foreach (var track in pair)
                gift.Tracks.Add(Track(table, track, gift));
        }
        gift.RightNavButton = page.Require<Page>().Window!.Object.RoundButton(Signs.Next).At(Side.End, -36, 0, 76, 76);
        page.Wallet();
    }

    /// <summary>Takes the place of the button that opened the gold.</summary>
    private static DayCountdown Countdown(SceneObject buttons)
    {
        var row = buttons.Row(8, align: Align.Center).Sized(178, 84);
        row.Symbol(Signs.Watch, Palette.Moon).Sized(34, 34);
        var countdown = row.Add<DayCountdown>();
        countdown.Text = row.Write("", TextStyles.Figure.At(30), Palette.Moon).Sized(136, 60);
        return countdown;
    }

    private static void Day(SceneObject week, DailyGiftPage gift, int day)
    {
        var (coins, turns, hasBox) = GiftTrack.ExtraOf(day);
        var cell = week.Surface(Skins.Cell).Sized(170, DayHeight).Sharing(hasBox ? 1.4f : 1);
        cell.Object.Write($"{day + 1}", TextStyles.SmallFigure, Palette.Moon).At(Side.TopStart, 16, 10, 40, 30);
        var prize = cell.Object.Thing(hasBox ? Things.Gift : turns > 0 ? Things.Ticket : Things.Coin).At(Side.Middle, 0, 10, 62, 62);
        if (turns > 0)
            cell.Object.Tells("Gift_Turn");
        if (coins > 0)
            cell.Object.Write(RewardParts.Gain(coins), TextStyles.Figure.Centred(), Palette.Brass100).At(Side.Bottom, 0, 4, 120, 32);
        var done = cell.Object.Surface(Skins.Badge, Palette.Sage.Lit(-0.2f)).At(Side.TopEnd, 10, 10, 34, 34).Object;
        done.Symbol(Signs.Tick, Palette.Brass100).Filling(7);
        gift.Days.Add(cell);
        gift.DoneMarks.Add(done);
        if (hasBox)
            (gift.Box, gift.BoxButton) = (prize.Object, cell.Object.Button("Store_Open", plate: Plate.Main, size: 24).At(Side.Bottom, 0, 8, 170, 52));
    }

    private GiftTrackView Track(SceneObject table, GiftTrack track, DailyGiftPage gift)
    {
        var place = table.Surface(Skins.Slot).Object;
        if (track.Kind is GiftKind.Gold or GiftKind.Key)
            place.Tells(track.Kind == GiftKind.Gold ? "Use_Coin" : "Use_Key");
        var view = place.Add<GiftTrackView>();
        view.Kind = track.Kind;
        var look = track.Kind is GiftKind.Gold or GiftKind.Life ? PresentPaintings.Claret : PresentPaintings.Blue;
        view.Present = place.Present(Use(look.Box), Use(look.Lid)).At(Side.Top, 0, 4, PresentParts.Width, PresentParts.Height);
        var content = view.Present.Content!.Object.Row(10, align: Align.Center);
        Icon(content, track.Kind, 84);
        view.RewardText = content.Write("", TextStyles.PageTitle.At(68)).Sized(80, 100).Fitting();

        var buttons = place.Row(10, align: Align.Center).At(Side.Bottom, 0, 20, 640, 84);
        view.FreeClaimButton = buttons.Button("Store_Open", plate: track.Kind == GiftKind.Gold ? Plate.Main : Plate.Usual).Sized(330, 84);
        if (track.Kind == GiftKind.Gold)
        {
            gift.Countdown = Countdown(buttons);
            (view.Claim3XButton, var row) = ForANewsreel(buttons, 190);
            row.Write($"×{GiftTrack.Tripled}", TextStyles.Figure.At(30).AtEnd()).Sized(44, 50);
            Icon(row, track.Kind, 50);
            view.Claim3XButton.Object.Tells("Gift_Triple");
        }
        if (track.Kind is GiftKind.Timer or GiftKind.Life)
            view.BalanceText = place.Write("", TextStyles.Figure, Palette.Moon).At(Side.TopStart, 24, 16, 200, 40);

        foreach (var slot in track.Slots)
            view.Slots.Add(Step(buttons, track.Kind, slot));
        return view;
    }

    private static GiftSlotView Step(SceneObject buttons, GiftKind kind, GiftSlot slot)
    {
        var (button, row) = ForANewsreel(buttons, 270);
        var view = button.Object.Add<GiftSlotView>();
        view.ClaimButton = button;
        view.WatchedCountText = row.Write("", TextStyles.SmallFigure).Sized(40, 50);
        button.Object.Hide();
        row.Write(slot.Most > 0 ? $"+{slot.Amount}–{slot.Most}" : $"+{slot.Amount}", TextStyles.Figure.At(30).Shrinking(0.7f).AtEnd()).Sized(84, 50);
        Icon(row, kind, 50);
        return view;
    }

    /// <summary>What it brings follows in the row.</summary>
    private static (PushButton Button, SceneObject Row) ForANewsreel(SceneObject buttons, float width)
    {
        var button = buttons.Cell("").Sized(width, 84);
        var row = button.Object.Require<Feel>().Face!.Row(8, new(18, 0, 18, 0), Align.Center);
        row.Symbol(Signs.Newsreel, Palette.Brass100, Palette.Brass500).Sized(38, 38);
        return (button, row);
    }

    private static void Icon(SceneObject row, GiftKind kind, float size)
    {
        if (kind is GiftKind.Gold or GiftKind.Key)
            row.Icon(kind == GiftKind.Gold ? StorePageID.Coin : StorePageID.Key).Sized(size, size);
        else
            row.Symbol(kind == GiftKind.Timer ? Signs.Watch : Signs.Heart).Sized(size, size);
    }
}
