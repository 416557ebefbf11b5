/*
 * Shows how a level ended that was played against another player's time. Decide compares the
 * times, draws the page through Show, then reports the result and waits for the answer before it
 * reveals the reward or the note. The buttons act through the CongratulationPage found when this
 * page is created, and do without it when there is none.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Two times side by side, when a level was played against somebody's.</summary>
public sealed class ChallengeResultPage : Component, IPage
{
    public static string Scene => "Shell/ChallengeResult";

    public LocalizeText? Result;
    public Label? LevelNumberText, Note;
    public Contestant? Own, Challenger;

    /// <summary>What a victory has earned.</summary>
    public SceneObject? Reward;
    public PushButton? RetryChallengeButton, MoreChallengesButton;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Compares the times, and tells the challenger.</summary>
    public async void Decide(ChallengeFriends challenge)
    {
        var isWon = challenge.IsBeatenBy(Data.LastEnd, Data.gameData.lastLevelCompletedTime);
        // Drawn before the waiting, so the result is visible at once. Show also hides the reward
        // and the note, so it can't come after the lines that reveal them.
        Show(challenge, isWon);
        UtilityClass.AnalyticsChallengeFriendsCompleted();
        // The service takes each victory once, so a result that comes again earns nothing.
        var claim = RaceClaim.Of(1, UtilityData.ChallengeVictoryReward, UtilityData.ChallengeVictoryStarReward);
        // A victory goes through Data.Claim, which saves the claim before it runs the report, and
        // both carry the same mark. A defeat is only reported, and its claim is dropped unused.
        var answer = isWon
            ? await Data.Claim(claim, () => Data.UpdateChallengeStatus(challenge, ChallengeFriends.Victory, claim.mark))
            : await Data.UpdateChallengeStatus(challenge, ChallengeFriends.Defeat);
        var isPaid = isWon && answer == "Successful";
        // The page can be closed during the wait. Payment has been dealt with in Data.Claim by
        // then, so only the display is skipped.
        if (!this.Exists())
            return;
        Reward!.SelfShown = isPaid;
        // An empty answer means that none came; the claim then stays saved for ClaimAgain. An
        // answer other than that and "Successful" shows neither reward nor note.
        Note!.Object.SelfShown = answer is "";
    }

    public void Show(ChallengeFriends challenge, bool isWon)
    {
        Result!.LocalizationKey = isWon ? "Pell_C_B10" : "Pell_C_B50";
        LevelNumberText!.Text = ChallengeFriends.NameOf(challenge.LevelNo);
        Own!.Show(PellUserProfileManager.Own, Data.gameData.lastLevelCompletedTime, isWon);
        Challenger!.Show(PellUserProfileData.Current.Meet(PlayerRecord.Hearsay(challenge.ChallengerID, challenge.ChallengerName)), (int)challenge.TargetTimer, !isWon);
        RetryChallengeButton!.Object.SelfShown = !isWon;
        Reward!.Hide();
        Note!.Object.Hide();
    }

    protected override void Created()
    {
        var end = Host.Scenes.Find<CongratulationPage>();
        RetryChallengeButton!.Clicked.Add(() => end?.ResetLevel());
        MoreChallengesButton!.Clicked.Add(() =>
        {
            UtilityData.NotificationType = nameof(NotificationRequestType.ChallengeFriends);
            end?.LoadHomePage();
        });
    }
}
