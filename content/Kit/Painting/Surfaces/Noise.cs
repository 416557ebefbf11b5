namespace BrindleCove.Content.Kit;

/// <summary>Smooth random hills that repeat after one unit in both directions. All values lie between 0 and 1.</summary>
internal static class Noise
{
    /// <summary>One layer of hills: so many of them across and down.</summary>
    public static float At(float u, float v, int columns, int rows, int seed)
    {
        var (x, y) = ((u - MathF.Floor(u)) * columns, (v - MathF.Floor(v)) * rows);
        var (column, row) = ((int)x, (int)y);
        var (right, down) = (Smooth(x - column), Smooth(y - row));
        var above = Blend(Height(column, row), Height(column + 1, row), right);
        var below = Blend(Height(column, row + 1), Height(column + 1, row + 1), right);
        return Blend(above, below, down);

        float Height(int c, int r) => Chance(c % columns * 374761393 + r % rows * 668265263, seed);
    }

    /// <summary>A random number for each whole one.</summary>
    public static float Chance(int number, int seed)
    {
        var hash = (uint)(number + seed * 974711);
        hash = (hash ^ (hash >> 13)) * 1274126177;
        return ((hash ^ (hash >> 16)) & 0xffff) / 65535f;
    }

    /// <summary>Hills upon hills, each layer half as large and a little lower.</summary>
    public static float Layered(float u, float v, int cells, int layers, int seed)
    {
        var (sum, weight, total) = (0f, 1f, 0f);
        for (var i = 0; i < layers; i++, cells *= 2, weight *= 0.55f)
        {
            sum += weight * At(u, v, cells, cells, seed + i);
            total += weight;
        }
        return sum / total;
    }

    private static float Smooth(float t) => t * t * (3 - 2 * t);

    private static float Blend(float a, float b, float t) => a + (b - a) * t;
}
