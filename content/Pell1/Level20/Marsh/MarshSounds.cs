using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level20;

/// <summary>Mud, old wood, and birds with opinions.</summary>
internal static class MarshSounds
{
    public static readonly Effect
        Knock = new("stone-knocks", 0.38, -17, new(200, 600, 100, 4000), () => Resonator.Iron.Strike(420, 0.3, 0.4).Add(Resonator.Wood.Strike(190, 1, 1), 0, 1).Cut(0, 0.5).Fade(0, 0.1)),
        Thud = new("board-falls", 0.17, -17, new(200, 600, 80, 3000), () => Resonator.Wood.Strike(160, 1.4, 1.2).Add(Resonator.Wood.Strike(240, 0.8, 0.6), 0.05, 0.6).Cut(0, 0.5).Fade(0, 0.1)),
        Scrape = new("knife-scrapes", 0.8, -19, new(900, 900, 700, 9000), () => Hiss.White(0.8, 2001).BandPass(2600, 0.8).Shape(t => Math.Sin(Math.PI * t / 0.8) * (0.6 + 0.4 * Math.Sin(t * 150))).Fade(0.05, 0.1)),
        // A board remembers that it is a see-saw.
        Creak = new("board-wakes", 0.5, -20, new(600, 600, 100, 3000), () => Wave.Saw(0.5, t => 150 + 50 * Math.Sin(t * 60) + 90 * t).BandPass(520, 1.6).Shape(t => Math.Sin(Math.PI * t / 0.5)).Fade(0.02, 0.05)),
        Plop = new("into-the-mud", 1.02, -17, new(900, 1200, 80, 4000), () => Wave.From(1.2, t => Math.Sin(Math.Tau * (130 + 420 * t * t) * t) * Math.Exp(-7 * t))
            .Add(Hiss.White(0.5, 2002).Sweep(t => 1800 - 1300 * Math.Min(1, t * 2), 0.8).Shape(t => Math.Min(1, t * 40) * Math.Exp(-9 * t)), 0.02, 0.7)
            .Add(Bubble(190), 0.5, 0.5).Add(Bubble(260), 0.68, 0.4).Add(Bubble(350), 0.82, 0.3).Cut(0, 1.2).Fade(0, 0.1)),
        Squelch = new("wet-step", 0.26, -23, new(300, 300, 100, 5000), () => Hiss.White(0.26, 2003).BandPass(700, 0.8).Shape(t => Math.Sin(Math.PI * t / 0.26)).Add(Resonator.Wood.Strike(210, 0.5, 0.4), 0.02, 0.6).Cut(0, 0.26).Fade(0.01, 0.05)),
        Gull = new("gull-has-seen-it", 0.77, -20, new(1000, 1100, 600, 4000), () => Laugh(0).Add(Laugh(1), 0.28, 0.9).Add(Laugh(2), 0.54, 0.8).Cut(0, 1.1).Fade(0.01, 0.1)),
        // An iron handle, a stroke, and somewhere below a gulp.
        Pump = new("pump-strokes", 2.72, -18, new(2800, 2800, 60, 5000), () => Stroke(1).Add(Stroke(2), 0.9).Add(Stroke(3), 1.8).Cut(0, 2.8).Fade(0.02, 0.2)),
        WaterSinks = new("water-sinks", 3.6, -19, new(3600, 3600, 80, 5000), () => Hiss.White(3.6, 2004).Sweep(t => 900 - 160 * t, 0.7).Shape(t => Math.Min(1, t * 3) * (0.7 + 0.3 * Math.Sin(t * 19)))
            .Add(Bubble(150), 2.7, 0.8).Add(Bubble(120), 3, 0.9).Add(Bubble(90), 3.25, 0.9).Cut(0, 3.6).Fade(0.1, 0.3)),
        Quack = new("bath-duck", 0.34, -18, new(400, 400, 300, 4000), () => Wave.Saw(0.34, t => 420 - 260 * t).BandPass(1100, 1.4).Shape(t => Math.Sin(Math.PI * t / 0.34)).Fade(0.01, 0.04));

    /// <summary>Wind in reeds, curlews, and one bell far out.</summary>
    public static readonly Ambience Air = new("marsh-air", 16, -32, 100, 6000, length => Hiss.White(length, 2005, wide: true, loops: true).BandPass(620, 0.5).Gain(-10)
        .Scatter(7, 2006, (random, _) => Curlew(random.Between(1250, 1700)).Gain(-random.Between(20, 30)))
        .Scatter(2, 2007, (random, _) => Resonator.Gong.Strike(392, 2, 0.7, random.Next()).Gain(-random.Between(24, 28))));

    /// <summary>A room of brass that counts its drops.</summary>
    public static readonly Ambience Drops = new("pump-house-drops", 12, -32, 60, 7000, length => Hiss.White(length, 2008, wide: true, loops: true).LowPass(300).Gain(-12)
        .Scatter(16, 2009, (random, _) => Resonator.Brass.Strike(random.Between(700, 1900), 0.2, 0.8, random.Next()).Gain(-random.Between(18, 30)))
        .Scatter(6, 2010, (random, _) => Bubble(random.Between(180, 420)).Gain(-random.Between(16, 26))));

    private static Wave Bubble(double hertz) => Wave.From(0.2, t => Math.Sin(Math.Tau * (hertz + hertz * 4 * t) * t) * Math.Sin(Math.PI * t / 0.2));

    private static Wave Curlew(double hertz) => Wave.From(1.1, t => Math.Sin(Math.Tau * (hertz * t + hertz * 0.16 * t * t)) * Math.Sin(Math.PI * t / 1.1) * (0.8 + 0.2 * Math.Sin(t * 50)));

    private static Wave Laugh(int i) => Wave.Saw(0.24, t => 1150 - 60 * i + 500 * Math.Sin(Math.PI * t / 0.24)).BandPass(1900, 1.2).Shape(t => Math.Sin(Math.PI * t / 0.24)).Fade(0.01, 0.04);

    private static Wave Stroke(int i) => Wave.Saw(0.4, t => 120 + 260 * t).BandPass(700, 1.4).Shape(t => Math.Sin(Math.PI * t / 0.4)).Add(Resonator.Iron.Strike(210 + i * 12, 0.5, 0.6), 0.38, 0.7)
        .Add(Hiss.White(0.4, 2010 + i).BandPass(900, 0.7).Shape(t => Math.Exp(-7 * t)), 0.42, 0.6).Add(Bubble(110 + i * 20), 0.55, 0.9);
}
