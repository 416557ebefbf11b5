namespace Orvel_Kestrin;

/// <summary>Finds players by their names.</summary>
public static class NameSearch
{
    public static bool Finds(PlayerRecord player, string text) => player.Name.Contains(text.Trim(), StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// In the order of their names. Those whose name holds the text come first, and before all those whose name begins with it. Nobody goes.
    /// </summary>
    public static IReadOnlyList<PlayerRecord> Order(IReadOnlyList<PlayerRecord> players, string text)
    {
        var wanted = text.Trim();
        return
        [
            .. players
                .OrderBy(player => player.Name.IndexOf(wanted, StringComparison.OrdinalIgnoreCase) switch { 0 => 0, > 0 => 1, _ => 2 })
                .ThenBy(player => player.Name, StringComparer.OrdinalIgnoreCase),
        ];
    }
}
