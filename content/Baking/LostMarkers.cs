using System.Reflection;
using System.Text.Json;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Baking;

/// <summary>
/// Finds markers that a level looks for when it is opened again and that nothing ever stores: a slip of the pen, after which a step is
/// forgotten. Whatever the scene's components hold, or name in their code, may be stored; what only the restore itself names can't.
/// </summary>
internal static class LostMarkers
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static IReadOnlyList<string> Of(SceneDesign design)
    {
        var components = design.Roots.SelectMany(root => root.AllBelow<Component>(includeHidden: true)).ToList();
        var markers = components.OfType<LevelScript>().SelectMany(script => script.ListMarkers()).ToHashSet();
        if (markers.Count == 0)
            return [];
        markers.ExceptWith(WordsOf(design.Roots));
        markers.ExceptWith(WordsOf(components.Select(component => component.GetType())));
        return [.. markers.Order()];
    }

    /// <summary>All texts in the data, also what templates bring along.</summary>
    private static IEnumerable<string> WordsOf(IReadOnlyList<SceneObject> roots)
    {
        using var file = JsonDocument.Parse(SceneWriter.Write(roots, _ => new SceneObject()));
        return WordsOf(file.RootElement).ToList();
    }

    private static IEnumerable<string> WordsOf(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.String => [json.GetString()!],
        JsonValueKind.Array => json.EnumerateArray().SelectMany(WordsOf),
        JsonValueKind.Object => json.EnumerateObject().SelectMany(member => WordsOf(member.Value)),
        _ => [],
    };

    /// <summary>All texts in the code of some classes, except where it restores.</summary>
    private static IEnumerable<string> WordsOf(IEnumerable<Type> types)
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
        return seen.SelectMany(type => type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
            .Where(method => !method.Name.Contains("Restore", StringComparison.Ordinal))
            .SelectMany(method => MethodCode.Of(method).Named.OfType<string>());
    }
}
