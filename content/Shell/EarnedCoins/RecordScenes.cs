/*
 * Builds two pages about finished levels and leaves their changing texts empty for the page
 * classes to fill. The result scene puts stars, time and score on a panel over the shell and the
 * harbour; the records scene lays out a grid of levels with a foot for turning leaves. Their
 * states first write sample results into the shared game data and then have the page show them, by
 * loading the scene again or by calling Show.
 */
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
            // The scene already stands when a state runs, so it is loaded afresh to start with the
            // result just stored.
            scene.Host.Scenes.Load(scene.Name);
        },
    };

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        Instance(new ShellTemplate());
        Instance(new HarbourTemplate());
        var canvas = Page("page");
        // Put in first, so it lies behind the wallet and the panel.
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

    /// <summary>
    /// Returns the empty label for the value, while the name above it stays as written. In a cell
    /// 112 high the name ends at 52 and the value begins at 54.
    /// </summary>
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
    /// <summary>
    /// The grid is cut to this number: six columns of 150 with gaps of 30 make 1050, and three rows
    /// of 184 make 612, just the size of the table. More levels would need a larger one.
    /// </summary>
    private const int Levels = 18;

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["three won"] = When(page => Show(page, 1, 2, 5)),
        ["last leaf"] = When(page => Show(page, 1, 230, 236)),
    };

    protected override void Build(SceneObject page, MinigameLevelSelectionPage records)
    {
        var field = Window(page, 1180, 860, "Mini_Records").Field!;
        var table = field.AddChild("levels").At(Side.Top, 0, 76, 1050, 612).Table(184, columns: 6, spacing: 30);
        for (var i = 0; i < Levels; i++)
        {
            var place = table.AddChild("place").Sized(150, 184);
            var stop = place.Stop("1").At(Side.Top, 0, 0, 124, 124);
            stop.Button!.IsOn = false;      // there is nothing to press
            // The two lists grow together, so the same index means the same place in both.
            records.miniGameLevels.Add(stop);
            records.Times.Add(place.Write("", TextStyles.SmallFigure.Centred(), Palette.Paper300).At(Side.Bottom, 0, 2, 150, 30));
        }
        var foot = field.Row(18, align: Align.Center).At(Side.Bottom, 0, 36, 1050, 72);
        records.BackButton = foot.RoundButton(Signs.Back).Sized(72, 72);
        var sum = foot.Row(14, align: Align.Center).Sized(300, 72).Tells("LevelEnd_Score");
        sum.Symbol(Signs.Cup, Palette.Brass100, Palette.Brass500).Sized(44, 44);
        records.ScoreText = sum.Write("", TextStyles.Figure.At(34)).Sized(40, 60).Fitting();
        records.NextButton = foot.RoundButton(Signs.Next).Sized(72, 72);
    }

    /// <summary>
    /// Adds one record per level, then opens the page for that toy. The times are 83, 383 and 683
    /// seconds with 3, 2 and 1 stars, so a fourth level would have none.
    /// </summary>
    private static void Show(MinigameLevelSelectionPage page, params int[] levels)
    {
        // Takes the first game that keeps records and throws if there is none, which makes the
        // later Records!.Value sound.
        var toy = EarnCoinGame.All.First(game => game.Records is not null);
        foreach (var (i, level) in levels.Index())
            DataManager.Instance.gameData.miniGames.Add(new() { LevelNumber = level, Timing = 83 + 300 * i, star = 3 - i, score = 5000, minigameName = toy.Records!.Value });
        // Called only after the records are in, so the page finds them when it fills its places.
        page.Show(toy);
    }
}
