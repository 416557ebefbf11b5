/*
 * Pairs each board listed with a painting for the sheet; PanesBoard and BoltBoard get the near
 * view, not the ground they lay down themselves in Arrange.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

/// <inheritdoc/>
public sealed class Level21Boards() : BoardSheet(
    (new PanesBoard(), SandwichCupboard.Ground), (new PotsBoard(), PotsWall.Ground), (new BoltBoard(), SteelDoorView.Ground), (new MirrorKeypad(), MirrorConsole.Ground),
    (new SoapBoard(), SoapBoard.Ground), (new GearsBoard(), WindlassView.Ground), (new Yard(), YardView.Ground))
{
    public override string Name => "Pell1/Level21/Boards";

    protected override string TextPrefix => "Pell_L21";
}
