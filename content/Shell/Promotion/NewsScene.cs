/*
 * Builds a newspaper page with a row of tabs and two promotion cards, and offers one state for
 * each piece in the news table. Build hands the names and pictures of that table to the page, then
 * makes the cards with first pictures of their own. A state prints game lists that name its piece,
 * so the page goes through the same parsing as with real lists.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.Store;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>The front page of the town's paper, with two pictures.</summary>
public sealed class NewsScene : PageScene<GiftPromotion>
{
    private const float CardWidth = 540, PictureHeight = 330;

    /// <summary>By the names under which the lists speak of them.</summary>
    private static readonly (string Name, Painting Picture)[] news =
    [
        ("News_Toys", Wares.Toys), ("News_Pig", Wares.Pig), ("News_Keys", Wares.Keys), ("News_Boots", Wares.Skips),
        ("News_Film", Wares.Videos), ("News_Silver", Wares.Exchange), ("News_Wheel", Wares.Wheel), ("News_Bulb", Wares.Hints),
    ];

    /// <summary>
    /// The index travels with the name because the state also picks a tab by it. Names in the table
    /// must differ, or ToDictionary throws.
    /// </summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = news.Select((piece, i) => (piece.Name, i)).ToDictionary(piece => piece.Name, piece => When(paper =>
    {
        // All four lists get the same two games: the piece of this state, then the first of the
        // table. News_Pig gives News_Pig and News_Toys; the state of News_Toys names it twice.
        var lists = new[] { "LatestGames", "NewReleaseGames", "RecommendedGames", "TrendingGames" }
            .Select(list => $"<{list}><Game><Name>{piece.Name}</Name></Game><Game><Name>{news[0].Name}</Name></Game></{list}>");
        paper.Print(GameLists.Parse($"<GameLists>{string.Concat(lists)}</GameLists>")!);
        // The remainder keeps the index within the tabs when there are more pieces than tabs: with
        // five tabs, piece 6 would select tab 1.
        paper.Tabs!.Selected = piece.i % paper.Tabs.Buttons.Count;
    }));

    protected override void Build(SceneObject page, GiftPromotion paper)
    {
        foreach (var (name, picture) in news)
        {
            // Names and pictures are added in step, so the same index means the same piece in
            // both.
            paper.Names.Add(name);
            paper.Pictures.Add(Use(picture));
        }
        var rows = Window(page, 1280, 760, "News", isPaper: true).Field!.Column(16, new(50, 66, 50, 24));
        var leaves = rows.AddChild("leaves").Sized(600, 60);
        // "News" takes tab 0, so entry i of the game texts is at tab i + 1.
        paper.Tabs = leaves.Tabs(["News", .. DataManager.locaticationGameText]).Filling();
        // Just the tabs are hidden; their parent stays in the column with its height of 60.
        paper.Tabs.Object.Hide();
        var columns = rows.Row(48, align: Align.Center, across: Align.Fill).Sized(600, 560).Sharing();
        paper.NewReleaseOnly = Card(columns, FullPromotionType.NewReleaseGame, 0);
        paper.OtherGamesOnly = Card(columns, FullPromotionType.LatestGame, 2);
    }

    private PromotionCard Card(SceneObject columns, FullPromotionType type, int first)
    {
        // Title, picture and text stand in the column in the order in which they are added here.
        var rows = columns.Column(14).Sized(CardWidth, 600);
        var card = rows.Add<PromotionCard>();
        // The number of the promotion type is the index into the texts, so the order of both must
        // agree.
        card.Title = Words(DataManager.locaticationGameText[(int)type], TextStyles.Heading.At(36).Centred().Shrinking(0.7f), 54);
        card.LinkButton = rows.Slot("picture").Sized(CardWidth, PictureHeight);
        var face = card.LinkButton.Object.Require<Feel>().Face!;
        card.Picture = face.Put<Image>("picture").Filling();
        (card.Picture.Picture, card.Picture.IsCropped, card.Picture.TakesHits) = (Use(news[first].Picture), true, false);
        card.Photograph = face.Put<Photograph>("photograph").Filling();
        face.Surface(Skins.Frame);
        var more = face.Surface(Skins.WoodPlate).At(Side.BottomEnd, 14, 14, 170, 54).Object;
        card.MoreText = more.Write("Store_Open", TextStyles.Button.At(24).Centred().Shrinking(0.7f)).Filling(10).Object.GetOrAdd<LocalizeText>();
        card.Text = Words(news[first].Name, TextStyles.Body.At(29).Centred().Shrinking(0.75f) with { WrapsFirst = true }, 110);
        return card;

        LocalizeText Words(string key, TextStyle style, float height) =>
            rows.Write(key, style, Palette.Ink).Sized(CardWidth, height).Object.GetOrAdd<LocalizeText>();
    }
}
