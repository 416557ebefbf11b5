using System.Diagnostics;
using BrindleCove.Game.Study;
using BrindleCove.Window;

// Plays the study in the real program: a real mouse takes the key from the rug and drags it to the cabinet.
const int ColoursOfAPainting = 5000;
const int OpenedLook = 10;      // of 255: what one colour value of the cabinet changes by, on average

var data = Directory.CreateTempSubdirectory("players");
using var screen = new VirtualScreen(1280, 720);
using var game = Process.Start(new ProcessStartInfo("dotnet", ["run", "--project", "play", "--", "Study", "--player", "proof"])
{
    Environment = { ["DISPLAY"] = screen.Name, ["XDG_DATA_HOME"] = data.FullName },
})!;
try
{
    Expect("The window shows the study", minutes: 5, () => screen.Picture().CountColours() > ColoursOfAPainting);

    var map = new SceneMap("Study", screen.Width, screen.Height);
    var shut = screen.Picture();
    screen.Drag(map.Middle("key"), map.Middle("cabinet"));

    var save = Path.Combine(data.FullName, "BrindleCove", "proof", "Settings.json");
    Expect("The key opens the cabinet", minutes: 0.5, () =>
        File.Exists(save) && File.ReadAllText(save).Contains(LockedCabinet.OpenSetting));
    Expect("The window shows the open cabinet", minutes: 0.5, () =>
        screen.Picture().DifferenceTo(shut, map.Area("cabinet")) > OpenedLook);
    return 0;
}
catch (TimeoutException failure)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}
finally
{
    game.Kill(entireProcessTree: true);
    game.WaitForExit();
    data.Delete(recursive: true);
}

void Expect(string what, double minutes, Func<bool> isTrue)
{
    for (var clock = Stopwatch.StartNew(); !isTrue(); Thread.Sleep(100))
    {
        if (game.HasExited || clock.Elapsed.TotalMinutes > minutes)
            throw new TimeoutException($"{what}: no.");
    }
    Console.WriteLine($"{what}: yes.");
}
