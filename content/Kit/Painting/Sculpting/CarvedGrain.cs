using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>
/// The grain of a board as a modeller carves it: thin lines that follow its length, wander a little, and end where the knife was
/// lifted. All boards of a picture have lines of one size, however large they are.
/// </summary>
internal sealed class CarvedGrain
{
    /// <summary>How far apart the lines are, how long, and half of their width, in centimetres of a close-up.</summary>
    private const float Apart = 1.9f, Long = 17, Thin = 0.2f;

    private readonly Vector3 across, along, deep, middle;
    private readonly float knife, clear, seed;
    private readonly Vector2 heart;

    /// <param name="knife">1 in a close-up.</param>
    /// <param name="clear">How well the lines are seen, from 0 to 1.</param>
    public CarvedGrain(ClayPiece board, float knife, float clear)
    {
        (this.knife, this.clear, along, middle) = (knife, clear, Vector3.Normalize(board.Fibre), board.Around.Middle);
        (deep, var wide) = board.Thin;
        across = Vector3.Normalize(Vector3.Cross(along, deep));
        seed = MathF.Abs(middle.X * 0.137f + middle.Y * 0.291f + middle.Z * 0.073f) % 97;
        heart = new((wide / knife + 8 + 9 * Chance(0)) * (Chance(1) < 0.5f ? -1 : 1), -6 - 4 * Chance(2));
    }

    /// <summary>How much light a place keeps, and how the sides of its line lean.</summary>
    public (float Light, Vector3 Dents) At(Vector3 place)
    {
        var off = (place - middle) / knife;
        var (x, y, z) = (Vector3.Dot(off, across), Vector3.Dot(off, along), Vector3.Dot(off, deep));
        // They are the rings of a trunk whose heart lies beside the board, so its ends look right, too.
        var ring = MathF.Sqrt((x - heart.X) * (x - heart.X) + (z - heart.Y) * (z - heart.Y));
        var bow = MathF.Sin(y * 0.09f + seed) * 0.9f + MathF.Sin(y * 0.21f + seed * 3 + (x + z) * 0.16f) * 0.34f;
        var lines = (ring + bow) / Apart + seed;
        var line = MathF.Floor(lines);
        var (from, wide) = (Chance(line), 0.5f + 0.5f * Chance(line + 0.5f));
        var part = (y / Long + from * 7) % 1;
        part += part < 0 ? 1 : 0;
        var ends = Math.Clamp(MathF.Min(part - 0.06f, 0.97f - part) * 7, 0, 1) * (Chance(line + 0.75f) < 0.22f ? 0 : 1);
        var slope = MathF.Max(0.4f, MathF.Abs(x - heart.X) / ring);      // so a line is as thin where its ring is cut at a slant
        var aside = (lines - line - 0.5f + (from - 0.5f) * 0.44f) * Apart / (Thin * (0.6f + wide * 0.8f) * slope);
        var cut = MathF.Max(0, 1 - aside * aside) * ends * clear;
        // Between the lines the wood is a little lighter or darker, from one to the next.
        return (1 - 0.26f * cut + (Chance(line + 0.25f) - 0.5f) * 0.05f, (across + deep) * (aside * cut * -0.4f));
    }

    private float Chance(float number)
    {
        var hash = (uint)(int)(number * 4 + seed * 64) * 2654435761;
        hash = (hash ^ (hash >> 15)) * 2246822519;
        return ((hash ^ (hash >> 13)) & 0xffff) / 65535f;
    }
}
