/*
 * Turns bytes into text and back by passing them through a small bit buffer, 8 bits on one side
 * and 5 on the other. Encode fills up the last character with zero bits, and Decode drops what
 * makes no whole byte.
 */
using System.Text;

namespace Orvel_Kestrin;

/// <summary>Bytes as capital letters and the digits 2 to 7, without padding: survives links, mails and dictation.</summary>
public static class Base32
{
    private const string Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZ234567";

    public static string Encode(ReadOnlySpan<byte> bytes)
    {
        // Rounded up: 1 byte takes (8 + 4) / 5 = 2 characters, 5 bytes take 8.
        var text = new StringBuilder((bytes.Length * 8 + 4) / 5);
        var (buffer, bits) = (0, 0);
        foreach (var value in bytes)
        {
            buffer = (buffer << 8) | value;
            for (bits += 8; bits >= 5; bits -= 5)
                text.Append(Alphabet[(buffer >> (bits - 5)) & 31]);
            // Keeps the unwritten bits, at most 4, so the buffer can't overflow however long the
            // input.
            buffer &= (1 << bits) - 1;
        }
        // The byte 255 gives 31, '7', and leaves 111, which becomes 11100 = 28, '4'.
        if (bits > 0)
            text.Append(Alphabet[(buffer << (5 - bits)) & 31]);
        return text.ToString();
    }

    /// <exception cref="FormatException">A character is none of the alphabet.</exception>
    public static byte[] Decode(string text)
    {
        var bytes = new List<byte>(text.Length * 5 / 8);
        var (buffer, bits) = (0, 0);
        foreach (var character in text)
        {
            var value = Alphabet.IndexOf(character, StringComparison.Ordinal);
            if (value < 0)
                throw new FormatException($"'{character}' is no Base32 character.");
            // At most 7 waiting bits and 5 new ones: 12, as the mask keeps.
            buffer = ((buffer << 5) | value) & 0xFFF;
            bits += 5;
            if (bits >= 8)
                bytes.Add((byte)(buffer >> (bits -= 8)));
        }
        return [.. bytes];
    }
}
