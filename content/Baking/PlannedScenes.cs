using System.Collections.Concurrent;
using BrindleCove.Engine;
using BrindleCove.Game;

namespace BrindleCove.Content.Baking;

/// <summary>
/// Scenes as they are designed. Nothing is painted or recorded for them: for games that nobody sees. What wasn't planned at the
/// beginning is planned when it is first opened.
/// </summary>
public sealed class PlannedScenes : ISceneSource
{
    /// <summary>The files don't change while a program runs, and each language of each page asks for them.</summary>
    private static readonly ConcurrentDictionary<string, Lazy<TextTable?>> Texts = [];

    private readonly ConcurrentDictionary<string, Lazy<SceneData>> scenes = [];

    /// <exception cref="BakeException">Some scene has a fault.</exception>
    public PlannedScenes(IEnumerable<string> names) => Plan(names);

    /// <summary>Opens what players fetch as their game will.</summary>
    /// <exception cref="BakeException">Some scene does what it may not.</exception>
    public static void CheckRights(IReadOnlyList<BundlePlan> plans)
    {
        var (scenes, faults) = (new PlannedScenes([]), new ConcurrentBag<string>());
        scenes.Add(plans);
        Parallel.ForEach(plans.Where(plan => BakedContent.Fetched.Contains(plan.Scene)), plan =>
        {
            try
            {
                scenes.Read(plan.Scene);
            }
            catch (InvalidDataException error)
            {
                faults.Add($"{plan.Scene}: {error.Message} Do without it, or allow it in {nameof(LevelRights)} if it can harm nobody.");
            }
        });
        if (!faults.IsEmpty)
            throw new BakeException(string.Join('\n', faults.Order()));
    }

    /// <summary>What a game needs to run some scenes and whatever they bring along.</summary>
    public static HostOptions Open(params IEnumerable<string> names)
    {
        Materials.Restore();
        return new() { Scenes = new PlannedScenes(names), Fonts = FontBook.Load(Bakery.MakeFonts()) };
    }

    public ISceneData? Read(string name)
    {
        if (!scenes.ContainsKey(name) && Bakery.AllScenes.Contains(name))
            Plan([name]);
        return scenes.GetValueOrDefault(name)?.Value;
    }

    public TextTable? ReadTexts(string name) => Texts.GetOrAdd(name, scene => new(() => TextSource.Find(scene) is { } texts ? TextSource.SeparateThaiWords(texts) : null)).Value;

    private void Plan(IEnumerable<string> names) => Add(new ScenePlanner(ScenePlanner.AllDesigns).Plan(names));

    private void Add(IEnumerable<BundlePlan> plans)
    {
        foreach (var plan in plans)
            scenes.TryAdd(plan.Scene, new(() => Open(plan)));
    }

    private SceneData Open(BundlePlan plan) => SceneReader.Read(
        plan.SceneFile, name => scenes[name].Value.Prototype[0], _ => [], BakedContent.Fetched.Contains(plan.Scene) ? new LevelRights(plan.Scene) : null);
}
