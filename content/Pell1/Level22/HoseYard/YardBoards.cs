using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <inheritdoc/>
public sealed class YardBoards() : BoardSheet((new CouplingsBoard(), HoseCabinetView.Ground), (new RoundBolt(), HoseCabinetView.Ground), (new VotesKeypad(), LockedWheel.Ground))
{
    public override string Name => "Pell1/Level22/YardBoards";

    protected override string TextPrefix => "Pell_L22";
}
