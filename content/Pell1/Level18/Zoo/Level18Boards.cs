using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <inheritdoc/>
public sealed class Level18Boards() : BoardSheet(
    (new AnimalKeys(), TinBank.Ground), (new SunBoard(), TurnstileView.Ground), (new WiresBoard(), WiresBoard.Ground), (new FridgePlates(), FridgeView.Ground),
    (new SignInKeypad(), OldComputer.Ground), (new BreakfastKeypad(), OldComputer.Ground), (new LanternKeypad(), PlateView.Ground))
{
    public override string Name => "Pell1/Level18/Boards";

    protected override string TextPrefix => "Pell_L18";
}
