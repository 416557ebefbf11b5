using System.Buffers.Binary;

namespace BrindleCove.Engine;

/// <summary>The packets of an Ogg file with one stream.</summary>
/// <param name="End">The position that the last page names: for sound, the sample after the last one.</param>
internal sealed record OggFile(List<byte[]> Packets, long End)
{
    private const int PageHeader = 27;
    private const int FullSegment = 255;

    public static OggFile Parse(ReadOnlySpan<byte> data)
    {
        var packets = new List<byte[]>();
        var open = new List<byte>();
        var end = 0L;
        while (data.Length > 0)
        {
            if (data.Length < PageHeader || !data.StartsWith("OggS"u8))
                throw new InvalidDataException("This sound is damaged: an Ogg page was expected.");
            end = BinaryPrimitives.ReadInt64LittleEndian(data[6..]);
            var segments = Cut(ref data, PageHeader + data[PageHeader - 1])[PageHeader..];
            foreach (var length in segments)
            {
                open.AddRange(Cut(ref data, length));
                if (length == FullSegment)
                    continue;               // the packet goes on, maybe in the next page
                packets.Add([.. open]);
                open.Clear();
            }
        }
        return new(packets, end);
    }

    private static ReadOnlySpan<byte> Cut(ref ReadOnlySpan<byte> data, int length)
    {
        if (length > data.Length)
            throw new InvalidDataException("This sound is damaged: it breaks off.");
        var part = data[..length];
        data = data[length..];
        return part;
    }
}
