using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The pictures of level 1: rooms, close-ups, panels, cut-scenes and icons, in a file each.</summary>
public static partial class Level01Paintings
{
    /// <summary>What the lamp makes of a room when it hangs on its hook. It lies over kitchen, attic and cellar.</summary>
    public static Painting LampPool { get; } = Kit.LampPool.Around("lamp-pool", new SKPoint(950, 240));

    /// <summary>Shows a way out of a room: an arrow of light that points up. Turn it towards the way.</summary>
    public static Painting WayArrow { get; } = Cutout.Of("way-arrow", 150, 170, p =>
    {
        for (var i = 0; i < 3; i++)
        {
            var (y, strength) = (60 + i * 34f, 1 - i * 0.3f);
            using var chevron = Paths.Parse("M-34 20L0 -14L34 20L34 4L0 -30L-34 4Z", 75, y);
            p.Fill(chevron, new SKColor(255, 236, 186).Fade(strength));
            p.Later(q => q.Glow(75, y, 58, new(255, 190, 100), 0.4f * strength));
        }
    }, brightness: 1);
}
