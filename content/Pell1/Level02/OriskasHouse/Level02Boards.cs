using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level02;

/// <inheritdoc/>
public sealed class Level02Boards() : BoardSheet(
    (new ToolboxKeypad(), ToolboxLock.Ground), (new DrawerKeypad(), DrawerLock.Ground),
    (new EyeTestKeypad(), ReceptionWall.Ground), (new BandageLine(), ReceptionWall.Ground),
    (new WaitingNumber(), ReceptionWall.Ground), (new BatteryLamps(), CarFlap.Ground),
    (new RevolvingDoors(), GamePlaces.Ground))
{
    public override string Name => "Pell1/Level02/Boards";

    protected override string TextPrefix => "Pell_L2";
}
