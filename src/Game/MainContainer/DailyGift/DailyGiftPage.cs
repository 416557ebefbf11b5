using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>What the town gives each day, and the week that ends with the mystery box.</summary>
public sealed class DailyGiftPage : Component, IPage
{
    public static string Scene => "Shell/DailyGift";

    public List<GiftTrackView> Tracks = [];

    /// <summary>Each with two kinds of gifts. The second one is for toys that take lives and play time.</summary>
    public List<SceneObject> DailyGiftPages = [];

    /// <summary>Turns to the other one.</summary>
    public PushButton? RightNavButton;

    private int PageIndex;

    /// <summary>Ticks on the days of the week, and a light on the present one.</summary>
    public List<SceneObject> DoneMarks = [];
    public List<Skin> Days = [];

    /// <summary>On the last day. While the box waits, the button takes its place.</summary>
    public SceneObject? Box;
    public PushButton? BoxButton;

    /// <summary>Shown until there is a new gift.</summary>
    public DayCountdown? Countdown;

    private static DataManager Data => DataManager.Instance;

    /// <summary>The menu shows the gift once a day by itself.</summary>
    public static bool CheckDailyGiftPageAvailable(GameHost host)
    {
        if (Data.gameData.DailyGiftOffer.completed)
            return false;
        Page.Open<DailyGiftPage>(host);
        return true;
    }

    public void UpdateUI()
    {
        Tracks.ForEach(track => track.UpdateUI());
        for (var i = 0; i < DailyGiftPages.Count; i++)
            DailyGiftPages[i].SelfShown = i == PageIndex;
        RightNavButton!.Object.SelfShown = GiftTrack.All.Skip(2).Any(track => track.IsOfUse);
        var isTaken = Data.TakenOf(GiftTrack.All[0]) > 0;
        var today = (Data.gameData.dailyrewardCount + GiftTrack.Week - (isTaken ? 1 : 0)) % GiftTrack.Week;
        for (var i = 0; i < Days.Count; i++)
            (Days[i].IsLit, DoneMarks[i].SelfShown) = (i == today, i < today || i == today && isTaken);
        BoxButton!.Object.SelfShown = Data.gameData.dailyGift.HasMysteryBox;
        Box!.SelfShown = !BoxButton.Object.SelfShown;
        Countdown!.Object.SelfShown = isTaken;
    }

    public void GoToRightPage()
    {
        PageIndex = (PageIndex + 1) % DailyGiftPages.Count;
        UpdateUI();
    }

    /// <summary>Opens a present.</summary>
    public void Claim(GiftTrackView track)
    {
        track.Claim();
        UpdateUI();
    }

    protected override void Created()
    {
        Data.OnUIUpdate += UpdateUI;
        Data.OnDailyGiftAdWatched += UpdateUI;
        Data.DailyRewardAdAction += OnGoldCoinFreeClaim3x;
        RightNavButton!.Clicked.Add(GoToRightPage);
        Countdown!.Ask = Data.AwaitDailyGift;
        foreach (var track in Tracks)
        {
            track.FreeClaimButton!.Clicked.Add(() => Claim(track));
            track.Slots.ForEach(slot => slot.ClaimButton!.Clicked.Add(() => Watch(track, slot)));
        }
        Tracks[0].Claim3XButton!.Clicked.Add(() => RewardedAdRequest.Begin(AdvertReward.TripleDailyGold, Tracks[0].Claim3XButton));
        BoxButton!.Clicked.Add(() => Page.Open<MysterBoxManager>(Host));
        Page.Of(this).Closed.Add(Data.CompleteDailyGift);
        UpdateUI();
    }

    protected override void Destroyed()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnUIUpdate -= UpdateUI;
        data.OnDailyGiftAdWatched -= UpdateUI;
        data.DailyRewardAdAction -= OnGoldCoinFreeClaim3x;
    }

    private void Watch(GiftTrackView track, GiftSlotView slot)
    {
        Data.gameData.dailyGift.Asked = (int)track.Kind;
        RewardedAdRequest.Begin(AdvertReward.DailyGift, slot.ClaimButton);
    }

    private void OnGoldCoinFreeClaim3x()
    {
        Tracks[0].ShowGain();
        UpdateUI();
    }
}
