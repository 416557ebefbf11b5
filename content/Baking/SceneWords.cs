using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Orvel_Kestrin;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Baking;

/// <summary>All texts in the data of a scene and in the code of its components: slips of the pen show there, before anybody plays.</summary>
internal sealed partial class SceneWords
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly List<Component> components;
    private readonly Lazy<HashSet<string>> shown, words;       // they take a while, and a page has neither markers nor keys of its own

    /// <param name="design">Composed already.</param>
    public SceneWords(SceneDesign design)
    {
        components = [.. design.Roots.SelectMany(root => root.AllBelow<Component>(includeHidden: true))];
        shown = new(() => [.. WordsOf(design.Roots)]);
        words = new(() => [.. shown.Value, .. WordsOf(components.Select(component => component.GetType()))]);
    }

    /// <summary>
    /// Markers that a level looks for when it is opened again and that nothing ever stores: a step would be forgotten. Whatever the
    /// components hold, or name in their code, may be stored; what only the restore itself names can't.
    /// </summary>
    public IEnumerable<string> LostMarkers =>
        Markers.Where(marker => !words.Value.Contains(marker)).Order();

    /// <summary>
    /// What locks, boards and games store when they are won, and the level's script never asks for: whoever comes back finds them shut
    /// again.
    /// </summary>
    public IEnumerable<string> UnreadMarkers => components.OfType<LevelScript>().Select(script => script.GetType()).ToList() is { Count: > 0 } scripts
        ? components.SelectMany(StoredBy).Where(marker => marker.Length > 0).Except(Markers).Except(WordsOf(scripts, alsoRestoring: true)).Order()
        : [];

    /// <summary>Hints, steps and close-ups that the level's script names by numbers which no record has.</summary>
    public IEnumerable<string> LostNumbers => components.OfType<LevelScript>()
        .SelectMany(script => ScriptNumbers.Missing(script, components.OfType<BaseLevelManager>().First())).Distinct();

    /// <summary>
    /// Close-ups that close for good with their last piece, although a letter opens in them, or a touch tells the clue of a lock: who took the
    /// piece first never reads it.
    /// </summary>
    public IEnumerable<string> LostLetters =>
        from hub in components.OfType<BaseLevelManager>()
        let views = hub.ZoomShotManager!.ZoomShots
        let pieces = hub.InventoryObjectManager!.InventoryObject.SelectMany(thing => thing.Collectables).CountBy(piece => piece.ZoomShotIndex).ToDictionary()
        from view in views
        where view.NumberOfCollectableObjects > 0 && view.NumberOfCollectableObjects == pieces.GetValueOrDefault(view.UniqueID)
            && (views.Exists(letter => IsLetter(letter) && letter.TriggerButton?.Object.IsInside(view.ZoomShotObject!) == true) || TellsClue(view))
        select view.Name;

    /// <summary>What scripts look for in a save. Some begin like the keys of texts.</summary>
    private IEnumerable<string> Markers => components.OfType<LevelScript>().SelectMany(script => script.ListMarkers());

    private static bool TellsClue(ZoomShots view) => view.ZoomShotObject!.AllBelow<PushButton>(includeHidden: true)
        .Any(button => button.Clicked.AuthoredCalls.Exists(call => call.Target is KnownClue));

    /// <summary>Written words, and no lock with its buttons for help.</summary>
    private static bool IsLetter(ZoomShots view) => view.ZoomShotObject!.GetBelow<LocalizeText>(includeHidden: true) is not null
        && view.ZoomShotObject.GetBelow<SolvingManager>(includeHidden: true) is null;

    private static IEnumerable<string> StoredBy(Component component) => component switch
    {
        Board board => [board.Marker],
        SmallGame game => [game.Marker],
        BaseNumberSolving wheels => [wheels.SaveCompleteString],
        HiddenGameManager search => [search.HiddenGameCompletedSaveString, .. search.HiddenGameObjects.Select(thing => thing.Marker)],
        _ => [],
    };

    /// <summary>
    /// Keys of texts that nobody has written: the scene's own, which begin with a prefix, and those that many levels have. One that code
    /// puts together is known by its beginning only.
    /// </summary>
    public IEnumerable<string> MissingTexts(string prefix, HashSet<string> written) => words.Value.Except(Markers).Except(written)
        .Where(word => word.StartsWith(prefix, StringComparison.Ordinal) || (shown.Value.Contains(word) && word.StartsWith("Pell_Common_", StringComparison.Ordinal)))
        .Where(word => !word.EndsWith('_') || !written.Any(key => key.StartsWith(word, StringComparison.Ordinal)))
        .Order();

    /// <summary>Keys of a table that nothing names, not even by their beginning.</summary>
    public IEnumerable<string> UnusedTexts(string prefix, TextTable texts) => texts.Texts.Keys
        .Where(key => key.StartsWith(prefix, StringComparison.Ordinal) && !words.Value.Contains(key))
        .Where(key => !words.Value.Any(word => word.EndsWith('_') && word.Length > prefix.Length && key.StartsWith(word, StringComparison.Ordinal)));

    /// <summary>All texts in the data, also what templates bring along.</summary>
    private static IEnumerable<string> WordsOf(IReadOnlyList<SceneObject> roots)
    {
        using var file = JsonDocument.Parse(SceneWriter.Write(roots, _ => new SceneObject()));
        return WordsOf(file.RootElement).ToList();
    }

    private static IEnumerable<string> WordsOf(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.String => [json.GetString()!],
        JsonValueKind.Array => json.EnumerateArray().Skip(IsCall(json) ? 2 : 0).SelectMany(WordsOf),
        JsonValueKind.Object => json.EnumerateObject().SelectMany(member => WordsOf(member.Value)),
        _ => [],
    };

    /// <summary>What an event calls: a component by its number, and the name of an operation, which may be a marker's, too.</summary>
    private static bool IsCall(JsonElement json) =>
        json.GetArrayLength() > 1 && json[0].ValueKind == JsonValueKind.String && Component().IsMatch(json[0].GetString()!);

    [GeneratedRegex(@"^\d+(/.*)?:\d+$")]
    private static partial Regex Component();

    /// <summary>All texts in the code of some classes.</summary>
    /// <param name="alsoRestoring">Also those that stand only where it restores.</param>
    private static IEnumerable<string> WordsOf(IEnumerable<Type> types, bool alsoRestoring = false)
    {
        var seen = new HashSet<Type>();
        var next = new Stack<Type?>(types);
        while (next.TryPop(out var type))
        {
            if (type is null or { ContainsGenericParameters: true } || type.Assembly == typeof(Component).Assembly || type.Assembly == typeof(object).Assembly || !seen.Add(type))
                continue;
            next.Push(type.BaseType);
            foreach (var nested in type.GetNestedTypes(Declared))
                next.Push(nested);
        }
        var methods = seen.SelectMany(type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))).ToList();
        var restoring = methods.Where(method => method.GetParameters().Any(parameter => parameter.ParameterType == typeof(RestoreRows))).Select(method => method.Name).ToHashSet();
        return methods.Where(method => alsoRestoring || !restoring.Contains(Outermost(method))).SelectMany(method => MethodCode.Of(method).Named.OfType<string>());
    }

    /// <summary>What the compiler makes of a lambda has the name of the method around it in brackets.</summary>
    private static string Outermost(MethodBase method) => method.Name.Split('<', '>') is ["", var outer, ..] ? outer : method.Name;
}
