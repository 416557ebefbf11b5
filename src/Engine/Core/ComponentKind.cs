/*
 * Reflects on a component class at first use and caches the answers by type, so that components of
 * one class share them.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace BrindleCove.Engine;

/// <summary>What the engine knows about a component class: its turn and the per-frame steps it has.</summary>
internal sealed class ComponentKind
{
    private static readonly ConcurrentDictionary<Type, ComponentKind> kinds = new();

    public int Order { get; }
    public bool HasFrame { get; }
    public bool HasLateFrame { get; }
    public bool HearsPointer { get; }

    public static ComponentKind Of(Type type) => kinds.GetOrAdd(type, static t => new ComponentKind(t));

    private ComponentKind(Type type)
    {
        Order = type.GetCustomAttribute<RunOrderAttribute>(inherit: true)?.Order ?? 0;
        HasFrame = Overrides(type, "Frame");
        HasLateFrame = Overrides(type, "LateFrame");
        HearsPointer = typeof(IPointerHandler).IsAssignableFrom(type) || typeof(IHoverHandler).IsAssignableFrom(type);
    }

    /// <summary>
    /// GetMethod finds the most derived version of the step, so its declaring type is Component
    /// only when no class below overrides it; the empty parameter list keeps overloads with
    /// parameters out.
    /// </summary>
    private static bool Overrides(Type type, string step) =>
        type.GetMethod(step, BindingFlags.Instance | BindingFlags.NonPublic, [])?.DeclaringType != typeof(Component);
}
