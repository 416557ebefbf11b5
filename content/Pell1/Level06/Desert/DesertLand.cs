using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>What lies beside the road for a hundred miles.</summary>
internal static class DesertLand
{
    /// <summary>A dune with the edge that the wind has given it; behind that it falls away steeply.</summary>
    /// <param name="wide">From its middle to its end; to the left if it is below 0, and steep on that side.</param>
    public static void Dune(this Clay c, SKColor sand, float x, float z, float wide, float high)
    {
        Material lit = new(sand, Grain.Plaster, 2);
        var (lee, half) = (MathF.Sign(wide), MathF.Abs(wide));
        c.Ball(lit, new(x, 2, z), new Vector3(half, high, half * 0.5f));
        using (c.At(x + wide * 0.12f, -high * 0.98f, z, lee * 40, 0, lee * 30))
            c.Block(new(sand.Mix(new(150, 82, 108), 0.4f), Grain.Plaster, 2), new(wide, -high, 0), new(half * 2, high * 2, half * 3), 0.5f, join: high * 0.03f, cut: true);
        c.Block(lit, new(x, high, z), new(half * 3, high * 2, half * 3), 0, cut: true);
    }

    /// <summary>Sand that the wind has left at the end of a little stage, so that no ruler has drawn its horizon.</summary>
    public static void Drifts(this Clay c, SKColor sand, float soil, float z, float wide)
    {
        for (var i = 0; i < 9; i++)
            c.Ball(new(sand.Lit(i % 3 * 0.03f - 0.03f), Grain.Stone, 1.3f), new(wide * (i / 8f - 0.5f), soil + 2, z + i % 2 * 10),
                new Vector3(wide * 0.11f, 5 + i * 5 % 7, 16), join: i == 0 ? 0 : 6);
    }

    /// <summary>Where paint has come off, and what became of the tin below it.</summary>
    public static void Flaked(this Clay c, float x, float y, float z, float size)
    {
        var dice = new Dice(new SKRect(x, y, x + size, y + size));
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(dice.Between(0, MathF.Tau));
            var far = size * dice.Between(0, i < 4 ? 0.4f : 1);
            c.Ball(new(new SKColor(136, 74, 50).Lit(dice.Between(-0.1f, 0.14f)), Grain.Stone, 0.6f), new(x + cos * far, y + sin * far * 0.7f, z),
                new Vector3(size * dice.Between(0.12f, 0.36f), size * dice.Between(0.1f, 0.26f), 0.22f), join: i is > 0 and < 5 ? 0.3f : 0);
        }
    }

    /// <summary>A pole that carries the telephone to the next one.</summary>
    public static void Pole(this Clay c, SKColor colour, Vector3 next)
    {
        var wood = Material.Oak.Of(colour);
        c.Rod(wood, 1.2f, 1, 0, new(0, 1, 0), new(0, -70, 0));
        using var across = c.At(0, 0, 0, MathF.Atan2(next.X, next.Z) * 180 / MathF.PI);
        foreach (var (y, wide) in new[] { (-66f, 10f), (-59, 8) })
        {
            c.Rod(wood, 0.8f, 0.8f, 0, new(-wide, y, 0), new(wide, y, 0));
            foreach (var x in new[] { -wide, -wide / 2, wide / 2, wide })
                c.Ball(MachineParts.Wool, new(x, y - 1.8f, 0), 1.2f);
        }
        foreach (var side in MachineParts.Sides)
            c.Bend(wood.Lit(-0.3f), 0.22f, 0.22f, 0, new(side * 10, -67, 0), new(side * 10, -61, next.Length() / 2), new(side * 10, -67, next.Length()));
    }

    /// <summary>What the wind has drawn into the sand, fine behind and broad in front.</summary>
    public static void Ripples(Painter p, SKRect ground, SKColor shade, int count)
    {
        var dice = p.Dice(ground);
        for (var i = 0; i < count; i++)
        {
            var near = dice.Between(0, 1);
            var (x, y, half) = (dice.Between(ground.Left, ground.Right), ground.Top + near * near * ground.Height, 26 + near * 130);
            using var ripple = Paths.Parse($"M{x - half} {y}Q{x} {y - half * 0.14f} {x + half} {y}");
            p.SoftLine(ripple, shade.Fade(0.34f), 1.5f + near * 5, 1 + near * 2);
        }
    }

    /// <summary>The room behind a close-up: out of focus, and in the shade that the sun leaves everywhere else.</summary>
    public static void Far(Painter p, Painting room, float x, float y, float scale, float radius = 9)
    {
        p.Blurred(room, x, y, scale, radius);
        p.Recede(new SKRect(0, 0, CloseUp.Width, CloseUp.Height), new(84, 66, 112), 0.36f);
    }
}
