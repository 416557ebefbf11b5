using Concentus;

namespace BrindleCove.Engine;

/// <summary>A sound's samples, left and right in turn. One thread decodes them while others play what is ready.</summary>
public sealed class DecodedSound(Func<byte[]> read)
{
    private const int Sides = 2;
    private const int Blend = 480;

    private float[] samples = [];
    private int start;
    private int ready;

    // The managed decoder gives the same sound everywhere; a native one would be searched for on each machine.
    static DecodedSound() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    /// <summary>What can be played by now.</summary>
    public ReadOnlySpan<float> Ready
    {
        get
        {
            var end = Volatile.Read(ref ready);
            return end > start ? samples.AsSpan(start, end - start) : [];
        }
    }

    /// <summary>Nothing will be added to <see cref="Ready"/>.</summary>
    public bool IsWhole => Volatile.Read(ref ready) is > 0 and var end && end == samples.Length;

    /// <exception cref="InvalidDataException">The sound is damaged.</exception>
    public void Decode()
    {
        var file = OpusFile.Parse(read());
        samples = new float[(file.RunUp + file.Length) * Sides];
        start = file.RunUp * Sides;

        var decoder = OpusCodecFactory.CreateDecoder(OpusFile.Rate, Sides);
        var packet = new float[OpusFile.LongestPacket * Sides];
        var blend = file.Loops ? Math.Min(Blend, Math.Min(file.RunUp, file.Length)) * Sides : 0;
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
        var runUp = samples.AsSpan(start - count, count);
        for (var i = 0; i < count; i++)
            end[i] += (runUp[i] - end[i]) * (i / Sides * Sides) / count;
    }
}
