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
        p.Blend(Whole, new(222, 206, 132), new(214, 212, 138), new(150, 178, 92), new(92, 128, 58));
        foreach (var (x, y, size, light) in new[] { (110f, 250f, 170f, 0f), (330, 300, 130, 0.16f), (1130, 220, 210, -0.06f),
            (930, 310, 120, 0.14f), (640, 330, 110, 0.24f) })
            using (var far = Paths.Circle(x, y, size))
                p.SoftFill(far, new SKColor(138, 168, 84).Lit(light).Fade(0.7f), 46);
        foreach (var (x, y, size) in new[] { (520f, 110f, 40f), (610, 190, 26), (820, 90, 34), (430, 60, 22), (720, 40, 30) })
            p.Glow(x, y, size * 2, new(255, 240, 170), 0.4f);
    }
}
