using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The chapters of one kind, and how many of their levels are done. It isn't there without any to show.</summary>
public sealed class CategoryLevelCompleteData : Component
{
    public Label? CompletedLevelsText;
    public List<ChapterCard> Cards = [];

    /// <param name="shown">Chapters that the player sees now.</param>
    public void UpdateUI(IReadOnlySet<EnumLevelCategory> shown)
    {
        foreach (var card in Cards)
        {
            card.Object.SelfShown = shown.Contains(card.Chapter);
            card.UpdateUI();
        }
        Object.SelfShown = Cards.Exists(card => card.Object.SelfShown);
        var (done, all) = (Cards.Sum(card => UtilityClass.GetTotalNoOfLevelCompleted(card.Chapter, DataManager.Instance.levelData)),
            Cards.Sum(card => ChapterTable.All[(int)card.Chapter].Playable));
        CompletedLevelsText!.Text = all > 0 ? $"{done}/{all}" : "";
    }

    public void Sort(ChapterOrder order)
    {
        var place = 0;
        foreach (var chapter in Cards.Select(card => ChapterTable.All[(int)card.Chapter]).Sort(order, DataManager.Instance.GetTotalLevelsCompleted()))
            Cards.Find(card => card.Chapter == chapter.Category)!.Object.SiblingIndex = place++;
    }
}
