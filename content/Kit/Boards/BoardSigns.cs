using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The signs of the house's locks, cut into whatever they stand on.</summary>
internal static class BoardSigns
{
    public const string Cloud = "cloud";

    /// <param name="sign">A sign of the icon package, or the cloud, which it hasn't got.</param>
    public static void Cut(this Painter p, string sign, float x, float y, float size, SKColor color, float depth = 2)
    {
        if (sign != Cloud)
        {
            p.Engrave($"game-icons:{sign}", x, y, size, color, depth: depth);
            return;
        }
        using var cloud = Paths.Parse("M-34 26A20 20 0 0 1 -36 -13A24 24 0 0 1 8 -24A17 17 0 0 1 33 -9A18 18 0 0 1 34 26Z");
        p.Engrave(cloud, x, y, size / 100, color, depth: depth);
    }

    /// <summary>The same of clay: it stands out from its ground.</summary>
    public static void Raise(this Painter p, string sign, float x, float y, float size, Material m) =>
        p.Sculpt(x, y, (c, plan) => c.Sign(m with { Gloss = 0 }, sign, default, size / plan.Unit, size / plan.Unit * 0.16f));        // what is flat would shine in one piece

    /// <summary>A cloud of clay that fills such a field.</summary>
    internal static void Puffs(Clay c, Material m, Vector3 at, float size)
    {
        using var _ = c.At(at.X, at.Y, at.Z, scale: size / 10);
        foreach (var (i, (left, up, radius)) in new[] { (-3.2f, 0.7f, 1.9f), (-1.2f, -0.8f, 2.4f), (1.4f, -0.4f, 2.1f), (3.3f, 0.8f, 1.8f), (0, 1, 1.7f) }.Index())
            c.Ball(m, new(left, up, 0), new Vector3(radius, radius, 1), i == 0 ? 0 : 0.2f);
    }
}
