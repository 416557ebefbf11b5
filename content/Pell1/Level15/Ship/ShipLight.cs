using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>How the rooms of the ship light their close-ups.</summary>
internal static class ShipLight
{
    /// <summary>Midnight and storm: cold from the sea, with some gold from the bridge.</summary>
    public static readonly Mood Deck = new(new(150, 164, 206), new(116, 128, 172), new(255, 226, 186), new(22, 26, 74), 0.8f);

    /// <summary>Under a green lamp.</summary>
    public static readonly Mood Library = new(new(166, 154, 172), new(134, 118, 142), new(255, 216, 156), new(34, 30, 70));

    /// <summary>Grey daybreak, far above.</summary>
    public static readonly Mood Hold = new(new(142, 164, 172), new(104, 122, 130), new(214, 232, 236), new(16, 44, 50));
}
