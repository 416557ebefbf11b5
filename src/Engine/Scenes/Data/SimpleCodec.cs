/*
 * Turns plain values into JSON and back by means of a pair of delegates. TryMake picks the pair
 * for a type, and ValueCodec.Make asks it before it tries the other codecs. Write and Read only
 * pass the value on and ignore the links, as no value here refers to an object. Copy is inherited
 * and hands back the same boxed value.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace BrindleCove.Engine;

internal sealed class SimpleCodec(Action<Utf8JsonWriter, object?> write, Func<JsonElement, object?> read) : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links) => write(json, value);
    public override object? Read(JsonElement json, ILinkReader links) => read(json);

    public static SimpleCodec? TryMake(Type type)
    {
        // Enumerations are stored by number, not by name: a member may be renamed, but a changed
        // number gives old files another meaning. Enum.ToObject turns the number back into a boxed
        // value of the enumeration itself.
        if (type.IsEnum)
            return new((json, value) => json.WriteNumberValue(Convert.ToInt64(value)), json => Enum.ToObject(type, json.GetInt64()));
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
        // Null is no failure here: it sends ValueCodec.Make on to texts, links, lists and records.
        return null;
    }

    // JSON has no number for "without limit".
    private static void WriteFloat(Utf8JsonWriter json, float value)
    {
        // WriteNumberValue throws for infinities and NaN, so these go out as text: positive
        // infinity becomes "Infinity".
        if (float.IsFinite(value))
            json.WriteNumberValue(value);
        else
            json.WriteStringValue(value.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// The kind of the JSON value tells which form WriteFloat chose; both sides need the invariant
    /// culture to agree.
    /// </summary>
    private static float ReadFloat(JsonElement json) =>
        json.ValueKind == JsonValueKind.String ? float.Parse(json.GetString()!, CultureInfo.InvariantCulture) : json.GetSingle();

    public static void WriteNumbers(Utf8JsonWriter json, params ReadOnlySpan<float> numbers)
    {
        // A Vector2 of 1.5 and 2 becomes [1.5,2]. Only position tells the numbers apart, so
        // readers must take them in the order written.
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
