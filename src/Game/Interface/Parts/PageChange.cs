using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Fades one page into the next through the colour of the night. Meanwhile nothing can be clicked.</summary>
public sealed class PageChange : Component
{
    /// <summary>
    /// Runs <paramref name="change"/> in the dark; if it loads a scene, the light comes back when that is open, with all that it opens itself.
    /// </summary>
    public static void Through(GameHost host, Func<SceneLoad?> change)
    {
        var page = host.Scenes.Lasting.AddRoot("page change").LyingOver(Over.PageChange);
        var night = page.Put<Image>("night").Filling();
        night.Colour = Palette.Night900.WithOpacity(0);
        page.Add<PageChange>().Run(Steps(page, night, change));
    }

    private static IEnumerator<Wait> Steps(SceneObject page, Image night, Func<SceneLoad?> change)
    {
        yield return night.FadeTo(1, Pace.PageChange / 2).With(Ease.InOutSine).InRealTime();
        var load = change();
        yield return Wait.Until(() => load is null or { IsDone: true } && !page.Host.Scenes.IsLoading);
        if (load is not null)
            yield return Wait.For(Task.WhenAll(page.Host.Scenes.All.Select(page.Host.Pictures.Prepare)));
        yield return night.FadeTo(0, Pace.PageChange / 2).With(Ease.InOutSine).InRealTime();
        page.Destroy();
    }
}
