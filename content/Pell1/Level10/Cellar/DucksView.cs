using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Five ducks in a row. One has second thoughts.</summary>
internal sealed class DucksView() : CloseUp(PensionLight.Cellar)
{
    private static readonly DucksView View = new();
    public static Painting Ground { get; } = View.Background("ducks-view");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Blocks(Whole, Material.Brick.Of(new(142, 82, 66)), 250, 112, 9);
        p.Form(new SKRect(16, 288, 1244, 572), Material.Tile.Of(new(74, 128, 170)), 14);
        CellarRoom.Ducks(p, new SKRect(36, 310, 1224, 550));
    });
}
