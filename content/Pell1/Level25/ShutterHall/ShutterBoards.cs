using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <inheritdoc/>
public sealed class ShutterBoards() : BoardSheet((new PairsDesign(), PairsNear.Ground), (new PlatesBoard(), CoveNear.Ground))
{
    public override string Name => "Pell1/Level25/ShutterBoards";

    protected override string TextPrefix => "Pell_L25";
}
