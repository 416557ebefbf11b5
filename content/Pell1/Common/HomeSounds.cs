using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>What a telephone brings from home.</summary>
internal static class HomeSounds
{
    /// <summary>A goat goes past behind Mum, with a bell and a spoon in it. So somebody small has arrived there, too.</summary>
    public static readonly Effect GoatsBell = new("goat-behind-mum", 1.52, -24, new(600, 1600, 600, 4500), () =>
    {
        var bell = Resonator.Brass.Strike(1046, 0.5, 0.3).Add(Resonator.Glass.Strike(2093, 0.1), 0, 0.3).Cut(0, 0.9).Fade(0, 0.3);
        var heard = new Wave(1.6);
        foreach (var (at, loud) in new[] { (0.1, 0.7), (0.36, 1), (0.84, 0.5) })
            heard.Add(bell, at, loud);
        return heard.BandPass(1500, 0.6);
    });
}
