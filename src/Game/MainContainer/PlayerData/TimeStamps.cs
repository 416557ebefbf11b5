using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A date and time in six numbers.</summary>
public class PellTimeSpan
{
    public int Date, Month, Year, Second, Minute, Hour;

    /// <summary>Null while the numbers are no date, as in a new record.</summary>
    public DateTime? Time
    {
        get => DateParts.Join(Year, Month, Date, Hour, Minute, Second);
        set => (Year, Month, Date, Hour, Minute, Second) = DateParts.Split(value);
    }
}

/// <summary>Achievements of one day.</summary>
public sealed class PellTimeSpanInit : PellTimeSpan
{
    public bool init;
}

/// <summary>When a daily window began.</summary>
public abstract class DailyStamp
{
    public int DateData, MonthData, YearData, SecondData, MinuteData, HourData;

    /// <summary>Null while the numbers are no date, as in a new record.</summary>
    public DateTime? Time
    {
        get => DateParts.Join(YearData, MonthData, DateData, HourData, MinuteData, SecondData);
        set => (YearData, MonthData, DateData, HourData, MinuteData, SecondData) = DateParts.Split(value);
    }

    /// <summary>
    /// True when midnight has passed since the stamp; the day that has begun is then stamped. An empty stamp, and one later than today
    /// because somebody changed a clock, only begin a window.
    /// </summary>
    public bool BeginsAnew(DateTime now)
    {
        var since = Time?.Date;
        Time = now.Date;
        return since < now.Date;
    }
}

/// <summary>Window of the free spins.</summary>
public sealed class PellCommonTimeSpan : DailyStamp
{
    public bool initialCheck;
    public bool serverTimeChange;       // the stamp is the server's time, not the device's
}

/// <summary>Window of the daily gift.</summary>
public sealed class PellTimeSpanOneDayOffer : DailyStamp
{
    public bool initialCheck;
    public bool completed;              // the gift of this window was taken
    public bool serverTimeChange;
}

/// <summary>Play time of the earn-coin games that run on time.</summary>
public sealed class MemoryGameTimeData : DailyStamp
{
    [SavedFirst] public float timeDuration;     // seconds left
    public bool initialCheck;
}

/// <summary>Lives of the earn-coin games that run on lives.</summary>
public sealed class LifeLeft : DailyStamp
{
    [SavedFirst] public int lifeleft = 2;
    public bool initialCheck;
}

/// <summary>What the piggy bank saves for once it has given everything. The stamp is the day of the last purse.</summary>
public sealed class PigPurse : DailyStamp
{
    public int stars;       // that the player had when it began
    public int before;      // all that he had at the last purse
}

internal static class DateParts
{
    public static DateTime? Join(int year, int month, int day, int hour, int minute, int second)
    {
        var isDate = year is >= 1 and <= 9999 && month is >= 1 and <= 12 && day >= 1 && day <= DateTime.DaysInMonth(year, month)
            && hour is >= 0 and < 24 && minute is >= 0 and < 60 && second is >= 0 and < 60;
        return isDate ? new DateTime(year, month, day, hour, minute, second) : null;
    }

    public static (int Year, int Month, int Day, int Hour, int Minute, int Second) Split(DateTime? time) =>
        time is { } date ? (date.Year, date.Month, date.Day, date.Hour, date.Minute, date.Second) : default;
}
