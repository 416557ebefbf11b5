using BrindleCove.Tests.Game.MainContainer;
using Orvel_Kestrin;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

public sealed class ProgressTests
{
    [Theory]
    [InlineData(EnumLevelCategory.Pell1, 25, 25)]
    [InlineData(EnumLevelCategory.Pell3, 60, 35)]       // goes on with the numbers of Pell2
    [InlineData(EnumLevelCategory.Pell30, 576, 11)]
    [InlineData(EnumLevelCategory.Pell46, 900, 0)]
    public void EachWholePercentIsReportedOnce(EnumLevelCategory chapter, int level, int reportedLevel)
    {
        var web = new FakeWeb();
        using var stage = new LevelStage(stage =>
        {
            (DataManager.Instance.gameData.CurrentLevelCategory, DataManager.Instance.gameData.CurrentLevel) = (chapter, level);
            DataManager.Instance.gameData.FirstCallForAnalytics = true;
            Deployment.Current.HasCustomAnalytics = true;
            OutsideServices.Current.Web = web;
            var progress = stage.Managers.Require<ProgressManager>();
            (progress.totalObjectCount, progress.progressText) = (3, LevelStage.Text(stage.Background, "progress"));
        });
        var shown = new List<string>();
        for (var step = 0; step < 4; step++)
        {
            stage.Hub.ProgressManager!.SetProgressPercent();
            shown.Add(stage.Hub.ProgressManager.progressText!.TextUI!.Text);
        }
        stage.Hand.Wait(0.5f);

        Assert.Equal(["33%", "66%", "100%", "100%"], shown);
        Assert.Equal(["0", "33", "66", "100"], web.Requests
            .Where(request => request.Script.EndsWith("update_progress.php", StringComparison.Ordinal) && Field(request.Form, "level") == $"{reportedLevel}")
            .Select(request => Field(request.Form, "progress")));
    }

    [Fact]
    public void OnALongerWayTheBarStillCountsToTheLastStep()
    {
        using var stage = new LevelStage(stage => stage.Managers.Require<ProgressManager>().totalObjectCount = 4);
        var progress = stage.Hub.ProgressManager!;
        var shown = new List<float>();
        for (var step = 0; step < 6; step++)
        {
            if (step == 2)
                progress.totalObjectCount = 6;
            progress.SetProgressPercent();
            shown.Add(progress.ProgressBarValue);
        }

        Assert.Equal([25, 50, 62.5f, 75, 87.5f, 100], shown);
    }

    /// <summary>Who reads and looks about isn't slow, nor who takes the longer of two ways.</summary>
    [Theory]
    [InlineData(4, true, 20)]
    [InlineData(4, false, 8)]
    [InlineData(8, true, 10)]
    public void OnlyPlayingTakesTime(int steps, bool touches, float seconds)
    {
        using var stage = new LevelStage(stage => stage.Managers.Require<ProgressManager>().totalObjectCount = 4);
        stage.Hub.ProgressManager!.totalObjectCount = steps;
        if (touches)
            stage.Hand.Press();
        stage.Hand.Wait(20);
        Assert.Equal(seconds, stage.Hub.TimerManager!.Timer, 0.2f);
    }

    private static string Field(string form, string name) =>
        form.Split('&').Select(field => field.Split('=')).Single(field => field[0] == name)[1];
}
