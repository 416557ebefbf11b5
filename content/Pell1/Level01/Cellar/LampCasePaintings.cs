/*
 * Paints the pieces of the lamp puzzle: the bulb dark and lit, the coloured switches, and the
 * plate with its cables. Plate gets its coordinates from the caller and returns the action that
 * draws them. LampCase uses Bend for its wires of light too, so both follow the same curve.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>A lid of painted steel with cables on it, one colour for each switch.</summary>
internal static class LampCasePaintings
{
    /// <summary>
    /// Indexed by switch number, for the knob and for its cables. A switch without a colour here
    /// would fail with an index out of range.
    /// </summary>
    private static readonly SKColor[] Enamels =
        [new(214, 62, 50), new(240, 172, 52), new(92, 176, 84), new(60, 174, 200), new(74, 92, 206), new(190, 84, 176)];
    private static readonly Material Enamel = Makings.Glaze(new(64, 136, 148)), Ivory = Makings.Glaze(new(230, 212, 176));
    private static readonly SKColor Lamp = new(255, 204, 112);

    /// <summary>How far the middle of a wire lies off the straight line: those to the other side go round the switch
    /// there.</summary>
    public static SKPoint Bend(SKPoint from, SKPoint to)
    {
        // A switch and the lamp opposite are 150 + 292 = 442 apart, and the next longest way is
        // about 389. So only the wires from 1 to 4 and from 5 to 2 bend, by 0.16 * 442, or about
        // 71.
        var way = to - from;
        var share = way.Length < 400 ? 0 : 0.16f;
        return new(way.Y * share, -way.X * share);
    }

    public static Painting Dark { get; } = Cutout.Of("lamp-case-dark", 130, 130, p => Bulb(p, 65, new(new(96, 92, 122), Grain.None, Gloss: 1)));

    /// <summary>
    /// The sheet is larger than the one for Dark because the glow reaches 104 from the middle. Both
    /// bulbs are centred on their sheets, so they match when placed at the same point.
    /// </summary>
    public static Painting Lit { get; } = Cutout.Of("lamp-case-lit", 210, 210, p =>
    {
        using var glass = Paths.Circle(105, 105, 37);
        Bulb(p, 105, new(Lamp.Lit(0.5f), Grain.None, Gloss: 0.6f));
        p.Shining(glass);
        p.Later(q => q.Glow(105, 105, 104, Lamp, 0.6f));
    });

    private static void Bulb(Painter p, float at, Material glass) => p.Sculpt(at, at, (c, _) =>
    {
        c.Ball(glass, default, new Vector3(3.7f, 3.7f, 3));
        c.Ball(glass.Lit(0.5f) with { Gloss = 0 }, new(-1.3f, -1.5f, 2.3f), new Vector3(0.8f, 0.5f, 0.3f));
    });

    public static Painting Switch(int number) => Cutout.Of($"lamp-case-switch-{number}", 110, 110, p =>
    {
        using (var foot = Paths.Circle(55, 53, 42))
            p.Shadow(foot, 8, 0.8f);
        p.Sculpt(55, 53, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
                c.Turned(Makings.White, "M0 0L4.1 0L4.1 -1L3.4 -1.8L0 -1.8Z", 0.4f);
            c.Ball(Makings.Glaze(Enamels[number]), new(0, 0, 1.6f), new Vector3(2.9f, 2.9f, 2.2f));
        });
    }, brightness: 0.95f);

    /// <param name="wires">The cables of each switch.</param>
    public static Action<Painter> Plate(IReadOnlyList<(SKPoint From, SKPoint To)[]> wires, IReadOnlyList<SKPoint> lamps) => p =>
    {
        var place = Paths.Rect(222, 20, 816, 814);
        p.Shadow(place.Shrink(6), 16, 0.7f, 40);
        p.Sculpt((c, plan) =>
        {
            plan.Tray(c, Enamel, place, 26, Ivory);
            plan.Disc(c, Ivory.Lit(-0.1f), 630, 430, 226, 1, 1.9f, 0.3f);
            plan.Screws(c, place, 50, 13, 2);
            for (var i = 0; i < wires.Count; i++)
                foreach (var (from, to) in wires[i])
                {
                    // The lift grows from 1.9 for switch 0 to 3 for switch 5, so cables of
                    // different switches cross at different heights. The factor 4t(1 - t) is 0 at
                    // both ends, 0.75 at the quarters and 1 in the middle, which keeps the ends on
                    // the switch and the lamp.
                    var (bend, lift) = (Bend(from, to), 1.9f + i * 0.22f);
                    plan.Bend(c, Makings.Glaze(Enamels[i]), 5.5f, [.. new[] { 0, 0.25f, 0.5f, 0.75f, 1 }.Select(t =>
                        (from.X + (to.X - from.X) * t + bend.X * 4 * t * (1 - t), from.Y + (to.Y - from.Y) * t + bend.Y * 4 * t * (1 - t), lift))]);
                }
            foreach (var lamp in lamps)
                plan.Socket(c, Material.Brass, lamp.X, lamp.Y, 38, 2.4f);
        });
    };
}
