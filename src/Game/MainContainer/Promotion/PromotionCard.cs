using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>A picture with its words. It leads to more: to a page outside, or to where in the town the news can be seen.</summary>
public sealed class PromotionCard : Component
{
    private string link = "";

    public Image? Picture;
    public LocalizeText? Title, Text, MoreText;
    public PushButton? LinkButton;

    public void Show(GameEntry entry, FullPromotionType type, Picture picture)
    {
        (Picture!.Picture, link) = (picture, entry.Link);
        (Title!.LocalizationKey, Text!.LocalizationKey) = (DataManager.locaticationGameText[(int)type], entry.Name);
        MoreText!.LocalizationKey = Links.IsPage(link) ? "News_More" : "Store_Open";
    }

    protected override void Created() => LinkButton!.Clicked.Add(() =>
    {
        if (Links.IsPage(link))
            Links.Open(link);
        else
            Host.Scenes.Find<GiftPromotion>()!.Visit(Text!.LocalizationKey);
        UTF.UtilityClass.FullPromotionName(Text!.LocalizationKey);
    });
}
