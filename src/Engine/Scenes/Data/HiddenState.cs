using System.Collections;
using System.Reflection;

namespace BrindleCove.Engine;

/// <summary>
/// A scene file holds only public members. What a component keeps elsewhere while its scene is built would be lost without a
/// word; this finds it by filling a new component with the public members alone.
/// </summary>
internal static class HiddenState
{
    private const BindingFlags Private = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The names of private fields and properties whose contents a copy of the component lacks.</summary>
    public static IEnumerable<string> Of(Component component)
    {
        var copy = (Component)Activator.CreateInstance(component.GetType())!;
        new SceneObject().Add(copy);
        TreeCopier.CopyMembers(component, copy, new LinkMap());

        for (var type = component.GetType(); type != typeof(Component); type = type.BaseType!)
            foreach (var field in type.GetFields(Private))
                if (!AreAlike(field.GetValue(component), field.GetValue(copy)))
                    yield return field.Name.Split('<', '>') is [_, var property, ..] ? property : field.Name;
    }

    // Lists and records of the copy are new ones: they count as alike when they hold as much.
    private static bool AreAlike(object? one, object? other) => one switch
    {
        null => other is null,
        ICollection items => other is ICollection others && items.Count == others.Count,
        ValueType or string => one.Equals(other),
        _ => other is not null,
    };
}
