using BrindleCove.Engine;

namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>Reads a baked sound back, exactly as the game will play it.</summary>
public static class OpusWaves
{
    public static Wave Read(byte[] file)
    {
        var sound = new DecodedSound(() => file);
        sound.Decode();
        var samples = sound.Ready;
        var wave = new Wave(new float[samples.Length / 2], new float[samples.Length / 2], OpusFile.Parse(file).Loops);
        for (var i = 0; i < wave.Length; i++)
            (wave.Left[i], wave.Right[i]) = (samples[2 * i], samples[2 * i + 1]);
        return wave;
    }
}
