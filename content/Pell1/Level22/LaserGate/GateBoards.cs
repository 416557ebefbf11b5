using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level22;

/// <inheritdoc/>
public sealed class GateBoards() : BoardSheet((new RecipeKeypad(), SoupCupboard.Doors), (new HeadsKeypad(), CentreDoorView.Front))
{
    public override string Name => "Pell1/Level22/GateBoards";

    protected override string TextPrefix => "Pell_L22";
}
