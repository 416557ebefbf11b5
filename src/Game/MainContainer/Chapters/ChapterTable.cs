/*
 * Holds the chapters as rows in the order of EnumLevelCategory and derives from a row's position
 * what the row doesn't state. On first use of the class, Number gives each row its category, first
 * global level, story key and follower; Find then looks a chapter up by position, OfLevel by its
 * range of levels. Initialisers run from top to bottom, so stories and followers have to stand
 * above All, or Number would meet null arrays. A row that is put in or moved needs the same change
 * in both arrays and in the enum.
 */
using static Orvel_Kestrin.ChaperCategory;
using static Orvel_Kestrin.ChapterState;

namespace Orvel_Kestrin;

/// <summary>The one table of the chapters. Whatever depends on a chapter reads it from here.</summary>
public static class ChapterTable
{
    /// <summary>Numbers in the keys of the story lines, by chapter. Chapters that are far from done share one.</summary>
    private static readonly int[] stories =
    [
        .. Enumerable.Range(221, 20), 332, 298, 388, 299, 389, 390, 405, 396, 406, 407, 408, 409, 432, 432, 433, 434, 435, 440, 435,
        .. Enumerable.Range(444, 7), 451, 451, 451, 451, 451,
    ];

    /// <summary>Where a player goes on who has finished a chapter, by chapter.</summary>
    private static readonly int[] followers =
    [
        7, 2, 0, 4, 1, 6, 3, 5, 9, 10, 11, 12, 6, 18, 15, 13, 11, 22, 11, 11, 0, 3, 0, 10, 27, 22, 26, 24, 6, 30, 31, 34, 32, 33, 31, 36, 35, 36,
        .. Enumerable.Range(38, 13),
    ];

    /// <summary>By the value of <see cref="EnumLevelCategory"/>.</summary>
    public static IReadOnlyList<ChapterInfo> All { get; } = Number(
    [
        new(25, 25, Expert, Detective, "The Lock Without a Key"),
        new(26, 26, Intermediate, Mystery, "Letters from the Attic"),
        new(24, 24, Easy, Mystery, "Letters from the Attic: Part 2") { ShownFrom = 27 },
        new(19, 19, Expert, Detective, "The Silent Witness"),
        new(16, 16, Easy, Detective, "The Silent Witness: Part 2") { ShownFrom = 20 },
        new(25, 25, Intermediate, Mystery, "A Toast at Midnight"),
        new(20, 20, Intermediate, Adventure, "Lanterns on the Reef"),
        new(25, 25, Intermediate, Adventure, "The Sunken Atlas"),
        new(20, 20, Intermediate, Adventure, "Jungle of Bells"),
        new(25, 25, Easy, Thriller, "The Last Ferry"),

        new(25, 25, Intermediate, Fantacy, "House of Nine Cats"),
        new(10, 10, Expert, Detective, "The Owl at Number Six"),
        new(20, 20, Expert, Historical, "Masks of Lord Vane"),
        new(10, 10, Beginner, Mystery, "The Ninth Bell"),
        new(20, 20, Intermediate, Detective, "The Clockmaker's Study"),
        new(20, 20, Intermediate, Thriller, "Snow on the Platform"),
        new(15, 15, Beginner, Fantacy, "The Paper Garden"),
        new(20, 20, Beginner, Fantacy, "The Paper Garden: Part 2") { ShownFrom = 16 },
        new(10, 10, Intermediate, Adventure, "A Map for Two"),
        new(20, 20, Intermediate, Mystery, "The Tide Collector"),

        new(20, 20, Intermediate, Detective, "Eleven Umbrellas"),
        new(20, 20, Beginner, Detective, "The Cheese Thief"),
        new(20, 20, Intermediate, ScienceFiction, "The Hour After Noon"),
        new(20, 20, Intermediate, Mystery, "A Piano in the Woods"),
        new(20, 20, Intermediate, Fantacy, "The Glass Orchard"),
        new(20, 20, Intermediate, Adventure, "The Wrong Island"),
        new(20, 0, Expert, Thriller, "The Lift to Nowhere"),
        new(20, 20, Intermediate, Mystery, "The Sleeping Circus"),
        new(20, 20, Intermediate, Adventure, "The Salt Road"),
        new(10, 10, Intermediate, Adventure, "The Salt Road: Part 2") { ShownFrom = 11 },

        new(20, 20, Intermediate, Thriller, "Seven Doors Down"),
        new(20, 16, Intermediate, Fantacy, "The Borrowed Moon"),
        new(25, 2, Intermediate, Thriller, "The Moth Hotel"),
        new(25, 0, Intermediate, Historical, "A Chair for the King"),
        new(20, 7, Intermediate, ScienceFiction, "The Quiet Volcano"),
        new(20, 5, Intermediate, Mystery, "The Puppet Trial"),
        new(20, 4, Intermediate, Historical, "Ink and Iron"),
        new(20, 0, Intermediate, Historical, "The Whale Museum"),
        new(25, 25, Expert, Historical, "The Well of Names"),
        new(20, 20, Intermediate, ScienceFiction, "The Backwards Train"),

        new(20, 20, Intermediate, Fantacy, "A Violin for Winter"),
        new(20, 20, Intermediate, Adventure, "The Kite Makers"),
        new(20, 0, Intermediate, ScienceFiction, "Under the Observatory"),
        new(20, 13, Intermediate, Historical, "The Honey Vault"),
        new(20, 5, Intermediate, Detective, "The Lady in Row Three"),
        new(20, 0, Intermediate, Fantacy, "The Weather Shop"),
        new(20, 0, Intermediate, Mystery, "Fog over Lantern Street"),
        new(20, 0, Intermediate, Historical, "The Last Page"),
        new(20, 0, Intermediate, ScienceFiction, "A Ladder to the Stars"),
        new(20, 0, Intermediate, Fantacy, "The House That Moved"),
        new(15, 0, Intermediate, Historical, "Home Before Dark"),
    ]);

    /// <summary>Number of all levels, which is also the global number of the last.</summary>
    public static int TotalLevels => All[^1].Last;

    /// <summary>Null for a value that is no chapter: files and backends may hold any number.</summary>
    public static ChapterInfo? Find(EnumLevelCategory category) =>
        (int)category >= 0 && (int)category < All.Count ? All[(int)category] : null;

    /// <summary>The chapter that holds a global level.</summary>
    public static ChapterInfo? OfLevel(int globalLevel) =>
        All.FirstOrDefault(chapter => globalLevel >= chapter.First && globalLevel <= chapter.Last);

    /// <summary>
    /// Completes the rows in place and returns the same array. Both stories and followers need an
    /// entry for each row, 51 by now: if one is shorter, the index fails, and because this runs in
    /// a static initialiser, every later use of the class fails with it. Surplus entries would go
    /// unnoticed.
    /// </summary>
    private static ChapterInfo[] Number(ChapterInfo[] chapters)
    {
        // Global numbers start at 1, which leaves 0 free to mean no chapter, as UtilityClass uses
        // it.
        var first = 1;
        for (var i = 0; i < chapters.Length; i++)
        {
            // The properties can be set only at creation, so "with" makes a copy that keeps the
            // row's own values, ShownFrom among them. The third row, i = 2, becomes Pell3 with
            // First 52, since 25 and 26 levels come before it, Story "Pell_C_B223" and Follower
            // Pell1.
            chapters[i] = chapters[i] with
            {
                Category = (EnumLevelCategory)i, First = first, Story = $"Pell_C_B{stories[i]}", Follower = (EnumLevelCategory)followers[i],
            };
            // Counts Levels, not Released: a chapter with nothing released holds its numbers
            // already, and later releases move no other chapter. The ranges join without a gap: 1
            // to 25, 26 to 51, 52 to 75. A change of Levels shifts First in the chapters after it,
            // while saved global numbers such as CurrentLevel stay what they were.
            first += chapters[i].Levels;
        }
        return chapters;
    }
}
