using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>The moment before a race: who against whom, where, and against which time.</summary>
public sealed class VersusPage : Component, IPage
{
    public static string Scene => "Shell/Versus";

    private ChallengeFriends? challenge;

    public Label? TargetName;
    public Contestant? Own, Challenger;
    public PushButton? PlayButton;

    public void ShowVersusPage(ChallengeFriends accepted)
    {
        challenge = accepted;
        TargetName!.Text = ChallengeFriends.NameOf(accepted.LevelNo);
        Own!.Show(PellUserProfileManager.Own, null);
        Challenger!.Show(PellUserProfileData.Current.Meet(PlayerRecord.Hearsay(accepted.ChallengerID, accepted.ChallengerName)), (int)accepted.TargetTimer);
    }

    protected override void Created() => PlayButton!.Clicked.Add(() => DataManager.Instance.PlayChallenge(challenge!));
}
