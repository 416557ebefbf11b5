using System.Collections.Concurrent;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>
/// How one type of value is written to a scene file, read from it, and copied with its links when a tree is copied.
/// Scenes hold numbers, texts, flags, enumerations, vectors, colours, plain records, lists, events, and links.
/// </summary>
internal abstract class ValueCodec
{
    private static readonly ConcurrentDictionary<Type, ValueCodec> codecs = new();

    public abstract void Write(Utf8JsonWriter json, object? value, ILinkWriter links);
    public abstract object? Read(JsonElement json, ILinkReader links);

    /// <summary>A value of its own for the copy; what can't change is shared.</summary>
    public virtual object? Copy(object? value, LinkMap links) => value;

    public static ValueCodec For(Type type) => codecs.GetOrAdd(type, Make);

    private static ValueCodec Make(Type type)
    {
        if (SimpleCodec.TryMake(type) is { } simple)
            return simple;
        if (Nullable.GetUnderlyingType(type) is { } inner)
            return new NullableCodec(For(inner));
        if (type == typeof(SceneEvent))
            return new EventCodec();
        if (type == typeof(SoundClip))
            return new SoundCodec();
        if (type == typeof(SceneObject) || type.IsInterface && !type.IsGenericType || typeof(Component).IsAssignableFrom(type))
            return new LinkCodec(type);
        if (type.IsArray || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return new ListCodec(type);
        return new RecordCodec(type);
    }
}

internal interface ILinkWriter
{
    string NameOf(object target);

    /// <summary>Hears of each picture and sound.</summary>
    void Note(object asset);

    /// <summary>Says why the value that is being written can't be read back.</summary>
    void Refuse(string why);
}

internal interface ILinkReader
{
    object Resolve(string name);
    Type TypeNamed(string name);

    /// <summary>The bytes of another entry of the scene's bundle.</summary>
    byte[] ReadEntry(string name);
}

/// <summary>The copies of objects and components; links that lead out of the copied tree stay as they are.</summary>
internal sealed class LinkMap
{
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public void Add(object original, object copy) => copies.Add(original, copy);
    public object Of(object original) => copies.GetValueOrDefault(original, original);
}

internal sealed class LinkCodec(Type type) : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        if (value is null)
            json.WriteNullValue();
        else
            json.WriteStringValue(links.NameOf(value));
    }

    public override object? Read(JsonElement json, ILinkReader links)
    {
        if (json.GetString() is not { } name)
            return null;
        var target = links.Resolve(name);
        return type.IsInstanceOfType(target) ? target : throw new InvalidDataException($"'{name}' is no {type.Name}.");
    }

    public override object? Copy(object? value, LinkMap links) => value is null ? null : links.Of(value);
}

/// <summary>A sound by name and exact length; its bytes stay in the bundle until it is played.</summary>
internal sealed class SoundCodec : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        if (value is not SoundClip clip)
        {
            json.WriteNullValue();
            return;
        }
        links.Note(clip);
        json.WriteStartArray();
        json.WriteStringValue(clip.Name);
        json.WriteNumberValue(clip.Seconds);
        json.WriteEndArray();
    }

    public override object? Read(JsonElement json, ILinkReader links)
    {
        if (json.ValueKind == JsonValueKind.Null)
            return null;
        var name = json[0].GetString()!;
        return new SoundClip(name, json[1].GetSingle(), () => links.ReadEntry(name));
    }
}

internal sealed class NullableCodec(ValueCodec inner) : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        if (value is null)
            json.WriteNullValue();
        else
            inner.Write(json, value, links);
    }

    public override object? Read(JsonElement json, ILinkReader links) =>
        json.ValueKind == JsonValueKind.Null ? null : inner.Read(json, links);

    public override object? Copy(object? value, LinkMap links) => value is null ? null : inner.Copy(value, links);
}

internal sealed class SimpleCodec(Action<Utf8JsonWriter, object?> write, Func<JsonElement, object?> read) : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links) => write(json, value);
    public override object? Read(JsonElement json, ILinkReader links) => read(json);

    public static SimpleCodec? TryMake(Type type)
    {
        if (type.IsEnum)
            return new((json, value) => json.WriteNumberValue(Convert.ToInt64(value)), json => Enum.ToObject(type, json.GetInt64()));
        if (type == typeof(string))
            return new((json, value) => json.WriteStringValue((string?)value), json => json.GetString());
        if (type == typeof(bool))
            return new((json, value) => json.WriteBooleanValue((bool)value!), json => json.GetBoolean());
        if (type == typeof(int))
            return new((json, value) => json.WriteNumberValue((int)value!), json => json.GetInt32());
        if (type == typeof(uint))
            return new((json, value) => json.WriteNumberValue((uint)value!), json => json.GetUInt32());
        if (type == typeof(long))
            return new((json, value) => json.WriteNumberValue((long)value!), json => json.GetInt64());
        if (type == typeof(float))
            return new((json, value) => WriteFloat(json, (float)value!), json => ReadFloat(json));
        if (type == typeof(double))
            return new((json, value) => json.WriteNumberValue((double)value!), json => json.GetDouble());
        if (type == typeof(Vector2))
            return new((json, value) => WriteNumbers(json, ((Vector2)value!).X, ((Vector2)value).Y), json => ReadVector(json));
        if (type == typeof(Vector4))
            return new((json, value) => WriteVector(json, (Vector4)value!), json => ReadFour(json));
        if (type == typeof(Colour))
            return new((json, value) => WriteColour(json, (Colour)value!), json => ReadColour(json));
        return null;
    }

    // JSON has no number for "without limit".
    private static void WriteFloat(Utf8JsonWriter json, float value)
    {
        if (float.IsFinite(value))
            json.WriteNumberValue(value);
        else
            json.WriteStringValue(value.ToString(CultureInfo.InvariantCulture));
    }

    private static float ReadFloat(JsonElement json) =>
        json.ValueKind == JsonValueKind.String ? float.Parse(json.GetString()!, CultureInfo.InvariantCulture) : json.GetSingle();

    public static void WriteNumbers(Utf8JsonWriter json, params ReadOnlySpan<float> numbers)
    {
        json.WriteStartArray();
        foreach (var number in numbers)
            json.WriteNumberValue(number);
        json.WriteEndArray();
    }

    public static Vector2 ReadVector(JsonElement json) => new(json[0].GetSingle(), json[1].GetSingle());

    private static void WriteVector(Utf8JsonWriter json, Vector4 v) => WriteNumbers(json, v.X, v.Y, v.Z, v.W);

    private static Vector4 ReadFour(JsonElement json) =>
        new(json[0].GetSingle(), json[1].GetSingle(), json[2].GetSingle(), json[3].GetSingle());

    private static void WriteColour(Utf8JsonWriter json, Colour c) => WriteNumbers(json, c.R, c.G, c.B, c.A);

    private static Colour ReadColour(JsonElement json) =>
        new(json[0].GetSingle(), json[1].GetSingle(), json[2].GetSingle(), json[3].GetSingle());
}

internal sealed class ListCodec : ValueCodec
{
    private readonly Type type;
    private readonly Type itemType;
    private readonly ValueCodec items;

    public ListCodec(Type type)
    {
        this.type = type;
        itemType = type.GetElementType() ?? type.GetGenericArguments()[0];
        items = For(itemType);
    }

    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        if (value is null)
        {
            json.WriteNullValue();
            return;
        }
        json.WriteStartArray();
        foreach (var item in (System.Collections.IList)value)
            items.Write(json, item, links);
        json.WriteEndArray();
    }

    public override object? Read(JsonElement json, ILinkReader links)
    {
        if (json.ValueKind == JsonValueKind.Null)
            return null;
        var list = Make(json.GetArrayLength());
        var at = 0;
        foreach (var item in json.EnumerateArray())
            Put(list, at++, items.Read(item, links));
        return list;
    }

    public override object? Copy(object? value, LinkMap links)
    {
        if (value is not System.Collections.IList source)
            return null;
        var list = Make(source.Count);
        for (var i = 0; i < source.Count; i++)
            Put(list, i, items.Copy(source[i], links));
        return list;
    }

    private System.Collections.IList Make(int count) => type.IsArray
        ? Array.CreateInstance(itemType, count)
        : (System.Collections.IList)Activator.CreateInstance(type, count)!;

    private void Put(System.Collections.IList list, int at, object? item)
    {
        if (type.IsArray)
            list[at] = item;
        else
            list.Add(item);
    }
}

internal sealed class EventCodec : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        json.WriteStartArray();
        foreach (var call in ((SceneEvent)value!).AuthoredCalls)
        {
            if (!CanBeBound(call.Method))
                links.Refuse($"calls '{call.Method.Name}', which is no public operation without a result. Make it one.");
            json.WriteStartArray();
            json.WriteStringValue(links.NameOf(call.Target));
            json.WriteStringValue(call.Method.Name);
            if (call.HasArgument)
            {
                var type = call.Method.GetParameters()[0].ParameterType;
                json.WriteStringValue(type.FullName);
                For(type).Write(json, call.Argument, links);
            }
            json.WriteEndArray();
        }
        json.WriteEndArray();
    }

    public override object Read(JsonElement json, ILinkReader links)
    {
        var result = new SceneEvent();
        foreach (var call in json.EnumerateArray())
            result.AuthoredCalls.Add(ReadCall(call, links));
        return result;
    }

    public override object? Copy(object? value, LinkMap links)
    {
        var result = new SceneEvent();
        foreach (var call in ((SceneEvent)value!).AuthoredCalls)
        {
            var argument = call.HasArgument
                ? For(call.Method.GetParameters()[0].ParameterType).Copy(call.Argument, links)
                : null;
            result.AuthoredCalls.Add(new SceneCall((Component)links.Of(call.Target), call.Method, argument, call.HasArgument));
        }
        return result;
    }

    private static SceneCall ReadCall(JsonElement json, ILinkReader links)
    {
        var target = (Component)links.Resolve(json[0].GetString()!);
        var name = json[1].GetString()!;
        var hasArgument = json.GetArrayLength() > 2;
        var method = target.GetType()
            .GetMethods(BindingFlags.Public | BindingFlags.Instance)
            .FirstOrDefault(method => method.Name == name && CanBeBound(method) && Fits(method));
        if (method is null)
            throw new InvalidDataException($"{target.GetType().Name} has no public operation '{name}' of that form.");
        return hasArgument
            ? new(target, method, For(method.GetParameters()[0].ParameterType).Read(json[3], links), true)
            : new(target, method, null, false);

        bool Fits(MethodInfo method)
        {
            var parameters = method.GetParameters();
            return hasArgument
                ? parameters.Length == 1 && parameters[0].ParameterType.FullName == json[2].GetString()
                : parameters.Length == 0;
        }
    }

    /// <summary>Only public operations that the game's own classes declare can be bound.</summary>
    private static bool CanBeBound(MethodInfo method) =>
        method.IsPublic && method.ReturnType == typeof(void) && !method.IsGenericMethod && ComponentTypes.IsOurs(method.DeclaringType!);
}
