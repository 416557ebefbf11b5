using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Chairs and stools, built from boxes so that they stand right in the perspective.</summary>
public static class Seats
{
    /// <summary>A chair seen from behind, as before a desk. x is its middle, z its back.</summary>
    public static void ChairFromBehind(this Scenery s, float x, float z, float width, Material m, Material cushion)
    {
        var (floor, half) = (s.Stage.Floor, width / 2);
        var (seat, top, deep) = (floor - width * 0.95f, floor - width * 1.85f, width * 0.95f);
        foreach (var side in new[] { x - half, x + half - 9 })
            s.Add(new Box(new SKRect(side, seat, side + 9, floor), z - deep + 9, 9, m.Lit(-0.12f)));
        s.Add(new Box(new SKRect(x - half, seat - 12, x + half, seat), z, deep, cushion));
        foreach (var side in new[] { x - half, x + half - 11 })
            s.Add(new Box(new SKRect(side, top, side + 11, floor), z + 4, 11, m));
        var back = new SKRect(x - half, top - 6, x + half, seat);
        s.On(s.Stage.Facing(z + 2), back.Shrink(-10), p =>
        {
            for (var i = 0; i < 4; i++)
            {
                var bar = SKRect.Create(back.Left + back.Width * (0.22f + i * 0.187f) - 4, back.Top + 34, 8, back.Height - 52);
                p.Shape(bar, m.Lit(-0.06f), 3, upright: true);
                p.Raise(bar, 1.5f, 3);
            }
            using var rail = Paths.Parse("M-52 6C-30 -8 30 -8 52 6L52 36C30 26 -30 26 -52 36Z", x, back.Top - 2, width / 100, 1);
            p.Shape(rail, m.Lit(0.08f));
            p.Raise(rail, 2.5f);
            var low = new SKRect(back.Left, seat - 34, back.Right, seat - 20);
            p.Shape(low, m);
            p.Raise(low, 2);
        });
    }
}
