/*
 * Paints brick and the walnut case as the ground; the megaphone is a named part set at y 460, just
 * above the case's top edge at 480.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>An old gramophone without its horn.</summary>
internal sealed class Gramophone() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Panel(new SKRect(300, 480, 960, 800), Material.Walnut, 16);
        });
        s.Apart("gramophone-megaphone", p => p.Put(Items.Megaphone, 640, 460, 300, Footing.Free));
    }
}
