using System.Collections.Concurrent;
using System.Reflection;

namespace BrindleCove.Engine;

/// <summary>The classes that a scene file may name: those of the engine and of assemblies that the game has added.</summary>
public static class ComponentTypes
{
    // Filled at start-up by the game's own assemblies, the same for every run of the process.
    private static readonly ConcurrentDictionary<Assembly, bool> assemblies = new([new(typeof(ComponentTypes).Assembly, true)]);
    private static readonly ConcurrentDictionary<string, Type> types = new();

    /// <summary>Lets scenes hold the components and records of an assembly.</summary>
    public static void Allow(Assembly assembly) => assemblies[assembly] = true;

    public static Type Named(string name) => types.GetOrAdd(name, Find);

    internal static bool IsOurs(Type type) => assemblies.ContainsKey(type.Assembly);

    private static Type Find(string name)
    {
        foreach (var assembly in assemblies.Keys)
        {
            if (assembly.GetType(name) is { } type)
                return type;
        }
        throw new InvalidDataException($"The game has no class '{name}'. Bake the scene anew, or update the game.");
    }
}
