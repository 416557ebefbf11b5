using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

/// <inheritdoc/>
public sealed class Level20Boards() : BoardSheet(
    (new AerialWires(), MonitorView.Ground),
    (new JourneyKeypad(), IronCurtain.Ground),
    (new TrainsBoard(), MonitorView.Ground),
    (new TubeBoard(), MonitorView.Ground))
{
    public override string Name => "Pell1/Level20/Boards";

    protected override string TextPrefix => "Pell_L20";
}
