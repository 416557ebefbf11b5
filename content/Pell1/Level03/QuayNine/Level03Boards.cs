using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <inheritdoc/>
public sealed class Level03Boards() : BoardSheet(
    (new HarbourBoard(), Level03Paintings.SeaChart), (new LampBoard(), Level03Paintings.LampCabinet), (new CompassBoard(), Level03Paintings.CompassDoor),
    (new StripBoard(), Level03Paintings.Velvet), (new MachineBoard(), Level03Paintings.MachinePanel),
    (new RackKeypad(), Level03Paintings.RackLock), (new FlagKeypad(), Level03Paintings.FlagLock))
{
    public override string Name => "Pell1/Level03/Boards";

    protected override string TextPrefix => "Pell_L3";
}
