using System.Buffers.Binary;
using System.Reflection;
using System.Reflection.Emit;

namespace BrindleCove.Content.Baking;

/// <summary>
/// What a method does, in a form that changes only when its meaning does: its instructions, and the texts, methods, fields
/// and types that they name.
/// </summary>
/// <param name="Instructions">The instructions, without the texts and members that they name.</param>
/// <param name="Named">What they name, in order: each a <see cref="string"/> or a <see cref="MemberInfo"/>.</param>
internal sealed record MethodCode(byte[] Instructions, IReadOnlyList<object> Named)
{
    private static readonly Dictionary<ushort, OpCode> OpCodes = typeof(OpCodes).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => (ushort)code.Value);

    public static MethodCode Of(MethodBase method)
    {
        var instructions = new MemoryStream();
        var named = new List<object>();
        foreach (var (opCode, bytes, name) in Read(method))
        {
            if (name != null)
                named.Add(name);
            instructions.Write(name == null ? bytes.Span : bytes.Span[..opCode.Size]);
        }
        return new(instructions.ToArray(), named);
    }

    /// <summary>The instructions of a method, each with the text or member that it names.</summary>
    public static IEnumerable<(OpCode Code, ReadOnlyMemory<byte> Bytes, object? Name)> Read(MethodBase method)
    {
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } code)
            yield break;

        var typeArguments = method.DeclaringType!.GetGenericArguments();
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : [];
        for (var at = 0; at < code.Length;)
        {
            var start = at;
            var opCode = OpCodes[code[at] == 0xFE ? (ushort)(0xFE00 | code[at + 1]) : code[at]];
            at += opCode.Size;
            var token = code.Length - at >= 4 ? BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(at)) : 0;
            at += OperandSize(opCode, token);

            // Tokens are line numbers in tables of the whole assembly: they shift when anything is added to it.
            object? name = opCode.OperandType switch
            {
                OperandType.InlineString => method.Module.ResolveString(token),
                OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok =>
                    method.Module.ResolveMember(token, typeArguments, methodArguments),
                _ => null,
            };
            yield return (opCode, code.AsMemory(start, at - start), name);
        }
    }

    private static int OperandSize(OpCode code, int firstFour) => code.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * firstFour,
        _ => 4,
    };
}
