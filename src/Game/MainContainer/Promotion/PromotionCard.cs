using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>A picture with its words. It leads to more: to a page outside, or to where in the town the news can be seen.</summary>
public sealed class PromotionCard : Component
{
    private string link = "";
    private bool isNewRelease;

    public Image? Picture;

    /// <summary>Lies over it when the picture comes with the lists.</summary>
    public Photograph? Photograph;
    public LocalizeText? Title, Text, MoreText;
    public PushButton? LinkButton;

    /// <param name="picture">None if it comes with the lists.</param>
    public void Show(GameEntry entry, FullPromotionType type, Picture? picture)
    {
        (Picture!.Picture, Photograph!.Image, link, isNewRelease) = (picture, null, entry.Link, type is FullPromotionType.NewReleaseGame);
        if (picture is null)
            AllPromotionManager.Instance!.LoadPicture(entry.Name, image =>
            {
                if (IsDestroyed || Text!.LocalizationKey != entry.Name)
                    image.Dispose();
                else
                    Photograph.Image = image;
            });
        (Title!.LocalizationKey, Text!.LocalizationKey) = (DataManager.locaticationGameText[(int)type], entry.Name);
        MoreText!.LocalizationKey = Links.IsPage(link) ? "News_More" : "Store_Open";
    }

    protected override void Created() => LinkButton!.Clicked.Add(() =>
    {
        if (Links.IsPage(link))
            Links.Show(link);
        else
            Host.Scenes.Find<GiftPromotion>()!.Visit(Text!.LocalizationKey);
        if (isNewRelease)
            UtilityClass.AnalyticsNewReleaseNEWS();
        else
            UtilityClass.AnalyticsMoreGamesNews(Text!.LocalizationKey);
    });
}
