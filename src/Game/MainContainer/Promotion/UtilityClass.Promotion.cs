using System.Globalization;
using Orvel_Kestrin;

namespace UTF;

// When other games are promoted.
public static partial class UtilityClass
{
    private const string DateForm = "yyyy-MM-ddTHH:mm:ss";

    /// <summary>Counts a level entry, as long as the promotion that waits for the count is not due yet.</summary>
    public static void CheckPromotionForEnterLevels()
    {
        var data = DataManager.Instance;
        var record = data.gameData;
        if (data.promoImg is null)
            return;

        if (record.promotionCondition == "110")
        {
            if (record.promotionNormallyGoToLevel > record.numOfTimeAppClose)
                return;
            record.promotionNormallyGoToLevel++;
            data.SaveGameData();
        }

        int? due = record.newPromotionIndex == 1 ? UtilityData.newPromotionAppClose_10
            : record.promotionCondition == "111" ? UtilityData.newPromotionAppClose_6
            : null;
        if (record.promotionNormallyGoToLevel > due || due is null)
            return;
        record.promotionNormallyGoToLevel++;
        data.SaveGameData();
    }

    /// <summary>A new list begins from its first step.</summary>
    public static void FullPromotionReset()
    {
        var data = DataManager.Instance;
        (data.gameData.newPromotionIndex, data.gameData.newPromotionScenarioCompleted) = (0, 0);
        data.SaveGameData();
    }

    /// <summary>The form in which the promotion's timers are saved.</summary>
    public static string datetimeToString(DateTime time) => time.ToString(DateForm, CultureInfo.InvariantCulture);

    /// <summary>Null for a text in another form.</summary>
    public static DateTime? stringtoDateTime(string text) =>
        DateTime.TryParseExact(text, DateForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : null;
}
