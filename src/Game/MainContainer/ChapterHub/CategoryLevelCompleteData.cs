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
        var table = DataManager.Instance.levelData;
        CompletedLevelsText!.Text =
            $"{Cards.Sum(card => UtilityClass.GetTotalNoOfLevelCompleted(card.Chapter, table))}/{Cards.Sum(card => UtilityClass.GetTotalNoOfLevels(card.Chapter))}";
    }

    public void Sort(ChapterOrder order)
    {
        var chapters = Cards.Select(card => ChapterTable.All[(int)card.Chapter]).Sort(order, DataManager.Instance.GetTotalLevelsCompleted());
        foreach (var chapter in chapters)
            Cards.Find(card => card.Chapter == chapter.Category)!.Object.MoveToFront();
    }
}
