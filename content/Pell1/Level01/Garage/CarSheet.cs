using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level01.BedSheet;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>An old bed sheet over the car: one guesses the bonnet, the lamps, the roof and the trunk on it.</summary>
internal static class CarSheet
{
    private const float Back = -59, Front = 63, Deep = 29;

    public static Sculpture Sheet { get; } = new(c =>
    {
        c.Cut(Linen, $"M-49 -37L54 -37L{Front} 4L{Back} 4Z", Deep * 2 - 6, 5);
        c.Cut(Linen, "M-43 -32C-42 -58 -36 -68 -24 -68L7 -68C15 -66 22 -50 30 -32Z", 44, 5, join: 7);
        c.Block(Linen, new(-13, -75, -2), new(29, 15, 24), 3, join: 5);
        c.Block(Linen, new(42, -41, 0), new(26, 15, 24), 5, join: 5);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Linen, new(52, -32, side * 15), 8, join: 4);
        foreach (var fold in Folds())
            c.Fold(fold);
        c.Hem(Back, Front, at: 64, wide: 54, high: 40);     // a wheel and a headlamp look out
    });

    /// <summary>From what carries the cloth down to the floor, on the side that is seen.</summary>
    private static IEnumerable<Vector3[]> Folds()
    {
        foreach (var (top, high, foot) in new[] { (-29f, -64f, -33f), (-6, -64, -9), (9, -62, 14) })      // from the roof
            yield return
            [
                new(top, high, 20.6f), new(float.Lerp(top, foot, 0.3f), -43, 21.8f), new(float.Lerp(top, foot, 0.5f), -33, Deep - 3.6f),
                new(foot, 2, Deep),
            ];
        foreach (var (x, high) in new[] { (-43f, 27f), (-23, 30), (-16, 20), (-1, 33), (6, 18) })
            yield return [new(x * 0.94f, -high, Deep - 3.4f), new(x, 2, Deep)];
    }
}
