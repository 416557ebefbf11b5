using System.Collections.Concurrent;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;

namespace BrindleCove.Play;

/// <summary>Bakes all scenes behind the running game; one that the player opens sooner is baked next.</summary>
public sealed class ScenesOnDemand : ISceneSource
{
    private readonly ISceneSource bundles;
    private readonly ConcurrentDictionary<string, Lazy<bool>> baked = [];

    /// <param name="first">The scene that is baked already.</param>
    public ScenesOnDemand(ISceneSource bundles, string first)
    {
        this.bundles = bundles;
        baked[first] = new(true);
        Task.Run(BakeAll);
    }

    public ISceneData? Read(string name)
    {
        if (Bakery.AllScenes.Contains(name))
            Bake(name);
        return bundles.Read(name);
    }

    private void BakeAll()
    {
        foreach (var scene in Bakery.AllScenes)
        {
            try
            {
                Bake(scene);
            }
            catch (BakeException error)
            {
                Console.Error.WriteLine(error.Message);     // the others may still be played
            }
        }
    }

    private void Bake(string scene) =>
        _ = baked.GetOrAdd(scene, scene => new(() => Bakery.Bake([scene], isBeside: true).Count > 0)).Value;
}
