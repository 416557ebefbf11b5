using System.Diagnostics;
using System.Net.Sockets;
using BrindleCove.Content.Baking;
using BrindleCove.Game;

namespace BrindleCove.Playthrough;

/// <summary>
/// Hands the lines of the standard input to a game that waits in the background, so that somebody can play a little, look at a
/// picture, and go on with the next call.
/// </summary>
internal static class ByHand
{
    private const int MostStartSeconds = 120;

    /// <param name="folder">What belongs to this game: its saves, and the socket at which it listens.</param>
    /// <param name="wishes">The command line, which the game gets, too.</param>
    /// <returns>The exit code: 1 when some line made no sense.</returns>
    public static int Play(string scene, string folder, string[] wishes)
    {
        using var line = Reach(folder) ?? Start(scene, folder, wishes);
        using var stream = new NetworkStream(line);
        using var answers = new StreamReader(stream);
        using var deeds = new StreamWriter(stream) { AutoFlush = true };
        deeds.WriteLine(Environment.CurrentDirectory);
        var isUnderstood = true;
        while (Console.ReadLine() is { } deed)
        {
            if (Ask(deed) is not { Length: > 0 } fault)
                continue;
            Console.WriteLine(fault);
            isUnderstood = false;
        }
        return isUnderstood ? 0 : 1;

        string? Ask(string deed)
        {
            try
            {
                deeds.WriteLine(deed);
                return answers.ReadLine();
            }
            catch (IOException)
            {
                return "The game has ended. The next call goes on from its saves.";
            }
        }
    }

    public static UnixDomainSocketEndPoint Place(string folder) => new(Path.Combine(folder, "game"));

    private static Socket? Reach(string folder)
    {
        var line = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        try
        {
            line.Connect(Place(folder));
            return line;
        }
        catch (SocketException)
        {
            line.Dispose();
            return null;
        }
    }

    private static ProcessStartInfo Waiting(string[] wishes)
    {
        var game = SameProgram.With([.. wishes, "--waits"]);
        game.RedirectStandardInput = game.RedirectStandardOutput = game.RedirectStandardError = true;
        return game;
    }

    private static Socket Start(string scene, string folder, string[] wishes)
    {
        Directory.CreateDirectory(folder);
        Bakery.Bake(scene == BakedContent.FirstScene ? BakedContent.FirstMinutes : [scene]);
        // It must not hold on to the streams of this call, which would then never end for whoever reads them.
        using var game = Process.Start(Waiting(wishes))!;
        for (var clock = Stopwatch.StartNew(); !game.HasExited && clock.Elapsed.TotalSeconds < MostStartSeconds; Thread.Sleep(50))
        {
            if (Reach(folder) is { } line)
                return line;
        }
        throw new BakeException(game.HasExited ? $"The game ended at once: {game.StandardError.ReadToEnd()}" : "The game doesn't start.");
    }
}
