using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace Pell_Common;

public sealed partial class BaseLevelManager
{
    /// <summary>What the story shows now, without all that is there to be read or pressed. Whoever calls this leaves the level.</summary>
    public SKImage TakePicture()
    {
        IEnumerable<SceneObject?> above =
        [
            .. All<StepsAside>().Select(counters => counters.Object),
            .. All<Panel>().Select(panel => panel.Whole ?? panel.Object),
            .. All<FilmSkip>().Select(films => films.Object),        // with the dark into which they may have faded
            AlphaTextManager?.TextCanvasGroup?.Object,
        ];
        foreach (var item in above)
            item?.GetOrAdd<Group>().Opacity = 0;
        return Host.TakePicture();

        IEnumerable<T> All<T>() where T : class => Object.Scene!.Roots.SelectMany(root => root.AllBelow<T>());
    }
}
