using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The page that the game comes home to.</summary>
public sealed class MainMenuPage : Component
{
    private const float SlideIn = 0.5f, Between = 0.09f;

    /// <summary>Seconds in which a player just looks, the first time in a run.</summary>
    private const float FirstLook = 5;

    /// <summary>How long the hand must lie still before a window comes up by itself. Who is about to click would hit that.</summary>
    private const float Stillness = 1.2f;

    /// <summary>Starts or continues the current chapter.</summary>
    public PushButton? playBtn;

    /// <summary>What the button says, and the small line below it.</summary>
    public LocalizeText? PlayText;
    public Label? PlayNote;

    /// <summary>Shown when the player must wait for the chapter's next level.</summary>
    public SceneObject? SoonText;

    /// <summary>Leads to other games, where this one knows of any.</summary>
    public PushButton? MoreGamesButton;

    /// <summary>What comes from the side when the menu is first shown, one after another.</summary>
    public List<SceneObject> allButtonSlideEfect = [];

    /// <summary>The chapter's level where the player goes on.</summary>
    [Runtime]
    public int CurrentLevel => UtilityClass.GetCurrentLevelFromCategoryValue(Data.gameData.CurrentLevelCategory, Data.levelData);

    private static DataManager Data => DataManager.Instance;

    public void PlayButton()
    {
        UtilityClass.CheckPromotionForEnterLevels();
        if (!Data.GoOn())
            Page.Open<LevelSelectionManager>(Host);
    }

    public void UpdateUi()
    {
        var (chapter, level) = (Data.gameData.CurrentLevelCategory, Data.LevelToPlay ?? CurrentLevel);
        PlayText!.LocalizationKey = Data.IsStoryNew ? "Menu_Play" : Data.NextLevel is null ? "LevelEnd_Again" : "Menu_Continue";
        PlayNote!.Text = LocalizationManager.Localize("Menu_Where",
            LocalizationManager.Localize(UtilityClass.GetLevelCategoryProperName(chapter)), UtilityClass.GetCurrentLevelNumber(chapter, level));
        SoonText!.SelfShown = Data.WaitsForLevel;
    }

    protected override void Created()
    {
        playBtn!.Clicked.Add(PlayButton);
        MoreGamesButton!.Object.SelfShown = UtilityData.moreGamesUrl is not "";
        MoreGamesButton.Clicked.Add(() => PopUpPage.ShowPopup(POPUPID.MORE_GAMES_CONFIRMATION_PANEL));
        if (!UtilityData.isStart && !Pace.IsCalm(Host))
            Run(SlideButtonsIn());
        UtilityData.isStart = true;
        if (UtilityData.mainMenuId == 1)
            Host.Scenes.LoadOnTop(LevelSelectionManager.Scene);     // it is dark still
    }

    protected override void Enabled()
    {
        Data.gameData.isPlayerInLevel = 0;
        Data.SaveGameData();
        Data.OnUIUpdate += UpdateUi;
        LocalizationManager.OnLocalizationChanged += UpdateUi;
        UpdateUi();
    }

    protected override void Started()
    {
        BrightnessPopUp.CheckBrightnessPopUp(Host);
        PellUserProfileManager.Instance?.Refresh();
        GooglePlaySaveManager.SaveGame();
        Run(Greet());
    }

    protected override void Disabled()
    {
        BaseDataManager.Instance?.OnUIUpdate -= UpdateUi;
        LocalizationManager.OnLocalizationChanged -= UpdateUi;
        UtilityData.mainMenuId = 0;
    }

    /// <summary>Waits until the player has arrived and looked around; then the menu says what it has for him.</summary>
    private IEnumerator<Wait> Greet()
    {
        var hasJustCome = !UtilityData.MainMenuAnimShown;
        if (hasJustCome)
            yield return Wait.For(LookAround());
        UtilityData.MainMenuAnimShown = true;
        yield return Wait.Until(() => !UtilityData.isLoading && Host.Scenes.Find<Backdrop>() is null);
        // Who comes from a level still thinks of its end: questions are for who has just sat down.
        if (!BrenwickMainMenu.CheckWelcomeBonus(Host) && hasJustCome && !DailyGiftPage.CheckDailyGiftPageAvailable(Host))
            Difficulty.CheckIfDifficultPanelShown();
    }

    private IEnumerator<Wait> LookAround()
    {
        var (end, place) = (Clock.Seconds + FirstLook, Host.Pointer.Position);
        while (Clock.Seconds < end)
        {
            yield return Wait.Frame;
            if (Host.Pointer.Position != place)
                (end, place) = (Math.Max(end, Clock.Seconds + Stillness), Host.Pointer.Position);
        }
    }

    private IEnumerator<Wait> SlideButtonsIn()
    {
        foreach (var item in allButtonSlideEfect)
            item.GetOrAdd<Group>().Opacity = 0;
        foreach (var item in allButtonSlideEfect)
        {
            var home = item.Box!.Offset;
            item.Box.Offset = home + new System.Numerics.Vector2(Host.Language.IsRightToLeft ? 120 : -120, 0);
            item.SlideTo(home, SlideIn).With(Ease.OutBack);
            item.Require<Group>().FadeTo(1, SlideIn / 2);
            yield return Wait.Seconds(Between);
        }
    }
}
