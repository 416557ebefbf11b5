using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level19;

/// <inheritdoc/>
public sealed class Level19Boards() : BoardSheet(
    (new BoneBoard(), BoneBoard.Ground),
    (new TagKeypad(), ToolLocker.Door),
    (new QueueBoard(), VetsTrunk.Ground),
    (new PawBoard(), SteelDoor.Shut),
    (new MixBoard(), RingBench.Ground))
{
    public override string Name => "Pell1/Level19/Boards";

    protected override string TextPrefix => "Pell_L19";
}
