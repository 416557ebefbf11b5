using UTF;

namespace Orvel_Kestrin;

/// <summary>One player's challenge to another: beat my time on a level. It lies in the other's mail until he has done with it.</summary>
public sealed class ChallengeFriends
{
    public static readonly Mailbox<ChallengeFriends> Mail = new("PellPlayerChallenges", "Challenges");

    private const string InTarget = " Level ";

    /// <summary>What became of it.</summary>
    public const string Pending = "Pending", Victory = "Victory", Defeat = "Defeat", Declined = "Declined", Quit = "Quit";

    [NonSerialized] public string ChallengeID = "";

    /// <summary>What the service answers to the latest result; nothing when that doesn't arrive.</summary>
    [NonSerialized] public Task<string>? Answer;

    public float TargetTimer;                   // whole seconds
    public string TargetType = "Level", TargetName = "", ChallengeDescription = "Level Challenge";
    public string ChallengerID = "", ChallengerName = "";
    public int LevelNo;                         // global number
    public string ChallengeStatus = Pending;

    /// <summary>The player's own, to beat his time on a level.</summary>
    public static ChallengeFriends Of(int level, int seconds)
    {
        var own = PellUserProfileManager.Own;
        return new()
        {
            TargetTimer = seconds,
            TargetName = TargetOf(level),
            ChallengerID = own.Id,
            ChallengerName = own.Name,
            LevelNo = level,
        };
    }

    /// <summary>The level as both players' games and the service call it, whatever languages they speak.</summary>
    public static string TargetOf(int level)
    {
        var chapter = UtilityClass.GetCategoryFromLevelNumber(level);
        return $"{UtilityClass.GetLevelCategoryProperName(chapter)}{InTarget}{UtilityClass.GetCurrentLevelNumber(chapter, level)}";
    }

    /// <summary>The level in the player's own language.</summary>
    public static string NameOf(int level) => NameOf(TargetOf(level));

    /// <summary>The same by what <see cref="TargetOf"/> calls it.</summary>
    public static string NameOf(string target) => target.Split(InTarget) is [var chapter, var number]
        ? LocalizationManager.Localize("Menu_Where", LocalizationManager.Localize(chapter), number)
        : target;

    /// <summary>Whether somebody has beaten it. The same time is none.</summary>
    public bool IsBeatenBy(LevelEnd end, int seconds) => end is LevelEnd.Completed && TargetTimer > seconds;
}
