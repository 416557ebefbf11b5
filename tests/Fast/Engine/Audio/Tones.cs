using BrindleCove.Content.Kit.Sound.Waves;
using BrindleCove.Engine;

namespace BrindleCove.Tests;

/// <summary>Clips of a plain tone, and what a device would hear of them.</summary>
internal static class Tones
{
    public static SoundClip Clip(string name, double seconds, bool loops = false, double hertz = 400, double loudness = 0.25)
    {
        var tone = Wave.From(seconds, t => loudness * Math.Sin(Math.Tau * hertz * t));
        var file = OpusWriter.Write(new Wave(tone.Left, tone.Right, loops), kilobits: 48);
        return new SoundClip(name, (float)seconds, () => file);
    }

    /// <summary>The left side of what comes next.</summary>
    public static float[] Hear(this AudioMixer mixer, double seconds)
    {
        var stereo = new float[2 * Wave.Samples(seconds)];
        mixer.Mix(stereo);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    public static double Decibels(IEnumerable<float> heard) =>
        10 * Math.Log10(heard.Average(sample => (double)sample * sample) + 1e-12);
}
