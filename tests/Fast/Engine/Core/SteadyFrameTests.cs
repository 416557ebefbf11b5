/*
 * Steps and draws small scenes and checks that the frames allocate nothing on the heap once they
 * have warmed up. Each entry in kinds fills either the world object or the canvas page with one
 * sort of content. TakesNoMemory looks the entry up by name, opens the scene, runs the warming
 * frames and then compares the thread's allocation counter before and after the measured ones.
 */
using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>A scene that goes on without news leaves nothing to clean up, or the game would stutter every few seconds.</summary>
public sealed class SteadyFrameTests
{
    /// <summary>
    /// Counted in frames of 0.016 seconds, so 20 frames last 0.32 seconds: enough for the 0.03
    /// second wait and the 0.1 second clip to come round several times.
    /// </summary>
    private const int Warming = 60, Measured = 20;

    private sealed class Waiter : Component
    {
        protected override void Started() => Run(Steps());

        private static IEnumerator<Wait> Steps()
        {
            while (true)
                yield return Wait.Seconds(0.03f);
        }
    }

    private static readonly Dictionary<string, Action<SceneObject, SceneObject>> kinds = new()
    {
        ["sprites"] = (world, _) => world.Add<Sprite>(),
        ["routines"] = (world, _) => world.Add<Waiter>(),
        ["clips"] = (world, _) => world.Add<Animator>().Clip("Idle", 0.1f).Looping().Turn(world.AddChild("arm"), 50),
        ["particles"] = (world, _) => world.Add<Particles>().Preset = ParticlePreset.Fire,
        ["a button under the pointer"] = (_, page) =>
        {
            page.Add<Image>();
            page.Add<PushButton>();
            page.Add<StateTint>();
        },
        ["a list that glides"] = (_, page) =>
        {
            page.Add<ClipArea>();
            var view = page.Add<ScrollView>();
            view.Content = page.AddChild("content");
            view.Content.AddBox().Size = new(100, 90_000);
            view.Content.Add<Stack>();
            view.Velocity = new(0, 9000);
        },
    };

    public static TheoryData<string> Kinds => [.. kinds.Keys];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void TakesNoMemory(string kind)
    {
        using var host = new GameHost(new() { IsTest = true });
        // Passes drawing on to the canvases added to it. None is added, so the drawing code runs
        // in full without painting pixels.
        using var screen = new SKNWayCanvas(1920, 1080);
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        var page = canvas.AddChild("page");
        page.AddBox().Stretch();
        var world = new SceneObject("world");
        kinds[kind](world, page);
        host.Scenes.Open("test", camera, canvas, world);
        host.Input.PointerMoved(960, 540);
        world.MoveTo(new(9, 9), 1000);      // something moves in every frame, so all of it is at work

        Run(Warming);
        // Counts the current thread alone, so work moved to another thread would escape this test.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(Measured);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        // It is called directly and not turned into a delegate, so using host and screen here
        // needs no closure on the heap to spoil the count.
        void Run(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                host.Step(0.016);
                host.Draw(screen);
            }
        }
    }
}
