using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Game;

/// <summary>What each way to run the game begins with: its classes, and a folder of baked content.</summary>
public static class BakedContent
{
    public const string FontFolder = "fonts";

    /// <summary>The scene that a game begins with.</summary>
    public const string FirstScene = "KestrinAnimation";

    /// <summary>What a new player sees in the first minutes: the title with the menu behind it, and the first level.</summary>
    public static IReadOnlyList<string> FirstMinutes { get; } = [FirstScene, "Pell1/Level01"];

    /// <summary>Options to which a caller adds its disk and whatever else it does in its own way.</summary>
    /// <param name="saves">The player's folder, which also holds the levels that were downloaded.</param>
    /// <param name="prepare">Is called with the name of each scene before it is read, on any thread, to bring its bundle.</param>
    /// <exception cref="FileNotFoundException">Nothing was baked there.</exception>
    public static HostOptions Open(string folder, string? saves = null, Action<string>? prepare = null)
    {
        AllowClasses();
        var bundles = new BundleFolder(
            folder, prepare, saves is null ? null : scene => Path.Combine(saves, AddressableBundleName.PathOf(scene)), scene => new LevelRights(scene));
        return new() { Scenes = bundles, Pictures = bundles, Fonts = FontBook.Load(Path.Combine(folder, FontFolder)) };
    }

    /// <summary>The full name of a scene: <c>Pell1/3</c> is short for <c>Pell1/Level03</c>.</summary>
    public static string SceneNamed(string name)
    {
        var slash = name.LastIndexOf('/');
        return slash > 0 && int.TryParse(name.AsSpan(slash + 1), out var level) ? $"{name[..slash]}/Level{level:00}" : name;
    }

    /// <summary>Lets scenes hold the components of the game.</summary>
    public static void AllowClasses() => ComponentTypes.Allow(typeof(BakedContent).Assembly);
}
