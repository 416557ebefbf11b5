/*
 * Decodes a FLAC file into a Wave. Read takes the headers first, since channels and depth steer
 * the frames, then lets ReadFrame append to left and right until the data runs out. ReadSide
 * rebuilds each side of a frame, and Add turns the sides into channels. The methods share one
 * BitReader, so each must consume exactly its own bits, in the order of the format.
 */
namespace BrindleCove.Content.Kit.Sound.Waves;

/// <summary>Reads recordings in FLAC, of one or two channels.</summary>
public sealed class FlacReader
{
    private const int Mark = 0x664C6143;
    private const int FrameMark = 0x7FFC;

    // How a frame stores two sides; below these, as they are.
    private const int LeftAndDifference = 8, DifferenceAndRight = 9, MiddleAndDifference = 10;

    private readonly BitReader bits;
    private readonly List<float> left = [], right = [];
    private int rate, channels, depth;

    private FlacReader(byte[] data) => bits = new(data);

    public static Wave Read(string path)
    {
        var reader = new FlacReader(File.ReadAllBytes(path));
        reader.ReadHeaders();
        while (reader.bits.BytesLeft > 10)
            reader.ReadFrame();
        return new Wave([.. reader.left], [.. reader.right]).Speed((double)reader.rate / Wave.Rate);
    }

    private void ReadHeaders()
    {
        if (bits.Read(32) != Mark)
            throw new InvalidDataException("This is no FLAC file.");
        for (var isLast = false; !isLast;)
        {
            isLast = bits.Read(1) == 1;
            var type = bits.Read(7);
            var length = 8 * bits.Read(24);
            if (type != 0)
            {
                bits.Skip(length);
                continue;
            }
            bits.Skip(80);
            (rate, channels, depth) = ((int)bits.Read(20), (int)bits.Read(3) + 1, (int)bits.Read(5) + 1);
            // By now 80 + 20 + 3 + 5 = 108 bits of this block are consumed; skipping the rest
            // reaches the next block.
            bits.Skip(length - 108);
        }
    }

    private void ReadFrame()
    {
        if (bits.Read(15) != FrameMark)
            throw new InvalidDataException($"A FLAC frame was expected at byte {bits.Byte}.");
        bits.Skip(1);
        var (sizeCode, rateCode, layout) = ((int)bits.Read(4), bits.Read(4), bits.Read(4));
        bits.Skip(4);
        // Each leading one bit after the first stands for a further byte: 0xE1 turns to 0xC2, then
        // to 0x84, so two are skipped.
        for (var first = bits.Read(8); first >= 0xC0; first = first << 1 & 0xFF) // the frame's number, written like a UTF-8 letter
            bits.Skip(8);
        // This must come before the rate is skipped: codes 6 and 7 read the size from the stream
        // at this very place.
        var size = FrameSize(sizeCode);
        bits.Skip(rateCode switch { 12 => 16, 13 or 14 => 24, _ => 8 }); // an odd rate, and the checksum

        // A difference needs one bit more.
        var one = ReadSide(size, depth + (layout == DifferenceAndRight ? 1 : 0));
        var two = channels == 1 ? one : ReadSide(size, depth + (layout is LeftAndDifference or MiddleAndDifference ? 1 : 0));
        for (var i = 0; i < size; i++)
            Add(one[i], two[i], layout);
        bits.SkipToByte();
        bits.Skip(16);
    }

    private int FrameSize(int code) => code switch
    {
        1 => 192,
        <= 5 => 576 << code - 2,
        6 => (int)bits.Read(8) + 1,
        7 => (int)bits.Read(16) + 1,
        _ => 256 << code - 8,
    };

    private void Add(long one, long two, long layout)
    {
        // The stored middle has lost its last bit, which equals that of the difference: 5 and 2
        // are stored as 3 and 3, and (7 + 3) >> 1 and (7 - 3) >> 1 bring them back.
        var (a, b) = layout switch
        {
            LeftAndDifference => (one, one - two),
            DifferenceAndRight => (one + two, two),
            MiddleAndDifference => ((2 * one + (two & 1) + two) >> 1, (2 * one + (two & 1) - two) >> 1),
            _ => (one, two),
        };
        var loudest = (float)(1 << depth - 1);
        left.Add(a / loudest);
        right.Add(b / loudest);
    }

    private long[] ReadSide(int size, int depth)
    {
        bits.Skip(1);
        var type = (int)bits.Read(6);
        // Low bits that are zero throughout the side are not stored. The depth shrinks by their
        // number, and the loop at the end shifts them back in.
        var unused = bits.Read(1) == 1 ? bits.ReadZeros() + 1 : 0;
        depth -= unused;

        var samples = new long[size];
        if (type == 0)
            Array.Fill(samples, bits.ReadSigned(depth));
        else if (type == 1)
            ReadPlain(samples, depth);
        else
            ReadPredicted(samples, depth, type);

        for (var i = 0; i < size; i++)
            samples[i] <<= unused;
        return samples;
    }

    private void ReadPlain(Span<long> samples, int depth)
    {
        foreach (ref var sample in samples)
            sample = bits.ReadSigned(depth);
    }

    // The first samples are plain; each later one follows from those before it, plus what that guess missed.
    private void ReadPredicted(long[] samples, int depth, int type)
    {
        var order = type >= 32 ? type - 31 : type - 8;
        ReadPlain(samples.AsSpan(0, order), depth);
        var shift = 0;
        // Order 2 goes on in a straight line: after 10 and 13 it guesses 2 * 13 - 10 = 16.
        long[] factors = order switch { 0 => [], 1 => [1], 2 => [2, -1], 3 => [3, -3, 1], _ => [4, -6, 4, -1] };
        if (type >= 32)
        {
            var precision = (int)bits.Read(4) + 1;
            shift = (int)bits.ReadSigned(5);
            factors = new long[order];
            ReadPlain(factors, precision);
        }

        ReadMisses(samples, order);
        // At first samples holds the misses; going upwards, each guess uses finished samples only.
        for (var i = order; i < samples.Length; i++)
        {
            var guess = 0L;
            for (var k = 0; k < order; k++)
                guess += factors[k] * samples[i - 1 - k];
            samples[i] += guess >> shift;
        }
    }

    // Rice codes: each part of the frame has a width of its own for the low bits; the high ones are counted out.
    private void ReadMisses(long[] samples, int order)
    {
        var widthBits = bits.Read(2) == 0 ? 4 : 5;
        var parts = 1 << (int)bits.Read(4);
        var at = order;
        for (var part = 1; part <= parts; part++)
        {
            // The plain samples count towards the first part: 4096 samples in 8 parts make 512
            // each, but with order 2 the first has only 510 misses.
            var end = samples.Length / parts * part;
            var width = (int)bits.Read(widthBits);
            // The highest width is a signal: this part holds plain signed numbers, and the loop
            // below has nothing left to do.
            if (width == (1 << widthBits) - 1)
            {
                ReadPlain(samples.AsSpan(at..end), (int)bits.Read(5));
                at = end;
            }
            for (; at < end; at++)
            {
                // Odd codes are negative: with width 3, two zeros and the low bits 101 give 2 * 8
                // + 5 = 21, which becomes -11.
                var code = (long)bits.ReadZeros() << width | bits.Read(width);
                samples[at] = code >> 1 ^ -(code & 1);
            }
        }
    }
}
