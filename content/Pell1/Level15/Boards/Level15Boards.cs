using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <inheritdoc/>
public sealed class Level15Boards() : BoardSheet(
<<<<<<< HEAD
    (new WhereTo(), Blank.View("ground")), (new GullLock(), Blank.View("ground")), (new FlagLock(), Blank.View("ground")), (new SongBoard(), Blank.View("ground")), (new ShipBoard(), Blank.View("ground")),
    (new NodLock(), Blank.View("ground")), (new CargoBoard(), Blank.View("ground")), (new MarksBoard(), MarksPlate.Ground), (new Handshakes(), Handshakes.Ground))
=======
    (new WhereTo(), Blank.View("ground")), (new GullLock(), Blank.View("ground")), (new FlagLock(), SeaChestFront.Ground), (new SongBoard(), CabinetFront.Ground), (new ShipBoard(), SeaChart.Ground),
    (new NodLock(), LockerView.Ground), (new CargoBoard(), CargoPlan.Ground), (new MarksBoard(), Blank.View("ground")), (new Handshakes(), Blank.View("ground")))
>>>>>>> l15b
{
    public override string Name => "Pell1/Level15/Boards";

    protected override string TextPrefix => "Pell_L15";
}
