namespace Orvel_Kestrin;

/// <summary>How hard a chapter is.</summary>
public enum ChapterState { Beginner, Easy, Intermediate, Expert }

/// <summary>The groups in which the hub shows chapters.</summary>
public enum ChaperCategory { Challenge, EarlyAccess, Fantacy, Adventure, Mystery, Detective, Thriller, ScienceFiction, Historical }

/// <summary>
/// What is fixed about a chapter. Levels are numbered across all chapters; a level's number within its chapter starts at 1.
/// </summary>
public sealed record ChapterInfo(int Levels, int Released, ChapterState Difficulty, ChaperCategory Genre, string Title)
{
    public EnumLevelCategory Category { get; init; }

    /// <summary>The chapter to go on with once this one is finished.</summary>
    public EnumLevelCategory Follower { get; init; }

    /// <summary>Global number of the first level.</summary>
    public int First { get; init; }

    public int Last => First + Levels - 1;

    /// <summary>So many of its levels are offered by now.</summary>
    public int Playable => Enumerable.Range(First, Released).Count(ContentCatalog.Current.Has);

    /// <summary>The number that the first level shows: above 1 in a chapter that goes on where the one before it ends.</summary>
    public int ShownFrom { get; init; } = 1;

    /// <summary>Key of the one line that tells what it is about.</summary>
    public string Story { get; init; } = "";

    /// <summary>The title's words joined by "_", as other services know the chapter.</summary>
    public string Key =>
        string.Join('_', Title.Split([' ', ':'], StringSplitOptions.RemoveEmptyEntries)).Replace("'", "", StringComparison.Ordinal);

    /// <summary>The level's number within the chapter; outside of its range for a level of another chapter.</summary>
    public int InChapter(int globalLevel) => globalLevel - First + 1;

    /// <summary>The same as the chapter's own pages count it.</summary>
    public int ShownNumber(int globalLevel) => globalLevel - First + ShownFrom;
}
