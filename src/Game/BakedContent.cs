using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Game;

/// <summary>What each way to run the game begins with: its classes, and a folder of baked content.</summary>
public static class BakedContent
{
    public const string FontFolder = "fonts";

    /// <summary>The scene that a game begins with.</summary>
    public const string FirstScene = "KestrinAnimation";

    /// <summary>What a new player sees in the first minutes: the title with the menu behind it, and the first level.</summary>
    public static IReadOnlyList<string> FirstMinutes { get; } = [FirstScene, "Pell1/Level01"];

    /// <summary>What players fetch when they want it: the levels after the first, and the toys. All else comes with the game.</summary>
    public static IReadOnlySet<string> Fetched { get; } = new HashSet<string>(
    [
        .. ChapterTable.All.SelectMany(chapter => Enumerable.Range(chapter.First, chapter.Released)).Except(UtilityData.offlineLevels)
            .Select(UtilityClass.GetPellAddressableKeyForLevel),
        .. EarnCoinGame.All.Select(game => UtilityClass.GetTheAddressableKeyForMiniGame(game.State)),
    ]);

    /// <summary>Options to which a caller adds its disk and whatever else it does in its own way.</summary>
    /// <param name="saves">The player's folder, which also holds the levels that were downloaded.</param>
    /// <param name="prepare">Is called with the name of each scene before it is read, on any thread, to bring its bundle.</param>
    /// <exception cref="IncompleteGameException">Nothing was baked there.</exception>
    public static HostOptions Open(string folder, string? saves = null, Action<string>? prepare = null)
    {
        AllowClasses();
        var bundles = new BundleFolder(
            folder, prepare, saves is null ? null : scene => Path.Combine(saves, AddressableBundleName.PathOf(scene)), scene => new LevelRights(scene));
        return new() { Scenes = bundles, Pictures = bundles, Fonts = LoadFonts(Path.Combine(folder, FontFolder)) };
    }

    /// <summary>Looks whether everything is there that comes with a published game. Else half an update would begin with holes, and end later.</summary>
    /// <exception cref="IncompleteGameException">Something is missing, or cut off.</exception>
    public static void CheckWhole(string folder)
    {
        var list = Path.Combine(folder, Catalog.FileName);
        try
        {
            var catalog = Catalog.Parse(File.ReadAllBytes(list));
            if (FirstMinutes.Append(BundleFolder.Common).FirstOrDefault(scene => catalog.Find(scene) is null) is { } unknown)
                throw new IncompleteGameException($"{list} doesn't name {unknown}.");
            foreach (var entry in catalog.Bundles.Where(entry => entry.Size > 0 && !Fetched.Contains(entry.Name)))
            {
                var file = new FileInfo(Path.Combine(folder, Catalog.FileOf(entry.Name)));
                if (!file.Exists || file.Length != entry.Size)
                    throw new IncompleteGameException($"{file.FullName} has {(file.Exists ? file.Length : 0)} bytes instead of {entry.Size}.");
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new IncompleteGameException($"{list} can't be read.", error);
        }
    }

    /// <summary>The full name of a scene: <c>Pell1/3</c> is short for <c>Pell1/Level03</c>.</summary>
    public static string SceneNamed(string name)
    {
        var slash = name.LastIndexOf('/');
        return slash > 0 && int.TryParse(name.AsSpan(slash + 1), out var level) ? $"{name[..slash]}/Level{level:00}" : name;
    }

    private static FontBook LoadFonts(string folder)
    {
        try
        {
            return FontBook.Load(folder);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            throw new IncompleteGameException($"There is something wrong with the fonts in {folder}.", error);
        }
    }

    /// <summary>Lets scenes hold the components of the game.</summary>
    public static void AllowClasses() => ComponentTypes.Allow(typeof(BakedContent).Assembly);
}
