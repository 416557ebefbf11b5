namespace BrindleCove.Engine;

/// <summary>
/// An event that scenes and code can listen to. Calls written in a scene come first, in their order, and stay;
/// listeners that code adds follow. Adding or removing during a call takes effect with the next one.
/// </summary>
public sealed class SceneEvent
{
    private Action[] listeners = [];

    /// <summary>What the scene has bound, as data.</summary>
    public List<SceneCall> AuthoredCalls { get; } = [];

    public bool HasListeners => AuthoredCalls.Count > 0 || listeners.Length > 0;

    /// <summary>Binds a public operation of a component, as scenes do; it is stored by name.</summary>
    public SceneEvent Calls(Action operation) => Author(operation, null, hasArgument: false);

    /// <summary>Binds a public operation with one fixed number, text, flag or object.</summary>
    public SceneEvent Calls<T>(Action<T> operation, T argument) => Author(operation, argument, hasArgument: true);

    public void Add(Action listener) => listeners = [.. listeners, listener];

    /// <summary>Removes one listener; one that was added twice stays once.</summary>
    public void Remove(Action listener)
    {
        var at = Array.IndexOf(listeners, listener);
        if (at >= 0)
            listeners = [.. listeners[..at], .. listeners[(at + 1)..]];
    }

    public void RemoveAll() => listeners = [];

    public void Raise()
    {
        var current = listeners;
        for (var i = 0; i < AuthoredCalls.Count; i++)
            AuthoredCalls[i].Invoke();
        foreach (var listener in current)
            listener();
    }

    private SceneEvent Author(Delegate operation, object? argument, bool hasArgument)
    {
        if (operation.Target is not Component target)
            throw new ArgumentException($"'{operation.Method.Name}' is no method of a component. Bind a public method, not a lambda.");
        AuthoredCalls.Add(new SceneCall(target, operation.Method, argument, hasArgument));
        return this;
    }
}

/// <summary>An event that carries a value.</summary>
public sealed class SceneEvent<T>
{
    private Action<T>[] listeners = [];

    public void Add(Action<T> listener) => listeners = [.. listeners, listener];

    public void Remove(Action<T> listener)
    {
        var at = Array.IndexOf(listeners, listener);
        if (at >= 0)
            listeners = [.. listeners[..at], .. listeners[(at + 1)..]];
    }

    public void Raise(T value)
    {
        foreach (var listener in listeners)
            listener(value);
    }
}
