using BrindleCove.Game.Toys.MarbleTower;
using Pell_Common.Pell_Extra_3;

namespace BrindleCove.Content.Toys.MarbleTower;

/// <summary>A simple player, for tests and pictures: it sees where marbles lie, and knows where their glasses stand.</summary>
public static class TowerHand
{
    /// <summary>Seconds for which it thinks ahead: so long a lip is open.</summary>
    private const float Ahead = 1;

    /// <summary>To be called in each frame.</summary>
    public static void Play(Manager game)
    {
        if (game.canPlay && Choose(game.Tower!, game.Stage!) is { } lip)
            game.Open(game.allWheels[lip / 2], lip % 2);
    }

    /// <summary>The lip that should open now; null while there is nothing to do.</summary>
    public static int? Choose(Tower tower, TowerStage stage)
    {
        if (tower.IsMoving)
            return null;
        for (var lip = 2 * stage.Bowls - 1; lip >= 0; lip--)
            if (tower.In(lip / 2) is not null && IsGood(lip) && stage.Links.All(link => link.From != lip || IsGood(link.To)))
                return lip;
        return null;

        bool IsGood(int lip)
        {
            var (row, place) = Tower.RowOf(lip / 2);
            return !stage.Locks.Contains(lip) && IsQuiet(tower, lip / 2) && (tower.In(lip / 2) is not { } marble || CanReach(stage, row + 1, place + lip % 2, marble.Glass));
        }
    }

    /// <summary>Nothing falls into the bowl soon.</summary>
    private static bool IsQuiet(Tower tower, int bowl)
    {
        var (row, place) = Tower.RowOf(bowl);
        var hinge = Tower.PlaceOf(row, place);
        return (bowl > 0 || tower.Next is null || tower.UntilNext > Ahead) && !tower.Marbles.Any(marble =>
            marble.IsRolling && marble.Velocity.Length() > 0.1f && MathF.Abs(marble.Place.X - hinge.X) < Tower.Across / 2 && marble.Place.Y - hinge.Y is > 0 and < Tower.Down + 0.3f);
    }

    private static bool CanReach(TowerStage stage, int row, int place, int glass)
    {
        if (row == stage.Rows)
            return place == glass;
        var bowl = row * (row + 1) / 2 + place;
        return Enumerable.Range(0, 2).Any(side => !stage.Locks.Contains(2 * bowl + side) && CanReach(stage, row + 1, place + side, glass));
    }
}
