using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>What comes from other rooms and is seen in the vault.</summary>
internal static class FromElsewhere
{
    /// <summary>12 wide; it stands on its edge.</summary>
    public static Sculpture Token => Unknown;

    /// <summary>19 high, with a string above it.</summary>
    public static Sculpture GorillaTag => Unknown;

    private static Sculpture Unknown { get; } = new(c => c.Block(RadioClay.Enamel, new(0, -8, 0), new(12, 14, 1), 1));
}
