using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>One point as the world, the screen, the viewport and a canvas know it, in windows of any shape.</summary>
public sealed class ScreenPlaceTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly Camera camera;
    private readonly SceneObject canvas = new("canvas");
    private readonly SceneObject item = new("item");

    public ScreenPlaceTests()
    {
        camera = new SceneObject("camera").Add<Camera>();
        canvas.Add<Canvas>();
        host.Scenes.Open("test", camera.Object, canvas, item);
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("as designed", 1920, 1080, "1152,636 of 1920x1080 on canvas 192,96")]
    [InlineData("small", 1280, 720, "1152,636 of 1920x1080 on canvas 192,96")]
    [InlineData("wide", 2560, 1080, "1472,636 of 2560x1080 on canvas 192,96")]
    [InlineData("high", 1600, 1200, "1152,816 of 1920x1440 on canvas 192,96")]
    [InlineData("camera moved", 1920, 1080, "864,540 of 1920x1080 on canvas -96,0")]
    [InlineData("camera near", 1920, 1080, "1344,732 of 1920x1080 on canvas 384,192")]
    public void APointIsTheSameInAllSpaces(string what, int width, int height, string expected)
    {
        var world = new Vector2(2, 1);
        if (what == "camera moved")
            camera.Object.Position = new(3, 1);
        if (what == "camera near")
            camera.HalfHeight = 5.625f / 2;
        host.Resize(width, height);
        host.Step(0.02);

        var (screen, size, local) = (camera.WorldToScreen(world), host.Screen.Size, canvas.WorldToLocal(world));
        Assert.Equal(expected, FormattableString.Invariant(
            $"{screen.X:0.##},{screen.Y:0.##} of {size.X:0.##}x{size.Y:0.##} on canvas {local.X:0.##},{local.Y:0.##}"));
        Assert.Equal(screen / size, camera.WorldToViewport(world));
        Assert.Equal(0, Vector2.Distance(world, camera.ScreenToWorld(screen)), 1e-4f);
        Assert.Equal(0, Vector2.Distance(world, canvas.LocalToWorld(local)), 1e-4f);
    }

    [Theory]
    [InlineData(true, "2,1 turned 30 scaled 1")]
    [InlineData(false, "4,4 turned 120 scaled 2")]
    public void AChangeOfParentKeepsEitherPlace(bool keepsPlace, string expected)
    {
        var parent = new SceneObject("parent") { LocalPosition = new(6, 0), LocalAngle = 90, LocalScale = new(2) };
        host.Scenes.Active!.AddRoot(parent);
        (item.Position, item.Angle) = (new(2, 1), 30);
        item.SetParent(parent, keepsPlace);
        Assert.Equal(expected, FormattableString.Invariant($"{item.Position.X:0.##},{item.Position.Y:0.##} turned {item.Angle} scaled {item.Scale.X:0.##}"));
    }

    [Theory]
    [InlineData(-90, 270)]
    [InlineData(360, 0)]
    [InlineData(725, 5)]
    [InlineData(-1e-9f, 0)]
    public void AnglesReadBackWithinATurn(float set, float read)
    {
        item.Angle = set;
        Assert.Equal(read, item.Angle);
    }
}
