using BrindleCove.Engine;

namespace Pell_Common.LevelKit;

/// <summary>One of several ways through a level, and what becomes of the others when it is chosen.</summary>
public sealed record Way(string Marker)
{
    public IReadOnlyList<SceneObject> Hidden { get; init; } = [];

    /// <summary>What else is seen from now on.</summary>
    public InteractionState? Changes { get; init; }

    /// <summary>What Velmira says to it.</summary>
    public string? Words { get; init; }

    /// <summary>Hints that are done with, each with all that it ends.</summary>
    public IReadOnlyList<int> HintsDone { get; init; } = [];

    /// <summary>Hints that were inert until now.</summary>
    public IReadOnlyList<int> HintsOpened { get; init; } = [];

    /// <summary>Steps of the whole level on this way.</summary>
    public int Total { get; init; }
}
