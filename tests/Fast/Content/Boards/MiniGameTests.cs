/*
 * Checks what surrounds a small game: winning, losing, buying a heart, starting over, skipping,
 * pausing and leaving. The gulls serve as the example, since Run can win by clicking them or lose
 * by letting time pass. The tests then press the buttons of the frame and compare hearts, loss and
 * reports on the shared stage.
 */
using BrindleCove.Content.Fixtures.KeepersHut;
using BrindleCove.Game.KeepersHut;
using BrindleCove.Game.Interface;
using Pell_Common;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>The frame of the small games, proved by the gulls of the hut.</summary>
public sealed class MiniGameTests : IDisposable
{
    private const float LongestRun = 60;

    private readonly MiniGameStage stage = new(new Supper());

    private LevelStage Level => stage.Level;

    private MiniGameManager Game => stage.Game;

    private HungryGulls Gulls => (HungryGulls)stage.Rules;

    private Question Skip => Game.Object.GetBelow<Question>(includeHidden: true)!;

    [Fact]
    public void WhoShoosTheGullsWinsOnce()
    {
        Run(shoo: true, until: () => stage.IsWon);
        // The win is marked before the level hears of it: no report yet, and exactly one after
        // five more seconds.
        Assert.Equal((3, 0), (stage.Hearts, stage.Reports));
        Level.Hand.Wait(5);
        Assert.Equal(1, stage.Reports);
        Assert.False(Game.MiniGameGameObject!.IsShown);
    }

    [Fact]
    public void WhoLosesCanGoOnOrTryAgainOrSkip()
    {
        Run(shoo: false, until: () => stage.IsLost);
        Assert.Equal(0, stage.Hearts);
        // Going on gives back a single heart, while the reset further down gives three; the counts
        // tell the two apart.
        stage.Press(Game.OutOfMovesBuyWithHintButton);
        Assert.Equal((1, false), (stage.Hearts, stage.IsLost));

        Run(shoo: false, until: () => stage.IsLost);
        stage.Press(Game.ResetButtons[1]);
        Assert.Equal((3, false), (stage.Hearts, stage.IsLost));

        Run(shoo: false, until: () => stage.IsLost);
        stage.Press(Game.SkipButtons[1]);
        Assert.True(stage.IsWon);
        Level.Hand.Wait(5);
        Assert.Equal(1, stage.Reports);
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("another program")]
    [InlineData("skip?")]
    [InlineData("tip")]
    public void ItRestsWhileThePlayerDoes(string why)
    {
        var gull = Gulls.Gulls[0].Object;
        Level.Hand.Wait(2);
        if (why == "another program")
            Level.Host.FocusLost();
        else
            Level.Hand.Click((why == "pause" ? Game.PauseButton : why == "tip" ? Game.FreeHintButton : Skip.Asker)!.Object);
        // Lets the click or the lost focus take effect before the resting place is noted.
        Level.Hand.Frame();
        var stand = (gull.LocalPosition, stage.Hearts);
        Level.Hand.Wait(30);
        Assert.Equal(stand, (gull.LocalPosition, stage.Hearts));

        // Losing the focus is ended by the close button of the pause panel, just like a pause.
        // Press waits two seconds before it clicks, and about 1.1 seconds then remain for the gull
        // to move.
        stage.Press(why == "tip" ? Game.CloseHintButton : why == "skip?" ? Skip.Stay : Game.PausePanel!.CloseButton);
        Level.Hand.Wait(0.5f);
        Assert.NotEqual(stand.LocalPosition, gull.LocalPosition);
    }

    [Fact]
    public void WhoLeavesItBeginsAnew()
    {
        // One heart has to be gone first, or the three hearts after reopening would prove nothing.
        Run(shoo: false, until: () => stage.Hearts == 2);
        stage.Press(Game.CloseMiniGameButton);
        Level.Hand.Wait(30);
        Assert.Equal((false, 0), (stage.IsLost, stage.Reports));
        Game.MiniGameOpen();
        Level.Hand.Wait(0.1f);
        Assert.Equal(3, stage.Hearts);
    }

    private void Run(bool shoo, Func<bool> until)
    {
        // The goal is tested before a step, so a run that has already reached it does nothing. The
        // limit counts the waits of 0.1 seconds and not the time the clicks take.
        for (var seconds = 0f; !until(); seconds += 0.1f)
        {
            Assert.True(seconds < LongestRun, "The run has no end.");
            // At most one gull is clicked per step: the first in the list that is both hungry and
            // shown.
            if (shoo && Gulls.Gulls.Find(gull => gull.IsHungry && gull.Object.IsShown) is { } hungry)
                Level.Hand.Click(hungry.Object);
            Level.Hand.Wait(0.1f);
        }
    }

    public void Dispose() => stage.Dispose();
}
