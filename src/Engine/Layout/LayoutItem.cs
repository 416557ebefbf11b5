namespace BrindleCove.Engine;

/// <summary>What an object wants of the layout that it stands in.</summary>
[RunOrder(RunOrder.Engine)]
public sealed class LayoutItem : Component
{
    /// <summary>Takes its share of the room that the others leave free.</summary>
    public float Share { get; set => Set(ref field, value); }

    /// <summary>Keeps its own place: for frames, badges and things that are being dragged.</summary>
    public bool IsFree { get; set => Set(ref field, value); }

    internal static bool Counts(SceneObject child) =>
        child is { SelfShown: true, Box: not null } && child.Get<LayoutItem>() is not { IsFree: true };

    private void Set<T>(ref T field, T value)
    {
        field = value;
        if (HasObject)
            Object.Parent?.ChildrenChanged();
    }
}
