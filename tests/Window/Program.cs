using BrindleCove.Content.Baking;
using BrindleCove.Game;
using BrindleCove.Game.Study;
using BrindleCove.Playthrough;
using BrindleCove.Window;
using Pell_Common;
using SkiaSharp;

// Plays the real program with a real mouse.
const int Width = 1280, Height = 720;
const int MostPages = 10, StepsInTheLevel = 10;
const double SamePicture = 6;   // of 255: what one colour value of the whole window differs by, on average
const int OpenedLook = 10;      // the same for what a key has opened

try
{
    PlayTheFirstMinutes();
    OpenTheCabinet();
    return 0;
}
catch (Exception failure) when (failure is TimeoutException or StuckException)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}

// A new player goes from the title into the first level, and begins to look around there.
void PlayTheFirstMinutes()
{
    Bakery.Bake(BakedContent.FirstMinutes);     // a fresh clone would paint the level only now, and one game knows nothing of the other's waiting
    using var screen = new VirtualScreen(Width, Height);
    using var game = new RealGame(screen);
    using var twin = new Twin(BakedContent.FirstScene, screen);
    bool IsInLevel() => twin.Host.Scenes.Find<BaseLevelManager>() is not null;
    for (var page = 0; !IsInLevel(); page++)
    {
        twin.Await(() => IsInLevel() || twin.Host.MainButton() is not null && page < MostPages);
        if (twin.Host.MainButton() is { } button)
            twin.Hand.Click(button.Object);
    }
    Console.WriteLine("The first level opens: yes.");

    var player = new SelfPlayer(new LevelRun(twin.Host, twin.Hand));
    foreach (var step in player.Play().SkipWhile(step => !step.StartsWith("hint", StringComparison.Ordinal)).Take(StepsInTheLevel))
        Console.WriteLine($"  {step}");
    twin.Meet(SKRectI.Create(Width, Height), SamePicture);
    Console.WriteLine("The window shows what these steps have changed: yes.");
}

// What is dragged arrives, is seen, and is saved.
void OpenTheCabinet()
{
    using var screen = new VirtualScreen(Width, Height);
    using var game = new RealGame(screen, "Study");
    using var twin = new Twin("Study", screen);
    var shut = screen.Picture();
    twin.Hand.Drag(twin.Host.Scenes.FindNamed("key")!, twin.Host.Scenes.FindNamed("cabinet")!);
    game.Expect("The key opens the cabinet", () => game.Saved("Settings.json").Contains(LockedCabinet.OpenSetting));
    game.Expect("The window shows the open cabinet", () => screen.Picture().DifferenceTo(shut, twin.Spot) > OpenedLook);
}
