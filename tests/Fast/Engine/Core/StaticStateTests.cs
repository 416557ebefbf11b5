using System.Reflection;
using System.Runtime.CompilerServices;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Games run side by side in one process, so nothing of a game may live in a static field.</summary>
public sealed class StaticStateTests
{
    private const BindingFlags AnyStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Fact]
    public void OnlyTheDoorToTheRunningGameIsStatic()
    {
        var state = new[] { typeof(GameHost).Assembly, typeof(Pell_Common.BaseLevelManager).Assembly }
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .SelectMany(type => type.GetFields(AnyStatic))
            .Where(field => !field.IsLiteral && (!field.IsInitOnly || IsSlot(field.FieldType)))
            .Select(field => $"{field.DeclaringType!.Name}.{field.Name}");

        Assert.Equal(["GameHost.current"], state);
    }

    // These can't be replaced, but what they hold can.
    private static bool IsSlot(Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() is var kind && (kind == typeof(AsyncLocal<>) || kind == typeof(ThreadLocal<>));
}
