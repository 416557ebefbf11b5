namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>Reads numbers of any width, highest bit first.</summary>
public sealed class BitReader(byte[] data)
{
    private long bit;

    public long Byte => bit / 8;

    public long BytesLeft => data.Length - Byte;

    public void Skip(long bits) => bit += bits;

    public void SkipToByte() => bit = (bit + 7) / 8 * 8;

    public long Read(int bits)
    {
        var value = 0L;
        for (; bits > 0; bits--, bit++)
            value = value << 1 | (long)(data[bit >> 3] >> (int)(7 - (bit & 7)) & 1);
        return value;
    }

    public long ReadSigned(int bits) => bits == 0 ? 0 : Read(bits) << 64 - bits >> 64 - bits;

    /// <summary>Counts the zeros up to the next one, and passes it.</summary>
    public int ReadZeros()
    {
        var count = 0;
        while (Read(1) == 0)
            count++;
        return count;
    }
}
