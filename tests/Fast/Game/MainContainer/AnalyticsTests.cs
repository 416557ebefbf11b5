/*
 * Pins the names and parameters of analytics events, and the conditions under which they are sent.
 * Each event is an action paired with the text it must produce; the nested Reports service turns
 * what it receives into such a text. The static UtilityData.analyticsInstantiated decides whether
 * anything is passed on, so tests that send set it themselves. The last test swaps in the web
 * service and looks at the request itself.
 */
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Reports of years are counted by these very words.</summary>
public sealed class AnalyticsTests
{
    /// <summary>
    /// The text is the event's name, then each parameter as Name=Value, parted by spaces: level 12
    /// gives LEVEL_START with Level=number and LevelNumber=12. Category 51 leaves the place of the
    /// chapter's name empty, hence the two underscores in a row, and 25 percent falls into 21-30%.
    /// </summary>
    public static TheoryData<Action, string> Events => new()
    {
        { () => UtilityClass.AnalyticsLevelStart(12), "LEVEL_START Level=number LevelNumber=12" },
        { () => UtilityClass.AnalyticsLevelCategoryLevelCompletedEvent(EnumLevelCategory.Pell1, 4), "CATEGORY_THE_LOCK_WITHOUT_A_KEY_LEVEL_4 LEVEL_COMPLETED=LEVEL_COMPLETED" },
        { () => UtilityClass.AnalyticsLevelExitToHomeEvent((EnumLevelCategory)51, 4, 25), "CATEGORY__LEVEL_4 LEVEL_EXIT_TO_HOME_4=LEVEL_PROGRESS_21-30%" },
        { () => UtilityClass.AnalyticsLevelSolvingSkipEvent(EnumLevelCategory.Pell1, 4, 2), "CATEGORY_THE_LOCK_WITHOUT_A_KEY_LEVEL_4 SOLVING_SKIP=SOLVING_NUMBER_2" },
        { () => UtilityClass.AnalyticsPuzzleSkip(7, 2), "PUZZLE_SKIPED TYPE=Level_7Puzzle_2" },
        { UtilityClass.AnalyticsHintCash, "HINT_CASH TYPE=HINT_CASH" },
        { () => UtilityClass.AnalyticsCoinsSpent(40, 12), "COINS_SPENT TYPE=40_in_L12" },
        { () => UtilityClass.AnalyticsPuzzleMovesBuyMoves("Level_7", 2, 5), "PUZZLE_MOVES_BUY PUZZLE_MOVES_BUY=Level_7Puzzle_2MOVES_5" },
        { () => UtilityClass.AnalyticsDailyGift(GiftKind.Gold, "3AD"), "DAILYREWARD DAILYREWARD=DAILYREWARD_COIN_3AD" },
        { UtilityClass.AnalyticsForMail, "Mail_Clicked TYPE=Mail_Clicked" },
        { UtilityClass.AnalyticsCLICK_GLITTER, "CLICK_GLITTER CLICK_GLITTER=CLICK_GLITTER" },
        { UtilityClass.AnalyticsDonate, "DONATE DONATE=DONATE" },
        { UtilityClass.AnalyticsClaimReward, "REFERRAL_REWARD REFERRAL_REWARD=REFERRAL_REWARD_CLAIMED" },
    };

    [Theory]
    [MemberData(nameof(Events))]
    public void AnEventIsSaidInItsOwnWords(Action happens, string heard)
    {
        using var game = new ShellGame();
        var reports = new Reports();
        OutsideServices.Current.Analytics = reports;
        // What happens now is dropped, not kept for later: after the second call only one event
        // has been heard.
        UtilityData.analyticsInstantiated = 0;      // the service isn't ready
        happens();
        Assert.Empty(reports.Heard);
        UtilityData.analyticsInstantiated = 1;
        happens();
        Assert.Equal([heard], reports.Heard);
        // The service now throws, and the call has to swallow that. There is nothing to assert, as
        // an exception that got out would fail the test.
        reports.IsBroken = true;
        happens();
    }

    /// <summary>
    /// A game that has just been started, with nothing else done, already has the flag set.
    /// </summary>
    [Fact]
    public void EventsOfTheMenuAreSentToo()
    {
        using var game = new ShellGame();
        Assert.Equal(1, UtilityData.analyticsInstantiated);
    }

    /// <summary>
    /// A band ends on its ten, so 90 is still in 81_90% and 91 in the next. Zero counts to the
    /// first band, and a negative number ends up in the last.
    /// </summary>
    [Theory]
    [InlineData(0, "1_10%")]
    [InlineData(11, "11_20%")]
    [InlineData(90, "81_90%")]
    [InlineData(91, "91_100%")]
    [InlineData(-1, "91_100%")]
    public void ProgressIsToldInTens(int percent, string band) => Assert.Equal(band, UtilityClass.ReturnProgressToString(percent));

    /// <summary>
    /// An event goes out only with both an address and a privacy policy. A null address leaves the
    /// one the deployment already has, and there nothing is sent even with a policy.
    /// </summary>
    [Theory]
    [InlineData("https://count.example", "https://count.example/privacy", 1)]
    [InlineData("https://count.example", "", 0)]
    [InlineData(null, "https://count.example/privacy", 0)]
    public void NothingIsSentWithoutAServiceAndAWordAboutIt(string? address, string policy, int sent)
    {
        using var game = new ShellGame();
        var web = new FakeWeb();
        (OutsideServices.Current.Web, OutsideServices.Current.Analytics, UtilityData.analyticsInstantiated) = (web, new WebAnalytics(), 1);
        (Deployment.Current.Analytics, Deployment.Current.PrivacyPolicy) = (address ?? Deployment.Current.Analytics, policy);
        UtilityClass.AnalyticsLevelEnd(3);
        // Path and body must both match to be counted. The level stays a JSON number, 3 and not
        // "3".
        Assert.Equal(sent, web.Requests.Count(request => request is ("events", """{"name":"LEVEL_END","parameters":{"Level":"number","LevelNumber":3}}""")));
    }

    /// <summary>
    /// Keeps each event as one line of text, in the form the table of events uses.
    /// </summary>
    private sealed class Reports : IAnalytics
    {
        public List<string> Heard { get; } = [];
        public bool IsBroken { get; set; }

        /// <summary>
        /// Throws before anything is added, so a broken service leaves Heard as it was.
        /// </summary>
        public void Send(string name, IReadOnlyList<(string Name, object Value)> parameters)
        {
            if (IsBroken)
                throw new InvalidOperationException("No.");
            Heard.Add($"{name} {string.Join(' ', parameters.Select(parameter => $"{parameter.Name}={parameter.Value}"))}");
        }
    }
}
