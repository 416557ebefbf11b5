/*
 * Paints bare velvet as the ground and makes even the wheel a part, since the wheel, rod and nut
 * can give way to the finished crank, which is a picture of its own.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01.Panels;

/// <summary>Dark velvet: the wheel lies on it.</summary>
internal sealed class HandWheelPanel : ItemPanel
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.VelvetGround(Whole, Velvet);
        });
        s.Apart("hand-wheel-panel-wheel", p => p.Put(Items.HandWheel, 630, 680, 500, Footing.Lying));
        s.Apart("hand-wheel-panel-rod", p => p.Put(Items.SteelRod, 630, 480, 300, Footing.Lying));
        s.Apart("hand-wheel-panel-nut", p => p.Ball(630, 430, 50, Material.Steel));
        s.Apart("hand-wheel-panel-crank", p => p.Put(Items.Crank, 630, 700, 540, Footing.Lying));
    }
}
