using System.Reflection;
using System.Text.Json;

namespace BrindleCove.Engine;

/// <summary>
/// Plain data of the game: public members, set one by one or through the constructor of a record.
/// A value of a derived type says which.
/// </summary>
internal sealed class RecordCodec : ValueCodec
{
    private const string TypeKey = "$type";

    private readonly Type type;
    private readonly MemberList members;
    private readonly ConstructorInfo? constructor;
    private readonly string[] parameters = [];
    private readonly bool isShared;

    public RecordCodec(Type type)
    {
        this.type = type;
        members = MemberList.Of(type);
        if (!type.IsValueType && type.GetConstructor(Type.EmptyTypes) is null)
        {
            constructor = type.GetConstructors().MaxBy(made => made.GetParameters().Length);
            parameters = constructor?.GetParameters().Select(parameter => parameter.Name!).ToArray() ?? [];
        }
        isShared = type == typeof(Picture);
    }

    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        if (value is null)
        {
            json.WriteNullValue();
            return;
        }
        if (value.GetType() != type)
        {
            WriteDerived(json, value, links);
            return;
        }
        if (isShared)
            links.Note(value);
        json.WriteStartObject();
        WriteMembers(json, value, links);
        json.WriteEndObject();
    }

    public override object? Read(JsonElement json, ILinkReader links)
    {
        if (json.ValueKind == JsonValueKind.Null)
            return null;
        if (json.TryGetProperty(TypeKey, out var name))
        {
            var derived = links.TypeNamed(name.GetString()!);
            if (!type.IsAssignableFrom(derived))
                throw new InvalidDataException($"{derived.Name} is no {type.Name}.");
            if (derived != type)
                return For(derived).Read(json, links);
        }
        return Make(
            member => json.TryGetProperty(member.Name, out var part) ? (true, member.Codec.Read(part, links)) : (false, null));
    }

    public override object? Copy(object? value, LinkMap links)
    {
        if (value is null || isShared)
            return value;
        if (value.GetType() != type)
            return For(value.GetType()).Copy(value, links);
        return Make(member => (true, member.Codec.Copy(member.Get(value), links)));
    }

    private void WriteDerived(Utf8JsonWriter json, object value, ILinkWriter links)
    {
        var codec = (RecordCodec)For(value.GetType());
        json.WriteStartObject();
        json.WriteString(TypeKey, value.GetType().FullName);
        codec.WriteMembers(json, value, links);
        json.WriteEndObject();
    }

    private void WriteMembers(Utf8JsonWriter json, object value, ILinkWriter links)
    {
        foreach (var member in members.All)
        {
            json.WritePropertyName(member.Name);
            member.Codec.Write(json, member.Get(value), links);
        }
    }

    private object Make(Func<Member, (bool IsSet, object? Value)> valueOf)
    {
        if (type.IsAbstract || !ComponentTypes.IsOurs(type))
            throw new InvalidDataException($"A scene can't hold a {type.Name}.");
        if (constructor is null)
        {
            var made = Activator.CreateInstance(type)!;
            foreach (var member in members.All)
            {
                if (valueOf(member) is (true, var value))
                    member.Set(made, value);
            }
            return made;
        }
        return constructor.Invoke([.. parameters.Select(name => ValueOfParameter(name, valueOf))]);
    }

    private object? ValueOfParameter(string name, Func<Member, (bool IsSet, object? Value)> valueOf)
    {
        var member = members.All.First(member => string.Equals(member.Name, name, StringComparison.OrdinalIgnoreCase));
        return valueOf(member) is (true, var value)
            ? value
            : member.Type.IsValueType ? Activator.CreateInstance(member.Type) : null;
    }
}
