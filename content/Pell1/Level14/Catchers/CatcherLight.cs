using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>From three o'clock to five, as the close-ups show it.</summary>
internal static class CatcherLight
{
    /// <summary>A white sun behind dust.</summary>
    public static readonly Mood Camp = new(new(218, 204, 184), new(194, 172, 154), new(255, 236, 196), new(62, 40, 96), 0.6f);

    /// <summary>Amber, through striped canvas.</summary>
    public static readonly Mood StoreTent = new(new(206, 168, 124), new(166, 122, 98), new(255, 218, 142), new(78, 30, 44), 0.85f);

    /// <summary>A blade of sun between violet walls.</summary>
    public static readonly Mood Gorge = new(new(178, 158, 190), new(150, 124, 150), new(255, 224, 170), new(54, 24, 84), 0.75f);

    /// <summary>Low and golden, with rose in the shadows.</summary>
    public static readonly Mood Cages = new(new(212, 178, 166), new(186, 148, 152), new(255, 206, 130), new(74, 38, 98), 0.8f);
}
