using BrindleCove.Engine;
using Pell_Common;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Counts down a friend's time while the player tries to beat it, by the clock of the level, which stands while a story is told. Without a
/// challenge it isn't there.
/// </summary>
public sealed class ChallengeTimer : Component
{
    private TimerManager? clock;

    public GameManager? GameManager;
    public Label? Text;

    /// <summary>Whose time it is.</summary>
    public Avatar? Challenger;

    protected override void Created()
    {
        if (CurrentActiveChallenge.IsInChallenge && CurrentActiveChallenge.CurrentChallenge is { } challenge)
            Challenger!.Number = PellUserProfileData.Current.Meet(PlayerRecord.Hearsay(challenge.ChallengerID, challenge.ChallengerName)).Avatar;
        else
            Object.Hide();
    }

    protected override void LateFrame()
    {
        if (CurrentActiveChallenge.CurrentChallenge is not { } challenge || (clock ??= Find<TimerManager>()) is not { Timer: var played })
            return;
        Text!.Text = UtilityClass.SecondsToHoursFormat((int)MathF.Ceiling(Math.Max(0, challenge.TargetTimer - played)));
        if (played > challenge.TargetTimer)
            GameManager!.LoseChallenge(played);
    }
}
