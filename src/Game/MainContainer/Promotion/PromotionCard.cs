using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A picture with its words, and with a button if there is more to read.</summary>
public sealed class PromotionCard : Component
{
    private string link = "";

    public Image? Picture;
    public LocalizeText? Title, Text;
    public PushButton? LinkButton;

    public void Show(GameEntry entry, FullPromotionType type, Picture picture)
    {
        (Picture!.Picture, link) = (picture, entry.Link);
        (Title!.LocalizationKey, Text!.LocalizationKey) = (DataManager.locaticationGameText[(int)type], entry.Name);
        LinkButton!.Object.SelfShown = Links.IsPage(link);
    }

    protected override void Created() => LinkButton!.Clicked.Add(() =>
    {
        Links.Open(link);
        UTF.UtilityClass.FullPromotionName(Text!.LocalizationKey);
    });
}
