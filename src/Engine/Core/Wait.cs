namespace BrindleCove.Engine;

/// <summary>What a routine waits for. Every wait lasts at least until the next frame.</summary>
public readonly struct Wait
{
    internal enum Kinds { Frame, Seconds, RealSeconds, Condition, EndOfFrame, Routine, Steps }

    internal Kinds Kind { get; private init; }
    internal float Duration { get; private init; }
    internal object? Target { get; private init; }

    /// <summary>The next frame; also what <c>yield return default</c> means.</summary>
    public static Wait Frame => default;

    /// <summary>After this frame's drawing is due, before destroyed objects run their last steps.</summary>
    public static Wait EndOfFrame => new() { Kind = Kinds.EndOfFrame };

    /// <summary>Game time.</summary>
    public static Wait Seconds(float seconds) => new() { Kind = Kinds.Seconds, Duration = seconds };

    /// <summary>Real time: goes on while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => new() { Kind = Kinds.RealSeconds, Duration = seconds };

    /// <summary>Until the condition, tested once a frame, is true.</summary>
    public static Wait Until(Func<bool> condition) => new() { Kind = Kinds.Condition, Target = condition };

    public static Wait For(Task task) => Until(() => task.IsCompleted);

    /// <summary>Another routine that lives on when the waiting one is stopped.</summary>
    public static Wait For(Routine routine) => new() { Kind = Kinds.Routine, Target = routine };

    /// <summary>Steps as a part of this routine: stopping it stops them.</summary>
    public static Wait For(IEnumerator<Wait> steps) => new() { Kind = Kinds.Steps, Target = steps };
}
