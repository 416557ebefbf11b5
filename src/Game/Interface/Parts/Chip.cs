using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>One counter of the wallet. The whole chip is a button.</summary>
public sealed class Chip : Component
{
    public PushButton? Button { get; set; }
    public Counter? Count { get; set; }
}
