/*
 * Plays through rewarded requests in a game whose network is a switchable cable and whose adverts
 * are town notices. RewardedAdRequest.Begin starts a request, time passes through the hand's Wait,
 * and the outcome is read from the player's counters and from the list of events heard. The
 * constructor hooks up that list, so the order of the words in it is the order in which the events
 * came.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Offers that pay for watching. In the place of an advert the town has something to say.</summary>
public sealed class AdvertTests : IDisposable
{
    private static readonly HostOptions pages = PlannedScenes.Open(TownNotice.Scene);

    private readonly Cable cable = new();
    private readonly ShellGame game;
    private readonly List<string> events = [];

    public AdvertTests()
    {
        // Both services are set in the prepare callback, so the game is built with them.
        game = new(prepare: _ => (OutsideServices.Current.Network, OutsideServices.Current.Adverts) = (cable, new TownNotices()), content: pages);
        game.Data.OnDailyGiftAdWatched += () => events.Add("gift");
        game.Data.NoInternetPopUp += () => events.Add("offline");
        game.Data.enableAdsBtn += () => events.Add("over");
        game.Step(2);
    }

    private GameData Player => game.Data.gameData;
    private TownNotice? Notice => game.Host.Scenes.Find<TownNotice>();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Read to its end, a notice pays and then reports "over". Closed early it reports "over"
    /// alone, and offline no notice appears, but "over" still follows.
    /// </summary>
    [Theory]
    [InlineData(true, true, "gift over", 1)]
    [InlineData(true, false, "over", 0)]
    [InlineData(false, false, "offline over", 0)]
    public void OnlyWhatWasReadToItsEndPays(bool isOnline, bool isRead, string heard, int watched)
    {
        cable.IsReachable = isOnline;
        RewardedAdRequest.Begin(AdvertReward.DailyGift);
        game.Hand.Wait(1);
        Assert.Equal(isOnline, Notice is not null);
        if (isOnline)
            RewardedAdRequest.Begin(AdvertReward.Key);          // one at a time
        if (!isRead)
            game.Hand.Tap(Key.Escape);
        // With the second above this makes seven, enough for a notice to run out. KeyCount stays 0
        // below because the second request was turned away.
        game.Hand.Wait(6);
        Assert.Equal((heard, watched, 0, null), (string.Join(' ', events), Player.adsWatchedCount, Player.KeyCount, Notice));
    }

    /// <summary>Or two seconds would pay for ever.</summary>
    [Fact]
    public void ADayHasOnlySoManyNotices()
    {
        for (var i = 0; i < TownNotices.ADay; i++)
            Read();
        Assert.Equal(TownNotices.ADay, Player.KeyCount);
        // One more than the day allows: the notice stays open with its Empty part shown, and the
        // key count doesn't move.
        Read();
        Assert.True(Notice!.Empty!.IsShown);
        game.Hand.Tap(Key.Escape).Wait(1);
        Assert.Equal((TownNotices.ADay, null), (Player.KeyCount, Notice));
        RewardedAdRequest.Begin(AdvertReward.DailyGift);            // which ends by itself
        game.Hand.Wait(7);
        Assert.Contains("gift", events);
        // The next day's date is enough to make reading pay again.
        game.DeviceTime = game.DeviceTime.AddDays(1);
        Read();
        Assert.Equal(TownNotices.ADay + 1, Player.KeyCount);

        void Read()
        {
            RewardedAdRequest.Begin(AdvertReward.Key);
            game.Hand.Wait(7);
        }
    }

    /// <summary>
    /// The button is busy from the moment of the request, before any frame has run, until the
    /// notice has ended and paid its key.
    /// </summary>
    [Fact]
    public void TheButtonTurnsItsCogMeanwhile()
    {
        var button = Offer();
        Assert.True(button.IsBusy);
        game.Hand.Wait(1);
        Assert.NotNull(Notice);
        game.Hand.Wait(6);
        Assert.Equal((false, 1), (button.IsBusy, Player.KeyCount));
    }

    /// <summary>Or the film would follow him into a level.</summary>
    [Fact]
    public void WhoHasLeftThePageIsShownNothing()
    {
        // The page goes before a frame has passed, so the request loses its button and no notice
        // comes up. The second offer pays exactly one key, so the abandoned one neither pays nor
        // blocks it.
        Offer().Object.Parent!.Destroy();
        game.Hand.Wait(1);
        Assert.Null(Notice);
        Offer();
        game.Hand.Wait(7);
        Assert.Equal(1, Player.KeyCount);
    }

    /// <summary>
    /// Builds a bare page with one button and begins a request for a key in that button's name. No
    /// time passes here, so the caller can still act before the notice appears.
    /// </summary>
    private PushButton Offer()
    {
        var page = game.Host.Scenes.Active!.AddRoot("page");
        page.Add<Camera>();
        page.Add<Canvas>();
        var button = page.Button("1");
        RewardedAdRequest.Begin(AdvertReward.Key, button);
        return button;
    }
}
