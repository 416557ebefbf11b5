using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <inheritdoc/>
public sealed class Level22Boards() : BoardSheet(
    (new RecipeKeypad(), SoupCupboard.Doors), (new HeadsKeypad(), CentreDoorView.Front), (new FingersKeypad(), FingerSafe.Door),
    (new FuseBoard(), FuseBoard.Ground), (new SpiceLid(), SpiceLid.Ground), (new RoundBolt(), RoundBolt.Plate), (new VotesKeypad(), LockedWheel.Ground),
    (new CouplingsBoard(), HoseCabinetView.Ground), (new CablesKeypad(), JunctionBox.Door), (new TimersBoard(), TimerShelf.Ground), (new TowersKeypad(), CooksKeys.Door),
    (new StoolsKeypad(), OilCage.Door), (new SoupButtons(), ToolLocker.Ground), (new WaterKeypad(), WaterClockView.Ground))
{
    public override string Name => "Pell1/Level22/Boards";

    protected override string TextPrefix => "Pell_L22";
}
