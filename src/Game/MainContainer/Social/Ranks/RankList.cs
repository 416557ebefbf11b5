namespace Orvel_Kestrin;

/// <summary>The players with the most stars of some place.</summary>
/// <param name="OwnRank">That of the player himself; 0 when he doesn't count there.</param>
public sealed record RankList(IReadOnlyList<PlayerRecord> Players, int OwnRank);
