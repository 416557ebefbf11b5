using Pell_Common.Earn_Coins_P6;

namespace BrindleCove.Content.Toys.OverTheRoofs;

/// <summary>Plays by itself, for pictures and tests: it flies from button to button, and each gate has one in its gap.</summary>
public static class Pilot
{
    private const float Below = 26, Passed = 0.7f * PellFlapManager.Unit;

    /// <summary>To be called in each frame.</summary>
    public static void Steer(PellFlapManager game)
    {
        var bird = game.Bird!.LocalPosition;
        var next = game.FirstButtons!.Children.Concat(game.coinPool!.Children).Concat(game.obstaclePool!.Children).Where(item => item.SelfShown)
            .SelectMany(item => item.Require<PellFlapIdentity>().Parts.Where(part => part.objIdentity == PellFlapEnum.coin))
            .Select(part => part.Object.LocalPosition + part.Object.Parent!.LocalPosition)
            .Where(place => place.X > bird.X - Passed).OrderBy(place => place.X).FirstOrDefault();
        if (!game.canClick || bird.Y < next.Y - Below)
            game.Pressed(default);
    }
}
