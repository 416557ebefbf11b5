namespace BrindleCove.Content.Baking;

/// <summary>What a scene's bundle shall hold: the scene file, and products that may have to be made.</summary>
/// <param name="Lenders">Scenes whose templates and pictures it shows. They are read with it, each out of its own bundle.</param>
public sealed record BundlePlan(string Scene, byte[] SceneFile, IReadOnlyList<Product> Products, IReadOnlyCollection<string> Lenders)
{
    /// <summary>Made only to see whether it is still where the scene looks for it.</summary>
    public IReadOnlyList<Product> Details { get; init; } = [];

    public IEnumerable<Product> All => Products.Concat(Details);
}
