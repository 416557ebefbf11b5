/*
 * Decides which components get their start, frame and late-frame steps, and in what order. Join
 * and Leave only edit the lists; RunFrames rebuilds two sorted arrays when something has changed,
 * and RunLateFrames reuses them as they are, so it relies on RunFrames having run before it.
 */
namespace BrindleCove.Engine;

/// <summary>
/// The components that take part in frames, by execution order and then tree order.
/// Those that join during a frame have their first turn in the next.
/// </summary>
internal sealed class StepList
{
    private readonly List<Component> members = [];
    private readonly List<Component> waiting = [];
    private readonly List<Component> starting = [];
    private Component[] frames = [];
    private Component[] lateFrames = [];
    private bool isStale;

    public void Join(Component component)
    {
        if (component.Kind.HasFrame || component.Kind.HasLateFrame)
        {
            members.Add(component);
            isStale = true;
        }
        if (!component.HasStarted)
            waiting.Add(component);
    }

    public void Leave(Component component)
    {
        if ((component.Kind.HasFrame || component.Kind.HasLateFrame) && members.Remove(component))
            isStale = true;
        if (!component.HasStarted)
            waiting.Remove(component);
    }

    public void OrderChanged() => isStale = true;

    /// <summary>Runs what is due, also steps that become due by these.</summary>
    public void RunStarts()
    {
        // A start may let other components join. They land in waiting, so the list being walked
        // stays unchanged and the next pass takes them.
        while (waiting.Count > 0)
        {
            starting.AddRange(waiting);
            waiting.Clear();
            TurnOrder.Sort(starting);
            foreach (var component in starting)
            {
                // An earlier start in this pass may have disabled or destroyed this one, and Leave
                // doesn't reach into starting.
                if (component is { IsEnabled: true, HasStarted: false, IsDestroyed: false })
                    component.Start();
            }
            starting.Clear();
        }
    }

    public void RunFrames()
    {
        if (isStale)
            Sort();
        // Joining or leaving during a step alters members, not this array, so TakesPart is asked
        // right before each step.
        foreach (var component in frames)
        {
            if (component.TakesPart)
                component.StepFrame();
        }
    }

    public void RunLateFrames()
    {
        foreach (var component in lateFrames)
        {
            if (component.TakesPart)
                component.StepLateFrame();
        }
    }

    private void Sort()
    {
        isStale = false;
        TurnOrder.Sort(members);
        frames = [.. members.Where(c => c.Kind.HasFrame)];
        lateFrames = [.. members.Where(c => c.Kind.HasLateFrame)];
    }
}
