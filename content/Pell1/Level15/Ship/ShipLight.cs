using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>How the rooms of the ship light their close-ups.</summary>
internal static class ShipLight
{
    /// <summary>Midnight and storm: cold from the sea, with some gold from the bridge.</summary>
    public static readonly Mood Deck = new(new(150, 164, 206), new(116, 128, 172), new(255, 226, 186), new(22, 26, 74), 0.8f);
}
