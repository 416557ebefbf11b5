/*
 * Lays out the awards window: a head with a symbol, a progress bar and a count, and below it a
 * scrolling list of groups. Build makes a group for each chapter that has achievements and hands
 * the groups, the bar and the count to AchievementsPage. The cards are made once, here; two of the
 * states change saved data or show the groups and then call UpdateUI to bring the page up to date.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Medals in rows of three, a group for each chapter.</summary>
public sealed class AchievementsScene : PageScene<AchievementsPage>
{
    private const float CardHeight = 120, HeadHeight = 52;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["some"] = When(page =>
        {
            // Sets the saved flags directly, without AchievementManager, so UpdateUI has to
            // follow.
            foreach (var id in new[] { 23, 26, 43, 46 })
                DataManager.Instance.gameData.achievementData.allAchievements[id] = true;
            page.UpdateUI();
        }),
        ["earned"] = _ => AchievementManager.Instance!.UnlockAcheivementById(23),
        ["all chapters"] = When(page =>
        {
            page.Groups.ForEach(group => group.Show());
            page.UpdateUI();
        }),
    };

    protected override void Build(SceneObject page, AchievementsPage awards)
    {
        var rows = Window(page, 1500, 900, "Awards").Field!.Column(20, new(48, 68, 30, 20));
        var head = rows.Row(20, new(0, 0, 26, 0)).Sized(600, 44);
        head.Symbol(Signs.Awards, Palette.Brass100, Palette.Brass500).Sized(44, 44);
        awards.Bar = head.ProgressBar().Sharing();
        awards.Count = head.Write("", TextStyles.Figure.AtEnd()).Sized(90, 40);

        var area = rows.Row(12, across: Align.Fill).Sized(600, 600).Sharing();
        var view = area.AddChild("medals").Sized(600, 600).Sharing().ScrollingColumn(16, new(0, 4, 0, 24));
        area.BarFor(view);
        // Some numbers are only kept free.
        foreach (var group in AchievementTable.All.Where(achievement => achievement.Kind is not AchievementKind.None)
            .GroupBy(achievement => achievement.Chapter).OrderBy(group => group.Key ?? (EnumLevelCategory)int.MaxValue))
        {
            // A null chapter is sorted as int.MaxValue, so that group comes last and takes the
            // title Awards_Town. Other keys index ChapterTable.All by their number, so the table
            // must keep the order of the enum.
            awards.Groups.Add(Group(view.Content!, group.Key is { } chapter ? ChapterTable.All[(int)chapter].Title : "Awards_Town", group));
        }
    }

    private static SceneObject Group(SceneObject list, string title, IEnumerable<Achievement> achievements)
    {
        var rows = list.Column(10);
        rows.Require<Stack>().FitsLength = true;
        rows.Write(title, TextStyles.Heading.At(32).Shrinking(0.7f)).Sized(600, HeadHeight);
        var table = rows.Table(CardHeight, columns: 3, spacing: 14);
        foreach (var achievement in achievements)
            table.Surface(Skins.Cell).Object.AchievementCard(achievement);
        return rows;
    }
}
