namespace BrindleCove.Engine;

/// <summary>Gives scenes and templates by name: baked ones from bundles, or others in tests.</summary>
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

    /// <summary>
    /// Keeps beside a scene that was just fetched whatever it has borrowed: a later version of the shared things may lack some of it. Whoever
    /// deletes the scene's folder deletes it, too.
    /// </summary>
    void KeepLoans(string name) { }
}

/// <summary>A scene that was read and can be built, each time anew.</summary>
public interface ISceneData
{
    /// <summary>Builds the whole tree with fields, links and events. No component runs a step yet.</summary>
    IReadOnlyList<SceneObject> Build(GameHost host);
}

internal sealed class NoScenes : ISceneSource
{
    public ISceneData? Read(string name) => null;
}
