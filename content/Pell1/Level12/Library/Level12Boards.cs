/*
 * Pairs each of the seven puzzle boards with the ground painting of its view, and uses the same
 * text prefix as the level's scene.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <inheritdoc/>
public sealed class Level12Boards() : BoardSheet(
    (new BookBoard(), EightBooks.Ground), (new OwlBoard(), OwlTable.Ground), (new BeetleBoard(), BeetleLid.Ground),
    (new ChestKeypad(), ChestView.Ground), (new StripsBoard(), ProjectorView.Ground), (new PlateKeypad(), PlatesView.Ground),
    (new BarsBoard(), BarsView.Ground))
{
    public override string Name => "Pell1/Level12/Boards";

    protected override string TextPrefix => "Pell_L12";
}
