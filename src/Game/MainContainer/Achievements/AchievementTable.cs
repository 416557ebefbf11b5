/*
 * Builds one flat list of achievements from groups that pair a chapter, or null for none, with
 * kinds and goals. Number flattens the groups in written order when the class is initialised and
 * hands each goal its running index as id. AchievementsPage indexes All with a card's id, and Of
 * filters the same list by chapter.
 */
using static Orvel_Kestrin.AchievementKind;
using static Orvel_Kestrin.EnumLevelCategory;

namespace Orvel_Kestrin;

/// <summary>The one table of the achievements. Saves know them by their place in it, so its order must stay.</summary>
public static class AchievementTable
{
    /// <summary>
    /// Must stand above All: static initialisers run from top to bottom, so below it both would
    /// still be default values with goal 0.
    /// </summary>
    private static readonly (AchievementKind, int) deed = (Deed, 1), whole = (Chapter, 1);

    /// <summary>
    /// Pell6 has seven goals and takes ids 0 to 6, so Pell7 starts at 7. A goal put in before
    /// others shifts their ids.
    /// </summary>
    public static IReadOnlyList<Achievement> All { get; } = Number(
        (Pell6, [deed, (Level, 1), (FastLevel, 5), (Level, 10), (Level, 15), (Level, 22), whole]),
        (Pell7, [(Level, 1), deed, deed, (Day, 5), (Level, 15), whole]),
        (Pell4, [(FastLevel, 4), (Level, 1), (Level, 5), (Level, 10), whole]),
        (Pell5, [(Level, 1), (Level, 5), (Level, 10), (Level, 15), whole]),
        (Pell1, [deed, deed, (Deed, 2), (Level, 5), (Level, 10), deed, (Level, 23), whole]),
        (Pell2, [deed, (Level, 1), (Level, 5), (Level, 10), (Level, 15), (Deed, 3), whole]),
        (Pell3, [(Level, 1), (Level, 5), (Level, 10), (Level, 15), whole]),
        (null, [(Gifts, 7), (ToyLevels, 25), (SilverCoins, 1000), (Spins, 10), (ToyLevels, 300), (Wishes, 3), (Wishes, 30), (Friends, 10), (Purses, 30), (Stars, 10_000)]),
        (Pell8, [(Level, 1), deed, (Level, 5), deed, deed, (Level, 10), deed, deed, deed, (Level, 20), (Level, 25)]),
        (Pell9, [(Level, 1), deed, (Level, 5), deed, deed, (Level, 10), deed, deed, (Level, 15), deed, deed, (Level, 20)]),
        (Pell10, [(Level, 1), deed, deed, (Level, 5), deed, deed, (Level, 10), deed, (Level, 15), (Level, 20), whole]),
        (Pell11, [(Level, 1), (Level, 5), (Level, 10), (Level, 15), whole]),
        (Pell12, [(Level, 1), (Level, 3), (Level, 5), whole]),
        (Pell13, [(Level, 1), (Level, 5), (Level, 10), (Level, 15), whole]),
        (Pell17, [(Level, 1), (Level, 5), (Level, 10), whole]),
        (Pell15, [(Level, 1), (Level, 5), (Level, 10), (Level, 15), whole]),
        (Pell16, [(Level, 1), (Level, 5), (Level, 10), (Level, 15), whole]));

    /// <summary>
    /// Leaves out the null group, since null equals no chapter.
    /// </summary>
    public static IEnumerable<Achievement> Of(EnumLevelCategory chapter) => All.Where(achievement => achievement.Chapter == chapter);

    /// <summary>
    /// The index counts across the flattened groups and doesn't restart in each.
    /// </summary>
    private static Achievement[] Number(params (EnumLevelCategory? Chapter, (AchievementKind Kind, int Goal)[] Goals)[] groups) =>
    [
        .. groups.SelectMany(group => group.Goals.Select(goal => (group.Chapter, goal.Kind, goal.Goal)))
            .Select((item, id) => new Achievement(id, item.Chapter, item.Kind, item.Goal)),
    ];
}
