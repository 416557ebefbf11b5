using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// Random numbers that depend only on a place. So a thing keeps its grain and its scratches when something else in the room is
/// moved, added or taken away, and two states of a room differ only where they should.
/// </summary>
public sealed class Dice
{
    private uint state;

    public Dice(SKRect place, int salt = 0)
    {
        var hash = new HashCode32((uint)salt);
        hash.Add(place.Left);
        hash.Add(place.Top);
        hash.Add(place.Right);
        hash.Add(place.Bottom);
        state = hash.Value | 1;
    }

    public float Between(float low, float high) => low + (Next() >> 8) / 16777216f * (high - low);

    /// <summary>A whole number from 0 to below <paramref name="count"/>.</summary>
    public int Below(int count) => (int)(Next() % (uint)count);

    public T Pick<T>(IReadOnlyList<T> choices) => choices[Below(choices.Count)];

    private uint Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state;
    }

    private struct HashCode32(uint value)
    {
        public uint Value { get; private set; } = value * 2654435761 + 97;

        public void Add(float number)
        {
            Value = (Value ^ (uint)BitConverter.SingleToInt32Bits(number)) * 2246822519;
            Value ^= Value >> 15;
        }
    }
}
