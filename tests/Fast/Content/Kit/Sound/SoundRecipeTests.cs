using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

public sealed class SoundRecipeTests
{
    [Fact]
    public void TheSameRecipeGivesTheSameBytesOnEachThread()
    {
        var files = new byte[4][];
        Parallel.For(0, files.Length, i => files[i] = InterfaceSounds.SmallClick.Render());
        Assert.All(files, file => Assert.Equal(files[0], file));
        Assert.Equal(InterfaceSounds.SmallClick.Seconds, OpusFile.Parse(files[0]).Seconds);
    }

    [Theory]
    [InlineData(0.14, 200, 1000)]
    [InlineData(0.05, 200, 1000, "can be heard for 0.14 s, but its recipe says 0.05")]
    [InlineData(0.5, 200, 1000, "can be heard for 0.14 s, but its recipe says 0.50")]
    [InlineData(0.14, 20, 1000, "rings for 44 ms instead of 20")]
    [InlineData(0.14, 200, 100, "lies at 240 Hz instead of 50 to 100")]
    public void ARecipeMustKeepItsPromise(double seconds, double decay, double highest, string? problem = null)
    {
        var knock = new Effect("knock", seconds, -17, new(10, decay, 50, highest), () => Resonator.Wood.Strike(235, softness: 0.7, damping: 0.9));
        if (problem is null)
            Assert.NotEmpty(knock.Render());
        else
            Assert.Contains(problem, Assert.Throws<InvalidDataException>(knock.Render).Message);
    }
}
