/*
 * Checks chapter averages through the real rating path of two players. Rate writes a star into a
 * game's own data and lets ChapterRatingManager send it; Average then asks as Ben, so each
 * expected number has gone through the service and back.
 */
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>What two players think of a chapter.</summary>
public sealed class RatingTests : TwoPlayers
{
    [Theory]
    [InlineData(EnumLevelCategory.Pell1)]
    [InlineData(EnumLevelCategory.Pell50)]
    [InlineData(EnumLevelCategory.Pell51)]         // the first of the next fifty
    public void AChapterHasTheAverageOfItsRatings(EnumLevelCategory chapter)
    {
        Assert.Equal(0, Average(chapter));
        Rate(Ada, chapter, '2');
        // Ada's second rating replaces her first: (4 + 5) / 2 is 4.5, while counting the 2 as well
        // would give about 3.67.
        Rate(Ada, chapter, '4');
        Rate(Ben, chapter, '5');
        Rate(Ben, EnumLevelCategory.Pell2, '1');
        Assert.Equal(4.5f, Average(chapter));
        Assert.Equal(1, Average(EnumLevelCategory.Pell2));
    }

    [Fact]
    public void NobodyRatesForOthersOrBeyondFiveStars()
    {
        Rate(Ada, EnumLevelCategory.Pell1, '9');
        // The changes add up: this try has Ada's ID with Ben's session, the next an empty ID with
        // that same session.
        Ada.Data.userData.PlayerSession = Ben.Data.userData.PlayerSession;
        Rate(Ada, EnumLevelCategory.Pell1, '5');
        Ada.Data.userData.PlayerID = "";
        Rate(Ada, EnumLevelCategory.Pell1, '5');
        Assert.Equal(0, Average(EnumLevelCategory.Pell1));
    }

    private static void Rate(ShellGame game, EnumLevelCategory chapter, char stars)
    {
        game.Host.Enter();
        game.Data.gameData.CurrentLevelCategory = chapter;
        // By reference, so the changed string lands in the game data, where SubmitRating, which
        // gets no arguments, has to find it.
        ref var band = ref game.Data.gameData.ratingValues.Band((int)chapter);
        band = UTF.UtilityClass.ChangeCharacterOfString(band, (int)chapter % RatingValues.BandSize, stars);
        ChapterRatingManager.SubmitRating();
        game.Step(3);
    }

    private float? Average(EnumLevelCategory chapter) => Do(Ben, () => ChapterRatingManager.FetchChapterRating(chapter));
}
