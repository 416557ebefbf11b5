using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

/// <inheritdoc/>
public sealed class Level12Boards() : BoardSheet(
    (new BookBoard(), Level12Paintings.EightBooks), (new OwlBoard(), Level12Paintings.OwlTable), (new BeetleBoard(), Level12Paintings.BeetleCabinet), (new ChestKeypad(), Level12Paintings.Chest),
    (new StripsBoard(), Level12Paintings.Projector), (new PlateKeypad(), Level12Paintings.Plates), (new BarsBoard(), Level12Paintings.BarredCupboard))
{
    public override string Name => "Pell1/Level12/Boards";

    protected override string TextPrefix => "Pell_L12";
}
