using BrindleCove.Engine;
using BrindleCove.Game.Toys;

namespace BrindleCove.Content.Toys.HexBalls;

/// <summary>A player who tries some ways and takes the one that leads to most balls of the colour.</summary>
public static class BallHand
{
    private const float Widest = 56, Apart = 8;

    /// <summary>Shoots if there is a ball to shoot.</summary>
    public static void Shoot(BallCannon cannon)
    {
        if (cannon.Ready is not { } colour)
            return;
        var (best, most) = (0f, -1);
        for (var angle = -Widest; angle <= Widest; angle += Apart)
        {
            var core = cannon.Net!.Core.Copy();
            var cell = core.GoalOf(cannon.Muzzle, angle);
            core.Hang(cell, colour);
            if (core.Group(cell).Count is var balls && balls > most)
                (best, most) = (angle, balls);
        }
        cannon.Angle = best;
        cannon.Shoot();
    }

    /// <summary>Brings a scene so many shots further, for a picture of it.</summary>
    internal static void Play(Scene scene, int shots)
    {
        for (var shot = 0; shot < shots; shot++)
        {
            Shoot(scene.Host.Scenes.Find<BallCannon>(scene)!);
            for (var frame = 0; frame < 36; frame++)
                scene.Host.Step(0.1);
        }
    }
}
