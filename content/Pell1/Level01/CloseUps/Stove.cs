/*
 * Paints the kitchen range as a fixed background of tiles, pipe and pot, with the wheel, water,
 * sprigs and steam kept apart under names of their own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.CloseUps;

/// <summary>The range: a pipe with an empty spindle at the left, the copper pot at the right.</summary>
internal sealed class Stove() : CloseUp(HouseLight.Kitchen)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.KitchenTiles, 160, 160, 8, 0);
            p.Pipe(300, 0, 300, 560, 60, Material.Copper);
            p.Pot(850, 640, 420, Material.Copper);
        });
        // The wheel shares the pipe's x of 300, and 420 is above the pipe's end at 560, so it lies
        // on the pipe; move both together.
        s.Apart("stove-valve-wheel", p => p.Put(Items.ValveWheel, 300, 420, 200, Footing.Lying));
        s.Apart("stove-water", p => p.Fill(Paths.Rect(640, 200, 30, 200), new SKColor(170, 210, 230, 200), 15));
        s.Apart("stove-sprig-1", p => p.Put(Items.Hawthorn, 740, 420, 130, Footing.Lying));
        s.Apart("stove-sprig-2", p => p.Put(Items.Hawthorn, 850, 410, 130, Footing.Lying));
        s.Apart("stove-sprig-3", p => p.Put(Items.Hawthorn, 950, 420, 130, Footing.Lying));
        s.Apart("stove-steam", p => p.Fill(Paths.Rect(740, 100, 220, 220), new SKColor(230, 236, 240, 90), 100));
    }
}
