using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>Brushed steel with enamelled grooves, one colour for each switch.</summary>
internal static class LampCasePaintings
{
    private static readonly SKColor[] Enamels =
        [new(196, 66, 54), new(224, 160, 56), new(98, 166, 88), new(72, 158, 178), new(92, 108, 200), new(172, 88, 164)];
    private static readonly SKColor Lamp = new(255, 204, 112);

    /// <summary>How far the middle of a wire lies off the straight line: those to the other side go round the switch
    /// there.</summary>
    public static SKPoint Bend(SKPoint from, SKPoint to)
    {
        var way = to - from;
        var share = way.Length < 400 ? 0 : 0.16f;
        return new(way.Y * share, -way.X * share);
    }

    public static Painting Dark { get; } =
        Cutout.Of("lamp-case-dark", 130, 130, p => p.Ball(65, 65, 35, new Material(new(78, 70, 66), Grain.None, Gloss: 0.5f)));

    public static Painting Lit { get; } = Cutout.Of("lamp-case-lit", 210, 210, p =>
    {
        using var glass = Paths.Circle(105, 105, 35);
        p.Ball(105, 105, 35, new Material(Lamp.Lit(0.5f), Grain.None, Gloss: 0.6f));
        p.Shining(glass);
        p.Later(q => q.Glow(105, 105, 104, Lamp, 0.6f));
    });

    public static Painting Switch(int number) => Cutout.Of($"lamp-case-switch-{number}", 110, 110, p =>
    {
        using var foot = Paths.Circle(55, 53, 42);
        p.Shadow(foot, 6, 0.8f);
        p.Ball(55, 53, 42, Material.Steel.Lit(0.1f));
        p.Raise(foot, 3);
        using var cap = Paths.Circle(55, 52, 28);
        p.Shadow(cap, 4, 0.7f);
        p.Ball(55, 51, 28, new Material(Enamels[number], Grain.None, Gloss: 0.45f));
    }, brightness: 0.9f);

    /// <param name="wires">The grooves of each switch.</param>
    public static Action<Painter> Plate(IReadOnlyList<(SKPoint From, SKPoint To)[]> wires, IReadOnlyList<SKPoint> lamps) => p =>
    {
        var r = Paths.Rect(222, 20, 816, 814);
        p.Plate(r, Material.Steel.Lit(-0.15f), 46, 7);
        p.Sink(r.Shrink(20), 3, 32);
        p.Raise(r.Shrink(23), 2, 30);
        p.Rivets(r, 52, 12, Material.Steel);
        for (var i = 0; i < wires.Count; i++)
            foreach (var (from, to) in wires[i])
            {
                var bend = Bend(from, to);
                using var groove = Paths.Make(b =>
                {
                    b.MoveTo(from.X, from.Y);
                    b.QuadTo((from.X + to.X) / 2 + 2 * bend.X, (from.Y + to.Y) / 2 + 2 * bend.Y, to.X, to.Y);
                });
                p.Line(groove, Tone.Shade.Fade(0.85f), 11);
                p.Line(groove, Enamels[i].Lit(-0.05f), 6);
            }
        foreach (var lamp in lamps)
        {
            using var socket = Paths.Circle(lamp.X, lamp.Y, 47);
            p.Shadow(socket, 6, 0.7f);
            p.Ball(lamp.X, lamp.Y, 47, Material.Brass);
            p.Raise(socket, 3);
            using var hole = Paths.Circle(lamp.X, lamp.Y, 37);
            p.Fill(hole, Tone.Shade);
        }
    };
}
