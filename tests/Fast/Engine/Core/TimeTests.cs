/*
 * Checks when routines, delayed calls and awaited work run, by letting them write to a list and
 * stepping the host by chosen times. Worker opens the protected scheduling methods of Component to
 * the tests. Run carries a routine to its first wait at once, and the rest needs Step, so several
 * tests clear the log in between to drop the "begins" lines.
 */
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Routines and delayed calls: when they run and in which order.</summary>
public sealed class TimeTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly List<string> log = [];
    private readonly Worker worker;

    private sealed class Worker : Component
    {
        public new Routine Run(IEnumerator<Wait> steps) => base.Run(steps);
        public new void After(float seconds, Action method) => base.After(seconds, method);
        public new void Every(float first, float interval, Action method) => base.Every(first, interval, method);
        public new void Cancel(Action method) => base.Cancel(method);
        public new void StopRoutines() => base.StopRoutines();
        public Action? OnFocusLost { get; set; }
        protected override void FocusChanged(bool hasFocus) => OnFocusLost?.Invoke();
    }

    public TimeTests()
    {
        var item = new SceneObject("worker");
        worker = item.Add<Worker>();
        host.Scenes.Open("test", item);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void DueWorkRunsByDueTimeAlsoAfterASlowFrame()
    {
        worker.After(0.05f, () => log.Add("call 0.05"));
        worker.Run(Say("wait 0.03", Wait.Seconds(0.03f)));
        worker.Run(Say("frame", Wait.Frame));
        worker.After(0, () => log.Add("call 0"));
        worker.After(0.03f, () => log.Add("call 0.03"));
        host.Step(0.09);
        // One step of 0.09 covers all due times, and the work still runs by due time: 0.03 before
        // 0.05, although the call for 0.05 was asked for first. At 0.03 the routine, which was
        // also queued first, precedes the call.
        Assert.Equal(["frame begins", "frame", "call 0", "wait 0.03", "call 0.03", "call 0.05"], log.Except(["wait 0.03 begins"]));
    }

    [Fact]
    public void AWaitOfNothingLastsAFrame()
    {
        worker.Run(Twice());
        Assert.Equal(["1"], log);
        host.Step(0.02);
        Assert.Equal(["1", "2"], log);
        host.Step(0.02);
        Assert.Equal(["1", "2", "3"], log);

        IEnumerator<Wait> Twice()
        {
            log.Add("1");
            yield return Wait.Seconds(0);
            log.Add("2");
            // True from the beginning, but "3" still has to wait for the next step.
            yield return Wait.Until(() => true);
            log.Add("3");
        }
    }

    [Fact]
    public void StoppingAnOuterRoutineStopsOnlyItsOwnSteps()
    {
        var separate = worker.Run(Say("separate", Wait.Seconds(0.05f)));
        var outer = worker.Run(Outer(Wait.For(separate)));
        // Here the inner steps are handed over as an enumerator and belong to the waiting routine,
        // so stopping it ends them too. A Routine that was started by itself, as above, goes on
        // when the one waiting for it is stopped.
        var inline = worker.Run(Outer(Wait.For(Say("inline", Wait.Seconds(0.05f)))));
        outer.Stop();
        inline.Stop();
        worker.Run(Outer(Wait.For(separate)));
        log.Clear();
        host.Step(0.1);
        Assert.Equal(["separate", "outer goes on"], log);

        IEnumerator<Wait> Outer(Wait wait)
        {
            yield return wait;
            log.Add("outer goes on");
        }
    }

    [Fact]
    public void ACallCanBePendingSeveralTimesUntilAllAreCancelled()
    {
        // Due at 0.01 and 0.04. With the two single calls at 0.03 that makes four ticks after four
        // steps of 0.01.
        worker.Every(0.01f, 0.03f, Tick);
        worker.After(0.03f, Tick);
        worker.After(0.03f, Tick);
        worker.After(0.05f, () => log.Add("other"));
        for (var i = 0; i < 4; i++)
            host.Step(0.01);
        Assert.Equal(["tick", "tick", "tick", "tick"], log);
        worker.After(0.01f, Tick);
        // Removes the repeating call as well as the one just added. Tick becomes a new delegate at
        // each use, so the match has to go by equality and not by reference.
        worker.Cancel(Tick);
        host.Step(0.1);
        Assert.Equal(["tick", "tick", "tick", "tick", "other"], log);

        void Tick() => log.Add("tick");
    }

    [Fact]
    public void ARoutineThatStopsAllRunsOnToItsNextWaitAndWhatItStartsThenLives()
    {
        worker.Run(Say("stopped", Wait.Frame));
        worker.Run(StopAll());
        log.Clear();
        host.Step(0.02);
        host.Step(0.02);
        // "stopped" was queued first and may have run before StopAll had its turn, so it is left
        // out of the comparison. "never" is missing because the routine has stopped itself too,
        // and ends at its next wait.
        Assert.Equal(["still here", "new begins", "new"], log.Where(line => line != "stopped"));

        IEnumerator<Wait> StopAll()
        {
            yield return Wait.Frame;
            worker.StopRoutines();
            log.Add("still here");
            worker.Run(Say("new", Wait.Frame));
            yield return Wait.Frame;
            log.Add("never");
        }
    }

    [Fact]
    public void ARoutineOnAHiddenObjectIsAMistake()
    {
        worker.Object.Hide();
        Assert.Throws<InvalidOperationException>(() => worker.Run(Say("hidden", Wait.Frame)));
        // Not even "hidden begins" was written, so Run refuses before it takes the first step.
        Assert.Empty(log);
    }

    [Fact]
    public void WhatFollowsAnAwaitedTaskRunsWithinAFrame()
    {
        var saved = new TaskCompletionSource();
        worker.OnFocusLost = async () =>
        {
            await saved.Task;
            log.Add("saved");
        };
        host.FocusLost();
        saved.SetResult();
        // Completing the task does not run the rest of the method on the spot. It waits for the
        // next step.
        Assert.Empty(log);
        host.Step(0.02);
        Assert.Equal(["saved"], log);
    }

    private IEnumerator<Wait> Say(string text, Wait wait)
    {
        log.Add(text + " begins");
        yield return wait;
        log.Add(text);
    }
}
