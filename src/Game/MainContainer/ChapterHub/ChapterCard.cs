using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A chapter in the hub: its cover, how hard it is, and how far the player has come.</summary>
public sealed class ChapterCard : Component
{
    private static readonly Colour faint = Colour.Hex("#7C7894");

    public EnumLevelCategory Chapter;
    public PushButton? Button;
    public Image? Cover;
    public DifficultyTag? Difficulty;
    public ProgressBar? Bar;
    public Label? Count;

    /// <summary>Shown once every level is done.</summary>
    public SceneObject? DoneMark;

    public void UpdateUI()
    {
        var chapter = ChapterTable.All[(int)Chapter];
        var isThere = ContentCatalog.Current.Has(chapter);
        var done = DataManager.Instance.levelData.Find(Chapter)!.CompletedLevels;
        Cover!.Colour = isThere ? Colour.White : faint;
        Difficulty!.Show(chapter);
        Bar!.Object.SelfShown = isThere;
        Bar.Value = (float)done / Math.Max(1, chapter.Playable);
        Count!.Text = isThere ? $"{done}/{chapter.Playable}" : LocalizationManager.Localize("Chapters_Levels", chapter.Levels);
        DoneMark!.SelfShown = isThere && done == chapter.Levels;
    }
}
