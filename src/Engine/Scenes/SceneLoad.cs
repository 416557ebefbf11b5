namespace BrindleCove.Engine;

/// <summary>A scene on its way. It opens in a later frame than the one that asked for it.</summary>
public sealed class SceneLoad
{
    private readonly Task<ISceneData?> reading;

    internal SceneLoad(string name, bool replacesAll, Task<ISceneData?> reading, Action<Scene>? opened)
    {
        Name = name;
        ReplacesAll = replacesAll;
        this.reading = reading;
        Opened = opened;
    }

    public string Name { get; }

    /// <summary>Open, or failed.</summary>
    public bool IsDone => Scene is not null || Error is not null;

    public Scene? Scene { get; internal set; }

    /// <summary>Why the scene can't be opened.</summary>
    public string? Error { get; internal set; }

    /// <summary>In which it was asked for.</summary>
    internal long Frame { get; init; }
    internal bool ReplacesAll { get; }
    internal Action<Scene>? Opened { get; }
    internal bool IsReady => reading.IsCompleted;

    internal ISceneData? Result() => reading.GetAwaiter().GetResult();
}
