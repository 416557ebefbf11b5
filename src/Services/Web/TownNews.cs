namespace BrindleCove.Services;

/// <summary>What the town has to tell about itself, where others would praise their games. The words of each piece are among the game's texts.</summary>
internal static class TownNews
{
    public const string Number = "<apps><app><promotiongameid>1</promotiongameid></app></apps>";

    public static string Lists { get; } = $"""
        <GameLists>
          {List("LatestGames", "News_Keys", "News_Boots")}
          {List("NewReleaseGames", "News_Toys", "News_Pig")}
          {List("RecommendedGames", "News_Film", "News_Silver")}
          {List("TrendingGames", "News_Wheel", "News_Bulb")}
        </GameLists>
        """;

    private static string List(string name, params string[] news) =>
        $"<{name}>{string.Concat(news.Select(piece => $"<Game><Name>{piece}</Name><Link></Link></Game>"))}</{name}>";
}
