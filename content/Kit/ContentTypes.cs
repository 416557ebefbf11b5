using System.Reflection;

namespace BrindleCove.Content.Kit;

/// <summary>The kit, the pages, the toys and the levels are projects of their own.</summary>
public static class ContentTypes
{
    /// <summary>A project that isn't part of this program, but shall be baked by it. It is named before anything else is asked for.</summary>
    public static string? Guest { get; set; }

    public static IReadOnlyList<Assembly> Programs => field ??=
    [
        .. new[] { AppContext.BaseDirectory, Path.GetDirectoryName(Guest) }.OfType<string>()
            .SelectMany(folder => Directory.EnumerateFiles(folder, "BrindleCove.*.dll")).DistinctBy(Path.GetFileName).Order(StringComparer.Ordinal)
            .Where(file => Path.GetFileName(file).Split('.')[1] is "Kit" or "Pages" or "Toys" or "Content" or ['P', 'e', 'l', 'l', ..])
            .Select(Assembly.LoadFrom),
    ];

    /// <summary>The types of all of them.</summary>
    public static IReadOnlyList<Type> All => field ??= [.. Programs.SelectMany(program => program.GetTypes())];
}
