using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09;

/// <summary>Four painted balls of wood, and a pocket for each: orange sun, red heart, green leaf, blue drop.</summary>
internal static class MarbleTable
{
    public static readonly SKColor[] Colours = [new(246, 156, 62), new(214, 58, 62), new(96, 172, 92), new(84, 186, 214)];
    public static readonly string[] Signs = ["sun", "hearts", "oak-leaf", "drop"];

    /// <summary>Column and row from the upper left, in the order of the colours.</summary>
    public static readonly (int Column, int Row)[] Starts = [(0, 0), (3, 0), (3, 3), (0, 3)],
        Pockets = [(3, 0), (0, 0), (0, 3), (3, 3)];
}
