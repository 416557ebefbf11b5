using System.Numerics;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>The keys of a scene file, and how an object's own values stand in it. Defaults are left out.</summary>
internal static class SceneFormat
{
    public const int Version = 1;

    public const string Format = "format", Objects = "objects", Name = "name", Children = "children", Parts = "parts",
        Type = "type", Off = "off", Fields = "fields", Template = "template", Changes = "changes", Path = "path";

    public static void WriteValues(Utf8JsonWriter json, SceneObject item, SceneObject usual)
    {
        if (item.Tag != usual.Tag)
            json.WriteString("tag", item.Tag);
        if (item.Layer != usual.Layer)
            json.WriteNumber("layer", item.Layer);
        if (item.SelfShown != usual.SelfShown)
            json.WriteBoolean("shown", item.SelfShown);
        if (item.Depth != usual.Depth)
            json.WriteNumber("depth", item.Depth);
        if (item.LocalAngle != usual.LocalAngle)
            json.WriteNumber("angle", item.LocalAngle);
        WriteVector(json, "tilt", item.Tilt, usual.Tilt);
        WriteVector(json, "scale", item.LocalScale, usual.LocalScale);
        if (item.Box is null)
            WriteVector(json, "at", item.LocalPosition, usual.LocalPosition);
        else
            WriteBox(json, item.Box, usual.Box);
    }

    public static void ReadValues(JsonElement json, SceneObject item)
    {
        foreach (var value in json.EnumerateObject())
        {
            switch (value.Name)
            {
                case "tag": item.Tag = value.Value.GetString()!; break;
                case "layer": item.Layer = value.Value.GetInt32(); break;
                case "shown": item.SelfShown = value.Value.GetBoolean(); break;
                case "depth": item.Depth = value.Value.GetSingle(); break;
                case "angle": item.LocalAngle = value.Value.GetSingle(); break;
                case "tilt": item.Tilt = SimpleCodec.ReadVector(value.Value); break;
                case "scale": item.LocalScale = SimpleCodec.ReadVector(value.Value); break;
                case "at": item.LocalPosition = SimpleCodec.ReadVector(value.Value); break;
                case "box": ReadBox(value.Value, item.AddBox()); break;
            }
        }
    }

    private static void WriteVector(Utf8JsonWriter json, string key, Vector2 value, Vector2 usual)
    {
        if (value == usual)
            return;
        json.WritePropertyName(key);
        SimpleCodec.WriteNumbers(json, value.X, value.Y);
    }

    private static void WriteBox(Utf8JsonWriter json, Box box, Box? usual)
    {
        if (usual is not null && box.HasValuesOf(usual))
            return;
        json.WritePropertyName("box");
        SimpleCodec.WriteNumbers(json,
            box.AnchorMin.X, box.AnchorMin.Y, box.AnchorMax.X, box.AnchorMax.Y, box.Pivot.X, box.Pivot.Y,
            box.Offset.X, box.Offset.Y, box.SizeDelta.X, box.SizeDelta.Y);
    }

    private static void ReadBox(JsonElement json, Box box)
    {
        var at = 0;
        box.AnchorMin = Next();
        box.AnchorMax = Next();
        box.Pivot = Next();
        box.Offset = Next();
        box.SizeDelta = Next();

        Vector2 Next() => new(json[at++].GetSingle(), json[at++].GetSingle());
    }
}
