using System.Numerics;
using BrindleCove.Game.Toys.MarbleTower;
using Pell_Common.Pell_Extra_3;

namespace BrindleCove.Content.Toys.MarbleTower;

/// <summary>A simple player, for tests and pictures: it sees where marbles lie, and knows where their glasses stand.</summary>
public static class TowerHand
{
    /// <summary>Seconds for which it thinks ahead: so long a lip is open.</summary>
    private const float Ahead = 1;

    /// <summary>Seconds after which a marble has left its bowl, and after which it comes to the next.</summary>
    private const float Leaves = 0.4f, Arrives = 0.7f;

    /// <summary>How far off its middle it may meet that, in places.</summary>
    private const float Safe = 0.25f;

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
            return !stage.Locks.Contains(lip) && IsQuiet(tower, lip / 2)
                && (tower.In(lip / 2) is not { } marble || Below(tower, stage, row, place, lip % 2) is { } below && CanReach(stage, row + 1, below, marble.Glass));
        }
    }

    /// <summary>Nothing falls into the bowl soon.</summary>
    private static bool IsQuiet(Tower tower, int bowl)
    {
        var (row, place) = Tower.RowOf(bowl);
        var hinge = Tower.PlaceOf(row, place) + new Vector2(tower.OffsetOf(row), 0);
        return (bowl > 0 || tower.Next is null || tower.UntilNext > Ahead) && !tower.Marbles.Any(marble =>
            marble.IsRolling && MathF.Abs(marble.Velocity.Y) > 0.1f && MathF.Abs(marble.Place.X - hinge.X) < Tower.Across / 2 && marble.Place.Y - hinge.Y is > 0 and < Tower.Down + 0.3f);
    }

    /// <summary>What a marble meets that leaves its bowl now; null where it could miss it.</summary>
    private static int? Below(Tower tower, TowerStage stage, int row, int place, int side)
    {
        if (stage.Glides.Count == 0)
            return place + side;
        var way = tower.OffsetOf(row, Leaves) - tower.OffsetOf(row + 1, Arrives);
        var below = place + side + way / Tower.Across;
        var nearest = (int)MathF.Round(below);
        return MathF.Abs(below - nearest) < Safe && nearest >= 0 && nearest <= row + 1 ? nearest : null;
    }

    private static bool CanReach(TowerStage stage, int row, int place, int glass)
    {
        if (row == stage.Rows)
            return place == glass;
        var bowl = row * (row + 1) / 2 + place;
        return Enumerable.Range(0, 2).Any(side => !stage.Locks.Contains(2 * bowl + side)
            && Steps(row).Any(step => place + side + step is var below && below >= 0 && below <= row + 1 && CanReach(stage, row + 1, below, glass)));

        // How far a row can stand beside the next one.
        IEnumerable<int> Steps(int row) => Ends(row).SelectMany(end => Ends(row + 1).Select(other => end - other)).Distinct();

        IEnumerable<int> Ends(int row) => stage.Glides.Where(glide => glide.Row == row).Select(glide => MathF.Sign(glide.Speed)).Prepend(0);
    }
}
