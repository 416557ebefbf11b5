/*
 * Paints a hall rack with two hanging coats as the fixed scene, and hands the basket below them to
 * Apart as a piece of its own, so that it can be shown or left out without repainting the wall.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>Long white coats, and below them a picnic basket that somebody has locked.</summary>
internal sealed class CoatRack() : CloseUp(VillaLight.Hall)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, Width, 620), VillaMaterials.Paper, 190);
            // The panelling starts at 480, above the wallpaper's end at 620, and the floor at 740,
            // above the panelling's end at 760, so no bare seam shows between them.
            p.Wainscot(new SKRect(0, 480, Width, 760), VillaMaterials.Wood, 330);
            p.Planks(new SKRect(0, 740, Width, Height), VillaMaterials.Wood.Lit(0.12f), 60);
            p.Form(Paths.Rect(90, 44, 1080, 52), VillaMaterials.Wood.Lit(0.25f), 12);
            foreach (var x in new[] { 260f, 630, 1000 })
                p.Ball(x, 74, 24, Material.Brass);
            p.Put(new Prop(Clothes.Coat(new(new(232, 228, 224), Grain.Cloth))), 300, 690, 640, Footing.Hanging);
            p.Put(new Prop(Clothes.Coat(new(new(220, 218, 222), Grain.Cloth))), 970, 670, 620, Footing.Hanging);
        });
        s.Apart("basket-under-the-coats", p => p.Put(new Prop(VillaThings.Basket), 630, 824, 330));
    }
}
