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

    /// <summary>A longer id, by which a player shows that another one has invited him. It stands in links, and for nothing else.</summary>
    public const int InvitationLength = 16;

    public static bool IsValid(string id) => IsId(id, Length);

    public static bool IsInvitation(string id) => IsId(id, InvitationLength);

    public static bool IsTownsfolk(string id) => id.StartsWith(TownsfolkStart, StringComparison.Ordinal);

    private static bool IsId(string? id, int length) => id?.Length == length && id.All(c => c is >= 'A' and <= 'Z' or >= '0' and <= '9');
}
