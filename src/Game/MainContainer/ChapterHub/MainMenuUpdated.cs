using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The hub of all chapters: the one that the player is in, and the way to every other.</summary>
public sealed class MainMenuUpdated : Component, IPage
{
    public static string Scene => "Shell/Chapters";

    public static bool IsWhole => true;

    // The chapter that the player is in
    public Image? CurrentChapterImg;

    /// <summary>The cover: tells what the chapter is about.</summary>
    public PushButton? StoryButton;
    public LocalizeText? CurrentChapterText, CurrentStoryText;

    /// <summary>Whether it was begun.</summary>
    public LocalizeText? WhereText;

    public ProgressBar? progressImg;
    public Label? progressText, LevelsText;

    /// <summary>Shown when the player must wait for the chapter's next level.</summary>
    public SceneObject? SoonText;

    /// <summary>Goes on where the player left off, or plays once more what there is.</summary>
    public PushButton? LevelsButton;

    /// <summary>Shows all levels of the chapter.</summary>
    public PushButton? Continue;

    public OptionList? sortDropdown;

    /// <summary>Shows what is still to be made, or hides it again.</summary>
    public PushButton? ComingButton;
    private bool showsComing;
    public List<CategoryLevelCompleteData> Groups = [];
    public StoryTellingPage? StoryTelling;
    public EarnedCoinsMainMenu? Toys;

    private static DataManager Data => DataManager.Instance;

    /// <summary>Opens the chapter's next level, or shows its levels when that can't be played.</summary>
    public void OnClickPlayContinueLevel()
    {
        if (!Data.GoOn())
            ShowLevels();
    }

    public void ShowLevels() => Page.Open<LevelSelectionManager>(Host);

    /// <summary>A chapter was chosen: it tells its story, and becomes the current one unless it is still to come.</summary>
    public void NewOpenPellLevelSelectionPage(EnumLevelCategory chapter)
    {
        if (UtilityClass.CheckIsChapterAvailable(chapter))
        {
            var game = Data.gameData;
            (game.CurrentLevelCategory, game.TempCurrentLevelCategory) = (chapter, chapter);
            Toys!.ShowChapter();
            SetCategory();
        }
        StoryTelling!.Open(ChapterTable.All[(int)chapter], CoverOf(chapter));
    }

    public void OnDropdownChanged(int order)
    {
        Data.gameData.sortState = order;
        Data.SaveGameData();
        Groups.ForEach(group => group.Sort((ChapterOrder)order));
        Toys!.Sort((ChapterOrder)order);
    }

    protected override void Created()
    {
        LevelsButton!.Clicked.Add(OnClickPlayContinueLevel);
        Continue!.Clicked.Add(ShowLevels);
        StoryButton!.Clicked.Add(() => NewOpenPellLevelSelectionPage(Data.gameData.CurrentLevelCategory));
        ComingButton!.Clicked.Add(() =>
        {
            showsComing = !showsComing;
            UpdateUI();
            if (showsComing)
                After(0, GoToComing);
        });
        StoryTelling!.ST_PlayBtn!.Clicked.Add(ShowLevels);
        foreach (var card in Groups.SelectMany(group => group.Cards))
            card.Button!.Clicked.Add(() => NewOpenPellLevelSelectionPage(card.Chapter));
        sortDropdown!.Selected = Data.gameData.sortState;
        sortDropdown.Changed.Add(OnDropdownChanged);
    }

    protected override void Enabled()
    {
        Data.OnUIUpdate += UpdateUI;
        LocalizationManager.OnLocalizationChanged += UpdateUI;
        UpdateUI();
    }

    protected override void Disabled()
    {
        BaseDataManager.Instance?.OnUIUpdate -= UpdateUI;
        LocalizationManager.OnLocalizationChanged -= UpdateUI;
    }

    private void UpdateUI()
    {
        SetCategory();
        var there = ChapterTable.All.Where(ContentCatalog.Current.Has).Select(chapter => chapter.Category).ToHashSet();
        var coming = Groups.SelectMany(group => group.Cards).Select(card => card.Chapter).Except(there).ToList();
        ComingButton!.Object.SelfShown = coming.Count > 0;
        // A single one lies open on the left.
        HashSet<EnumLevelCategory> shown = [.. there.Count > 1 ? there : [], .. showsComing ? coming : []];
        foreach (var group in Groups)
        {
            group.Sort((ChapterOrder)Data.gameData.sortState);
            group.UpdateUI(shown);
        }
        Toys!.Sort((ChapterOrder)Data.gameData.sortState);
        sortDropdown!.Object.SelfShown = shown.Count > 1;
    }

    /// <summary>Scrolls to the first chapter that is still to come.</summary>
    private void GoToComing()
    {
        const float Above = 180;        // the name of its group, and the button that has led here
        var view = ComingButton!.Object.GetAbove<ScrollView>()!;
        var top = Groups.SelectMany(group => group.Cards).Where(card => card.Object.IsShown && !ContentCatalog.Current.Has(ChapterTable.All[(int)card.Chapter]))
            .Max(card => view.Object.WorldToLocal(card.Object.LocalToWorld(card.Object.Box!.Max)).Y);
        view.ScrollBy(view.Object.Box!.Max.Y - top - Above);
    }

    private void SetCategory()
    {
        var chapter = ChapterTable.Find(Data.gameData.CurrentLevelCategory) ?? ChapterTable.All[0];
        var done = Data.levelData.Find(chapter.Category)!.CompletedLevels;
        CurrentChapterImg!.Picture = CoverOf(chapter.Category);
        (CurrentChapterText!.LocalizationKey, CurrentStoryText!.LocalizationKey) = (chapter.Title, chapter.Story);
        (progressImg!.Value, progressText!.Text) = ((float)done / Math.Max(1, chapter.Playable), $"{done}/{chapter.Playable}");
        WhereText!.LocalizationKey = Data.IsStoryNew ? "Chapters_Begin" : "Chapters_Current";
        Toys!.ChapterText!.LocalizationKey = Data.IsStoryNew ? "Chapters_Begin" : "Chapters_Back";
        SoonText!.SelfShown = Data.WaitsForLevel;
        LevelsButton!.Object.SelfShown = Data.LevelToPlay is not null;
        LevelsText!.Text = LocalizationManager.Localize("Chapters_Play", UtilityClass.GetCurrentLevelNumber(chapter.Category, Data.LevelToPlay ?? 0));
    }

    private Picture? CoverOf(EnumLevelCategory chapter) =>
        Groups.SelectMany(group => group.Cards).First(card => card.Chapter == chapter).Cover!.Picture;
}
