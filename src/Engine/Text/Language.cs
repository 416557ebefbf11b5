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

    private static NumberFormatInfo Parting(string thousands) => new() { NumberGroupSeparator = thousands };
}
