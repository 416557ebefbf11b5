using System.Numerics;

namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>
/// The echo of a room, made of noise: each band dies away in its own time, the high ones first. Seconds is the time until it
/// has sunk by 60 dB, distance that before the first echo. Brightness above 1 favours high notes, below 1 low ones.
/// </summary>
public sealed class Reverb(double seconds, double brightness, int seed, double distance = 0.02)
{
    /// <summary>Puts all effects into one place.</summary>
    public static readonly Reverb Study = new(0.45, 0.8, seed: 7, distance: 0.004);

    public static readonly Reverb Hall = new(1.8, 0.85, seed: 8);

    private static readonly (double Hertz, double Share)[] Bands =
        [(180, 0.95), (400, 1), (900, 0.95), (2000, 0.75), (4200, 0.5), (8000, 0.3)];

    private readonly Lazy<Wave> response = new(() => Respond(seconds, brightness, seed, distance));

    /// <summary>Only the echo, without the sound. The echo of a loop comes round to its start.</summary>
    public Wave Of(Wave sound)
    {
        var length = sound.Length + response.Value.Length;
        var echo = new Wave(
            Convolve(sound.Left, response.Value.Left, length),
            Convolve(sound.Right, response.Value.Right, length));
        return sound.Loops ? new Wave(sound.Seconds, loops: true).Add(echo) : echo;
    }

    private static Wave Respond(double seconds, double brightness, int seed, double distance)
    {
        var random = new Random(seed);
        var echo = new Wave(seconds * 1.2);
        foreach (var (hertz, share) in Bands)
        {
            var band = new Wave(echo.Seconds);
            for (var i = 0; i < band.Length; i++)
                (band.Left[i], band.Right[i]) = ((float)(random.NextDouble() - 0.5), (float)(random.NextDouble() - 0.5));
            var loud = Math.Pow(brightness, Math.Log2(hertz / 400));
            echo.Add(band.BandPass(hertz, 0.9).Shape(t => loud * Math.Pow(10, -3 * t / (seconds * share)) * Math.Min(1, t / 0.012)));
        }
        var power = Math.Sqrt(echo.Left.Sum(s => (double)s * s));
        return new Wave(distance).Add(echo, distance, 1 / power);
    }

    // Piece by piece, so that a long sound needs neither long transforms nor much memory. Each transform carries two pieces:
    // one as real numbers, the next as imaginary ones. The response is real, so they don't mix.
    private static float[] Convolve(float[] sound, float[] response, int length)
    {
        var size = (int)BitOperations.RoundUpToPowerOf2((uint)(2 * response.Length));
        var step = size - response.Length;
        var spectrum = new Complex[size];
        for (var i = 0; i < response.Length; i++)
            spectrum[i] = response[i] / (double)size;
        Fourier.Transform(spectrum);

        var result = new float[length];
        for (var at = 0; at < sound.Length; at += 2 * step)
        {
            var pair = new Complex[size];
            for (var i = 0; i < step; i++)
                pair[i] = new(At(sound, at + i), At(sound, at + step + i));
            Fourier.Transform(pair);
            for (var i = 0; i < size; i++)
                pair[i] *= spectrum[i];
            Fourier.Transform(pair, backwards: true);
            for (var i = 0; i < size; i++)
            {
                AddAt(result, at + i, pair[i].Real);
                AddAt(result, at + step + i, pair[i].Imaginary);
            }
        }
        return result;
    }

    private static float At(float[] side, int i) => i < side.Length ? side[i] : 0;

    private static void AddAt(float[] side, int i, double value)
    {
        if (i < side.Length)
            side[i] += (float)value;
    }
}
