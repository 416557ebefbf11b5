using BrindleCove.Content.Kit;
using BrindleCove.Content.Shell.Chapters;
using BrindleCove.Content.Shell.EarnedCoins;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Content.Shell.Levels;

/// <summary>The levels of a chapter on an old map, which lies on a dark table.</summary>
public sealed class LevelsScene : PageScene<LevelSelectionManager>
{
    private const int MostLevels = 26;
    private const float Foot = 190;

    private static readonly Painting Table = new MapTable().Background("map-table");

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["path"] = scene => ShowProgress(scene),
        ["grid"] = scene => ShowProgress(scene).IsGrid = true,
    };

    /// <summary>In the middle of the first chapter.</summary>
    private static NewLevelSelectionManager ShowProgress(Scene scene)
    {
        const int done = 11;
        var progress = DataManager.Instance.levelData.Find(EnumLevelCategory.Pell1)!;
        for (var i = 0; i < done; i++)
            (progress.LevelCompleted[i], progress.LevelStars[i]) = (UtilityData.COMPLETED_STATE, 1 + i % 3);
        progress.CurrentLevel = done + 1;
        DataManager.Instance.InvokeUIUpdate();
        var path = scene.Host.Scenes.Find<NewLevelSelectionManager>(scene)!;
        path.AddState();
        return path;
    }

    protected override void Build(SceneObject page, LevelSelectionManager levels)
    {
        var table = page.Put<Image>("table").Filling();
        (table.Picture, table.IsCropped, table.TakesHits) = (Use(Table), true, false);
        levels.TitleText = page.Head("").Object.Add<LocalizeText>();
        var path = Map(page);
        var foot = page.Row(24, align: Align.Center).At(Side.Bottom, 0, 28, 1840, 120);
        levels.allChaptersSprites = [.. Covers.All.Select(Lent)];
        levels.chapterImg = foot.FramedCover(84);
        levels.chapterImg.Sized(84 * Cover.Width / Cover.Height, 84);
        (levels.CompletedLevelsText, levels.CurrentProgressFiller) = Done(foot);
        foot.Surface(Skins.Rule).Sized(2, 84);
        levels.AwardsText = Awards(foot);
        foot.Surface(Skins.Rule).Sized(2, 84);
        foot.Write("Stars_Rule", TextStyles.Note.Shrinking(0.7f) with { WrapsFirst = true }, Palette.Paper300).Sized(290, 84).Of(LevelScore.MinutesForThree, LevelScore.MinutesForTwo);
        foot.Surface(Skins.Rule).Sized(2, 84);
        Rating(foot, levels);
        foot.Surface(Skins.Rule).Sized(2, 84);
        Daily(foot);
        path.GridButton = foot.RoundButton(Signs.Checklist).Sized(80, 80);
        path.PathButton = foot.RoundButton(Signs.Map).Sized(80, 80);
    }

    private NewLevelSelectionManager Map(SceneObject page)
    {
        var table = page.AddChild("map").At(Side.Middle, 0, 8, 100, NewLevelSelectionManager.Height);
        var box = table.AddBox();
        (box.AnchorMin, box.AnchorMax, box.SizeDelta) = (new(0, 0.5f), new(1, 0.5f), new(0, NewLevelSelectionManager.Height));
        var path = table.Add<NewLevelSelectionManager>();
        var view = table.Put<ScrollingObjectSnap>("view").Filling();
        (view.IsHorizontal, view.IsVertical, path.PellScrollRect) = (true, false, view);
        view.Object.Add<Image>().Opacity = 0;
        view.Object.Add<ClipArea>();

        var sheet = view.Object.AddChild("sheet");
        var content = sheet.AddBox();
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new(0, 0), new(0, 1), new(0, 0.5f));
        (view.Content, path.rectTransform) = (sheet, sheet);
        for (var i = 0; i < 5; i++)
        {
            var painting = MapPaintings.Sheets[i % MapPaintings.Sheets.Count];
            var picture = sheet.Put<Image>(painting.Name).At(Side.TopStart, i * painting.Width, 0, painting.Width, painting.Height);
            (picture.Picture, picture.TakesHits) = (Use(painting), false);
        }
        path.Path = sheet.Put<LevelPath>("path").Filling();
        var middle = page.Put<UICollisionDetector>("middle").At(Side.Middle, 0, 0, 240, 700);
        for (var i = 0; i < MostLevels; i++)
        {
            var stop = sheet.Stop("Levels_GoOn");
            var level = stop.Object.Add<LevelSelect>();
            (level.Stop, level.downloadProgress) = (stop, stop.Object.LevelDownload().At(Side.TopEnd, -30, -26, 52, 52));
            path.LevelSelctionButtons.Add(level);
            middle.imagesToCheck.Add(stop.Object);
        }
        path.OtherPositionRectTransform = sheet.Symbol(Signs.Trophy, Palette.SoftInk.WithOpacity(0.7f), shade: 0).Sized(110, 110).Object;
        var bar = page.BarFor(view).At(Side.Bottom, 0, Foot - 26, 100, 14);
        var line = bar.Object.AddBox();
        (line.AnchorMin, line.AnchorMax, line.SizeDelta) = (new(0, 0), new(1, 0), new(-192, 14));
        return path;
    }

    private static (Label, ProgressBar) Done(SceneObject foot)
    {
        var rows = foot.Column(8, align: Align.Center).Sized(266, 84);
        var head = rows.Row(8).Sized(266, 34);
        head.Write("Levels_Done", TextStyles.Label.Shrinking(0.87f)).Sized(160, 34).Sharing();
        var figure = head.Write("", TextStyles.SmallFigure.AtEnd()).Sized(80, 34);
        return (figure, rows.ProgressBar().Sized(266, 20));
    }

    private static Label Awards(SceneObject foot)
    {
        var part = foot.Row(12).Sized(144, 84);
        part.RoundButton(Signs.Awards).Sized(72, 72).Opens<AchievementsPage>();
        return part.Write("", TextStyles.Figure).Sized(60, 84);
    }

    private static void Daily(SceneObject foot)
    {
        var part = foot.Row(12).Sized(236, 84);
        part.Add<Group>();
        var daily = part.Add<DailyPuzzle>();
        daily.Pictures = [.. EarnCoinGame.All.Take(EarnCoinGame.Made).Select(toy => Lent(CupboardToys.Find(toy.State)!))];
        daily.dailyPuzzleBtn = part.Slot("toy").Sized(84, 84);
        daily.Toy = daily.dailyPuzzleBtn.Object.Require<Feel>().Face!.Put<Image>("toy").Filling(10);
        (daily.Toy.KeepsProportions, daily.Toy.TakesHits) = (true, false);
        var words = part.AddChild("words").Sized(140, 84);
        words.Write("Levels_Toy", TextStyles.Label.Shrinking(0.7f) with { WrapsFirst = true }).At(Side.Top, 0, 0, 140, 54);
        var time = words.AddChild("time").At(Side.Bottom, 0, 0, 140, 30);
        daily.timeLeftText = time.Add<DayCountdown>();
        daily.timeLeftText.Text = time.Write("", TextStyles.SmallFigure).Filling();
    }

    /// <summary>A picture that lies in the bundle of the chapters.</summary>
    private static Picture Lent(Painting painting) => new($"{MainMenuUpdated.Scene}/{painting.Name}", painting.Width, painting.Height);

    private static void Rating(SceneObject foot, LevelSelectionManager levels)
    {
        var part = foot.Row(16).Sized(390, 110);
        var rows = part.Column(2, align: Align.Center).Sized(320, 110);
        levels.YourRating = rows.Write("Levels_Rated", TextStyles.Label.Centred().Shrinking(0.87f)).Sized(320, 34).Object;
        levels.ChooseYourRating = rows.Write("Levels_Rate", TextStyles.Label.Centred().Shrinking(0.87f)).Sized(320, 34).Object;
        var stars = rows.Row(4, align: Align.Center).Sized(320, 60);
        for (var i = 0; i < 5; i++)
            levels.RateUs.Add(stars.StarButton());
        levels.EditStar = part.RoundButton(Signs.Pencil).Sized(64, 64);
    }
}
