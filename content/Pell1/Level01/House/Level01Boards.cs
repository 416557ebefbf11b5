using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <inheritdoc/>
public sealed class Level01Boards() : BoardSheet(
    (new RingLock(), Level01Paintings.RingCabinet), (new PictureTiles(), Level01Paintings.HarbourPicture), (new LampCase(), Level01Paintings.SteelCasePanel),
    (new LiftKeypad(), Level01Paintings.LiftKeypad), (new LineLock(), Level01Paintings.LineLock), (new SignStrips(), Level01Paintings.SignStripsPanel),
    (new WireBoard(), Level01Paintings.WireBoard), (new StarLine(), Level01Paintings.NotebookLockPanel), (new HousePath(), Level01Paintings.WorkshopWall),
    (new DoorKeypad(), Level01Paintings.WorkshopWall))
{
    public override string Name => "Pell1/Level01/Boards";

    protected override string TextPrefix => "Pell_L1";
}
