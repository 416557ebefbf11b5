using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Walls of the house, as its close-ups have them.</summary>
internal static class ClayWalls
{
    /// <summary>Bricks one by one, as a mason lays them.</summary>
    /// <param name="middle">Of their front.</param>
    /// <param name="brick">Width and height, with its joint.</param>
    public static void BrickWall(this Clay c, Vector3 middle, int columns, int rows, Vector2 brick, SKColor? colour = null)
    {
        var clay = new Material(colour ?? PensionLight.Slate.Color, Grain.Stone, 1, 0.7f);
        c.Block(new(new(62, 72, 92), Grain.Plaster), middle - new Vector3(0, 0, 3.4f),
            new((columns + 1) * brick.X, rows * brick.Y, 4), 0.4f);
        for (var row = 0; row < rows; row++)
            for (var i = 0; i <= columns; i++)
                c.Block(clay.Lit((row * 5 + i * 3) % 7 * 0.035f - 0.1f),
                    middle
                    + new Vector3((i - columns / 2f - row % 2 * 0.5f + 0.25f) * brick.X, (row - (rows - 1) / 2f) * brick.Y,
                        -1.6f + (row * 3 + i * 5) % 4 * 0.14f),
                    new(brick.X - 0.6f, brick.Y - 0.6f, 4), 0.6f);
    }

    /// <summary>The striped paper of the bedrooms, with a rail and panels below.</summary>
    /// <param name="rail">How high it is; what is lower is wood.</param>
    public static void PaperedWall(this Clay c, float z, float wide, float rail)
    {
        var paper = new Material(new(206, 146, 70), Grain.Paper, 1, 0.6f);
        c.Block(paper, new(0, 0, z - 4), new(wide, 160, 8), 1);
        for (var x = -wide / 2; x < wide / 2; x += 11)
            c.Block(paper.Lit(0.1f), new(x, 0, z), new(3.6f, 160, 0.5f), 0.2f);
        c.Block(PensionLight.DarkWood.Lit(0.1f), new(0, rail + 40, z + 0.6f), new(wide, 80, 2), 0.5f);
        c.Block(PensionLight.DarkWood.Lit(0.3f), new(0, rail, z + 1.6f), new(wide, 3, 4), 1);
    }
}
