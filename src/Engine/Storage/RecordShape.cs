using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>Puts a field of a derived record ahead of its base class's fields.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedFirstAttribute : Attribute;

/// <summary>
/// Saves the records of an array of fixed length as fields of the record around it: "Room1Width", "Room1Height",
/// "Room2Width" and so on.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SavedFlatAttribute(string prefix) : Attribute
{
    public string Prefix { get; } = prefix;
}

/// <summary>The saved fields of a record type: public and not marked [NonSerialized], those of a base class first.</summary>
internal sealed class RecordShape
{
    internal sealed record Field(JsonEncodedText Name, Type Type, Func<object, object?> Get, Action<object, object?> Set);

    private static readonly ConcurrentDictionary<Type, RecordShape> Known = new();

    public Field[] Fields { get; }

    /// <summary>Some record of this type came with keys that are no fields. The others needn't be looked up.</summary>
    public bool HasUnknownParts { get; set; }

    private readonly Dictionary<string, int> places = [];

    private RecordShape(Type type)
    {
        var lineage = new Stack<Type>();
        for (var owner = type; owner is not null; owner = owner.BaseType)
            lineage.Push(owner);

        Fields = [.. lineage
            .SelectMany(owner => owner.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            .Where(field => !field.IsInitOnly && !field.IsDefined(typeof(NonSerializedAttribute)))
            .OrderBy(field => !field.IsDefined(typeof(SavedFirstAttribute)))
            .SelectMany(field => field.GetCustomAttribute<SavedFlatAttribute>() is { } flat
                ? Flatten(type, field, flat.Prefix)
                : [new Field(JsonEncodedText.Encode(field.Name), field.FieldType, field.GetValue, field.SetValue)])];
        for (var i = 0; i < Fields.Length; i++)
            places.Add(Fields[i].Name.Value, i);
    }

    public static RecordShape Of(Type type) => Known.GetOrAdd(type, static type => new RecordShape(type));

    public static Type ItemType(Type listType) => listType.GetElementType() ?? listType.GetGenericArguments()[0];

    /// <summary>
    /// The field whose name the reader stands on. Files hold the fields in order, so the next one is tried first.
    /// </summary>
    public Field? Find(in Utf8JsonReader reader, ref int expected)
    {
        if (expected >= Fields.Length || !reader.ValueTextEquals(Fields[expected].Name.EncodedUtf8Bytes))
        {
            if (!places.TryGetValue(reader.GetString()!, out var place))
                return null;
            expected = place;
        }
        return Fields[expected++];
    }

    private static IEnumerable<Field> Flatten(Type type, FieldInfo array, string prefix)
    {
        var length = ((Array)array.GetValue(Activator.CreateInstance(type))!).Length;
        for (var i = 0; i < length; i++)
        {
            var place = i;
            object Item(object owner) => ((Array)array.GetValue(owner)!).GetValue(place)!;

            foreach (var field in Of(ItemType(array.FieldType)).Fields)
            {
                yield return new Field(JsonEncodedText.Encode($"{prefix}{i + 1}{field.Name}"), field.Type,
                    owner => field.Get(Item(owner)), (owner, value) => field.Set(Item(owner), value));
            }
        }
    }
}
