using System.Buffers.Binary;
using System.Text;

namespace BrindleCove.Engine;

/// <summary>A sound as Opus in Ogg, still encoded.</summary>
/// <param name="RunUp">
/// Samples before the sound, in which the decoder settles. In a loop they repeat its end.
/// </param>
/// <param name="Length">Samples to be heard, on each side.</param>
/// <param name="Loops">The end leads into the start.</param>
public sealed record OpusFile(IReadOnlyList<byte[]> Packets, int RunUp, int Length, bool Loops)
{
    /// <summary>Samples a second.</summary>
    public const int Rate = 48000;

    /// <summary>Samples on each side that a packet can hold.</summary>
    public const int LongestPacket = 5760;

    /// <summary>Stands among the remarks of a file that loops.</summary>
    public const string LoopRemark = "LOOP=yes";

    private const int HeaderSize = 19;

    private const int Longest = 180 * Rate;         // decoded, it takes 70 MB

    public double Seconds => (double)Length / Rate;

    /// <exception cref="InvalidDataException">This is no Opus sound, or a damaged one.</exception>
    public static OpusFile Parse(ReadOnlySpan<byte> data)
    {
        var ogg = OggFile.Parse(data);
        if (ogg.Packets.Count < 2 || ogg.Packets[0].Length < HeaderSize || !ogg.Packets[0].AsSpan().StartsWith("OpusHead"u8))
            throw new InvalidDataException("This is no Opus sound.");

        var runUp = BinaryPrimitives.ReadUInt16LittleEndian(ogg.Packets[0].AsSpan(10));
        var packets = ogg.Packets[2..];     // after the header and the remarks
        if (ogg.End <= runUp || ogg.End > Math.Min(Longest, (long)packets.Count * LongestPacket))
            throw new InvalidDataException($"This sound is damaged: {packets.Count} packets can't end at sample {ogg.End}.");
        var loops = Encoding.ASCII.GetString(ogg.Packets[1]).Contains(LoopRemark, StringComparison.Ordinal);
        return new(packets, runUp, (int)ogg.End - runUp, loops);
    }
}
