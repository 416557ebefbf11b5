/*
 * Turns record objects into JSON text and back, led by the field lists that RecordShape gives for
 * each type. Writing goes from WriteRecord through WriteValue and WriteList and returns to
 * WriteRecord for nested records; ReadRecord, ReadValue and ReadList mirror this over one
 * forward-only reader, passed by reference. Each reading method leaves the reader on the last
 * token of what it read, so that the caller's next Read finds what follows. Keys that match no
 * field are shared between the two ways through a static table: they are written again only with
 * the very object they were read into.
 */
using System.Buffers;
using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>
/// Plain records as compact JSON: their public fields under their own names, in the order of declaration.
/// Enumerations are integers, dates are in ISO form, an unset text is "" and an unset list is [].
/// </summary>
public static class RecordJson
{
    /// <summary>
    /// Without validation the writer doesn't notice a missing end or a value without a name, so the
    /// methods below must pair every start with its end themselves.
    /// </summary>
    private static readonly JsonWriterOptions WriterOptions = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        SkipValidation = true,      // the main record is written after every change
    };

    /// <summary>
    /// Keyed by the identity of the record, nested ones included, and held weakly: an entry goes
    /// when its record does. The values are parsed into memory of their own and outlive the text
    /// they came from.
    /// </summary>
    private static readonly ConditionalWeakTable<object, List<(string Key, JsonElement Value)>> unknownParts = [];

    public static byte[] Write(object record)
    {
        var text = new ArrayBufferWriter<byte>(4096);
        Write(record, text);
        return text.WrittenSpan.ToArray();
    }

    /// <summary>Writes behind what the buffer holds.</summary>
    public static void Write(object record, IBufferWriter<byte> text)
    {
        // Disposing the writer hands its last bytes to the buffer. A caller may look at the buffer
        // only after that.
        using var writer = new Utf8JsonWriter(text, WriterOptions);
        WriteRecord(writer, record, record.GetType());
    }

    /// <summary>
    /// A new record with its constructor's defaults and what the text holds. Unknown keys come from a later version: they stay with the
    /// record, and are written with it. But a text of nothing else is another record's. Null for an empty text.
    /// </summary>
    /// <exception cref="FormatException">The text is not such a record.</exception>
    public static T? Read<T>(ReadOnlySpan<byte> text) where T : class, new()
    {
        // The reader would reject a byte order mark, which takes three bytes in UTF-8.
        if (text.StartsWith("\uFEFF"u8))
            text = text[3..];
        if (text.Trim(" \t\r\n"u8).IsEmpty)
            return null;

        var reader = new Utf8JsonReader(text);
        try
        {
            var record = new T();
            reader.Read();
            Expect(reader, JsonTokenType.StartObject);
            // "{}" gives 0 known and 0 unknown and passes as a record of defaults; {"Foo":1}
            // without such a field gives 0 and 1 and is refused. Only the outermost record is
            // tested so.
            if (ReadRecord(ref reader, record) is { Known: 0, Unknown: > 0 })
                throw new FormatException("None of its fields is known.");
            while (reader.Read()) { }       // text behind the record is an error too
            return record;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or FormatException)
        {
            // The reader's getters throw InvalidOperationException for a token of the wrong kind
            // and FormatException for a number that doesn't fit. Callers see one type for all of
            // these, with the cause inside.
            throw new FormatException($"This is not the text of a {typeof(T).Name}: {error.Message}", error);
        }
    }

    private static void WriteRecord(Utf8JsonWriter writer, object record, Type type)
    {
        // For a nested record this is the declared type of the field or list item, so fields that
        // only a derived class adds are not written there.
        var shape = RecordShape.Of(type);
        writer.WriteStartObject();
        foreach (var field in shape.Fields)
        {
            writer.WritePropertyName(field.Name);
            WriteValue(writer, field.Get(record), field.Type);
        }
        // The flag spares the table lookup for types that never met an unknown key. The kept keys
        // go behind the known fields, wherever they stood before.
        if (shape.HasUnknownParts && unknownParts.TryGetValue(record, out var parts))
            foreach (var (key, value) in parts)
            {
                writer.WritePropertyName(key);
                value.WriteTo(writer);
            }
        writer.WriteEndObject();
    }

    private static void WriteValue(Utf8JsonWriter writer, object? value, Type type)
    {
        switch (value)
        {
            case int number: writer.WriteNumberValue(number); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case string text: writer.WriteStringValue(text); break;
            case float number: WriteFloat(writer, number); break;
            case double number: WriteDouble(writer, number); break;
            case long number: writer.WriteNumberValue(number); break;
            case DateTime time: writer.WriteStringValue(time); break;
            case Enum: writer.WriteNumberValue(Convert.ToInt32(value, CultureInfo.InvariantCulture)); break;
            case IList list: WriteList(writer, list, type); break;
            case null when type == typeof(string): writer.WriteStringValue(""); break;
            // The empty integer array serves for any list type, as no item of it is ever written.
            case null when typeof(IList).IsAssignableFrom(type): WriteList(writer, Array.Empty<int>(), type); break;
            // A null record is written as a fresh one with its defaults, so it comes back as an
            // object and not as null.
            default: WriteRecord(writer, value ?? Activator.CreateInstance(type)!, type); break;
        }
    }

    private static void WriteList(Utf8JsonWriter writer, IList list, Type type)
    {
        writer.WriteStartArray();
        switch (list)
        {
            // Nearly all entries of a save are integers and flags: these two loops don't box them.
            case int[] numbers:
                foreach (var number in numbers)
                    writer.WriteNumberValue(number);
                break;
            case bool[] flags:
                foreach (var flag in flags)
                    writer.WriteBooleanValue(flag);
                break;
            default:
                var itemType = RecordShape.ItemType(type);
                foreach (var item in list)
                    WriteValue(writer, item, itemType);
                break;
        }
        writer.WriteEndArray();
    }

    // JSON has no name for infinity and "not a number". One such value must not keep the rest of a record from being saved.
    private static void WriteFloat(Utf8JsonWriter writer, float number)
    {
        // NaN becomes the text "NaN", which ReadValue turns back into a number.
        if (float.IsFinite(number))
            writer.WriteNumberValue(number);
        else
            writer.WriteStringValue(number.ToString(CultureInfo.InvariantCulture));
    }

    private static void WriteDouble(Utf8JsonWriter writer, double number)
    {
        if (double.IsFinite(number))
            writer.WriteNumberValue(number);
        else
            writer.WriteStringValue(number.ToString(CultureInfo.InvariantCulture));
    }

    private static (int Known, int Unknown) ReadRecord(ref Utf8JsonReader reader, object record)
    {
        var shape = RecordShape.Of(record.GetType());
        var (expected, known, unknown) = (0, 0, 0);
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var field = shape.Find(reader, ref expected);
            // The key must be taken now: the next Read moves on to the value, and the reader can't
            // go back.
            var key = field is null ? reader.GetString()! : "";
            reader.Read();
            (known, unknown) = field is null ? (known, unknown + 1) : (known + 1, unknown);
            if (field is null)
            {
                shape.HasUnknownParts = true;
                unknownParts.GetOrCreateValue(record).Add((key, JsonElement.ParseValue(ref reader)));
            }
            else if (reader.TokenType != JsonTokenType.Null)        // null keeps the default
                field.Set(record, ReadValue(ref reader, field.Type, field.Get(record)));
        }
        return (known, unknown);
    }

    private static object? ReadValue(ref Utf8JsonReader reader, Type type, object? current)
    {
        if (typeof(IList).IsAssignableFrom(type))
            return ReadList(ref reader, type);
        // This must come before the switch, because the type code of an enumeration is that of its
        // underlying integer.
        if (type.IsEnum)
            return Enum.ToObject(type, reader.GetInt32());
        if (reader.TokenType == JsonTokenType.String && (type == typeof(float) || type == typeof(double)))
            return Convert.ChangeType(reader.GetString(), type, CultureInfo.InvariantCulture);

        switch (Type.GetTypeCode(type))
        {
            case TypeCode.Int32: return reader.GetInt32();
            case TypeCode.Boolean: return reader.GetBoolean();
            case TypeCode.String: return reader.GetString();
            case TypeCode.Single: return reader.GetSingle();
            case TypeCode.Double: return reader.GetDouble();
            case TypeCode.Int64: return reader.GetInt64();
            case TypeCode.DateTime: return reader.GetDateTime();
        }

        Expect(reader, JsonTokenType.StartObject);
        // A record that the outer constructor made is filled in place, so fields missing in the
        // text keep the values it gave them. List items have no current value and start from a new
        // instance.
        var record = current ?? Activator.CreateInstance(type)!;
        ReadRecord(ref reader, record);
        return record;
    }

    private static object ReadList(ref Utf8JsonReader reader, Type type)
    {
        Expect(reader, JsonTokenType.StartArray);
        if (type == typeof(int[]))
            return ReadIntegers(ref reader);
        if (type == typeof(bool[]))
            return ReadFlags(ref reader);

        var itemType = RecordShape.ItemType(type);
        var items = new List<object?>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            items.Add(reader.TokenType == JsonTokenType.Null ? Nothing(itemType) : ReadValue(ref reader, itemType, null));

        // An array needs its length at creation, hence the items are collected first. The result
        // replaces the field's default list as a whole: three items in the text give three, even
        // if the default held five.
        var list = (IList)(type.IsArray ? Array.CreateInstance(itemType, items.Count) : Activator.CreateInstance(type)!);
        for (var i = 0; i < items.Count; i++)
        {
            // An array is of fixed size and throws on Add, while a new list is empty and has no
            // places to assign to.
            if (type.IsArray)
                list[i] = items[i];
            else
                list.Add(items[i]);
        }
        return list;
    }

    /// <summary>What stands for an unset value of a type. No list that was read holds a null: others may have written it.</summary>
    private static object Nothing(Type type) =>
        type == typeof(string) ? "" : type.IsArray ? Array.CreateInstance(type.GetElementType()!, 0) : Activator.CreateInstance(type)!;

    private static int[] ReadIntegers(ref Utf8JsonReader reader)
    {
        var numbers = new List<int>();
        // A null or a fraction among the integers makes GetInt32 throw, and with it the whole Read
        // fails.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            numbers.Add(reader.GetInt32());
        return [.. numbers];
    }

    private static bool[] ReadFlags(ref Utf8JsonReader reader)
    {
        var flags = new List<bool>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            flags.Add(reader.GetBoolean());
        return [.. flags];
    }

    private static void Expect(in Utf8JsonReader reader, JsonTokenType token)
    {
        // Looks at the current token without moving on, so the reader must already stand on it. A
        // number in place of a list gives "StartArray expected, Number found."
        if (reader.TokenType != token)
            throw new FormatException($"{token} expected, {reader.TokenType} found.");
    }
}
