namespace BrindleCove.Engine;

/// <summary>A language of the interface by its tag, as "de" or "ja".</summary>
public sealed record Language(string Tag)
{
    public static readonly Language English = new("en");

    public bool IsRightToLeft => Tag is "ar" or "he";
}
