using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level08;

/// <inheritdoc/>
public sealed class Level08Boards() : BoardSheet(
    (new GearBoard(), Level08Paintings.Velvet), (new PicnicPlates(), Level08Paintings.Velvet),
    (new WinchKeypad(), Level08Paintings.NumberPlateCloseUp), (new HookBoard(), Level08Paintings.Velvet), (new FlowerBoard(), Level08Paintings.FlowerPlateCloseUp),
    (new SlateChannels(), Level08Paintings.GuttersCloseUp), (new LeafBoard(), Level08Paintings.LeafPlateCloseUp), (new BasketBoard(), Level08Paintings.WeavingFrameCloseUp))
{
    public override string Name => "Pell1/Level08/Boards";

    protected override string TextPrefix => "Pell_L8";
}
