using System.Net.Sockets;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Services;

namespace BrindleCove.Playthrough;

/// <summary>A game without a window that does what it is told line by line, and stands still in between.</summary>
internal static class WaitingGame
{
    private const int Width = 1280, Height = 720;

    /// <summary>Nobody comes back after that; whoever does goes on from the saves.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(30);

    public static void Run(string scene, string folder)
    {
        var saves = Path.Combine(folder, "saves");
        using var disk = new FolderDisk(saves);
        using var game = new GameHost(BakedContent.Open(Bakery.Folder, saves, Bring) with
        {
            IsTest = true, Disk = disk, DeviceTime = static () => DateTime.Now,
        });
        game.Pictures.DecodesAtOnce = true;
        game.Resize(Width, Height);
        Bakery.Announce();
        LocalServices.Install(Path.Combine(folder, "services.db"), Bakery.Folder, "by-hand", Bring);
        game.Scenes.Load(scene);
        Listen(new Deeds(game), folder);
        game.Close();
    }

    private static void Bring(string scene)
    {
        if (Bakery.AllScenes.Contains(scene))
            Bakery.Bake([scene], isBeside: true);
    }

    private static void Listen(Deeds deeds, string folder)
    {
        var place = ByHand.Place(folder);
        File.Delete(place.ToString());      // a killed game leaves it
        using var door = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        door.Bind(place);
        door.Listen();
        while (!deeds.AreOver && door.Poll(Patience, SelectMode.SelectRead))
        {
            using var stream = new NetworkStream(door.Accept(), ownsSocket: true);
            try
            {
                Answer(deeds, stream);
            }
            catch (IOException)
            {
                // The caller has gone; another may come.
            }
        }
    }

    private static void Answer(Deeds deeds, NetworkStream stream)
    {
        using var lines = new StreamReader(stream);
        using var answers = new StreamWriter(stream) { AutoFlush = true };
        deeds.PictureFolder = lines.ReadLine() ?? "";
        while (!deeds.AreOver && lines.ReadLine() is { } line)
            answers.WriteLine(deeds.Do(line));
    }
}
