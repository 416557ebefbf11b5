using System.Reflection;

namespace BrindleCove.Content.Kit;

/// <summary>The kit, the levels and the pages are projects of their own.</summary>
public static class ContentTypes
{
    public static IReadOnlyList<Assembly> Programs { get; } =
    [
        .. Directory.EnumerateFiles(AppContext.BaseDirectory, "BrindleCove.*.dll").Order(StringComparer.Ordinal)
            .Where(file => Path.GetFileName(file) is "BrindleCove.Kit.dll" or "BrindleCove.Content.dll" || Path.GetFileName(file).StartsWith("BrindleCove.Pell1.", StringComparison.Ordinal))
            .Select(Assembly.LoadFrom),
    ];

    /// <summary>The types of all of them.</summary>
    public static IReadOnlyList<Type> All => field ??= [.. Programs.SelectMany(program => program.GetTypes())];
}
