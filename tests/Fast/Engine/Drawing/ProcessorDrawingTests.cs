using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Engine;

/// <summary>What a processor draws in a way of its own looks as the canvas would draw it.</summary>
public sealed class ProcessorDrawingTests : IDisposable
{
    private const int Width = 300, Height = 200;

    private readonly GameHost host = new(new() { IsTest = true, Pictures = new Painted() });

    public ProcessorDrawingTests() => host.Pictures.DecodesAtOnce = true;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("lines", 17, 1.3f, 1)]
    [InlineData("lines", 90, 1, 1)]
    [InlineData("lines", -140, 0.7f, 0.4f)]
    [InlineData("light", 0, 1.7f, 1)]
    [InlineData("light", 0, 0.6f, 0.5f)]
    public void ALookIsKept(string name, float angle, float scale, float opacity)
    {
        var item = new SceneObject("item") { LocalPosition = new(0.317f, -0.211f), LocalAngle = angle, LocalScale = new(scale) };
        item.Add<Sprite>().Picture = new(name, Width, Height);
        item.Get<Sprite>()!.Opacity = opacity;
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        host.Scenes.Open("test", camera, item);
        host.Step(1 / 60.0);

        var (drawn, expected) = (Draw(host.Draw), Draw(canvas =>
        {
            using var picture = Painted.Paint(name);
            using var paint = new SKPaint { ColorF = new(0, 0, 0, opacity) };
            canvas.Clear(SKColors.Black);
            canvas.Translate(host.Screen.PixelWidth / 2f + 0.317f * 96, host.Screen.PixelHeight / 2f + 0.211f * 96);
            canvas.RotateDegrees(-angle);
            canvas.Scale(scale);
            canvas.DrawImage(picture, -Width / 2f, -Height / 2f, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }));
        Assert.True(expected.Distinct().Count() > 20);
        // Where an edge meets the middle of a pixel, either may take it.
        Assert.InRange(drawn.Zip(expected).Count(pair => Difference(pair.First, pair.Second) > 6), 0, 40);
    }

    private static int Difference(SKColor one, SKColor other) =>
        Math.Max(Math.Abs(one.Red - other.Red), Math.Max(Math.Abs(one.Green - other.Green), Math.Abs(one.Blue - other.Blue)));

    private SKColor[] Draw(Action<SKCanvas> draw)
    {
        using var screen = new SKBitmap(host.Screen.PixelWidth, host.Screen.PixelHeight);
        using var canvas = new SKCanvas(screen);
        draw(canvas);
        return screen.Pixels;
    }

    private sealed class Painted : IPictureSource
    {
        public SKImage Decode(string name) => Paint(name);

        public static SKImage Paint(string name)
        {
            using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
            if (name == "light")
            {
                using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(150, 100), 100, [new(255, 220, 160, 200), new(255, 220, 160, 0)], SKShaderTileMode.Clamp) };
                surface.Canvas.DrawPaint(light);
                return surface.Snapshot();
            }
            using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Orange, StrokeWidth = 7 };
            for (var x = 0; x < Width; x += 25)
                surface.Canvas.DrawLine(x, 0, Width - x, Height, paint);
            return surface.Snapshot();
        }
    }
}
