/*
 * Paints the plate of a star puzzle and the glowing pearl that serves as its cursor. Plate works
 * from the outside in, leather, brass rim, then sky, so that each layer covers the one before, and
 * sets the given stars on top. Their order matters, because the first is drawn as a double star.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Boards;

/// <summary>A night sky of enamel in a brass frame, on the leather of the notebook.</summary>
internal static class StarLinePaintings
{
    private static readonly SKColor Sky = new(28, 40, 88);

    public static Painting Cursor { get; } = Cutout.Of("star-line-cursor", 150, 150, p =>
    {
        using var pearl = Paths.Circle(75, 75, 27);
        p.Ball(75, 75, 27, new Material(new(255, 224, 150), Grain.None, Gloss: 0.8f));
        p.Shining(pearl);
        // Radius 74 keeps the glow just inside the canvas, which is 75 from middle to edge.
        p.Later(q => q.Glow(75, 75, 74, new(255, 204, 112), 0.6f));
    });

    public static Action<Painter> Plate(IReadOnlyList<SKPoint> stars) => p =>
    {
        var r = Paths.Rect(240, 40, 780, 780);
        p.Plate(r, Material.Leather.Lit(-0.05f), 34, 6);
        p.Engrave("game-icons:swallow", 630, 90, 1, SKColors.Transparent, depth: 0);
        var rim = r.Shrink(44);
        p.Plate(rim, Material.Brass, 30, 6);
        p.Rivets(rim, 22, 8, Material.Brass);
        var sky = rim.Shrink(36);
        p.Fill(sky.Shrink(-4), Tone.Shade, 20);
        p.Shape(sky, new Material(Sky, Grain.Plaster, 1, 0.35f), 17, depth: 0.8f);
        p.Hollow(sky, 40, 17);
        var dice = p.Dice(sky);
        // The small stars keep 16 away from the edge of the sky.
        for (var i = 0; i < 70; i++)
            p.Rivet(dice.Between(sky.Left + 16, sky.Right - 16), dice.Between(sky.Top + 16, sky.Bottom - 16), dice.Between(0.8f, 2), new Material(new(190, 204, 240), Grain.None));
        // Begins at 1, as star 0 is drawn below as a pair. The list must therefore hold at least
        // one star.
        for (var i = 1; i < stars.Count; i++)
            Star(p, stars[i].X, stars[i].Y, 46);
        // The double star, where the line begins.
        Star(p, stars[0].X - 12, stars[0].Y - 10, 50);
        Star(p, stars[0].X + 30, stars[0].Y + 30, 28);
    };

    private static void Star(Painter p, float x, float y, float radius)
    {
        using var star = Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 16).Select(i => Ray(i, x, y, radius))], true));
        p.Shadow(star, 4, 0.8f);
        p.Shape(star, Material.Steel.Of(new(206, 212, 226)));
        p.Raise(star, 2.5f);
        p.Rivet(x, y, radius * 0.16f, Material.Brass);
    }

    private static SKPoint Ray(int number, float x, float y, float radius)
    {
        // Every fourth point is long, the even ones between are 0.66 of that and the odd ones are
        // notches: with radius 50, the lengths run 50, 20, 33, 20. Point 0 looks straight up,
        // since the cosine is subtracted from y.
        var length = number % 2 == 1 ? radius * 0.4f : number % 4 == 0 ? radius : radius * 0.66f;
        var angle = number * MathF.PI / 8;
        return new(x + length * MathF.Sin(angle), y - length * MathF.Cos(angle));
    }
}
