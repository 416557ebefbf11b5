/*
 * Paints the drawer and its loose things as the background, and keeps the notebook apart under a
 * public name.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The drawer of Grandfather's desk: pens, clock springs, and his notebook with the swallow.</summary>
internal sealed class DeskDrawer : CloseUp
{
    public const string Notebook = "drawer-notebook";

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Mahogany.Lit(0.1f), new SKColor(66, 96, 72));
            p.Letter(new SKRect(220, 210, 470, 400), turn: -8);
            p.Put(new Prop("fountain-pen") { Turn = 20 }, 420, 580, 150, Footing.Lying);
            p.Put("gear", 940, 330, 110, Footing.Lying);
            p.Put("gear", 1010, 420, 70, Footing.Lying);
            p.Put("watch", 960, 630, 150, Footing.Lying);
        });
        s.Apart(Notebook, () => s.OnBack(p =>
        {
            // Moves the origin to the notebook's middle and turns it, so the numbers below are
            // relative to it; the move ends with this block.
            using var place = p.At(690, 430, 6);
            var cover = new SKRect(-95, -125, 95, 125);
            // The pages come before the cover and are shifted by 7 and 6, so only a rim shows at
            // the right and below.
            p.Plate(new SKRect(-88, -119, 102, 131), Material.Parchment, 4, 2);
            p.Plate(cover, Material.Leather, 10, 4);
            p.Sink(cover.Shrink(16), 2, 6);
            p.Swallow(0, -10, 90, Material.Brass.Color);
        }));
    }
}
