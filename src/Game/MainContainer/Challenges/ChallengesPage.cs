using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The leaf about races: who challenges the player, on which levels he can challenge others, and how his own challenges went.</summary>
public sealed class ChallengesPage : Component, IPage
{
    private int claims;

    public static string Scene => "Shell/Challenges";

    public Tabs? Parts;
    public Counter? Received;

    /// <summary>Comes up when others have lost against the player's times.</summary>
    public Panel? ChallengesVictoryClaimPage;
    public Label? ChallengesVictoryCountText, ChallengeVictoryGoldCoinText, ChallengeVictoryStarText;
    public PushButton? ChallengeVictoryClaimButton;
    public PassingNote? Note;

    private static DataManager Data => DataManager.Instance;
    private static string Own => Data.userData.PlayerID;

    public void ShowChallengeClaimPage(int count)
    {
        claims = count;
        ChallengesVictoryCountText!.Text = LocalizationManager.Localize("Challenge_Claim_Text", count);
        ChallengeVictoryGoldCoinText!.Text = $"{count * UtilityData.ChallengeDefeatReward}";
        ChallengeVictoryStarText!.Text = $"{count * UtilityData.ChallengeDefeatStarReward}";
        ChallengesVictoryClaimPage!.Whole!.Show();
    }

    protected override void Created()
    {
        ChallengeVictoryClaimButton!.Clicked.Add(ClaimChallengeVictoryReward);
        WaitingPost.Instance?.Changed += Count;
        Count();
        if (Received!.Value == 0)
            Parts!.Selected = 1;
    }

    protected override void Started() => CheckForChallengesVictoryClaimCount();

    protected override void Destroyed() => WaitingPost.Instance?.Changed -= Count;

    private async void CheckForChallengesVictoryClaimCount()
    {
        await Data.ClaimAgain();
        var reply = await Backend.Ask(DatabaseLink.URLGetPlayerChallengeClaimCountFromDB, ("PlayerID", Own));
        if (this.Exists() && int.TryParse(reply, out var count) && count > 0)
            ShowChallengeClaimPage(Math.Min(count, RaceClaim.MostRaces));
    }

    private async void ClaimChallengeVictoryReward()
    {
        ChallengeVictoryClaimButton!.IsBusy = true;
        var claim = RaceClaim.Of(claims, UtilityData.ChallengeDefeatReward, UtilityData.ChallengeDefeatStarReward);
        var reply = await Data.Claim(claim, () => Backend.Ask(DatabaseLink.URLUpdatePlayerChallengeClaimCountInDB,
            ("PlayerID", Own), ("SetCount", "Reset"), ("Count", $"{claims}"), ("Mark", claim.mark)));
        if (!this.Exists())
            return;
        ChallengeVictoryClaimButton.IsBusy = false;
        ChallengesVictoryClaimPage!.Close();
        if (reply is "")
            Note!.Say("People_No_Answer");
    }

    private void Count() => Received!.Value = WaitingPost.Instance?[Post.Challenges] ?? 0;
}
