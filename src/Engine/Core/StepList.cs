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
        while (waiting.Count > 0)
        {
            starting.AddRange(waiting);
            waiting.Clear();
            TurnOrder.Sort(starting);
            foreach (var component in starting)
            {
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

/// <summary>Execution order of the class, then place in the tree.</summary>
internal static class TurnOrder
{
    public static void Sort(List<Component> components)
    {
        if (components.Count < 2)
            return;
        foreach (var component in components)
            component.Object.Scene?.NumberTheTree();
        components.Sort(static (a, b) => Compare(a, b));
    }

    private static int Compare(Component a, Component b)
    {
        var byOrder = a.Kind.Order.CompareTo(b.Kind.Order);
        if (byOrder != 0)
            return byOrder;
        var byScene = (a.Object.Scene?.Number ?? 0).CompareTo(b.Object.Scene?.Number ?? 0);
        if (byScene != 0)
            return byScene;
        var byPlace = a.Object.TreeIndex.CompareTo(b.Object.TreeIndex);
        return byPlace != 0 ? byPlace : a.Object.IndexOf(a).CompareTo(b.Object.IndexOf(b));
    }
}
