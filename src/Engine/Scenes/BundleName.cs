using System.Buffers;

namespace BrindleCove.Engine;

/// <summary>
/// The names of bundles and of what they hold are relative paths. They may come from a server, so a name that could lead
/// out of the folder it is joined to is refused before anything else sees it.
/// </summary>
public static class BundleName
{
    private static readonly SearchValues<char> Allowed =
        SearchValues.Create("ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_. ");

    /// <summary>Whether the name stays below the folder it is joined to, on every system.</summary>
    public static bool IsSafe(string? name) => name is { Length: > 0 and <= 200 } && name.Split('/').All(IsSafePart);

    // Windows drops dots and blanks at the end of a name, so "..." or ".. " could still mean the parent folder there.
    private static bool IsSafePart(string part) =>
        part.Length > 0 && part[^1] is not ('.' or ' ') && !part.AsSpan().ContainsAnyExcept(Allowed);
}
