/*
 * Frame adds up the seconds without a held pointer or outside move, and past Pause lowers the
 * position towards 0.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Lets the credits roll. They wait while the player holds or turns them.</summary>
public sealed class CreditsManager : Component, IPage
{
    private const float UnitsASecond = 46, Pause = 2;

    private float still;
    private bool isRolling;

    public static string Scene => "Credits";

    public ScrollView? View;

    protected override void Created() => View!.Moved.Add(_ => still = isRolling ? still : 0);

    protected override void Frame()
    {
        still = Host.Pointer.IsHeld ? 0 : still + Clock.RealDelta;
        if (still < Pause || View!.Position.Y <= 0)
            return;
        var hidden = View.Content!.AddBox().Height - View.Object.AddBox().Height;
        // Tells the Moved handler to keep still, or each step would restart the pause.
        isRolling = true;
        // Position is a share of the hidden height: 460 hidden units give 0.1 a second.
        View.Position = new(0, Math.Max(0, View.Position.Y - UnitsASecond * Clock.RealDelta / hidden));
        isRolling = false;
    }
}
