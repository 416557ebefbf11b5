using System.Buffers.Binary;
using System.Text;

namespace BrindleCove.Content.Kit.Sound.Scores;

/// <summary>The tables of a SoundFont: presets lead to instruments, and those to samples.</summary>
internal sealed class SoundFontFile(byte[] data)
{
    private const int InstrumentLink = 41, SampleLink = 53;

    // Table of the owners, size of its rows and place of the first zone in them; tables of the zones and of their settings.
    private static readonly (string Owners, int Size, int FirstZone, string Zones, string Settings)
        Presets = ("phdr", 38, 24, "pbag", "pgen"),
        Instruments = ("inst", 22, 20, "ibag", "igen");

    public byte[] Data => data;

    /// <summary>The numbers of all samples that a preset plays.</summary>
    public HashSet<int> SamplesOf(int bank, int program)
    {
        var (start, length) = Find(Presets.Owners);
        for (var preset = 0; preset < length / Presets.Size - 1; preset++)
            if (ReadWord(start + preset * Presets.Size + 20) == program && ReadWord(start + preset * Presets.Size + 22) == bank)
                return [.. Links(Presets, preset, InstrumentLink).SelectMany(instrument => Links(Instruments, instrument, SampleLink))];
        throw new InvalidDataException($"The instrument set has no program {program} in bank {bank}.");
    }

    /// <summary>Walks the chunks; a LIST is entered, and found by the name of its content.</summary>
    public (int Start, int Length) Find(string name)
    {
        for (var at = 12; at + 8 <= data.Length;)
        {
            var id = Encoding.ASCII.GetString(data, at, 4);
            var length = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(at + 4));
            if (id == "LIST" && Encoding.ASCII.GetString(data, at + 8, 4) == name)
                return (at + 12, length - 4);
            if (id == name)
                return (at + 8, length);
            at += id == "LIST" ? 12 : 8 + length; // these files leave out the byte that should follow an odd length
        }
        throw new InvalidDataException($"This is no SoundFont: it has no '{name}' chunk.");
    }

    // Each row names its first zone or setting; the next row's first one ends the list.
    private IEnumerable<int> Links((string Owners, int Size, int FirstZone, string Zones, string Settings) tables, int owner, int kind)
    {
        var row = Find(tables.Owners).Start + owner * tables.Size + tables.FirstZone;
        var zones = Find(tables.Zones).Start;
        var settings = Find(tables.Settings).Start;
        var first = ReadWord(zones + 4 * ReadWord(row));
        var end = ReadWord(zones + 4 * ReadWord(row + tables.Size));
        for (var setting = first; setting < end; setting++)
            if (ReadWord(settings + 4 * setting) == kind)
                yield return ReadWord(settings + 4 * setting + 2);
    }

    private int ReadWord(int at) => BinaryPrimitives.ReadUInt16LittleEndian(data.AsSpan(at));
}
