namespace BrindleCove.Engine;

/// <summary>
/// The names of bundles and of what they hold are relative paths. They may come from a server, so a name that could lead
/// out of the folder it is joined to is refused before anything else sees it.
/// </summary>
public static class BundleName
{
    public static bool IsSafe(string? name) => name != null && name.Split('/').All(DataFolder.IsPlainName);
}
