/*
 * Hands BoardSheet the level's five board puzzles, each with the painting behind it; the marbles
 * borrow the counter of the item panels.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level06;

/// <inheritdoc/>
public sealed class Level06Boards() : BoardSheet(
    (new AirKeypad(), AirLock.Ground), (new MarblesHome(), Panels.Ground), (new DominoRing(), DominoRing.Ground),
    (new FishSwimHome(), FishSwimHome.Ground), (new RiverRun(), RiverRun.River))
{
    public override string Name => "Pell1/Level06/Boards";

    protected override string TextPrefix => "Pell_L6";
}
