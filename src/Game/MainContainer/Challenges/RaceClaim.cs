namespace Orvel_Kestrin;

/// <summary>What won races pay, as long as that isn't certain.</summary>
public sealed class RaceClaim
{
    /// <summary>Nobody has so many at once; the rest is claimed next time.</summary>
    public const int MostRaces = 1000;

    public string mark = "";                    // tells it from all others, so that it pays once
    public int coins, stars;

    /// <param name="races">Of the player's own, or of others against his times.</param>
    public static RaceClaim Of(int races, int coins, int stars) =>
        new() { mark = Guid.NewGuid().ToString("N"), coins = Math.Min(races, MostRaces) * coins, stars = Math.Min(races, MostRaces) * stars };
}
