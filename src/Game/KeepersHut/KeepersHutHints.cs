using Pell_Common;

namespace BrindleCove.Game.KeepersHut;

/// <summary>Hints that only this level can give: for its lock, and for what is in the bag.</summary>
public sealed class KeepersHutHints : NewBaseHintManager
{
    private const int Sponge = 0;

    protected override void OnShowHintTypeSolving(HintClueObjects clue) =>
        Hub.MainContainerLevelManager!.FindSolvingManager(clue.SolvingHintID)?.ShowSolvingPaidHint();

    protected override void OnShowHintTypeCustom(HintClueObjects clue)
    {
        InitialPosition = Hub.BaseHiddenObjectManager!.BagSlotUI[Sponge].Position;
        DisplayHintAt(InitialPosition);
        DisplayHandHint(clue);
    }
}
