using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>The saved fields of a record type: public and not marked [NonSerialized], those of a base class first.</summary>
internal sealed class RecordShape
{
    internal sealed record Field(JsonEncodedText Name, FieldInfo Info);

    private static readonly ConcurrentDictionary<Type, RecordShape> Known = new();

    public Field[] Fields { get; }

    private readonly Dictionary<string, Field> byName;

    private RecordShape(Type type)
    {
        var lineage = new Stack<Type>();
        for (var owner = type; owner is not null; owner = owner.BaseType)
            lineage.Push(owner);

        Fields = [.. lineage
            .SelectMany(owner => owner.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            .Where(field => !field.IsInitOnly && !field.IsDefined(typeof(NonSerializedAttribute)))
            .Select(field => new Field(JsonEncodedText.Encode(field.Name), field))];
        byName = Fields.ToDictionary(field => field.Info.Name);
    }

    public static RecordShape Of(Type type) => Known.GetOrAdd(type, static type => new RecordShape(type));

    public static Type ItemType(Type listType) => listType.GetElementType() ?? listType.GetGenericArguments()[0];

    /// <summary>
    /// The field whose name the reader stands on. Files hold the fields in order, so the next one is tried first.
    /// </summary>
    public Field? Find(in Utf8JsonReader reader, ref int expected)
    {
        if (expected < Fields.Length && reader.ValueTextEquals(Fields[expected].Name.EncodedUtf8Bytes))
            return Fields[expected++];
        if (!byName.TryGetValue(reader.GetString()!, out var field))
            return null;
        expected = Array.IndexOf(Fields, field) + 1;
        return field;
    }
}
