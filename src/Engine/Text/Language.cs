namespace BrindleCove.Engine;

/// <summary>A language of the interface: its tag, as "de" or "ja", and which way it reads.</summary>
public sealed record Language(string Tag, bool IsRightToLeft = false)
{
    public static readonly Language English = new("en");
}
