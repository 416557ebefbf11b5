using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>Where thumbs have pressed the clay: here and there a flat hollow with the fine lines of the skin.</summary>
internal static class ThumbMarks
{
    /// <summary>How far apart two places in a picture are that may have one.</summary>
    public const float Apart = 256;

    /// <summary>How many of the places have none, how large a mark is beside its place, and how many lines it has.</summary>
    private const float Without = 0.35f, Radius = 0.3f, Lines = 7;

    /// <summary>How the skin leans there.</summary>
    /// <param name="at">1 is the way from one place to the next.</param>
    /// <param name="around">After how many places they are the same ones again.</param>
    public static Vector2 Lean(Vector2 at, int around = int.MaxValue)
    {
        var (column, row) = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));
        var number = column % around * 73856093 ^ row % around * 19349663;
        if (Noise.Chance(number, 1) < Without)
            return default;
        var middle = new Vector2(column + 0.35f + 0.3f * Noise.Chance(number, 2), row + 0.35f + 0.3f * Noise.Chance(number, 3));
        var off = (at - middle) / (Radius * (0.8f + 0.2f * Noise.Chance(number, 4))) * new Vector2(1.25f, 1);
        var rim = 1 - off.LengthSquared();
        if (rim <= 0)
            return default;
        // The lines are bows round a place beside it.
        var bow = off + new Vector2(Noise.Chance(number, 5) - 0.5f, 0.75f);
        return Vector2.Normalize(bow) * (MathF.Sin(bow.Length() * Lines * MathF.Tau) * MathF.Sqrt(rim) * 0.16f) - off * (rim * 0.4f);
    }
}
