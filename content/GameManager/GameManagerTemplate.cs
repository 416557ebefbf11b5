using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.GameManager;

/// <summary>Comes into every level: its game manager, with the pages for a level that runs without the shell.</summary>
public sealed class GameManagerTemplate : SceneDesign
{
    private const int OverTheLevel = 200, Coins = 50;

    public override string Name => PellGameManager.Template;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["settings"] = scene => GameManagerOf(scene).OpenSettingsPage(),
        ["store"] = scene => GameManagerOf(scene).OpenStorePage(),
        ["question"] = scene => GameManagerOf(scene).OnClickLevelWalkthroughButton(),
    };

    // A level brings the camera.
    private static PellGameManager GameManagerOf(Scene scene)
    {
        scene.AddRoot("camera").Add<Camera>();
        return scene.Roots[0].Require<PellGameManager>();
    }

    protected override void Build()
    {
        var root = Root("game manager");
        var wallet = root.Add<PellDataManager>();
        var game = root.Add<PellGameManager>();
        game.PellDataManager = wallet;
        var pages = root.AddChild("pages").Add<Canvas>();
        pages.Order = OverTheLevel;
        pages.Object.AddBox();
        game.PellSettingsPage = Settings(pages.Object, game);
        game.PellStorePage = Store(pages.Object, game);
        game.PopUpPage = Questions(pages.Object, game);
        pages.Object.Localized();
    }

    private static PellSettingsPage Settings(SceneObject pages, PellGameManager game)
    {
        var page = pages.Add<PellSettingsPage>();
        (page.GameManager, page.Panel) = (game, pages.PopUp(960, 500, "Settings", closes: true));
        var rows = page.Panel.Field!.Column(16, new(56, 64, 56, 48));
        page.MusicSlider = rows.SliderRow(Signs.Music, "Settings_Music");
        page.SFXSlider = rows.SliderRow(Signs.Sound, "Settings_Sounds");
        rows.Rule();
        var buttons = rows.Table(76, columns: 2);
        page.HomeButton = buttons.Button("Settings_Home", Signs.House);
        page.StoreButton = buttons.Button("Store", Signs.Bag);
        page.SkipLevelButton = buttons.Button("Settings_Skip", Signs.Skip);
        page.ResetButton = buttons.Button("Settings_Reset", Signs.Again, Plate.Danger);
        return page;
    }

    private static PellStorePage Store(SceneObject pages, PellGameManager game)
    {
        var page = pages.Add<PellStorePage>();
        (page.GameManager, page.Panel) = (game, pages.PopUp(640, 320, "Store", closes: true));
        var buy = page.Panel.Field!.Button("Store_Coins", Signs.Coins, Plate.Main).At(Side.Middle, 0, 0, 400, 96);
        buy.Clicked.Calls(page.OnBuyCoins, Coins);
        return page;
    }

    private static PellPopUpPage Questions(SceneObject pages, PellGameManager game)
    {
        var page = pages.Add<PellPopUpPage>();
        page.GameManager = game;
        page.WalkThroughVideo = pages.Question("Video", "Video_Level", "Video_Yes", "Video_No");
        page.PuzzleVideo = pages.Question("Video", "Video_Puzzle", "Video_Yes", "Video_No");
        return page;
    }
}
