/*
 * Plays the fight with the pointer and checks when a strike counts and what a wrong click costs.
 * Watch notes which button glows, Repeat clicks the same buttons in that order, and Until advances
 * the game frame by frame so that they keep to its pace. The calls have to follow the turns of the
 * game: watch, repeat, wait for the charge, then strike.
 */
using BrindleCove.Content.Pell1.Level25;
using BrindleCove.Playthrough;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25.MiniGame_01;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Whoever repeats four beats may strike.</summary>
public sealed class FourBeatsTests : IDisposable
{
    private const float LongestWait = 12;

    private readonly MiniGameStage stage = new(new FourBeats());

    private FightManager Fight => (FightManager)stage.Rules;

    private Hand Hand => stage.Level.Hand;

    private bool IsCharged => Fight.middleButton.Glow.Opacity > 0;

    [Fact]
    public void ThreeStrikesWin()
    {
        for (var strike = 0; strike < 3; strike++)
        {
            Repeat(Watch());
            Until(() => IsCharged);
            Hand.Click(Fight.Buttons[0].Object).Wait(0.5f);      // not any more
            Assert.True(IsCharged);
            Hand.Click(Fight.middleButton.Object);
            Assert.False(IsCharged);
        }
        Hand.Wait(10);
        Assert.Equal((3, 1), (stage.Hearts, stage.Reports));
    }

    [Fact]
    public void AMistakeCostsAPinAndBringsFourOthers()
    {
        var beats = Watch();
        Hand.Wait(SmallGame.FreeSeconds).Click(Fight.middleButton.Object);        // nothing to strike for yet
        // 1 - beats[0] turns 0 into 1 and 1 into 0, so this first answer is certain to be wrong
        // whatever was shown.
        Hand.Click(Fight.Buttons[1 - beats[0]].Object);
        var others = Watch();
        Assert.Equal(2, stage.Hearts);
        Assert.NotEqual(beats, others);
        Repeat(others);
        Until(() => IsCharged);
    }

    /// <summary>The next four beats, as they shine, until it is her turn.</summary>
    private List<int> Watch()
    {
        // Her last turn may still be showing; without this wait the next loop could end at once
        // with no beats.
        Until(() => Fight.HerTurn.Opacity == 0);
        var (beats, wasLit) = (new List<int>(), false);
        // A glow lasts several frames, so a beat is added just on the frame where dark turns to
        // lit.
        Until(() =>
        {
            var lit = Fight.Buttons.FindIndex(button => button.Glow.Opacity == 1);
            if (lit >= 0 && !wasLit)
                beats.Add(lit);
            wasLit = lit >= 0;
            return Fight.HerTurn.Opacity == 1;
        });
        // Glows seen before the new round may be in the list too: of six entries the last four are
        // kept. Fewer than four would throw.
        return beats[^4..];
    }

    private void Repeat(List<int> beats) => beats.ForEach(beat => Hand.Click(Fight.Buttons[beat].Object).Wait(0.2f));

    private void Until(Func<bool> condition)
    {
        // The condition is asked once per frame, before the frame runs; Watch relies on that to
        // record glows inside it.
        for (var seconds = 0f; !condition(); seconds += 1 / 60f)
        {
            Assert.True(seconds < LongestWait, "It never comes.");
            Hand.Frame();
        }
    }

    public void Dispose() => stage.Dispose();
}
