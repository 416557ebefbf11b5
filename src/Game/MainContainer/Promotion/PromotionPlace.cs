using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Another game in a corner of a page, each time another one. It comes up with its picture, and only if the lists name games that have a page of their
/// own. Otherwise the place can have a piece of the town's news, which leads to the paper.
/// </summary>
public sealed class PromotionPlace : Component
{
    private string link = "";

    /// <summary>What is there only with the game: the place itself, or what holds it.</summary>
    public SceneObject? Whole;
    public Photograph? Picture;
    public Label? Kind, Name;
    public PushButton? LinkButton;

    /// <summary>What is seen of a game, and what of the news. A place without the latter shows only games.</summary>
    public SceneObject? Game, News;
    public LocalizeText? Headline;

    public void Show(GameEntry game, FullPromotionType type, SKImage picture)
    {
        (link, Name!.Text, Kind!.Text) = (game.Link, game.Name, LocalizationManager.Localize(DataManager.locaticationGameText[(int)type]));
        Picture!.Image = picture;
        News?.Hide();
        Game!.Show();
        Whole!.Show();
    }

    public void Show(GameEntry news)
    {
        (link, Headline!.LocalizationKey) = ("", news.Name);
        Game!.Hide();
        News!.Show();
        Whole!.Show();
    }

    protected override void Created()
    {
        LinkButton!.Clicked.Add(() =>
        {
            if (link is "")
            {
                Page.Open<GiftPromotion>(Host);
                return;
            }
            Links.Show(link);
            UtilityClass.FullPromotionName(Name!.Text);
        });
        AllPromotionManager.Instance?.LoadGame(DataManager.Instance.gameData.newAdvancedGamePromotion, (game, type, picture) =>
        {
            if (IsDestroyed)
                picture.Dispose();
            else
                Show(game, type, picture);
        }, otherwise: news =>
        {
            if (!IsDestroyed && News is not null)
                Show(news);
        });
        Whole!.Hide();
    }
}

public static class PromotionParts
{
    /// <summary>A place for another game, which hides as long as there is none.</summary>
    /// <param name="isFlat">The words stand beside the picture, not below it.</param>
    /// <param name="whole">What is hidden with it; without it, the place alone.</param>
    /// <param name="hasNews">Where no other game is known, the town has something to tell.</param>
    public static PromotionPlace Promotion(this SceneObject parent, bool isFlat, SceneObject? whole = null, bool hasNews = false)
    {
        var button = parent.Slot("other game");
        var face = button.Object.Require<Feel>().Face!;
        var place = new PromotionPlace { LinkButton = button, Whole = whole ?? button.Object };
        var parts = place.Game = isFlat ? face.Row(10, new(12, 12, 12, 12)) : face.Column(10, new(12, 12, 12, 12));
        place.Picture = parts.Put<Photograph>("picture").Sized(190, 120);
        place.Picture.Sharing();
        var words = parts.Surface(Skins.WoodPlate).Sized(210, 72).Object.Column(0, new(12, 8, 12, 8), Align.Center);
        place.Kind = words.Write("", TextStyles.Note.At(18).Centred().Shrinking(0.7f) with { MaxLines = 1 }, Palette.Paper300).Sized(180, 22);
        place.Name = words.Write("", TextStyles.Button.At(24).Centred().Shrinking(0.6f) with { MaxLines = 1 }).Sized(180, 34);
        if (hasNews)
        {
            place.News = isFlat ? face.Row(14, new(20, 10, 20, 10)) : face.Column(8, new(24, 20, 24, 16), across: Align.Center);
            place.News.Symbol(Signs.News, Palette.Brass300).Sized(72, 72);
            var style = TextStyles.Body.At(24).Shrinking(0.6f) with { WrapsFirst = true, Align = isFlat ? TextAlign.Start : TextAlign.Center };
            place.Headline = place.News.Write("", style).Sized(300, 120).Sharing().Object.Add<LocalizeText>();
            place.News.Hide();
        }
        button.Object.Add(place);        // it begins at once
        return place;
    }
}
