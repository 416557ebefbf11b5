using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>How often the wheel can be turned today.</summary>
public sealed class FreeSpinWheelAnimationCheck : MenuBadge
{
    /// <summary>The small wheel on the button.</summary>
    public Sway? FreeSpinWheelAnimator;

    protected override int Waiting => Data.gameData.FreeSpinCount;

    public override void UpdateUI()
    {
        base.UpdateUI();
        FreeSpinWheelAnimator!.IsOn = Data.HasFreeSpin;
    }
}
