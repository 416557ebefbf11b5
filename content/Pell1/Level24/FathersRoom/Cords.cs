using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Four lamps of a house telephone. A grey cord leads from each to its socket.</summary>
internal static class Cords
{
    private static readonly int[] Sockets = [2, 0, 3, 1];

    /// <summary>Red, blue, green, yellow.</summary>
    public static readonly SKColor[] Colours = [new(206, 58, 48), new(64, 104, 206), new(72, 160, 84), new(230, 190, 80)];

    public static int SocketOf(int lamp) => Sockets[lamp];
}
