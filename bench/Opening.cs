using BrindleCove.Engine;

namespace BrindleCove.Bench;

internal static class Opening
{
    /// <summary>Lets frames pass until a scene is open.</summary>
    public static void Open(this GameHost game, string scene, Action frame)
    {
        var load = game.Scenes.Load(scene);
        while (!load.IsDone)
            frame();
        if (load.Error is { } error)
            throw new InvalidOperationException($"{scene} can't be opened: {error}");
    }
}
