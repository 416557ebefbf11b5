/*
 * Starts one of each kind of timed work on a worker, does something to the worker, its scene or
 * the clock, and compares what still reports back with an expected list. The constructor opens a
 * scene with the worker below a parent and a witness on an object of its own. StartAll gives all
 * the work the same 0.05 seconds, and the two steps of 0.1 let it come due. The shared log, joined
 * with spaces, is the result.
 */
using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What goes on and what ends when its object is hidden, switched off, destroyed or paused.</summary>
public sealed class SurvivalTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly List<string> log = [];
    private readonly Worker worker;
    private readonly Worker witness;

    private sealed class Worker : Component
    {
        public required List<string> Log { get; init; }

        /// <summary>
        /// Makes the protected method callable from the test. Without "base." it would call itself
        /// without end.
        /// </summary>
        public new void StopRoutines() => base.StopRoutines();

        public void Say(string text) => Log.Add(text);

        // A puzzle reports its win so, whether or not the player has closed it by then.
        protected override void Disabled() => After(0.05f, () => Say("last-call"));

        public void StartAll(Worker witness)
        {
            Run(Steps("routine", Wait.Seconds(0.05f)));
            Run(Steps("real-routine", Wait.RealSeconds(0.05f)));
            After(0.05f, () => Say("call"));
            Object.MoveTo(Vector2.One, 0.05f).Then(() => Say("tween"));
            Object.ScaleTo(2, 0.05f).InRealTime().Then(() => Say("real-tween"));
            // The clip reports through the witness, which stays visible when the worker is hidden,
            // so a missing "clip" is down to the animator and not to the listener.
            Get<Animator>()!.Clip("Clip", 0.05f).At(0.05f, witness.Say, "clip");
            Get<Animator>()!.Play("Clip");
        }

        private IEnumerator<Wait> Steps(string text, Wait wait)
        {
            yield return wait;
            Say(text);
        }
    }

    public SurvivalTests()
    {
        var item = new SceneObject("parent").AddChild("worker");
        item.Add<Animator>();
        worker = (Worker)item.Add(new Worker { Log = log });
        witness = (Worker)new SceneObject("witness").Add(new Worker { Log = log });
        host.Scenes.Open("test", item.Parent!, witness.Object);
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("nothing", "routine real-routine call tween real-tween clip")]
    [InlineData("hide", "call last-call tween real-tween")]
    [InlineData("hide parent", "call last-call tween real-tween")]
    [InlineData("hide and show", "call last-call tween real-tween")]
    [InlineData("component off", "routine real-routine call last-call tween real-tween clip")]
    [InlineData("animator off", "routine real-routine call tween real-tween")]
    [InlineData("stop routines", "call tween real-tween clip")]
    [InlineData("destroy", "")]
    [InlineData("destroy parent", "")]
    [InlineData("close scene", "")]
    [InlineData("pause", "real-routine real-tween")]
    public void SomeThingsOutliveOthers(string what, string survivors)
    {
        worker.StartAll(witness);
        switch (what)
        {
            case "hide": worker.Object.Hide(); break;
            case "hide parent": worker.Object.Parent!.Hide(); break;
            case "hide and show": worker.Object.Hide(); worker.Object.Show(); break;
            case "component off": worker.IsOn = false; break;
            case "animator off": worker.Get<Animator>()!.IsOn = false; break;
            case "stop routines": worker.StopRoutines(); break;
            case "destroy": worker.Object.Destroy(); break;
            case "destroy parent": worker.Object.Parent!.Destroy(); break;
            case "close scene": host.Scenes.Unload("test"); break;
            case "pause": host.Clock.Scale = 0; break;
        }
        host.Step(0.1);
        // Anything that fires late or a second time would show up in this step.
        host.Step(0.1);
        Assert.Equal(survivors, string.Join(' ', log));
    }
}
