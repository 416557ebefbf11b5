using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <inheritdoc/>
public sealed class Level20Boards() : BoardSheet(
    (new DuckKeypad(), IronCurtain.Ground), (new ShapeKeypad(), IronCurtain.Ground), (new TrainsBoard(), IronCurtain.Ground), (new CarriageKeypad(), IronCurtain.Ground),
    (new TubeBoard(), TubeCase.Ground), (new AerialWires(), MonitorView.Ground), (new JourneyKeypad(), IronCurtain.Ground), (new DoorRings(), DoorRings.Ground))
{
    public override string Name => "Pell1/Level20/Boards";

    protected override string TextPrefix => "Pell_L20";
}
