using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level25;

/// <inheritdoc/>
public sealed class CliffBoards() : BoardSheet((new FourBeats(), LedgeView.Ground), (new NoonBoard(), LockerView.Ground))
{
    public override string Name => "Pell1/Level25/CliffBoards";

    protected override string TextPrefix => "Pell_L25";
}
