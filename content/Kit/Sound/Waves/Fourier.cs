using System.Numerics;

namespace BrindleCove.Content.Kit.Sound.Waves;

public static class Fourier
{
    /// <summary>In place; the length is a power of two. Backwards leaves out the division by the length.</summary>
    public static void Transform(Complex[] data, bool backwards = false)
    {
        Reorder(data);
        var turns = Turns(data.Length, backwards);
        for (var size = 2; size <= data.Length; size *= 2)
        {
            var half = size / 2;
            var step = data.Length / size;
            for (var start = 0; start < data.Length; start += size)
                for (var k = 0; k < half; k++)
                {
                    var (a, b) = (data[start + k], data[start + k + half] * turns[k * step]);
                    (data[start + k], data[start + k + half]) = (a + b, a - b);
                }
        }
    }

    // Each value moves to the place whose number has the same bits in reverse.
    private static void Reorder(Complex[] data)
    {
        for (int i = 1, j = 0; i < data.Length; i++)
        {
            var bit = data.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (data[i], data[j]) = (data[j], data[i]);
        }
    }

    private static Complex[] Turns(int length, bool backwards)
    {
        var turns = new Complex[length / 2];
        for (var k = 0; k < turns.Length; k++)
            turns[k] = Complex.FromPolarCoordinates(1, (backwards ? Math.Tau : -Math.Tau) * k / length);
        return turns;
    }
}
