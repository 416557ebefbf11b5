using System.Numerics;
using BrindleCove.Content.Toys.HexBalls;
using BrindleCove.Game.Toys;
using Pell_Common.Pell_Extra_4;

namespace BrindleCove.Content.Toys.PaperLanterns;

/// <summary>Somebody who always takes what brings most at once, and aims fairly well: so a level can be tried before anybody plays it.</summary>
internal sealed class LanternPlayer(Random dice)
{
    private const int Widest = 56, Apart = 4;

    /// <summary>Off the aim, in degrees, to either side.</summary>
    private const float Error = 1.5f;

    /// <summary>From where balls fly.</summary>
    public static Vector2 Muzzle { get; } = new(PaperLanternsScene.BetweenPosts / 2, -LevelManager.LimitRow * HexBallCore.Row - BallScene.CannonBelowLine);

    /// <summary>Whether he wins a level so often, or oftener.</summary>
    public bool Wins(HexBallCore start, string balls, int most, int tries, int losses)
    {
        for (; tries > 0; tries--)
            if (!Wins(start.Copy(), balls, most) && --losses < 0)
                return false;
        return true;
    }

    private bool Wins(HexBallCore lanterns, string balls, int most)
    {
        var (loaded, spare) = (balls[0], balls[1]);
        for (var next = 2; next < most + 2 && !lanterns.InRow(LevelManager.LimitRow).Any(lanterns.IsTaken); next++)
        {
            var (angle, isExchanged, _) = Choices(lanterns, loaded, spare).MaxBy(choice => choice.Worth);
            if (isExchanged)
                (loaded, spare) = (spare, loaded);
            lanterns.Play(lanterns.GoalOf(Muzzle, angle + Error * (2 * dice.NextSingle() - 1)), loaded - 'a');
            if (lanterns.IsEmpty)
                return true;
            loaded = balls[next % balls.Length];
        }
        return false;
    }

    private static IEnumerable<(int Angle, bool IsExchanged, int Worth)> Choices(HexBallCore lanterns, char loaded, char spare)
    {
        for (var angle = -Widest; angle <= Widest; angle += Apart)
        {
            var goal = lanterns.GoalOf(Muzzle, angle);
            foreach (var isExchanged in new[] { false, true })
            {
                var after = lanterns.Copy();
                after.Play(goal, (isExchanged ? spare : loaded) - 'a');
                // Where nothing bursts, the larger group is the better beginning.
                yield return (angle, isExchanged, after.IsTaken(goal) ? after.Group(goal).Count - HexBallCore.Enough : lanterns.Balls.Count() - after.Balls.Count());
            }
        }
    }
}
