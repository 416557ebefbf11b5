namespace BrindleCove.Engine;

/// <summary>
/// Music: it is decoded while one voice plays it for the first time, so nothing has to be worked off at its start, and kept in half the
/// room for its next rounds.
/// </summary>
internal sealed class LongSound(Func<byte[]> read) : ISamples
{
    private readonly float[] part = new float[OpusFile.LongestPacket];
    private short[] samples = [];
    private int ready;
    private volatile SoundStream? stream;

    public int Count => stream?.Count ?? 0;

    public void Open()
    {
        var opened = new SoundStream(read());
        samples = new short[opened.Count];
        stream = opened;
    }

    public ReadOnlySpan<float> From(int position)
    {
        if (stream is null)
            return [];
        if (position == ready)
            return Keep(stream.Next());
        var count = Math.Min(part.Length, ready - position);
        for (var i = 0; i < count; i++)
            part[i] = samples[position + i] / (float)short.MaxValue;
        return part.AsSpan(0, count);
    }

    private ReadOnlySpan<float> Keep(ReadOnlySpan<float> next)
    {
        foreach (var sample in next)
            samples[ready++] = (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
        return next;
    }
}
