using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Holes for twelve capsules. One is left.</summary>
internal sealed class CapsuleShelf() : CloseUp(QuayLight.TicketDesk)
{
    protected override void Arrange(Scenery s)
    {
        var rack = new SKRect(70, 50, 1190, 810);
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Tile.Of(new(222, 208, 178)), 140, 140, 7, shift: 0, vary: 0.06f);
            p.Plate(rack, Material.Mahogany, 20, 12);
            for (var i = 0; i < 12; i++)
            {
                var cell = rack.Shrink(40).Cell(i, 4, 3, 20);
                using var hole = Paths.Circle(cell.MidX, cell.MidY, 92);
                p.Fill(hole, new(34, 22, 32));
                p.Hollow(hole, 30);
                p.Line(hole, Material.Brass.Color.Lit(-0.1f), 12);
            }
        });
        s.Apart("capsule-shelf-capsule", p =>
        {
            var cell = rack.Shrink(40).Cell(6, 4, 3, 20);
            p.Ball(cell.MidX, cell.MidY, 80, Material.Brass);
            p.Ball(cell.MidX, cell.MidY, 52, Material.Brass.Lit(-0.16f));
            p.Ball(cell.MidX, cell.MidY, 22, new(new(176, 50, 44), Grain.Cloth));
        });
    }
}
