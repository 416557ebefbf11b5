using Pell_Common;
using Pell_Common.LevelKit;

namespace BrindleCove.Game.KeepersHut;

/// <summary>What is in the bag only this level can point at.</summary>
public sealed class KeepersHutHints : NearestHints
{
    private const int Sponge = 0;

    protected override void OnShowHintTypeCustom(HintClueObjects clue)
    {
        InitialPosition = Hub.BaseHiddenObjectManager!.BagSlotUI[Sponge].Position;
        DisplayHintAt(InitialPosition);
        DisplayHandHint(clue);
    }
}
