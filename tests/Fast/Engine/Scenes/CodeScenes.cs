/*
 * Hands scenes and text tables to the engine by name, from what a test has put in through the
 * chainable Add calls.
 */
using BrindleCove.Engine;

namespace BrindleCove.Tests;

/// <summary>Scenes made by code.</summary>
public sealed class CodeScenes : ISceneSource
{
    private readonly Dictionary<string, Func<IReadOnlyList<SceneObject>>> scenes = [];
    private readonly Dictionary<string, TextTable> texts = [];

    public CodeScenes Add(string name, Func<IReadOnlyList<SceneObject>> build)
    {
        // A second scene of the same name replaces the first.
        scenes[name] = build;
        return this;
    }

    public CodeScenes Add(string name, TextTable table)
    {
        texts[name] = table;
        return this;
    }

    /// <summary>
    /// Only wraps the delegate, which runs anew at each Build; an unknown name gives null.
    /// </summary>
    public ISceneData? Read(string name) => scenes.TryGetValue(name, out var build) ? new Data(build) : null;

    public TextTable? ReadTexts(string name) => texts.GetValueOrDefault(name);

    private sealed class Data(Func<IReadOnlyList<SceneObject>> build) : ISceneData
    {
        public IReadOnlyList<SceneObject> Build(GameHost host) => build();
    }
}
