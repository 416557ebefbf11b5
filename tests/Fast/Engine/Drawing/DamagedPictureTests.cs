using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Engine;

public sealed class DamagedPictureTests : IPictureSource
{
    private bool isMended;

    /// <summary>One wrong bit costs one picture, until its bundle has been fetched anew.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task TheOthersAreStillSeen(bool atOnce)
    {
        var scenes = new CodeScenes().Add("next", () => [new SceneObject("next")]);
        using var host = new GameHost(new() { IsTest = true, Pictures = this, Scenes = scenes });
        host.Pictures.DecodesAtOnce = atOnce;
        var room = host.Scenes.Open("room");
        room.AddRoot("camera").Add<Camera>();
        var canvas = room.AddRoot("canvas");
        canvas.AddBox();
        canvas.Add<Canvas>();
        Add(canvas, "left", 0);
        Add(canvas, "right", 0.5f);
        host.Step(1 / 60.0);
        Assert.Equal((SKColors.Black, SKColors.Red), await Look(host));
        Assert.Contains(host.Log.LastLines, line => line.Contains("left") && line.Contains("wrong bit"));

        isMended = true;
        host.Scenes.LoadOnTop("next");
        host.Step(1 / 60.0);
        host.Step(1 / 60.0);
        Assert.Equal((SKColors.Red, SKColors.Red), await Look(host));
    }

    public SKImage? Decode(string name)
    {
        if (name == "left" && !isMended)
            throw new BundleException("There is a wrong bit.");
        using var surface = SKSurface.Create(new SKImageInfo(8, 8));
        surface.Canvas.Clear(SKColors.Red);
        return surface.Snapshot();
    }

    private static void Add(SceneObject canvas, string name, float from)
    {
        var item = canvas.AddChild(name);
        var box = item.AddBox();
        box.Stretch();
        (box.AnchorMin, box.AnchorMax) = (new(from, 0), new(from + 0.5f, 1));
        item.Add<Image>().Picture = new(name, 8, 8);
    }

    private static async Task<(SKColor Left, SKColor Right)> Look(GameHost host)
    {
        using var screen = new SKBitmap(host.Screen.PixelWidth, host.Screen.PixelHeight);
        using var canvas = new SKCanvas(screen);
        host.Draw(canvas);
        await Task.WhenAll(host.Pictures.Prepare(new Picture("left", 8, 8)), host.Pictures.Prepare(new Picture("right", 8, 8)));
        canvas.Clear(SKColors.Black);
        host.Draw(canvas);
        return (screen.GetPixel(screen.Width / 4, screen.Height / 2), screen.GetPixel(screen.Width * 3 / 4, screen.Height / 2));
    }
}
