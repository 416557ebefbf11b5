using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>What goes with Velmira from level to level.</summary>
public static class Keepsakes
{
    /// <summary>A small lock of brass with a steel bow. It has no keyhole, but a dark swallow.</summary>
    public static Sculpture FathersLock { get; } = new(c =>
    {
        c.Bend(Material.Steel.Lit(0.2f), 0.75f, 0.75f, 0, new(-2.4f, -5, 0), new(-2.4f, -9.4f, 0), new(0, -11.2f, 0),
            new(2.4f, -9.4f, 0), new(2.4f, -5, 0));
        c.Block(Material.Brass, new(0, -3.4f, 0), new(8.4f, 6.8f, 3), 1);
        using var sign = c.At(0, -3.4f, 1.5f, roll: 90, scale: 0.056f);
        c.Cut(new(new(58, 40, 36), Grain.None), "M0 -36C5 -34 7 -27 7 -21C24 -24 42 -15 50 8C38 -3 24 -6 9 -4L4 19L17 48"
            + "L0 25L-17 48L-4 19L-9 -4C-24 -6 -38 -3 -50 8C-42 -15 -24 -24 -7 -21C-7 -27 -5 -34 0 -36Z", 8, 1);
    });

    /// <summary>Silver, as high as a thumb, on a gold-yellow ribbon. It has one clear tone.</summary>
    public static Sculpture SelasBell { get; } = new(c =>
    {
        var silver = Material.Steel.Of(new(216, 224, 236));
        c.Turned(silver, "M0 -0.6L3 0L2.6 -1.2C2 -2.4 2.2 -4.4 1.2 -5.6L0 -6Z", 0.2f);
        c.Ball(silver.Lit(-0.3f), new(0, -0.2f, 0), 0.7f);
        c.Ring(silver, new(0, -6.6f, 0), 0.7f, 0.24f);
        c.Bow(Makings.Cloth(new(250, 200, 70)), new(0, -7, 0.6f), 2.4f);
    });

    /// <summary>What Sela's bell says, wherever it rings.</summary>
    public static readonly Effect SelasTone = new("selas-bell", 1.41, -18, new(200, 2400, 400, 5000), () =>
        Orchestra.Strike(Instrument.Celesta, 88, 0.6, 0.7, ring: 2.2).With(Reverb.Study, 0.25).Cut(0, 2.4).Fade(0, 0.2));
}
