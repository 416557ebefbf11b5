using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Baking;

/// <summary>
/// The numbers that a level's script writes where it calls a verb of <see cref="LevelScript"/>. Those that its scene lacks show here before
/// anybody plays; what a script reckons or hands on is refused by the verb itself.
/// </summary>
internal static class ScriptNumbers
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Such as "hint 12 in OpenDoor".</summary>
    public static IEnumerable<string> Missing(LevelScript script, BaseLevelManager hub) =>
        from type in script.GetType().GetNestedTypes(Declared).Append(script.GetType())
        where !type.ContainsGenericParameters
        from method in type.GetMethods(Declared)
        from call in VerbsIn(method)
        from missing in Missing(call.Verb.GetParameters(), call.Given, hub)
        select $"{missing} in {method.Name}";

    private static IEnumerable<string> Missing(ParameterInfo[] parameters, List<int?> given, BaseLevelManager hub)
    {
        // The first is the script itself. Only the last parameter can be a list.
        for (var i = 1; i < given.Count; i++)
        {
            if (given[i] is not { } number)
                continue;
            switch (parameters[Math.Min(i, parameters.Length) - 1].Name)
            {
                case "hint" or "hints" or "next" when hub.BaseHintManager!.GetHintClueObject(number) is null: yield return $"hint {number}"; break;
                case "zoom" when hub.ZoomShotManager!.FindZoomShot(number) is null: yield return $"zoom shot {number}"; break;
                case "panel" when hub.InnerPanelManager!.FindInnerPanel(number) is null: yield return $"panel {number}"; break;
                case "step" when given[i - 1] is { } sequence && hub.AnimationManager!.FindAnimationTypes(sequence, number) is null:
                    yield return $"step {number} of sequence {sequence}";
                    break;
            }
        }
    }

    /// <summary>Each call of a verb that is given nothing but fields and what stands in the code.</summary>
    private static IEnumerable<(MethodBase Verb, List<int?> Given)> VerbsIn(MethodBase method)
    {
        var given = new List<int?>();
        foreach (var (code, bytes, name) in MethodCode.Read(method))
        {
            if (Number(code, bytes.Span) is { } number)
                given.Add(number);
            else if (code == OpCodes.Ldarg_0 || code == OpCodes.Ldstr || code == OpCodes.Ldc_R4)
                given.Add(null);
            else if (code == OpCodes.Newarr && given.Count > 0)
                given.RemoveAt(given.Count - 1);        // its length
            else if (code == OpCodes.Stelem_I4 && given.Count > 1)
                given.RemoveAt(given.Count - 2);        // the place in the list
            else if (code == OpCodes.Ldtoken && name is FieldInfo list)
                given.AddRange(NumbersIn(list));
            else if (code != OpCodes.Ldfld && code != OpCodes.Dup && !MakesList(name))
            {
                if (name is MethodInfo verb && verb.DeclaringType == typeof(LevelScript) && IsWhole(verb.GetParameters(), given.Count - 1))
                    yield return (verb, given);
                given = [];
            }
        }
    }

    private static bool IsWhole(ParameterInfo[] parameters, int given) =>
        given == parameters.Length || given > parameters.Length && parameters is [.., { ParameterType.IsGenericType: true }];

    private static bool MakesList(object? called) => called is MethodBase { Name: nameof(RuntimeHelpers.InitializeArray) }
        || called is ConstructorInfo { DeclaringType.Name: var type } && type.StartsWith("<>z__ReadOnly", StringComparison.Ordinal);

    private static IEnumerable<int?> NumbersIn(FieldInfo list)
    {
        var numbers = new int[list.FieldType.StructLayoutAttribute!.Size / sizeof(int)];
        RuntimeHelpers.InitializeArray(numbers, list.FieldHandle);
        return numbers.Select(number => (int?)number);
    }

    private static int? Number(OpCode code, ReadOnlySpan<byte> bytes) =>
        code == OpCodes.Ldc_I4 ? BitConverter.ToInt32(bytes[1..])
        : code == OpCodes.Ldc_I4_S ? (sbyte)bytes[1]
        : code.Value >= OpCodes.Ldc_I4_M1.Value && code.Value <= OpCodes.Ldc_I4_8.Value ? code.Value - OpCodes.Ldc_I4_0.Value
        : null;
}
