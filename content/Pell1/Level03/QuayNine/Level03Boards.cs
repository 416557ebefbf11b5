/*
 * Hands the base sheet seven boards and keypads, each with the ground of its chart, cabinet, door,
 * panel or lock, and names the sheet and its texts.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

/// <inheritdoc/>
public sealed class Level03Boards() : BoardSheet(
    (new HarbourBoard(), SeaChart.Ground), (new LampBoard(), LampCabinet.Ground), (new CompassBoard(), CompassDoor.Ground),
    (new StripBoard(), SheetPanel.Counter), (new MachineBoard(), MachinePanel.Ground),
    (new RackKeypad(), RackLock.Ground), (new FlagKeypad(), FlagLock.Ground))
{
    public override string Name => "Pell1/Level03/Boards";

    protected override string TextPrefix => "Pell_L3";
}
