using System.Reflection;
using System.Text.Json;

namespace BrindleCove.Engine;

internal sealed class EventCodec : ValueCodec
{
    public override void Write(Utf8JsonWriter json, object? value, ILinkWriter links)
    {
        json.WriteStartArray();
        foreach (var call in ((SceneEvent)value!).AuthoredCalls)
        {
            if (!CanBeBound(call.Method))
                links.Refuse($"calls '{call.Method.Name}', which is no public operation without a result. Make it one.");
            json.WriteStartArray();
            json.WriteStringValue(links.NameOf(call.Target));
            json.WriteStringValue(call.Method.Name);
            if (call.HasArgument)
            {
                var type = call.Method.GetParameters()[0].ParameterType;
                json.WriteStringValue(type.FullName);
                For(type).Write(json, call.Argument, links);
            }
            json.WriteEndArray();
        }
        json.WriteEndArray();
    }

    public override object Read(JsonElement json, ILinkReader links)
    {
        var result = new SceneEvent();
        foreach (var call in json.EnumerateArray())
            result.AuthoredCalls.Add(ReadCall(call, links));
        return result;
    }

    public override object? Copy(object? value, LinkMap links)
    {
        var result = new SceneEvent();
        foreach (var call in ((SceneEvent)value!).AuthoredCalls)
        {
            var argument = call.HasArgument
                ? For(call.Method.GetParameters()[0].ParameterType).Copy(call.Argument, links)
                : null;
            result.AuthoredCalls.Add(new SceneCall((Component)links.Of(call.Target), call.Method, argument, call.HasArgument));
        }
        return result;
    }

    private static SceneCall ReadCall(JsonElement json, ILinkReader links)
    {
        var target = (Component)links.Resolve(json[0].GetString()!);
        var name = json[1].GetString()!;
        var hasArgument = json.GetArrayLength() > 2;
        var method = target.GetType()
            .GetMethods(BindingFlags.Public | BindingFlags.Instance)
            .FirstOrDefault(method => method.Name == name && CanBeBound(method) && Fits(method));
        if (method is null)
            throw new InvalidDataException($"{target.GetType().Name} has no public operation '{name}' of that form.");
        links.CheckCall(json[0].GetString()!, method);
        return hasArgument
            ? new(target, method, For(method.GetParameters()[0].ParameterType).Read(json[3], links), true)
            : new(target, method, null, false);

        bool Fits(MethodInfo method)
        {
            var parameters = method.GetParameters();
            return hasArgument
                ? parameters.Length == 1 && parameters[0].ParameterType.FullName == json[2].GetString()
                : parameters.Length == 0;
        }
    }

    /// <summary>Only public operations that the game's own classes declare can be bound.</summary>
    private static bool CanBeBound(MethodInfo method) =>
        method.IsPublic && method.ReturnType == typeof(void) && !method.IsGenericMethod && ComponentTypes.IsOurs(method.DeclaringType!);
}
