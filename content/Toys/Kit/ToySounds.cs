using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Toys.Kit;

/// <summary>What all toys sound like.</summary>
internal static class ToySounds
{
    /// <summary>The call of a tin swallow.</summary>
    public static readonly Effect Chime = new("swallow-chime", 0.66, -24, new(92, 1500, 900, 8000), () => new Wave(0.1)
        .Add(Orchestra.Strike(Instrument.Glockenspiel, 96, 0.2, 0.4, ring: 0.4))
        .Add(Orchestra.Strike(Instrument.Glockenspiel, 101, 0.2, 0.5, ring: 0.4), 0.08)
        .Fade(0, 0.3));
}
