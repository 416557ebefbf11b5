/*
 * Paints the drawer's inside as the background, and keeps the knife and the closed drawer front
 * apart as two named pieces.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The open tool drawer: rusty tools.</summary>
internal sealed class ToolDrawer() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, Material.Walnut, new SKColor(80, 78, 70));
        });
        s.Apart("tool-drawer-tin-knife", p => p.Put(Items.TinKnife with { Turn = 60 }, 640, 520, 180, Footing.Lying));
        // The front spans x 60 to 1200 and y 200 to 660, which takes in the knife's place at 640,
        // 520.
        s.Apart("tool-drawer-shut", p =>
        {
            p.Panel(new SKRect(60, 200, 1200, 660), Material.Walnut, 20);
            p.Handle(630, 420, 260);
        });
    }
}
