using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// Pictures of all that can be looked at, for authors who want to see everything.
public abstract partial class LevelScene
{
    private sealed record View(string Name, Background Room, Action<BaseLevelManager> Open);

    /// <summary>Each background, close-up and challenge, such as "zoom 12".</summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States
    {
        get
        {
            if (backgrounds.Count == 0)
                Compose();
            return Views.ToDictionary(view => view.Name, view => (Action<Scene>)(scene => Show(scene, view)));
        }
    }

    private IEnumerable<View> Views =>
    [
        .. backgrounds.Select(room => new View($"background {room.Index}", room, _ => { })),
        .. zoomShots.Select(zoom => new View($"zoom {zoom.Record.UniqueID}", Around(zoom.Object), hub => hub.ZoomShotManager!.OpenNewZoomShot(zoom.Record.UniqueID, false))),
        .. innerPanels.Select(panel => new View($"panel {panel.Record.UniqueID}", backgrounds[0], hub => hub.InnerPanelManager!.OpenNewInnerPanel(panel.Record.UniqueID, false))),
        .. Challenges(Hub).PuzzleManagers.Select((puzzle, i) => new View($"puzzle {puzzle.PuzzleUniqueID}", backgrounds[0], hub => Challenges(hub).PuzzleManagers[i].PuzzleOpen())),
        .. Challenges(Hub).PuzzleManagers.Select((puzzle, i) => new View($"tip {puzzle.PuzzleUniqueID}", backgrounds[0], hub => ShowTip(Challenges(hub).PuzzleManagers[i], isBig: false))),
        .. Challenges(Hub).PuzzleManagers.Select((puzzle, i) => new View($"big tip {puzzle.PuzzleUniqueID}", backgrounds[0], hub => ShowTip(Challenges(hub).PuzzleManagers[i], isBig: true))),
        .. Hub.SolvingHintPanelManager!.SolvingHints.Select((_, page) => new View($"help {page}", backgrounds[0], hub => hub.SolvingHintPanelManager!.ShowSolvingHints(page))),
        .. Challenges(Hub).MiniGameManagers.Select((game, i) => new View($"game {game.MiniGameUniqueID}", backgrounds[0], hub => Challenges(hub).MiniGameManagers[i].MiniGameOpen())),
        .. Challenges(Hub).HiddenGameManagers.Select((search, i) => new View($"search {search.HiddenGameUniqueID}", backgrounds[0], hub => Challenges(hub).HiddenGameManagers[i].HiddenGameOpen())),
        new("differences", backgrounds[0], hub => hub.TaskManager!.SpotDifferenceManager?.SpotDifferenceOpen()),
    ];

    private static void ShowTip(PuzzleManager puzzle, bool isBig)
    {
        puzzle.PuzzleOpen();
        if (isBig)
            puzzle.PuzzlePaidHint();
        else
            puzzle.PuzzleFreeHint();
    }

    private static MainContainerLevelManager Challenges(BaseLevelManager hub) => hub.MainContainerLevelManager!;

    private static void Show(Scene scene, View view)
    {
        var hub = scene.Host.Scenes.Find<BaseLevelManager>(scene)!;
        foreach (var page in scene.Roots.SelectMany(root => root.AllBelow<Canvas>()).Where(canvas => canvas.Order == (int)LevelLayer.Story).ToList())
            page.Object.Hide();     // the opening
        hub.ChangeToBG(view.Room.Index, useEffect: false);
        view.Open(hub);
    }
}
