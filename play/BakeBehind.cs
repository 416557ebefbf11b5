using System.Collections.Concurrent;
using BrindleCove.Content.Baking;

namespace BrindleCove.Play;

/// <summary>Bakes all scenes behind the running game; one that the player opens sooner is baked next.</summary>
public sealed class BakeBehind
{
    private readonly ConcurrentDictionary<string, Lazy<bool>> baked = [];

    /// <param name="first">The scene that is baked already.</param>
    public BakeBehind(string first)
    {
        baked[first] = new(true);
        Bakery.Announce();
        Task.Run(BakeAll);
    }

    /// <summary>Returns when the scene is baked.</summary>
    public void Bake(string scene) =>
        _ = baked.GetOrAdd(scene, scene => new(() => Bakery.AllScenes.Contains(scene) && Bakery.Bake([scene], isBeside: true).Count > 0)).Value;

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
}
