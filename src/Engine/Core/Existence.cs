using System.Diagnostics.CodeAnalysis;

namespace BrindleCove.Engine;

/// <summary>The one test for presence: <c>?.</c> and <c>is null</c> don't see destruction.</summary>
public static class Existence
{
    /// <summary>False for null and for a destroyed object.</summary>
    public static bool Exists([NotNullWhen(true)] this SceneObject? item) => item is { IsDestroyed: false };

    /// <summary>False for null, a removed component and one of a destroyed object.</summary>
    public static bool Exists([NotNullWhen(true)] this Component? component) => component is { IsDestroyed: false };
}
