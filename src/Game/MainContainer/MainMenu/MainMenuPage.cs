using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>The page that the game comes home to.</summary>
public sealed class MainMenuPage : Component
{
    /// <summary>Places in <see cref="menuPanels"/>.</summary>
    public const int Menu = 0, Chapters = 1, Levels = 2;

    private const float SlideIn = 0.5f, Between = 0.09f;

    /// <summary>Seconds in which a player just looks, the first time in a run.</summary>
    private const float FirstLook = 5;

    /// <summary>Starts or continues the current chapter.</summary>
    public PushButton? playBtn;

    /// <summary>What the button says, and the small line below it.</summary>
    public LocalizeText? PlayText;
    public Label? PlayNote;

    public PushButton? settings;

    /// <summary>Opened by <see cref="settings"/>.</summary>
    public Panel? settingsPanel;

    /// <summary>The pages that take turns on the screen; the first one is the menu itself.</summary>
    public List<SceneObject> menuPanels = [];

    public HarbourNight? harbour;

    /// <summary>What comes from the side when the menu is first shown, one after another.</summary>
    public List<SceneObject> allButtonSlideEfect = [];

    /// <summary>The player has arrived: what the menu has for him may come up now.</summary>
    public SceneEvent Settled { get; } = new();

    /// <summary>The chapter's level where the player goes on.</summary>
    [Runtime]
    public int CurrentLevel => UtilityClass.GetCurrentLevelFromCategoryValue(Data.gameData.CurrentLevelCategory, Data.levelData);

    private static DataManager Data => DataManager.Instance;

    public void PlayButton()
    {
        UtilityClass.CheckPromotionForEnterLevels();
        if (!Data.GoOn())
            OpenPage(Levels);
    }

    public void LoadSettingsPage()
    {
        settingsPanel!.Whole!.Show();
        Data.InvokeUIUpdate();
    }

    /// <summary>Fades to one of <see cref="menuPanels"/>.</summary>
    public void OpenPage(int id) => PageChange.Through(Host, () =>
    {
        ShowCurrentStateOfMainMenu(id);
        return null;
    });

    /// <summary>Shows one of <see cref="menuPanels"/> and hides the others.</summary>
    public void ShowCurrentStateOfMainMenu(int id)
    {
        for (var i = 0; i < menuPanels.Count; i++)
            menuPanels[i].SelfShown = i == id;
        harbour!.IsOn = id == Menu;         // nobody sees it behind the others
    }

    public void UpdateUi()
    {
        var (chapter, level) = (Data.gameData.CurrentLevelCategory, CurrentLevel);
        var isNew = Data.GetTotalLevelsCompleted() == 0 && level == 1 && Data.levelData.Find(chapter)!.LevelState[0] == UtilityData.UNLOCK_STATE;
        PlayText!.LocalizationKey = isNew ? "Menu_Play" : "Menu_Continue";
        PlayNote!.Text = DataManager.Exists(level)
            ? LocalizationManager.Localize("Menu_Where", LocalizationManager.Localize(UtilityClass.GetLevelCategoryProperName(chapter)), UtilityClass.GetCurrentLevelNumber(chapter, level))
            : LocalizationManager.Localize("PopUp_Soon");
    }

    protected override void Created()
    {
        playBtn!.Clicked.Add(PlayButton);
        settings?.Clicked.Add(LoadSettingsPage);
        if (!UtilityData.isStart && !Pace.IsCalm(Host))
            Run(SlideButtonsIn());
        UtilityData.isStart = true;
        if (UtilityData.mainMenuId == 1)
            ShowCurrentStateOfMainMenu(Levels);
    }

    protected override void Enabled()
    {
        Data.gameData.isPlayerInLevel = 0;
        Data.SaveGameData();
        Data.OnUIUpdate += UpdateUi;
        LocalizationManager.OnLocalizationChanged += UpdateUi;
        UpdateUi();
    }

    protected override void Started() => Run(Settle());

    protected override void Disabled()
    {
        BaseDataManager.Instance?.OnUIUpdate -= UpdateUi;
        LocalizationManager.OnLocalizationChanged -= UpdateUi;
        UtilityData.mainMenuId = 0;
    }

    private IEnumerator<Wait> Settle()
    {
        if (!UtilityData.MainMenuAnimShown)
            yield return Wait.Seconds(FirstLook);
        UtilityData.MainMenuAnimShown = true;
        yield return Wait.Until(() => menuPanels[0].IsShown && !UtilityData.isLoading && Host.Scenes.Find<Backdrop>() is null);
        Settled.Raise();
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
