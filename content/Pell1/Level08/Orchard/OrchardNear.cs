using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>A place of the orchard from near: grass, low sun, and the rest of the garden out of focus.</summary>
internal abstract class OrchardNear(float centimetre, float above = 14, float far = 220)
    : SmallSet(GardenLight.Orchard, centimetre, above, far)
{
    protected static readonly SKColor Grass = new(124, 158, 74);

    protected override void Behind(Painter p)
    {
        p.Blurred(OrchardRoom.Ground, -700, -560, 1.9f, 12);
        p.Recede(Whole, new(84, 130, 126), 0.34f);
    }
}
