/*
 * Fills the page for one chapter and shows it at once, then adds the rating when that arrives.
 * Open sets texts, picture and button from the chapter and lastly starts ShowRating, which goes on
 * after Open has returned. The field shown holds the latest chapter asked for, so that a late
 * answer for an earlier one is dropped.
 */
using System.Globalization;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Tells what a chapter is about before its levels are shown.</summary>
public sealed class StoryTellingPage : Component
{
    private EnumLevelCategory shown;

    public Panel? Panel;
    public LocalizeText? TitleText, ST_OneLineStoryText;
    public Image? ST_ChapterImg;
    public DifficultyTag? ST_EasyText;
    public Label? ST_NumberOfLevelsText, AwardsText;

    /// <summary>What players think of it, as far as that is known.</summary>
    public Label? ST_RatingText;
    public SceneObject? ratingObj;

    public AddressableDownloadProgress? ST_DownloadProgress;

    /// <summary>Leads to the chapter's levels. A chapter that is still to come has none.</summary>
    public PushButton? ST_PlayBtn;

    public void Open(ChapterInfo chapter, Picture? cover)
    {
        (TitleText!.LocalizationKey, ST_OneLineStoryText!.LocalizationKey) = (chapter.Title, chapter.Story);
        ST_ChapterImg!.Picture = cover;
        ST_EasyText!.Show(chapter);
        ST_NumberOfLevelsText!.Text = LocalizationManager.Localize("Chapters_Levels", chapter.Levels);
        AwardsText!.Text = $"{AchievementTable.Of(chapter.Category).Count()}";
        // Hides the parent, so that what stands around the number goes too when the chapter has no
        // achievements.
        AwardsText.Object.Parent!.SelfShown = AwardsText.Text is not "0";
        ST_PlayBtn!.Object.SelfShown = ContentCatalog.Current.Has(chapter);
        Panel!.Whole!.Show();
        ST_DownloadProgress!.SetCurrentLevelCategory((int)chapter.Category);
        ShowRating(chapter.Category);
    }

    protected override void Created() => ST_PlayBtn!.Clicked.Add(Panel!.Close);

    private async void ShowRating(EnumLevelCategory chapter)
    {
        (shown, ratingObj!.SelfShown) = (chapter, false);
        var average = await ChapterRatingManager.FetchChapterRating(chapter);
        // Without a rating above 0, with the page gone or another chapter opened during the wait,
        // ratingObj stays as it is.
        if (average is not > 0 || !this.Exists() || shown != chapter)
            return;
        // The invariant culture writes a point everywhere: 4.26 becomes 4.3.
        ST_RatingText!.Text = string.Create(CultureInfo.InvariantCulture, $"{average:0.0}");
        ratingObj.Show();
    }
}
