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

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = news.ToDictionary(piece => piece.Name, piece => When(paper =>
        paper.OtherGamesOnly!.Show(new(piece.Name, "https://brindle-cove.example"), FullPromotionType.TrendingGame, paper.Pictures[paper.Names.IndexOf(piece.Name)])));

    protected override void Build(SceneObject page, GiftPromotion paper)
    {
        foreach (var (name, picture) in news)
        {
            paper.Names.Add(name);
            paper.Pictures.Add(Use(picture));
        }
        var columns = Window(page, 1280, 680, "News", isPaper: true).Field!.Row(48, new(50, 66, 50, 24), Align.Center, Align.Fill);
        paper.NewReleaseOnly = Card(columns, FullPromotionType.NewReleaseGame, 0);
        paper.OtherGamesOnly = Card(columns, FullPromotionType.LatestGame, 2);
    }

    private PromotionCard Card(SceneObject columns, FullPromotionType type, int first)
    {
        var rows = columns.Column(14).Sized(CardWidth, 600);
        var card = rows.Add<PromotionCard>();
        card.Title = Words(DataManager.locaticationGameText[(int)type], TextStyles.Heading.At(36).Centred().Shrinking(0.7f), 54);
        card.LinkButton = rows.Slot("picture").Sized(CardWidth, PictureHeight);
        var face = card.LinkButton.Object.Require<Feel>().Face!;
        card.Picture = face.Put<Image>("picture").Filling();
        (card.Picture.Picture, card.Picture.IsCropped, card.Picture.TakesHits) = (Use(news[first].Picture), true, false);
        face.Surface(Skins.Frame);
        var more = face.Surface(Skins.WoodPlate).At(Side.BottomEnd, 14, 14, 170, 54).Object;
        card.MoreText = more.Write("Store_Open", TextStyles.Button.At(24).Centred().Shrinking(0.7f)).Filling(10).Object.GetOrAdd<LocalizeText>();
        card.Text = Words(news[first].Name, TextStyles.Body.At(29).Centred().Shrinking(0.75f) with { WrapsFirst = true }, 110);
        return card;

        LocalizeText Words(string key, TextStyle style, float height) =>
            rows.Write(key, style, Palette.Ink).Sized(CardWidth, height).Object.GetOrAdd<LocalizeText>();
    }
}
