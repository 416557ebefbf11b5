using Orvel_Kestrin;

namespace UTF;

// Countdowns of the daily windows, and times as text.
public static partial class UtilityClass
{
    /// <summary>Whole seconds until a window's day has passed, by the device's clock; 0 once it has.</summary>
    public static int CalculateTimeLeftRetSeconds(DailyStamp window) =>
        SecondsLeft(window.Time, DataManager.Instance.Clock.DeviceTime);

    /// <summary>The same by the server's clock; 0, too, when the server can't be reached.</summary>
    public static void CalculateTimeLeftRetSecondsCallBack(PellTimeSpan stamp, Action<int> answer) =>
        DataManager.Instance.GetServerDateTime(server => answer(server is { } now ? SecondsLeft(stamp.Time, now) : 0));

    /// <summary>"5:3:9", or "00:00:00" once the day has passed.</summary>
    public static string CalculateTimeLeft(LifeLeft window)
    {
        var left = TimeSpan.FromSeconds(CalculateTimeLeftRetSeconds(window));
        return left == TimeSpan.Zero ? "00:00:00" : Number($"{left.Hours}:{left.Minutes}:{left.Seconds}");
    }

    /// <summary>"01:01:01"; hours above 99 show in full.</summary>
    public static string SecondsToHoursFormat(int seconds) =>
        Number($"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}");

    /// <summary>"1:01"; hours are minutes, too.</summary>
    public static string SecondsToMinutesFormat(int seconds) => Number($"{seconds / 60}:{seconds % 60:00}");

    public static string MillisecondsToHoursFormat(float milliseconds) => SecondsToHoursFormat((int)(milliseconds / 1000));

    /// <summary>"02:03:04"; days are not shown.</summary>
    public static string FormatTimer(TimeSpan time) => Number($"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}");

    /// <summary>The daily puzzle was solved: the next one comes with the next day.</summary>
    public static void SetTimerForDailyPuzzle()
    {
        var data = DataManager.Instance;
        var (record, now) = (data.gameData, data.Clock.DeviceTime);
        record.inprogress[record.DAILYPUZZLE] = true;
        record.TimerStart[record.DAILYPUZZLE] = now;
        record.TimerEnd[record.DAILYPUZZLE] = now.Date.AddDays(1);
        data.SaveGameData();
        data.InvokeUIUpdate();
    }

    /// <summary>Whole seconds until a day has passed; 0 once it has.</summary>
    public static int SecondsLeft(DateTime? since, DateTime now) =>
        since is { } start ? Math.Max(0, (int)(start.AddSeconds(UtilityData.TwentyFourHour) - now).TotalSeconds) : 0;
}
