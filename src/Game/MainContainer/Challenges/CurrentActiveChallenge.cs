using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>One player's challenge to another: beat my time on a level.</summary>
public sealed class ChallengeFriends
{
    public string ChallengeID = "", ChallengerID = "";
    public int LevelNo;
    public string TargetName = "", TargetType = "", ChallengeDescription = "", ChallengeStatus = "";
    public float TargetTimer;                   // seconds
}

/// <summary>The challenge being played. While there is one, a level's save files are left alone.</summary>
public static class CurrentActiveChallenge
{
    private sealed class State
    {
        public bool IsInChallenge, IsRetry;
        public ChallengeFriends? CurrentChallenge;
    }

    private static State Run => GameHost.Current.State<State>();

    public static ref bool IsInChallenge => ref Run.IsInChallenge;
    public static ref bool IsRetry => ref Run.IsRetry;
    public static ref ChallengeFriends? CurrentChallenge => ref Run.CurrentChallenge;

    /// <summary>Levels are saved again from here on, and begin from their files. To be called when no level is open.</summary>
    public static void End()
    {
        (Run.IsInChallenge, Run.IsRetry, Run.CurrentChallenge) = (false, false, null);
        Pell_Common.SaveManager.ResetAllStaticData();
    }
}

/// <summary>Challenges that wait for a player.</summary>
public interface IChallengeStore
{
    Task Remove(string playerId, string challengeId);
}
