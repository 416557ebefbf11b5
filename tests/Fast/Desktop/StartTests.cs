/*
 * Covers what is decided before the desktop game runs: where its window opens, whether the
 * installed files are whole, which player names are allowed and what the command line means. The
 * window and command line tests compare plain values. The test of installed files builds a small
 * installation on disk, damages one file and looks at the exception. Wrong names and options must
 * end in a StartProblem.
 */
using BrindleCove.Desktop;
using BrindleCove.Engine;
using BrindleCove.Game;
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
        // In the middle of the laptop display X is (1920 - 1280) / 2 = 320 and Y is (1040 - 720) /
        // 2 = 160. Only the place changes; size and full screen are kept.
        Assert.Equal(whereItWas ? last : last with { X = 320, Y = 160 }, chosen);
    }

    [Fact]
    public void TheFirstWindowFitsTheDisplay()
    {
        Assert.Equal(new(320, 160, 1280, 720, false), WindowPlace.Choose(null, [laptop], scale: 1));
        // At scale 2 the window would need 2560 by 1440, more than the display has, so it gets the
        // whole display.
        Assert.Equal(new(0, 0, 1920, 1040, false), WindowPlace.Choose(null, [laptop], scale: 2));
    }

    /// <summary>A level that players fetch may come later. What else the list names was there once.</summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("Pell1/Level07.bundle", false)]
    [InlineData("Common.bundle", true)]
    [InlineData("Pell1/Level01.bundle", true)]
    [InlineData("catalog.json", true)]
    public void HalfAnUpdateIsToldAtTheStart(string missing, bool isTold)
    {
        var folder = Directory.CreateTempSubdirectory("installed-").FullName;
        string[] scenes = [.. BakedContent.FirstMinutes, BundleFolder.Common, "Pell1/Level07"];
        var bundle = new BundleWriter();
        foreach (var scene in scenes)
            bundle.Save(Path.Combine(folder, Catalog.FileOf(scene)));
        // The catalog lists every scene with the true length of its file, so the folder is whole
        // to begin with.
        File.WriteAllBytes(Path.Combine(folder, Catalog.FileName), new Catalog([.. scenes.Select(scene => new CatalogEntry(scene, bundle.ToBytes().Length, ""))]).ToBytes());
        // Must pass before the damage, or a later exception would prove nothing.
        BakedContent.CheckWhole(folder);

        // The file is not deleted but overwritten with a single byte, as when an update stopped
        // halfway.
        if (missing is not "")
            File.WriteAllBytes(Path.Combine(folder, missing), [1]);
        var problem = Record.Exception(() => BakedContent.CheckWhole(folder));
        Assert.Equal(isTold, problem is IncompleteGameException);
        // The message has to name the damaged file.
        Assert.True(!isTold || problem!.ToString().Contains(missing, StringComparison.Ordinal));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Such names would lead to the parent folder, to a folder further down, or to no folder of the
    /// player's own.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("a/b")]
    public void APlayersNameIsNoPath(string name) =>
        Assert.Throws<StartProblem>(() => PlayerFolder.Of(name));

    /// <summary>
    /// The short Pell1/3 becomes Pell1/Level03. Without a scene or a player the options fall back
    /// to KestrinAnimation and default.
    /// </summary>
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
