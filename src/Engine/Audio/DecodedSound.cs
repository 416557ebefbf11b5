using Concentus;

namespace BrindleCove.Engine;

/// <summary>A sound's samples, left and right in turn. One thread decodes them while others play what is ready.</summary>
public sealed class DecodedSound
{
    private const int Sides = 2;
    private const int Blend = 480;

    private readonly OpusFile file;
    private readonly float[] samples;
    private int ready;

    // The managed decoder gives the same sound everywhere; a native one would be searched for on each machine.
    static DecodedSound() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    public DecodedSound(OpusFile file)
    {
        this.file = file;
        samples = new float[(file.RunUp + file.Length) * Sides];
    }

    /// <summary>Samples on both sides together, once all are ready.</summary>
    public int Length => file.Length * Sides;

    public ReadOnlySpan<float> Ready
    {
        get
        {
            var start = file.RunUp * Sides;
            return samples.AsSpan(start, Math.Max(0, Volatile.Read(ref ready) - start));
        }
    }

    /// <exception cref="InvalidDataException">The sound is damaged.</exception>
    public void Decode()
    {
        var decoder = OpusCodecFactory.CreateDecoder(OpusFile.Rate, Sides);
        var packet = new float[OpusFile.LongestPacket * Sides];
        var blend = Math.Min(Blend, Math.Min(file.RunUp, file.Length)) * Sides;
        var end = 0;
        foreach (var encoded in file.Packets)
        {
            var count = Math.Min(decoder.Decode(encoded, packet, OpusFile.LongestPacket) * Sides, samples.Length - end);
            packet.AsSpan(0, count).CopyTo(samples.AsSpan(end));
            end += count;
            Volatile.Write(ref ready, Math.Min(end, samples.Length - blend));
        }
        if (end < samples.Length)
            throw new InvalidDataException("This sound is damaged: its packets end before it does.");

        BlendEnd(blend);
        Volatile.Write(ref ready, end);
    }

    // Leads the end over into the run-up, whose continuation is the start: a loop turns without a click.
    private void BlendEnd(int count)
    {
        var end = samples.AsSpan(samples.Length - count);
        var runUp = samples.AsSpan(file.RunUp * Sides - count, count);
        for (var i = 0; i < count; i++)
            end[i] += (runUp[i] - end[i]) * (i / Sides * Sides) / count;
    }
}
