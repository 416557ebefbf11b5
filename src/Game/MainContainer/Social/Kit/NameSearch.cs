namespace Orvel_Kestrin;

/// <summary>Finds players by their names.</summary>
public static class NameSearch
{
    /// <summary>Those whose name holds the text come first, and before all those whose name begins with it. Nobody goes.</summary>
    public static IReadOnlyList<PlayerRecord> Order(IReadOnlyList<PlayerRecord> players, string text) => text.Trim() is not { Length: > 0 } wanted
        ? players
        : [.. players.OrderBy(player => player.Name.IndexOf(wanted, StringComparison.OrdinalIgnoreCase) switch { 0 => 0, > 0 => 1, _ => 2 })];
}
