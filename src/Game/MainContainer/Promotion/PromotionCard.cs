using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>A picture with its words. It leads to more: to a page outside, or to where in the town the news can be seen.</summary>
public sealed class PromotionCard : Component
{
    private string link = "";
    private bool isNewRelease;

    public Image? Picture;
    public LocalizeText? Title, Text, MoreText;
    public PushButton? LinkButton;

    public void Show(GameEntry entry, FullPromotionType type, Picture picture)
    {
        (Picture!.Picture, link, isNewRelease) = (picture, entry.Link, type is FullPromotionType.NewReleaseGame);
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
