/*
 * Paints the inside of the locker as the ground, then declares its contents, its door and its
 * padlock from back to front. The door must follow the fuses and gloves to cover them, and the
 * padlock must follow the door to hang on it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The iron locker, open: two pairs of clips for fuses, a sign for gloves, below them the wire box.</summary>
internal sealed class FuseLocker() : CloseUp(HouseLight.Cellar)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Plate(Paths.Rect(280, 40, 700, 790), Material.Iron);
            p.Plate(Paths.Rect(380, 560, 500, 220), Material.Steel);
        });
        s.Apart("fuse-locker-fuse-1", p => p.Put(Items.Fuse with { Turn = 90 }, 560, 230, 150, Footing.Lying));
        s.Apart("fuse-locker-fuse-2", p => p.Put(Items.Fuse with { Turn = 90 }, 560, 430, 150, Footing.Lying));
        s.Apart("fuse-locker-gloves", p => p.Put(Items.Gloves, 830, 420, 200, Footing.Lying));
        // Reaches 20 beyond the iron plate on each side: 260 to 1000 against 280 to 980, and 20 to
        // 850 against 40 to 830.
        s.Apart("fuse-locker-door", p => p.FuseLocker(new SKRect(260, 20, 1000, 850), Material.Iron.Lit(0.1f)));
        s.Apart("fuse-locker-padlock", p => p.Put("locked", 930, 540, 200, Footing.Hanging));
    }
}
