/*
 * Writes Opus files with OpusWriter and reads them back, once by OpusFile.Parse and once by
 * decoding them with OpusWaves. Both must give the exact number of samples, and broken files may
 * fail only with InvalidDataException.
 */
using BrindleCove.Content.Kit.Sound.Waves;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class OpusFileTests
{
    private static readonly byte[] Whole = OpusWriter.Write(Wave.From(0.3, t => 0.5 * Math.Sin(3000 * t)), kilobits: 64);

    [Theory]
    [InlineData(0.02)]
    [InlineData(0.5)]
    [InlineData(2.98765)]
    public void LengthIsExact(double seconds)
    {
        var file = OpusWriter.Write(new Wave(seconds), kilobits: 6);
        Assert.Equal(Wave.Samples(seconds), OpusFile.Parse(file).Length);
        Assert.Equal(Wave.Samples(seconds), OpusWaves.Read(file).Length);
    }

    [Fact]
    public void DamagedFilesAreRefused()
    {
        // Every shorter beginning is tried, from the empty file to the one that lacks its last
        // byte.
        foreach (var length in Enumerable.Range(0, Whole.Length))
            Assert.Throws<InvalidDataException>(() => OpusWaves.Read(Whole[..length]));
        for (var at = 0; at < 60; at++)
        {
            byte[] damaged = [.. Whole];
            damaged[at] ^= 0xFF;
            var error = Record.Exception(() => OpusFile.Parse(damaged));
            // A changed byte may go unnoticed, but any other kind of exception fails the test.
            Assert.True(error is null or InvalidDataException, $"byte {at}: {error}");
        }
    }
}
