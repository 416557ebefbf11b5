using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_1;

/// <summary>What Velmira says when something goes wrong.</summary>
public sealed class TextShowingInAnimation_1 : Component
{
    public BaseLevelManager levelManager = null!;

    public void ShowTextWhileElectricShock() => levelManager.ShowAlphaText("Pell_L1_Inter_10");
}
