using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Kit;

// Pictures of all that can be looked at, for authors who want to see everything.
public abstract partial class LevelScene
{
    /// <summary>Each background, zoom shot and panel, such as "zoom 12".</summary>
    public override IReadOnlyDictionary<string, Action<Scene>> States
    {
        get
        {
            if (backgrounds.Count == 0)
                Compose();
            var states = backgrounds.ToDictionary(room => $"background {room.Index}", room => (Action<Scene>)(scene => Enter(scene, room)));
            foreach (var (zoom, id) in zoomShots.Select(zoom => (zoom, zoom.Record.UniqueID)))
                states.Add($"zoom {id}", scene => Enter(scene, Around(zoom.Object)).ZoomShotManager!.OpenNewZoomShot(id, CanPlayAnim: false));
            foreach (var id in innerPanels.Select(panel => panel.Record.UniqueID))
                states.Add($"panel {id}", scene => Enter(scene, backgrounds[0]).InnerPanelManager!.OpenNewInnerPanel(id, CanUseAnim: false));
            return states;
        }
    }

    private static BaseLevelManager Enter(Scene scene, Background room)
    {
        var hub = scene.Host.Scenes.Find<BaseLevelManager>(scene)!;
        hub.TaskManager!.StartEndTextPanel.StartEndGameObject?.Hide();
        hub.ChangeToBG(room.Index, useEffect: false);
        return hub;
    }
}
