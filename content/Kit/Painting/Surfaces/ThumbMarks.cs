using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Where thumbs have pressed the clay: here and there a flat hollow.</summary>
internal static class ThumbMarks
{
    /// <summary>How far apart two places in a picture are that may have one.</summary>
    public const float Apart = 256;

    /// <summary>How many of the places have none, and how large a mark is beside its place.</summary>
    private const float Without = 0.35f, Radius = 0.34f;

    /// <summary>How the skin leans there.</summary>
    /// <param name="at">1 is the way from one place to the next.</param>
    public static Vector2 Lean(Vector2 at)
    {
        var (column, row) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        var number = column * 73856093 ^ row * 19349663;
        if (Noise.Chance(number, 1) < Without)
            return default;
        var middle = new Vector2(column + 0.35f + 0.3f * Noise.Chance(number, 2), row + 0.35f + 0.3f * Noise.Chance(number, 3));
        var off = (at - middle) / (Radius * (0.8f + 0.2f * Noise.Chance(number, 4))) * new Vector2(1.25f, 1);
        return off * (-0.5f * MathF.Max(0, 1 - off.LengthSquared()));
    }
}
