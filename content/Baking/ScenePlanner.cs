using System.Collections.Concurrent;
using System.Diagnostics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game;
using Orvel_Kestrin;

namespace BrindleCove.Content.Baking;

/// <summary>Composes scenes and finds out what their bundles need. Faults of all scenes are named at once.</summary>
/// <param name="designs">All scenes and templates that may be asked for or lead to each other.</param>
/// <param name="scale">Pixels of a baked picture for each unit of the canvas.</param>
public sealed class ScenePlanner(IReadOnlyList<SceneDesign> designs, float scale = 1)
{
    /// <summary>What no level has to say itself: names of people, words of buttons.</summary>
    private static readonly Lazy<HashSet<string>> CommonTexts =
        new(() => [.. new[] { LocalizationManager.LevelWords, LocalizationManager.ShellWords }.SelectMany(scene => TextSource.Find(scene)!.Texts.Keys)]);

    private readonly ConcurrentDictionary<string, Lazy<SceneDesign?>> composed = [];
    private readonly ConcurrentBag<string> unusedTexts = [];

    static ScenePlanner() => BakedContent.AllowClasses();

    /// <summary>
    /// Every scene of this project: each class that derives from <see cref="SceneDesign"/>. The designs are new ones each time, since
    /// they hold what they compose, and several planners may be at work.
    /// </summary>
    public static IReadOnlyList<SceneDesign> AllDesigns =>
    [
        .. ContentTypes.All
            .Where(type => type.IsSubclassOf(typeof(SceneDesign)) && !type.IsAbstract)
            .Select(type => (SceneDesign)Activator.CreateInstance(type)!)
            .OrderBy(design => design.Name, StringComparer.Ordinal),
    ];

    /// <summary>Texts of the levels planned so far that nothing names.</summary>
    public IReadOnlyCollection<string> UnusedTexts => unusedTexts;

    /// <summary>Plans the bundles of scenes, with those whose templates and pictures they borrow, and with their companions.</summary>
    /// <param name="isHurried">Leaves out the companions of companions.</param>
    /// <exception cref="BakeException">Some scene has a fault; the message has a line for each.</exception>
    public IReadOnlyList<BundlePlan> Plan(IEnumerable<string> scenes, bool isHurried = false)
    {
        var faults = new ConcurrentBag<string>();
        var plans = new ConcurrentDictionary<string, BundlePlan>();
        var known = new HashSet<string>();
        for (var (next, generation) = (New(scenes), 0); next.Count > 0 && (generation < 2 || !isHurried); generation++)
        {
            for (; next.Count > 0; next = New(plans.Values.SelectMany(plan => plan.Lenders)))
                Parallel.ForEach(next, scene => Try(scene, faults, () => plans[scene] = Plan(scene)));
            next = New(plans.Keys.SelectMany(scene => Composed(scene)!.Companions));
        }
        return faults.IsEmpty
            ? [.. plans.Values.OrderBy(plan => plan.Scene, StringComparer.Ordinal)]
            : throw new BakeException(string.Join('\n', faults.Distinct().Order()));

        List<string> New(IEnumerable<string> names) => [.. names.Where(known.Add)];
    }

    private BundlePlan Plan(string scene)
    {
        var design = Composed(scene) ?? throw new InvalidDataException("there is no such scene.");
        var lenders = design.HasCommonThings ? new HashSet<string> { BundleFolder.Common } : [];
        var texts = TextSource.Find(scene);
        CheckWords(design, texts);
        var file = SceneWriter.Write(design.Roots, Template, asset => FindFault(asset, design, lenders));
        var products = design.Paintings.Distinct().Select(painting => Product.Of(painting, scale))
            .Concat(design.Sounds.Distinct().Select(Product.Of))
            .Concat(texts is null ? [] : [Product.Of(texts)])
            .GroupBy(product => product.Name)
            .SelectMany(same => same.Count() == 1 ? same : same.DistinctBy(product => product.Key))     // keys take a while
            .ToList();
        if (products.CountBy(product => product.Name).FirstOrDefault(name => name.Value > 1).Key is { } twice)
            throw new InvalidDataException($"two different things are called {twice}. Rename one.");

        lenders.Remove(scene);
        return new(scene, file, products, lenders) { Details = [.. design.Details.Select(detail => Product.Of(detail, scale))] };

        SceneObject Template(string name)
        {
            lenders.Add(name);
            return Composed(name)?.Roots[0] ?? throw new InvalidDataException($"there is no template '{name}'.");
        }
    }

    private void CheckWords(SceneDesign design, TextTable? texts)
    {
        var words = new SceneWords(design);
        if (words.LostMarkers.FirstOrDefault() is { } lost)
            throw new InvalidDataException($"the level's script restores the marker '{lost}', which nothing stores. Let a step or an event store it.");
        if (words.UnreadMarkers.ToList() is { Count: > 0 } unread)
            throw new InvalidDataException($"the level's script never asks for {string.Join(", ", unread.Select(marker => $"'{marker}'"))}, which a lock, board or game stores. Mend the marker, or give it a row in Restore.");
        if (words.LostNumbers.ToList() is { Count: > 0 } numbers)
            throw new InvalidDataException($"the level's script names {string.Join(", ", numbers)}, which the scene lacks. Mend the number, or leave the call out.");
        if (words.LostLetters.FirstOrDefault() is { } closed)
            throw new InvalidDataException($"the close-up '{closed}' closes for good with its last piece, and the letter in it can't be read any more. Let it stay: .Stays().");
        if (design is not LevelScene level || texts is null)
            return;
        if (words.MissingTexts(level.KeysBeginWith, [.. texts.Texts.Keys, .. CommonTexts.Value]).ToList() is { Count: > 0 } missing)
            throw new InvalidDataException($"Texts.csv has no {string.Join(", ", missing)}. Add what is missing, or mend the key.");
        foreach (var key in words.UnusedTexts(level.KeysBeginWith, texts))
            unusedTexts.Add(key);
    }

    private SceneDesign? Composed(string name) =>
        composed.GetOrAdd(name, name => new(() => designs.FirstOrDefault(design => design.Name == name)?.Compose())).Value;

    private string? FindFault(object asset, SceneDesign design, HashSet<string> lenders) => asset switch
    {
        Picture picture when !IsPainted(picture, lenders) => $"shows '{picture}', which has no painting. Take one into the scene with Use.",
        SoundClip clip when design.Sounds.All(sound => sound.Name != clip.Name) => $"plays '{clip.Name}', which isn't in the bundle. Take it into the scene with Use.",
        _ => null,
    };

    private bool IsPainted(Picture picture, HashSet<string> lenders)
    {
        var slash = picture.Name.LastIndexOf('/');
        if (slash < 0 || Composed(picture.Name[..slash]) is not { } owner)
            return false;
        lenders.Add(owner.Name);
        return owner.Paintings.Any(painting => painting.Name == picture.Name[(slash + 1)..]);
    }

    private static void Try(string scene, ConcurrentBag<string> faults, Action plan)
    {
        try
        {
            plan();
        }
        catch (BrokenSceneException error)
        {
            foreach (var fault in error.Faults)
                faults.Add($"{scene}: {fault}");
        }
        catch (BakeException error)
        {
            faults.Add(error.Message);
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException or InvalidDataException)
        {
            faults.Add($"{scene}: {error.Message}{PlaceOf(error)}");
        }
    }

    /// <summary>The line of the scene's own code that led to an error.</summary>
    private static string PlaceOf(Exception error)
    {
        var place = new StackTrace(error, fNeedFileInfo: true).GetFrames().FirstOrDefault(frame => IsInScene(frame.GetFileName()));
        return place == null ? "" : $" ({Path.GetFileName(place.GetFileName())}, line {place.GetFileLineNumber()})";
    }

    private static bool IsInScene(string? file) =>
        file != null && Path.GetRelativePath(Packages.ContentFolder, file).Split(Path.DirectorySeparatorChar)[0] is not ("Kit" or "Baking" or "..");
}
