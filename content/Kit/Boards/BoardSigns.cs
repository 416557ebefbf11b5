using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The signs of the house's locks, cut into whatever they stand on.</summary>
internal static class BoardSigns
{
    public const string Cloud = "cloud";

    private const string CloudOutline = "M-34 26A20 20 0 0 1 -36 -13A24 24 0 0 1 8 -24A17 17 0 0 1 33 -9A18 18 0 0 1 34 26Z";

    /// <summary>In a field of 512 by 512.</summary>
    internal static SKPath OutlineOf(string sign) => sign == Cloud ? Paths.Parse(CloudOutline, 256, 256, 5) : Paths.Parse(Icons.OutlineOf(sign));

    /// <param name="sign">A sign of the icon package, or the cloud, which it hasn't got.</param>
    public static void Cut(this Painter p, string sign, float x, float y, float size, SKColor color, float depth = 2)
    {
        if (sign != Cloud)
        {
            p.Engrave($"game-icons:{sign}", x, y, size, color, depth: depth);
            return;
        }
        using var cloud = Paths.Parse(CloudOutline);
        p.Engrave(cloud, x, y, size / 100, color, depth: depth);
    }
}
