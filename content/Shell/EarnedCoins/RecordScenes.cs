using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell.EarnedCoins;

/// <summary>The result of a toy's level, over the harbour out of focus.</summary>
public sealed class ToyResultScene : SceneDesign
{
    public override string Name => UtilityData.minigameCongratulationPage;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["won"] = scene =>
        {
            DataManager.Instance.gameData.LastCompletedMinigame = new() { Timing = 312, score = 5000, star = 2 };
            scene.Host.Scenes.Load(scene.Name);
        },
    };

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        Instance(new ShellTemplate());
        Instance(new HarbourTemplate());
        var canvas = Page("page");
        canvas.Put<DimBackdrop>("ground").Filling();
        canvas.Wallet(fromEnd: 48);
        var page = canvas.Add<MiniGameCongratulationPage>();
        var rows = canvas.Panel(820, 560, "Pell_C_B392").Field!.Column(24, new(56, 72, 56, 48));
        page.stars = rows.Row(align: Align.Center).Sized(600, 130).Stars(0, radius: 60);
        var facts = rows.Row(24).Sized(600, 112).Sharing();
        page.timerText = Fact(facts, Signs.Watch, "LevelEnd_Time");
        page.scoreText = Fact(facts, Signs.Cup, "LevelEnd_Score");
        page.HomePageButton = rows.Button("LevelEnd_Home", Signs.House, Plate.Main, size: 34).Sized(600, 96);
        canvas.Localized();
    }

    private static Label Fact(SceneObject row, string sign, string name)
    {
        var cell = row.Surface(Skins.Slot).Sized(276, 112).Sharing().Object;
        cell.Symbol(sign, Palette.Brass100, Palette.Brass500).At(Side.Start, 22, 0, 50, 50);
        cell.Write(name, TextStyles.Label.Shrinking(0.7f) with { MaxLines = 1 }, Palette.Paper300).At(Side.TopStart, 88, 16, 210, 36);
        return cell.Write("", TextStyles.Figure.At(34)).At(Side.BottomStart, 88, 14, 210, 44);
    }
}

/// <summary>The best results of one toy.</summary>
public sealed class ToyRecordsScene : PageScene<MinigameLevelSelectionPage>
{
    private const int Levels = 18;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["three won"] = When(page =>
        {
            DataManager.Instance.gameData.miniGames.AddRange([new() { LevelNumber = 1, star = 3 }, new() { LevelNumber = 2, star = 1 }, new() { LevelNumber = 5, star = 2 }]);
            page.updateminiGamesDatas();
        }),
    };

    protected override void Build(SceneObject page, MinigameLevelSelectionPage records)
    {
        var table = Window(page, 1180, 800, "LevelEnd_Stars").Field!.AddChild("levels").Filling(56).Table(180, columns: 6, spacing: 30);
        for (var i = 0; i < Levels; i++)
            records.miniGameLevels.Add(table.AddChild("place").Sized(150, 180).Stop("1"));
    }
}
