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
            if (!Wins(start.Copy(), new LanternBalls(balls), most) && --losses < 0)
                return false;
        return true;
    }

    private bool Wins(HexBallCore lanterns, LanternBalls balls, int most)
    {
        for (; most > 0 && !lanterns.InRow(LevelManager.LimitRow).Any(lanterns.IsTaken); most--)
        {
            var (angle, isExchanged, _) = Choices(lanterns, balls.Loaded, balls.Spare).MaxBy(choice => choice.Worth);
            if (isExchanged)
                balls.Swap();
            var ball = balls.Loaded;
            balls.Shoot(lanterns);
            lanterns.Play(lanterns.GoalOf(Muzzle, angle + Error * (2 * dice.NextSingle() - 1)), ball);
            if (lanterns.IsEmpty)
                return true;
            balls.Renew(lanterns);
        }
        return false;
    }

    private static IEnumerable<(int Angle, bool IsExchanged, int Worth)> Choices(HexBallCore lanterns, int loaded, int spare)
    {
        for (var angle = -Widest; angle <= Widest; angle += Apart)
        {
            var goal = lanterns.GoalOf(Muzzle, angle);
            foreach (var isExchanged in new[] { false, true })
            {
                var after = lanterns.Copy();
                after.Play(goal, isExchanged ? spare : loaded);
                // Where nothing bursts, the larger group is the better beginning.
                yield return (angle, isExchanged, after.IsTaken(goal) ? after.Group(goal).Count - HexBallCore.Enough : lanterns.Balls.Count() - after.Balls.Count());
            }
        }
    }
}
