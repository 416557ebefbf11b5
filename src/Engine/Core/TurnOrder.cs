namespace BrindleCove.Engine;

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
