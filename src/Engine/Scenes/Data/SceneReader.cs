using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>
/// Reads a scene file. It creates only classes of the game's own assemblies and binds only their public operations.
/// </summary>
public sealed class SceneReader : ILinkReader
{
    private readonly Func<string, SceneObject> templates;
    private readonly Func<string, byte[]> entries;
    private readonly List<SceneObject> numbered = [];
    private readonly List<(Component Component, JsonElement Fields)> waiting = [];

    private SceneReader(Func<string, SceneObject> templates, Func<string, byte[]> entries) =>
        (this.templates, this.entries) = (templates, entries);

    /// <param name="file">The bytes of the scene file.</param>
    /// <param name="templates">Gives a template by name; the reader copies it.</param>
    /// <param name="entries">Reads the sounds that the scene names, when they are wanted.</param>
    public static SceneData Read(
        ReadOnlyMemory<byte> file,
        Func<string, SceneObject>? templates = null,
        Func<string, byte[]>? entries = null)
    {
        try
        {
            using var json = JsonDocument.Parse(file);
            var reader = new SceneReader(
                templates ?? (name => throw new InvalidDataException($"There is no template '{name}'.")),
                entries ?? (name => throw new InvalidDataException($"There is no sound '{name}'.")));
            return new SceneData(reader.ReadAll(json.RootElement));
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or KeyNotFoundException or IndexOutOfRangeException or ArgumentException or FormatException)
        {
            throw new InvalidDataException($"The scene file is damaged: {error.Message}", error);
        }
    }

    private List<SceneObject> ReadAll(JsonElement json)
    {
        if (json.GetProperty(SceneFormat.Format).GetInt32() != SceneFormat.Version)
            throw new InvalidDataException("The scene file has a format that this version of the game doesn't know. Fetch it anew.");
        var roots = new List<SceneObject>();
        foreach (var item in json.GetProperty(SceneFormat.Objects).EnumerateArray())
            roots.Add(ReadObject(item, null));
        // Links need all objects, so fields come last.
        foreach (var (component, fields) in waiting)
            ReadFields(component, fields);
        return roots;
    }

    private SceneObject ReadObject(JsonElement json, SceneObject? parent)
    {
        var template = json.TryGetProperty(SceneFormat.Template, out var name) ? name.GetString() : null;
        var item = template is null ? new SceneObject() : TreeCopier.Copy(templates(template));
        item.Name = json.GetProperty(SceneFormat.Name).GetString()!;
        item.Template = template;
        item.SetParent(parent, keepPlace: false);
        numbered.Add(item);
        ReadValuesAndParts(json, item);
        ReadChildren(json, item);
        if (json.TryGetProperty(SceneFormat.Changes, out var changes))
        {
            foreach (var change in changes.EnumerateArray())
            {
                // What a newer template no longer has needs no change, and what the scene has put there goes with it.
                var changed = item.Child(change.GetProperty(SceneFormat.Path).GetString()!);
                if (changed is not null)
                    ReadValuesAndParts(change, changed);
                ReadChildren(change, changed);
            }
        }
        return item;
    }

    private void ReadChildren(JsonElement json, SceneObject? item)
    {
        if (!json.TryGetProperty(SceneFormat.Children, out var children))
            return;
        foreach (var child in children.EnumerateArray())
            ReadObject(child, item);
    }

    private void ReadValuesAndParts(JsonElement json, SceneObject item)
    {
        SceneFormat.ReadValues(json, item);
        if (!json.TryGetProperty(SceneFormat.Parts, out var parts))
            return;
        var at = 0;
        foreach (var part in parts.EnumerateArray())
        {
            var type = ComponentTypes.Named(part.GetProperty(SceneFormat.Type).GetString()!);
            if (!typeof(Component).IsAssignableFrom(type))
                throw new InvalidDataException($"{type.Name} is no component.");
            var component = at < item.Components.Count && item.Components[at].GetType() == type
                ? item.Components[at]
                : item.Add((Component)Activator.CreateInstance(type)!);
            at++;
            if (part.TryGetProperty(SceneFormat.Off, out var off))
                component.IsOn = !off.GetBoolean();
            waiting.Add((component, part.GetProperty(SceneFormat.Fields)));
        }
    }

    private void ReadFields(Component component, JsonElement fields)
    {
        foreach (var field in fields.EnumerateObject())
        {
            var member = MemberList.Of(component.GetType()).All.FirstOrDefault(member => member.Name == field.Name)
                ?? throw new InvalidDataException($"{component} has no '{field.Name}'. Bake the scene anew.");
            member.Set(component, member.Codec.Read(field.Value, this));
        }
    }

    object ILinkReader.Resolve(string name)
    {
        var colon = name.LastIndexOf(':');
        var path = colon < 0 ? name : name[..colon];
        var slash = path.IndexOf('/');
        var item = numbered[int.Parse(slash < 0 ? path : path[..slash])];
        if (slash >= 0)
            item = item.Child(path[(slash + 1)..]) ?? throw new InvalidDataException($"The template '{item.Template}' no longer has '{path[(slash + 1)..]}'.");
        return colon < 0 ? item : item.Components[int.Parse(name[(colon + 1)..])];
    }

    byte[] ILinkReader.ReadEntry(string name) => entries(name);

    Type ILinkReader.TypeNamed(string name) => ComponentTypes.Named(name);
}

/// <summary>A scene that was read once and can be built any number of times.</summary>
public sealed class SceneData(IReadOnlyList<SceneObject> prototype) : ISceneData
{
    public IReadOnlyList<SceneObject> Prototype { get; } = prototype;

    public IReadOnlyList<SceneObject> Build(GameHost host) => TreeCopier.Copy(Prototype);
}
