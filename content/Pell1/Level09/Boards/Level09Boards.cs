using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09.Boards;

/// <inheritdoc/>
public sealed class Level09Boards() : BoardSheet(
    (new BirdKeypad(), PrintsBoard.Ground), (new PrintsBoard(), PrintsBoard.Ground), (new ChildKeypad(), GeeseFlySouth.Ground), (new MarbleBoard(), GeeseFlySouth.Ground),
    (new TubesBoard(), PrintsBoard.Ground), (new GeeseFlySouth(), GeeseFlySouth.Ground))
{
    public override string Name => "Pell1/Level09/Boards";

    protected override string TextPrefix => "Pell_L9";
}
