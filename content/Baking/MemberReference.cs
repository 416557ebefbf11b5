using System.Reflection;

namespace BrindleCove.Content.Baking;

/// <summary>A type, method or field that code names.</summary>
/// <param name="Definition">The member without its type arguments.</param>
/// <param name="Words">Stands for a member of a package or of .NET; nothing for our own, whose code is read.</param>
internal sealed record MemberReference(MemberInfo Definition, string? Words, Type[] Arguments)
{
    public static readonly Assembly Engine = typeof(Engine.Bundle).Assembly;

    private static readonly string DotNetFolder = Path.GetDirectoryName(typeof(object).Assembly.Location)!;

    public static MemberReference Of(MemberInfo member)
    {
        var arguments = ArgumentsOf(member);
        var definition = arguments.Length == 0 ? member
            : member is Type type ? type.GetGenericTypeDefinition()
            : member.Module.ResolveMember(member.MetadataToken)!;
        return new(definition, WordsFor(definition), arguments);
    }

    public static bool IsOurs(Module module) =>
        module.Assembly != Engine && module.Assembly.GetName().Name!.StartsWith("BrindleCove.", StringComparison.Ordinal);

    private static string? WordsFor(MemberInfo member)
    {
        if (!IsOurs(member.Module))
            return $"{VersionOf(member.Module)} {member.DeclaringType} {member}";
        // Constant data of an array: its name is the hash of its bytes.
        return member.DeclaringType?.Name == "<PrivateImplementationDetails>" ? member.Name : null;
    }

    private static string VersionOf(Module module) =>
        module.Assembly == Engine || Path.GetDirectoryName(module.Assembly.Location) == DotNetFolder
            ? ""
            : module.ModuleVersionId.ToString();

    private static Type[] ArgumentsOf(MemberInfo member) => member switch
    {
        Type type => type.GetGenericArguments(),
        MethodInfo { IsGenericMethod: true } method => [.. method.GetGenericArguments(), .. method.DeclaringType!.GetGenericArguments()],
        _ => member.DeclaringType?.GetGenericArguments() ?? [],
    };
}
