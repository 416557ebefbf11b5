/*
 * Pays the player for races that others have lost against his times. RaceWins asks for their
 * number when it starts and when a fitting message comes, waits until a page may open, and hands
 * the number to RaceClaimPage. A click there claims it through DataManager.Claim, which keeps the
 * claim until an answer comes. The number also stands in WaitingPost, which tells a waiting
 * RaceWins whether there is still something to claim.
 */
using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Others have lost against the player's times, and here is what that earns.</summary>
public sealed class RaceClaimPage : Component, IPage
{
    private int claims;

    public static string Scene => "Shell/RaceClaim";

    public Label? CountText, CoinText, StarText;
    public PushButton? ClaimButton;
    public PassingNote? Note;

    private static DataManager Data => DataManager.Instance;
    private static string Own => Data.userData.PlayerID;

    /// <summary>Asks the service, and settles first what is left of older claims. 0 without an answer.</summary>
    public static async Task<int> CountWins()
    {
        if (Own is "")
            return 0;
        await Data.ClaimAgain();
        var reply = await Backend.Ask(DatabaseLink.URLGetPlayerChallengeClaimCountFromDB, ("PlayerID", Own));
        // Only plain digits count: an empty reply, a sign or a space gives 0. A reply of 1200
        // becomes 1000, the same limit that RaceClaim.Of applies, so the sums on the page match
        // what is claimed.
        var count = int.TryParse(reply, NumberStyles.None, CultureInfo.InvariantCulture, out var wins) ? Math.Min(wins, RaceClaim.MostRaces) : 0;
        WaitingPost.Instance?.Set(Post.Wins, count);
        return count;
    }

    public void Show(int count)
    {
        claims = count;
        CountText!.Text = LocalizationManager.Localize("Challenge_Claim_Text", count);
        (CoinText!.Text, StarText!.Text) = ($"{count * UtilityData.ChallengeDefeatReward}", $"{count * UtilityData.ChallengeDefeatStarReward}");
    }

    protected override void Created() => ClaimButton!.Clicked.Add(Claim);

    private async void Claim()
    {
        // Each run makes a claim with a mark of its own, so a second one during the wait would be
        // a separate claim.
        ClaimButton!.IsBusy = true;
        var claim = RaceClaim.Of(claims, UtilityData.ChallengeDefeatReward, UtilityData.ChallengeDefeatStarReward);
        var reply = await Data.Claim(claim, () => Backend.Ask(DatabaseLink.URLUpdatePlayerChallengeClaimCountInDB,
            ("PlayerID", Own), ("SetCount", "Reset"), ("Count", $"{claims}"), ("Mark", claim.mark)));
        // Stands before the check for the page, so that the waiting number is cleared even if the
        // page was closed meanwhile.
        if (reply is not "")
            WaitingPost.Instance?.Set(Post.Wins, 0);
        if (!this.Exists())
            return;
        ClaimButton.IsBusy = false;
        if (reply is "")
            Note!.Say("People_No_Answer");
        else
            Page.Of(this).Close();
    }
}

/// <summary>Brings that page where the player is: with the main menu, and when a message tells of a race that was won.</summary>
public sealed class RaceWins : SocialPage
{
    public override bool Answers(NotificationRequestType message) =>
        message is NotificationRequestType.ChallengeFriendsDefeat or NotificationRequestType.ChallengeFriendsQuit;

    public override void Show() => Run(Look());

    protected override void Started() => Run(Look());

    private IEnumerator<Wait> Look()
    {
        var count = RaceClaimPage.CountWins();
        // The request is a running task; once this wait is over, reading its result doesn't block.
        yield return Wait.For(count);
        if (count.Result == 0)
            yield break;
        yield return Wait.Until(() => Announcement.CanBegin(Host) && Host.Scenes.Active is { } scene && Page.In(scene) is null);
        // The wait above can be long, and the wins may have been claimed elsewhere by now. The
        // number is therefore looked up again; without a WaitingPost the comparison is false and
        // nothing opens.
        if (WaitingPost.Instance?[Post.Wins] > 0)
            Page.Open<RaceClaimPage>(Host, page => page.Show(count.Result));
    }
}
