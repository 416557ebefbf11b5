using System.Collections.Concurrent;

namespace BrindleCove.Engine;

/// <summary>The computer's own fonts, for names and messages in scripts that the game doesn't ship.</summary>
internal sealed class SystemFonts : IDisposable
{
    private readonly Lazy<List<Font>> fonts = new(() => [.. Files().AsParallel().AsOrdered().Select(Font.Open).OfType<Font>()]);
    private readonly ConcurrentDictionary<int, Font?> found = new();

    public Font? With(int character) =>
        found.GetOrAdd(character, wanted => fonts.Value.FirstOrDefault(font => font.Has(wanted)));

    private static IEnumerable<string> Files()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "/usr/share/fonts", "/usr/local/share/fonts",
            Path.Combine(home, ".fonts"), Path.Combine(home, ".local/share/fonts"), "/System/Library/Fonts", "/Library/Fonts",
        ];
        var everywhere = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return folders.Where(Directory.Exists).Distinct()
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", everywhere))
            .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc");
    }

    public void Dispose()
    {
        if (fonts.IsValueCreated)
            fonts.Value.ForEach(font => font.Dispose());
    }
}
