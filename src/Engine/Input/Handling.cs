namespace BrindleCove.Engine;

/// <summary>Calls handlers, so that one that fails doesn't end the frame.</summary>
internal static class Handling
{
    /// <summary>A component of the object that is on handles this.</summary>
    public static bool Handles<T>(this SceneObject item) where T : class
    {
        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T && components[i].IsOn)
                return true;
        }
        return false;
    }

    /// <summary>Tells all handlers of an object.</summary>
    public static void TellAll<T>(this SceneObject item, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T handler && components[i].IsOn)
                Tell(handler, pointer, call);
        }
    }

    public static void Tell<T>(T handler, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        var component = (Component)(object)handler;
        if (!component.IsDestroyed)
            component.Host.Log.Guard(component, (call, handler, pointer), static it => it.call(it.handler, it.pointer));
    }
}

/// <summary>Handlers that heard something begin. Each hears exactly one end.</summary>
internal sealed class Hearers<T> where T : class
{
    private readonly List<T> members = [];

    public bool Any => members.Count > 0;

    public void Begin(SceneObject item, PointerEvent pointer, Action<T, PointerEvent> call)
    {
        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T handler || !components[i].IsOn)
                continue;
            members.Add(handler);
            Handling.Tell(handler, pointer, call);
        }
    }

    public void Tell(PointerEvent pointer, Action<T, PointerEvent> call)
    {
        for (var i = 0; i < members.Count; i++)
            Handling.Tell(members[i], pointer, call);
    }

    public void End(PointerEvent pointer, Action<T, PointerEvent> call)
    {
        while (members.Count > 0)
        {
            var handler = members[0];
            members.RemoveAt(0);
            Handling.Tell(handler, pointer, call);
        }
    }

    /// <summary>Ends it for one that is hidden or switched off.</summary>
    public void Lose(Component component, PointerEvent pointer, Action<T, PointerEvent> call)
    {
        if (component is T handler && members.Remove(handler))
            Handling.Tell(handler, pointer, call);
    }
}
