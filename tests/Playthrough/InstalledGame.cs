using BrindleCove.Content.Baking;
using BrindleCove.Desktop;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Services;
using Orvel_Kestrin;
using UTF;

namespace BrindleCove.Playthrough;

/// <summary>
/// The whole game as a player has it, but without a window: what it saves and downloads lies in a folder, and the next game goes on
/// from there.
/// </summary>
internal sealed class InstalledGame : IDisposable
{
    private const int Width = 1280, Height = 720;
    private const string Toys = "EarnedCoins/P";

    private readonly FolderDisk disk;

    public InstalledGame(string scene, string folder, string language = "en", bool isAgain = false)
    {
        var saves = Path.Combine(folder, "saves");
        disk = new(saves);
        var options = BakedContent.Open(Bakery.Folder, saves, Bring) with { IsTest = true, Disk = disk, DeviceTime = static () => DateTime.Now };
        LevelRun.Introduce(options, language, isAgain);
        Host = new(options);
        Host.Pictures.DecodesAtOnce = true;
        Host.Resize(Width, Height);
        Bakery.Announce();
        LocalServices.Install(Path.Combine(folder, "services.db"), Bakery.Folder, Path.GetFileName(Path.TrimEndingDirectorySeparator(folder)), Bring);
        OutsideServices.Current.ShareSheet = new DesktopShareSheet(folder);
        OutsideServices.Current.CopyText = text =>
        {
            Clipboard = text;
            return true;
        };
        Hand = new(Host);
        if (scene.StartsWith(Toys, StringComparison.Ordinal))
            BringTheShell(int.Parse(scene.AsSpan(Toys.Length)));
        Host.Scenes.Load(scene);
    }

    public GameHost Host { get; }
    public Hand Hand { get; }

    /// <summary>What the player has copied last.</summary>
    public string Clipboard { get; private set; } = "";

    /// <summary>Ends the game without a chance to save.</summary>
    public void Dispose()
    {
        Host.Dispose();
        disk.Dispose();
    }

    /// <summary>A toy has no memory of its own, and leaves the paying to the shell.</summary>
    private void BringTheShell(int toy)
    {
        Host.Scenes.Lasting.AddRoot("data").Add<DataManager>();
        UtilityData.dailyPuzzleState = toy;
    }

    private static void Bring(string scene)
    {
        if (Bakery.AllScenes.Contains(scene))
            Bakery.Bake([scene], tell: _ => { });
    }
}
