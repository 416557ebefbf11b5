namespace Orvel_Kestrin;

/// <summary>Makes bundles when they are wanted, for a game that didn't come with them.</summary>
public interface IBundleMaker
{
    /// <summary>Returns when the bundle of a scene is there. It is called before that is read or sent, on any thread.</summary>
    void Make(string scene);

    /// <summary>How far a scene is that is being made; none if that isn't so.</summary>
    BundleWait? WaitFor(string scene);
}

/// <param name="Share">That is done.</param>
/// <param name="Minutes">That it will take still; none as long as nobody can tell.</param>
public sealed record BundleWait(float Share, int? Minutes);
