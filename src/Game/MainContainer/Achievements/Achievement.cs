namespace Orvel_Kestrin;

/// <summary>What a player does for an achievement. The words of each are "Award_" and its name.</summary>
public enum AchievementKind
{
    /// <summary>A number that saves and services know, and that nothing earns.</summary>
    None,

    /// <summary>Finishes a level, given by its number within the chapter.</summary>
    Level, FastLevel,

    /// <summary>Finishes each level of the chapter.</summary>
    Chapter,

    /// <summary>Does something in a level, which reports it. Nobody knows before what it is; then "Award_" and the achievement's number tell.</summary>
    Deed,

    /// <summary>Finishes so many levels on one day.</summary>
    Day,

    // So many, whatever the chapter
    Gifts, SilverCoins, Spins, Friends, Wishes, Purses, ToyLevels, Stars,
}

/// <param name="Id">Its place among all.</param>
/// <param name="Chapter">None for those that can be earned everywhere.</param>
/// <param name="Goal">A level, or how many it takes.</param>
public sealed record Achievement(int Id, EnumLevelCategory? Chapter, AchievementKind Kind, int Goal);
