/*
 * Holds timed waits, conditions and delayed calls in pending until their clock reaches them.
 * RunDue moves the due entries to a second list, sorts it and runs them; repeats and unmet
 * conditions go back to pending for a later frame. Waits for the end of a frame bypass all this
 * and resume in RunEndOfFrame. Cancel reaches both lists, also while RunDue is at work.
 */
namespace BrindleCove.Engine;

/// <summary>
/// All waits of routines and all delayed calls of a game, in one order: earlier due time first,
/// then the order in which they were made. Steady frames allocate nothing.
/// </summary>
internal sealed class TimeLine(GameHost host)
{
    private struct Entry
    {
        public double Due;
        public long Number;
        /// <summary>
        /// Set to the frame after the current one, so even a delay of zero seconds can't run in the
        /// frame that made it.
        /// </summary>
        public long FirstFrame;
        public bool IsReal;
        public float Interval;
        public Component? Owner;
        public Action? Method;
        public Routine? Routine;
        public Func<bool>? Condition;
        /// <summary>
        /// Seconds past Due on the entry's own clock, worked out anew by CollectDue. It makes
        /// entries of the two clocks comparable.
        /// </summary>
        public double Overdue;
    }

    private readonly List<Entry> pending = [];
    private readonly List<Entry> due = [];
    private readonly List<Routine> endOfFrame = [];
    private readonly List<Routine> ending = [];
    private int next;
    private long lastNumber;

    /// <summary>A call that a destroyed component makes in its last steps never comes.</summary>
    public void AddCall(Component? owner, Action method, float seconds, float interval)
    {
        if (owner is { IsDestroyed: true })
            return;
        Add(new Entry
        {
            Due = host.Clock.Seconds + seconds,
            Owner = owner,
            Method = method,
            Interval = interval,
        });
    }

    public void AddWait(Routine routine, Wait wait)
    {
        if (wait.Kind == Wait.Kinds.EndOfFrame)
        {
            endOfFrame.Add(routine);
            return;
        }
        var isReal = wait.Kind == Wait.Kinds.RealSeconds;
        Add(new Entry
        {
            Due = (isReal ? host.Clock.RealSeconds : host.Clock.Seconds) + wait.Duration,
            IsReal = isReal,
            Routine = routine,
            Condition = wait.Target as Func<bool>,
        });
    }

    /// <summary>Drops the pending calls of a method, or all of the owner's calls.</summary>
    public void Cancel(Component owner, Action? method)
    {
        pending.RemoveAll(entry => IsCallOf(entry, owner, method));
        // Entries from next on have yet to run. They are blanked, not removed, because RunDue is
        // counting through the list; a blank one has neither routine nor method, so RunEntry does
        // nothing with it.
        for (var i = next; i < due.Count; i++)
        {
            if (IsCallOf(due[i], owner, method))
                due[i] = default;
        }
    }

    public void RunDue()
    {
        CollectDue();
        // The most overdue goes first: at 10.0 seconds, an entry due at 9.7 runs before one due at
        // 9.9. On a tie the lower number wins.
        due.Sort(static (a, b) => a.Overdue == b.Overdue ? a.Number.CompareTo(b.Number) : b.Overdue.CompareTo(a.Overdue));
        for (next = 0; next < due.Count;)
            RunEntry(due[next++]);
        due.Clear();
        next = 0;
    }

    public void RunEndOfFrame()
    {
        if (endOfFrame.Count == 0)
            return;
        // A routine that waits for the end of the frame again while it advances lands in
        // endOfFrame, so it resumes with the next call and leaves this loop undisturbed.
        ending.AddRange(endOfFrame);
        endOfFrame.Clear();
        foreach (var routine in ending)
            routine.Advance();
        ending.Clear();
    }

    private void Add(Entry entry)
    {
        entry.Number = ++lastNumber;
        entry.FirstFrame = host.Clock.Frame + 1;
        pending.Add(entry);
    }

    private void CollectDue()
    {
        var kept = 0;
        for (var i = 0; i < pending.Count; i++)
        {
            var entry = pending[i];
            entry.Overdue = (entry.IsReal ? host.Clock.RealSeconds : host.Clock.Seconds) - entry.Due;
            // A millionth of a second forgives the sum of many small frames.
            if (entry.Overdue >= -1e-6 && entry.FirstFrame <= host.Clock.Frame)
                due.Add(entry);
            else
                pending[kept++] = entry;
        }
        pending.RemoveRange(kept, pending.Count - kept);
    }

    private void RunEntry(Entry entry)
    {
        if (entry.Routine is { } routine)
        {
            if (!routine.IsRunning)
                return;
            if (entry.Condition is null || IsMet(entry.Condition, routine))
                routine.Advance();
            else
                Keep(entry, entry.Due);
        }
        else if (entry.Method is not null)
        {
            // The repeat is queued before the call, so the method can cancel it from within.
            // Counting from Due instead of the present time avoids drift: due at 2.0 with interval
            // 0.5 and run at 2.1, it is next due at 2.5.
            if (entry.Interval > 0)
                Keep(entry, entry.Due + entry.Interval);
            Call(entry);
        }
    }

    private void Keep(Entry entry, double dueTime)
    {
        entry.Due = dueTime;
        entry.FirstFrame = host.Clock.Frame + 1;
        pending.Add(entry);
    }

    private bool IsMet(Func<bool> condition, Routine routine)
    {
        try
        {
            return condition();
        }
        catch (Exception error) when (host.Log.Failure(routine.Owner, error))
        {
            routine.Stop();
            return false;
        }
    }

    private void Call(Entry entry) => host.Log.Guard(entry.Owner, entry.Method!, static method => method());

    private static bool IsCallOf(in Entry entry, Component owner, Action? method) =>
        entry.Owner == owner && entry.Method is not null && (method is null || entry.Method == method);
}
