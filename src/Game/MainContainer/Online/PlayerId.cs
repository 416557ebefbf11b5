namespace Orvel_Kestrin;

/// <summary>
/// What players hand to each other to meet. It becomes a part of places at the service and of file names, so nothing else than an id may
/// pass for one.
/// </summary>
public static class PlayerId
{
    public const int Length = 8;

    /// <summary>Ids of people who live at the service, and never sit before a screen, begin like this.</summary>
    public const string TownsfolkStart = "TOWN";

    public static bool IsValid(string id) => id.Length == Length && id.All(c => c is >= 'A' and <= 'Z' or >= '0' and <= '9');

    public static bool IsTownsfolk(string id) => id.StartsWith(TownsfolkStart, StringComparison.Ordinal);
}
