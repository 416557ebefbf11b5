using Concentus;

namespace BrindleCove.Engine;

/// <summary>Decodes a sound part by part: its samples, left and right in turn.</summary>
internal sealed class SoundStream
{
    public const int Sides = 2;
    private const int Blend = 480;

    private readonly OpusFile file;
    private readonly IOpusDecoder decoder = OpusCodecFactory.CreateDecoder(OpusFile.Rate, Sides);
    private readonly float[] part = new float[OpusFile.LongestPacket * Sides];

    /// <summary>What lies before the start: the end of a loop leads over into it, so it turns without a click.</summary>
    private readonly float[] runUp;

    private int packets;
    private int end;        // of the part, counted from the start of the sound

    // The managed decoder gives the same sound everywhere; a native one would be searched for on each machine.
    static SoundStream() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    /// <exception cref="InvalidDataException">This is no Opus sound, or a damaged one.</exception>
    public SoundStream(byte[] bytes)
    {
        file = OpusFile.Parse(bytes);
        runUp = new float[file.Loops ? Math.Min(Blend, Math.Min(file.RunUp, file.Length)) * Sides : 0];
        end = -file.RunUp * Sides;
    }

    /// <summary>Samples of the whole sound.</summary>
    public int Count => file.Length * Sides;

    /// <summary>The next samples. They last until the next call.</summary>
    /// <exception cref="InvalidDataException">The sound is damaged.</exception>
    public ReadOnlySpan<float> Next()
    {
        int begin;
        do
        {
            if (packets == file.Packets.Count)
                throw new InvalidDataException("This sound is damaged: its packets end before it does.");
            begin = end;
            end = Math.Min(Count, begin + decoder.Decode(file.Packets[packets++], part, OpusFile.LongestPacket) * Sides);
            BlendEnd(begin);
        }
        while (end <= 0);
        return part.AsSpan(0, end - begin)[Math.Max(0, -begin)..];
    }

    private void BlendEnd(int begin)
    {
        for (var i = Math.Max(begin, -runUp.Length); i < Math.Min(end, 0); i++)
            runUp[i + runUp.Length] = part[i - begin];
        var first = Count - runUp.Length;
        for (var i = Math.Max(begin, first); i < end; i++)
            part[i - begin] += (runUp[i - first] - part[i - begin]) * ((i - first) / Sides * Sides) / runUp.Length;
    }
}
