using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The chapters of one kind, and how many of their levels are done.</summary>
public sealed class CategoryLevelCompleteData : Component
{
    public Label? CompletedLevelsText;
    public List<ChapterCard> Cards = [];

    public void UpdateUI()
    {
        Cards.ForEach(card => card.UpdateUI());
        var done = Cards.Sum(card => UtilityClass.GetTotalNoOfLevelCompleted(card.Chapter, DataManager.Instance.levelData));
        CompletedLevelsText!.Text = $"{done}/{Cards.Sum(card => ChapterTable.All[(int)card.Chapter].Levels)}";
    }

    public void Sort(ChapterOrder order)
    {
        var place = 0;
        foreach (var chapter in Cards.Select(card => ChapterTable.All[(int)card.Chapter]).Sort(order, DataManager.Instance.GetTotalLevelsCompleted()))
            Cards.Find(card => card.Chapter == chapter.Category)!.Object.SiblingIndex = place++;
    }
}
