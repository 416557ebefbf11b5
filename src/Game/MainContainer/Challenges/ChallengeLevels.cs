/*
 * Lists the levels for which the game data holds a counted best time, and opens the friends page
 * for the one that is clicked. Enabling the component clears the search field and rebuilds the
 * list from the game data; a change in the search field only rearranges what is already there.
 * Rows are asked for by place and read from the list at that moment, so the list has to be
 * replaced before Fill gets its count.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// The levels on which the player has a time that others could beat, the latest first. Once he has looked for a chapter, they stand in their order.
/// </summary>
public sealed class ChallengeLevels : Component
{
    private List<LevelCompletionData> levels = [];

    public RowList? Rows;
    public Label? ChallengesLevelFriendsNoLevelText;
    public TextField? ChallengeLevelSearchInputField;
    public ScrollView? ChallengeLevelScrollView;

    public void FetchLevelCompletedList()
    {
        var game = DataManager.Instance.gameData;
        var order = game.AllCompletedLevels.Select(time => time.LevelNo).ToList();
        // Places count from 0 and levels from 1, so the time at place 0 belongs to level 1. The
        // last place in the order of completion decides the sorting: after 3, 5, 3, level 3 ranks
        // 2 and level 5 ranks 1, so 3 comes first. A level missing from that order ranks -1 and
        // goes last.
        levels =
        [
            .. game.bestTimeCompletions.Index().Where(time => time.Item is { initialCheck: true, bestTimeCompletion: > 0 })
                .Select(time => new LevelCompletionData { LevelNo = time.Index + 1, LevelTime = time.Item!.bestTimeCompletion })
                .OrderByDescending(level => order.LastIndexOf(level.LevelNo)),
        ];
        Rows!.Fill(levels.Count);
        ChallengesLevelFriendsNoLevelText!.Object.SelfShown = levels.Count == 0;
        ChallengeLevelSearchInputField!.Object.SelfShown = levels.Count > 0;
    }

    protected override void Created()
    {
        Rows!.RowWanted += (row, place) =>
        {
            row.Require<ChallengeLevelItem>().Show(levels[place]);
            NameSearch.Dress(row, ChapterOf(levels[place]), ChallengeLevelSearchInputField!.Text);
        };
        ChallengeLevelSearchInputField!.Changed.Add(SearchLevels);
    }

    protected override void Enabled()
    {
        // The fetch comes after the clearing, so that its order stands whatever the clearing sets
        // off.
        ChallengeLevelSearchInputField!.Clear();
        FetchLevelCompletedList();
    }

    private static string ChapterOf(LevelCompletionData level) =>
        LocalizationManager.Localize(UtilityClass.GetLevelCategoryProperName(UtilityClass.GetCategoryFromLevelNumber(level.LevelNo)));

    private void SearchLevels(string chapter)
    {
        // An emptied search sorts by level number; the latest come first again only after the next
        // fetch.
        levels = chapter is "" ? [.. levels.OrderBy(level => level.LevelNo)] : [.. NameSearch.Order(levels, ChapterOf, chapter)];
        Rows!.Fill(levels.Count);
        ChallengeLevelScrollView!.Position = ChallengeLevelScrollView.Position with { Y = 1 };
    }
}

/// <summary>One of these levels.</summary>
public sealed class ChallengeLevelItem : Component
{
    private LevelCompletionData? level;

    public Label? LevelName, LevelTime;
    public PushButton? ChallengeLevelButton;

    public void Show(LevelCompletionData completed)
    {
        level = completed;
        (LevelName!.Text, LevelTime!.Text) = (ChallengeFriends.NameOf(completed.LevelNo), UtilityClass.SecondsToHoursFormat(completed.LevelTime));
    }

    /// <summary>
    /// The level is read at the click and not here, so a row that was given another level opens the
    /// one it shows now. Show must have run before.
    /// </summary>
    protected override void Created() => ChallengeLevelButton!.Clicked.Add(() =>
        Page.Open<ChallengeFriendsPage>(Host, page => page.ShowFriendsListForLevelChallenge(level!.LevelNo, level.LevelTime)));
}
