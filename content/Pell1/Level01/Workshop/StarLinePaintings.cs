using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>A night sky of enamel in a brass frame, on the leather of the notebook.</summary>
internal static class StarLinePaintings
{
    private static readonly SKColor Sky = new(28, 40, 88);

    /// <summary>A ring, so that the star in it is seen.</summary>
    public static Painting Cursor { get; } = Cutout.Of("star-line-cursor", 180, 180, p =>
    {
        p.MetalRing(90, 90, 50, 36, Material.Brass.Lit(0.2f));
        p.Shining(Paths.Circle(90, 90, 54), 0.6f);
        p.Later(q => q.Glow(90, 90, 88, new(255, 204, 112), 0.5f));
    });

    public static Action<Painter> Plate(IReadOnlyList<SKPoint> stars) => p =>
    {
        var r = Paths.Rect(240, 40, 780, 780);
        p.Plate(r, Material.Leather.Lit(-0.05f), 34, 6);
        p.Swallow(630, 800, 34, Material.Brass.Color);
        var rim = r.Shrink(44);
        p.Plate(rim, Material.Brass, 30, 6);
        p.Rivets(rim, 22, 8, Material.Brass);
        var sky = rim.Shrink(36);
        p.Fill(sky.Shrink(-4), Tone.Shade, 20);
        p.Shape(sky, new Material(Sky, Grain.Plaster, 1, 0.35f), 17, depth: 0.8f);
        p.Hollow(sky, 40, 17);
        var dice = p.Dice(sky);
        for (var i = 0; i < 70; i++)
            p.Rivet(dice.Between(sky.Left + 16, sky.Right - 16), dice.Between(sky.Top + 16, sky.Bottom - 16),
                dice.Between(0.8f, 2), new Material(new(190, 204, 240), Grain.None));
        foreach (var (x, y, radius) in Stars(stars))
            Star(p, x, y, radius);
    };

    public static Action<Painter> Lit(IReadOnlyList<SKPoint> stars) => p =>
    {
        foreach (var (x, y, radius) in Stars(stars))
        {
            using var star = Outline(x, y, radius);
            p.Fill(star, new(255, 226, 150));
            p.Shining(star);
            p.Later(q => q.Glow(x, y, radius * 1.5f, new(255, 196, 96), 0.7f));
        }
    };

    /// <summary>The first is a double star: there the line begins.</summary>
    public static IEnumerable<(float X, float Y, float Radius)> Stars(IReadOnlyList<SKPoint> places) =>
        places.Skip(1).Select(place => (place.X, place.Y, 46f)).Append((places[0].X - 10, places[0].Y - 9, 38))
            .Append((places[0].X + 20, places[0].Y + 19, 21));

    private static void Star(Painter p, float x, float y, float radius)
    {
        using var star = Outline(x, y, radius);
        p.Shadow(star, 4, 0.8f);
        p.Shape(star, Material.Steel.Of(new(206, 212, 226)));
        p.Raise(star, 2.5f);
        p.Rivet(x, y, radius * 0.16f, Material.Brass);
    }

    public static SKPath Outline(float x, float y, float radius) =>
        Paths.Make(b => b.AddPoly([.. Enumerable.Range(0, 16).Select(i => Ray(i, x, y, radius))], true));

    private static SKPoint Ray(int number, float x, float y, float radius)
    {
        var length = number % 2 == 1 ? radius * 0.4f : number % 4 == 0 ? radius : radius * 0.66f;
        var angle = number * MathF.PI / 8;
        return new(x + length * MathF.Sin(angle), y - length * MathF.Cos(angle));
    }
}
