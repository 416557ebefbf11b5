using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Four cups on hooks, in an order of their own.</summary>
internal sealed class CupsView() : CloseUp(PensionLight.Cellar)
{
    private static readonly CupsView View = new();
    public static Painting Ground { get; } = View.Background("cups-view");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
        CellarRoom.Cups(p, new SKRect(60, 230, 1200, 620));
    });
}
