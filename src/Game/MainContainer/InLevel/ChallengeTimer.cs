using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Counts down a friend's time while the player tries to beat it. Without a challenge it isn't there.</summary>
public sealed class ChallengeTimer : Component
{
    private float challengeTime;

    public GameManager? GameManager;
    public Label? Text;

    protected override void Created()
    {
        if (!CurrentActiveChallenge.IsInChallenge)
            Object.Hide();
    }

    protected override void LateFrame()
    {
        if (CurrentActiveChallenge.CurrentChallenge is not { } challenge)
            return;
        challengeTime += Clock.Delta;
        Text!.Text = UtilityClass.SecondsToHoursFormat((int)MathF.Ceiling(Math.Max(0, challenge.TargetTimer - challengeTime)));
        if (challengeTime > challenge.TargetTimer)
            GameManager!.LoseChallenge(challengeTime);
    }
}
