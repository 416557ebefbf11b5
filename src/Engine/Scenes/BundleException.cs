namespace BrindleCove.Engine;

/// <summary>A bundle or catalog that can't be used: damaged, foreign, or of another format. Fetch or bake it again.</summary>
public sealed class BundleException(string message, Exception? cause = null) : IOException(message, cause)
{
    /// <summary>It is sound, but this version of the game is too old for it.</summary>
    public bool NeedsNewerGame { get; init; }
}
