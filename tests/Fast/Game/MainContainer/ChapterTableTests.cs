/*
 * Pins down how global level numbers, 1 to 1015, map onto the 51 chapters and onto the numbers
 * shown inside them. Most tests let UtilityClass find the category of a global number and then ask
 * for its place in the chapter, the number on a page or the kind of leaderboard. FirstLevels
 * repeats the chapter borders by hand, so a changed length in ChapterTable must be matched here.
 */
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class ChapterTableTests
{
    private static readonly int[] FirstLevels =
    [
        1, 26, 52, 76, 95, 111, 136, 156, 181, 201, 226, 251, 261, 281, 291, 311, 331,
        346, 366, 376, 396, 416, 436, 456, 476, 496, 516, 536, 556, 576, 586, 606, 626, 651,
        676, 696, 716, 736, 756, 781, 801, 821, 841, 861, 881, 901, 921, 941, 961, 981, 1001,
    ];

    [Fact]
    public void GlobalAndInChapterNumbersMeetAtEveryBorder()
    {
        Assert.Equal(FirstLevels.Length, ChapterTable.All.Count);
        for (var i = 0; i < FirstLevels.Length; i++)
        {
            var category = Enum.Parse<EnumLevelCategory>($"Pell{i + 1}");
            var first = FirstLevels[i];
            // No entry follows the last chapter, so 1016, one past the last level, closes it at
            // 1001 to 1015. For i = 1 the borders are 26 and 51, and 51 - 26 + 1 = 26 is the
            // in-chapter number expected at the end.
            var last = (i + 1 < FirstLevels.Length ? FirstLevels[i + 1] : 1016) - 1;

            Assert.Equal((first, last), UtilityClass.GetChapterStartEndIndex(i + 1));
            Assert.Equal((category, category), (UtilityClass.GetCategoryFromLevelNumber(first), UtilityClass.GetCategoryFromLevelNumber(last)));
            Assert.Equal(1, UtilityClass.GetCurrentLevelNumberFromCategory(category, first));
            Assert.Equal(last - first + 1, UtilityClass.GetCurrentLevelNumberFromCategory(category, last));
            Assert.True(UtilityClass.CheckItIsLastLevelOfCategory(category, last));
            Assert.False(UtilityClass.CheckItIsLastLevelOfCategory(category, last - 1));
        }
        Assert.Equal(722, ChapterTable.All.Sum(chapter => chapter.Released));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-5)]
    [InlineData(1016)]
    public void ANumberThatIsNoLevelBelongsToTheFirstChapter(int level) =>
        Assert.Equal(EnumLevelCategory.Pell1, UtilityClass.GetCategoryFromLevelNumber(level));

    /// <summary>
    /// Level 52 opens Pell3 but shows 27, because the count goes on after the 26 levels of Pell2.
    /// The three methods disagree at 346 and 576, so none of them can replace another.
    /// </summary>
    [Theory]
    [InlineData(52, 27, 27, 27)]        // continued chapters
    [InlineData(95, 20, 20, 20)]
    [InlineData(346, 16, 1, 16)]
    [InlineData(576, 1, 1, 11)]
    [InlineData(26, 1, 1, 1)]
    public void ContinuedChaptersShowTheNumbersThatFollow(int level, int shown, int inWalkthroughs, int atItsEnd)
    {
        var category = UtilityClass.GetCategoryFromLevelNumber(level);

        Assert.Equal(shown, UtilityClass.GetCurrentLevelNumber(category, level));
        Assert.Equal(inWalkthroughs, UtilityClass.GetCurrentLevelNumberForWalkThrough(category, level));
        Assert.Equal(atItsEnd, CongratulationPage.SetCurrentLevelNumber(category, level));
    }

    /// <summary>
    /// The place is the continued number: Pell5 at 35 is its 16th level after the 19 of Pell4,
    /// which is why the link lies under 4. Pell1 has 25 levels, so 0 and 26 give null.
    /// </summary>
    [Theory]
    [InlineData(EnumLevelCategory.Pell1, 25, false, "walkthroughs/1/25")]
    [InlineData(EnumLevelCategory.Pell1, 26, false, null)]
    [InlineData(EnumLevelCategory.Pell1, 0, false, null)]
    [InlineData(EnumLevelCategory.Pell3, 27, false, "walkthroughs/2/27")]
    [InlineData(EnumLevelCategory.Pell15, 20, false, "walkthroughs/15/20")]
    [InlineData(EnumLevelCategory.Pell15, 20, true, null)]
    [InlineData(EnumLevelCategory.Pell5, 35, true, "regional-walkthroughs/4/35")]
    [InlineData(EnumLevelCategory.Pell34, 1, false, null)]
    [InlineData(EnumLevelCategory.Pell41, 9, false, "walkthroughs/41/9")]
    [InlineData(EnumLevelCategory.Pell41, 9, true, null)]
    [InlineData(EnumLevelCategory.Pell46, 1, false, null)]
    public void EachLevelHasItsVideo(EnumLevelCategory chapter, int place, bool isRegional, string? link)
    {
        using var game = new ShellGame();
        game.Data.gameData.isInRussia = isRegional;
        Assert.Equal(link, WalkthroughLink.GetLink(place, chapter)?.Replace("https://brindle-cove.example/", ""));
    }

    /// <summary>
    /// A plain threshold on the global number would fail here: 181 is online, 219 is not, and 220
    /// is again.
    /// </summary>
    [Theory]
    [InlineData(180, false)]        // Pell8, level 25
    [InlineData(181, true)]         // Pell9, level 1
    [InlineData(219, false)]        // Pell10, level 19
    [InlineData(220, true)]
    [InlineData(226, true)]
    public void OnlineLeaderboardsBeginInTheTenthChapter(int level, bool isOnline)
    {
        var category = UtilityClass.GetCategoryFromLevelNumber(level);

        Assert.Equal(isOnline, UtilityClass.IsOnlineLeaderboardChapter(category, UtilityClass.GetCurrentLevelNumberFromCategory(category, level)));
    }
}
