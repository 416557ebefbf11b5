using System.Buffers.Binary;
using System.Text;

namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>Collects the packets of one Opus stream into the pages of an Ogg file, each of about a second.</summary>
public sealed class OggWriter
{
    private const int ChecksumAt = 22;
    private const int FullBody = 12000;
    private const int FullTable = 250;

    private readonly MemoryStream file = new();
    private readonly List<byte> lengths = [];
    private readonly List<byte> body = [];
    private long position;
    private int number;

    /// <summary>The two packets that describe the stream have a page each. Players drop the first samples, as many as skip says.</summary>
    public void AddHeaders(int channels, int skip, int rate, string remark)
    {
        Add([.. "OpusHead"u8, 1, (byte)channels, .. BitConverter.GetBytes((ushort)skip), .. BitConverter.GetBytes(rate), 0, 0, 0], 0);
        Flush();
        Add([.. "OpusTags"u8, .. Text("Brindle Cove"), 1, 0, 0, 0, .. Text(remark)], 0);
        Flush();

        static byte[] Text(string text) => [.. BitConverter.GetBytes(text.Length), .. Encoding.ASCII.GetBytes(text)];
    }

    /// <summary>Samples counts from the start of the stream to the end of this packet.</summary>
    public void Add(ReadOnlySpan<byte> packet, long samples)
    {
        if (lengths.Count + packet.Length / 255 + 1 > FullTable || body.Count > FullBody)
            Flush();
        for (var i = 0; i < packet.Length / 255; i++)
            lengths.Add(255);
        lengths.Add((byte)(packet.Length % 255));
        body.AddRange(packet);
        position = samples;
    }

    public byte[] Finish()
    {
        Flush(last: true);
        return file.ToArray();
    }

    private void Flush(bool last = false)
    {
        var kind = number == 0 ? (byte)2 : last ? (byte)4 : (byte)0;
        byte[] page =
        [
            .. "OggS"u8, 0, kind, .. BitConverter.GetBytes(position), 1, 0, 0, 0, .. BitConverter.GetBytes(number++),
            0, 0, 0, 0, // the checksum, counted with these zeros
            (byte)lengths.Count, .. lengths, .. body,
        ];
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(ChecksumAt), Checksum(page));
        file.Write(page);
        lengths.Clear();
        body.Clear();
    }

    private static uint Checksum(byte[] page)
    {
        var sum = 0u;
        foreach (var value in page)
        {
            sum ^= (uint)value << 24;
            for (var i = 0; i < 8; i++)
                sum = sum << 1 ^ (sum >> 31) * 0x04C11DB7;
        }
        return sum;
    }
}
