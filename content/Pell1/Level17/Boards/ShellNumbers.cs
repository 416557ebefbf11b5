using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>Numbers as they stand on the shells of turtles: a dot is one, a bar is five.</summary>
internal static class ShellNumbers
{
    /// <summary>Dots above bars.</summary>
    public static void ShellNumber(this Painter p, int number, float x, float y, float size, SKColor ink)
    {
        var (dots, bars) = (number % 5, number / 5);
        for (var i = 0; i < dots; i++)
            p.Ball(x + (i - (dots - 1) / 2f) * size * 0.27f, y - bars * size * 0.15f, size * 0.11f, Material.Iron.Of(ink));
        for (var i = 0; i < bars; i++)
            p.Fill(Paths.Rect(x - size / 2, y + (i - bars / 2f + (dots > 0 ? 0.4f : 0)) * size * 0.3f, size, size * 0.18f), ink, size * 0.06f);
    }
}
