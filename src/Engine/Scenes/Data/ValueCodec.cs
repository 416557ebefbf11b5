using System.Collections.Concurrent;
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
        if (type == typeof(string))
            return new TextCodec();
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

    string? ReadText(JsonElement json);

    /// <exception cref="InvalidDataException">The scene may not bind the operation.</exception>
    void CheckCall(string target, MethodInfo operation);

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

internal sealed class TextCodec : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links) => json.WriteStringValue((string?)value);
    public override object? Read(JsonElement json, ILinkReader links) => links.ReadText(json);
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
