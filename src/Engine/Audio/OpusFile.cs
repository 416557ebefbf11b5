using System.Buffers.Binary;

namespace BrindleCove.Engine;

/// <summary>
/// The packets of an Opus sound in an Ogg file of one stream. The samples before <see cref="Start"/> are a run-up, in which
/// the decoder settles; in a loop they repeat its end.
/// </summary>
public sealed class OpusFile
{
    /// <summary>Samples a second, on each side.</summary>
    public const int Rate = 48000;

    private const int PageHeader = 27;
    private const int StreamHeader = 19;

    private OpusFile(List<byte[]> packets, int start, int end) => (Packets, Start, End) = (packets, start, end);

    /// <summary>The sound's packets, without the two that describe it.</summary>
    public IReadOnlyList<byte[]> Packets { get; }

    /// <summary>The first sample to be heard.</summary>
    public int Start { get; }

    /// <summary>The sample after the last one to be heard.</summary>
    public int End { get; }

    public double Seconds => (double)(End - Start) / Rate;

    public static OpusFile Parse(byte[] data)
    {
        var packets = Unpack(data, out var end);
        if (packets.Count < 2 || packets[0].Length < StreamHeader || !packets[0].AsSpan().StartsWith("OpusHead"u8))
            throw new InvalidDataException("This is no Opus sound.");

        var start = BinaryPrimitives.ReadUInt16LittleEndian(packets[0].AsSpan(10));
        if (end < start || end > int.MaxValue)
            throw new InvalidDataException($"This Opus sound is damaged: it starts at sample {start} and ends at {end}.");
        return new(packets[2..], start, (int)end);
    }

    // A packet is cut into segments of 255 bytes; a shorter one ends it. It may go on in the next page.
    private static List<byte[]> Unpack(ReadOnlySpan<byte> data, out long end)
    {
        var packets = new List<byte[]>();
        var open = new List<byte>();
        end = 0;
        for (var page = 0; page < data.Length;)
        {
            if (data.Length < page + PageHeader || !data[page..].StartsWith("OggS"u8))
                throw new InvalidDataException($"This sound is damaged: an Ogg page was expected at byte {page}.");
            end = BinaryPrimitives.ReadInt64LittleEndian(data[(page + 6)..]);
            var at = page + PageHeader + data[page + 26];
            if (at > data.Length)
                throw new InvalidDataException($"This sound is damaged: it breaks off at byte {data.Length}.");
            foreach (var length in data[(page + PageHeader)..at])
            {
                if (at + length > data.Length)
                    throw new InvalidDataException($"This sound is damaged: it breaks off at byte {data.Length}.");
                open.AddRange(data.Slice(at, length));
                at += length;
                if (length == 255)
                    continue;
                packets.Add([.. open]);
                open.Clear();
            }
            page = at;
        }
        return packets;
    }
}
