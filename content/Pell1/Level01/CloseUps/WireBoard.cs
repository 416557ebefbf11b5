using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The hinged board, nearer. The wires run in its sunk field.</summary>
internal sealed class WireBoard() : CloseUp(HouseLight.Cellar)
{
    /// <summary>Where there is room for the board.</summary>
    public static readonly SKRect Field = new(90, 50, 1170, 810);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Shape(Whole, Material.Iron.Lit(-0.2f));
        p.SunkField(Field, Material.Walnut.Lit(0.1f), Material.Walnut.Lit(-0.5f));
    });
}
