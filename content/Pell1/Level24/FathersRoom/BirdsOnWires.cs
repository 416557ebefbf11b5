using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

internal static class BirdsOnWires
{
    /// <summary>How high all of them sit at first.</summary>
    public const int Found = 2;

    /// <summary>Five brass wires and birds that sit on them. The height counts from below: 0 is under the lowest wire.</summary>
    public static void Stave(Clay c, Vector3 at, float size, int[] heights)
    {
        using var place = c.At(at.X, at.Y, at.Z, scale: size);
        c.Block(TowerClay.Oil, new(0, 0, 0), new(140, 52, 3), 1.6f);
        for (var bar = 0; bar < 4; bar++)
            c.Block(TowerClay.Night, new(bar * 32 - 48, 0, 2), new(2, 46, 1), 0.3f);
        for (var wire = 0; wire < 5; wire++)
            c.Rod(Makings.Brass.Lit(0.1f), 0.7f, 0.7f, 0, new(-66, 16 - wire * 8, 3), new(66, 16 - wire * 8, 3));
        foreach (var (i, height) in heights.Index())
            using (c.At(i * 32 - 48, 24 - height * 8, 4.6f, 0, 0, 38, 0.15f))
                c.Cut(TowerClay.Charcoal, Engraving.SwallowOutline, 12, 2);
    }
}
