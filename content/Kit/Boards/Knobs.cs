using System.Numerics;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>Round buttons of the boards: a sign on enamel in a brass ring.</summary>
internal static class Knobs
{
    private const string Up = "M0 -15L16 4L8 4L0 -5L-8 4L-16 4ZM0 0L16 19L8 19L0 10L-8 19L-16 19Z";

    public static readonly SKColor Claret = new(122, 36, 44);

    /// <param name="turn">0 points up.</param>
    public static Painting Arrow(string name, int size, float turn = 0) => Of(name, size, Claret, p =>
    {
        using var place = p.At(0, 0, turn);
        using var arrow = Paths.Parse(Up, 0, -2);
        Cut(p, arrow);
    });

    /// <summary>An arrow that goes round.</summary>
    public static Painting Turning(string name, int size, SKColor enamel, bool isClockwise) => Of(name, size, enamel, p =>
    {
        p.Canvas.Scale(isClockwise ? 1 : -1, 1);
        using var arc = Paths.Make(b => b.AddArc(new SKRect(-15, -15, 15, 15), -200, 250));
        using var head = Paths.Parse("M-9 -7L9 -7L0 9Z", 12, 11);
        p.Line(arc, Tone.Shade.Fade(0.7f), 9);
        p.Line(arc, Material.Brass.Color.Lit(0.45f), 5.5f);
        Cut(p, head);
    });

    /// <summary>Two arrows that cross: what is there goes here.</summary>
    public static Painting Crossing(string name, int size, SKColor enamel) => Of(name, size, enamel, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var way = Paths.Parse("M-16 9C-6 9 4 -9 11 -9", 0, 0, 1, side);
            using var head = Paths.Parse("M8 -17L18 -9L8 -1Z", 0, 0, 1, side);
            p.Line(way, Tone.Shade.Fade(0.7f), 8);
            p.Line(way, Material.Brass.Color.Lit(0.45f), 5);
            Cut(p, head);
        }
    });

    /// <summary>A sign of the icon package, to be pressed or moved about.</summary>
    /// <param name="share">Of the enamel that it fills.</param>
    public static Painting Sign(string name, int size, SKColor enamel, string sign, float share = 0.65f) =>
        Of(name, size, enamel, p => p.Cut(sign, 0, 0, 48 * share, Material.Brass.Color.Lit(0.45f), 1));

    /// <summary>Light round such a knob, for one that is picked, lit or wrong.</summary>
    public static Painting Halo(string name, int size, SKColor light) => Cutout.Of(name, size * 2, size * 2, p =>
    {
        using var ring = Paths.Circle(size, size * 0.98f, size * 0.42f);
        p.Line(ring, light.Lit(0.4f), size * 0.05f);
        p.Shining(Paths.Circle(size, size * 0.98f, size * 0.46f));
        p.Later(q => q.Glow(size, size * 0.98f, size * 0.9f, light, 0.5f));
    }, brightness: 1);

    private static Painting Of(string name, int size, SKColor enamel, Action<Painter> sign) => Cutout.Of(name, size, size, p =>
    {
        using var place = p.At(size / 2f, size / 2f - size * 0.02f, scale: size / 76f);
        using (var disc = Paths.Circle(0, 0, 31))
            p.Shadow(disc, 4, 0.7f);
        p.Sculpt(0, 0, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Makings.Brass, "M0 0L3.1 0L3.1 -0.8L2.6 -1.3L2.2 -0.8L0 -0.8Z", 0.24f);
            c.Ball(Makings.Glaze(enamel.Lit(0.08f)), new(0, 0, 0.6f), new Vector3(2.36f, 2.36f, 1));
        });
        sign(p);
    }, brightness: 0.95f);

    private static void Cut(Painter p, SKPath sign)
    {
        using (p.At(0, 2))
            p.Fill(sign, Tone.Shade.Fade(0.7f));
        p.Fill(sign, Material.Brass.Color.Lit(0.45f));
    }
}
