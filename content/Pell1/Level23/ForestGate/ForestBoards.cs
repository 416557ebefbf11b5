using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>The net of lead, and the wheel of flowers.</summary>
public sealed class ForestBoards() : BoardSheet((new NetBoard(), WinchBoxNear.Ground), (new FlowerDial(), GateLockNear.Ground))
{
    public override string Name => "Pell1/Level23/ForestBoards";

    protected override string TextPrefix => "Pell_L23";
}
