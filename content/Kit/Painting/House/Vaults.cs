using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Arches of brick that carry a cellar.</summary>
public static class Vaults
{
    /// <summary>An arch across the room, from one side wall to the other.</summary>
    /// <param name="crown">Height of its underside in the middle.</param>
    /// <param name="springing">Height at which it leaves the walls.</param>
    public static void CrossArch(this Scenery s, float z, float depth, float crown, float springing, Material brick)
    {
        var stage = s.Stage;
        var opening = new SKRect(stage.Left + 10, crown, stage.Right - 10, springing);
        s.Blocks(new SKRect(stage.Left, stage.Ceiling - 200, stage.Right, crown), z, depth);
        Arch(s, z - depth, opening, brick.Lit(-0.46f), isBehind: true);
        Arch(s, z, opening, brick, isBehind: false);
        foreach (var corbel in new[] { new SKRect(stage.Left, springing, stage.Left + 26, springing + 34), new SKRect(stage.Right - 26, springing, stage.Right, springing + 34) })
            s.Add(new Box(corbel, z + 4, depth, brick.Lit(0.12f)));
    }

    /// <summary>The wall above the opening. The one behind shows as the underside of the arch.</summary>
    private static void Arch(Scenery s, float z, SKRect opening, Material brick, bool isBehind)
    {
        var stage = s.Stage;
        var area = new SKRect(stage.Left, stage.Ceiling - 160, stage.Right, opening.Bottom);
        s.On(stage.Facing(z), area, p =>
        {
            using var hole = Paths.Arch(opening with { Bottom = opening.Bottom + 100 }, opening.Height);
            using var whole = Paths.Box(area);
            using var wall = whole.Op(hole, SKPathOp.Difference);
            if (!isBehind)
                p.Shadow(wall, 24, 0.8f);
            using (p.Inside(wall))
                p.Blocks(area, brick, 64, 28, 4);
            if (isBehind)
                return;
            Voussoirs(p, opening, brick.Lit(0.1f));
            p.Sink(hole, 4, 0.8f);
        });
    }

    /// <summary>The stones that stand on end around the opening.</summary>
    private static void Voussoirs(Painter p, SKRect opening, Material brick)
    {
        const int count = 46;
        const float height = 42;
        var (across, up) = (opening.Width / 2, opening.Height);
        for (var i = 0; i < count; i++)
        {
            SKPoint At(float place, float out0)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * place / count);
                return new SKPoint(opening.MidX - cos * (across + out0), opening.Bottom - sin * (up + out0));
            }
            using var stone = Paths.Polygon(At(i + 0.06f, 0), At(i + 0.06f, height), At(i + 0.94f, height), At(i + 0.94f, 0));
            p.Shape(stone, brick.Lit(p.Dice(stone.Bounds).Between(-0.16f, 0.08f)), depth: 0.4f);
            p.Raise(stone, 1.4f, 0.6f);
        }
    }
}
