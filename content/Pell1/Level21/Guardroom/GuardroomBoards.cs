using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

/// <inheritdoc/>
public sealed class GuardroomBoards() : BoardSheet(
    (new PanesBoard(), SandwichCupboard.Ground),
    (new PotsBoard(), PotsWall.Ground),
    (new BoltBoard(), SteelDoorView.Ground),
    (new MirrorKeypad(), MirrorConsole.Ground))
{
    public override string Name => "Pell1/Level21/GuardroomBoards";

    protected override string TextPrefix => "Pell_L21";
}
