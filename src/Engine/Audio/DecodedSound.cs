namespace BrindleCove.Engine;

/// <summary>All samples of a sound, left and right in turn. One thread decodes them while others play what is ready.</summary>
public sealed class DecodedSound(Func<byte[]> read) : ISamples
{
    private float[] samples = [];
    private int ready;

    /// <summary>What can be played by now.</summary>
    public ReadOnlySpan<float> Ready => samples.AsSpan(0, Volatile.Read(ref ready));

    int ISamples.Count => Volatile.Read(ref ready) > 0 ? samples.Length : 0;

    ReadOnlySpan<float> ISamples.From(int position) => Ready[Math.Min(position, Ready.Length)..];

    /// <exception cref="InvalidDataException">The sound is damaged.</exception>
    public void Decode()
    {
        var stream = new SoundStream(read());
        samples = new float[stream.Count];
        for (var end = 0; end < samples.Length; Volatile.Write(ref ready, end))
        {
            var part = stream.Next();
            part.CopyTo(samples.AsSpan(end));
            end += part.Length;
        }
    }
}
