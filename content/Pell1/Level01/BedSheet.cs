using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Old bed sheets with a red seam, over things that wait. Somebody has lifted each a little, to look what is there.</summary>
internal static class BedSheet
{
    public static readonly Material Linen = new(new(204, 212, 226), Grain.Cloth, 0.3f, 0.3f);

    public static readonly Material Seam = new(new(172, 74, 66), Grain.Cloth, 0.3f, 0.3f);

    /// <summary>A fold, from what carries the cloth down to the floor. It grows out of the sheet.</summary>
    public static void Fold(this Clay c, params Vector3[] way) => c.Bend(Linen, 0.3f, 2.6f, 3, way);

    /// <summary>Lifts the hem of the sheet that was made last, and sews its seam.</summary>
    /// <param name="at">Where it is highest, and how far from there it lies on the floor again.</param>
    public static void Hem(this Clay c, float left, float right, float at, float wide, float high)
    {
        c.Cut(Linen, $"M{at - wide} 8{string.Concat(Steps(at - wide, at + wide).Select(x => $"L{x} {-Lift(x)}"))}L{at + wide} 8Z",
            200, 0.2f, cut: true);
        var cloth = c.Last;
        Vector3[] seam = [.. Steps(left + 2, right - 2).Select(x => c.Skin(new(x, -4 - Lift(x), 0), Vector3.UnitZ, cloth))];
        foreach (var (from, to) in seam.Zip(seam.Skip(1)))
            c.Rod(Seam, 0.8f, 0.8f, 0, from, to);
        c.CutBelow(0);

        float Lift(float x) => MathF.Abs(x - at) < wide ? high / 2 * (1 + MathF.Cos((x - at) / wide * MathF.PI)) : 0;
    }

    private static IEnumerable<float> Steps(float from, float to)
    {
        for (var at = from; at < to; at += 0.5f)
            yield return at;
    }
}
