using BrindleCove.Engine;

namespace Orvel_Kestrin;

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

    /// <summary>The next level that opens is played against somebody's time.</summary>
    public static void Begin(ChallengeFriends challenge, bool isRetry)
    {
        Pell_Common.SaveManager.ResetAllStaticData();
        (Run.IsInChallenge, Run.IsRetry, Run.CurrentChallenge) = (true, isRetry, challenge);
    }

    /// <summary>Levels are saved again from here on, and begin from their files. To be called when no level is open.</summary>
    public static void End()
    {
        (Run.IsInChallenge, Run.IsRetry, Run.CurrentChallenge) = (false, false, null);
        Pell_Common.SaveManager.ResetAllStaticData();
    }
}
