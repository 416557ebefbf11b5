using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>From three o'clock to five, as the close-ups show it.</summary>
internal static class CatcherLight
{
    /// <summary>A white sun behind dust.</summary>
    public static readonly Mood Camp = new(new(218, 204, 184), new(194, 172, 154), new(255, 236, 196), new(62, 40, 96), 0.6f);

    /// <summary>Amber, through striped canvas.</summary>
    public static readonly Mood StoreTent = new(new(232, 200, 166), new(196, 154, 132), new(255, 222, 156), new(96, 40, 44), 0.7f);

    /// <summary>A blade of sun between violet walls.</summary>
    public static readonly Mood Gorge = new(new(206, 184, 204), new(186, 152, 168), new(255, 222, 170), new(70, 36, 88), 0.8f);

    /// <summary>Low and golden, with rose in the shadows.</summary>
    public static readonly Mood Cages = new(new(212, 178, 166), new(186, 148, 152), new(255, 206, 130), new(74, 38, 98), 0.8f);

    /// <summary>The same sun, thrown back by the sand into forty boxes.</summary>
    public static readonly Mood Faces = new(new(250, 222, 206), new(232, 200, 192), new(255, 220, 160), new(74, 38, 98), 0.8f);
}
