/*
 * Pairs ten lock boards with the painting that lies behind each of them, so that a board sheet can
 * show both together; the two on the bench top share one ground, as do the two on the workshop
 * wall.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <inheritdoc/>
public sealed class Level01Boards() : BoardSheet(
    (new RingLock(), RingCabinet.Ground), (new PictureTiles(), HarbourPicture.Ground), (new LampCase(), SteelCasePanel.Ground),
    (new LiftKeypad(), LockGrounds.Lift), (new LineLock(), LockGrounds.CellarDoor), (new SignStrips(), BenchTop.Ground),
    (new WireBoard(), LockGrounds.WireBox), (new StarLine(), BenchTop.Ground), (new HousePath(), LockGrounds.WorkshopWall),
    (new DoorKeypad(), LockGrounds.WorkshopWall))
{
    public override string Name => "Pell1/Level01/Boards";

    protected override string TextPrefix => "Pell_L1";
}
