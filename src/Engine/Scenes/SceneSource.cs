namespace BrindleCove.Engine;

/// <summary>Gives scenes and templates by name: baked ones from bundles, or ones built by code in tests.</summary>
public interface ISceneSource
{
    /// <summary>Reads a scene or template on any thread; none when there is nothing of that name.</summary>
    ISceneData? Read(string name);

    /// <summary>The texts of a scene; none when it has no words of its own.</summary>
    TextTable? ReadTexts(string name) => null;

    /// <summary>Whether the bundle of shared things is here in the version that has this hash.</summary>
    bool HasCommon(string hash) => true;

    /// <summary>Whether a shared thing is here, by its name in that bundle.</summary>
    bool Lends(string entry) => true;
}

/// <summary>A scene that was read and can be built, each time anew.</summary>
public interface ISceneData
{
    /// <summary>Builds the whole tree with fields, links and events. No component runs a step yet.</summary>
    IReadOnlyList<SceneObject> Build(GameHost host);
}

/// <summary>Scenes made by code.</summary>
public sealed class CodeScenes : ISceneSource
{
    private readonly Dictionary<string, Func<IReadOnlyList<SceneObject>>> scenes = [];
    private readonly Dictionary<string, TextTable> texts = [];

    public CodeScenes Add(string name, Func<IReadOnlyList<SceneObject>> build)
    {
        scenes[name] = build;
        return this;
    }

    public CodeScenes Add(string name, TextTable table)
    {
        texts[name] = table;
        return this;
    }

    public ISceneData? Read(string name) => scenes.TryGetValue(name, out var build) ? new Data(build) : null;

    public TextTable? ReadTexts(string name) => texts.GetValueOrDefault(name);

    private sealed class Data(Func<IReadOnlyList<SceneObject>> build) : ISceneData
    {
        public IReadOnlyList<SceneObject> Build(GameHost host) => build();
    }
}

internal sealed class NoScenes : ISceneSource
{
    public ISceneData? Read(string name) => null;
}
