using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <inheritdoc/>
public sealed class Level17Boards() : BoardSheet(
    (new Turtles(), PondView.Ground), (new SignKeypad(), CourtDoorView.Ground), (new MuralBoard(), WallPainting.Ground), (new BeetleBoard(), BeetleCabinet.Ground), (new StoresKeypad(), TowerDoor.Ground))
{
    public override string Name => "Pell1/Level17/Boards";

    protected override string TextPrefix => "Pell_L17";
}
