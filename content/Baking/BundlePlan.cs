namespace BrindleCove.Content.Baking;

/// <summary>What a scene's bundle shall hold: the scene file, and products that may have to be made.</summary>
/// <param name="Lenders">Scenes whose templates and pictures it shows. They are read with it, each out of its own bundle.</param>
public sealed record BundlePlan(string Scene, byte[] SceneFile, IReadOnlyList<Product> Products, IReadOnlyCollection<string> Lenders);
