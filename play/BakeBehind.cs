using System.Collections.Concurrent;
using BrindleCove.Content.Baking;
using BrindleCove.Game;

namespace BrindleCove.Play;

/// <summary>
/// Bakes behind the running game: first what a new player comes to next, then whatever is asked for. The game asks for the level
/// that follows as soon as one is played, so nobody has to wait for it, and nothing is painted that nobody looks at.
/// </summary>
public sealed class BakeBehind
{
    private readonly ConcurrentDictionary<string, Lazy<bool>> baked = [];

    /// <param name="first">The scene that is baked already.</param>
    public BakeBehind(string first)
    {
        baked[first] = new(true);
        Bakery.Announce();
        if (first == BakedContent.FirstScene)
            Task.Run(BakeFirstMinutes);
    }

    /// <summary>Returns when the scene is baked.</summary>
    public void Bake(string scene) =>
        _ = baked.GetOrAdd(scene, scene => new(() => Bakery.AllScenes.Contains(scene) && Bakery.Bake([scene], isBeside: true).Changed.Count > 0)).Value;

    private void BakeFirstMinutes()
    {
        try
        {
            // Pages take a moment and a level a minute, in which no page could be painted.
            foreach (var scene in Bakery.Pages.Concat(BakedContent.FirstMinutes))
                Bake(scene);
        }
        catch (BakeException error)
        {
            Console.Error.WriteLine(error.Message);     // all else may still be played
        }
    }
}
