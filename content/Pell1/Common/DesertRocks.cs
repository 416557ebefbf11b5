using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>Red rock as wind and water have left it: layer upon layer, none quite level.</summary>
internal static class DesertRocks
{
    /// <param name="foot">The middle of its foot.</param>
    /// <param name="slender">How much of its width is left at the top.</param>
    /// <param name="worn">How much the wind has rounded its layers into each other.</param>
    public static void Tower(this Clay c, SKColor colour, Vector3 foot, Vector3 size, int number,
        float slender = 0.6f, float worn = 0.12f)
    {
        var dice = new Dice(new SKRect(number, number * 3, number + 7, 40));
        for (var y = 0f; y < size.Y;)
        {
            var (up, thick) = (y / size.Y, size.Y * dice.Between(0.034f, 0.085f) * (1 + worn));
            var wide = (1 + (slender - 1) * up) * dice.Between(0.86f + worn * 0.1f, 1.04f - worn * 0.05f);
            var rock = new Material(colour.Lit(dice.Between(-0.14f, 0.12f)), Grain.Stone, 1.3f);
            using (c.At(foot.X + size.X * dice.Between(-0.05f, 0.05f), foot.Y - y - thick / 2,
                foot.Z + size.Z * dice.Between(-0.05f, 0.05f),
                dice.Between(-26, 26), 0, dice.Between(-1.6f, 1.6f)))
            {
                c.Block(rock, default, new(size.X * wide, thick * 1.16f, size.Z * wide),
                    thick * 0.22f, y == 0 ? 0 : thick * worn);
                using (c.At(size.X * dice.Between(-0.2f, 0.2f), 0, 0, dice.Between(24, 66)))
                    c.Block(rock, default,
                        new(size.X * wide * 0.86f, thick * dice.Between(0.8f, 1.1f), size.Z * wide * 0.86f), thick * 0.2f,
                        thick * worn);
            }
            y += thick;
        }
    }

    /// <summary>Stones that have come down, the largest in the middle.</summary>
    public static void Rubble(this Clay c, SKColor colour, Vector3 middle, float reach, int count)
    {
        var dice = new Dice(new SKRect(middle.X, middle.Z, middle.X + reach, middle.Z + count));
        for (var i = 0; i < count; i++)
        {
            var size = reach * dice.Between(0.1f, 0.24f) * (1 - 0.5f * i / count);
            var (sin, cos) = MathF.SinCos(dice.Between(0, MathF.Tau));
            var far = reach * MathF.Sqrt((float)i / count);
            using (c.At(middle.X + sin * far, middle.Y - size * 0.3f, middle.Z + cos * far * 0.5f,
                dice.Between(0, 90), dice.Between(-16, 16),
                dice.Between(-20, 20)))
                c.Block(new(colour.Lit(dice.Between(-0.16f, 0.1f)), Grain.Stone, 1.2f), default,
                    new(size * 1.5f, size, size * 1.2f), size * 0.3f);
        }
    }
}
