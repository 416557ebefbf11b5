using System.Globalization;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Game.Toys;
using BrindleCove.Tests.Game.Toys;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Every level that was made for a toy can be won, by its stored solution and through the toy's own rules.</summary>
public sealed class ToyLevelTests
{
    private const int Highest = 3;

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
        ["PaperLanterns"] = (level, _, moves) =>
        {
            using var toy = new ToyGame(4, level);
            var cannon = toy.Rules<BallCannon>();
            foreach (var shot in moves.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (shot[0] == 'x')
                    cannon.Swap();
                cannon.Angle = float.Parse(shot.TrimStart('x'), CultureInfo.InvariantCulture);
                cannon.Shoot();
                toy.Wait(3);
            }
            return toy.Prize > 0 ? Highest : 0;         // the shell has one price for each of its levels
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
        Assert.All(ToyLevels.Of(toy.Key), (made, level) =>
        {
            Assert.Equal(0, toy.Value(level, made, ""));
            Assert.Equal(Highest, toy.Value(level, made, made.Solution));
        });
    });
}
