using System.Xml.Linq;
using UTF;

namespace Orvel_Kestrin;

/// <summary>Another game, or a piece of the town's news.</summary>
/// <param name="Name">Under which the page knows its words and its picture.</param>
/// <param name="Link">Leads on, for whoever wants to know more; often empty.</param>
public sealed record GameEntry(string Name, string Link);

/// <summary>What is worth telling, in the four lists of <see cref="FullPromotionType"/>. It comes from outside, so nothing in it is to be trusted.</summary>
public sealed class GameLists
{
    private static readonly string[] names = ["LatestGames", "NewReleaseGames", "RecommendedGames", "TrendingGames"];

    private readonly GameEntry[][] lists;

    private GameLists(XElement root) => lists =
    [
        .. names.Select(name => root.Elements(name).Elements("Game")
            .Select(game => new GameEntry((string?)game.Element("Name") ?? "", (string?)game.Element("Link") ?? ""))
            .Where(game => game.Name != UtilityData.gameName).ToArray()),
    ];

    /// <summary>Null for a text that is no such file.</summary>
    public static GameLists? Parse(string text) => Root(text, "GameLists") is { } root ? new(root) : null;

    /// <summary>The first announced number above the one that is known. It says that there are new lists.</summary>
    public static int? NewerId(string text, int known) => Root(text, "apps")?.Elements("app").Elements("promotiongameid")
        .Select(id => int.TryParse(id.Value, out var number) ? number : (int?)null).FirstOrDefault(id => id > known);

    public static FullPromotionType GetNextType(FullPromotionType type) => type switch
    {
        FullPromotionType.LatestGame => FullPromotionType.NewReleaseGame,
        FullPromotionType.NewReleaseGame => FullPromotionType.RecommendedGame,
        FullPromotionType.RecommendedGame => FullPromotionType.TrendingGame,
        _ => FullPromotionType.LatestGame,
    };

    /// <summary>What a place shows this time; another entry of the same list comes next, by chance.</summary>
    /// <param name="suits">Whether the place can show an entry.</param>
    public GameEntry? Take(GamePromotion record, FullPromotionType type, Func<GameEntry, bool> suits, Random dice)
    {
        var list = lists[(int)type];
        ref var index = ref Index(record, type);
        var entry = list.Skip(index).Concat(list).FirstOrDefault(suits);
        index = dice.Next(list.Length);
        return entry;
    }

    /// <summary>The same from the list whose turn it is; one without anything for the place is passed over.</summary>
    public (GameEntry Entry, FullPromotionType Type)? TakeNext(GamePromotion record, Func<GameEntry, bool> suits, Random dice)
    {
        for (var turn = 0; turn < lists.Length; turn++)
        {
            var type = record.currentType;
            record.currentType = GetNextType(type);
            if (Take(record, type, suits, dice) is { } entry)
                return (entry, type);
        }
        return null;
    }

    /// <summary>One of the lists.</summary>
    public IReadOnlyList<GameEntry> Of(FullPromotionType type) => lists[(int)type];

    private static ref int Index(GamePromotion record, FullPromotionType type)
    {
        switch (type)
        {
            case FullPromotionType.NewReleaseGame: return ref record.currentIndexNewReleaseGame;
            case FullPromotionType.RecommendedGame: return ref record.currentIndexRecommendedGame;
            case FullPromotionType.TrendingGame: return ref record.currentIndexTrendingGame;
            default: return ref record.currentIndexLatestGame;
        }
    }

    private static XElement? Root(string text, string name) => OutsideXml.Read(text) is { } root && root.Name == name ? root : null;
}
