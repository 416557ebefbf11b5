/*
 * Computes the sounds of a shelf of glass and tiles from formulas, with no recordings. The field
 * list joins a name and its settings to one private method, and that method layers struck glass,
 * wood or metal, swept noise, a saw or a gliding sine into one Wave, then trims or softens it. The
 * methods share no state: running phases and random generators live inside the call that uses
 * them, so one sound can be tuned without touching the others.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;
using static BrindleCove.Content.Kit.Sound.Effects.Resonator;

namespace BrindleCove.Content.Toys.ChemistsShelf;

/// <summary>Glass, tiles and what foams: short and dry, since it is heard very often.</summary>
internal static class ShelfSounds
{
    public static readonly Effect
        Fizz = new("shelf-fizz", 0.72, -18, new(150, 600, 1500, 9000), Foam),
        Cork = new("shelf-cork", 0.37, -16, new(20, 400, 200, 3000), Pop),
        GlassOnTile = new("shelf-glass", 0.13, -20, new(10, 200, 900, 6000), Clink),
        Hum = new("shelf-hum", 0.6, -20, new(330, 500, 100, 900), Pull),
        ScalesDown = new("shelf-scales", 0.2, -19, new(60, 300, 700, 5000), Weigh),
        Roll = new("shelf-roll", 2.2, -18, new(1200, 1800, 150, 2500), Clear),
        Crunch = new("shelf-crunch", 0.9, -19, new(760, 800, 1000, 7000), Crumble),
        Gulp = new("shelf-gulp", 0.32, -18, new(200, 300, 150, 1500), Swallow),
        Ray = new("shelf-ray", 0.28, -20, new(150, 300, 1000, 8000), Sizzle);

    // A clink, then many small bubbles that burst, each a little higher.
    private static Wave Foam() => new Wave(0.02)
        .Add(Glass.Strike(2100, 0.08, 0.25), gain: 0.3)
        .Add(Hiss.White(0.7, 71).Sweep(t => 3400 + 3000 * t, 0.7).Shape(t => 0.5 * Curve.Decay(t, 0.9) * (1 - Curve.Decay(t, 0.03))), 0.01)
        .Add(new Wave(0.7).Scatter(150, 72, (random, at) => Hiss.Burst(random.Between(2200, 6800), random.Between(0.004, 0.014), random.Next(), 3)
            .Gain(8 - random.Between(0, 12) - 12 * at)), 0.02)
        .Cut(0, 0.8).Fade(0.001, 0.15);

    private static Wave Pop()
    {
        // The phase is summed step by step because the pitch changes: it climbs from 280 to 1180
        // within the first 0.05, then stays there. The samples must therefore be worked out in
        // order and once each.
        var turn = 0.0;
        return Wave.From(0.16, t => Math.Sin(turn += Math.Tau * (280 + 900 * Math.Min(1, t / 0.05)) / Wave.Rate) * Curve.Decay(t, 0.09))
            .Add(Wood.Strike(430, 0.4, 0.4), 0, 0.8)
            .Add(Hiss.White(0.5, 73).Sweep(t => 1800 + 2600 * t, 0.6).Shape(t => 0.5 * Curve.Decay(t, 0.35)), 0.02, 0.5)
            .With(Reverb.Study, 0.15);
    }

    private static Wave Clink() => Glass.Strike(1700, 0.12, 0.16)
        .Add(Glass.Strike(2650, 0.1, 0.1), 0.004, 0.5)
        .Add(Wood.Strike(520, 0.4, 0.4), 0, 0.5)
        .Cut(0, 0.3).Fade(0, 0.05);

    private static Wave Pull() => Wave.Saw(0.6, t => 110 + 26 * t).LowPass(700)
        .Shape(t => 0.5 * Curve.Hump(t, 0.32, 0.17) * (0.8 + 0.2 * Math.Sin(150 * t)))
        .Fade(0.02, 0.08);

    private static Wave Weigh() => Iron.Strike(900, 0.2, 0.15)
        .Add(Brass.Strike(1900, 0.1, 0.3), 0.05, 0.7)
        .Add(Brass.Strike(1500, 0.1, 0.25), 0.11, 0.35)
        .Cut(0, 0.4).Fade(0, 0.08);

    // Tiles slide off, one after the other, faster and faster.
    private static Wave Clear()
    {
        var shelf = Hiss.White(2.2, 74).Sweep(t => 300 + 220 * t, 0.8).Shape(t => 0.25 * Curve.Hump(t, 1.2, 0.7));
        // The seed is fixed, so the tiles fall the same way on each build. A draw moves the
        // sequence on, so reordering the arguments below changes the tiles that follow.
        var random = new Random(75);
        // The gap shrinks as at grows: the tiles start at 0, 0.12 and 0.2352, and near the end
        // they are about 0.044 apart. The gap would reach zero at 3, so the bound must stay below
        // that for the loop to end. The result of Add is dropped, which relies on Add writing into
        // shelf itself.
        for (var at = 0.0; at < 1.9; at += 0.12 - 0.04 * at)
            shelf.Add(Wood.Strike(random.Between(420, 900), 0.3, 0.4, random.Next()), at, random.Between(0.4, 0.8))
                .Add(Glass.Strike(random.Between(1500, 2600), 0.1, 0.12), at + 0.01, 0.2);
        return shelf.Cut(0, 2.2).Fade(0.01, 0.3);
    }

    /// <summary>
    /// Grains before 0.6 lose a further 8 of gain, so they lie between -10 and -24 and later ones
    /// between -2 and -16. That puts the weight near the burst at 0.72.
    /// </summary>
    private static Wave Crumble() => new Wave(0.9)
        .Scatter(90, 76, (random, at) => Hiss.Burst(random.Between(1300, 4800), random.Between(0.006, 0.02), random.Next(), 1.4)
            .Gain(-random.Between(2, 16) - (at < 0.6 ? 8 : 0)))
        .Add(Wood.Strike(640, 0.5, 0.3), 0.02, 0.5)
        .Add(Hiss.Burst(1500, 0.1, 77, 0.6), 0.72, 0.8)
        .Cut(0, 0.9).Fade(0.005, 0.1);

    // A bite, then it slides down.
    private static Wave Swallow()
    {
        // Summed as in Pop, since the pitch rises with the square of the time: 170 at the start,
        // 252.5 halfway and 500 at 0.24.
        var turn = 0.0;
        return Glass.Strike(1500, 0.3, 0.1).Gain(-10)
            .Add(Wave.From(0.24, t => Math.Sin(turn += Math.Tau * (170 + 330 * Math.Pow(t / 0.24, 2)) / Wave.Rate) * Curve.Hump(t, 0.12, 0.06)), 0.08)
            .Add(Wood.Strike(320, 1, 0.5), 0.26, 0.4)
            .Cut(0, 0.4).Fade(0, 0.05);
    }

    private static Wave Sizzle() => Hiss.White(0.35, 78).Sweep(t => 2400 + 6000 * t, 1.2)
        .Shape(t => 0.6 * Curve.Hump(t, 0.1, 0.07))
        .Add(Glass.Strike(3100, 0.1, 0.2), 0.02, 0.25)
        .Cut(0, 0.35).Fade(0.005, 0.06);
}
