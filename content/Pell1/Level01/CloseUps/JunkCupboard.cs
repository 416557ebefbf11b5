/*
 * Paints both shut doors as the ground and declares the lock, cobwebs, open inside and lens as
 * named parts, in that order.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The junk cupboard, shut.</summary>
internal sealed class JunkCupboard() : CloseUp(HouseLight.Attic)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, HouseMaterials.AtticWood, 170, upright: true, length: 2000);
            p.CupboardDoor(new SKRect(130, 40, 628, 860), HouseMaterials.AtticWood, true);
            p.CupboardDoor(new SKRect(632, 40, 1130, 860), HouseMaterials.AtticWood, false);
        });
        // Sits at x 630, the middle of the gap of 4 between the doors, 628 to 632.
        s.Apart("junk-cupboard-lock", p => p.Keyhole(630, 440, 70, Material.Iron));
        s.Apart("junk-cupboard-cobwebs", p => p.Put("spider-web", 630, 560, 300, Footing.Free));
        // Declared after the lock and cobwebs to cover them, and before the lens, which must lie
        // on top.
        s.Apart("junk-cupboard-open", p => p.Shape(new SKRect(160, 60, 1100, 840), HouseMaterials.AtticWood.Lit(-0.6f)));
        s.Apart("junk-cupboard-lens", p => p.Put("magnifying-glass-tilted-left", 630, 560, 220, Footing.Free));
    }
}
