using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The net of lead, the wheel of flowers, and the mirror.</summary>
public sealed class ForestBoards() : BoardSheet((new NetBoard(), WinchBoxNear.Ground), (new FlowerDial(), GateLockNear.Ground), (new DressUpGame(), DressUpView.Ground))
{
    public override string Name => "Pell1/Level23/ForestBoards";

    protected override string TextPrefix => "Pell_L23";
}
