using System.Globalization;

namespace BrindleCove.Engine;

/// <summary>A language of the interface by its tag, as "de" or "ja".</summary>
public sealed record Language(string Tag)
{
    public static readonly Language English = new("en");

    private static readonly NumberFormatInfo commas = Parting(","), dots = Parting("."), spaces = Parting("\u00A0");

    public bool IsRightToLeft => Tag is "ar" or "he";

    /// <summary>A number as people write it: 20,000 or 20.000 or 20 000.</summary>
    public string Write(int number) => number.ToString("#,0", Tag switch
    {
        "da" or "de" or "el" or "es" or "id" or "it" or "nl" or "pt" or "tr" or "vi" => dots,
        "cs" or "fr" or "hu" or "pl" or "ru" or "sv" => spaces,
        _ => commas,
    });

    /// <summary>A time of day as people write it: 01:06 PM or 13:06.</summary>
    public string Write(TimeOnly time)
    {
        var (pattern, morning, afternoon) = Tag switch
        {
            "ar" => ("hh:mm tt", "ص", "م"),
            "el" => ("hh:mm tt", "π.μ.", "μ.μ."),
            "en" or "hi" => ("hh:mm tt", "AM", "PM"),
            "ko" => ("tt hh:mm", "오전", "오후"),
            "ms" => ("hh:mm tt", "PG", "PTG"),
            "zh-Hant" => ("tt hh:mm", "上午", "下午"),
            _ => ("HH:mm", "", ""),
        };
        return time.ToString(pattern, new DateTimeFormatInfo { AMDesignator = morning, PMDesignator = afternoon });
    }

    private static NumberFormatInfo Parting(string thousands) => new() { NumberGroupSeparator = thousands };
}
