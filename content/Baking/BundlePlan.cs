namespace BrindleCove.Content.Baking;

/// <summary>What a scene's bundle shall hold: small files that are there already, and products that may have to be made.</summary>
public sealed record BundlePlan(string Scene, IReadOnlyList<(string Name, byte[] Bytes)> Files, IReadOnlyList<Product> Products);
