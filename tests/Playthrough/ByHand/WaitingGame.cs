using System.Net.Sockets;
using BrindleCove.Content.Baking;

namespace BrindleCove.Playthrough;

/// <summary>A game without a window that does what it is told line by line, and stands still in between.</summary>
internal static class WaitingGame
{
    /// <summary>Nobody comes back after that; whoever does goes on from the saves.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(30);

    public static void Run(Wishes wishes, string folder)
    {
        using var game = new InstalledGame(Bakery.NameOf(wishes.Level), folder, wishes.Language, wishes.IsAgain);
        Listen(new Deeds(game), folder);
        game.Host.Close();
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
