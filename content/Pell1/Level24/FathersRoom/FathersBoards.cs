using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <inheritdoc/>
public sealed class FathersBoards() : BoardSheet(
    (new CupsOnHooks(), CupsDrawer.Ground), (new BirdsOnTheirWires(), BirdsChest.Ground), (new SwitchboardWires(), SwitchboardBox.Ground), (new SwallowsBoard(), HeavyDoorNear.Ground))
{
    public override string Name => "Pell1/Level24/FathersBoards";

    protected override string TextPrefix => "Pell_L24";
}
