using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>A socket lined with velvet, at the head of a bed.</summary>
internal sealed class BedSocket() : CloseUp(ShipLight.Cabin)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(216, 198, 176)), 260, upright: true, length: 3000);
            p.Form(new SKRect(-20, 690, 1280, 900), Material.Linen.Of(new(214, 150, 160)), 40);
            p.Plate(new SKRect(330, 110, 930, 680), Material.Brass, 60, 12);
            p.Rivets(new SKRect(330, 110, 930, 680), 54, 16, Material.Steel);
            using var cup = Paths.Circle(630, 390, 170);
            p.Shape(cup, Material.Velvet.Of(new(96, 40, 84)));
            p.Hollow(cup, 60);
        });
        s.Apart("bed-socket-ball", p => p.Put(ShipThings.GlowingBall, 630, 530, 270, Footing.Lying));
    }
}
