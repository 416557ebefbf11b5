using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Baking;

/// <summary>Bakes the scenes of this project into its "baked" folder, and shows on the console how far it is.</summary>
public static class Bakery
{
    public static string Folder { get; } = Path.GetFullPath(Path.Combine(Packages.ContentFolder, "..", "baked"));

    public static string FontFolder { get; } = Path.Combine(Folder, "fonts");

    public static IReadOnlyList<string> AllScenes { get; } = [.. ScenePlanner.AllDesigns.Select(design => design.Name)];

    /// <summary>Bakes what is missing or has changed of some scenes.</summary>
    /// <param name="workers">How many cores to use; the game needs some for itself while it runs.</param>
    /// <exception cref="BakeException">A scene has faults, or something can't be made.</exception>
    public static void Bake(IReadOnlyCollection<string> scenes, int? workers = null)
    {
        Materials.Restore();
        var plans = new ScenePlanner(ScenePlanner.AllDesigns).Plan(scenes);
        var baker = new Baker(Folder)
        {
            Workers = workers ?? Environment.ProcessorCount,
            Progress = count => new Progress("Baking", count, Console.Out, !Console.IsOutputRedirected),
        };
        baker.Bake(plans);
        GameFonts.Make(FontFolder, AllScenes.Select(TextSource.Find).SelectMany(table => table?.Texts.Values ?? []).SelectMany(texts => texts));
        if (scenes.Count == AllScenes.Count)
            baker.Tidy(AllScenes);
    }

    /// <summary>The full name of a scene: <c>Pell1/3</c> is short for <c>Pell1/Level03</c>.</summary>
    /// <exception cref="BakeException">There is no such scene.</exception>
    public static string NameOf(string scene)
    {
        var slash = scene.LastIndexOf('/');
        var full = int.TryParse(scene.AsSpan(slash + 1), out var level) ? $"{scene[..(slash + 1)]}Level{level:00}" : scene;
        return AllScenes.FirstOrDefault(name => name.Equals(full, StringComparison.OrdinalIgnoreCase))
            ?? throw new BakeException($"There is no scene \"{scene}\". There are: {string.Join(", ", AllScenes)}.");
    }
}
