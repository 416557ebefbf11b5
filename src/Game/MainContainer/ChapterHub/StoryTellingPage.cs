using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Tells what a chapter is about before its levels are shown.</summary>
public sealed class StoryTellingPage : Component
{
    public Panel? Panel;
    public LocalizeText? TitleText, ST_OneLineStoryText;
    public Image? ST_ChapterImg;
    public DifficultyTag? ST_EasyText;
    public Label? ST_NumberOfLevelsText, ST_RatingText, ST_ViewersText, ST_AchievementsText;
    public AddressableDownloadProgress? ST_DownloadProgress;

    /// <summary>Leads to the chapter's levels.</summary>
    public PushButton? ST_PlayBtn;

    public void Open(ChapterInfo chapter, Picture? cover)
    {
        (TitleText!.LocalizationKey, ST_OneLineStoryText!.LocalizationKey) = (chapter.Title, chapter.Story);
        ST_ChapterImg!.Picture = cover;
        ST_EasyText!.Show(chapter);
        Show(ST_NumberOfLevelsText, $"{chapter.Levels}");
        Show(ST_RatingText, chapter.Rating);
        Show(ST_ViewersText, chapter.Viewers);
        Show(ST_AchievementsText, chapter.Achievements > 0 ? $"{chapter.Achievements}" : null);
        Panel!.Whole!.Show();
        ST_DownloadProgress!.SetCurrentLevelCategory((int)chapter.Category);
    }

    protected override void Created() => ST_PlayBtn!.Clicked.Add(Panel!.Close);

    /// <summary>A figure goes with its symbol when there is nothing to tell.</summary>
    private static void Show(Label? figure, string? text)
    {
        figure!.Text = text ?? "";
        figure.Object.Parent!.SelfShown = text is not null;
    }
}
