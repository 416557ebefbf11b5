/*
 * Lays the basket board's own plate, unmoved and at full size, over a ground of planks, so that
 * close-up and board show the same ring.
 */
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Pell1.Level08.Things.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08.CloseUps;

/// <summary>The rim, with twelve notches like a clock.</summary>
internal sealed class WeavingFrame() : CloseUp(GardenLight.Waterfall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => p.Planks(Whole, Ash.Lit(-0.04f), 142));
        s.Apart("frame-ring", p => p.Copy(Boards.BasketBoard.Plate, 0, 0, 1));
    }
}
