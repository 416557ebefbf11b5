using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Engine;

public sealed class PaintedElementTests
{
    private sealed class Plate : PaintedElement<SKColor>
    {
        public SKColor Shade { get; set; }

        protected override SKColor Look => Shade;

        protected override bool PaintsBeside(float opacity) => Shade == SKColors.Blue;

        protected override void Paint(SKCanvas canvas, SKRect box, SKColor look) => canvas.Clear(look);
    }

    /// <summary>What is too large to be painted stays unseen. When old pictures make room, that costs no other one, nor the end of the game.</summary>
    [Fact]
    public void OneThatCannotBePaintedCostsNoOther()
    {
        using var host = new GameHost(new());
        var room = host.Scenes.Open("room");
        room.AddRoot("camera").Add<Camera>();
        var canvas = room.AddRoot("canvas");
        canvas.AddBox();
        canvas.Add<Canvas>();
        var huge = Add(SKColors.Blue);
        huge.Object.Box!.Size = new(100_000, 2000);
        Look();
        for (var wait = 0; wait < 200 && host.Log.LastLines.All(line => !line.Contains("pixels would take")); wait++)
        {
            Thread.Sleep(10);
            Look();
        }
        Assert.Contains(host.Log.LastLines, line => line.Contains("pixels would take"));
        huge.Object.Destroy();

        for (var frame = 0; frame < 610; frame++)
            host.Step(1 / 60.0);
        Add(SKColors.Red).Object.Box!.Stretch();
        Assert.Equal(SKColors.Red, Look());

        Plate Add(SKColor colour)
        {
            var item = canvas.AddChild("plate");
            item.AddBox();
            var plate = item.Add<Plate>();
            plate.Shade = colour;
            return plate;
        }

        SKColor Look()
        {
            host.Step(1 / 60.0);
            using var screen = new SKBitmap(host.Screen.PixelWidth, host.Screen.PixelHeight);
            using var picture = new SKCanvas(screen);
            host.Draw(picture);
            return screen.GetPixel(screen.Width / 2, screen.Height / 2);
        }
    }
}
