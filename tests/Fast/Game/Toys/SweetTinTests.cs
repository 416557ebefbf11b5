/*
 * Draws the mouse over the tin's board and compares the turns left before and after, so that a
 * tremble is told from a swipe.
 */
using System.Numerics;
using Pell.ExtraPuzzle_2;
using Xunit;

namespace BrindleCove.Tests.Game.Toys;

public sealed class SweetTinTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(8, -6, 0)]      // a hand that isn't quite still
    [InlineData(90, 20, 1)]
    [InlineData(20, -90, 1)]
    public void OnlyASwipeCostsATurn(float right, float down, int turns)
    {
        using var game = new ToyGame(2);
        var tin = game.Rules<Manager>();
        var moves = tin.CurrentMove;
        game.Hand.PointAt(tin.board!).Press();
        game.Hand.DragTo(game.Hand.Position + new Vector2(right, down)).Release();
        game.Wait(0.2);
        // CurrentMove counts down, so the difference is the number of turns spent.
        Assert.Equal(turns, moves - tin.CurrentMove);
    }
}
