using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_14;

/// <summary>What she runs on: ledges of rock, and whatever has fallen there.</summary>
public sealed class Terrain : Component
{
    /// <summary>Where each ledge begins, and how high it is.</summary>
    public List<Vector2> Ledges = [];

    public List<StoneManager> Stones = [];

    internal bool Hits(Vector2 place)
    {
        foreach (var stone in Stones)
        {
            if (stone.Hits(place))
                return true;
        }
        return false;
    }

    internal bool Frightens(float x)
    {
        foreach (var stone in Stones)
        {
            if (stone.Frightens(x))
                return true;
        }
        return false;
    }

    /// <summary>Of the rock alone.</summary>
    internal float HeightAt(float x)
    {
        var height = 0f;
        foreach (var ledge in Ledges)
        {
            if (ledge.X <= x)
                height = ledge.Y;
        }
        return height;
    }

    /// <summary>Of what carries somebody so wide.</summary>
    internal float HeightBelow(float x, float half)
    {
        var height = MathF.Max(HeightAt(x - half), HeightAt(x + half));
        foreach (var stone in Stones)
            height = MathF.Max(height, stone.HeightBelow(x, half));
        return height;
    }
}
