using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The pictures of level 1: rooms, close-ups, panels, cut-scenes and icons, in a file each.</summary>
public static partial class Level01Paintings
{
    /// <summary>What the lamp makes of a room when it hangs on its hook. It lies over kitchen, attic and cellar.</summary>
    public static Painting LampPool { get; } = Kit.LampPool.Around("lamp-pool", new SKPoint(950, 240));
}
