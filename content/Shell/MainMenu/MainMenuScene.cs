using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.Chapters;
using BrindleCove.Content.Shell.Levels;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell;

/// <summary>The main menu: plates that hang on chains before the harbour. Pages that it leads to lie in the same scene.</summary>
public sealed class MainMenuScene : SceneDesign
{
    private const float PlateWidth = 480, PlateHeight = 80, ChainLength = 32;

    private static readonly Painting Chain = MenuPaintings.Chain;

    private float foot;

    public override string Name => UtilityData.newMainMenuSceneName;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["settings"] = scene => Show(scene, "settings"),
        ["all settings"] = scene =>
        {
            Show(scene, "settings");
            var settings = scene.Host.Scenes.Find<SettingsManager>()!;
            foreach (var button in new[] { settings.gdprBtn!, settings.rateUs!, settings.restoreProcess! })
                button.Object.Show();
        },
        ["languages"] = scene => Show(scene, "languages"),
        ["chapters"] = scene => Show(scene, MainMenuPage.Chapters),
        ["story"] = scene =>
        {
            Show(scene, MainMenuPage.Chapters);
            scene.Host.Scenes.Find<MainMenuUpdated>()!.NewOpenPellLevelSelectionPage(EnumLevelCategory.Pell1);
        },
        ["levels"] = scene => ShowLevels(scene),
        ["grid"] = scene => ShowLevels(scene).IsGrid = true,
        ["restore"] = scene => scene.Host.Scenes.Find<RestoreProgressPage>(scene, includeHidden: true)!.ShowCopies(new(new() { GoldCoinCount = 1250, KeyCount = 4 }, new())),
        ["no copy"] = scene => scene.Host.Scenes.Find<RestoreProgressPage>(scene, includeHidden: true)!.RestoreProgress(),
        ["bonus"] = scene => Show(scene, "bonus"),
        ["dark"] = scene => Show(scene, "dark"),
    };

    private static void Show(Scene scene, string page) => scene.Host.Scenes.FindNamed(page, scene, includeHidden: true)!.Show();

    private static void Show(Scene scene, int page) => scene.Host.Scenes.Find<MainMenuPage>()!.ShowCurrentStateOfMainMenu(page);

    /// <summary>In the middle of the first chapter.</summary>
    private static NewLevelSelectionManager ShowLevels(Scene scene)
    {
        const int done = 11;
        var progress = DataManager.Instance.levelData.Find(EnumLevelCategory.Pell1)!;
        for (var i = 0; i < done; i++)
            (progress.LevelCompleted[i], progress.LevelStars[i]) = (UtilityData.COMPLETED_STATE, 1 + i % 3);
        progress.CurrentLevel = done + 1;
        Show(scene, MainMenuPage.Levels);
        return scene.Host.Scenes.Find<NewLevelSelectionManager>()!;
    }

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        Instance(new ShellTemplate());
        var harbour = Instance(new HarbourTemplate());
        var pages = Page("pages");
        var menu = pages.Add<MainMenuPage>();
        pages.Add<ConnectionPopUps>();
        menu.harbour = harbour.Require<HarbourNight>();
        Menu(pages, menu);
        Chapters(pages, menu);
        menu.settingsPanel = pages.Settings().settingsPanel;
        menu.Settled.Calls(pages.Welcome().CheckWelcomeBonus);
        pages.Brightness();
        pages.Add<PlayStoreUpdate>();
        pages.Add<MainMenuOpenPageOrder>();
        pages.Localized();
    }

    private void Chapters(SceneObject pages, MainMenuPage menu)
    {
        var (chapters, levels) = (Instance(new ChaptersTemplate(), pages), Instance(new LevelsTemplate(), pages));
        menu.menuPanels.AddRange([chapters, levels]);
        var (hub, selection) = (chapters.Require<MainMenuUpdated>(), levels.Require<LevelSelectionManager>());
        hub.HomeButton!.Clicked.Calls(menu.OpenPage, MainMenuPage.Menu);
        hub.LevelsWanted.Calls(menu.OpenPage, MainMenuPage.Levels);
        selection.homeBtn!.Clicked.Calls(menu.OpenPage, MainMenuPage.Chapters);
        hub.SettingsButton!.Clicked.Calls(menu.LoadSettingsPage);
        selection.SettingsButton!.Clicked.Calls(menu.LoadSettingsPage);
        chapters.Hide();
        levels.Hide();
    }

    private void Menu(SceneObject pages, MainMenuPage menu)
    {
        var page = pages.AddChild("menu");
        page.AddBox().Stretch();
        menu.menuPanels.Add(page);
        page.GameTitle();
        Plates(page, menu);
        page.Wallet();
        menu.settings = page.RoundButton(Signs.Cog).At(Side.TopEnd, 48, 36, 80, 80);
    }

    private void Plates(SceneObject page, MainMenuPage menu)
    {
        foot = 372;
        menu.playBtn = Hang(page, menu, "Menu_Play", null, 112, Plate.Main, note: "0", size: 38);
        var face = menu.playBtn.Object.Require<Feel>().Face!.Require<ButtonFace>();
        (menu.PlayText, menu.PlayNote) = (face.Text!.Object.Add<LocalizeText>(), face.Note);
        Hang(page, menu, "Chapters", Signs.Book).Clicked.Calls(menu.OpenPage, MainMenuPage.Chapters);
    }

    /// <summary>A plate below the last one.</summary>
    private PushButton Hang(
        SceneObject page, MainMenuPage menu, string text, string? sign, float height = PlateHeight, Plate plate = Plate.Usual, string note = "", float size = 30)
    {
        var group = page.AddChild($"plate {text}").At(Side.TopStart, 96, foot, PlateWidth, height);
        if (menu.allButtonSlideEfect.Count > 0)
            foreach (var x in new[] { 58f, PlateWidth - 82 })
            {
                var chain = group.Put<Image>("chain").At(Side.TopStart, x, -ChainLength - 8, Chain.Width, Chain.Height);
                (chain.Picture, chain.TakesHits) = (Use(Chain), false);
            }
        menu.allButtonSlideEfect.Add(group);
        foot += height + ChainLength;
        return group.Button(text, sign, plate, note, size).Filling();
    }
}
