using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>What all players together think of a chapter.</summary>
public sealed class RatingResponse
{
    public float average;                       // in stars; 0 as long as nobody has rated it
}

/// <summary>Tells the service how the player has rated chapters, and asks what others gave.</summary>
public static class ChapterRatingManager
{
    private const string Scripts = "/hollowmere/chapter_rating/";

    private static DataManager Data => DataManager.Instance;

    /// <summary>Sends the ratings of all chapters around the current one, so what didn't arrive before goes with them.</summary>
    public static void SubmitRating()
    {
        var chapter = (int)Data.gameData.CurrentLevelCategory;
        if (Data.userData.PlayerID is "")
            return;
        var band = Math.Min(chapter / RatingValues.BandSize, 2);
        var script = band switch { 0 => "submit_chapter_rating1_50", 1 => "submit_chapter_rating51_100", _ => "submit_chapter_rating101_150" };
        _ = Backend.Ask($"{Deployment.Current.Backend}{Scripts}{script}.php",
            ("user_id", Data.userData.PlayerID), ("chapter_id", $"{chapter - band * RatingValues.BandSize}"), ("ratings", Data.gameData.ratingValues.Band(chapter)));
    }

    /// <summary>The average of all ratings; null when that can't be known.</summary>
    public static async Task<float?> FetchChapterRating(EnumLevelCategory chapter)
    {
        var reply = await Backend.Send(HttpMethod.Get, $"{Scripts}get_avg_chapter_rating.php?chapter_id={(int)chapter}");
        try
        {
            return reply.IsSuccess ? RecordJson.Read<RatingResponse>(Encoding.UTF8.GetBytes(reply.Text))?.average : null;
        }
        catch (FormatException error)
        {
            GameHost.Current.Log.Warning(error.Message);
            return null;
        }
    }
}
