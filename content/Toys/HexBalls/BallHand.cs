using BrindleCove.Engine;
using BrindleCove.Game.Toys;

namespace BrindleCove.Content.Toys.HexBalls;

/// <summary>A player who always aims well.</summary>
public static class BallHand
{
    /// <summary>Shoots if there is a ball to shoot.</summary>
    public static void Shoot(BallCannon cannon)
    {
        if (cannon.Ready is null)
            return;
        cannon.AimWell();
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
