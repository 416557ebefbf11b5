/*
 * Starts tweens on one item and its sprite, moves the host's clock by hand and compares values and
 * calls. Time passes only through host.Step, either in one large step or, through Run, in steps of
 * 0.01 seconds, so the results do not depend on the machine's speed. Calls made by tweens and
 * routines are collected in log, whose order and contents the tests compare. The kinds table pairs
 * a way to start a tween with a way to read its value, and EachKindPassesTheMiddleAndEndsExactly
 * picks from it by name.
 */
using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What tweens do to a value over time, how exactly they end, and in which order.</summary>
public sealed class TweenTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true, Seed = 1 });
    private readonly List<string> log = [];
    /// <summary>
    /// Moved and turned, so that world and local values of the item differ: it starts at (10, 0)
    /// with an angle of 90 in the world, but at zero in its parent.
    /// </summary>
    private readonly SceneObject parent = new("parent") { LocalPosition = new(10, 0), LocalAngle = 90 };
    private readonly SceneObject item;
    private readonly Sprite sprite;
    private float number;

    private sealed class Worker : Component
    {
        /// <summary>
        /// Hides the inherited Run with a public one, so that a test can start a routine from
        /// outside the component.
        /// </summary>
        public new Routine Run(IEnumerator<Wait> steps) => base.Run(steps);
    }

    public TweenTests()
    {
        item = parent.AddChild("item");
        sprite = item.Add<Sprite>();
        host.Scenes.Open("test", parent);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The numbers are the eased share of the way after a quarter of the time: OutQuad gives 1 -
    /// 0.75 * 0.75 = 0.4375. InBack is below zero because it first swings backwards, so values must
    /// not be clamped to the way.
    /// </summary>
    [Theory]
    [InlineData(Ease.OutQuad, 0.4375f)]
    [InlineData(Ease.Linear, 0.25f)]
    [InlineData(Ease.InOutSine, 0.1464466f)]
    [InlineData(Ease.InQuad, 0.0625f)]
    [InlineData(Ease.InFlash, 0.0625f)]
    [InlineData(Ease.InOutQuad, 0.125f)]
    [InlineData(Ease.InBack, -0.0641366f)]
    [InlineData(Ease.OutBack, 0.8174097f)]
    [InlineData(Ease.OutElastic, 0.9116117f)]
    public void AnEaseSpreadsTheWayAndEndsExactly(Ease ease, float atAQuarter)
    {
        item.MoveLocalTo(new(1, 0.1f), 0.2f).With(ease);
        host.Step(0.05);
        Assert.Equal(atAQuarter, item.LocalPosition.X, 1e-5f);
        Run(0.15);
        // No tolerance here: the last step has to set the target itself, not a sum that comes
        // close to it.
        Assert.Equal(new Vector2(1, 0.1f), item.LocalPosition);
    }

    /// <summary>
    /// Each tween takes 0.2 seconds in all, delays and repeats included, as the test looks at 0.1
    /// and at 0.2. Only X of what Read returns is compared, so a single number may fill the whole
    /// vector.
    /// </summary>
    private static readonly Dictionary<string, (Func<TweenTests, ValueTween> Start, Func<TweenTests, Vector4> Read)> kinds = new()
    {
        ["world"] = (t => t.item.MoveTo(new(12, 4), 0.2f), t => new(t.item.Position, 0, 0)),
        ["turn"] = (t => t.item.TurnTo(40, 0.2f), t => new(t.item.Angle)),
        ["turn over zero"] = (t => t.item.TurnTo(300, 0.2f), t => new(t.item.Angle)),
        ["whole turn"] = (t => t.item.TurnBy(-360, 0.2f), t => new(t.item.LocalAngle)),
        ["scale"] = (t => t.item.ScaleTo(3, 0.2f), t => new(t.item.LocalScale, 0, 0)),
        ["opacity"] = (t => t.sprite.FadeTo(0, 0.2f), t => new(t.sprite.Opacity)),
        ["colour"] = (t => t.sprite.ColourTo(Colour.Black, 0.2f), t => new(t.sprite.Colour.R)),
        ["fill"] = (t => t.item.GetOrAdd<Image>().FillTo(0, 0.2f), t => new(t.item.Get<Image>()!.Fill)),
        ["hop"] = (t => t.item.HopTo(new(10, 0), 3, 0.2f), t => new(t.item.Position.Y)),
        ["punch"] = (t => t.item.PunchScale(2, 0.2f, 1), t => new(t.item.LocalScale.X)),
        ["shake"] = (t => t.item.ShakeAngle(10, 0.2f), t => new(t.item.LocalAngle)),
        ["number"] = (t => t.sprite.Change(5, 7, 0.2f, v => t.number = v), t => new(t.number)),
        ["there and back"] = (t => t.item.ScaleTo(3, 0.1f).BackAndForth(2), t => new(t.item.LocalScale, 0, 0)),
        ["repeated"] = (t => t.item.ScaleTo(3, 0.08f).Repeat(2).After(0.04f), t => new(t.item.LocalScale, 0, 0)),
    };

    /// <summary>
    /// Angles take the short way: from 90 to 300 goes down to -60, with 15 in the middle.
    /// "repeated" is 0.06 into a pass of 0.08 after its delay, so it stands at 1 + 2 * 0.75 = 2.5.
    /// "hop" ends where it began and only rises by 3 between.
    /// </summary>
    [Theory]
    [InlineData("world", 11, 12)]
    [InlineData("turn", 65, 40)]
    [InlineData("turn over zero", 15, 300)]
    [InlineData("whole turn", 180, 0)]
    [InlineData("scale", 2, 3)]
    [InlineData("opacity", 0.5f, 0)]
    [InlineData("colour", 0.5f, 0)]
    [InlineData("fill", 0.5f, 0)]
    [InlineData("hop", 3, 0)]
    [InlineData("punch", 3, 1)]
    [InlineData("shake", 10, 0)]
    [InlineData("number", 6, 7)]
    [InlineData("there and back", 3, 1)]
    [InlineData("repeated", 2.5f, 3)]
    public void EachKindPassesTheMiddleAndEndsExactly(string kind, float middle, float end)
    {
        var (start, read) = kinds[kind];
        var tween = start(this).With(Ease.Linear);
        Run(0.1);
        Assert.Equal(middle, read(this).X, 1e-3f);
        Run(0.1);
        Assert.Equal(end, read(this).X);
        Assert.False(tween.IsRunning);
    }

    [Fact]
    public void TheStartIsReadAfterTheDelay()
    {
        item.MoveLocalTo(new(2, 0), 0.1f);
        // Both are started at once. Had this one read its start right away, it would be halfway
        // from 0 to 4, at 2; starting from where the first one ended gives 3.
        item.MoveLocalTo(new(4, 0), 0.1f).With(Ease.Linear).After(0.1f);
        Run(0.1);
        Assert.Equal(2, item.LocalPosition.X);
        Run(0.05);
        Assert.Equal(3, item.LocalPosition.X, 1e-3f);
    }

    [Fact]
    public void CompletionCallsComeInTheOrderOfTheStartsWhenAllHasMoved()
    {
        item.ScaleTo(2, 0.06f).Then(() => log.Add($"a {item.LocalPosition.X}"));
        item.MoveLocalTo(new(1, 0), 0.05f).Then(() => log.Add("b"));
        item.TurnTo(0, 0.01f).Then(() => log.Add("killed")).Kill();
        // One step passes both ends. The move ends earlier, yet its call comes second because it
        // was started second, and "a 1" shows that it had already arrived when the first call ran.
        host.Step(0.1);
        Assert.Equal(["a 1", "b"], log);
    }

    [Fact]
    public void ASequencePlaysItsPartsAndCallsAtTheirTimes()
    {
        // One pass lasts 0.03 + 0.02 + 0.02 + 0.03 = 0.1: Wait counts from the end of the longer
        // part, the scale at 0.05. Then on the sequence is called once, after both passes.
        var sequence = item.Sequence()
            .Next(item.MoveLocalTo(new(1, 0), 0.03f)).Along(item.ScaleTo(2, 0.05f).Then(() => Say("scaled")))
            .Wait(0.02f)
            .Call(() => Say("waited"))
            .Next(item.MoveLocalTo(new(0, 0), 0.03f))
            .Then(() => Say("end"))
            .Repeat(2);
        Run(0.2);
        Assert.Equal(["scaled 0.05", "waited 0.07", "scaled 0.15", "waited 0.17", "end 0.2"], log);
        Assert.False(sequence.IsRunning);

        log.Clear();
        sequence.Restart();
        // Restart puts the start values back at once, before any step.
        Assert.Equal(Vector2.One, item.LocalScale);
        // A step as long as a pass still makes each call inside it, in order, though both now see
        // the same clock.
        host.Step(0.1);
        host.Step(0.1);
        Assert.Equal(["scaled 0.3", "waited 0.3", "scaled 0.4", "waited 0.4", "end 0.4"], log);

        void Say(string what) => log.Add(FormattableString.Invariant($"{what} {host.Clock.Seconds:0.##}"));
    }

    [Fact]
    public void ARoutineWaitsForATween()
    {
        item.Add<Worker>().Run(Steps());
        Run(0.05);
        Assert.Empty(log);
        // Five steps finish the move, but the routine goes on only in the sixth.
        Run(0.01);
        Assert.Equal(["there"], log);

        IEnumerator<Wait> Steps()
        {
            yield return item.MoveTo(Vector2.One, 0.05f);
            log.Add("there");
        }
    }

    [Fact]
    public void SteadyFramesAllocateNothing()
    {
        // None of these may end while memory is measured, as the test is about frames in which
        // tweens merely run.
        item.MoveTo(Vector2.One, 100);
        item.ShakeAngle(4, 100);
        sprite.FadeTo(0, 1).BackAndForth();
        // Lets first-time work, such as compiling methods, happen before the count is taken.
        Run(0.1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Run(0.1);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Theory]
    [InlineData("component off", true)]
    [InlineData("remove component", false)]
    [InlineData("kill", false)]
    [InlineData("kill all of the object", false)]
    [InlineData("pause", false)]
    [InlineData("pause and resume", true)]
    public void SomeThingsEndIt(string what, bool goesOn)
    {
        var tween = sprite.FadeTo(0, 0.1f).Then(() => log.Add("end"));
        host.Step(0.05);
        // Read from the sprite, so the test does not depend on the default ease.
        var half = sprite.Opacity;
        switch (what)
        {
            case "component off": sprite.IsOn = false; break;
            case "remove component": sprite.Remove(); break;
            case "kill": tween.Kill(); break;
            case "kill all of the object": item.KillTweens(); break;
            case "pause": tween.Pause(); break;
            case "pause and resume": tween.Pause(); tween.Resume(); break;
        }
        // Reaches the full 0.1 seconds: a tween that goes on must be at 0 and have made its call,
        // any other must still show the old value and have stayed silent.
        host.Step(0.05);
        Assert.Equal(goesOn ? 0 : half, sprite.Opacity);
        Assert.Equal(goesOn ? ["end"] : [], log);
    }

    private void Run(double seconds)
    {
        // Rounded because the division of two doubles can land slightly beside the whole number
        // and add or drop a step.
        for (var i = 0; i < Math.Round(seconds / 0.01); i++)
            host.Step(0.01);
    }
}
