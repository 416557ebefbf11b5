/*
 * Steps a stack of nested iterators until one yields a wait that takes time. Start makes the first
 * call of Advance, which runs GoOn under the log's guard. Pause then pushes a nested sequence,
 * queues behind another running routine or hands the wait to the time line. End takes the routine
 * off its owner's list and resumes those queued behind it.
 */
namespace BrindleCove.Engine;

/// <summary>A sequence of steps over time, owned by a component and ended by hiding its object.</summary>
public sealed class Routine
{
    private readonly Component owner;
    private readonly Stack<IEnumerator<Wait>> steps = new();
    private List<Routine>? waiting;

    private Routine(Component owner, IEnumerator<Wait> first)
    {
        this.owner = owner;
        steps.Push(first);
    }

    public bool IsRunning { get; private set; } = true;

    internal Component Owner => owner;

    internal static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Object.IsShown || owner.IsDestroyed)
        {
            routine.IsRunning = false;
            owner.Host.Log.Misuse(owner, "A routine was started on a hidden object and can't run. Use After, or show the object first.");
            return routine;
        }
        (owner.Routines ??= []).Add(routine);
        // The routine is already in the owner's list, so StopRoutines called within this first
        // step ends it too.
        routine.Advance();
        return routine;
    }

    /// <summary>Ends the routine. One that stops itself runs on to its next wait.</summary>
    public void Stop()
    {
        if (IsRunning)
            End(atOnce: false);
    }

    internal void Advance()
    {
        if (!owner.Host.Log.Guard(owner, this, static routine => routine.GoOn()))
            Stop();
    }

    private void GoOn()
    {
        while (IsRunning && steps.TryPeek(out var current))
        {
            if (current.MoveNext())
            {
                // The step itself may have stopped the routine; its wait is then dropped.
                if (IsRunning && !Pause(current.Current))
                    return;
            }
            else if (IsRunning)
            {
                // The sequence that yielded this one goes on in the same call.
                steps.Pop();
            }
        }
        if (IsRunning)
            End(atOnce: true);
    }

    /// <summary>Begins a wait; true when the routine goes on at once.</summary>
    private bool Pause(Wait wait)
    {
        switch (wait.Kind)
        {
            case Wait.Kinds.Steps:
                steps.Push((IEnumerator<Wait>)wait.Target!);
                return true;
            case Wait.Kinds.Routine when wait.Target is Routine { IsRunning: true } other:
                (other.waiting ??= []).Add(this);
                return false;
            default:
                owner.Host.TimeLine.AddWait(this, wait);
                return false;
        }
    }

    private void End(bool atOnce)
    {
        // Cleared before the waiters go on, so one that waits for this routine again goes to the
        // time line and not into the list being looped over.
        IsRunning = false;
        owner.Routines?.Remove(this);
        if (waiting is null)
            return;
        foreach (var routine in waiting)
        {
            if (atOnce)
                routine.Advance();
            else
                owner.Host.TimeLine.AddWait(routine, Wait.Frame);
        }
        waiting = null;
    }
}
