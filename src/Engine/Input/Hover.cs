namespace BrindleCove.Engine;

/// <summary>Tells handlers that the pointer has come over their object or something below it, and that it has gone.</summary>
internal sealed class Hover(Pointer pointer, HitTest hits)
{
    private List<IHoverHandler> under = [];
    private List<IHoverHandler> before = [];

    public void Update()
    {
        (under, before) = (before, under);
        under.Clear();
        var hit = pointer.IsInWindow ? hits.Top(pointer.Position) : null;
        Collect(hit);
        if (before.Count == 0 && under.Count == 0)
            return;

        var now = new PointerEvent { Position = pointer.Position, World = hit?.Camera.ScreenToWorld(pointer.Position) ?? default };
        foreach (var handler in before)
        {
            if (!under.Contains(handler))
                Handling.Tell(handler, now, static (handler, pointer) => handler.PointerLeft(pointer));
        }
        for (var i = 0; i < under.Count; i++)
        {
            if (!before.Contains(under[i]))
                Handling.Tell(under[i], now, static (handler, pointer) => handler.PointerEntered(pointer));
        }
    }

    /// <summary>A component is hidden or goes off.</summary>
    public void Lose(Component component)
    {
        if (component is IHoverHandler handler && under.Remove(handler))
            Handling.Tell(handler, default, static (handler, pointer) => handler.PointerLeft(pointer));
    }

    private void Collect(Hit? hit)
    {
        var item = hit?.Target.Object;
        while (item is not null)
        {
            for (var i = 0; i < item.Components.Count; i++)
            {
                if (item.Components[i] is IHoverHandler handler && item.Components[i].IsOn)
                    under.Add(handler);
            }
            item = item.Parent;
        }
    }
}
