using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The medals that can be earned in the chapters that there are, and all over town.</summary>
public sealed class AchievementsPage : Component, IPage
{
    public static string Scene => "Shell/Achievements";

    /// <summary>One for each chapter, in their order; the last is for those of none.</summary>
    public List<SceneObject> Groups = [];

    /// <summary>How many the player has.</summary>
    public ProgressBar? Bar;
    public Label? Count;

    public void UpdateUI()
    {
        var cards = Groups.SelectMany(group => group.AllBelow<AchievementCard>(includeHidden: true)).ToList();
        foreach (var card in cards)
        {
            card.Show();
            card.Object.Parent!.SelfShown = AchievementManager.IsWithinReach(AchievementTable.All[card.Id]);       // with its frame
        }
        cards.RemoveAll(card => !card.Object.Parent!.SelfShown);
        var held = cards.Count(card => card.Medal!.IsLit);
        (Bar!.Value, Count!.Text) = (held / (float)cards.Count, $"{held}/{cards.Count}");
    }

    protected override void Created()
    {
        foreach (var group in Groups)
            if (AchievementTable.All[group.GetBelow<AchievementCard>()!.Id].Chapter is { } chapter)
                group.SelfShown = UtilityClass.CheckIsChapterAvailable(chapter);
    }

    protected override void Enabled()
    {
        LocalizationManager.OnLocalizationChanged += UpdateUI;
        UpdateUI();
    }

    protected override void Disabled() => LocalizationManager.OnLocalizationChanged -= UpdateUI;
}
