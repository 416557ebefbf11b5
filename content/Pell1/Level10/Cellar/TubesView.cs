using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Five glass tubes with marks from 1 to 9.</summary>
internal sealed class TubesView() : CloseUp(PensionLight.Cellar)
{
    private static readonly TubesView View = new();
    public static Painting Ground { get; } = View.Background("tubes-view");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
        CellarRoom.CoffeeTubes(p, new SKRect(190, 30, 1070, 830));
    });
}
