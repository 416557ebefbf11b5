/*
 * Pins down when components hear of being created, enabled, started, stepped, disabled and
 * destroyed, and in which order. Talker components write their object's name and the step into one
 * shared list, and Expect compares that list with the whole expected sequence and empties it. A
 * test therefore reads as a chain of stages, where an action is followed by exactly what it
 * caused. OnStarted and OnDisabled let a test act from inside a callback.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The order of steps that the whole game relies on.</summary>
public sealed class LifeCycleTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly List<string> log = [];

    /// <summary>
    /// The negative order puts it before a plain Talker, even if its object comes later in the
    /// scene.
    /// </summary>
    [RunOrder(-5)]
    private sealed class Early(List<string> log) : Talker(log);

    private class Talker(List<string> log) : Component
    {
        public Action? OnStarted { get; set; }
        public Action? OnDisabled { get; set; }

        protected override void Created() => Say("created");
        protected override void Enabled() => Say("enabled");
        protected override void Started()
        {
            Say("started");
            OnStarted?.Invoke();
        }
        protected override void Frame() => Say("frame");
        protected override void Disabled()
        {
            Say("disabled");
            OnDisabled?.Invoke();
        }
        protected override void Destroyed() => Say("destroyed");
        protected override void Quitting() => Say("hears of the end");

        private void Say(string step) => log.Add($"{Object.Name} {step}");
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void OpeningRunsCreatedAndEnabledInExecutionOrderThenAllStarts()
    {
        var (a, b, hidden) = (Make("a"), Make("b", early: true), Make("hidden"));
        hidden.Hide();
        var off = Make("off");
        off.Components[0].IsOn = false;

        host.Scenes.Open("test", a, b, hidden, off);
        // Created and Enabled come as a pair for one component before the next one has its turn. A
        // hidden object gets neither, while a component that is off on a visible object is created
        // but not enabled.
        Expect("b created", "b enabled", "a created", "a enabled", "off created");

        host.Step(0.02);
        // All starts come before the first Frame, so a Frame can rely on what any Started of the
        // same opening has set up.
        Expect("b started", "a started", "b frame", "a frame");
    }

    [Fact]
    public void ShowingAndHidingActInsideTheCall()
    {
        var parent = Make("parent");
        var child = Make("child");
        child.SetParent(parent, keepPlace: false);
        parent.Hide();
        host.Scenes.Open("test", parent);
        Expect();

        parent.Show();
        Expect("parent created", "parent enabled", "child created", "child enabled");
        parent.Hide();
        Expect("parent disabled", "child disabled");
        child.Hide();
        parent.Show();
        // Created is not repeated on a second showing, and the child stays silent because it is
        // now hidden itself.
        Expect("parent enabled");
        host.Step(0.02);
        Expect("parent started", "parent frame");
        child.Show();
        Expect("child enabled");

        // Shows the parent again from within its own hiding.
        parent.Get<Talker>()!.OnDisabled = parent.Show;
        parent.Hide();
        host.Step(0.02);
        // The child hears nothing of the hiding, as the parent is visible again before its turn
        // comes. Its start, still pending from child.Show, is kept, and the parent is not started
        // twice.
        Expect("parent disabled", "parent enabled", "child started", "parent frame", "child frame");
    }

    [Fact]
    public void DestroyedMeansAbsentAtOnceAndEndsWithTheFrame()
    {
        var a = Make("a");
        var b = Make("b");
        b.SetParent(a, keepPlace: false);
        var scene = host.Scenes.Open("test", a);
        host.Step(0.02);
        log.Clear();

        b.Destroy();
        Assert.False(b.Exists());
        Assert.Empty(a.Children);
        Expect();
        host.Step(0.02);
        // The object is gone for lookups since Destroy, and gets no Frame, but its Disabled and
        // Destroyed wait until the others have had theirs.
        Expect("a frame", "b disabled", "b destroyed");

        host.Scenes.Unload(scene);
        host.Step(0.02);
        Expect("a disabled", "a destroyed");
    }

    [Fact]
    public void AnObjectShownByAStartHasItsStartBeforeTheFirstFrame()
    {
        var late = Make("late");
        late.Hide();
        var a = Make("a");
        a.Get<Talker>()!.OnStarted = late.Show;
        host.Scenes.Open("test", a, late);
        log.Clear();
        host.Step(0.02);
        Expect("a started", "late created", "late enabled", "late started", "a frame", "late frame");
    }

    [Fact]
    public void AReplacingLoadEndsTheOldSceneBeforeItBuildsTheNew()
    {
        using var game = new GameHost(new()
        {
            IsTest = true,
            Scenes = new CodeScenes().Add("next", () =>
            {
                log.Add("built");
                return [Make("new")];
            }),
        });
        game.Scenes.Open("old", Make("old"));
        game.Scenes.Open("on top", Make("top"));
        game.Step(0.02);
        log.Clear();
        var load = game.Scenes.Load("next", _ =>
        {
            log.Add("opened");
            // Asked for during a load, this one waits for the next step, which is why "built" is
            // missing a second time below.
            game.Scenes.LoadOnTop("next");
        });
        Assert.False(load.IsDone);
        game.Step(0.02);
        // All old objects are disabled before the first is destroyed, and the new scene is built
        // after that. The callback runs between Enabled and Started.
        Expect("old disabled", "top disabled", "old destroyed", "top destroyed", "built", "new created", "new enabled", "opened", "new started", "new frame");
        game.Step(0.02);
        // The last two frames belong to two objects of the same name, one in the scene loaded
        // before and one in the scene on top.
        Expect("built", "new created", "new enabled", "new started", "new frame", "new frame");
    }

    [Fact]
    public void AtTheEndAllHearOfItBeforeAnythingCloses()
    {
        host.Scenes.Open("below", Make("a"));
        host.Scenes.Open("on top", Make("b"), Make("gone"));
        host.Scenes.FindNamed("gone")!.Destroy();
        host.Step(0.1);
        log.Clear();
        host.Close();
        // The stages run across both scenes: all hear of the end, then all are disabled, then all
        // are destroyed. The object destroyed before the step is not told.
        Expect("a hears of the end", "b hears of the end", "a disabled", "b disabled", "a destroyed", "b destroyed");
    }

    private SceneObject Make(string name, bool early = false)
    {
        var item = new SceneObject(name);
        item.Add(early ? new Early(log) : new Talker(log));
        return item;
    }

    /// <summary>
    /// Called without arguments it demands that nothing has happened since the last check.
    /// </summary>
    private void Expect(params string[] steps)
    {
        Assert.Equal(steps, log);
        log.Clear();
    }
}
