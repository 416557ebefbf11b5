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

    /// <summary>Lays out a level in the real toy.</summary>
    /// <returns>Tells what the toy pays for it, 0 while it isn't won, and plays moves.</returns>
    private delegate (IDisposable Game, Func<int> Pay, Action<string> Play) Open(int level, ToyLevel made);

    /// <summary>By the names of their folders.</summary>
    private static readonly Dictionary<string, Open> toys = new()
    {
        ["ChemistsShelf"] = (_, made) =>
        {
            var shelf = new ShelfGame(made);
            shelf.Push("");         // one that is won at its start pays after a while
            return (shelf, () => shelf.Pay, moves =>
            {
                foreach (var move in moves.Split(' '))
                {
                    shelf.Push(move);
                    Assert.False(shelf.SaysItIsLost, $"A way leads on from here: {shelf.Board}");
                }
            });
        },
        ["PaperLanterns"] = (level, _) =>
        {
            var toy = new ToyGame(4, level);
            var cannon = toy.Rules<BallCannon>();
            return (toy, () => toy.Prize > 0 ? Highest : 0, moves =>         // the shell has one price for each of its levels
            {
                foreach (var shot in moves.Split(' '))
                {
                    if (shot[0] == 'x')
                        cannon.Swap();
                    cannon.Angle = float.Parse(shot.TrimStart('x'), CultureInfo.InvariantCulture);
                    cannon.Shoot();
                    toy.Wait(3);
                }
            });
        },
        ["TubePost"] = (level, _) =>
        {
            var post = new ToyGame(11, level);
            return (post, () => post.Prize, moves =>
            {
                foreach (var move in moves.Split(' '))
                {
                    post.Rules<Pell_Common.Earned_Coins.P11.GameManager>().Play(move);
                    post.Wait(0.3f);
                }
                post.Wait(8);
            });
        },
        ["SweetTin"] = (level, _) =>
        {
            var tin = new ToyGame(2, level);
            return (tin, () => tin.Prize, moves =>
            {
                foreach (var turn in moves)
                {
                    tin.Rules<Pell.ExtraPuzzle_2.Manager>().Play(turn);
                    tin.Wait(3);
                }
            });
        },
    };

    [Fact]
    public void EveryLevelIsWonByItsSolutionAndNotAtItsStart() => Assert.All(toys, toy =>
    {
        Assert.All(ToyLevels.Of(toy.Key), (made, level) =>
        {
            var (game, pay, play) = toy.Value(level, made);
            using (game)
            {
                Assert.Equal(0, pay());
                play(made.Solution);
                Assert.Equal(Highest, pay());
            }
        });
    });
}
