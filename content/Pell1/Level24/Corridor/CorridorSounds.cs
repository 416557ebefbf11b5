/*
 * Builds the corridor's short effects from struck iron and wood and from band-passed noise, each
 * handed over as a function that yields the wave. TinTurns is the turning sound of SoupLock, and
 * LidPops goes with the lid when that lock is solved.
 */
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>What is heard along the corridor.</summary>
internal static class CorridorSounds
{
    public static readonly Effect
        // A tin on a tin.
        TinTurns = new("soup-tin-turns", 0.36, -20, new(360, 360, 60, 8000), () => Resonator.Iron.Strike(620, 0.16, 0.3).Add(Resonator.Iron.Strike(870, 0.1, 0.2), 0.07, 0.6).With(Reverb.Study, 0.1).Cut(0, 0.36).Fade(0, 0.05)),
        LidPops = new("soup-lid-pops", 0.71, -18, new(710, 710, 60, 8000), () => Resonator.Wood.Strike(190, 0.12, 0.7).Add(Resonator.Iron.Strike(740, 0.4, 0.4), 0.05, 0.8).Add(Hiss.White(0.6, 2401).BandPass(2600, 1).Shape(t => Math.Max(0, 1 - t * 1.7)), 0.06, 0.4).With(Reverb.Study, 0.15).Cut(0, 0.9).Fade(0, 0.1)),
        // On a wire, against the one before it.
        Bead = new("bead-slides", 0.21, -20, new(210, 210, 60, 8000), () => Hiss.White(0.12, 2402).BandPass(1700, 2).Shape(t => Math.Min(1, t * 20)).Gain(-14).Add(Resonator.Wood.Strike(980, 0.08, 0.8), 0.1).Cut(0, 0.3).Fade(0, 0.05)),
        Knock = new("three-polite-knocks", 0.97, -18, new(970, 970, 60, 8000), () =>
        {
            // The buffer of 1.2 s is longer than the cut at 1.1 s, so the reverb has room before
            // the fade.
            var door = new Wave(1.2);
            // Strikes fall at 0.04, 0.30 and 0.56 s. The third has full gain, the others 0.8,
            // which makes it sound like the last.
            for (var i = 0; i < 3; i++)
                door.Add(Resonator.Wood.Strike(170, 0.16, 0.8), 0.04 + i * 0.26, i == 2 ? 1 : 0.8);
            return door.With(Reverb.Study, 0.3).Cut(0, 1.1).Fade(0, 0.2);
        });
}
