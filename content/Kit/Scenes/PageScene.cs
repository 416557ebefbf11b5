using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace BrindleCove.Content.Kit;

/// <summary>
/// One page of the shell: a scene of its own over whatever is open. So it can be opened from anywhere, and looked at and tested alone.
/// </summary>
/// <typeparam name="T">Its script, which also names it.</typeparam>
public abstract class PageScene<T> : SceneDesign where T : Component, IPage, new()
{
    public sealed override string Name => T.Scene;

    public override string? LiesOver => UtilityData.newMainMenuSceneName;

    protected sealed override void Build()
    {
        var page = Root("page").LyingOver(Over.Page);
        page.Add<Page>();
        if (T.IsWhole)
            page.Put<DimBackdrop>("ground").Filling().Object.Add<Interlude>();
        Build(page, page.Add<T>());
        page.Localized();
    }

    protected abstract void Build(SceneObject page, T script);

    /// <summary>The panel of a page that is a window.</summary>
    protected static Panel Window(SceneObject page, float width, float height, string title, bool closes = true, bool isPaper = false)
    {
        var panel = page.PopUp(width, height, title, closes, isPaper);
        panel.Whole!.Show();
        return page.Require<Page>().Window = panel;
    }

    /// <summary>For <see cref="SceneDesign.States"/>: what the script does to get there.</summary>
    protected static Action<Scene> When(Action<T> deed) => scene => deed(scene.Host.Scenes.Find<T>(scene)!);
}
