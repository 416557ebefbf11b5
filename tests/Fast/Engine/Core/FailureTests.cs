/*
 * Makes engine callbacks throw and checks, through a frame counter and the log, that the host
 * carries on. In the first test a Broken component fails at the place its Breaks text names,
 * either straight from a callback or from work that Started sets going, while three steps bring it
 * time, a key and a pointer press. The other two tests do the same for drawing and for layout.
 * Objects are put together first, then opened as a scene, then stepped.
 */
using System.Numerics;
using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>One broken handler must not take the player's game down: it ends, the log names it, and all else goes on.</summary>
public sealed class FailureTests
{
    private sealed class Broken : Component, IPressHandler
    {
        public string Breaks { get; init; } = "";

        public void Fail() => throw new InvalidOperationException("broken");

        public void Pressed(PointerEvent pointer) => FailIn("press");
        /// <summary>
        /// Runs while the scene opens, before the first step, so this case also shows that
        /// Scenes.Open does not pass the exception on to its caller.
        /// </summary>
        protected override void Enabled() => FailIn("step");
        protected override void Frame() => FailIn("frame");

        protected override void Started()
        {
            switch (Breaks)
            {
                case "call": After(0, Fail); break;
                case "routine": Run(Steps(Wait.Frame)); break;
                // The exception comes out of the condition when it is asked, not out of Started.
                // One error is expected over three steps, so the routine has to be dropped and not
                // asked again.
                case "condition": Run(Steps(Wait.Until(() => throw new InvalidOperationException("broken")))); break;
                // 0.01 seconds is shorter than a step of 0.02, so the first step reaches the end
                // of the tween. The clip below is as short for the same reason.
                case "tween": Object.ScaleTo(2, 0.01f).Then(Fail); break;
                case "clip": Get<Animator>()!.Clip("Clip", 0.01f).At(0.01f, Fail); Get<Animator>()!.Play("Clip"); break;
                // The focus has to be here before Enter arrives after the first step. The later
                // pointer press is not followed by a release, and it must not add a second error.
                case "key": Get<PushButton>()!.Clicked.Add(Fail); Get<PushButton>()!.TakeFocus(); break;
                case "other thread": Host.MainThread.Post(Fail); break;
            }
        }

        private void FailIn(string place)
        {
            if (Breaks == place)
                Fail();
        }

        private IEnumerator<Wait> Steps(Wait wait)
        {
            yield return wait;
            Fail();
        }
    }

    private sealed class Counter : Component
    {
        public int Frames { get; private set; }

        protected override void LateFrame() => Frames++;
    }

    [Theory]
    [InlineData("step")]
    [InlineData("frame")]
    [InlineData("call")]
    [InlineData("routine")]
    [InlineData("condition")]
    [InlineData("tween")]
    [InlineData("clip")]
    [InlineData("press")]
    [InlineData("key")]
    [InlineData("other thread")]
    public void TheFrameGoesOn(string breaks)
    {
        using var host = new GameHost();
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        var item = canvas.AddChild("item");
        item.AddBox().Size = new(100, 100);
        item.Add<Image>();
        item.Add<PushButton>();
        item.Add<Animator>();
        item.Add(new Broken { Breaks = breaks });
        // Sits on the canvas and not on the item, so its count does not hang on what becomes of
        // the broken item.
        var counter = canvas.Add<Counter>();
        host.Scenes.Open("test", camera, canvas);

        host.Step(0.02);
        host.Input.KeyPressed(Key.Enter);
        host.Step(0.02);
        host.Input.PointerMoved(960, 540);
        host.Input.PointerPressed();
        host.Step(0.02);

        Assert.Equal(3, counter.Frames);
        var errors = host.Log.LastLines.Where(line => line.StartsWith("error", StringComparison.Ordinal)).ToList();
        // Frame is called and throws in all three steps, so a failure there does not switch the
        // component off. The other places are reached once.
        Assert.Equal(breaks == "frame" ? 3 : 1, errors.Count);
        // A posted call belongs to no object, so its error has no object path to name.
        Assert.Contains(breaks == "other thread" ? "a call" : "canvas/item", errors[0]);
    }

    private sealed class Painting : Drawable
    {
        public bool IsBroken { get; init; }
        public int Drawn { get; private set; }
        public override (Vector2 Min, Vector2 Max) Bounds => (Vector2.Zero, Vector2.One);

        protected override void Draw(SKCanvas canvas, float opacity)
        {
            Drawn++;
            if (!IsBroken)
            {
                canvas.DrawRect(-500, -500, 1000, 1000, new() { Color = SKColors.Red });
                return;
            }
            // This layer is still open when the exception leaves. Unless the host restores the
            // canvas, what is drawn next lands in a layer that is blended in with zero opacity,
            // and the red above it is lost.
            canvas.SaveLayer(new() { Color = SKColors.Transparent });
            throw new InvalidOperationException("broken");
        }
    }

    private sealed class BrokenLayout : Layout
    {
        protected override void Arrange() => throw new InvalidOperationException("broken");
    }

    /// <summary>It is left out from then on, and hides nothing that lies above it.</summary>
    [Fact]
    public void WhatCannotBeDrawnIsLeftOut()
    {
        using var host = new GameHost();
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        var (broken, sound) = (new Painting { IsBroken = true }, new Painting { Order = 1 });
        var (one, other) = (new SceneObject("one"), new SceneObject("other"));
        one.Add(broken);
        other.Add(sound);
        host.Scenes.Open("test", camera, one, other);
        host.Step(0.02);
        for (var frame = 0; frame < 3; frame++)
        {
            using var picture = SKBitmap.FromImage(host.TakePicture());
            Assert.Equal(SKColors.Red, picture.GetPixel(picture.Width / 2, picture.Height / 2));
            host.Step(0.02);
        }
        // Three pictures are taken: the broken drawable is tried in the first and then switched
        // off, the other is drawn in all three. Step adds no drawing of its own to these counts.
        Assert.Equal((1, 3, false), (broken.Drawn, sound.Drawn, broken.IsOn));
    }

    [Fact]
    public void WhatCannotBeArrangedStaysWhereItIs()
    {
        using var host = new GameHost();
        var counter = new Counter();
        var item = new SceneObject("item");
        item.Add<BrokenLayout>();
        item.Add(counter);
        host.Scenes.Open("test", item);
        host.Step(0.02);
        host.Step(0.02);
        Assert.Equal(2, counter.Frames);
        // Two steps but one error: the failed arranging must not be logged again in the second
        // step.
        Assert.Single(host.Log.LastLines, line => line.StartsWith("error", StringComparison.Ordinal));
    }
}
