using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Engine;

public sealed class BackdropTests : IDisposable
{
    private static readonly Picture red = new("red", 1920, 1080);

    private readonly SlowPictures source = new();
    private readonly GameHost host;

    public BackdropTests() => host = new GameHost(new HostOptions { IsTest = true, Pictures = source });

    public void Dispose()
    {
        host.Dispose();
        source.Dispose();
    }

    /// <summary>A page that opens with a backdrop is there before the pictures below it.</summary>
    [Fact]
    public async Task ABackdropTakesInWhatComesLate()
    {
        var canvas = Open();
        Filling(canvas, "picture").Add<Image>().Picture = red;
        Filling(canvas, "backdrop").Add<Backdrop>();
        host.Step(1 / 60.0);
        Assert.Equal(SKColors.Black, ColourAt(0.5f));

        source.Gate.Set();
        await host.Pictures.Prepare(red);
        Assert.Equal(SKColors.Red, ColourAt(0.5f));
    }

    /// <summary>A page over a page asks something.</summary>
    [Fact]
    public void ABackdropOverAnotherShowsTheSame()
    {
        source.Gate.Set();
        host.Pictures.DecodesAtOnce = true;
        var canvas = Open();
        var picture = Filling(canvas, "picture");
        picture.Add<Image>().Picture = red;
        picture.AddBox().AnchorMin = new(0.5f, 0);          // the right half
        Filling(canvas, "page").Add<Backdrop>();
        var question = Filling(canvas, "question");
        question.Add<Backdrop>();
        question.Hide();
        for (var frame = 0; frame < 4; frame++)
        {
            host.Step(1 / 60.0);
            Assert.Equal((SKColors.Black, SKColors.Red), (ColourAt(0.2f), ColourAt(0.8f)));
            question.SelfShown = frame > 0;
        }
    }

    private SceneObject Open()
    {
        var scene = host.Scenes.Open("room");
        scene.AddRoot("camera").Add<Camera>();
        var canvas = scene.AddRoot("canvas");
        canvas.AddBox();
        canvas.Add<Canvas>();
        return canvas;
    }

    private static SceneObject Filling(SceneObject parent, string name)
    {
        var item = parent.AddChild(name);
        item.AddBox().Stretch();
        return item;
    }

    /// <param name="part">Of the screen's width.</param>
    private SKColor ColourAt(float part)
    {
        using var screen = new SKBitmap(host.Screen.PixelWidth, host.Screen.PixelHeight);
        using var canvas = new SKCanvas(screen);
        host.Draw(canvas);
        return screen.GetPixel((int)(screen.Width * part), screen.Height / 2);
    }

    private sealed class SlowPictures : IPictureSource, IDisposable
    {
        public ManualResetEventSlim Gate { get; } = new();

        public SKImage? Decode(string name)
        {
            Gate.Wait();
            using var surface = SKSurface.Create(new SKImageInfo(8, 8));
            surface.Canvas.Clear(SKColors.Red);
            return surface.Snapshot();
        }

        public void Dispose() => Gate.Dispose();
    }
}
