/*
 * Tests the marble tower on two levels. Some tests run the whole toy, opening lips through its
 * Manager and reading the prize or the notes for it; the others build a bare Tower from a line of
 * text and step it themselves, without scene or shell. Bowls are numbered row by row from the top,
 * and bowl n has the lips 2n on its left and 2n + 1 on its right.
 */
using BrindleCove.Content.Toys.MarbleTower;
using BrindleCove.Game.Toys.MarbleTower;
using Orvel_Kestrin;
using Pell_Common;
using Pell_Common.Pell_Extra_3;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

public sealed class MarbleTowerTests
{
    private const int Stages = 20, Highest = 3;

    [Fact]
    public void WhoOpensTheRightLipsWinsEveryStage() => Assert.All(Enumerable.Range(0, Stages), stage =>
    {
        // Seconds of game time; a stage not won by then ends the loop with a prize of 0 and fails
        // under its own number.
        const float frame = 0.05f, longest = 70;
        using var game = new ToyGame(3, stage);
        for (var time = 0f; time < longest && game.Prize == 0; time += frame)
        {
            TowerHand.Play(game.Rules<Manager>());
            game.Wait(frame);
        }
        Assert.Equal((stage, Highest), (stage, game.Prize));
    });

    [Fact]
    public void ALostStagePaysLessAlsoForWhoLeaves()
    {
        using var game = new ToyGame(3);
        var bridge = game.Rules<EarnedCoinsPuzzleManager>();
        var shell = game.Rules<EarnCoinManager>();
        // Opening the same side over and over loses the stage in the end; the bound keeps a stage
        // that can't be lost from running for ever.
        for (var second = 0; second < 120 && !shell.ResetPanelObj!.Object.IsShown; second++)
        {
            game.Rules<Manager>().openLeftgate();
            game.Wait(1);
        }
        Assert.Equal("2", bridge.NoteOf("Lamps"));
        bridge.PuzzleReset();
        // The loss has already been noted, so leaving afterwards costs no second lamp.
        Assert.Equal("2", bridge.NoteOf("Lamps"));
    }

    /// <summary>The second press comes while the marble leaves the first bowl, or while it falls.</summary>
    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.4f)]
    [InlineData(0.7f)]
    public void TwoQuickPressesLeadThroughTwoBowls(float apart)
    {
        using var game = new ToyGame(3, 2);
        var tower = game.Rules<Manager>();
        game.Wait(1.5f);
        tower.openLeftgate();
        game.Wait(apart);
        tower.openLeftgate();
        game.Wait(4);
        // FindIndex gives -1 while no marble is in a glass; 0 means that the very first one has
        // come through both bowls.
        Assert.Equal(0, tower.Tower!.Marbles.FindIndex(marble => marble.IsInGlass));
    }

    /// <summary>All sixteen ways through four rows.</summary>
    [Fact]
    public void AMarbleComesToTheGlassBelowItsWay() => Assert.All(Enumerable.Range(0, 16), way =>
    {
        const int rows = 4, longest = 240 * 20;
        var tower = new Tower(new("01234 99"));
        var end = -1;
        tower.Landed += (_, glass) => end = glass;
        var (row, place) = (0, 0);
        for (var step = 0; step < longest && end < 0; step++)
        {
            tower.Step(throws: true);
            // Row r begins with bowl r(r+1)/2, so row 2, place 1 is bowl 4, with lips 8 and 9. The
            // bit of the way for this row picks the side. Until the marble is there and the lip
            // opens, the same lip is tried again after the next step.
            if (row == rows || tower.In(row * (row + 1) / 2 + place) is null || !tower.OpenLip(row * (row + 1) + 2 * place + (way >> row & 1)))
                continue;
            place += way >> row++ & 1;
        }
        // A step to the right moves the marble one place on, a step to the left none. Way 5,
        // binary 0101, goes right in rows 0 and 2 and ends in glass 2.
        Assert.Equal(int.PopCount(way), end);
    });

    [Theory]
    [InlineData("it alone", "", 0, "0")]
    [InlineData("with what hangs on it", "0l>1l", 0, "0 2")]
    [InlineData("but not the other way round", "0l>1l", 2, "2")]
    [InlineData("a screw holds", "0l", 0, "")]
    [InlineData("a screw holds what hangs on it", "1l 0l>1l", 0, "0")]
    [InlineData("what is screwed down still pulls", "0l 0l>1l", 0, "2")]
    public void ALipOpens(string what, string stage, int lip, string open)
    {
        var tower = new Tower(new($"012 9 {stage}".Trim()));
        tower.OpenLip(lip);
        tower.Step(throws: false);
        // Three bowls have six lips. In the stage text 0l is lip 0 and 1l is lip 2; alone it is a
        // screw, with an arrow it pulls the other.
        Assert.Equal((what, open), (what, string.Join(' ', Enumerable.Range(0, 6).Where(other => tower.AngleOf(other) > 0))));
    }
}
