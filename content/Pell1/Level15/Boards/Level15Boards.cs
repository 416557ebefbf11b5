using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <inheritdoc/>
public sealed class Level15Boards() : BoardSheet(
    (new WhereTo(), Blank.View("ground")), (new GullLock(), Blank.View("ground")), (new FlagLock(), Blank.View("ground")), (new SongBoard(), Blank.View("ground")), (new ShipBoard(), Blank.View("ground")),
    (new NodLock(), Blank.View("ground")), (new CargoBoard(), Blank.View("ground")), (new MarksBoard(), MarksPlate.Ground), (new Handshakes(), Handshakes.Ground))
{
    public override string Name => "Pell1/Level15/Boards";

    protected override string TextPrefix => "Pell_L15";
}
