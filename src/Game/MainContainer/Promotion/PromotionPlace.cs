using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Another game in a corner of a page, each time another one. It comes up with its picture, and only if the lists name games that have a page of their
/// own: the town's news have none.
/// </summary>
public sealed class PromotionPlace : Component
{
    private string link = "";

    /// <summary>What is there only with the game: the place itself, or what holds it.</summary>
    public SceneObject? Whole;
    public Photograph? Picture;
    public Label? Kind, Name;
    public PushButton? LinkButton;

    public void Show(GameEntry game, FullPromotionType type, SKImage picture)
    {
        (link, Name!.Text, Kind!.Text) = (game.Link, game.Name, LocalizationManager.Localize(DataManager.locaticationGameText[(int)type]));
        Picture!.Image = picture;
        Whole!.Show();
    }

    protected override void Created()
    {
        LinkButton!.Clicked.Add(() =>
        {
            Links.Show(link);
            UtilityClass.FullPromotionName(Name!.Text);
        });
        AllPromotionManager.Instance?.LoadGame(DataManager.Instance.gameData.newAdvancedGamePromotion, (game, type, picture) =>
        {
            if (IsDestroyed)
                picture.Dispose();
            else
                Show(game, type, picture);
        });
        Whole!.Hide();
    }
}

public static class PromotionParts
{
    /// <summary>A place for another game, which hides as long as there is none.</summary>
    /// <param name="isFlat">The words stand beside the picture, not below it.</param>
    /// <param name="whole">What is hidden with it; without it, the place alone.</param>
    public static PromotionPlace Promotion(this SceneObject parent, bool isFlat, SceneObject? whole = null)
    {
        var button = parent.Slot("other game");
        var face = button.Object.Require<Feel>().Face!;
        var place = new PromotionPlace { LinkButton = button, Whole = whole ?? button.Object };
        var parts = isFlat ? face.Row(10, new(12, 12, 12, 12)) : face.Column(10, new(12, 12, 12, 12));
        place.Picture = parts.Put<Photograph>("picture").Sized(190, 120);
        place.Picture.Sharing();
        var words = parts.Surface(Skins.WoodPlate).Sized(210, 72).Object.Column(0, new(12, 8, 12, 8), Align.Center);
        place.Kind = words.Write("", TextStyles.Note.At(18).Centred().Shrinking(0.7f) with { MaxLines = 1 }, Palette.Paper300).Sized(180, 22);
        place.Name = words.Write("", TextStyles.Button.At(24).Centred().Shrinking(0.6f) with { MaxLines = 1 }).Sized(180, 34);
        button.Object.Add(place);        // it begins at once
        return place;
    }
}
