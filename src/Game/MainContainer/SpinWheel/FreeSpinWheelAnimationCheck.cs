using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Tells on a button how often the wheel can be turned today.</summary>
public sealed class FreeSpinWheelAnimationCheck : Component
{
    public Counter? Count;

    /// <summary>The small wheel on the button.</summary>
    public Sway? FreeSpinWheelAnimator;

    private static DataManager Data => DataManager.Instance;

    public void UpdateUI() => (Count!.Value, FreeSpinWheelAnimator!.IsOn) = (Data.gameData.FreeSpinCount, Data.HasFreeSpin);

    protected override void Created()
    {
        Data.OnUIUpdate += UpdateUI;
        UpdateUI();
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUI;
}
