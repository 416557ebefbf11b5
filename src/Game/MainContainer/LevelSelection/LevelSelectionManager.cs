/*
 * Shows the current chapter's title, cover, progress and awards, and lets the player rate it.
 * Enabling the page fills everything from the shared records; later updates of the interface
 * repeat only the progress part. The stars switch between a shown rating and an open choice, with
 * isEditing deciding whether they react to pointer and press.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The levels of one chapter: what is done of it, and what the player thinks of it.</summary>
public sealed class LevelSelectionManager : Component, IPage
{
    public static string Scene => "Shell/Levels";

    public static bool IsWhole => true;

    public LocalizeText? TitleText;

    /// <summary>The cover of each chapter, in their order.</summary>
    public List<Picture> allChaptersSprites = [];
    public Image? chapterImg;

    public Label? CompletedLevelsText;
    public ProgressBar? CurrentProgressFiller;

    /// <summary>Of the chapter: those that the player has, and all.</summary>
    public Label? AwardsText;

    /// <summary>One for each star that a player can give.</summary>
    public List<PushButton> RateUs = [];

    public SceneObject? YourRating, ChooseYourRating;
    public PushButton? EditStar;

    /// <summary>The stars can be pressed.</summary>
    [Runtime] public bool isEditing { get; private set; }

    private static DataManager Data => DataManager.Instance;

    /// <summary>Rates the chapter with 1 to 5 stars.</summary>
    public void EnableObj(int stars)
    {
        // A press on a star does nothing while a finished rating is shown; ResetStar has to open
        // the choice first.
        if (!isEditing)
            return;
        Data.SetChapterRatingData(stars);
        var chapter = (int)Data.gameData.CurrentLevelCategory;
        // The reference lets the new string land in the record itself. Each chapter owns one digit
        // of its band, at the remainder of its number: four stars write '4' there.
        ref var band = ref Data.gameData.ratingValues.Band(chapter);
        band = UtilityClass.ChangeCharacterOfString(band, chapter % RatingValues.BandSize, (char)('0' + stars));
        Data.SaveGameData();
        ChapterRatingManager.SubmitRating();
        UpdateRatingData();
    }

    /// <summary>The player has changed his mind.</summary>
    public void ResetStar() => ShowStars(0, isOpen: true);

    /// <summary>
    /// A chapter without a rating opens the choice with no star lit. Reading the record back after
    /// a press is what closes the choice again.
    /// </summary>
    public void UpdateRatingData()
    {
        var rating = Data.GetRatingByChapter(Data.gameData.CurrentLevelCategory);
        ShowStars(rating?.StarCount ?? 0, isOpen: rating is null);
    }

    protected override void Created()
    {
        for (var i = 0; i < RateUs.Count; i++)
        {
            // Each handler needs its own copy, because the loop variable is shared and would have
            // run past the last star by the time of a click.
            var stars = i + 1;
            RateUs[i].Clicked.Add(() => EnableObj(stars));
        }
        EditStar!.Clicked.Add(ResetStar);
    }

    protected override void Enabled()
    {
        Data.OnUIUpdate += UpdateState;
        UpdateState();
        UpdateRatingData();
    }

    protected override void Frame()
    {
        // With no star under the pointer the index is -1, so the count is 0 and all go dark; on
        // the third star it is 2, which lights three.
        if (isEditing)
            Light(RateUs.FindIndex(star => star.State is ControlState.Hover or ControlState.Pressed) + 1);
    }

    protected override void Disabled() => BaseDataManager.Instance?.OnUIUpdate -= UpdateState;

    private void UpdateState()
    {
        var chapter = ChapterTable.Find(Data.gameData.CurrentLevelCategory) ?? ChapterTable.All[0];
        TitleText!.LocalizationKey = chapter.Title;
        chapterImg!.Picture = allChaptersSprites[(int)chapter.Category];
        // One side of the division must be a float: 3 of 12 levels gives 0.25, where whole numbers
        // would give 0.
        var done = Data.levelData.Find(chapter.Category)!.CompletedLevels;
        (CompletedLevelsText!.Text, CurrentProgressFiller!.Value) = ($"{done}/{chapter.Levels}", (float)done / chapter.Levels);
        var awards = AchievementTable.Of(chapter.Category).ToList();
        AwardsText!.Text = $"{awards.Count(AchievementManager.Has)}/{awards.Count}";
    }

    private void ShowStars(int count, bool isOpen)
    {
        isEditing = isOpen;
        Light(count);
        (YourRating!.SelfShown, ChooseYourRating!.SelfShown, EditStar!.Object.SelfShown) = (!isOpen, isOpen, !isOpen);
    }

    private void Light(int count)
    {
        for (var i = 0; i < RateUs.Count; i++)
            RateUs[i].Object.GetBelow<Skin>(includeHidden: true)!.IsLit = i < count;
    }
}
