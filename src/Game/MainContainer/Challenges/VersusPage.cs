/*
 * Presents a race before it starts. ShowVersusPage keeps the accepted challenge and must run
 * before a button is clicked, as the handlers pass that challenge on: the play button to
 * PlayChallenge, the other two to CloseChallenge with a fixed result.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The moment before a race: who against whom, where, and against which time.</summary>
public sealed class VersusPage : Component, IPage
{
    public static string Scene => "Shell/Versus";

    private ChallengeFriends? challenge;

    public Label? TargetName;
    public Contestant? Own, Challenger;
    public PushButton? PlayButton;

    /// <summary>Administrators can settle a race without running it.</summary>
    public PushButton? WinButton, LoseButton;

    public void ShowVersusPage(ChallengeFriends accepted)
    {
        challenge = accepted;
        TargetName!.Text = ChallengeFriends.NameOf(accepted.LevelNo);
        // No time is given for the player, so his side stays blank; the race has yet to be run.
        Own!.Show(PellUserProfileManager.Own, null);
        Challenger!.Show(PellUserProfileData.Current.Meet(PlayerRecord.Hearsay(accepted.ChallengerID, accepted.ChallengerName)), (int)accepted.TargetTimer);
    }

    protected override void Created()
    {
        PlayButton!.Clicked.Add(() => DataManager.Instance.PlayChallenge(challenge!));
        WinButton!.Clicked.Add(() => Settle(ChallengeFriends.Victory));
        LoseButton!.Clicked.Add(() => Settle(ChallengeFriends.Defeat));
        WinButton.Object.SelfShown = LoseButton.Object.SelfShown = UtilityData.bIsAdmin == 1;
    }

    private void Settle(string result)
    {
        // Nobody waits for the outcome: the page closes at once, while the report and the removal
        // from the mail go on in DataManager.
        _ = DataManager.Instance.CloseChallenge(challenge!, result);
        Page.Of(this).Close();
    }
}
