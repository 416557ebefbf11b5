using System.Text.Json;

namespace BrindleCove.Engine;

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
        : (System.Collections.IList)Activator.CreateInstance(type)!;

    private void Put(System.Collections.IList list, int at, object? item)
    {
        if (type.IsArray)
            list[at] = item;
        else
            list.Add(item);
    }
}
