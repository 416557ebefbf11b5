namespace BrindleCove.Engine;

/// <summary>
/// Something that changes by itself over time. It goes on while its object is hidden and ends silently with the
/// object. A routine can wait for it: <c>yield return item.MoveTo(place, 0.4f);</c>
/// </summary>
public abstract class Tween
{
    /// <summary>For repeating without end. In game time it moves with <see cref="Clock.BreathDelta"/>.</summary>
    public const int Endless = int.MaxValue;

    /// <summary>Forgives the sum of many small frames, in seconds.</summary>
    protected const double Tolerance = 1e-6;

    /// <summary>What <see cref="Play"/> says while there is time left to play.</summary>
    protected const double GoesOn = -1;

    private enum Phase { Playing, Paused, AtEnd, Over }

    private readonly List<Action> completed = [];
    private Phase phase;
    private double waited;

    private protected Tween(SceneObject item, Component? component)
    {
        Object = item;
        Component = component;
        item.Host.Tweens.Add(this);
    }

    /// <summary>True from its start, with the delay and all pauses, until it has ended or was killed.</summary>
    public bool IsRunning => phase != Phase.Over;

    internal SceneObject Object { get; }
    internal Component? Component { get; }
    internal float Delay { get; set; }
    internal int Plays { get; set; } = 1;
    internal bool IsReal { get; set; }

    private bool IsOrphan => Object.IsDestroyed || Component is { IsDestroyed: true };

    public void Pause()
    {
        if (phase == Phase.Playing)
            phase = Phase.Paused;
    }

    public void Resume()
    {
        if (phase == Phase.Paused)
            phase = Phase.Playing;
    }

    /// <summary>Puts everything back to where the tween began and plays it again, delay included.</summary>
    public void Restart()
    {
        if (IsOrphan)
            return;
        if (!IsRunning)
            Object.Host.Tweens.Add(this);
        PutBack();
    }

    /// <summary>Stops where it is; the completion call doesn't come.</summary>
    public void Kill() => phase = Phase.Over;

    /// <summary>A routine that waits for a tween goes on when it has ended, however it did.</summary>
    public static implicit operator Wait(Tween tween) => Wait.Until(() => !tween.IsRunning);

    internal void AddCompletion(Action method) => completed.Add(method);

    internal void Step(Clock clock)
    {
        if (IsOrphan)
            Kill();
        var seconds = IsReal ? clock.RealDelta : Plays == Endless ? clock.BreathDelta : clock.Delta;
        if (phase == Phase.Playing && seconds > 0 && Advance(seconds) >= 0)
            phase = Phase.AtEnd;
    }

    /// <summary>Plays on within a sequence, which calls at once what comes at the end.</summary>
    internal double PlayAsPart(double seconds)
    {
        var left = IsOrphan ? seconds : Advance(seconds);
        if (left >= 0)
        {
            phase = Phase.AtEnd;
            Complete();
        }
        return left;
    }

    /// <summary>Ready to play again from where it began.</summary>
    internal void PutBack()
    {
        phase = Phase.Playing;
        waited = 0;
        if (!IsOrphan)
            Rewind();
    }

    /// <summary>Plays on and returns the seconds left over after the end, or <see cref="GoesOn"/>.</summary>
    private double Advance(double seconds)
    {
        if (waited < Delay)
        {
            waited += seconds;
            seconds = waited - Delay;
            if (seconds < -Tolerance)
                return GoesOn;
            waited = Delay;
        }
        return Play(Math.Max(0, seconds));
    }

    /// <summary>Runs the completion calls if the end was reached in this frame and nobody has killed it since.</summary>
    internal void Complete()
    {
        if (phase != Phase.AtEnd)
            return;
        phase = Phase.Over;
        for (var i = 0; i < completed.Count && !IsOrphan; i++)
        {
            if (completed[i].Target is not Component { IsDestroyed: true })
                completed[i]();
        }
    }

    private protected abstract double Play(double seconds);

    private protected abstract void Rewind();
}

/// <summary>Options that all tweens have; each returns the tween, so that they line up.</summary>
public static class TweenOptions
{
    /// <summary>Begins later. Only then the start value is read.</summary>
    public static T After<T>(this T tween, float seconds) where T : Tween
    {
        tween.Delay = seconds;
        return tween;
    }

    /// <summary>Calls a method at the end, after the last value is set. Several are called in their order.</summary>
    public static T Then<T>(this T tween, Action method) where T : Tween
    {
        tween.AddCompletion(method);
        return tween;
    }

    /// <summary>Plays it several times, each time from the start value.</summary>
    public static T Repeat<T>(this T tween, int times = Tween.Endless) where T : Tween
    {
        tween.Plays = times;
        return tween;
    }

    /// <summary>Goes on while the game is paused.</summary>
    public static T InRealTime<T>(this T tween) where T : Tween
    {
        tween.IsReal = true;
        return tween;
    }
}
