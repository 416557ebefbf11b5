namespace BrindleCove.Content.Baking;

/// <summary>What a scene's bundle shall hold: the scene file, and products that may have to be made.</summary>
public sealed record BundlePlan(string Scene, byte[] SceneFile, IReadOnlyList<Product> Products);
