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
    /// <summary>In so many minutes a level wins as many stars.</summary>
    public const int MinutesForThree = 20, MinutesForTwo = 30;

    /// <summary>The longest time that wins so many stars, two or three.</summary>
    public static int SecondsFor(int stars) => 60 * (stars > 2 ? MinutesForThree : MinutesForTwo);

    public static LevelScore Of(LevelEnd end, int seconds) => end is not LevelEnd.Completed ? default
        : seconds <= SecondsFor(3) ? new(3, 20_000)
        : seconds <= SecondsFor(2) ? new(2, 10_000)
        : new(1, 5_000);
}
