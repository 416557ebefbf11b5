using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Engine;

public sealed class BackdropTests
{
    /// <summary>A page that opens with a backdrop is there before the pictures below it.</summary>
    [Fact]
    public async Task ABackdropTakesInWhatComesLate()
    {
        using var source = new SlowPictures();
        using var host = new GameHost(new HostOptions { IsTest = true, Pictures = source });
        var scene = host.Scenes.Open("room");
        scene.AddRoot("camera").Add<Camera>();
        var canvas = scene.AddRoot("canvas");
        canvas.AddBox();
        canvas.Add<Canvas>();
        var red = new Picture("red", 1920, 1080);
        Filling(canvas, "picture").Add<Image>().Picture = red;
        Filling(canvas, "backdrop").Add<Backdrop>();
        host.Step(1 / 60.0);
        Assert.Equal(SKColors.Black, Middle(host));

        source.Gate.Set();
        await host.Pictures.Prepare(red);
        Assert.Equal(SKColors.Red, Middle(host));
    }

    private static SceneObject Filling(SceneObject parent, string name)
    {
        var item = parent.AddChild(name);
        item.AddBox().Stretch();
        return item;
    }

    private static SKColor Middle(GameHost host)
    {
        using var screen = new SKBitmap(host.Screen.PixelWidth, host.Screen.PixelHeight);
        using var canvas = new SKCanvas(screen);
        host.Draw(canvas);
        return screen.GetPixel(screen.Width / 2, screen.Height / 2);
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
