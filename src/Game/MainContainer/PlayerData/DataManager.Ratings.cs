namespace Orvel_Kestrin;

// The stars that the player gave to chapters.
public sealed partial class DataManager
{
    public RatingData? GetRatingByChapter(EnumLevelCategory category) =>
        gameData.ratingsData.Find(rating => rating.Chapter == (int)category);

    /// <summary>Rates the current chapter, or changes its rating.</summary>
    public void SetChapterRatingData(int stars)
    {
        var rating = GetRatingByChapter(gameData.CurrentLevelCategory);
        if (rating is null)
            gameData.ratingsData.Add(rating = new RatingData { Chapter = (int)gameData.CurrentLevelCategory });
        rating.StarCount = stars;
        SaveGameData();
    }
}
