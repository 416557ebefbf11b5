using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <inheritdoc/>
public sealed class Level22Boards() : BoardSheet(
    (new RecipeKeypad(), SoupCupboard.Doors), (new HeadsKeypad(), CentreDoorView.Front), (new FingersKeypad(), FingerSafe.Door),
    (new FuseBoard(), FuseBoard.Ground), (new SpiceLid(), SpiceLid.Ground), (new RoundBolt(), RoundBolt.Plate))
{
    public override string Name => "Pell1/Level22/Boards";

    protected override string TextPrefix => "Pell_L22";
}
