using UTF;

namespace Orvel_Kestrin;

/// <summary>The orders in which players can have the chapters of a group; saved by its value.</summary>
public enum ChapterOrder { NewToOld, ExpertFirst, BeginnerFirst, OldToNew }

public static class ChapterOrders
{
    /// <summary>Up to so many completed levels, chapters that are still growing stand behind the finished ones.</summary>
    private const int FirstLevels = 9;

    /// <summary>Sorts the chapters of a group. Those that can't be played yet come last in any order.</summary>
    public static IEnumerable<ChapterInfo> Sort(this IEnumerable<ChapterInfo> chapters, ChapterOrder order, int completedLevels)
    {
        var newest = chapters.OrderByDescending(chapter => UtilityClass.IsNewCategory(chapter.Category)).ThenByDescending(chapter => chapter.Category);
        var sorted = order switch
        {
            ChapterOrder.ExpertFirst => newest.OrderByDescending(chapter => chapter.Difficulty),
            ChapterOrder.BeginnerFirst => newest.OrderBy(chapter => chapter.Difficulty),
            ChapterOrder.OldToNew => newest.Reverse(),
            _ => newest,
        };
        return sorted.OrderBy(chapter => !ContentCatalog.Current.Has(chapter) ? 2 : completedLevels <= FirstLevels && chapter.Released < chapter.Levels ? 1 : 0);
    }
}
