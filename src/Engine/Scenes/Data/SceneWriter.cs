using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>
/// Writes trees that were built by code as a scene file. Of an instance of a template only what differs from it
/// is written, so that a changed template touches no scene.
/// </summary>
public sealed class SceneWriter : ILinkWriter
{
    private readonly Func<string, SceneObject> templates;
    private readonly Func<object, string?> findFault;
    private readonly List<string> faults = [];
    private readonly Dictionary<SceneObject, string> names = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<string> taken = [];
    private int count;
    private string writing = "";

    private SceneWriter(Func<string, SceneObject> templates, Func<object, string?> findFault) =>
        (this.templates, this.findFault) = (templates, findFault);

    /// <param name="roots">The trees of the scene.</param>
    /// <param name="templates">Gives a template as it comes, to compare its instances with.</param>
    /// <param name="findFault">Is asked for each <see cref="Picture"/> and <see cref="SoundClip"/>; says what is wrong with it, if anything.</param>
    /// <exception cref="BrokenSceneException">The scene can't be stored as it is; all faults are named at once.</exception>
    public static byte[] Write(
        IReadOnlyList<SceneObject> roots,
        Func<string, SceneObject>? templates = null,
        Func<object, string?>? findFault = null) =>
        new SceneWriter(
            templates ?? (name => throw new InvalidDataException($"There is no template '{name}'.")),
            findFault ?? (_ => null)).WriteAll(roots);

    private byte[] WriteAll(IReadOnlyList<SceneObject> roots)
    {
        foreach (var root in roots)
            Number(root);
        var buffer = new ArrayBufferWriter<byte>();
        using var json = new Utf8JsonWriter(buffer);
        json.WriteStartObject();
        json.WriteNumber(SceneFormat.Format, SceneFormat.Version);
        json.WriteStartArray(SceneFormat.Objects);
        foreach (var root in roots)
            WriteObject(json, root);
        json.WriteEndArray();
        json.WriteEndObject();
        json.Flush();
        return faults.Count == 0 ? buffer.WrittenSpan.ToArray() : throw new BrokenSceneException(faults);
    }

    /// <summary>Plain objects get a number, in the order in which they are written; what lies in a template is named by its path there.</summary>
    private void Number(SceneObject item)
    {
        names.Add(item, (count++).ToString(CultureInfo.InvariantCulture));
        NumberChildren(item, item.Template is { } template ? templates(template) : null);
    }

    /// <summary>Things that a scene has put into a template come before those that were there.</summary>
    private void NumberChildren(SceneObject item, SceneObject? usual)
    {
        foreach (var child in item.Children.Where(child => usual?.Child(child.Name) is null))
            Number(child);
        foreach (var child in item.Children)
        {
            if (usual?.Child(child.Name) is { } usualChild)
                NameInTemplate(child, usualChild, names[item]);
        }
    }

    private void NameInTemplate(SceneObject item, SceneObject usual, string parent)
    {
        var name = $"{parent}/{item.Name}";
        if (!taken.Add(name))
            throw new InvalidDataException($"'{item.Path}' has a namesake beside it. Things in a template need names of their own.");
        names.Add(item, name);
        NumberChildren(item, usual);
    }

    private void WriteObject(Utf8JsonWriter json, SceneObject item)
    {
        var usual = item.Template is { } name ? templates(name) : new SceneObject();
        json.WriteStartObject();
        json.WriteString(SceneFormat.Name, item.Name);
        if (item.Template is not null)
            json.WriteString(SceneFormat.Template, item.Template);
        SceneFormat.WriteValues(json, item, usual);
        WriteParts(json, item, usual);
        WriteOwnChildren(json, item);
        if (item.Template is not null)
            WriteChanges(json, item, usual);
        json.WriteEndObject();
    }

    private void WriteOwnChildren(Utf8JsonWriter json, SceneObject item)
    {
        var own = item.Children.Where(child => !names[child].Contains('/')).ToArray();
        if (own.Length == 0)
            return;
        json.WriteStartArray(SceneFormat.Children);
        foreach (var child in own)
            WriteObject(json, child);
        json.WriteEndArray();
    }

    /// <summary>Components in order; in a template's instance those that the template has come first and by place.</summary>
    private void WriteParts(Utf8JsonWriter json, SceneObject item, SceneObject usual)
    {
        if (item.Components.Count == 0)
            return;
        json.WriteStartArray(SceneFormat.Parts);
        for (var i = 0; i < item.Components.Count; i++)
        {
            var component = item.Components[i];
            var usualPart = i < usual.Components.Count ? usual.Components[i] : null;
            if (usualPart is not null && usualPart.GetType() != component.GetType())
                throw new InvalidDataException($"'{item.Path}' changes the order of its template's components.");
            WritePart(json, component, usualPart ?? (Component)Activator.CreateInstance(component.GetType())!);
        }
        json.WriteEndArray();
    }

    private void WritePart(Utf8JsonWriter json, Component component, Component usual)
    {
        json.WriteStartObject();
        json.WriteString(SceneFormat.Type, component.GetType().FullName);
        if (component.IsOn != usual.IsOn)
            json.WriteBoolean(SceneFormat.Off, !component.IsOn);
        json.WriteStartObject(SceneFormat.Fields);
        foreach (var member in MemberList.Of(component.GetType()).All)
        {
            writing = $"{component}.{member.Name}";
            var known = faults.Count;
            var value = Encode(member, component, this);
            if (value == Encode(member, usual, new NamesInTemplate(component.Object, usual, this)))
            {
                faults.RemoveRange(known, faults.Count - known);    // it comes from the template, and was checked there
                continue;
            }
            json.WritePropertyName(member.Name);
            json.WriteRawValue(value);
        }
        json.WriteEndObject();
        json.WriteEndObject();

        foreach (var field in HiddenState.Of(component))
            faults.Add($"{component}.{field} is set, but scenes store only what is public and can be read and set. Make it so, or set it when the game runs.");
    }

    private void WriteChanges(Utf8JsonWriter json, SceneObject instance, SceneObject template)
    {
        var inside = names[instance] + "/";
        json.WriteStartArray(SceneFormat.Changes);
        foreach (var item in instance.Subtree().Where(item => names[item].StartsWith(inside, StringComparison.Ordinal)))
        {
            var path = names[item][inside.Length..];
            var usual = template.Child(path)!;
            json.WriteStartObject();
            json.WriteString(SceneFormat.Path, path);
            SceneFormat.WriteValues(json, item, usual);
            WriteParts(json, item, usual);
            WriteOwnChildren(json, item);
            json.WriteEndObject();
        }
        json.WriteEndArray();
    }

    private static string Encode(Member member, Component component, ILinkWriter links)
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer))
            member.Codec.Write(json, member.Get(component), links);
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    string ILinkWriter.NameOf(object target)
    {
        var (item, part) = target is Component component
            ? (component.Object, ":" + component.Object.Components.ToList().IndexOf(component))
            : ((SceneObject)target, "");
        if (names.TryGetValue(item, out var name))
            return name + part;
        Refuse($"leads to '{item.Path}', which is not in this scene. Add it to the tree, or set the link when the game runs.");
        return "";
    }

    void ILinkWriter.Note(object asset)
    {
        if (findFault(asset) is { } fault)
            Refuse(fault);
    }

    public void Refuse(string why) => faults.Add($"{writing} {why}");

    /// <summary>Names links inside a template as they are named inside its instance, so that the two can be compared.</summary>
    private sealed class NamesInTemplate(SceneObject item, Component usual, SceneWriter writer) : ILinkWriter
    {
        public void Note(object asset) { }

        public void Refuse(string why) { }

        public string NameOf(object target)
        {
            if (!usual.HasObject)
                return "";
            var instance = item;
            while (writer.names[instance].Contains('/'))
                instance = instance.Parent!;
            var top = usual.Object;
            while (top.Parent is not null)
                top = top.Parent;
            var (found, part) = target is Component component
                ? (component.Object, ":" + component.Object.Components.ToList().IndexOf(component))
                : ((SceneObject)target, "");
            var path = found == top ? "" : found.Path[top.Name.Length..];
            return writer.names[instance] + path + part;
        }
    }
}
