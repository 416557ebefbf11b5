/*
 * Paints the drawer's inside as the ground and keeps the notebook apart under its own name, so
 * that taking it leaves the drawer as it is.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The drawer of Grandfather's desk: pens and clock springs.</summary>
internal sealed class DeskDrawer() : CloseUp(HouseLight.Workshop)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, HouseMaterials.WorkshopWood, new SKColor(66, 96, 72));
        });
        s.Apart("desk-drawer-notebook", p => p.Put(Items.Notebook, 650, 560, 220, Footing.Lying));
    }
}
