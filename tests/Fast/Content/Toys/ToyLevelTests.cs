using BrindleCove.Content.Toys.Kit;
using BrindleCove.Tests.Game.Toys;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Every level that was made for a toy can be won, by its stored solution and through the toy's own rules.</summary>
public sealed class ToyLevelTests
{
    /// <summary>Lays out a level in the real toy and plays moves.</summary>
    /// <returns>What the toy pays for it then; 0 while it isn't won.</returns>
    private delegate int Play(int level, ToyLevel made, string moves);

    /// <summary>By the names of their folders.</summary>
    private static readonly Dictionary<string, Play> toys = new()
    {
        ["ChemistsShelf"] = (_, made, moves) =>
        {
            using var shelf = new ShelfGame(made);
            shelf.Push(moves);
            return shelf.Pay;
        },
        ["TubePost"] = (level, _, moves) =>
        {
            using var post = new ToyGame(11, level);
            foreach (var move in moves.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                post.Rules<Pell_Common.Earned_Coins.P11.GameManager>().Play(move);
                post.Wait(0.3f);
            }
            post.Wait(moves.Length == 0 ? 0 : 8);
            return post.Prize;
        },
        ["SweetTin"] = (level, _, moves) =>
        {
            using var tin = new ToyGame(2, level);
            foreach (var turn in moves)
            {
                tin.Rules<Pell.ExtraPuzzle_2.Manager>().Play(turn);
                tin.Wait(3);
            }
            return tin.Prize;
        },
    };

    [Fact]
    public void EveryLevelIsWonByItsSolutionAndNotAtItsStart() => Assert.All(toys, toy =>
    {
        const int highest = 3;
        Assert.All(ToyLevels.Of(toy.Key), (made, level) =>
        {
            Assert.Equal(0, toy.Value(level, made, ""));
            Assert.Equal(highest, toy.Value(level, made, made.Solution));
        });
    });
}
