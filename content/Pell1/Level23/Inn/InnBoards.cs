/*
 * Lists the inn's three boards for one sheet, each paired with the picture that goes with it.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level23;

/// <inheritdoc/>
public sealed class InnBoards() : BoardSheet((new CabinBoard(), CabinCabinet.Ground), (new DrinksGame(), BehindTheBar.Ground), (new CandleLock(), GoodsChestView.Flap))
{
    public override string Name => "Pell1/Level23/InnBoards";

    protected override string TextPrefix => "Pell_L23";
}
