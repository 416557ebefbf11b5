using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <inheritdoc/>
public sealed class SwitchBoards() : BoardSheet((new FingersKeypad(), FingerSafe.Door))
{
    public override string Name => "Pell1/Level22/SwitchBoards";

    protected override string TextPrefix => "Pell_L22";
}
