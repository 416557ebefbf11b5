using BrindleCove.Content.Fixtures.KeepersHut;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.KeepersHut;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The frame of the small games, proved by the gulls of the hut.</summary>
public sealed class MiniGameTests : IDisposable
{
    private const float LongestRun = 60;

    private readonly Supper design = new();
    private readonly MiniGameFrame frame = new();
    private readonly LevelStage level;
    private int reports;

    public MiniGameTests()
    {
        level = new(stage =>
        {
            frame.Compose();
            Game.Object.SetParent(stage.Managers, keepPlace: false);
            Game.OnMiniGameCompleted.Add(() => reports++);
            stage.Managers.Require<MainContainerLevelManager>().MiniGameManagers.Add(Game);
            Game.MiniGameGameObject = LevelStage.Hidden(LevelStage.Empty(stage.Background, "game", width: 1260, height: 860));
            design.Compose();
            design.Field.SetParent(Game.MiniGameGameObject, keepPlace: false);
            design.Join(frame, design.Field.AllBelow<Image>(includeHidden: true).First().Picture!);
        });
        Game.MiniGameOpen();
        level.Hand.Wait(0.1f);
    }

    private MiniGameManager Game => frame.Manager;

    private HungryGulls Gulls => design.Field.Require<HungryGulls>();

    private int Hearts => Gulls.Hearts.Count(heart => heart.Opacity == 1);

    private Question Skip => Game.Object.GetBelow<Question>(includeHidden: true)!;

    private bool IsLost => Game.MiniGameLoseCanvas!.IsShown;

    private bool IsWon => level.Has(KeepersHutLevel.SupperSaved);

    [Fact]
    public void WhoShoosTheGullsWinsOnce()
    {
        Run(shoo: true, until: () => IsWon);
        Assert.Equal((3, 0), (Hearts, reports));
        level.Hand.Wait(5);
        Assert.Equal(1, reports);
        Assert.False(Game.MiniGameGameObject!.IsShown);
    }

    [Fact]
    public void WhoLosesCanGoOnOrTryAgainOrSkip()
    {
        Run(shoo: false, until: () => IsLost);
        Assert.Equal(0, Hearts);
        Press(Game.OutOfMovesBuyWithHintButton);
        Assert.Equal((1, false), (Hearts, IsLost));

        Run(shoo: false, until: () => IsLost);
        Press(Game.ResetButtons[1]);
        Assert.Equal((3, false), (Hearts, IsLost));

        Run(shoo: false, until: () => IsLost);
        Press(Game.SkipButtons[1]);
        Assert.True(IsWon);
        level.Hand.Wait(5);
        Assert.Equal(1, reports);
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("another program")]
    [InlineData("skip?")]
    [InlineData("tip")]
    public void ItRestsWhileThePlayerDoes(string why)
    {
        var gull = Gulls.Gulls[0].Object;
        level.Hand.Wait(2);
        if (why == "another program")
            level.Host.FocusLost();
        else
            level.Hand.Click((why == "pause" ? Game.PauseButton : why == "tip" ? Game.FreeHintButton : Skip.Asker)!.Object);
        level.Hand.Frame();
        var stand = (gull.LocalPosition, Hearts);
        level.Hand.Wait(30);
        Assert.Equal(stand, (gull.LocalPosition, Hearts));

        Press(why == "tip" ? Game.CloseHintButton : why == "skip?" ? Skip.Stay : Game.PausePanel!.CloseButton);
        level.Hand.Wait(0.5f);
        Assert.NotEqual(stand.LocalPosition, gull.LocalPosition);
    }

    [Fact]
    public void WhoLeavesItBeginsAnew()
    {
        Run(shoo: false, until: () => Hearts == 1);
        Press(Game.CloseMiniGameButton);
        level.Hand.Wait(30);
        Assert.Equal((false, 0), (IsLost, reports));
        Game.MiniGameOpen();
        level.Hand.Wait(0.1f);
        Assert.Equal(3, Hearts);
    }

    private void Run(bool shoo, Func<bool> until)
    {
        for (var seconds = 0f; !until(); seconds += 0.1f)
        {
            Assert.True(seconds < LongestRun, "The run has no end.");
            if (shoo && Gulls.Gulls.Find(gull => gull.IsHungry && gull.Object.IsShown) is { } hungry)
                level.Hand.Click(hungry.Object);
            level.Hand.Wait(0.1f);
        }
    }

    private void Press(PushButton? button) => level.Hand.Wait(2).Click(button!.Object).Wait(0.6f);

    public void Dispose() => level.Dispose();
}
