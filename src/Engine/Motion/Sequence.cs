namespace BrindleCove.Engine;

/// <summary>
/// Tweens one after the other: <c>panel.Sequence().Next(panel.SlideTo(shown, 1)).Wait(2.5f).Next(panel.SlideTo(home, 1))</c>.
/// It plays its parts itself: pause or kill the sequence, not a part. Calls within it run at their time.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<List<Tween>> stages = [];
    private int stage;
    private int played;

    internal Sequence(SceneObject item) : base(item, null) { }

    /// <summary>Follows when all before it has ended.</summary>
    public Sequence Next(Tween tween)
    {
        stages.Add([]);
        return Along(tween);
    }

    /// <summary>Begins together with the last part.</summary>
    public Sequence Along(Tween tween)
    {
        if (stages.Count == 0)
            stages.Add([]);
        Object.Host.Tweens.Release(tween);
        stages[^1].Add(tween);
        return this;
    }

    public Sequence Wait(float seconds) => Next(new Interval(Object).After(seconds));

    public Sequence Call(Action method) => Next(new Interval(Object).Then(method));

    private protected override double Play(double seconds)
    {
        var atRestart = double.PositiveInfinity;
        while (true)
        {
            for (; stage < stages.Count; stage++)
            {
                seconds = PlayStage(stages[stage], seconds);
                if (seconds < 0 || !IsRunning)
                    return GoesOn;
            }
            if (Plays != Endless && ++played >= Plays)
                return seconds;
            PutPartsBack();
            // Parts that take no time would go round for ever.
            if (seconds >= atRestart)
                return GoesOn;
            atRestart = seconds;
        }
    }

    private protected override void Rewind()
    {
        played = 0;
        PutPartsBack();
    }

    private static double PlayStage(List<Tween> tweens, double seconds)
    {
        var left = seconds;
        foreach (var tween in tweens)
        {
            if (tween.IsRunning)
                left = Math.Min(left, tween.PlayAsPart(seconds));
        }
        return left;
    }

    private void PutPartsBack()
    {
        for (stage = stages.Count; stage > 0; stage--)
        {
            foreach (var tween in stages[stage - 1])
                tween.PutBack();
        }
    }

    /// <summary>Nothing but its delay and its completion call.</summary>
    private sealed class Interval(SceneObject item) : Tween(item, null)
    {
        private protected override double Play(double seconds) => seconds;
        private protected override void Rewind() { }
    }
}
