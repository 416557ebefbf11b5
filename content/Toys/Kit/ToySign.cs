using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>
/// Wherever colours count, each has its own sign, so that nobody needs to tell the colours apart. Any two of them differ clearly for
/// every kind of sight.
/// </summary>
/// <param name="Icon">In the package of one-colour signs.</param>
public sealed record ToySign(string Name, SKColor Colour, string Icon)
{
    public static readonly ToySign
        Sun = new("sun", new(0xFA, 0xA3, 0x17), "sun"),
        Wave = new("wave", new(0x48, 0x39, 0xC1), "waves"),
        Leaf = new("leaf", new(0x14, 0x92, 0x75), "linden-leaf"),
        Anchor = new("anchor", new(0xBB, 0x14, 0x14), "anchor"),
        Moon = new("moon", new(0x6C, 0x37, 0x7E), "moon"),
        Shell = new("shell", new(0xC8, 0xBC, 0x74), "scallop"),
        Star = new("star", new(0xCF, 0xFA, 0xDA), "round-star"),
        Drop = new("drop", new(0x3D, 0xE2, 0xFA), "drop");

    public static IReadOnlyList<ToySign> All { get; } = [Sun, Wave, Leaf, Anchor, Moon, Shell, Star, Drop];

    /// <summary>The ink that can be read on its colour: darker on the light ones, lighter on the dark ones.</summary>
    public SKColor Ink => Colour.Red * 0.3f + Colour.Green * 0.59f + Colour.Blue * 0.11f > 120 ? Colour.Lit(-0.72f) : Colour.Lit(0.78f);
}

internal static class ToySigns
{
    /// <summary>Cuts the sign into a piece of its colour; x and y are its middle.</summary>
    public static void Cut(this Painter p, ToySign sign, float x, float y, float size, float depth = 3) =>
        p.Engrave($"game-icons:{sign.Icon}", x, y, size, sign.Ink, depth: depth);
}
