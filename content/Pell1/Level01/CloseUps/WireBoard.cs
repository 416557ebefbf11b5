using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The iron of the wire box, nearer. The board with the wires lies on it.</summary>
internal sealed class WireBoard() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, HouseMaterials.CellarIron.Lit(-0.3f));
        p.Hollow(Whole, 70);
    });
}
