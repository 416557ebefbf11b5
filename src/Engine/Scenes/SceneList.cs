using System.Diagnostics.CodeAnalysis;
using System.Runtime;

namespace BrindleCove.Engine;

/// <summary>The open scenes of a game, the newest last, and the objects that outlive them.</summary>
public sealed class SceneList
{
    private readonly GameHost host;
    private readonly List<Scene> scenes = [];
    private readonly List<SceneLoad> loads = [];
    private readonly List<Scene> closing = [];
    private int lastNumber;

    internal SceneList(GameHost host)
    {
        this.host = host;
        Layouts = new(host.Log);
        Lasting = new Scene(host, "lasting", ++lastNumber, isOpen: true);
    }

    /// <summary>All but the lasting one, the newest last.</summary>
    public IReadOnlyList<Scene> All => scenes;

    /// <summary>Holds what survives scene changes.</summary>
    public Scene Lasting { get; }

    /// <summary>The scene opened last.</summary>
    public Scene? Active => scenes.Count > 0 ? scenes[^1] : null;

    /// <summary>Replaces all open scenes. The completion handler runs before the new scene's first <c>Started</c>.</summary>
    public SceneLoad Load(string name, Action<Scene>? opened = null) => Begin(name, replacesAll: true, opened);

    /// <summary>Opens a scene on top of the others.</summary>
    public SceneLoad LoadOnTop(string name, Action<Scene>? opened = null) => Begin(name, replacesAll: false, opened);

    /// <summary>True from the start of a scene's load until it has closed.</summary>
    public bool IsLoaded(string name) =>
        scenes.Exists(scene => scene.Name == name) || loads.Exists(load => load.Name == name);

    /// <summary>Some scene is on its way.</summary>
    public bool IsLoading => loads.Count > 0;

    /// <summary>Closes a scene in the next frame.</summary>
    public void Unload(Scene scene) => closing.Add(scene);

    public void Unload(string name)
    {
        if (scenes.FindLast(scene => scene.Name == name) is { } scene)
            Unload(scene);
    }

    /// <summary>Opens a scene at once, without a source: for tests and pictures.</summary>
    public Scene Open(string name, params IEnumerable<SceneObject> roots)
    {
        var scene = new Scene(host, name, ++lastNumber);
        scenes.Add(scene);
        scene.Open(roots);
        return scene;
    }

    /// <summary>Makes an object from a template. It belongs to no scene yet; none if there is no such template.</summary>
    public SceneObject? Make(string template) => host.Options.Scenes.Read(template)?.Build(host)[0];

    /// <summary>Lets an object and all below it survive scene changes.</summary>
    public void Keep(SceneObject item)
    {
        if (item.Scene != Lasting)
            item.MoveTo(Lasting);
    }

    /// <summary>
    /// The first component of a class or interface: the caller's scene first, then lasting objects, then other
    /// scenes, the newest first; shown objects only, unless asked.
    /// </summary>
    public T? Find<T>(Scene? from = null, bool includeHidden = false) where T : class =>
        Search<T>(from, root => root.GetBelow<T>(includeHidden));

    public SceneObject? FindNamed(string name, Scene? from = null, bool includeHidden = false) =>
        Search(from, root => root.Subtree().FirstOrDefault(item => item.Name == name && (includeHidden || item.IsShown)));

    public SceneObject? FindTagged(string tag, Scene? from = null, bool includeHidden = false) =>
        Search(from, root => root.Subtree().FirstOrDefault(item => item.Tag == tag && (includeHidden || item.IsShown)));

    internal IEnumerable<Scene> InDrawingOrder => scenes.Append(Lasting).Where(scene => !scene.IsResting);

    /// <summary>Grows whenever something changes in what is shown or in its order.</summary>
    internal int Version { get; private set; }

    internal void StructureChanged() => Version++;

    internal void ApplyLoads()
    {
        while (closing.Count > 0)
        {
            var scene = closing[0];
            closing.RemoveAt(0);
            Close(scene);
        }
        while (loads.Count > 0 && loads[0].IsReady && loads[0].Frame < host.Clock.Frame)
        {
            var load = loads[0];
            Apply(load);
            loads.Remove(load);
        }
    }

    internal void CloseAll()
    {
        Close([.. scenes]);
        Lasting.Close();
        host.RunEndings();
    }

    internal void ScreenChanged() => ForEachComponent(static component => (component as IScreenListener)?.ScreenChanged());

    internal LayoutQueue Layouts { get; }

    internal void ApplyLayout() => Layouts.Apply();

    /// <summary>Start and end may have changed sides everywhere.</summary>
    internal void LanguageChanged()
    {
        foreach (var root in scenes.Append(Lasting).SelectMany(scene => scene.Roots))
        {
            foreach (var item in root.Subtree())
                item.PlaceChanged();
        }
        ScreenChanged();
    }

    internal void ForEachComponent(Action<Component> action)
    {
        foreach (var scene in scenes.Append(Lasting).ToArray())
        {
            foreach (var component in scene.RootList.ToArray().SelectMany(root => root.AllBelow<Component>()).ToArray())
                action(component);
        }
    }

    private SceneLoad Begin(string name, bool replacesAll, Action<Scene>? opened)
    {
        var load = new SceneLoad(name, replacesAll, host.Beside(() => host.Options.Scenes.Read(name)), opened)
        {
            Frame = host.Clock.Frame,
        };
        loads.Add(load);
        return load;
    }

    [SuppressMessage("Design", "CA1031", Justification = "A broken scene file must not end the game.")]
    private void Apply(SceneLoad load)
    {
        try
        {
            var data = load.Result() ?? throw new InvalidDataException($"There is no scene '{load.Name}'.");
            host.Pictures.TryMissingAgain();
            if (load.ReplacesAll)
                Close([.. scenes]);
            load.Scene = Open(load.Name, data.Build(host));
            load.Opened?.Invoke(load.Scene);
            if (load.ReplacesAll && !host.Options.IsTest)
                SettleMemory();
        }
        catch (Exception error)
        {
            load.Error = error.Message;
            if (!host.Log.Failure(null, error))
                throw;
        }
    }

    /// <summary>
    /// The collector moves what stays twice before it leaves it alone, and needs 30 ms for a level: now, and not in the middle of the play.
    /// Then it clears up beside the game.
    /// </summary>
    private static void SettleMemory()
    {
        GC.Collect(generation: 1);
        GC.Collect();
        GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
    }

    /// <summary>Runs all last steps of some scenes, so that nothing old can touch what opens next.</summary>
    private void Close(params Scene[] old)
    {
        foreach (var scene in old)
            scene.Close();
        host.RunEndings();
        scenes.RemoveAll(scene => !scene.IsOpen);
        host.PictureChanged();
    }

    private T? Search<T>(Scene? from, Func<SceneObject, T?> find) where T : class
    {
        foreach (var scene in SearchOrder(from))
        {
            foreach (var root in scene.RootList)
            {
                if (find(root) is { } found)
                    return found;
            }
        }
        return null;
    }

    private IEnumerable<Scene> SearchOrder(Scene? from)
    {
        if (from is not null)
            yield return from;
        yield return Lasting;
        for (var i = scenes.Count - 1; i >= 0; i--)
        {
            if (scenes[i] != from)
                yield return scenes[i];
        }
    }
}
