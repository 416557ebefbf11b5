using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

/// <inheritdoc/>
public sealed class Level16Boards() : BoardSheet(
    (new TracksKeypad(), LockerInside.Ground), (new BorderKeypad(), GuestsTools.Ground), (new TilesBoard(), TilesBoard.Ground),
    (new SockKeypad(), CupboardView.Ground), (new PondsBoard(), MusicBoxView.Ground), (new ThermometerKeypad(), LaboratoryDoorView.Ground), (new MittensBoard(), ChestView.Ground),
    (new WeatherKeypad(), GearBox.Ground), (new CupsBoard(), CupCabinet.Ground))
{
    public override string Name => "Pell1/Level16/Boards";

    protected override string TextPrefix => "Pell_L16";
}
