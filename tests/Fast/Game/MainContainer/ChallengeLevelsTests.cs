using System.Globalization;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The player's own times, which he can dare others to beat.</summary>
public sealed class ChallengeLevelsTests
{
    private static readonly HostOptions content = PlannedScenes.Open(ChallengesPage.Scene);

    /// <summary>Levels 1 and 2 belong to "The Lock Without a Key", 30 to "Letters from the Attic", 80 to "The Silent Witness".</summary>
    [Fact]
    public void AChapterIsLookedFor()
    {
        using var game = new ShellGame(content: content);
        foreach (var level in new[] { 1, 80, 30, 2 })
            game.Data.KeepTime(level, level);
        Page.Open<ChallengesPage>(game.Host);
        game.Hand.Wait(0.5f);
        var parts = game.Host.Scenes.Find<ChallengesPage>()!.Parts!;
        parts.Selected = 1;
        game.Hand.Wait(0.5f);
        var levels = parts.Pages[1].Require<ChallengeLevels>();
        Assert.Equal("2 30 80 1", Shown());

        var search = levels.ChallengeLevelSearchInputField!;
        game.Hand.Click(search.Object).Type("the").Wait(0.5f);
        Assert.Equal("2 1 80 30", Shown());
        game.Hand.Type(" attic").Wait(0.5f);
        Assert.Equal("30 (2) (1) (80)", Shown());
        game.Hand.Click(search.Object.Require<SearchEnd>().Clear!.Object).Wait(0.5f);
        Assert.Equal("1 2 30 80", Shown());

        // Those that stand back in brackets. Each level's time is its number.
        string Shown() => string.Join(' ', levels.Rows!.Object.AllBelow<ChallengeLevelItem>().OrderByDescending(row => row.Object.AddBox().Centre.Y)
            .Select(row => (Level: TimeSpan.Parse(row.LevelTime!.Text, CultureInfo.InvariantCulture).TotalSeconds, row.Object.Require<Group>().Opacity))
            .Select(row => row.Opacity < 1 ? $"({row.Level})" : $"{row.Level}"));
    }
}
