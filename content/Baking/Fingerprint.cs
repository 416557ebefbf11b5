using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Security.Cryptography;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Baking;

/// <summary>
/// Tells whether a picture or sound must be made again. The fingerprint covers all code of the content that can run while it
/// is made, the values that this code was given, and the versions of the packages that it uses. So a new piece of furniture
/// in the kit, a comment or a moved object touches no finished picture, while a changed wood touches all that show it.
/// </summary>
/// <remarks>The engine and .NET count by the names of what is called there, not by their code: they change often and paint nothing.</remarks>
public sealed class Fingerprint
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<MethodBase, MethodCode> Codes = [];
    private static readonly ConcurrentDictionary<MemberInfo, MemberReference> References = [];
    private static readonly ConcurrentDictionary<Type, MethodInfo[]> VirtualMethods = [];
    private static readonly ConcurrentDictionary<Type, bool> Constants = [];

    private static readonly HashSet<Type> ByValue =
        [typeof(Painting), typeof(Sculpture), typeof(Fitted), typeof(Puppet), typeof(Dog)];

    private readonly BinaryWriter text = new(new MemoryStream());
    private readonly Dictionary<object, int> numbers = new(new Identity());
    private readonly Queue<MemberInfo> unread = [];

    public static string Of(Delegate maker)
    {
        var fingerprint = new Fingerprint();
        fingerprint.AddValue(maker, "the maker");
        while (fingerprint.unread.TryDequeue(out var member))
            fingerprint.Read(member);
        fingerprint.text.Flush();
        return Convert.ToHexStringLower(SHA256.HashData(((MemoryStream)fingerprint.text.BaseStream).ToArray()));
    }

    private void AddValue(object? value, string holder)
    {
        switch (value)
        {
            case null:
                text.Write("null");
                break;
            case string characters:
                AddText(characters);
                break;
            case MemberInfo member:
                Add(member);
                break;
            case Delegate call:
                foreach (var part in call.GetInvocationList())
                {
                    Add(part.Method);
                    AddValue(part.Target, holder);
                }
                break;
            case IFormattable number when (value.GetType().IsPrimitive || value is Enum or decimal) && value is not nint and not nuint:
                text.Write(number.ToString(null, CultureInfo.InvariantCulture));
                break;
            case bool or char:
                text.Write(value.ToString()!);
                break;
            case IEnumerable list when value is Array || !MemberReference.IsOurs(value.GetType().Module):
                text.Write("list");
                foreach (var item in list)
                    AddValue(item, holder);
                text.Write("end");
                break;
            default:
                AddObject(value, holder);
                break;
        }
    }

    private void AddObject(object value, string holder)
    {
        var type = value.GetType();
        if (!type.IsValueType && !MemberReference.IsOurs(type.Module) && type.Assembly != MemberReference.Engine || value is nint or nuint)
            throw new InvalidOperationException(
                $"Pictures and sounds must be made from plain data, but {holder} holds a {type.Name}. Create it in the method that uses it.");

        if (!type.IsValueType && !IsNew(value))
            return;
        Add(type);
        for (var declaring = type; declaring != null; declaring = declaring.BaseType)
            foreach (var field in declaring.GetFields(Declared & ~BindingFlags.Static))
            {
                // What is worked out only when it is needed follows from the other fields.
                if (field.FieldType.IsGenericType && field.FieldType.GetGenericTypeDefinition() == typeof(Lazy<>))
                    continue;
                IsNew(References.GetOrAdd(field, MemberReference.Of).Definition);
                var content = field.GetValue(value);
                AddValue(content is Func<SKRectI> box ? box() : content, $"{declaring.Name}.{field.Name}");      // a box counts, not how it is found
            }
    }

    // A text that is the name of an npm package stands for the files in it.
    private void AddText(string characters)
    {
        text.Write(characters);
        if (Materials.Versions.TryGetValue(characters, out var version))
            text.Write(version);
    }

    private void Add(MemberInfo member)
    {
        if (member is Type { HasElementType: true } array)
        {
            text.Write(array.Name[^1]);
            Add(array.GetElementType()!);
            return;
        }
        if (member is Type { IsGenericParameter: true } parameter)
        {
            text.Write(parameter.GenericParameterPosition);
            return;
        }

        var (definition, words, arguments) = References.GetOrAdd(member, MemberReference.Of);
        if (words != null)
            text.Write(words);
        else if (IsNew(definition))
            unread.Enqueue(definition);
        foreach (var argument in arguments)
            Add(argument);
    }

    /// <summary>
    /// Things of our own are written as numbers, in the order in which they are met: the compiler renames its hidden classes
    /// and methods whenever another one is added above them.
    /// </summary>
    private bool IsNew(object thing)
    {
        var isNew = numbers.TryAdd(thing, numbers.Count);
        text.Write(numbers[thing]);
        return isNew;
    }

    private void Read(MemberInfo member)
    {
        if (member is Type type)
            ReadType(type);
        else if (member is FieldInfo { IsStatic: true } field)
            ReadField(field);
        else if (member is MethodBase method)
            ReadMethod(method);
    }

    // Constants, finished paintings and sculptures count by their value and not by the code beside them: a new material in the palette
    // changes no other, and a picture with a teapot doesn't depend on all the things that are described beside the teapot.
    private void ReadField(FieldInfo field)
    {
        if (field.DeclaringType == typeof(Packages))
            return;     // only where the packages lie: copies of the project share their products, and the files in them count by name and version
        if (field.IsInitOnly && !field.DeclaringType!.ContainsGenericParameters
            && (ByValue.Contains(field.FieldType) || Constants.GetOrAdd(field.FieldType, type => IsConstant(type))))
            AddValue(field.GetValue(null), field.Name);
        else
            AddInitializer(field.DeclaringType!);
    }

    private static bool IsConstant(Type type, int depth = 0)
    {
        const int deepest = 8;      // or a type that holds its like would never end
        if (type == typeof(string) || type.IsEnum || type.IsPrimitive && type != typeof(nint) && type != typeof(nuint))
            return true;
        return depth < deepest && !type.IsPrimitive && (type.IsValueType || type.IsSealed && type.BaseType == typeof(object) && MemberReference.IsOurs(type.Module))
            && type.GetFields(Declared & ~BindingFlags.Static).All(part => (type.IsValueType || part.IsInitOnly) && IsConstant(part.FieldType, depth + 1));
    }

    private void ReadMethod(MethodBase method)
    {
        var declaring = method.DeclaringType!;
        if (!method.IsStatic)
            Add(declaring);
        if (!declaring.Attributes.HasFlag(TypeAttributes.BeforeFieldInit))
            AddInitializer(declaring);      // a written one runs with the first call, any other with the first use of a field

        var code = Codes.GetOrAdd(method, MethodCode.Of);
        text.Write(code.Instructions.Length);
        text.Write(code.Instructions);
        foreach (var name in code.Named)
            AddValue(name, method.Name);
    }

    private void AddInitializer(Type type)
    {
        if (type.TypeInitializer is { } initializer)
            Add(initializer);
    }

    // What is called by way of a base class or an interface shows in no instruction, so all of it counts.
    private void ReadType(Type type)
    {
        if (type.BaseType is { } parent)
            Add(parent);
        foreach (var method in VirtualMethods.GetOrAdd(type, type => [.. type.GetMethods(Declared).Where(method => method.IsVirtual)]))
        {
            text.Write(method.Name);
            Add(method);
        }
    }

    /// <summary>Members are the same when they mean the same, values only when they are one object.</summary>
    private sealed class Identity : IEqualityComparer<object>
    {
        public new bool Equals(object? a, object? b) => a is MemberInfo ? a.Equals(b) : ReferenceEquals(a, b);

        public int GetHashCode(object thing) =>
            thing is MemberInfo ? thing.GetHashCode() : System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(thing);
    }
}
