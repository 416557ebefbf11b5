using System.Diagnostics;
using BrindleCove.Content.Baking;
using BrindleCove.Game;
using BrindleCove.Playthrough;
using BrindleCove.Services;
using SkiaSharp;

namespace BrindleCove.Window;

/// <summary>
/// The same game without a window. Its hand plays the game on the screen, too: the real mouse repeats each deed, and presses as soon
/// as both games show the same under it. So no place and no time of a page is written down anywhere.
/// </summary>
internal sealed class Twin : IMouse, IDisposable
{
    /// <summary>
    /// Of 255: what one colour value differs by, on average, between two moments of the same page. Only the window shows the pointer, and a
    /// white hand on something dark differs a lot.
    /// </summary>
    private const double SameLook = 26;

    /// <summary>Seconds after which nothing that appears moves any more.</summary>
    private const double Rest = 0.3;

    private const double Patience = 60, FrameSeconds = 1 / 60.0;

    /// <summary>Since the mouse was pressed last, in the window; and when that was in this game.</summary>
    private readonly Stopwatch sincePress = Stopwatch.StartNew();
    private double pressed;

    private readonly VirtualScreen screen;
    private readonly SKBitmap picture;
    private readonly SKCanvas canvas;

    public Twin(string scene, VirtualScreen screen)
    {
        this.screen = screen;
        picture = new(new SKImageInfo(screen.Width, screen.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        canvas = new(picture);
        Host = new(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        Host.Pictures.DecodesAtOnce = true;
        Host.Resize(screen.Width, screen.Height);
        LocalServices.Install("", Bakery.Folder, "proof");
        Host.Scenes.Load(scene);
        Hand = new Hand(Host) { Follower = this }.Frame();
    }

    public GameHost Host { get; }

    public Hand Hand { get; }

    /// <summary>What surrounds the mouse.</summary>
    public SKRectI Spot { get; private set; }

    /// <summary>Lets the game without a window run until something has happened.</summary>
    public void Await(Func<bool> condition)
    {
        for (var end = Host.Clock.RealSeconds + Patience; !condition(); Hand.Frame())
        {
            if (Host.Clock.RealSeconds > end)
                throw new TimeoutException("The game without a window doesn't go on.");
        }
    }

    /// <summary>
    /// Lets both games run until they show the same in an area, and go on to do so. This one has run ahead and waits for the window first:
    /// a button looks the same while it rests.
    /// </summary>
    public void Meet(SKRectI area, double sameLook = SameLook)
    {
        var ahead = Math.Max(0, Host.Clock.RealSeconds - pressed - sincePress.Elapsed.TotalSeconds);
        var clock = Stopwatch.StartNew();
        for (double passed = 0, met = 0; passed - met < Rest;)
        {
            for (; passed < clock.Elapsed.TotalSeconds - ahead; passed += FrameSeconds)
                Host.Step(FrameSeconds);
            if (Difference(area) > sameLook)
                met = passed;
            if (passed > Patience)
                throw new TimeoutException($"Around {area.MidX}, {area.MidY} the window shows {Keep("shown", screen.Picture())} instead of {Keep("expected", picture)}.");
        }
    }

    void IMouse.MoveTo(float x, float y)
    {
        Spot = SKRectI.Intersect(SKRectI.Create((int)x - 60, (int)y - 30, 120, 60), SKRectI.Create(screen.Width, screen.Height));
        screen.MoveTo(x, y);
    }

    void IMouse.Press()
    {
        Meet(Spot);
        screen.Press();
        sincePress.Restart();
        pressed = Host.Clock.RealSeconds;
    }

    void IMouse.Release() => screen.Release();

    public void Dispose()
    {
        Host.Dispose();
        canvas.Dispose();
        picture.Dispose();
    }

    private static string Keep(string name, SKBitmap picture)
    {
        var file = Path.Combine(Path.GetTempPath(), $"window-{name}.png");
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
        return file;
    }

    private double Difference(SKRectI area)
    {
        Host.Draw(canvas);
        using var real = screen.Picture();
        return real.DifferenceTo(picture, area);
    }
}
