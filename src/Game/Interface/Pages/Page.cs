using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>The foot of a page. Once the page is closed its scene goes, so it always begins afresh.</summary>
public sealed class Page : Component
{
    /// <summary>None when the page covers the screen.</summary>
    public Panel? Window { get; set; }

    /// <summary>Somebody wants to see it who has it before him.</summary>
    public SceneEvent Reopened { get; } = new();

    /// <summary>The player has left it.</summary>
    public SceneEvent Closed { get; } = new();

    /// <summary>Opens a page, which is read when it is wanted. If it is open already, what lies over it goes.</summary>
    /// <param name="opened">Runs before anybody sees the page.</param>
    public static void Open<T>(GameHost host, Action<T>? opened = null) where T : Component, IPage =>
        Open(host, T.Scene, T.IsWhole, scene => opened?.Invoke(host.Scenes.Find<T>(scene)!));

    /// <summary>The page that an object lies on.</summary>
    public static Page Of(Component part) => part.Object.GetAbove<Page>() ?? throw new InvalidOperationException($"{part} lies on no page.");

    /// <summary>That of a scene; null for a scene that is none.</summary>
    public static Page? In(Scene scene) => scene.Roots.Select(root => root.Get<Page>()).FirstOrDefault(page => page is not null);

    public void Close()
    {
        if (Window is not null)
            Window.Close();
        else
            PageChange.Through(Host, () =>
            {
                Leave();
                return null;
            });
    }

    /// <summary>Another window takes the place of this one, like the next leaf of a book.</summary>
    public void TurnTo(string scene) => Host.Scenes.LoadOnTop(scene, opened =>
    {
        var next = In(opened)!;
        next.Window!.LiesThere = true;
        next.Closed.Add(Closed.Raise);
        Host.Scenes.Unload(Object.Scene!);
    });

    internal static void Open(GameHost host, string scene, bool isWhole, Action<Scene>? opened = null)
    {
        if (host.Scenes.IsLoaded(scene))
            ReturnTo(host, scene);
        else if (isWhole)
            PageChange.Through(host, () => host.Scenes.IsLoaded(scene) ? null : host.Scenes.LoadOnTop(scene, opened));     // asked for twice
        else
            host.Scenes.LoadOnTop(scene, opened);
    }

    private static void ReturnTo(GameHost host, string scene)
    {
        var above = host.Scenes.All.SkipWhile(open => open.Name != scene).Skip(1).Reverse();
        foreach (var page in above.Select(In).ToArray())
            page?.Close();
        // It may still be on its way.
        if (host.Scenes.All.FirstOrDefault(open => open.Name == scene) is { } wanted)
            In(wanted)?.Reopened.Raise();
    }

    protected override void Created() => Window?.Closed.Add(Leave);

    private void Leave()
    {
        Host.Scenes.Unload(Object.Scene!);
        Closed.Raise();
    }
}
