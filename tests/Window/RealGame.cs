using System.Diagnostics;

namespace BrindleCove.Window;

/// <summary>The program as a player starts it, with a player's folder of its own.</summary>
internal sealed class RealGame : IDisposable
{
    private const int ColoursOfAPainting = 5000;

    /// <summary>The very first start paints what it shows.</summary>
    private const double FirstStartMinutes = 10;

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("players");
    private readonly Process process;

    /// <param name="scene">The scene to open; none for the title.</param>
    public RealGame(VirtualScreen screen, params string[] scene)
    {
        process = Process.Start(new ProcessStartInfo("dotnet", ["run", "--project", "play", "--", .. scene, "--player", "proof"])
        {
            Environment = { ["DISPLAY"] = screen.Name, ["XDG_DATA_HOME"] = data.FullName },
        })!;
        try
        {
            Expect("The window shows a picture", () => screen.Picture().CountColours() > ColoursOfAPainting, FirstStartMinutes);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>What the program has saved under a name; empty without it.</summary>
    public string Saved(string name) =>
        Path.Combine(data.FullName, "BrindleCove", "proof", name) is var file && File.Exists(file) ? File.ReadAllText(file) : "";

    public void Expect(string what, Func<bool> isTrue, double minutes = 0.5)
    {
        for (var clock = Stopwatch.StartNew(); !isTrue(); Thread.Sleep(100))
        {
            if (process.HasExited || clock.Elapsed.TotalMinutes > minutes)
                throw new TimeoutException($"{what}: no.");
        }
        Console.WriteLine($"{what}: yes.");
    }

    public void Dispose()
    {
        process.Kill(entireProcessTree: true);
        process.WaitForExit();
        process.Dispose();
        data.Delete(recursive: true);
    }
}
