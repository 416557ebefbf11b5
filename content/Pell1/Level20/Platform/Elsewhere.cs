using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What is found in other rooms and seen on the platform: only as large as it is.</summary>
internal static class Elsewhere
{
    /// <summary>12 wide; it stands on its edge.</summary>
    public static Sculpture Token { get; } = new(c => c.Ball(Material.Brass, new(0, -6, 0), new System.Numerics.Vector3(6, 6, 0.8f)));

    /// <summary>Its mouthpiece ends 13 to the right, 11 above the ground.</summary>
    public static Sculpture Whistle { get; } = new(c =>
    {
        c.Ball(Material.Brass, new(0, -7, 0), new System.Numerics.Vector3(6, 6, 3));
        c.Block(Material.Brass, new(7.6f, -11, 0), new(11, 4, 5.4f), 0.8f);
    });
}
