namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>
/// Stereo sound at 48 kHz. Edits change the wave itself and return it, so steps can be chained.
/// A wave that loops treats its end and its start as neighbours: what is added past the end comes round to the start, and
/// filters run as if the loop had always been playing. So every loop is seamless.
/// </summary>
public sealed class Wave
{
    public const int Rate = 48000;

    public Wave(double seconds, bool loops = false) : this(new float[Samples(seconds)], new float[Samples(seconds)], loops) { }

    public Wave(float[] left, float[] right, bool loops = false) => (Left, Right, Loops) = (left, right, loops);

    public float[] Left { get; private set; }

    public float[] Right { get; private set; }

    public bool Loops { get; }

    public int Length => Left.Length;

    public double Seconds => (double)Length / Rate;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>A raw buzzing tone, as of voices and engines.</summary>
    /// <param name="hertz">Its pitch at each moment.</param>
    public static Wave Saw(double seconds, Func<double, double> hertz)
    {
        var turn = 0.0;
        return From(seconds, t =>
        {
            turn += hertz(t) / Rate;
            return 2 * (turn % 1) - 1;
        });
    }

    /// <summary>Fills both sides from the time in seconds.</summary>
    public static Wave From(double seconds, Func<double, double> value)
    {
        var wave = new Wave(seconds);
        for (var i = 0; i < wave.Length; i++)
            wave.Left[i] = wave.Right[i] = (float)value((double)i / Rate);
        return wave;
    }

    public Wave Copy() => new([.. Left], [.. Right], Loops);

    /// <summary>Mixes another wave in. One that does not loop grows as needed. Pan runs from -1 (left) to 1.</summary>
    public Wave Add(Wave other, double at = 0, double gain = 1, double pan = 0)
    {
        var start = Samples(at);
        if (!Loops && start + other.Length > Length)
            Resize(start + other.Length);
        var left = (float)(gain * Math.Min(1, 1 - pan));
        var right = (float)(gain * Math.Min(1, 1 + pan));
        for (var i = 0; i < other.Length; i++)
        {
            var to = Loops ? (start + i) % Length : start + i;
            Left[to] += other.Left[i] * left;
            Right[to] += other.Right[i] * right;
        }
        return this;
    }

    public Wave Cut(double from, double seconds)
    {
        var start = Math.Min(Samples(from), Length);
        var length = Math.Min(Samples(seconds), Length - start);
        Left = Left.AsSpan(start, length).ToArray();
        Right = Right.AsSpan(start, length).ToArray();
        return this;
    }

    /// <summary>Cuts off the end, or adds silence.</summary>
    public Wave Resize(int length)
    {
        var (left, right) = (Left, Right);
        Array.Resize(ref left, length);
        Array.Resize(ref right, length);
        (Left, Right) = (left, right);
        return this;
    }

    /// <summary>Multiplies by a curve over the time in seconds.</summary>
    public Wave Shape(Func<double, double> gain)
    {
        for (var i = 0; i < Length; i++)
        {
            var g = (float)gain((double)i / Rate);
            Left[i] *= g;
            Right[i] *= g;
        }
        return this;
    }

    public Wave Gain(double decibels)
    {
        var gain = Math.Pow(10, decibels / 20);
        return Shape(_ => gain);
    }

    public Wave Fade(double fadeIn, double fadeOut)
    {
        var end = Seconds;
        return Shape(t =>
        {
            var share = Math.Min((t + 1e-4) / Math.Max(fadeIn, 1e-4), (end - t) / Math.Max(fadeOut, 1e-4));
            return share >= 1 ? 1 : Math.Sin(Math.PI / 2 * share);
        });
    }

    /// <summary>Plays faster and higher (above 1) or slower and lower.</summary>
    public Wave Speed(double factor)
    {
        Left = Resampler.Speed(Left, factor);
        Right = Resampler.Speed(Right, factor);
        return this;
    }

    /// <summary>Puts the sound into a room; the share tells how much of it the walls return.</summary>
    public Wave With(Reverb reverb, double share) => Add(reverb.Of(this), gain: share);

    public Wave LowPass(double hertz, double q = 0.7) => Filter(Biquad.LowPass(hertz, q));

    public Wave HighPass(double hertz, double q = 0.7) => Filter(Biquad.HighPass(hertz, q));

    public Wave BandPass(double hertz, double q) => Filter(Biquad.BandPass(hertz, q));

    public Wave Filter(Biquad filter)
    {
        Filter(Left, filter);
        Filter(Right, filter);
        return this;
    }

    public float Peak() => Math.Max(Left.Max(MathF.Abs), Right.Max(MathF.Abs));

    // Each side gets a copy of the filter, since a filter remembers what ran through it.
    private void Filter(float[] side, Biquad filter)
    {
        if (Loops)
            for (var i = Math.Max(0, Length - Rate); i < Length; i++)
                filter.Step(side[i]);
        for (var i = 0; i < Length; i++)
            side[i] = (float)filter.Step(side[i]);
    }
}
