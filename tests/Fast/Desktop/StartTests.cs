using BrindleCove.Desktop;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests.Desktop;

public sealed class StartTests
{
    private static readonly SKRectI laptop = new(0, 0, 1920, 1040);
    private static readonly SKRectI left = new(-2560, 0, 0, 1400);

    [Theory]
    [InlineData(100, 50, true, true)]
    [InlineData(-2000, 300, true, true)]        // on the second display
    [InlineData(-2000, 300, false, false)]      // which is gone
    [InlineData(1900, 300, true, false)]        // only a strip could be seen
    [InlineData(100, -200, true, false)]        // the title bar is above the display
    public void TheWindowOpensWhereItWasOrInTheMiddle(int x, int y, bool secondDisplay, bool whereItWas)
    {
        var last = new WindowPlace(x, y, 1280, 720, FullScreen: true);
        var chosen = WindowPlace.Choose(last, secondDisplay ? [laptop, left] : [laptop], scale: 1);
        Assert.Equal(whereItWas ? last : last with { X = 320, Y = 160 }, chosen);
    }

    [Fact]
    public void TheFirstWindowFitsTheDisplay()
    {
        Assert.Equal(new(320, 160, 1280, 720, false), WindowPlace.Choose(null, [laptop], scale: 1));
        Assert.Equal(new(0, 0, 1920, 1040, false), WindowPlace.Choose(null, [laptop], scale: 2));
    }

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("a/b")]
    public void APlayersNameIsNoPath(string name) =>
        Assert.Throws<StartProblem>(() => PlayerFolder.Of(name));

    [Theory]
    [InlineData("Pell1/3 --player Ada", "Pell1/Level03", "Ada", null)]
    [InlineData("--picture out.png --after 0.5", "KestrinAnimation", "default", "out.png")]
    public void TheCommandLineSays(string line, string scene, string player, string? picture)
    {
        var options = DesktopOptions.Parse(line.Split(' '));
        Assert.Equal((scene, player, picture), (options.Scene, options.Player, options.Picture));
    }

    [Theory]
    [InlineData("--player")]
    [InlineData("--picture out.png --after soon")]
    [InlineData("--fast yes")]
    public void AWrongCommandLineIsExplained(string line) =>
        Assert.Contains("Use: ", Assert.Throws<StartProblem>(() => DesktopOptions.Parse(line.Split(' '))).Message);
}
