using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace BrindleCove.Engine;

/// <summary>One public field or property that a scene stores.</summary>
internal sealed class Member(string name, Type type, Func<object, object?> get, Action<object, object?> set)
{
    private ValueCodec? codec;

    public string Name { get; } = name;
    public Type Type { get; } = type;
    public ValueCodec Codec => codec ??= ValueCodec.For(Type);
    public object? Get(object owner) => get(owner);
    public void Set(object owner, object? value) => set(owner, value);
}

/// <summary>
/// What a scene stores of a class: its public fields, its properties that can be read and set, and its events.
/// </summary>
internal sealed class MemberList
{
    private static readonly ConcurrentDictionary<Type, MemberList> lists = new();

    public IReadOnlyList<Member> All { get; }

    public static MemberList Of(Type type) => lists.GetOrAdd(type, static t => new MemberList(t));

    private MemberList(Type type)
    {
        var found = new List<Member>();
        foreach (var member in type.GetMembers(BindingFlags.Public | BindingFlags.Instance).OrderBy(Depth))
        {
            if (member.DeclaringType == typeof(Component) || member.GetCustomAttribute<RuntimeAttribute>() is not null)
                continue;
            if (member is FieldInfo field && !IsDelegate(field.FieldType))
                Add(found, field.Name, field.FieldType, field.GetValue, field.IsInitOnly ? null : field.SetValue);
            else if (member is PropertyInfo { CanRead: true } property && !IsDelegate(property.PropertyType) && property.GetIndexParameters().Length == 0)
                Add(found, property.Name, property.PropertyType, property.GetValue, property.SetMethod is { IsPublic: true } ? property.SetValue : null);
        }
        All = found;
    }

    private static int Depth(MemberInfo member)
    {
        var depth = 0;
        for (var type = member.DeclaringType; type is not null; type = type.BaseType)
            depth++;
        return depth;
    }

    private static bool IsDelegate(Type type) => typeof(Delegate).IsAssignableFrom(type);

    /// <summary>Lists and events that can't be replaced are filled in place.</summary>
    private static void Add(List<Member> found, string name, Type type, Func<object, object?> get, Action<object, object?>? set)
    {
        if (found.Exists(member => member.Name == name))
            return;
        if (set is not null)
            found.Add(new(name, type, get, set));
        else if (type == typeof(SceneEvent))
            found.Add(new(name, type, get, (owner, value) => Refill((SceneEvent)get(owner)!, (SceneEvent)value!)));
        else if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            found.Add(new(name, type, get, (owner, value) => Refill((IList)get(owner)!, (IList)value!)));
    }

    private static void Refill(SceneEvent target, SceneEvent source)
    {
        target.AuthoredCalls.Clear();
        target.AuthoredCalls.AddRange(source.AuthoredCalls);
    }

    private static void Refill(IList target, IList source)
    {
        target.Clear();
        foreach (var item in source)
            target.Add(item);
    }
}
