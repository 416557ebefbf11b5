using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <inheritdoc/>
public sealed class Level17Boards() : BoardSheet(
    (new Turtles(), PondView.Ground), (new MuralBoard(), PondView.Ground), (new SignKeypad(), PondView.Ground), (new BeetleBoard(), PondView.Ground), (new StoresKeypad(), PondView.Ground))
{
    public override string Name => "Pell1/Level17/Boards";

    protected override string TextPrefix => "Pell_L17";
}
