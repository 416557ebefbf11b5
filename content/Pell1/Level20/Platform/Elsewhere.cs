using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What is found in other rooms and seen on the platform.</summary>
internal static class Elsewhere
{
    public static Sculpture Token { get; } = new(c => c.Ball(Material.Brass, new(0, -3, 0), new System.Numerics.Vector3(3, 3, 0.8f)));

    public static Sculpture Whistle { get; } = new(c => c.Ball(Material.Brass, new(0, -2, 0), 2.4f));
}
