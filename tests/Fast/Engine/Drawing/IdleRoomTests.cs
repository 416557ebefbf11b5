using System.Numerics;
using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What is drawn, and how, while a player only looks.</summary>
public sealed class IdleRoomTests : IDisposable
{
    private static readonly Dictionary<string, Action<SceneObject>> motions = new()
    {
        ["none"] = _ => { },
        ["a follower"] = item =>
        {
            var page = new SceneObject("page");
            page.Add<Canvas>();
            var ring = page.AddChild("ring");
            ring.AddBox().Anchor(0.3f, 0.7f);
            ring.Add<Follower>().Leader = item;
            item.Scene!.AddRoot(page);
            item.LocalPosition = new(1.237f, 0.411f);
            item.Host.Step(0.01);
        },
        ["a clip"] = item =>
        {
            item.Add<Animator>().Clip("flickers", 0.3f).Looping().Fade(item, 0.2f);
            item.Get<Animator>()!.Play("flickers");
        },
        ["a tween"] = item => item.ScaleTo(2, 0.7f).Repeat(),
        ["flames"] = item => item.Add<Particles>().Preset = ParticlePreset.Fire,
    };

    private sealed class Follower : Component
    {
        public SceneObject Leader { get; set; } = null!;

        protected override void LateFrame() => Object.LocalPosition = Object.Parent!.WorldToLocal(Leader.Middle);
    }

    private readonly GameHost host = new(new() { IsTest = true, Pictures = new Stripes() });
    private readonly SceneObject item = new("item");
    private readonly SKBitmap screen = new(1280, 720);
    private readonly SKCanvas canvas;

    public IdleRoomTests()
    {
        canvas = new(screen);
        host.Resize(screen.Width, screen.Height);
        host.Pictures.DecodesAtOnce = true;
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        item.Add<Sprite>().Picture = new("stripes", 300, 200);
        host.Scenes.Open("test", camera, item);
    }

    public void Dispose()
    {
        host.Dispose();
        canvas.Dispose();
        screen.Dispose();
    }

    [Theory]
    [InlineData("none", 0)]
    [InlineData("a follower", 0)]
    [InlineData("a clip", 20)]
    [InlineData("a tween", 20)]
    [InlineData("flames", 20)]
    public void WhatOnlyBreathesIsDrawnTwentyTimesASecond(string motion, int expected)
    {
        motions[motion](item);
        host.Draw(canvas);
        var drawings = 0;
        for (var i = 0; i < 144; i++)
        {
            host.Step(1 / 144.0);
            if (!host.NeedsDrawing)
                continue;
            host.Draw(canvas);
            drawings++;
        }
        Assert.InRange(drawings, expected, expected + (expected > 0 ? 1 : 0));
    }

    /// <summary>Without a graphics card it is copied then, no longer fitted; and a tint is mixed in once.</summary>
    [Theory]
    [InlineData(0, 0, 0, "#FFFFFF")]
    [InlineData(1.237f, 0.411f, 0, "#FFFFFF")]
    [InlineData(-0.3f, 2.77f, 33, "#FFFFFF")]
    [InlineData(-0.3f, 2.77f, 33, "#C08040")]
    public void APictureThatComesToRestLooksTheSame(float x, float y, float angle, string tint)
    {
        (item.LocalPosition, item.LocalAngle, item.Get<Sprite>()!.Colour) = (new Vector2(x, y), angle, Colour.Hex(tint));
        host.Draw(canvas);
        var before = screen.Pixels;
        Assert.True(before.Distinct().Count() > 2);
        for (var i = 0; i < 10; i++)
        {
            host.Draw(canvas);
            Assert.InRange(before.Zip(screen.Pixels, (a, b) => Math.Abs(a.Red - b.Red)).Max(), 0, 2);
        }
    }

    /// <summary>Both are painted into one picture.</summary>
    [Fact]
    public void LightLiesOnAThingButNotOnItsShadow()
    {
        var ground = new SceneObject("ground");
        ground.Add<Sprite>().Picture = new("white", 300, 200);
        ground.Get<Sprite>()!.Order = -1;
        item.Scene!.AddRoot(ground);
        item.Get<Sprite>()!.Picture = new("grey beside its shadow", 300, 200);
        item.Add<Sheen>();
        host.Draw(canvas);
        Assert.InRange(screen.GetPixel(600, 360).Red, 130, 134);
        Assert.InRange(screen.GetPixel(680, 360).Red, 126, 129);
    }

    private sealed class Stripes : IPictureSource
    {
        public SKImage Decode(string name)
        {
            using var surface = SKSurface.Create(new SKImageInfo(300, 200));
            using var paint = new SKPaint { Color = SKColors.Orange };
            if (name == "white")
                surface.Canvas.Clear(SKColors.White);
            if (name == "grey beside its shadow")
            {
                surface.Canvas.Clear(new SKColor(0, 0, 0, 128));
                surface.Canvas.ClipRect(new(0, 0, 150, 200));
                surface.Canvas.Clear(new SKColor(100, 100, 100));
            }
            if (name != "stripes")
                return surface.Snapshot();
            for (var x = 0; x < 300; x += 20)
                surface.Canvas.DrawRect(x, 0, 10, 200, paint);
            return surface.Snapshot();
        }
    }
}
