namespace Orvel_Kestrin;

/// <summary>How a level ended. The record keeps the number.</summary>
public enum LevelEnd
{
    Completed,
    Skipped,

    /// <summary>The time of a friend's challenge ran out first.</summary>
    Late,
}

/// <summary>What a finished level is worth.</summary>
public readonly record struct LevelScore(int Stars, int Points)
{
    private const int Quick = 20 * 60, Steady = 30 * 60;

    public static LevelScore Of(LevelEnd end, int seconds) => end is not LevelEnd.Completed ? default : seconds switch
    {
        <= Quick => new(3, 20_000),
        <= Steady => new(2, 10_000),
        _ => new(1, 5_000),
    };
}
