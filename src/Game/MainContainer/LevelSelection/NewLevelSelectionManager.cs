using System.Numerics;
using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Lays the levels of the current chapter along a path on an old map, or side by side for players who want to see them all at once.
/// </summary>
public sealed class NewLevelSelectionManager : Component, IScreenListener
{
    /// <summary>From level to level along the path, and free room at its ends.</summary>
    public const float Step = 270, Ends = 250;

    /// <summary>Of the map, on which the places of levels count from the upper left corner.</summary>
    public const float Height = 714;

    private const string GridSetting = "Levels In Grid";
    private const float CellWidth = 200, CellHeight = 230, FirstRow = 92;

    /// <summary>As many as the largest chapter has levels.</summary>
    public List<LevelSelect> LevelSelctionButtons = [];

    public ScrollingObjectSnap? PellScrollRect;

    /// <summary>Carries the map and everything on it.</summary>
    public SceneObject? rectTransform;

    /// <summary>Stands where the path ends.</summary>
    public SceneObject? OtherPositionRectTransform;

    public LevelPath? Path;

    /// <summary>Change between the two ways; the one that leads to the other is shown.</summary>
    public PushButton? GridButton, PathButton;

    /// <summary>Players keep the way in which they like to see levels.</summary>
    [Runtime]
    public bool IsGrid
    {
        get => Host.Settings.IsOn(GridSetting);
        set
        {
            Host.Settings.Set(GridSetting, value);
            Host.Settings.Save();
            AddState();
        }
    }

    private static DataManager Data => DataManager.Instance;
    private static ChapterInfo Chapter => ChapterTable.Find(Data.gameData.CurrentLevelCategory) ?? ChapterTable.All[0];

    /// <summary>Puts the current chapter on the map and shows where the player is.</summary>
    public void AddState()
    {
        for (var i = 0; i < LevelSelctionButtons.Count; i++)
        {
            LevelSelctionButtons[i].Object.SelfShown = i < Chapter.Levels;
            if (i < Chapter.Levels)
                LevelSelctionButtons[i].Show(Chapter.First + i);
        }
        Arrange();
        GetTargetCurrentLevelPos();
    }

    public void ScreenChanged() => Arrange();

    /// <summary>Scrolls the current level into the middle.</summary>
    public void GetTargetCurrentLevelPos()
    {
        var (length, window) = (rectTransform!.AddBox().Width, PellScrollRect!.Object.AddBox().Width);
        PellScrollRect.IsHorizontal = true;         // the grid stands still, but not where the path was
        PellScrollRect.Position = new(length > window ? Math.Clamp((PlaceOf(Current).X - window / 2) / (length - window), 0, 1) : 0, 1);
        PellScrollRect.IsHorizontal = !IsGrid;
    }

    protected override void Created()
    {
        GridButton!.Clicked.Add(() => IsGrid = true);
        PathButton!.Clicked.Add(() => IsGrid = false);
    }

    protected override void Enabled()
    {
        Data.OnUIUpdate += UpdateUIChanges;
        Data.OnLevelUnlocked += OpenNextLevelOnUnlock;
        AddState();
    }

    protected override void Disabled()
    {
        if (BaseDataManager.Instance is not DataManager data)
            return;
        data.OnUIUpdate -= UpdateUIChanges;
        data.OnLevelUnlocked -= OpenNextLevelOnUnlock;
    }

    /// <summary>Index of the level behind the last one that is done; the last one when all are.</summary>
    private static int Reached =>
        Math.Min(Array.LastIndexOf(Data.levelData.Find(Chapter.Category)!.LevelCompleted, UtilityData.COMPLETED_STATE) + 1, Chapter.Levels - 1);

    /// <summary>Index of the level where the player goes on, which may be an old one.</summary>
    private static int Current => Data.NextLevel is { } level ? Chapter.InChapter(level) - 1 : Reached;

    private void UpdateUIChanges()
    {
        foreach (var button in LevelSelctionButtons.Take(Chapter.Levels))
            button.updateState();
        Path!.Reached = Reached;
    }

    // The player has just paid for it.
    private void OpenNextLevelOnUnlock() => LevelSelctionButtons.Find(button => button.level == Data.gameData.currentLevelForPurchase)?.LevelSelection();

    private void Arrange()
    {
        var stops = LevelSelctionButtons.Take(Chapter.Levels).Select(button => button.Object).ToArray();
        for (var i = 0; i < stops.Length; i++)
            Put(stops[i], PlaceOf(i));
        Put(OtherPositionRectTransform!, PlaceOf(stops.Length));
        foreach (var button in LevelSelctionButtons)
            button.downloadProgress!.Object.SelfShown = IsGrid;
        (GridButton!.Object.SelfShown, PathButton!.Object.SelfShown) = (!IsGrid, IsGrid);
        OtherPositionRectTransform!.SelfShown = Path!.Object.SelfShown = !IsGrid;
        (Path.Stops, Path.Reached) = ([.. stops, OtherPositionRectTransform], Reached);
        rectTransform!.AddBox().Width = IsGrid ? PellScrollRect!.Object.AddBox().Width : 2 * Ends + Chapter.Levels * Step;
        PellScrollRect!.ItemStep = Step;
    }

    /// <summary>On the map, from its upper start corner.</summary>
    private Vector2 PlaceOf(int level)
    {
        if (!IsGrid)
            return new(Ends + level * Step, 340 + 74 * MathF.Sin(level * 1.1f + 0.6f) + 46 * MathF.Sin(level * 0.53f));
        var width = PellScrollRect!.Object.AddBox().Width;
        var rows = MathF.Ceiling(Chapter.Levels / MathF.Floor(width / CellWidth));
        var columns = (int)MathF.Ceiling(Chapter.Levels / rows);
        var start = (width - columns * CellWidth) / 2;
        return new(start + (level % columns + 0.5f) * CellWidth, FirstRow + level / columns * CellHeight);
    }

    private static void Put(SceneObject item, Vector2 place)
    {
        var box = item.AddBox();
        (box.AnchorMin, box.AnchorMax, box.Offset) = (new(0, 1), new(0, 1), new(place.X, -place.Y));
    }
}
