using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <inheritdoc/>
public sealed class Level15Boards() : BoardSheet(
    (new WhereTo(), CompassBoxView.Ground), (new GullLock(), SafetyBoxView.Ground), (new FlagLock(), SeaChestFront.Ground), (new SongBoard(), CabinetFront.Ground), (new ShipBoard(), SeaChart.Ground),
    (new NodLock(), LockerFront.Ground), (new CargoBoard(), CargoPlan.Ground), (new MarksBoard(), MarksPlate.Ground), (new Handshakes(), Handshakes.Ground))
{
    public override string Name => "Pell1/Level15/Boards";

    protected override string TextPrefix => "Pell_L15";
}
