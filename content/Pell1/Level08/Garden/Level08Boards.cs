/*
 * Pairs the level's eight boards with the ground each is drawn on and passes them to the
 * BoardSheet base, beside the sheet's name and the prefix for its texts.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

/// <inheritdoc/>
public sealed class Level08Boards() : BoardSheet(
    (new GearBoard(), BarPanels.Ground), (new PicnicPlates(), BarPanels.Ground),
    (new WinchKeypad(), NumberPlate.Ground), (new HookBoard(), BarPanels.Ground), (new FlowerBoard(), FlowerPlate.Ground),
    (new SlateChannels(), Gutters.Ground), (new LeafBoard(), LeafPlate.Ground), (new BasketBoard(), BasketRim.Ground))
{
    public override string Name => "Pell1/Level08/Boards";

    protected override string TextPrefix => "Pell_L8";
}
